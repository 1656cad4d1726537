// What the pages of the start popup have in common.
#pragma once
#include "ui/popup.h"

namespace game {

// Hears its own taps, when the finger is lifted, and only while the popup itself is at rest.
class StartPage : public TapLayer {
public:
    explicit StartPage(Popup& popup) : TapLayer(false), popup(popup) { lock = &popup; }

protected:
    MSSprite* button(Node& parent, std::string_view picture, Vec2 at, Deed act) {
        auto* sprite = createMSSprite(parent, picture, at);
        onTap(*sprite, {.after = 0, .lifted = true}, std::move(act));
        return sprite;
    }
    Node& hub() const { return *popup.parent(); }
    Popup& popup;
};

// The green buttons, and the brown text of the pages.
inline TextStyle greenCaption(float size, Size box) {
    return {.font = Bernhardt,
            .size = size,
            .box = box,
            .outlineWidth = 1,
            .shadow = {11, 106, 20},
            .shadowBy = {0, -3}};
}
inline TextStyle brownText(float size, Size box, Rgb colour = {126, 61, 52}) {
    return {.font = Latinotype, .size = size, .colour = colour, .box = box, .bold = true};
}

}  // namespace game
