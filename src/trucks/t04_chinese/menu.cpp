// Truck 4, Chinese: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P4StorageItem_1.png"},
    {52, "P4StorageItem_2.png"},
    {53, "P4StorageItem_3.png"},
    {54, "P4StorageItem_4.png"},
    {55, "P4StorageItem_5.png"},
    {56, "P4StorageItem_6.png"},
    {57, "P4StorageItem_7.png"},
    {58, "P4StorageItem_8.png"},
    {59, "P4StorageItem_9.png"},
    {60, "P4StorageItem_10.png"},
    {61, "P4StorageItem_11.png"},
};
// Recipes may name raws or other dishes. 518 and 519 are half-made parts: the board, 1009, cuts
// raw 51 into 518, and the cooker, 1007, turns that into dish 517; 519 goes the same way from raw
// 61 to 516 in the oven. Both have no name and a last level of 0, so no level orders them. A part
// must open no later than the dish that needs it: 519 and 516 share the levels 50, 52, 54 and 56.
// Dishes 501 to 504 have an empty recipe and no burnt picture.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Bubble Tea", "FT4FinalItem_Tea.png", {}, {}, 1001, from(2)},
    {502, "Bao Bing", "FT4FinalItem_Mango.png", {}, {}, 1002, from(5)},
    {503, "Soup", "FT4FinalItem_Soup.png", {}, {}, 1003, from(11)},
    {504, "Chinese Momos", "FT4FinalItem_Momo.png", {}, {}, 1004, from(17)},
    {505, "Crispy Chicken", "FT4FinalItem_CrispyChicken.png", "FT4FinalItem_CrispyChicken_Burn.png", {51}, 1005, {23, 26, 28, 31}},
    {506, "Crabs", "FT4FinalItem_Crab.png", "FT4FinalItem_Crab_Burn.png", {56}, 1006, from(29)},
    {507, "Sausages", "FT4FinalItem_SausageGrill.png", "FT4FinalItem_SausageGrill_Burn.png", {53}, 1006, from(35)},
    {508, "Prawns", "FT4FinalItem_PrawnGrill.png", "FT4FinalItem_PrawnGrill_Burn.png", {54}, 1006, from(26)},
    {509, "Rice", "FT4FinalItem_Rice.png", "FT4FinalItem_Rice_Burn.png", {61}, 1007, from(20)},
    {510, "Potato Egg Nest", "FT4FinalItem_PotatoesNest.png", "FT4FinalItem_PotatoesNest_Burn.png", {58, 55}, 1006, {14, 16, 19, 22}},
    {511, "Sausage Omelette", "FT4FinalItem_SausageOmlette.png", "FT4FinalItem_SausageOmlette_Burn.png", {55, 53}, 1008, from(8)},
    {512, "Bread Omelette", "FT4FinalItem_BreadOmlet.png", "FT4FinalItem_BreadOmlet_Burn.png", {55, 57}, 1008, from(1)},
    {513, "Sichuan Spicy Chicken", "FT4FinalItem_Wing.png", "FT4FinalItem_Wing_Burn.png", {51, 52}, 1008, from(32)},
    {514, "Hakka Noodles", "FT4FinalItem_HakkaNoodles.png", "FT4FinalItem_HakkaNoodles_Burn.png", {59, 52}, 1007, from(41)},
    {515, "Fujian Red Wine Chicken", "FT4FinalItem_Fuijan.png", "FT4FinalItem_Fuijan_Burn.png", {59, 51}, 1007, from(45)},
    {516, "Green Onion Pancake", "FT4FinalItem_OnionPanCake.png", "FT4FinalItem_OnionPanCake_Burn.png", {519}, 1006, {50, 52, 54, 56}},
    {517, "Kung Pao Chicken", "FT4FinalItem_KungPaoChicken.png", "FT4FinalItem_KungPaoChicken_Burn.png", {518}, 1007, from(38)},
    {518, {}, "FT4FinalItem_ChoppedChicken.png", {}, {51}, 1009, from(38), 0},
    {519, {}, "FT4FinalItem_OnionPanCakeRaw.png", {}, {61}, 1009, {50, 52, 54, 56}, 0},
};
// The first opening level of a machine is that of the earliest dish it makes, so the two tables
// have to move together: 1006 opens at 14 with dish 510, and 1009 at 38 with the part 518. The
// later steps follow four levels apart, as in 14, 18, 22, 26. Entry 1010 has neither name, picture
// nor gain; truck4 names it as the storage place, and its lastMachine stops one short of it.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Tea Maker", "FT4UpgradeItem_TeaMachine.png", "32", {2, 6, 10, 14}, {"FT4UpgradeItem_TeaMachineGlass.png"}},
    {1002, "Bao Bing Maker", "FT4UpgradeItem_IceMachine.png", "32", {5, 9, 13, 17}, {"FT4UpgradeItem_IceMachineDish.png"}},
    {1003, "Soup Maker", "FT4UpgradeItem_SoupMachine.png", "3", {11, 15, 19, 23}},
    {1004, "Momo Steamer", "FT4UpgradeItem_MomoMachine.png", "3", {17, 21, 25, 29}},
    {1005, "Deep Fryer", "FT4UpgradeItem_Kadai.png", "32", {23, 27, 31, 35}},
    {1006, "Fire Oven", "FT4UpgradeItem_Tandoor.png", "32", {14, 18, 22, 26}},
    {1007, "Cooker", "FT4UpgradeItem_Cooker.png", "32", {20, 24, 28, 32}},
    {1008, "Frying Pan", "FT4UpgradeItem_Pan_1.png", "32", {1, 5, 9, 13}},
    {1009, "Wooden Board", "FT4UpgradeItem_Chopper.png", "32", {38, 42, 46, 50}},
    {1010, {}, {}, {}, {10, 14, 18, 22}},
};
// Three rows make a level, and nothing but their position says which, so a row added or dropped
// shifts all later levels: part 1 of level 29 has index (29 - 1) * 3 = 84. Order numbers are dish
// ids less 500, and a plus joins dishes wanted together, so 12+5 is 512 with 505. The first row of
// a level that opens a dish spells out its orders and begins with that dish: level 14 starts with
// 10, for 510. Besides these, only 10.3 and 60.3 are written out. Coins need not rise within a
// level: level 9 goes 97, 120, 117.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "12 12 12"}, {44, 33, "12 12 12 12"}, {55, 42, "12 12 12 12 12"},  // 1
    {30, 25, "1 12 1"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 25}, {44, 33}, {55, 42},  // 4
    {33, 25, "2 1 2"}, {47, 32}, {61, 40},  // 5
    {36, 23}, {46, 31}, {62, 38},  // 6
    {39, 23}, {50, 31}, {64, 39},  // 7
    {81, 45, "11 12 11 2 12 1"}, {103, 62}, {103, 62},  // 8
    {97, 48}, {120, 61}, {117, 61},  // 9
    {112, 53}, {146, 68}, {183, 75, "12 2 1 2 1 2 12+1 11 12 11 12"},  // 10
    {112, 55, "3 11 12 11 12 11 3 1"}, {183, 80}, {183, 80},  // 11
    {167, 61}, {189, 73}, {247, 81},  // 12
    {160, 57}, {200, 86}, {227, 81},  // 13
    {183, 68, "10 2 11 3 11 12 1+2 12 3 2 10"}, {223, 75}, {260, 89},  // 14
    {204, 71}, {275, 93}, {254, 95},  // 15
    {216, 68}, {248, 100}, {318, 102},  // 16
    {238, 72, "4 10 11 3+12 1 2 1 4 1 11+12 3 12"}, {285, 99}, {300, 98},  // 17
    {247, 79}, {309, 108}, {343, 116},  // 18
    {271, 89}, {299, 122}, {335, 110},  // 19
    {248, 105, "9 10 9+10 4 11 12 9 2+9 10 11 2 4 9 2"}, {352, 113}, {371, 133},  // 20
    {284, 88}, {365, 129}, {426, 138},  // 21
    {291, 104}, {361, 122}, {417, 128},  // 22
    {309, 102, "5 2 3+12 2 11 4 12 4 12 4 11 5+3 11 5+4 3"}, {429, 132}, {451, 145},  // 23
    {364, 96}, {459, 110}, {460, 127},  // 24
    {349, 111}, {469, 140}, {524, 142},  // 25
    {352, 99, "8 11 9 2 1+9 10+12 1+12 2+5 1 10 11 1 8 12 3 8"}, {448, 138}, {458, 149},  // 26
    {386, 113}, {521, 139}, {537, 155},  // 27
    {422, 89}, {533, 121}, {552, 124},  // 28
    {420, 112, "6 9 12+5 3+6 11 9 3 10 2 5+10 4 2 1+11 8 4+6 8 9+10 2"},  // 29.1
    {498, 140},  // 29.2
    {541, 146},  // 29.3
    {441, 108}, {573, 144}, {593, 166},  // 30
    {411, 109}, {560, 146}, {565, 149},  // 31
    {469, 114, "13 6 13+3 9 12+3 4 12+3 6 5+4 4 3 6+4 4+12 11 1 4 3+10 2 8"},  // 32.1
    {589, 139},  // 32.2
    {678, 159},  // 32.3
    {499, 99}, {608, 130}, {654, 138},  // 33
    {530, 124}, {611, 147}, {700, 166},  // 34
    {509, 121, "7 2 4+11 3 13 1 4+10 1+2 7+11 12 7 2 3 10+2 9+10 6 2+12 13 1+11 11"},  // 35.1
    {582, 153},  // 35.2
    {577, 164},  // 35.3
    {491, 100}, {684, 132}, {746, 147},  // 36
    {546, 125}, {670, 161}, {701, 169},  // 37
    {510, 145, "17 11+1 17+12 11+8 12 2+12 17 4+12 13+17 12 13 5+13 3 5 6 11 8 2+6 8+3 10+12"},  // 38.1
    {602, 188},  // 38.2
    {669, 200},  // 38.3
    {589, 130}, {668, 192}, {744, 188},  // 39
    {562, 134}, {698, 175}, {805, 177},  // 40
    {544, 144, "14 9 14+6 17 4+14 13 2 7 9+11 8 11+14 9+7 12 2+3 17+4 1+13 7+12 14+1 13 11+12 7"},  // 41.1
    {687, 203},  // 41.2
    {776, 231},  // 41.3
    {644, 136}, {720, 174}, {791, 196},  // 42
    {541, 178}, {773, 209}, {807, 232},  // 43
    {630, 174}, {826, 210}, {843, 224},  // 44
    {669, 135, "15 4+8 2 12+10 5 11 7+14 5+1 2+4 8+5 12 15+2 6+17 10 17+15 9+5 12+5 13 6 15 9+12 17+4 7"},  // 45.1
    {857, 172},  // 45.2
    {883, 211},  // 45.3
    {618, 162}, {740, 209}, {808, 237},  // 46
    {599, 180}, {774, 232}, {823, 242},  // 47
    {715, 180}, {930, 215}, {923, 245},  // 48
    {737, 179}, {922, 238}, {1047, 239},  // 49
    {712, 181, "16 14+5 4+11 8 3 6 10+3 6 13+10 17+12 12+10 10 16 13+5 10+3 2 3+4 16+11 3+15 13 10 13+16 12+9 14+10 6 13"},  // 50.1
    {803, 255},  // 50.2
    {881, 276},  // 50.3
    {665, 201}, {923, 257}, {1084, 253},  // 51
    {720, 213}, {974, 246}, {1007, 300},  // 52
    {810, 162}, {1020, 215}, {1067, 239},  // 53
    {829, 209}, {1002, 263}, {1092, 305},  // 54
    {862, 213}, {1099, 271}, {1191, 274},  // 55
    {871, 170}, {1093, 230}, {1222, 234},  // 56
    {920, 222}, {1160, 298}, {1240, 284},  // 57
    {874, 236}, {1102, 304}, {1216, 304},  // 58
    {960, 186}, {1200, 249}, {1280, 249},  // 59
    {960, 190},  // 60.1
    {1200, 228},  // 60.2
    {1320, 273, "1 2 6 15+16 17+15 15 7+3 16+6 7 17 16+1 15 4+17 12 16+15 17+15 14 15+16 17 15+16 16+17 12+16 14+16 16 11 15+17 16 3 7+16 12+5 10 16 17+12 9+13 6 15+16 5 8 14+16 17+7 9+16 16+15 3"},  // 60.3
};
// The first two numbers are a span of levels, the third is a dish id. The spans 33 to 42 and 43 to
// 60 meet without overlapping, and levels below 33 have no favourite. A span may begin before its
// dish opens: 515 opens at 45 and 516 at 50, yet both are listed from 43, so being listed here
// doesn't mean that a dish can be cooked yet.
constexpr Favourite favourites[]{{33, 42, 513, 4}, {33, 42, 512, 3}, {43, 60, 517, 5}, {43, 60, 515, 4}, {43, 60, 516, 5}, {43, 60, 514, 2}};
// Dish 501 has no entry, since its drawing stands apart in the drawing field of truck4. The parts
// 518 and 519 have none either. The id makes the link, not the file name, whose spelling may
// differ from the dish's, so a name must be kept exactly as the picture file has it.
constexpr Drawing drawings[]{
    {502, "FT4BookHintImg_mango.png"},
    {503, "FT4BookHintImg_Soup.png"},
    {504, "FT4BookHintImg_Momos.png"},
    {505, "FT4BookHintImg_FriedChicken.png"},
    {506, "FT4BookHintImg_Crab.png"},
    {507, "FT4BookHintImg_Sausage.png"},
    {508, "FT4BookHintImg_Prank.png"},
    {509, "FT4BookHintImg_Rice.png"},
    {510, "FT4BookHintImg_Potatonest.png"},
    {511, "FT4BookHintImg_SausageOmlet.png"},
    {512, "FT4BookHintImg_breadomlet.png"},
    {513, "FT4BookHintImg_Wing.png"},
    {514, "FT4BookHintImg_Hakkanoodles.png"},
    {515, "FT4BookHintImg_Fuijan.png"},
    {516, "T4Hint_PA4R_OnionPanCake.png"},
    {517, "T4Hint_PA4R_KungPaoChicken.png"},
};
// The cards follow the level at which a dish opens, not its id: 512 at 1, 501 at 2, 502 at 5, 511
// at 8, and so on to 516 at 50. If an opening level in dishes changes, the card may have to move
// too. The parts 518 and 519 get no card.
constexpr int dishCards[]{512, 501, 502, 511, 503, 510, 504, 509, 505, 508, 506, 513, 507, 517, 514, 515, 516};
// The same order by first opening level: 1008 at 1, 1001 at 2, 1002 at 5, then on to 1009 at 38.
// The storage place 1010 is left out.
constexpr int machineCards[]{1008, 1001, 1002, 1003, 1006, 1004, 1007, 1005, 1009};
// clang-format on
}  // namespace

// Ties the tables above together by id. lastDish is 517, which keeps the parts 518 and 519 outside
// the range of real dishes, and lastMachine 1009 does the same for storage place 1010. The keys
// string has 60 characters, as many as there are levels, so both must change together. What is
// given, dish 512 and its maker 1008, is just what the first level asks for, as its orders are
// nothing but 12. The first two signs have positions of their own; the other five stand where
// truck 5 has them.
const CompleteTruck truck4({
    .number = 4,
    .name = "Chinese",
    .levels = 60,
    .lastDish = 517,
    .lastMachine = 1009,
    .storagePlace = 1010,
    .unknownPicture = "P3StorageItem_1.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "000001121212121121212121221212122100000022112111210110010000",
    .drawing = "FT4BookHintImg_Tea.png",
    .drawings = drawings,
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 3.4f, .FileNumber = 2},
    .signs = {{227, 245}, {233, 214}, {68, 184}, {184, 183}, {323, 193}, {90, 180}, {260, 180}},
    .story = {"Chinese Truck",
              {233, 247},
              "Excited To Cook Chinese Recipes? Then Here We Are To Give You Famous Chinese Recipes To Cook "
              "In Your Own Food Truck. Customer's Going To Love These Chinese Dishes."},
    .favourites = favourites,
    .customs = {.lockedBeyond = 2,
                .storageGrowsTo = 2,
                .given = {512, 1008},
                .dishReady = false,
                .machineReady = false,
                .listsAll = true,
                .promisesLess = true},
});

}  // namespace game
