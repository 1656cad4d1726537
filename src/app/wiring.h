// Which screen stands behind which door.
#pragma once

namespace game {

void openDoors();

}  // namespace game
