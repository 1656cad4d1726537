// Pictures that no sheet or file answers, drawn from their names. assets/looks.tsv says which word looks like
// what, and assets/shapes/ holds what no emoji shows.
#pragma once
#include <string>

#include "engine/sdl/pixels.h"

namespace eng {

// What a name says about its picture.
struct Look {
    std::string sign;  // an emoji, or the name of a shape
    Rgb colour;
    bool coloured = false;  // an emoji takes on the colour; a shape always does
    std::string icon;       // an emoji on a button or panel
    std::string caption;    // for those whose looks alone say little
    bool raw = false, burnt = false, served = false;
    int piece = -1;  // of a dish that lies in the pan in several pieces
};
Look lookOf(const std::string& name);

// `density`: pixels for each unit of the game. Null when there is nothing to see.
Pixels standIn(const std::string& name, Size, float density);

}  // namespace eng
