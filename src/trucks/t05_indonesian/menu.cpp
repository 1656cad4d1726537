// Truck 5, Indonesian: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P5StorageItem_1.png"},
    {52, "P5StorageItem_2.png"},
    {53, "P5StorageItem_3.png"},
    {54, "P5StorageItem_4.png"},
    {55, "P5StorageItem_5.png"},
    {56, "P5StorageItem_6.png"},
    {57, "P5StorageItem_7.png"},
    {58, "P5StorageItem_8.png"},
    {59, "P5StorageItem_9.png"},
    {60, "P5StorageItem_10.png"},
    {61, "P5StorageItem_11.png"},
    {62, "P5StorageItem_12.png"},
    {63, "P5StorageItem_13.png"},
};
// Two recipes build on finished dishes: 516 needs the rice 504 and an egg, and 517 needs 504 with
// 503. These open at 2 and 7, long before 517 at 49 and 516 at 52. The maker must agree with the
// stations in indonesian.cpp, which list their dishes by id: 1003 has 511, 512, 513 and 516 in
// both. Dishes 501 and 502 have an empty recipe, as a tap is enough for them. Picture numbers
// follow the ids only up to 515; 516 uses number 17 and 517 number 18.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Seledang Mayang", "FT5_FinalReciepe_1.png", {}, {}, 1006, from(1)},
    {502, "Bakso Ayam", "FT5_FinalReciepe_2.png", "FT5_FinalReciepe_2_Burn.png", {}, 1004, {4, 8, 11, 14}},
    {503, "Bebek Betutu", "FT5_FinalReciepe_3.png", "FT5_FinalReciepe_3_Burn.png", {58}, 1001, {7, 10, 14, 17}},
    {504, "Rice", "FT5_FinalReciepe_4.png", "FT5_FinalReciepe_4_Burn.png", {63}, 1005, from(2)},
    {505, "Bakpao", "FT5_FinalReciepe_5.png", "FT5_FinalReciepe_5_Burn.png", {56}, 1008, {10, 14, 17, 20}},
    {506, "Ayam Goreng", "FT5_FinalReciepe_6.png", "FT5_FinalReciepe_6_Burn.png", {58}, 1007, {19, 23, 27, 30}},
    {507, "Perkedel", "FT5_FinalReciepe_7.png", "FT5_FinalReciepe_7_Burn.png", {62}, 1007, {22, 26, 28, 32}},
    {508, "Pempek", "FT5_FinalReciepe_8.png", "FT5_FinalReciepe_8_Burn.png", {52}, 1007, {25, 28, 32, 36}},
    {509, "Ikan Bakar", "FT5_FinalReciepe_9.png", "FT5_FinalReciepe_9_Burn.png", {60}, 1001, {13, 15, 18, 21}},
    {510, "Pepes Ikan", "FT5_FinalReciepe_10.png", "FT5_FinalReciepe_10_Burn.png", {60}, 1008, {29, 33, 37, 40}},
    {511, "Egg Martabak", "FT5_FinalReciepe_11.png", "FT5_FinalReciepe_11_Burn.png", {59, 51}, 1003, {33, 37, 40, 45}},
    {512, "Balado Terong", "FT5_FinalReciepe_12.png", "FT5_FinalReciepe_12_Burn.png", {51, 55}, 1003, {16, 20, 24, 28}},
    {513, "Martabak Manis", "FT5_FinalReciepe_13.png", "FT5_FinalReciepe_13_Burn.png", {54, 57}, 1003, {41, 44, 48, 52}},
    {514, "Mie Ayam", "FT5_FinalReciepe_14.png", "FT5_FinalReciepe_14_Burn.png", {53, 58}, 1005, from(45)},
    {515, "Mie Goreng", "FT5_FinalReciepe_15.png", "FT5_FinalReciepe_15_Burn.png", {53, 59}, 1005, {37, 42, 45, 50}},
    {516, "Nasi Goreng", "FT5_FinalReciepe_17.png", "FT5_FinalReciepe_17_Burn.png", {504, 59}, 1003, {52, 54, 56, 58}},
    {517, "Bebek Goreng", "FT5_FinalReciepe_18.png", "FT5_FinalReciepe_18_Burn.png", {504, 503}, 1002, {49, 52, 56, 59}},
};
// The opening levels are those of the four machine levels in turn, and the stations count by the
// latter. The juice machine has its second glass at machine level 3, so that can come at game
// level 8 at the earliest; for the karahi it is 9. Storage needs only its second level for another
// plate, hence game level 14. The first number matches the earliest dish of the machine, as 1003
// and dish 512 do at 16, so move both together.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Grill", "FT5_Upgrade_Grill_2.png", "32", {7, 11, 15, 19}, {"FT5_Upgrade_Grill_1.png", 1, 2, true}},
    {1002, "Preparing Sage", "FT5_Upgrade_MixupPlace.png", "32", {49, 52, 54, 56}},
    {1003, "Frying Pan", "FT5_Upgrade_Pan_2.png", "32", {16, 20, 24, 28}, {"FT5_Upgrade_Pan_1.png", 1, 2, true}},
    {1004, "Container", "FT5_Upgrade_Soup.png", "3", {4, 8, 12, 16}},
    {1005, "Karahi", "FT5_Upgrade_DeepPan.png", "32", {2, 4, 9, 13}},
    {1006, "Juice Machine", "FT5_Upgrade_Juicer_2.png", "32", {1, 3, 8, 12}, {"FT5_Upgrade_Juicer_1.png", 1, 2, true}},
    {1007, "Deep Fryer", "FT5_Upgrade_Fryer.png", "32", {19, 23, 27, 31}},
    {1008, "Cooker", "FT5_Upgrade_Cooker.png", "32", {10, 14, 18, 22}},
    {1009, "Storage", {}, {}, {10, 14, 18, 22}},
};
// Three rows to a level, found by position alone: part 2 of level 30 has index (30 - 1) * 3 + 1 =
// 88. A number in the orders is a dish id less 500, so 5+3 asks for 505 and 503 together. Where a
// dish opens, the first row of the level has its orders written out and leads with that dish, as
// level 13 does with 9, for 509. If a dish is moved to another level, its written row has to move
// with it. The other written rows are 10.3, 30.2 and 60.3.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "1 1 1"}, {44, 33, "1 1 1 1"}, {55, 42, "1 1 1 1 1"},  // 1
    {30, 25, "4 1 4"}, {40, 33}, {50, 42},  // 2
    {30, 24}, {40, 31}, {50, 40},  // 3
    {33, 24, "2 4 2"}, {44, 30}, {55, 39},  // 4
    {36, 23}, {47, 31}, {61, 39},  // 5
    {39, 22}, {46, 31}, {56, 40},  // 6
    {36, 24, "3 2 4"}, {50, 31}, {58, 41},  // 7
    {78, 45}, {100, 60}, {103, 59},  // 8
    {91, 52}, {117, 67}, {114, 68},  // 9
    {112, 59, "5 4 1 2 4 5 3 2"}, {128, 78}, {162, 86, "4 5+3 3 5 3 4 1 5 1 5 4"},  // 10
    {118, 58}, {177, 84}, {171, 83},  // 11
    {164, 57}, {198, 69}, {220, 87},  // 12
    {148, 60, "9 2 4 2+1 4 9 5 1 9"}, {209, 88}, {224, 84},  // 13
    {198, 66}, {226, 76}, {260, 88},  // 14
    {189, 76}, {260, 93}, {266, 94},  // 15
    {213, 68, "12 3 5 3+4 4 1 9 2 1 4 2"}, {281, 89}, {303, 106},  // 16
    {229, 74}, {303, 96}, {288, 100},  // 17
    {259, 74}, {327, 101}, {343, 113},  // 18
    {268, 87, "6 3 4 2 4 12 9 3 4 9 1 3+9 6+3 3"}, {308, 116}, {317, 114},  // 19
    {281, 87}, {337, 110}, {362, 125},  // 20
    {287, 86}, {383, 123}, {417, 132},  // 21
    {300, 99, "7 1 6 12+2 1 7+2 4 9 1 6 5+2 1 4 1 9"}, {349, 124}, {372, 140},  // 22
    {339, 91}, {435, 125}, {436, 139},  // 23
    {349, 93}, {417, 109}, {433, 126},  // 24
    {310, 115, "8 12 1+6 8+7 12 8 12 5 8+1 12 2 8 7 6 12 2+3"}, {481, 131}, {491, 144},  // 25
    {337, 108}, {442, 141}, {479, 148},  // 26
    {368, 111}, {503, 137}, {528, 146},  // 27
    {392, 92}, {500, 117}, {555, 123},  // 28
    {432, 110, "10 3 5 4 7+6 10 2+4 8 10 9 3+4 9+2 5+8 6+5 2 3 1 3"},  // 29.1
    {552, 140},  // 29.2
    {547, 150},  // 29.3
    {447, 109},  // 30.1
    {564, 141, "12 5 10 1 5 7+6 9 2+7 5+12 6 5 1+9 9+12 2 5 3 5+7 12 5 12 1 10+6 9"},  // 30.2
    {629, 161},  // 30.3
    {423, 106}, {581, 142}, {580, 149},  // 31
    {499, 113}, {547, 138}, {636, 156},  // 32
    {478, 98, "11 5 9+4 11 1 10 4 5 2+7 12+6 3 8 3+10 12 4+6 9 12+9 7 8+2"},  // 33.1
    {539, 126},  // 33.2
    {684, 136},  // 33.3
    {452, 121}, {605, 146}, {682, 164},  // 34
    {518, 121}, {594, 153}, {691, 164},  // 35
    {464, 100}, {663, 132}, {746, 147},  // 36
    {540, 125, "15 3 4 1+10 2 7+15 5+11 7+11 4+6 15+11 8 4+7 1 6 3 4 6+2 9+7 7+1 12"},  // 37.1
    {700, 161},  // 37.2
    {647, 169},  // 37.3
    {492, 125}, {677, 158}, {717, 175},  // 38
    {520, 113}, {746, 141}, {723, 150},  // 39
    {604, 113}, {707, 141}, {739, 156},  // 40
    {580, 134, "13 8 10+4 9 15 10+13 4+1 9 5+8 3+10 15+9 4 11+8 4 8 12 13+9 7+13 4+7 12+1 11"},  // 41.1
    {699, 173},  // 41.2
    {764, 191},  // 41.3
    {572, 119}, {681, 147}, {800, 162},  // 42
    {559, 142}, {722, 185}, {762, 200},  // 43
    {597, 150}, {838, 186}, {894, 200},  // 44
    {648, 125, "14 12 15+14 4+9 14+10 13 2+4 8+3 11+5 6 4 7+15 12+1 10 11+9 9+7 8 7 15+3 13 3+12 2+11 15"},  // 45.1
    {728, 162},  // 45.2
    {853, 177},  // 45.3
    {609, 150}, {803, 194}, {961, 213},  // 46
    {563, 162}, {735, 202}, {820, 221},  // 47
    {649, 162}, {789, 203}, {899, 221},  // 48
    {677, 219, "17 15+14 4+17 10 5+4 2+11 14 7+14 13+8 1+14 14+17 17+14 14+17 12+11 17 4 8+12 4 9+1 17 2 13 4+7 13 14 7"},  // 49.1
    {832, 263},  // 49.2
    {939, 300},  // 49.3
    {619, 241}, {755, 271}, {851, 308},  // 50
    {785, 171}, {917, 286}, {940, 337},  // 51
    {780, 193, "16 12+15 1+5 11+16 10+5 11+6 10 9+2 1+11 12+10 4 7 1 2 14+8 13 16+8 4+9 12 7+13 13 14 8 7+9 8 17+5 11+16"},  // 52.1
    {935, 278},  // 52.2
    {953, 342},  // 52.3
    {750, 183}, {933, 258}, {1043, 254},  // 53
    {778, 249}, {891, 311}, {1056, 322},  // 54
    {826, 227}, {1042, 288}, {1074, 335},  // 55
    {808, 178}, {1066, 220}, {1114, 265},  // 56
    {863, 256}, {1127, 288}, {1183, 322},  // 57
    {817, 258}, {1078, 282}, {1156, 342},  // 58
    {939, 206}, {1176, 254}, {1235, 289},  // 59
    {960, 177},  // 60.1
    {1200, 264},  // 60.2
    {1320, 286, "15 17+6 6+15 15+16 7 16 15+14 9 16 17 16 7 5+10 8 1 15+6 7+13 17+5 9+17 17+16 13+2 17+16 16+13 12 16 9+5 17+5 15 16 12+5 16 15+14 16 15+17 11 17+15 16+2 17+12 1 11 16+6 15 16+12"},  // 60.3
};
// Level span, dish id and a number. The spans 37 to 44, 45 to 51 and 52 to 60 follow one another
// without a gap, and each begins at a level that opens one of its dishes: 515 at 37, 514 at 45,
// 516 at 52. The dishes of a span are thus open from its first level on. 515 is in all three, with
// 3, 5 and 4, so a change to it has to be made in each.
constexpr Favourite favourites[]{{37, 44, 512, 3}, {37, 44, 515, 3}, {45, 51, 515, 5}, {45, 51, 514, 5}, {45, 51, 513, 3}, {52, 60, 517, 5}, {52, 60, 516, 5}, {52, 60, 515, 4}};
// Level, part of the level and the dish to keep out of it. Level 7 needs no entry for part 1,
// since its written orders, 3 2 4, don't contain 501 anyway. Level 47 has no written orders in any
// part, so 512 is listed for all three.
constexpr LeftOut leftOut[]{{7, 2, 501}, {7, 3, 501}, {47, 1, 512}, {47, 2, 512}, {47, 3, 512}};
// Starts at 502, because the drawing of 501 is the separate drawing field of truck5. The numbers
// skip 16 just as the dish pictures do, so 516 takes 17 and 517 takes 18.
constexpr Drawing drawings[]{
    {502, "FT5BookHintImg_2.png"},
    {503, "FT5BookHintImg_3.png"},
    {504, "FT5BookHintImg_4.png"},
    {505, "FT5BookHintImg_5.png"},
    {506, "FT5BookHintImg_6.png"},
    {507, "FT5BookHintImg_7.png"},
    {508, "FT5BookHintImg_8.png"},
    {509, "FT5BookHintImg_9.png"},
    {510, "FT5BookHintImg_10.png"},
    {511, "FT5BookHintImg_11.png"},
    {512, "FT5BookHintImg_12.png"},
    {513, "FT5BookHintImg_13.png"},
    {514, "FT5BookHintImg_14.png"},
    {515, "FT5BookHintImg_15.png"},
    {516, "FT5BookHintImg_17.png"},
    {517, "FT5BookHintImg_18.png"},
};
// Sorted by the level that opens the dish: 501 at 1, 504 at 2, 502 at 4, and at the end 517 at 49
// before 516 at 52. The ids run differently, so a new or moved dish must be put in by its level.
constexpr int dishCards[]{501, 504, 502, 503, 505, 509, 512, 506, 507, 508, 510, 511, 515, 513, 514, 517, 516};
// By first opening level as well, from 1006 at 1 to 1002 at 49. The storage, 1009, has a name in
// the machines table but gets no card.
constexpr int machineCards[]{1006, 1005, 1004, 1001, 1008, 1003, 1007, 1002};
// clang-format on
}  // namespace

// Storage is the last machine here, so lastMachine and storagePlace are both 1009, whereas truck 4
// keeps its storage one id beyond the last machine. Only machine 1006 is given: the first level
// orders nothing but 501, which that machine makes without ingredients. The keys string has one
// character for each of the 60 levels and has to keep that length. Unlike truck 4, this truck also
// hands over a leftOut table.
const CompleteTruck truck5({
    .number = 5,
    .name = "Indonesian",
    .levels = 60,
    .lastDish = 517,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .unknownPicture = "P3StorageItem_1.png",
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "000012121212121121212121221222111100000021112111120110210000",
    .drawing = "FT5BookHintImg_1.png",
    .drawings = drawings,
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 3.6f, .FileNumber = 2},
    .signs = {{225, 248}, {231, 214}, {68, 184}, {184, 183}, {323, 193}, {90, 180}, {260, 180}},
    .story = {"Indonesian Truck",
              {233, 247},
              "Indonesian Cuisines Has Typical And Unique Taste! So Let's Cook The Most Famous Dishes From "
              "Indonesian Culture And Make Our Customers' Craving Crazy."},
    .favourites = favourites,
    .leftOut = leftOut,
    .customs = {.lockedBeyond = 0,
                .storageGrowsTo = 2,
                .given = {1006},
                .machineReady = false,
                .listsAll = true,
                .promisesLess = true},
});

}  // namespace game
