// What the start popup offers, without the popup.
#include <gtest/gtest.h>

#include "screens/start_popup/kitchen_upgrades.h"
#include "screens/start_popup/truck_levels.h"

using namespace game;

// The stars of each reached level. Its key comes with the third one, or with the first where a k follows.
static TruckLevels truckWith(int count, std::string_view progress, std::vector<int> openedBoxes = {}) {
    // Starts with no level reached and counts up with each digit: "331k0" reaches four levels, the
    // third with one star and its key.
    TruckLevels truck{.levels = std::vector<LevelProgress>(size_t(count)), .reached = 0};
    for (char sign : progress) {
        if (sign == 'k') {
            // A k changes the level of the digit before it, so it can't stand first. Index 0 means
            // that the key comes with the first star, index 2 with the third.
            truck.levels[size_t(truck.reached) - 1].keyIndex = 0;
            continue;
        }
        truck.levels[size_t(truck.reached++)] = {.stars = sign - '0', .keyIndex = 2};
    }
    // Levels count from 1 and the vector from 0. KeyShown on level 10, 20 or 30 marks the box
    // after it as opened.
    for (int level : openedBoxes) truck.levels[size_t(level) - 1].keyState = KeyShown;
    return truck;
}

TEST(TruckLevels, KeyBoxesBarTheWayAndTheLevelToGoOnWithLacksAKey) {
    struct Case {
        const char* why;
        TruckLevels truck;
        int which, shown, box;  // the level before the box
        bool full = false;
    };
    // The cases follow the order of choice: the newest level within reach if it lacks its key,
    // then an older one without a key, then one that lacks a star, else level 1. While a box bars
    // the way, the shown count is its level plus one, for the box itself: 10 gives 11. With no box
    // left, it is the 30 levels and the box is -1.
    const Case cases[] = {
        {"a new truck", truckWith(30, "0"), 1, 11, 10},
        {"goes on with the newest level", truckWith(30, "331k0"), 4, 11, 10},
        {"the newest has its key, an older one doesn't", truckWith(30, "3231k"), 2, 11, 10},
        {"all keys, a star is missing", truckWith(30, "332k3"), 3, 11, 10},
        {"the box waits for its last key", truckWith(30, "33333333320"), 10, 11, 10},
        {"the box is full", truckWith(30, "33333333330"), 1, 11, 10, true},
        {"the box was opened", truckWith(30, "33333333330", {10}), 11, 21, 20},
        {"the last one, in a longer truck", truckWith(40, std::string(30, '3') + '1', {10, 20, 30}), 31, 41,
         40},
        {"a reset has left the boxes open", truckWith(30, "0", {1, 2, 3, 10, 20}), 1, 31, 30},
        {"everything is done", truckWith(30, std::string(30, '3'), {10, 20, 30}), 1, 30, -1},
        {"an older save lacks a key behind open boxes", truckWith(30, "323333333333", {10, 20, 30}), 2, 21,
         20},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.why);
        EXPECT_EQ(one.truck.whichLevel(), one.which);
        EXPECT_EQ(one.truck.shownLevelCount(), one.shown);
        EXPECT_EQ(one.truck.pendingKeyLevel(), one.box);
        // Whether the box is full is asked only where there is one; the -1 case stops before the
        // call.
        EXPECT_EQ(one.box != -1 && one.truck.keyBoxIsFull(), one.full);
    }
}

TEST(TruckLevels, ButtonsTellWhatCanBePlayed) {
    // Level 1 has its three stars and is complete, levels 2 and 3 are begun and open, and level 4
    // isn't reached. Place 11 shows the box after level 10.
    const TruckLevels truck = truckWith(30, "321");
    const auto expected = {LevelButton::Complete, LevelButton::Open, LevelButton::Open, LevelButton::Closed};
    for (int level = 1; LevelButton button : expected) EXPECT_EQ(truck.button(level++), button);
    EXPECT_EQ(truck.button(11), LevelButton::KeyBox);
    EXPECT_EQ(truckWith(30, "33333333333").button(11), LevelButton::KeyBox) << "reached, but behind the box";
}

TEST(TruckLevels, EachKeyFliesIntoTheBoxOnceAndTheLastOneWaitsThere) {
    // Level 3 has two stars and thus no key, so nine keys fly and 3 is missing from the list.
    TruckLevels truck = truckWith(30, "3323333333");
    // letKeyFly returns the level whose key sets off, and 0 ends the loop when none is left.
    std::vector<int> flights;
    while (const int level = truck.letKeyFly()) flights.push_back(level);
    EXPECT_EQ(flights, (std::vector{1, 2, 4, 5, 6, 7, 8, 9, 10}));
    EXPECT_EQ(truck.at(9).keyState, KeyShown);
    // The key of level 10 ends in a state of its own, which keeps the box pending until openKeyBox
    // is called. After that the box of level 20 is next.
    EXPECT_EQ(truck.at(10).keyState, BoxWaits);
    EXPECT_EQ(truck.pendingKeyLevel(), 10);
    truck.openKeyBox();
    EXPECT_EQ(truck.pendingKeyLevel(), 20);
}

TEST(TruckLevels, TheLastTruckHasNoneAfterIt) {
    EXPECT_EQ(truckAfter(36), 35);
    // 0 stands for no truck.
    EXPECT_EQ(truckAfter(TruckSequence.back()), 0);
}

TEST(KitchenUpgrades, WhatCanBeBoughtComesFirstAndACheapOneIsRecommended) {
    // Sorted, these give 456321: the three at level 2 in their given order, then level 3, then the
    // locked item, and last the one at level 4, which can't rise further.
    std::vector<KitchenItem> items{{.id = 1, .level = 4},
                                   {.id = 2, .level = -1, .opensAt = 9},
                                   {.id = 3, .level = 3, .paid = 1},
                                   {.id = 4, .level = 2, .paid = 90},
                                   {.id = 5, .level = 2, .paid = 80},
                                   {.id = 6, .level = 2, .paid = 85}};
    // Sorts a copy, so the list itself keeps its order until the call of sortForUpgrade below.
    const auto order = [](std::vector<KitchenItem> of) {
        sortForUpgrade(of);
        std::string ids;
        for (const KitchenItem& item : of) ids += std::to_string(item.id);
        return ids;
    };
    EXPECT_EQ(order(items), "456321");
    EXPECT_EQ(order({{1, 1}, {2, 1}, {3, 1}, {4, -1}, {5, -1}}), "31254") << "a new truck";
    // recommendedItem answers with an index into the list it gets, so the list is sorted first, as
    // it would be shown.
    sortForUpgrade(items);

    const auto recommended = [&](int coins) {
        const int index = recommendedItem(items, 5, coins);
        return index == -1 ? 0 : items[size_t(index)].id;
    };
    // Items 4, 5 and 6 share the lowest level, with 90, 80 and 85 paid. Item 5 has the least and
    // is recommended, even when there are no coins at all.
    EXPECT_EQ(recommended(1000), 5);
    EXPECT_EQ(recommended(0), 5) << "nothing can be paid";
    // The reached level passed in is 5, so an item that opens at 6 is passed over while item 8,
    // which opens at 5, is taken.
    items.push_back({.id = 7, .level = 1, .opensAt = 6});
    EXPECT_EQ(recommended(1000), 5) << "not open yet";
    items.push_back({.id = 8, .level = 1, .opensAt = 5});
    EXPECT_EQ(recommended(1000), 8) << "never upgraded";
    items.back().paid = 100;
    // 86 coins cover the 80 of item 5 and the 85 of item 6, but not 90 or 100. Of the two, the
    // later one in the list wins.
    EXPECT_EQ(recommended(86), 6) << "the last one that can be paid";
    // An item at level 3 and a locked one give nothing to recommend, which is -1.
    EXPECT_EQ(recommendedItem({{.level = 3}, {.level = -1}}, 5, 1000), -1);
}

TEST(KitchenUpgrades, DiamondsStandForMissingCoins) {
    // -1 says that the coins suffice and no diamonds are needed, while 1 is the least that is
    // asked: ten missing coins are rounded up to a whole diamond of 20.
    EXPECT_EQ(topUpDiamonds(1000, 1000), -1);
    EXPECT_EQ(topUpDiamonds(1000, 990), 1);
    EXPECT_EQ(topUpDiamonds(1000, 0), 50);
}
