#include "ui/doors.h"

namespace game {

bool NavigateToPlayareaCommon(int truck) {
    Scene* kitchen = doors.kitchen(truck);
    if (kitchen) stage().replace(kitchen);
    return kitchen;
}

}  // namespace game
