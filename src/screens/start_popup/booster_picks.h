// The boosters for the next level, and the way into it.
#pragma once
#include <array>

#include "screens/start_popup/page.h"
#include "state/globals.h"

namespace game {

// Three slots to pick from, and PLAY. Picks are paid and remembered only when the level begins.
class BoosterPicks : public StartPage {
public:
    using StartPage::StartPage;
    bool init() override;

private:
    struct Slot {
        int booster = 0;
        MSSprite *back = nullptr, *stock = nullptr, *tick = nullptr;
        bool picked = false;
    };
    void addSlot(int index);
    void addStock(Slot&);
    void tap(Slot&);
    void play();
    std::array<Slot, 3> slots_{{{NoBurning}, {ZeroCookingTime}, {DoubleTips}}};
};

}  // namespace game
