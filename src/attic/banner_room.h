// Room for the banner, which the game lets lie over its picture instead.
#pragma once

namespace game {

void ScaleMyView_Global();  // squeezes the running scene away from the banner's edge

}  // namespace game
