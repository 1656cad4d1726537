// What the wheel, the bowls and the day's tasks give.
#include <set>

#include "state/daily_bowls.h"
#include "state/daily_challenges.h"
#include "state/daily_tasks.h"
#include "state/new_player.h"
#include "state/wheel.h"

namespace game {

// 100,000 spins over 8 segments make 12,500 each. The standard deviation is the root of 100,000 *
// 1/8 * 7/8, about 105, and four of them are about 420. The fixture's fixed seed gives the same
// spins on every run. A segment outside 0 to 7 would make at() throw.
TEST_F(NewPlayer, EverySegmentOfTheWheelWinsOneTimeInEight) {
    std::array<int, 8> wins{};
    for (int spin = 0; spin < 100'000; ++spin) ++wins.at(size_t(spinWheel()));
    for (int count : wins) EXPECT_NEAR(count, 12'500, 420);  // four standard deviations
}

// The spin is gone before the prize is taken, while the prize waits until takeWheelPrize hands it
// out. The second call comes back empty.
TEST_F(NewPlayer, ASpinIsSpentAtOnceAndItsPrizeIsOwedOnce) {
    grantSpin();
    const int segment = spinWheel();
    EXPECT_FALSE(hasSpin());
    EXPECT_EQ(takeWheelPrize(), wheelSegments[size_t(segment)]);
    EXPECT_FALSE(takeWheelPrize());
}

TEST_F(NewPlayer, BowlsHoldEveryAmountOfTheirRangeAndNoOther) {
    std::array<std::set<int>, 6> seen;
    for (int day = 0; day < 2000; ++day)
        for (size_t bowl = 0; const Prize& prize : fillDailyBowls()) seen[bowl++].insert(prize.amount);
    const std::pair<int, int> ranges[]{{20, 150}, {50, 100}, {2, 4}, {2, 4}, {5, 10}, {5, 10}};
    // The sets are sorted, so their first and last elements are the smallest and largest amounts
    // seen.
    for (size_t bowl = 0; bowl < 6; ++bowl)
        EXPECT_EQ(std::pair(*seen[bowl].begin(), *seen[bowl].rbegin()), ranges[bowl]) << bowl;
}

TEST_F(NewPlayer, ATaskIsClaimedOnceWhenItIsCompleteAndOnlyOnItsDay) {
    // setDailyChallengeValue adds to the counter, it doesn't replace it. That is why target - 1
    // followed by 1 completes the task.
    const auto advance = [](int slot, int by) {
        setDailyChallengeValue(VideosWatched + getDailyChallenge()[size_t(slot)], by);
    };
    advance(1, dailyTasks()[1].challenge->target - 1);
    EXPECT_FALSE(isAnyDailyChallengeDone());
    EXPECT_FALSE(claimDailyTask(1));
    advance(1, 1);
    EXPECT_TRUE(isAnyDailyChallengeDone());
    EXPECT_TRUE(claimDailyTask(1));
    EXPECT_FALSE(claimDailyTask(1));
    EXPECT_FALSE(isAnyDailyChallengeDone());

    // Complete, but left unclaimed until one second before midnight. One second later the task
    // belongs to the past day and pays nothing.
    advance(2, 5000);
    itIs(2026, 3, 14, 23, 59, 59);
    EXPECT_EQ(secondsUntilNewTasks(), 1);
    ++moment;
    EXPECT_FALSE(claimDailyTask(2));
    EXPECT_EQ(claimedDailyTasks(), 0);
}

TEST_F(NewPlayer, ARefreshBringsATaskThatWasInNoSlotAndStartsItAtZero) {
    for (int round = 0; round < 50; ++round) {
        // All counters are above zero before the refresh, so the zero checked below must come from
        // the refresh itself.
        for (int counter = VideosWatched; counter <= LevelsWithAllServed; ++counter)
            setDailyChallengeValue(counter, 1);
        // Slots 0 and 2 have to keep their tasks, and just slot 1 may differ.
        auto expected = getDailyChallenge();
        RefreshDailyChallange(1);
        const int fresh = getDailyChallenge()[1];
        ASSERT_EQ(std::ranges::count(expected, fresh), 0);
        expected[1] = fresh;
        ASSERT_EQ(getDailyChallenge(), expected);
        ASSERT_EQ(dailyTasks()[1].count, 0);
    }
    const auto before = getDailyChallenge();
    // The comma first completes the task and then claims it; the claim's result is what is tested.
    ASSERT_TRUE((setDailyChallengeValue(VideosWatched + before[0], 5000), claimDailyTask(0)));
    RefreshDailyChallange(0);
    EXPECT_EQ(getDailyChallenge(), before) << "a video that ends late can't undo a claim";
}

}  // namespace game
