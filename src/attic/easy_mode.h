// The question before the game is switched to its easy mode, which no rule of play looks at.
#pragma once
#include "ui/engine.h"

namespace game {

// The answer outlasts the run only over a screen with a ModeSwitch.
void openEasyModeQuestion(Node& over);

}  // namespace game
