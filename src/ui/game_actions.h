// The game's own steps for action sequences, and questions to skeletal figures.
#pragma once
#include <string>

#include "ui/engine.h"

namespace game {

// Sounds for as long as the step lasts: a machine hums while it cooks.
Act SoundAction(std::string file, float seconds, bool loop = true);

// Changes the drawing order within the parent, or over everything else.
Act ZorderLocalAction(int z);
Act ZorderGlobalAction(int z);

}  // namespace game
