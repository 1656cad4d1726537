// The sprite that kitchens and screens are built of.
#pragma once
#include "ui/engine.h"

namespace game {

// A picture with a small record of what it stands for, read when it is tapped or reached by the chef.
class MSSprite : public Sprite {
public:
    explicit MSSprite(std::string_view picture = {}) : Sprite(picture) {}
    int identity = 0;  // the kitchen station: 1 to 4 counter places, 5 dustbin, higher ones the truck's own
    int index = 0;     // which one of several
    bool isBusy = false, isBurned = false, isItemReady = false;
    int receipe = 0;  // the dish shown, cooked or held here
};

}  // namespace game
