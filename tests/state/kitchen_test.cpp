// A truck's kitchen: how it starts, grows with the levels, and what its upgrades cost.
#include <set>

#include "state/balances.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_table.h"
#include "state/new_player.h"
#include "state/truck_config.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/upgrade_advice.h"
#include "state/upgrade_prices.h"

namespace game {

// Drives a truck's kitchen through the game's global level state. The tests set up a truck with
// setTruckConfig, move it to a level with show or reach, and then read back item levels, unlock
// levels, prices and advice. Item levels and prices are kept per truck, but several calls take no
// truck and answer for level.RunningTruck, so that field has to be set before they are asked.
struct Kitchen : NewPlayer {
    // Collects the dishes and machines with a level above 0. A closed item has level -1 and is
    // left out, as is one at level 0. Both index ranges include their last item.
    std::set<int> openItems(int truck) {
        std::set<int> open;
        for (int item = getStartRecipeIndex(truck); item <= getEndRecipeIndex(truck); ++item)
            if (getItemLevel(truck, item) > 0) open.insert(item);
        for (int item = getStartMachineIndex(truck); item <= getEndMachineIndex(truck); ++item)
            if (getItemLevel(truck, item) > 0) open.insert(item);
        return open;
    }
    // Every_Init takes no arguments, so the truck and its level must be in place before the call.
    // It opens and raises the items that this level allows.
    void show(int truck, int truckLevel) {
        level.RunningTruck = truck;
        level.WhichLevel = truckLevel;
        Every_Init();
    }
    // Stores the reached level without running Every_Init, so item levels stay as the test left
    // them. WhichLevel isn't touched either.
    void reach(int truck, int truckLevel) {
        setInt(keys::reachedLevel(truck), truckLevel);
        level.RunningTruck = truck;
    }
};

// Trucks 1, 3 and 5 get their missing dish or machine when level 1 is shown. Trucks 15 and 36 have
// both right after setTruckConfig, and level 1 adds nothing.
TEST_F(Kitchen, StartsWithOneDishAndOneMachine) {
    struct {
        int truck;
        std::set<int> atOnce, onFirstLevel;
    } cases[]{
        {1, {}, {501, 1001}},           {3, {}, {501, 1003}},           {5, {501}, {501, 1006}},
        {15, {501, 1003}, {501, 1003}}, {36, {503, 1005}, {503, 1005}},
    };
    for (auto& [truck, atOnce, onFirstLevel] : cases) {
        SCOPED_TRACE(truck);
        setItemLevel(truck, getEndRecipeIndex(truck), 4);  // what was bought is lost
        setTruckConfig(truck);
        EXPECT_EQ(openItems(truck), atOnce);
        EXPECT_EQ(getItemLevel(truck, getEndRecipeIndex(truck)), -1);
        show(truck, 1);
        EXPECT_EQ(openItems(truck), onFirstLevel);
    }
    EXPECT_EQ(getItemLevel(15, 519), -1);
    EXPECT_EQ(getReceipeUnlockLevel(15, 505, 0), 170);
    // The last argument counts from 0: index 3 is the step to item level 4, which this machine
    // takes at truck level 40.
    EXPECT_EQ(getMachineUnlockLevel(15, 1010, 3), 40);
}

TEST_F(Kitchen, GrowsWithTheLevels) {
    setTruckConfig(15);
    show(15, 13);
    EXPECT_EQ(openItems(15),
              (std::set{501, 502, 503, 504, 507, 516, 1002, 1003, 1004, 1005, 1006, 1007, 1010}));
    // The storage place climbs one level each time, as far as the level allows.
    std::vector<int> storage;
    // Levels 20 and 30 are shown twice to prove that a repeated visit raises nothing: the machine
    // goes to 2 at level 20 and stays there until 30.
    for (int at : {19, 20, 20, 30, 30}) {
        show(15, at);
        storage.push_back(getItemLevel(15, 1010));
    }
    EXPECT_EQ(storage, (std::vector{1, 2, 2, 3, 3}));

    // Going back to an early level must not lower an item that already stands higher.
    setItemLevel(15, 501, 3);
    show(15, 1);
    EXPECT_EQ(getItemLevel(15, 501), 3);
}

TEST_F(Kitchen, ChangesOnceToNewUnlockLevels) {
    RecipeChangeTruck(26);  // never set up: nothing to change
    EXPECT_EQ(getReceipeUnlockLevel(26, 507, 0), 0);

    // The flag is set by hand because setTruckConfig would also mark the change as done, and
    // RecipeChangeTruck would then have nothing to do.
    setBool("setTruck26ConfigOnce", true);
    setItemLevel(26, 507, 2);
    RecipeChangeTruck(26);
    EXPECT_EQ(getReceipeUnlockLevel(26, 507, 0), 170);
    // The change replaces unlock levels and prices, but what the player has bought stays.
    EXPECT_EQ(getItemLevel(26, 507), 2);
    EXPECT_GT(getReceipeUnlockPrice(26, 503, 2, true), 0);

    // Values that the change would not write itself: if they survive the second call, it did
    // nothing.
    setReceipeUnlockLevel(26, 507, 1, 1, 1, 1);
    RecipeChangeTruck(26);
    EXPECT_EQ(getReceipeUnlockLevel(26, 507, 0), 1);
    setTruckConfig(6);  // new kitchens have them from the start
    EXPECT_TRUE(getBool("NewRecipeChangeOnce2_6"));
}

// Gives truck 22 a kitchen in which no upgrade is within reach, so that a test places just the few
// it wants to see priced. Prices are worked out by setTruckUpgradeValues, which has to run after
// the unlock levels are set.
struct Prices : Kitchen {
    Prices() {
        level.RunningTruck = 22;
        // An upgrade that unlocks at 99 gets the price 0 and takes no share from the others.
        for (int item = 501; item <= 518; ++item) setReceipeUnlockLevel(22, item, 99, 99, 99, 99);
        for (int item = 1001; item <= 1008; ++item) setMachineUnlockLevel(22, item, 99, 99, 99, 99);
    }
    // Coins that the levels after from, up to and including to, are estimated to bring. The
    // estimate is a running total, so a span is the difference of two totals.
    static int earned(int from, int to) {
        return getApproxCoinEarnUpToLevel(to) - getApproxCoinEarnUpToLevel(from);
    }
    // Prices of the steps to item levels 2, 3 and 4. The last argument, true, leaves out the
    // stored price change.
    static std::vector<int> pricesOf(int dish) {
        std::vector<int> prices;
        for (int to = 2; to <= 4; ++to) prices.push_back(getReceipeUnlockPrice(22, dish, to, true));
        return prices;
    }
};

// The coins earned since the previous unlock level pay for what opens at the next. At level 4 dish
// 501 is alone and takes the whole span. At level 8 dishes and machines get half each, and the two
// dishes split theirs, so 503 and 505 cost a quarter each, plus 23.
TEST_F(Prices, ShareOutWhatTheLevelsBring) {
    setReceipeUnlockLevel(22, 501, 1, 4, 99, 99);
    setReceipeUnlockLevel(22, 503, 1, 8, 99, 99);
    setReceipeUnlockLevel(22, 505, 1, 8, 99, 99);
    setMachineUnlockLevel(22, 1001, 1, 8, 20, 99);
    // It opens at level 20 together with machine 1001, yet costs 0 and leaves the whole span to
    // that machine.
    setMachineUnlockLevel(22, 1008, 1, 20, 99, 99);  // the storage place
    setTruckUpgradeValues(22);
    EXPECT_EQ(pricesOf(501), (std::vector{earned(0, 4), 0, 0}));
    const int half = earned(4, 8) / 2;
    EXPECT_EQ(pricesOf(503), (std::vector{half / 2 + 23, 0, 0}));
    EXPECT_EQ(pricesOf(505), pricesOf(503));
    EXPECT_EQ(getMachineUnlockPrice(22, 1001, 2, true), half + 23);
    EXPECT_NEAR(getMachineUnlockPrice(22, 1001, 3, true), earned(8, 20) + 33, 2);  // and what rounding left
    EXPECT_EQ(getMachineUnlockPrice(22, 1008, 2, true), 0);
}

// The first span covers four levels and the next two cover one each, so the shares as they come
// could fall. They are handed out in rising order instead, and the step to level 2 gets the
// smallest.
TEST_F(Prices, NeverFallFromLevelToLevel) {
    setReceipeUnlockLevel(22, 501, 1, 4, 5, 6);
    setInt(keys::priceChange, 25);
    setTruckUpgradeValues(22);
    std::vector<int> sorted{earned(0, 4), earned(4, 5), earned(5, 6)};
    std::ranges::sort(sorted);
    EXPECT_EQ(pricesOf(501), sorted);  // the price change isn't mixed in
    EXPECT_EQ(getReceipeUnlockPrice(22, 501, 2, false), sorted[0] + 25);
}

// The coins are spread over 57 parts in whole numbers: 1000 / 57 adds 17 to the price. The store
// is then emptied, so a second run can't add them again.
TEST_F(Prices, SpreadWhatVideosBrought) {
    setReceipeUnlockLevel(22, 501, 1, 4, 99, 99);
    setInt(keys::coinsFromVideos, 1000);
    setTruckUpgradeValues(22);
    EXPECT_EQ(pricesOf(501)[0], earned(0, 4) + 1000 / ((12 + 7) * 3));
    EXPECT_EQ(getInt(keys::coinsFromVideos), 0);

    // Filled again, because the run above emptied it. A truck with fixed prices must leave the
    // amount for another truck to use.
    setInt(keys::coinsFromVideos, 1000);
    level.RunningTruck = 36;
    setTruckUpgradeValues(36);  // has fixed prices
    EXPECT_EQ(getReceipeUnlockPrice(36, 503, 3, true), 355);
    EXPECT_EQ(getMachineUnlockPrice(36, 1004, 4, true), 4419);
    EXPECT_EQ(getInt(keys::coinsFromVideos), 1000);
}

TEST_F(Kitchen, CooksFasterAndEarnsMoreWithUpgrades) {
    struct {
        int itemLevel;
        float seconds;
        int coins;
    } cases[]{{1, 5, 10}, {2, 4, 13}, {3, 3, 16}, {4, 2, 19}, {6, 2, 19}};
    for (auto& [itemLevel, seconds, coins] : cases) {
        setItemLevel(1, 1005, itemLevel);
        setItemLevel(1, 504, itemLevel);
        EXPECT_EQ(getMachinePatience(1, 1005, false), seconds) << itemLevel;
        EXPECT_EQ(getActivityCoin(1, 504, false), coins) << itemLevel;
    }
    // Puts the items back to their start, so the answers below can't come from the levels set in
    // the loop. With true as last argument the item level follows from WhichLevel: at 20 both
    // upgrades are open, which makes level 3.
    setTruckConfig(1);
    level.RunningTruck = 1;
    level.WhichLevel = 20;  // the cooker's upgrades open at 15 and 20, those of the rice at 14 and 18
    EXPECT_EQ(getMachinePatience(1, 1005, true), 3);
    EXPECT_EQ(getActivityCoin(1, 504, true), 16);

    for (int machine : {1005, 1009, 1013}) setItemLevel(1, machine, 1);
    EXPECT_EQ(getActivityPatience(1, 509, false, false), 15);  // masala rice, of rice and masala
    EXPECT_EQ(getActivityPatience(1, 509, true, false), 5);
    EXPECT_EQ(getActivityPatience(7, 507, false, false), 5);  // made by hand
    EXPECT_EQ(getItemBurningTime(504, 6.5f), 13);
    EXPECT_EQ(getItemBurningTime(504, 30), 1);
}

// Truck 1's pictures follow the shown level: the Tea Pot is owned at 1 in both rows, and its
// picture differs. The Grill's follow the owned level, since the row with the lower shown level
// has the higher picture.
TEST_F(Kitchen, ShowsAndNamesItsItems) {
    struct {
        int truck, item, itemLevel, shownLevel;
        const char *name, *picture;
    } cases[]{
        {1, 1002, 1, 2, "Tea Pot", "Upgrade_Appliance_2_1.png"},
        {1, 1002, 1, 3, "Tea Pot", "Upgrade_Appliance_2.png"},
        {1, 1004, 3, 1, "Fish Stove", "Upgrade_Appliance_4_1.png"},
        {1, 511, 1, 1, "Meat", "PA1R_MeatNew1.png"},
        {2, 10001, 1, 0, "Juicer", "PA2M_Juicer_Upgrade.png"},
        {5, 1001, 2, 4, "Grill", "FT5_Upgrade_Grill_1.png"},
        {5, 1001, 3, 1, "Grill", "FT5_Upgrade_Grill_2.png"},
        {8, 32, 1, 1, "Wine Glass", ""},
        {36, 503, 1, 1, "Donut", "PA36R_Donut_New.png"},
        {36, 999, 1, 1, "", ""},
    };
    for (auto& [truck, item, itemLevel, shownLevel, name, picture] : cases) {
        SCOPED_TRACE(testing::Message() << truck << ", " << item);
        level.RunningTruck = truck;
        setItemLevel(truck, item, itemLevel);
        EXPECT_EQ(getItemNameUpgrade(item), name);
        EXPECT_EQ(getItemImageNameUpgrade(item, shownLevel), picture);
    }
    // The running truck is still 36 here, from the last row of the table.
    EXPECT_EQ(getItemImageNamePA1(503, true), "PA36R_DonutBurn_New.png");
    EXPECT_EQ(getItemImageNamePA1(501, true), "PA36R_Juice_New.png");  // can't burn
    level.RunningTruck = 4;
    EXPECT_EQ(getItemImageNamePA1(999, false), "P3StorageItem_1.png");
}

// Tells what the step from the current level to the next one brings, so an item at level 4 has no
// benefits left. The order of the benefits counts and differs between trucks 36 and 5.
TEST_F(Kitchen, TellsWhatAnUpgradeBrings) {
    struct {
        int truck, item, itemLevel;
        std::vector<int> benefits;
    } cases[]{
        {36, 1005, 1, {ShorterCooking}},
        {36, 1005, 2, {ExtraSpace, ShorterCooking}},
        {5, 1001, 2, {ShorterCooking, ExtraSpace}},
        {36, 1005, 4, {}},
        {36, 1007, 2, {}},  // the storage place
        {15, 501, 3, {MoreCoins}},
        {15, 501, 4, {}},
        {2, 50013, 1, {}},  // never ordered
    };
    for (auto& [truck, item, itemLevel, benefits] : cases) {
        setItemLevel(truck, item, itemLevel);
        EXPECT_EQ(getItemUpgradeBenefits(truck, item), benefits)
            << truck << ", " << item << ", " << itemLevel;
    }
}

TEST_F(Kitchen, AdvisesUpgradesThatAreOpen) {
    setTruckConfig(22);  // dish 501 rises at level 4, and its machine needs no upgrade yet
    // Closes the other dishes, so that advice about a recipe can come from 501 alone.
    for (int dish = 502; dish <= 518; ++dish) setItemLevel(22, dish, -1);
    reach(22, 4);
    EXPECT_FALSE(isRecommandedAvailable());  // reached, but not passed
    reach(22, 5);
    EXPECT_TRUE(isRecommandedAvailableRecipe() && isRecommended(501));
    EXPECT_FALSE(isRecommandedAvailableMachine() || isRecommended(502) || isRecommended(1008));

    reach(2, 40);  // the second truck's storage place is advertised until its first upgrade
    setTruckConfig(2);
    setItemLevel(2, 10009, 1);
    EXPECT_TRUE(isRecommandedAvailableMachine());
    setItemLevel(2, 10009, 2);
    EXPECT_FALSE(isRecommandedAvailableMachine());
    // The two questions differ: at level 2 the item no longer makes advice available, but asked by
    // its number it is still recommended.
    EXPECT_TRUE(isRecommended(10009));
}

}  // namespace game
