#include "trucks/trucks.h"

#include <algorithm>

namespace game {

// clang-format off
static constexpr struct Kitchen {
    int truck;
    Scene* (*scene)();
} kitchens[] = {
    {1, pizzaScene},
    {28, kiteFestivalScene},
    {29, thaiScene},
    {35, argentinaScene},
    {36, breakfastScene},
};
// clang-format on

static const Kitchen* find(int truck) {
    const auto* found = std::ranges::find(kitchens, truck, &Kitchen::truck);
    return found == std::end(kitchens) ? nullptr : found;
}

bool hasKitchen(int truck) { return find(truck); }

Scene* kitchenScene(int truck) {
    const Kitchen* kitchen = find(truck);
    return kitchen ? kitchen->scene() : nullptr;
}

}  // namespace game
