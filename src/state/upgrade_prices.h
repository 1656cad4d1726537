// Works out what a truck's upgrades cost.
#pragma once

namespace game {

void setTruckUpgradeValues(int truck);

}  // namespace game
