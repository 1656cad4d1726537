/*
 * Leads a player through two stages with one hint: first to a claim button, then to the close
 * button. waitsForClaim_ tells the stages apart. It is set in begin, together with hint_, so the
 * pointing methods do nothing before that or after end.
 */
#include "rewards/claim_lesson.h"

#include "state/globals.h"
#include "state/settings.h"
#include "state/truck_progress.h"

namespace game {

bool ClaimLesson::isDue(int fromLevel) const {
    return !getBool(doneKey_) && getReachLevel(level.RunningTruck) >= fromLevel;
}

void ClaimLesson::begin(Node& popup) {
    hint_ = create<WalkThroughHint>();
    hint_->HideHint();
    popup.add(hint_.get(), 100000);
    waitsForClaim_ = true;
}

static Vec2 middleOf(const Node& button, const Node& hint) {
    return hint.fromWorld(button.toWorld(button.size().middle()));
}

void ClaimLesson::pointAtClaim(const Node& button) {
    if (!waitsForClaim_) return;
    const Vec2 at = middleOf(button, *hint_.get());
    hint_->ShowBoosterHint(.6f, .6f, "Claim Your Reward Here.", at, at + Vec2{button.size().w / 3, 0});
}

void ClaimLesson::pointAtClose(const Node& button) {
    if (!waitsForClaim_) return;
    // Cleared before pointing, so further calls, even one in each frame, leave the hint as it
    // stands.
    waitsForClaim_ = false;
    hint_->ShowAdviceHint(.5f, .5f, "Tap Here", middleOf(button, *hint_.get()), {});
}

void ClaimLesson::lookAway() {
    if (waitsForClaim_) hint_->HideHint();
}

void ClaimLesson::end() {
    setBool(doneKey_, true);
    waitsForClaim_ = false;
    if (hint_) hint_->remove();
}

}  // namespace game
