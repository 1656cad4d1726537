// A sub-level is set up from its truck's table.
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_setup.h"
#include "state/level_table.h"
#include "state/new_player.h"
#include "state/truck_config.h"
#include "state/truck_progress.h"

namespace game {

// Sets up single sub-levels and reads the outcome from the globals level and hint. The tests go
// through show, except where they call one step of the setup directly to see it without the rest.
struct SubLevel : NewPlayer {
    // setupLevel takes no arguments and reads the three fields set here. clearData must run before
    // it, or else it would wipe what the setup has just filled in.
    void show(int truck, int truckLevel, int subLevel) {
        level.RunningTruck = truck;
        level.WhichLevel = truckLevel;
        level.WhichSubLevel = subLevel;
        clearData();
        setupLevel();
    }
};

TEST_F(SubLevel, ReadsItsRow) {
    struct {
        int truck, level, subLevel;
        int customers, dishes, seconds, coins, lesson, coinGoal;
    } cases[]{
        {36, 1, 1, 5, 5, 42, 55, 503, 30}, {36, 10, 3, 11, 12, 68, 174, -1, 127},
        {7, 1, 2, 4, 4, 39, 44, -1, 33},   {7, 27, 1, 17, 22, 142, 374, -1, 281},
        {43, 1, 1, 3, 3, 25, 33, 504, 24}, {1, 60, 3, 43, 66, 285, 1320, -1, 993},
    };
    for (auto& [truck, at, subLevel, customers, dishes, seconds, coins, lesson, coinGoal] : cases) {
        SCOPED_TRACE(testing::Message() << truck << ": " << at << "." << subLevel);
        show(truck, at, subLevel);
        EXPECT_EQ(level.LevelTotalCustomer, customers);
        EXPECT_EQ(level.LevelTotalActivity, dishes);
        EXPECT_EQ(level.LevelTotalSeconds, seconds);
        EXPECT_EQ(level.LevelCoinTarget, coins);
        EXPECT_EQ(level.LevelGoalCoin, coinGoal);
        EXPECT_EQ(hint.SelectedHintActivity, lesson);
        // Customers are counted from 0, so this index is one past the last, and nobody may have an
        // order there.
        EXPECT_TRUE(level.CustActivity[size_t(customers)].empty());
    }
    show(36, 10, 3);
    EXPECT_EQ(level.CustActivity[6], (Order{501, 502}));
    // The coin goal in the table agrees with this share: 174 * .73 is 127.02, and the goal is 127.
    EXPECT_FLOAT_EQ(level.FinalTargerPercentage, .73f);
}

// A finished level is shown with a fourth sub-level that no table has.
TEST_F(SubLevel, OutsideTheTableChangesAtMostTheTime) {
    for (auto [truck, seconds] : {std::pair{7, 1200}, {1, 1000}, {36, 1000}, {43, 1000}}) {
        // Both values are set again in each round, because truck 7 changes the time.
        level.LevelTotalSeconds = 1000;
        level.LevelCoinTarget = 77;
        setLevelConfig(truck, 1, 4);
        EXPECT_EQ(level.LevelTotalSeconds, seconds) << truck;
        EXPECT_EQ(level.LevelCoinTarget, 77) << truck;
    }
    EXPECT_EQ(getLevelKeyIndex(36, 5), 2);
    // Truck 36 ends at level 30, so 31 has no entry and gives 0.
    EXPECT_EQ(getLevelKeyIndex(36, 31), 0);
}

TEST_F(SubLevel, TeachesEachThingOnce) {
    show(36, 1, 1);
    EXPECT_TRUE(hint.isHintAvailable);
    // The key names both the dish and the truck, so the lesson is done for this truck's 503.
    setBool("IsHintDoneForActivity_503_Truck_36", true);
    show(36, 1, 1);
    EXPECT_FALSE(hint.isHintAvailable);
    EXPECT_EQ(hint.SelectedHintActivity, -1);

    hint = {};
    // Neither level 4 of another truck nor level 3 of this one may bring the dustbin hint.
    show(35, 4, 1);
    show(36, 3, 1);
    EXPECT_FALSE(hint.isDustbinHint);
    show(36, 4, 1);
    EXPECT_TRUE(hint.isDustbinHint);
    hint = {};
    setBool(keys::dustbinTaught, true);
    show(36, 4, 1);
    EXPECT_FALSE(hint.isDustbinHint);
}

// The likes run 25 places past the number of customers: with 10 customers, indexes 0 to 34 hold 1
// and index 35 holds -1. The spare places serve customers who are added later.
TEST_F(SubLevel, EverybodyGivesALikeWhereLikesAreTheGoal) {
    level.isPractise = true;
    show(22, 4, 1);
    EXPECT_FALSE(level.isPractise);
    EXPECT_EQ(level.LikeCustomer[0], 1);
    EXPECT_EQ(level.LikeCustomer[size_t(level.LevelTotalCustomer) + 24], 1);
    EXPECT_EQ(level.LikeCustomer[size_t(level.LevelTotalCustomer) + 25], -1);
    show(22, 5, 1);
    EXPECT_EQ(level.LikeCustomer[0], -1);
    // The usual 25 extra places would reach index 123 here, so the filling has to stop at the end
    // of the array.
    level.LevelTotalCustomer = 99;  // second chances may bring more than there is room for
    generateLikeCustomer();
    EXPECT_EQ(level.LikeCustomer[99], 1);
}

// These three answers need no setup: the truck and level fields are enough. The first sub-level of
// truck 36 is the one row that pays 0, while its fourth pays 10 again.
TEST_F(SubLevel, KnowsItsPace) {
    struct {
        int truck, level, subLevel;
        float patience, interval;
        int pay;
    } cases[]{
        {36, 1, 1, 20, 4.5f, 0},    {36, 2, 3, 20, 4.8f, 10},  {36, 1, 4, 20, 3, 10},  {1, 1, 1, 26, 6, 10},
        {1, 2, 1, 26, 4.9333f, 10}, {15, 10, 1, 26, 4.5f, 10}, {15, 40, 1, 26, 3, 10},
    };
    for (auto& [truck, at, subLevel, patience, interval, pay] : cases) {
        SCOPED_TRACE(testing::Message() << truck << ": " << at << "." << subLevel);
        level.RunningTruck = truck;
        level.WhichLevel = at;
        level.WhichSubLevel = subLevel;
        EXPECT_EQ(getCustWaitingTime(truck), patience);
        EXPECT_NEAR(getCustomerEntryInterval(), interval, .0001);
        EXPECT_EQ(getMultiPlier(truck), pay);
    }
}

// From level 30 on a level adds 1920: 18800, then 20720, then 24560 two levels later. Level 99
// gives the same as 33, so the estimate stops growing.
TEST_F(SubLevel, EstimatesTheCoinsUpToALevel) {
    for (auto [at, coins] : {std::pair{0, 0}, {1, 198}, {30, 18800}, {31, 20720}, {33, 24560}, {99, 24560}})
        EXPECT_EQ(getApproxCoinEarnUpToLevel(at), coins) << at;
}

}  // namespace game
