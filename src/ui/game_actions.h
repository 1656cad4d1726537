// The game's own steps for action sequences.
#pragma once
#include <string>

#include "ui/engine.h"

namespace game {

// Sounds for as long as the step lasts: a machine hums while it cooks.
Act SoundAction(std::string file, float seconds, bool loop = true);

// Changes the drawing order among its neighbours.
Act ZorderLocalAction(int z);

// How long to show each of so many frames, for them to last so long together.
constexpr float getAdjustedFrameDuration(int frames, float seconds) { return seconds / float(frames); }

}  // namespace game
