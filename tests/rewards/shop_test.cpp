// The free packs, and the wait between them.
#include "rewards/at_rewards.h"

namespace game {

using Shop = AtRewards;

TEST_F(Shop, AVideoClosesAllPacksForTwoMinutesAlsoBeyondARestart) {
    const Wealth before;
    press("TopPanel_Symbol_New_1.png");
    stage.run(1);
    press("Watch Ad");
    watchVideo();
    // The shop opened from the coin symbol, so the pack is coins.
    EXPECT_EQ(Wealth(), before.plus(RewardCoins, 200));

    moment += 61;
    startGame();
    openShop(*hub, RewardEnergy);
    stage.run(1.1f);
    // 120 - 61 = 59 seconds are left, and a video for coins holds up the energy pack too.
    EXPECT_TRUE(sees("Come After\n00:59"));
    press("Watch Ad");
    // Still only the first video: a press during the wait asks for none.
    EXPECT_EQ(shell.count("showVideoAd"), 1);

    moment += 59;
    stage.run(.1f);
    press("Watch Ad");
    watchVideo();
    EXPECT_EQ(Wealth(), before.plus(RewardCoins, 200).plus(RewardEnergy, 10));
}

TEST_F(Shop, TheBarChangesItsTabAndClosingOffersAVideoThatIsReady) {
    int offers = 0;
    doors.freeVideo = [&](Node&, RewardKind) { ++offers; };
    for (bool ready : {false, true}) {
        shell.videoReady = ready;
        press("TopPanel_Symbol_New_1.png");
        press("TopPanel_Symbol_New_2.png");
        EXPECT_TRUE(sees("Diamond Purchase"));
        press("New_ShopScreen_BasketButton.png");
        EXPECT_TRUE(sees("Grocery Purchase"));
        press("NewCommonCloseButton.png");
        EXPECT_FALSE(popupIsOpen());
        // Counts over both rounds: no offer after the first, one after the second.
        EXPECT_EQ(offers, ready);
    }
}

}  // namespace game
