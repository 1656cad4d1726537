// Volumes, the account, and the ways to the game's pages outside.
#pragma once
#include "ui/engine.h"

namespace game {

void openSettingsPopup(Node& over);

}  // namespace game
