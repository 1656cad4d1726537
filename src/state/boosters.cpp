// Boosters are settings by number; using one counts for the day's challenge.
#include "state/boosters.h"

#include <map>

#include "state/daily_challenges.h"
#include "state/settings.h"
#include "state/truck_progress.h"

namespace game {
namespace {

std::string owned(int id) { return key("Power_Counter_%d", id); }
std::string selectedKey(int id) { return key("BoosterSelectedFromStartup_%d", id); }
std::string unlockKey(int id) { return key("BoosterUnlockat_%d", id); }

}  // namespace

int getBooster(int id) { return getInt(owned(id)); }

void addBooster(int id, int count) { addInt(owned(id), count); }

void decBooster(int id, int count) {
    if (getBooster(id) < 1) return;
    setDailyChallengeValue(BoostersUsed, 1);
    addBooster(id, -count);
}

void setBoosterSelectedFromStartUp(int id, bool selected) { setBool(selectedKey(id), selected); }
bool getBoosterSelectedFromStartUp(int id) { return getBool(selectedKey(id)); }
void resetAllBoosterSelectedFromStartUp() {
    for (int id = AutoServe; id <= ExtraChance; ++id) setBoosterSelectedFromStartUp(id, false);
}
void payForLevel(int id) {
    decBooster(id, 1);
    setBoosterSelectedFromStartUp(id, true);
}

std::string getBoosterImage(int id) {
    static const std::map<int, const char*> images{
        {AutoServe, "NEW2_BP_AutoServe.png"},
        {NoBurning, "NEW2_BP_NoBurning.png"},
        {PatienceRefuel, "NEW2_BP_PatienceRefueled.png"},
        {PatienceBomb, "NEW2_BP_PatienceBomb.png"},
        {DoubleTips, "NEW2_BP_DoubleTips.png"},
        {MoreCustomers, "NEW2_MoreCustomerIcon2.png"},
        {ZeroCookingTime, "NEW2_BP_InstaCook.png"},
        {ExtraTime, "BP_ExtraTime.png"},
        {ExtraCustomer, "BP_ExtraCustomer.png"},
        {ExtraChance, "BP_ExtraChance.png"},
        {2626, "NEW2_SSGoalCOIN.png"},
        {2627, "CommonBigDiamond.png"},
    };
    auto found = images.find(id);
    return found == images.end() ? "" : found->second;
}

bool isBoosterSpaceUnlocked(int) { return true; }

void setBoosterUnlocked(int id, int reached) { setInt(unlockKey(id), reached); }
bool getBoosterUnlocked(int id) { return getReachLevel(level.RunningTruck) >= getInt(unlockKey(id)); }
std::vector<int> getAllUnlockedBooster() {
    std::vector<int> open;
    for (int id = AutoServe; id <= ExtraChance; ++id)
        if (getBoosterUnlocked(id)) open.push_back(id);
    return open;
}

}  // namespace game
