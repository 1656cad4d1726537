// The reward for all three tasks of a day: a large box that shakes, bursts open and shows a booster.
#pragma once
#include "ui/engine.h"

namespace game {

void OpenBigGift(Node& over);  // only its Collect button pays, and closes it

}  // namespace game
