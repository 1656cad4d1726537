// Truck 13, Greek: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P13_Cheese.png"},
    {52, "NEW_P13_Meatwithonion.png"},
    {53, "P13_Groundmeat.png"},
    {54, "NEW_P13_Rice.png"},
    {55, "NEW_P13_Eggplants.png"},
    {56, "NEW_P13_MixVeg.png"},
    {57, "P13_SquidFish.png"},
    {58, "NEW_P13_Dolmades.png"},
    {59, "NEW_P13_Bread.png"},
    {60, "NEW_P13_KebabBBQ.png"},
    {61, "P13_Pasta.png"},
    {62, "P13_Wrap.png"},
};
// An empty recipe means the dish takes only a tap. Recipes hold raws, but also dishes: 517 and 518
// begin with 503, the doner. The maker must be a station whose .dishes include the dish, as holds
// for every dish here but 506, whose maker 1007 has no station. No burnt picture is given for 502
// and 511. A row added at the end also moves .lastDish below.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Avgolemono", "NEW_PA13R_Avgolemono.png", "NEW_PA13R_Avgolemono_Burn.png", {}, 1001, from(2)},
    {502, "Ouzo", "NEW_PA13R_Ouzo.png", {}, {}, 1009, from(30)},
    {503, "Doner Kabab", "NEW_PA13R_DonerKabab.png", "NEW_PA13R_DonerKabab_Burn.png", {}, 1008, from(13)},
    {504, "Saganaki", "NEW_PA13R_Saganaki.png", "NEW_PA13R_Saganaki_Burn.png", {51}, 1003, from(1)},
    {505, "Stifado", "NEW_PA13R_Stifado.png", "NEW_PA13R_Stifado_Burn.png", {52}, 1002, from(10)},
    {506, "Calamari", "PA13R_Calamari.png", "PA13R_Calamari_Burn.png", {57}, 1007, never(170)},
    {507, "Dolmades", "NEW_PA13R_Dolmades.png", "NEW_PA13R_Dolmades_Burn.png", {58}, 1002, from(16)},
    {508, "Grilled Eggplant", "NEW_PA13R_GrilledEggplant.png", "NEW_PA13R_GrilledEggplant_Burn.png", {55}, 1005, from(5)},
    {509, "Tsoureki", "NEW_PA13R_Tsoureki.png", "NEW_PA13R_Tsoureki_Burn.png", {59}, 1004, from(8)},
    {510, "Arnisio Souvlaki", "NEW_PA13R_ArnisioSouvlaki.png", "NEW_PA13R_ArnisioSouvlaki_Burn.png", {60}, 1005, from(22)},
    {511, "Horiatiki Salata", "NEW_PA13R_HoriatikiSalata.png", {}, {56, 51}, 1006, from(19)},
    {512, "Baked Eggplant", "NEW_PA13R_BakedEggplant.png", "NEW_PA13R_BakedEggplant_Burn.png", {55, 51}, 1004, from(25)},
    {513, "Pastitsio", "PA13R_Pastitsio.png", "PA13R_Pastitsio_Burn.png", {61, 53}, 1004, never(170)},
    {514, "Moussaka", "PA13R_Moussaka.png", "PA13R_Moussaka_Burn.png", {55, 53}, 1004, never(170)},
    {515, "Yemista", "NEW_PA13R_Yemista.png", "NEW_PA13R_Yemista_Burn.png", {54, 56}, 1004, from(27)},
    {516, "Kalamaria Yemista", "PA13R_KalamariaYemista.png", "PA13R_KalamariaYemista_Burn.png", {57, 54}, 1002, never(170)},
    {517, "Beef Skillet", "PA13R_BeefSkillet.png", "PA13R_BeefSkillet_Burn.png", {503, 61}, 1003, never(170)},
    {518, "Gyro", "PA13R_Gyro.png", "PA13R_Gyro_Burn.png", {503, 62}, 1005, never(170)},
};
// Each machine opens at the level of its earliest dish: 1002 at 10 with dish 505, although 507
// follows only at 16. Moving that dish means moving its machine. The gain "23" stands at exactly
// those machines whose station has a second place or glass with .opensAt = 3. Storage, 1010, has
// no picture or gain and lists four levels instead.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Bowl", "NEW_Upgrade_PA13M_Soup.png", "3", from(2)},
    {1002, "Karahi", "NEW_Upgrade_PA13M_DeepPan.png", "23", from(10)},
    {1003, "Frying Pan", "NEW_Upgrade_PA13M_FryingPan.png", "23", from(1)},
    {1004, "Oven", "NEW_Upgrade_PA13M_Oven.png", "23", from(8)},
    {1005, "Grill", "NEW_Upgrade_PA13M_Grill.png", "23", from(5)},
    {1006, "Chopper", "NEW_Upgrade_PA13M_Chopper.png", "3", from(19)},
    {1007, "Deep Fryer", "Upgrade_PA13M_Fryer.png", "3", never(170)},
    {1008, "Shawarma Machine", "NEW_Upgrade_PA13M_RollMachine.png", "3", from(13)},
    {1009, "Drink", "NEW_Upgrade_PA13M_Drink.png", "23", from(30)},
    {1010, "Storage Space", {}, {}, {10, 20, 30, 40}},
};
// Rows carry no level number; their position alone tells it, three to a level, 120 for the 40
// levels. Level 10 is rows 27 to 29 counted from 0, so dropping one row would shift every later
// level. Orders name dishes by their number less 500, and + joins two in one order: "1+8 9" asks
// for 501 with 508, then for 509. Use only dishes already open at that level.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "4 4 4"}, {44, 33, "4 4 4 4"}, {55, 42, "4 4 4 4 4"},  // 1
    {30, 25, "1 4 1"}, {40, 33, "4 1 4 1"}, {50, 42, "1 4 1 4 1"},  // 2
    {30, 25, "1 4 1"}, {40, 33, "4 1 4 1"}, {50, 42, "1 4 1 4 1"},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {36, 24}, {47, 31}, {61, 39},  // 5
    {33, 24}, {46, 31}, {62, 38},  // 6
    {39, 22}, {50, 31}, {67, 36},  // 7
    {78, 45, "9 4 9 8 9 4"}, {106, 57}, {106, 57},  // 8
    {97, 50}, {126, 64}, {114, 68},  // 9
    {100, 62}, {128, 78}, {177, 79, "1+8 9 1 9 1 9 1 4 8 4 8"},  // 10
    {112, 54}, {171, 77}, {177, 76},  // 11
    {158, 57}, {201, 67}, {229, 80},  // 12
    {136, 67}, {197, 90}, {194, 93},  // 13
    {192, 67}, {238, 74}, {260, 88},  // 14
    {201, 73}, {269, 95}, {269, 95},  // 15
    {195, 67}, {263, 87}, {303, 100},  // 16
    {241, 66}, {321, 85}, {294, 92},  // 17
    {259, 70}, {336, 97}, {355, 105},  // 18
    {229, 88}, {287, 115}, {308, 104},  // 19
    {287, 84}, {352, 107, "5 11 1 9+1 3 9+7 3+5 9 8 7 3 7 11 9 8 3 4"}, {389, 120},  // 20
    {299, 82}, {404, 111}, {453, 115},  // 21
    {291, 90}, {367, 105}, {396, 120},  // 22
    {318, 92}, {429, 118}, {466, 123},  // 23
    {379, 84}, {435, 100}, {472, 117},  // 24
    {361, 97}, {427, 123}, {503, 131},  // 25
    {355, 96}, {514, 122}, {515, 130},  // 26
    {395, 101}, {485, 132}, {519, 138},  // 27
    {404, 88}, {494, 114}, {516, 120},  // 28
    {441, 108}, {486, 138}, {598, 145},  // 29
    {366, 133, "2 11 10+2 12 2 1+3 2 9+2 2 15 4 7 1+12 8+2 15 8+4 2 15"},  // 30.1
    {552, 141},  // 30.2
    {581, 172},  // 30.3
    {396, 118}, {476, 158}, {598, 156},  // 31
    {478, 129}, {505, 170}, {687, 165},  // 32
    {478, 106}, {602, 139}, {636, 149},  // 33
    {527, 129}, {632, 162}, {658, 188},  // 34
    {536, 130}, {699, 164}, {739, 175},  // 35
    {530, 109}, {699, 139}, {773, 155},  // 36
    {582, 137}, {745, 174}, {794, 179},  // 37
    {555, 137}, {719, 167}, {756, 198},  // 38
    {637, 119}, {782, 149}, {822, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "12 2+4 11 15+12 10 11 12 7 3+9 4+1 7+5 2+4 9+12 4 7 1+15 2 1 12+9 9+12 10+3 5 4 5 15 9+7 2+5 7+10 9+4"},  // 40.3
};
// Levels 31 to 40 are the last ten. The three dishes open at 30, 25 and 27, so each is on the menu
// before its range begins.
constexpr Favourite favourites[]{{31, 40, 502, 3}, {31, 40, 512, 3}, {31, 40, 515, 3}};
// The twelve dishes that ever open, in the order of their levels: 504 at 1, 501 at 2, and so on up
// to 502 at 30. The six marked never(170) are left out. A dish whose level changes should change
// its place here too.
constexpr int dishCards[]{504, 501, 508, 509, 505, 503, 507, 511, 510, 512, 515, 502};
// These follow the opening levels as well, from 1003 at 1 to 1009 at 30. 1007, which never opens,
// and the storage, 1010, have no card.
constexpr int machineCards[]{1003, 1001, 1005, 1004, 1002, 1008, 1006, 1009};
// clang-format on
}  // namespace

// Several values must agree with the tables above: .levels with the rows, three to each level,
// .lastDish and .lastMachine with the last entries of their tables, and .keys with the levels, as
// it holds forty characters, one for each. The tables are constants of this file and last as long
// as the program. The named fields have to keep the order in which the type declares them, or this
// will not compile.
const CompleteTruck truck13({
    .number = 13,
    .name = "Greek",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1010,
    .storagePlace = 1010,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011112111111211212111212221110000000",
    .drawing = "NEWFT13_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.1f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{226, 247}, {230, 215}, {78, 189}, {194, 188}, {333, 198}, {90, 190}, {240, 190}},
    .story = {"Greek Truck",
              {209, 251},
              "Welcome To The Greek Food Truck! Here You Will Make Some Refined Recipes From The Greek "
              "Cuisine. Come on, Let's Cook Greek Recipes!!"},
    .edition = 2,
    .favourites = favourites,
    .customs = {.lockedBeyond = 0, .promisesLess = true},
});

}  // namespace game
