// Truck 3, Indian: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P3StorageItem_1.png"},
    {52, "P3StorageItem_2.png"},
    {53, "T3_VadaNew.png"},
    {54, "P3StorageItem_4.png"},
    {55, "P3StorageItem_5.png"},
    {56, "P3StorageItem_6.png"},
    {57, "P3StorageItem_7.png"},
    {58, "P3StorageItem_8.png"},
    {59, "P3StorageItem_9.png"},
    {60, "P3StorageItem_10.png"},
    {61, "P3StorageItem_11.png"},
    {62, "P3StorageItem_12.png"},
    {63, "P3StorageItem_13.png"},
    {64, "P3StorageItem_14.png"},
};
// Recipes hold ids that may be raws (51 to 64) or other dishes of this table, so cooking can run
// in chains. Fafda 510 takes 524, which is raw 57 worked on machine 1007, and is then finished on
// 1005. No dish opens before its maker or before a dish in its recipe; keep that when moving a
// level, or customers could ask for something that can't be made yet. Dishes 523 to 526 have no
// name and a last level of 0, so they are steps towards other dishes, not orders. A first opening
// above 60, such as 160 for Rice, lies beyond this truck's levels.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Dosa", "FTFinalFood_Dhosa.png", "FTFinalFood_Dhosa_Burn.png", {56}, 1003, {1, 4, 7, 100}, 9},
    {502, "Tea", "FTFinalFood_TEA.png", {}, {}, 1002, from(2)},
    {503, "Sambhar", "FTFinalFood_SAMBHAAR.png", {}, {}, 1001, from(4)},
    {504, "Gathiya", "FTFinalFood_GATHIYA.png", "FTFinalFood_GATHIYA_Burn.png", {57}, 1005, from(6)},
    {505, "Jalebi", "FTFinalFood_Jalebi.png", "FTFinalFood_Jalebi_Burn.png", {51}, 1005, from(12)},
    {506, "Vada Paav", "FTFinalFood_Vda_pav.png", {}, {519, 59}, 1009, from(45)},
    {507, "Rice", "FTFinalFood_Rice.png", "FTFinalFood_Rice_Burn.png", {63}, 1004, {160, 190, 220, 250}},
    {508, "Fried Potato", "FTFinalFood_FRIED_POTATOES.png", "FTFinalFood_FRIED_POTATOES_Burn.png", {62}, 1005, from(18)},
    {509, "Rajma", "FTFinalFood_Rajma.png", "FTFinalFood_Rajma_Burn.png", {61}, 1004, {200, 230, 270, 300}},
    {510, "Fafda", "FTFinalFood_Fafda.png", "FTFinalFood_Fafda_Burn.png", {524}, 1005, from(22)},
    {511, "Idli", "FTFinalFood_IDLI.png", "FTFinalFood_IDLI_Burn.png", {56}, 1004, from(24)},
    {512, "Pav Bhaji", "FTFinalFood_PAV_BHAJI.png", {}, {525, 59}, 1009, {26, 29, 31, 34}},
    {513, "Carrot Halwa", "FTFinalFood_GAJAR_HALWA.png", "FTFinalFood_GAJAR_HALWA_Burn.png", {526}, 1004, from(28)},
    {514, "Tandoori Roti", "FTFinalFood_TANDURIRoti.png", "FTFinalFood_TANDURIRoti_Burn.png", {523}, 1006, {310, 340, 370, 400}},
    {515, "Chilli Chicken", "FTFinalFood_CHILLY_CHICKEN.png", "FTFinalFood_CHILLY_CHICKEN_Burn.png", {52, 60}, 1004, {35, 38, 41, 43}},
    {516, "Chicken Curry", "FTFinalFood_CHICKEN_CURRY.png", "FTFinalFood_CHICKEN_CURRY_Burn.png", {52}, 1004, {370, 400, 430, 460}},
    {517, "Roti", "FTFinalFood_CHAPPATI.png", "FTFinalFood_CHAPPATI_Burn.png", {523}, 1003, {390, 420, 450, 480}},
    {518, "Grilled Chicken", "FTFinalFood_GRill_Chiecken.png", "FTFinalFood_GRill_Chiecken_Burn.png", {52}, 1006, from(33)},
    {519, "Batata Vada", "FTFinalFood_Vada.png", "FTFinalFood_Vada_Burn.png", {53}, 1005, from(14)},
    {520, "Idli Sambhar", "FTFinalFood_idli_with_shambhar.png", {}, {503, 511}, 1009, from(43)},
    {521, "Dhosa Sambhar", "FTFinalFood_DosawithShambar.png", {}, {503, 501}, 1009, from(10)},
    {522, "Rajma Chawal", "FTFinalFood_Rajma_Rice.png", {}, {509, 507}, 1009, {410, 430, 460, 490}},
    {523, {}, "FTFinalFood_Roti_Raw.png", {}, {55}, 1007, {310, 340, 370, 400}, 0},
    {524, {}, "FTFinalFood_FafdaRaw.png", {}, {57}, 1007, from(22), 0},
    {525, {}, "FTFinalFood_Bhaji.png", "FTFinalFood_Bhaji_Burn.png", {60}, 1004, {26, 29, 31, 34}, 0},
    {526, {}, "FTFinalFood_GAJAR_HALWA_Raw.png", {}, {64}, 1007, from(28), 0},
};
// The maker column of the dishes points at these ids. A machine must open no later than the first
// dish made on it: the Tandoor opens at 33, the same level as Grilled Chicken 518, so moving it to
// 34 would leave that dish without a maker for a level. No dish names 1008 as its maker, and it
// has neither picture nor gain; the truck refers to it separately as its storage place. The Tea
// Pot is the one machine with a further picture.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Sambhar Bowl", "FT3UpgradeSambharBowl.png", "3", {4, 8, 12, 20}},
    {1002, "Tea Pot", "FT3UpgradeTeaPot.png", "32", {2, 6, 10, 14}, {"FT3UpgradeTeaGlass.png"}},
    {1003, "Frying Pan", "FT3UpgradePan.png", "32", {1, 4, 8, 12}},
    {1004, "Cooker", "FT3UpgradeCooker.png", "32", {16, 20, 24, 30}},
    {1005, "Deep Fryer", "FT3UpgradeKadai.png", "32", {6, 10, 20, 30}},
    {1006, "Tandoor", "FT3UpgradeBBQ.png", "32", {33, 37, 41, 47}},
    {1007, "Wooden Board", "FT3UpgradeBoard.png", "32", {22, 26, 30, 35}},
    {1008, "Storage Place", {}, {}, {14, 18, 20, 30}},
    {1009, "Preparing Sage", "FT3UpgradeMixupPLace.png", "32", {10, 15, 25, 50}},
};
// These are the four nameless half-made dishes, whose ids lie past the truck's lastDish of 522, so
// a count that ends there doesn't reach them. Their pictures repeat those in the dishes table, and
// a renamed file has to be changed in both places.
constexpr ShownApart shownApart[]{
    {523, "FTFinalFood_Roti_Raw.png"},
    {524, "FTFinalFood_FafdaRaw.png"},
    {525, "FTFinalFood_Bhaji.png"},
    {526, "FTFinalFood_GAJAR_HALWA_Raw.png"},
};
// A row carries no level number: its position decides, three rows to a level, so a missing or
// extra row shifts all the levels after it. Orders are dish ids less 500, parted by spaces, and a
// plus joins dishes wanted together. The third row of level 10 has eleven orders, and its third,
// 3+4, asks for Sambhar 503 and Gathiya 504 at once. At a level where an ordered dish first opens,
// the first row is written out and begins with that dish, as level 12 does with 5 for Jalebi. Rows
// without text leave the orders empty.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "1 1 1"}, {44, 33, "1 1 1 1"}, {55, 42, "1 1 1 1 1"},  // 1
    {30, 25, "2 1 2"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24, "3 1 3"}, {44, 31}, {55, 40},  // 4
    {36, 24}, {47, 32}, {61, 40},  // 5
    {33, 24, "4 3 1"}, {49, 30}, {56, 40},  // 6
    {39, 23}, {50, 31}, {58, 41},  // 7
    {81, 45}, {109, 60}, {112, 59},  // 8
    {97, 52}, {117, 70}, {117, 69, "4 1 3 4 2 4 3 2 3"},  // 9
    {106, 82, "21 3 4 3 21 2 21 3"}, {137, 96}, {168, 98, "2 4 3+4 21 4 3 4 21 3 2 3"},  // 10
    {112, 74}, {174, 105}, {174, 112},  // 11
    {149, 70, "5 2 5 4 21 2 3 4 21+2"}, {180, 82}, {202, 103},  // 12
    {127, 85}, {194, 118}, {209, 103},  // 13
    {201, 79, "19 4 21 2 21 3+2 4 2 19 2 4"}, {235, 86}, {245, 118},  // 14
    {183, 93}, {269, 107}, {248, 108},  // 15
    {198, 86}, {269, 117}, {291, 133},  // 16
    {211, 86}, {300, 126}, {306, 117},  // 17
    {241, 96, "8 2+4 19+2 21 5 21 19 2 3 4 19 2"}, {279, 122}, {337, 137},  // 18
    {265, 110}, {329, 127}, {317, 149},  // 19
    {272, 94}, {361, 132}, {377, 148},  // 20
    {302, 99}, {404, 129}, {429, 163},  // 21
    {279, 140, "10 19 8 21 10 2 10+21 19 5+8 2+21 19 21 10 2 8"}, {385, 135}, {405, 148},  // 22
    {309, 125}, {420, 160}, {463, 165},  // 23
    {379, 108, "11 19+3 5 21+5 3 21 4 19 5 2 4 21 4+5 8 2+8 3"}, {378, 160}, {448, 152},  // 24
    {367, 122}, {448, 175}, {494, 184},  // 25
    {328, 126, "12 10+3 2 12 8 12 19 8+12 11+8 3 8 19+4 2 19 12 2"},  // 26.1
    {430, 184},  // 26.2
    {473, 180},  // 26.3
    {389, 133}, {458, 166}, {522, 187},  // 27
    {338, 139, "13 11+8 13 4 11 12 8 11 13 10+5 12 5+12 12 10 3+21 4 13+2"},  // 28.1
    {488, 160},  // 28.2
    {516, 178},  // 28.3
    {426, 164}, {546, 188}, {592, 216},  // 29
    {435, 128}, {555, 166}, {587, 205},  // 30
    {411, 129}, {557, 166}, {577, 189},  // 31
    {493, 143}, {586, 199}, {681, 196},  // 32
    {475, 131, "18 5+2 2 19 10 4 3+10 21 19 5+21 2+21 13 18+3 12 19 13+11 18+3 8 3"},  // 33.1
    {554, 200},  // 33.2
    {630, 177},  // 33.3
    {437, 192}, {599, 223}, {676, 224},  // 34
    {440, 160, "15 18+13 12+15 13 15 5 11 15 3 13 2+18 5+19 21 15+21 18+4 13 15+18 18 3+4 18"},  // 35.1
    {597, 204},  // 35.2
    {697, 219},  // 35.3
    {491, 137}, {657, 162}, {737, 181},  // 36
    {531, 158}, {649, 198}, {650, 226},  // 37
    {534, 161}, {614, 198}, {753, 216},  // 38
    {574, 144}, {776, 184}, {786, 184},  // 39
    {604, 147}, {734, 186}, {796, 187},  // 40
    {586, 167}, {774, 203}, {851, 235},  // 41
    {644, 163}, {810, 186}, {878, 205},  // 42
    {619, 184, "20 11+13 13 18 15+18 4+8 15+12 18 21+15 18 15+18 19+21 21+10 3+12 4 18 2+15 18 19 18 11+13 15+8"},  // 43.1
    {788, 255},  // 43.2
    {882, 263},  // 43.3
    {711, 216}, {871, 231}, {933, 257},  // 44
    {693, 176, "6 10+18 3+10 21 19 11+6 12+10 8 5 20+3 12 21+8 2+15 12 21+18 5 19+13 12 11 3+12 5+21 19+18 13+10"},  // 45.1
    {803, 242},  // 45.2
    {928, 244},  // 45.3
    {657, 226}, {812, 299}, {847, 315},  // 46
    {620, 247}, {825, 303}, {892, 318},  // 47
    {715, 226}, {912, 287}, {938, 332},  // 48
    {740, 223}, {928, 310}, {1014, 327},  // 49
    {724, 241}, {896, 289}, {977, 328},  // 50
    {746, 221}, {992, 309}, {1054, 331},  // 51
    {810, 227}, {1016, 294}, {1124, 330},  // 52
    {822, 206}, {1047, 255}, {1118, 282},  // 53
    {862, 265}, {1044, 311}, {1167, 343},  // 54
    {880, 265}, {1120, 323}, {1200, 324},  // 55
    {880, 192}, {1120, 244}, {1240, 286},  // 56
    {920, 272}, {1160, 336}, {1240, 328},  // 57
    {874, 266}, {1102, 342}, {1216, 336},  // 58
    {960, 235}, {1200, 260}, {1280, 312},  // 59
    {960, 214},  // 60.1
    {1200, 267},  // 60.2
    {1320, 294, "6 12 18+6 3 6+18 18 6 18+13 3+8 18+21 6+8 13 18 6 21+4 18 21 11+8 18+6 21 19 2 21+4 4+6 19 21 6+8 18 10 4 21 18 6+18 18+10 21+18 18+21 5+18 21+3 6+18 3+6 18+2 15+21 4+15"},  // 60.3
};
// The first two numbers form a span, 33 to 42 or 43 to 60; the spans meet without overlapping, and
// the second ends at the truck's last level. The third number is a dish id. Grilled Chicken 518
// belongs to both spans and so needs two entries. Dishes 515 and 506 open at 35 and 45, which is
// inside their spans and not at the start.
constexpr Favourite favourites[]{{33, 42, 518, 4}, {33, 42, 513, 4}, {33, 42, 515, 4}, {43, 60, 521, 5}, {43, 60, 518, 4}, {43, 60, 506, 5}};
// Dosa 501 is missing here because the truck passes its drawing by itself, in the field drawing.
// The list then runs from 502 to 522 without a gap, and the half-made dishes 523 to 526 have no
// entry. A new dish that customers can order needs a line here as well as one in dishes.
constexpr Drawing drawings[]{
    {502, "FT3BookHintImg_Tea.png"},
    {503, "FT3BookHintImg_Sambhar.png"},
    {504, "FT3BookHintImg_Gathiya.png"},
    {505, "FT3BookHintImg_Jalebi.png"},
    {506, "T3Hint_PA3R_VadaPaav.png"},
    {507, "FT3BookHintImg_Rice.png"},
    {508, "FT3BookHintImg_PotatoChips.png"},
    {509, "FT3BookHintImg_Rajma.png"},
    {510, "FT3BookHintImg_Fafda.png"},
    {511, "FT3BookHintImg_Idli.png"},
    {512, "T3Hint_PA3R_PavBhaji.png"},
    {513, "T3Hint_PA3R_GajarHalvo.png"},
    {514, "FT3BookHintImg_TanduriRoti.png"},
    {515, "FT3BookHintImg_CHilliChicken.png"},
    {516, "T3Hint_PA3R_ChichenCurry.png"},
    {517, "FT3BookHintImg_Roti.png"},
    {518, "FT3BookHintImg_GrillChicken.png"},
    {519, "T3Hint_PA3R_FriedVadu.png"},
    {520, "FT3BookHintImg_IdliSambhar.png"},
    {521, "FT3BookHintImg_DhosaSambhar.png"},
    {522, "FT3BookHintImg_RajmaChaval.png"},
};
// The cards follow the level at which a dish first opens, not its id: 521 opens at 10 and so
// stands between 504 at 6 and 505 at 12. The six dishes that first open past level 60 (507, 509,
// 514, 516, 517 and 522) are left out. When an opening level changes, the card has to move too.
constexpr int dishCards[]{501, 502, 503, 504, 521, 505, 519, 508, 510, 511, 512, 513, 518, 515, 520, 506};
// These also run by first opening level, from the Frying Pan at 1 to the Tandoor at 33, except
// that 1009 comes last although it opens at 10. The storage place 1008 has no card, just as it has
// no picture in machines.
constexpr int machineCards[]{1003, 1002, 1001, 1005, 1004, 1007, 1006, 1009};
// clang-format on
}  // namespace

// The tables above come together here, and several numbers must agree with them. The value of
// levels has to match the rows, 60 levels of three; lastDish stops at 522, before the half-made
// dishes; lastMachine is the highest machine id. The given pair, 501 and 1003, fits level 1: both
// open there, and the pan is the maker of that dish. Designated initializers must keep the order
// in which the fields are declared, or the code won't compile.
const CompleteTruck truck3({
    .number = 3,
    .name = "Indian",
    .levels = 60,
    .lastDish = 522,
    .lastMachine = 1009,
    .storagePlace = 1008,
    .unknownPicture = "P3StorageItem_1.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .shownApart = shownApart,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "000001121212121121212121221212122000000001100111222110011100",
    .drawing = "FT3BookHintImg_Dhosa.png",
    .drawings = drawings,
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 6, .FileNumber = 2, .alsoUses = 1},
    .signs = {{232, 247}, {231, 214}, {88, 184}, {204, 183}, {343, 193}, {90, 180}, {260, 180}},
    .story = {"Indian Truck",
              {234, 246},
              "Get Ready To Explore Famous Indian Recipes!! In This Indian Food Truck, We Need To Cook The "
              "Most Delicious Dishes For The Customers. There's Herd Of People Waiting For Indian Food!"},
    .favourites = favourites,
    .customs = {.lockedBeyond = 4,
                .storageGrowsTo = 2,
                .given = {501, 1003},
                .dishReady = false,
                .machineReady = false,
                .listsAll = true,
                .listsStorage = true,
                .missingOnPage = 1001,
                .promisesLess = true},
});

}  // namespace game
