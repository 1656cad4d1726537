// Somebody who starts the game and finds his way by what he sees.
#pragma once
#include "app/game_application.h"
#include "shell/test_shell.h"
#include "trucks/playing.h"
#include "ui/seen.h"

namespace game {

struct Session : Playing {
    TestShell shell;
    GameApplication app;

    explicit Session(StageConfig config = {.seed = 7}) : Playing(config) { stage.step(0); }
    ~Session() { doors = {}, shellEvents = {}; }

    Sprite* see(std::string_view picture) { return pictureOn(*stage.scene(), picture); }
    Label* read(std::string_view text) { return textOn(*stage.scene(), text); }
};

}  // namespace game
