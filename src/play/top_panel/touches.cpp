// What the panel's own buttons do.
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "state/keys.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/loading_scene.h"
#include "ui/sound.h"
#include "ui/text.h"

namespace game {

static bool hit(const Node* button, Vec2 world) { return button->shown() && isTapped(button, world); }

// A lesson takes all taps for itself, from the moment that it is due.
static bool lessonIsDue() { return hint.isHintAvailable || hint.isDustbinHint; }

bool PATopPanel::handles(Vec2 world) const {
    if (lessonIsDue()) return false;
    const auto isHit = [world](const BoosterButton& button) { return hit(button.picture, world); };
    return hit(pauseButton_, world) || hit(speedUpButton_, world) || hit(skipButton_, world) ||
           hit(boosterBack_, world) || std::ranges::any_of(boosterButtons_, isHit);
}

void PATopPanel::onTap(Vec2 world) {
    if (lessonIsDue() || !truck().acceptsTaps() || truck().tagged(OverlayPopupTag)) return;
    if (hit(pauseButton_, world)) return openPause();
    if (hit(skipButton_, world)) return skipPractice();
    if (hit(speedUpButton_, world)) return openSpeedUp();
    for (const BoosterButton& button : boosterButtons_)
        if (hit(button.picture, world) && !button.picture->busy()) return tapBooster(button);
}

void PATopPanel::openPause() {
    if (pauseButton_->busy()) return;
    TapEffect(*pauseButton_);
    ButtonSound();
    PauseAllActivity();
    doors.pause(*this);
}

// No customers come while the player thinks about the offer.
void PATopPanel::openSpeedUp() {
    if (speedUpButton_->busy()) return;
    TapEffect(*speedUpButton_, speedUpButton_->scale.x, speedUpButton_->scale.y);
    ButtonSound();
    PauseAllActivity();
    truck().overlayPause();
    doors.speedUp(truck());
}

void PATopPanel::OpenRecipeList() { doors.recipeBook(*this); }

// ---- Leaving practice ----

static constexpr int skipAdviceTag = 101;

// Until it is followed, it comes back with every dish that is served, and nothing else can be tapped.
void PATopPanel::adviseSkip() {
    if (!level.isPractise || level.WhichLevel != 6 || getBool(practiceKnown) || tagged(skipAdviceTag)) return;
    auto* advice = create<WalkThroughHint>();
    add(advice, 100000, skipAdviceTag);
    advice->CreateHintFor({});
    advice->ShowAdviceHint(.6f, .6f, MultiLanguage("You Can Skip Pracise From Here."), skipButton_->pos, {});
}

void PATopPanel::skipPractice() {
    TapEffect(*skipButton_);
    ButtonSound();
    setBool(practiceKnown, true);
    removeTag(skipAdviceTag);
    setInt(keys::reopenTruck, 1);
    auto* loading = create<LoadingScene>();  // takes all further taps
    loading->scale = {0, 0};
    add(loading, 10000);
    run(seq(wait(.3f), call([=] {
                loading->scale = {1, 1};
            }),
            wait(.3f), call([this] { leavePractice(.3f); })));
}

}  // namespace game
