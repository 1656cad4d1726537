// The rewards that no road leads to: achievements, the surprise gift and the gift for a video.
#include "attic/achievement_progress.h"
#include "attic/achievement_screen.h"
#include "attic/gift_popup.h"
#include "attic/surprise_gift.h"
#include "rewards/at_rewards.h"

namespace game {

using OldRewards = AtRewards;

TEST_F(OldRewards, AchievementsThatWaitComeFirstAndPayOnce) {
    // A claimed achievement drops to the end of the list, while 21, which ten customers complete,
    // moves to the front.
    setClaimed(level.RunningTruck, 0);
    for (int customer = 0; customer < 10; ++customer) addAchievementServeCustomer();
    const auto order = achievementsInListOrder();
    EXPECT_EQ(std::vector(order.begin(), order.begin() + 3), (std::vector{21, 20, 19}));
    EXPECT_EQ(order.back(), 0);

    openAchievements(*hub);
    stage.run(2);
    // The second press falls on the same spot after the claim and must not pay again.
    for (int i = 0; i < 2; ++i) pressAt({794, 440});
    EXPECT_TRUE(isClaimed(level.RunningTruck, 21));
    EXPECT_EQ(getDiamond(), 11);
    EXPECT_FALSE(sees("Claim"));
}

TEST_F(OldRewards, TheSurpriseGiftPaysOneBoxAndAnotherForAVideo) {
    const auto pays = [this] {
        // Wealth takes down what the player owns when it is constructed, so comparing it with a
        // fresh one shows any reward without knowing which was drawn.
        const Wealth before;
        press("GiftOpen_BoxUSee.png");
        stage.run(3.5f);
        press("Tap To Collect");
        stage.run(1.5f);
        return Wealth() != before;
    };
    const auto open = [this] {
        openSurpriseGift(*hub);
        stage.run(1);
        press("BIG_GiftBox.png");
        stage.run(2.5f);
    };
    open();
    EXPECT_TRUE(pays());
    press("Watch Ad To Pick Another");
    // The button is there, but the lesson swallows the press, so no video may be asked for.
    EXPECT_EQ(shell.count("showVideoAd"), 0) << "the first time, a lesson leads to the way out";
    press("Common_CloseNew.png");
    ASSERT_FALSE(popupIsOpen());

    open();
    EXPECT_TRUE(pays());
    // A box pressed before the video isn't checked for a reward; pays() presses the same picture
    // again once the video has been watched.
    press("GiftOpen_BoxUSee.png");
    press("Watch Ad To Pick Another");
    watchVideo();
    EXPECT_TRUE(pays());
    EXPECT_FALSE(sees("Watch Ad To Pick Another"));
    press("Common_CloseNew.png");
    EXPECT_FALSE(popupIsOpen());
}

TEST_F(OldRewards, AGiftStaysTheSameUntilAVideoCollectsIt) {
    // Opens the popup anew and reads the amount from the label on the gift.
    const auto offered = [this] {
        openGiftPopup(*hub, RewardCoins);
        stage.run(.5f);
        return std::stoi(sees("BoosterIconBack.png")->find<Label>()->text());
    };
    const int first = offered();
    press("No Thanks!");
    // Declining must not draw a new amount, or a player could reopen the popup until a large one
    // came.
    EXPECT_EQ(offered(), first);
    press("Watch Ad To Collect");
    watchVideo();
    stage.run(.3f);
    // The player starts with 200 coins, so the whole offer and nothing else was added.
    EXPECT_EQ(getCoin(), 200 + first);
    EXPECT_FALSE(popupIsOpen());
    EXPECT_LT(offered(), first) << "the first gift is the largest";
}

}  // namespace game
