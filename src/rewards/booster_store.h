// The list of all boosters, with how many the player owns and what three more cost.
#pragma once
#include "ui/engine.h"

namespace game {

void openBoosterStore(Node& over);

}  // namespace game
