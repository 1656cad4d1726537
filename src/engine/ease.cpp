// The curves that make movements start and end gently, swing or bounce.
#include <cmath>
#include <numbers>

#include "engine/action.h"

namespace eng {

static float backIn(float t) {
    constexpr float overshoot = 1.70158f;
    return t * t * ((overshoot + 1) * t - overshoot);
}

static float bounceOut(float t) {
    constexpr float steep = 7.5625f, width = 2.75f;
    // Four ever lower hops, each with its middle and its floor.
    constexpr struct {
        float end, middle, floor;
    } hops[] = {{1, 0, 0}, {2, 1.5f, .75f}, {2.5f, 2.25f, .9375f}, {width, 2.625f, .984375f}};
    for (const auto& hop : hops)
        if (t * width < hop.end) {
            const float off = t - hop.middle / width;
            return steep * off * off + hop.floor;
        }
    return 1;
}

static float expoIn(float t) { return t <= 0 ? 0 : std::pow(2.f, 10 * (t - 1)); }

static float power(float t) { return t * t; }

// A curve that starts gently, seen from its other end, ends gently.
template <float in(float)>
static float turned(float t) {
    return 1 - in(1 - t);
}

template <float in(float)>
static float inOut(float t) {
    return t < .5f ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2;
}

static float sineOut(float t) { return std::sin(t * std::numbers::pi_v<float> / 2); }

float curve(Ease ease, float part) {
    constexpr float (*curves[])(float) = {
        backIn,  turned<backIn>, inOut<backIn>,  turned<bounceOut>, bounceOut, inOut<turned<bounceOut>>,
        sineOut, expoIn,         turned<expoIn>, inOut<power>};  // in the order of Ease
    return part <= 0 ? 0 : part >= 1 ? 1 : curves[int(ease)](part);
}

}  // namespace eng
