// Draws a sub-level's orders by chance, where no table says who orders what.
#pragma once
#include <array>
#include <map>

#include "state/order_composer.h"

namespace game {

// What the drawing starts from, and how far it has come.
struct OrderGenerator {
    std::vector<int> UnlockActivityList;         // the dishes to draw from
    std::vector<int> LastUnlockActivityList;     // the newest of them, which come more often
    int MaxOneActCount = 0, MaxTwoActCount = 0;  // how many orders of one and of two dishes

    std::array<Order, 100> CustActivityTemp;
    std::map<int, int> LastUnlockActivityCount;  // how often each of the newest came
    int MaxOne = 0, MaxTwo = 0;                  // drawn so far
    int LastAssignedActivity = 0;
};
inline OrderGenerator generator;

void PrepareAllData();  // draws the orders, then sets coins, seconds and goals to match
int getHintActivity();  // the dish that opens on this level and is still to be taught, or -1
int filterActivity(int size);
int getRandomUnlockActivity();
bool checkUnlockActivityTargetDone();  // the newest dishes have come often enough
bool checkForSameActivity(const Order&, int dish);
void generateFinalActivitySteps();

}  // namespace game
