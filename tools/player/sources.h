// Where everything in a kitchen comes from, as its table says.
#pragma once
#include "play/food_truck_base.h"

namespace game {

// The way to one dish or raw item.
struct Source {
    int item;
    Feed feed = Feed::Tap;
    std::vector<int> ingredients = {};
    Spot* starter = nullptr;         // takes the tap or the ingredients that start it; null: its places do
    std::vector<Spot*> places = {};  // where it cooks and waits; none: the starter always has it
    bool startsItself = false, burns = false;
    bool refills = true;   // while a dish still waits at another place
    bool tappable = true;  // the starter; else a tap on a place does

    bool always() const { return places.empty(); }
    bool blocked() const;  // nothing can be started now
    const std::vector<int>& stockAt(const Spot& place) const { return (starter ? *starter : place).stock(); }
    Spot* toStartAt(Spot* place) const { return starter && tappable ? starter : place; }
};

std::vector<Source> sourcesOf(const FoodTruckBase&);

}  // namespace game
