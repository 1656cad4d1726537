// Truck 12, Philippines: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P12_Egg.png"},
    {52, "P12_Milk.png"},
    {53, "NEW_P12_Veg.png"},
    {54, "P12_RiceNoodles.png"},
    {55, "P12_Rice.png"},
    {56, "NEW_P12_Chicken.png"},
    {57, "NEW_P12_Coconut.png"},
    {58, "P12_Prawn.png"},
    {59, "NEW_P12_Leaf.png"},
    {60, "NEW_P12_Fish.png"},
    {61, "NEW_P12_Stick.png"},
    {62, "NEW_P12_Potato.png"},
};
// The recipe holds ids from raws, and the maker is an id from machines: Pandan Chiffon Cake, 505,
// takes 59 and 51 and names 1004, so an id must exist there before it is used here. A dish without
// a burnt picture leaves it as {}, as 502 and 514 do. An empty recipe means that no raw is listed,
// as for Halo-Halo. The orders in rows name a dish by its id less 500, so 2 is 502 and 18 is 518,
// and renumbering a dish changes what those orders ask for.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Chicken Adobo", "NEW_PA12R_ChickenAdobo.png", "NEW_PA12R_ChickenAdobo_Burn.png", {56}, 1006, from(22)},
    {502, "Buko Juice", "NEW_PA12R_BukoJuice.png", {}, {57}, 1007, from(2)},
    {503, "Buko Pandan", "PA12R_BukoPandan.png", {}, {57, 59}, 1005, never(170)},
    {504, "Buko Pie", "NEW_PA12R_BukoPie.png", "NEW_PA12R_BukoPie_Burn.png", {57}, 1004, from(19)},
    {505, "Pandan Chiffon Cake", "NEW_PA12R_PandanChiffonCake.png", "NEW_PA12R_PandanChiffonCake_Burn.png", {59, 51}, 1004, from(5)},
    {506, "Chicken Inasal", "NEW_PA12R_ChickenInasal.png", "NEW_PA12R_ChickenInasal_Burn.png", {56}, 1006, from(8)},
    {507, "Pancit Palabok", "PA12R_PancitPalabok.png", "PA12R_PancitPalabok_Burn.png", {54, 58}, 1002, never(170)},
    {508, "Bulalo", "PA12R_Bulalo.png", "PA12R_Bulalo_Burn.png", {}, 1001, never(170)},
    {509, "Lumpiang Ubod", "PA12R_LumpiangUbod.png", "PA12R_LumpiangUbod_Burn.png", {51, 53}, 1003, never(170)},
    {510, "Chicken Curry", "NEW_PA12R_ChickenCurry.png", "NEW_PA12R_ChickenCurry_Burn.png", {56, 53}, 1002, from(25)},
    {511, "Suman Latik", "PA12R_SumanLatik.png", "PA12R_SumanLatik_Burn.png", {55, 57}, 1008, never(170)},
    {512, "Halo-Halo", "NEW_PA12R_HaloHalo.png", {}, {}, 1009, from(10)},
    {513, "Cream Caramel", "PA12R_CreamCaramel.png", "PA12R_CreamCaramel_Burn.png", {51, 52}, 1004, never(170)},
    {514, "Basi Wine", "NEW_PA12R_BasiWine.png", {}, {}, 1011, from(13)},
    {515, "Lechon", "NEW_PA12R_Lechon.png", "NEW_PA12R_Lechon_Burn.png", {}, 1010, from(27)},
    {516, "Sinanglay", "NEW_PA12R_Sinanglay.png", "NEW_PA12R_Sinanglay_Burn.png", {60}, 1003, from(16)},
    {517, "Chicken Afritada", "NEW_PA12R_ChickenAfritada.png", "NEW_PA12R_ChickenAfritada_Burn.png", {56, 62}, 1002, from(30)},
    {518, "Isaw", "NEW_PA12R_Isaw.png", "NEW_PA12R_Isaw_Burn.png", {61}, 1006, from(1)},
};
// A machine has to be open by the level of the first dish that needs it: the oven opens at 5 with
// Pandan Chiffon Cake, the frying pan at 16 with Sinanglay, the karahi at 25 with Chicken Curry.
// The machines marked never are makers only of dishes marked never: 1001 of 508, 1005 of 503 and
// 1008 of 511. The storage place is no dish's maker, and it lists four levels itself instead of
// calling from().
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Bulalo Bowl", "Upgrade_PA12M_Soup.png", "3", never(170)},
    {1002, "Karahi", "NEW_Upgrade_PA12M_DeepPan.png", "23", from(25)},
    {1003, "Frying Pan", "NEW_Upgrade_PA12M_FryingPan.png", "23", from(16)},
    {1004, "Oven", "NEW_Upgrade_PA12M_Oven.png", "23", from(5)},
    {1005, "Mixing Bowl", "Upgrade_PA12M_Mixer.png", "3", never(170)},
    {1006, "Grill", "NEW_Upgrade_PA12M_Grill.png", "23", from(1)},
    {1007, "Preparing Sage", "NEW_Upgrade_PA12M_Coconut.png", "3", from(2)},
    {1008, "Steamer", "Upgrade_PA12M_Steamer.png", "3", never(170)},
    {1009, "Glass", "NEW_Upgrade_PA12M_HaloHalo.png", "23", from(10)},
    {1010, "Lechon", "NEW_Upgrade_PA12M_Lechon.png", "3", from(27)},
    {1011, "Wine Glass", "NEW_Upgrade_PA12M_Wine.png", "23", from(13)},
    {1012, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Three rows make one level, in level order, so a row added or dropped alone shifts each level
// after it. Orders are parted by spaces, and a plus joins dishes into one order: in level 13,
// "18+2" is Isaw with Buko Juice. Some rows give no orders. Where a dish opens, the first row of
// that level has orders and begins with the new dish: level 5 with 5, level 22 with 1, level 30
// with 17. An order may name only dishes that are open by then.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "18 18 18"}, {44, 33, "18 18 18 18"}, {55, 42, "18 18 18 18 18"},  // 1
    {30, 25, "2 18 2"}, {40, 33, "18 2 18 2"}, {50, 42, "18 2 18 2 18"},  // 2
    {30, 25, "2 18 2"}, {40, 33, "2 18 2 18"}, {50, 42, "18 2 18 2 18"},  // 3
    {33, 23, "18 2 18"}, {44, 31, "18 2 18 2"}, {55, 39, "18 2 18 2 18"},  // 4
    {36, 23, "5 18 2"}, {47, 30, "2 18 5 2"}, {61, 38, "18 2 5 2 18"},  // 5
    {39, 22, "18 2 18"}, {46, 31, "18 5 2 5"}, {56, 40, "5 18 5 2 5"},  // 6
    {39, 22, "18 5 2"}, {56, 27, "18 2 18 2"}, {64, 37, "5 18 5 18 2"},  // 7
    {78, 40, "6 2 5 18 5 2"}, {97, 55}, {91, 55},  // 8
    {97, 46}, {126, 60}, {114, 62},  // 9
    {109, 52, "12 18 2 5 6 12 18 6"}, {134, 67}, {159, 70, "6 5 6 2 6 18 5 6 5+18 12 6"},  // 10
    {118, 52}, {174, 69}, {189, 65},  // 11
    {185, 49}, {201, 63}, {229, 73},  // 12
    {133, 63, "14 18+2 14 6 12 5 12 5 12"}, {206, 89}, {206, 84},  // 13
    {204, 64}, {235, 70}, {266, 83},  // 14
    {201, 72}, {284, 88}, {269, 94},  // 15
    {174, 75, "16 14 16 6 18+14 6 2 12 14 5 14"}, {269, 89}, {270, 111},  // 16
    {244, 69}, {306, 94}, {309, 92},  // 17
    {241, 80}, {321, 102}, {355, 111},  // 18
    {256, 80, "4 14 4 6 4 14 12+18 6 12 18 6 2 12 6+5"}, {314, 106}, {308, 107},  // 19
    {257, 88}, {364, 103}, {389, 115},  // 20
    {290, 79}, {389, 117}, {453, 117},  // 21
    {288, 88, "1 16 4 5 14+2 2 5 6 14+16 1 2 18 1 12+6 6"}, {334, 108}, {369, 118},  // 22
    {327, 91}, {441, 118}, {469, 125},  // 23
    {361, 82}, {363, 105}, {433, 109},  // 24
    {340, 103, "10 18 6 2 16 12 5+4 1 2+4 6+4 16 10 18 6 10+6 2"},  // 25.1
    {454, 131},  // 25.2
    {476, 141},  // 25.3
    {364, 97}, {457, 134}, {473, 144},  // 26
    {365, 112, "15 16+14 4+14 5+12 18 10 1 5 15 10 16+1 1 5 1 4 2+1 4"},  // 27.1
    {494, 145},  // 27.2
    {561, 143},  // 27.3
    {419, 93}, {488, 124}, {516, 132},  // 28
    {408, 132}, {549, 154}, {532, 178},  // 29
    {408, 125, "17 6 2 17+6 12+2 16+14 5 16 6 4 17 1 14+17 15+5 17 14+10 15 12"},  // 30.1
    {555, 150},  // 30.2
    {629, 167},  // 30.3
    {396, 121}, {572, 152}, {541, 171},  // 31
    {487, 124}, {574, 159}, {651, 177},  // 32
    {493, 104}, {599, 142}, {669, 146},  // 33
    {527, 126}, {608, 160}, {730, 173},  // 34
    {512, 132}, {663, 167}, {733, 172},  // 35
    {536, 105}, {669, 137}, {722, 153},  // 36
    {585, 131}, {742, 169}, {785, 177},  // 37
    {564, 132}, {704, 166}, {783, 184},  // 38
    {616, 119}, {788, 149}, {831, 157},  // 39
    {640, 119, "16 10 4 6+15 17 15 5 12+15 15+16 6 15 17+12 16 17 15+16 4+12 17+14 5+15 15+17 16+5 15+2"},  // 40.1
    {800, 149, "14 12 18 17+18 14 17 16 15 17 12 17+16 12 16 12 14+17 6+17 14+15 16+17 17+15 15+4 4+6 10+15 16+17 12+17 15+16 17+4"},  // 40.2
    {880, 164, "18+17 2+1 18+6 16 17 18 1 14 12 18+4 4 6 10 2 18+15 14 15 16 1+4 16 15+5 12+2 10+1 12+10 1+18 6+17 16+1 17+4 10+12"},  // 40.3
};
// These are sorted by opening level, not by id: 518 opens at 1, 502 at 2, 505 at 5, and so on up
// to 517 at 30. The six dishes marked never are left out. Nothing here is worked out from dishes,
// so a changed opening level means moving the id by hand.
constexpr int dishCards[]{518, 502, 505, 506, 512, 514, 516, 504, 501, 510, 515, 517};
// The same order by opening level holds here: 1006 at 1, 1007 at 2, 1004 at 5, up to 1010 at 27.
// The three machines marked never are left out, and so is the storage place, 1012, which has no
// picture.
constexpr int machineCards[]{1006, 1007, 1004, 1009, 1011, 1003, 1002, 1010};
// clang-format on
}  // namespace

// Several values repeat what the tables hold and must change with them: 40 levels go with 120 rows
// and with the 40 digits of keys, while 518 and 1012 are the ids in the last lines of dishes and
// machines. The tables have static storage, so they outlast any view of them kept here. Designated
// initialisers must follow the order in which the members are declared, so a field cannot be moved
// freely.
const CompleteTruck truck12({
    .number = 12,
    .name = "Philippines",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1012,
    .storagePlace = 1012,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011122012112112111111111221111000000",
    .drawing = "NEWFT12_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.1f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{250, 243}, {245, 210}, {108, 179}, {224, 178}, {363, 188}, {120, 180}, {280, 180}},
    .story = {"Philippines Truck",
              {254, 241},
              "Time To Make Exotic Recipes From The Philippines! There'a Wide Range Of Famous Recipes "
              "Included In This Food Truck. Happy Cooking!!"},
    .edition = 2,
    .customs = {.lockedBeyond = 0, .promisesLess = true},
});

}  // namespace game
