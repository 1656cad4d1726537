// What the start popup's kitchen page offers.
#pragma once
#include <string>
#include <vector>

#include "ui/engine.h"

namespace game {

struct KitchenItem {
    int id = 0;
    int level = 0;    // below 1: locked, 4: there is nothing more to buy
    int opensAt = 0;  // truck level
    int paid = 0;     // for its present level
    int price = 0;    // of the next one

    bool full() const { return level >= 4; }
    bool buyable(int reached) const { return level >= 1 && !full() && opensAt <= reached; }
};
KitchenItem kitchenItem(int truck, int id);
// The dishes and machines that come into play: first what can be upgraded, last what is done.
std::vector<KitchenItem> upgradeItems(int truck);
void sortForUpgrade(std::vector<KitchenItem>&);

// Where the banner hangs: an item that was never upgraded, else a cheap one. -1: nowhere.
int recommendedItem(const std::vector<KitchenItem>&, int reached, int coins);

// The diamonds that stand for missing coins; -1: none are missing.
int topUpDiamonds(int price, int coins);

// The price in coins; or, where diamonds are asked for, those and all the coins there are. False: it is too
// dear, and nothing is taken.
[[nodiscard]] bool payForUpgrade(int price, int diamonds, const Node& button);

// A line like "Cooking Time 5 - 1".
struct UpgradeGain {
    const char *icon, *name;
    int now, change;
};
std::vector<UpgradeGain> gainsOf(int truck, const KitchenItem&);

}  // namespace game
