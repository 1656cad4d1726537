// The boosters that the player owns, and those chosen for the next level.
#pragma once
#include <string>
#include <vector>

#include "state/globals.h"

namespace game {

int getBooster(int id);
void addBooster(int id, int count);
void decBooster(int id, int count);  // nothing happens without at least one

void setBoosterSelectedFromStartUp(int id, bool selected);
bool getBoosterSelectedFromStartUp(int id);
void resetAllBoosterSelectedFromStartUp();
void payForLevel(int id);  // one of them, which then works in the whole level

std::string getBoosterImage(int id);  // also of the rewards 2626 (coins) and 2627 (diamonds)
bool isBoosterSpaceUnlocked(int slot);

// A booster may wait for a level of the running truck. None does so far.
void setBoosterUnlocked(int id, int level);
bool getBoosterUnlocked(int id);
std::vector<int> getAllUnlockedBooster();

}  // namespace game
