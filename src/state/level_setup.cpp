// Brings table, lessons, likes and goals of a sub-level together.
#include "state/level_setup.h"

#include <algorithm>

#include "state/globals.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_goals.h"
#include "state/level_table.h"
#include "state/truck_config.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"

namespace game {
namespace {

// Classic trucks ask for a share of what the level holds: the more, the further the player has come.
void setGoalShares() {
    const int truck = level.RunningTruck;
    setGoals(.75f + .15f / float(getTruckLevel(truck)) * float(getReachLevel(truck)));
}

}  // namespace

void remindOfDustbin() {
    if (hint.isHintAvailable || level.WhichLevel != 4 || level.RunningTruck != TruckSequence.front()) return;
    if (!getBool(keys::dustbinTaught)) hint.isDustbinHint = true;
}

void setGoals(float share) {
    level.FinalTargerPercentage = share;
    level.LevelGoalCoin = int(share * float(level.LevelCoinTarget));
    level.LevelGoalCustomer = level.LevelGoalLike = int(share * float(level.LevelTotalCustomer));
    level.LevelGoalDish = int(share * float(level.LevelTotalActivity));
}

void prepareLevel() {
    hint.isHintAvailable = hint.isDustbinHint = false;
    clearData();
    Every_Init();
    setupLevel();
}

void clearData() { level.CustActivity = {}; }

void setupLevel() {
    level.isPractise = false;
    level.LikeCustomer.fill(-1);
    setLevelConfig(level.RunningTruck, level.WhichLevel, level.WhichSubLevel);
    if (hint.SelectedHintActivity != -1 && isTaught(level.RunningTruck, hint.SelectedHintActivity)) {
        hint.SelectedHintActivity = -1;
        hint.isHintAvailable = false;
    }
    if (std::ranges::count(getGoal(level.RunningTruck, level.WhichLevel, level.WhichSubLevel), GoalLikes))
        generateLikeCustomer();
    if (!runningTruck().goalStyle()) setGoalShares();
    remindOfDustbin();
}

// More customers than planned may come: a second chance brings some.
void generateLikeCustomer() {
    const size_t count = size_t(std::max(level.LevelTotalCustomer, 0)) + 25;
    std::fill_n(level.LikeCustomer.begin(), std::min(count, level.LikeCustomer.size()), 1);
}

}  // namespace game
