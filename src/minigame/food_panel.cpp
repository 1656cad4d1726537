/*
 * Shows the foods on their plates and moves them by two timers, one that adds foods and one that
 * counts down to a shuffle. Plates decides what is shown and where; the panel changes it first and
 * then lets the sprites of the same index follow. Both movements run under one tag, by which
 * isAtRest() knows that a food is still moving.
 */
#include "minigame/food_panel.h"

#include "ui/effects.h"
#include "ui/text.h"

namespace game {

static constexpr int movingTag = 123;

std::string foodPicture(int food) { return format("MGP_FoodIem_%d.png", food + 1); }

bool FoodPanel::init() {
    createBackground(*this, "RA_MGP_Base.png");
    for (int i = 0; i < Plates::count; ++i) {
        auto* dish = dishes_[size_t(i)] = createMSSprite(*this, "MGP_Food_Plate.png", plates_.place(i), 1);
        auto* food = foods_[size_t(i)] = createMSSprite(*this, foodPicture(plates_.food(i)), dish->pos, 2);
        food->anchor = {.5f, .2f};
        dish->visible = food->visible = false;
    }
    clock_ = createMSSprite(*this, "MGP_Base_Clock.png", {80, 335});
    clock_->anchor = {.5f, 0};
    clock_->visible = false;
    createMSSprite(*clock_, "MGP_Base_ClockIcon.png", clock_->size().middle());
    countdown_ = addPlainLabel(*clock_, "07", {89, 32}, {.font = "ASTRII.ttf", .size = 50});
    return true;
}

void FoodPanel::start() {
    IncreaseFoodInPanel();
    every("refill", 10, [this] { IncreaseFoodInPanel(); });
    every(
        "shuffle", 1, [this] { SwipeTimerStart(); }, -1, 60);
}

bool FoodPanel::isAtRest(int index) const { return !food(index).busyTag(movingTag); }

void FoodPanel::IncreaseFoodInPanel() {
    // The old count marks where the new foods begin; if none were added, the loop does nothing.
    const int first = plates_.shown();
    plates_.showFourMore();
    for (int i = first; i < plates_.shown(); ++i) {
        Sprite& fresh = food(i);
        dishes_[size_t(i)]->visible = fresh.visible = true;
        fresh.pos.y += 25;
        fresh.opacity = 0;
        fresh.run(both(fadeIn(.2f), moveTo(.2f, plates_.place(i))), movingTag);
    }
}

void FoodPanel::SwipeTimerStart() {
    // Starting from 7, the first call shows 06 and the seventh 00, which shuffles; the eighth sets
    // it back to 07.
    secondsToShuffle_ = secondsToShuffle_ > 0 ? secondsToShuffle_ - 1 : 7;
    clock_->visible = true;
    countdown_->set(format("%.2d", secondsToShuffle_));
    if (secondsToShuffle_ == 0) SuffleFoodItems();
}

void FoodPanel::SuffleFoodItems() {
    for (int i : plates_.tradePlaces()) {
        // A food may still be dropping in, and that move would pull it back to its old place.
        food(i).stopActions();
        // It narrows to nothing, changes place unseen and widens again.
        food(i).run(seq(scaleTo(.2f, 0, 1), place(plates_.place(i)), scaleTo(.2f, 1)), movingTag);
    }
}

}  // namespace game
