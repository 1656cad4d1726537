// Three small things to do for one's own good, new every day.
#pragma once
#include "ui/engine.h"

namespace game {

// A clock counts while the player does one; who waits until its end earns coins.
void openHappinessPopup(Node& hub);

}  // namespace game
