// Truck 41, Eid al-Fitr: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P41_RawRice.png"},
    {52, "P41_RawRoll.png"},
    {53, "P41_RawCheese.png"},
    {54, "P41_RawTanduriChicken.png"},
    {55, "P41_RawCheeseBall.png"},
    {56, "P41_RawSeek.png"},
    {57, "P41_RawMeat.png"},
    {58, "P41_RawGreekCake.png"},
    {59, "P41_RawEgg.png"},
};
// The recipe holds raw ids from the table above and the maker is a machine id, so the three tables
// must change together. Each of the nine raws feeds exactly one dish. Sheer Khurma and Coffee have
// an empty recipe because their machines need no raw; Greek Cake is the reverse, with raw 58 and
// maker 0, which is no machine. Those three also have no burnt picture.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Greek Cake", "PA41R_GreekCake.png", {}, {58}, {0, 0}, from(8)},
    {502, "Sheer Khurma", "PA41R_SheerKhurma.png", {}, {}, 1001, from(14)},
    {503, "Cheese Ball", "PA41R_CheeseBall.png", "PA41R_CheeseBallBurn.png", {55}, 1004, from(1)},
    {504, "Crispy Cheese", "PA41R_CrispyCheese.png", "PA41R_CrispyCheeseBurn.png", {53}, 1004, from(17)},
    {505, "Egg Curry", "PA41R_EggCury.png", "PA41R_EggCuryBurn.png", {59}, 1003, from(23)},
    {506, "Kabab", "PA41R_Kabab.png", "PA41R_KababBurn.png", {51}, 1002, from(2)},
    {507, "Chicken Korma", "PA41R_Korma.png", "PA41R_KormaBurn.png", {57}, 1005, from(29)},
    {508, "Seekh", "PA41R_Sikh.png", "PA41R_SikhBurn.png", {56}, 1007, from(5)},
    {509, "Tandoori Chicken", "PA41R_TanduriChicken.png", "PA41R_TanduriChickenBurn.png", {54}, 1006, from(11)},
    {510, "Coffee", "PA41R_Coffee.png", {}, {}, 1008, from(20)},
    {511, "Roll", "PA41R_ZataRoll.png", "PA41R_ZataRollBurn.png", {52}, 1006, from(26)},
};
// A machine opens at the level of its earliest dish, so a dish is not on offer without its maker:
// the Fryer opens at 1 for dish 503 although 504 waits until 17, and the Oven at 11 for 509
// although 511 waits until 26. Move both levels together. Row 1009 makes no dish; it is the
// storage place named in truck41, with four opening levels of its own.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Sheer Khorma", "PA41P_SheerKhorma.png", "3", from(14)},
    {1002, "Steamer", "PA41P_Steamer.png", "3", from(2)},
    {1003, "Karahi", "PA41P_Karahi.png", "3", from(23)},
    {1004, "Fryer", "PA41P_Fryer.png", "23", from(1)},
    {1005, "Pan", "PA41P_Pan.png", "3", from(29)},
    {1006, "Oven", "PA41P_Oven.png", "23", from(11)},
    {1007, "Griller", "PA41P_Griller.png", "3", from(5)},
    {1008, "Coffee Jug", "PA41P_CofeeJug.png", "3", from(20)},
    {1009, {}, {}, {}, {10, 20, 30, 40}},
};
// Three rows make a level and no row carries its level number, so position alone ties them
// together: row s of level n sits at index 3(n-1)+s-1, which puts 29.1 at 84 and 40.3 at 119. A
// row added or dropped shifts everything after it. An order number is the dish id less 500, and +
// joins two dishes in one entry, so 3+6 is 503 with 506. Listed dishes must already be open. Coins
// and seconds may fall within a level, as 230 to 212 in level 13.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "3 3 3"}, {44, 33}, {55, 42},  // 1
    {30, 25, "6 3 6"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {36, 23}, {50, 30}, {61, 38},  // 5
    {36, 23}, {46, 31}, {65, 37},  // 6
    {39, 22}, {50, 30}, {67, 37},  // 7
    {75, 34}, {100, 48}, {100, 44},  // 8
    {100, 44}, {117, 47}, {120, 56},  // 9
    {118, 44}, {149, 59}, {180, 62, "3 1 8 3+6 6 1 8 6 1 6 3"},  // 10
    {109, 47}, {177, 65}, {180, 61},  // 11
    {155, 55}, {201, 63}, {238, 70},  // 12
    {166, 53}, {230, 75}, {212, 77},  // 13
    {189, 65}, {211, 71}, {251, 82},  // 14
    {210, 61}, {269, 86}, {272, 85},  // 15
    {207, 62}, {281, 79}, {306, 95},  // 16
    {238, 60}, {297, 75}, {291, 86},  // 17
    {265, 61}, {330, 85}, {355, 91},  // 18
    {256, 79}, {332, 93}, {317, 99},  // 19
    {236, 89}, {316, 108}, {356, 117},  // 20
    {272, 81}, {371, 116}, {411, 125},  // 21
    {324, 88}, {379, 108}, {414, 120},  // 22
    {285, 101}, {435, 113}, {436, 129},  // 23
    {376, 80}, {429, 106}, {448, 121},  // 24
    {367, 95}, {439, 143}, {524, 135},  // 25
    {346, 91}, {448, 123}, {494, 135},  // 26
    {377, 110}, {524, 135}, {555, 138},  // 27
    {404, 90}, {497, 113}, {555, 124},  // 28
    {411, 111, "7 10 1 4 2+8 9 4+8 11 5 4 5+11 1+9 3 11 7+10 8 3+5 1"},  // 29.1
    {525, 138},  // 29.2
    {574, 141},  // 29.3
    {402, 121}, {549, 147}, {623, 166},  // 30
    {384, 131}, {536, 158}, {613, 148},  // 31
    {472, 119}, {577, 141}, {678, 162},  // 32
    {475, 108}, {656, 129}, {693, 140},  // 33
    {521, 133}, {644, 158}, {736, 170},  // 34
    {530, 125}, {681, 151}, {691, 175},  // 35
    {542, 107}, {708, 139}, {797, 153},  // 36
    {588, 133}, {739, 172}, {779, 176},  // 37
    {558, 130}, {698, 164}, {795, 180},  // 38
    {640, 117}, {800, 144}, {840, 152},  // 39
    {640, 119},  // 40.1
    {800, 144},  // 40.2
    {880, 161, "7 10+5 4+7 2+6 11 1 4 6+7 4 10+5 5+8 11 9 2+1 5+4 10 11 5 11 7 4+2 10 7+11 11+10 7+11 4 10+9 11+6 5+11"},  // 40.3
};
// The third value is a dish id and must exist in dishes; the three rows differ in nothing else.
constexpr Favourite favourites[]{{35, 40, 507, 3}, {35, 40, 510, 3}, {35, 40, 511, 3}};
// Sorted by opening level, not by id: 503 opens at 1, 506 at 2, then one dish every third level up
// to 507 at 29. A changed opening level means a changed place here.
constexpr int dishCards[]{503, 506, 508, 501, 509, 502, 504, 510, 505, 511, 507};
// This follows opening levels too, from 1004 at 1 to 1005 at 29, and leaves out 1009, which has no
// name or picture to show.
constexpr int machineCards[]{1004, 1002, 1007, 1006, 1001, 1008, 1003, 1005};
// clang-format on
}  // namespace

// The last ids must follow the tables: 511 closes dishes, and 1009 closes machines even though it
// is the storage place. The keys string has forty characters, one for each of the forty levels, so
// both change together. Designated initialisers have to keep the order in which the type declares
// its members.
const CompleteTruck truck41({
    .number = 41,
    .name = "Eid al-Fitr",
    .levels = 40,
    .lastDish = 511,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000111212121212222121222212121110000000",
    .drawing = "FT41_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 3.4f, .FileNumber = 2},
    .signs = {{195, 237}, {187, 204}, {73, 179}, {189, 178}, {308, 188}, {105, 170}, {255, 170}},
    .story = {"Eid al-Fitr Truck",
              {203, 237},
              "Eid Mubarak, Friends! It's Time To Serve Different Eid Dishes Like Cheese Ball, Sheer Khurma, "
              "Egg Cury, Seekh Kabab, Chicken Korma and Many More In This Eid Truck."},
    .clock = Clock::AsListed,
    .favourites = favourites,
});

}  // namespace game
