// Every day brings three challenges, with a counter for whatever they may ask, and three happiness goals.
#pragma once
#include <vector>

namespace game {

enum DailyChallengeCounter {
    VideosWatched = 10000,
    CustomersServed,
    BoostersUsed,
    LevelsWon,
    CoinsEarned,
    LevelsWithNobodyLost,
    TipsEarned,
    LevelsWithAllServed,
};

std::vector<int> getDailyChallenge();  // today's three, as 0 to 7: draws them if the day is new
void resetDailyChallenge();
void startDailyChallenge(int slot, int challenge);  // in place of the one that was there, and from 0

void setDailyChallengeValue(int counter, int more);  // adds
int getDailyChallengeValue(int counter);
void setDailyChallengeMaxValue(int counter, int target);
void setDailyChallengeClaim(int slot, bool claimed);  // slots count from 0
bool getDailyChallengeClaim(int slot);

void CreateNewHappinessGoal();
int getHappinessGoal(int slot);  // 0 to 7
void setHappinessGoalDone(int slot);
bool isHappinessGoalDone(int slot);

}  // namespace game
