// The daily reward: six bowls show what they hold, close and swirl, and the player picks one. A video buys a
// second pick.
#pragma once
#include "ui/engine.h"

namespace game {

void openDailyReward(Node& over);  // the opener sees to it that it comes once a day

}  // namespace game
