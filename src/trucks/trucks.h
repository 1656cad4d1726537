// All kitchens. Each truck's folder holds its table; everybody else finds the kitchens here.
#pragma once
#include "ui/engine.h"

namespace game {

Scene* kitchenScene(int truck);  // for the level that is set up; null: there is none

}  // namespace game
