#include "screens/start_popup/kitchen_upgrades.h"

#include <algorithm>

#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"

namespace game {

KitchenItem kitchenItem(int truck, int id) {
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
    for (int dish = getStartRecipeIndex(truck); dish <= getEndRecipeIndex(truck); ++dish)
        if (!isRecipeRemoved(truck, dish)) items.push_back(kitchenItem(truck, dish));
    for (int machine = getStartMachineIndex(truck); machine <= getEndMachineIndex(truck); ++machine)
        if (machine != getStoragePlace(truck) && !isMachineRemoved(truck, machine))
            items.push_back(kitchenItem(truck, machine));
    sortForUpgrade(items);
    return items;
}

// By level, but with the locked ones behind those that are open, and the full ones behind all.
void sortForUpgrade(std::vector<KitchenItem>& items) {
    std::ranges::stable_sort(items, {}, [](const KitchenItem& item) {
        return item.full() ? 5 : item.level < 1 ? 4 : item.level;
    });
}

int recommendedItem(const std::vector<KitchenItem>& items, int reached, int coins) {
    int best = -1, affordable = -1;
    for (int i = 0; const KitchenItem& item : items) {
        const int index = i++;
        if (!item.buyable(reached) || item.level > 2) continue;
        if (item.level == 1) return index;
        if (best == -1 || item.paid < items[size_t(best)].paid) best = index;
        if (item.paid <= coins) affordable = index;
    }
    return best != -1 && items[size_t(best)].paid > coins && affordable != -1 ? affordable : best;
}

int topUpDiamonds(int price, int coins) {
    constexpr int coinsForOne = 20;
    return coins >= price ? -1 : std::max((price - coins) / coinsForOne, 1);
}

std::vector<UpgradeGain> gainsOf(int truck, const KitchenItem& item) {
    std::vector<UpgradeGain> gains;
    for (int benefit : getItemUpgradeBenefits(truck, item.id)) {
        const int seconds = int(getMachinePatience(truck, item.id, false));
        if (benefit == MoreCoins)
            gains.push_back(
                {"SSUPCoin.png", "Increase Coins", getActivityCoin(truck, item.id, false), "+", 3});
        if (benefit == ExtraSpace) gains.push_back({"SSUPIconSpace.png", "Extra Space", 1, "+", 1});
        if (benefit == ShorterCooking)
            gains.push_back(
                {"SSUPIconSpeed.png", "Cooking Time", seconds, "-", seconds - std::max(seconds - 1, 2)});
    }
    return gains;
}

}  // namespace game
