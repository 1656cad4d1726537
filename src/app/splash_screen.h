// The picture that a player sees while the game gets ready.
#pragma once
#include "ui/engine.h"

namespace game {

// Gives way to the title after a second.
class SplashScreen : public Layer {
public:
    bool init() override;

private:
    void RunMyScene();
};

}  // namespace game
