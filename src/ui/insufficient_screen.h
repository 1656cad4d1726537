// The popup that tells what the player can't afford.
#pragma once
#include "state/globals.h"
#include "ui/popup.h"

namespace game {

// Offers the way into the shop: openOver<InsufficientScreen>(*this, RewardDiamonds).
class InsufficientScreen : public Popup {
public:
    bool init() override;
    void ShowPopup(RewardKind);

private:
    void visitShop();
    RewardKind kind_ = RewardCoins;
    MSSprite* picture_ = nullptr;
    Label *title_ = nullptr, *message_ = nullptr;
};

}  // namespace game
