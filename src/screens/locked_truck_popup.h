// What a tap on a locked truck opens.
#pragma once
#include "ui/engine.h"

namespace game {

// Introduces the truck, tells how many keys it takes, and offers the way to the next one.
void openLockedTruckPopup(Node& hub, int truck);

}  // namespace game
