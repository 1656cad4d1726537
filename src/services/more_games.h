// A column of wiggling icons beside a popup. Each opens the store page of another of our games.
#pragma once
#include "ui/engine.h"

namespace game {

void addMoreGames(Node& popup, float x = 1000);

}  // namespace game
