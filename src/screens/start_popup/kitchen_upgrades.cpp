/*
 * Holds the rules of the kitchen upgrades: which items there are, in what order, which one to
 * recommend and how to pay. kitchenItem() takes a snapshot of an item's level and prices, and the
 * sorting and recommending work on such snapshots, so one must be taken again after a level
 * changes. The result of topUpDiamonds() is meant to be handed on to payForUpgrade(), where -1
 * means that coins will do.
 */
#include "screens/start_popup/kitchen_upgrades.h"

#include <algorithm>

#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "ui/purse.h"

namespace game {

KitchenItem kitchenItem(int truck, int id) {
    // Both ends of the range are machines; any other id is treated as a dish.
    const bool machine = id >= getStartMachineIndex(truck) && id <= getEndMachineIndex(truck);
    const ItemKind& kind = machine ? machineKind : dishKind;
    const int level = getItemLevel(truck, id);
    return {.id = id,
            .level = level,
            .opensAt = kind.opensAt(truck, id, 0),
            .paid = kind.price(truck, id, level, false),
            .price = kind.price(truck, id, level + 1, false)};
}

std::vector<KitchenItem> upgradeItems(int truck) {
    std::vector<KitchenItem> items;
    // The parameter hides the function of the same name, hence the game:: in front.
    const Truck& table = *game::truck(truck);
    for (std::span<const int> cards : {table.dishCards, table.machineCards}) {
        std::vector ids(cards.begin(), cards.end());
        // A sorted copy, dishes first and then machines, gives sortForUpgrade() a fixed start, on
        // which its order of equal items depends.
        std::ranges::sort(ids);
        for (int id : ids) items.push_back(kitchenItem(truck, id));
    }
    sortForUpgrade(items);
    return items;
}

// By level, but with the locked ones behind those that are open, and the full ones behind all. Plain
// exchanges also decide how items of the same level follow each other, and so which one is chosen first.
void sortForUpgrade(std::vector<KitchenItem>& items) {
    using Rule = bool (*)(const KitchenItem&, const KitchenItem&);
    // The last rule is the strongest. Levels 0, 4, 2, 1 become 0, 1, 2, 4, then 1, 2, 4, 0 and
    // finally 1, 2, 0, 4.
    constexpr Rule rules[] = {
        [](const KitchenItem& one, const KitchenItem& other) { return one.level < other.level; },
        [](const KitchenItem& one, const KitchenItem& other) { return one.level > 0 && other.level < 1; },
        [](const KitchenItem& one, const KitchenItem& other) { return !one.full() && other.full(); },
    };
    // An exchange can carry an item past others of its level: of two items at level 2 followed by
    // one at level 1, the first ends up last. A stable sort would give another order.
    for (Rule belongsBefore : rules)
        for (size_t i = 0; i < items.size(); ++i)
            for (size_t j = i + 1; j < items.size(); ++j)
                if (belongsBefore(items[j], items[i])) std::swap(items[i], items[j]);
}

int recommendedItem(const std::vector<KitchenItem>& items, int reached, int coins) {
    int fresh = -1, cheapest = -1, affordable = -1;
    for (int i = 0; const KitchenItem& item : items) {
        const int index = i++;
        // Only levels 1 and 2 are candidates; an item at level 3 can still be bought but gets no
        // banner.
        if (!item.buyable(reached) || item.level > 2) continue;
        if (item.level == 1 && fresh == -1) fresh = index;
        if (cheapest == -1 || item.paid < items[size_t(cheapest)].paid) cheapest = index;
        // Overwritten each time, so the last affordable one counts, while fresh and cheapest keep
        // the first of equals.
        if (item.paid <= coins) affordable = index;
    }
    const int best = fresh != -1 ? fresh : cheapest;
    // The affordable one steps in only if the best is beyond the coins; if none is affordable, the
    // best stays.
    return best != -1 && items[size_t(best)].paid > coins && affordable != -1 ? affordable : best;
}

int topUpDiamonds(int price, int coins) {
    constexpr int coinsForOne = 20;
    // Rounded down, but at least 1: 55 missing coins make 2 diamonds, 5 make 1.
    return coins >= price ? -1 : std::max((price - coins) / coinsForOne, 1);
}

bool payForUpgrade(int price, int diamonds, const Node& button) {
    if (diamonds < 1) return purse::pay(RewardCoins, price, button);
    // The diamonds are checked before the coins are taken, as && stops at the first failure.
    return purse::covers(RewardDiamonds, diamonds) &&
           purse::pay(RewardCoins, purse::balance(RewardCoins), button) &&
           purse::pay(RewardDiamonds, diamonds, button);
}

std::vector<UpgradeGain> gainsOf(int truck, const KitchenItem& item) {
    std::vector<UpgradeGain> gains;
    // The order of the benefits is the order of the lines; a kind not named here adds none.
    for (int benefit : getItemUpgradeBenefits(truck, item.id)) {
        if (benefit == MoreCoins)
            gains.push_back({"SSUPCoin.png", "Increase Coins", getActivityCoin(truck, item.id, false), 3});
        if (benefit == ExtraSpace) gains.push_back({"SSUPIconSpace.png", "Extra Space", 1, 1});
        if (benefit == ShorterCooking)
            gains.push_back(
                {"SSUPIconSpeed.png", "Cooking Time", int(getMachinePatience(truck, item.id, false)), -1});
    }
    return gains;
}

}  // namespace game
