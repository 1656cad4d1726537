// What the upgrade screen had before its present confirmation.
#pragma once
#include "ui/engine.h"

namespace game {

// Coins now, an arrow, coins then. It can be shown and hidden, and takes no taps.
class OldConfirmPanel : public Layer {
public:
    bool init() override;
    void ShowConfirmPopup(int dish);
    void HideConfirmPopup() { visible = false; }

private:
    Label *name_ = nullptr, *now_ = nullptr, *next_ = nullptr;
};

// Of the running truck's cards: whether one can still be upgraded,
bool isFoodItemAvail();
bool isMachineItemAvail();
// and whether the coins are too few for all of those.
bool isPopupCheckForFood();
bool isPopupCheckForAppliances();

}  // namespace game
