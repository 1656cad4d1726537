// Truck 24, Halloween: its items and levels.
#include "state/truck_table.h"

namespace game {
namespace {
// clang-format off
constexpr Raw raws[]{
    {51, "NEW_P24_Avacado.png"},
    {52, "NEW_P24_Egg.png"},
    {53, "P24_Kabab.png"},
    {54, "NEW_P24_Noodles.png"},
    {55, "NEW_P24_Pumpkin.png"},
    {56, "P24_Rice.png"},
    {57, "NEW_P24_Bread.png"},
    {58, "NEW_P24_Cheese.png"},
    {59, "NEW_P24_Meat.png"},
    {60, "P24_Pizza.png"},
    {61, "P24_Sandwich.png"},
    {62, "NEW_P24_Stick2.png"},
    {63, "NEW_P24_Apple.png"},
};
// Ids tie the tables together: 501 takes raws 54 and 52 and is made on machine 1004. An empty
// recipe, as in 503 and 511, means that no raw goes in. 514 has {0, 1} as its maker, which matches
// no id in the machine table, and it has no burnt picture. A dish marked never keeps its row, so
// the ids run unbroken up to lastDish, but it has no card and no written order asks for it. Raws
// 53, 56, 60 and 61 go into such dishes alone.
constexpr Dish dishes[]{  // id, name, picture, burnt picture, recipe, maker, opens
    {501, "Wicked Noodle Eggs", "NEW_PA24R_WickedNoodleEggs.png", "NEW_PA24R_WickedNoodleEggs_Burn.png", {54, 52}, 1004, from(1)},
    {502, "Smiling Meatballs N Rice", "PA24R_SmilingMeatballsNRice.png", "PA24R_SmilingMeatballsNRice_Burn.png", {56, 53}, 1005, never(170)},
    {503, "Halloween Punch", "NEW_PA24R_HalloweenPunch.png", {}, {}, 1006, from(16)},
    {504, "Spooky Noodles", "NEW_PA24R_SpookyNoodles.png", "NEW_PA24R_SpookyNoodles_Burn.png", {54}, 1008, {30, 33, 36, 38}},
    {505, "Watching Avocado", "NEW_PA24R_WatchingAvocado.png", "NEW_PA24R_WatchingAvocado_Burn.png", {51, 59}, 1004, from(22)},
    {506, "Ghoul Pumpkin", "NEW_PA24R_GhoulPumpkin.png", "NEW_PA24R_GhoulPumpkin_Burn.png", {55, 52}, 1001, from(19)},
    {507, "Witch Roll", "NEW_PA24R_WitchFingers2.png", "NEW_PA24R_WitchFingers_Burn2.png", {62}, 1007, from(2)},
    {508, "Screaming Pumpkin", "PA24R_ScreamingPumpkin.png", "PA24R_ScreamingPumpkin_Burn.png", {55, 54}, 1004, never(170)},
    {509, "Bleeding Brothers", "NEW_PA24R_BleedingBrothers.png", "NEW_PA24R_BleedingBrothers_Burn.png", {55, 58}, 1002, from(25)},
    {510, "Spider Bread", "NEW_PA24R_SpiderBread.png", "NEW_PA24R_SpiderBread_Burn.png", {57, 58}, 1001, from(8)},
    {511, "Death Soup", "NEW_PA24R_DeathSoup.png", "NEW_PA24R_DeathSoup_Burn.png", {}, 1003, from(5)},
    {512, "Blood Meatballs", "PA24R_BloodMeatballs.png", "PA24R_BloodMeatballs_Burn.png", {53}, 1007, never(170)},
    {513, "Creepy Burger", "NEW_PA24R_CreepyBurger.png", "NEW_PA24R_CreepyBurger_Burn.png", {57, 59}, 1002, from(27)},
    {514, "Laughing Apples", "NEW_PA24R_LaughingApples.png", {}, {63}, {0, 1}, from(13)},
    {515, "Terror Tikki", "NEW_PA24R_TerrorTikki.png", "NEW_PA24R_TerrorTikki_Burn.png", {59}, 1007, from(10)},
    {516, "Haunted Sushi", "PA24R_HauntedSushi.png", "PA24R_HauntedSushi_Burn.png", {56, 52}, 1008, never(170)},
    {517, "Monster Pizza", "PA24R_MonsterPizza.png", "PA24R_MonsterPizza_Burn.png", {60, 58}, 1001, never(170)},
    {518, "Cruel Sandwich", "PA24R_CruelSandwich.png", "PA24R_CruelSandwich_Burn.png", {61, 59}, 1005, never(170)},
};
// A machine opens together with the earliest of its dishes, so the two tables have to change
// together: 1001 makes 510 from level 8 and 506 from level 19, and therefore opens from 8. If a
// dish opened before its machine, orders could ask for food that nothing can cook yet. 1005 is
// marked never because both of its dishes, 502 and 518, are. 1009 is the maker of no dish, so its
// opening numbers follow no row above.
constexpr MachineItem machines[]{  // id, name, picture, gain, opens
    {1001, "Oven", "NEW_PA24M_Oven_Upgrade.png", "23", from(8)},
    {1002, "Grill", "NEW_PA24M_Grill_Upgrade.png", "23", from(25)},
    {1003, "Soup Pot", "NEW_PA24M_SoupMaker_Upgrade.png", "3", from(5)},
    {1004, "Karahi", "NEW_PA24M_DeepPan_Upgrade.png", "23", from(1)},
    {1005, "Frying Pan", "PA24M_PanFry_Upgrade.png", "3", never(170)},
    {1006, "Drink Container", "NEW_PA24M_Juice_Upgrade.png", "23", from(16)},
    {1007, "Deep Fryer", "NEW_PA24M_Fryer_Upgrade.png", "23", from(2)},
    {1008, "Boiler", "NEW_PA24M_Steamer_Upgrade.png", "3", {30, 33, 36, 38}},
    {1009, "Storage Space", {}, {}, {10, 20, 30, 40}},
};
// Three rows make a level, 120 for the 40 levels. A row carries no level number of its own, only
// the remark beside it, so a row left out would shift all that follow. An order is the dish id
// less 500, and a plus joins two dishes: 15+11 is 515 with 511. Where a dish opens, the level's
// first row spells out its orders and begins with that dish, as level 8 begins with 10 for 510. In
// level 1 the coins come to 11 an order: 33, 44 and 55 for three, four and five.
constexpr LevelRow rows[]{  // coins, seconds, orders
    {33, 25, "1 1 1"}, {44, 33, "1 1 1 1"}, {55, 42, "1 1 1 1 1"},  // 1
    {30, 25, "7 1 7"}, {40, 33, "7 1 7 1"}, {50, 42, "1 7 1 7 1"},  // 2
    {30, 25}, {40, 33}, {50, 42},  // 3
    {33, 24}, {44, 31}, {55, 39},  // 4
    {33, 24, "11 7 11"}, {50, 30}, {61, 38},  // 5
    {39, 22}, {46, 31}, {59, 39},  // 6
    {42, 21}, {50, 30}, {64, 37},  // 7
    {78, 44, "10 1 10 7 10 7"}, {100, 58}, {103, 58},  // 8
    {97, 50}, {129, 63}, {123, 65},  // 9
    {100, 58, "15 10 15 11 10 1 11 10"}, {131, 71}, {165, 80, "7 10 7 10 15 11 1 10 11 7 15+11"},  // 10
    {115, 52}, {180, 64}, {171, 67},  // 11
    {182, 50}, {219, 61}, {235, 73},  // 12
    {139, 51, "14 11 14 11 7 15+11 10 14 7"}, {200, 72}, {236, 81},  // 13
    {192, 53}, {208, 61}, {263, 74},  // 14
    {195, 57}, {293, 77}, {248, 76},  // 15
    {192, 64, "3 1 14 1 11 3 7 15 7 14+7 15"}, {263, 81}, {291, 94},  // 16
    {244, 66}, {306, 86}, {288, 93},  // 17
    {232, 74}, {297, 98}, {346, 105},  // 18
    {253, 76, "6 14 10 6 10 14+1 10+7 11 14 10 1 3 14 11"}, {296, 95}, {320, 100},  // 19
    {296, 81}, {361, 104}, {398, 111},  // 20
    {281, 80}, {398, 108}, {438, 114},  // 21
    {297, 86, "5 10 3 1 15 1 10 14+11 10+7 5 7+5 10 15 10 5"}, {319, 106}, {384, 111},  // 22
    {324, 84}, {474, 113}, {469, 118},  // 23
    {370, 80}, {447, 96}, {463, 111},  // 24
    {346, 102, "9 14 15 11 15 1 11+15 6 3 6 1+5 7 15 9+3 15+9 1"},  // 25.1
    {454, 119},  // 25.2
    {488, 129},  // 25.3
    {382, 92}, {466, 129}, {521, 129},  // 26
    {365, 121, "13 10+1 1 13 6+1 1 6+7 11 13 7 5 1+9 9 7 3 13 9+10"},  // 27.1
    {521, 136},  // 27.2
    {528, 155},  // 27.3
    {380, 94}, {479, 124}, {543, 122},  // 28
    {429, 119}, {513, 156}, {607, 152},  // 29
    {426, 123, "4 11+6 15+1 10 4 13 7 14 1 10+9 15+11 14+4 3 15 1+4 10 5 10"},  // 30.1
    {528, 155},  // 30.2
    {593, 177},  // 30.3
    {423, 111}, {566, 154}, {595, 167},  // 31
    {502, 121}, {589, 156}, {684, 171},  // 32
    {472, 109}, {596, 143}, {675, 147},  // 33
    {530, 134}, {632, 157}, {691, 186},  // 34
    {548, 126}, {663, 173}, {712, 185},  // 35
    {527, 107}, {684, 139}, {773, 155},  // 36
    {588, 133}, {742, 175}, {791, 178},  // 37
    {555, 131}, {701, 164}, {771, 181},  // 38
    {640, 119}, {800, 144}, {840, 156},  // 39
    {640, 119, "10+6 15 5 7 4 6+1 4 3+10 11 13 15 1 13 7+11 4+1 13+1 4+15 6+9 13+9 6+10 5+4"},  // 40.1
    {800, 147, "4+5 10+4 1 10+15 3 15 6+9 7+3 14+7 6+13 7+14 10 11 10 3 9+13 7+9 3 10 9+1 11 3 7+10 1+4 7 9+13"},  // 40.2
    {880, 162, "4+11 15+3 4+10 6 7+10 4+10 14 10 4+10 14 13+7 4 13+4 14+13 15 4+13 7+15 6 9+6 15 4 10+9 9 13 4 10+4 15 11 10+5"},  // 40.3
};
// The twelve dishes that open, sorted by opening level and not by id: 501 at 1, 507 at 2, 511 at
// 5, and so on to 504 at 30. The six marked never are left out, so a dish that is opened later
// needs a card here as well.
constexpr int dishCards[]{501, 507, 511, 510, 515, 514, 503, 506, 505, 509, 513, 504};
// Unlike the dishes, these don't strictly follow the opening levels: 1008, which opens at 30,
// stands before 1006 at 16 and 1002 at 25. The never-opened 1005 and the storage space 1009 have
// no card.
constexpr int machineCards[]{1004, 1007, 1003, 1001, 1008, 1006, 1002};
// clang-format on
}  // namespace

// Several values here restate the tables and must move with them: levels is a third of the number
// of rows, lastDish and lastMachine are the highest ids, and keys has 40 characters, as many as
// there are levels. Designated initializers have to follow the order in which the members are
// declared, so a new entry can't go just anywhere.
const CompleteTruck truck24({
    .number = 24,
    .name = "Halloween",
    .levels = 40,
    .lastDish = 518,
    .lastMachine = 1009,
    .storagePlace = 1009,
    .raws = raws,
    .dishes = dishes,
    .machines = machines,
    .rows = rows,
    .crowds = classicCrowds,
    .keys = "0000011212121211212121212212121210000000",
    .drawing = "NEWFT24_Recipe_Hint_%d.png",
    .dishCards = dishCards,
    .machineCards = machineCards,
    .pack = {.FileSize = 2.7f, .FileNumber = 2, .mark = "NEW"},
    .signs = {{200, 240}, {196, 205}, {78, 174}, {194, 173}, {333, 183}, {90, 173}, {240, 175}},
    .story = {"Halloween Truck",
              {201, 237},
              "When Witches Go Riding, And Black Cats Are Seen, The Moon Laughs And Whisper 'Tis Near "
              "Halloween!! So Friends, Let's Serve Some Scary Recipes On This Halloween."},
    .edition = 2,
});

}  // namespace game
