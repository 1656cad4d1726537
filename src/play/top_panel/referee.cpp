// Keeps the score, runs the clock, and hands a won level over.
#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "ui/doors.h"
#include "ui/effects.h"

namespace game {

// ---- The target ----

// Nothing counts in practice.
bool PATopPanel::IncGoalCount(int goalKind, int amount, float flight) {
    // Practice must be tested first, because count() already changes the score. False tells
    // callers to leave out their flying coins or dishes.
    if (level.isPractise || !count(goalKind, amount)) return false;
    showScore();
    showLimit();
    // The icon waits until what flies has had time to arrive. The levelStaysOpen tag is shared
    // with the other actions that hold the end back.
    if (goalKind == target()) run(seq(wait(flight + .05f), call([this] { popGoalIcon(); })), levelStaysOpen);
    return true;
}

void PATopPanel::showScore() {
    scoreLabel_->set(format("%d/%d", targetAchieved, targetAmount));
    // A gauge still moving from the last change would pull against the new one.
    progressBar_->stopActions();
    progressBar_->run(gaugeTo(.2f, percent()));
}

void PATopPanel::popGoalIcon() {
    goalIcon->stopActions();
    // A jump may have been cut short halfway. Starting again from the stored place keeps the icon
    // from drifting when points come quickly.
    goalIcon->pos = goalIconPlace_;
    goalIcon->run(both(seq(scaleTo(.2f, goalIconScale_ + .1f), scaleTo(.3f, goalIconScale_)),
                       jumpTo(.3f, goalIconPlace_, 5, 1)));
    goalStars_->restart();
    goalSparks_->restart();
}

Vec2 PATopPanel::goalPoint() const { return goalIcon->parent()->toWorld(goalIcon->pos); }

// ---- The limit ----

static constexpr int lastSeconds = 9;

// The last seconds are red.
void PATopPanel::showLimit() {
    // At 9 seconds left the number turns red and the glow appears; at 0 the number stays red but
    // the glow goes.
    const bool ends = timed() && left() <= lastSeconds;
    limitLabel_->set(format("%d", left()));
    limitLabel_->style.colour = ends ? Rgb{255, 0, 0} : Rgb{21, 74, 192};
    limitGlow_->visible = ends && left() > 0;
}

void PATopPanel::IncreaseCustomerCount() { IncGoalCount(GoalCustomers, 1, 0); }

void PATopPanel::IncCustomerTarget(int customers) {
    // In a timed level the limit is in seconds, so customers must not be added to it.
    if (timed()) return;
    limitAmount += customers;
    showLimit();
}

void PATopPanel::IncTimer(int seconds) {
    limitAmount += seconds;
    showLimit();
}

void PATopPanel::ActivateTopPanel() {
    if (timed()) every("Timer", 1, [this] { Timer(); });
}

void PATopPanel::stopTimer() { cancel("Timer"); }

void PATopPanel::Timer() {
    // Nothing is used up here, so the clock stands at 1 and tries again at each tick until the
    // booster's action is over.
    if (left() == 1 && autoServes()) return;  // the last second waits for the booster
    ++limitUsed;
    showLimit();
    // With a limit of 60 the ticking is first heard at the 51st second, when 9 are left.
    if (left() > lastSeconds) return;
    stage().audio().effect("timmer.mp3");
    limitLabel_->run(seq(scaleTo(.2f, 1.1f), scaleTo(.2f, 1)));
    if (left() > 0) return;
    // Stopped before the kitchen is told, so the end is announced only once.
    stopTimer();
    stage().audio().effect("shop open close.mp3");
    truck().TimerOverCallback();
}

// ---- Pause and end ----

void PATopPanel::PauseAllActivity() { truck().freeze(true); }
void PATopPanel::ResumeAllActivity() { truck().freeze(false); }

LevelOutcome PATopPanel::outcome(bool won) const {
    // Designated initialisers have to follow the order in which LevelOutcome declares its fields.
    return {.won = won,
            .coins = earnCoin,
            .tips = earnTips,
            .customers = customersEntered,
            .dishes = dishesServed,
            .reached = targetAchieved,
            .target = targetAmount};
}

void PATopPanel::WinningAnimation(FoodTruckBase& scene, ChefClass& chef) {
    chef.removeAllItemFromChefHand();
    chef.Animation_Win();
    goalIcon->parent()->run(times(3, seq(scaleTo(.2f, 1.1f), scaleTo(.2f, 1))));
    level.LevelFailedGoal = FailReasonLevelWon;
    // The wait runs on the chef but uses the panel and the scene by address, so both must still
    // exist 3 seconds later. The goal's bouncing takes 1.2 seconds and is over by then.
    chef.run(seq(wait(3), call([this, &scene] {
                     PauseAllActivity();
                     if (level.isPractise)
                         leavePractice();
                     else
                         doors.levelComplete(scene, outcome(true));
                 })));
}

void PATopPanel::leavePractice(float fade) {
    level.isPractise = false;
    stage().audio().stopAll();
    // Without a hub the scene stays, though practice has been switched off and the sound stopped.
    if (Scene* hub = doors.hub()) stage().replace(hub, fade);
}

}  // namespace game
