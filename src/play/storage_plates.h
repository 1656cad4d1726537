// The rule of the storage plates.
#pragma once
#include "play/chef_hand.h"
#include "state/truck_table.h"

namespace game {

// The dish that the chef lays down when he comes to a plate on which `waiting` lies, or nothing (0). He
// rather takes what waits; only with both hands full of dishes he gives another one for it. 0: he lays
// nothing down.
int dishToLayDown(const ChefHand&, int waiting, const Truck&, bool alsoParts = false);

}  // namespace game
