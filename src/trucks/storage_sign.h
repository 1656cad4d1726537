// The sign at the storage place of the oldest kitchens.
#pragma once
#include "play/kitchen_table.h"

namespace game {

Scene* sceneWithStorageSign(const KitchenTable&, Vec2 at);  // `at` in the piece of scenery called "storage"

}  // namespace game
