// What a player is told who asks for a level that isn't there.
#pragma once
#include "ui/engine.h"

namespace game {

// Over the start popup. Its one button leads to a level whose key is still to be earned.
void openFindJobPopup(Node& startPopup);

}  // namespace game
