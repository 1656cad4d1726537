// Locks, levels, stars and keys in the settings, and the sums over all trucks.
#include "state/truck_progress.h"

#include <algorithm>

#include "state/keys.h"
#include "state/level_table.h"

namespace game {
namespace {

// Keeps progress per truck in the settings and works out everything else from it. Keys aren't
// stored as a number: a level has its key when its stars exceed its index in the key table, and
// the sums are counted anew each time. Two mending passes adapt older saves, one raising stars and
// one marking keys as shown, each with its own flag per truck.
std::string keyStarsMended(int truck) { return key("isTruckCheckForKeyChange2_%d", truck); }

bool hasKey(int truck, int level) { return getNumberOfStar(truck, level) > getLevelKeyIndex(truck, level); }

template <class Of>
int sumOfTrucks(Of of) {
    int sum = 0;
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) sum += of(truck);
    return sum;
}

// Goes by the order of play, not by number: for truck 28, third in the list, it adds the levels of
// 36 and 35. A truck outside the list gets 0.
int levelsBefore(int truck) {
    int levels = 0;
    for (int place = 0; place < getTruckIndex(truck); ++place)
        levels += getTruckLevel(TruckSequence[size_t(place)]);
    return levels;
}

// Touches only levels whose stars give the key. One flag serves both callers, so whichever comes
// first to a truck settles which states are changed. Levels that get their stars from
// CheckNewKeySetupForOneTruck are caught only if that ran before.
void markKeysShown(int truck, int upToState) {
    if (getBool(keys::keyStatesMended(truck))) return;
    for (int level = 1; level <= getReachLevel(truck); ++level) {
        int state = getIsKeyAnimDone(truck, level);
        if (state >= KeyEarned && state <= upToState && hasKey(truck, level))
            setKeyAnimDone(truck, level, KeyShown);
    }
    setBool(keys::keyStatesMended(truck), true);
}

}  // namespace

int getTruckIndex(int truck) {
    auto found = std::ranges::find(TruckSequence, truck);
    return found == TruckSequence.end() ? 0 : int(found - TruckSequence.begin());
}

void Global_Init() {
    for (int truck = 1; truck <= 49; ++truck) {  // also for trucks to come
        setTruckLock(truck, false);
        // Only raises, so a level already reached survives, while the locks are set afresh.
        setReachLevel(truck, 1);
    }
    // Must follow the loop, which closes every truck. These are 36 and 19, the 1st and 24th in the
    // order of play.
    for (int truck : openToAll) setTruckLock(truck, true);
}

void setTruckLock(int truck, bool unlocked) { setInt(keys::truckOpen(truck), unlocked); }
bool getTruckLock(int truck) { return getInt(keys::truckOpen(truck)) != 0; }

int getTruckLevel(int number) {
    const Truck* table = truck(number);
    // Trucks without a table count as 60 levels long, which is also the upper bound for their
    // reached level.
    return table ? table->levels : 60;
}
int getReachLevel(int truck) { return getInt(keys::reachedLevel(truck), 1, getTruckLevel(truck)); }
// Doesn't check the truck's last level; getReachLevel keeps to that bound when reading.
void setReachLevel(int truck, int level) {
    if (getInt(keys::reachedLevel(truck)) < level) setInt(keys::reachedLevel(truck), level);
}

int getNumberOfStar(int truck, int level) {
    return level > getTruckLevel(truck) ? 0 : getInt(keys::stars(truck, level), 0, 3);
}
void setNumberOfStar(int truck, int level, int stars) {
    setInt(keys::stars(truck, level), std::max(stars, getInt(keys::stars(truck, level), 0, 3)));
}

// If the trucks before have 60 levels in all, index 0 gives 61.
int getLevelNumber(int truck, int index) { return levelsBefore(truck) + index + 1; }

int getAchiveKeysOfTruck(int truck) {
    int keys = 0;
    for (int level = 1; level <= getReachLevel(truck); ++level) keys += hasKey(truck, level);
    return keys;
}
int getAchiveKeysOfAllTruck() { return sumOfTrucks(getAchiveKeysOfTruck); }
int getTotalKeysOfAllTruck() { return sumOfTrucks(getTruckLevel); }
int getRequiredKeysToUnlock(int truck) { return levelsBefore(truck); }

int getIsKeyAnimDone(int truck, int level) { return getInt(keys::keyState(truck, level), NoKey, KeyShown); }
void setKeyAnimDone(int truck, int level, int state) { setInt(keys::keyState(truck, level), state); }

void CheckNewKeySetupForOneTruck(int truck) {
    if (KeyChangeUserDefault(truck)) return;
    // An earned key is turned into the stars it now takes: key index 2 needs 3 stars. More stars
    // than that stay, since setNumberOfStar keeps the best.
    for (int level = 1; level <= getReachLevel(truck); ++level)
        if (getIsKeyAnimDone(truck, level) == KeyEarned)
            setNumberOfStar(truck, level, getLevelKeyIndex(truck, level) + 1);
    UpdateKeyChangeUserDefault(truck, true);
}
void CheckNewKeySetupForAllTruck() {
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) CheckNewKeySetupForOneTruck(truck);
}
bool KeyChangeUserDefault(int truck) { return getBool(keyStarsMended(truck)); }
void UpdateKeyChangeUserDefault(int truck, bool done) { setBool(keyStarsMended(truck), done); }

// Leaves a key that waits at its box alone, whereas the pass over all trucks marks that one as
// shown, too.
void NEWKeyValueCheckForOneTruck(int truck) { markKeysShown(truck, KeyEarned); }
void NEWKeyValueCheckForAllTruck() {
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) markKeysShown(truck, KeyShown);
}

std::string getTruckName(int number) {
    const Truck* table = truck(number);
    return table ? std::string(table->name) : "Comming Soon";
}
int getStoragePlace(int number) {
    const Truck* table = truck(number);
    return table ? table->storagePlace : 1007;
}

}  // namespace game
