/*
 * Puts a truck back to its beginning, and asks the player before it does. His yes runs
 * startAgain(), which lays a loading scene over the popup, calls ResetTruck() for the running
 * truck and later changes to the hub. ResetTruck() clears the stored values before it saves, so
 * that the cloud receives the cleared state.
 */
#include "attic/truck_reset.h"

#include "attic/achievement_progress.h"
#include "shell/platform_shell.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_config.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "ui/doors.h"
#include "ui/loading_scene.h"

namespace game {

void forgetLevels(int truck) {
    setInt(keys::reachedLevel(truck), 1);
    // Levels count from 1, and the last one is included.
    for (int level = 1; level <= getTruckLevel(truck); ++level) setInt(keys::stars(truck, level), 0);
}

void ResetTruck(int number) {
    forgetLevels(number);
    setTruckConfig(number);
    for (int step : {0, 1, 2}) setBool(keys::storageAnnounced(number, step), false);
    for (const Dish& dish : truck(number)->dishes) setTaught(number, dish.id, false);
    resetAllAchievement(number);

    // Before the truck counts as not yet read from the cloud: else the old progress would come back from
    // there.
    doors.saveToCloud(number);
    // Trucks count from 1 and these marks from 0: truck 3 has index 2.
    online.getDataForTruckOnce.at(size_t(number - 1)) = false;
}

bool ResetScreen::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 359});
    addHeading("Reset The Truck", {.at = {568, 487}, .size = 60});
    TextStyle text{.font = Latinotype, .size = 50, .colour = {198, 125, 68}, .box = {380, 60}, .bold = true};
    addLabel(*box, "Do You Really Want To Reset?", {234, 166}, text);
    text.size = 30;
    text.box = {350, 70};
    addLabel(*box, "Your All Progress In This Truck Will Be Lost.", {224, 109}, text);

    auto* no = button("ExitPopupNo.png", {648, 240}, {}, [this] { HidePopup(); });
    auto* yes = button("YesSmallButton.png", {441, 242}, {.after = .5f}, [this] { startAgain(); });
    addLabel(*no, "Nope!", {122, 46}, caption(80, {no->size().w - 30, 60}, {37, 97, 5}));
    addLabel(*yes, "Sure!", {72, 45}, caption(80, {yes->size().w - 30, 60}, {37, 97, 5}));
    popsIn(*yes);
    popsIn(*no);
    closesBeside(*box);
    return true;
}

void ResetScreen::startAgain() {
    add(create<LoadingScene>(), 10000);
    ResetTruck(level.RunningTruck);
    // The reset is already done here, and the 1.4 s only keep the loading scene up. Without a hub
    // the scene isn't replaced.
    later(1.4f, [] {
        if (Scene* hub = doors.hub()) stage().replace(hub);
    });
}

}  // namespace game
