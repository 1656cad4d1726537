// Which upgrades are worth a hint: those that the running truck's reached level has opened.
#pragma once

namespace game {

bool isRecommandedAvailableRecipe();
bool isRecommandedAvailableMachine();
bool isRecommandedAvailable();
bool isRecommandedAvailableWithCoin();  // and the player can pay for one
bool isOpenUpgradePopup();              // the cheapest one can be paid
bool isRecommended(int item);           // this one, on the kitchen upgrade screen

}  // namespace game
