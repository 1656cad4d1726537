// The popup between the hub and a kitchen: the running truck's levels, boosters and upgrades.
#pragma once
#include "ui/engine.h"

namespace game {

inline constexpr int startPopupTag = 7897875;

// Over the hub, in place of one that stands there already. The truck must be open and have its pack:
// level.RunningTruck says which.
void openStartPopup(Node& hub);

}  // namespace game
