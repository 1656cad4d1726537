// Small rules and stored values that the game never asks for.
#pragma once
#include <string>
#include <vector>

namespace game {

// Counters and prices
void IncrementItem(const char* key);
void DecrementItem(const char* key);
int getSpeedUpPurchaseDiamond();
int getComboPrice(int combo);

// Boosters that wait for a level
bool isBoosterSpaceUnlocked(int slot);
void setBoosterUnlocked(int id, int level);
std::vector<int> getAllUnlockedBooster();

// Timers and days
void SetGiftTime();
float getGiftTime();                                           // always ready
int getIntertialShowTime(const std::string& name, int total);  // what is left of a wait of `total` seconds
int getIntertialRemoteTime();
int getDailyChallengeMaxValue(int counter);
bool isHappinessGoalAvailable();

// The language that the player picked. Texts follow frame.LanguageID.
void SetMultilanguage(int language);
int GetMultilanguage();

// With the app shell
void showRewardInterstitial(const std::string& placement);  // pays as a video does
void SaveLevelScores(int truck, const std::string& name, int value);

}  // namespace game
