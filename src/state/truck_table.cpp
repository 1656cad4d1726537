// Where the tables are, and how one is read.
#include "state/truck_table.h"

#include <algorithm>

namespace game {

namespace {
// Finds a truck's table by its number and reads single entries out of it by id or by level.
// Searches return pointers into the tables, or null when there is no match; nothing is copied.
template <class Item>
const Item* find(std::span<const Item> items, int id) {
    auto found = std::ranges::find(items, id, &Item::id);
    return found == items.end() ? nullptr : &*found;
}
}  // namespace

const Dish* Truck::dish(int id) const { return find(dishes, id); }
const MachineItem* Truck::machine(int id) const { return find(machines, id); }

// Goes by the table's own opening level, not the stored one. If two dishes qualify, the first
// listed wins.
int Truck::newDish(int level) const {
    auto opensNow = [&](const Dish& dish) { return dish.opens[0] == level && dish.orderedAt(level); };
    auto found = std::ranges::find_if(dishes, opensNow);
    return found == dishes.end() ? -1 : found->id;
}

// Both count from 1, with three rows to a level: level 2, sub-level 3 is row 5.
static size_t rowIndex(int level, int subLevel) { return size_t(level - 1) * 3 + subLevel - 1; }

const LevelRow* Truck::row(int level, int subLevel) const {
    const bool known = level >= 1 && level <= levels && subLevel >= 1 && subLevel <= 3;
    return known ? &rows[rowIndex(level, subLevel)] : nullptr;
}
// Unlike row(), this checks nothing: level and sub-level must exist.
const Crowd& Truck::crowd(int level, int subLevel) const { return crowds[rowIndex(level, subLevel)]; }

// The cases come from ALL_TRUCKS, so a number listed twice or without its table doesn't compile.
const Truck* truck(int number) {
#define TRUCK(listed) \
    case listed: return &truck##listed;
    switch (number) { ALL_TRUCKS(TRUCK) }
#undef TRUCK
    return nullptr;
}

// "13" gives 1 and 3. The text must hold digits only.
std::vector<int> digits(std::string_view text) {
    std::vector<int> all;
    for (char digit : text) all.push_back(digit - '0');
    return all;
}

}  // namespace game
