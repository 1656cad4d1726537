/*
 * Covers the title while the first cloud read is under way, and finds its end by polling the
 * shared cloud flags in each update. All changes go through cover, which sets sight, touches and
 * clocks together.
 */
#include "services/sync_cover.h"

#include <utility>

#include "state/globals.h"
#include "state/keys.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

bool SyncCover::init() {
    createBackground(*this, "Complete_PopupBg.png")->opacity = 200;
    auto* sign = createMSSprite(*this, "STP_SignInBTN.png", {568, 350});
    createMSSprite(*sign, "STP_SignInBTNLogo.png", {54, 31});
    addLabel(*sign, "Sync In Progress...", {130, 40},
             {.font = Latinotype, .size = 40, .colour = {3, 106, 223}, .box = {200, 50}, .alignX = -1})
        ->anchor = {0, .5f};
    cloud.isDataSyncFirstTime = false;
    cover(false);
    updates(true);
    return true;
}

// Takes the touches without being seen. Unless cover is called sooner, the timer gives them back
// after five seconds.
void SyncCover::expectFirstRead() {
    if (getBool(keys::allDocumentsRead)) return;
    EnableTouch();
    once("no read", 5, [this] { cover(false); });
}

void SyncCover::update(float dt) {
    // The order matters: while nobody is signed in the flag isn't consumed, and it still counts
    // later.
    if (online.isSignIn && std::exchange(cloud.isDataSyncFirstTime, false)) cover(true);
    if (!visible) return;
    if (cloud.isDataReadAllDone || cloud.isDataRecoverFail || cloud.isDataRecoverFailNoDoc ||
        wait_.isInVain(dt))
        cover(false);
}

void SyncCover::cover(bool on) {
    cancel("no read");
    wait_ = {};
    visible = on;
    on ? EnableTouch() : DisableTouch();
}

}  // namespace game
