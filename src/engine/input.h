// Touches and keys, as nodes hear them.
#pragma once
#include <functional>

#include "engine/geometry.h"

namespace eng {

struct Touch {
    Vec2 at, start;  // in world space
};

// One touch at a time. The frontmost listener hears of it first; `began` says whether it claims the touch,
// and only claimers hear how it goes on. A claimed touch that is also swallowed reaches nobody behind. A
// hidden node listens too. Both switches may change while a touch is under way.
struct TouchListener {
    std::function<bool(const Touch&)> began{};
    std::function<void(const Touch&)> moved{}, ended{}, cancelled{};
    bool swallow = false, enabled = true;
    // The mouse wheel, in notches away from the player; true: it was meant for this node. It doesn't reach
    // behind a layer that swallows touches.
    std::function<bool(Vec2 at, float notches)> wheeled{};
};

enum class Key { Back, Other };

struct KeyListener {
    std::function<void(Key)> released{};
    bool enabled = true;
};

}  // namespace eng
