// What the hub gives away.
#pragma once
#include "ui/ms_sprite.h"
#include "ui/tap_layer.h"

namespace game {

// Three buttons in the upper left corner: the happiness goals, the wheel, and a gift for watching a video.
// What they open stands over the hub.
class SideButtons : public TapLayer {
public:
    explicit SideButtons(TapLayer& hub) : TapLayer(false) { host = &hub; }
    bool init() override;
    void update(float) override;

private:
    void addHappiness();
    void addWheel();
    void addGift();
    MSSprite* addButton(const char* picture, Vec2 at, Deed);
};

}  // namespace game
