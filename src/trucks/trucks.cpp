/*
 * Turns a truck's number into its kitchen scene: it looks up the truck's table, points the art to
 * that truck's looks, and then builds the scene from the table.
 */
#include "trucks/trucks.h"

#include "play/food_truck_base.h"
#include "state/truck_list.h"
#include "trucks/truck_looks.h"

namespace game {

// ALL_TRUCKS applies the macro to each listed number, so 43 becomes a case that declares kitchen43
// and returns its address. A listed truck must therefore define a kitchen table of that name with
// external linkage, as the extern in its definition provides, or the program won't link.
static const KitchenTable* kitchenOf(int truck) {
#define TRUCK(listed)                              \
    case listed: {                                 \
        extern const KitchenTable kitchen##listed; \
        return &kitchen##listed;                   \
    }
    switch (truck) { ALL_TRUCKS(TRUCK) }
#undef TRUCK
    // Reached for a number that isn't in the list.
    return nullptr;
}

// The order matters: the table is checked first, so that an unknown truck leaves the current looks
// alone, and the looks are switched before the scene is built, so that its pictures come from the
// right truck. A table may bring its own function to build the scene; one that brings none, such
// as kitchen43, gets the common FoodTruckBase.
Scene* kitchenScene(int truck) {
    const KitchenTable* table = kitchenOf(truck);
    if (!table) return nullptr;
    useLooksOf(truck);
    return table->scene ? table->scene(*table) : sceneWith<FoodTruckBase>(*table);
}

}  // namespace game
