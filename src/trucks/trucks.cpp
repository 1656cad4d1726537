#include "trucks/trucks.h"

#include <algorithm>

#include "play/food_truck_base.h"
#include "trucks/truck_looks.h"

namespace game {

// A new kitchen is named here, and nowhere else: one line a truck, in the order of their numbers.
// clang-format off
#define KITCHEN(table) [] { extern const KitchenTable table; return &table; }()
static const KitchenTable* const kitchens[]{
    KITCHEN(pizza),         // 1
    KITCHEN(egg),           // 2
    KITCHEN(indian),        // 3
    KITCHEN(chinese),       // 4
    KITCHEN(indonesian),    // 5
    KITCHEN(eid),           // 6
    KITCHEN(brazil),        // 7
    KITCHEN(german),        // 8
    KITCHEN(italy),         // 9
    KITCHEN(dessert),       // 10
    KITCHEN(england),       // 11
    KITCHEN(philippines),   // 12
    KITCHEN(greek),         // 13
    KITCHEN(downtown),      // 14
    KITCHEN(carnival),      // 15
    KITCHEN(prawn),         // 16
    KITCHEN(busan),         // 17
    KITCHEN(paris),         // 18
    KITCHEN(hawaii),        // 19
    KITCHEN(southAfrica),   // 20
    KITCHEN(spain),         // 21
    KITCHEN(moscow),        // 22
    KITCHEN(australia),     // 23
    KITCHEN(halloween),     // 24
    KITCHEN(christmas),     // 25
    KITCHEN(thanksgiving),  // 26
    KITCHEN(newYear),       // 27
    KITCHEN(kiteFestival),  // 28
    KITCHEN(thai),          // 29
    KITCHEN(morocco),       // 30
    KITCHEN(malaysia),      // 31
    KITCHEN(poland),        // 32
    KITCHEN(mauritius),     // 33
    KITCHEN(cameroon),      // 34
    KITCHEN(argentina),     // 35
    KITCHEN(breakfast),     // 36
    KITCHEN(peru),          // 37
    KITCHEN(valentine),     // 38
    KITCHEN(dhuleti),       // 39
    KITCHEN(easter),        // 40
    KITCHEN(eidAlFitr),     // 41
    KITCHEN(mothersDay),    // 42
    KITCHEN(fathersDay),    // 43
};
#undef KITCHEN
// clang-format on

Scene* kitchenScene(int truck) {
    const auto found = std::ranges::find(kitchens, truck, &KitchenTable::truck);
    if (found == std::end(kitchens)) return nullptr;
    const KitchenTable& table = **found;
    useLooksOf(truck);
    return table.scene ? table.scene(table) : sceneWith<FoodTruckBase>(table);
}

}  // namespace game
