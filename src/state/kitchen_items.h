// The player's kitchen: the level of every dish and machine, when its upgrades open, and what they cost.
#pragma once

namespace game {

// -1: locked, 0: never written, 1 to 4: the upgrade level.
void setItemLevel(int truck, int item, int level);
int getItemLevel(int truck, int item);

// Whether a lesson has shown the player how a dish is made.
void setTaught(int truck, int dish, bool taught);
bool isTaught(int truck, int dish);

// Step 0 opens the item, step n the upgrade from level n to n + 1.
void setReceipeUnlockLevel(int truck, int dish, int step0, int step1, int step2, int step3);
void setMachineUnlockLevel(int truck, int machine, int step0, int step1, int step2, int step3);
int getReceipeUnlockLevel(int truck, int dish, int step);
int getMachineUnlockLevel(int truck, int machine, int step);

// The price of reaching a level, 2 to 4. A raw one leaves out the price change that was sent from afar.
void setReceipeUnlockPrice(int truck, int dish, int level, int price);
void setMachineUnlockPrice(int truck, int machine, int level, int price);
int getReceipeUnlockPrice(int truck, int dish, int level, bool raw);
int getMachineUnlockPrice(int truck, int machine, int level, bool raw);

// For code that treats dishes and machines alike.
struct ItemKind {
    int (*opensAt)(int truck, int item, int step);
    void (*setOpensAt)(int truck, int item, int step0, int step1, int step2, int step3);
    int (*price)(int truck, int item, int level, bool raw);
    void (*setPrice)(int truck, int item, int level, int price);
};
inline constexpr ItemKind dishKind{getReceipeUnlockLevel, setReceipeUnlockLevel, getReceipeUnlockPrice,
                                   setReceipeUnlockPrice};
inline constexpr ItemKind machineKind{getMachineUnlockLevel, setMachineUnlockLevel, getMachineUnlockPrice,
                                      setMachineUnlockPrice};

// A truck's ids, first and last included. -1 where there is no such truck, but for the first dish.
int getStartRecipeIndex(int truck);
int getEndRecipeIndex(int truck);
int getStartMachineIndex(int truck);
int getEndMachineIndex(int truck);

}  // namespace game
