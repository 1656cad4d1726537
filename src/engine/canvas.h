// What nodes draw on. The window's form of it lives in sdl/.
#pragma once
#include <functional>
#include <map>
#include <span>
#include <string>
#include <vector>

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
using Shape = std::vector<Corner>;
// Cuts an outline along a line: keeps what lies where `side` isn't below 0.
Shape beyond(const Shape& outline, const std::function<float(const Corner&)>& side);

class Canvas {
public:
    virtual ~Canvas() = default;
    virtual void picture(const Frame&, const Affine& world, const Paint&) = 0;
    virtual void triangles(const Frame*, std::span<const Corner>, const Paint&) = 0;  // three corners each
    // The text's own point `hold`, from 0 to 1, lies where `world` begins.
    virtual void text(const std::string&, const TextStyle&, const Affine& world, Vec2 hold, const Paint&) = 0;
    // Everything until endClip is cut to a box, or to where a picture's opacity lies above the threshold.
    virtual void beginClip(const Rect& world) = 0;
    virtual void beginClip(const Frame&, const Affine& world, float threshold) = 0;
    virtual void endClip() = 0;
    void box(const Rect& world, const Paint&);  // in one colour

    // Nodes whose global z lies above the plane that is being drawn wait for their own.
    struct Waiting {
        const Node* node;
        Affine parent;
    };
    int plane = 0;
    std::multimap<int, Waiting> later;
};

}  // namespace eng
