// The invitation to the players' chat group.
#pragma once
#include "ui/engine.h"

namespace game {

void openSupportPopup(Node& over);

}  // namespace game
