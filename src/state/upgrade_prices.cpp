// Upgrades share the coins that were earned, and not yet spent, when they open.
#include "state/upgrade_prices.h"

#include <algorithm>
#include <vector>

#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_table.h"
#include "state/truck_lookups.h"

namespace game {
namespace {

void writeFixedPrices(const Truck& truck) {
    // One flag a truck. It is set after the loop, so a run that was cut short writes all prices
    // again.
    const std::string done = key("isNewStaticPriceSetFor_%d", truck.number);
    if (getBool(done)) return;
    // The three prices of an item go to levels 2, 3 and 4 in turn.
    for (const UpgradePrices& item : truck.prices)
        for (int to = 2; int coins : item.coins)
            (truck.hasDish(item.id) ? dishKind : machineKind).setPrice(truck.number, item.id, to++, coins);
    setBool(done, true);
}

struct Upgrade {
    int item, to;  // the level that it reaches
};

// All of a kind that can be priced, and of those the ones that open at a level.
struct Wares {
    const ItemKind& kind;
    std::vector<int> items;
    // Sum of the bare shares, without bonus or surcharge, so these don't shrink what later levels
    // can share out.
    int coinsUsed = 0;

    std::vector<Upgrade> openingAt(int truck, int truckLevel) const {
        std::vector<Upgrade> opening;
        // Steps of one item that open together stay in rising order. price() relies on it, because
        // it looks at the price of the level before.
        for (int item : items)
            for (int step = 1; step <= 3; ++step)
                if (kind.opensAt(truck, item, step) == truckLevel) opening.push_back({item, step + 1});
        return opening;
    }
};

// A price never falls from one level to the next: a lower one is sorted in among those before it.
void setPriceInOrder(const ItemKind& kind, int truck, Upgrade upgrade, int price) {
    // With 300 and 500 for levels 2 and 3, a new 400 for level 4 gives 300, 400, 500. Earlier
    // prices may thus change, but their sum stays what it was with the new one.
    std::vector<int> prices{price};
    for (int to = 2; to < upgrade.to; ++to) prices.push_back(kind.price(truck, upgrade.item, to, true));
    std::ranges::sort(prices);
    for (int to = 2; int sorted : prices) kind.setPrice(truck, upgrade.item, to++, sorted);
}

void price(Wares& wares, int truck, const std::vector<Upgrade>& opening, float coins, int extra) {
    if (opening.empty()) return;
    // Rounded down: 100 coins for three upgrades make 33 each, and the coin left over stays
    // available to later levels.
    const int share = int(coins / float(opening.size()));
    for (const Upgrade& upgrade : opening) {
        // The price before is compared with the bare share, though the extra is added to what is
        // written. After 120, a share of 100 with 33 extra goes through the sorting and still ends
        // as 120, 133.
        if (wares.kind.price(truck, upgrade.item, upgrade.to - 1, true) < share)
            wares.kind.setPrice(truck, upgrade.item, upgrade.to, share + extra);
        else if (upgrade.to > 2)
            setPriceInOrder(wares.kind, truck, upgrade, share + extra);
        wares.coinsUsed += share;
    }
}

int surcharge(int truckLevel, int levels) {
    // In a truck of 60 levels: nothing up to level 6, 23 from level 7 (33 * 0.7, cut), and 33 from
    // level 30 (48 * 0.7, cut).
    return int(((truckLevel > 6 ? 33 : 0) + (truckLevel >= levels / 2 ? 15 : 0)) * 0.7);
}

std::vector<int> dishesOnMenu(const Truck& truck) {
    std::vector<int> ids;
    for (const Dish& dish : truck.dishes)
        if (truck.hasDish(dish.id) && !isRecipeRemoved(truck.number, dish.id)) ids.push_back(dish.id);
    return ids;
}
std::vector<int> machinesInUse(const Truck& truck) {
    std::vector<int> ids;
    for (const MachineItem& machine : truck.machines)
        if (!isMachineRemoved(truck.number, machine.id)) ids.push_back(machine.id);
    return ids;
}

// Dishes and machines that open at the same level get half of the coins each.
void shareOutCoins(const Truck& truck, Wares& dishes, Wares& machines, int bonus) {
    const int levels = truck.levels;
    for (int at = 1; at <= levels; ++at) {
        // The last six levels count on the earnings of the whole truck: from level 55 on, if there
        // are 60.
        const int earned = getApproxCoinEarnUpToLevel(at < levels - 5 ? at : levels);
        // Earnings are a running total, so all shares given so far come off. It stops at 0 when
        // they exceed the estimate.
        const int available = std::max(earned - dishes.coinsUsed - machines.coinsUsed, 0);
        const auto newDishes = dishes.openingAt(truck.number, at),
                   newMachines = machines.openingAt(truck.number, at);
        // Fixed before either kind is priced, so that pricing the dishes doesn't cut the machines'
        // half. With 1000 earned and 400 used, each kind gets 300, or one alone gets 600.
        const float coins = (newDishes.empty() || newMachines.empty() ? 1.f : 0.5f) * float(available);
        const int extra = bonus + surcharge(at, levels);
        price(dishes, truck.number, newDishes, coins, extra);
        price(machines, truck.number, newMachines, coins, extra);
    }
}

int logPrices(const char* title, const ItemKind& kind, int truck, int first, int last) {
    int total = 0;
    // Goes through the ids, not the wares, so removed items and the storage place are in the total
    // if their ids lie in between.
    for (int item = first; item <= last; ++item)
        for (int to = 2; to <= 4; ++to) {
            const int coins = kind.price(truck, item, to, false);
            eng::log("Price : %d - %d = %d", item, to, coins);
            total += coins;
        }
    eng::log("Total %s = %d", title, total);
    return total;
}

void logAll(const Truck& truck, const Wares& dishes, const Wares& machines) {
    eng::log("rUsedCoin : %d", dishes.coinsUsed);
    eng::log("mUsedCoin : %d", machines.coinsUsed);
    const int total = logPrices("RPrice", dishKind, truck.number, truck.firstDish(), truck.lastDish) +
                      logPrices("MPrice", machineKind, truck.number, truck.firstMachine(), truck.lastMachine);
    eng::log("Total UpgradePrice : = %d", total);
    eng::log("Total Level Coin : = %d", getApproxCoinEarnUpToLevel(truck.levels));
}

}  // namespace

void setTruckUpgradeValues(int number) {
    const Truck* table = truck(number);
    if (!table) return;
    // Leaves before the coins from videos are touched, so that count is kept.
    if (table->goalStyle()) return writeFixedPrices(*table);

    Wares dishes{dishKind, dishesOnMenu(*table)}, machines{machineKind, machinesInUse(*table)};
    // What the player earned with videos is spread over all upgrades.
    const int upgrades = int(dishes.items.size() + machines.items.size()) * 3;
    // Whole coins only: 500 coins over 60 upgrades add 8 to each price.
    const int bonus = getCount(keys::coinsFromVideos) / upgrades;
    std::erase(machines.items, table->storagePlace);  // grows for nothing
    shareOutCoins(*table, dishes, machines, bonus);
    logAll(*table, dishes, machines);
    // Cleared last, once the bonus is in the prices, so the same coins don't raise them again next
    // time.
    setInt(keys::coinsFromVideos, 0);
}

}  // namespace game
