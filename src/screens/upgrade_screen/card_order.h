// Which items of each truck can be upgraded, and in which order the upgrade screen shows them.
#pragma once
#include <vector>

namespace game {

// Ids. None for a truck that there isn't.
std::vector<int> dishCards(int truck);
std::vector<int> machineCards(int truck);

// The upgrade screen has its own idea of when the Pizza truck's machines and their upgrades open.
void setPizzaMachineUnlockLevels();

}  // namespace game
