// Truck 43, Father's Day: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P43_RawPotato1.png"},
    {52, "P43_RawFish.png"},
    {53, "P43_RawConfit.png"},
    {54, "P43_RawEclairCake1.png"},
    {55, "P43_RawBread1.png"},
    {56, "P43_RawSurfTurf2.png", "P43_RawSurfTurf.png"},
    {57, "P43_RawBurger.png"},
    {58, "P43_RawChicken.png"},
    {59, "P43_RawChocoPie.png"},
};
// The recipe lists raw ids and the maker a machine id, and both must agree with the kitchen. Dish
// 504 takes raw 51 to machine 1002, and the fryer, item 1002, lists 504 among its dishes and its
// shows. Dishes 501 and 502 have no recipe, because the juicer works on a tap and the waffle
// machine starts by itself. Dishes 501 and 503 have no burnt picture: the juicer is set not to
// burn, and 503 comes ready from the shelf, which is why its maker is {0, 1} instead of a
// machine's id.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Shave Ice", "PA43R_Juice.png", {}, {}, 1001, from(11)},
    {502, "Eclair Stick", "PA43R_EclairStick.png", "PA43R_EclairStickBurn.png", {}, 1007, from(20)},
    {503, "ChocoPie", "PA43R_ChocoPie.png", {}, {59}, {0, 1}, from(8)},
    {504, "Potato Nest", "PA43R_Potatonest.png", "PA43R_PotatonestBurn.png", {51}, 1002, from(1)},
    {505, "Bread Slice", "PA43R_BreadSlice.png", "PA43R_BreadSliceBurn.png", {55}, 1006, from(26)},
    {506, "Burger", "PA43R_Burger.png", "PA43R_BurgerBurn.png", {57}, 1004, from(14)},
    {507, "Confit", "PA43R_Confit.png", "PA43R_ConfitBurn.png", {53}, 1002, from(17)},
    {508, "Grilled SalmonFish", "PA43R_SalmonFish.png", "PA43R_SalmonFishBurn.png", {52}, 1003, from(5)},
    {509, "Prosciutto Chicken", "PA43R_Chicken.png", "PA43R_ChickenBurn.png", {58}, 1005, from(2)},
    {510, "Surf Turf", "PA43R_SurfTurf.png", "PA43R_SurfTurfBurn.png", {56}, 1003, from(29)},
    {511, "Charlotte Cake", "PA43R_Cake.png", "PA43R_CakeBurn.png", {54}, 1005, from(23)},
};
// A machine opens together with the earliest of its dishes: 1003 is from(5) like dish 508, though
// its other dish 510 waits until 29. When a dish's opening moves, check its machine's too. The
// machines with a second place in the kitchen, 1002, 1003, 1005 and 1007, have the gain "23", and
// those with a single one have "3". Row 1008 makes no dish and has no name or picture; the truck
// below uses it as its storage place, and it opens in four steps, at 10, 20, 30 and 40.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Juicer", "PA43P_Juicer.png", "3", from(11)},
    {1002, "Fryer", "PA43P_Fryer.png", "23", from(1)},
    {1003, "Griller", "PA43P_Griller.png", "23", from(5)},
    {1004, "Pan", "PA43P_FryPan.png", "3", from(14)},
    {1005, "Oven", "PA43P_Oven.png", "23", from(2)},
    {1006, "Toaster", "PA43P_Toaster.png", "3", from(26)},
    {1007, "Waffle Machine", "PA43P_Wafflemachine.png", "23", from(20)},
    {1008, {}, {}, {}, {10, 20, 30, 40}},
};
// Three rows for each level, 120 in all. No row carries its level's number, so only its position
// tells which level it belongs to: counted from 0, the third row of level 10 is 9 * 3 + 2 = 29.
// Adding or dropping a single row would shift all that follow. The orders name dishes without the
// 500, so "9 4 9" asks for 509, 504 and 509, and a plus joins dishes of one order, as 3+9 does for
// 503 and 509. Such a list may name only dishes already open: 10 first appears in level 29, where
// 510 opens. Goals need not rise within a level: level 8 has 81, 100, then 97 coins.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "4 4 4"}, {44, 33}, {55, 42},  // 1
    {30, 25, "9 4 9"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {36, 23}, {50, 30}, {64, 37},  // 5
    {36, 23}, {49, 30}, {62, 38},  // 6
    {36, 24}, {50, 30}, {67, 36},  // 7
    {81, 32}, {100, 49}, {97, 50},  // 8
    {94, 43}, {120, 58}, {120, 54},  // 9
    {118, 48}, {140, 61}, {174, 68, "9 8 4 3 8 3 8 4 3+9 9 8"},  // 10
    {130, 52}, {171, 70}, {171, 66},  // 11
    {170, 51}, {195, 63}, {208, 76},  // 12
    {148, 57}, {212, 83}, {188, 88},  // 13
    {171, 64}, {217, 70}, {236, 89},  // 14
    {192, 72}, {275, 85}, {263, 97},  // 15
    {207, 65}, {254, 92}, {312, 101},  // 16
    {214, 68}, {282, 88}, {294, 85},  // 17
    {250, 72}, {309, 96}, {337, 102},  // 18
    {274, 77}, {359, 95}, {320, 99},  // 19
    {254, 87}, {328, 96}, {377, 109},  // 20
    {290, 79}, {404, 106}, {429, 122},  // 21
    {300, 92}, {385, 103}, {399, 126},  // 22
    {306, 92}, {402, 118}, {445, 120},  // 23
    {379, 80}, {432, 99}, {475, 111},  // 24
    {376, 94}, {472, 123}, {497, 134},  // 25
    {349, 102}, {451, 135}, {443, 151},  // 26
    {419, 100}, {512, 136}, {555, 140},  // 27
    {404, 98}, {524, 114}, {528, 133},  // 28
    {396, 110, "10 7 3 6+8 5 7 11 2+6 10+2 7 2+1 11 2+10 4 3+11 5 4 10"},  // 29.1
    {519, 137},  // 29.2
    {550, 150},  // 29.3
    {447, 109}, {552, 148}, {626, 166},  // 30
    {405, 109}, {563, 151}, {574, 160},  // 31
    {442, 121}, {559, 144}, {654, 160},  // 32
    {475, 104}, {647, 131}, {699, 141},  // 33
    {527, 131}, {638, 152}, {709, 173},  // 34
    {524, 125}, {681, 156}, {751, 166},  // 35
    {551, 103}, {708, 136}, {770, 152},  // 36
    {594, 129}, {736, 167}, {779, 177},  // 37
    {552, 130}, {704, 166}, {762, 184},  // 38
    {640, 117}, {800, 144}, {840, 153},  // 39
    {640, 118},  // 40.1
    {800, 148},  // 40.2
    {880, 163, "10 11+2 7 11 5 9 5+11 11+8 10+5 1 11 3+11 1 4+5 1+10 5+4 11+10 5 10 6 2 10 11 10+6 1+2 5+1 11+10 10+4 5+3"},  // 40.3
};
// The three dishes are the last ones to open: 511 at 23, 505 at 26 and 510 at 29. A dish put here
// should be open before its range begins.
constexpr Favourite favourites[]{{35, 40, 505, 3}, {35, 40, 510, 3}, {35, 40, 511, 3}};
// In the order in which the dishes open, not by id: 504 at 1, 509 at 2, 508 at 5, and so on to 510
// at 29. A dish that opens at another level should move here too.
constexpr int dishCards[]{504, 509, 508, 503, 501, 506, 507, 502, 511, 505, 510};
// Also in the order of opening, from 1002 at 1 to 1006 at 26. The storage place 1008 is left out,
// as it has neither name nor picture to show.
constexpr int machineCards[]{1002, 1005, 1003, 1001, 1004, 1007, 1006};
// clang-format on
}  // namespace

// Ties the tables above into one truck. The number must equal the .truck of its kitchen table, 43.
// The limits repeat what the tables hold and have to follow them: levels is the count of rows
// divided by three, lastDish is the id in the last dish row, and lastMachine the id in the last
// machine row, which here is the storage place as well.
const CompleteTruck truck43({
    .number = 43,
    .name = "Father's Day",
    .levels = 40,
    .lastDish = 511,
    .lastMachine = 1008,
    .storagePlace = 1008,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000121212121212122121221222121110000000",
    .drawing = "FT43_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.3f, .FileNumber = 2},
    .signs = {{228, 229}, {227, 197}, {83, 169}, {225, 168}, {350, 178}, {105, 170}, {255, 170}},
    .story = {"Father's Day Truck",
              {230, 229},
              "Get Yourself Ready To Cook Some delicious Recipe! We have Lined Up Some Of The Most Consumed "
              "Recipes from Father's Day Truck. Put Your Chef Cap On And Start Cooking!!"},
    .clock = Clock::AsListed,
    .favourites = favourites,
});

}  // namespace game
