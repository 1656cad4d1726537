/*
 * A small overlay for one booster's picture, with a count of those owned and a tick for a chosen
 * one. The choice itself is the member chosen, which toggle flips; mark only paints it, and update
 * refreshes the count from the player's store. Choosing here takes no booster away.
 */
#include "ui/booster_choice.h"

#include "state/boosters.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

static constexpr Rgb white, grey{166, 166, 166};

bool BoosterChoice::init() {
    // The object makes itself a child of the picture it was given, so the caller doesn't add it
    // anywhere, and the positions below are measured on that picture.
    picture_.add(this, 100);
    const float width = picture_.size().w;
    auto* badge = createMSSprite(*this, "NewTheme_Start_Upgrade_5.png", {width - 20, 20});
    count_ = addPlainLabel(*badge, "", badge->size().middle() + Vec2{-2, 4},
                           {.font = RoundedArial, .size = 20, .box = {20, 20}, .bold = true});
    tick_ = createMSSprite(*this, "LC_RightSign.png", {width / 2, 20});
    mark(false);
    update(0);
    updates(true);  // the store may open over the shelf
    return true;
}

void BoosterChoice::update(float) { count_->set(format("%d", getBooster(booster))); }

// Leaves the member chosen as it is. A caller that sets the choice directly has to call this as
// well, or tick and colour show the old state.
void BoosterChoice::mark(bool isChosen) {
    tick_->visible = isChosen;
    picture_.colour = isChosen ? grey : white;
}

void BoosterChoice::toggle(Node& placeForTheStore) {
    // Only choosing needs a booster in stock. With none, the store opens and the choice stays off,
    // so the player has to tap again after buying. One already chosen can be taken back even when
    // the count is 0.
    if (!chosen && getBooster(booster) < 1) return doors.boosterStore(placeForTheStore);
    chosen = !chosen;
    mark(chosen);
}

}  // namespace game
