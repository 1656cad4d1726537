// Levels, unlock levels and prices in the settings, by truck and item.
#include "state/kitchen_items.h"

#include "state/settings.h"
#include "state/truck_table.h"

namespace game {
namespace {

std::string levelKey(int truck, int item) { return key("ItemLevel_%d_%d", truck, item); }
std::string dishKey(int truck, int dish, int step) {
    return key("Receipe_%d_%d_%d_Unlock_At", truck, dish, step);
}
std::string machineKey(int truck, int machine, int step) {
    return key("Machine_%d_%d_%d_Unlock_At", truck, machine, step);
}
std::string dishPriceKey(int truck, int dish, int level) {
    return key("ReceipePrice_%d_%d_%d_Unlock_At", truck, dish, level);
}
std::string machinePriceKey(int truck, int machine, int level) {
    return key("MachinePrice_%d_%d_%d_Unlock_At", truck, machine, level);
}

int price(const std::string& stored, bool raw) {
    return getInt(stored) + (raw ? 0 : getInt("UpgradePriceChange"));
}

}  // namespace

void setItemLevel(int truck, int item, int level) { setInt(levelKey(truck, item), level); }
int getItemLevel(int truck, int item) { return getInt(levelKey(truck, item)); }

void setReceipeUnlockLevel(int truck, int dish, int step0, int step1, int step2, int step3) {
    for (int step = 0; int level : {step0, step1, step2, step3}) setInt(dishKey(truck, dish, step++), level);
}
void setMachineUnlockLevel(int truck, int machine, int step0, int step1, int step2, int step3) {
    for (int step = 0; int level : {step0, step1, step2, step3})
        setInt(machineKey(truck, machine, step++), level);
}
int getReceipeUnlockLevel(int truck, int dish, int step) { return getInt(dishKey(truck, dish, step)); }
int getMachineUnlockLevel(int truck, int machine, int step) {
    return getInt(machineKey(truck, machine, step));
}

void setReceipeUnlockPrice(int truck, int dish, int level, int price) {
    setInt(dishPriceKey(truck, dish, level), price);
}
void setMachineUnlockPrice(int truck, int machine, int level, int price) {
    setInt(machinePriceKey(truck, machine, level), price);
}
int getReceipeUnlockPrice(int truck, int dish, int level, bool raw) {
    return price(dishPriceKey(truck, dish, level), raw);
}
int getMachineUnlockPrice(int truck, int machine, int level, bool raw) {
    return price(machinePriceKey(truck, machine, level), raw);
}

int getStartRecipeIndex(int number) { return truck(number) ? truck(number)->firstDish() : 501; }
int getEndRecipeIndex(int number) { return truck(number) ? truck(number)->lastDish : -1; }
int getStartMachineIndex(int number) { return truck(number) ? truck(number)->firstMachine() : -1; }
int getEndMachineIndex(int number) { return truck(number) ? truck(number)->lastMachine : -1; }

}  // namespace game
