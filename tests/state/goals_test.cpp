// What levels ask for, and what achievements count.
#include "folder.h"
#include "state/achievements.h"
#include "state/kitchen_items.h"
#include "state/level_goals.h"
#include "state/new_player.h"
#include "state/truck_packs.h"

namespace game {

using Goals = NewPlayer;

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

TEST_F(Goals, AchievementsCountForTheRunningTruck) {
    for (int i = 0; i < 50; ++i) addAchievementServeCustomer();
    EXPECT_EQ(getAchievementPercentage(21), 100) << "ten customers";
    EXPECT_EQ(getAchievementPercentage(20), 100);
    EXPECT_EQ(getAchievementPercentage(19), 50);
    EXPECT_EQ(getAchievementPercentage(16), 5);
    EXPECT_TRUE(isShowExclamatorySignInAchievement());
    for (int id : {20, 21}) setClaimed(36, id);
    EXPECT_FALSE(isShowExclamatorySignInAchievement());

    for (int use = 0; use < 10; ++use) addAchievementUseAllBoosters(AutoServe + use / 2);
    EXPECT_EQ(getAchievementPercentage(6), 83) << "five kinds of six";
    EXPECT_EQ(getAchievementPercentage(13), 10);
    EXPECT_EQ(getAchievementPercentage(15), 100);

    level.RunningTruck = 35;
    EXPECT_EQ(getAchievementPercentage(21), 0);
}

TEST_F(Goals, ResetLeavesOnlyTheKitchenAsItStands) {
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
    addAchievementWatchAds();
    EXPECT_EQ(getAchievementPercentage(8), 20);
}

TEST(TruckPacks, AreThereWhenEveryFileIs) {
    TemporaryFolder home;
    eng::Stage stage{{.home = home}};
    EXPECT_TRUE(isTruckDownloaded(1));
    float missing = getTruckDownloadSize();
    for (auto* file : {"NEWTruck14Pack-1.plist", "NEWTruck14Pack-1.pvr.z"}) {
        EXPECT_FALSE(isTruckDownloaded(14));
        home.write(file, "sheet");
    }
    EXPECT_TRUE(isTruckDownloaded(14));
    EXPECT_NEAR(getTruckDownloadSize(), missing - 1.8, 1e-3);
    EXPECT_EQ(packFiles(2).front(), "Truck2-1.plist");
    EXPECT_EQ(packFiles(34).size(), 6u);

    struct {
        int truck;
        const char* zip;
    } cases[]{
        {34, "TruckResources34.zip"}, {28, "NEW2_TruckResources28.zip"}, {17, "NEWTruckResources17.zip"}};
    for (auto& [truck, zip] : cases) EXPECT_EQ(getZipFileName(truck), zip);
}

}  // namespace game
