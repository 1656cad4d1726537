// What only the whole game shows: that each screen hands on what the player has chosen.
#include "folder.h"
#include "play/character.h"
#include "play/chef.h"
#include "play/pa_top_panel.h"
#include "player/reached_level.h"
#include "screens/start_popup/kitchen_upgrades.h"
#include "session.h"
#include "state/balances.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_table.h"
#include "state/truck_progress.h"
#include "ui/doors.h"
#include "ui/recorded_audio.h"

namespace game {

struct Walk : testing::Test, Session {
    // The stage belongs to a base class, so it exists before this member is set.
    const RecordedAudio& ears = RecordedAudio::on(stage);

    void press(std::string_view what) {
        tap(what);
        stage.run(.6f);
    }
    // Sends the chef 800 units along one height and measures in the stage's seconds, so the speed
    // of the machine doesn't matter. A chef who never arrives counts as about 5 seconds.
    double secondsAcrossTheKitchen() {
        ChefClass& chef = *FoodTruckBase::running()->chef;
        const double start = stage.seconds();
        chef.stand();
        chef.pos = {100, 100};
        chef.MoveTowards({.id = 1, .chef = {900, 100}}, [] {});
        stage.runUntil([&] { return !chef.getIsChefBusy(); }, 5);
        return stage.seconds() - start;
    }
};

// Screens are opened through these, and the wanderer calls several of them unchecked. An empty one
// would otherwise show only when somebody came to it.
TEST_F(Walk, NoDoorIsEmpty) {
    EXPECT_TRUE(doors.title && doors.hub && doors.kitchen);
    EXPECT_TRUE(doors.pause && doors.speedUp && doors.recipeBook && doors.outOfBooster);
    EXPECT_TRUE(doors.secondChance && doors.levelComplete && doors.saveToCloud);
    EXPECT_TRUE(doors.freeVideo && doors.videoError && doors.shop && doors.upgradeScreen);
    EXPECT_TRUE(doors.boosterStore && doors.boosterHelp && doors.backToTruck);
}

TEST_F(Walk, FromTheTitleToAKey) {
    playUpTo(36, 8);
    setNumberOfStar(36, 8, getLevelKeyIndex(36, 8));  // the next win brings it
    ASSERT_TRUE(appears("New_Mainplay_button.png", 1.7f));
    stage.run(1.1f);
    stage.back();
    EXPECT_EQ(shell.count("getInstance"), 1) << "the back key asks to leave";
    tap("Support");
    stage.run(1.1f);
    stage.back();
    // The count runs from the start, so it is still 1 if the second press has asked for nothing.
    EXPECT_EQ(shell.count("getInstance"), 1) << "but not over a popup";
    tap("NewCommonCloseButton.png");
    stage.run(.5f);

    tap("New_Mainplay_button.png");
    ASSERT_TRUE(appears("TruckSelection_Truck_New_36.png", 3));
    tap("TruckSelection_Truck_New_36.png");
    // Waiting in vain here also lets the 1.1 seconds pass that toTheTrucks() would wait, so the
    // same tap works in intoBreakfast().
    EXPECT_FALSE(appears("PLAY", 1.1f)) << "that tap was meant for the title";
    app.background();
    EXPECT_EQ(ears.musicHeard(), "");
    app.foreground();
    EXPECT_EQ(ears.musicHeard(), "main screen music.mp3");

    intoBreakfast();
    stage.run(1.5f);
    for (auto* booster : {"SSLSBoost1.png", "SSLSBoost2.png", "SSLSBoost3.png"}) press(booster);
    play();
    stage.run(1);
    const FoodTruckBase& truck = *FoodTruckBase::running();
    EXPECT_EQ(ears.musicHeard(), "play area music.mp3");
    EXPECT_TRUE(truck.noBurningBooster && truck.isNoBurning);
    EXPECT_LT(truck.cookingTime(5), .5f);
    EXPECT_TRUE(truck.topPanel->doubleTips);

    // The hints have to be over before the chef is timed, and both timings are taken in this same
    // kitchen.
    ASSERT_TRUE(cooks([] { return !hint.isHintAvailable; }, 30));
    const double slow = secondsAcrossTheKitchen();
    press("CommonNeww2xpowerBTN.png");
    press("Free Use");
    shell.watchVideo();
    stage.run(1);
    // If he needed 2 seconds before, he must now need less than 1.2.
    EXPECT_LT(secondsAcrossTheKitchen(), slow * .6);

    win();
    EXPECT_TRUE(find("Nw_LC_Key.png"));
    // Seven keys were there before, the eighth came with this win.
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 8);
}

// Who has heard of patience sees it run down, but in the first levels nobody leaves.
TEST_F(Walk, BackInBreakfastsThirdLevel) {
    playUpTo(36, 8);
    setNumberOfStar(36, 8, 3);
    // Without its stars the third level is the one the start popup picks, though the eighth is
    // already won.
    setInt(keys::stars(36, 3), 0);  // the only key that is missing
    toTheTrucks();
    intoBreakfast();
    ASSERT_EQ(level.WhichLevel, 3);
    play();
    // Nobody cooks in this minute, so all patience is used up.
    stage.run(60);
    const auto guests = FoodTruckBase::running()->customers();
    ASSERT_FALSE(guests.empty());
    EXPECT_EQ(guests.front()->getCustomerProgress(), 0);
    // As many guests can still be served as have ever come in, so none has left.
    EXPECT_EQ(std::ranges::count_if(guests, &Character::canBeServed),
              FoodTruckBase::running()->topPanel->customersEntered);
}

// The first process stores the progress and must be gone before the session opens the same home.
// Walk can't be used, as its session starts without a home.
TEST(AMadePlayer, GoesOnInHisTruckAndPaysForUpgrades) {
    const TemporaryFolder home;
    {
        const NewProcess tool;
        const Stage stage({.home = home});
        playUpTo(35, 12);
        INCCoin(5000);
    }
    Session game({.seed = 7, .home = home});
    game.toTheTrucks();
    game.tap("TruckSelection_Truck_New_35.png");
    ASSERT_TRUE(game.appears("PLAY", 1));
    EXPECT_EQ(level.WhichLevel, 12);
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 41);

    // A copy from before the purchase, so its level can be compared with the stored one
    // afterwards.
    const KitchenItem item = upgradeItems(35).front();
    const int coins = getCoin();
    game.stage.run(1.5f);
    game.tap("SSLSTabIcon2.png");
    game.stage.run(.6f);
    game.tap("UPGRADE");
    game.stage.run(.6f);
    EXPECT_EQ(getItemLevel(35, item.id), item.level + 1);
    EXPECT_LT(getCoin(), coins);
}

}  // namespace game
