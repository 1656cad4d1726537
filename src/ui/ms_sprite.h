// The sprite that kitchens and screens are built of.
#pragma once
#include "ui/engine.h"

namespace game {

// A picture, and the dish that it stands for.
class MSSprite : public Sprite {
public:
    explicit MSSprite(std::string_view picture = {}) : Sprite(picture) {}
    int receipe = 0;
};

}  // namespace game
