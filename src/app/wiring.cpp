#include "app/wiring.h"

#include "screens/hub.h"
#include "screens/pause_popup.h"
#include "screens/speed_up_popup.h"
#include "screens/title_screen.h"
#include "trucks/trucks.h"
#include "ui/doors.h"

namespace game {

void openDoors() {
    doors.title = sceneWith<MainScreen>;
    doors.hub = sceneWith<TruckSelectionScreen>;
    doors.kitchen = kitchenScene;
    doors.pause = openPausePopup;
    doors.speedUp = openSpeedUpPopup;
}

}  // namespace game
