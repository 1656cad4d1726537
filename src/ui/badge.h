// The "!" on a button behind which something waits.
#pragma once
#include <functional>

#include "ui/engine.h"

namespace game {

// What a badge does when it has no reason to be seen.
enum class Badge { Leaves, Hides };

// It beats on the button, and asks every second whether something still waits.
void addBadge(Node& button, Vec2 at, std::function<bool()> waits, Badge = Badge::Leaves);

}  // namespace game
