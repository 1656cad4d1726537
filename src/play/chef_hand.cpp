// The rules of the chef's hands.
#include "play/chef_hand.h"

#include <algorithm>
#include <utility>

namespace game {

// With room left isDish isn't asked; on a full hand it must be set, or the call throws.
bool ChefHand::fullOfDishes() const { return !hasRoom() && std::ranges::all_of(items_, isDish, &Item::id); }

bool ChefHand::take(int id, bool burnt) {
    if (fullOfDishes()) return false;
    if (!hasRoom()) {
        // Every copy goes: a full hand of two raw 5s that is given another 5 ends up empty.
        if (!isDish(id) && std::erase_if(items_, [id](const Item& held) { return held.id == id; }))
            return true;
        // A raw item exists here, since fullOfDishes() was false. Dish 7 given to raw 3 and dish 9
        // leaves 9 and 7.
        items_.erase(std::ranges::find_if_not(items_, isDish, &Item::id));
    }
    items_.push_back({id, burnt});
    return true;
}

bool ChefHand::remove(int id, bool goodOnly) {
    const auto held = std::ranges::find_if(
        items_, [=](const Item& item) { return item.id == id && !(goodOnly && item.burnt); });
    if (held == items_.end()) return false;
    items_.erase(held);
    return true;
}

void ChefHand::removeAt(int index) {
    if (index >= 0 && index < int(items_.size())) items_.erase(items_.begin() + index);
}

void ChefHand::keepBurnt() { std::erase_if(items_, std::not_fn(&Item::burnt)); }

ChefHand ChefHand::with(Item item) const {
    ChefHand more = *this;
    if (!hasRoom()) ++more.capacity;
    more.items_.push_back(item);
    return more;
}

void ChefHand::fitInto(int room) {
    capacity = room;
    // Raw things 1, 2 and 3 put into room for two leave 2 and 3.
    for (const auto& [id, burnt] : std::exchange(items_, {})) take(id, burnt);
}

}  // namespace game
