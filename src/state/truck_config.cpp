#include "state/truck_config.h"

#include <array>
#include <vector>

#include "state/globals.h"
#include "state/kitchen_items.h"
#include "state/level_setup.h"
#include "state/settings.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "state/upgrade_prices.h"

namespace game {
namespace {

// In what a kitchen starts, and grows, differently from the later ones.
struct Customs {
    int lockedBeyond = 3;                        // ids after the last dish that are locked, too
    int storageGrowsTo = 3;                      // the level that the storage place reaches by itself
    std::array<int, 2> given{};                  // open from the first level on, whatever their unlock level
    bool dishReady = true, machineReady = true;  // at once, not only when a level is shown
};
constexpr std::array<Customs, 14> firstTrucks{{
    {4, 2, {501, 1001}, false, false},
    {0, 2, {50004, 10001}, false, false},
    {4, 2, {501, 1003}, false, false},
    {2, 2, {512, 1008}, false, false},
    {0, 2, {1006}, true, false},
    {1},
    {0},
    {0},
    {3},
    {0},
    {0},
    {0},
    {0},
    {3},
}};
Customs customsOf(const Truck& truck) {
    return truck.number <= int(firstTrucks.size()) ? firstTrucks[truck.number - 1] : Customs{};
}

std::string editionKey(const Truck& truck) {
    return key("NewRecipeChangeOnce%d_%d", truck.edition, truck.number);
}

void lock(int truck, int first, int last) {
    for (int item = first; item <= last; ++item) setItemLevel(truck, item, -1, false);
}

void writeUnlockLevels(const Truck& truck) {
    for (const Dish& dish : truck.dishes) {
        const auto [open, second, third, fourth] = dish.opens;
        setReceipeUnlockLevel(truck.number, dish.id, open, second, third, fourth);
    }
    for (const MachineItem& machine : truck.machines) {
        const auto [open, second, third, fourth] = machine.opens;
        setMachineUnlockLevel(truck.number, machine.id, open, second, third, fourth);
    }
}

template <class Items>
void openFirst(int truck, const Items& items) {
    for (const auto& item : items)
        if (item.opens[0] == 1) setItemLevel(truck, item.id, 1, false);
}

void open(int truck, int item) {
    if (getItemLevel(truck, item) < 1) setItemLevel(truck, item, 1, false);
}

template <class Items>
void openReached(int truck, const Items& items, const ItemKind& kind) {
    for (const auto& item : items)
        if (kind.opensAt(truck, item.id, 0) <= level.WhichLevel) open(truck, item.id);
}

// The storage place isn't bought: it grows by one level each time.
void growStorage(const Truck& truck, int highest) {
    const int now = getItemLevel(truck.number, truck.storagePlace);
    if (now < 1 || now >= highest) return;
    if (getMachineUnlockLevel(truck.number, truck.storagePlace, now) <= level.WhichLevel)
        setItemLevel(truck.number, truck.storagePlace, now + 1, false);
}

}  // namespace

void setTruckConfig(int number) {
    const Truck* table = truck(number);
    if (!table) return;
    const Customs customs = customsOf(*table);
    if (number >= 4) setReachLevel(number, 1);
    lock(number, table->firstDish(), table->lastDish + customs.lockedBeyond);
    lock(number, table->firstMachine(), table->machines.back().id);
    writeUnlockLevels(*table);
    if (customs.dishReady) openFirst(number, table->dishes);
    if (customs.machineReady) openFirst(number, table->machines);
    if (table->edition) setBool(editionKey(*table), true);
    flush();
}

void Every_Init() {
    const Truck* table = truck(level.RunningTruck);
    if (!table) return;
    const int number = table->number;
    const Customs customs = customsOf(*table);
    openReached(number, table->dishes, dishKind);
    openReached(number, table->machines, machineKind);
    for (int item : customs.given)
        if (item) open(number, item);
    growStorage(*table, customs.storageGrowsTo);
    if (number == 9) setItemLevel(9, 1004, -1, false);  // was there once, and stays closed
    if (number == 11) setItemLevel(11, 519, getItemLevel(11, 507), false);  // is a part of it
    flush();
}

void RecipeChangeTruck(int number) {
    const Truck* table = truck(number);
    if (!table || !table->edition) return;
    if (!getBool(key("setTruck%dConfigOnce", number)) || getBool(editionKey(*table))) return;
    writeUnlockLevels(*table);
    setBool(editionKey(*table), true);
    flush();
    setTruckUpgradeValues(number);
}

void getValueForUpgrade() {
    constexpr int number = 27;
    level.RunningTruck = number;
    setTruckConfig(number);
    kitchen.ServeRecipeStart = kitchen.AllRecipeStart = getStartRecipeIndex(number);
    kitchen.ServeRecipeEnd = kitchen.AllRecipeEnd = getEndRecipeIndex(number);
    std::vector<int> coins;
    for (level.WhichLevel = 1; level.WhichLevel <= getTruckLevel(number); ++level.WhichLevel) {
        for (level.WhichSubLevel = 1; level.WhichSubLevel <= 3; ++level.WhichSubLevel) {
            clearData();
            Every_Init();
            setupLevel();
            coins.push_back(level.LevelCoinTarget);
        }
        setReachLevel(number, level.WhichLevel + 1);
    }
    eng::log("\n\ncase %s:", getTruckEnumName(number).c_str());
    for (int target : coins) eng::log("LevelCoin.push_back(%d);", target);
    eng::log("break;");
}

}  // namespace game
