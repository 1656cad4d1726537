/*
 * Turns the outcome of a level into changes of the store and the balances. Truck, level and
 * sub-level come from the global level, so booking has to happen before that moves on. The reward
 * is worked out anew at each call, which lets the popup show the same one that was booked.
 */
#include "flow/level_result.h"

#include <algorithm>

#include "state/balances.h"
#include "state/cooldowns.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/level_table.h"
#include "state/truck_progress.h"

namespace game {

LevelReward levelReward() {
    // Sub-levels 1 to 4 bring 1, 1, 2 and 3 diamonds. The key's index counts from zero: index 2
    // means sub-level 3.
    return {.diamonds = diamondsFor(level.WhichSubLevel),
            .key = getLevelKeyIndex(level.RunningTruck, level.WhichLevel) == level.WhichSubLevel - 1};
}

static void bookProgress() {
    const int truck = level.RunningTruck, played = level.WhichLevel;
    if (getAchiveKeysOfTruck(truck) < getTruckLevel(truck)) setInt(keys::reopenTruck, 1);
    setReachLevel(truck, played + 1);
    // One more star per win, up to three.
    setNumberOfStar(truck, played, std::min(getNumberOfStar(truck, played) + 1, 3));
}

static void countForTheDay(const LevelOutcome& outcome) {
    setDailyChallengeValue(LevelsWon, 1);
    setDailyChallengeValue(CoinsEarned, outcome.coins);
    setDailyChallengeValue(TipsEarned, outcome.tips);
    if (outcome.customers != level.LevelTotalCustomer) return;
    setDailyChallengeValue(LevelsWithAllServed, 1);
    if (!getBool(keys::customerLost)) setDailyChallengeValue(LevelsWithNobodyLost, 1);
}

static constexpr int energyToPlay = 5;

bool hasEnergyToPlay() { return getTools() >= energyToPlay; }

void payEnergyForLoss() {
    // Someone with 3 left keeps them, so the balance can't fall below zero.
    if (hasEnergyToPlay() && freeEnergyLeft() <= 0) DECTools(energyToPlay);
}

void bookLevelResult(const LevelOutcome& outcome) {
    if (outcome.won) {
        setInt(keys::lossesInARow, 0);
        setInt(keys::anyLevelWon, 1);
        bookProgress();
        countForTheDay(outcome);
        INCCoin(outcome.coins);
        INCDiamond(levelReward().diamonds);
    } else {
        addInt(keys::lossesInARow, 1);  // in a row: the next start offers help
        payEnergyForLoss();
    }
}

}  // namespace game
