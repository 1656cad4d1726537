// Truck 18, Paris: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_FT18_Bean.png"},
    {52, "NEW_FT18_Egg.png"},
    {53, "FT18_Masala.png"},
    {54, "FT18_Oranges.png"},
    {55, "NEW_FT18_Potato.png"},
    {56, "NEW_FT18_Sausage.png"},
    {57, "NEW_FT18_Bread.png"},
    {58, "FT18_FrenchLasgana.png"},
    {59, "NEW_FT18_Meat.png"},
    {60, "FT18_Milk.png"},
    {61, "FT18_Ship.png"},
    {62, "NEW_FT18_QuiChe.png"},
    {63, "NEW_FT18_Macron.png"},
    {64, "NEW_FT18_Storwberry.png"},
};
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Macarons", "NEW_PA18R_Macrons.png", {}, {63}, {0, 2}, from(13)},
    {502, "French Onion Soup", "NEW_PA18R_FrenchOnionSoup.png", "NEW_PA18R_FrenchOnionSoup_Burn.png", {}, 1003, from(5)},
    {503, "Orange Juice", "PA18R_OrangeJuice.png", {}, {54}, 1007, never(170)},
    {504, "Strawberry Juice", "NEW_PA18R_StrowberryJuice.png", {}, {64}, 1007, from(10)},
    {505, "Quiche", "NEW_PA18R_Quiche.png", "NEW_PA18R_Quiche_Burn.png", {62}, 1006, from(1)},
    {506, "Steak Frites", "NEW_PA18R_StrekFrites.png", "NEW_PA18R_StrekFrites_Burn.png", {59}, 1005, from(25)},
    {507, "French Fries", "NEW_PA18R_CrispyFrenchFries.png", "NEW_PA18R_CrispyFrenchFries_Burn.png", {55}, 1004, from(8)},
    {508, "Grilled Sausages", "NEW_PA18R_GrillFrenchSausage.png", "NEW_PA18R_GrillFrenchSausage_Burn.png", {56}, 1002, from(2)},
    {509, "Gratin Dauphinois", "PA18R_GratinDauphinois.png", "PA18R_GratinDauphinois_Burn.png", {60, 55}, 1006, never(170)},
    {510, "Bread Pizza", "NEW_PA18R_FrenchBreadPizza.png", "NEW_PA18R_FrenchBreadPizza_Burn.png", {57, 56}, 1006, from(22)},
    {511, "Cassoulet", "NEW_PA18R_Cassoulet.png", "NEW_PA18R_Cassoulet_Burn.png", {51, 56}, 1004, from(27)},
    {512, "Toast Sausage Roll Ups", "PA18R_FrenchToastSausageRollUps.png", "PA18R_FrenchToastSausageRollUps_Burn.png", {57, 56}, 1005, never(170)},
    {513, "Egg In-A-Hole Toast", "NEW_PA18R_FrenchToastEggInAHole.png", "NEW_PA18R_FrenchToastEggInAHole_Burn.png", {57, 52}, 1005, {30, 33, 36, 38}},
    {514, "French Toast Kebobs", "NEW_PA18R_GrillStroberryFrenchToastKabab.png", "NEW_PA18R_GrillStroberryFrenchToastKabab_Burn.png", {57, 64}, 1002, from(16)},
    {515, "French Omelette", "PA18R_FrenchOmeletteWithVeg.png", "PA18R_FrenchOmeletteWithVeg_Burn.png", {52, 53}, 1005, never(170)},
    {516, "Steak Tartare", "NEW_PA18R_StrekTartare.png", "NEW_PA18R_StrekTartare_Burn.png", {59, 52}, 1001, from(19)},
    {517, "Huitres", "PA18R_Huitres.png", "PA18R_Huitres_Burn.png", {61, 52}, 1006, never(170)},
    {518, "Lasagna", "PA18R_FrenchLasana.png", "PA18R_FrenchLasana_Burn.png", {58, 56}, 1006, never(170)},
};
// A machine opens with its first dish: the Grill at 2 with Grilled Sausages, the Frying Pan at 25
// with Steak Frites. The gain column goes with the places in paris.cpp: machines with "3" have one
// place there, and those with "23" have two, the second marked opensAt = 3. Change one and the
// other has to be checked. The storage row has neither picture nor gain.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Preparing Sage", "NEW_PA18M_Chopper_Upgrade.png", "3", from(19)},
    {1002, "Grill", "NEW_PA18M_Grill_Upgrade.png", "23", from(2)},
    {1003, "Soup Pot", "NEW_PA18M_SoupMaker_Upgrade.png", "3", from(5)},
    {1004, "Karahi", "NEW_PA18M_DeepPan_Upgrade.png", "23", from(8)},
    {1005, "Frying Pan", "NEW_PA18M_PanFry_Upgrade.png", "23", from(25)},
    {1006, "Oven", "NEW_PA18M_Oven_Upgrade.png", "23", from(1)},
    {1007, "Juicer", "NEW_PA18M_Juicer_Upgrade.png", "3", from(10)},
    {1008, "Storage Space", {}, {}, {10, 20, 30, 40}},
};
// The rows are told apart only by position, three to a level, 120 for the 40 levels, so the
// trailing comments are the sole labels; keep the threes whole when editing. Order numbers are
// dish ids less 500. The last row of level 10, for example, has 11 orders but 12 dishes, because
// "5+8" is one order for a Quiche and Grilled Sausages. It can ask for 4, Strawberry Juice, since
// 504 opens at that very level. Rows without a list give only coins and seconds. The third row may
// ask fewer coins than the second, as in level 8 with 112 and then 94.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "5 5 5"}, {44, 33}, {55, 42},  // 1
    {30, 25, "8 5 8"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 40},  // 4
    {36, 24}, {47, 31}, {64, 37},  // 5
    {33, 24}, {46, 31}, {62, 38},  // 6
    {39, 23}, {56, 27}, {67, 36},  // 7
    {69, 46}, {112, 56}, {94, 60},  // 8
    {94, 51}, {120, 66}, {132, 62},  // 9
    {106, 59}, {146, 71}, {165, 84, "2 8 4 7 5+8 2 4 8 4 7 2"},  // 10
    {100, 59}, {192, 70}, {174, 75},  // 11
    {161, 57}, {198, 68}, {229, 80},  // 12
    {127, 55}, {197, 85}, {224, 82},  // 13
    {195, 61}, {229, 72}, {272, 81},  // 14
    {210, 67}, {284, 84}, {263, 88},  // 15
    {174, 65}, {257, 85}, {285, 92},  // 16
    {256, 63}, {333, 83}, {306, 83},  // 17
    {244, 67}, {330, 91}, {358, 99},  // 18
    {232, 90}, {287, 105}, {311, 105},  // 19
    {248, 91}, {367, 103}, {392, 119},  // 20
    {311, 75}, {389, 109}, {423, 123},  // 21
    {288, 90}, {349, 107}, {378, 118},  // 22
    {306, 94}, {423, 118}, {475, 129},  // 23
    {358, 88}, {429, 105}, {466, 113},  // 24
    {334, 103}, {487, 129}, {488, 144},  // 25
    {364, 104}, {481, 131}, {530, 133},  // 26
    {404, 102}, {518, 141}, {528, 148},  // 27
    {383, 92}, {512, 114}, {537, 122},  // 28
    {399, 112}, {534, 144}, {589, 147},  // 29
    {411, 119, "13 14 1+14 10 2 5+13 16 6 5+16 8 13 11+13 16 11 2 8+10 16+4 10"},  // 30.1
    {549, 148},  // 30.2
    {632, 165},  // 30.3
    {402, 113}, {533, 154}, {562, 160},  // 31
    {481, 122}, {586, 149}, {618, 170},  // 32
    {460, 103}, {629, 133}, {612, 149},  // 33
    {545, 125}, {620, 152}, {670, 170},  // 34
    {551, 126}, {657, 160}, {712, 171},  // 35
    {539, 105}, {678, 137}, {701, 153},  // 36
    {585, 131}, {745, 169}, {791, 177},  // 37
    {558, 132}, {695, 166}, {774, 184},  // 38
    {640, 119}, {800, 149}, {840, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "11 13+7 5 11 13+11 1+11 13 11+6 8 13 14 7+11 11 13 11 13 8 10 11+13 10 13+11 8+16 13+4 16+11 5+11 11+1 6+13 16+5 11+1"},  // 40.3
};
// Sorted by opening level, from the Quiche at 1 to the Egg In-A-Hole Toast at 30. The six
// never(170) dishes have no card, so giving one of them a real opening level also means placing it
// here.
constexpr int dishCards[]{505, 508, 502, 507, 504, 501, 514, 516, 510, 506, 511, 513};
// In order of opening, from the Oven at 1 to the Frying Pan at 25. There are seven cards for
// twelve dish cards because machines are shared, and because the Macarons that open at 13 bring no
// machine with them.
constexpr int machineCards[]{1006, 1002, 1003, 1004, 1007, 1001, 1005};
// clang-format on
}  // namespace

// This ties the menu to the kitchen in paris.cpp by number: that table has truck = 18, and its
// item and dish ids are the ones listed here. Dish ids start at 501 in this truck as well as in
// truck 17, so an id means something only together with its truck. The storage place is the last
// machine, 1008, one lower than in truck 17, because there is no rice cooker. The keys string
// holds 40 characters to match levels. Fields not named, such as favourites, keep their defaults.
const CompleteTruck truck18({
    .number = 18,
    .name = "Paris",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1008,
    .storagePlace = 1008,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011112111212212221211212121111000000",
    .drawing = "NEWFT18_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 1.9f, .FileNumber = 1, .mark = "NEW"},
    .signs = {{225, 243}, {210, 215}, {98, 184}, {214, 183}, {353, 193}, {110, 185}, {260, 185}},
    .story = {"Paris Truck",
              {210, 246},
              "Here, We Have Collected A Fantastic List Of Paris Food From France! Paris Food Truck Has Some "
              "Inevitable Recipes Which Will Make Your Customers Go Crazy."},
    .edition = 2,
    .customs = {.promisesLess = true},
});

}  // namespace game
