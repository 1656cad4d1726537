// Which trucks the player may enter, and what is written when he does so for the first time.
#pragma once

namespace game {

bool canEnter(int truck);  // it is open, and its pictures are here

// Goes by keys, not by stars: opens every truck for which the player has earned enough of them.
void unlockWithStar();
void ConfigTruck(int truck, bool force);  // its first prices and items, once; forced, bought items are lost

// Makes a truck that can be entered the running one, at the level that was reached in it.
void prepareTruck(int truck);

// Where a key is still to be earned: the truck that comes last by its number. 0: nowhere.
int truckWithMissingKey();

}  // namespace game
