// What the hub's gift video pays: two or three diamonds, and as many again for another video.
#pragma once
#include "ui/engine.h"

namespace game {

void openDirectReward(Node& over);       // after the video; it draws the amount itself
void payDirectReward(const Node& from);  // what was earned, and not yet claimed

}  // namespace game
