// Drawings that show how a dish is put together.
#pragma once
#include <string>

namespace game {

std::string getHintImage(int recipe);  // of the running truck

}  // namespace game
