// The 43 kitchens. Each truck's folder holds its table; everybody else finds the kitchens here.
#pragma once
#include "ui/engine.h"

namespace game {

bool hasKitchen(int truck);
Scene* kitchenScene(int truck);  // for the level that is set up; null where a truck has no kitchen yet

}  // namespace game
