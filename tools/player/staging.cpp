/*
 * Puts a kitchen into a wanted state directly, in two phases. openEverything() changes the stored
 * progress and item levels and so has to run before the kitchen is made; the other functions work
 * on the finished kitchen. They go through machines(), which leaves out stations without spots,
 * then set cookers place by place and pourers through pour() or spot by spot.
 */
#include "player/staging.h"

#include "play/chef.h"
#include "play/cooker.h"
#include "player/player.h"
#include "player/reached_level.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/settings.h"
#include "state/truck_lookups.h"
#include "state/truck_table.h"

namespace game {

void skipLessons(int truck) {
    hint = {};
    for (int plate : {0, 1, 2}) setBool(keys::storageAnnounced(truck, plate), true);
}

void openEverything(int number) {
    // reachLevel() comes first: it sets up the level whose hint skipLessons() clears, and the item
    // levels written afterwards replace the ones it bought.
    const Truck& table = *truck(number);
    reachLevel(number, table.levels, 1);
    skipLessons(number);
    for (const Dish& dish : table.dishes) setItemLevel(number, dish.id, 4);
    for (const MachineItem& machine : table.machines) setItemLevel(number, machine.id, 4);
    setItemLevel(number, table.storagePlace, 4);
}

// Each open machine of one kind, with its row.
template <class Row>
static std::vector<std::pair<Station*, const Row*>> machines(const FoodTruckBase& kitchen) {
    // The rows are pointers into the kitchen's table. As each station found has a spot, pour() can
    // take front() and back() without asking.
    std::vector<std::pair<Station*, const Row*>> found;
    for (size_t i = 0; i < kitchen.table().stations.size(); ++i)
        if (auto* row = std::get_if<Row>(&kitchen.table().stations[i]);
            row && !kitchen.stations()[i]->spots().empty())
            found.push_back({kitchen.stations()[i].get(), row});
    return found;
}

// Wraps around: with three dishes, index 4 gives the second one. The list must not be empty, or
// the modulo divides by zero.
static int dishAt(const std::vector<int>& dishes, size_t index) { return dishes[index % dishes.size()]; }

// A pourer is started as the player would do it. Its last spot is the source.
static bool pour(Station& pourer, const PourerRow& row, int dish) {
    Spot &glass = *pourer.spots().front(), &source = *pourer.spots().back();
    ChefClass& chef = *pourer.kitchen.chef;
    // A source that is already running is left as it is and counts as started.
    if (source.isBusy) return true;
    for (Spot* spot : pourer.spots()) spot->clear();
    if (row.starts != Starts::Fed) {
        glass.serve(dish);
        pourer.arrive(glass);
    } else if (row.feed == Feed::Hand) {
        for (int ingredient : getReceipe(dish))
            if (chef.setItemInChefHand(ingredient)) pourer.arrive(source);
    } else {
        stage().tap(middleOf(source));
    }
    // Whatever the steps above left in the chef's hand goes, so that it can't disturb the next
    // machine.
    chef.removeAllItemFromChefHand();
    return source.isBusy;
}

bool startCooking(FoodTruckBase& kitchen, int dish) {
    for (const auto& [station, row] : machines<CookerRow>(kitchen)) {
        // The first place that isn't busy; a full cooker is passed over for the next one with this
        // dish.
        const auto place = std::ranges::find(station->spots(), false, &Spot::isBusy);
        if (!std::ranges::count(row->dishes, dish) || place == station->spots().end()) continue;
        static_cast<Cooker*>(station)->start(*static_cast<CookingPlace*>(*place), dish);
        return true;
    }
    for (const auto& [station, row] : machines<PourerRow>(kitchen))
        if (std::ranges::count(row->dishes, dish) && pour(*station, *row, dish)) return true;
    return false;
}

void startEveryMachine(FoodTruckBase& kitchen, size_t firstDish) {
    for (const auto& [station, row] : machines<CookerRow>(kitchen))
        for (size_t index = firstDish; Spot * place : station->spots())
            static_cast<Cooker*>(station)->start(*static_cast<CookingPlace*>(place),
                                                 dishAt(row->dishes, index++));
    for (const auto& [station, row] : machines<PourerRow>(kitchen))
        pour(*station, *row, dishAt(row->dishes, firstDish));
}

void serveEverywhere(FoodTruckBase& kitchen, size_t firstDish) {
    for (const auto& [station, row] : machines<CookerRow>(kitchen))
        for (size_t index = firstDish; Spot * spot : station->spots()) {
            auto& place = *static_cast<CookingPlace*>(spot);
            // The old cooking is ended and its props are dropped before the new dish is put there.
            place.stop();
            place.isBusy = false;
            place.props.reset();
            place.putReady(dishAt(row->dishes, index++), false);
        }
    for (const auto& [station, row] : machines<PourerRow>(kitchen)) {
        station->close();
        for (size_t index = firstDish; Spot * spot : station->spots()) {
            spot->isBusy = false;
            spot->props.reset();
            // The source stays empty and uses up no dish.
            if (spot != station->spots().back()) spot->serve(dishAt(row->dishes, index++));
        }
    }
}

}  // namespace game
