// Truck 30, Morocco: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P30_Veg.png"},
    {52, "NEW_P30_Egg.png"},
    {53, "NEW_P30_Potato.png"},
    {54, "P30_Date.png"},
    {55, "NEW_P30_Noodles.png"},
    {56, "NEW_P30_Bread.png"},
    {57, "NEW_P30_Chicken.png"},
    {58, "NEW_P30_Fish.png"},
    {59, "P30_Meat.png"},
    {60, "NEW_P30_Rice.png"},
    {61, "P30_Shrimp.png"},
    {62, "NEW_P30_Wheat.png"},
    {63, "NEW_P30_SodaBread.png"},
    {64, "P30_Cookies.png"},
};
// Go by id and recipe, not by picture name: 505 is an egg dish made of raw 52, though its picture
// is called MoroccanSalmon. Raw 57 alone is the recipe of both 503 and 511, which differ just in
// the maker, 1005 or 1003. 502 and 518 have {0, 1} in place of a machine, as the shelf holds them
// finished. 509 and 516 stay closed although their ingredients are on the shelf, so a visible raw
// doesn't prove that all its dishes are open.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Moroccan Chickpea Soup", "NEW_PA30R_TeaHouses.png", "NEW_PA30R_TeaHouses_Burn.png", {}, 1004, from(16)},
    {502, "Irish Soda Bread", "NEW_PA30R_SodaBread.png", {}, {63}, {0, 1}, from(10)},
    {503, "Moroccan Chicken", "NEW_PA30R_MoroccanChicken.png", "NEW_PA30R_MoroccanChicken_Burn.png", {57}, 1005, from(8)},
    {504, "Moroccan Grilled Salmon", "NEW_PA30R_PlaKapongNeungManao.png", "NEW_PA30R_PlaKapongNeungManao_Burn.png", {58}, 1003, from(13)},
    {505, "Moroccan Eggs", "NEW_PA30R_MoroccanSalmon.png", "NEW_PA30R_MoroccanSalmon_Burn.png", {52}, 1006, from(1)},
    {506, "Chickpea Pita Sandwich", "NEW_PA30R_ChickpeaPita.png", "NEW_PA30R_ChickpeaPita_Burn.png", {62, 51}, 1001, from(5)},
    {507, "Grilled Garlic Shrimp", "PA30R_GarlicShrimp.png", "PA30R_GarlicShrimp_Burn.png", {61}, 1003, never(70)},
    {508, "Lamb Tagine With Dates", "PA30R_MoroccanLambDates.png", "PA30R_MoroccanLambDates_Burn.png", {59, 54}, 1006, never(70)},
    {509, "Fish In Spicy Tomato Sauce", "PA30R_MoroccanFish.png", "PA30R_MoroccanFish_Burn.png", {58, 51}, 1006, never(70)},
    {510, "Moroccan Prawn Rice", "PA30R_MoroccanPrawnRice.png", "PA30R_MoroccanPrawnRice_Burn.png", {61, 60}, 1002, never(70)},
    {511, "Harissa Chicken", "NEW_PA30R_MoroccanHarissaChicken.png", "NEW_PA30R_MoroccanHarissaChicken_Burn.png", {57}, 1003, from(22)},
    {512, "Potato Fries", "NEW_PA30R_FrenchFries.png", "NEW_PA30R_FrenchFries_Burn.png", {53}, 1005, from(2)},
    {513, "Fish Tagine", "NEW_PA30R_FishTagine.png", "NEW_PA30R_FishTagine_Burn.png", {58, 53}, 1002, from(25)},
    {514, "Chicken Rice", "NEW_PA30R_MeatRice.png", "NEW_PA30R_MeatRice_Burn.png", {57, 60}, 1002, from(30)},
    {515, "Bread With Spicy Lamb And Eggs", "NEW_PA30R_LambAndEggBread.png", "NEW_PA30R_LambAndEggBread_Burn.png", {52, 56}, 1001, from(19)},
    {516, "Zaalouk Focaccia", "PA30R_MoroccanNargisse.png", "PA30R_MoroccanNargisse_Burn.png", {56, 51}, 1003, never(70)},
    {517, "Moroccan Spaghetti", "NEW_PA30R_MoroccanNoodles.png", "NEW_PA30R_MoroccanNoodles_Burn.png", {55}, 1006, from(27)},
    {518, "Moroccan Sesame Cookies", "PA30R_MoroccanCookiePlate.png", {}, {64}, {0, 1}, never(70)},
};
// Keep the opening level equal to that of the machine's first dish: 1005 makes 512 (level 2) and
// 503 (level 8), hence from(2). Ids have a meaning within one truck: 1007 is the storage here but
// a cooker on truck 29. The storage row has no name, picture or gain, and lists four levels
// instead of one. 1004, the one machine with a single place, is also the one with the gain "3".
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_PA30M_Oven_Upgrade.png", "23", from(5)},
    {1002, "Pan", "NEW_PA30M_Pan_Upgrade.png", "23", from(25)},
    {1003, "Grill", "NEW_PA30M_Grill_Upgrade.png", "23", from(13)},
    {1004, "Soup Pot", "NEW_PA30M_SoupMaker_Upgrade.png", "3", from(16)},
    {1005, "Deep Fryer", "NEW_PA30M_DeepPan_Upgrade.png", "23", from(2)},
    {1006, "Fry Pan", "NEW_PA30M_PanFry_Upgrade.png", "23", from(1)},
    {1007, {}, {}, {}, {10, 20, 30, 40}},
};
// Three rows make a level, in order, so the level comments must stay in step with the rows. Orders
// are dish ids less 500: "6 12 5" in level 5 asks for 506, 512 and 505, and 506 opens at that very
// level. The last row of level 10 has eleven orders but twelve dishes, because "6+5" is one order
// for two. A changed opening level in the dish table has to be checked against these strings.
// Coins can drop within a level, as from 103 to 100 in level 8.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "5 5 5"}, {44, 33, "5 5 5 5"}, {55, 42, "5 5 5 5 5"},  // 1
    {30, 25, "12 5 12"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 40},  // 4
    {36, 23, "6 12 5"}, {47, 30}, {61, 38},  // 5
    {36, 23}, {49, 30}, {59, 39},  // 6
    {36, 23}, {50, 29}, {67, 37},  // 7
    {78, 39, "3 12 3 5 6 12"}, {103, 53}, {100, 53},  // 8
    {91, 48}, {126, 60}, {126, 60},  // 9
    {112, 47}, {140, 61}, {165, 67, "5 6 12 2 3 2 3 12 6 2 6+5"},  // 10
    {97, 39}, {174, 58}, {180, 60},  // 11
    {182, 45}, {180, 55}, {223, 64},  // 12
    {142, 53}, {206, 79}, {200, 71},  // 13
    {180, 64}, {208, 70}, {269, 74},  // 14
    {204, 63}, {254, 86}, {269, 85},  // 15
    {198, 70}, {251, 91}, {300, 96},  // 16
    {250, 62}, {318, 83}, {309, 90},  // 17
    {247, 74}, {303, 102}, {349, 111},  // 18
    {217, 85}, {317, 102}, {317, 100},  // 19
    {284, 79}, {346, 98}, {383, 113},  // 20
    {287, 81}, {401, 108}, {438, 119},  // 21
    {258, 85}, {367, 107}, {384, 116},  // 22
    {330, 85}, {420, 115}, {484, 123},  // 23
    {337, 80}, {411, 100}, {490, 109},  // 24
    {298, 109}, {463, 127}, {488, 136},  // 25
    {364, 97}, {478, 133}, {515, 133},  // 26
    {356, 108}, {485, 138}, {537, 143},  // 27
    {398, 91}, {482, 117}, {537, 124},  // 28
    {432, 113}, {564, 142}, {592, 149},  // 29
    {417, 115, "14 17+15 6 15+2 11 12 2+4 1 3 17 4+13 17 11 14+4 3 13+5 1 12"},  // 30.1
    {543, 140},  // 30.2
    {599, 170},  // 30.3
    {396, 114}, {533, 149}, {544, 157},  // 31
    {490, 116}, {586, 150}, {654, 166},  // 32
    {457, 107}, {638, 130}, {636, 144},  // 33
    {530, 123}, {638, 148}, {715, 166},  // 34
    {527, 125}, {639, 159}, {736, 169},  // 35
    {488, 104}, {663, 135}, {752, 153},  // 36
    {588, 127}, {742, 166}, {773, 174},  // 37
    {558, 132}, {713, 163}, {777, 183},  // 38
    {622, 118}, {794, 144}, {831, 152},  // 39
    {640, 118},  // 40.1
    {800, 147},  // 40.2
    {880, 162, "5+15 13+3 2 1 3 12+14 17+11 14 4 5 2+14 11+15 3 4+13 6 3+14 13 14+5 15+2 12 5 13 3+12 4 11 6+13 4+3 12+11 13+12"},  // 40.3
};
// Sorted by opening level, from 505 at level 1 to 514 at level 30. A dish that gets an opening
// level needs a card here too; the six never(70) dishes have none.
constexpr int dishCards[]{505, 512, 506, 503, 502, 504, 501, 515, 511, 513, 517, 514};
// The six cookers in the order they open, from 1006 at level 1 to 1002 at level 25. The storage,
// 1007, has no picture to show and is left out.
constexpr int machineCards[]{1006, 1005, 1001, 1003, 1004, 1002};
// clang-format on
}  // namespace

// The ids given here follow the tables above: 518 ends the dishes, and 1007 ends the machines and
// is also the storage, so a new machine placed after it would part .lastMachine from
// .storagePlace. The 40 levels need 120 rows, and .keys has 40 characters to go with them. The %d
// in .drawing stands for a number, so those pictures must keep one common name pattern.
const CompleteTruck truck30({
    .number = 30,
    .name = "Morocco",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1007,
    .storagePlace = 1007,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000000112010222111111111111221100000000",
    .drawing = "NEWFT30_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.6f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{260, 253}, {262, 217}, {118, 179}, {234, 178}, {373, 188}, {130, 180}, {280, 180}},
    .story = {"Morocco Truck",
              {255, 255},
              "Get Yourself Ready To Cook Moroccan Cuisine! We have Lined Up Some Of The Most Consumed "
              "Recipes From Morocco. Put Your Chef Cap On And Start Cooking!!"},
    .edition = 2,
});

}  // namespace game
