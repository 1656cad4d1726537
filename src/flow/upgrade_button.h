// The way from a level's popups to the upgrades of the kitchen.
#pragma once
#include "ui/ms_sprite.h"

namespace game {

// With a badge while an upgrade is worth it. Null before the truck's fifth level.
MSSprite* addUpgradeButton(Node& panel, Vec2 at);

}  // namespace game
