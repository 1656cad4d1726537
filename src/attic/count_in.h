// Three, two, one, go.
#pragma once
#include "ui/tap_layer.h"

namespace game {

// Covers a kitchen, counts it in, and opens it. Without it, kitchens open by themselves.
class Screen321Go : public TapLayer {
public:
    bool init() override;

private:
    void startLevel();
};

}  // namespace game
