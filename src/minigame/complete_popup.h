// A run of the mini game was won: how far the player has come, and the gift if one is due.
#pragma once
#include "ui/engine.h"

namespace game {

void openMiniGameWin(Node& over);  // books the win, then shows it

}  // namespace game
