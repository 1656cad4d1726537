// The shop: a tab each for coins, diamonds and energy, with a pack that costs a video. After any of them, all
// three are closed for two minutes.
#pragma once
#include "state/globals.h"
#include "ui/engine.h"

namespace game {

void openShop(Node& over, RewardKind);            // one that is open there already only changes its tab
bool payShopVideo(RewardKind, const Node& from);  // false: none was watched

}  // namespace game
