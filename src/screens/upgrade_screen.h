// The screen on which coins buy better dishes and machines. No player gets here: its only button stands off
// the screen, and upgrades are bought in the start popup.
#pragma once
#include "ui/engine.h"

namespace game {

// The kitchen of the running truck, over all else. On the first visit in the game's first truck, a lesson
// leads through buying one dish and one machine.
void openUpgradeScreen(Node& over);

}  // namespace game
