// How far the player has come: which trucks are open, the level reached in each, stars and keys. A finished
// sub-level is a star; one of a level's three also brings its key. Keys open the next trucks.
#pragma once
#include <string>

#include "state/globals.h"
#include "state/truck_list.h"

namespace game {

int getTruckIndex(int truck);  // its place in TruckSequence; 0 if it has none

void Global_Init();  // a new player's trucks
void setTruckLock(int truck, bool unlocked);
bool getTruckLock(int truck);  // the opposite of its name: true when the truck is open

int getTruckLevel(int truck);  // how many levels it has
int getReachLevel(int truck);
void setReachLevel(int truck, int level);  // never goes down

int getNumberOfStar(int truck, int level);
void setNumberOfStar(int truck, int level, int stars);  // the best result stays

// The number of a level when all trucks are counted through, from 1. `index` is 0 for the truck's first
// level.
int getLevelNumber(int truck, int index);

int getAchiveKeysOfTruck(int truck);
int getAchiveKeysOfAllTruck();
int getTotalKeysOfAllTruck();            // that can be earned
int getRequiredKeysToUnlock(int truck);  // as many as the trucks before it have levels

// How much the player has seen of a level's key. Its flight into the key box is shown once, and the key of
// the last level before a box then waits there until the box is opened. It never goes back.
enum KeyAnimState { NoKey = 0, KeyEarned = 1, BoxWaits = 2, KeyShown = 3 };
int getIsKeyAnimDone(int truck, int level);
void setKeyAnimDone(int truck, int level, int state);

// Levels whose key was earned under an older key table keep it. Each is done once.
void CheckNewKeySetupForOneTruck(int truck);
void CheckNewKeySetupForAllTruck();
void NEWKeyValueCheckForOneTruck(int truck);
void NEWKeyValueCheckForAllTruck();
bool KeyChangeUserDefault(int truck);
void UpdateKeyChangeUserDefault(int truck, bool done);

std::string getTruckName(int truck);  // English, to be translated
int getStoragePlace(int truck);       // a machine's id

}  // namespace game
