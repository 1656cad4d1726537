// The "!" on a button behind which something waits.
#pragma once
#include <functional>

#include "ui/engine.h"

namespace game {

// It beats on the button, and looks every second whether it still has a reason to be seen.
void addBadge(Node& button, Vec2 at, std::function<bool()> waits);

}  // namespace game
