// The box out of which gifts rise: in the daily tasks, and in the mini game.
#pragma once
#include <array>

#include "ui/engine.h"

namespace game {

Act shake(int count);  // a gift that wants to be opened

// Its back, front and lid; what has z 2 rises between the first two. It shakes, and its lid flies off, each
// after so many seconds.
std::array<Node*, 3> addGiftBox(Node& parent, float shakesAfter, float opensAfter);
void addGiftSparkles(Node& parent, float riseSeconds);

}  // namespace game
