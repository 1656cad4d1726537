// Truck 10, Dessert: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P10_RainbowCandy.png"},
    {52, "NEW_P10_RoseCandy.png"},
    {53, "P10_BlueBerryCandy.png"},
    {54, "P10_Cups.png"},
    {55, "P10_GreenMangoSyrup.png"},
    {56, "NEW_P10_StrawberrySyrup.png"},
    {57, "NEW_P10_EmptyCone.png"},
    {58, "NEW_FT10_Mango_CreamBowl.png", "NEW_P10_MangoCream_1.png"},
    {59, "NEW_FT10_Storwberry_CreamBowl.png", "NEW_P10_Strowberry_Cream_1.png"},
    {60, "NEW_P10_Milk.png"},
    {61, "NEW_P10_StorowberryCream.png"},
    {62, "NEW_P10_ChocoCream.png"},
    {63, "NEW_FT10_Macrons.png"},
};
// The recipe column mixes two kinds of number: 51 to 63 are rows of raws, and numbers above 500
// are other dishes of this table. Fruit Ice Bowl 504 is {521, 56}, so its bowl must first come
// from maker 1007, and syrup 56 is then added at maker 1002. Row 521 exists just for such recipes:
// it has no name, no opening level and a last ordering level of 0. A dish marked never stays out
// of both the order lists and dishCards; keep the three in step when opening one.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Cotton Candy", "NEW_FT10_FinalFood_1.png", {}, {51}, 1001, from(2)},
    {502, "Cotton Candy", "NEW_FT10_FinalFood_2.png", {}, {52}, 1001, from(19)},
    {503, "Cotton Candy", "FT10_FinalFood_3.png", {}, {53}, 1001, never(170)},
    {504, "Fruit Ice Bowl", "NEW_FT10_FinalFood_4.png", {}, {521, 56}, 1002, from(1)},
    {505, "Dry Fruit Ice Bowl", "FT10_FinalFood_5.png", {}, {521, 55}, 1002, never(170)},
    {506, "Kesar Kulfi", "NEW_FT10_FinalFood_6.png", {}, {58}, 1003, from(5)},
    {507, "Rose Kulfi", "NEW_FT10_FinalFood_7.png", {}, {59}, 1003, from(16)},
    {508, "Strawberry Smoothie", "NEW_FT10_FinalFood_8.png", {}, {60, 61}, 1009, from(22)},
    {509, "Chocolate Smoothie", "NEW_FT10_FinalFood_9.png", {}, {60, 62}, 1009, from(8)},
    {510, "Ice Cream Cone", "NEW_FT10_FinalFood_10.png", {}, {57}, 1005, from(10)},
    {511, "Ice Cream Cone", "NEW_FT10_FinalFood_11.png", {}, {57}, 1004, from(30)},
    {512, "Ice Cream Cone", "FT10_FinalFood_12.png", {}, {57}, 1006, never(170)},
    {513, "Ice Cream Cup", "FT10_FinalFood_14.png", {}, {54}, 1005, never(170)},
    {514, "Ice Cream Cup", "FT10_FinalFood_13.png", {}, {54}, 1004, never(170)},
    {515, "Ice Cream Cup", "FT10_FinalFood_15.png", {}, {54}, 1006, never(170)},
    {516, "Ice Candy", "NEW_FT10_FinalFood_16.png", {}, {61}, 1008, from(13)},
    {517, "Ice Candy", "FT10_FinalFood_17.png", {}, {62}, 1008, never(170)},
    {518, "Macrons", "NEW_FT10_FinalFood_18.png", {}, {63, 61}, 1002, from(27)},
    {519, "Macrons", "FT10_FinalFood_191.png", {}, {63, 62}, 1002, never(170)},
    {520, "Juice", "NEW_FT10_FinalFood_20.png", {}, {}, 1010, from(25)},
    {521, {}, "NEW_FT10_IceBowl.png", {}, {}, 1007, {}, 0},
};
// A machine opens at the lowest level at which one of its dishes does. The Freezer makes 516 (from
// 13) and 517 (never), so it says 13; the Blueberry Bowl makes just 512 and 515, both never, so it
// is never too. The Ice Machine follows the dish that needs its bowl: 521 has no level of its own,
// but 504 opens at 1. Moving a dish to another level means checking its maker here. The last row
// makes no dish and has neither picture nor gain, but four levels of its own.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Candy Maker", "NEW_FT10_Upgrade_CabdyMachine.png", "3", from(2)},
    {1002, "Preparing Place", "NEW_FT10_Upgrade_Mat.png", "23", from(1)},
    {1003, "Ice Bucket", "NEW_FT10_Upgrade_IceBucket.png", "23", from(5)},
    {1004, "Choco Bowl", "NEW_FT10_Upgrade_Chocolate.png", "3", from(30)},
    {1005, "Strawberry Bowl", "NEW_FT10_Upgrade_Stroberry.png", "3", from(10)},
    {1006, "Blueberry Bowl", "FT10_Upgrade_BlueNerry.png", "3", never(170)},
    {1007, "Ice Machine", "NEW_FT10_Upgrade_Machine.png", "3", from(1)},
    {1008, "Freezer", "NEW_FT10_Upgrade_Freezer.png", "3", from(13)},
    {1009, "Mixer", "NEW_FT10_Upgrade_Mixer.png", "23", from(8)},
    {1010, "Juicer", "NEW_FT10_Upgrade_Juicer.png", "23", from(25)},
    {1011, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Each level has three rows, and no row holds its level number, so position alone tells them
// apart: 27.2 is index 26 * 3 + 1 = 79. Forty levels need 120 rows; one row too many or too few
// shifts all that follow. An order number is the dish id less 500, and a plus puts two dishes in
// one order: 9+6 is 509 with 506. The first row of a level that opens a dish starts with that
// dish. Do not sort by coins: level 9 goes from 123 to 120.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 40, "4 4 4"}, {44, 53, "4 4 4 4"}, {55, 67, "4 4 4 4 4"},  // 1
    {30, 30, "1 4 1"}, {40, 43, "1 4 1 4"}, {50, 57, "4 1 4 1 4"},  // 2
    {30, 35, "4 1 4"}, {40, 43, "1 4 1 4"}, {50, 52, "1 4 1 4 1"},  // 3
    {33, 31, "4 1 4"}, {44, 39, "4 1 4 1"}, {55, 48, "1 4 1 4 1"},  // 4
    {33, 24, "6 1 6"}, {44, 31, "1 6 1 6"}, {61, 47, "4 6 4 1 6"},  // 5
    {33, 24, "6 1 6"}, {49, 34, "1 4 6 1"}, {59, 47, "6 1 4 6 4"},  // 6
    {39, 25, "6 1 4"}, {50, 33, "6 1 4 6"}, {70, 41, "1 4 1 4 1"},  // 7
    {78, 51, "9 6 9 4 9 4"}, {100, 62}, {115, 68},  // 8
    {88, 59}, {123, 71}, {120, 75},  // 9
    {103, 64, "10 9 4 9 10 4 9 6"}, {128, 79}, {162, 87, "10 1 6 9+6 6 9 4 9 6 9 1"},  // 10
    {106, 58}, {171, 79}, {162, 76},  // 11
    {152, 63}, {195, 74}, {229, 86},  // 12
    {124, 69, "16 6 10 6 16 9 10 16+6 9"}, {191, 97}, {200, 91},  // 13
    {207, 66}, {232, 84}, {236, 96},  // 14
    {219, 73}, {263, 103}, {281, 101},  // 15
    {192, 70, "7 6 16+10 1 10 4 1 4 7 10 9"}, {248, 92}, {303, 97},  // 16
    {256, 73}, {291, 89}, {297, 96},  // 17
    {247, 76}, {315, 103}, {334, 111},  // 18
    {262, 86, "2 1+9 4+10 9 1 16 2 9 4 9 16 4 7 6"}, {299, 108}, {347, 101},  // 19
    {281, 84}, {361, 104}, {362, 112},  // 20
    {269, 83}, {392, 115}, {435, 122},  // 21
    {294, 92, "8 6+1 4 16 9 8 4 16+7 4+1 10 2 1 8 10 9"}, {358, 103}, {381, 120},  // 22
    {336, 88}, {417, 120}, {472, 127},  // 23
    {352, 86}, {423, 104}, {466, 112},  // 24
    {310, 114, "20 8 20 2 6 20+1 7+4 16 2+8 20 9 6+7 20 1 6 20"}, {445, 127}, {491, 136},  // 25
    {358, 104}, {454, 138}, {512, 147},  // 26
    {386, 109, "18 8 1 2+18 20 9+16 4 6+10 9 8 4 8 10 4 10+1 8 1+7"},  // 27.1
    {491, 145},  // 27.2
    {444, 168},  // 27.3
    {365, 97}, {503, 123}, {531, 127},  // 28
    {408, 128}, {501, 146}, {607, 153},  // 29
    {447, 118, "11 6+9 4+2 8 16 20 6 10+9 6 18 2 16 8+1 9+2 4+8 10 1 9"},  // 30.1
    {447, 171},  // 30.2
    {638, 168},  // 30.3
    {411, 121}, {539, 156}, {553, 172},  // 31
    {466, 137}, {595, 156}, {669, 181},  // 32
    {433, 121}, {578, 147}, {594, 162},  // 33
    {533, 131}, {653, 162}, {724, 178},  // 34
    {545, 134}, {678, 168}, {694, 193},  // 35
    {509, 115}, {663, 149}, {743, 168},  // 36
    {591, 140}, {751, 176}, {767, 190},  // 37
    {561, 147}, {710, 178}, {765, 201},  // 38
    {622, 122}, {794, 152}, {816, 162},  // 39
    {640, 123, "11+18 7 18 20 7+18 11 20+1 9 20+2 11 7 20+6 4+20 8+10 4 20 18 16+18 18+8 8+16 6+2"},  // 40.1
    {800, 156, "1 9 4+6 20 7 8+9 9+16 4 16 18 2 10+9 4 16 8 20+16 9+18 8 1+11 10+6 8+20 4+20 1+6 16+8 1+10 7+11"},  // 40.2
    {880, 166, "18+20 20 11 18 1+9 18 2+20 6+20 11 18+8 11+18 2+18 6 16+18 20+8 10+11 11 20 7+18 11+1 4 20 2 16 18+2 10+11 20 2 20+11"},  // 40.3
};
// These are the dishes with an opening level, in the order they open: 504 at 1, 501 at 2, 506 at
// 5, and so on up to 511 at 30. The ice bowl 521 and the dishes marked never are absent. A dish
// given a new opening level in the table above has to be moved here by hand.
constexpr int dishCards[]{504, 501, 506, 509, 510, 516, 507, 502, 508, 520, 518, 511};
// Unlike the dishes, these do not strictly follow the opening levels: Juicer 1010 (25) stands
// before Freezer 1008 (13). Do not read the order as a sequence of levels. The Blueberry Bowl,
// which never opens, and the Storage Place are absent.
constexpr int machineCards[]{1002, 1007, 1001, 1003, 1009, 1005, 1010, 1008, 1004};
// clang-format on
}  // namespace

// The limits must agree with the tables above. lastDish is 520 although the table runs to 521,
// which keeps the bare ice bowl outside the range of real dishes; its picture serves as
// unknownPicture instead. lastMachine and storagePlace are both 1011, the last machine row. keys
// has 40 characters, one for each of the 40 levels, so the two change together. The story is
// written as adjacent literals, which the compiler joins as they stand: the space after "Of" keeps
// the words apart. Designated fields must stay in the order in which the struct declares them.
const CompleteTruck truck10({
    .number = 10,
    .name = "Dessert",
    .levels = 40,
    .lastDish = 520,
    .lastMachine = 1011,
    .storagePlace = 1011,
    .unknownPicture = "NEW_FT10_IceBowl.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011112010121112111110111221111110000",
    .drawing = "NEWFT10_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 1.6f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{227, 247}, {220, 219}, {88, 189}, {204, 188}, {343, 198}, {90, 190}, {260, 190}},
    .story = {"Dessert Truck",
              {207, 250},
              "Hey!! Ready To Make Some Awesome Recipes For Desserts. Then Here We Have Lined Up A Number Of "
              "Items To Cool Down The Summer. Just Chill!!"},
    .edition = 2,
    .customs = {.lockedBeyond = 0, .promisesLess = true},
});

}  // namespace game
