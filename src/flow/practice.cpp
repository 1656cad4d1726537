/*
 * Fills the global hint and level for a practice run, then opens the kitchen, which has to come
 * last.
 */
#include "flow/practice.h"

#include "shell/platform_shell.h"
#include "state/globals.h"
#include "state/truck_lookups.h"
#include "ui/doors.h"

namespace game {

void startPractice(int dish) {
    hint = {.isHintAvailable = true, .SelectedHintActivity = dish};
    level.isPractise = true;
    level.LevelTotalSeconds = 180;
    level.LevelTotalCustomer = 50;
    // A dish worth 5 coins sets a target of 300.
    level.LevelCoinTarget = 60 * getActivityCoin(level.RunningTruck, dish, false);
    level.CustActivity.fill({dish});
    level.LikeCustomer.fill(-1);
    shell().Hide_Banner();
    NavigateToPlayareaCommon(level.RunningTruck);
}

}  // namespace game
