// A random gift for a video. The same one is offered until it is collected.
#pragma once
#include "state/globals.h"
#include "ui/engine.h"

namespace game {

void openGiftPopup(Node& over, RewardKind);

}  // namespace game
