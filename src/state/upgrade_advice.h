// Which upgrades are worth a hint: those that the running truck has come far enough for.
#pragma once
#include "state/kitchen_items.h"

namespace game {

using ItemTest = bool(const ItemKind&, int item);
bool isUpgradeOpen(const ItemKind&, int item);
bool anyAdvertisedDish(ItemTest);
bool anyAdvertisedMachine(ItemTest, int exceptFor = 0);

bool isRecommandedAvailableRecipe();
bool isRecommandedAvailableMachine();
bool isRecommandedAvailable();  // either of them
bool isRecommended(int item);   // this one, on the upgrade screen

}  // namespace game
