// What lies in the six bowls of the daily reward.
#pragma once
#include <array>

#include "state/prize.h"

namespace game {

std::array<Prize, 6> fillDailyBowls();  // two of each kind, with new amounts each time

}  // namespace game
