// The list of all trucks, and how a table is read.
#include "state/truck_table.h"

#include <algorithm>

namespace game {

namespace {
template <class Item>
const Item* find(std::span<const Item> items, int id) {
    auto found = std::ranges::find(items, id, &Item::id);
    return found == items.end() ? nullptr : &*found;
}
}  // namespace

const Dish* Truck::dish(int id) const { return find(dishes, id); }
const MachineItem* Truck::machine(int id) const { return find(machines, id); }

int Truck::newDish(int level) const {
    auto opensNow = [&](const Dish& dish) { return dish.opens[0] == level && dish.orderedAt(level); };
    auto found = std::ranges::find_if(dishes, opensNow);
    return found == dishes.end() ? -1 : found->id;
}

static size_t rowIndex(int level, int subLevel) { return size_t(level - 1) * 3 + subLevel - 1; }

const LevelRow* Truck::row(int level, int subLevel) const {
    const bool known = level >= 1 && level <= levels && subLevel >= 1 && subLevel <= 3;
    return known ? &rows[rowIndex(level, subLevel)] : nullptr;
}
const Crowd& Truck::crowd(int level, int subLevel) const { return crowds[rowIndex(level, subLevel)]; }

extern const Truck truck01, truck02, truck03, truck04, truck05, truck06, truck07, truck08, truck09, truck10,
    truck11, truck12, truck13, truck14, truck15, truck16, truck17, truck18, truck19, truck20, truck21,
    truck22, truck23, truck24, truck25, truck26, truck27, truck28, truck29, truck30, truck31, truck32,
    truck33, truck34, truck35, truck36, truck37, truck38, truck39, truck40, truck41, truck42, truck43;

const Truck* truck(int number) {
    static constexpr const Truck* all[]{
        &truck01, &truck02, &truck03, &truck04, &truck05, &truck06, &truck07, &truck08, &truck09,
        &truck10, &truck11, &truck12, &truck13, &truck14, &truck15, &truck16, &truck17, &truck18,
        &truck19, &truck20, &truck21, &truck22, &truck23, &truck24, &truck25, &truck26, &truck27,
        &truck28, &truck29, &truck30, &truck31, &truck32, &truck33, &truck34, &truck35, &truck36,
        &truck37, &truck38, &truck39, &truck40, &truck41, &truck42, &truck43};
    return number < 1 || number > int(std::size(all)) ? nullptr : all[number - 1];
}

std::vector<int> digits(std::string_view text) {
    std::vector<int> all;
    for (char digit : text) all.push_back(digit - '0');
    return all;
}

}  // namespace game
