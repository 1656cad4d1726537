// Truck 9, Italy: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P9_Storage_1.png"},
    {52, "P9_Storage_2_1.png"},
    {53, "NEW_P9_Storage_3.png"},
    {54, "NEW_P9_Storage_4.png"},
    {55, "P9_Storage_5_1.png"},
    {56, "NEW_P9_Storage_6.png"},
    {57, "NEW_P9_Storage_7.png"},
    {58, "P9_Storage_8.png"},
    {59, "NEW_P9_Storage_9.png"},
    {60, "P9_Storage_10_1.png"},
    {61, "NEW_P9_Storage_11.png"},
    {62, "P9_Storage_12_1.png"},
};
// A recipe lists ids from raws, and the maker is an id from machines. A dish with from() opens no
// sooner than its maker: Polenta comes at 25, its Stock Pot 1005 at 22. Keep that when moving
// either one. Ribollita, Caffè and Sicilian Cannoli have empty recipes and so take nothing from
// raws. The last three rows have no name and carry 0 as their last ordering level, so no level
// asks for them. They are what 1004 makes, out of ingredients that 507, 511 and 513 use too, and
// they stay behind 518 because lastDish below stops there.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Pepperoni Pizza", "PA9R_PepperoniPizza.png", "PA9R_PepperoniPizza_Burn.png", {51, 52}, 1001, never(170)},
    {502, "Pizza Margherita", "NEW_PA9R_PizzaMargherita.png", "NEW_PA9R_PizzaMargherita_Burn.png", {51, 53}, 1001, from(1)},
    {503, "Mushroom Pizza", "NEW_PA9R_MushroomPizza.png", "NEW_PA9R_MushroomPizza_Burn.png", {51, 54}, 1001, from(19)},
    {504, "Lasagna", "PA9R_Lasagna.png", "PA9R_Lasagna_Burn.png", {55, 52}, 1001, never(170)},
    {505, "Florentine Steak", "NEW_PA9R_FlorentineSteak.png", "NEW_PA9R_FlorentineSteak_Burn.png", {56}, 1002, from(5)},
    {506, "Ribollita", "NEW_PA9R_Ribollita.png", "NEW_PA9R_Ribollita_Burn.png", {}, 1003, from(2)},
    {507, "Polenta", "NEW_PA9R_Polenta.png", "NEW_PA9R_Polenta_Burn.png", {57, 54}, 1005, from(25)},
    {508, "Osso Buco", "PA9R_OssoBuco.png", "PA9R_OssoBuco_Burn.png", {56, 58}, 1005, never(170)},
    {509, "Mushroom Risotto", "NEW_PA9R_MushroomRisotto.png", "NEW_PA9R_MushroomRisotto_Burn.png", {59, 54}, 1005, from(22)},
    {510, "Carbonara", "PA9R_Carbonara.png", "PA9R_Carbonara_Burn.png", {60, 56}, 1006, never(170)},
    {511, "Arancini", "NEW_PA9R_Arancini.png", "NEW_PA9R_Arancini_Burn.png", {53, 59}, 1006, from(27)},
    {512, "Caffè", "NEW_PA9R_Caffe.png", {}, {}, 1007, from(8)},
    {513, "Cotoletta Alla Milanese", "NEW_PA9R_CotolettaAllaMilanese.png", "NEW_PA9R_CotolettaAllaMilanese_Burn.png", {56}, 1006, from(30)},
    {514, "Parmigiana", "PA9R_Parmigiana.png", "PA9R_Parmigiana_Burn.png", {61, 53}, 1001, never(170)},
    {515, "Cheese Tortellini", "PA9R_CheeseTortellini.png", "PA9R_CheeseTortellini_Burn.png", {62, 53}, 1005, never(170)},
    {516, "Italian Style Rice", "NEW_PA9R_ItalianStyleRice.png", "NEW_PA9R_ItalianStyleRice_Burn.png", {61, 59}, 1006, from(16)},
    {517, "Grilled Corn", "NEW_PA9R_GrilledCorn.png", "NEW_PA9R_GrilledCorn_Burn.png", {57}, 1002, from(10)},
    {518, "Sicilian Cannoli", "NEW_PA9R_SicilianCannoli.png", {}, {}, {0, 1}, from(13)},
    {519, {}, "PA9R_Mixing_Polenta.png", {}, {57}, 1004, never(170), 0},
    {520, {}, "PA9R_Mixing_Arancini.png", {}, {53, 59}, 1004, never(170), 0},
    {521, {}, "PA9R_Mixing_Cotoletta.png", {}, {56}, 1004, never(170), 0},
};
// The six makers that have both a name and from() open at the level of their first dish: the Deep
// Fryer at 16 with Italian Style Rice, the Stock Pot at 22 with Mushroom Risotto. Change the level
// in both tables together. The lists of four need care: Storage Place runs from 10 to 40, within
// the truck's 40 levels, while the Mixer starts at 380, far beyond them, and truck9 names it as
// closed as well. The gain is text, not a number. 1008 has neither name, picture nor gain, and
// opens at 13 together with dish 518.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_FT9_Upgrade_Oven.png", "32", from(1)},
    {1002, "Grill", "NEW_FT9_Upgrade_Grill.png", "32", from(5)},
    {1003, "Soup Tureen", "NEW_FT9_Upgrade_Soup.png", "3", from(2)},
    {1004, "Mixer", "FT9_Upgrade_MixingBowl.png", "32", {380, 420, 460, 500}},
    {1005, "Stock Pot", "NEW_FT9_Upgrade_StockPot.png", "32", from(22)},
    {1006, "Deep Fryer", "NEW_FT9_Upgrade_DeepFryer.png", "32", from(16)},
    {1007, "Coffee Pot", "NEW_FT9_Upgrade_Coffee.png", "3", from(8)},
    {1008, {}, {}, {}, from(13)},
    {1009, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Three rows make a level, and a row's place in the table gives its level, so one row added or
// lost shifts all that follow. The second row of level 5 has index (5 - 1) * 3 + 1 = 13, counting
// from 0. Orders are dish ids without the 500, and a plus joins dishes in one order: "2+5" is 502
// with 505. A row may leave its orders out, but where a dish opens, the first row spells them out
// and includes it, as 12 does in level 8. Coins and seconds need not rise within a level: level 11
// goes from 198 coins to 180.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "2 2 2"}, {44, 33, "2 2 2 2"}, {55, 42, "2 2 2 2 2"},  // 1
    {30, 25, "6 2 6"}, {40, 33, "2 6 2 6"}, {50, 42, "2 6 2 6 2"},  // 2
    {30, 25, "2 6 2"}, {40, 33, "6 2 6 2"}, {50, 42, "6 2 6 2 6"},  // 3
    {33, 23, "2 6 2"}, {44, 31, "2 6 2 6"}, {55, 39, "2 6 2 6 2"},  // 4
    {36, 23, "5 2 6"}, {47, 31, "6 5 2 5"}, {58, 39, "6 5 6 2 5"},  // 5
    {36, 23, "6 5 6"}, {49, 30, "6 2 6 5"}, {62, 38, "6 2 6 5 6"},  // 6
    {39, 22, "2 5 6"}, {53, 28, "2 6 2 5"}, {64, 37, "2 5 2 6 5"},  // 7
    {69, 46, "12 5 6 12 5 12"}, {97, 59}, {106, 56},  // 8
    {94, 51}, {120, 66}, {123, 65},  // 9
    {112, 54, "17 6 2 17 2 6 17 12"}, {131, 73}, {171, 76, "6 17 6 17 2 17 5 17 2 5 2+5"},  // 10
    {97, 54}, {198, 65}, {180, 69},  // 11
    {170, 50}, {204, 62}, {229, 79},  // 12
    {148, 53, "18 6 17 2 18 12 2 12+6 5"}, {200, 81}, {182, 79},  // 13
    {201, 56}, {214, 64}, {245, 75},  // 14
    {174, 58}, {281, 81}, {254, 78},  // 15
    {180, 72, "16 5 16 5 16 5 12 17 16+18 6 17"}, {236, 84}, {306, 101},  // 16
    {214, 72}, {318, 84}, {300, 90},  // 17
    {244, 75}, {327, 94}, {334, 100},  // 18
    {259, 77, "3 18+17 6 12 17 5 18 17 6+5 18 5 16 2 12"}, {284, 101}, {308, 98},  // 19
    {287, 83}, {346, 100}, {407, 106},  // 20
    {284, 77}, {377, 110}, {402, 124},  // 21
    {294, 91, "9 18 16 17 2 3 5+6 9 12 5 12 18+17 6+16 17 18"}, {370, 105}, {426, 113},  // 22
    {324, 93}, {429, 123}, {493, 124},  // 23
    {355, 86}, {444, 99}, {439, 127},  // 24
    {331, 103, "7 17 3 6 16 3+9 12 16+17 12 3 18 12+7 17+7 7 6 12"},  // 25.1
    {442, 132},  // 25.2
    {452, 143},  // 25.3
    {358, 103}, {472, 126}, {512, 137},  // 26
    {380, 103, "11 16+18 18+17 16+12 12 11 2 11 6 5 7 12+11 5+7 6 9 18 2"},  // 27.1
    {446, 147},  // 27.2
    {546, 141},  // 27.3
    {398, 90}, {473, 119}, {525, 124},  // 28
    {423, 111}, {537, 140}, {595, 145},  // 29
    {405, 116, "13 7 11 9 16 3 5+7 17 7+17 9 7+11 11 3+17 12+18 6 12+7 16 9"},  // 30.1
    {543, 137},  // 30.2
    {596, 158},  // 30.3
    {426, 108}, {563, 142}, {559, 149},  // 31
    {484, 114}, {592, 141}, {675, 158},  // 32
    {457, 100}, {626, 124}, {699, 136},  // 33
    {530, 125}, {653, 146}, {733, 167},  // 34
    {533, 125}, {684, 158}, {721, 169},  // 35
    {539, 104}, {690, 135}, {761, 153},  // 36
    {600, 129}, {745, 166}, {794, 176},  // 37
    {570, 130}, {716, 164}, {792, 180},  // 38
    {634, 117}, {791, 146}, {828, 155},  // 39
    {640, 118, "11 9 16 13+2 17+16 11+12 16+13 2+16 11+16 9+18 12 16 12 9 16+18 7 16 11+16 6 9+6 13+9"},  // 40.1
    {800, 148, "16+9 11 9+11 11 18 11 16+2 11 9 16+9 6+12 9+16 11+9 5+3 6 9+11 11+17 7 9 11 2 16+9 2+16 16 11+9 9+16"},  // 40.2
    {880, 163, "17+9 9 11 3+5 9 17+11 11+16 7+9 11 9+16 11+6 9+3 16 17 18 9+16 11+12 9+7 18 7+12 11 16+11 6 11 9+5 16+9 12 11 9"},  // 40.3
};
// Cards follow the order in which the dishes open: 502 at level 1, 506 at 2, 505 at 5, and so on
// to 513 at 30. The twelve are exactly the dishes with from() above, so a dish that changes its
// level or turns to never() has to be changed here too.
constexpr int dishCards[]{502, 506, 505, 512, 517, 518, 516, 503, 509, 507, 511, 513};
// Unlike the dish cards, these do not follow the opening levels: 1005, open at 22, stands before
// 1002, open at 5. Sorting them by level would change the order. 1004, 1008 and 1009 have no card.
constexpr int machineCards[]{1001, 1003, 1005, 1002, 1006, 1007};
// clang-format on
}  // namespace

// The tables above are constexpr with static storage, so they are ready before this object is
// built and outlive it. Several values must agree with them: 40 levels need 120 rows, keys has 40
// characters, lastDish keeps the unnamed 519 to 521 out, and 1009 is both the last machine and the
// storage place. The fields have to stay in the order of their declaration, as C++ demands of
// designated initializers.
const CompleteTruck truck9({
    .number = 9,
    .name = "Italy",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0010021122010101212101101212220110000000",
    .drawing = "NEWFT9_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.3f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{224, 250}, {220, 219}, {68, 194}, {184, 193}, {323, 203}, {90, 190}, {260, 190}},
    .story = {"Italy Truck",
              {199, 253},
              "Yeah! Let's Bring Some Awesome Recipes From Italy!! The Italian Food Is Definitely Going To "
              "Be The Most Famous Food Truck Around The City."},
    .edition = 2,
    .customs = {.closed = 1004, .unadvertised = 1008, .promisesLess = true},
});

}  // namespace game
