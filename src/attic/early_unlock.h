// Totals over all trucks, and what it would take to open one with diamonds or stars in place of keys.
#pragma once

namespace game {

void setHowManyTruckUnlock(int count);
int getHowManyTruckUnlock();
int getTotalStarOfTruck(int truck);
int getTotalStarOfAllTruck();

float getPercentageToUnlockNextTruck();
int getPossibleDiamondToEarnInOneTruck(int truck);
int getEarlyUnlockDaimond(int truck);
int getPossibleStarToEarnInOneTruck();
int getPossibleStarToEarnInOneTruck(int truck);
int getRequiedStarToUnlock(int truck);

void LoadDataInit();

}  // namespace game
