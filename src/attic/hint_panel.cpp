/*
 * Slides a strip of hints out past the left edge and back, with the arrow's direction as its only
 * state.
 */
#include "attic/hint_panel.h"

#include "ui/effects.h"

namespace game {

static constexpr Vec2 inside{-113, 19}, outside{-1047, 19};

bool HintPanel::init() {
    pos = inside;
    anchor = {0, .5f};
    arrow_ = createMSSprite(*this, "PAHintNextButton.png", {1136, 33});
    arrow_->anchor = {0, .5f};
    arrow_->scale.x = -1;
    return true;
}

void HintPanel::slideHintPanel() {
    // A negative x scale means shown; the sign flips only once the slide has ended.
    const bool leaves = arrow_->scale.x < 0;
    run(seq(eased(leaves ? Ease::BackIn : Ease::BackOut, moveTo(.5f, leaves ? outside : inside)),
            call([=, this] { arrow_->scale.x = leaves ? 1 : -1; })));
}

}  // namespace game
