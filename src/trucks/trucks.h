// The 43 kitchens. Each truck's folder makes its own scene; everybody else finds them here.
#pragma once
#include "ui/engine.h"

namespace game {

bool hasKitchen(int truck);
Scene* kitchenScene(int truck);  // for the level that is set up; null where a truck has no kitchen yet

// One line a truck, and one in the list in trucks.cpp
Scene* pizzaScene();
Scene* kiteFestivalScene();
Scene* thaiScene();
Scene* argentinaScene();
Scene* breakfastScene();

}  // namespace game
