// What the player owns and has reached.
#include <set>

#include "state/balances.h"
#include "state/boosters.h"
#include "state/cooldowns.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/new_player.h"
#include "state/start_of_day.h"
#include "state/truck_progress.h"

namespace game {

using Progress = NewPlayer;

// The fixture has already made the first start, so the opening amounts can be read at once.
// getTruckLock answers true for a truck that is open. A second start with the same settings must
// not hand out the amounts again: 200 - 50 stays 150.
TEST_F(Progress, FirstRunFillsThePocketsAndOpensTwoTrucks) {
    EXPECT_EQ(getCoin(), 200);
    EXPECT_EQ(getDiamond(), 10);
    EXPECT_EQ(getTools(), 100);
    for (int id = AutoServe; id <= ExtraChance; ++id) EXPECT_EQ(getBooster(id), 1) << id;
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) {
        EXPECT_EQ(getTruckLock(truck), truck == 36 || truck == 19) << truck;
        EXPECT_EQ(getReachLevel(truck), 1) << truck;
    }

    DECCoin(50);
    setInt(keys::language, 3);
    startAgain();
    EXPECT_EQ(getCoin(), 150);
    EXPECT_EQ(frame.LanguageID, 3);
}

TEST_F(NewPlayer, StartsWithADamagedStore) {
    // The largest int, which would overflow if anything were added to it. The start has to survive
    // it, and the language is held at 30.
    for (auto* name : {keys::language, "SkeletonResetData"}) setInt(name, 2147483647);
    startAgain();
    EXPECT_EQ(frame.LanguageID, 30);
}

// Spending is counted in full even when the balance stops at 0: 230 coins are noted though 200
// were there. Income is taken off that count, 230 - 80 = 150, which doesn't fall below 0. Once
// signed in, spending no longer adds to it.
TEST_F(Progress, CountsWhatIsSpentWhileNobodyIsSignedIn) {
    DECCoin(230);
    DECDiamond(30);
    EXPECT_EQ(getCoin(), 0);
    EXPECT_EQ(getDiamond(), 0);
    INCCoin(80);
    EXPECT_EQ(getInt("OfflineCoinPurchase"), 150);
    INCCoin(500);
    EXPECT_EQ(getInt("OfflineCoinPurchase"), 0);
    online.isSignIn = true;
    DECDiamond(5);
    EXPECT_EQ(getInt("OfflineDiamondPurchase"), 30);
}

// A full 1200 seconds bring 5 energy. After 3700 seconds three such spans have passed, so 20
// becomes 35. The gain stops at 50, but a player who already has more keeps it.
TEST_F(Progress, EnergyComesBackUpToFifty) {
    struct {
        int energy, waited;
        int after;
        float left;
    } cases[]{
        {45, 600, 45, 600}, {45, 1200, 50, 0},   {20, 3700, 35, 0},  {48, 2500, 50, 0},
        {50, 1200, 50, 0},  {100, 5000, 100, 0}, {45, -3600, 45, 0},  // the clock was set back
    };
    for (auto& [energy, waited, after, left] : cases) {
        SCOPED_TRACE(testing::Message() << energy << " after " << waited << " s");
        // With no energy and a long wait the timer is sure to run out and take a new stamp,
        // whatever the previous row left behind. The energy of the row is set after that, so the
        // refill can't alter it.
        setInt(keys::energy, 0);
        moment += 100000;
        InitEnergyTimer();  // stamps
        setInt(keys::energy, energy);
        moment += waited;
        EXPECT_EQ(InitEnergyTimer(), left);
        EXPECT_EQ(getTools(), after);
        // When a span has run out, the next call starts a whole new one; the seconds beyond it are
        // not carried over.
        if (left == 0 && after <= 50) { EXPECT_EQ(InitEnergyTimer(), 1200); }
    }
}

// The timers run 180, 120 and 900 seconds. At 0:01:10 on the next day 100 seconds have passed,
// which leaves 80, 20 and 800. In a new year the stamp can't be compared, and the wait ends at
// once instead of lasting for months.
TEST_F(Progress, TimersCountAcrossMidnightButNotAcrossNewYear) {
    struct {
        int month, day, hour, minute, second;  // when it is read
        float wheel, video, freeEnergy;
    } cases[]{
        {12, 30, 23, 59, 40, 170, 110, 890},
        {12, 31, 0, 1, 10, 80, 20, 800},
        {12, 31, 0, 20, 0, 0, 0, 0},
        {1, 1, 0, 0, 10, 1, 0, 0},  // of the next year: the stamp seems to lie ahead
    };
    for (auto& [month, day, hour, minute, second, wheel, video, freeEnergy] : cases) {
        SCOPED_TRACE(testing::Message() << day << "." << month << ". " << hour << ":" << minute);
        // The stamps are set anew for each row, since reading a timer may change its stamp.
        itIs(2026, 12, 30, 23, 59, 30);
        SetSpinerTime();
        SetWatchVideoTime();
        SetMiniGameToolTime("MinigameTime");
        itIs(month == 12 ? 2026 : 2027, month, day, hour, minute, second);
        EXPECT_EQ(getSpinnerTime(), wheel);
        EXPECT_EQ(getWatchVideoTime(), video);
        EXPECT_EQ(GetMiniGameToolTime("MinigameTime", 900), freeEnergy);
    }
    EXPECT_EQ(getSpinnerTime(), 180) << "stamped anew";
}

TEST_F(Progress, TimerSetBackCountsAsOlder) {
    // Noon minus 2 minutes and 5 seconds is 125 seconds ago, and 900 - 125 leaves 775. The
    // negative fields must still add up to the right moment.
    SetMiniGameToolTime("MinigameTime", 2, 5);  // at noon sharp: minute -2, second -5
    EXPECT_EQ(GetMiniGameToolTime("MinigameTime", 900), 775);
}

TEST_F(Progress, NewDayBringsOtherChallengesAndAFreeSpin) {
    std::vector<int> first = getDailyChallenge();
    EXPECT_EQ(std::set<int>(first.begin(), first.end()).size(), 3u);
    LoadFromInit();
    setDailyChallengeValue(CoinsEarned, 250);
    setDailyChallengeClaim(1, true);
    // Used up here, so that a true later on can only mean that it was given anew.
    setBool(keys::freeSpin, false);
    startAgain();
    LoadFromInit();
    EXPECT_EQ(getDailyChallenge(), first);
    EXPECT_EQ(getDailyChallengeValue(CoinsEarned), 250);
    EXPECT_FALSE(getBool(keys::freeSpin));

    itIs(2026, 3, 15);
    startAgain();
    LoadFromInit();
    EXPECT_TRUE(getBool(keys::freeSpin));
    EXPECT_FALSE(getDailyChallengeClaim(1));
    // Work done before the challenges are first asked for on the new day. Drawing them must not
    // clear it.
    setDailyChallengeValue(CoinsEarned, 40);
    getDailyChallenge();  // opens the screen: what was done before must count
    EXPECT_EQ(getDailyChallengeValue(CoinsEarned), 40);
}

// The first run gives one of each booster, so the second use finds none. It must neither make the
// count negative nor count for the day's challenge.
TEST_F(Progress, BoostersAreUsedOnlyWhenOwned) {
    decBooster(NoBurning, 1);
    decBooster(NoBurning, 1);
    EXPECT_EQ(getBooster(NoBurning), 0);
    EXPECT_EQ(getDailyChallengeValue(BoostersUsed), 1);

    setBoosterSelectedFromStartUp(DoubleTips, true);
    resetAllBoosterSelectedFromStartUp();
    EXPECT_FALSE(getBoosterSelectedFromStartUp(DoubleTips));
}

TEST_F(Progress, KeyComesWithItsStar) {
    setReachLevel(36, 2);
    setNumberOfStar(36, 1, 1);  // the first level's key comes with the first star
    setNumberOfStar(36, 2, 1);  // the second's with the second
    // Level 2 has one star and needs two, so the key of level 1 is the only one.
    EXPECT_EQ(getAchiveKeysOfTruck(36), 1);
    setNumberOfStar(36, 2, 3);
    setNumberOfStar(36, 2, 1);  // the best result stays
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 2);

    setReachLevel(6, 45);
    // A lower level than the one reached is ignored, just like a lower number of stars.
    setReachLevel(6, 12);
    EXPECT_EQ(getReachLevel(6), 40) << "it has no more levels";
}

// Levels are numbered on from truck to truck in the order of play: truck 36 ends at 30 and truck
// 35 begins at 31. The keys a truck needs equal the number of levels before it, for truck 35 that
// is 31 - 0 - 1 = 30. An unknown truck counts like the first.
TEST_F(Progress, LevelsAreCountedThroughInPlayOrder) {
    const int last = TruckSequence.back();
    struct {
        int truck, index, number;
    } cases[]{{36, 0, 1}, {36, 29, 30}, {35, 0, 31}, {29, 0, 271}, {1, 0, 1101}, {99, 0, 1}};
    for (auto& [truck, index, number] : cases) {
        EXPECT_EQ(getLevelNumber(truck, index), number) << truck;
        EXPECT_EQ(getRequiredKeysToUnlock(truck), number - index - 1) << truck;
    }
    EXPECT_EQ(getTotalKeysOfAllTruck(), getLevelNumber(last, getTruckLevel(last) - 1));
}

TEST_F(Progress, KeysOfTheOlderTableAreKept) {
    setReachLevel(36, 3);
    for (int number : {2, 3}) setNumberOfStar(36, number, 1);
    // Marks the key of level 2 as already shown with one star, while the newer table asks for two.
    // The star count is raised to 2 so that the key isn't lost. Level 3 has no such mark and stays
    // as it is.
    setKeyAnimDone(36, 2, 1);
    CheckNewKeySetupForAllTruck();
    NEWKeyValueCheckForAllTruck();
    EXPECT_EQ(getNumberOfStar(36, 2), 2);
    EXPECT_EQ(getIsKeyAnimDone(36, 2), 3);
    EXPECT_EQ(getNumberOfStar(36, 3), 1) << "its key was never earned";

    // Now level 3 has the mark too, but the truck has been converted, and a second pass must not
    // give it stars.
    setKeyAnimDone(36, 3, 1);
    CheckNewKeySetupForOneTruck(36);
    EXPECT_EQ(getNumberOfStar(36, 3), 1) << "only once";
}

}  // namespace game
