// What a lesson says at each of its steps.
#pragma once
#include <string>

#include "play/kitchen_table.h"

namespace game {

// In the player's language. Empty: the oldest kitchens say nothing new of what has no name.
std::string stepText(const KitchenTable&, int step);

}  // namespace game
