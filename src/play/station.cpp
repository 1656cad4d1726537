/*
 * Puts up the spots of a kitchen's stations, keeps their marks and bubbles, and finds out which
 * spot a finger meant. A station turns its table rows into open places, which become spots, and
 * shut ones, which get parts only. A tap is tried for one aim at a time, and the first spot that
 * accepts it and fits the lesson has it; by default that queues the chef. What waits at a spot is
 * kept in plain values, which change together with the pictures.
 */
#include "play/station.h"

#include <utility>

#include "play/food_truck_base.h"
#include "play/kitchen_feedback.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "ui/effects.h"
#include "ui/sound.h"

namespace game {

// ---- Spot ----

static Node& groundOf(const FoodTruckBase& kitchen, const SpotRow& row) {
    // A piece of scenery that isn't built at this level gives null, and the spot then hangs in the
    // play layer.
    Node* ground = row.on.empty() ? nullptr : (*kitchen.scenery())[row.on];
    return ground ? *ground : *kitchen.playLayer;
}

// The picture is put up before its parts are.
static MSSprite& putUp(MSSprite& spot, const FoodTruckBase& kitchen, const SpotRow& row) {
    spot.setPicture(row.picture);
    spot.pos = row.at;
    spot.anchor = row.anchor;
    spot.rotation = row.turn;
    scaleAsBuilt(spot, row.scale);
    // A Clear spot stays visible with no opacity, so it still passes the test in touches(). Ready
    // and Hidden ones don't.
    spot.visible = row.look != Look::Ready && row.look != Look::Hidden;
    if (row.look == Look::Clear) spot.opacity = 0;
    groundOf(kitchen, row).add(&spot, row.z);
    return spot;
}

// The picture is put up while props is being initialised, because the parts are built on it. The
// members declared after props, such as the mark and the stock, don't exist yet at that moment.
// The site's parts must not be null.
Spot::Spot(Station& station, const SpotRow& row, const Site& site)
    : station(station),
      row(row),
      identity(row.id),
      index(site.place),
      props(
          station.kitchen, *site.parts,
          {&putUp(*this, station.kitchen, row), row.look, row.at, site.place, site.itemLevel, row.picture}) {
    // A row with a box of its own sets no tap area. Otherwise it is the part named by tapOn, or
    // the whole picture if no name is given.
    if (row.taps == Rect{}) tapArea_ = row.tapOn.empty() ? this : props[row.tapOn];
    if (row.tick == Off) return;
    mark_ = createMSSprite(*station.kitchen.playLayer, "CommonItemtickMark.png", row.tick, TickZ);
    hideRightMarkGL(*mark_);
}

void Spot::serve(int dish, bool burnt) {
    receipe = dish;
    isBurned = burnt;
    isItemReady = true;
    props.dishWaits(true);
}

// The old dish number stays, and so does isBusy: a spot that is still at work isn't free() after
// this.
void Spot::clear() {
    isItemReady = isBurned = false;
    props.dishWaits(false);
}

bool Spot::touches(Vec2 world) const {
    return visible && (row.taps.has(station.kitchen.inKitchen(world)) || isTapped(tapArea_, world, true));
}

// Bare bubbles have no opacity and take no taps, so the finger is left for the next aim.
bool Spot::hasStockAt(Vec2 world) const {
    return std::ranges::any_of(stockBubbles_, [world](const Node* bubble) {
        return bubble->opacity > 0 && isTapped(bubble, world);
    });
}

// One with a box of its own shares its pictures with another machine.
bool Spot::hasPartAt(Vec2 world) const {
    if (!visible || row.taps != Rect{}) return false;
    return props.seenAt(world) || (parent() != station.kitchen.playLayer && isTapped(parent(), world));
}

void Spot::tick(bool on) {
    ticked_ = on;
    if (mark_) on ? showRightMarkGL(*mark_) : hideRightMarkGL(*mark_);
}

// Bubbles with what waits here, at the points of the row.
void Spot::setStock(std::vector<int> items, bool bare) {
    // The list is emptied before the old bubbles go. As items is a copy, a caller may pass stock()
    // itself.
    for (Node* bubble : std::exchange(stockBubbles_, {})) bubble->remove();
    stock_ = std::move(items);
    for (size_t i = 0; i < stock_.size(); ++i) {
        // With two points in the row, a third ingredient goes to the place of the dish bubble.
        const Vec2 at = i < row.stock.size() ? row.stock[i] : row.bubble;
        auto* bubble =
            createMSSprite(*station.kitchen.playLayer, "CommonItemPopup1.png", at, stockZ(row.rear));
        if (bare) bubble->opacity = 0;
        auto* item = createMSSprite(*bubble, getItemImageNamePA1(stock_[i], false), bubble->size().middle());
        AdjustScale1(*item, bare ? 60 : station.kitchen.table().stockFit);
        stockBubbles_.push_back(bubble);
    }
}

Vec2 Spot::finger() const {
    for (Vec2 point : {row.finger, row.bubble, row.tick})
        if (point != Off) return point;
    return pos;
}

// ---- Station ----

// Pictures come in the order of the table. Of bubbles and parts, the nearest place comes first.
std::vector<Spot*> Station::spotsAt(Vec2 world, Aim aim) const {
    const auto hit = [=](const Spot* spot) {
        if (aim == Aim::Dish) return spot->hasDishAt(world);
        if (aim == Aim::Stock) return spot->hasStockAt(world);
        return aim == Aim::Picture ? spot->touches(world) : aim == Aim::Rest && spot->hasPartAt(world);
    };
    std::vector<Spot*> found;
    std::ranges::copy_if(spots_, std::back_inserter(found), hit);
    if (aim == Aim::Picture) return found;
    // Here a hit on one place makes all of them candidates, and the distance to the finger
    // decides.
    if (aim == Aim::Rest && sharesParts() && !found.empty()) found = spots_;
    const Vec2 finger = kitchen.inKitchen(world);
    // Fingers at x 100, 200 and 300 and a tap at 190 on the same height give the order 200, 100,
    // 300. Equal distances keep the table's order.
    std::ranges::stable_sort(found, {}, [=](const Spot* spot) { return distance(spot->finger(), finger); });
    return found;
}

bool Station::tap(Vec2 world, Aim aim) {
    for (Spot* spot : spotsAt(world, aim)) {
        // A spot that refuses doesn't swallow the tap: the next one is tried, and in the end false
        // passes it on.
        if (!takesTap(*spot) || !kitchen.lessonTakes(spot->lessonStep)) continue;
        Sound_CommonTap();
        TapEffect(*spot, spot->scale.x, spot->scale.y);
        tapped(*spot);
        return true;
    }
    return false;
}

void Station::queue(Spot& spot, bool ticked) {
    kitchen.addActionInQ(spot);
    if (ticked) spot.tick(true);
}

void Station::teachAt(size_t place, int item) {
    // The place counts among the open spots, not the table's rows. One that isn't open is passed
    // over.
    if (place >= spots_.size()) return;
    spots_[place]->lessonStep = kitchen.table().stepsByStation ? spots_[place]->identity : item;
}

// Two hands carry two ingredients: those are put in before the next ones are fetched.
std::vector<int> Station::stepsToBring(int dish, int here) const {
    std::vector<int> steps;
    for (int fetched = 0; int ingredient : getReceipe(dish)) {
        // Ingredients a, b, c and d give the steps for a and b, then here, then those for c and d.
        // The count is of ingredients, even if one has no steps.
        if (fetched > 0 && fetched % 2 == 0) steps.push_back(here);
        std::ranges::copy(kitchen.lessonFor(ingredient), std::back_inserter(steps));
        ++fetched;
    }
    return steps;
}

bool Station::works() const { return std::ranges::any_of(spots_, &Spot::isBusy); }

// Rows with the same id are one place at different levels: it has one number and one lock.
Station::Places Station::openPlaces(const std::vector<SpotRow>& rows, const std::vector<SpriteRow>& parts,
                                    int item) {
    // Without an item the level is 1.
    const int truck = kitchen.table().truck, level = item ? getItemLevel(truck, item) : 1;
    Places places;
    int place = -1, id = 0, locked = 0;
    for (const SpotRow& row : rows) {
        // Counted before any row is skipped, so a place keeps its number at each level. Ids 7, 7,
        // 8 give 0, 0, 1. Equal ids must stand side by side, and the first must not be 0.
        if (std::exchange(id, row.id) != row.id) ++place;
        const Spot::Site site{place, level, &parts};
        if (level > row.toLevel) continue;
        if (level >= row.opensAt && getReachLevel(truck) >= row.fromTruckLevel)
            places.push_back({&row, site});
        else if (std::exchange(locked, row.id) != row.id)
            locks_.push_back(std::make_unique<Props>(
                kitchen, parts, Props::Base{nullptr, Look::Locked, row.at, place, level}));
    }
    // These point into rows, which may be a temporary list, so they must be used up before it
    // goes.
    return places;
}

}  // namespace game
