// A picture with colours to turn.
#pragma once
#include "ui/engine.h"

namespace game {

Rgb hueTurned(Rgb, float hue);  // around the colour wheel, in radians: red, green, blue; greys stay

// Grey art takes on the colour that it is tinted with, turned by the hue.
class HueSprite : public Sprite {
public:
    using Sprite::Sprite;
    float hue = 0;
    void draw(Canvas&, const Affine&) const override;
};

}  // namespace game
