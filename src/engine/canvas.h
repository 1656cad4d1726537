// What nodes draw on. The window's form of it lives in sdl/.
#pragma once
#include <span>
#include <string>

#include "engine/sprites.h"

namespace eng {

struct Paint {
    Rgb colour;
    uint8_t opacity = 255;
    bool flipX = false, flipY = false;
};

struct Corner {
    Vec2 at;    // world
    Vec2 part;  // of the picture, 0 to 1 from its lower left corner
};

class Canvas {
public:
    virtual ~Canvas() = default;
    virtual void picture(const Frame&, const Affine& world, const Paint&) = 0;
    virtual void triangles(const Frame*, std::span<const Corner>, const Paint&) = 0;  // three corners each
    virtual void text(const std::string&, const TextStyle&, const Affine& world, uint8_t opacity) = 0;
    // Everything until endClip is cut to a box, or to where a picture's opacity lies above the threshold.
    virtual void beginClip(const Rect& world) = 0;
    virtual void beginClip(const Frame&, const Affine& world, float threshold, bool inverted) = 0;
    virtual void endClip() = 0;
};

}  // namespace eng
