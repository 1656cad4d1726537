// Truck 22, Moscow: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P22_Avacado.png"},
    {52, "P22_Cheese.png"},
    {53, "P22_Chicken.png"},
    {54, "NEW_P22_Egg.png"},
    {55, "NEW_P22_Masala.png"},
    {56, "NEW_P22_Potato.png"},
    {57, "P22_Fish.png"},
    {58, "NEW_P22_Dough2.png", "NEW_P22_Dough.png"},
    {59, "NEW_P22_Meat.png"},
    {60, "P22_Momos.png"},
    {61, "NEW_P22_Rice.png"},
    {62, "NEW_P22_Shrimp.png"},
    {63, "NEW_P22_Donut.png"},
};
// Ids tie the tables together. A recipe lists ids from raws, and the maker is a machine id, so 505
// takes 59 and 54 and cooks on 1005. The donut needs no machine, so its maker is {0, 1} and it has
// no burnt picture. The soup's recipe is empty because its pot is fed by a tap. Raws 52, 53, 57
// and 60 appear only in recipes marked never.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Donut", "NEW_PA22R_DunkinDonut.png", {}, {63}, {0, 1}, from(1)},
    {502, "Chicken Tabaka", "PA22R_ChickenTabaka.png", "PA22R_ChickenTabaka_Burn.png", {53}, 1007, never(170)},
    {503, "Borscht Soup", "NEW_PA22R_Soup.png", "NEW_PA22R_Soup_Burn.png", {}, 1003, from(13)},
    {504, "Moscow Mule", "PA22R_MoscowMule.png", {}, {}, {0, 1}, never(170)},
    {505, "Nicoise N Sear", "NEW_PA22R_NicoiseSaladSeared.png", "NEW_PA22R_NicoiseSaladSeared_Burn.png", {59, 54}, 1005, from(5)},
    {506, "Fried Fish", "PA22R_Fish.png", "PA22R_Fish_Burn.png", {57, 55}, 1005, never(170)},
    {507, "Roasted Steak N Avocado", "NEW_PA22R_RoastStrek.png", "NEW_PA22R_RoastStrek_Burn.png", {59, 51}, 1002, from(25)},
    {508, "Adjaruli Khachapuri", "NEW_PA22R_Churros.png", "NEW_PA22R_Churros_Burn.png", {58, 54}, 1001, from(2)},
    {509, "Steak Frites", "NEW_PA22R_StrekFrites.png", "NEW_PA22R_StrekFrites_Burn.png", {59, 56}, 1002, from(16)},
    {510, "Stuffed Avocado Salad", "NEW_PA22R_GrilledCSalad.png", "NEW_PA22R_GrilledCSalad_Burn.png", {55, 51}, 1001, from(19)},
    {511, "Slow Cooker Moscow Chicken", "NEW_PA22R_SlowCookerMoscowChicken.png", "NEW_PA22R_SlowCookerMoscowChicken_Burn.png", {59, 61}, 1004, from(27)},
    {512, "Antiguan Stew Food", "PA22R_AntiguaFoodStewedChicken.png", "PA22R_AntiguaFoodStewedChicken_Burn.png", {53, 61}, 1004, never(170)},
    {513, "Shrimp Platter", "NEW_PA22R_MoscowShrimp.png", "NEW_PA22R_MoscowShrimp_Burn.png", {62}, 1007, from(22)},
    {514, "Shrimp N Rice", "NEW_PA22R_RiceShrimp.png", "NEW_PA22R_RiceShrimp_Burn.png", {62, 61}, 1005, {30, 33, 36, 38}},
    {515, "Buddha Bowl", "NEW_PA22R_TapasPegan.png", "NEW_PA22R_TapasPegan_Burn.png", {54, 51}, 1004, from(8)},
    {516, "Pelmeni", "PA22R_VarenikiAreDumpling.png", "PA22R_VarenikiAreDumpling_Burn.png", {55, 60}, 1004, never(170)},
    {517, "French Fries", "NEW_PA22R_MoscowFrenchFry.png", "NEW_PA22R_MoscowFrenchFry_Burn.png", {56}, 1007, from(10)},
    {518, "Rasstegai", "PA22R_MoscowCuisineRasstegajSKrasnojRyboj.png", "PA22R_MoscowCuisineRasstegajSKrasnojRyboj_Burn.png", {58, 52}, 1001, never(170)},
};
// Each cooking machine opens at the level of its earliest dish: the fryer at 10 with 517, the
// grill at 16 with 509, though 507 waits until 25. Move a dish to an earlier level and its machine
// may have to move too. 1008 is the storage place named in truck22, so it has neither name nor
// picture.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_PA22M_Oven_Upgrade.png", "23", from(2)},
    {1002, "Grill", "NEW_PA22M_Grill_Upgrade.png", "23", from(16)},
    {1003, "Soup Pot", "NEW_PA22M_SoupMaker_Upgrade.png", "3", from(13)},
    {1004, "Karahi", "NEW_PA22M_DeepPan_Upgrade.png", "23", from(8)},
    {1005, "Frying Pan", "NEW_PA22M_PanFry_Upgrade.png", "23", from(5)},
    {1006, "Drink Maker", "PA22M_Juice_Upgrade.png", "3", never(170)},
    {1007, "Fryer", "NEW_PA22M_Fryer_Upgrade.png", "23", from(10)},
    {1008, {}, {}, {}, {10, 20, 30, 40}},
};
// Rows carry no level number; only their position tells it, three to a level, 120 for the 40
// levels. The third row of level 10 is at index 9 * 3 + 2 = 29, and one row added or dropped
// shifts all that follow. Orders give the dish id less 500, with a plus joining dishes in one
// order: "8+5" is 508 with 505. Name only dishes already open at that level. Coins and seconds
// need not rise within a level: level 8 asks for 75, 106, then 94.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 13, "1 1 1"}, {44, 17}, {55, 22},  // 1
    {30, 21, "8 1 8"}, {40, 25}, {50, 30},  // 2
    {30, 21}, {40, 25}, {50, 34},  // 3
    {33, 17}, {44, 25}, {55, 30},  // 4
    {33, 24}, {47, 28}, {61, 32},  // 5
    {39, 19}, {49, 27}, {59, 36},  // 6
    {39, 20}, {53, 27}, {64, 36},  // 7
    {75, 42}, {106, 53}, {94, 60},  // 8
    {97, 50}, {117, 65}, {123, 63},  // 9
    {112, 55}, {134, 74}, {171, 81, "8 5 8+5 5 17 5 8 1 15 17 5"},  // 10
    {112, 53}, {174, 72}, {192, 65},  // 11
    {179, 48}, {201, 64}, {244, 74},  // 12
    {142, 61}, {230, 76}, {212, 86},  // 13
    {204, 61}, {217, 79}, {242, 90},  // 14
    {207, 68}, {236, 105}, {278, 89},  // 15
    {171, 77}, {242, 97}, {279, 107},  // 16
    {229, 69}, {297, 94}, {312, 89},  // 17
    {244, 76}, {327, 97}, {364, 104},  // 18
    {247, 82}, {326, 97}, {320, 98},  // 19
    {278, 84}, {367, 94}, {389, 112},  // 20
    {263, 77}, {380, 112}, {432, 124},  // 21
    {294, 84}, {340, 107}, {378, 113},  // 22
    {315, 85}, {444, 106}, {463, 120},  // 23
    {370, 81}, {435, 99}, {463, 107},  // 24
    {349, 92}, {457, 118}, {431, 129},  // 25
    {340, 94}, {466, 120}, {527, 127},  // 26
    {371, 97}, {518, 127}, {486, 133},  // 27
    {386, 86}, {494, 111}, {543, 118},  // 28
    {432, 107}, {510, 136}, {574, 142},  // 29
    {420, 104, "14 1 15 1 14 1 7 17+5 11 1+5 11+13 10+17 9 17 13+1 14 13 3+10"},  // 30.1
    {549, 136},  // 30.2
    {590, 152},  // 30.3
    {390, 105}, {563, 143}, {577, 151},  // 31
    {427, 117}, {568, 142}, {669, 158},  // 32
    {457, 99}, {617, 130}, {633, 138},  // 33
    {512, 124}, {662, 148}, {730, 165},  // 34
    {515, 125}, {645, 157}, {685, 169},  // 35
    {497, 104}, {687, 135}, {761, 150},  // 36
    {594, 129}, {748, 169}, {794, 174},  // 37
    {546, 129}, {707, 161}, {777, 183},  // 38
    {640, 119}, {800, 147}, {840, 154},  // 39
    {640, 119},  // 40.1
    {800, 144},  // 40.2
    {880, 164, "13+14 1+11 13 11 14+3 11 13 14+11 13 9 14+11 5+14 9+14 11+7 15 13 11+14 14 13 8 13+11 11+3 14 7+3 14+3 7+14 17+11 7 14"},  // 40.3
};
// Sorted by opening level, not by id: 501 at 1, 508 at 2, 505 at 5, up to 514 at 30. The six
// dishes marked never are left out, so opening one means adding its card here.
constexpr int dishCards[]{501, 508, 505, 515, 517, 503, 509, 510, 513, 507, 511, 514};
// In opening order as well, from the oven at 2 to the grill at 16. The drink maker, which never
// opens, and the nameless storage place have no card.
constexpr int machineCards[]{1001, 1005, 1004, 1007, 1003, 1002};
// clang-format on
}  // namespace

// Gathers the tables above, so its numbers must follow them: lastDish and lastMachine are the last
// ids in dishes and machines, levels is a third of the rows, and keys has 40 digits, as many as
// there are levels. Designated fields must stay in the order the struct declares them.
const CompleteTruck truck22({
    .number = 22,
    .name = "Moscow",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1008,
    .storagePlace = 1008,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000111212121211212121211212211210000000",
    .drawing = "NEWFT22_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.8f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{182, 237}, {186, 205}, {68, 179}, {184, 178}, {323, 188}, {80, 180}, {230, 180}},
    .story = {"Moscow Truck",
              {180, 239},
              "Russian Cuisine Is On The Floor! Now, Prepare Recipes From Moscow City Which Involves So Many "
              "Tasty Foods Which Will Make Your Customers Crazy! Cook Delicious, Friends!"},
    .edition = 2,
});

}  // namespace game
