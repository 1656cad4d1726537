// The question before the game is switched to its easy mode, which no rule of play looks at.
#pragma once
#include "ui/engine.h"

namespace game {

void openEasyModeQuestion(Node& over);

}  // namespace game
