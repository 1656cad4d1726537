// Truck 11, England: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P11_Storage_1.png"},
    {52, "NEW_P11_Storage_2.png"},
    {53, "P11_Storage_3.png"},
    {54, "NEW_P11_Storage_4.png"},
    {55, "P11_Storage_5.png"},
    {56, "NEW_P11_Storage_6.png"},
    {57, "NEW_P11_Storage_7.png"},
    {58, "NEW_P11_Storage_8.png"},
    {59, "NEW_P11_Storage_9.png"},
    {60, "P11_Storage_10.png"},
    {61, "NEW_P11_Storage_11.png"},
    {62, "NEW_P11_Storage_12.png"},
    {63, "NEW_P11_Storage_13.png"},
};
// Recipes hold raws (51 to 63) or other dishes: 507 is {519, 60}, so beans 519 are first cooked
// from raw 51 at maker 1005 and then joined with raw 60 at 1001. Row 519 has no name and a last
// ordering level of 0, being just such a part. Where the maker is a pair starting with 0, as for
// 503, no machine is named; the kitchen's shelf hands out 503 directly from raw 62. Each dish of
// machines 1002 to 1006 has a burnt picture, so a new one there needs one as well.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Tea", "NEW_PA11R_Tea.png", {}, {}, 1008, from(2)},
    {502, "Tea N Scones", "PA11R_TeaNScones.png", {}, {501, 503}, 1001, never(170)},
    {503, "Jam Scones", "NEW_PA11R_JamScones.png", {}, {62}, {0, 1}, from(5)},
    {504, "Fish Fry", "NEW_PA11R_FishFry.png", "NEW_PA11R_FishFry_Burn.png", {56}, 1004, from(8)},
    {505, "French Fries", "NEW_PA11R_FrenchFries.png", "NEW_PA11R_FrenchFries_Burn.png", {54}, 1004, from(1)},
    {506, "Fish 'N' Chips", "NEW_PA11R_FishNChips.png", "NEW_PA11R_FishNChips_Burn.png", {54, 56}, 1005, from(22)},
    {507, "Beans On Toast", "PA11R_BeansOnToast.png", "PA11R_BeansOnToast_Burn.png", {519, 60}, 1001, never(170)},
    {508, "Banger & Mash", "NEW_PA11R_BangerNMash.png", "NEW_PA11R_BangerNMash_Burn.png", {58, 54}, 1003, from(19)},
    {509, "Lancashire Hotpot", "PA11R_LancashireHotpot.png", "PA11R_LancashireHotpot_Burn.png", {57, 54}, 1002, never(170)},
    {510, "Steak & Kidney Pie", "NEW_PA11R_SteakKidneyPie.png", "NEW_PA11R_SteakKidneyPie_Burn.png", {63}, 1002, from(30)},
    {511, "Eccles Cake", "NEW_PA11R_EcclesCake.png", "NEW_PA11R_EcclesCake_Burn.png", {61}, 1002, from(27)},
    {512, "Beer", "PA11R_Beer.png", {}, {55}, {0, 1}, never(170)},
    {513, "Pimms", "PA11R_Pimms.png", {}, {}, 1007, never(170)},
    {514, "Welsh Cawl", "NEW_PA11R_WelshCawl.png", "NEW_PA11R_WelshCawl_Burn.png", {57, 59}, 1005, from(10)},
    {515, "Steak Marinade", "NEW_PA11R_SteakMarinade.png", "NEW_PA11R_SteakMarinade_Burn.png", {57}, 1003, from(13)},
    {516, "Bubble N Squeak", "NEW_PA11R_BubbleNSqueak.png", "NEW_PA11R_BubbleNSqueak_Burn.png", {52, 54}, 1006, from(16)},
    {517, "Cumberland Sausage", "NEW_PA11R_CumberlandSausage.png", "NEW_PA11R_CumberlandSausage_Burn.png", {58}, 1006, from(25)},
    {518, "Mini Fruit Tarts", "PA11R_MiniFruitTarts.png", {}, {53}, {0, 5}, never(170)},
    {519, {}, "PA11R_Bean.png", "PA11R_Bean_Burn.png", {51}, 1005, never(170), 0},
};
// The opening level of a machine is the lowest among its dishes. The Oven makes 511 (from 27), 510
// (from 30) and 509 (never), so it opens at 27; the Preparing Place makes just 502 and 507, both
// never, and stays shut. These ids are also the item numbers of the cooker and pourer rows in the
// kitchen, so renumbering one means changing both. The two rows called Deep Pan differ by id: 1005
// is the round pan and 1006 the square one.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Preparing Place", "PA11M_PreparingPlace.png", "23", never(170)},
    {1002, "Oven", "NEW_PA11M_Oven_Upgrade.png", "23", from(27)},
    {1003, "Grill", "NEW_PA11M_Grill_Upgrade.png", "23", from(13)},
    {1004, "Deep Fryer", "NEW_PA11M_DeepFryer_Upgrade.png", "23", from(1)},
    {1005, "Deep Pan", "NEW_PA11M_DeepPanRound_Upgrade.png", "23", from(10)},
    {1006, "Deep Pan", "NEW_PA11M_DeepPanSQ_Upgrade.png", "23", from(16)},
    {1007, "Drink", "PA11M_Drink_Upgrade_1.png", "23", never(170)},
    {1008, "Tea Pot", "NEW_PA11M_TeaPot_Upgrade.png", "23", from(2)},
    {1009, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Three rows make a level and position alone says which, so the 40 levels need exactly 120 rows:
// 25.1 is index 24 * 3 = 72. Add 500 to an order number to get the dish; 4+3 in the third row of
// level 10 is one order for 504 and 503, which makes 11 orders but 12 dishes there. No list names
// a dish before its opening level, and the first row of a level that opens a dish begins with it.
// Later rows are not always higher: level 17 goes from 306 coins to 291.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "5 5 5"}, {44, 33, "5 5 5 5"}, {55, 42, "5 5 5 5 5"},  // 1
    {30, 25, "1 5 1"}, {40, 33, "1 5 1 5"}, {50, 42, "1 5 1 5 1"},  // 2
    {30, 25, "5 1 5"}, {40, 33, "5 1 5 1"}, {50, 42, "5 1 5 1 5"},  // 3
    {33, 24, "1 5 1"}, {44, 31, "5 1 5 1"}, {55, 40, "1 5 1 5 1"},  // 4
    {36, 19, "3 1 5"}, {47, 26, "1 3 5 1"}, {61, 31, "3 5 3 5 1"},  // 5
    {36, 19, "5 1 3"}, {49, 26, "5 3 5 1"}, {62, 34, "1 5 1 3 5"},  // 6
    {42, 21, "1 5 1"}, {50, 22, "5 3 1 3"}, {64, 30, "3 1 5 3 1"},  // 7
    {72, 34, "4 3 4 3 5 4"}, {100, 45}, {106, 47},  // 8
    {91, 39}, {114, 54}, {126, 54},  // 9
    {106, 55, "14 5 14 5 14 5 4 14"}, {146, 58}, {168, 66, "4 1 4+3 14 4 1 5 3 5 14 5"},  // 10
    {112, 51}, {180, 71}, {189, 64},  // 11
    {164, 52}, {207, 57}, {238, 69},  // 12
    {127, 60, "15 3 15 4+14 3 15 4 14 1"}, {188, 85}, {227, 70},  // 13
    {204, 58}, {226, 70}, {260, 84},  // 14
    {201, 67}, {260, 91}, {290, 83},  // 15
    {180, 73, "16 15 14 15+5 14 5 3 16 4 15 5"}, {245, 95}, {282, 106},  // 16
    {229, 72}, {306, 91}, {291, 98},  // 17
    {253, 74}, {318, 99}, {343, 113},  // 18
    {232, 86, "8 15 4 8 5 3 15+16 8 14 8 16 14+4 3 5"}, {305, 106}, {320, 105},  // 19
    {266, 86}, {346, 106}, {386, 116},  // 20
    {281, 81}, {374, 111}, {402, 128},  // 21
    {288, 89, "6 5 14 5+4 16 3 16 15 5 1+5 6+16 8 16 1 5"}, {337, 105}, {381, 113},  // 22
    {309, 84}, {435, 117}, {466, 122},  // 23
    {322, 84}, {360, 103}, {487, 106},  // 24
    {358, 92, "17 1 14+8 16 5 17 8 16+15 1+4 3 16 14 5+1 3 16 5"},  // 25.1
    {448, 120},  // 25.2
    {494, 124},  // 25.3
    {370, 91}, {484, 121}, {518, 126},  // 26
    {377, 110, "11 4 1 8 4 16 1 17 5 3+17 14 5+11 11+3 1 14 11+16 14+6"},  // 27.1
    {488, 134},  // 27.2
    {549, 140},  // 27.3
    {344, 95}, {506, 113}, {546, 121},  // 28
    {429, 112}, {534, 154}, {553, 156},  // 29
    {402, 122, "10 14 16+11 1 16+3 10 17 5+10 11+14 15 5 10 8+6 5+17 14 11 1 16"},  // 30.1
    {546, 139},  // 30.2
    {581, 171},  // 30.3
    {414, 112}, {518, 157}, {592, 159},  // 31
    {490, 117}, {589, 153}, {672, 171},  // 32
    {487, 98}, {620, 134}, {651, 145},  // 33
    {527, 126}, {611, 161}, {730, 170},  // 34
    {548, 126}, {669, 171}, {745, 171},  // 35
    {488, 103}, {702, 136}, {764, 151},  // 36
    {582, 130}, {739, 165}, {785, 173},  // 37
    {549, 130}, {701, 163}, {786, 181},  // 38
    {619, 118}, {767, 148}, {825, 153},  // 39
    {640, 119, "11+17 6+11 17+6 11+17 10+5 4 1 17 15+17 16+10 11 17 11+1 17 1+17 8+3 17 10 17+11 5 17"},  // 40.1
    {800, 147, "8 1 17 10+5 11+15 17+8 4+14 6 4+17 11 5+16 1+17 4+16 8+17 5 3+15 11+16 5 3+17 17 10+4 1 6 8 17 8+17"},  // 40.2
    {880, 163, "1 15 14 15 17 3 10 8+11 11 10 11 1+17 11 17+10 10+16 4+16 14+3 17+10 1 10 11 17+5 11+10 17+15 8+17 1+11 17+5 15+11 5+17"},  // 40.3
};
// Read each entry as level, row within that level, and dish: tea, 501, in the second and third
// rows of level 8. Those two rows have no order list of their own, and tea is open from level 2,
// so this is the one place that names it as an exception. The first row of level 8 needs no entry,
// as its written orders, 4 3 4 3 5 4, contain no 1.
constexpr LeftOut leftOut[]{{8, 2, 501}, {8, 3, 501}};
// The twelve dishes with an opening level, in the order they open, from 505 at 1 to 510 at 30.
// This differs from the order of ids: Eccles Cake 511 opens at 27 and so comes before pie 510.
// Dishes marked never are absent.
constexpr int dishCards[]{505, 501, 503, 504, 514, 515, 516, 508, 506, 517, 511, 510};
// The order is not that of the opening levels: Oven 1002 opens at 27 yet stands third, before
// 1005, which opens at 10. The two machines that never open, 1001 and 1007, and the Storage Place
// are absent.
constexpr int machineCards[]{1004, 1008, 1002, 1005, 1003, 1006};
// clang-format on
}  // namespace

// lastDish is 518 although the table ends at 519, so the beans, which are just a part of 507, fall
// outside the range; together names the same two, 519 and 507. lastMachine and storagePlace both
// point at the last machine row, 1009, and must move with it if a machine is added. keys needs one
// character for each level, 40 here. unknownPicture borrows the picture of dish 517, so renaming
// that file touches two places. The space that ends the first half of the story text keeps
// "Famous" and "Recipes" apart when the literals are joined.
const CompleteTruck truck11({
    .number = 11,
    .name = "England",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .unknownPicture = "NEW_PA11R_CumberlandSausage.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011122010111112111111111211111120000",
    .drawing = "NEWFT11_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 1.8f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{210, 236}, {205, 205}, {68, 179}, {184, 178}, {323, 188}, {80, 180}, {250, 180}},
    .story = {"England Truck",
              {204, 237},
              "Prepare Yourself For Latest England Food Truck! Here, We Are Going To Cook Most Famous "
              "Recipes From The England. Have Lots Of Fun Cooking!!"},
    .edition = 2,
    .leftOut = leftOut,
    .customs = {.lockedBeyond = 0, .together = {519, 507}, .promisesLess = true},
});

}  // namespace game
