/*
 * Turns the stations of a kitchen into one flat list of ways to get its items. sourcesOf() walks
 * the table's rows and the stations side by side by index, and std::visit picks the read() for the
 * row's type, which appends its entries. These keep pointers to the kitchen's spots, so the list
 * must not outlive the kitchen, while blocked() sees their present state.
 */
#include "player/sources.h"

#include "state/truck_lookups.h"

namespace game {

namespace {

void read(const CookerRow& row, const Station& station, std::vector<Source>& sources) {
    for (int dish : row.dishes)
        if (!station.spots().empty())
            sources.push_back({dish, row.feed, getReceipe(dish), nullptr, station.spots(),
                               row.starts != Starts::Fed, row.burns});
}

void read(const PourerRow& row, const Station& station, std::vector<Source>& sources) {
    if (station.spots().empty()) return;
    auto glasses = station.spots();  // the source comes last
    Spot* source = glasses.back();
    glasses.pop_back();
    for (int dish : row.dishes)
        sources.push_back({dish, row.feed, getReceipe(dish), source, glasses, row.starts != Starts::Fed,
                           false, row.refills, row.tappable});
}

void read(const ShelfRow& row, const Station& station, std::vector<Source>& sources) {
    for (Spot* spot : station.spots()) {
        // Found by the spot's own index, not by its position in the list.
        const RawRow& raw = row.raws[size_t(spot->index)];
        sources.push_back({.item = raw.dish ? raw.dish : raw.raw, .starter = spot});
    }
}

void read(const StandRow& row, const Station& station, std::vector<Source>& sources) {
    for (Spot* spot : station.spots())
        if (row.dish) sources.push_back({.item = row.dish, .starter = spot});
}

void read(const PlatesRow&, const Station&, std::vector<Source>&) {}

}  // namespace

// With `refills` false, one ready dish at any place blocks the source; otherwise only
// self-starting or a busy starter does.
bool Source::blocked() const {
    return startsItself || (starter && starter->isBusy) ||
           (!refills && std::ranges::any_of(places, &Spot::isItemReady));
}

std::vector<Source> sourcesOf(const FoodTruckBase& kitchen) {
    std::vector<Source> sources;
    for (size_t i = 0; i < kitchen.table().stations.size(); ++i)
        std::visit([&](const auto& row) { read(row, *kitchen.stations()[i], sources); },
                   kitchen.table().stations[i]);
    return sources;
}

}  // namespace game
