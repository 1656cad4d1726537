/*
 * Cooks one dish at a place and shows it in a bubble. start hands the batch to the clock, whose
 * end calls ready; that serves the dish and, if it can burn, runs the same clock again in red
 * until burn serves it burnt. Both phases share one ring and one gauge, so only one can run at a
 * time. take ends the round by giving the dish to the chef.
 */
#include "play/cooking_place.h"

#include <utility>

#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/kitchen_feedback.h"
#include "play/pa_top_panel.h"
#include "state/truck_lookups.h"
#include "ui/effects.h"
#include "ui/sound.h"

namespace game {

// ---- The clock ----

CookingClock::CookingClock(FoodTruckBase& kitchen, const SpotRow& row)
    : ring_(createMSSprite(*kitchen.playLayer, "CommonProgressGreen1.png", row.ring, ClockZ)),
      filling_(create<Gauge>("CommonProgressGreen2.png")) {
    ring_->anchor = {1, 0};
    ring_->scale = {0, 0};
    filling_->pos = {32, 32};
    ring_->add(filling_, 1);
}

void CookingClock::run(float seconds, std::function<void()> done) {
    // Drops the previous run together with its done, so at most one callback is pending.
    filling_->stopActions();
    filling_->run(seq(gauge(seconds, 0, 100), call(std::move(done))));
}

void CookingClock::cook(float seconds, std::function<void()> done) {
    ring_->setPicture("CommonProgressGreen1.png");
    filling_->setPicture("CommonProgressGreen2.png");
    // Ends the blinking or shrinking that an earlier batch may have left.
    ring_->stopActions();
    ring_->scale = {0, 0};
    ring_->run(eased(Ease::BackOut, scaleTo(.2f, 1)));
    run(seconds, std::move(done));
}

void CookingClock::burn(float seconds, std::function<void()> done) {
    ring_->setPicture("CommonProgressRed1.png");
    filling_->setPicture("CommonProgressRed2.png");
    // The wait matches the .1 seconds in which ready() lets the green ring shrink, so the two
    // scalings don't overlap.
    ring_->run(
        seq(wait(.1f), eased(Ease::BackOut, scaleTo(.1f, 1)), call([this] { ProgressbarAction(*ring_); })));
    run(seconds, std::move(done));
}

void CookingClock::stop(float seconds) {
    // done goes with the actions and isn't called, so stopping also cancels the cooking or
    // burning.
    filling_->stopActions();
    ring_->stopActions();
    ring_->run(eased(Ease::BackIn, scaleTo(seconds, 0)));
}

// ---- The place ----

CookingPlace::CookingPlace(Station& station, const SpotRow& row, const Site& site)
    : Spot(station, row, site), clock_(station.kitchen, row) {
    const KitchenTable& table = station.kitchen.table();
    bubble_ = createMSSprite(*station.kitchen.playLayer, table.bubblePicture, row.bubble, DishZ);
    bubble_->scale = {0, 0};
    picture_ = createMSSprite(*bubble_, {}, bubble_->size().middle());
}

bool CookingPlace::hasDishAt(Vec2 world) const { return isItemReady && isTapped(bubble_, world, true); }

void CookingPlace::start(const Batch& batch) {
    batch_ = batch;
    if (isItemReady) FinalItemOutGL(*bubble_);
    clear();
    receipe = batch.dish;
    isBusy = true;
    clock_.cook(batch.seconds, [this] { ready(); });
}

void CookingPlace::ready() {
    FoodTruckBase& kitchen = station.kitchen;
    isBusy = false;
    clock_.stop(.1f);
    Sound_ItemPrepared();
    putReady(batch_.dish, false);
    if (batch_.leadsLesson) kitchen.nextHintStep();
    if (batch_.burns && !kitchen.isNoBurning)
        clock_.burn(getItemBurningTime(batch_.dish, batch_.seconds), [this] { burn(); });
}

void CookingPlace::burn() {
    FoodTruckBase& kitchen = station.kitchen;
    clock_.stop();
    Sound_FoodBurn();
    putReady(receipe, true);
    if (!kitchen.isNoBurning && kitchen.topPanel->asks(GoalNoBurntFood))
        kitchen.reportFailure(GoalNoBurntFood);
}

void CookingPlace::putReady(int dish, bool burnt) {
    serve(dish, burnt);
    picture_->setPicture(getItemImageNamePA1(dish, burnt));
    // A bubble 80 high gives a size of 80, or 70 where the table has smallerDishes.
    AdjustScale1(*picture_, bubble_->size().h - (station.kitchen.table().smallerDishes ? 10 : 0));
    FinalItemInGL(*bubble_);
    if (burnt) addBurnParticle(*bubble_);
}

void CookingPlace::heal() {
    // The clock isn't started again, so a healed dish doesn't burn a second time.
    if (isItemReady && isBurned) putReady(receipe, false);
}

void CookingPlace::stop() { clock_.stop(); }

bool CookingPlace::take() {
    FoodTruckBase& kitchen = station.kitchen;
    // Asked first, so a refusal leaves dish, bubble and burning clock as they were.
    if (!kitchen.chef->setItemInChefHand(receipe, isBurned)) return false;
    clear();
    // Otherwise the clock would go on to burn a dish that is already gone.
    clock_.stop();
    FinalItemOutGL(*bubble_);
    kitchen.countDish(receipe);
    return true;
}

}  // namespace game
