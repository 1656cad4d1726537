/*
 * Centres a picture with the margins in `frame`, and a second later preloads three groups of
 * sounds in one go before it asks `doors` for the title.
 */
#include "app/splash_screen.h"

#include "state/globals.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/sound.h"

namespace game {

bool SplashScreen::init() {
    createBackground(*this, "Splash.png");
    pos = {frame.WidthAdjust, frame.HeightAdjust};
    once("title", 1, [this] { RunMyScene(); });
    return true;
}

void SplashScreen::RunMyScene() {
    for (int group : {1, 4, 5}) PreloadAllSound(group);
    stage().replace(doors.title());
}

}  // namespace game
