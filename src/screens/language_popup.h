// The list of all languages that the game speaks.
#pragma once
#include "ui/engine.h"

namespace game {

// Another language leads back to the title, so that every screen is written anew.
void openLanguagePopup(Node& over);

}  // namespace game
