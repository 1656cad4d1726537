// "Daily Task": the day's three challenges, to be claimed or swapped, and the gift for all of them.
#pragma once
#include "state/daily_tasks.h"
#include "ui/engine.h"

namespace game {

void openDailyTasks(Node& over);

}  // namespace game
