// The 2D layer's names, at home in the game.
#pragma once
#include "engine/engine.h"

namespace game {
using namespace eng;
}
