// The title: the first thing that a player can touch.
#pragma once
#include "ui/ms_sprite.h"
#include "ui/tap_layer.h"

namespace game {

// The title picture with its buttons. Play leads to the trucks, Support to the other players. The third signs
// the player in, so that his progress is kept elsewhere, too.
class MainScreen : public TapLayer {
public:
    bool init() override;
    void update(float) override;

private:
    void addArt();
    void addSupport();
    void addSignIn();
    void showAccount();
    void play();
    void TitleEffect();

    MSSprite *title_ = nullptr, *play_ = nullptr;
    Label *signIn_ = nullptr, *saveYourData_ = nullptr, *account_ = nullptr;
};

}  // namespace game
