// The popup over a lost level that offers to go on.
#pragma once
#include "ui/popup.h"

namespace game {

// Offers what the level was lost for: time, customers, or a rule forgiven. It costs a booster of that kind
// or, when there is none, diamonds. Whoever declines has lost.
class AdviceScreen : public Popup {
public:
    void ShowPopup(int reason);

private:
    void addBoosterOffer(Vec2 by);
    void addVideoOffer(Vec2 by);
    void pay();
    void watchVideo();
    void resumeTruck();
    void CloseAction();
    std::string stock() const;

    struct Offer;
    static const Offer& offerFor(int reason, bool timed);
    const Offer* offer_ = nullptr;
    int reason_ = 0;
    Label* stock_ = nullptr;
};

void openSecondChance(Node& kitchen, int reason);

}  // namespace game
