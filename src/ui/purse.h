// The one way in which screens take and give coins, diamonds and energy.
#pragma once
#include "state/globals.h"
#include "ui/engine.h"

// The store changes at once. The number in the bar follows when the icons have flown between a picture on the
// screen and the bar; where no bar is in sight, only the store changes. An amount of 0 or less does nothing.
namespace game::purse {

int balance(RewardKind);
bool covers(RewardKind, int amount);
[[nodiscard]] bool pay(RewardKind, int amount, const Node& forWhat);  // false: not enough, nothing changes
void earn(RewardKind, int amount, const Node& from);

}  // namespace game::purse
