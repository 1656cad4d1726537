/*
 * Gives the mini game popups their shared buttons, way out and text styles. A button to the hub is
 * tapped through addButton and leaves through leaveBy, so the hub comes on stage only after that
 * delay.
 */
#include "minigame/mini_game_popup.h"

#include "minigame/progress.h"
#include "ui/doors.h"

namespace game {

MiniGamePopup::MiniGamePopup() : Popup({.tells = Tells::Banner}) { dim->opacity = 200; }

MSSprite* MiniGamePopup::addButton(Node& box, std::string_view picture, Vec2 at, Deed act) {
    auto* sprite = createMSSprite(box, picture, at, 1);
    onTap(*sprite, {.after = 0, .sound = &Sound_TapSound, .when = [sprite] { return !sprite->busy(); }},
          std::move(act));
    return sprite;
}

static void returnToHub() {
    // The wish to reopen is stored before the hub is asked for, so it stays even when doors.hub()
    // gives null and the scene is not replaced.
    reopenMiniGameAtHub();
    if (Scene* hub = doors.hub()) stage().replace(hub, .2f);
}

MSSprite* MiniGamePopup::addWayToHub(Node& box, std::string_view picture, Vec2 at) {
    return addButton(box, picture, at, [this] { leaveBy(returnToHub); });
}

TextStyle rimmed(float size, Rgb outline, Size box) {
    return {.font = Latinotype, .size = size, .box = box, .outline = outline, .outlineWidth = 2};
}

TextStyle coloured(float size, Rgb colour, Size box) {
    return {.font = Latinotype, .size = size, .colour = colour, .box = box};
}

TextStyle resultTitle() {
    return {.font = Bernhardt, .size = 40, .box = {270, 50}, .outline = {141, 34, 84}, .outlineWidth = 2};
}

}  // namespace game
