// Writes the trucks' unlock levels into the settings, and raises items as levels are reached.
#include "state/truck_config.h"

#include <algorithm>
#include <vector>

#include "state/globals.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_setup.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "state/upgrade_prices.h"

namespace game {
namespace {

// Keeps each kitchen item's level in the settings, where -1 is locked and 1 or more is open.
// setTruckConfig locks a whole kitchen, stores the table's unlock levels and opens the first
// items. Every_Init then lifts whatever level.WhichLevel has reached. RecipeChangeTruck renews
// only the unlock levels of a kitchen set up earlier; this key holds the edition number, so a
// higher edition in the table makes it run once more.
std::string editionKey(const Truck& truck) {
    return key("NewRecipeChangeOnce%d_%d", truck.edition, truck.number);
}

void lock(int truck, int first, int last) {
    for (int item = first; item <= last; ++item) setItemLevel(truck, item, -1);
}

// The first number is the truck level that opens the item; the other three are those that allow
// its levels 2, 3 and 4.
template <class Items>
void writeUnlockLevels(int truck, const Items& items, const ItemKind& kind) {
    for (const auto& item : items) {
        const auto [open, second, third, fourth] = item.opens;
        kind.setOpensAt(truck, item.id, open, second, third, fourth);
    }
}
void writeUnlockLevels(const Truck& truck) {
    writeUnlockLevels(truck.number, truck.dishes, dishKind);
    writeUnlockLevels(truck.number, truck.machines, machineKind);
}

template <class Items>
void openFirst(int truck, const Items& items) {
    for (const auto& item : items)
        if (item.opens[0] == 1) setItemLevel(truck, item.id, 1);
}

// Lifts only what is below 1, so an item already at level 3 keeps its upgrades however often this
// runs.
void open(int truck, int item) {
    if (getItemLevel(truck, item) < 1) setItemLevel(truck, item, 1);
}

// No later than the table says, whatever is stored: its guests will ask for the dish.
template <class Items>
void openReached(int truck, const Items& items, const ItemKind& kind) {
    // With 5 in the table and 8 stored, the item opens at level 5; with 3 stored, it opens at 3
    // already.
    for (const auto& item : items)
        if (std::min<int>(item.opens[0], kind.opensAt(truck, item.id, 0)) <= level.WhichLevel)
            open(truck, item.id);
}

// The storage place isn't bought: it grows by one level each time.
void growStorage(const Truck& truck, int highest) {
    // A locked place stays as it is. One step is taken per call, even when the level reached would
    // allow several.
    const int now = getItemLevel(truck.number, truck.storagePlace);
    if (now < 1 || now >= highest) return;
    if (getMachineUnlockLevel(truck.number, truck.storagePlace, now) <= level.WhichLevel)
        setItemLevel(truck.number, truck.storagePlace, now + 1);
}

}  // namespace

void setTruckConfig(int number) {
    const Truck* table = truck(number);
    if (!table) return;
    const Customs& customs = table->customs;
    setReachLevel(number, 1);
    // Locking comes before openFirst, or it would shut the first items again. The range of
    // machines ends at the last entry's id, so the table must not be empty and must end with its
    // highest id.
    lock(number, table->firstDish(), table->lastDish + customs.lockedBeyond);
    lock(number, table->firstMachine(), table->machines.back().id);
    writeUnlockLevels(*table);
    if (customs.dishReady) openFirst(number, table->dishes);
    if (customs.machineReady) openFirst(number, table->machines);
    // The unlock levels just written are those of this edition, so RecipeChangeTruck has nothing
    // to do here.
    if (table->edition) setBool(editionKey(*table), true);
}

void Every_Init() {
    const Truck* table = truck(level.RunningTruck);
    if (!table) return;
    const int number = table->number;
    const Customs& customs = table->customs;
    openReached(number, table->dishes, dishKind);
    openReached(number, table->machines, machineKind);
    for (int item : customs.given)
        if (item) open(number, item);
    growStorage(*table, customs.storageGrowsTo);
    // Stands after all the openings, so that it overrules them.
    if (customs.closed) setItemLevel(number, customs.closed, -1);
    // Comes last to copy the final level of the whole, even when that is -1.
    if (const auto [part, whole] = customs.together; part)
        setItemLevel(number, part, getItemLevel(number, whole));
}

void RecipeChangeTruck(int number) {
    const Truck* table = truck(number);
    if (!table || !table->edition) return;
    if (!getBool(keys::truckConfigured(number)) || getBool(editionKey(*table))) return;
    // Item levels aren't touched, so upgrades the player has bought stay.
    writeUnlockLevels(*table);
    setBool(editionKey(*table), true);
    setTruckUpgradeValues(number);
}

}  // namespace game
