// What the pause button of a kitchen opens.
#pragma once
#include "ui/engine.h"

namespace game {

// Over the top panel, which has paused its kitchen. The player goes on, perhaps with a booster more, or
// leaves for the hub, which costs energy.
void openPausePopup(Node& panel);

}  // namespace game
