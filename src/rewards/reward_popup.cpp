/*
 * Lets a popup switch off the top bar while it is open, and supplies list buttons, endless actions
 * and text styles. heldBar_ ties holdBar to releaseBar: a popup that never held the bar, or found
 * none, has nothing to release.
 */
#include "rewards/reward_popup.h"

namespace game {

void RewardPopup::HidePopup() {
    releaseBar();
    Popup::HidePopup();
}

void RewardPopup::holdBar() {
    heldBar_ = parent()->find<TopPanel>();
    if (heldBar_) heldBar_->DisableTouch();
}

void RewardPopup::releaseBar() {
    if (heldBar_) heldBar_->EnableTouch();
}

Button* RewardPopup::listButton(std::string_view picture, Vec2 at, TapStyle style, Deed act) {
    auto* made = create<Button>(picture);
    made->pos = at;
    // Only the end of a tap counts, and not while the popup ignores taps. Of the style, sound and
    // after are used; without a delay the deed runs within the tap itself.
    made->on = [this, style = std::move(style), act = std::move(act)](Button& tapped, Button::Event event) {
        if (event != Button::Event::Ended || ignoresTaps()) return;
        (*style.sound)();
        TapEffect(tapped);
        style.after > 0 ? later(style.after, act) : act();
    };
    return made;
}

Act throb(float scale) {
    return forever(seq(eased(Ease::BounceIn, scaleTo(.3f, scale)), eased(Ease::BounceOut, scaleTo(.3f, 1))));
}

Act turnForEver(float secondsPerTurn) { return forever(turnBy(secondsPerTurn, 360)); }

TextStyle rounded(float size, Size box, Rgb colour) {
    return {.font = RoundedArial, .size = size, .colour = colour, .box = box, .bold = true};
}

TextStyle outlined(TextStyle style, Rgb outline, float width) {
    style.outline = outline;
    style.outlineWidth = width;
    return style;
}

}  // namespace game
