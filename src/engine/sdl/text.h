// Letters turned into pictures: wrapped, shrunk to their box, with outline, shadow and glow.
#pragma once
#include <string>

#include "engine/sdl/pixels.h"
#include "engine/sprites.h"

namespace eng {

struct Written {
    Pixels pixels;  // with room around the letters for outline and shadow
    Size size;      // of the letters alone, in the game's units
    Vec2 margin;    // from the picture's lower left corner to theirs, in the game's units
};

// `density`: pixels for each unit of the game.
Written write(const std::string& text, const TextStyle&, float density);
Size measureText(const std::string& text, const TextStyle&);

// One colour emoji as large as its font has it; null when there is no such font.
Pixels emoji(const std::string&);

}  // namespace eng
