// The menu at the right edge of the hub.
#pragma once
#include "ui/ms_sprite.h"
#include "ui/tap_layer.h"

namespace game {

// Leaderboard, daily tasks, language, settings and boosters, one above the other. An arrow slides them out of
// the screen and back. What they open stands over the hub.
class SidePanel : public TapLayer {
public:
    explicit SidePanel(TapLayer& hub) : TapLayer(false) { host = &hub; }
    bool init() override;

private:
    void slide();
    MSSprite *menu_ = nullptr, *tab_ = nullptr, *arrow_ = nullptr;
    bool isOpen_ = true;
};

// With the level that the player has reached in the running truck. He signs in first.
void showLeaderboard();

}  // namespace game
