// The mini game played by taps, from its start popup to its result.
#include <map>

#include "flow/level_result.h"
#include "minigame/mini_game_player.h"
#include "minigame/progress.h"
#include "minigame/start_popup.h"
#include "shell/test_shell.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/cooldowns.h"
#include "state/keys.h"
#include "state/new_player.h"
#include "state/shell_answers.h"

namespace game {

struct MiniGame : NewPlayer {
    TestShell shell;

    MiniGame() { hearShell(); }
    // Each call starts from an empty scene, so whatever popup or play was open before is gone. The
    // step comes before the popup is opened on stage.scene().
    void open(bool withLesson = false) {
        stage.replace(create<Scene>());
        stage.step(0);
        openMiniGame(*stage.scene(), withLesson);
        stage.run(.5f);
    }
    Node* picture(std::string_view name) { return pictureOn(*stage.scene(), name); }
    bool says(std::string_view text) { return textOn(*stage.scene(), text); }
    // Goes from the start popup into the play area, which has a second to appear. Whether the play
    // is free or paid depends on what the test did before.
    void play(bool withLesson = false) {
        open(withLesson);
        stage.tap(*picture("MGS_PlayBtn.png"));
        ASSERT_TRUE(stage.runUntil(playArea, 1));
    }
};

using Goods = std::map<int, int>;  // by booster or kind of reward; energy in free minutes

// Energy is counted in whole minutes of free time, so 900 seconds make 15. What the player has in
// hand is left out.
static Goods owned() {
    Goods goods{
        {RewardCoins, getCoin()}, {RewardDiamonds, getDiamond()}, {RewardEnergy, int(freeEnergyLeft()) / 60}};
    for (const BoosterKind& kind : boosterKinds) goods[kind.id] = getBooster(kind.id);
    return goods;
}

// The process ends with the first frame of each win's popup. The last level is played twice.
TEST_F(MiniGame, WhoServesWhatIsAskedWinsAllLevelsAndEachGiftOnce) {
    // One number for each run. The last two are equal because run 16 plays level 15 again.
    const int customers[] = {25, 27, 28, 30, 31, 33, 34, 36, 37, 39, 40, 42, 43, 45, 46, 46};
    // Looking up a run without a gift gives an empty list. Run 16 has none either, so level 15
    // does not pay out twice.
    std::map<int, Goods> gifts{{1, {{PatienceRefuel, 3}}},
                               {3, {{RewardCoins, 500}}},
                               {6, {{ExtraTime, 1}, {RewardEnergy, 15}}},
                               {10, {{RewardDiamonds, 100}}},
                               {15,
                                {{AutoServe, 3},
                                 {PatienceBomb, 5},
                                 {PatienceRefuel, 4},
                                 {NoBurning, 1},
                                 {ExtraChance, 1},
                                 {ExtraCustomer, 1},
                                 {RewardEnergy, 30}}}};
    setInt(keys::diamonds, 2000);
    for (int run = 1; run <= 16; ++run) {
        SCOPED_TRACE(run);
        const int levelNumber = std::min(run, 15);
        Goods expected = owned();
        // The first play is free, the others cost 30 and 5 more for each level: 40 for level 2,
        // 105 for level 15 and 105 again for run 16. That makes 1120 in all, so the 2000 diamonds
        // last.
        if (run > 1) expected[RewardDiamonds] -= 30 + 5 * levelNumber;
        for (const auto& [what, amount] : gifts[run]) expected[what] += amount;

        play();
        EXPECT_TRUE(says(format("0/%d", customers[run - 1])));
        serveAll();
        if (gifts[run].empty())
            ASSERT_TRUE(says("Congratulations") && says(format("%d/15", levelNumber)));
        else
            ASSERT_TRUE(picture("New_DC_BigGiftBOX1.png"));
        EXPECT_EQ(owned(), expected);
        // The goods must already be in the store when the result appears. After a new start they
        // are neither lost nor given again.
        startAgain();
        open();
        EXPECT_EQ(owned(), expected);

        // Checks that the free minutes really work: after runs 6 and 15 a loss costs nothing,
        // after the others it takes 5 of the 20.
        setInt(keys::energy, 20);
        payEnergyForLoss();
        EXPECT_EQ(getTools(), expected[RewardEnergy] ? 20 : 15);
        // An hour is longer than the longest gift of 30 minutes, so each run begins without free
        // energy.
        moment += 3600;
    }
}

TEST_F(MiniGame, WhoNeverTapsSeesTheTableFillAndLoses) {
    play();
    EXPECT_TRUE(says("01:15"));
    const FoodPanel& table = *playArea()->find<FoodPanel>();
    const Plates& plates = table.plates();
    // Puts each look half a second after a change: at 0.5, 10.5, 20.5 seconds and so on. Four
    // foods come every ten seconds until 16 are there.
    stage.run(.5f);
    for (int shown : {4, 8, 12, 16, 16, 16}) {
        EXPECT_EQ(plates.shown(), shown);
        EXPECT_FALSE(picture("MGP_Base_Clock.png"));
        stage.run(10);
    }
    EXPECT_EQ(foodsAskedFor().size(), 8u);
    // 60.5 of the 75 seconds are gone. The 14.5 left are shown rounded up as 00:15, and the clock
    // for the trading, hidden until now, is there.
    EXPECT_TRUE(says("06") && says("00:15"));
    // A copy, since the reference above follows the foods when they trade.
    const Plates before = plates;
    // Reaches 67.5 seconds, just past the first trade, which comes seven seconds after the
    // sixtieth.
    stage.run(7);
    int moved = 0;
    for (int i = 0; i < Plates::count; ++i) moved += table.food(i).pos != before.place(i);
    EXPECT_EQ(moved, 4) << "two pairs have traded places";
    // 74.5 seconds: the play must still run. Three more take it past 75.
    stage.run(7);
    EXPECT_FALSE(runIsOver());
    stage.run(3);
    EXPECT_TRUE(says("Aww.. You Lost!") && says("0/25"));
    EXPECT_EQ(getMiniGameRunningLevel(), 1);
}

TEST_F(MiniGame, AWrongTapCostsTwoSecondsUnlessTheFoodIsStillMoving) {
    play();
    // The second four foods come at ten seconds, so food 4, the first of them, has just set off
    // and the tap on it is not counted. The 64.95 seconds left are shown as 01:05.
    stage.run(10.05f);
    const Sprite& unwanted = playArea()->find<FoodPanel>()->food(4);  // those who wait came before it
    stage.tap(unwanted);
    EXPECT_TRUE(says("01:05"));
    stage.run(.3f);
    stage.tap(unwanted);
    // 64.65 seconds were left, and two off leave 62.65, shown as 01:03.
    EXPECT_TRUE(says("01:03"));

    // Forty wrong taps cost 80 seconds, more than are left, and the clock stops at 00:00.
    for (int taps = 0; taps < 40 && !runIsOver(); ++taps) tap(&unwanted);
    EXPECT_TRUE(says("Aww.. You Lost!") && says("00:00"));
}

TEST_F(MiniGame, WhoIsSlowIsToldHowManyHeServed) {
    play();
    serveAll(2);
    // The counter is still there behind the result and is compared with what the popup says.
    const int served = playArea()->find<MiniGameCounter>()->served();
    EXPECT_GT(served, 10);
    EXPECT_TRUE(textOn(*picture("MGF_Popup.png"), format("%d/25", served)));
}

TEST_F(MiniGame, TheClockWaitsForTheLessonWhichCanBeSkipped) {
    play(true);
    // Each sentence waits for its tap, and the fifteen seconds spent on the three of them must not
    // come off the clock.
    for (const char* sentence : {"Tap on food to serve customer", "Wrong tap costs 2 sec!",
                                 "4 Food will change position in every 7 seconds after 60 seconds!"}) {
        stage.run(5);
        tap(sentence);
    }
    EXPECT_TRUE(says("01:15"));
    stage.run(1);
    EXPECT_TRUE(says("01:14"));

    // The second play of level 1 is no longer free and costs exactly 35.
    setInt(keys::diamonds, 35);
    play(true);
    stage.run(1);
    tap("Skip");
    stage.run(1);
    EXPECT_TRUE(says("01:14") && !says("Skip"));
}

TEST_F(MiniGame, APaidPlayIsChargedOnceAndCantBeClosed) {
    // Uses up the free play, so that the next one has its price.
    play();
    int shopVisits = 0;
    doors.shop = [&](Node&, RewardKind kind) { shopVisits += kind == RewardDiamonds; };
    // One diamond short: the tap leads to the shop and takes nothing.
    setInt(keys::diamonds, 34);
    open();
    tap("Play With");
    EXPECT_EQ(shopVisits, 1);
    EXPECT_EQ(getDiamond(), 34);

    // Enough for two plays, so that a second charge would show. The second tap and the one on the
    // close button come while the popup is already on its way to the play.
    setInt(keys::diamonds, 70);
    stage.tap(*picture("MGS_PlayBtn.png"));
    stage.run(.3f);
    stage.tap(*picture("MGS_PlayBtn.png"));
    tap(picture("MGS_Close.png"));
    EXPECT_TRUE(playArea());
    EXPECT_EQ(getDiamond(), 35);
}

TEST_F(MiniGame, AWatchedVideoBuysAPlayEveryTwoHours) {
    play();
    const int diamonds = getDiamond();
    open();
    // The closed video comes first and must buy nothing; the watched one then works in the same
    // popup.
    for (const bool watched : {false, true}) {
        tap(picture("MGS_VideoBtn.png"));
        watched ? shell.watchVideo() : shell.closeVideo();
        stage.run(1.1f);
        EXPECT_EQ(playArea() != nullptr, watched);
    }
    EXPECT_EQ(getDiamond(), diamonds);

    // One second short of two hours. The button is dead until then, so the count stays at the two
    // videos from above.
    moment += 7199;
    open();
    EXPECT_TRUE(says("Come back in") && says("00:00:01"));
    tap(picture("MGS_VideoBtn.png"));
    EXPECT_EQ(shell.count("showVideoAd"), 2);
    // The popup stays open over the last second and has to notice by itself that the wait is over.
    ++moment;
    stage.run(1);
    EXPECT_FALSE(says("Come back in"));
    tap(picture("MGS_VideoBtn.png"));
    EXPECT_EQ(shell.count("showVideoAd"), 3);
}

TEST_F(MiniGame, AVideoThatCountsAfterThePopupIsClosedBuysAPlayAtTheNextVisit) {
    play();
    open();
    tap(picture("MGS_VideoBtn.png"));
    shell.closeVideo();
    stage.run(.1f);
    stage.tap(*picture("MGS_Close.png"));
    // The reward arrives when the popup that asked for it is gone. It must not start a play by
    // itself, but it is kept.
    shellEvents.getReward();
    stage.run(1.1f);
    EXPECT_FALSE(playArea());
    open();
    tap(picture("MGS_VideoBtn.png"));
    EXPECT_TRUE(stage.runUntil(playArea, 1));
    // The second tap on the button used the kept reward and asked for no new video.
    EXPECT_EQ(shell.count("showVideoAd"), 1);
}

}  // namespace game
