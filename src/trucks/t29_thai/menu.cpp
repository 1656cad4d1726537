// Truck 29, Thai: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P29_Noodles.png"},
    {52, "NEW_P29_Veg.png"},
    {53, "NEW_P29_Egg.png"},
    {54, "P29_Bread.png"},
    {55, "NEW_P29_Chicken.png"},
    {56, "P29_Crab.png"},
    {57, "P29_Meat.png"},
    {58, "NEW_P29_Jinga.png"},
    {59, "NEW_P29_Fish.png"},
    {60, "NEW_P29_Rice.png"},
    {61, "NEW_P29_Maida.png"},
    {62, "P29_Momos.png"},
    {63, "NEW_P29_Sweet.png"},
};
// The id links a dish to the kitchen: the maker's CookerRow must list it in .dishes and, where the
// cooking shows, in .shows. Raw 55 alone is the recipe of both 503 and 511, so the maker (1002 or
// 1003) tells them apart. 501 and 502 have an empty recipe because their pots are fed by a tap,
// and no burnt picture because those pots have .burns = false. 518 has {0, 1} instead of a
// machine, since the shelf hands it out ready-made.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Gang Jued Soup", "NEW_PA29R_ThaiSoup.png", {}, {}, 1004, from(25)},
    {502, "Tom Yum Goong", "NEW_PA29R_TomYamSoup.png", {}, {}, 1005, from(2)},
    {503, "Southern Fried Chicken", "NEW_PA29R_SouthernThaiChicken.png", "NEW_PA29R_SouthernThaiChicken_Burn.png", {55}, 1002, from(19)},
    {504, "Pla Neung Manao", "NEW_PA29R_PlaKapongNeungManao.png", "NEW_PA29R_PlaKapongNeungManao_Burn.png", {59}, 1001, from(5)},
    {505, "Egg Half Fry", "NEW_PA29R_ThaiEggHalfFry.png", "NEW_PA29R_ThaiEggHalfFry_Burn.png", {53}, 1002, from(27)},
    {506, "Egg Pakora", "NEW_PA29R_EggPakora.png", "NEW_PA29R_EggPakora_Burn.png", {61, 53}, 1006, from(10)},
    {507, "Grilled Crab", "PA29R_ThaiCrabGrill.png", "PA29R_ThaiCrabGrill_Burn.png", {56}, 1003, never(70)},
    {508, "Fried Crab Curry", "PA29R_PuPhatPongCurry.png", "PA29R_PuPhatPongCurry_Burn.png", {56, 52}, 1002, never(70)},
    {509, "Grilled Shrimp", "NEW_PA29R_GoongPao.png", "NEW_PA29R_GoongPao_Burn.png", {58}, 1003, from(13)},
    {510, "Fried Rice And Shrimps", "NEW_PA29R_FriedRice.png", "NEW_PA29R_FriedRice_Burn.png", {58, 60}, 1007, from(16)},
    {511, "Chicken Satay", "NEW_PA29R_ChickenSatay.png", "NEW_PA29R_ChickenSatay_Burn.png", {55}, 1003, from(30)},
    {512, "Thai Noodles", "NEW_PA29R_ThaiNoodles.png", "NEW_PA29R_ThaiNoodles_Burn.png", {51}, 1007, from(1)},
    {513, "Egg Noodles", "PA29R_ThaiEggNoodles.png", "PA29R_ThaiEggNoodles_Burn.png", {51, 53}, 1002, never(70)},
    {514, "Momos", "PA29R_ThaiMomos.png", "PA29R_ThaiMomos_Burn.png", {62}, 1007, never(70)},
    {515, "Baked Ham", "PA29R_ThaiHamMeat.png", "PA29R_ThaiHamMeat_Burn.png", {57}, 1001, never(70)},
    {516, "Egg And Bread", "PA29R_EggMixBread.png", "PA29R_EggMixBread_Burn.png", {53, 54}, 1001, never(70)},
    {517, "Chicken Fry", "NEW_PA29R_FryChicken.png", "NEW_PA29R_FryChicken_Burn.png", {55, 52}, 1006, from(22)},
    {518, "Mango Sticky Rice", "NEW_PA29R_ThaiSweetPlate.png", {}, {63}, {0, 1}, from(8)},
};
// A machine opens with the earliest of its dishes: 1002 makes 503 (level 19) and 505 (level 27),
// so it has from(19). Move both together, or a dish could open before its machine. The gain "3"
// stands at the two soup machines, which have a single place in the kitchen. 1008 has no name or
// picture; it is the storage that .storagePlace names.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_PA29M_Oven_Upgrade.png", "23", from(5)},
    {1002, "Fry Pan", "NEW_PA29M_Pan_Upgrade.png", "23", from(19)},
    {1003, "Grill", "NEW_PA29M_Grill_Upgrade.png", "23", from(13)},
    {1004, "Soup Pot", "NEW_PA29M_SoupMaker_Upgrade.png", "3", from(25)},
    {1005, "Soup Warmer", "NEW_PA29M_SoupMaker2_Upgrade.png", "3", from(2)},
    {1006, "Deep Fryer", "NEW_PA29M_DeepPan_Upgrade.png", "23", from(10)},
    {1007, "Karahi", "NEW_PA29M_PanFry_Upgrade.png", "23", from(1)},
    {1008, {}, {}, {}, {10, 20, 30, 40}},
};
// Position gives the level: three rows for each of the 40 levels, 120 in all, so a row added or
// dropped shifts all that follow. An order is the dish id less 500, and "+" joins dishes of one
// order: "6+4" is 506 with 504. Written orders must keep to dishes already open; 504 first appears
// in level 5, where it opens. Coins needn't rise within a level (112, then 103 in level 8), so
// don't sort the rows.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "12 12 12"}, {44, 33, "12 12 12 12"}, {55, 42, "12 12 12 12 12"},  // 1
    {30, 25, "2 12 2"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 39},  // 4
    {36, 24, "4 12 4"}, {47, 30}, {61, 38},  // 5
    {33, 24}, {46, 31}, {62, 38},  // 6
    {39, 22}, {50, 31}, {64, 37},  // 7
    {78, 33, "18 12 18 12 4 18"}, {112, 48}, {103, 50},  // 8
    {88, 41}, {117, 55}, {117, 55},  // 9
    {103, 49}, {137, 61}, {162, 81, "6 2 12 6 4 6+4 2 6 2 6 18"},  // 10
    {118, 43}, {189, 67}, {159, 62},  // 11
    {173, 47}, {207, 57}, {256, 67},  // 12
    {157, 57}, {188, 88}, {188, 80},  // 13
    {195, 62}, {232, 76}, {257, 87},  // 14
    {198, 66}, {260, 94}, {266, 88},  // 15
    {195, 64}, {263, 77}, {282, 96},  // 16
    {232, 66}, {315, 81}, {300, 88},  // 17
    {250, 68}, {321, 90}, {352, 101},  // 18
    {238, 89}, {317, 106}, {326, 98},  // 19
    {269, 92}, {355, 105}, {368, 120},  // 20
    {275, 82}, {401, 108}, {414, 126},  // 21
    {270, 91}, {340, 109}, {378, 117},  // 22
    {318, 88}, {444, 115}, {463, 122},  // 23
    {361, 82}, {438, 105}, {469, 109},  // 24
    {355, 104}, {421, 139}, {473, 143},  // 25
    {358, 99}, {469, 133}, {512, 139},  // 26
    {368, 109}, {518, 132}, {516, 151},  // 27
    {389, 89}, {497, 118}, {546, 124},  // 28
    {432, 108}, {546, 142}, {589, 150},  // 29
    {420, 105, "11 17+5 1 10 17 5 17 4+2 6+18 18 4+18 5 12 11 18 9+18 18+2 4"},  // 30.1
    {540, 142},  // 30.2
    {617, 161},  // 30.3
    {411, 108}, {497, 145}, {577, 153},  // 31
    {478, 116}, {523, 143}, {606, 157},  // 32
    {451, 99}, {593, 133}, {681, 137},  // 33
    {518, 124}, {614, 144}, {721, 167},  // 34
    {536, 125}, {681, 157}, {724, 170},  // 35
    {509, 100}, {684, 135}, {728, 149},  // 36
    {585, 124}, {748, 165}, {788, 170},  // 37
    {543, 126}, {707, 159}, {768, 174},  // 38
    {625, 118}, {773, 144}, {834, 156},  // 39
    {640, 113},  // 40.1
    {800, 142},  // 40.2
    {880, 163, "6+9 11 6 5+6 3 1+3 10 2+9 12+4 11 9 3+10 11 18 5 4+2 9 17 12 11 2+4 11+3 18+11 9 1+3 10+11 2+11 11+12 3+4"},  // 40.3
};
// The twelve dishes that have an opening level, in the order they open, from 512 at level 1 to 511
// at level 30. Dishes marked never(70) are left out.
constexpr int dishCards[]{512, 502, 504, 518, 506, 509, 510, 503, 517, 501, 505, 511};
// This order is written by hand and can't be derived from the opening levels: 1003 (level 13)
// stands before 1006 (level 10). The storage, 1008, has no picture and is left out.
constexpr int machineCards[]{1007, 1005, 1001, 1003, 1006, 1002, 1004};
// clang-format on
}  // namespace

// Several values repeat what the tables hold and must change with them: .levels is a third of the
// number of rows, .lastDish and .lastMachine are the highest ids, and .keys is 40 characters long,
// as many as there are levels. .storagePlace equals .lastMachine because the storage comes last in
// the machine table.
const CompleteTruck truck29({
    .number = 29,
    .name = "Thai",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1008,
    .storagePlace = 1008,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000000112010112221111111111221000000000",
    .drawing = "NEWFT29_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 3.3f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{190, 250}, {190, 215}, {58, 199}, {174, 198}, {313, 208}, {70, 185}, {220, 185}},
    .story = {"Thai Truck",
              {190, 250},
              "The Cuisine Of Thailand Works Effortlessly To Lure Food Lovers Into Its Aromatic Spell. Let's "
              "Cook Some Famous Rich Dishes From Thai Cuisine!"},
    .edition = 2,
});

}  // namespace game
