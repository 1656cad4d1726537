// Truck 14, DownTown: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "FT14_ChocoSyrup_Used.png", "FT14_ChocoSyrup.png"},
    {52, "NEW_FT14_Sausage.png"},
    {53, "NEW_FT14_Bun_Used.png", "NEW_FT14_Bun.png"},
    {54, "FT14_Potato_Used.png", "FT14_Potato.png"},
    {55, "NEW_FT14_Crab.png"},
    {56, "NEW_FT14_Noodles.png"},
    {57, "NEW_FT14_VegMix_Used.png"},
    {58, "FT14_Prawn.png"},
    {59, "NEW_FT14_Egg.png"},
    {60, "NEW_FT14_Nachos.png"},
    {61, "NEW_FT14_Donut.png"},
    {62, "NEW_FT14_Mushhroom.png"},
};
// A recipe mixes two kinds of id: numbers from 51 to 62 are raws above, while 502 and 503 are
// dishes of this same table, so 516 takes finished soup and raw 58. An empty recipe means no
// ingredient is listed, as for 501 to 503. The maker must be an id from the machine table below;
// 512, for example, takes 62 and 56, is made on 1006 and opens from(30).
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Live Ice Cream", "NEW_PA14R_LiveIceCream.png", {}, {}, 1003, from(2)},
    {502, "Soup", "NEW_PA14R_Soup.png", "NEW_PA14R_Soup_Burn.png", {}, 1002, from(16)},
    {503, "Waffle", "NEW_PA14R_Waffle.png", "NEW_PA14R_Waffle_Burn.png", {}, 1001, from(1)},
    {504, "Half Fry Egg", "NEW_PA14R_HalfFryEgg.png", "NEW_PA14R_HalfFryEgg_Burn.png", {59}, 1004, from(8)},
    {505, "Boil Eggs", "NEW_PA14R_BoilEggs.png", "NEW_PA14R_BoilEggs_Burn.png", {59}, 1006, from(10)},
    {506, "Nachos", "NEW_PA14R_Nachos.png", "NEW_PA14R_Nachos_Burn.png", {60}, 1005, from(5)},
    {507, "Spring Potatoes", "PA14R_SpringPotatoes.png", "PA14R_SpringPotatoes_Burn.png", {54}, 1007, never(170)},
    {508, "Choco Donut", "NEW_PA14R_ChocoDonut.png", "NEW_PA14R_ChocoDonut_Burn.png", {61}, 1005, from(13)},
    {509, "Grilled Crab", "NEW_PA14R_GrilledCrab.png", "NEW_PA14R_GrilledCrab_Burn.png", {55}, 1008, from(25)},
    {510, "Hot Dog", "NEW_PA14R_HotDog.png", "NEW_PA14R_HotDog_Burn.png", {52, 53}, 1008, from(19)},
    {511, "Sausage Skillet", "NEW_PA14R_SausageSkillet.png", "NEW_PA14R_SausageSkillet_Burn.png", {52, 57}, 1006, from(22)},
    {512, "Mushroom Noodles", "NEW_PA14R_MushroomNoodles.png", "NEW_PA14R_MushroomNoodles_Burn.png", {62, 56}, 1006, from(30)},
    {513, "Shrimp Salad", "PA14R_ShrimpSalad.png", "PA14R_ShrimpSalad_Burn.png", {58, 57}, 1006, never(170)},
    {514, "Sriracha Ramen Noodles", "PA14R_SrirachaRamenNoodles.png", "PA14R_SrirachaRamenNoodles_Burn.png", {57, 56}, 1006, never(170)},
    {515, "Crab Curry", "PA14R_CrabCurry.png", "PA14R_CrabCurry_Burn.png", {55, 57}, 1006, never(170)},
    {516, "Shrimp Soup", "PA14R_ShrimpSoup.png", "PA14R_ShrimpSoup_Burn.png", {502, 58}, 1006, never(170)},
    {517, "Choco Waffle", "PA14R_ChocoWaffle.png", "PA14R_ChocoWaffle_Burn.png", {503, 51}, 1009, never(170)},
    {518, "Noodle Soup", "PA14R_NoodleSoup.png", "PA14R_NoodleSoup_Burn.png", {502, 56}, 1006, never(170)},
};
// A machine opens together with the earliest dish that names it as maker: 1008 makes 510 from 19
// and 509 from 25, so it has from(19). Shift both when moving a dish to another level. 1010 is no
// dish's maker; it has no picture or gain and gives four values where the others give one.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Waffle Machine", "NEW_PA14M_Waffle_Upgrade.png", "23", from(1)},
    {1002, "Soup", "NEW_PA14M_Soup_Upgrade.png", "3", from(16)},
    {1003, "Ice Cream Machine", "NEW_PA14M_Icecream_Upgrade.png", "23", from(2)},
    {1004, "Frying Pan", "NEW_PA14M_Pan_Upgrade.png", "23", from(8)},
    {1005, "Oven", "NEW_PA14M_Oven_Upgrade.png", "23", from(5)},
    {1006, "Karahi", "NEW_PA14M_DeepPan_Upgrade.png", "23", from(10)},
    {1007, "Fryer", "PA14M_DeepFryer_Upgrade.png", "3", never(170)},
    {1008, "Grill", "NEW_PA14M_Grill_Upgrade.png", "23", from(19)},
    {1009, "Chooper Pad", "PA14M_Chopper_Upgrade.png", "3", never(170)},
    {1010, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Rows go by position, three to a level, so level n starts at index 3 * (n - 1): the third row of
// level 10 is index 29. Forty levels need 120 rows, and one row too many or too few shifts all
// that follow. Where orders are written out, each number plus 500 is a dish already open at that
// level: level 2 uses 1 and 3, for 501 and 503, open from 2 and 1. The other rows leave the orders
// empty.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "3 3 3"}, {44, 33, "3 3 3 3"}, {55, 42, "3 3 3 3 3"},  // 1
    {30, 25, "1 3 1"}, {40, 33, "1 3 1 3"}, {50, 42, "1 3 1 3 1"},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 40},  // 4
    {36, 23}, {47, 30}, {61, 38},  // 5
    {36, 23}, {49, 30}, {59, 39},  // 6
    {39, 22}, {53, 28}, {64, 37},  // 7
    {78, 43}, {109, 58}, {112, 58},  // 8
    {91, 52}, {114, 68}, {114, 68},  // 9
    {103, 61}, {143, 71}, {174, 79, "3 4+1 5 1 4 1 6 3 6 5 3"},  // 10
    {103, 56}, {183, 70}, {183, 73},  // 11
    {146, 61}, {216, 62}, {232, 80},  // 12
    {157, 56, "8 6 3 1 3 4 1+8 4 1"}, {215, 83}, {203, 84},  // 13
    {210, 55}, {220, 72}, {266, 81},  // 14
    {198, 65}, {272, 85}, {272, 85},  // 15
    {180, 73}, {266, 86}, {270, 100},  // 16
    {235, 68}, {294, 92}, {309, 93},  // 17
    {244, 75}, {309, 96}, {343, 107},  // 18
    {262, 83}, {317, 108}, {269, 120},  // 19
    {284, 88}, {352, 110}, {404, 114},  // 20
    {260, 91}, {374, 122}, {444, 124},  // 21
    {270, 92}, {340, 112}, {381, 120},  // 22
    {333, 92}, {444, 123}, {469, 129},  // 23
    {355, 93}, {432, 102}, {463, 117},  // 24
    {334, 99}, {439, 128}, {506, 134},  // 25
    {367, 97}, {457, 127}, {503, 136},  // 26
    {398, 104}, {512, 136}, {546, 143},  // 27
    {401, 88}, {500, 114}, {582, 120},  // 28
    {471, 108}, {588, 138}, {574, 145},  // 29
    {420, 109}, {549, 138}, {638, 157},  // 30
    {414, 109}, {548, 146}, {550, 153},  // 31
    {505, 117}, {619, 143}, {669, 162},  // 32
    {499, 101}, {662, 130}, {681, 140},  // 33
    {533, 125}, {632, 152}, {730, 170},  // 34
    {548, 126}, {702, 160}, {718, 171},  // 35
    {518, 105}, {660, 137}, {752, 153},  // 36
    {579, 131}, {751, 169}, {785, 177},  // 37
    {564, 132}, {704, 166}, {771, 184},  // 38
    {625, 119}, {773, 149}, {825, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "9 1+8 5+2 8+6 12 6 4 8 9+12 8 5 2 5 6+5 2+6 12 4+9 2+6 9 4+8 12 4 9+11 1 10+8 1+5 9+12 10+9 11+1"},  // 40.3
};
// The three entries differ only in the dish. 510, 511 and 512 open from 19, 22 and 30, so all of
// them are on the menu before 31, the first number here.
constexpr Favourite favourites[]{{31, 40, 510, 3}, {31, 40, 511, 3}, {31, 40, 512, 3}};
// Sorted by opening level, not by id: 503 opens from 1, 501 from 2, 506 from 5, and so on up to
// 512 from 30. The seven dishes marked never have no card.
constexpr int dishCards[]{503, 501, 506, 504, 505, 508, 502, 510, 511, 509, 512};
// Holds the machines that open by level, so 1007 and 1009, marked never, and the storage place
// 1010 are left out. The order is not that of opening: 1002 stands second although it opens from
// 16.
constexpr int machineCards[]{1001, 1002, 1003, 1005, 1004, 1006, 1008};
// clang-format on
}  // namespace

// Several numbers here repeat facts of the tables and must change with them: lastDish is the id of
// the last dish row, lastMachine and storagePlace are both 1010, and levels is a third of the row
// count. The keys text has 40 characters, as many as there are levels. Designated initialisers
// must follow the order in which the members are declared, so a new field cannot simply be put at
// the end.
const CompleteTruck truck14({
    .number = 14,
    .name = "DownTown",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1010,
    .storagePlace = 1010,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011112111111211212111212221111000000",
    .drawing = "NEWFT14_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 1.8f, .FileNumber = 1, .mark = "NEW"},
    .signs = {{218, 250}, {230, 215}, {78, 189}, {194, 188}, {333, 198}, {90, 180}, {260, 180}},
    .story = {"Downtown Truck",
              {211, 250},
              "Get Ready To Cook Mouthwatering Recipes From Downtown Truck!! There's A Variety Of Food "
              "Recipes Which Will Make Customers Go Crazy."},
    .edition = 2,
    .favourites = favourites,
    .customs = {.promisesLess = true},
});

}  // namespace game
