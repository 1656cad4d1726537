#include "trucks/trucks.h"

#include <algorithm>

#include "play/food_truck_base.h"

namespace game {

// A new kitchen is named here, and nowhere else. Ten trucks a line.
// clang-format off
extern const KitchenTable
    pizza, egg,
    dessert, downtown, busan,
    kiteFestival, thai,
    argentina, breakfast, valentine,
    easter;
static constexpr const KitchenTable* kitchens[]{
    &pizza, &egg,
    &dessert, &downtown, &busan,
    &kiteFestival, &thai,
    &argentina, &breakfast, &valentine,
    &easter};
// clang-format on

static const KitchenTable* find(int truck) {
    const auto found = std::ranges::find(kitchens, truck, &KitchenTable::truck);
    return found == std::end(kitchens) ? nullptr : *found;
}

bool hasKitchen(int truck) { return find(truck); }

Scene* kitchenScene(int truck) {
    const KitchenTable* table = find(truck);
    if (!table) return nullptr;
    return table->scene ? table->scene(*table) : sceneWith<FoodTruckBase>(*table);
}

}  // namespace game
