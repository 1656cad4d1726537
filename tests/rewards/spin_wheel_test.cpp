// Spins: what they show, what they pay, and what they cost.
#include <set>

#include "rewards/at_rewards.h"
#include "rewards/spin_wheel.h"
#include "state/wheel.h"

namespace game {

// Spins and collects by hand and reads the result off the picture, apart from what the game says
// it paid.
struct Wheel : AtRewards {
    void open() {
        openSpinWheel(*hub);
        stage.run(.5f);
    }
    void spin() {
        press("Spin");
        EXPECT_FALSE(sees("NewCommonCloseButton.png"));
        stage.run(8.5f);
    }
    void collect() {
        // The second tap must not pay the prize again.
        for (int i = 0; i < 2; ++i) pressAt({572, 174});
        stage.run(.3f);
    }
    size_t segmentUnderArrow() {
        // The arrow points at the top of the wheel, so the winner is the picture whose middle is
        // highest in the world. Pictures count from 1, segments from 0.
        const auto height = [this](size_t segment) {
            const Node* picture = sees(format("Spin_Thumb_%zu.png", segment + 1));
            return picture->toWorld(picture->size().middle()).y;
        };
        return std::ranges::max(std::array<size_t, 8>{0, 1, 2, 3, 4, 5, 6, 7}, {}, height);
    }
};

TEST_F(Wheel, PaysWhatStandsUnderTheArrow) {
    open();
    std::set<size_t> seen;
    // Goes on until all eight segments have come up, with 60 rounds as the limit.
    for (int round = 0; round < 60 && seen.size() < 8; ++round) {
        grantSpin();
        // One frame lets the open popup notice the spin.
        stage.step(0);
        const Wealth before;
        spin();
        const size_t segment = segmentUnderArrow();
        seen.insert(segment);
        collect();
        ASSERT_EQ(Wealth(), before.plus(wheelSegments[segment].kind, wheelSegments[segment].amount));
    }
    EXPECT_EQ(seen.size(), 8u);
}

TEST_F(Wheel, AVideoBuysASpinEveryThreeMinutes) {
    open();
    EXPECT_FALSE(sees("Watch Video For Spin"));
    spin();
    collect();
    press("Watch Video For Spin");
    watchVideo();
    spin();
    collect();
    // One second short of the three minutes.
    moment += 179;
    stage.run(.1f);
    press("Come back\n00:01");
    EXPECT_EQ(shell.count("showVideoAd"), 1);
    ++moment;
    stage.run(.1f);
    EXPECT_TRUE(sees("Watch Video For Spin"));
}

TEST_F(Wheel, AKillLosesNeitherThePrizeNorTheSpinOfAVideo) {
    const Wealth before;
    open();
    press("Spin");
    startGame();
    const Wealth paid;
    // The restart alone has paid the prize, and opening the wheel again must not add to it.
    EXPECT_NE(paid, before);
    open();
    EXPECT_EQ(Wealth(), paid);

    press("Watch Video For Spin");
    // The day changes while the video plays, so its spin must come on top of the new day's free
    // one.
    moment += 24 * 3600;
    watchVideoAndBeKilled();
    open();
    for (int i = 0; i < 2; ++i) spin(), collect();  // the new day's, and the video's
    EXPECT_FALSE(sees("Spin"));
}

}  // namespace game
