// What opens over a running kitchen.
#include <gtest/gtest.h>

#include "new_process.h"
#include "play/character.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "player/reached_level.h"
#include "player/staging.h"
#include "screens/pause_popup.h"
#include "screens/speed_up_popup.h"
#include "shell/test_shell.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/cooldowns.h"
#include "state/keys.h"
#include "state/shell_answers.h"
#include "trucks/trucks.h"
#include "ui/recorded_audio.h"
#include "ui/seen.h"

using namespace game;

namespace {

// Runs a kitchen of truck 36 and opens the pause and speed-up popups over it, to see what they
// stop, change and cost. The constructor fills the doors through which the kitchen reaches the
// popups and the hub, so it must come before enter(). enter() starts a fresh level, and open()
// taps a button of the top panel and waits for its popup. The hub is an empty scene, kept by
// pointer so that a test can tell when the kitchen was left for it.
struct KitchenPopups : testing::Test, NewProcess {
    TestShell shell;
    Stage stage{{.seed = 7}};
    const RecordedAudio& ears = RecordedAudio::on(stage);
    Scene* hub = nullptr;

    KitchenPopups() {
        hearShell();
        doors.hub = [this] { return hub = create<Scene>(); };
        doors.pause = openPausePopup;
        doors.speedUp = openSpeedUpPopup;
    }

    FoodTruckBase& truck() const { return *FoodTruckBase::running(); }
    void enter() {
        reachLevel(36, 9, 1);
        stage.replace(kitchenScene(36));
        // After eight seconds the first guest is there; the pause test takes customers().front()
        // right after enter().
        stage.run(8);
    }
    void open(std::string_view button) {
        tap(pictureOn(*truck().topPanel, button));
        stage.run(1);
    }
};

}  // namespace

TEST_F(KitchenPopups, PausingHoldsTheKitchenAndABoosterChosenMeanwhileWorksFromThen) {
    enter();
    const Character& guest = *truck().customers().front();
    // Waits up to 20 seconds for the guest's patience to fall below a value and returns false if
    // it doesn't.
    const auto waits = [&](float patience) {
        return stage.runUntil([&] { return guest.getCustomerProgress() < patience; }, 20);
    };
    ASSERT_TRUE(waits(95));
    const Spot& fryer = *truck().spot(17);
    // The finished dish is left on the fryer, so its burning clock is running when the pause
    // begins.
    ASSERT_TRUE(startCooking(truck(), 503) && stage.runUntil([&] { return fryer.isItemReady; }, 10));
    open("CommonSettingMenu.png");
    ASSERT_TRUE(textOn(*stage.scene(), "Continue"));
    const float patience = guest.getCustomerProgress();
    tap(pictureOn(*stage.scene(), "NEW2_BP_NoBurning.png"));
    tap(pictureOn(*stage.scene(), "NEW2_BP_DoubleTips.png"));
    // The second tap takes the choice back, which is why DoubleTips still counts 1 at the end
    // while NoBurning is spent.
    tap(pictureOn(*stage.scene(), "NEW2_BP_DoubleTips.png"));
    // Ten seconds of pause must cost no patience. The chosen booster isn't at work yet either, as
    // it starts with Continue.
    stage.run(10);
    EXPECT_EQ(guest.getCustomerProgress(), patience);
    EXPECT_FALSE(truck().noBurningBooster);
    EXPECT_TRUE(ears.musicHeard().empty() && ears.effectsPaused);

    tap("Continue");
    EXPECT_EQ(ears.musicHeard(), "play area music.mp3");
    EXPECT_FALSE(ears.effectsPaused);
    EXPECT_TRUE(truck().noBurningBooster);
    EXPECT_EQ(getBooster(NoBurning), 0);
    EXPECT_EQ(getBooster(DoubleTips), 1);
    // Patience falls below the value kept from the pause, which shows that the guest's clock runs
    // again.
    EXPECT_TRUE(waits(patience));
    EXPECT_FALSE(textOn(*stage.scene(), "Continue"));
    stage.run(30);
    EXPECT_TRUE(fryer.isItemReady && !fryer.isBurned) << "although its red clock ran already";

    open("CommonSettingMenu.png");
    tap(pictureOn(*stage.scene(), "NEW2_BP_NoBurning.png"));  // works already
    tap("Continue");
    // Tapping a booster that is at work spends nothing more, so the count stays at 0.
    EXPECT_EQ(getBooster(NoBurning), 0);
}

TEST_F(KitchenPopups, TheShelfCountsWhatWasBoughtDuringThePause) {
    setBoosterSelectedFromStartUp(AutoServe, true);
    enter();
    open("CommonSettingMenu.png");
    addBooster(AutoServe, 3);
    tap("Continue");
    // The one the player had and the three added during the pause make 4. The shelf must count
    // again after Continue instead of keeping its old number.
    EXPECT_TRUE(textOn(*pictureOn(*truck().topPanel, "NEW_PABoostAS.png"), "4"));
}

TEST_F(KitchenPopups, TheShelfOffersOnlyWhatHelpsInThisLevel) {
    struct Case {
        int limit;
        bool practice, moreCustomers, doubleTips;
    };
    // More customers help where their number is the limit, but not against the clock. In practice
    // neither booster is offered.
    for (const auto& [limit, practice, moreCustomers, doubleTips] :
         {Case{GoalCustomers, false, true, true}, Case{GoalTime, false, false, true},
          Case{GoalCustomers, true, false, false}}) {
        SCOPED_TRACE(format("limit: %d, practice: %d", limit, practice));
        enter();
        // The goals and the practice mark are changed after enter() and before the popup opens,
        // which is when it picks its boosters.
        truck().topPanel->goalList = {GoalCoins, limit};
        level.isPractise = practice;
        open("CommonSettingMenu.png");
        EXPECT_EQ(pictureOn(*stage.scene(), "NEW2_MoreCustomerIcon2.png") != nullptr, moreCustomers);
        EXPECT_EQ(pictureOn(*stage.scene(), "NEW2_BP_DoubleTips.png") != nullptr, doubleTips);
    }
}

TEST_F(KitchenPopups, LeavingCostsEnergyUnlessItIsFreeOrLackingAndNoBooster) {
    struct Case {
        int energy, left;
        bool free = false;
    };
    // Leaving costs 5: 20 becomes 15 and 5 becomes 0. With 4 there is too little to pay, so the 4
    // stay. The free case comes last because nothing ends its free time again.
    for (const auto& [energy, left, free] : {Case{20, 15}, Case{5, 0}, Case{4, 4}, Case{20, 20, true}}) {
        SCOPED_TRACE(format("%d energy, free: %d", energy, free));
        enter();
        // Adds the difference, which may be negative, to arrive at exactly the energy of the case.
        INCTools(energy - getTools());
        if (free) SetMiniGameToolTime("MinigameTime30");
        open("CommonSettingMenu.png");
        // A booster chosen in the pause and followed by Yes instead of Continue is neither spent
        // nor carried into the next level.
        tap(pictureOn(*stage.scene(), "NEW2_BP_NoBurning.png"));
        tap("Yes");
        EXPECT_EQ(stage.scene(), hub);
        EXPECT_EQ(getTools(), left);
        EXPECT_EQ(getInt(keys::reopenTruck), 1);
        EXPECT_EQ(getBooster(NoBurning), 1);
        EXPECT_FALSE(getBoosterSelectedFromStartUp(NoBurning));
    }
    EXPECT_EQ(shell.count("ShowFullScreenAd"), 0);
    enter();
    // None of the four leavings above showed an ad. With the counter at 5 the next one shows a
    // single ad and puts the counter back to 0.
    hubHandOver.IsAdDisplayAfterHowManyLevel = 5;
    open("CommonSettingMenu.png");
    tap("Yes");
    EXPECT_EQ(shell.count("ShowFullScreenAd"), 1);
    EXPECT_EQ(hubHandOver.IsAdDisplayAfterHowManyLevel, 0);
}

TEST_F(KitchenPopups, AVideoMakesTheChefFasterAndEitherAnswerGoesOn) {
    enter();
    open("CommonNeww2xpowerBTN.png");
    tap("No Thanks!");
    EXPECT_FALSE(textOn(*stage.scene(), "Free Use"));
    EXPECT_TRUE(pictureOn(*truck().topPanel, "CommonNeww2xpowerBTN.png"));

    open("CommonNeww2xpowerBTN.png");
    tap("Free Use");
    // A video closed early earns nothing and leaves the offer open, so Free Use can be tapped
    // again.
    shell.closeVideo();
    stage.run(.5f);
    tap("Free Use");
    shell.watchVideo();
    stage.run(.5f);
    EXPECT_FALSE(textOn(*stage.scene(), "Free Use"));
    EXPECT_FALSE(pictureOn(*truck().topPanel, "CommonNeww2xpowerBTN.png")) << "once a level";
    const size_t guests = truck().customers().size();
    // Guests coming or going change the count, which can happen only if the kitchen runs again.
    // The result of runUntil isn't needed, since the next line compares the counts itself.
    stage.runUntil([&] { return truck().customers().size() != guests; }, 60);
    EXPECT_NE(truck().customers().size(), guests) << "the kitchen is alive";
}
