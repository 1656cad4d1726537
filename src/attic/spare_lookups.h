// What the game never asks about a level and its kitchen.
#pragma once
#include <string>
#include <vector>

namespace game {

std::vector<int> getGoalAchievedValue();
float getCoinGoalPercentage(int truck, int level);
void setActivityTarget(int dish, int count);  // a dish to be served so many times
int getActivityTargetName();

bool isCounterFullGL();
float getMachineInitPatience(int truck, int machine);  // seconds of cooking at level 1

// The three dishes that opened last, and how often each should at least be ordered, in percent.
std::vector<int> getLast3UnlockActivityList();
std::vector<int> getLast3UnlockActivityPercentage();

bool isRecommandedAvailableWithCoin();  // an upgrade is worth a hint, and the player can pay for it
bool isOpenUpgradePopup();              // so worth it that the upgrade screen opens by itself

std::string getTruckEnumName(int truck);
void getValueForUpgrade();  // for developers: plays truck 27 through its levels and logs its coin table

}  // namespace game
