// Boosters from the store and from the suggestion.
#include "state/boosters.h"
#include "rewards/at_rewards.h"
#include "rewards/booster_help.h"
#include "rewards/booster_store.h"

namespace game {

// Opens the store and picks a kind by the place of its price button, which leads to where diamonds
// or a video buy it.
struct Boosters : AtRewards {
    void chooseInStore(Vec2 priceButton) {
        openBoosterStore(*hub);
        stage.run(1);
        pressAt(priceButton);
    }
    static constexpr Vec2 noBurning{446, 268}, extraTime{762, 142};
};

TEST_F(Boosters, ThreeAreSoldForAsLongAsTheDiamondsLast) {
    setInt(keys::diamonds, 300);
    std::vector<std::pair<int, int>> saved;
    // Notes both balances at the moment of each save, so a save between taking the diamonds and
    // adding the boosters would show.
    doors.saveToCloud = [&](int) { saved.emplace_back(getDiamond(), getBooster(ExtraTime)); };
    chooseInStore(extraTime);
    for (int i = 0; i < 2; ++i) press("New_BoostBuy.png");
    EXPECT_TRUE(sees("7")) << "in the store's row";
    // A new player owns one of the kind: 300 - 150 leaves 150 with 1 + 3 = 4, and the second
    // purchase leaves 0 with 7.
    EXPECT_EQ(saved, (std::vector<std::pair<int, int>>{{150, 4}, {0, 7}}));

    press("New_BoostBuy.png");
    EXPECT_TRUE(sees("Insufficient Diamond"));
    EXPECT_EQ(getBooster(ExtraTime), 7);
    EXPECT_EQ(getDiamond(), 0);
}

TEST_F(Boosters, AVideoPaysOneOfTheKindThatItWasAskedFor) {
    chooseInStore(noBurning);
    press("Watch Ad To get 1");
    closeVideo();
    // Still the one from the start, as a video closed early pays nothing.
    EXPECT_EQ(getBooster(NoBurning), 1);
    press("Watch Ad To get 1");
    watchVideo();
    EXPECT_EQ(getBooster(NoBurning), 2);

    press("Watch Ad To get 1");
    watchVideoAndBeKilled();
    // Another kind is opened after the restart, to show that the debt remembers its own kind:
    // burning goes from 2 to 3 and extra time keeps its 1.
    chooseInStore(extraTime);
    EXPECT_EQ(getBooster(NoBurning), 3);
    EXPECT_EQ(getBooster(ExtraTime), 1);
}

TEST_F(Boosters, TheStoreHoldsTheBarUntilATapBesideItLeadsBackToTheTruck) {
    int returns = 0;
    doors.backToTruck = [&](Node&) { ++returns; };
    chooseInStore({568, 480});  // on no button
    EXPECT_TRUE(popupIsOpen());
    EXPECT_FALSE(barTakesTaps());
    pressAt({100, 300});
    EXPECT_FALSE(popupIsOpen());
    EXPECT_TRUE(barTakesTaps());
    EXPECT_EQ(returns, 1);
}

TEST_F(Boosters, TheSuggestionSellsOneOnlyToWhoeverOwnsNone) {
    const struct {
        int owned, diamonds;
        const char* button;
        int ownedAfter, diamondsAfter;
        bool closes;
    } cases[]{{1, 90, "Use", 1, 90, true}, {0, 90, "30", 1, 60, true}, {0, 29, "30", 0, 29, false}};
    for (const auto& one : cases) {
        startGame();
        setInt(keys::boosters(AutoServe), one.owned);
        setInt(keys::diamonds, one.diamonds);
        openBoosterHelp(*hub, AutoServe);
        stage.run(.5f);
        ASSERT_TRUE(sees(one.button));
        // If the second tap bought again, 30 diamonds would be left instead of 60.
        for (int i = 0; i < 2; ++i) pressAt({576, 195});  // an eager finger
        EXPECT_EQ(getBooster(AutoServe), one.ownedAfter);
        EXPECT_EQ(getDiamond(), one.diamondsAfter);
        EXPECT_EQ(popupIsOpen(), !one.closes);
    }
}

}  // namespace game
