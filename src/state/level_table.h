// Reads the trucks' level tables: how a sub-level runs, who orders what, where the keys are.
#pragma once
#include <vector>

#include "state/truck_table.h"

namespace game {

using Orders = std::vector<std::vector<int>>;  // a customer's dishes, in the order of arrival
Orders ordersOf(const Truck&, int level, int subLevel);

// Writes the sub-level into the level and hint globals. Nothing there changes where the truck has no such
// level, but for the time: most classic trucks stretch it once more.
void setLevelConfig(int truck, int level, int subLevel);

std::vector<int> tableGoals(const Truck&, int level, int subLevel);  // of goal-style trucks
int getLevelKeyIndex(int truck, int level);  // the key comes with this sub-level, from 0
int getApproxCoinEarnUpToLevel(int level);   // of the running truck

// What goal-style trucks tune for each sub-level, and the others don't.
int getMultiPlier(int truck);          // coins for a dish
float getCustWaitingTime(int truck);   // seconds of patience
float getCustomerEntryInterval();      // seconds between two customers, in the running truck
float getFirstCustTime(int truck);     // seconds before the first one
std::vector<int> CMNGetKeyStations();  // the levels with a key box on the way

}  // namespace game
