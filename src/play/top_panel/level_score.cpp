/*
 * Keeps the counters of a level and works out payments in whole coins, rounding down; the goal
 * list must hold a target and a limit before anything is counted.
 */
#include "play/top_panel/level_score.h"

namespace game {

float LevelScore::percent() const {
    return targetAmount > 0 ? 100 * float(targetAchieved) / float(targetAmount) : 100;
}

int LevelScore::failedTarget() const { return targetAchieved < targetAmount ? target() : FailReasonLevelWon; }

bool LevelScore::count(int goalKind, int amount) {
    // The limit is checked first, and using it up never adds to the target.
    if (goalKind == goalList.at(1)) {
        limitUsed += amount;
        return true;
    }
    if (goalKind != target()) return false;
    targetAchieved += amount;
    if (goalKind == GoalCoins) earnCoin += amount;
    return true;
}

void LevelScore::payBack(int coins) {
    // Both counters stop at zero, each by itself.
    earnCoin = std::max(earnCoin - coins, 0);
    if (target() == GoalCoins) targetAchieved = std::max(targetAchieved - coins, 0);
}

int tipFor(int coins, float patience, bool doubled) {
    if (patience <= 35) return 0;
    // The division comes first: 47 coins tip 4, and doubled 8 rather than 9.
    return coins / 10 * (doubled ? 2 : 1);
}

int paidAfterWaiting(int coins, float patience) {
    if (patience < AngryBelow) return coins * 3 / 5;
    if (patience < RestlessBelow) return coins * 4 / 5;
    return coins;
}

}  // namespace game
