// What a new day brings: a free spin, new challenges, shop items that can be had again.
#pragma once

namespace game {

void LoadFromInit();  // once per process, behind the first loading overlay

}  // namespace game
