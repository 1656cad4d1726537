// The arithmetic of places, boxes and transformations.
#include "engine/geometry.h"

#include <algorithm>
#include <cmath>

namespace eng {

float distance(Vec2 a, Vec2 b) { return std::hypot(a.x - b.x, a.y - b.y); }

// All four edges count as inside, so two boxes that touch share their common edge.
bool Rect::has(Vec2 p) const {
    return w > 0 && h > 0 && p.x >= x && p.x <= x + w && p.y >= y && p.y <= y + h;
}

Rect Rect::grown(float by) const { return {x - by, y - by, w + 2 * by, h + 2 * by}; }

Affine Affine::inverse() const {
    const float area = a * d - b * c;
    // An area so small that its reciprocal overflows counts as flattened too, or infinities would
    // spread into every place computed from it.
    if (area == 0 || !std::isfinite(1 / area)) return {0, 0, 0, 0, 0, 0};
    const Affine turned{d / area, -b / area, -c / area, a / area, 0, 0};
    // Undoing "turn, then shift" means shifting back first, so the shift itself must pass through
    // the turned-back matrix.
    const Vec2 shift = turned({x, y});
    return {turned.a, turned.b, turned.c, turned.d, -shift.x, -shift.y};
}

Rect Affine::box(Size size) const {
    // Once turned or mirrored, any corner may be the outermost.
    const Vec2 corners[] = {(*this)({0, 0}), (*this)({size.w, 0}), (*this)({0, size.h}),
                            (*this)({size.w, size.h})};
    const auto [left, right] = std::ranges::minmax(corners, {}, &Vec2::x);
    const auto [low, high] = std::ranges::minmax(corners, {}, &Vec2::y);
    return {left.x, low.y, right.x - left.x, high.y - low.y};
}

}  // namespace eng
