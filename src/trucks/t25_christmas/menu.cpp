// Truck 25, Christmas: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P25_Bread.png"},
    {52, "NEW_P25_Cheese.png"},
    {53, "NEW_P25_Chicken.png"},
    {54, "NEW_P25_Donut.png"},
    {55, "P25_Egg.png"},
    {56, "P25_Fish.png"},
    {57, "P25_Flour.png"},
    {58, "NEW_P25_Fruit.png"},
    {59, "NEW_P25_Masala.png"},
    {60, "NEW_P25_Meat.png"},
    {61, "P25_Pizza.png"},
    {62, "P25_Roti.png"},
    {63, "NEW_P25_Pastrice.png"},
};
// Each dish that opens needs one raw at most, and the maker has to agree with the kitchen, where
// the station for 1004 must list 506 and 517 among its dishes. 501 and 518 have empty recipes and
// come from the two stations fed by a tap. 501 has no burnt picture because its station doesn't
// burn; 502 has none because it is taken ready from the shelf and no machine makes it, hence the
// maker {0, 1}. Half of the rows are marked never but still fill the ids up to 518.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Christmas Punch", "NEW_PA25R_ChristmasPunch.png", {}, {}, 1006, from(2)},
    {502, "Yule Log Cake", "NEW_PA25R_YuleLogCake.png", {}, {63}, {0, 1}, from(10)},
    {503, "Roast Turkey", "NEW_PA25R_RoastTurkey.png", "NEW_PA25R_RoastTurkey_Burn.png", {53}, 1001, from(8)},
    {504, "Mince Pie", "PA25R_MincePie.png", "PA25R_MincePie_Burn.png", {62, 58}, 1001, never(170)},
    {505, "French Toast", "NEW_PA25R_FrenchToast.png", "NEW_PA25R_FrenchToast_Burn.png", {51}, 1005, from(13)},
    {506, "Reindeer Sandwich", "NEW_PA25R_ReindeerSandwich.png", "NEW_PA25R_ReindeerSandwich_Burn.png", {60}, 1004, from(18)},
    {507, "Penguin Pancake", "PA25R_PenguinPancake.png", "PA25R_PenguinPancake_Burn.png", {57}, 1005, never(170)},
    {508, "Choco Donut", "NEW_PA25R_ChocoDonut.png", "NEW_PA25R_ChocoDonut_Burn.png", {54}, 1007, from(1)},
    {509, "Fruit Skewer", "PA25R_FruitSkewer.png", "PA25R_FruitSkewer_Burn.png", {58}, 1008, never(170)},
    {510, "Christmas Pizza", "PA25R_ChristmasPizza.png", "PA25R_ChristmasPizza_Burn.png", {61, 59}, 1001, never(170)},
    {511, "Cheesy Fruit Salad", "PA25R_CheesyFruitSalad.png", "PA25R_CheesyFruitSalad_Burn.png", {52, 59}, 1008, never(170)},
    {512, "Fried Ham", "PA25R_FriedHam.png", "PA25R_FriedHam_Burn.png", {60, 59}, 1004, never(170)},
    {513, "Egg Fry", "PA25R_EggFry.png", "PA25R_EggFry_Burn.png", {55}, 1004, never(170)},
    {514, "Grilled Chicken", "PA25R_GrilledChicken.png", "PA25R_GrilledChicken_Burn.png", {53}, 1002, never(170)},
    {515, "Vegetable Skewers", "NEW_PA25R_VegetableSkewers.png", "NEW_PA25R_VegetableSkewers_Burn.png", {59}, 1002, from(20)},
    {516, "Fish Fry", "PA25R_FishFry.png", "PA25R_FishFry_Burn.png", {56}, 1005, never(170)},
    {517, "Fried Cheese", "NEW_PA25R_FriedCheese.png", "NEW_PA25R_FriedCheese_Burn.png", {52}, 1004, from(5)},
    {518, "Christmas Pea Soup", "NEW_PA25R_ChristmasPea.png", "NEW_PA25R_ChristmasPea_Burn.png", {}, 1003, from(15)},
};
// A machine opens with its earliest dish: 1004 makes 517 from level 5 and 506 from 18, so it opens
// from 5. The chopper, 1008, is marked never along with its dishes 509 and 511, and the kitchen
// has no station for it; opening it would take both a station and a dish.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_PA25M_Oven_Upgrade.png", "3", from(8)},
    {1002, "Grill", "NEW_PA25M_Grill_Upgrade.png", "3", from(20)},
    {1003, "Soup Pot", "NEW_PA25M_SoupMaker_Upgrade.png", "3", from(15)},
    {1004, "Karahi", "NEW_PA25M_DeepPan_Upgrade.png", "23", from(5)},
    {1005, "Frying Pan", "NEW_PA25M_PanFry_Upgrade.png", "3", from(13)},
    {1006, "Drink Container", "NEW_PA25M_Juice_Upgrade.png", "3", from(2)},
    {1007, "Deep Fryer", "NEW_PA25M_Fryer_Upgrade.png", "3", from(1)},
    {1008, "Chopper", "PA25M_MixupPlace_Upgrade.png", "23", never(170)},
    {1009, "Storage Space", {}, {}, {10, 20, 30, 40}},
};
// The 30 levels take 90 rows, three to a level in strict sequence. Only opened dishes are ordered,
// by id less 500, so 2+17 asks for 502 and 517. The level that opens a dish puts it first in its
// first row: 17 at level 5, 18 at level 15, 15 at level 20. Most later rows give only coins and
// seconds, until level 30 spells out all three.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "8 8 8"}, {44, 33, "8 8 8 8"}, {55, 42, "8 8 8 8 8"},  // 1
    {30, 25, "1 8 1"}, {40, 33, "8 1 8 1"}, {50, 42, "1 8 1 8 1"},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 39},  // 4
    {36, 23, "17 8 1"}, {47, 30}, {61, 39},  // 5
    {39, 22}, {52, 29}, {62, 38},  // 6
    {39, 22}, {53, 29}, {64, 38},  // 7
    {81, 44, "3 8 1 3 8 3"}, {109, 57}, {109, 58},  // 8
    {100, 49}, {120, 66}, {123, 65},  // 9
    {103, 48, "2 3 8 2 8 3 2 17"}, {134, 67}, {168, 69, "2 8 2 17 1 17 2+8 17 8 3 17"},  // 10
    {103, 46}, {159, 61}, {156, 62},  // 11
    {173, 46}, {210, 57}, {241, 69},  // 12
    {112, 63, "5 17 2 3+5 2 5 3 5 2"}, {194, 83}, {209, 74},  // 13
    {183, 61}, {226, 73}, {257, 80},  // 14
    {216, 69, "18 17+8 3 17 3 17 5 1 17 8 17"}, {272, 83}, {272, 89},  // 15
    {207, 67}, {287, 88}, {294, 109},  // 16
    {253, 67}, {324, 86}, {318, 88},  // 17
    {208, 75, "6 17+6 5 8 6 5+6 17 5 2 6 3 5"}, {324, 92}, {346, 104},  // 18
    {262, 82}, {332, 98}, {296, 105},  // 19
    {287, 87, "15 8 2 3+1 1+18 5 2 18 2 8 5 8 18 1"}, {340, 111}, {389, 123},  // 20
    {284, 76}, {365, 112}, {411, 124},  // 21
    {291, 92}, {352, 110}, {387, 121},  // 22
    {315, 97}, {432, 121}, {478, 127},  // 23
    {352, 90}, {462, 97}, {481, 109},  // 24
    {394, 93}, {490, 130}, {539, 132},  // 25
    {388, 96}, {496, 123}, {533, 135},  // 26
    {422, 105}, {545, 129}, {585, 139},  // 27
    {428, 92}, {548, 118}, {597, 120},  // 28
    {468, 110}, {582, 140}, {628, 145},  // 29
    {480, 108, "17 8 2 15 6 1 2 1 2+17 3+8 6 15 18+8 6+8 17 15 2+6 8+17"},  // 30.1
    {600, 140, "3 18 8 3+18 8 5 2 17 3 18 3 17 8+6 2 17 3 1+15 18 17 8+3 17+15 8+18 1+6"},  // 30.2
    {680, 159, "2 5 17 1 5 6+3 3 6 3+5 6+15 8 2+6 18 3 1 17 15 8 6 18+1 3 5+6 17+15 3 6+1 8"},  // 30.3
};
// Sorted by opening level, from 508 at 1 to 515 at 20. Moving a dish to another level in the table
// above may mean moving its card too.
constexpr int dishCards[]{508, 501, 517, 503, 502, 505, 518, 506, 515};
// Here the machines do follow their opening levels: 1, 2, 5, 8, 13, 15 and 20. The chopper and the
// storage space have no card.
constexpr int machineCards[]{1007, 1006, 1004, 1001, 1005, 1003, 1002};
// clang-format on
}  // namespace

// The number 25 is also the truck number in the kitchen table, which refers to dishes, raws and
// machines by the ids given here. A change in the number of levels touches three things at once:
// levels, three rows for each level, and keys, which has 30 characters to match.
const CompleteTruck truck25({
    .number = 25,
    .name = "Christmas",
    .levels = 30,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "000011101202121221212121110210",
    .drawing = "NEWFT25_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.6f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{251, 240}, {254, 207}, {108, 169}, {224, 168}, {363, 178}, {120, 170}, {270, 170}},
    .story = {"Christmas Truck",
              {254, 241},
              "Merry Christmas Friends! This Time Santa Has Come Up With Lots Of Delicious Foods For You. "
              "Get Your Spoons and Forks Ready To Enjoy Christmas Food."},
    .edition = 2,
});

}  // namespace game
