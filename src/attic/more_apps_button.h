// An empty layer that takes the app shell's own button for more games off the screen.
#pragma once
#include "ui/tap_layer.h"

namespace game {

class MoreAppBTNCommon : public TapLayer {
public:
    MoreAppBTNCommon() : TapLayer(false) { leaveTitle(); }
    void Touch_Method(float delay) { ignoreTaps(delay); }
};

}  // namespace game
