// The picture that a player sees while the game gets ready.
#pragma once
#include "ui/engine.h"

namespace game {

// Stands for a second, loads the common sounds, and gives way to the title.
class SplashScreen : public Layer {
public:
    bool init() override;

private:
    void RunMyScene();
};

}  // namespace game
