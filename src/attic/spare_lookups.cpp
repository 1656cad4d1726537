/*
 * Answers questions about the running truck and its level from stored values and the truck's
 * dishes. The upgrade questions hand isPayable as a test to the searches over advertised machines
 * and dishes, and differ in what they search. getValueForUpgrade is no mere question: it sets the
 * running truck, moves through its levels and stores progress on the way.
 */
#include "attic/spare_lookups.h"

#include <algorithm>

#include "state/balances.h"
#include "state/keys.h"
#include "state/level_setup.h"
#include "state/truck_config.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/upgrade_advice.h"

namespace game {

std::vector<int> getGoalAchievedValue() {
    return {getCount(keys::goalAchieved(1)), getCount(keys::goalAchieved(2))};
}

// Level 1 gives 70 and level 61 gives 85; the truck makes no difference.
float getCoinGoalPercentage(int, int levelNumber) { return 70 + float(levelNumber - 1) * 0.25f; }

void setActivityTarget(int dish, int count) {
    setInt("ActivityTargetName", dish);
    setInt(keys::targetDishCount, count);
}

int getActivityTargetName() { return getInt("ActivityTargetName"); }

// A 0 marks a free place, so the counter is full when no 0 is left.
bool isCounterFullGL() { return std::ranges::count(arrivals.CounterStateGL, 0) == 0; }
float getMachineInitPatience(int, int) { return 5; }

// Among more than three, a dish takes the place of the first that opened earlier than one of its steps.
std::vector<int> getLast3UnlockActivityList() {
    struct Opened {
        int dish, at;
    };
    std::vector<Opened> last;
    for (const Dish& dish : runningTruck().dishes) {
        if (!dish.isOrdered()) continue;
        for (int step = 0; step < 4; ++step) {
            const int opensAt = getReceipeUnlockLevel(level.RunningTruck, dish.id, step);
            // The first step that is still closed ends the dish.
            if (opensAt > level.WhichLevel) break;
            if (std::ranges::count(last, dish.id, &Opened::dish)) break;
            // With the levels 3, 7 and 5 in the list, a step that opened at 6 replaces the 3. One
            // that opened at 3 replaces nothing, since equal is not earlier.
            auto older = std::ranges::find_if(last, [&](const Opened& it) { return it.at < opensAt; });
            if (last.size() < 3)
                last.push_back({dish.id, opensAt});
            else if (older != last.end())
                *older = {dish.id, opensAt};
        }
    }
    std::vector<int> list;
    for (const Opened& opened : last) list.insert(list.begin(), opened.dish);
    return list;
}

std::vector<int> getLast3UnlockActivityPercentage() { return {25, 20, 5}; }

static bool isPayable(const ItemKind& kind, int item) {
    const int truck = level.RunningTruck;
    // The price is that of the level after the present one.
    return isUpgradeOpen(kind, item) &&
           getCoin() >= kind.price(truck, item, getItemLevel(truck, item) + 1, false);
}

bool isRecommandedAvailableWithCoin() {
    return anyAdvertisedMachine(isPayable) || anyAdvertisedDish(isPayable);
}

bool isOpenUpgradePopup() {
    return anyAdvertisedDish(isPayable) ||
           anyAdvertisedMachine(isPayable, runningTruck().customs.missingOnPage);
}

std::string getTruckEnumName(int truck) {
    return key("TRUCK::Truck_%d", truck >= 1 && truck <= TotalTruckInGame ? truck : 1);
}

void getValueForUpgrade() {
    constexpr int number = 27;
    level.RunningTruck = number;
    setTruckConfig(number);
    std::vector<int> coins;
    // The loops count in the level state itself, because setupLevel takes no arguments. Each level
    // adds three targets, so 20 levels log 60 lines.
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
