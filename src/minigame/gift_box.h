// A box that wobbles, loses its lid and shows what was in it. It pays nothing: the gift is booked before.
#pragma once
#include "minigame/gifts.h"
#include "ui/engine.h"

namespace game {

inline constexpr float giftBoxSeconds = 5.4f;

void openGiftBox(Node& over, const Gift&);

}  // namespace game
