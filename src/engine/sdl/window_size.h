// How large the window is, from one start to the next.
#pragma once
#include <filesystem>

#include "engine/geometry.h"

namespace eng {

struct WindowSize {
    Size normal{1136, 640};  // while it is neither maximised nor on the full screen
    bool maximised = false;
    bool operator==(const WindowSize&) const = default;

    // What was kept in the file, shrunk in its own shape until it has room on this screen.
    static WindowSize remembered(const std::filesystem::path& file, Size screen);
    void remember(const std::filesystem::path& file) const;
};

}  // namespace eng
