// The list of achievements, and the counters behind them.
#include "state/achievements.h"

#include <algorithm>
#include <string>

#include "state/boosters.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"

namespace game {

using enum Counted;
const std::array<Achievement, 23> achievements{{
    {"All Level", "Complete %d Levels", 5, Levels, AllOfTruck},
    {"20-Twenty", "Complete 20 Levels", 3, Levels, 20},
    {"First Five", "Complete 5 Levels", 1, Levels, 6},  // by reaching the sixth
    {"Covered All", "Unlock All The Recipes", 2, OpenRecipes, AllOfTruck},
    {"3 Star Appliances", "Fully Upgrade All The Appliances", 4, UpgradedAppliances, AllOfTruck},
    {"Full Appliances", "Unlock All The Appliances", 2, OpenAppliances, AllOfTruck},
    {"All The Boosters", "Use All The Boosters At Least One Time", 5, KindsOfBooster, 6},
    {"Video Ad Star", "Watch Ad For 25 Times", 5, Videos, 25},
    {"Reward Back", "Watch Ad For 5 Times", 2, Videos, 5},
    {"Super Chef", "Prepare 1000 Dishes", 4, Dishes, 1000},
    {"Master", "Prepare 500 Dishes", 3, Dishes, 500},
    {"Skilled", "Prepare 250 Dishes", 2, Dishes, 250},
    {"Beginning", "Prepare 50 Dishes", 1, Dishes, 50},
    {"Boost All", "Use Boosters For 100 Times", 5, Boosters, 100},
    {"Booster Love", "Use Boosters For 25 Times", 4, Boosters, 25},
    {"Let's Boost", "Use Boosters For 10 Times", 3, Boosters, 10},
    {"Serving King", "Serve 1000 Customers", 5, Customers, 1000},
    {"Super Service", "Serve 500 Customers", 4, Customers, 500},
    {"I Got This", "Serve 250 Customers", 3, Customers, 250},
    {"On My Way", "Serve 100 Customers", 2, Customers, 100},
    {"Serving Art", "Serve 50 Customers", 1, Customers, 50},
    {"Let's Serve", "Serve 10 Customers", 1, Customers, 10},
    {"First Ten", "Complete 10 Levels", 1, Levels, 10},
}};

namespace {

std::string boosterKey(int truck, int booster) { return key("%d_BoosterUsed%d", booster, truck); }

// Progress in percent of every achievement that counts this. More than 100 is kept.
void setProgress(int truck, Counted counted, int64_t count, int all = 0) {
    for (size_t id = 0; id < achievements.size(); ++id) {
        const Achievement& achievement = achievements[id];
        if (achievement.counted != counted) continue;
        int goal = achievement.goal == AllOfTruck ? all : achievement.goal;
        setInt(keys::achievementProgress(truck, int(id)), int(std::min<int64_t>(count * 100 / goal, plenty)));
    }
}

struct EventCounter {
    Counted counted;
    const char* name;
};
constexpr EventCounter videos{Videos, "addAchievementWatchAds"};
constexpr EventCounter dishes{Dishes, "addAchievementPrepareDish"};
constexpr EventCounter customers{Customers, "addAchievementServeCustomer"};

std::string eventKey(int truck, const EventCounter& counter) { return key("%s_%d", counter.name, truck); }

void happened(const EventCounter& counter) {
    const int truck = level.RunningTruck;
    addInt(eventKey(truck, counter), 1);
    setProgress(truck, counter.counted, getCount(eventKey(truck, counter)));
}

struct Tally {
    int all = 0, done = 0;
};
template <class Removed>
Tally tally(int truck, int first, int last, Removed removed, int itemLevel) {
    Tally items;
    for (int item = first; item <= last; ++item) {
        if (removed(truck, item)) continue;
        ++items.all;
        items.done += getItemLevel(truck, item) >= itemLevel;
    }
    return items;
}
Tally appliances(int truck, int itemLevel) {
    return tally(truck, getStartMachineIndex(truck), getEndMachineIndex(truck), isMachineRemoved, itemLevel);
}

void countOpenRecipes(int truck) {
    Tally open = tally(truck, getStartRecipeIndex(truck), getEndRecipeIndex(truck), isRecipeRemoved, 1);
    if (open.done) setProgress(truck, OpenRecipes, open.done, open.all);
}
void countOpenAppliances(int truck) {
    Tally open = appliances(truck, 1);
    if (open.done) setProgress(truck, OpenAppliances, open.done, open.all);
}
void countUpgradedAppliances(int truck) {
    Tally upgraded = appliances(truck, 3);
    setProgress(truck, UpgradedAppliances, upgraded.done, std::max(upgraded.all, 1));
}

}  // namespace

int getAchievementPercentage(int id) {
    return getInt(keys::achievementProgress(level.RunningTruck, id), 0, 100);
}
void setAchievementPercentage(int id, int value) {
    setInt(keys::achievementProgress(level.RunningTruck, id), value);
}

bool isClaimed(int truck, int id) { return getBool(keys::achievementClaimed(truck, id)); }
void setClaimed(int truck, int id) { setBool(keys::achievementClaimed(truck, id), true); }

bool isShowExclamatorySignInAchievement() {
    for (int id = 0; id < 22; ++id)  // the last one waits in silence
        if (getAchievementPercentage(id) == 100 && !isClaimed(level.RunningTruck, id)) return true;
    return false;
}

void addAchievementLevelUnLock() {
    int truck = level.RunningTruck;
    setProgress(truck, Levels, getReachLevel(truck), getTruckLevel(truck));
}
void addAchievementUnLockReciepes() { countOpenRecipes(level.RunningTruck); }
void addAchievementFullyUpgradeRecipies() { countUpgradedAppliances(level.RunningTruck); }
void addAchievementUnlockAllAppliances() { countOpenAppliances(level.RunningTruck); }

void addAchievementUseAllBoosters(int booster) {
    int truck = level.RunningTruck, kinds = 0;
    int64_t uses = 0;
    addInt(boosterKey(truck, booster), 1);
    for (const BoosterKind& kind : boosterKinds) {
        int used = getCount(boosterKey(truck, kind.id));
        kinds += used > 0;
        uses += used;
    }
    setProgress(truck, KindsOfBooster, kinds);
    setProgress(truck, Boosters, uses);
}

void addAchievementWatchAds() { happened(videos); }
void addAchievementPrepareDish() { happened(dishes); }
void addAchievementServeCustomer() { happened(customers); }

void resetAllAchievement(int truck) {
    for (int id = 0; id < achievementPlaces; ++id) setBool(keys::achievementClaimed(truck, id), false);
    for (size_t id = 0; id < achievements.size(); ++id) setInt(keys::achievementProgress(truck, int(id)), 0);
    for (const BoosterKind& kind : boosterKinds) setInt(boosterKey(truck, kind.id), 0);
    for (auto& counter : {videos, dishes, customers}) setInt(eventKey(truck, counter), 0);
    countOpenRecipes(truck);
    countOpenAppliances(truck);
    countUpgradedAppliances(truck);
}

}  // namespace game
