// Where each run of the mini game starts: its goal, the way to the gifts, and what a play costs.
#pragma once
#include "ui/engine.h"

namespace game {

void openMiniGame(Node& over, bool withLesson);

}  // namespace game
