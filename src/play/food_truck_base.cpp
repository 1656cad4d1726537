/*
 * Builds a kitchen from its table and turns taps into the chef's work. A tap is offered to the
 * stations, which may queue a spot; five times a second playChef looks at the front of that queue
 * and sends the chef off if he is free. The spot stays queued until he reaches it, and then its
 * station does the work. Opened popups and a pending failure hold the queue where it is.
 */
#include "play/food_truck_base.h"

#include <utility>

#include "play/chef.h"
#include "play/pa_top_panel.h"
#include "state/achievements.h"
#include "state/boosters.h"
#include "state/truck_table.h"

namespace game {

// Only a reference is kept, and the destructor reads it again, so the table must outlive the
// kitchen.
FoodTruckBase::FoodTruckBase(const KitchenTable& table) : table_(table) {}

FoodTruckBase::~FoodTruckBase() {
    for (auto sound : table_.preloads) stage().audio().unload(std::string(sound));
}

FoodTruckBase* FoodTruckBase::running() {
    return stage().scene() ? stage().scene()->find<FoodTruckBase>() : nullptr;
}
FoodTruckBase* FoodTruckBase::around(const Node& node) { return node.above<FoodTruckBase>(); }

// ---- Building ----

bool FoodTruckBase::init() {
    noBurningBooster = getBoosterSelectedFromStartUp(NoBurning);
    instaCookBooster = getBoosterSelectedFromStartUp(ZeroCookingTime);
    // Reads noBurningBooster, so the boosters must be fetched first.
    decideBurning();
    build();
    add(topPanel = create<PATopPanel>(), 1000);  // before the customers: it resets their numbers
    if (getBoosterSelectedFromStartUp(MoreCustomers)) {
        // The level's total and the panel's target rise together, or the two would disagree about
        // how many are to come.
        level.LevelTotalCustomer += 2;
        topPanel->IncCustomerTarget(2);
    }
    playLayer->add(chef = create<ChefClass>(), 30);
    chef->pos = table_.chefAt;
    chef->showCharacterAngle(table_.chefFacing);
    for (auto sound : table_.preloads) stage().audio().preload(std::string(sound));

    pos = {frame.WidthAdjust, frame.HeightAdjust};
    listen({.began = [this](const Touch&) { return tapsAccepted_; },
            .ended = [this](const Touch& touch) { onTap(touch.at); }});
    every("playChef", .2f, [this] { playChef(); });
    run(call([this] { StartView(); }));
    updates(true);
    return true;
}

void FoodTruckBase::build() {
    add(playLayer = create<Layer>(), 1);
    playLayer->pos = table_.layerAt;
    scenery_ = std::make_unique<Props>(*this, table_.scenery, Props::Base{});
    for (const StationRow& row : table_.stations)
        stations_.push_back(std::visit([this](const auto& one) { return makeStation(*this, one); }, row));
    // Stations are asked in this order, so within one aim the table's own stations win over the
    // counter, and the counter over the dustbin.
    stations_.push_back(makeCounter(*this));
    stations_.push_back(makeDustbin(*this));
}

// ---- Taps ----

Vec2 FoodTruckBase::inKitchen(Vec2 world) const { return playLayer->fromWorld(world); }

void FoodTruckBase::onTap(Vec2 world) {
    // Asked again although the touch began with taps accepted: the level may have ended before the
    // finger was lifted.
    if (!tapsAccepted_ || topPanel->handles(world)) return;
    // The aim is the outer loop: a dish at the last station goes before an order bubble at the
    // first.
    for (Aim aim : {Aim::Dish, Aim::Order, Aim::Stock, Aim::Picture, Aim::Rest})
        for (auto& station : stations_)
            if (station->tap(world, aim)) return;
}

std::vector<Spot*> FoodTruckBase::spots() const {
    std::vector<Spot*> all;
    for (auto& station : stations_) all.insert(all.end(), station->spots().begin(), station->spots().end());
    return all;
}

Spot* FoodTruckBase::spot(int identity) const {
    for (Spot* spot : spots())
        if (spot->identity == identity) return spot;
    return nullptr;
}

int FoodTruckBase::machineFor(int dish) const {
    const auto makes = [dish](const auto& row) {
        // Rows of stations without a dishes list count as making nothing, so new kinds of rows
        // need no change here.
        if constexpr (requires { row.dishes; })
            return std::ranges::count(row.dishes, dish) ? row.item : 0;
        else
            return 0;
    };
    for (const StationRow& row : table_.stations)
        if (const int machine = std::visit(makes, row)) return machine;
    return 0;
}

// ---- The chef ----

void FoodTruckBase::addActionInQ(Spot& spot) { chefQueue_.push_back(&spot); }

bool FoodTruckBase::chefGoesTo(const Spot& spot) const {
    return std::ranges::find(chefQueue_, &spot) != chefQueue_.end();
}

void FoodTruckBase::playChef() {
    // failPending_ covers the time between a failure and its popup, the tag the time after.
    if (failPending_ || tagged(OverlayPopupTag) || chefQueue_.empty() || chef->getIsChefBusy()) return;
    Spot& next = *chefQueue_.front();
    // A lesson may point at a machine that works by itself before its dish is done.
    if (lessonRuns() && !next.isItemReady && next.station.works()) return;
    chef->MoveTowards(next.row, [&] { ChefReachCallback(next); });
}

void FoodTruckBase::ChefReachCallback(Spot& spot) {
    // Taken off before the station works, so that chefGoesTo no longer counts this visit. A busy
    // spot loses its turn; it isn't queued again.
    chefQueue_.pop_front();
    spot.tick(false);
    spot.isBusy ? chef->Animation_WrongItem() : spot.station.arrive(spot);
}

void FoodTruckBase::emptyChefQueue() {
    chef->stand();
    // The queue is emptied first and the ticks go afterwards, so nothing that asks meanwhile finds
    // a stale entry.
    for (Spot* queued : std::exchange(chefQueue_, {})) queued->tick(false);
}

void FoodTruckBase::countDish(int dish) {
    if (std::ranges::find(table_.uncountedDishes, dish) == table_.uncountedDishes.end())
        addAchievementPrepareDish();
}

void FoodTruckBase::IncChefSpeed() {
    topPanel->hideSpeedUpButton();
    chef->moveFactor = .1f;
}

// The booster wins even in a lesson. For cookingTime(8, 2) that means .1 with it, 2 in a lesson
// and 8 otherwise; without a second number a lesson takes the table's lessonTime.
float FoodTruckBase::cookingTime(float seconds, float inLesson) const {
    if (instaCookBooster) return .1f;
    if (!hint.isHintAvailable) return seconds;
    return inLesson > 0 ? inLesson : table_.lessonTime;
}

}  // namespace game
