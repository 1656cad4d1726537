// Truck 7, Brazil: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P7StorageItem_1.png"},
    {52, "NEW_P7StorageItem_2.png"},
    {53, "NEW_P7StorageItem_3.png"},
    {54, "NEW_P7StorageItem_4.png"},
    {55, "NEW_P7StorageItem_5.png"},
    {56, "NEW_P7StorageItem_6.png"},
    {57, "NEW_P7StorageItem_7.png"},
    {58, "NEW_P7StorageItem_8.png"},
    {59, "NEW_P7StorageItem_9.png"},
    {60, "NEW_P7StorageItem_10.png"},
    {61, "NEW_P7StorageItem_11.png"},
    {62, "NEW_P7StorageItem_12.png"},
};
// A recipe holds ids of raws, but it may name dishes as well: 508 is put together from 506 and
// 518, which come from two other machines. The maker has to be the machine whose row in the
// kitchen lists the dish, as 1004 does for 502 and 504. A dish marked never(70) stays shut, as 70
// lies beyond the truck's 40 levels. The burnt picture is empty for 501 and 505, whose machine
// does not burn.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Acai", "NEW_PA7R_Acai.png", {}, {59}, 1008, from(1)},
    {502, "Kibe", "NEW_PA7R_Kibe.png", "NEW_PA7R_Kibe_Burn.png", {51, 53}, 1004, from(30)},
    {503, "Picanha BBQ", "NEW_PA7R_Picanha_BBQ.png", "NEW_PA7R_Picanha_BBQ_Burn.png", {53}, 1001, from(16)},
    {504, "Pastel De Queijo", "NEW_PA7R_Pastel_De_Queijo.png", "NEW_PA7R_Pastel_De_Queijo_Burn.png", {54}, 1004, from(5)},
    {505, "Mousse de Maracuja", "PA7R_Mousse_de_Maracuja.png", {}, {55}, 1008, never(70)},
    {506, "Brazilian Feijoada", "NEW_PA7R_Brazilian_Feijoada.png", "NEW_PA7R_Brazilian_Feijoada_Burn.png", {56, 58}, 1006, from(10)},
    {507, "Pe de moleque", "PA7R_Pe_de_moleque.png", "PA7R_Pastel_De_Queijo_Burn.png", {62}, {0, 5}, never(70)},
    {508, "Rice Feijoada", "PA7R_Rice_Feijoada.png", "PA7R_Rice_Feijoada_Burn.png", {506, 518}, 1002, never(70)},
    {509, "Linguica Fina Suina", "PA7R_Linguica_Fina_Suina.png", "PA7R_Linguica_Fina_Suina_Burn.png", {56}, 1001, never(70)},
    {510, "Burgul Pilavi", "PA7R_Burgul_Pilavi.png", "PA7R_Burgul_Pilavi_Burn.png", {51, 52}, 1006, never(70)},
    {511, "Black bean salad", "NEW_PA7R_black_bean_salad.png", "NEW_PA7R_black_bean_salad_Burn.png", {58, 59}, 1002, from(19)},
    {512, "Pamonha", "NEW_PA7R_Pamonha.png", "NEW_PA7R_Pamonha_Burn.png", {60}, 1007, from(13)},
    {513, "Grilled Corn", "NEW_PA7R_Grilled_Corn.png", "NEW_PA7R_Grilled_Corn_Burn.png", {60}, 1001, from(2)},
    {514, "Shrimp stew", "PA7R_Shrimp_stew.png", "PA7R_Shrimp_stew_Burn.png", {}, 1005, never(70)},
    {515, "Farofa", "NEW_PA7R_Farofa.png", "NEW_PA7R_Farofa_Burn.png", {53, 51}, 1003, from(22)},
    {516, "Galinhada", "NEW_PA7R_Galinhada.png", "NEW_PA7R_Galinhada_Burn.png", {53, 57}, 1003, from(25)},
    {517, "Ham Cheese sandwich", "PA7R_Ham_Cheese_sandwich.png", "PA7R_Ham_Cheese_sandwich_Burn.png", {61, 53}, 1003, never(70)},
    {518, "Rice", "NEW_PA7R_Rice.png", "NEW_PA7R_Rice_Burn.png", {57}, 1007, from(8)},
};
// Each machine that makes dishes opens at the level of its earliest dish, so the two tables have
// to be changed together: the fryer opens at 5 with dish 504, the cooker at 8 with 518. The soup
// is never, as is its only dish, 514. The storage place makes nothing, so it has neither picture
// nor gain, and it takes a list of four numbers where the others have one level.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Grill", "NEW_FT7_Upgrade_Grill_2.png", "32", from(2), {"NEW_FT7_Upgrade_Grill_1.png", 1, 2, true}},
    {1002, "Mixup Place", "NEW_FT7_Upgrade_Mat.png", "32", from(19)},
    {1003, "Frying Pan", "NEW_FT7_Upgrade_Pan.png", "32", from(22)},
    {1004, "Fryer", "NEW_FT7_Upgrade_Fryer_2.png", "32", from(5), {"NEW_FT7_Upgrade_Fryer_1.png", 1, 2, true}},
    {1005, "Soup", "FT7_Upgrade_Soup.png", "3", never(70)},
    {1006, "Deep Pan", "NEW_FT7_Upgrade_DeepPan.png", "32", from(10)},
    {1007, "Cooker", "NEW_FT7_Upgrade_Cooker.png", "32", from(8)},
    {1008, "Juicer", "NEW_FT7_Upgrade_Juicer.png", "32", from(1)},
    {1009, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// A row does not name its level, its position does: three rows make a level, so 40 levels need 120
// rows, and one row too many or too few shifts all that follow. Counted from zero, level 10 starts
// at row 27. Orders are dish ids less 500, parted by spaces, and a plus joins dishes of one order:
// "18+4" is 518 with 504. In level 1 the coins come to 11 for each order, as in 33 for three and
// 55 for five. Rows may leave the orders out.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "1 1 1"}, {44, 33, "1 1 1 1"}, {55, 42, "1 1 1 1 1"},  // 1
    {30, 25, "13 1 13"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 40},  // 4
    {36, 23, "4 13 1"}, {50, 31}, {55, 39},  // 5
    {36, 23}, {49, 30}, {62, 38},  // 6
    {39, 21}, {53, 28}, {64, 37},  // 7
    {78, 44, "18 1 18 4 1 4"}, {97, 59}, {106, 56},  // 8
    {97, 50}, {123, 65}, {117, 67},  // 9
    {100, 62}, {134, 75}, {159, 84, "18+4 6 1 18 6 1 13 6 18 6 1"},  // 10
    {109, 55}, {171, 75}, {174, 72},  // 11
    {158, 57}, {195, 69}, {226, 81},  // 12
    {127, 64}, {212, 85}, {194, 89},  // 13
    {192, 62}, {211, 75}, {245, 88},  // 14
    {204, 66}, {263, 91}, {284, 88},  // 15
    {192, 63}, {263, 84}, {276, 97},  // 16
    {250, 61}, {318, 83}, {312, 85},  // 17
    {253, 68}, {333, 95}, {343, 97},  // 18
    {247, 84}, {326, 102}, {308, 105},  // 19
    {287, 79}, {361, 103}, {395, 116},  // 20
    {281, 84}, {383, 112}, {429, 120},  // 21
    {288, 95}, {352, 119}, {381, 127},  // 22
    {336, 91}, {441, 125}, {478, 134},  // 23
    {349, 94}, {435, 109}, {484, 117},  // 24
    {340, 106}, {457, 133}, {473, 146},  // 25
    {349, 107}, {466, 136}, {500, 146},  // 26
    {374, 119, "18 11 6 16+15 11 18+15 3 13+18 11+16 13 11+18 15 13 15 16 6 11"},  // 27.1
    {530, 140},  // 27.2
    {546, 152},  // 27.3
    {407, 92}, {530, 117}, {531, 127},  // 28
    {459, 113}, {576, 142}, {607, 153},  // 29
    {441, 112, "2 4 12 4+12 13 1 12+15 2 11+4 6 18 16+6 18+2 15 6 1 12+4 13"},  // 30.1
    {540, 144},  // 30.2
    {641, 164},  // 30.3
    {432, 109}, {566, 146}, {583, 153},  // 31
    {484, 117}, {553, 143}, {696, 162},  // 32
    {496, 101}, {635, 130}, {690, 140},  // 33
    {518, 125}, {650, 152}, {694, 170},  // 34
    {542, 126}, {684, 160}, {706, 171},  // 35
    {548, 105}, {672, 137}, {770, 153},  // 36
    {576, 131}, {742, 169}, {770, 177},  // 37
    {558, 132}, {698, 166}, {789, 184},  // 38
    {640, 119}, {782, 149}, {837, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "16+18 13+4 2+16 18 1 2 3 18+16 16 6+3 2 18 16 18+16 6 1 2 11+2 18+16 15 2 3+12 15 3+2 18+11 2+16 4+2 18+2 2+3"},  // 40.3
};
// These are the eleven dishes that open at some level, in the order in which they do: 501 at 1,
// 513 at 2, 504 at 5, and so on to 502 at 30. The seven marked never are left out. A dish that is
// opened or moved to another level above needs its place here changed as well.
constexpr int dishCards[]{501, 513, 504, 518, 506, 512, 503, 511, 515, 516, 502};
// The soup, which never opens, and the storage place, which makes no dish, have no card. The order
// is set by hand and cannot be taken from the opening levels: 1002, from level 19, stands before
// 1006, from level 10.
constexpr int machineCards[]{1008, 1001, 1004, 1007, 1002, 1006, 1003};
// clang-format on
}  // namespace

// Brings the tables above together under number 7, the same number that the kitchen table carries.
// Several values must agree with those tables and are written out by hand: .lastDish and
// .lastMachine are the highest ids in use, so a dish 519 would mean raising the first;
// .storagePlace is the id of the storage row among the machines; .levels goes with three rows
// each; and .keys has forty characters, as many as there are levels. The arrays live at namespace
// scope, so they last as long as the program.
const CompleteTruck truck7({
    .number = 7,
    .name = "Brazil",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .unknownPicture = "FT6_FinalReciepe_1.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0110021122010101212101101112110110000000",
    .drawing = "NEWFT7_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.2f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{218, 237}, {206, 204}, {68, 179}, {184, 178}, {323, 188}, {90, 180}, {260, 180}},
    .story = {"Brazil Truck",
              {201, 237},
              "Get Ready Chefs! It's Time To Serve So Many Different Brazil Reciepes Like Galinhada, Farofa, "
              "Grilled Corn,Pamonha, Burgul Pilavi, Rice Feijoada & Many More In This Brazil Truck."},
    .edition = 2,
    .customs = {.lockedBeyond = 0, .promisesLess = true},
});

}  // namespace game
