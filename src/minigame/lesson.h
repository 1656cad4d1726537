// The chef explains the mini game in three sentences.
#pragma once
#include "ui/engine.h"

namespace game {

void openMiniGameLesson(Node& over, std::function<void()> afterwards);

}  // namespace game
