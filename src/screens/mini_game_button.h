// The hub's round button for the mini game, with the time for which it is still offered.
#pragma once
#include "ui/ms_sprite.h"

namespace game {

// The first one that a player sees starts the offer. Once that is over, it hides.
class MiniGameButton : public MSSprite {
public:
    MiniGameButton() : MSSprite("MG_Button1.png") {}
    bool init() override;

    void open();            // the start popup, over the hub
    bool reopenAfterRun();  // the same without its lesson, if the player comes from a run

private:
    void StartTimer();
    Label* countdown_ = nullptr;
};

}  // namespace game
