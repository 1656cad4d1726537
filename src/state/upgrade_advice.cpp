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

// The storage place grows by itself, unless its first upgrade is bought.
bool isAdvertised(const Truck& truck, int machine) {
    if (machine != truck.storagePlace) return machine != truck.customs.unadvertised;
    return truck.customs.sellsStorage && getItemLevel(truck.number, machine) <= 1;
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

}  // namespace

bool isRecommandedAvailableRecipe() { return anyDish(isOpen); }
bool isRecommandedAvailableMachine() { return anyMachine(isOpen, runningTruck().customs.missingOnPage); }
bool isRecommandedAvailable() { return anyMachine(isOpen) || anyDish(isOpen); }
bool isRecommandedAvailableWithCoin() { return anyMachine(isPayable) || anyDish(isPayable); }
bool isOpenUpgradePopup() {
    return anyDish(isPayable) || anyMachine(isPayable, runningTruck().customs.missingOnPage);
}

bool isRecommended(int item) {
    const Truck& truck = runningTruck();
    if (const Dish* dish = truck.dish(item)) return dish->isOrdered() && isOpen(dishKind, item);
    const bool listed = truck.machine(item) && (isAdvertised(truck, item) || truck.customs.listsStorage);
    return listed && isOpen(machineKind, item);
}

}  // namespace game
