// The offer of a faster chef.
#pragma once
#include "ui/engine.h"

namespace game {

// Over a paused kitchen, which goes on after either answer.
void openSpeedUpPopup(Node& kitchen);

}  // namespace game
