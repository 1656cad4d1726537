// Pictures that no sheet or file answers, drawn from their names.
#pragma once
#include <optional>
#include <string>

#include "engine/sdl/pixels.h"

namespace eng {

// `density`: pixels for each unit of the game. `looks`: a folder that is asked before the assets. `needed`:
// the rest of the picture may stay empty. Null when there is nothing to see.
Pixels standIn(const std::string& name, Size, float density, const std::string& looks = {},
               std::optional<Rect> needed = {});

}  // namespace eng
