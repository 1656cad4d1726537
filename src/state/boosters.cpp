// Boosters are settings by number; using one counts for the day's challenge.
#include "state/boosters.h"

#include <algorithm>

#include "state/account.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/truck_progress.h"

namespace game {

// clang-format off
const std::array<BoosterKind, 10> boosterKinds{{
    {AutoServe,       "Auto Serve",        "NEW2_BP_AutoServe.png",        "NEW_PABoostAS.png", "Serve all customer's full order.",     100, 100, 30},
    {NoBurning,       "No Burning",        "NEW2_BP_NoBurning.png",        "NEW_PABoostNB.png", "No Food Will Be Burn.",                 40, 100, 30},
    {PatienceRefuel,  "Patience Refueled", "NEW2_BP_PatienceRefueled.png", "NEW_PABoostPR.png", "Customer Patience Will Be Refueled.",   40, 100, 10},
    {PatienceBomb,    "Patience Bomb",     "NEW2_BP_PatienceBomb.png",     "NEW_PABoostPB.png", "Customer Will Not Lose The Patience.",  40, 100, 15},
    {DoubleTips,      "Double Tips",       "NEW2_BP_DoubleTips.png",       "NEW_PABoostDT.png", "Get Double Tips From Customer.",        40, 100, 25},
    {MoreCustomers,   "More Customers",    "NEW2_MoreCustomerIcon2.png",   "NEW_PABoostMC.png", "Get Extra 2 Customer.",                 40, 100, 20},
    {ZeroCookingTime, "Zero Cooking Time", "NEW2_BP_InstaCook.png",        "NEW_PABoostZC.png", "Get Prepared Food In no time.",         40, 100, 20},
    {ExtraTime,       "Extra Time",        "BP_ExtraTime.png",             "",                  "Get Extra Time To Serve.",              40, 150,  0},
    {ExtraCustomer,   "Extra Customer",    "BP_ExtraCustomer.png",         "",                  "Get Extra Customer To Serve.",          40, 150,  0},
    {ExtraChance,     "Extra Chance",      "BP_ExtraChance.png",           "",                  "Get Extra Chance To Serve.",            40, 150,  0},
}};
// clang-format on

const BoosterKind& boosterKind(int id) { return *std::ranges::find(boosterKinds, id, &BoosterKind::id); }

namespace {

// One stored flag for each booster number, apart from how many are owned.
std::string selectedKey(int id) { return key("BoosterSelectedFromStartup_%d", id); }

}  // namespace

int getBooster(int id) { return getCount(keys::boosters(id)); }

// Also takes a negative count, which is how decBooster removes some. It tells neither the
// challenge nor the listener.
void addBooster(int id, int count) { addInt(keys::boosters(id), count); }

// With none in stock nothing happens at all, so an attempt doesn't count for the challenge.
// Otherwise a call reports one use, whatever the count. The listener comes last, when the new
// stock is already stored.
void decBooster(int id, int count) {
    if (getBooster(id) < 1) return;
    setDailyChallengeValue(BoostersUsed, 1);
    addBooster(id, -count);
    if (afterSpending) afterSpending();
}

void setBoosterSelectedFromStartUp(int id, bool selected) { setBool(selectedKey(id), selected); }
bool getBoosterSelectedFromStartUp(int id) { return getBool(selectedKey(id)); }
void resetAllBoosterSelectedFromStartUp() {
    for (const BoosterKind& kind : boosterKinds) setBoosterSelectedFromStartUp(kind.id, false);
}
// Takes one from the stock and marks the booster as chosen. The mark is set even if decBooster
// found nothing to take, so check the stock before calling.
void payForLevel(int id) {
    decBooster(id, 1);
    setBoosterSelectedFromStartUp(id, true);
}
// Marks the shelf boosters that are in stock and clears the mark of those that aren't. Unlike
// payForLevel, it takes nothing from the stock.
void stockShelf() {
    for (int id : shelfBoosters) setBoosterSelectedFromStartUp(id, getBooster(id) > 0);
}

// Two numbers outside the table stand for coins and diamonds and are handled first. Any other
// unknown number gives an empty name, whereas boosterKind looks up without such a check and needs
// a number from the table.
std::string getBoosterImage(int id) {
    if (id == 2626) return "NEW2_SSGoalCOIN.png";
    if (id == 2627) return "CommonBigDiamond.png";
    const auto kind = std::ranges::find(boosterKinds, id, &BoosterKind::id);
    return kind == boosterKinds.end() ? "" : kind->picture;
}

// Judged by the level reached in the running truck, so the answer can change with the truck. The
// opening level itself is enough: a booster that opens at 8 is locked at 7 and open at 8.
bool getBoosterUnlocked(int id) {
    return getReachLevel(level.RunningTruck) >= getInt(keys::boosterOpensAt(id));
}

}  // namespace game
