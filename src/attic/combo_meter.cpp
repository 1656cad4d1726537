/*
 * Draws a gauge between two pictures with a number on top, and counts a combo down to zero.
 */
#include "attic/combo_meter.h"

#include "ui/effects.h"
#include "ui/text.h"

namespace game {

bool ComboMeter::init() {
    createMSSprite(*this, "PATopComboBack.png", {});
    add(comboFill = create<Gauge>("PATopComboFill.png"));
    createMSSprite(*this, "PATopComboTop.png", {});
    comboLabel = addPlainLabel(*this, "", {}, {.size = 50, .colour = {0, 0, 0}, .bold = true});
    return true;
}

void ComboMeter::ComboTimerTick() {
    // With one tick left this ends the combo, and the label below still gets its 0.
    if (--comboTicks <= 0) {
        comboTicks = comboCount = 0;
        comboFill->setPercent(0);
        cancel(timer);
    }
    comboLabel->set(std::to_string(comboTicks));
}

}  // namespace game
