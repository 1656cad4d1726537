// Asks the player what he thinks of the game.
#pragma once
#include "ui/engine.h"

namespace game {

// The first time in a run the app store asks by its own means; from then on a popup of the game does.
void askForRating(Node& over);

bool wantsNoRatingRequests();  // he has rated the game, or said so

}  // namespace game
