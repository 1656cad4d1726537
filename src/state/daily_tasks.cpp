/*
 * Joins a fixed table of challenges with the stored counters and claim marks into the three tasks
 * of today. The list is built anew at each request, so a claim or a swap just writes settings and
 * the next request shows it. A challenge's place in the table is both its id and the offset of its
 * counter, so the table and the counter enum must keep the same order.
 */
#include "state/daily_tasks.h"

#include <algorithm>

#include "state/balances.h"
#include "state/daily_challenges.h"
#include "state/settings.h"

namespace game {
namespace {

// In the order of their counters.
// clang-format off
constexpr Challenge challenges[] = {
    {"Classic Challenge",    "Watch 10 Ads In A Day",                       "NEW_ICON_DC_ClassicChallenge.png",       10},
    {"Serving Challenge",    "Serve 100 Customers In A Day",                "NEW_ICON_DC_ServingChallege.png",       100},
    {"Power Up Challenge",   "Use 20 Power-Ups In One Day",                 "NEW_ICON_CD_PowerupChallenge.png",       20},
    {"Completion Challenge", "Complete 30 Levels In A Day",                 "NEW_ICON_DC_CompletitionChallege.png",   30},
    {"Iconic Challenge",     "Earn 5000 Coins In A Day",                    "NEW_ICON_DC_Coin.png",                 5000},
    {"Master Challenge",     "Play 10 Levels Without Losing Any Customers", "NEW_ICON_DC_MasterChallenge.png",        10},
    {"Tips Challenge",       "Get 200 Tips In A Day",                       "NEW_ICON_DC_TipsChallenge.png",         200},
    {"Super Challenge",      "Play 20 Levels Without Losing Any Customer",  "NEW_ICON_DC_SuperChallenge.png",         20},
};
// clang-format on
constexpr int kinds = std::size(challenges);

int counterOf(int challenge) { return VideosWatched + challenge; }

void storeTargets() {
    // The targets are copied into settings once per player. The tasks here are judged by the
    // table, so a later change there reaches them but not the stored copies.
    constexpr auto stored = "isDailyObjExist";
    if (getBool(stored)) return;
    for (int id = 0; id < kinds; ++id) setDailyChallengeMaxValue(counterOf(id), challenges[id].target);
    setBool(stored, true);
}

constexpr auto refreshWasSold = "isDailyChallangeCollectFromDiamond";

}  // namespace

std::array<DailyTask, 3> dailyTasks() {
    storeTargets();
    // Comes before the counters are read: on a new day this call clears them and the claims.
    const auto active = getDailyChallenge();
    const auto task = [&active](int slot) {
        const int id = active[size_t(slot)];
        return DailyTask{&challenges[id], getDailyChallengeValue(counterOf(id)),
                         getDailyChallengeClaim(slot)};
    };
    return {task(0), task(1), task(2)};
}

bool isAnyDailyChallengeDone() { return std::ranges::any_of(dailyTasks(), &DailyTask::claimable); }

int claimedDailyTasks() { return int(std::ranges::count_if(dailyTasks(), &DailyTask::claimed)); }

int secondsUntilNewTasks() {
    const std::tm now = eng::stage().today();
    // At 23:59:30 this gives 30, at midnight sharp 86400.
    return 24 * 3600 - (now.tm_hour * 3600 + now.tm_min * 60 + now.tm_sec);
}

bool claimDailyTask(int slot) {
    if (!dailyTasks()[size_t(slot)].claimable()) return false;
    setDailyChallengeClaim(slot, true);
    return true;
}

BoosterId drawBigGift() {
    constexpr BoosterId gifts[]{AutoServe, DoubleTips,     MoreCustomers,
                                NoBurning, PatienceRefuel, PatienceBomb};
    return eng::stage().random().oneOf(gifts);
}

void RefreshDailyChallange(int slot) {
    // Asked first, so that on a new day yesterday's claim is cleared before the check below.
    const auto active = getDailyChallenge();
    if (getDailyChallengeClaim(slot)) return;
    std::vector<int> others;
    // With three different ids active, five of the eight remain to draw from.
    for (int id = 0; id < kinds; ++id)
        if (!std::ranges::count(active, id)) others.push_back(id);
    startDailyChallenge(slot, eng::stage().random().oneOf(others));
}

// Just tells whether the offer stands. Neither this nor the note below takes the diamonds.
bool isRefreshSoldForDiamonds() { return !getBool(refreshWasSold) && getDiamond() >= refreshDiamonds; }
void noteRefreshSoldForDiamonds() { setBool(refreshWasSold, true); }

}  // namespace game
