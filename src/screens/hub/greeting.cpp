#include "screens/hub/greeting.h"

#include "rewards/daily_reward.h"
#include "screens/new_version_popup.h"
#include "screens/rating_popup.h"
#include "shell/platform_shell.h"
#include "state/keys.h"
#include "state/truck_progress.h"

namespace game {

static constexpr int winsBetweenRatingRequests = 15;

// Once in a run.
static bool tellOfNewVersion(Node& hub) {
    if (!shell().isNewVersionAvailabel() || getBool(keys::updateOffered)) return false;
    setBool(keys::updateOffered, true);
    openNewVersionPopup(hub);
    return true;
}

// After the day's first level, but not on the day of the month on which the game was installed.
static bool giveDailyReward(Node& hub) {
    const std::tm today = stage().today();
    const std::string given = key("Reward_Date_%d_%d", today.tm_mday, today.tm_mon);
    if (!hubHandOver.FromCmpltScreen || getBool(given) || getInt(keys::installDay) == today.tm_mday)
        return false;
    setBool(given, true);
    openDailyReward(hub);
    return true;
}

// Only of somebody who has reason to be pleased.
static bool requestRating(Node& hub) {
    const int truck = level.RunningTruck;
    const bool pleased = !getInt(keys::playOn) && getNumberOfStar(truck, getReachLevel(truck) - 1) == 3;
    if (hubHandOver.RateusPopupCounter < winsBetweenRatingRequests || !pleased || wantsNoRatingRequests())
        return false;
    hubHandOver.RateusPopupCounter = 0;
    askForRating(hub);
    return true;
}

bool greetPlayer(Node& hub) { return tellOfNewVersion(hub) || giveDailyReward(hub) || requestRating(hub); }

}  // namespace game
