// How far the achievements are, and which were claimed. Functions without a truck number speak of the running
// truck.
#pragma once

#include "state/achievements.h"

namespace game {

int getAchievementPercentage(int id);  // at most 100
void setAchievementPercentage(int id, int value);
bool isClaimed(int truck, int id);
void setClaimed(int truck, int id);
bool isShowExclamatorySignInAchievement();  // a reward waits

// Levels and kitchen are looked at when somebody wants to know.
void addAchievementLevelUnLock();
void addAchievementUnLockReciepes();
void addAchievementFullyUpgradeRecipies();  // appliances, in truth
void addAchievementUnlockAllAppliances();

void resetAllAchievement(int truck);

}  // namespace game
