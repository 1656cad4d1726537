// The badge on a booster's picture that tells how many the player owns.
#pragma once
#include "ui/engine.h"

namespace game {

void addBoosterStock(Node& picture, int booster, Vec2 at);  // it follows what is bought meanwhile

}  // namespace game
