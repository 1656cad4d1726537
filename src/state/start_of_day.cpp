// Finds out whether it is another day than last time.
#include "state/start_of_day.h"

#include "state/daily_challenges.h"
#include "state/globals.h"
#include "state/keys.h"

namespace game {

void LoadFromInit() {
    if (frame.isLoadAppToMain) return;
    frame.isLoadAppToMain = true;
    setBool(keys::panelSoundsLoaded, false);
    setBool("isSignIn", false);

    if (int today = eng::stage().today().tm_mday; getInt("CurrentDay") != today) {
        setInt("CurrentDay", today);
        for (int item = 1; item <= 30; ++item) setBool(key("Item%d", item), false);
        setBool(keys::freeSpin, true);
        getDailyChallenge();  // before the first level of the day, which counts for the new ones
    }
}

}  // namespace game
