// Truck 23, Australia: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P23_Fish.png"},
    {52, "P23_Flour.png"},
    {53, "NEW_P23_Meat.png"},
    {54, "NEW_P23_Roti2.png", "NEW_P23_Roti.png"},
    {55, "P23_Sausage.png"},
    {56, "NEW_P23_Veg.png"},
    {57, "P23_Bread.png"},
    {58, "NEW_P23_Cheese.png"},
    {59, "P23_Chicken.png"},
    {60, "P23_Egg.png"},
    {61, "NEW_P23_Shrimp.png"},
    {62, "P23_Stroberry.png"},
    {63, "NEW_PA23R_FairyBreadRaw.png"},
    {64, "NEW_P23_Noodles2.png", "NEW_P23_Noodles.png"},
};
// An empty recipe means nothing is carried to the maker: soup 511 and drink 514 start with a tap.
// Dish 503 names no machine and comes ready from the shelf, so like 514 it has no burnt picture.
// The id less 500 is the number used in the order strings, so 508 is ordered as 8. Dishes marked
// never(170) keep their rows though the truck ends at level 40. Dish 510 spells out its four
// opening levels in place of from().
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Aussie Meat Pie", "NEW_PA23R_AussieMeatPie.png", "NEW_PA23R_AussieMeatPie_Burn.png", {53, 54}, 1001, from(16)},
    {502, "Sausage Rolls", "PA23R_AussieSausageRolls.png", "PA23R_AussieSausageRolls_Burn.png", {56, 54}, 1001, never(170)},
    {503, "Fairy Bread", "NEW_PA23R_FairyBread.png", {}, {63}, {0, 3}, from(13)},
    {504, "Shrimp On The Barbie", "NEW_PA23R_ShrimpOnTheBarbie.png", "NEW_PA23R_ShrimpOnTheBarbie_Burn.png", {61}, 1002, from(2)},
    {505, "BBQ Snags", "PA23R_BarbequeSnags.png", "PA23R_BarbequeSnags_Burn.png", {55}, 1002, never(170)},
    {506, "Fried Barramundi", "NEW_PA23R_BarraMundi.png", "NEW_PA23R_BarraMundi_Burn.png", {56, 51}, 1005, from(5)},
    {507, "Beef Steak", "NEW_PA23R_BeefSteak.png", "NEW_PA23R_BeefSteak_Burn.png", {53}, 1002, from(19)},
    {508, "Spaghetti Bolognese", "NEW_PA23R_CheeseSpagheti.png", "NEW_PA23R_CheeseSpagheti_Burn.png", {64, 58}, 1005, from(1)},
    {509, "Chicken Parmigiana", "PA23R_ChickenPermigiana.png", "PA23R_ChickenPermigiana_Burn.png", {64, 59}, 1004, never(170)},
    {510, "Chiko Rolls", "NEW_PA23R_ChikoRoll.png", "NEW_PA23R_ChikoRoll_Burn.png", {64, 54}, 1004, {30, 33, 36, 38}},
    {511, "Pea N Ham Soup", "NEW_PA23R_HamSoup.png", "NEW_PA23R_HamSoup_Burn.png", {}, 1003, from(8)},
    {512, "Fish N Chips", "NEW_PA23R_FishAndChips.png", "NEW_PA23R_FishAndChips_Burn.png", {51}, 1007, from(22)},
    {513, "John Dory Fillet", "NEW_PA23R_JhonDoryFillets.png", "NEW_PA23R_JhonDoryFillets_Burn.png", {51, 56}, 1004, from(25)},
    {514, "Lemon Barley Water", "NEW_PA23R_LemonBarleyWater.png", {}, {}, 1006, from(10)},
    {515, "Signature Steak", "PA23R_SignatureSteak.png", "PA23R_SignatureSteak_Burn.png", {59}, 1002, never(170)},
    {516, "Bacon Wrapped Scallops", "NEW_PA23R_Becon.png", "NEW_PA23R_Becon_Burn.png", {53, 56}, 1001, from(27)},
    {517, "Pavlova", "PA23R_Pavlova.png", "PA23R_Pavlova_Burn.png", {52, 62}, 1001, never(170)},
    {518, "Egg N Avocado Toast", "PA23R_AvocadoToast.png", "PA23R_AvocadoToast_Burn.png", {57, 60}, 1004, never(170)},
};
// Each cooking machine opens at the level of its earliest dish: 1004 at 25 with dish 513, though
// 510 joins only at 30. Moving a dish earlier than its maker would leave it with nothing to cook
// it. Machines with gain "23" have two places or glasses in the kitchen table, those with "3" just
// one. Row 1008 is the plates, not a cooker, so it has no picture or gain and lists its own four
// levels.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_PA23M_Oven_Upgrade.png", "23", from(16)},
    {1002, "Grill", "NEW_PA23M_Grill_Upgrade.png", "23", from(2)},
    {1003, "Soup Pot", "NEW_PA23M_SoupMaker_Upgrade.png", "3", from(8)},
    {1004, "Karahi", "NEW_PA23M_DeepPan_Upgrade.png", "23", from(25)},
    {1005, "Frying Pan", "NEW_PA23M_PanFry_Upgrade.png", "23", from(1)},
    {1006, "Bottle", "NEW_PA23M_Juice_Upgrade.png", "23", from(10)},
    {1007, "Deep Fryer", "NEW_PA23M_Fryer_Upgrade.png", "3", from(22)},
    {1008, "Storage Space", {}, {}, {10, 20, 30, 40}},
};
// Position alone ties a row to its level: three rows each, so level n starts at index 3(n-1), and
// level 27 at 78. Dropping or adding one row shifts all the later levels. In an order string,
// blanks part the customers' orders and + joins dishes of one order: "6+8" is dishes 506 and 508
// together. Each level that opens a dish has a string in its first row beginning with that dish,
// as 22 does with 12. A string may name only dishes already open; rows without one leave the
// orders unset.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "8 8 8"}, {44, 33, "8 8 8 8"}, {55, 42, "8 8 8 8 8"},  // 1
    {30, 25, "4 8 4"}, {40, 33, "8 4 8 4"}, {50, 42, "4 8 4 8 4"},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {33, 22, "6 4 6"}, {50, 29}, {61, 37},  // 5
    {33, 22}, {49, 29}, {59, 37},  // 6
    {36, 20}, {53, 27}, {70, 35},  // 7
    {78, 42, "11 8 6 8 6 11"}, {109, 55}, {115, 53},  // 8
    {94, 49}, {111, 66}, {120, 64},  // 9
    {109, 57, "14 4 6 11 4 11 8 14"}, {122, 75}, {162, 77, "14 6 14 6 4 11 6+8 14 4 6 14"},  // 10
    {103, 55}, {174, 70}, {165, 74},  // 11
    {173, 51}, {195, 66}, {226, 78},  // 12
    {154, 56, "3 8 4 14 11 6 11+6 4 8"}, {191, 87}, {194, 86},  // 13
    {183, 63}, {235, 71}, {275, 83},  // 14
    {198, 70}, {260, 92}, {269, 89},  // 15
    {186, 72, "1 14 6 4 1 14 6 3 14 11 14+6"}, {245, 95}, {300, 99},  // 16
    {241, 68}, {291, 94}, {303, 93},  // 17
    {253, 76}, {312, 104}, {370, 105},  // 18
    {262, 83, "7 11 4 8 4 6 3+6 1 3 14 3 8 14 11+6"}, {311, 103}, {314, 105},  // 19
    {284, 85}, {352, 107}, {395, 116},  // 20
    {281, 82}, {389, 108}, {396, 127},  // 21
    {273, 98, "12 7 1 8 14 1 3 4 12 14 6+3 7+3 14 7+3 6"}, {349, 116}, {411, 121},  // 22
    {333, 94}, {435, 128}, {472, 135},  // 23
    {373, 86}, {426, 109}, {472, 117},  // 24
    {346, 111, "13 4 3 4 1+3 3+1 8 6 1 12 14 12+8 4 13+3 11 13"}, {475, 130}, {491, 144},  // 25
    {346, 115}, {466, 141}, {494, 151},  // 26
    {380, 113, "16 3 13 3+1 1 7+4 12 16 12 16 6+4 12 6+3 11 7+6 14 3"},  // 27.1
    {485, 140},  // 27.2
    {474, 163},  // 27.3
    {371, 96}, {494, 118}, {570, 124},  // 28
    {441, 119}, {540, 148}, {574, 157},  // 29
    {447, 119, "10 13 3+4 4 10+7 14 1 13+1 1 6+12 14+6 1 8 11 1+14 14 8 14"},  // 30.1
    {522, 158},  // 30.2
    {626, 168},  // 30.3
    {408, 115}, {482, 159}, {484, 168},  // 31
    {469, 127}, {592, 152}, {657, 173},  // 32
    {448, 109}, {623, 136}, {687, 144},  // 33
    {524, 126}, {581, 153}, {715, 173},  // 34
    {515, 130}, {675, 162}, {688, 173},  // 35
    {509, 107}, {660, 140}, {719, 158},  // 36
    {588, 132}, {748, 170}, {785, 183},  // 37
    {546, 133}, {701, 167}, {783, 185},  // 38
    {640, 121}, {800, 150}, {840, 158},  // 39
    {640, 120, "16 11 16 13 10 8+1 16+4 13+10 16 4 14 12+13 1+13 11+12 4 3 6+1 16+7 10+16 14+1 7+11"},  // 40.1
    {800, 152, "11+13 8 13 4+11 3 7 12 4 8+4 10 14 10+1 8+13 13+7 14+3 7+11 12 6+7 10 6 4 7+10 14+4 10+8 11+14 3+7"},  // 40.2
    {880, 167, "11 4 12+13 16 4+13 3 11 10+16 11 13 8 13+7 10 14+13 10+13 1 8+16 16 13 1+3 14 16+7 10+8 13+7 1+13 8+10 16+7 14 11+3"},  // 40.3
};
// The ids stand in the order in which the dishes open, from 508 at level 1 to 510 at level 30. The
// six never() dishes are left out, so this list is shorter than the dish table. A dish that
// changes its opening level should move here as well.
constexpr int dishCards[]{508, 504, 506, 511, 514, 503, 501, 507, 512, 513, 516, 510};
// These too follow the opening levels, from 1005 at level 1 to 1004 at level 25. Storage, 1008,
// has no card, in keeping with its empty picture in the machine table.
constexpr int machineCards[]{1005, 1002, 1003, 1006, 1001, 1007, 1004};
// clang-format on
}  // namespace

// Several figures repeat the size of the tables and must move with them. The 40 levels need 120
// rows and match the 40 characters of keys, one to a level. lastDish and lastMachine are the
// highest ids in their tables, unopened dishes included, so a new last row raises them.
// storagePlace picks out 1008 as the plates' row. The tables are constexpr at namespace scope and
// live for the whole program, so views of them remain valid. The two story strings are joined by
// the compiler, hence the blank that ends the first.
const CompleteTruck truck23({
    .number = 23,
    .name = "Australia",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1008,
    .storagePlace = 1008,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000111212121211212121212212121110000000",
    .drawing = "NEWFT23_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.1f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{182, 237}, {186, 205}, {48, 169}, {164, 168}, {303, 178}, {70, 168}, {220, 170}},
    .story = {"Australia Truck",
              {183, 237},
              "Australia Has A Unique Blend Of Culinary Contributions And Adaptations From Various Cultures "
              "Around The World. So, Put On Your Chef Cap Now And Start Cooking Australian Food!"},
    .edition = 2,
});

}  // namespace game
