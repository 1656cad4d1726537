/*
 * Keeps the progress and the claims of achievements in the settings, under keys made from a truck
 * number and an achievement's id. Progress in levels, recipes and appliances isn't followed as it
 * happens: it is counted afresh from the truck's state when a caller asks, and then stored.
 * Readers see the stored number, so they have to ask for the count first.
 */
#include "attic/achievement_progress.h"

#include <algorithm>

#include "state/boosters.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"

namespace game {

using enum Counted;

namespace {

struct Tally {
    int all = 0, done = 0;
};
// Both ends of the range are included, and removed items count in neither number. Of items 3 to 6
// with one removed and two at the level, it gives 2 of 3. An empty range gives 0 of 0.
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
    // With nothing open, nothing is written and the stored progress stays as it was.
    if (open.done) setAchievementProgress(truck, OpenRecipes, open.done, open.all);
}
void countOpenAppliances(int truck) {
    Tally open = appliances(truck, 1);
    if (open.done) setAchievementProgress(truck, OpenAppliances, open.done, open.all);
}
void countUpgradedAppliances(int truck) {
    Tally upgraded = appliances(truck, 3);
    // A truck without appliances reports 0 of 1 and not 0 of 0. Unlike the two counts above, this
    // one is written even when it is zero.
    setAchievementProgress(truck, UpgradedAppliances, upgraded.done, std::max(upgraded.all, 1));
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
    setAchievementProgress(truck, Levels, getReachLevel(truck), getTruckLevel(truck));
}

void addAchievementUnLockReciepes() { countOpenRecipes(level.RunningTruck); }
void addAchievementFullyUpgradeRecipies() { countUpgradedAppliances(level.RunningTruck); }
void addAchievementUnlockAllAppliances() { countOpenAppliances(level.RunningTruck); }

// The old numbers are cleared before the recount, which would otherwise be wiped out again. What
// the kitchen already has counts at once. Progress in levels stays at 0 until
// addAchievementLevelUnLock() is called.
void resetAllAchievement(int truck) {
    for (int id = 0; id < achievementPlaces; ++id) setBool(keys::achievementClaimed(truck, id), false);
    for (size_t id = 0; id < achievements.size(); ++id) setInt(keys::achievementProgress(truck, int(id)), 0);
    for (const BoosterKind& kind : boosterKinds) setInt(keys::boosterUses(truck, kind.id), 0);
    for (auto counter : {keys::videosWatched, keys::dishesPrepared, keys::customersServed})
        setInt(counter(truck), 0);
    countOpenRecipes(truck);
    countOpenAppliances(truck);
    countUpgradedAppliances(truck);
}

}  // namespace game
