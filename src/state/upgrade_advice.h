// Which upgrades are worth a hint: those that the running truck has come far enough for.
#pragma once

namespace game {

bool isRecommandedAvailableRecipe();
bool isRecommandedAvailableMachine();
bool isRecommandedAvailable();          // either of them
bool isRecommandedAvailableWithCoin();  // and the player can pay for it
bool isOpenUpgradePopup();              // so worth it that the upgrade screen opens by itself
bool isRecommended(int item);           // this one, on the upgrade screen

}  // namespace game
