/*
 * Runs one level frame by frame: the constructor sets up the progress, the doors and the kitchen,
 * then each step() lets the player tap, moves the stage on and counts what changed. The level's
 * end arrives through the doors, which store the outcome and the result while the stage moves.
 * Since doors, level and hints are global, the destructor empties them for the next playthrough.
 */
#include "player/playthrough.h"

#include <algorithm>
#include <utility>

#include "play/character.h"
#include "play/pa_top_panel.h"
#include "player/reached_level.h"
#include "state/boosters.h"
#include "trucks/trucks.h"
#include "ui/doors.h"

namespace game {

static constexpr double patience = 120;  // seconds without any event: the level is stuck

Playthrough::Playthrough(const LevelToPlay& played) : stage_({.seed = played.seed}) {
    frame = {}, arrivals = {};
    reachLevel(played.truck, played.level, played.subLevel);
    // Comes after reachLevel(), which sets up the configuration anew, and before the kitchen is
    // built.
    for (int booster : played.boosters) setBoosterSelectedFromStartUp(booster, true);
    // The offer is answered on the spot, so no popup holds up the level.
    doors.secondChance = [](Node& truck, int) { dynamic_cast<FoodTruckBase&>(truck).AdvicePopupCallback(); };
    doors.levelComplete = [this](Node&, const LevelOutcome& how) {
        outcome = how;
        result_ = how.won ? Result::Won : Result::Lost;
    };
    stage_.replace(kitchenScene(played.truck));
    // A frame without length: the kitchen is asked for after it, and the clock still stands at 0.
    stage_.step(0);
    kitchen_ = FoodTruckBase::running();
    if (played.idle) return;
    player_ = std::make_unique<Player>(*kitchen_);
    player_->tellsTaps = played.tellsTaps;
}

// One of the doors holds this object, so it mustn't outlive it.
Playthrough::~Playthrough() { doors = {}, frame = {}, level = {}, hint = {}, arrivals = {}; }

Playthrough::Result Playthrough::step() {
    if (player_) player_->play();
    stage_.step(1 / 60.f);
    watch();
    // A level that ended in this very frame keeps its result. Only one still running can be stuck,
    // and its outcome is then taken as not won.
    if (result_ == Result::Running && seconds() - lastEvent_ > patience) {
        result_ = Result::Stuck;
        outcome = kitchen_->topPanel->outcome(false);
    }
    return result_;
}

Playthrough::Result Playthrough::toTheEnd() {
    while (step() == Result::Running) {}
    return result_;
}

// How many are in `now` that weren't there before.
template <class T>
static int newIn(const std::vector<T>& now, const std::vector<T>& before) {
    return int(std::ranges::count_if(now, [&](T one) { return !std::ranges::count(before, one); }));
}

void Playthrough::watch() {
    auto guests = kitchen_->customers();
    std::erase_if(guests, [](auto* guest) { return guest->state() != Character::State::Waiting; });
    const int served = kitchen_->topPanel->dishesServed;
    // Somebody who leaves is an event too, as is each change in the dishes served. The comparisons
    // need the last frame's guests, so waiting_ is replaced only afterwards.
    if (guests != waiting_ || served != served_) lastEvent_ = seconds();
    customers += newIn(guests, waiting_);
    waiting_ = std::move(guests);
    served_ = served;

    std::vector<const Spot*> burntNow;
    for (const Spot* spot : kitchen_->spots())
        if (spot->isItemReady && spot->isBurned) burntNow.push_back(spot);
    if (!hint.isDustbinHint) burnt += newIn(burntNow, burntThere_);  // that lesson brings its own
    // Kept up during the lesson too, or its burnt dish would be counted as new once the lesson is
    // over.
    burntThere_ = std::move(burntNow);
}

}  // namespace game
