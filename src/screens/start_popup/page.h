// What the pages of the start popup have in common.
#pragma once
#include "ui/popup.h"

namespace game {

// Hears its own taps, when the finger is lifted, and only while the popup itself is at rest.
class StartPage : public TapLayer {
public:
    explicit StartPage(Popup& popup) : TapLayer(false), popup(popup) { host = &popup; }

protected:
    Node& hub() const { return *popup.parent(); }
    Popup& popup;
};

inline constexpr Rgb pageBrown{126, 61, 52};
inline TextStyle boldText(float size, Size box, Rgb colour = pageBrown) {
    return {.font = Latinotype, .size = size, .colour = colour, .box = box, .bold = true};
}

// Over the right side of a page: what is chosen on the left.
inline Label* addChoiceTitle(Node& page, const std::string& text) {
    return addLabel(page, text, {825, 535}, boldText(37, {200, 37}, {170, 60, 15}));
}

// At the foot of the right side: what can be done with it.
inline MSSprite* addGreenButton(Node& page, const char* text, Vec2 at, float size, Size box) {
    auto* button = createMSSprite(page, "SSCmnBTNEnable.png", at, 1);
    addLabel(*button, text, button->size().middle(),
             {.font = Bernhardt,
              .size = size,
              .box = box,
              .outlineWidth = 1,
              .shadow = {11, 106, 20},
              .shadowBy = {0, -3}});
    return button;
}

}  // namespace game
