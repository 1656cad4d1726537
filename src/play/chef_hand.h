// What the chef carries, and the rules for taking more.
#pragma once
#include <functional>
#include <vector>

namespace game {

// Two hands with room for two things, later for four. A thing is a raw item or a dish, and may be burnt.
class ChefHand {
public:
    struct Item {
        int id;
        bool burnt = false;
        bool operator==(const Item&) const = default;
    };
    int capacity = 2;
    std::function<bool(int id)> isDish;

    const std::vector<Item>& items() const { return items_; }
    bool hasRoom() const { return int(items_.size()) < capacity; }
    bool fullOfDishes() const;  // nothing more can be taken
    // A full hand with a raw item in it makes room: the same raw item again puts it back, another one
    // replaces the first. False: refused, and the hand stays as it was.
    bool take(int id, bool burnt = false);
    bool remove(int id, bool goodOnly);
    void removeAt(int index);
    void clear() { items_.clear(); }
    void keepBurnt();
    ChefHand with(Item) const;  // if he could hold this as well, and drop nothing for it
    void fitInto(int room);     // as if each thing were taken anew into hands with room for so many

private:
    std::vector<Item> items_;
};

}  // namespace game
