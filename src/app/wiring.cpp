/*
 * Fills the table of functions through which screens open one another, so that a screen needs to
 * know only the table and not the others. Filling it opens nothing yet. It has to be done before
 * the first door is used, which is when the splash screen asks for the title.
 */
#include "app/wiring.h"

#include "flow/level_complete.h"
#include "flow/out_of_booster.h"
#include "flow/recipe_book.h"
#include "flow/second_chance.h"
#include "rewards/booster_help.h"
#include "rewards/booster_store.h"
#include "rewards/shop.h"
#include "screens/hub.h"
#include "screens/pause_popup.h"
#include "screens/speed_up_popup.h"
#include "screens/title_screen.h"
#include "screens/upgrade_screen.h"
#include "services/auto_video.h"
#include "services/cloud_save.h"
#include "services/video_error.h"
#include "trucks/trucks.h"
#include "ui/doors.h"

namespace game {

void openDoors() {
    doors.title = sceneWith<MainScreen>;
    doors.hub = sceneWith<TruckSelectionScreen>;
    doors.kitchen = kitchenScene;
    doors.saveToCloud = saveToCloud;
    doors.freeVideo = openAutoVideo;
    doors.videoError = openVideoError;
    doors.shop = openShop;
    doors.boosterStore = openBoosterStore;
    doors.boosterHelp = openBoosterHelp;
    // Does nothing unless the node is the hub itself. The truck number is read when the door is
    // used, not when it is set.
    doors.backToTruck = [](Node& over) {
        if (auto* hub = dynamic_cast<TruckSelectionScreen*>(&over)) hub->enterTruck(level.RunningTruck);
    };
    doors.pause = openPausePopup;
    doors.speedUp = openSpeedUpPopup;
    doors.upgradeScreen = openUpgradeScreen;
    doors.recipeBook = openRecipeBook;
    doors.outOfBooster = openOutOfBooster;
    doors.secondChance = openSecondChance;
    doors.levelComplete = openLevelComplete;
}

}  // namespace game
