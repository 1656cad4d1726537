// "Daily Spin": the wheel turns for eight seconds, and what it stops at is collected.
#pragma once
#include "ui/engine.h"

namespace game {

void openSpinWheel(Node& over);
void payWheelPrize(const Node& from);  // if one is owed

}  // namespace game
