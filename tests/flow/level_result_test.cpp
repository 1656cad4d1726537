// What a finished level leaves in the store.
#include "flow/level_result.h"

#include "state/balances.h"
#include "state/cooldowns.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/new_player.h"
#include "state/truck_progress.h"

namespace game {

using LevelResult = NewPlayer;

// Each row sets up truck 36, books one win and compares the store. In row {2, 2, 1, 3, ...} level
// 2 has one star and level 3 is already reached, so the win gives the second star and the key, and
// the level reached stays 3.
TEST_F(LevelResult, AWinBringsStarKeyLevelAndMoney) {
    const struct {
        int level, subLevel, starsBefore, reachedBefore;
        int stars, reached, keys, diamonds;
    } cases[]{
        {1, 1, 0, 1, 1, 2, 1, 1},     // the first level's key comes with the first star
        {2, 1, 0, 2, 1, 3, 0, 1},     // the second level's with the second one
        {2, 2, 1, 3, 2, 3, 1, 1},     //
        {2, 3, 2, 9, 3, 9, 1, 2},     // nobody falls back
        {2, 3, 3, 9, 3, 9, 1, 2},     // there are three stars
        {30, 1, 0, 30, 1, 30, 0, 1},  // the truck's last level
    };
    for (const auto& row : cases) {
        SCOPED_TRACE(testing::Message() << row.level << "-" << row.subLevel << " with " << row.starsBefore);
        setInt("setReachLevel_36", row.reachedBefore);
        // All thirty levels lose their stars, since the rows share one store and a star from an
        // earlier row would count for the next one.
        for (int played = 1; played <= 30; ++played) setInt(key("Truck_36_Level_%d", played), 0);
        setInt(key("Truck_36_Level_%d", row.level), row.starsBefore);
        level.WhichLevel = row.level, level.WhichSubLevel = row.subLevel;
        // Balances carry over from row to row, so only the differences are compared.
        const int coins = getCoin(), diamonds = getDiamond(), energy = getTools();

        bookLevelResult({.won = true, .coins = 55, .tips = 5});
        EXPECT_EQ(getNumberOfStar(36, row.level), row.stars);
        EXPECT_EQ(getReachLevel(36), row.reached);
        EXPECT_EQ(getAchiveKeysOfTruck(36), row.keys);
        // The tips are not paid on top: coins of 55 with tips of 5 bring 55, not 60.
        EXPECT_EQ(getCoin() - coins, 55);
        EXPECT_EQ(getDiamond() - diamonds, row.diamonds);
        EXPECT_EQ(getTools(), energy);
    }
}

TEST_F(LevelResult, AWinCountsForTheDay) {
    level.LevelTotalCustomer = 5;
    const auto counts = [](int counter) { return getDailyChallengeValue(counter); };
    // Four of five customers served: the win counts, but neither for everybody served nor for
    // nobody lost.
    bookLevelResult({.won = true, .coins = 55, .tips = 5, .customers = 4});
    EXPECT_EQ(counts(LevelsWithAllServed), 0);
    // With this flag up, five of five still counts as everybody served, but not as nobody lost.
    // Only the third win, with the flag down, counts for both, which makes 2 and 1 out of three
    // wins.
    setBool(keys::customerLost, true);
    bookLevelResult({.won = true, .customers = 5});
    EXPECT_EQ(counts(LevelsWithNobodyLost), 0);
    setBool(keys::customerLost, false);
    bookLevelResult({.won = true, .customers = 5});
    EXPECT_EQ(counts(LevelsWithNobodyLost), 1);
    EXPECT_EQ(counts(LevelsWithAllServed), 2);
    EXPECT_EQ(counts(LevelsWon), 3);
    EXPECT_EQ(counts(CoinsEarned), 55);
    EXPECT_EQ(counts(TipsEarned), 5);
}

TEST_F(LevelResult, PlayingTakesFiveEnergyInHandEvenWhileItIsFree) {
    SetMiniGameToolTime("MinigameTime");
    // Five is the least that will do. The free time started above does not help somebody who has
    // four.
    for (const auto& [energy, enough] : {std::pair{5, true}, {4, false}}) {
        setInt(keys::energy, energy);
        EXPECT_EQ(hasEnergyToPlay(), enough);
    }
}

TEST_F(LevelResult, ALossCostsEnergyThatIsThereAndNotFree) {
    const int coins = getCoin();
    // A loss takes five or nothing: 5 goes down to 0, while 4 stays 4 and is not cut to 0.
    for (const auto& [before, after] : {std::pair{100, 95}, {5, 0}, {4, 4}}) {
        setInt(keys::energy, before);
        bookLevelResult({.won = false, .coins = 55});
        EXPECT_EQ(getTools(), after);
    }
    setInt(keys::energy, 100);
    SetMiniGameToolTime("MinigameTime");
    // An empty result counts as a loss. It is the fourth in a row after the three in the loop, and
    // the free time keeps the energy at 100.
    bookLevelResult({});
    EXPECT_EQ(getTools(), 100);
    EXPECT_EQ(getInt(keys::lossesInARow), 4);
    // The 55 coins of the lost levels were never paid out.
    EXPECT_EQ(getCoin(), coins);
    EXPECT_EQ(getReachLevel(36), 1);
    bookLevelResult({.won = true});
    EXPECT_EQ(getInt(keys::lossesInARow), 0);
}

}  // namespace game
