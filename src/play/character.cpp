// What a customer does: he comes, waits, is served, pays and goes. How that looks is in character_show.cpp.
#include "play/character.h"

#include <algorithm>
#include <cmath>

#include "play/top_panel/level_score.h"
#include "state/level_goals.h"
#include "state/level_table.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"

namespace game {

// Brings a pooled customer back for a new visit. What the last one left running or showing is
// undone here, so a new field that changes during a visit needs its reset here too.
void Character::ActivateChar(const std::vector<int>& order, bool like) {
    stopActions();
    setZ(3);
    visible = bubbles_->visible = true;
    // AutoServeAction fades the figure out, and without this he would come back unseen.
    skeleton->opacity = 255;
    state_ = State::WalkingIn;
    touchable_ = false;
    customerType = getCustomerTypeGL(look);
    order_ = order;
    // A longer order is cut: of four dishes the first three stay, or two for the listener. The
    // bubble has three slots and a layout for up to three.
    order_.resize(std::min(order.size(), customerType == CustomerMusicListener ? 2 : items_.size()));
    coins_ = tips_ = 0;
    givesLike = like;
    isLikeShown = like_->visible = false;
    // From level 3 on, and then for about half of the visits.
    speaksOnEntry = level.WhichLevel >= 3 && stage().random().between(0, 1);

    orderBubble->stopActions();
    speech_->stopActions();
    orderBubble->scale = speech_->scale = {0, 0};
    patience_->stopActions();
    // Full, but standing still. It starts to run down in startProgress, after his order has been
    // shown.
    patience_->setPercent(100);
    bar_->visible = false;
    for (Particles* effect : {notes_, music_, wave_, stars_}) effect->stop();
    updates(true);
}

void Character::deactivate() {
    state_ = State::Away;
    visible = bubbles_->visible = false;
    patience_->stopActions();
    stopActions();
    updates(false);
}

void Character::update(float) {
    // The bubbles hang in the play layer and not on him, so they have to be moved along by hand.
    bubbles_->pos = pos;
    colourBar();
    refreshLike();
    IdleAnimation();
}

// He keeps behind those who still wait.
void Character::walkAway(float seconds) {
    state_ = State::Leaving;
    // The place is free as soon as he turns to go, while he can still be seen walking.
    arrivals.CounterStateGL.at(size_t(counterPlace)) = 0;
    stopActions();
    hideThinkingPopup();
    hideTextThinking();
    setZ(std::min(z(), 4));
    WalkAnimation();
    // A hop takes about 0.3 seconds: a walk of 2 seconds has 7 of them, rounded up. The run is set
    // after stopActions, which would otherwise end it.
    run(seq(jumpBy(seconds, {1000, 80}, 10, int(std::ceil(seconds / .3f))), call([this] { deactivate(); })));
}

// ---- Patience ----

float Character::getCustPatience() const { return getCustWaitingTime(level.RunningTruck); }

// Beginners of the game don't hear of patience before their fourth level, and practice has time.
bool Character::hasPatienceBar() const {
    const bool beginner =
        level.RunningTruck == TruckSequence.front() && getReachLevel(level.RunningTruck) < 4;
    return customerType != CustomerPatient && !level.isPractise && !beginner;
}

// On level 1 the bar can be seen but stands still.
bool Character::losesPatience() const { return hasPatienceBar() && level.WhichLevel > 1; }

void Character::runDownFrom(float percent) {
    patience_->stopActions();
    patience_->setPercent(percent);
    // The time shrinks with what is left, so the speed stays the same: if full patience lasts 40
    // seconds, half of it lasts 20. The percentage is read back from the gauge instead of taken
    // from the argument.
    if (losesPatience()) patience_->run(gaugeTo(getCustPatience() * patience_->percent() / 100, 0));
}

void Character::startProgress() {
    if (hint.isHintAvailable) return;
    // Here the cheered-up time ends. He becomes a general customer, whatever he was before it.
    if (customerType == CustomerLosesPatience) customerType = CustomerGeneral;
    notes_->stop();
    // Adding nothing still restarts the run-down from the present percentage.
    INCProgressBy(0);
}

void Character::INCProgressBy(float percent) { runDownFrom(getCustomerProgress() + percent); }

void Character::setProgressFull(bool effect) {
    runDownFrom(100);
    if (effect) refill_->restart();
}

Character::Mood Character::mood() const {
    const float left = getCustomerProgress();
    // The red customer is angry even with full patience. Anger is tested first, so Restless is
    // left for the values between the two limits.
    if (customerType == CustomerRed || left < AngryBelow) return Mood::Angry;
    return left < RestlessBelow ? Mood::Restless : Mood::Content;
}

// ---- What he pays ----

// Where a goal-style truck asks for something else than coins, each dish brings a fixed sum and no tip.
static bool paysFixedSum() {
    const Truck* running = truck(level.RunningTruck);
    return running && running->goalStyle() &&
           getGoal(level.RunningTruck, level.WhichLevel, level.WhichSubLevel).front() != GoalCoins;
}

void Character::IncEarnCoin(int coins) {
    // With a fixed sum the coins passed in are ignored, and each call adds the truck's multiplier.
    coins_ += paysFixedSum() ? getMultiPlier(level.RunningTruck) : coins;
}

void Character::IncEarnTips(int tips) {
    if (!paysFixedSum()) tips_ += tips;
}

}  // namespace game
