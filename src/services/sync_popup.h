// The player's own wish to bring the cloud and this device to the same state.
#pragma once
#include "ui/engine.h"

namespace game {

// Reads all documents, writes them back, tells for a second how it went, and goes. It takes all touches.
void openSyncPopup(Node& over);

}  // namespace game
