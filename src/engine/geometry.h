// Points, sizes, boxes and colours. The y axis points up, and the origin is the lower left corner.
#pragma once
#include <cstdint>

namespace eng {

struct Vec2 {
    float x = 0, y = 0;
    constexpr Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
    constexpr Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
    constexpr Vec2 operator*(float k) const { return {x * k, y * k}; }
    constexpr bool operator==(const Vec2&) const = default;
};
float distance(Vec2 a, Vec2 b);

struct Size {
    float w = 0, h = 0;
    constexpr bool operator==(const Size&) const = default;
    constexpr Vec2 middle() const { return {w / 2, h / 2}; }
};

struct Rect {
    float x = 0, y = 0, w = 0, h = 0;
    bool has(Vec2) const;        // an empty box has nothing
    Rect grown(float by) const;  // by this much on every side
    constexpr Vec2 centre() const { return {x + w / 2, y + h / 2}; }
    constexpr bool operator==(const Rect&) const = default;
};

struct Rgb {
    uint8_t r = 255, g = 255, b = 255;
    constexpr bool operator==(const Rgb&) const = default;
};

// A flat transformation: scale, turn, mirror and shift in one.
struct Affine {
    float a = 1, b = 0, c = 0, d = 1, x = 0, y = 0;  // x' = a x + c y + x,  y' = b x + d y + y
    constexpr Vec2 operator()(Vec2 p) const { return {a * p.x + c * p.y + x, b * p.x + d * p.y + y}; }
    constexpr Affine operator*(const Affine& inner) const {  // first inner, then this
        const Vec2 shift = (*this)({inner.x, inner.y});
        return {a * inner.a + c * inner.b,
                b * inner.a + d * inner.b,
                a * inner.c + c * inner.d,
                b * inner.c + d * inner.d,
                shift.x,
                shift.y};
    }
    Affine inverse() const;  // of a flattened one: everything falls on the origin
    Rect box(Size) const;    // the upright box around a picture of this size
};

}  // namespace eng
