/*
 * Plays a kitchen in turns, each of which looks at everything afresh and then makes one tap at
 * most. A lesson on show takes the whole turn; otherwise look() first fills the guests, the hand
 * and the lists of missing and spare dishes, which the rules after it read. The rules are tried
 * from the most to the least pressing, and the first that taps ends the turn. To get a dish made,
 * they ask the ways, which go back from the dish through its sources and ingredients to the one
 * spot to tap next.
 */
#include "player/player.h"

#include <algorithm>
#include <cstdio>

#include "play/character.h"
#include "play/chef.h"
#include "play/cooking_place.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "state/truck_lookups.h"

namespace game {

namespace {

constexpr double betweenTaps = .25, betweenLooks = .05;  // seconds
constexpr double lastMoment = 3;                         // seconds before a dish burns
// 101 is above full patience, so that serve(anybody) passes over nobody for being patient.
constexpr float urgent = 45, anybody = 101;              // of 100 points of patience

bool has(const std::vector<int>& items, int item) { return std::ranges::count(items, item) > 0; }

// Takes one of them away. False: there is none.
bool strike(std::vector<int>& items, int item) {
    // Just one of several equals goes, so that two orders of a dish need two dishes.
    const auto found = std::ranges::find(items, item);
    if (found == items.end()) return false;
    items.erase(found);
    return true;
}

// What a recipe still lacks, with this already there.
std::vector<int> lacking(std::vector<int> ingredients, const std::vector<int>& there) {
    // Duplicates count, and what the recipe doesn't need is ignored: {1, 1, 2} with {1, 3} there
    // still lacks {1, 2}.
    for (int item : there) strike(ingredients, item);
    return ingredients;
}

}  // namespace

Vec2 middleOf(const Spot& spot) {
    // A rectangle given for taps goes first and is measured in the play layer. Without one, it is
    // the middle of the named prop, or of the spot itself if no prop is named.
    const Rect& box = spot.row.taps;
    if (box != Rect{}) return spot.station.kitchen.playLayer->toWorld(box.centre());
    const Node& area = spot.row.tapOn.empty() ? static_cast<const Node&>(spot) : *spot.props[spot.row.tapOn];
    return area.toWorld(area.size().middle());
}

Player::Player(FoodTruckBase& kitchen) : kitchen_(kitchen), sources_(sourcesOf(kitchen)) {
    for (size_t i = 0; i < kitchen.table().stations.size(); ++i) {
        // The stations stand in the same order as their rows in the table, so one index serves
        // both. Plates are in spots_ too, so a dish on a plate is found like one on a machine.
        const auto& spots = kitchen.stations()[i]->spots();
        spots_.insert(spots_.end(), spots.begin(), spots.end());
        if (std::holds_alternative<PlatesRow>(kitchen.table().stations[i])) plates_ = spots;
    }
}

void Player::play() {
    const double now = stage().seconds();
    if (now < nextLook_) return;
    // Holds if this turn ends without a tap; tap() puts the next look off further.
    nextLook_ = now + betweenLooks;
    // Even when the lesson gives nothing to tap, the other rules stay out of its way.
    if (const auto* lesson = kitchen_.hintLayer()) {
        follow(*lesson);
        return;
    }
    look();
    // These machines need no chef, so they are started even while he is busy. All the other rules
    // wait for him.
    if (startMachine() || kitchen_.chef->getIsChefBusy()) return;
    // Whoever has less than 45 points left is served before anything is cooked or fetched, the
    // others only when neither can go on.
    throwAway() || rescue() || serve(urgent) || cook() || fetch() || serve(anybody) || tidyUp() || makeRoom();
}

// ---- Taps ----

bool Player::tap(Vec2 world, int station) {
    if (tellsTaps) tell(station);
    stage().touchBegan(world);
    stage().touchEnded(world);
    nextLook_ = stage().seconds() + betweenTaps;
    return true;
}

bool Player::tap(const Spot* spot) { return spot && tap(middleOf(*spot), spot->identity); }

void Player::tell(int station) const {
    const auto list = [](const char* what, const std::vector<int>& items) {
        std::fprintf(stderr, "%s", what);
        for (int item : items) std::fprintf(stderr, " %d", item);
    };
    std::fprintf(stderr, "%6.2f  station %d", stage().seconds(), station);
    list(", carries", hand_.dishes);
    list("", hand_.raws);
    list(", lacks", missing_);
    list(", to spare", spare_);
    std::fprintf(stderr, "\n");
}

// He taps where the light is. A page closes at any tap.
bool Player::follow(const WalkThroughHint& lesson) {
    if (!lesson.visible) return false;
    if (lesson.page != WalkThroughHint::Page::None) return tap({900, 300}, 0);
    const int step = lesson.getCurrentHint();
    return tap(kitchen_.toWorld(kitchen_.getHintPosition(step)), step);
}

// ---- What he sees ----

void Player::look() {
    guests_ = kitchen_.customers();
    // The orders of those who can't be served yet don't count: dishes for them are neither missing
    // nor kept from being spare.
    std::erase_if(guests_, [](auto* guest) { return !guest->canBeServed() || !guest->isEnableTouch(); });
    // Those with equal patience keep the kitchen's order.
    std::ranges::stable_sort(guests_, {}, &Character::getCustomerProgress);

    hand_ = {};
    const ChefHand& hand = kitchen_.chef->hand();
    for (const auto& [item, burnt] : hand.items()) {
        // A burnt dish is only flagged and can't answer an order, but it still takes up room
        // below.
        hand_.burnt |= burnt;
        if (!burnt) (hand.isDish(item) ? hand_.dishes : hand_.raws).push_back(item);
    }
    hand_.room = hand.capacity - int(hand.items().size());

    // Emptied spots are forgotten first. try_emplace() then keeps the time at which a dish was
    // first seen ready, which rescue() counts from.
    std::erase_if(readySince_, [](const auto& seen) { return !seen.first->isItemReady; });
    for (const Spot* spot : spots_)
        if (spot->isItemReady) readySince_.try_emplace(spot, stage().seconds());

    missing_.clear();
    // Each order uses up one dish, beginning with the least patient guest. With 5 and 9 there and
    // orders for 5, 5 and 7, the missing ones are 5 and 7, and 9 is to spare.
    spare_ = thereOrComing();
    for (const Character* guest : guests_)
        for (int dish : guest->getActivityList())
            if (!strike(spare_, dish)) missing_.push_back(dish);
}

std::vector<int> Player::thereOrComing() const {
    std::vector<int> dishes = hand_.dishes;
    for (const Spot* spot : spots_)
        if (spot->isBusy || (spot->isItemReady && !spot->isBurned)) dishes.push_back(spot->receipe);
    return dishes;
}

// Where a dish is done and can still be served.
Spot* Player::waiting(int dish) const {
    const auto spot = std::ranges::find_if(spots_, [dish](const Spot* one) {
        return one->isItemReady && !one->isBurned && one->receipe == dish;
    });
    return spot == spots_.end() ? nullptr : *spot;
}

bool Player::mayThrowAway() const { return !kitchen_.topPanel->asks(GoalNoDustbin); }

// ---- Ways ----

const Source* Player::sourceOf(int item) const {
    const auto source = std::ranges::find(sources_, item, &Source::item);
    return source == sources_.end() ? nullptr : &*source;
}

Spot* Player::wayTo(int item) const {
    const Source* source = sourceOf(item);
    if (!source) return nullptr;
    // What can always be had needs no search. A finished one is taken next, and for one already
    // under way the answer is null, so that he waits instead of starting a second.
    if (source->always()) return source->starter;
    if (Spot* ready = waiting(item)) return ready;
    const bool comes = std::ranges::any_of(
        spots_, [item](const Spot* spot) { return spot->isBusy && spot->receipe == item; });
    return comes ? nullptr : wayToStart(*source);
}

Spot* Player::wayToStart(const Source& source) const {
    if (source.blocked()) return nullptr;
    // The one where most of it waits already
    Spot* best = nullptr;
    // More than a recipe lacks, so that the first usable place is taken. Later ones must lack
    // less, so among equals the first stays.
    size_t least = 100;
    for (Spot* place : source.places) {
        const size_t lacks = lacking(source.ingredients, source.stockAt(*place)).size();
        if (!place->free() || lacks >= least || wouldSpoil(source, *place)) continue;
        best = place;
        least = lacks;
    }
    if (!best) return nullptr;
    // Only the first ingredient is looked for. If it must itself be made, wayTo() comes back here
    // for it.
    if (source.feed == Feed::Shelf) return wayTo(source.ingredients.front());
    if (source.feed == Feed::Hand) return wayToLoad(source, *best);
    return source.toStartAt(best);
}

// What waits there is for another order, and would make a third dish with these ingredients.
bool Player::wouldSpoil(const Source& source, Spot& place) const {
    const std::vector<int> stock = source.stockAt(place);
    // Everything there belongs to this recipe, so nothing can be spoilt.
    if (lacking(stock, source.ingredients).empty()) return false;
    bool awaited = false, mixesUp = false;
    // Only dishes made on the same places matter. Say this recipe is {1, 2} and 3 lies there. A
    // missing dish of {3, 4} makes it awaited; a dish of {1, 2, 3} mixes up, as the 3 it needs
    // besides 1 and 2 is there already. Both together rule the place out.
    for (const Source& other : sources_) {
        if (&other == &source || other.places != source.places) continue;
        const auto rest = lacking(other.ingredients, source.ingredients);
        awaited |= has(missing_, other.item) && lacking(stock, other.ingredients).empty();
        mixesUp |= !rest.empty() && lacking(rest, stock).empty();
    }
    return awaited && mixesUp;
}

Spot* Player::wayToLoad(const Source& source, Spot& place) const {
    Spot* target = source.toStartAt(&place);
    // With a recipe of {1, 2, 3}, 1 on the place and 2 in the hand, he has {2, 3} to bring and {3}
    // to fetch, and so brings something.
    const auto toBring = lacking(source.ingredients, source.stockAt(place));
    const auto toFetch = lacking(lacking(toBring, hand_.raws), hand_.dishes);
    const bool brings = toFetch.size() < toBring.size();
    if (toFetch.empty()) return target;
    // With a full hand he still goes for more if he carries raw items and nothing that helps here.
    if (hand_.room > 0 || (!brings && !hand_.raws.empty()))
        for (int item : toFetch)
            if (Spot* way = wayTo(item)) return way;
    // Nothing more can be fetched now, so he puts down what he has. With nothing of use he waits.
    return brings ? target : nullptr;
}

// ---- Work ----

bool Player::startMachine() {
    // What can't burn is made ahead, without an order. What burns is started only for a dish that
    // is missing.
    for (const Source& source : sources_)
        if (source.feed == Feed::Tap && !source.always() && (!source.burns || has(missing_, source.item)) &&
            tap(wayToStart(source)))
            return true;
    return false;
}

bool Player::throwAway() {
    if (!mayThrowAway()) return false;
    // The hand is emptied first. A burnt dish on its place is tapped only while there is room.
    if (hand_.burnt) return tap(kitchen_.spot(kitchen_.table().dustbin.id));
    const auto burnt =
        std::ranges::find_if(spots_, [](auto* spot) { return spot->isItemReady && spot->isBurned; });
    return burnt != spots_.end() && hand_.room > 0 && tap(*burnt);
}

// Where nothing may burn, he takes a dish off the fire in time, also when nobody wants it.
bool Player::rescue() {
    if (kitchen_.isNoBurning || !kitchen_.topPanel->asks(GoalNoBurntFood) || hand_.room <= 0) return false;
    const int truck = kitchen_.table().truck;
    for (const Source& source : sources_)
        for (const Spot* place : source.places) {
            // Several dishes can share a place, so the one lying there must be this source's own.
            if (!source.burns || !place->isItemReady || place->receipe != source.item) continue;
            const float keeps =
                getItemBurningTime(source.item, getActivityPatience(truck, source.item, true, false));
            // A dish that keeps for 10 seconds is taken after 7. look() has noted each ready spot
            // earlier in this turn; for one it hadn't, at() would throw.
            if (stage().seconds() - readySince_.at(place) > keeps - lastMoment) return tap(place);
        }
    return false;
}

bool Player::cook() {
    // The missing dishes stand in the order of their guests' patience. One that can't go on now is
    // passed over, so it doesn't hold up the next.
    for (int dish : missing_) {
        const Source* source = sourceOf(dish);
        if (source && !source->always() && source->feed != Feed::Tap && tap(wayToStart(*source))) return true;
    }
    return false;
}

bool Player::fetch() {
    if (hand_.room <= 0 && hand_.raws.empty()) return false;
    // A copy, from which each order strikes its dish: with one 5 in the hand and two orders for
    // it, the second is still fetched.
    auto carried = hand_.dishes;
    for (const Character* guest : guests_)
        for (int dish : guest->getActivityList()) {
            if (strike(carried, dish)) continue;
            const Source* source = sourceOf(dish);
            if (tap(source && source->always() ? source->starter : waiting(dish))) return true;
        }
    return false;
}

bool Player::serve(float patienceBelow) {
    for (const Character* guest : guests_) {
        // The guests are sorted by patience, so nobody after this one is below the limit either.
        if (guest->getCustomerProgress() >= patienceBelow) return false;
        const auto& order = guest->getActivityList();
        const bool brings = std::ranges::any_of(order, [&](int dish) { return has(hand_.dishes, dish); });
        if (brings || order.empty())  // who has got everything and still stands there sleeps
            return tap(guest->orderBubble->toWorld(guest->orderBubble->size().middle()),
                       guest->counterPlace + 1);
    }
    return false;
}

// What nobody wants now waits on a plate, and doesn't burn.
bool Player::tidyUp() {
    const auto plate = std::ranges::find_if(plates_, &Spot::free);
    for (int dish : hand_.dishes)
        if (has(spare_, dish)) {
            if (plate != plates_.end()) return tap(*plate);
            // Without a free plate a spare dish is thrown away only if it blocks a full hand while
            // something is missing.
            if (!hand_.room && !missing_.empty() && mayThrowAway())
                return tap(kitchen_.spot(kitchen_.table().dustbin.id));
        }
    // From here on he takes a spare dish off a machine where it would burn, and a later turn puts
    // it down. Hence he needs both a free plate and room in the hand.
    if (plate == plates_.end() || !hand_.room) return false;
    for (int dish : spare_) {
        const Source* source = sourceOf(dish);
        const Spot* spot = waiting(dish);
        // Dishes already on plates are left out, or he would carry them round from plate to plate.
        if (spot && source && source->burns && !has(hand_.dishes, dish) &&
            std::ranges::find(plates_, spot) == plates_.end())
            return tap(spot);
    }
    return false;
}

// An order can't be begun while dishes that nobody wants lie on all places of its machine.
bool Player::makeRoom() {
    const auto unwanted = [this](const Spot* place) {
        return place->isItemReady && has(spare_, place->receipe);
    };
    for (int dish : missing_) {
        const Source* source = sourceOf(dish);
        // all_of() is true for no places at all, and front() needs one, so an empty list is ruled
        // out first.
        if (hand_.room > 0 && source && !source->places.empty() &&
            std::ranges::all_of(source->places, unwanted))
            return tap(source->places.front());
    }
    return false;
}

}  // namespace game
