// The news that the store has a newer version.
#pragma once
#include "ui/engine.h"

namespace game {

// Where the app shell insists on the update, the popup can't be closed.
void openNewVersionPopup(Node& over);

}  // namespace game
