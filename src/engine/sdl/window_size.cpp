/*
 * Keeps the window's size between runs as one line of text, and fits what it reads to the present
 * screen.
 */
#include "engine/sdl/window_size.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <string>

namespace eng {

WindowSize WindowSize::remembered(const std::filesystem::path& file, Size screen) {
    constexpr Size frame{16, 48};  // what a desktop draws around a window
    constexpr Size least{320, 200};
    int w = 0, h = 0;
    std::string state;
    std::ifstream(file) >> w >> h >> state;
    WindowSize size{.maximised = state == "maximised"};
    // A missing or broken file leaves a number too small, and the default size stays.
    if (float(w) >= least.w && float(h) >= least.h) size.normal = {float(w), float(h)};
    // Shrinks both sides alike: 1600 by 900 on a 1280 by 720 screen becomes 1195 by 672.
    const float fit =
        std::min({1.f, (screen.w - frame.w) / size.normal.w, (screen.h - frame.h) / size.normal.h});
    size.normal = {std::max(least.w, std::round(size.normal.w * fit)),
                   std::max(least.h, std::round(size.normal.h * fit))};
    return size;
}

void WindowSize::remember(const std::filesystem::path& file) const {
    std::ofstream(file) << normal.w << ' ' << normal.h << (maximised ? " maximised\n" : "\n");
}

}  // namespace eng
