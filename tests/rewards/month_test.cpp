// A month of visits, with videos that fail in every way and a clock that can't be trusted. The test keeps its
// own books, from what the screens promise, and the store must agree with them after every step.
#include "rewards/at_rewards.h"
#include "rewards/booster_store.h"
#include "rewards/daily_reward.h"
#include "rewards/daily_tasks.h"
#include "rewards/spin_wheel.h"
#include "state/boosters.h"
#include "state/daily_challenges.h"
#include "state/wheel.h"

namespace game {

// Runs random errands and enters in its books what each should pay or cost. After an errand the
// real balances are compared with them, so a reward that is lost or paid twice shows up at once.
struct Month : AtRewards, testing::WithParamInterface<uint32_t> {
    // The seed decides the errands, failures and clock jumps.
    Random dice{GetParam()};
    // Bases are built before members, so the game has already started when the books and the
    // boosters are first read.
    Wealth books;
    int boosters = ownedBoosters();
    int paidVideos = 0, kills = 0, purchases = 0, gifts = 0;

    static int ownedBoosters() {
        int all = 0;
        for (const BoosterKind& kind : boosterKinds) all += getBooster(kind.id);
        return all;
    }
    bool oneIn(int count) { return dice.between(1, count) == 1; }
    void expect(RewardKind kind, int amount) { books = books.plus(kind, amount); }

    // True: there was a video, and it was watched to its end. The game may have been killed right then.
    bool videoAfter(std::string_view button) {
        // Without a video the button doesn't pause the stage, and the errand expects no reward.
        shell.videoReady = !oneIn(5);
        press(button);
        if (!stage.paused()) return false;
        const bool watched = !oneIn(4);
        // A kill still counts as watched, because the next start pays what the video earned.
        if (!watched)
            closeVideo();
        else if (oneIn(4))
            ++kills, watchVideoAndBeKilled();
        else
            watchVideo();
        paidVideos += watched;
        return watched;
    }

    void shop() {
        const auto kind = RewardKind(dice.between(int(RewardCoins), int(RewardEnergy)));
        openShop(*hub, kind);
        stage.run(1.1f);
        if (videoAfter("Watch Ad")) expect(kind, kind == RewardCoins ? 200 : 10);
    }

    void store() {
        openBoosterStore(*hub);
        stage.run(1);
        press("New_BoosterPurBTN.png");
        if (oneIn(2)) {
            // Adds one for a watched video and nothing otherwise.
            boosters += videoAfter("Watch Ad To get 1");
            return;
        }
        press("New_BoostBuy.png");
        // The books still hold the balance from before the press, so they tell whether it could be
        // paid: 100 buys three, 99 buys none.
        if (books.diamonds >= 100) expect(RewardDiamonds, -100), boosters += 3, ++purchases;
    }

    void wheel() {
        openSpinWheel(*hub);
        stage.run(.5f);
        if (sees("Watch Video For Spin") && videoAfter("Watch Video For Spin")) {
            // A kill has closed the popup. The spin must be there when it opens again.
            if (!popupIsOpen()) openSpinWheel(*hub), stage.run(.5f);
            EXPECT_TRUE(sees("Spin"));
        }
        if (!sees("Spin")) return;
        // A copy of the stage's generator, taken before the press, draws the same number as the
        // wheel will. This holds only as long as the wheel's draw is the first one after the
        // press.
        Random foresight = stage.random();
        const Prize prize = wheelSegments[size_t(foresight.between(0, 7))];
        expect(prize.kind, prize.amount);
        press("Spin");
        // The prize is already in the books, since a kill during the spin must not lose it.
        if (oneIn(3)) return ++kills, startGame();
        stage.run(8.5f);
        press("Collect");
    }

    void pickBowl(Vec2 place) {
        pressAt(place);
        // The amount can be read only once the bowl is open, so the books follow the tap. A bowl
        // that stays shut adds nothing.
        for (int item = 0; item < 6; ++item)
            if (const Node* inside = sees(format("DailyRewards_Bowl_Item_New_%d.png", item + 1));
                inside && isTapped(inside->parent(), place))
                expect(RewardKind(RewardCoins + item / 2),
                       std::stoi(pictureOn(*inside->parent(), "DR_ScorePanel.png")->find<Label>()->text()));
        stage.run(3);
    }
    // Outlives the errand: after a kill the bought pick waits for the next day's bowls.
    bool pickIsOwed = false;
    void bowls() {
        openDailyReward(*hub);
        stage.run(3.5f);
        pickBowl({262, 420});
        // A pick still owed from before needs no video.
        if (!pickIsOwed) pickIsOwed = videoAfter("Watch Ad To Pick Another");
        if (!popupIsOpen()) return;
        EXPECT_EQ(bool(sees("Pick Any One")), pickIsOwed);
        pickBowl({861, 260});
        pickIsOwed = false;
    }

    void tasks() {
        for (int challenge : getDailyChallenge())
            if (!oneIn(3)) setDailyChallengeValue(VideosWatched + challenge, 5000);
        openDailyTasks(*hub);
        stage.run(.5f);
        while (sees("Claim")) {
            press("Claim");
            expect(RewardCoins, 100);
            // Leaves the errand at the first difference. Otherwise a claim that doesn't work would
            // keep this loop going forever.
            ASSERT_EQ(Wealth(), books);
            // Only the third claim of the day brings the gift.
            if (claimedDailyTasks() < 3) continue;
            stage.run(5);
            press("Collect");
            boosters += 2, ++gifts;
        }
        // Has to be looked up before the press, which may change what the next refresh costs.
        if (sees("NEW_DCRefDiamond.png")) expect(RewardDiamonds, -5);
        if (sees("Refresh")) videoAfter("Refresh");
    }

    void visit(bool firstOfDay) {
        // The wheel comes twice, so that it is also met after the free spin is gone.
        std::vector errands{&Month::shop, &Month::store, &Month::wheel, &Month::wheel, &Month::tasks};
        if (firstOfDay) errands.push_back(&Month::bowls);
        dice.shuffle(errands);
        for (auto errand : errands) {
            // Clears away whatever the last errand left open.
            startGame();
            (this->*errand)();
            ASSERT_EQ(Wealth(), books);
            ASSERT_EQ(ownedBoosters(), boosters);
            ASSERT_GE(getDiamond(), 0);
            moment += dice.between(0, 200);
        }
    }
};

TEST_P(Month, PaysEveryRewardOnce) {
    // A failed ASSERT leaves only the method it stands in, so the loops have to ask for failures
    // themselves.
    for (int day = 1; day <= 31 && !HasFailure(); ++day) {
        SCOPED_TRACE(day);
        // Days past the 31st run on into January: day 17 is December 32nd, which is New Year's
        // Day.
        itIs(2026, 12, 15 + day, 8);  // over New Year, where stored times seem to lie ahead
        shell.online = !oneIn(6);
        for (int visits = dice.between(1, 3), made = 0; made < visits && !HasFailure(); ++made) {
            visit(made == 0);
            // Mostly a few hours pass, but one time in four the clock jumps by up to 60 hours,
            // forwards or back.
            moment += 3600 * (oneIn(4) ? dice.between(-60, 60) : dice.between(1, 5));
        }
    }
    // Agreement means little if nothing happened, so a month without one of these fails.
    EXPECT_GT(std::min({paidVideos, kills, purchases, gifts}), 0) << "the month must have had some of each";
}
INSTANTIATE_TEST_SUITE_P(Players, Month, testing::Values(1, 2));

}  // namespace game
