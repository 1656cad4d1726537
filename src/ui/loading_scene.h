// The picture between two screens.
#pragma once
#include "ui/engine.h"

namespace game {

// Covers a screen while the next one is made ready, with a tip to read. It goes with the screen under it. The
// first one of the process also finishes the start of the day.
class LoadingScene : public Layer {
public:
    bool init() override;
};

// Covers the hub with it for so long, and then opens the kitchen of the running truck.
void loadKitchen(Node& hub, float seconds);

}  // namespace game
