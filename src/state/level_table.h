// Reads the trucks' level tables: how a sub-level runs, who orders what, where the keys are.
#pragma once
#include "state/order_composer.h"

namespace game {

Orders ordersOf(const Truck&, int level, int subLevel);  // of a row that there is

// Writes the sub-level into the level and hint globals. Where the truck has no such row nothing changes
// there, but for the time: most classic trucks stretch it once more.
void setLevelConfig(int truck, int level, int subLevel);

std::vector<int> tableGoals(const Truck&, int level, int subLevel);  // of goal-style trucks
int getLevelKeyIndex(int truck, int level);  // a key comes once there are more stars than this
int getApproxCoinEarnUpToLevel(int level);   // in the running truck

// What goal-style trucks tune for each sub-level, and the others don't.
int getMultiPlier(int truck);          // coins for a dish where coins are not the goal
float getCustWaitingTime(int truck);   // seconds of patience
float getCustomerEntryInterval();      // seconds between two, in the running truck
std::vector<int> CMNGetKeyStations();  // the levels with a key box on the way

}  // namespace game
