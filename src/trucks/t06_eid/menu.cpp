// Truck 6, Eid: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P6StorageItem_1.png"},
    {52, "NEW_P6StorageItem_2.png"},
    {53, "NEW_P6StorageItem_3.png"},
    {54, "NEW_P6StorageItem_4.png"},
    {55, "NEW_P6StorageItem_5.png"},
    {56, "NEW_P6StorageItem_6.png"},
    {57, "NEW_P6StorageItem_7.png"},
    {58, "NEW_P6StorageItem_8.png"},
    {59, "NEW_P6StorageItem_9.png"},
    {60, "NEW_P6StorageItem_10.png"},
    {61, "NEW_P6StorageItem_11.png"},
    {62, "NEW_P6StorageItem_12.png"},
};
// A recipe lists raws by id, except that of 510, which takes dish 519 and so needs flour to be
// fried first. Dish 502 has neither recipe nor burnt picture, because the jug pours it without an
// ingredient. Rows with never stay in the table, since recipes, kitchen rows and lessons still
// refer to their ids. The number in from must not be later than the first level whose orders in
// rows name the dish: 505 opens at 5, and level 5 begins with a 5.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Kalmi Dates", "FT6_FinalReciepe_1.png", {}, {51}, 1001, never(70)},
    {502, "Rooh Afza", "NEW_FT6_FinalReciepe_2.png", {}, {}, 1002, from(2)},
    {503, "Seviyan", "NEW_FT6_FinalReciepe_3.png", "NEW_FT6_FinalReciepe_3_Burn.png", {61}, 1003, from(1)},
    {504, "Rice", "NEW_FT6_FinalReciepe_4.png", "NEW_FT6_FinalReciepe_4_Burn.png", {59}, 1004, from(16)},
    {505, "Shami Kabab", "NEW_FT6_FinalReciepe_5.png", "NEW_FT6_FinalReciepe_5_Burn.png", {53}, 1007, from(5)},
    {506, "Chicken Samosa", "NEW_FT6_FinalReciepe_6.png", "NEW_FT6_FinalReciepe_6_Burn.png", {60}, 1007, from(10)},
    {507, "Tangdi Kabab", "NEW_FT6_FinalReciepe_7.png", "NEW_FT6_FinalReciepe_7_Burn.png", {56}, 1006, from(8)},
    {508, "Roast Lamb", "NEW_FT6_FinalReciepe_8.png", "NEW_FT6_FinalReciepe_8_Burn.png", {57}, 1006, from(19)},
    {509, "Oruk", "FT6_FinalReciepe_9.png", "FT6_FinalReciepe_9_Burn.png", {54}, 1007, never(70)},
    {510, "Sufi Malpua", "FT6_FinalReciepe_10.png", "FT6_FinalReciepe_10_Burn.png", {519}, 1008, never(70)},
    {511, "Egg Roll", "NEW_FT6_FinalReciepe_11.png", "NEW_FT6_FinalReciepe_11_Burn.png", {52, 62}, 1005, from(22)},
    {512, "Baida Roti", "NEW_FT6_FinalReciepe_12.png", "NEW_FT6_FinalReciepe_12_Burn.png", {58, 56}, 1005, from(25)},
    {513, "Aseeda", "NEW_FT6_FinalReciepe_13.png", "NEW_FT6_FinalReciepe_13_Burn.png", {58, 57}, 1004, from(27)},
    {514, "Nargisi Kofta", "FT6_FinalReciepe_14.png", "FT6_FinalReciepe_14_Burn.png", {52, 62}, 1009, never(70)},
    {515, "Seekh Kababs", "FT6_FinalReciepe_15.png", "FT6_FinalReciepe_15_Burn.png", {62, 55}, 1006, never(70)},
    {516, "Afghani Chicken", "NEW_FT6_FinalReciepe_16.png", "NEW_FT6_FinalReciepe_16_Burn.png", {56, 62}, 1009, from(13)},
    {517, "Nalli Nihari", "NEW_FT6_FinalReciepe_17.png", "NEW_FT6_FinalReciepe_17_Burn.png", {62, 57}, 1009, from(30)},
    {518, "Chicken Biryani", "FT6_FinalReciepe_18.png", "FT6_FinalReciepe_18_Burn.png", {59, 56}, 1009, never(70)},
    {519, {}, "FT6_FinalReciepe_19.png", "FT6_FinalReciepe_19_Burn.png", {58}, 1004, never(70), 0},
};
// A machine opens together with its earliest dish: the grill at 8 with 507, though 508 follows at
// 19. Move a dish earlier in dishes and its machine may have to move too, or the dish opens with
// nothing to cook it on. 1001 and 1008 never open, just like the dishes they make, 501 and 510.
// The ids are the .item values of the kitchen rows.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, {}, {}, {}, never(70)},
    {1002, "Pot", "NEW_FT6_Upgrade_Pot_2.png", "32", from(2), {"NEW_FT6_Upgrade_Pot_1.png", 1, 2, true}},
    {1003, "Stove", "NEW_FT6_Upgrade_Stove.png", "3", from(1)},
    {1004, "Cooker", "NEW_FT6_Upgrade_Cooker.png", "32", from(16)},
    {1005, "Frying Pan", "NEW_FT6_Upgrade_FryingPan_2.png", "32", from(22), {"NEW_FT6_Upgrade_FryingPan_1.png", 1, 2, true}},
    {1006, "Grill", "NEW_FT6_Upgrade_Grill_2.png", "32", from(8), {"NEW_FT6_Upgrade_Grill_1.png", 1, 2, true}},
    {1007, "Karahi", "NEW_FT6_Upgrade_Karahi.png", "32", from(5)},
    {1008, "Deep Fryer", "FT6_Upgrade_DeepPan.png", "3", never(70)},
    {1009, "Stock Pot", "NEW_FT6_Upgrade_StockPot.png", "32", from(13)},
    {1010, "Storage Place", {}, "32", {10, 20, 18, 22}},
};
// Three rows make a level, so 40 levels need 120 rows, and a row added or dropped in the middle
// shifts all the levels after it. In the orders a number is a dish id less 500, and a plus joins
// dishes into one order: "2 3+2" is Rooh Afza alone, then Seviyan with Rooh Afza. Level 1 sets 33,
// 44 and 55 coins against 3, 4 and 5 orders, 11 an order. Name no dish before the level that opens
// it.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "3 3 3"}, {44, 33, "3 3 3 3"}, {55, 42, "3 3 3 3 3"},  // 1
    {30, 25, "2 3 2"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {36, 23, "5 3 2"}, {47, 30}, {61, 40},  // 5
    {36, 23}, {52, 29}, {62, 38},  // 6
    {36, 24}, {53, 29}, {64, 39},  // 7
    {81, 43, "7 3 7 5 3 2"}, {106, 57}, {97, 60},  // 8
    {88, 53}, {129, 63}, {120, 66},  // 9
    {109, 58}, {131, 75}, {168, 81, "2 3+2 7 5 6 5 6 5 2 7 5"},  // 10
    {106, 53}, {174, 70}, {180, 68},  // 11
    {179, 51}, {201, 63}, {235, 75},  // 12
    {151, 60}, {203, 88}, {206, 87},  // 13
    {189, 61}, {232, 73}, {257, 83},  // 14
    {195, 71}, {263, 89}, {257, 93},  // 15
    {183, 74}, {254, 93}, {318, 98},  // 16
    {226, 71}, {312, 89}, {300, 96},  // 17
    {253, 76}, {327, 98}, {349, 107},  // 18
    {241, 87}, {287, 104}, {293, 107},  // 19
    {275, 85}, {379, 101}, {389, 115},  // 20
    {287, 83}, {362, 114}, {441, 121},  // 21
    {300, 97}, {349, 110}, {369, 126},  // 22
    {336, 94}, {438, 122}, {469, 130},  // 23
    {361, 90}, {444, 100}, {472, 117},  // 24
    {352, 100}, {439, 134}, {467, 143},  // 25
    {358, 104}, {481, 130}, {518, 139},  // 26
    {371, 106}, {479, 134}, {477, 157},  // 27
    {374, 94}, {485, 119}, {498, 129},  // 28
    {441, 112}, {567, 142}, {559, 153},  // 29
    {414, 114, "17 13 12 11 3 17+4 12 17 11 8 11 5+7 6+3 2+4 5 16 2+7 13+8"},  // 30.1
    {510, 140},  // 30.2
    {584, 167},  // 30.3
    {408, 109}, {542, 146}, {565, 153},  // 31
    {487, 117}, {601, 143}, {663, 162},  // 32
    {415, 101}, {575, 130}, {639, 140},  // 33
    {503, 125}, {605, 152}, {691, 170},  // 34
    {539, 126}, {678, 160}, {730, 171},  // 35
    {515, 105}, {654, 137}, {782, 153},  // 36
    {579, 131}, {736, 169}, {788, 177},  // 37
    {558, 132}, {698, 166}, {795, 184},  // 38
    {619, 119}, {779, 149}, {825, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "16+8 13+5 12 13+12 17+8 5 16 17 2 12+13 13+8 17 13+12 11+17 6 13+8 7+12 11+13 17 16 7 4 3+8 4 11 12+5 6 3+7 13+12"},  // 40.3
};
// These are the twelve dishes that open, in the order of their levels, from 503 at level 1 to 517
// at level 30. A dish that changes between from and never in dishes must be added or taken out
// here by hand.
constexpr int dishCards[]{503, 502, 505, 507, 506, 516, 504, 508, 511, 512, 513, 517};
// Holds the seven machines that open with a dish. 1001 and 1008 never open, and 1010 is the
// storage place, which cooks nothing.
constexpr int machineCards[]{1003, 1002, 1007, 1006, 1004, 1009, 1005};
// clang-format on
}  // namespace

// The tables are constants at namespace scope, so they live as long as the truck that refers to
// them. .levels has to agree with rows, three to a level, and .number with .truck in kitchen6.
// .lastDish stops at 518 because 519 is just the fried dough for 510, without a name of its own.
// .unknownPicture borrows the picture of 501, a dish that never opens here.
const CompleteTruck truck6({
    .number = 6,
    .name = "Eid",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1010,
    .storagePlace = 1010,
    .unknownPicture = "FT6_FinalReciepe_1.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000000112010222111111111111221100000000",
    .drawing = "NEWFT6_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.6f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{203, 237}, {207, 204}, {88, 179}, {204, 178}, {343, 188}, {90, 180}, {260, 180}},
    .story =
        {"Eid Truck",
         {201, 236},
         "Get Ready Chefs! It's Time To Serve So Many Different Eid Dishes Like Shami Kabab, Chicken Samosa, "
         "Seviyan,Roast Lamb, Nargisi Kofta, Sufi Malpua,Egg Roll & Many More In This Eid Truck."},
    .edition = 2,
    .customs = {.lockedBeyond = 1, .promisesLess = true},
});

}  // namespace game
