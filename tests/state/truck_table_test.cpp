// The fixed data of all trucks: what customers order can be cooked, and every sub-level keeps the rules.
#include <gtest/gtest.h>

#include <algorithm>
#include <set>

#include "state/level_table.h"
#include "state/truck_list.h"

namespace game {

// Holds the fixed tables of the trucks against each other, without opening a kitchen. canBeMade
// follows a recipe down until its parts end in machines or raw items of the truck, and asks on the
// way whether the maker's machine is open at the level. One test runs it over the orders of each
// sub-level and compares their numbers with the crowd's; the other adds up orders over a range of
// levels to see how often certain dishes come.
bool canBeMade(const Truck& truck, int item, int level) {
    if (truck.machine(item) || std::ranges::count(truck.raws, item, &Raw::id)) return true;
    const Dish* dish = truck.dish(item);
    if (!dish) return false;
    const MachineItem* machine = truck.machine(dish->maker.machine);
    // An open machine is not needed if the maker has seconds, or if there is no machine but a
    // first ingredient.
    const bool byHand = dish->maker.seconds > 0 || (!dish->maker.machine && dish->recipe[0]);
    // A 0 in the recipe is an empty place. Parts are judged at the dish's own level, and a recipe
    // that led back to itself would never end.
    return (byHand || (machine && machine->opens[0] <= level)) &&
           std::ranges::all_of(dish->recipe,
                               [&](int part) { return !part || canBeMade(truck, part, level); });
}

TEST(TruckTable, EverySubLevelCanBePlayed) {
    for (int number = 1; number <= TotalTruckInGame; ++number) {
        const Truck& table = *truck(number);
        ASSERT_EQ(table.number, number);
        for (int at = 1; at <= table.levels; ++at)
            for (int subLevel = 1; subLevel <= 3; ++subLevel) {
                SCOPED_TRACE(testing::Message() << "truck " << number << ", " << at << "." << subLevel);
                const Orders orders = ordersOf(table, at, subLevel);
                const Crowd& crowd = table.crowd(at, subLevel);
                ASSERT_EQ(orders.size(), crowd.customers);

                size_t dishes = 0;
                for (size_t i = 0; i < orders.size(); ++i) {
                    dishes += orders[i].size();
                    EXPECT_EQ(std::set(orders[i].begin(), orders[i].end()).size(), orders[i].size());
                    // Only level 1 may have two equal orders in a row. Testing i first keeps
                    // orders[i - 1] in range.
                    EXPECT_TRUE(i == 0 || at == 1 || orders[i] != orders[i - 1]) << i;
                    for (int dish : orders[i]) {
                        EXPECT_TRUE(table.hasDish(dish) && table.dish(dish)->orderedAt(at)) << dish;
                        EXPECT_TRUE(canBeMade(table, dish, at)) << dish;
                    }
                }
                EXPECT_EQ(dishes, crowd.dishes);
                // With -1 there is no lesson; otherwise the first customer must want the new dish
                // and nothing else.
                const int lesson = subLevel == 1 ? table.newDish(at) : -1;
                EXPECT_TRUE(lesson == -1 || orders[0] == Order{lesson});
            }
    }
}

TEST(TruckTable, SomeLevelsLeaveADishOutAndOthersHaveFavourites) {
    const struct {
        int truck, fromLevel, toLevel;
        std::set<int> dishes;
        int least, most;  // per cent of all that is ordered
    } cases[]{{11, 8, 8, {501}, 0, 0},
              {5, 7, 7, {501}, 0, 0},
              {5, 47, 47, {512}, 0, 0},
              {40, 35, 40, {505, 510, 511}, 45, 47},
              {41, 35, 40, {507, 510, 511}, 45, 47},
              {42, 35, 40, {507, 508, 509}, 45, 47},
              {43, 35, 40, {505, 510, 511}, 45, 47}};
    for (const auto& [number, fromLevel, toLevel, dishes, least, most] : cases) {
        double these = 0, all = 0;
        for (int at = fromLevel; at <= toLevel; ++at)
            for (int subLevel = 1; subLevel <= 3; ++subLevel)
                for (const Order& order : ordersOf(*truck(number), at, subLevel))
                    for (int dish : order) ++all, these += dishes.contains(dish);
        // Bounds of 45 and 47 become 46 with a tolerance of 1, while 0 and 0 allow not a single
        // such dish.
        EXPECT_NEAR(100 * these / all, (least + most) / 2., (most - least) / 2.)
            << "truck " << number << ", level " << fromLevel;
    }
}

}  // namespace game
