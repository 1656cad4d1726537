/*
 * Draws the hub's animated mini game button and hides it when its offer runs out. A job run each
 * second asks for the time left, writes it on the sign and ends itself once nothing is left. Both
 * ways into the start popup open it over the button's parent and differ in the flag they pass.
 */
#include "screens/mini_game_button.h"

#include "minigame/progress.h"
#include "minigame/start_popup.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

bool MiniGameButton::init() {
    pos = {942, 504 + game::frame.HeightAdjust};
    scale = {.9f, .9f};
    createMSSprite(*this, "MG_Button2.png", size().middle())->run(forever(turnBy(5, 360)));
    createMSSprite(*this, "MG_Button3.png", size().middle());
    createMSSprite(*this, "MG_Button4.png", {103.56f, 88.31f})
        ->run(forever(seq(turnTo(.5f, -10), wait(.2f), turnTo(.5f, 10), scaleTo(.15f, 1.2f),
                          scaleTo(.15f, .8f), scaleTo(.15f, 1), wait(1))));
    auto* sign = createMSSprite(*this, "MG_Button5.png", {40.5f, .42f});
    countdown_ = addPlainLabel(*sign, "", {48.71f, 19.37f},
                               {.font = Latinotype, .size = 50, .colour = {0, 0, 0}, .box = {90, 25}});

    offerMiniGameOnce();
    every("countdown", 1, [this] { StartTimer(); });
    // Comes after every(), because an offer that is already over cancels the job again right here.
    StartTimer();
    return true;
}

void MiniGameButton::StartTimer() {
    const int left = miniGameOfferLeft();
    countdown_->set(offerText(left));
    visible = left > 0;
    if (!visible) cancel("countdown");
}

void MiniGameButton::open() { openMiniGame(*parent(), true); }

bool MiniGameButton::reopenAfterRun() {
    if (!takeMiniGameReopening()) return false;
    openMiniGame(*parent(), false);
    return true;
}

}  // namespace game
