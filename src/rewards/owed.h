// Rewards that were earned, but whose screen was gone before it could pay them.
#pragma once
#include "ui/engine.h"

namespace game {

// Pays each of them once. Videos that buy a choice or a spin wait for the next visit of their screen instead.
void payWhatIsOwed(const Node& screen);

}  // namespace game
