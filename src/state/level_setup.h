// Makes a sub-level ready: the one that level.RunningTruck, WhichLevel and WhichSubLevel name.
#pragma once

namespace game {

void prepareLevel();          // to be shown or played: also opens what the level brings to the kitchen
void clearData();             // no orders are left from the sub-level before
void setupLevel();            // its orders, lessons and goals
void generateLikeCustomer();  // everybody gives a like
void setGoals(float share);   // of all coins, customers and dishes that the sub-level holds
void remindOfDustbin();       // the lesson of the first truck's fourth level, if it is due

}  // namespace game
