// What achievements count, and what is left of it when a truck starts again.
#include "attic/achievement_progress.h"

#include "state/kitchen_items.h"
#include "state/new_player.h"

namespace game {

using Achievements = NewPlayer;

// Fifty served customers fill the goals of 21 and 20, whose shares stop at 100. They make half of
// 19 and 5 percent of 16, which fits goals of 100 and 1000. The sign asks for attention until both
// full ones are claimed.
TEST_F(Achievements, CountForTheRunningTruck) {
    for (int i = 0; i < 50; ++i) addAchievementServeCustomer();
    EXPECT_EQ(getAchievementPercentage(21), 100) << "ten customers";
    EXPECT_EQ(getAchievementPercentage(20), 100);
    EXPECT_EQ(getAchievementPercentage(19), 50);
    EXPECT_EQ(getAchievementPercentage(16), 5);
    EXPECT_TRUE(isShowExclamatorySignInAchievement());
    for (int id : {20, 21}) setClaimed(36, id);
    EXPECT_FALSE(isShowExclamatorySignInAchievement());

    // use / 2 runs 0, 0, 1, 1 up to 4, 4: ten uses of five kinds. Achievement 6 counts kinds, so 5
    // of 6 is cut to 83.
    for (int use = 0; use < 10; ++use) addAchievementUseAllBoosters(AutoServe + use / 2);
    EXPECT_EQ(getAchievementPercentage(6), 83) << "five kinds of six";
    EXPECT_EQ(getAchievementPercentage(13), 10);
    EXPECT_EQ(getAchievementPercentage(15), 100);

    // Progress is kept by truck, so another running truck reads 0.
    level.RunningTruck = 35;
    EXPECT_EQ(getAchievementPercentage(21), 0);
}

TEST_F(Achievements, ResetLeavesOnlyTheKitchenAsItStands) {
    for (int machine = 1001; machine <= 1007; ++machine) setItemLevel(36, machine, 3);
    setItemLevel(36, 501, 1);
    addAchievementWatchAds();
    setClaimed(36, 5);
    resetAllAchievement(36);
    EXPECT_EQ(getAchievementPercentage(3), 12) << "one dish of eight";
    EXPECT_EQ(getAchievementPercentage(4), 100);
    EXPECT_EQ(getAchievementPercentage(5), 100);
    EXPECT_EQ(getAchievementPercentage(8), 0);
    EXPECT_FALSE(isClaimed(36, 5));
    // One advertisement gives 20 percent; had the one before the reset survived, this would be 40.
    addAchievementWatchAds();
    EXPECT_EQ(getAchievementPercentage(8), 20);
}

}  // namespace game
