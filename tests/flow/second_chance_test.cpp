// A lost level, and every way to go on with it.
#include "flow/level_end.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/keys.h"

namespace game {

struct SecondChance : LevelEnd {
    // Adds the difference, which may be negative, so the player ends up with exactly this many.
    void stock(int booster, int count) { addBooster(booster, count - getBooster(booster)); }
    // Opens a level with a limit of 9 and returns once the offer of a second chance takes taps.
    // The same steps lose the level by customers, by the clock or by a broken rule, depending on
    // the goals.
    void lose(const std::vector<int>& goals) {
        open({{Soup}}, goals, 9);
        stage.tap(spot(SoupBowl));  // where it burns
        ASSERT_TRUE(opens<AdviceScreen>());
    }
    // Half a second is given for the offer to close. Neither it nor the result may be there
    // afterwards.
    bool goesOn() {
        stage.run(.5f);
        return !popup<AdviceScreen>() && !popup<LevelCompleteScreen>();
    }
};

static const std::vector<int> everybody{GoalCoins, GoalCustomers}, clock{GoalCoins, GoalTime},
    noBurning{GoalCoins, GoalCustomers, GoalNoBurntFood};

TEST_F(SecondChance, GivesWhatItPromisedHoweverItWasPaid) {
    enum Payment { Booster, Diamonds, Video };
    const struct {
        std::vector<int> goals;
        int booster;
        const char* title;
        Payment payment;
        // A booster and its price in diamonds give the same, 3 customers or 30 seconds, and a
        // video gives a third of that. The extra chance adds nothing to the limit; it sets
        // noBurningBooster instead.
        int more;  // of the limit
    } cases[]{
        {everybody, ExtraCustomer, "Out of Customer", Booster, 3},
        {everybody, ExtraCustomer, "Out of Customer", Diamonds, 3},
        {everybody, ExtraCustomer, "Out of Customer", Video, 1},
        {clock, ExtraTime, "Out of Time", Booster, 30},
        {clock, ExtraTime, "Out of Time", Diamonds, 30},
        {clock, ExtraTime, "Out of Time", Video, 10},
        {noBurning, ExtraChance, "Extra Chance", Booster, 0},
        {noBurning, ExtraChance, "Extra Chance", Diamonds, 0},
        {noBurning, ExtraChance, "Extra Chance", Video, 0},
    };
    for (const auto& [goals, booster, title, payment, more] : cases) {
        SCOPED_TRACE(testing::Message() << title << ", payment " << payment);
        // Two boosters show that just one is used. The 50 diamonds are there in every row, so
        // paying by booster or video must also leave them alone, while paying by diamonds takes
        // them all.
        stock(booster, payment == Booster ? 2 : 0);
        setInt(keys::diamonds, 50);
        setBool(keys::secondChanceByVideo, payment == Video);
        lose(goals);
        EXPECT_TRUE(textOn(*truck, title));
        // Read while the offer is still open, because the payment moves the limit.
        const int left = truck->topPanel->left();

        tapPicture(payment == Video ? "SCBTN2.png" : "SCBTN1.png");
        tapPicture("NewCommonCloseButton.png");  // too late to decline
        if (payment == Video) {
            // The stage is paused as soon as the video is asked for; the reward comes only once it
            // has been watched.
            ASSERT_TRUE(stage.runUntil([&] { return stage.paused(); }, 1));
            shell.watchVideo();
        }
        ASSERT_TRUE(goesOn());
        EXPECT_EQ(truck->topPanel->left(), left + more);
        EXPECT_EQ(truck->noBurningBooster, booster == ExtraChance);
        EXPECT_EQ(getBooster(booster), payment == Booster ? 1 : 0);
        EXPECT_EQ(getDiamond(), payment == Diamonds ? 0 : 50);
        if (booster != ExtraChance) { EXPECT_TRUE(somebodyWaits()) << "somebody comes in"; }
    }
}

TEST_F(SecondChance, WhoCannotPayLosesNothingAndMayDecline) {
    stock(ExtraCustomer, 0);
    // One diamond short of the price of 50.
    setInt(keys::diamonds, 49);
    const int energy = getTools();
    lose(everybody);
    // The back key must not close the offer: the next tap still finds its button.
    stage.back();
    tapPicture("SCBTN1.png");
    EXPECT_TRUE(textOn(*truck, "Insufficient Diamond"));
    stage.run(.5f);
    EXPECT_EQ(getDiamond(), 49);

    // The notice about the diamonds has to go first, then the offer can be declined.
    popup<AdviceScreen>()->find<Popup>()->remove();
    tapPicture("NewCommonCloseButton.png");
    ASSERT_TRUE(opens<LevelCompleteScreen>(1));
    EXPECT_FALSE(popup<AdviceScreen>());
    EXPECT_TRUE(textOn(*truck, "OOOPS..!!"));
    // Only declining makes the loss final, and only then are the five energy taken.
    EXPECT_EQ(getTools(), energy - 5);
    EXPECT_EQ(getInt(keys::lossesInARow), 1);

    stage.run(2);
    tapPicture("New2NextLvlCmplt.png");
    EXPECT_TRUE(atHub());
    // A lost level leaves 1 here, a won one 0.
    EXPECT_EQ(getInt(keys::playOn), 1);
}

TEST_F(SecondChance, WhoPaysBeforeTheVideoBeginsGetsAllOfItAndKeepsTheVideo) {
    stock(ExtraTime, 1);
    setBool(keys::secondChanceByVideo, true);
    lose(clock);
    const int left = truck->topPanel->left();
    tapPicture("SCBTN2.png");
    ASSERT_TRUE(stage.runUntil([&] { return stage.paused(); }, 1));
    // Stands for the gap between asking for the video and its start, in which the offer can still
    // be tapped.
    stage.pause(false);  // it takes its time to begin
    stage.run(.4f);
    tapPicture("SCBTN1.png");
    shell.watchVideo();
    ASSERT_TRUE(goesOn());
    // The booster gives its full 30 seconds. The video that ends afterwards adds no 10 to them; it
    // is kept for the next loss.
    EXPECT_EQ(truck->topPanel->left(), left + 30);

    lose(clock);
    tapPicture("SCBTN2.png");
    // The kept video pays for this second chance, so the shell is not asked for another and the
    // count stays at 1.
    ASSERT_TRUE(goesOn());
    EXPECT_EQ(shell.count("showVideoAd"), 1);
}

// The last customer is lost where nobody may be, and the target is still far.
TEST_F(SecondChance, AForgivenRuleBringsSomebodyToServe) {
    stock(ExtraChance, 1);
    // Three goals at once: the chance forgives the lost customer but adds nobody to the limit, so
    // without a newcomer the level could neither be won nor end.
    lose({GoalDishes, GoalCustomers, GoalNoLostCustomer});
    tapPicture("SCBTN1.png");
    ASSERT_TRUE(goesOn());
    EXPECT_TRUE(somebodyWaits());
    EXPECT_FALSE(popup<AdviceScreen>());
}

}  // namespace game
