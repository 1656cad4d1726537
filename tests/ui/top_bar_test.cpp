// Money between the store and the bar, and the clock beside the energy.
#include "ui/top_bar.h"

#include <gtest/gtest.h>

#include "new_process.h"
#include "seen.h"
#include "state/balances.h"
#include "state/cooldowns.h"
#include "state/keys.h"
#include "ui/effects.h"
#include "ui/purse.h"

using namespace game;

namespace {

// The smallest screen with a bar: purse finds the bar through topBar, and goods is the thing that
// icons fly from or to.
struct Menu : Layer, TopBarHost {
    TopPanel* bar = nullptr;
    MSSprite* goods = nullptr;
    bool init() override {
        add(bar = create<TopPanel>());
        goods = createMSSprite(*this, "New_BoostBuy.png", {568, 200});
        return true;
    }
    TopPanel* topBar() const override { return bar; }
};

// The clock stands still unless a test moves moment. Running the stage moves the icons but brings
// no energy.
struct TopBar : testing::Test, NewProcess {
    std::time_t moment = 1'800'000'000;
    Stage stage{{.seed = 7}};
    Menu* menu = nullptr;

    TopBar() {
        stage.now = [this] { return moment; };
        setInt(keys::coins, 500);
        setInt(keys::diamonds, 20);
        setInt(keys::energy, 42);
        // Comes after the clock has been replaced, so that the timer starts from the test's time.
        restartEnergyTimer();
    }
    // Builds a new screen each time, and menu then points to that one. The store keeps its numbers
    // from one opening to the next.
    void open() {
        auto* scene = sceneWith<Menu>();
        menu = scene->find<Menu>();
        stage.replace(scene);
        stage.run(.1f);
    }
    // The whole text has to match, so 5 is not found in 15.
    bool shows(int number) const { return textOn(*menu->bar, std::to_string(number)); }
};

}  // namespace

TEST_F(TopBar, TheStoreChangesAtTheTapAndTheNumberWhenTheIconsHaveFlown) {
    struct Case {
        RewardKind kind;
        int amount;
        float lands;  // seconds
    };
    // The bar is read at .1 seconds, then .05 before and .05 after the landing time. For 100 coins
    // that is .27, where the final number must not show yet, and .37, where it must.
    for (const auto& [kind, amount, lands] : std::initializer_list<Case>{{RewardCoins, 100, .32f},
                                                                         {RewardCoins, -100, .38f},
                                                                         {RewardCoins, -5, 1.9f},
                                                                         {RewardDiamonds, 3, .4f},
                                                                         {RewardDiamonds, -20, .4f},
                                                                         {RewardEnergy, 5, .7f},
                                                                         {RewardEnergy, -5, .5f}}) {
        SCOPED_TRACE(testing::Message() << kind << " " << amount);
        // Makes sure that the last diamond row can pay all 20. Coins and energy run on from row to
        // row.
        setInt(keys::diamonds, 20);
        open();
        const int before = purse::balance(kind);
        purse::earn(kind, amount, *menu->goods);  // one of the two does nothing
        // For an earning this amount is negative, and pay answers true without touching the store.
        EXPECT_TRUE(purse::pay(kind, -amount, *menu->goods));
        EXPECT_EQ(purse::balance(kind), before + amount);
        stage.run(.1f);
        EXPECT_TRUE(shows(before));
        stage.run(lands - .15f);
        EXPECT_FALSE(shows(before + amount));
        stage.run(.1f);
        EXPECT_TRUE(shows(before + amount));
    }
}

TEST_F(TopBar, FlightsThatCrossEachOtherEndInTheStoresNumber) {
    open();
    purse::earn(RewardCoins, 100, *menu->goods);
    EXPECT_TRUE(purse::pay(RewardCoins, 7, *menu->goods));
    addInt(keys::coins, 1000);  // by somebody else
    stage.run(.1f);
    // A change from elsewhere shows at once, while the 100 and the 7 still on their way are held
    // back: 500 + 1000. When both have landed it is 1500 + 100 - 7 = 1593.
    EXPECT_TRUE(shows(1500));
    stage.run(3);
    EXPECT_TRUE(shows(1593));
    EXPECT_FALSE(pictureOn(*menu->bar, "Common_MoveCoinAnim1.png")) << "all icons have landed";
}

TEST_F(TopBar, NobodyPaysMoreThanHeHasAndNothingCostsNothing) {
    open();
    EXPECT_FALSE(purse::pay(RewardDiamonds, 21, *menu->goods));
    EXPECT_TRUE(purse::pay(RewardDiamonds, 0, *menu->goods));
    EXPECT_TRUE(purse::pay(RewardDiamonds, -5, *menu->goods));
    purse::earn(RewardDiamonds, -5, *menu->goods);
    EXPECT_EQ(getDiamond(), 20);
    stage.run(.1f);
    // No icon on the bar means that none of the four calls started a flight.
    EXPECT_FALSE(pictureOn(*menu->bar, "TopPanel_Diamond.png"));

    // Without a bar nothing can fly, but the store still changes: 20 - 15 leaves 5 diamonds, too
    // few for the second payment, and the coins become 700.
    menu->bar = nullptr;  // as on a screen without one
    EXPECT_TRUE(purse::pay(RewardDiamonds, 15, *menu->goods));
    EXPECT_FALSE(purse::pay(RewardDiamonds, 15, *menu->goods)) << "the second tap";
    purse::earn(RewardCoins, 200, *menu->goods);
    EXPECT_EQ(getDiamond(), 5);
    EXPECT_EQ(getCoin(), 700);
}

TEST_F(TopBar, EachCounterLeadsToItsPartOfTheShop) {
    std::vector<RewardKind> visited;
    doors.shop = [&](Node& over, RewardKind kind) {
        EXPECT_EQ(&over, menu);
        visited.push_back(kind);
    };
    open();
    purse::earn(RewardCoins, 1, *menu->goods);  // a flight is no reason to wait
    stage.tap({456, 612});                      // plus
    stage.tap({510, 611});                      // symbol
    stage.tap({835, 612});                      // number
    // This point lies below the counters and opens nothing, so four taps give three visits.
    stage.tap({568, 300});
    EXPECT_EQ(visited, (std::vector{RewardCoins, RewardDiamonds, RewardEnergy}));
}

TEST_F(TopBar, TheClockTellsWhenEnergyComesAndForHowLongItIsFree) {
    open();
    EXPECT_TRUE(textOn(*menu->bar, "20:00"));
    // 20:00 less 61 seconds is 18:59.
    moment += 61;
    stage.run(.1f);
    EXPECT_TRUE(textOn(*menu->bar, "18:59"));

    SetMiniGameToolTime("MinigameTime");
    SetMiniGameToolTime("MinigameTime30");
    stage.run(.1f);
    EXPECT_TRUE(textOn(*menu->bar, "00:30:00"));
    EXPECT_TRUE(pictureOn(*menu->bar, "NEW_InfinitySign.png"));
    // While energy is free, the sign for infinity takes the place of the number.
    EXPECT_FALSE(shows(42));

    // Now 32:01 have passed since the timer started. The refill adds 5 to the 42, and the clock
    // starts anew at 20:00 instead of counting the spare 12:01.
    moment += 31 * 60;  // one refill is due
    stage.run(.1f);
    EXPECT_TRUE(textOn(*menu->bar, "20:00"));
    EXPECT_TRUE(shows(47));

    moment += 30 * 60;
    stage.run(.1f);
    // Another 5 would make 52, but the store ends at 50, and a full store needs no clock.
    EXPECT_TRUE(shows(50));
    EXPECT_FALSE(pictureOn(*menu->bar, "TopPanel_Timer.png"));
    moment += 10 * 60;
    addInt(keys::energy, -5);
    open();
    EXPECT_TRUE(textOn(*menu->bar, "10:00")) << "it counts from the moment the store was full";
}
