// The five gifts of the mini game: at which level each is won, and what is in it.
#pragma once
#include <array>
#include <vector>

#include "state/globals.h"

namespace game {

struct GiftItem {
    enum Kind { Boosters, Coins, Diamonds, FreeMinutes };
    Kind kind;
    int amount;
    BoosterId booster;

    // Where it flies when the box opens
    const char* picture;
    eng::Vec2 at;
    float scale = 1, labelScale = 1;
};

struct Gift {
    int level;
    std::vector<GiftItem> items;
};
extern const std::array<Gift, 5> miniGameGifts;

void give(const Gift&);

}  // namespace game
