// What a sub-level asks for: a target, a limit that ends it, and sometimes a rule that must not be broken.
#pragma once
#include <string>
#include <vector>

#include "state/globals.h"

namespace game {

std::vector<int> getGoal(int truck, int level, int subLevel);      // GoalKinds: target, limit, perhaps a rule
std::vector<int> getGoalTemp(int truck, int level, int subLevel);  // those that most trucks share

// The same for the sub-level that was set up, to be shown.
struct LevelGoal {
    int kind, amount;
};
std::vector<LevelGoal> levelGoals();
int goalAmount(int kind);  // 0 for a rule. Of customers: how many to serve, not how many come

void AssignLevelFailGoal(int reason);  // for the second chance, which asks why the level was lost
bool isBrokenRule(int reason);         // else the target was missed

// What has been reached, in slots 1 and 2. Only ever reset.
void setGoalAchievedValue(int slot, int value);

std::string getGoalIconImageNEWSS(int kind);
std::string getGoalIconImageName(int kind, bool levelStart);

}  // namespace game
