// Pictures of the game without any display, for tests and tools.
#pragma once
#include <string>

#include "engine/geometry.h"

namespace eng {

// Draws the present frame of stage() into a PNG file. Without a size it has a pixel for each unit of the
// design.
bool savePicture(const std::string& pngFile, Size pixels = {});

}  // namespace eng
