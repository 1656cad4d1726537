// How each truck is introduced to somebody who can't enter it yet.
#pragma once
#include "ui/engine.h"

namespace game {

struct TruckStory {
    const char* name;  // English, like the text
    Vec2 nameAt;       // on the truck's picture
    const char* text;
};
const TruckStory& storyOf(int truck);  // 1 to 43

}  // namespace game
