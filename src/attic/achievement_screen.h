// The list of the running truck's achievements, where their diamonds are claimed.
#pragma once
#include <vector>

#include "ui/engine.h"

namespace game {

void openAchievements(Node& over);

std::vector<int> achievementsInListOrder();  // ids from the top: the claimed ones last

}  // namespace game
