// Truck 1, Pizza: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "PA1StorageItem1.png"},
    {52, "PA1StorageItem2.png"},
    {53, "PA1StorageItem3.png"},
    {54, "PA1StorageItem4.png"},
    {55, "PA1StorageItem5.png"},
    {56, "PA1StorageItem6.png"},
    {57, "PA1StorageItem7.png"},
    {58, "PA1StorageItem8.png"},
    {59, "PA1StorageItem9.png"},
    {60, "PA1FridgeItem1.png"},
    {61, "PA1FridgeItem2.png"},
    {62, "PA1FridgeItem3.png"},
    {63, "PA1FridgeItem4.png"},
    {64, "PA1FridgeItem5.png"},
    {65, "PA1FridgeItem6.png"},
    {66, "PA1FridgeItem7.png"},
    {67, "PA1FridgeItem8.png"},
    {68, "PA1FridgeItem9.png"},
    {69, "PA1FridgeItem10.png"},
    {70, "PA1FridgeItem11.png"},
    {71, "PA1FridgeItem12.png"},
    {72, "PA1RiceMasala.png"},
};
// Dishes after 516, the last dish, are never ordered (their last column is 0), but can be parts:
// Masala Rice is made of 504, the Rice, and 520. An empty recipe, as for Tea, needs no
// ingredients. Dishes 507, 510 and 511 open far above level 60, so orderedAt() is false for them
// on each level of this truck, although isOrdered() is true. Rice opens at 10, and its upgrades to
// levels 2, 3 and 4 at 14, 18 and 22.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Omlet", "PA1R_OmletNew1.png", "PA1R_OmletNew1Burn.png", {62}, 1001, {1, 4, 9, 11}},
    {502, "Tea", "PA1R_TeaNew1.png", {}, {}, 1002, {2, 6, 10, 14}},
    {503, "Samosa", "PA1R_SamosaNew1.png", "PA1R_SamosaNew1Burn.png", {63}, 1003, {4, 8, 12, 16}},
    {504, "Rice", "PA1R_RiceNew1.png", "PA1R_RiceNew1Burn.png", {52}, 1005, {10, 14, 18, 22}},
    {505, "Coffee", "PA1R_CoffeeNew1.png", {}, {}, 1008, {16, 20, 24, 28}},
    {506, "Orange Juice", "PA1R_OrangeJuiceNew1.png", {}, {61}, 1006, {19, 24, 28, 32}},
    {507, "Banana Juice", "PA1FinalItem_7.png", {}, {53}, 1006, {410, 460, 520, 560}},
    {508, "Fish", "PA1R_FishNew1.png", "PA1R_FishNew1Burn.png", {71}, 1004, {44, 50, 55, 57}},
    {509, "Masala Rice", "PA1R_MasalaRiceNew1.png", {}, {504, 520}, 1009, {35, 40, 45, 50}},
    {510, "Potato Fish", "PA1FinalItem_PotatoFish.png", {}, {508, 516}, 1013, {480, 530, 560, 580}},
    {511, "Meat", "PA1FinalItem_11.png", {}, {515, 68}, 1013, {320, 350, 400, 480}},
    {512, "Olive Pizza", "PA1R_PizzaDoneNew1.png", "PA1R_PizzaDoneNew1Burn.png", {57, 56, 65}, 1007, {7, 12, 16, 20}},
    {513, "Ham Pizza", "PA1R_HamPizzaDoneNew1.png", "PA1R_HamPizzaDoneNew1Burn.png", {69, 56, 65}, 1007, {28, 30, 32, 34}},
    {514, "Sandwich", "PA1R_Sandwich_GrillNew1.png", "PA1R_Sandwich_GrillNew1Burn.png", {54, 65, 68}, 1011, {25, 30, 35, 40}},
    {515, "Meat", "PA1R_MeatNew1.png", "PA1R_MeatNew1Burn.png", {66}, 1004, {22, 26, 30, 34}},
    {516, "Potato Chips", "PA1R_PotatoChipsNew1.png", "PA1R_PotatoChipsNew1Burn.png", {58}, 1010, {38, 40, 45, 52}},
    {517, "Sandwich", {}, {}, {54, 65, 68}, 1011, {25, 30, 35, 40}, 0},
    {518, {}, "PA1FinalItem_6.png", {}, {57, 56, 65}, 1007, never(300), 0},
    {519, {}, "PA1FinalItem_PizzaHam.png", {}, {69, 56, 65}, 1007, {28, 30, 34, 38}, 0},
    {520, {}, "PA1RiceMasala.png", {}, {}, 1013, {35, 40, 45, 50}, 0},
};
// Each machine that cooks opens at the same level as the first dish made on it: the Fish Stove at
// 22 with Meat (515), not at 44 with Fish, and the Juicer at 19 with Orange Juice. Whoever moves
// one of the two must move the other, or a dish opens without its machine. The storage place,
// 1012, makes no dish and has neither picture nor gain. Other pictures without numbers are for
// levels 1 to 2; the Fish Stove's is for 3 to 4 and goes by the level that the player owns.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Omlete Stove", "Upgrade_Appliance_1.png", "3", {1, 5, 8, 12}},
    {1002, "Tea Pot", "Upgrade_Appliance_2.png", "23", {2, 6, 11, 16}, {"Upgrade_Appliance_2_1.png"}},
    {1003, "Samosa Stove", "Upgrade_Appliance_3.png", "3", {4, 8, 11, 18}},
    {1004, "Fish Stove", "Upgrade_Appliance_4.png", "23", {22, 26, 31, 36}, {"Upgrade_Appliance_4_1.png", 3, 4, true}},
    {1005, "Cooker", "Upgrade_Appliance_5.png", "3", {10, 15, 20, 25}},
    {1006, "Juicer", "Upgrade_Appliance_6.png", "3", {19, 25, 30, 35}, {"Upgrade_Appliance_6_1.png"}},
    {1007, "Oven", "Upgrade_Appliance_12.png", "23", {7, 12, 22, 30}},
    {1008, "Coffee Machine", "Upgrade_Appliance_9.png", "23", {16, 22, 30, 34}, {"Upgrade_Appliance_9_1.png"}},
    {1009, "Masala Rice", "Upgrade_Appliance_7.png", "3", {35, 38, 43, 48}},
    {1010, "Potato Fryer", "Upgrade_Appliance_8.png", "23", {38, 42, 46, 51}},
    {1011, "Sandwich Machine", "Upgrade_Appliance_10.png", "3", {25, 30, 35, 42}},
    {1012, "Storage Place", {}, {}, {10, 25, 35, 45}},
    {1013, "Mixup Place", "Upgrade_Appliance_11.png", "32", {35, 39, 44, 49}},
};
// Just the three dishes that open above the truck's last level. 511 borrows the picture of 515,
// the other Meat.
constexpr ShownApart shownApart[]{
    {507, "PA1UpgradeItem_8.png"},
    {510, "PA1UpgradeItem_11.png"},
    {511, "PA1R_MeatNew1.png"},
};
// The position alone tells the level and sub-level, so a row put in or taken out shifts all that
// follow; the compiler checks the count of 180, not the order. In the orders, n stands for dish
// 500 + n: "2+4" is Tea with Rice. Written orders must name dishes that are open by then: level 1
// has only the Omlet, level 10 brings in 4 (Rice, open from 10), and level 44 starts with 8 (Fish,
// open from 44). None of them uses 7, 10 or 11, which open beyond level 60.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "1 1 1"}, {44, 33, "1 1 1 1"}, {55, 42, "1 1 1 1 1"},  // 1
    {30, 25, "2 1 2"}, {40, 33, "2 1 2 1"}, {50, 42, "2 1 2 1 2"},  // 2
    {30, 25, "2 1 2"}, {40, 33, "2 1 2 1"}, {50, 42},  // 3
    {33, 25}, {44, 33}, {55, 42},  // 4
    {36, 24}, {50, 31}, {61, 40},  // 5
    {33, 23}, {43, 30}, {53, 39},  // 6
    {36, 24}, {50, 31}, {61, 40},  // 7
    {75, 45}, {97, 60}, {100, 58},  // 8
    {82, 54}, {105, 70}, {105, 70},  // 9
    {97, 64, "4 2 3 4 12 2 12 4"}, {131, 77, "4 1 12 3 4 1 12 3 2 4"}, {156, 88, "4 3 2+4 1 3 12 4 12 4 3 1"},  // 10
    {106, 61}, {171, 80}, {177, 78},  // 11
    {158, 54}, {177, 70}, {199, 84},  // 12
    {154, 61}, {206, 91}, {212, 89},  // 13
    {195, 68}, {229, 80}, {242, 98},  // 14
    {189, 77}, {269, 98}, {257, 100},  // 15
    {183, 79}, {248, 102}, {291, 112},  // 16
    {244, 76}, {306, 100}, {288, 106},  // 17
    {229, 87}, {315, 109}, {346, 117},  // 18
    {226, 106}, {314, 121}, {329, 117},  // 19
    {263, 101}, {343, 115}, {359, 137},  // 20
    {281, 97}, {389, 126}, {396, 150},  // 21
    {294, 103}, {367, 122}, {360, 148},  // 22
    {318, 102}, {417, 142}, {466, 145},  // 23
    {325, 110}, {435, 117}, {436, 135},  // 24
    {337, 118}, {451, 151}, {491, 159},  // 25
    {346, 113}, {472, 142}, {461, 166},  // 26
    {383, 120}, {515, 150}, {522, 167},  // 27
    {353, 107}, {449, 142}, {423, 163},  // 28
    {417, 131}, {465, 179}, {547, 180},  // 29
    {423, 124, "6 5 15 5 3 12+15 4+3 13 5+12 12+14 14+6 2 6 2 3 5 6 15+12"},  // 30.1
    {531, 157, "4 12 2 4 6 1 12 14+5 2+15 5 2 6+15 14 5 1 6+1 12 2 12+14 1 4+15 3 14+15"},  // 30.2
    {605, 171, "13 15+14 12 5 6 2 12+5 1 14+1 12+4 5 13+4 5 4 13 12 6 15 12 2 14 1+3 3 4 12+4 6+5"},  // 30.3
    {393, 117}, {560, 157}, {592, 159},  // 31
    {487, 127}, {556, 160}, {660, 176},  // 32
    {454, 116}, {632, 144}, {672, 151},  // 33
    {527, 134}, {602, 167}, {733, 175},  // 34
    {524, 145}, {636, 241}, {697, 203},  // 35
    {545, 110}, {678, 168}, {740, 201},  // 36
    {585, 130}, {712, 212}, {734, 233},  // 37
    {495, 156}, {650, 200}, {729, 234},  // 38
    {559, 140}, {725, 175}, {786, 165},  // 39
    {544, 148}, {698, 174}, {796, 184},  // 40
    {604, 157}, {804, 199}, {860, 238},  // 41
    {638, 141}, {780, 174}, {836, 196},  // 42
    {610, 164}, {788, 206}, {858, 233},  // 43
    {594, 180, "8 6 16+9 15+8 8+3 16+8 8+6 16+12 15 8 9+14 16 2+8 9+1 16+3 14 15+14 4 8+6 1 14+16 13 15"},  // 44.1
    {757, 204},  // 44.2
    {810, 224},  // 44.3
    {600, 145}, {824, 177}, {886, 200},  // 45
    {603, 164}, {854, 231}, {859, 221},  // 46
    {623, 176}, {849, 236}, {949, 258},  // 47
    {715, 176}, {810, 221}, {986, 235},  // 48
    {698, 180}, {904, 234}, {975, 241},  // 49
    {679, 180}, {866, 234}, {932, 252},  // 50
    {746, 179}, {941, 227}, {1030, 247},  // 51
    {807, 187}, {992, 240}, {1064, 250},  // 52
    {798, 162}, {1062, 199}, {1094, 208},  // 53
    {856, 195}, {1002, 233}, {1146, 271},  // 54
    {820, 207}, {1078, 257}, {1164, 268},  // 55
    {850, 165}, {1093, 205}, {1231, 226},  // 56
    {905, 216}, {1133, 258}, {1231, 288},  // 57
    {874, 208}, {1102, 266}, {1216, 300},  // 58
    {960, 174}, {1200, 230}, {1280, 235},  // 59
    {960, 171, "8+15 16+5 8 16+8 15+3 14 8 16+15 15+4 14 16 6 15 3 13 15 8+9 15 16+6 12+8 6 5 15+8 5 2+8 16+15 12+6 2+15 15+8 16+15 8+14"},  // 60.1
    {1200, 220, "8 15 1 15 14 8+4 15 6+8 4 16 15 16+15 1+16 8 15 8+15 16+8 8+16 16 8 16+8 8 4 16 8 3 8+9 13+16 3+15 8+16 12+8 8+15 15+3 16+9 15+13 5+9 13+16 3+13 16+14"},  // 60.2
    {1320, 238, "8 2+16 15+16 16 5 8 3 8 15 16+14 15 3+16 5 8 15 16 1+8 15+13 16 2 8 13 8+13 16 6+15 8+4 15+4 8+1 1 8 16 15+13 16+5 12+1 9+1 4+8 15+14 8+13 16+6 8+1 1+6 8+9 14+1"},  // 60.3
};
// Covers every dish from 501 to 516, so the truck's common drawing is left for ids behind the last
// dish. That one has no place for a number and is the same picture for all of them.
constexpr Drawing drawings[]{
    {501, "PA1R_OmletNew1Hint.png"},
    {502, "PA1R_TeaNew1Hint.png"},
    {503, "PA1R_SamosaNew1Hint.png"},
    {504, "PA1R_RiceNew1Hint.png"},
    {505, "PA1R_CoffeeNew1Hint.png"},
    {506, "PA1R_OrangeJuiceNew1Hint.png"},
    {507, "PA1_Hint_BananaJuice.png"},
    {508, "PA1R_FishNew1Hint.png"},
    {509, "PA1R_MasalaRiceNew1Hint.png"},
    {510, "PA1_Hint_PotatoFish.png"},
    {511, "PA1R_MeatNew1Hint.png"},
    {512, "PA1R_PizzaDoneNew1Hint.png"},
    {513, "PA1R_HamPizzaDoneNew1Hint.png"},
    {514, "PA1R_Sandwich_GrillNew1Hint.png"},
    {515, "PA1_Hint_MeatWithoutCabbage.png"},
    {516, "PA1R_PotatoChipsNew1Hint.png"},
};
// Sorted by the level at which the dish opens, not by id: 512 opens at 7 and so comes before 504,
// which opens at 10. 507, 510 and 511 have no card, as they open beyond level 60.
constexpr int dishCards[]{501, 502, 503, 512, 504, 505, 506, 515, 514, 513, 509, 516, 508};
// Sorted by opening level as well; 1009 and 1013 both open at 35. The storage place has no card.
constexpr int machineCards[]{1001, 1002, 1003, 1007, 1005, 1008, 1006, 1004, 1011, 1009, 1013, 1010};
// clang-format on
}  // namespace

// Checked while compiling: a missing row or key digit stops the build. The spans only point to the
// tables above, which must therefore stay static. Without fixed prices it isn't goal-style, so its
// upgrades are priced from the coins earned. FifthMore turns a row's 25 seconds into 30.
// lockedBeyond is 4 because four parts, 517 to 520, follow the last dish; another part needs a
// higher number. sellsStorage stays false while listsStorage is true: the general hints pass over
// the storage place, but isRecommended() may still name it.
const CompleteTruck truck1({
    .number = 1,
    .name = "Pizza",
    .levels = 60,
    .lastDish = 516,
    .lastMachine = 1013,
    .storagePlace = 1012,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .shownApart = shownApart,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "000001121212121121212121221212122000000001010121210010111000",
    .drawing = "PA1_Hint_Omlet.png",
    .drawings = drawings,
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileNumber = 1, .sheet = "Truck1", .isInTheGame = true},
    .signs = {{210, 233}, {209, 203}, {108, 176}, {224, 175}, {363, 185}, {90, 180}, {260, 180}},
    .story = {"Pizza Truck",
              {204, 237},
              "Get Ready Chefs! It's Time To Serve So Many Different Dishes Like Pizza, Omlet, Tea, Banana "
              "Juice, Orange Juice, Samosa, Masala Rice & Many More In This Pizza Truck."},
    .clock = Clock::FifthMore,
    .customs = {.lockedBeyond = 4,
                .storageGrowsTo = 2,
                .given = {501, 1001},
                .dishReady = false,
                .machineReady = false,
                .listsAll = true,
                .listsStorage = true,
                .opensAnew = {1011, {25, 21, 35, 42}},
                .promisesLess = true},
});

}  // namespace game
