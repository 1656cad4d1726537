// The arithmetic of a level: what it asks for, how far it has come, what customers pay.
#pragma once
#include <algorithm>
#include <vector>

#include "state/globals.h"

namespace game {

// A level has a target to reach (coins, likes or dishes), a limit that ends it (customers or seconds), and
// sometimes a rule that must not be broken.
struct LevelScore {
    std::vector<int> goalList;  // GoalKinds: target, limit, perhaps the rule
    int targetAmount = 0, targetAchieved = 0;
    int limitAmount = 0, limitUsed = 0;  // seconds, or customers who have reached the counter
    int customersEntered = 0;            // those on their way to it are counted, too
    int earnCoin = 0, earnTips = 0, dishesServed = 0;

    int target() const { return goalList.at(0); }
    bool timed() const { return goalList.at(1) == GoalTime; }
    bool asks(int goalKind) const { return std::ranges::find(goalList, goalKind) != goalList.end(); }
    int left() const { return std::max(limitAmount - limitUsed, 0); }  // of the limit
    float percent() const;                                             // of the target
    int failedTarget() const;  // the goal that was missed, or FailReasonLevelWon

    bool count(int goalKind, int amount);  // false: the level doesn't ask for that
    void payBack(int coins);               // as much as there is
};

// Patience goes from 0 to 100. Below these a customer is restless or angry, and pays less.
constexpr float RestlessBelow = 40, AngryBelow = 20;

// A dish tips a tenth of its coins, unless the customer has waited too long.
int tipFor(int coins, float patience, bool doubled);
int paidAfterWaiting(int coins, float patience);

}  // namespace game
