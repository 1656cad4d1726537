/*
 * Squeezes the running scene to leave the banner's height free, pinned to the opposite edge, and
 * stores the ratio it used.
 */
#include "attic/banner_room.h"

#include "state/keys.h"
#include "ui/engine.h"

namespace game {

void ScaleMyView_Global() {
    constexpr float bannerHeight = 80;
    const float ratio = 1 - bannerHeight / stage().design().h;
    stage().scene()->anchor = {.5f, getBool(keys::bannerBelow) ? 1.f : 0.f};
    stage().scene()->run(scaleTo(.5f, 1, ratio));
    setFloat(keys::sceneScale, ratio);
}

}  // namespace game
