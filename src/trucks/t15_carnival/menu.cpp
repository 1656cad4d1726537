// Truck 15, Carnival: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P15_Oranges.png"},
    {52, "P15_Beet.png"},
    {53, "P15_Beans.png"},
    {54, "NEW_P15_Rice.png"},
    {55, "NEW_P15_Fish.png"},
    {56, "NEW_P15_Chicken.png"},
    {57, "P15_Momos.png"},
    {58, "NEW_P15_Onions.png"},
    {59, "NEW_P15_BloodCockles.png"},
    {60, "P15_Vinegar.png"},
    {61, "NEW_P15_Buns.png"},
    {62, "NEW_P15_Ingredients.png"},
};
// Each row ties the other tables together by number: the recipe holds ids from raws, and the maker
// is an id from machines. Dish 518, for instance, needs raws 59 and 62 and is made on 1009. An
// empty recipe, as for 501 to 503, takes nothing from raws. A dish must not open before its maker:
// 1009 opens at level 22 with dish 511, and 518 follows on it at 30. Raws 52, 53, 57 and 60 occur
// only in dishes marked never, so giving one of those a level brings its raw into play too.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Ice Cream", "NEW_PA15R_IceCream.png", {}, {}, 1003, from(1)},
    {502, "Clam Stew", "NEW_PA15R_ClamStew.png", "NEW_PA15R_ClamStew_Burn.png", {}, 1004, from(5)},
    {503, "Mango Delight Cake", "NEW_PA15R_MangoDelightCake.png", {}, {}, 1005, from(8)},
    {504, "Orange Juice", "NEW_PA15R_OrangeJuice.png", {}, {51}, 1006, from(2)},
    {505, "Beet Juice", "PA15R_BeetJuice.png", {}, {52}, 1006, never(170)},
    {506, "Bean N Rice Cups", "PA15R_BeanNRiceCups.png", "PA15R_BeanNRiceCups_Burn.png", {53, 54}, 1009, never(170)},
    {507, "Roasted Rainbow Trout", "NEW_PA15R_RoastedRainbowTrout.png", "NEW_PA15R_RoastedRainbowTrout_Burn.png", {55}, 1007, from(10)},
    {508, "Grilled Chicken Drumsticks", "NEW_PA15R_GrilledChickenDrumsticks.png", "NEW_PA15R_GrilledChickenDrumsticks_Burn.png", {56}, 1007, from(16)},
    {509, "Veg Momos", "PA15R_VegMomos.png", "PA15R_VegMomos_Burn.png", {57}, 1002, never(170)},
    {510, "Onion Rings", "NEW_PA15R_OnionRings.png", "NEW_PA15R_OnionRings_Burn.png", {58}, 1008, from(19)},
    {511, "Fried Chicken", "NEW_PA15R_FriedChicken.png", "NEW_PA15R_FriedChicken_Burn.png", {56}, 1009, from(22)},
    {512, "Hoy Kraeng", "NEW_PA15R_HoyKraeng.png", "NEW_PA15R_HoyKraeng_Burn.png", {59}, 1002, from(25)},
    {513, "Onion Pickle", "PA15R_OnionPickle.png", "PA15R_OnionPickle_Burn.png", {58, 60}, 1001, never(170)},
    {514, "Chicken N Rice", "NEW_PA15R_ChickenNRice.png", "NEW_PA15R_ChickenNRice_Burn.png", {56, 54}, 1008, from(27)},
    {515, "Teriyaki Salmon Rice", "PA15R_TeriyakiSalmonRice.png", "PA15R_TeriyakiSalmonRice_Burn.png", {55, 54}, 1008, never(170)},
    {516, "Kalua Pork Buns", "NEW_PA15R_KaluaPorkBuns.png", "NEW_PA15R_KaluaPorkBuns_Burn.png", {61}, 1002, from(13)},
    {517, "Salad", "PA15R_Salad.png", "PA15R_Salad_Burn.png", {52, 51}, 1001, never(170)},
    {518, "Clam Chowder", "NEW_PA15R_ClamChowder.png", "NEW_PA15R_ClamChowder_Burn.png", {59, 62}, 1009, from(30)},
};
// A machine opens at the level of the first dish it makes, so the two numbers must move together:
// 1006 opens at 2 because dish 504 does. The chopper is marked never, as are both of its dishes,
// 513 and 517. 1010 is different: no dish names it as maker, it has a list of four levels in place
// of one, and truck15 points to it as .storagePlace.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Chopper", "PA15M_Chopper_Upgrade.png", "3", never(170)},
    {1002, "Steamer", "NEW_PA15M_Steamer_Upgrade.png", "23", from(13)},
    {1003, "IceCream Machine", "NEW_PA15M_IceCreamMachine_Upgrade.png", "3", from(1)},
    {1004, "Soup Maker", "NEW_PA15M_SoupMaker_Upgrade.png", "3", from(5)},
    {1005, "Cake Maker", "NEW_PA15M_CakeMaker_Upgrade.png", "23", from(8)},
    {1006, "Juicer", "NEW_PA15M_Juicer_Upgrade.png", "23", from(2)},
    {1007, "Fire Oven", "NEW_PA15M_FireOven_Upgrade.png", "23", from(10)},
    {1008, "Karahi", "NEW_PA15M_Karahi_Upgrade.png", "23", from(19)},
    {1009, "Frying Pan", "NEW_PA15M_FryingPan_Upgrade.png", "3", from(22)},
    {1010, "Storage Space", {}, {}, {10, 20, 30, 40}},
};
// Three rows make up one level, and 40 levels need 120 rows. No row carries its level, so its
// position alone gives it, and a row added or dropped in the middle shifts the levels after it. In
// the orders, n stands for dish 500 + n and a plus joins dishes in one order: "4 1 4" is 504, 501,
// 504, and "2+4" is 502 with 504. A written order may name just those dishes that are open by
// then. The third row of a level need not ask for the most: level 19 has 308 coins in its second
// row and 287 in its third.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "1 1 1"}, {44, 33, "1 1 1 1"}, {55, 42, "1 1 1 1 1"},  // 1
    {30, 25, "4 1 4"}, {40, 33, "1 4 1 4"}, {50, 42, "4 1 4 1 4"},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {33, 24}, {50, 29}, {61, 38},  // 5
    {39, 22}, {46, 31}, {56, 40},  // 6
    {39, 22}, {56, 27}, {64, 37},  // 7
    {72, 44}, {91, 62}, {106, 58},  // 8
    {97, 50}, {114, 68}, {123, 65},  // 9
    {94, 65}, {149, 68}, {162, 84, "2 7 3 2 1 7 2+4 7 1 3 2"},  // 10
    {106, 55}, {183, 71}, {165, 78},  // 11
    {164, 56}, {192, 69}, {232, 80},  // 12
    {127, 67, "16 7 3 4 7+2 16 7 2 3"}, {197, 93}, {224, 85},  // 13
    {183, 67}, {220, 78}, {254, 88},  // 14
    {204, 72}, {284, 90}, {284, 90},  // 15
    {186, 69}, {227, 93}, {282, 103},  // 16
    {241, 67}, {297, 89}, {330, 85},  // 17
    {244, 73}, {330, 97}, {376, 102},  // 18
    {259, 87}, {308, 107}, {287, 111},  // 19
    {278, 87}, {352, 109}, {419, 112},  // 20
    {275, 86}, {362, 123}, {435, 127},  // 21
    {288, 97}, {340, 117}, {408, 127},  // 22
    {315, 98}, {450, 122}, {463, 140},  // 23
    {361, 93}, {441, 107}, {490, 115},  // 24
    {361, 95}, {451, 128}, {497, 135},  // 25
    {364, 97}, {493, 125}, {488, 141},  // 26
    {404, 106}, {479, 141}, {465, 157},  // 27
    {314, 92}, {467, 117}, {540, 123},  // 28
    {432, 109}, {558, 140}, {583, 148},  // 29
    {429, 111}, {555, 141}, {590, 164},  // 30
    {399, 109}, {560, 146}, {550, 153},  // 31
    {502, 117}, {556, 143}, {645, 162},  // 32
    {469, 101}, {623, 130}, {657, 140},  // 33
    {539, 125}, {629, 152}, {667, 170},  // 34
    {530, 126}, {660, 160}, {712, 171},  // 35
    {533, 105}, {696, 137}, {749, 153},  // 36
    {582, 131}, {751, 169}, {785, 177},  // 37
    {552, 132}, {692, 166}, {783, 184},  // 38
    {616, 119}, {779, 149}, {834, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "12 18 10+16 18+12 3 2+8 12 14 1+12 18+14 14+18 18 2 10 12+1 18 12+11 4+14 1 12+14 8 2+18 12 11 18+10 16+14 18+8 14 3+12"},  // 40.3
};
// The rows cover levels 31 to 40, the end of the truck. Their dishes are the last three to open,
// at 25, 27 and 30, so each is on the menu before its range begins.
constexpr Favourite favourites[]{{31, 40, 512, 3}, {31, 40, 514, 3}, {31, 40, 518, 3}};
// The order is that of the opening levels, not of the ids: 504 opens at 2 and so stands before
// 502, which opens at 5. The six dishes marked never have no card. A dish that gets a level in the
// table above needs its id put in here by hand, at the right place.
constexpr int dishCards[]{501, 504, 502, 503, 507, 516, 508, 510, 511, 512, 514, 518};
// These too follow the opening levels, from 1003 at level 1 to 1009 at level 22. 1001 is left out
// because it never opens, and 1010 is left out as storage.
constexpr int machineCards[]{1003, 1006, 1004, 1005, 1007, 1002, 1008, 1009};
// clang-format on
}  // namespace

// Several values repeat what the tables hold and must be kept in step by hand: .levels is a third
// of the number of rows, while .lastDish and .lastMachine are the highest ids, 518 and 1010. The
// .keys string has 40 characters, one for each level, so it must grow or shrink with .levels. The
// tables are constexpr, so they are ready before this object is built.
const CompleteTruck truck15({
    .number = 15,
    .name = "Carnival",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1010,
    .storagePlace = 1010,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011112111212111212111212221111000000",
    .drawing = "NEWFT15_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.3f, .FileNumber = 1, .mark = "NEW"},
    .signs = {{230, 253}, {230, 220}, {105, 189}, {221, 188}, {360, 198}, {120, 190}, {270, 190}},
    .story = {"Carnival Truck",
              {224, 253},
              "Hope You're Enjoying All The Food Trucks! So Here's Another Food Truck With Number Of Rich "
              "Recipes In It. Have Funn In Carnival Food Truck!"},
    .edition = 2,
    .favourites = favourites,
    .customs = {.promisesLess = true},
});

}  // namespace game
