// Drawings turned into pixels.
#pragma once
#include <string>

#include "engine/sdl/pixels.h"

namespace eng {

// No larger than `size`, whatever the drawing says of itself. What lies outside `needed` may stay empty. Null
// when it can't be read.
Pixels drawSvg(const std::string& text, SDL_Point size, SDL_Rect needed);

}  // namespace eng
