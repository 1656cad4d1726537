// Controls for which the title, the settings and the side panel have no place.
#pragma once
#include "ui/ms_sprite.h"
#include "ui/tap_layer.h"

namespace game {

enum Difficulty { Easy, Hard };

// Shows how hard the game is. It takes no taps.
class ModeSwitch : public MSSprite {
public:
    ModeSwitch() : MSSprite("New_ModeSelection_1.png") {}
    void ModeAction(int mode);  // and stores it; what is no Difficulty leaves the switch blank
};

// A second way to sign in, and a line that leads to more of them. On this platform they lead to no account.
class OtherSignIn : public TapLayer {
public:
    OtherSignIn() : TapLayer(false) {}
    bool init() override;
};

// Leaderboard, achievements and the reset of the running truck. What they open stands over the parent.
class SpareEntries : public TapLayer {
public:
    SpareEntries() : TapLayer(false) {}
    bool init() override;
};

}  // namespace game
