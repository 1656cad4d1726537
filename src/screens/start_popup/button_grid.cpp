/*
 * Lays out buttons in a clipped, scrolling list of three columns. clear() comes first with the
 * number of buttons to expect, as it sets the list's height, from which place() counts downwards;
 * addButton then fills the places in order.
 */
#include "screens/start_popup/button_grid.h"

namespace game {

static constexpr Size window{390, 425};
static constexpr float firstColumn = 75, column = 118, row = 137;

bool ButtonGrid::init() {
    auto* clip = create<Clip>(create<Sprite>("SSLSBGCrop.png"), .7f);
    clip->pos = {464, 344};
    add(clip);
    createMSSprite(*clip, "SSLSScrollBack.png", {180, -5});
    list_ = create<ScrollView>(window);
    list_->pos = {-196, -209};
    list_->bar = true;
    clip->add(list_);
    return true;
}

void ButtonGrid::clear(int count) {
    buttons_.clear();
    list_->inner()->removeAll();
    // Rounds up to whole rows: 7 buttons give (7 + 2) / 3 = 3 rows, 411 high.
    list_->setInner({window.w, row * float((count + 2) / 3)});
    // The old glow went with the list's other children, so each filling needs a new one.
    glow = create<MSSprite>(glowPicture_);
    glow->visible = false;
    put(glow, -1);
}

Vec2 ButtonGrid::place(int index) const {
    return {firstColumn + column * float(index % 3), list_->inner()->size().h - 87 - row * float(index / 3)};
}

Button* ButtonGrid::addButton(std::string_view picture, std::function<void()> tapped) {
    auto* button = create<Button>(picture);
    button->pos = place(count());
    button->on = [tapped = std::move(tapped)](Button&, Button::Event event) {
        if (event == Button::Event::Ended) tapped();
    };
    put(button, 0);
    buttons_.push_back(button);
    return button;
}

void ButtonGrid::glowAt(int index) {
    glow->visible = true;
    glow->pos = place(index);
}

void ButtonGrid::show(int index, float seconds) {
    const float hidden = list_->inner()->size().h - window.h;
    if (hidden <= 0) return;
    // Aims the row's middle at the window's middle. With 5 rows, 685 high, 260 are hidden; button
    // 7 is in row 2 with its middle at 342.5, so the list scrolls to 100 * 130 / 260 = 50 percent.
    const float middle = row * (float(index / 3) + .5f);
    list_->scrollTo(100 * (middle - window.h / 2) / hidden, seconds);
}

}  // namespace game
