// Books a finished level in the store. The popup that follows shows what stands there already.
#pragma once
#include "state/globals.h"

namespace game {

constexpr int diamondsFor(int subLevel) { return subLevel > 2 ? subLevel - 1 : 1; }

// What the sub-level that is being played brings when it is won, beside the customers' coins.
struct LevelReward {
    int diamonds;
    bool key;
};
LevelReward levelReward();

bool hasEnergyToPlay();  // 5, even while energy is free. Taken only when the level is lost or left

// A win brings a star, the next level, coins and diamonds, and counts for the day's challenges. A loss costs
// energy.
void bookLevelResult(const LevelOutcome&);
void payEnergyForLoss();  // also for a level that is given up. Nothing while energy is free

}  // namespace game
