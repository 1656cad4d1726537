// Makes a sub-level ready to be shown or played: clearData(), Every_Init(), setupLevel(), in this order.
#pragma once

namespace game {

void clearData();             // no orders are left from the level before
void setupLevel();            // builds it from level.RunningTruck, WhichLevel and WhichSubLevel
void generateLikeCustomer();  // everybody gives a like

}  // namespace game
