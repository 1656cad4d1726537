// So many coins, diamonds or energy.
#pragma once
#include "state/globals.h"

namespace game {

struct Prize {
    RewardKind kind;
    int amount;
    constexpr bool operator==(const Prize&) const = default;
};

}  // namespace game
