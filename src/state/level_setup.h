// Makes a sub-level ready to be shown or played: clearData(), Every_Init(), setupLevel(), in this order.
#pragma once

namespace game {

void clearData();             // no orders are left from the sub-level before
void setupLevel();            // builds the one that level.RunningTruck, WhichLevel and WhichSubLevel name
void generateLikeCustomer();  // everybody gives a like
void setGoals(float share);   // of all coins, customers and dishes that the sub-level holds
void remindOfDustbin();       // the lesson of the first truck's fourth level, if it is due

}  // namespace game
