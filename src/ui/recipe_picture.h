// Dishes in recipe books and on recipe cards.
#pragma once
#include <string_view>

#include "ui/engine.h"

namespace game {

// How it is made: the drawing of that name. Where nobody has drawn it, there are the ingredients in a row and
// the machine where they go; 0: it needs none.
void showRecipe(Sprite&, std::string_view drawing, int dish, int machine);

// A small picture of the dish itself: the drawing of that name, or else what the kitchen shows.
void showDish(Sprite&, std::string_view drawing, int dish, float size);

}  // namespace game
