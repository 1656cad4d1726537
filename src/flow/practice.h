// Practice runs of a single dish.
#pragma once

namespace game {

// Opens the running truck's kitchen for guests who all order this dish. The first one is served under
// guidance, and nobody loses patience. Nothing is earned, and nothing of it is left in the next level.
void startPractice(int dish);

}  // namespace game
