// A won level, from the last customer to the hub.
#include "flow/level_end.h"
#include "state/balances.h"
#include "state/keys.h"
#include "state/truck_progress.h"

namespace game {

struct LevelComplete : LevelEnd {
    // One order and one customer, so a single served soup wins. The ASSERT leaves only this
    // helper: a test that calls win() runs on even if the popup never came.
    void win() {
        open({{Soup}}, {GoalDishes, GoalCustomers}, 1);
        serveSoup();
        ASSERT_TRUE(stage.runUntil([&] { return popup<LevelCompleteScreen>(); }, 60));
    }
    bool barShows(int number) {
        return textOn(*popup<LevelCompleteScreen>()->topBar(), std::to_string(number));
    }
};

TEST_F(LevelComplete, IsBookedBeforeItIsShownAndPaysForAVideoOnce) {
    setInt("setReachLevel_9", 4);
    // Taken before win(), because the result is already in the store when the popup opens.
    const int before = getCoin(), energy = getTools();
    std::vector<int> saved;
    doors.saveToCloud = [&](int number) { saved.push_back(number); };
    win();
    const int earned = truck->topPanel->earnCoin;
    ASSERT_GT(earned, 0);
    EXPECT_EQ(getCoin(), before + earned);
    EXPECT_EQ(getDiamond(), 11);
    EXPECT_EQ(getTools(), energy);
    EXPECT_EQ(getReachLevel(9), 5);
    EXPECT_EQ(getNumberOfStar(9, 4), 1);
    EXPECT_EQ(saved, std::vector{9});

    // Half a second in, the popup names the sum while the bar still shows the old balance. The bar
    // catches up within two more seconds, though the store held the new balance all along.
    stage.run(.5f);
    EXPECT_TRUE(textOn(*pictureOn(*truck, "NewTheme_Start_BoosterPanel.png"), std::to_string(earned)));
    EXPECT_TRUE(barShows(before));
    stage.run(2);
    EXPECT_TRUE(barShows(before + earned));

    // The video pays the same sum once more, so the whole gain is 2 * earned, and the button goes
    // away with it.
    tapPicture("New2AdLvlCmplt.png");
    EXPECT_TRUE(stage.paused());
    shell.watchVideo();
    stage.run(.5f);
    EXPECT_EQ(getCoin(), before + 2 * earned);
    EXPECT_FALSE(pictureOn(*truck, "New2AdLvlCmplt.png"));

    tapPicture("New2NextLvlCmplt.png");
    EXPECT_TRUE(atHub());
    EXPECT_EQ(getCoin(), before + 2 * earned) << "though coins were still flying";
    EXPECT_EQ(getInt(keys::playOn), 0);
    EXPECT_EQ(hubHandOver.LastPlayedLevel, 1);
}

TEST_F(LevelComplete, TwoTapsAsTheVideoEndsPayOnce) {
    win();
    stage.run(3);
    const Node* doubler = pictureOn(*truck, "New2AdLvlCmplt.png");
    // The place is kept, not the node, so both taps land there whether or not the picture is still
    // shown.
    const Vec2 at = doubler->toWorld(doubler->size().middle());
    stage.tap(at);
    shell.watchVideo();
    // No frame is run between these two taps.
    for (int tap = 0; tap < 2; ++tap) stage.touchBegan(at), stage.touchEnded(at);
    stage.run(.1f);
    EXPECT_FALSE(stage.paused()) << "by another video";
    const int coins = getCoin();
    shell.watchVideo();
    stage.run(.1f);
    EXPECT_EQ(getCoin(), coins);
}

TEST_F(LevelComplete, EveryFifthResultLeadsThroughAnAdvertisement) {
    // Odd results are losses and even ones wins, so the fifth comes after a loss and the tenth
    // after a win. result / 5 is 0 up to the fourth, 1 from the fifth and 2 at the tenth.
    for (int result = 1; result <= 10; ++result) {
        open();
        const bool won = result % 2 == 0;
        openLevelComplete(*truck, {.won = won, .reached = 3, .target = 9});
        stage.run(2.5f);
        EXPECT_EQ(textOn(*popup<LevelCompleteScreen>(), "3/9") != nullptr, !won);
        tapPicture("New2NextLvlCmplt.png");
        ASSERT_TRUE(atHub());
        EXPECT_EQ(shell.count("ShowFullScreenAd"), result / 5);
        stage.run(.2f);
    }
}

}  // namespace game
