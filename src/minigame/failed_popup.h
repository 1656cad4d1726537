// A run of the mini game was lost. That changes nothing of the player's progress.
#pragma once
#include "ui/engine.h"

namespace game {

void openMiniGameLoss(Node& over, int served);

}  // namespace game
