// Levels, unlock levels and prices in the settings, by truck and item.
#include "state/kitchen_items.h"

#include "state/keys.h"
#include "state/truck_table.h"

namespace game {
namespace {

// Unlock levels are kept by step, prices by the level that they buy.
std::string unlockKey(const char* what, int truck, int item, int at) {
    // Levels and prices share this pattern and differ by the first word: dish 501 of truck 1 has
    // Receipe_1_501_0_Unlock_At for step 0, and ReceipePrice_1_501_1_Unlock_At for the price of
    // level 1.
    return key("%s_%d_%d_%d_Unlock_At", what, truck, item, at);
}
void setUnlockLevels(const char* what, int truck, int item, std::initializer_list<int> levels) {
    // The step grows with the list, so the first value lands under step 0 and the fourth under
    // step 3.
    for (int step = 0; int level : levels) setInt(unlockKey(what, truck, item, step++), level);
}
int price(const char* what, int truck, int item, int level, bool raw) {
    constexpr int dearest = 1'000'000;
    // The stored change is added to a price unless raw is asked for: 300 with a change of 50 costs
    // 350, raw 300.
    return getInt(unlockKey(what, truck, item, level), 0, dearest) +
           (raw ? 0 : getInt(keys::priceChange, 0, 999));
}

}  // namespace

void setItemLevel(int truck, int item, int level) { setInt(keys::itemLevel(truck, item), level); }
// The range begins at -1, so a caller must not use the level as an index unchecked.
int getItemLevel(int truck, int item) { return getInt(keys::itemLevel(truck, item), -1, 4); }

void setTaught(int truck, int dish, bool taught) { setBool(keys::dishTaught(truck, dish), taught); }
bool isTaught(int truck, int dish) { return getBool(keys::dishTaught(truck, dish)); }

void setReceipeUnlockLevel(int truck, int dish, int step0, int step1, int step2, int step3) {
    setUnlockLevels("Receipe", truck, dish, {step0, step1, step2, step3});
}
void setMachineUnlockLevel(int truck, int machine, int step0, int step1, int step2, int step3) {
    setUnlockLevels("Machine", truck, machine, {step0, step1, step2, step3});
}
int getReceipeUnlockLevel(int truck, int dish, int step) {
    return getCount(unlockKey("Receipe", truck, dish, step));
}
int getMachineUnlockLevel(int truck, int machine, int step) {
    return getCount(unlockKey("Machine", truck, machine, step));
}

void setReceipeUnlockPrice(int truck, int dish, int level, int price) {
    setInt(unlockKey("ReceipePrice", truck, dish, level), price);
}
void setMachineUnlockPrice(int truck, int machine, int level, int price) {
    setInt(unlockKey("MachinePrice", truck, machine, level), price);
}
int getReceipeUnlockPrice(int truck, int dish, int level, bool raw) {
    return price("ReceipePrice", truck, dish, level, raw);
}
int getMachineUnlockPrice(int truck, int machine, int level, bool raw) {
    return price("MachinePrice", truck, machine, level, raw);
}

// A number without a truck gives 501 to -1, an empty range: a loop from start to end has no turn.
int getStartRecipeIndex(int number) { return truck(number) ? truck(number)->firstDish() : 501; }
int getEndRecipeIndex(int number) { return truck(number) ? truck(number)->lastDish : -1; }
// Here both ends are -1 for an unknown truck. A loop that includes its end would run once, with
// -1, so test for that first.
int getStartMachineIndex(int number) { return truck(number) ? truck(number)->firstMachine() : -1; }
int getEndMachineIndex(int number) { return truck(number) ? truck(number)->lastMachine : -1; }

}  // namespace game
