/*
 * Carries out the change into a truck's kitchen through the door that the app has filled in.
 */
#include "ui/doors.h"

namespace game {

void NavigateToPlayareaCommon(int truck) {
    // Null means that the truck has no kitchen or that the door was never filled; the present
    // scene then stays.
    if (Scene* kitchen = doors.kitchen(truck)) stage().replace(kitchen);
}

}  // namespace game
