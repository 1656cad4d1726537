/*
 * Checks the arithmetic of a level's score without a kitchen or a stage: what a dish brings at a
 * given patience, which goals take an amount, and how coins are taken back. The first entry of
 * goalList is the target and the second the limit.
 */
#include "play/top_panel/level_score.h"

#include <gtest/gtest.h>

namespace game {

TEST(LevelScore, PatienceDecidesWhatADishBrings) {
    // The rows sit on the edges: full price from 40 patience, 80 percent below it (25 coins at 36
    // pay 20), 60 percent at 15. The tip is a tenth rounded down, given at 36 but not at 35.
    const struct {
        int coins;
        float patience;
        int tip, doubledTip, paid;
    } rows[] = {{25, 100, 2, 4, 25},   {25, 36, 2, 4, 20}, {25, 35, 0, 0, 20}, {40, 40, 4, 8, 40},
                {40, 39.9f, 4, 8, 32}, {40, 20, 0, 0, 32}, {40, 15, 0, 0, 24}, {9, 100, 0, 0, 9}};
    for (const auto& [coins, patience, tip, doubledTip, paid] : rows) {
        SCOPED_TRACE(testing::Message() << coins << " coins at " << patience);
        EXPECT_EQ(tipFor(coins, patience, false), tip);
        EXPECT_EQ(tipFor(coins, patience, true), doubledTip);
        EXPECT_EQ(paidAfterWaiting(coins, patience), paid);
    }
}

TEST(LevelScore, OnlyWhatTheLevelAsksForCounts) {
    LevelScore score{
        .goalList = {GoalDishes, GoalCustomers, GoalNoDustbin}, .targetAmount = 2, .limitAmount = 5};
    EXPECT_FALSE(score.count(GoalCoins, 12));
    EXPECT_FALSE(score.count(GoalNoDustbin, 1));
    EXPECT_TRUE(score.count(GoalDishes, 1));
    // Six customers against a limit of five leave 0, not -1.
    EXPECT_TRUE(score.count(GoalCustomers, 6));
    EXPECT_EQ(score.targetAchieved, 1);
    EXPECT_EQ(score.left(), 0);
    EXPECT_EQ(score.failedTarget(), GoalDishes);
    score.count(GoalDishes, 1);
    EXPECT_EQ(score.failedTarget(), FailReasonLevelWon);
}

TEST(LevelScore, TheDustbinTakesNoMoreThanThereIs) {
    LevelScore score{.goalList = {GoalCoins, GoalTime}, .targetAmount = 10};
    score.count(GoalCoins, 8);
    score.payBack(5);
    EXPECT_EQ(score.targetAchieved, 3);
    // Only 3 are left, so the second 5 must stop at 0.
    score.payBack(5);
    EXPECT_EQ(score.targetAchieved, 0);
    EXPECT_EQ(score.earnCoin, 0);
}

}  // namespace game
