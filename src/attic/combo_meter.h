// The top panel's meter for dishes served in quick succession. No level counts them.
#pragma once

#include "ui/engine.h"

namespace game {

class ComboMeter : public Node {
public:
    bool init() override;

    static constexpr auto timer = "combo";  // the schedule that would call the tick
    void ComboTimerTick();                  // the last one ends the combo

    int comboTicks = 0, comboCount = 0;
    Gauge* comboFill = nullptr;
    Label* comboLabel = nullptr;
};

}  // namespace game
