// Truck 2, Egg: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {15001, "PA2FridgeItem1.png"},
    {15002, "PA2FridgeItem2.png"},
    {15003, "PA2FridgeItem3.png"},
    {15004, "PA2FridgeItem4.png"},
    {15005, "PA2FridgeItem5.png"},
    {15006, "PA2FridgeItem6.png"},
    {15007, "PA2FridgeItem7.png"},
    {15008, "PA2FridgeItem8.png"},
    {15009, "PA2FridgeItem9.png"},
    {15010, "PA2StorageItem1.png"},
    {15011, "PA2StorageItem2.png"},
    {15012, "PA2StorageItem3.png"},
    {15013, "PA2StorageItem4.png"},
    {15014, "PA2StorageItem5.png"},
    {15015, "PA2StorageItem6.png"},
    {15016, "PA2StorageItem7.png"},
    {15017, "PA2StorageItem8.png"},
    {15018, "PA2StorageItem9.png"},
};
// A last level of 0 marks a dish that is not ordered: 50009, 50011, 50013, 50014, 50016 and 50018
// appear in none of the written orders below. A recipe may name such a dish beside a raw, as 50021
// does with raw 15015 and dish 50014. The first number under opens is the level where the dish
// comes in. For 50015 that is 290, far beyond the 60 levels of this truck, so no row and no card
// names it. The ids run from 50001 to 50021 without a gap, and the last one is repeated as
// lastDish.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {50001, "Choco Banana", "PA2R_BANANA_CHOCO.png", {}, {15002, 15004}, 10004, {35, 38, 41, 46}},
    {50002, "Choco Strawberry", "PA2R_STROBERRY_CHOCO.png", {}, {15009, 15004}, 10004, {38, 41, 48, 51}},
    {50003, "Boil Eggs", "PA2R_BOIL_EGG.png", "PA2R_BOIL_EGG_BURN.png", {15005}, 10005, {2, 6, 10, 15}},
    {50004, "Cold Coffee", "PA2R_COFFEE.png", {}, {15012, 15006}, 10001, from(1)},
    {50005, "Tomato Soup", "PA2R_TOMATO_SOUP.png", "PA2R_TOMATO_SOUP_BURN.png", {15008}, 10005, {20, 23, 27, 30}},
    {50006, "Veg Salad", "PA2R_VEG_SALAD.png", {}, {15008}, 10006, {4, 7, 11, 16}},
    {50007, "Honey Bread", "PA2R_BREAD_HONEY.png", {}, {15010, 15013}, 10010, {11, 14, 18, 22}},
    {50008, "Spring Frittata", "PA2R_SPANISH_OMLETTE.png", "PA2R_SPANISH_OMLETTE_BURN.png", {15008, 15005}, 10002, {45, 49, 54, 58}},
    {50009, {}, "PA2R_FRENCH_OMETTE_BOWL.png", {}, {15005, 15008}, 10004, from(23), 0},
    {50010, "French Omelet", "PA2R_FRENCH_OMETTE.png", "PA2R_FRENCH_OMETTE_BURN.png", {15008, 15005}, 10007, from(23)},
    {50011, {}, "PA2R_BANANA_CAKE.png", {}, {15018, 15002, 15005}, 10007, {6, 9, 14, 18}, 0},
    {50012, "Banana Pancake", "PA2R_BANANA_PAN_CAKE.png", "PA2R_BANANA_PAN_CAKE_BURN.png", {15018, 15002}, 10007, {6, 9, 14, 18}},
    {50013, {}, "PA2R_OMLET.png", "PA2R_OMLET_BURN.png", {15005}, 10007, {29, 31, 33, 36}, 0},
    {50014, "Pasta Soup", "PA2R_SOUP.png", "PA2R_SOUP_BURN.png", {}, 10008, {32, 35, 38, 45}, 0},
    {50015, "Egg Curry", "PA2R_GRAVY_EGG.png", "PA2R_GRAVY_EGG_BURN.png", {50013, 15008}, 10007, {290, 310, 330, 370}},
    {50016, "Noodles", "PA2R_PASTA_BOIL.png", "PA2R_PASTA_BOIL_BURN.png", {15015}, 10005, {26, 29, 31, 34}, 0},
    {50017, "Noodles", "PA2R_PASTA.png", "PA2R_PASTA_BURN2.png", {15015, 15008}, 10005, {26, 29, 31, 34}},
    {50018, {}, "PA2R_ROTI.png", "PA2R_ROTI_BURN.png", {15018}, 10003, {14, 17, 20, 25}, 0},
    {50019, "Quillo", "PA2R_ROTI_SALAD.png", {}, {15018}, 10003, {14, 17, 20, 25}},
    {50020, "Omelet Sandwich", "PA2R_SANDWICH_WITH_OMLETTE.png", {}, {15005, 15010}, 10010, {41, 43, 50, 52}},
    {50021, "Noodle Soup", "PA2R_PASTA_SOUP.png", {}, {15015, 50014}, 10008, {32, 35, 38, 40}},
};
// A machine has to open no later than the first dish ordered from it. The first numbers here keep
// to that exactly: 10005 opens at 2 with Boil Eggs, 10007 at 6 with Banana Pancake, 10004 at 35
// with Choco Banana. Moving one of these dishes to an earlier level means moving its machine as
// well. 10009 makes no dish, so it has neither picture nor gain, and truck2 names it again as
// storagePlace.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {10001, "Juicer", "PA2M_Juicer1_Upgrade.png", "23", {1, 5, 8, 12}, {"PA2M_Juicer_Upgrade.png", 0, 0}},
    {10002, "Oven", "PA2M_Oven_Upgrade.png", "23", {45, 48, 51, 53}},
    {10003, "Roti Maker", "PA2M_RotiMaker_Upgrade.png", "3", {14, 18, 20, 24}},
    {10004, "Mixer", "PA2M_ChocoMixerBowl_Upgrade.png", "32", {35, 39, 44, 49}},
    {10005, "Boiling Bowl", "PA2M_BoilingStove_Upgrade.png", "23", {2, 8, 15, 20}},
    {10006, "Chopping Board", "PA2M_Chopper_Upgrade.png", "3", {4, 10, 15, 25}},
    {10007, "Frying Pan", "PA2M_CookingPan_Upgrade.png", "23", {6, 11, 20, 30}},
    {10008, "Soup Bowl", "PA2M_SoupBowl_Upgrade.png", "3", {32, 40, 45, 50}},
    {10009, "Storage Place", {}, {}, {10, 25, 30, 35}},
    {10010, "Mixup Place", "PA2M_MixupPlace_Upgrade.png", "32", {11, 15, 20, 30}},
};
// Each level takes three rows in a row, so the position alone says which level a row belongs to:
// level 10, part 2 is index (10 - 1) * 3 + 1 = 28. Adding or dropping a single row would shift all
// later levels. Orders give dish ids less dishBase, so 4 is 50004, and a plus joins two dishes in
// one order. Level 1 shows the scale: 3, 4 and 5 orders of 50004 bring 33, 44 and 55 coins, 11
// each. Rows without a string leave the orders empty. Coins and seconds do not always rise from
// part to part: level 8 goes 118, then 109.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "4 4 4"}, {44, 33, "4 4 4 4"}, {55, 42, "4 4 4 4 4"},  // 1
    {30, 25, "3 4 3"}, {40, 33, "4 3 4 3"}, {50, 42, "4 3 4 3 4"},  // 2
    {30, 25}, {40, 33, "4 3 4 3"}, {50, 42},  // 3
    {33, 25}, {44, 33}, {55, 42},  // 4
    {36, 24, "3 4 3"}, {50, 31}, {64, 39, "4 3 4 3 4"},  // 5
    {33, 24}, {43, 32}, {56, 40},  // 6
    {39, 24}, {47, 32}, {58, 41},  // 7
    {78, 48}, {118, 61}, {109, 62},  // 8
    {97, 52}, {114, 70}, {117, 70},  // 9
    {115, 62, "12 3 12 4 6 12 3 12"}, {143, 77, "12 3 6 12 4 3 12 6 12 6"}, {177, 83, "3 4 6 12 4 12 6 3 6 4+6 6"},  // 10
    {121, 59}, {177, 85}, {183, 83},  // 11
    {155, 61}, {180, 75}, {217, 90},  // 12
    {145, 69}, {218, 92}, {224, 92},  // 13
    {192, 74, "19 3 19 3 4 6 4 3 6 12 19+4"}, {208, 92}, {236, 103},  // 14
    {198, 78}, {269, 99}, {263, 100},  // 15
    {207, 75}, {260, 103}, {303, 116},  // 16
    {244, 78}, {318, 103}, {309, 104},  // 17
    {238, 88}, {318, 112}, {355, 119},  // 18
    {283, 101}, {362, 123}, {344, 126},  // 19
    {272, 89}, {361, 106}, {380, 120},  // 20
    {266, 82}, {383, 114}, {420, 127},  // 21
    {306, 95}, {385, 113}, {411, 128},  // 22
    {303, 93, "10 19+5 3 4 12+3 5 12 10 7 6 4 5 3 4+5 6"}, {420, 128}, {442, 136},  // 23
    {370, 91}, {438, 108}, {457, 120},  // 24
    {361, 99}, {466, 131}, {482, 141},  // 25
    {349, 99}, {427, 126}, {482, 137},  // 26
    {368, 106}, {488, 135}, {504, 144},  // 27
    {386, 92}, {512, 123}, {531, 124},  // 28
    {423, 116}, {570, 141}, {598, 153},  // 29
    {432, 110, "17 5+17 4+12 6+10 12 19+17 17 10 12+17 7 10 7 12 3 10 5 4 12+7"},  // 30.1
    {555, 138, "5 10 5 10+6 3 19 17+19 12 4 3 6 12 3 17 4+19 3+7 4 12 5+10 17 5 17+19 6+4"},  // 30.2
    {629, 156, "6 5 3 6 5 17 6 10 4 12 17 19+7 5+3 19+17 7 10+12 6 4+12 19 17+10 12 17 7+4 6 5+19 7"},  // 30.3
    {429, 106}, {587, 142}, {616, 149},  // 31
    {469, 137}, {601, 154}, {678, 180},  // 32
    {463, 132}, {620, 154}, {690, 150},  // 33
    {527, 145}, {617, 194}, {673, 228},  // 34
    {488, 170}, {576, 251}, {625, 254},  // 35
    {467, 168}, {675, 160}, {743, 174},  // 36
    {507, 204}, {718, 199}, {680, 257},  // 37
    {444, 185}, {557, 261}, {576, 309},  // 38
    {616, 137}, {668, 196}, {750, 213},  // 39
    {529, 155}, {734, 183}, {685, 229},  // 40
    {583, 148}, {696, 231}, {833, 219},  // 41
    {593, 139}, {672, 204}, {845, 207},  // 42
    {550, 172}, {722, 251}, {765, 254},  // 43
    {645, 201}, {766, 253}, {891, 233},  // 44
    {672, 139, "8 12 2+1 4+5 8+4 3+5 12+2 21 12 7 12+10 19 3+8 10 19+5 3+12 2 12 3+19 19+5 10 5+7 17+5"},  // 45.1
    {845, 202},  // 45.2
    {928, 204},  // 45.3
    {651, 195}, {824, 236}, {880, 266},  // 46
    {680, 204}, {846, 222}, {886, 285},  // 47
    {658, 202}, {879, 247}, {953, 269},  // 48
    {767, 214}, {907, 246}, {1011, 280},  // 49
    {712, 187}, {866, 247}, {974, 256},  // 50
    {776, 183}, {983, 242}, {1066, 266},  // 51
    {813, 195}, {1013, 247}, {1103, 272},  // 52
    {822, 161}, {1062, 212}, {1142, 211},  // 53
    {868, 213}, {1074, 257}, {1188, 281},  // 54
    {874, 211}, {1114, 249}, {1185, 264},  // 55
    {874, 165}, {1114, 213}, {1237, 241},  // 56
    {917, 212}, {1151, 274}, {1234, 296},  // 57
    {874, 226}, {1090, 284}, {1213, 298},  // 58
    {960, 178}, {1200, 236}, {1280, 249},  // 59
    {960, 174, "5 10+21 3+17 4+5 17 19 20 10 19 17 4+1 6+17 17 4 19+1 4+1 19 17 7 20+10 3+19 21+20 7+1 17 20 4+12 6+7 12+1 7+21 4+7 12+21"},  // 60.1
    {1200, 225, "20 21 12 17+10 20 6+12 10 6 20+10 6+2 10+7 20 21 12 21+10 17+12 20 10 17+10 21+20 3+21 4 10+8 20 21 20 3 20+3 1+4 7+20 21 20 7+20 12+4 20+10 21+17 3+7 10+4 21+20"},  // 60.2
    {1320, 251, "21+2 8+12 21 3+20 10+1 20 4 21 4 21+20 7 12+3 21+7 10+21 20+1 10 21+10 5 10+3 3+5 6+19 2+3 10+21 17 6 10 20 6+20 21 1+10 10 21 20 1 10+17 5+4 20+19 8 19 6 21+20 8+21 12+5"},  // 60.3
};
// The hint picture has to be listed by id because its name follows two patterns: some add _HINT to
// the dish picture's name, others put T2_NewHint_ in front of it. Five dishes have no entry:
// 50009, 50011, 50013, 50016 and 50018, all of them with a last level of 0. 50014 has that 0 too
// but does have a drawing, so the 0 alone does not tell whether an entry exists.
constexpr Drawing drawings[]{
    {50001, "PA2R_BANANA_CHOCO_HINT.png"},
    {50002, "PA2R_STROBERRY_CHOCO_HINT.png"},
    {50003, "PA2R_BOIL_EGG_HINT.png"},
    {50004, "PA2R_COFFEE_HINT.png"},
    {50005, "PA2R_TOMATO_SOUP_HINT.png"},
    {50006, "PA2R_VEG_SALAD_HINT.png"},
    {50007, "PA2R_BREAD_HONEY_HINT.png"},
    {50008, "T2_NewHint_PA2R_SPANISH_OMLETTE.png"},
    {50010, "T2_NewHint_PA2R_FRENCH_OMETTE.png"},
    {50012, "T2_NewHint_PA2R_BANANA_PAN_CAKE.png"},
    {50014, "PA2R_SOUP_HINT.png"},
    {50015, "PA2R_GRAVY_EGG_HINT.png"},
    {50017, "T2_NewHint_PA2R_PASTA.png"},
    {50019, "T2_NewHint_PA2R_ROTI_SALAD.png"},
    {50020, "T2_NewHint_PA2R_SANDWICH_WITH_OMLETTE.png"},
    {50021, "T2_NewHint_PA2R_PASTA_SOUP.png"},
};
// The cards stand in the order in which the dishes open: 50004 at level 1, 50003 at 2, 50006 at 4,
// and so on to 50008 at 45. The list leaves out the six dishes with a last level of 0 and 50015,
// which opens past level 60, so 21 dishes give 14 cards. When an opening level changes, the card
// has to be moved here by hand.
constexpr int dishCards[]{50004, 50003, 50006, 50012, 50007, 50019, 50005, 50010, 50017, 50021, 50001, 50002, 50020, 50008};
// This order is set by hand and cannot be had by sorting on the opening level: 10004 opens at 35
// but stands before 10010, which opens at 11. The storage place 10009 has no card here; customs
// carries its own listsStorage and sellsStorage settings.
constexpr int machineCards[]{10001, 10005, 10006, 10007, 10004, 10010, 10003, 10008, 10002};
// clang-format on
}  // namespace

// The tables above are constexpr arrays with static storage, so they are ready before any code
// runs and last as long as the program, whatever this object keeps of them. Several numbers have
// to agree with them: lastDish and lastMachine with the highest ids, levels with a third of the
// rows, and keys with levels, as it holds 60 characters. The two ids under given are the dish and
// the machine of level 1, whose orders ask for nothing but 50004. Designated fields must stay in
// the order in which their struct declares them.
const CompleteTruck truck2({
    .number = 2,
    .name = "Egg",
    .levels = 60,
    .lastDish = 50021,
    .lastMachine = 10010,
    .storagePlace = 10009,
    .dishBase = 50000,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "000001121212121121212121221212122000000012010121210121000000",
    .drawing = "PA2R_APPLE_BREAD_HINT.png",
    .drawings = drawings,
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 3.4f, .FileNumber = 2, .sheet = "%sTruck%d-%d"},
    .signs = {{195, 238}, {186, 206}, {68, 164}, {184, 163}, {312, 179}, {90, 160}, {260, 160}},
    .story = {"Egg Truck",
              {204, 237},
              "Get Ready Chefs! It's Time To Serve So Many Different Dishes Like Egg Curry, Boil Egg, "
              "Omelet, Barbecue, Pasta, Prawns, Cold Drinks & Many More In This Egg Truck."},
    .clock = Clock::FifthMore,
    .customs = {.lockedBeyond = 0,
                .storageGrowsTo = 2,
                .given = {50004, 10001},
                .dishReady = false,
                .machineReady = false,
                .listsAll = true,
                .sellsStorage = true,
                .listsStorage = true,
                .promisesLess = true},
});

}  // namespace game
