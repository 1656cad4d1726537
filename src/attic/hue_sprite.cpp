// Turning colours.
#include "attic/hue_sprite.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/canvas.h"

namespace game {

// The turn about the grey axis, on which red, green and blue are equal.
Rgb hueTurned(Rgb colour, float hue) {
    const float r = colour.r, g = colour.g, b = colour.b;
    const float own = std::cos(hue), next = std::sin(hue) * std::numbers::inv_sqrt3_v<float>;
    const float grey = (r + g + b) / 3 * (1 - own);
    const auto byte = [](float value) { return uint8_t(std::lround(std::clamp(value, 0.f, 255.f))); };
    return {byte(own * r + next * (b - g) + grey), byte(own * g + next * (r - b) + grey),
            byte(own * b + next * (g - r) + grey)};
}

void HueSprite::draw(Canvas& canvas, const Affine& world) const {
    if (frame()) canvas.picture(*frame(), world, {hueTurned(colour, hue), opacity, flipX, flipY});
}

}  // namespace game
