/*
 * Runs a machine by its row: starts and feed decide whether a batch begins on opening, at a tap or
 * when the chef arrives. Each way ends in start, which works out the time and leaves the clock to
 * the CookingPlace. On arrival the finished dish is taken first and only then is the place filled
 * again, so that one visit can do both.
 */
#include "play/cooker.h"

#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/kitchen_feedback.h"
#include "play/stock_rules.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"

namespace game {

// The constructor builds the spots as CookingPlace, which this unchecked cast relies on.
static CookingPlace& asPlace(Spot* spot) { return *static_cast<CookingPlace*>(spot); }

Cooker::Cooker(FoodTruckBase& truck, const CookerRow& row) : Station(truck), row_(row) {
    build<CookingPlace>(row.places, row.parts, row.item);
    teachAt(0, row.item);
}

void Cooker::open() {
    for (Spot* spot : spots()) {
        if (row_.starts == Starts::Itself) start(asPlace(spot), row_.dishes.front());
        // No clock runs on a dish put ready this way, so it doesn't burn.
        if (row_.starts == Starts::ItselfFull) asPlace(spot).putReady(row_.dishes.front(), false);
    }
}

void Cooker::close() {
    for (Spot* spot : spots()) asPlace(spot).stop();
}

void Cooker::stopBurning() {
    // A busy place is still cooking and needs its clock; elsewhere the clock can only be counting
    // towards burning.
    for (Spot* spot : spots())
        if (!spot->isBusy) asPlace(spot).stop();
}

void Cooker::heal() {
    for (Spot* spot : spots()) asPlace(spot).heal();
}

void Cooker::start(CookingPlace& place, int dish) {
    const int truck = kitchen.table().truck;
    const float usual = row_.feed == Feed::Tap ? getMachinePatience(truck, row_.item, false)
                                               : getActivityPatience(truck, dish, true, false);
    const float seconds = kitchen.cookingTime(usual, row_.lessonTime);
    place.start({dish, seconds, row_.burns, row_.starts == Starts::Fed});
    place.props.play(row_.shows, dish, seconds);
}

void Cooker::tapped(Spot& spot) {
    if (row_.feed == Feed::Tap && spot.free())
        start(asPlace(&spot), row_.dishes.front());
    else if (row_.busyRefuses && spot.isBusy)
        kitchen.chef->Animation_WrongItem();
    else
        queue(spot);
}

void Cooker::arrive(Spot& spot) {
    CookingPlace& place = asPlace(&spot);
    ChefHand brought = kitchen.chef->hand();
    // waited is read before take() changes the place; waited without taken means the hand refused.
    const bool waited = place.isItemReady, taken = waited && place.take();
    // With raw 3 and 4 in two hands and dish 9 ready, the hand drops 3 and holds 4 and 9, while
    // brought becomes 3, 4, 9.
    if (taken) {
        // What the dish pushed out of his full hands can still go into the next batch.
        brought = brought.with(kitchen.chef->hand().items().back());
        kitchen.nextHintStep();
    }
    // A machine that isn't Fed starts again once its place is free. While a lesson runs, a visit
    // that took a dish loads nothing.
    if (row_.starts != Starts::Fed ? place.free() : row_.feed == Feed::Visit && !waited)
        start(place, row_.dishes.front());
    else if (row_.feed == Feed::Hand && row_.starts == Starts::Fed && !(taken && kitchen.lessonRuns()))
        load(place, brought);
    if (place.isItemReady && row_.noSpace != Off) addTextPopupGL(*kitchen.playLayer, row_.noSpace);
}

// What fits goes from the hand into the stock, and a complete recipe starts. A dish that found no room in the
// chef's hands blocks the place, unless the new batch uses up what he holds.
void Cooker::load(CookingPlace& place, const ChefHand& brought) {
    Prepared now = CommonPrepareItemGL(brought, place.stock(), row_.dishes, row_.stockSize);
    if (place.isItemReady && !(now.dish && now.hand.hasRoom())) return;
    const bool added = now.stock.size() > place.stock().size();
    // brought may have room for one more than the chef. If 3, 4, 9 go unused, fitting them into
    // two hands drops 3 again and leaves 4 and 9.
    now.hand.fitInto(kitchen.chef->hand().capacity);
    kitchen.chef->setHand(now.hand);
    place.setStock(now.stock, row_.bareStock);
    // Comes after setHand, which made the room this dish needs.
    if (place.isItemReady) place.take();
    if (now.dish)
        start(place, now.dish);
    else if (added)
        kitchen.nextHintStep();
}

// ---- Straight from the shelf ----

int Cooker::dishFromShelf(int raw) const {
    if (row_.feed != Feed::Shelf) return 0;
    // Only a recipe of this single item matches; one with a second ingredient doesn't.
    const auto made = std::ranges::find_if(row_.dishes, [&](int dish) {
        return getItemLevel(kitchen.table().truck, dish) > 0 && getReceipe(dish) == std::vector{raw};
    });
    return made == row_.dishes.end() ? 0 : *made;
}

CookingPlace* Cooker::freePlace() const {
    const auto place = std::ranges::find_if(spots(), &Spot::free);
    return place == spots().end() ? nullptr : &asPlace(*place);
}

// ---- Lessons ----

std::vector<int> Cooker::lessonFor(int dish) const {
    if (std::ranges::find(row_.dishes, dish) == row_.dishes.end() || spots().empty()) return {};
    const int here = spots()[0]->lessonStep;
    if (row_.starts != Starts::Fed) return {here};
    if (row_.feed == Feed::Shelf) {
        const auto recipe = getReceipe(dish);
        return recipe.empty() ? recipe : std::vector{recipe.front(), here};
    }
    // Tap and Visit have nothing to bring and give just here twice, once to start and once to
    // fetch.
    auto steps = row_.feed == Feed::Hand ? stepsToBring(dish, here) : std::vector<int>{};
    steps.insert(steps.end(), {here, here});
    return steps;
}

std::unique_ptr<Station> makeStation(FoodTruckBase& kitchen, const CookerRow& row) {
    return std::make_unique<Cooker>(kitchen, row);
}

}  // namespace game
