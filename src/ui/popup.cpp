// How popups stand, come and go.
#include "ui/popup.h"

namespace game {

Popup::Popup(PopupStyle style) : dim(createBackground(*this, style.dim)), panel(create<Layer>()) {
    dim->opacity = 0;
    add(panel);
    if (style.leavesTitle) leaveTitle();
}

void Popup::ShowPopup() {
    PopupOpenEffect(*panel, dim);
    ignoreTaps(.17f);
    for (Node* node : popsIn_) PopupItemEffect(*node, 0);
}

void Popup::HidePopup() {
    ignoreTaps(1);  // it is gone before
    PopupCloseEffect(panel, dim, *this);
}

MSSprite* Popup::button(std::string_view picture, Vec2 at, TapStyle style, Deed act) {
    auto* sprite = createMSSprite(*panel, picture, at);
    onTap(*sprite, std::move(style), std::move(act));
    return sprite;
}

MSSprite* Popup::closeButton(Vec2 at) {
    auto* sprite = button("NewCommonCloseButton.png", at, {}, [this] { HidePopup(); });
    popsIn(*sprite);
    return sprite;
}

}  // namespace game
