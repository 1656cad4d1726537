// Truck 17, Busan: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "P17_Chicken.png"},
    {52, "NEW_P17_Fish.png"},
    {53, "NEW_P17_Shrimp.png"},
    {54, "NEW_P17_Daikon.png"},
    {55, "NEW_P17_Bun.png"},
    {56, "NEW_P17_Egg.png"},
    {57, "NEW_P17_MeatBall.png"},
    {58, "P17_Ship.png"},
    {59, "P17_Avocado.png"},
    {60, "NEW_P17_Masala.png"},
    {61, "NEW_P17_Momos.png"},
    {62, "P17_BloodCookle.png"},
};
// A recipe mixes two kinds of id: 51 to 62 point into raws, while 519 points back into this table.
// Kimchi Fried Rice {519, 60} therefore needs a rice cup from the Rice Cooker, 1003, plus raw 60
// before the Frying Pan can take it. The rice cup is a part and not a meal: it has no name, opens
// at no level, and its last column is 0, so no order asks for it. An empty recipe, as for 501 and
// 502, means the maker needs nothing from the shelf. A dish marked never(170) keeps its row and id
// but has no card in dishCards.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens, last level that orders it
    {501, "Milk Noodle Soup", "NEW_PA17R_MilkNoodleSoup.png", "NEW_PA17R_MilkNoodleSoup_Burn.png", {}, 1004, from(8)},
    {502, "Mango Aloe Vera Juice", "NEW_PA17R_MangoAloeVeraJuice.png", {}, {}, 1008, from(5)},
    {503, "Kimchi Dumplings", "NEW_PA17R_KimchiDumplings.png", "NEW_PA17R_KimchiDumplings_Burn.png", {61}, 1002, from(19)},
    {504, "Karrage", "PA17R_Karaage.png", "PA17R_Karaage_Burn.png", {51}, 1005, never(170)},
    {505, "Steamed Mussels", "PA17R_MusselsSteamed.png", "PA17R_MusselsSteamed_Burn.png", {58}, 1002, never(170)},
    {506, "Deviled Eggs", "NEW_PA17R_DeviledEggs.png", "NEW_PA17R_DeviledEggs_Burn.png", {56}, 1002, from(16)},
    {507, "Shrimp Cocktail", "NEW_PA17R_shrimpCocktails.png", "NEW_PA17R_shrimpCocktails_Burn.png", {53}, 1005, from(10)},
    {508, "Ssiat Hotteok", "NEW_PA17R_SsiatHotteok.png", "NEW_PA17R_SsiatHotteok_Burn.png", {55}, 1005, from(13)},
    {509, "Steamed Clams", "PA17R_SteamedClams.png", "PA17R_SteamedClams_Burn.png", {62}, 1002, never(170)},
    {510, "Tteok-Galbi Meatballs", "NEW_PA17R_TteokgalbiMeatball.png", "NEW_PA17R_TteokgalbiMeatball_Burn.png", {57}, 1007, from(1)},
    {511, "Korean Egg Roll", "NEW_PA17R_KoreanEggRoll.png", "NEW_PA17R_KoreanEggRoll_Burn.png", {56}, 1006, from(2)},
    {512, "BBQ Shrimp", "NEW_PA17R_BBQGrilledShrimp.png", "NEW_PA17R_BBQGrilledShrimp_Burn.png", {53}, 1007, from(25)},
    {513, "Gogi Wanja Jorim", "PA17R_GogiWanjaJorim.png", "PA17R_GogiWanjaJorim_Burn.png", {57, 60}, 1005, never(170)},
    {514, "Kimchi Fried Rice", "NEW_PA17R_KimchiFriedRice.png", "NEW_PA17R_KimchiFriedRice_Burn.png", {519, 60}, 1006, from(27)},
    {515, "Smoked Salmon Bites", "PA17R_smokedSalmonBites.png", "PA17R_smokedSalmonBites_Burn.png", {52, 59}, 1001, never(170)},
    {516, "Rice Ball Sushi", "NEW_PA17R_RiceBallSushiWithTuna.png", {}, {519, 52}, 1001, {30, 33, 36, 38}},
    {517, "Fish N Rice Porridge", "PA17R_ChickenAndRicePorridge.png", "PA17R_ChickenAndRicePorridge_Burn.png", {519, 52}, 1005, never(170)},
    {518, "Tuna Sashimi", "NEW_PA17R_tunaSashimi.png", {}, {52, 54}, 1001, from(22)},
    {519, {}, "NEW_FT17_RiceCup.png", {}, {}, 1003, {}, 0},
};
// Each cooking machine opens at the level of the first dish that needs it, so the two tables must
// move together. The Steamer opens at 16 because Deviled Eggs, 506, do; the Rice Cooker opens at
// 27 because Kimchi Fried Rice is the first dish to use rice. The last row cooks nothing: it has
// no picture or gain, and lists its own four levels.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Preparing Sage", "NEW_PA17M_Chopper_Upgrade.png", "23", from(22)},
    {1002, "Steamer", "NEW_PA17M_Steamer_Upgrade.png", "23", from(16)},
    {1003, "Rice Cooker", "NEW_PA17M_Cooker_Upgrade.png", "23", from(27)},
    {1004, "Soup Pot", "NEW_PA17M_SoupMaker_Upgrade.png", "3", from(8)},
    {1005, "Karahi", "NEW_PA17M_DeepPan_Upgrade.png", "23", from(10)},
    {1006, "Frying Pan", "NEW_PA17M_PanFry_Upgrade.png", "23", from(2)},
    {1007, "Oven", "NEW_PA17M_Oven_Upgrade.png", "23", from(1)},
    {1008, "Juicer", "NEW_PA17M_Juicer_Upgrade.png", "23", from(5)},
    {1009, "Storage Place", {}, {}, {10, 20, 30, 40}},
};
// Three rows make up a level, and no row carries its level number, so only the position tells: row
// s of level n has index 3 * (n - 1) + (s - 1), which puts 30.2 at index 88. Adding or dropping a
// single row shifts all levels after it. In an order list, a number is the dish id less 500, a
// space parts the orders and a plus joins two dishes in one order: "7+1" asks for 507 and 501
// together. A listed dish must be open by that level. Coins and seconds need not rise within a
// level, as level 15 shows with 213, 266, 254.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "10 10 10"}, {44, 33, "10 10 10 10"}, {55, 42, "10 10 10 10 10"},  // 1
    {30, 25, "11 10 11"}, {40, 33, "11 10 11 10"}, {50, 42, "10 11 10 11 10"},  // 2
    {30, 25, "10 11 10"}, {40, 33, "10 11 10 11"}, {50, 42, "10 11 10 11 10"},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {36, 24}, {50, 31}, {61, 39},  // 5
    {36, 23}, {46, 31}, {59, 39},  // 6
    {42, 21}, {56, 27}, {64, 38},  // 7
    {72, 45, "1 11 1 11 1 2"}, {97, 59}, {106, 57},  // 8
    {91, 52}, {114, 68}, {117, 67},  // 9
    {106, 60}, {140, 72}, {168, 83, "10 7 2 11 7+1 2 1 11 2 11 2"},  // 10
    {103, 57}, {168, 78}, {174, 75},  // 11
    {152, 59}, {165, 78}, {247, 75},  // 12
    {151, 58}, {200, 87}, {212, 85},  // 13
    {186, 66}, {241, 71}, {242, 91},  // 14
    {213, 68}, {266, 93}, {254, 96},  // 15
    {198, 73}, {260, 89}, {282, 108},  // 16
    {232, 71}, {282, 96}, {306, 91},  // 17
    {235, 77}, {315, 102}, {352, 107},  // 18
    {244, 90}, {314, 106}, {329, 104},  // 19
    {275, 89}, {364, 105, "7 10 7 10+1 6 2 7 6+11 8 1 10 1 6 7+8 8 11 3"}, {389, 121},  // 20
    {281, 81}, {386, 117}, {423, 126},  // 21
    {264, 102}, {319, 123}, {366, 129},  // 22
    {330, 95}, {408, 133}, {463, 136},  // 23
    {355, 93}, {429, 110}, {445, 128},  // 24
    {334, 96}, {454, 128}, {482, 135},  // 25
    {358, 98}, {463, 126}, {515, 135},  // 26
    {413, 109}, {518, 152}, {540, 159},  // 27
    {386, 100}, {503, 129}, {471, 148},  // 28
    {429, 127}, {558, 156}, {595, 160},  // 29
    {426, 130, "16 12+16 3 16 10 18 11+2 2 18 8 10 1 8+10 12+14 2+8 7+10 10 6"},  // 30.1
    {555, 160},  // 30.2
    {617, 179},  // 30.3
    {387, 141}, {533, 166}, {574, 177},  // 31
    {481, 133}, {541, 191}, {666, 182},  // 32
    {451, 117}, {623, 149}, {639, 163},  // 33
    {545, 131}, {644, 173}, {730, 188},  // 34
    {524, 150}, {660, 199}, {721, 198},  // 35
    {530, 119}, {660, 159}, {770, 164},  // 36
    {573, 159}, {742, 183}, {779, 211},  // 37
    {558, 146}, {701, 198}, {768, 220},  // 38
    {640, 141}, {800, 176}, {840, 174},  // 39
    {640, 135},  // 40.1
    {800, 173},  // 40.2
    {880, 183, "3 8 11 6 11+7 1+16 10 11+16 16 18 1 14+12 7 2+3 6 1+11 14+6 6 18 16 7 14+16 3+14 6+14 18+8 6+18 2+12 16+8 11+18"},  // 40.3
};
// The span 31 to 40 covers the last ten levels. All three dishes have opened before it starts, 518
// at 22, 514 at 27 and 516 at 30, so none is favoured while still closed.
constexpr Favourite favourites[]{{31, 40, 514, 3}, {31, 40, 516, 3}, {31, 40, 518, 3}};
// The cards follow the opening levels and not the ids: 510 opens at 1, 511 at 2, 502 at 5, and so
// on up to 516 at 30. Moving a dish's opening level means moving its card too. The never(170)
// dishes and the rice cup, 519, are left out.
constexpr int dishCards[]{510, 511, 502, 501, 507, 508, 506, 503, 518, 512, 514, 516};
// These also go by opening level, from the Oven at 1 to the Rice Cooker at 27. The storage place,
// 1009, has no card.
constexpr int machineCards[]{1007, 1006, 1008, 1004, 1005, 1002, 1001, 1003};
// clang-format on
}  // namespace

// The tables above are constexpr arrays at namespace scope, so they live as long as the program
// and can be referred to here freely. lastDish is 518 although the table runs to 519, which keeps
// the rice cup out of the range of real dishes. The storage place has the highest machine number,
// so it is also lastMachine. The keys string has 40 characters, one for each of the 40 levels, and
// must keep that length if the level count changes.
const CompleteTruck truck17({
    .number = 17,
    .name = "Busan",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011112111121211212121212221111000000",
    .drawing = "NEWFT17_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 3.3f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{190, 243}, {190, 210}, {68, 189}, {184, 188}, {323, 198}, {80, 190}, {230, 190}},
    .story = {"Busan Truck",
              {186, 244},
              "In This Busan Truck, We Have Brought Some Mouthwatering Recipes From The Busan City!! You "
              "Need To Cook Some Ancient Cuisine For The Hungry Customers."},
    .edition = 2,
    .favourites = favourites,
    .customs = {.promisesLess = true},
});

}  // namespace game
