// Truck 21, Spain: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P21_Chicken.png"},
    {52, "NEW_P21_Egg.png"},
    {53, "P21_Bread.png"},
    {54, "P21_Pasta.png"},
    {55, "P21_Rice.png"},
    {56, "NEW_P21_Veg.png"},
    {57, "NEW_P21_Fish.png"},
    {58, "NEW_P21_Meat.png"},
    {59, "NEW_P21_Dough.png"},
    {60, "NEW_P21_Onion.png"},
    {61, "P21_Shrimp.png"},
    {62, "NEW_PA21R_Flan2.png"},
    {63, "P21_Alcachofas.png"},
};
// A recipe holds numbers from raws; 503 and 504 have none because their stations are fed by a tap.
// The maker must be the station in the kitchen that lists the dish: 509 names 1003, and the karahi
// lists 509. Flan has {0, 1} instead, as no station makes it. Dishes marked never stay out of
// dishCards.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Alcachofas Rellenas De Bacon", "PA21R_AlcachofasRellenasDeBacon.png", "PA21R_AlcachofasRellenasDeBacon_Burn.png", {63, 58}, 1003, never(170)},
    {502, "Alcachofas Con Huevos", "PA21R_AlcachofasConHuevos.png", "PA21R_AlcachofasConHuevos_Burn.png", {63, 52}, 1005, never(170)},
    {503, "Authentic Gazpacho", "NEW_PA21R_AuthenticGazpacho.png", "NEW_PA21R_AuthenticGazpacho_Burn.png", {}, 1002, from(2)},
    {504, "Horchata", "NEW_PA21R_Horchata.png", {}, {}, 1007, from(13)},
    {505, "Bacalla Amb Samfaina", "NEW_PA21R_BacallaAmbSamfaina.png", "NEW_PA21R_BacallaAmbSamfaina_Burn.png", {51}, 1004, from(1)},
    {506, "Baked Bream", "NEW_PA21R_BakedBream.png", "NEW_PA21R_BakedBream_Burn.png", {57, 56}, 1005, from(25)},
    {507, "Calcots N Romesco Sauce", "NEW_PA21R_CalcotsNRomescoSauce.png", "NEW_PA21R_CalcotsNRomescoSauce_Burn.png", {60}, 1001, from(5)},
    {508, "Churros", "NEW_PA21R_Churros.png", "NEW_PA21R_Churros_Burn.png", {59}, 1008, from(8)},
    {509, "Empanadas", "NEW_PA21R_Empanadas.png", "NEW_PA21R_Empanadas_Burn.png", {59, 58}, 1003, from(22)},
    {510, "Escudella", "PA21R_Escudella.png", "PA21R_Escudella_Burn.png", {54, 58}, 1006, never(170)},
    {511, "Rabo De Toro", "NEW_PA21R_RaboDeToro.png", "NEW_PA21R_RaboDeToro_Burn.png", {56, 58}, 1003, {30, 33, 36, 38}},
    {512, "Salmorejo", "PA21R_Salmorejo.png", "PA21R_Salmorejo_Burn.png", {58, 52}, 1003, never(170)},
    {513, "Scrumptious Croquettes", "NEW_PA21R_ScrumptiousCroquettes.png", "NEW_PA21R_ScrumptiousCroquettes_Burn.png", {51}, 1008, from(10)},
    {514, "Shrimp N Rice", "PA21R_ShrimpNRice.png", "PA21R_ShrimpNRice_Burn.png", {61, 55}, 1004, never(170)},
    {515, "Tapas", "PA21R_Tapas.png", "PA21R_Tapas_Burn.png", {53, 58}, 1005, never(170)},
    {516, "Tortilla Espanola", "NEW_PA21R_TortillaEspanola.png", "NEW_PA21R_TortillaEspanola_Burn.png", {52, 56}, 1005, from(27)},
    {517, "Flan", "NEW_PA21R_Flan.png", "NEW_PA21R_Flan_Burn.png", {62}, {0, 1}, from(16)},
    {518, "Roasted Cod N Calcots", "NEW_PA21R_RoastedCodNCalcots.png", "NEW_PA21R_RoastedCodNCalcots_Burn.png", {57, 60}, 1004, from(19)},
};
// A machine opens on the same level as the earliest dish it makes: the oven at 25 with 506,
// although 516 follows at 27, and the karahi at 22 with 509. Shift a dish and its machine may have
// to follow. The "2" in the gain stands just at machines with a second place in the kitchen.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Grill", "NEW_PA21M_Grill_Upgrade.png", "3", from(5)},
    {1002, "Soup Pot", "NEW_PA21M_SoupMaker_Upgrade.png", "3", from(2)},
    {1003, "Karahi", "NEW_PA21M_DeepPan_Upgrade.png", "23", from(22)},
    {1004, "Frying Pan", "NEW_PA21M_PanFry_Upgrade.png", "23", from(1)},
    {1005, "Oven", "NEW_PA21M_Oven_Upgrade.png", "23", from(25)},
    {1006, "Cooker", "PA21M_Cooker_Upgrade.png", "3", never(170)},
    {1007, "Drink Maker", "NEW_PA21M_Juice_Upgrade.png", "3", from(13)},
    {1008, "Fryer", "NEW_PA21M_Fryer_Upgrade.png", "23", from(8)},
    {1009, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Rows carry no level number, so their position counts: three for each of the 40 levels, and one
// row too few would shift all that follow. In the orders, numbers are dish numbers less 500, a
// space parts the orders and a plus joins dishes in one order: "6+5" asks for 506 and 505
// together. Order just dishes already open on that level.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "5 5 5"}, {44, 33}, {55, 42},  // 1
    {30, 25, "3 5 3"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 40},  // 4
    {36, 23}, {47, 31}, {61, 39},  // 5
    {39, 22}, {46, 31}, {56, 40},  // 6
    {42, 21}, {50, 30}, {64, 36},  // 7
    {75, 45}, {100, 60}, {106, 60},  // 8
    {88, 53}, {117, 67}, {123, 65},  // 9
    {103, 62}, {140, 72}, {177, 77, "5 7 3 8 7 8 5 3+5 13 5 7"},  // 10
    {121, 50}, {177, 72}, {192, 68},  // 11
    {155, 56}, {192, 67}, {229, 77},  // 12
    {145, 63}, {215, 86}, {200, 90},  // 13
    {180, 66}, {217, 76}, {248, 88},  // 14
    {198, 74}, {275, 91}, {272, 90},  // 15
    {177, 68}, {257, 86}, {291, 96},  // 16
    {250, 58}, {282, 84}, {327, 86},  // 17
    {238, 67}, {324, 91}, {343, 104},  // 18
    {244, 79}, {305, 95}, {314, 95},  // 19
    {275, 79}, {355, 97}, {389, 109},  // 20
    {272, 76}, {392, 104}, {447, 113},  // 21
    {285, 90}, {361, 108}, {390, 122},  // 22
    {318, 94}, {420, 124}, {463, 122},  // 23
    {370, 82}, {447, 101}, {460, 115},  // 24
    {340, 106}, {448, 133}, {488, 142},  // 25
    {358, 107}, {469, 135}, {485, 145},  // 26
    {365, 121}, {470, 155}, {546, 151},  // 27
    {350, 100}, {506, 119}, {549, 124},  // 28
    {423, 122}, {555, 149}, {604, 153},  // 29
    {381, 126, "11 16 3 13+11 11 17+7 4 18+11 9+16 18 16 6+5 9 18 6 11 3 4+11"},  // 30.1
    {531, 149},  // 30.2
    {614, 170},  // 30.3
    {384, 112}, {530, 150}, {586, 151},  // 31
    {502, 114}, {577, 146}, {672, 165},  // 32
    {478, 103}, {629, 132}, {672, 144},  // 33
    {524, 124}, {653, 149}, {679, 170},  // 34
    {536, 122}, {687, 157}, {733, 168},  // 35
    {536, 104}, {648, 136}, {767, 153},  // 36
    {588, 128}, {742, 167}, {785, 175},  // 37
    {543, 131}, {701, 166}, {768, 180},  // 38
    {640, 118}, {800, 148}, {840, 155},  // 39
    {640, 117},  // 40.1
    {800, 147},  // 40.2
    {880, 161, "11 13+3 16 9+11 8+11 11 18 11 7 18+16 16 6+11 16 3 17 16 18+11 11+17 18 4+11 7 3 9+18 8+17 18+8 3+11 16+17 13+11 9+11"},  // 40.3
};
// The cards follow the order in which dishes open: 505 on level 1, 503 on 2, 507 on 5, up to 511
// on 30. Each dish that opens is here once, twelve in all. A changed opening level may call for a
// new order here.
constexpr int dishCards[]{505, 503, 507, 508, 513, 504, 517, 518, 509, 506, 516, 511};
// Sorted by opening level too, from 1004 on level 1 to 1005 on 25. The cooker 1006 is left out
// because it never opens, and the storage place 1009 because it has no picture to show.
constexpr int machineCards[]{1004, 1002, 1001, 1008, 1007, 1003, 1005};
// clang-format on
}  // namespace

const CompleteTruck truck21({
    .number = 21,
    .name = "Spain",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011112121211212121212112221211000000",
    .drawing = "NEWFT21_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 3, .FileNumber = 2, .mark = "NEW"},
    .signs = {{234, 246}, {224, 215}, {93, 179}, {209, 178}, {348, 188}, {100, 180}, {250, 180}},
    .story = {"Spain Truck",
              {219, 247},
              "Get Yourself Ready To Cook Spanish Cuisine! We have Lined Up Some Of The Most Consumed "
              "Recipes From Spain. Put Your Chef Cap On And Start Cooking!!"},
    .edition = 2,
    .customs = {.promisesLess = true},
});

}  // namespace game
