// Drawings turned into pixels.
#pragma once
#include <optional>
#include <pugixml.hpp>
#include <string>

#include "engine/sdl/pixels.h"

namespace eng {

// No larger than `size`, whatever the drawing says of itself. What lies outside `needed` may stay empty. Null
// when it can't be read.
Pixels drawSvg(const std::string& text, SDL_Point size, SDL_Rect needed);

// What a drawing shows, in its own units from the top, if it stretches that over the whole picture.
std::optional<Rect> viewOf(pugi::xml_node svg);

}  // namespace eng
