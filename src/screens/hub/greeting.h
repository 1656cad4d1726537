// What the hub has to say by itself when the player comes in.
#pragma once
#include "ui/engine.h"

namespace game {

// One at most, the first that is due: the news of a newer version, the daily reward, the request for a
// rating. False: there was nothing to say.
bool greetPlayer(Node& hub);

}  // namespace game
