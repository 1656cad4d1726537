// Truck 42, Mother's Day: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P42_RawPenCake.png"},
    {52, "P42_RawNachos.png"},
    {53, "P42_RawMeat.png"},
    {54, "P42_RawRolls.png"},
    {55, "P42_RawBread.png"},
    {56, "P42_RawWaffle.png"},
    {57, "P42_RawChicken.png"},
    {58, "P42_RawPie.png"},
    {59, "P42_RawCupCake.png"},
    {60, "P42_RawCake.png"},
};
// CupCake and Cake have a raw but maker 0: the shelf in mothers_day.cpp links raws 59 and 60
// straight to dishes 502 and 503, so no machine stands between. Orange Juice is the opposite, a
// machine with no raw. These three have no burnt picture, while the eight dishes made on cookers
// each have one. The maker given here must agree with the dishes listed in that machine's kitchen
// row, as 507 and 510 do with the fryer.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Orange Juice", "PA42R_Juice.png", {}, {}, 1001, from(11)},
    {502, "CupCake", "PA42R_CupCake.png", {}, {59}, {0, 1}, from(20)},
    {503, "Cake", "PA42R_Cake.png", {}, {60}, {0, 1}, from(8)},
    {504, "Bacon Egg Bread", "PA42R_EggBread.png", "PA42R_EggBreadBurn.png", {55}, 1007, from(14)},
    {505, "Crescent Rolls", "PA42R_Rolls.png", "PA42R_RollsBurn.png", {54}, 1005, from(5)},
    {506, "Grilled Meat", "PA42R_Meat.png", "PA42R_MeatBurn.png", {53}, 1002, from(23)},
    {507, "Chicken Skillet", "PA42R_Chicken.png", "PA42R_ChickenBurn.png", {57}, 1003, from(17)},
    {508, "PanCake", "PA42R_PenCake.png", "PA42R_PenCakeBurn.png", {51}, 1006, from(29)},
    {509, "Pie", "PA42R_Pie.png", "PA42R_PieBurn.png", {58}, 1005, from(26)},
    {510, "Nachos", "PA42R_Nachos.png", "PA42R_NachosBurn.png", {52}, 1003, from(2)},
    {511, "Waffle", "PA42R_Waffle.png", "PA42R_WaffleBurn.png", {56}, 1004, from(1)},
};
// The three machines with gain 23 are the ones whose kitchen rows have a second place or glass
// with opensAt 3: juicer, fryer and oven. Two rows share the name Pan, so only the id tells the
// pancake pan 1006 from the egg pan 1007. Opening levels match the earliest dish, as the Oven's 5
// does for 505, with 509 following at 26. Row 1008 is the storage place.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Juicer", "PA42P_Juicer.png", "23", from(11)},
    {1002, "Griller", "PA42P_Griller.png", "3", from(23)},
    {1003, "Fryer", "PA42P_Fryer.png", "23", from(2)},
    {1004, "Waffle Machine", "PA42P_WaffleMachine.png", "3", from(1)},
    {1005, "Oven", "PA42P_Oven.png", "23", from(5)},
    {1006, "Pan", "PA42P_PanCakePan.png", "3", from(29)},
    {1007, "Pan", "PA42P_EggPan.png", "3", from(14)},
    {1008, {}, {}, {}, {10, 20, 30, 40}},
};
// Rows are found by position, three to a level, so keep the count at 120 for forty levels. Most
// rows leave the orders empty; five spell them out. In level 10 the entry 10+11 asks for 510 and
// 511 together, so its eleven entries hold twelve dishes. Level 29.1 starts with 8, the dish 508
// that opens at that very level; an earlier level must not list it. Coins need not rise from row
// to row: level 13 goes from 221 to 203.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "11 11 11"}, {44, 33}, {55, 42},  // 1
    {30, 25, "10 11 10"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 39},  // 4
    {36, 23}, {47, 30}, {58, 38},  // 5
    {33, 24}, {49, 30}, {62, 38},  // 6
    {39, 23}, {50, 30}, {64, 38},  // 7
    {84, 38}, {100, 48}, {106, 49},  // 8
    {97, 42}, {120, 58}, {135, 61},  // 9
    {118, 45}, {146, 60}, {180, 69, "5 3 10+11 3 11 10 5 10 5 11 5"},  // 10
    {115, 54}, {165, 69}, {177, 67},  // 11
    {161, 51}, {180, 65}, {229, 72},  // 12
    {142, 56}, {221, 74}, {203, 77},  // 13
    {180, 65}, {220, 67}, {251, 84},  // 14
    {201, 71}, {266, 92}, {269, 89},  // 15
    {207, 63}, {269, 89}, {315, 102},  // 16
    {226, 64}, {300, 85}, {288, 84},  // 17
    {244, 70}, {327, 90}, {355, 102},  // 18
    {277, 82}, {320, 105}, {311, 109},  // 19
    {263, 74}, {325, 93}, {377, 106},  // 20
    {272, 72}, {368, 107}, {450, 111},  // 21
    {309, 82}, {349, 101}, {408, 110},  // 22
    {300, 91}, {396, 115}, {448, 121},  // 23
    {352, 82}, {435, 103}, {454, 116},  // 24
    {376, 86}, {478, 119}, {512, 125},  // 25
    {334, 96}, {418, 122}, {485, 134},  // 26
    {356, 104}, {515, 133}, {531, 137},  // 27
    {398, 89}, {509, 109}, {549, 117},  // 28
    {414, 110, "8 4 9 7+3 1 5 11 9 3+2 9+7 3 7 4+2 11+10 7+4 6 8 9"},  // 29.1
    {543, 143},  // 29.2
    {562, 144},  // 29.3
    {447, 108}, {567, 135}, {611, 170},  // 30
    {423, 111}, {575, 141}, {616, 152},  // 31
    {472, 116}, {589, 147}, {657, 163},  // 32
    {505, 97}, {650, 135}, {693, 142},  // 33
    {533, 123}, {623, 158}, {709, 173},  // 34
    {542, 124}, {660, 163}, {712, 170},  // 35
    {557, 103}, {711, 135}, {782, 153},  // 36
    {588, 129}, {760, 161}, {782, 177},  // 37
    {549, 127}, {698, 163}, {777, 176},  // 38
    {640, 113}, {800, 142}, {840, 151},  // 39
    {640, 117},  // 40.1
    {800, 146},  // 40.2
    {880, 162, "1+11 7 6 10+9 11+8 8+11 5 7 10 5+6 2+11 7 9 2 9 11+1 10+5 6 8 9+5 11 2+7 10+8 8+9 7+8 1+6 7+6 8 9"},  // 40.3
};
// Dishes 507, 508 and 509 open at 17, 29 and 26. A dish id changed in the table above must be
// changed here as well.
constexpr Favourite favourites[]{{35, 40, 507, 3}, {35, 40, 508, 3}, {35, 40, 509, 3}};
// All eleven dishes appear once, by opening level: 511 at 1, 510 at 2, 505 at 5 and so on to 508
// at 29.
constexpr int dishCards[]{511, 510, 505, 503, 501, 504, 507, 502, 506, 509, 508};
// The seven real machines by opening level, from 1004 at 1 to 1006 at 29. The storage place 1008
// stays out.
constexpr int machineCards[]{1004, 1003, 1005, 1001, 1007, 1002, 1006};
// clang-format on
}  // namespace

// The number 42 is also what kitchen42 gives as its truck, so the two must stay equal. The ids 511
// and 1008 repeat the ends of the dish and machine tables, and 1008 is named twice because the
// last machine row is the storage place. A new machine row therefore touches lastMachine and
// perhaps storagePlace. The keys string is forty characters long, as many as there are levels.
const CompleteTruck truck42({
    .number = 42,
    .name = "Mother's Day",
    .levels = 40,
    .lastDish = 511,
    .lastMachine = 1008,
    .storagePlace = 1008,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000121212221112212221211212221110000000",
    .drawing = "FT42_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.1f, .FileNumber = 2},
    .signs = {{195, 237}, {207, 205}, {83, 179}, {199, 178}, {318, 188}, {105, 170}, {255, 170}},
    .story = {"Mother's Day Truck",
              {203, 237},
              "Friends, It's Time To Celebrate Mother's day With Some Mouthwatering Recipes. Get Your Spoons "
              "and Forks Ready To Enjoy Valentine Food."},
    .clock = Clock::AsListed,
    .favourites = favourites,
});

}  // namespace game
