// Compares each item's next upgrade with the level reached.
#include "state/upgrade_advice.h"

#include <algorithm>

#include "state/globals.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"

namespace game {
namespace {

// The storage place grows by itself, unless its first upgrade is bought.
bool isAdvertised(const Truck& truck, int machine) {
    // With unadvertised left at 0, no machine is held back here, since their ids start higher.
    if (machine != truck.storagePlace) return machine != truck.customs.unadvertised;
    // Only the step from level 1 to 2 counts. A level of -1 passes too, but isUpgradeOpen() turns
    // it down.
    return truck.customs.sellsStorage && getItemLevel(truck.number, machine) <= 1;
}

}  // namespace

// The upgrade's level must have been passed, not only reached.
bool isUpgradeOpen(const ItemKind& kind, int item) {
    // The current level doubles as the index of the next step: an item at level 1 with {1, 4, 9,
    // 11} looks at the 4, so level 5 must be reached. Level 4 has to be ruled out first, as Opens
    // ends at step 3.
    const int truck = level.RunningTruck, now = getItemLevel(truck, item);
    return now != -1 && now <= 3 && kind.opensAt(truck, item, now) < getReachLevel(truck);
}

bool anyAdvertisedDish(ItemTest test) {
    return std::ranges::any_of(runningTruck().dishes,
                               [&](const Dish& dish) { return dish.isOrdered() && test(dishKind, dish.id); });
}
bool anyAdvertisedMachine(ItemTest test, int exceptFor) {
    const Truck& truck = runningTruck();
    return std::ranges::any_of(truck.machines, [&](const MachineItem& machine) {
        return machine.id != exceptFor && isAdvertised(truck, machine.id) && test(machineKind, machine.id);
    });
}

bool isRecommandedAvailableRecipe() { return anyAdvertisedDish(isUpgradeOpen); }
bool isRecommandedAvailableMachine() {
    // A machine missing on the page must not light the hint that leads there.
    return anyAdvertisedMachine(isUpgradeOpen, runningTruck().customs.missingOnPage);
}
bool isRecommandedAvailable() {
    // Makes no exception for missingOnPage, so it can be true while both functions above are
    // false.
    return anyAdvertisedMachine(isUpgradeOpen) || anyAdvertisedDish(isUpgradeOpen);
}

bool isRecommended(int item) {
    const Truck& truck = runningTruck();
    if (const Dish* dish = truck.dish(item)) return dish->isOrdered() && isUpgradeOpen(dishKind, item);
    // listsStorage admits what isAdvertised() refuses. An id that is neither dish nor machine ends
    // up false.
    const bool listed = truck.machine(item) && (isAdvertised(truck, item) || truck.customs.listsStorage);
    return listed && isUpgradeOpen(machineKind, item);
}

}  // namespace game
