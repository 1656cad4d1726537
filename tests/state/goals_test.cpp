// What levels ask for.
#include "state/level_goals.h"

#include "state/new_player.h"

namespace game {

using Goals = NewPlayer;

// Compares the goals of single sub-levels in order, since two vectors are equal only when their
// order is too. For truck 22, levels 0 and 61 lie just outside 1 to 60, and both give GoalCoins
// and GoalCustomers.
TEST_F(Goals, ComeFromTheTruckOrFromTheSharedTable) {
    struct {
        int truck, level, subLevel;
        std::vector<int> goals;
    } cases[]{
        {22, 5, 2, {GoalCoins, GoalCustomers, GoalNoBurntFood}},
        {22, 60, 1, {GoalCoins, GoalTime, GoalNoLostCustomer}},
        {22, 61, 1, {GoalCoins, GoalCustomers}},
        {22, 0, 1, {GoalCoins, GoalCustomers}},
        {36, 1, 1, {GoalCoins, GoalCustomers}},
        {36, 2, 3, {GoalDishes, GoalCustomers}},
    };
    for (auto& [truck, number, subLevel, goals] : cases)
        EXPECT_EQ(getGoal(truck, number, subLevel), goals) << truck << ": " << number << "." << subLevel;
}

}  // namespace game
