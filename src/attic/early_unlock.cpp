#include "attic/early_unlock.h"

#include <algorithm>

#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"

namespace game {

void setHowManyTruckUnlock(int count) { setInt(keys::openTrucks, count); }

int getHowManyTruckUnlock() { return int(std::ranges::count_if(TruckSequence, getTruckLock)); }

int getTotalStarOfTruck(int truck) {
    int stars = 0;
    for (int level = 1; level <= getReachLevel(truck); ++level) stars += getNumberOfStar(truck, level);
    return stars;
}

int getTotalStarOfAllTruck() {
    int stars = 0;
    for (int truck : TruckSequence) stars += getTotalStarOfTruck(truck);
    return stars;
}

float getPercentageToUnlockNextTruck() { return .9f; }
int getPossibleDiamondToEarnInOneTruck(int truck) { return 3 * getTruckLevel(truck) + 227; }

// Four fifths of what the last two trucks before it may bring, and a fee that grows along the way.
int getEarlyUnlockDaimond(int truck) {
    int place = getTruckIndex(truck), price = 0;
    for (int before = std::max(0, place - 2); before < place; ++before)
        price = std::max(price, getPossibleDiamondToEarnInOneTruck(TruckSequence[size_t(before)]) * 4 / 5);
    if (place >= 2) price += 45 * (place - 1);
    if (place >= 3) price += 50;
    return price;
}

// The first truck of all asks for a little less than its stars.
int getPossibleStarToEarnInOneTruck() { return int(online.StarPercentage * 180 / 100); }

int getPossibleStarToEarnInOneTruck(int truck) {
    int first = 3 * getTruckLevel(TruckSequence.front());
    return getTruckIndex(truck) ? 3 * getRequiredKeysToUnlock(truck) - first + first * 4 / 5 : 0;
}

int getRequiedStarToUnlock(int truck) {
    return getTruckIndex(truck) ? 3 * getRequiredKeysToUnlock(truck) - 18 : 0;
}

// Opens what the levels reached in the two oldest trucks have earned.
void LoadDataInit() {
    for (int number : {1, 2}) {
        const Truck& table = *truck(number);
        const auto raise = [number, reached = getReachLevel(number)](int item, int from, int to,
                                                                     int opensAt) {
            if (getItemLevel(number, item) == from && opensAt <= reached) setItemLevel(number, item, to);
        };
        for (const Dish& dish : table.dishes)
            raise(dish.id, -1, 1, getReceipeUnlockLevel(number, dish.id, 0));
        for (const MachineItem& machine : table.machines)
            raise(machine.id, -1, 1, getMachineUnlockLevel(number, machine.id, 0));
        raise(table.storagePlace, 1, 2, getMachineUnlockLevel(number, table.storagePlace, 1));
    }
}

}  // namespace game
