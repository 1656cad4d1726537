// How popups stand, come and go.
#include "ui/popup.h"

#include "shell/platform_shell.h"

namespace game {

Popup::Popup(PopupStyle style) : dim(createBackground(*this, style.dim)), panel(create<Layer>()) {
    // Unseen until the popup is shown: appear() sets it to 255, and ShowPopup() hands it to the
    // opening effect.
    dim->opacity = 0;
    add(panel);
    if (style.tells != Tells::Nothing) leaveTitle();
    if (style.tells == Tells::Banner) shell().Show_Banner();
}

void Popup::ShowPopup() {
    PopupOpenEffect(*panel, dim);
    ignoreTaps(.17f);
    // Filled while init() runs, so popsIn() has to be called before the popup is shown.
    for (Node* node : popsIn_) PopupItemEffect(*node, 0);
}

void Popup::appear() {
    visible = true;
    dim->opacity = 255;
}

void Popup::HidePopup() {
    // A second tap on the close button would otherwise start the closing again.
    ignoreTaps(1);  // it is gone before
    PopupCloseEffect(panel, dim, *this);
}

Label* Popup::addHeading(const std::string& english, Heading head) {
    auto* ribbon = createMSSprite(*panel, "ExitPopupHeading.png", head.at);
    ribbon->scale = {head.scale, head.scale};
    // The title is a child of the ribbon, so titleAt counts from the ribbon, and its scale applies
    // too: size 50 at .9 looks like 45.
    return addLabel(*ribbon, english, head.titleAt, heading(head.size, head.box));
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

void Popup::closesBeside(Node& box) {
    const TapStyle unnoticed{.after = 0, .sound = nullptr, .squash = false};
    // The empty rule shields the box: the first rule that fits wins, so a tap on the box never
    // gets to the dim's rule. Buttons have to be set up before both.
    onTap(box, unnoticed, [] {});
    onTap(*dim, unnoticed, [this] { HidePopup(); });
}

}  // namespace game
