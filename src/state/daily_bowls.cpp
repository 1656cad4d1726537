/*
 * Draws the daily prizes from the stage's random source and stores nothing, so whoever shows them
 * must keep the array that was returned.
 */
#include "state/daily_bowls.h"

#include "engine/stage.h"

namespace game {

std::array<Prize, 6> fillDailyBowls() {
    auto& random = eng::stage().random();
    return {{
        {RewardCoins, random.between(20, 150)},
        {RewardCoins, random.between(50, 100)},
        {RewardDiamonds, random.between(2, 4)},
        {RewardDiamonds, random.between(2, 4)},
        {RewardEnergy, random.between(5, 10)},
        {RewardEnergy, random.between(5, 10)},
    }};
}

}  // namespace game
