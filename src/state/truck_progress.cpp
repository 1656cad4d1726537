// Locks, levels, stars and keys in the settings, and the sums over all trucks.
#include "state/truck_progress.h"

#include <algorithm>

#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_table.h"

namespace game {
namespace {

std::string keyStarsMended(int truck) { return key("isTruckCheckForKeyChange2_%d", truck); }

bool hasKey(int truck, int level) { return getNumberOfStar(truck, level) > getLevelKeyIndex(truck, level); }

template <class Of>
int sumOfTrucks(Of of) {
    int sum = 0;
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) sum += of(truck);
    return sum;
}

int levelsBefore(int truck) {
    int levels = 0;
    for (int place = 0; place < getTruckIndex(truck); ++place)
        levels += getTruckLevel(TruckSequence[size_t(place)]);
    return levels;
}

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
    for (int truck = 1; truck <= 49; ++truck) {
        setTruckLock(truck, false);
        setReachLevel(truck, 1);
    }
    setTruckLock(TruckSequence.front(), true);
    setTruckLock(19, true);
}

void setTruckLock(int truck, bool unlocked) { setInt(keys::truckOpen(truck), unlocked); }
bool getTruckLock(int truck) { return getInt(keys::truckOpen(truck)) != 0; }

int getTruckLevel(int number) {
    const Truck* table = truck(number);
    return table ? table->levels : 60;
}
int getReachLevel(int truck) { return getInt(keys::reachedLevel(truck), 1, getTruckLevel(truck)); }
void setReachLevel(int truck, int level) {
    if (getInt(keys::reachedLevel(truck)) < level) setInt(keys::reachedLevel(truck), level);
}
void forgetLevels(int truck) {
    setInt(keys::reachedLevel(truck), 1);
    for (int level = 1; level <= getTruckLevel(truck); ++level) setInt(keys::stars(truck, level), 0);
}

int getNumberOfStar(int truck, int level) {
    return level > getTruckLevel(truck) ? 0 : getInt(keys::stars(truck, level), 0, 3);
}
void setNumberOfStar(int truck, int level, int stars) {
    setInt(keys::stars(truck, level), std::max(stars, getInt(keys::stars(truck, level), 0, 3)));
}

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

void NEWKeyValueCheckForOneTruck(int truck) { markKeysShown(truck, KeyEarned); }
void NEWKeyValueCheckForAllTruck() {
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) markKeysShown(truck, KeyShown);
}

std::string getTruckName(int number) {
    const Truck* table = truck(number);
    return table ? std::string(table->name) : "Comming Soon";
}
std::string getTruckEnumName(int truck) {
    return key("TRUCK::Truck_%d", truck >= 1 && truck <= TotalTruckInGame ? truck : 1);
}
int getStoragePlace(int number) {
    const Truck* table = truck(number);
    return table ? table->storagePlace : 1007;
}

void setHowManyTruckUnlock(int count) { setInt(keys::openTrucks, count); }
int getHowManyTruckUnlock() {
    int open = 0;
    for (int truck = 1; truck <= 50; ++truck) open += getTruckLock(truck);
    return open;
}

int getTotalStarOfTruck(int truck) {
    int stars = 0;
    for (int level = 1; level <= getReachLevel(truck); ++level) stars += getNumberOfStar(truck, level);
    return stars;
}
int getTotalStarOfAllTruck() { return sumOfTrucks(getTotalStarOfTruck); }

int getPossibleDiamondToEarnInOneTruck(int truck) { return 3 * getTruckLevel(truck) + 227; }

// Four fifths of what the last two trucks before it may bring, and a fee that grows along the way.
int getEarlyUnlockDaimond(int truck) {
    int place = getTruckIndex(truck), price = 0;
    for (int before = std::max(0, place - 2); before < place; ++before)
        price = std::max(price, getPossibleDiamondToEarnInOneTruck(TruckSequence[size_t(before)]) * 4 / 5);
    if (place >= 2) price += 45 * (place - 1);
    if (place >= 3) price += 50;
    return price;
}

// The first truck of all asks for a little less than its stars.
int getPossibleStarToEarnInOneTruck() { return int(online.StarPercentage * 180 / 100); }
int getPossibleStarToEarnInOneTruck(int truck) {
    int first = 3 * getTruckLevel(TruckSequence.front());
    return getTruckIndex(truck) ? 3 * levelsBefore(truck) - first + first * 4 / 5 : 0;
}
int getRequiedStarToUnlock(int truck) { return getTruckIndex(truck) ? 3 * levelsBefore(truck) - 18 : 0; }

// Opens what the levels reached in the two oldest trucks have earned.
void LoadDataInit() {
    for (int number : {1, 2}) {
        const Truck& table = *truck(number);
        const auto raise = [number, reached = getReachLevel(number)](int item, int from, int to,
                                                                     int opensAt) {
            if (getItemLevel(number, item) == from && opensAt <= reached) setItemLevel(number, item, to);
        };
        for (const Dish& dish : table.dishes)
            raise(dish.id, -1, 1, getReceipeUnlockLevel(number, dish.id, 0));
        for (const MachineItem& machine : table.machines)
            raise(machine.id, -1, 1, getMachineUnlockLevel(number, machine.id, 0));
        raise(table.storagePlace, 1, 2, getMachineUnlockLevel(number, table.storagePlace, 1));
    }
}

}  // namespace game
