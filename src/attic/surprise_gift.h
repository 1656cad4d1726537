// A large gift box with six small ones in it. The player opens one, and a second for a video.
#pragma once
#include "ui/engine.h"

namespace game {

void openSurpriseGift(Node& over);

}  // namespace game
