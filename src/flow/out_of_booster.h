// The popup that sells a booster in the middle of a level.
#pragma once
#include "ui/popup.h"
#include "ui/top_bar.h"

namespace game {

// Opens from the empty button of a booster, over the bar of a kitchen that holds its breath meanwhile. It
// stays open for the next purchase, but the kitchen goes on from the first one on.
class OutOfBooster : public Popup, public TopBarHost {
public:
    bool init() override;
    void ShowPopup(int booster);
    void HidePopup() override;
    void update(float dt) override;
    TopPanel* topBar() const override { return bar_; }

private:
    void buy();
    void resumeLevel();
    int booster_ = 0;
    TopPanel* bar_ = nullptr;
    MSSprite *box_ = nullptr, *diamond_ = nullptr;
    Label* balance_ = nullptr;
};

void openOutOfBooster(Node& panel, int booster);

}  // namespace game
