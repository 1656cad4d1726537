/*
 * Pays for watched videos through a stored flag that bears the placement's name. Nothing here sets
 * the flag; take() reads and clears it, so that one video pays once.
 */
#include "ui/reward_flags.h"

#include "state/settings.h"
#include "state/shell_answers.h"
#include "ui/doors.h"

namespace game::rewardFlags {

bool ask(const std::string& placement) {
    if (showVideoAd(placement)) return true;
    doors.videoError();
    return false;
}

bool watched(const std::string& placement) { return getBool(placement); }

bool take(const std::string& placement) {
    if (!watched(placement)) return false;
    setBool(placement, false);
    return true;
}

void ask(Node& screen, const std::string& placement, std::function<void()> pay) {
    if (take(placement)) {
        // Ends a check that an earlier request may have left running.
        screen.cancel(placement);
        return pay();
    }
    if (!ask(placement)) return;
    // The check belongs to the screen's own schedule, which is why it may hold a reference to it.
    screen.every(placement, 0, [&screen, placement, pay = std::move(pay)] {
        if (!take(placement)) return;
        const auto payOnce = pay;  // a copy: the schedule ends here
        screen.cancel(placement);
        payOnce();
    });
}

}  // namespace game::rewardFlags
