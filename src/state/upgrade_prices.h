// Works out what a truck's upgrades cost, from the coins that its levels bring.
#pragma once

namespace game {

// Only for the running truck, whose coins count. Goal-style trucks have fixed prices, which are written once.
void setTruckUpgradeValues(int truck);

}  // namespace game
