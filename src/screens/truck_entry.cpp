/*
 * Decides which trucks are open and sets one up before it is played. Unlocking compares the keys
 * of all trucks together with what each truck asks for. Preparing a truck makes it the running
 * one, lets a setup guarded by stored flags write its first values, and last takes over the level
 * reached.
 */
#include "screens/truck_entry.h"

#include <map>

#include "state/globals.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_table.h"
#include "state/truck_config.h"
#include "state/truck_packs.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "state/upgrade_prices.h"
#include "trucks/truck_looks.h"

namespace game {

bool canEnter(int truck) { return getTruckLock(truck) && isTruckDownloaded(truck); }

void unlockWithStar() {
    const int keys = getAchiveKeysOfAllTruck();
    for (int truck : TruckSequence)
        if (!getTruckLock(truck) && keys >= getRequiredKeysToUnlock(truck)) setTruckLock(truck, true);
}

// The cloud may have brought items that were bought on another device before the truck is set up here.
static void setUpKeepingItems(int number) {
    // The levels are read before setTruckConfig writes its own, and those above 0 are put back: an
    // item at level 3 stays at 3, an unbought one keeps what the setup gave it.
    std::map<int, int> levels;
    for (const Dish& dish : truck(number)->dishes) levels[dish.id] = getItemLevel(number, dish.id);
    for (const MachineItem& machine : truck(number)->machines)
        levels[machine.id] = getItemLevel(number, machine.id);
    setTruckConfig(number);
    for (const auto& [item, bought] : levels)
        if (bought > 0) setItemLevel(number, item, bought);
}

void ConfigTruck(int truck, bool force) {
    const auto configured = keys::truckConfigured(truck),
               priced = key("UpgradeValueAssignedAtLevel2__%d", truck);
    if (!getBool(configured) || force) {
        force ? setTruckConfig(truck) : setUpKeepingItems(truck);
        setBool(configured, true);
    }
    // Prices have a flag of their own, so once assigned they stay even when a new setup is forced.
    if (!getBool(priced)) {
        setBool(priced, true);
        setTruckUpgradeValues(truck);
    }
}

void prepareTruck(int truck) {
    level.RunningTruck = truck;
    loadSpriteSheet(truck);
    useLooksOf(truck);
    ConfigTruck(truck, false);
    RecipeChangeTruck(truck);
    CheckNewKeySetupForOneTruck(truck);
    level.WhichLevel = getReachLevel(truck);
}

int truckWithMissingKey() {
    // Counting down makes the first hit the highest number. Level 5 reached with 4 keys counts as
    // a missing key.
    for (int truck = TotalTruckInGame; truck > 0; --truck)
        if (canEnter(truck) && getAchiveKeysOfTruck(truck) < getReachLevel(truck)) return truck;
    return 0;
}

}  // namespace game
