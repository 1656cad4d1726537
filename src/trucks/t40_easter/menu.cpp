// Truck 40, Easter: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P40_RawMeat.png"},
    {52, "P40_RawDonut.png"},
    {53, "P40_RawCake.png"},
    {54, "P40_RawSausage.png"},
    {55, "P40_RawPotatoNest.png"},
    {56, "P40_Rawbandtcake.png"},
    {57, "P40_RawBread.png"},
    {58, "P40_RawCreamroll.png"},
};
// The maker ties a dish to the cooker row of the same item, which must list the dish too. Dishes
// 501 to 503 have neither recipe nor burnt picture because a tap makes them and they cannot burn.
// Rows go by id, not by opening level: 504 is the first to open, at level 1.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Strawberry Juice", "PA40R_Straberydrink.png", {}, {}, 1001, from(14)},
    {502, "Coconut Cake", "PA40R_CoconutCake.png", {}, {}, 1002, from(26)},
    {503, "Easter Drink", "PA40R_Easterdrink.png", {}, {}, 1003, from(5)},
    {504, "Potato Nest", "PA40R_Potetonest.png", "PA40R_Potetonestburn.png", {55}, 1004, from(1)},
    {505, "Sausage", "PA40R_Sausage.png", "PA40R_Sausageburn.png", {54}, 1004, from(23)},
    {506, "Cream Roll", "PA40R_Creamroll.png", "PA40R_Creamrollburn.png", {58}, 1005, from(20)},
    {507, "Donut", "PA40R_Donut.png", "PA40R_Donutburn.png", {52}, 1006, from(17)},
    {508, "Bundt Cake", "PA40R_Bandtcake.png", "PA40R_Bandtcakeburn.png", {56}, 1006, from(8)},
    {509, "Ham", "PA40R_Hammeat.png", "PA40R_Hammeatburn.png", {51}, 1007, from(2)},
    {510, "Easter Cake", "PA40R_Eastercake.png", "PA40R_EastercakeBurn.png", {53}, 1008, from(11)},
    {511, "Egg Slice", "PA40R_Eggslice.png", "PA40R_Eggsliceburn.png", {57}, 1009, from(29)},
};
// A machine opens with the earliest of its dishes: 1006 makes 507 from level 17 and 508 from level
// 8, so it opens at 8. Keep the two tables in step when a level changes. Row 1010 has no name,
// picture or gain, and lists four openings instead of one; the truck names it as its storage
// place.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Strawberry Juicer", "PA40P_StraberyDrink.png", "3", from(14)},
    {1002, "Coconut Cake", "PA40P_CoconutCake.png", "3", from(26)},
    {1003, "Juicer", "PA40P_EasterDrink.png", "3", from(5)},
    {1004, "Fryer", "PA40P_Fryer.png", "23", from(1)},
    {1005, "Oven", "PA40P_CreamOven.png", "3", from(20)},
    {1006, "Oven", "PA40P_Oven.png", "23", from(8)},
    {1007, "FryPan", "PA40P_Meatpan.png", "3", from(2)},
    {1008, "Fridge", "PA40P_Fridge.png", "3", from(11)},
    {1009, "FryPan", "PA40P_Breadpan.png", "3", from(29)},
    {1010, {}, {}, {}, {10, 20, 30, 40}},
};
// Three rows make a level, so the 40 levels need exactly 120 rows, and the position alone says
// which is which: the third row of level 10 has index 9 * 3 + 2 = 29. Orders name dishes by what
// follows 500, so 4 is 504 and 4+8 asks for 504 and 508 together. A listed dish must be open by
// then: level 2 can ask for 9 because 509 opens there.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "4 4 4"}, {44, 33}, {55, 42},  // 1
    {30, 25, "9 4 9"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 40},  // 4
    {36, 23}, {47, 31}, {61, 38},  // 5
    {36, 23}, {46, 31}, {59, 39},  // 6
    {39, 22}, {50, 31}, {64, 38},  // 7
    {75, 45}, {100, 56}, {100, 59},  // 8
    {100, 49}, {117, 67}, {126, 64},  // 9
    {124, 52}, {149, 69}, {180, 77, "3 8 3 9 4+8 3 4 9 4 3 9"},  // 10
    {109, 50}, {177, 75}, {171, 74},  // 11
    {182, 51}, {210, 64}, {223, 80},  // 12
    {160, 56}, {218, 83}, {221, 85},  // 13
    {174, 64}, {217, 74}, {263, 86},  // 14
    {213, 67}, {275, 86}, {284, 87},  // 15
    {207, 67}, {278, 87}, {321, 100},  // 16
    {205, 70}, {282, 93}, {318, 86},  // 17
    {226, 80}, {327, 98}, {358, 105},  // 18
    {244, 86}, {302, 115}, {302, 115},  // 19
    {272, 91}, {346, 112}, {353, 124},  // 20
    {284, 85}, {392, 117}, {462, 123},  // 21
    {282, 101}, {355, 121}, {405, 136},  // 22
    {303, 92}, {438, 116}, {457, 131},  // 23
    {361, 88}, {453, 105}, {472, 121},  // 24
    {373, 98}, {448, 135}, {494, 135},  // 25
    {343, 108}, {442, 137}, {509, 133},  // 26
    {416, 102}, {500, 144}, {537, 146},  // 27
    {416, 95}, {536, 121}, {561, 126},  // 28
    {351, 136, "11 10 11 5 2 6 10+11 1+11 2 11 10+11 11+5 9 2 10 1 5+2 10+11"},  // 29.1
    {552, 146},  // 29.2
    {559, 161},  // 29.3
    {429, 119}, {537, 151}, {626, 169},  // 30
    {384, 118}, {548, 161}, {589, 168},  // 31
    {427, 128}, {589, 155}, {639, 178},  // 32
    {478, 110}, {662, 138}, {678, 146},  // 33
    {527, 135}, {656, 159}, {745, 177},  // 34
    {542, 130}, {678, 169}, {715, 179},  // 35
    {548, 110}, {708, 144}, {773, 162},  // 36
    {588, 138}, {751, 175}, {776, 190},  // 37
    {549, 139}, {719, 167}, {777, 191},  // 38
    {640, 121}, {800, 156}, {840, 160},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "5 10 9 7 1+9 10+11 6+5 8+11 10+11 11+2 5 10 11 6+5 10+2 3+5 9 5+1 11 2 5 6 7+5 3 10 11+5 10+2 11+10 9+10"},  // 40.3
};
// The three rows differ only in their dish. Those dishes open at levels 23, 11 and 29, all below
// the 35 that begins each row.
constexpr Favourite favourites[]{{35, 40, 505, 3}, {35, 40, 510, 3}, {35, 40, 511, 3}};
// All eleven dishes in the order they open, from 504 at level 1 to 511 at level 29, and not by id.
// Move a dish's opening and its card may have to move too.
constexpr int dishCards[]{504, 509, 503, 508, 510, 501, 507, 506, 505, 502, 511};
// Sorted by opening level like the dishes; 1010 is left out, as it has no name or picture to put
// on a card.
constexpr int machineCards[]{1004, 1007, 1003, 1006, 1008, 1001, 1005, 1002, 1009};
// clang-format on
}  // namespace

// The last dish and last machine must follow the ends of their tables when a row is added. The
// keys string has forty characters, as many as there are levels, so a change in the number of
// levels touches both.
const CompleteTruck truck40({
    .number = 40,
    .name = "Easter",
    .levels = 40,
    .lastDish = 511,
    .lastMachine = 1010,
    .storagePlace = 1010,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000121212121212222121221211221110000000",
    .drawing = "FT40_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 1.9f, .FileNumber = 2},
    .signs = {{190, 235}, {187, 204}, {73, 179}, {189, 178}, {308, 188}, {105, 170}, {255, 170}},
    .story = {"Easter Truck",
              {190, 235},
              "Friends, It's Time To Celebrate Easter Festival With Some Mouthwatering Recipes. Put Your "
              "Chef Cap On And Start Cooking!!."},
    .clock = Clock::AsListed,
    .favourites = favourites,
});

}  // namespace game
