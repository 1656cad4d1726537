// Truck 19, Hawaii: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_FT19_Egg.png"},
    {52, "NEW_FT19_Flour.png"},
    {53, "NEW_FT19_Guava.png"},
    {54, "FT19_Masala.png"},
    {55, "FT19_Noodles.png"},
    {56, "NEW_FT19_Pie.png"},
    {57, "FT19_Rice.png"},
    {58, "NEW_FT19_CocoMilk.png"},
    {59, "FT19_Corn.png"},
    {60, "NEW_FT19_Fish.png"},
    {61, "FT19_Shrimp.png"},
    {62, "NEW_FT19_Meat.png"},
};
// The maker must be a cooker whose .dishes holds this id, as 1004 does for 501, 506, 508 and 510.
// An empty recipe goes with a cooker fed by a tap (502, 504), and an empty burnt picture with one
// that does not burn (503, 504). Pancakes, malasada and donut all use raws 51 and 52, so the maker
// tells them apart; no two dishes of one maker share the same raws.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Haupia", "NEW_PA19R_Haupia.png", "NEW_PA19R_Haupia_Burn.png", {58}, 1004, from(10)},
    {502, "Oxtail Soup", "NEW_PA19R_OxtailSoup.png", "NEW_PA19R_OxtailSoup_Burn.png", {}, 1003, from(2)},
    {503, "Guava Juice", "NEW_PA19R_GuavaJuice.png", {}, {53}, 1007, from(13)},
    {504, "Shaved Ice", "NEW_PA19R_ShavedIce.png", {}, {}, 1008, from(19)},
    {505, "Pancakes", "NEW_PA19R_Pancakes.png", "NEW_PA19R_Pancakes_Burn.png", {51, 52}, 1005, from(1)},
    {506, "Saimin", "PA19R_Saimin.png", "PA19R_Saimin_Burn.png", {62, 55}, 1004, never(170)},
    {507, "Spam Musubi", "PA19R_SpamMusubi.png", "PA19R_SpamMusubi_Burn.png", {57, 62}, 1001, never(170)},
    {508, "Malasada", "NEW_PA19R_Malasada.png", "NEW_PA19R_Malasada_Burn.png", {52, 51}, 1004, from(25)},
    {509, "BBQ Shrimp", "PA19R_BBQShrimp.png", "PA19R_BBQShrimp_Burn.png", {61}, 1002, never(170)},
    {510, "Loco Moco Scotch Eggs", "NEW_PA19R_LocoMocoScotchEggs.png", "NEW_PA19R_LocoMocoScotchEggs_Burn.png", {51, 62}, 1004, from(22)},
    {511, "Fried Rice", "PA19R_FriedRice.png", "PA19R_FriedRice_Burn.png", {57, 54}, 1005, never(170)},
    {512, "Lilikoi Pie", "NEW_PA19R_LilikoiPie.png", "NEW_PA19R_LilikoiPie_Burn.png", {56}, 1006, from(5)},
    {513, "Fried Shrimp", "PA19R_FriedShrimp.png", "PA19R_FriedShrimp_Burn.png", {61, 54}, 1005, never(170)},
    {514, "Chicken Kabobs", "NEW_PA19R_ChickenKabobs.png", "NEW_PA19R_ChickenKabobs_Burn.png", {62}, 1002, {30, 33, 36, 38}},
    {515, "Grilled Corn", "PA19R_GrilledCorn.png", "PA19R_GrilledCorn_Burn.png", {59}, 1002, never(170)},
    {516, "Mochi Donut", "NEW_PA19R_MochiDonut.png", "NEW_PA19R_MochiDonut_Burn.png", {52, 51}, 1006, from(16)},
    {517, "Lau Lau", "NEW_PA19R_LauLau.png", "NEW_PA19R_LauLau_Burn.png", {62}, 1009, from(8)},
    {518, "Grilled Mahi Mahi", "NEW_PA19R_GrilledMahiMahi.png", "NEW_PA19R_GrilledMahiMahi_Burn.png", {60}, 1002, from(27)},
};
// A machine opens with the first dish it makes: the oven at 5 with the pie (512), though the donut
// (516) comes only at 16. Move both together, or a dish could open without its cooker. The gain is
// "23" for the four cookers with a second place in the kitchen, and "3" for those with one. The
// storage place has neither picture nor gain.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Preparing Sage", "PA19M_Chopper_Upgrade.png", "3", never(170)},
    {1002, "Grill", "NEW_PA19M_Grill_Upgrade.png", "23", from(27)},
    {1003, "Soup Pot", "NEW_PA19M_SoupMaker_Upgrade.png", "3", from(2)},
    {1004, "Karahi", "NEW_PA19M_DeepPan_Upgrade.png", "23", from(10)},
    {1005, "Frying Pan", "NEW_PA19M_PanFry_Upgrade.png", "23", from(1)},
    {1006, "Oven", "NEW_PA19M_Oven_Upgrade.png", "23", from(5)},
    {1007, "Juicer", "NEW_PA19M_Juicer_Upgrade.png", "3", from(13)},
    {1008, "Shaved Ice Maker", "NEW_PA19M_IceMachine_Upgrade.png", "3", from(19)},
    {1009, "Steamer", "NEW_PA19M_Steamer_Upgrade.png", "3", from(8)},
    {1010, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Three rows make a level, also where 30 and 40 are written one row to a line, so 40 levels need
// 120 rows and a lost row would shift all that follow. Orders name dishes by their id less 500,
// and a plus joins dishes in one order: "1+12" is haupia (501) with lilikoi pie (512). Name only
// dishes already open at that level.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "5 5 5"}, {44, 33}, {55, 42},  // 1
    {30, 25, "2 5 2"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {36, 23}, {50, 29}, {58, 39},  // 5
    {36, 23}, {49, 30}, {62, 38},  // 6
    {39, 22}, {50, 30}, {61, 38},  // 7
    {75, 43}, {109, 56}, {106, 57},  // 8
    {88, 53}, {129, 63}, {123, 65},  // 9
    {97, 63}, {119, 81}, {168, 82, "1 2 12 1 5 12 1+12 2 12 5 17"},  // 10
    {106, 55}, {177, 74}, {168, 79},  // 11
    {170, 54}, {201, 67}, {223, 82},  // 12
    {142, 65}, {185, 96}, {200, 89},  // 13
    {183, 68}, {217, 80}, {239, 96},  // 14
    {213, 69}, {296, 86}, {257, 99},  // 15
    {195, 64}, {251, 91}, {297, 102},  // 16
    {244, 69}, {312, 86}, {318, 88},  // 17
    {232, 77}, {330, 96}, {346, 102},  // 18
    {253, 84}, {290, 101}, {302, 107},  // 19
    {278, 89}, {358, 109}, {395, 112},  // 20
    {287, 78}, {404, 113}, {423, 125},  // 21
    {279, 88}, {346, 109}, {390, 122},  // 22
    {321, 88}, {435, 120}, {472, 125},  // 23
    {370, 86}, {414, 107}, {478, 113},  // 24
    {340, 95}, {457, 124}, {479, 132},  // 25
    {352, 96}, {472, 125}, {509, 133},  // 26
    {377, 111}, {491, 138}, {540, 144},  // 27
    {389, 94}, {473, 117}, {525, 128},  // 28
    {447, 114}, {537, 150}, {619, 148},  // 29
    {414, 121, "14 17 12 14 12 3+1 8 17 3 16 4 10+18 12+4 4+14 10 14+2 18 3+4"},  // 30.1
    {540, 144},  // 30.2
    {551, 181},  // 30.3
    {390, 125}, {569, 152}, {505, 183},  // 31
    {463, 131}, {622, 147}, {675, 170},  // 32
    {481, 104}, {596, 140}, {687, 143},  // 33
    {494, 137}, {614, 167}, {706, 181},  // 34
    {515, 137}, {648, 175}, {718, 182},  // 35
    {524, 105}, {705, 137}, {719, 153},  // 36
    {579, 131}, {751, 169}, {797, 177},  // 37
    {555, 132}, {701, 166}, {786, 184},  // 38
    {640, 119}, {800, 149}, {840, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "1+17 2 1 2+14 8 14 18+2 14 17 18+10 4 17+14 14 2+17 18 17+14 1+14 5 8 4+17 3+14 17 5 10+2 17 8+12 16+10 17+18 3+17"},  // 40.3
};
// The twelve dishes that open, sorted by opening level from pancakes at 1 to kabobs at 30. The six
// dishes set to never are left out, so a change to an opening in the dishes table may need a
// change here too.
constexpr int dishCards[]{505, 502, 512, 517, 501, 503, 516, 504, 510, 508, 518, 514};
// Sorted by opening level as well, from the frying pan at 1 to the grill at 27. Machine 1001,
// which never opens, and the storage place 1010 are left out.
constexpr int machineCards[]{1005, 1003, 1006, 1009, 1004, 1007, 1008, 1002};
// clang-format on
}  // namespace

// The last ids must follow the ends of the tables: a dish 519 would need .lastDish raised with it.
// The storage place is the last machine here, so both fields say 1010. The keys string has forty
// characters, as many as .levels, so the two should change together. The tables have static
// storage and outlive this call.
const CompleteTruck truck19({
    .number = 19,
    .name = "Hawaii",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1010,
    .storagePlace = 1010,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000112112111111212121212211221111000000",
    .drawing = "NEWFT19_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2, .FileNumber = 1, .mark = "NEW"},
    .signs = {{190, 250}, {190, 210}, {68, 189}, {184, 188}, {323, 198}, {80, 185}, {230, 185}},
    .story = {"Hawaii Truck",
              {181, 251},
              "Get Ready To Cook Awesome Food Recipes From The Hawaii City! Hawaiian Cuisine Has Wide Range "
              "Of Mouthwatering Recipes To Serve The Customer. Come On, Let's Go!"},
    .edition = 2,
    .customs = {.promisesLess = true},
});

}  // namespace game
