// Claims, refreshes, the big gift and the lesson.
#include "rewards/daily_tasks.h"

#include "rewards/at_rewards.h"
#include "state/boosters.h"
#include "state/daily_challenges.h"
#include "state/truck_progress.h"

namespace game {

// Works on the three tasks by slot. The lesson stays away unless a test calls beTaught before it
// opens the popup.
struct DailyTasks : AtRewards {
    void open() {
        openDailyTasks(*hub);
        stage.run(1);
    }
    static void completeAll() {
        // A challenge's number is its distance from VideosWatched, and 5000 is enough to complete
        // whichever three were drawn.
        for (int challenge : getDailyChallenge()) setDailyChallengeValue(VideosWatched + challenge, 5000);
    }
    static void beTaught() { setInt(keys::reachedLevel(level.RunningTruck), 5); }
    // Slots lie 110 apart from the top down, so slot 2 is at 452 - 220 = 232.
    void pressButtonOf(int slot) { pressAt({613, 452 - 110 * float(slot)}); }
};

TEST_F(DailyTasks, EachPaysOnceAndAllThreeBringTheGiftThatIsShown) {
    completeAll();
    open();
    // Slots 0 and 2 are tapped twice. Three claims of 100 bring the new player from 200 to 500
    // coins, while five would make 700.
    for (int slot : {0, 0, 1, 2, 2}) pressButtonOf(slot);
    EXPECT_EQ(getCoin(), 500);
    stage.run(4.5f);
    // The gift's kind isn't known beforehand, so it is recognised by its picture.
    const auto shown = std::ranges::find_if(boosterKinds, [this](auto& kind) { return sees(kind.picture); });
    ASSERT_NE(shown, boosterKinds.end());
    press("Collect");
    // One from the start and two from the gift.
    EXPECT_EQ(getBooster(shown->id), 3);

    pressAt({50, 300});
    EXPECT_FALSE(popupIsOpen());
    open();
    stage.run(6);
    EXPECT_FALSE(sees("Collect"));
}

TEST_F(DailyTasks, OnlyTheFirstRefreshCostsDiamonds) {
    open();
    // Says whether the slot holds another challenge afterwards. What happens to a video, if there
    // is one, is left to the caller.
    const auto refreshes = [this](int slot, const std::function<void()>& then) {
        const int before = getDailyChallenge()[size_t(slot)];
        pressButtonOf(slot);
        then();
        return getDailyChallenge()[size_t(slot)] != before;
    };
    EXPECT_TRUE(refreshes(0, [] {}));
    EXPECT_FALSE(refreshes(1, [this] { closeVideo(); }));
    stage.run(1);
    EXPECT_TRUE(refreshes(2, [this] { watchVideo(); }));
    // The kill comes before the popup hears of the video, so the slot keeps its challenge and the
    // refresh stays owed.
    EXPECT_FALSE(refreshes(0, [this] { watchVideoAndBeKilled(); }));
    open();
    EXPECT_TRUE(refreshes(1, [] {})) << "that video is still good";
    // Of the ten at the start, only the first refresh took five.
    EXPECT_EQ(getDiamond(), 5);
}

TEST_F(DailyTasks, AtMidnightTheNewOnesAppearAndTheLessonLetsGo) {
    beTaught();
    completeAll();
    open();
    EXPECT_TRUE(sees("12:00:00"));
    EXPECT_TRUE(sees("Claim Your Reward Here."));
    moment += 12 * 3600;
    stage.run(.5f);
    EXPECT_FALSE(sees("Claim"));
    EXPECT_TRUE(sees(dailyTasks()[0].challenge->name));
    press("NewCommonCloseButton.png");
    EXPECT_FALSE(popupIsOpen());
}

TEST_F(DailyTasks, TheLessonLetsGoWhenMidnightComesWhileThePopupOpens) {
    beTaught();
    completeAll();
    openDailyTasks(*hub);
    // The clock jumps before the popup has had a single frame, so midnight falls into its opening.
    moment += 12 * 3600;
    stage.run(1);
    press("NewCommonCloseButton.png");
    EXPECT_FALSE(popupIsOpen());
}

TEST_F(DailyTasks, TheLessonLeadsToAClaimAndOutAndNeverComesAgain) {
    beTaught();
    completeAll();
    open();
    press("NewCommonCloseButton.png");
    // Until something is claimed, the lesson blocks the way out.
    EXPECT_TRUE(popupIsOpen());
    pressButtonOf(0);
    // After the first claim the lesson leaves only the way out, so this tap must not count.
    pressButtonOf(2);
    EXPECT_EQ(claimedDailyTasks(), 1);
    press("NewCommonCloseButton.png");
    open();
    EXPECT_FALSE(sees("Claim Your Reward Here."));
}

TEST_F(DailyTasks, ALessonAtTheThirdClaimLeavesTheGiftFree) {
    beTaught();
    completeAll();
    // Claimed behind the popup's back, so that the only claim of the lesson is also the one that
    // brings the gift.
    ASSERT_TRUE(claimDailyTask(0) && claimDailyTask(1));
    open();
    pressButtonOf(2);
    stage.run(5);
    press("Collect");
    EXPECT_FALSE(sees("Collect"));
}

}  // namespace game
