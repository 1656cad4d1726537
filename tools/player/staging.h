// For tests and pictures: a kitchen put into a state that would take many well-timed taps.
#pragma once
#include "play/food_truck_base.h"

namespace game {

void skipLessons(int truck);  // of the level that is set up

// The truck's last level without lessons, and all its items at their highest level, also those that no level
// opens. Comes before the kitchen is made.
void openEverything(int truck);

// False: no open machine makes this dish, or it has no room.
bool startCooking(FoodTruckBase&, int dish);

// At every open place. A machine's places go through its dishes, beginning with the one at `firstDish`.
void startEveryMachine(FoodTruckBase&, size_t firstDish = 0);
void serveEverywhere(FoodTruckBase&, size_t firstDish = 0);

}  // namespace game
