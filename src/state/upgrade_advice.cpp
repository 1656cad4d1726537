// Compares each item's next upgrade with the level reached and the player's coins.
#include "state/upgrade_advice.h"

#include <algorithm>

#include "state/balances.h"
#include "state/globals.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"

namespace game {
namespace {

// The upgrade's level must have been passed, not only reached.
bool isOpen(const ItemKind& kind, int item) {
    const int truck = level.RunningTruck, now = getItemLevel(truck, item);
    return now != -1 && now <= 3 && kind.opensAt(truck, item, now) < getReachLevel(truck);
}

bool isPayable(const ItemKind& kind, int item) {
    const int truck = level.RunningTruck;
    return isOpen(kind, item) && getCoin() >= kind.price(truck, item, getItemLevel(truck, item) + 1, false);
}

// The storage place grows by itself, but for the second truck's, whose first upgrade is bought. The last
// machine of trucks 8 and 9 has never been advertised.
bool isAdvertised(const Truck& truck, int machine) {
    if (machine == truck.storagePlace) return truck.number == 2 && getItemLevel(2, machine) <= 1;
    return !((truck.number == 8 || truck.number == 9) && machine == 1008);
}

using Test = bool(const ItemKind&, int item);

bool anyDish(Test test) {
    return std::ranges::any_of(runningTruck().dishes,
                               [&](const Dish& dish) { return dish.isOrdered() && test(dishKind, dish.id); });
}
bool anyMachine(Test test, int exceptFor = 0) {
    const Truck& truck = runningTruck();
    return std::ranges::any_of(truck.machines, [&](const MachineItem& machine) {
        return machine.id != exceptFor && isAdvertised(truck, machine.id) && test(machineKind, machine.id);
    });
}

// The page of machines passes over the third truck's first one.
int missingOnPage() { return level.RunningTruck == 3 ? 1001 : 0; }

}  // namespace

bool isRecommandedAvailableRecipe() { return anyDish(isOpen); }
bool isRecommandedAvailableMachine() { return anyMachine(isOpen, missingOnPage()); }
bool isRecommandedAvailable() { return anyMachine(isOpen) || anyDish(isOpen); }
bool isRecommandedAvailableWithCoin() { return anyMachine(isPayable) || anyDish(isPayable); }
bool isOpenUpgradePopup() { return anyDish(isPayable) || anyMachine(isPayable, missingOnPage()); }

bool isRecommended(int item) {
    const Truck& truck = runningTruck();
    if (const Dish* dish = truck.dish(item)) return dish->isOrdered() && isOpen(dishKind, item);
    const bool listed = truck.machine(item) && (isAdvertised(truck, item) || truck.number <= 3);
    return listed && isOpen(machineKind, item);
}

}  // namespace game
