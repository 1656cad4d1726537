// The goals that most trucks share, and the icons of every goal.
#include "state/level_goals.h"

#include <array>

#include "state/keys.h"
#include "state/level_table.h"
#include "state/truck_lookups.h"

namespace game {
namespace {

// Digits of GoalKind: target, limit, perhaps a rule. Ten levels a row.
// clang-format off
constexpr std::array<std::string_view, 60> sharedGoals{
    "10",  "70",  "70",  "60",  "105", "70",  "604", "10",  "70",  "103",  // 1
    "60",  "185", "70",  "185", "604", "10",  "683", "105", "703", "60",   // 11
    "105", "704", "60",  "183", "60",  "104", "10",  "685", "10",  "103",  // 21
    "704", "105", "684", "105", "103", "684", "105", "704", "185", "184",  // 31
    "10",  "185", "70",  "10",  "685", "10",  "704", "10",  "605", "70",   // 41
    "103", "605", "684", "105", "103", "684", "103", "704", "183", "184",  // 51
};
// clang-format on

struct GoalIcons {
    // File names only; a null pointer never stands in this table, so callers can build a
    // std::string from each one.
    const char *icon, *startIcon, *playIcon;
};
// The row number is the kind itself, so a new kind needs its row at the matching place, and
// reordering rows would give goals the wrong pictures.
constexpr std::array<GoalIcons, 10> icons{{
    {"NEW2_SSGoalCUST.png", "New_SSGoal_Cust.png", "New_PLGoal_Cust.png"},
    {"NEW2_SSGoalCOIN.png", "LS_Coin.png", "LS_Coin.png"},
    {"NEW2_SSGoalCOIN.png", "GOAL_SERVENUMBEROFDISH.png", "GOAL_SERVENUMBEROFDISH.png"},
    {"NEW2_SSGoalDB.png", "New_SSGoal_DD.png", "New_PLGoal_DD.png"},
    {"NEW2_SSGoalDC.png", "New_SSGoal_DC.png", "New_PLGoal_DC.png"},
    {"NEW2_SSGoalNB.png", "New_SSGoal_NF.png", "New_PLGoal_NF.png"},
    {"NEW2_SSGoalLIKE.png", "New_SSGoal_Like.png", "New_SSGoal_Like.png"},
    {"NEW2_SSGoalDISH.png", "New_SSGoal_Dish.png", "New_SSGoal_Dish.png"},
    {"NEW2_SSGoalTIME.png", "New_SSGoal_Time.png", "New_PLGoal_Time.png"},
    {"NEW2_SSGoalCOIN.png", "New_SSGoal_Cust.png", "New_PLGoal_Cust.png"},
}};

bool known(int kind) { return kind >= 0 && size_t(kind) < icons.size(); }
// An unknown kind borrows the row of GoalCustomers, which keeps the index inside the table.
const GoalIcons& iconsOf(int kind) { return icons[size_t(known(kind) ? kind : GoalCustomers)]; }

}  // namespace

// A number without a truck and a truck that isn't goal-style both get the shared list. A
// goal-style truck without a row for the sub-level gets an empty one from tableGoals.
std::vector<int> getGoal(int number, int levelNumber, int subLevel) {
    const Truck* table = truck(number);
    return table && table->goalStyle() ? tableGoals(*table, levelNumber, subLevel)
                                       : getGoalTemp(number, levelNumber, subLevel);
}

std::vector<int> getGoalTemp(int, int levelNumber, int) {
    // Level 14 reads index 13, "185". Level 0 and level 61 are not listed and take the first
    // entry, "10".
    bool listed = levelNumber >= 1 && size_t(levelNumber) <= sharedGoals.size();
    return digits(sharedGoals[listed ? size_t(levelNumber) - 1 : 0]);
}

// Reads what setupLevel left in the globals, so the sub-level has to be set up first. Rules have
// no amount and end in the default.
int goalAmount(int kind) {
    switch (kind) {
        case GoalCustomers: return level.LevelGoalCustomer;
        case GoalCoins: return level.LevelGoalCoin;
        case GoalRecipe: return getActivityTargetCount();
        case GoalLikes: return level.LevelGoalLike;
        case GoalDishes: return level.LevelGoalDish;
        case GoalTime: return level.LevelTotalSeconds;
        default: return 0;
    }
}

// Keeps the order of getGoal, target before limit. The kinds are looked up afresh, but the amounts
// come from the globals, so both match only while these still describe the running sub-level.
std::vector<LevelGoal> levelGoals() {
    std::vector<LevelGoal> goals;
    for (int kind : getGoal(level.RunningTruck, level.WhichLevel, level.WhichSubLevel))
        if (kind != FailReasonLevelWon)  // some lists end with it when there is no rule
            goals.push_back({kind, goalAmount(kind)});
    return goals;
}

void AssignLevelFailGoal(int reason) { level.LevelFailedGoal = reason; }
// Reasons share their numbers with the goal kinds. The inspector is no goal, yet counts as a
// broken rule.
bool isBrokenRule(int reason) {
    return reason == GoalNoDustbin || reason == GoalNoLostCustomer || reason == GoalNoBurntFood ||
           reason == FailReasonInspector;
}

void setGoalAchievedValue(int slot, int value) { setInt(keys::goalAchieved(slot), value); }

// An unknown kind becomes GoalCoins before iconsOf sees it, so here the coin icon stands in, not
// the customer one.
std::string getGoalIconImageNEWSS(int kind) { return iconsOf(known(kind) ? kind : GoalCoins).icon; }
std::string getGoalIconImageName(int kind, bool levelStart) {
    return levelStart ? iconsOf(kind).startIcon : iconsOf(kind).playIcon;
}

}  // namespace game
