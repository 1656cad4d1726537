// The goals that most trucks share, and the words and icons of every goal.
#include "state/level_goals.h"

#include <array>

#include "state/level_table.h"
#include "state/settings.h"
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

struct GoalWords {
    const char *name, *icon;
    const char *startIcon, *playIcon;
    const char *reached, *missed;
};
constexpr const char* target = "Congrats! You Hit The Target.";
constexpr const char* dishes = "Congrats! You Hit The Dish Target.";
constexpr std::array<GoalWords, 10> words{{
    {"Customers", "NEW2_SSGoalCUST.png", "New_SSGoal_Cust.png", "New_PLGoal_Cust.png",
     "Congrats! You Hit The Customer Target.", "Sorry!! You Failed To Hit The Customer Target."},
    {"Coins", "NEW2_SSGoalCOIN.png", "LS_Coin.png", "LS_Coin.png", "Congrats! You Hit The Coin Target.",
     "Sorry!! You Failed To Hit The Coin Target."},
    {"Recipe", "NEW2_SSGoalCOIN.png", "GOAL_SERVENUMBEROFDISH.png", "GOAL_SERVENUMBEROFDISH.png", dishes,
     "Sorry!! You Failed To Hit The Dish Target."},
    {"Don't Use Dustbin", "NEW2_SSGoalDB.png", "New_SSGoal_DD.png", "New_PLGoal_DD.png",
     "Congrats! You Didn't Use The Dustbin.", "Sorry!! You Used The Dustbin."},
    {"Don't Loose Customer", "NEW2_SSGoalDC.png", "New_SSGoal_DC.png", "New_PLGoal_DC.png",
     "Congrats! You Serve All The Customer.", "Sorry!! You Lose The Customer."},
    {"No Burn Food", "NEW2_SSGoalNB.png", "New_SSGoal_NF.png", "New_PLGoal_NF.png", target,
     "Sorry! You Burned Food."},
    {"Likes", "NEW2_SSGoalLIKE.png", "New_SSGoal_Like.png", "New_SSGoal_Like.png", target,
     "Sorry! You Earned Insufficient Likes."},
    {"Dishes", "NEW2_SSGoalDISH.png", "New_SSGoal_Dish.png", "New_SSGoal_Dish.png", dishes,
     "Sorry! You Missed Recipe Target."},
    {"Time", "NEW2_SSGoalTIME.png", "New_SSGoal_Time.png", "New_PLGoal_Time.png", target,
     "Sorry! You Run Out Of Time."},
    {"Combo", "NEW2_SSGoalCOIN.png", "New_SSGoal_Cust.png", "New_PLGoal_Cust.png", target,
     "Sorry! You Missed Combo Target."},
}};

bool known(int kind) { return kind >= 0 && size_t(kind) < words.size(); }
const GoalWords& wordsOf(int kind) { return words[size_t(known(kind) ? kind : GoalCustomers)]; }

}  // namespace

std::vector<int> getGoal(int number, int levelNumber, int subLevel) {
    const Truck* table = truck(number);
    return table && table->goalStyle() ? tableGoals(*table, levelNumber, subLevel)
                                       : getGoalTemp(number, levelNumber, subLevel);
}

std::vector<int> getGoalTemp(int, int levelNumber, int) {
    bool listed = levelNumber >= 1 && size_t(levelNumber) <= sharedGoals.size();
    return digits(sharedGoals[listed ? size_t(levelNumber) - 1 : 0]);
}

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

std::vector<LevelGoal> levelGoals() {
    std::vector<LevelGoal> goals;
    for (int kind : getGoal(level.RunningTruck, level.WhichLevel, level.WhichSubLevel))
        if (kind != FailReasonLevelWon)  // some lists end with it when there is no rule
            goals.push_back({kind, goalAmount(kind)});
    return goals;
}

void AssignLevelFailGoal(int reason) { level.LevelFailedGoal = reason; }
bool isBrokenRule(int reason) {
    return reason == GoalNoDustbin || reason == GoalNoLostCustomer || reason == GoalNoBurntFood ||
           reason == FailReasonInspector;
}

void setGoalAchievedValue(int slot, int value) { setInt(key("GoalAchievedValue_%d", slot), value); }
std::vector<int> getGoalAchievedValue() {
    return {getCount("GoalAchievedValue_1"), getCount("GoalAchievedValue_2")};
}

std::string getGoalName(int kind) { return wordsOf(kind).name; }
std::string getGoalIconImageNEWSS(int kind) { return wordsOf(known(kind) ? kind : GoalCoins).icon; }
std::string getGoalIconImageName(int kind, bool levelStart) {
    return levelStart ? wordsOf(kind).startIcon : wordsOf(kind).playIcon;
}

std::string getGoalMessage(int kind, bool success) {
    if (kind == FailReasonLevelWon && !success) return "Sorry! You Missed Coin Target.";
    if (!known(kind)) return "";
    return success ? wordsOf(kind).reached : wordsOf(kind).missed;
}
float getCoinGoalPercentage(int, int levelNumber) { return 70 + float(levelNumber - 1) * 0.25f; }

}  // namespace game
