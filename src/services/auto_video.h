// The offer to somebody who is short of money: a video that starts by itself, unless he skips it.
#pragma once
#include "state/globals.h"
#include "ui/engine.h"

namespace game {

void openAutoVideo(Node& over, RewardKind);  // coins or diamonds

}  // namespace game
