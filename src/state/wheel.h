// The rules of the spin wheel: one spin a day is free, and a video buys another.
#pragma once
#include <array>
#include <optional>

#include "state/prize.h"

namespace game {

// Clockwise from the top. Each is as likely as the others.
inline constexpr std::array<Prize, 8> wheelSegments{{
    {RewardCoins, 100},
    {RewardDiamonds, 5},
    {RewardEnergy, 10},
    {RewardCoins, 300},
    {RewardDiamonds, 10},
    {RewardEnergy, 20},
    {RewardCoins, 500},
    {RewardDiamonds, 20},
}};

bool hasSpin();
void grantSpin();  // spins don't pile up

// Spends the spin, and answers with the segment that wins. Its prize is owed from now on, even if the game
// ends while the wheel turns.
int spinWheel();
std::optional<Prize> takeWheelPrize();  // the one that is owed, once

}  // namespace game
