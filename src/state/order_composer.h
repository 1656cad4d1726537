// Composes the orders of sub-levels whose table doesn't spell them out.
#pragma once
#include <vector>

#include "state/truck_table.h"

namespace game {

using Order = std::vector<int>;     // one or two different dishes
using Orders = std::vector<Order>;  // in the order of arrival

// As many customers and dishes as the crowd has, never the same order twice in a row, every open dish once
// before any comes again. A new dish is ordered first, and alone. The same sub-level always brings the same.
Orders composeOrders(const Truck&, int level, int subLevel);

}  // namespace game
