// The question before an upgrade is bought.
#pragma once
#include <functional>

#include "ui/engine.h"

namespace game {

// Tells what the next level of an item of the running truck brings and costs; missing coins can be paid in
// diamonds. In a lesson it can't be closed, and the light is on its button.
void openUpgradeConfirm(Node& over, int item, bool inLesson, std::function<void()> bought);

}  // namespace game
