// Truck 8, German: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P8_DoughFlats.png"},
    {52, "NEW_P8_Potato.png"},
    {53, "NEW_P8_Meat.png"},
    {54, "NEW_P8_DoughShapes.png"},
    {55, "NEW_P8_Sausage.png"},
    {56, "P8_Fish.png"},
    {57, "P8_Bun.png"},
    {58, "NEW_P8_Tikki.png"},
    {59, "P8_Egg.png"},
    {60, "NEW_P8_Vegetables.png"},
    {61, "NEW_P8_WineBottle.png"},
    {62, "P8_MeatBalls.png"},
};
// The recipe takes ids from raws and the maker an id from machines, so renumbering a row there
// means changing it here too. Dishes 510 and 511 both use 53 and 60; the maker, 1001 or 1004, is
// what tells them apart. Apfelkuchen, Beer and Meat loaf have neither a recipe nor a burnt
// picture, while Wine has a recipe but no burnt picture. The level in from() agrees with rows,
// where a dish is written as its id less 500: 516 opens from 22, and 16 is first ordered in level
// 22.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Aachener Printen", "NEW_PA8R_Aachener_Printen.png", "NEW_PA8R_Aachener_Printen_Burn.png", {51}, 1001, from(16)},
    {502, "Apfelkuchen", "NEW_PA8R_Apfelkuchen.png", {}, {}, 1005, from(10)},
    {503, "Bratkartoffeln", "NEW_PA8R_Bratkartoffeln.png", "NEW_PA8R_Bratkartoffeln_Burn.png", {52, 53}, 1002, from(5)},
    {504, "Pretzels", "NEW_PA8R_Pretzels.png", "NEW_PA8R_Pretzels_Burn.png", {54}, 1001, from(13)},
    {505, "Currywurst N Fries", "NEW_PA8R_Currywurst_N_Fries.png", "NEW_PA8R_Currywurst_N_Fries_Burn.png", {55, 52}, 1002, from(8)},
    {506, "Fischbrotchen", "PA8R_Fischbrotchen.png", "PA8R_Fischbrotchen_Burn.png", {56, 57}, 1003, never(170)},
    {507, "Kartoffelpuffer", "NEW_PA8R_Kartoffelpuffer.png", "NEW_PA8R_Kartoffelpuffer_Burn.png", {52, 58}, 1003, from(19)},
    {508, "Schnitzel", "PA8R_Schnitzel.png", "PA8R_Schnitzel_Burn.png", {52, 56}, 1002, never(170)},
    {509, "Spaetzle", "PA8R_Spaetzle.png", "PA8R_Spaetzle_Burn.png", {59, 56}, 1004, never(170)},
    {510, "Schweinebraten", "PA8R_Schweinebraten.png", "PA8R_Schweinebraten_Burn.png", {53, 60}, 1001, never(170)},
    {511, "Rouladen", "NEW_PA8R_Rouladen.png", "NEW_PA8R_Rouladen_Burn.png", {53, 60}, 1004, from(1)},
    {512, "Bratwurst", "NEW_PA8R_Bratwurst.png", "NEW_PA8R_Bratwurst_Burn.png", {55}, 1003, from(30)},
    {513, "Beer", "NEW_PA8R_Beer.png", {}, {}, 1007, from(2)},
    {514, "Sauerbraten", "NEW_PA8R_Sauerbraten.png", "NEW_PA8R_Sauerbraten_Burn.png", {61, 53}, 1004, from(25)},
    {515, "Kaese Spaetzle", "PA8R_Kaese_Spaetzle.png", "PA8R_Kaese_Spaetzle_Burn.png", {59, 55}, 1004, never(170)},
    {516, "Wine", "NEW_PA8R_Wine.png", {}, {61}, 1008, from(22)},
    {517, "Konigsberger Klopse", "PA8R_Konigsberger_Klopse.png", "PA8R_Konigsberger_Klopse_Burn.png", {62, 52}, 1004, never(170)},
    {518, "Meat loaf", "NEW_PA8R_Meatloaf.png", {}, {}, 1006, from(27)},
};
// A machine opens together with the earliest dish it makes, so the two tables have to move
// together. The Deep Fryer opens at 5 because of dish 503, although its other open dish, 505,
// waits until 8. If a dish were moved to an earlier level on its own, it could be ordered before
// its maker is there. The storage place makes no dish and lists four levels instead of one.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_PA8M_Oven_Upgrade.png", "32", from(13)},
    {1002, "Deep Fryer", "NEW_PA8M_DeepFryer_Upgrade.png", "32", from(5)},
    {1003, "Frying Pan", "NEW_PA8M_FryingPan_Upgrade.png", "32", from(19)},
    {1004, "StockPot", "NEW_PA8M_DeepFryingPan_Upgrade.png", "32", from(1)},
    {1005, "Cake", "NEW_Cake_Upgrade.png", "3", from(10)},
    {1006, "Bread Plate", "NEW_BreadPlate_Upgrade.png", "3", from(27)},
    {1007, "Barrel", "NEW_BearTank_Upgrade.png", "32", from(2)},
    {1008, "Wine", "NEW_WinGlass_Upgrade.png", "32", from(22)},
    {1009, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Id 32 is not among the raws, dishes or machines above, so its wording needs a table of its own.
constexpr ShownApart shownApart[]{
    {32, {}, "Wine Glass"},
};
// A row carries no level number, so its position decides where it belongs: three rows make a
// level, and level 10 starts at index 27. An inserted or dropped row would shift all the levels
// after it. In the orders, spaces part one order from the next and a plus joins two dishes in one
// order, so "3+13" asks for 503 and 513 together. Rows that stop after the seconds leave the
// orders empty. A dish should not be written into a level before the one it opens at.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "11 11 11"}, {44, 33, "11 11 11 11"}, {55, 42, "11 11 11 11 11"},  // 1
    {30, 25, "13 11 13"}, {40, 33, "11 13 11 13"}, {50, 42, "13 11 13 11 13"},  // 2
    {30, 25, "13 11 13"}, {40, 33, "13 11 13 11"}, {50, 42, "13 11 13 11 13"},  // 3
    {33, 24, "13 11 13"}, {44, 31, "13 11 13 11"}, {55, 40, "13 11 13 11 13"},  // 4
    {36, 23, "3 13 11"}, {50, 29, "13 11 13 11"}, {61, 38, "11 13 3 13 11"},  // 5
    {33, 24, "3 13 3"}, {46, 31, "3 13 3 11"}, {59, 39, "11 3 13 11 3"},  // 6
    {36, 24, "3 13 3"}, {50, 30, "3 11 13 3"}, {64, 37, "11 3 11 3 13"},  // 7
    {75, 41, "5 13 3 13 5 13"}, {100, 55}, {106, 55},  // 8
    {94, 49}, {120, 63}, {123, 63},  // 9
    {94, 62, "2 5 2 5 2 13 5 2"}, {131, 74}, {162, 83, "3+13 2 3 2 5 11 13 2 13 2 5"},  // 10
    {109, 50}, {195, 66}, {177, 72},  // 11
    {170, 53}, {183, 70}, {232, 76},  // 12
    {148, 61, "4 13 4 3 11 2 3 13 3+5"}, {212, 83}, {197, 88},  // 13
    {192, 65}, {247, 71}, {260, 86},  // 14
    {207, 71}, {254, 96}, {263, 95},  // 15
    {186, 70, "1 11 3 2 11+5 1 4 3 4 2 5"}, {254, 91}, {294, 101},  // 16
    {268, 63}, {306, 93}, {315, 89},  // 17
    {247, 76}, {312, 103}, {376, 103},  // 18
    {235, 95, "7 3 5 7 11 3 4 2+1 13 2 7 2 3+7 7"}, {329, 104}, {320, 107},  // 19
    {296, 87}, {370, 104}, {386, 124},  // 20
    {287, 84}, {386, 120}, {435, 128},  // 21
    {291, 94, "16 5 2+3 3 2+4 16+11 1 11 5 1 5 4 7 1 11"}, {361, 118}, {384, 126},  // 22
    {333, 94}, {414, 132}, {478, 131},  // 23
    {358, 90}, {426, 113}, {469, 122},  // 24
    {373, 97, "14 11+13 4 11 2+5 3 5+4 2+4 13 7 5 2 4 1 13 16"}, {421, 135}, {494, 135},  // 25
    {361, 101}, {487, 130}, {482, 134},  // 26
    {380, 114, "18 11 1 3+7 11 14+3 4+5 2 11+13 16 2+1 18 16 18 13 3 14"},  // 27.1
    {494, 149},  // 27.2
    {525, 156},  // 27.3
    {395, 92}, {446, 131}, {492, 134},  // 28
    {405, 125}, {504, 164}, {586, 155},  // 29
    {420, 114, "12 4+13 16+18 1 3 12 5 7 1 16+5 5+3 14+16 12 13 3 12 11 1+3"},  // 30.1
    {516, 149},  // 30.2
    {626, 164},  // 30.3
    {390, 113}, {578, 150}, {586, 163},  // 31
    {454, 123}, {565, 159}, {648, 166},  // 32
    {475, 103}, {611, 135}, {678, 143},  // 33
    {527, 128}, {620, 159}, {694, 177},  // 34
    {506, 130}, {696, 162}, {733, 172},  // 35
    {512, 105}, {690, 137}, {722, 153},  // 36
    {573, 131}, {751, 169}, {785, 177},  // 37
    {552, 132}, {713, 166}, {762, 184},  // 38
    {628, 119}, {800, 149}, {825, 157},  // 39
    {640, 119, "16 18 3 18+13 1 12 16+11 1+16 11 5+2 12 7 14 1+4 12+3 14+3 4+13 7 14+7 11+3 1+4"},  // 40.1
    {800, 149, "18+3 12+16 16 14 13 1+16 7+12 14+1 13 4+16 3 16 3+5 11 12 2 13 4+18 13+1 5+4 16 12 18+12 14+12 5+1 11+13"},  // 40.2
    {880, 164, "4+12 16 18 12 4 14 18 12 5+18 16 13 11 13+5 16 18 12+16 16+12 11+16 3 12 2+12 1+5 2+4 12+18 18+16 14+12 4+7 7+16 14+12"},  // 40.3
};
// The cards follow the level at which the dishes open, from 511 at 1 to 512 at 30, not their ids.
// The six dishes marked never() are left out, which leaves twelve of the eighteen.
constexpr int dishCards[]{511, 513, 503, 505, 502, 504, 501, 507, 516, 514, 518, 512};
// These too go by opening level, from 1004 at 1 to 1006 at 27. The storage place 1009 has no card
// here.
constexpr int machineCards[]{1004, 1007, 1002, 1005, 1001, 1003, 1008, 1006};
// clang-format on
}  // namespace

// Several values repeat what the tables hold and must be kept in step by hand: levels is the
// number of rows divided by three, 120 / 3 = 40, and lastDish and lastMachine are the ids of the
// last rows. The fields have to stay in the order in which their struct declares them, as C++
// demands of designated initializers. Being const, the object can be reached from other source
// files only if an extern declaration comes before it.
const CompleteTruck truck8({
    .number = 8,
    .name = "German",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .unknownPicture = "FT8_FinalReciepe_1.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .shownApart = shownApart,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0110021122010101212101101112220100000000",
    .drawing = "NEWFT8_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2, .FileNumber = 2, .mark = "NEW"},
    .signs = {{232, 230}, {226, 197}, {88, 164}, {204, 163}, {343, 173}, {90, 165}, {260, 165}},
    .story = {"German Truck",
              {226, 227},
              "Germans Love Rich And Hearty Cuisine! So Let's Bring Their Most Popular Recipes In Our Food "
              "Truck. Customers Will Go Crazy After Tasting This Food."},
    .edition = 2,
    .customs = {.lockedBeyond = 0, .unadvertised = 1008, .promisesLess = true},
});

}  // namespace game
