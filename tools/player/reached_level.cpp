/*
 * Puts the stored progress into the state of somebody who has just come to a level. reachLevel()
 * starts from the default configuration, goes through the levels one by one, then raises the
 * items, marks earlier lessons as taught and sets the level up. playUpTo() does this for each
 * truck in sequence up to the wanted one and adds the keys earned. The helpers read the global
 * level, so they must run after the climb.
 */
#include "player/reached_level.h"

#include "play/character.h"
#include "state/first_run.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_setup.h"
#include "state/level_table.h"
#include "state/truck_config.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"

namespace game {

template <class Items>
static void upgrade(const Truck& truck, const Items& items, const ItemKind& kind) {
    for (const auto& item : items)
        for (int step = 1; step < 4 && item.id != truck.storagePlace; ++step)
            if (getItemLevel(truck.number, item.id) == step &&
                kind.opensAt(truck.number, item.id, step) <= level.WhichLevel)
                setItemLevel(truck.number, item.id, step + 1);
}

static void learnWhatCameBefore(const Truck& truck) {
    // What opens on this very level stays untaught, so that its lesson still comes. The same goes
    // for the guests and lessons below.
    for (const Dish& dish : truck.dishes) setTaught(truck.number, dish.id, dish.opens[0] < level.WhichLevel);
    for (int type = CustomerGeneral; type <= CustomerSleepy; ++type)
        setBool(keys::guestIntroduced(type), customerKind(type).fromLevel < level.WhichLevel);
    const bool firstTruck = truck.number == TruckSequence.front();
    // The numbers are levels of the first truck: on its level 4, those with 3 are known and the
    // one with 4 isn't. On other trucks all five are known.
    for (const auto& [lesson, number] : {std::pair{keys::recipeCardTaught, 3},
                                         {keys::dustbinTaught, 3},
                                         {keys::patienceTaught, 4},
                                         {keys::targetTaught, 6},
                                         {keys::handsTaught, 16}})
        setBool(lesson, !firstTruck || number < level.WhichLevel);
}

void reachLevel(int number, int reached, int subLevel) {
    const Truck& table = *truck(number);
    InitDefaultConfiguration();
    level = {.RunningTruck = number, .WhichSubLevel = subLevel};
    hint = {};
    setTruckLock(number, true);
    setTruckConfig(number);
    // The loop is left before the count goes up, so WhichLevel stays at the level reached. Level 1
    // is always set up, even for a smaller number.
    for (level.WhichLevel = 1;; ++level.WhichLevel) {
        setReachLevel(number, level.WhichLevel);
        Every_Init();
        if (level.WhichLevel >= reached) break;
    }
    upgrade(table, table.dishes, dishKind);
    upgrade(table, table.machines, machineKind);
    learnWhatCameBefore(table);
    clearData();
    setupLevel();
}

static void earnKeys(int truck, int levels) {
    // With no finished levels, as for somebody on level 1, nothing is earned.
    for (int number = 1; number <= levels; ++number) {
        setNumberOfStar(truck, number, getLevelKeyIndex(truck, number) + 1);
        setKeyAnimDone(truck, number, KeyShown);
    }
}

void playUpTo(int last, int reached) {
    for (int number : TruckSequence) {
        const int levels = getTruckLevel(number);
        reachLevel(number, number == last ? reached : levels, 1);
        setBool(keys::truckConfigured(number), true);  // or entering it would lock everything again
        // The level reached isn't finished yet and earns no key; earlier trucks have all of
        // theirs.
        earnKeys(number, number == last ? reached - 1 : levels);
        if (number == last) return;
    }
}

}  // namespace game
