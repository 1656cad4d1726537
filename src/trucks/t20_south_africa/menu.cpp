// Truck 20, South Africa: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P20_Chicken.png"},
    {52, "P20_Egg.png"},
    {53, "NEW_P20_HotDog.png"},
    {54, "NEW_P20_Masala.png"},
    {55, "P20_Potato.png"},
    {56, "NEW_P20_Rice.png"},
    {57, "NEW_P20_Bread.png"},
    {58, "NEW_P20_Cheese.png"},
    {59, "NEW_P20_Dessert.png"},
    {60, "NEW_P20_Dough.png"},
    {61, "NEW_P20_Meat.png"},
    {62, "P20_Satay.png"},
};
// Soup (501) and Dom Pedro (518) have an empty recipe, so no raw leads to them, and Dom Pedro has
// no burnt picture either. Six dishes never open, and raws 52, 55 and 62 serve only such dishes.
// Recipes of one maker must stay different: the karahi takes bread (57) for both 505 and 507, and
// only the second raw, 61 or 54, tells which dish it is.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Tumisian Chickpea Soup", "NEW_PA20R_TumisianChickpeaSoup.png", "NEW_PA20R_TumisianChickpeaSoup_Burn.png", {}, 1002, from(1)},
    {502, "BBQ Boerewors", "NEW_PA20R_BBQBoerewors.png", "NEW_PA20R_BBQBoerewors_Burn.png", {53}, 1001, from(19)},
    {503, "Lasagna", "NEW_PA20R_Lasagna.png", "NEW_PA20R_Lasagna_Burn.png", {54, 61}, 1005, from(10)},
    {504, "Camembert", "PA20R_Camembert.png", "PA20R_Camembert_Burn.png", {58, 57}, 1005, never(170)},
    {505, "Bunny Chow", "PA20R_BunnyChow.png", "PA20R_BunnyChow_Burn.png", {57, 61}, 1003, never(170)},
    {506, "Koeksisters", "NEW_PA20R_Koeksisters.png", "NEW_PA20R_Koeksisters_Burn.png", {60}, 1007, from(5)},
    {507, "Vetkoek N Curry Mince", "NEW_PA20R_VetkoekNCurryMince.png", "NEW_PA20R_VetkoekNCurryMince_Burn.png", {57, 54}, 1003, from(25)},
    {508, "Dessert Vetkoek", "NEW_PA20R_DessertVetkoek.png", "NEW_PA20R_DessertVetkoek_Burn.png", {59}, 1005, from(2)},
    {509, "Tavuk Pirzola Tarifi", "NEW_PA20R_TavukPirzolaTarifi.png", "NEW_PA20R_TavukPirzolaTarifi_Burn.png", {51, 56}, 1004, from(27)},
    {510, "Rice Meal", "PA20R_RiceMeal.png", "PA20R_RiceMeal_Burn.png", {56, 54}, 1004, never(170)},
    {511, "Lobster Poutine", "PA20R_LobsterPoutine.png", "PA20R_LobsterPoutine_Burn.png", {58, 55}, 1003, never(170)},
    {512, "Bobotie", "PA20R_Bobotie.png", "PA20R_Bobotie_Burn.png", {52, 61}, 1005, never(170)},
    {513, "Fufu", "NEW_PA20R_Fufu.png", "NEW_PA20R_Fufu_Burn.png", {60, 61}, 1003, from(22)},
    {514, "Pork Tenderloin", "NEW_PA20R_PorkTenderloin.png", "NEW_PA20R_PorkTenderloin_Burn.png", {61}, 1004, from(8)},
    {515, "Satay", "PA20R_Satay.png", "PA20R_Satay_Burn.png", {62}, 1001, never(170)},
    {516, "Corn Dogs", "NEW_PA20R_CornDogs.png", "NEW_PA20R_CornDogs_Burn.png", {58, 53}, 1007, from(13)},
    {517, "Fried Chicken", "NEW_PA20R_FriedChicken.png", "NEW_PA20R_FriedChicken_Burn.png", {51}, 1001, {30, 33, 36, 38}},
    {518, "Dom Pedro", "NEW_PA20R_DomPedro.png", {}, {}, 1006, from(16)},
};
// Ids count anew for each truck: 1008 is the storage place here but the ice maker in Hawaii. Each
// cooker opens with its earliest dish, so the karahi (1003) comes at 22 with fufu (513), not at 25
// with vetkoek (507). If an earlier dish is given to a cooker, bring its opening level down too.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Grill", "NEW_PA20M_Grill_Upgrade.png", "23", from(19)},
    {1002, "Soup Pot", "NEW_PA20M_SoupMaker_Upgrade.png", "3", from(1)},
    {1003, "Karahi", "NEW_PA20M_DeepPan_upgrade.png", "23", from(22)},
    {1004, "Frying Pan", "NEW_PA20M_PanFry_Upgrade.png", "23", from(8)},
    {1005, "Oven", "NEW_PA20M_Oven_Upgrade.png", "23", from(2)},
    {1006, "Drink Maker", "NEW_PA20M_JuicePot_Upgrade.png", "23", from(16)},
    {1007, "Fryer", "NEW_F20_Fryer_Upgrade.png", "23", from(5)},
    {1008, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// The rows run on in threes, so level 30 starts after 29 x 3 = 87 rows, and its three lines are
// still one level. The numbers in the orders are dish ids less 500: "8 1 8" at level 2 asks for
// 508, 501 and 508, and 508 opens at that very level. Coins need not rise within a level; both
// later rows of level 9 ask for 123 in 65 seconds.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "1 1 1"}, {44, 33}, {55, 42},  // 1
    {30, 25, "8 1 8"}, {40, 33}, {50, 42},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 23}, {44, 31}, {55, 39},  // 4
    {33, 24}, {47, 30}, {64, 39},  // 5
    {39, 22}, {49, 30}, {56, 40},  // 6
    {39, 22}, {53, 29}, {67, 36},  // 7
    {75, 43}, {106, 56}, {100, 60},  // 8
    {88, 53}, {123, 65}, {123, 65},  // 9
    {109, 56}, {131, 69}, {168, 74, "14 8 3 6 1 3 14+1 1 6 1 3"},  // 10
    {121, 46}, {162, 69}, {168, 67},  // 11
    {158, 52}, {216, 59}, {244, 76},  // 12
    {148, 54}, {212, 78}, {209, 80},  // 13
    {195, 58}, {223, 66}, {257, 78},  // 14
    {189, 60}, {275, 82}, {278, 79},  // 15
    {201, 71}, {272, 87}, {303, 101},  // 16
    {235, 66}, {291, 94}, {303, 88},  // 17
    {250, 73}, {321, 95}, {364, 105},  // 18
    {256, 89}, {329, 104}, {317, 109},  // 19
    {275, 91}, {352, 108}, {392, 121},  // 20
    {278, 88}, {362, 129}, {432, 126},  // 21
    {279, 101}, {364, 116}, {381, 130},  // 22
    {318, 100}, {426, 132}, {469, 138},  // 23
    {382, 88}, {411, 119}, {487, 118},  // 24
    {334, 108}, {469, 131}, {473, 144},  // 25
    {367, 103}, {469, 135}, {515, 143},  // 26
    {395, 108}, {476, 145}, {507, 153},  // 27
    {395, 92}, {506, 118}, {525, 126},  // 28
    {450, 110}, {522, 144}, {604, 148},  // 29
    {429, 113, "17 1 6+1 2 16 13+1 1 18 2+8 9 14+9 1 13 17 14 18+6 13 2+7"},  // 30.1
    {513, 144},  // 30.2
    {581, 164},  // 30.3
    {393, 109}, {536, 146}, {565, 153},  // 31
    {487, 117}, {571, 143}, {681, 162},  // 32
    {487, 101}, {620, 130}, {672, 140},  // 33
    {536, 125}, {668, 152}, {739, 170},  // 34
    {530, 126}, {690, 160}, {733, 171},  // 35
    {551, 105}, {699, 137}, {782, 153},  // 36
    {597, 131}, {736, 169}, {797, 177},  // 37
    {564, 132}, {707, 166}, {786, 184},  // 38
    {640, 119}, {800, 149}, {840, 157},  // 39
    {640, 119},  // 40.1
    {800, 149},  // 40.2
    {880, 164, "6 7 17+18 9+1 17 18+13 13 17+18 9+13 13 18+17 9 3 13+17 8+17 9 16+7 9+17 18 9 18+13 13+7 9 1+6 8 7 13 9+17 18+13"},  // 40.3
};
// Again the order of opening, from the soup at 1 to the fried chicken at 30, without the six
// dishes that never open. Swapping the opening levels of two dishes means swapping them here as
// well.
constexpr int dishCards[]{501, 508, 506, 514, 503, 516, 518, 502, 513, 507, 509, 517};
// All seven cookers by opening level, from the soup pot at 1 to the karahi at 22. Only the storage
// place, 1008, has no card.
constexpr int machineCards[]{1002, 1005, 1007, 1004, 1006, 1001, 1003};
// clang-format on
}  // namespace

// Tables of the same names stand in the Hawaii menu; the unnamed namespace keeps each set to its
// own file, so this truck takes the ones above. With fewer machines than Hawaii, the last machine
// and the storage place are both 1008, and a cooker added behind it would part the two fields. The
// keys again count forty, one for each of the .levels.
const CompleteTruck truck20({
    .number = 20,
    .name = "South Africa",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1008,
    .storagePlace = 1008,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000112112111111212121212211221111000000",
    .drawing = "NEWFT20_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.5f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{228, 231}, {224, 199}, {93, 159}, {209, 158}, {348, 168}, {100, 157}, {250, 157}},
    .story = {"South Africa Truck",
              {224, 229},
              "Welcome To This South African Food Truck! Here, You Can Prepare Some Of The Delicious And "
              "Most Popular Recipes From South Africa. Enjoy South African Food!"},
    .edition = 2,
    .customs = {.promisesLess = true},
});

}  // namespace game
