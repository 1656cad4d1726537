// The list from which levels were chosen before the truck's start popup had its own.
#pragma once
#include <functional>

#include "ui/engine.h"

namespace game {

// All levels of the running truck with their stars and keys. A tap on one opens the level start popup over
// the hub. New keys fly into the hub's counter; the truck's last one closes the list, and the hub is told.
void openLevelList(Node& hub, std::function<void()> allKeysEarned = {});

}  // namespace game
