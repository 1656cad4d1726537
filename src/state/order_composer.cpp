// Deals the dishes of the menu out to the customers, by fixed rules.
#include "state/order_composer.h"

#include <algorithm>

namespace game {
namespace {

// A number sequence of its own, so that a sub-level is the same everywhere and every time.
class Dice {
public:
    explicit Dice(unsigned seed) : seed_(seed) {}
    size_t below(size_t count) {
        seed_ = seed_ * 1664525u + 1013904223u;
        return (seed_ >> 16) % count;
    }

private:
    unsigned seed_;
};

struct Portion {
    int dish;
    int weight;    // how often it comes in a round
    int left = 0;  // how often it is still to come
};
using Menu = std::vector<Portion>;

int weightOf(const Truck& truck, int level, int dish) {
    const auto favourite = std::ranges::find_if(truck.favourites, [&](const Favourite& it) {
        return it.dish == dish && it.fromLevel <= level && level <= it.toLevel;
    });
    return favourite == truck.favourites.end() ? 1 : favourite->weight;
}

bool isLeftOut(const Truck& truck, int level, int subLevel, int dish) {
    return std::ranges::any_of(truck.leftOut, [&](const LeftOut& it) {
        return it.dish == dish && it.level == level && it.subLevel == subLevel;
    });
}

Menu menuOf(const Truck& truck, int level, int subLevel, int lesson) {
    Menu menu;
    for (const Dish& dish : truck.dishes)
        if (dish.orderedAt(level) && !isLeftOut(truck, level, subLevel, dish.id))
            menu.push_back({dish.id, weightOf(truck, level, dish.id) + (dish.id == lesson)});
    return menu;
}

// In the first round every dish comes once, so that none is missing when there are few.
void deal(Menu& menu, int dishes, int newDish, Dice& dice) {
    for (bool first = true; dishes > 0; first = false) {
        std::ranges::rotate(menu, menu.begin() + dice.below(menu.size()));
        std::ranges::stable_partition(menu, [&](const Portion& it) { return it.dish == newDish; });
        for (Portion& portion : menu) {
            const int count = std::min(dishes, first ? 1 : portion.weight);
            portion.left += count;
            dishes -= count;
        }
    }
}

std::vector<int> orderSizes(int customers, int dishes, bool firstAlone, Dice& dice) {
    std::vector<int> sizes(customers, 1);
    for (int pairs = dishes - customers; pairs > 0;) {
        const size_t customer = dice.below(customers);
        if (sizes[customer] == 2 || (customer == 0 && firstAlone)) continue;
        sizes[customer] = 2;
        --pairs;
    }
    return sizes;
}

// The one that is to come most often, seen from a place in the menu; any, where all are to be avoided.
template <class Avoid>
Portion& mostDue(Menu& menu, size_t start, Avoid avoid) {
    Portion* best = nullptr;
    for (size_t i = 0; i < menu.size(); ++i) {
        Portion& portion = menu[(start + i) % menu.size()];
        if (portion.left > (best ? best->left : 0) && !avoid(portion.dish)) best = &portion;
    }
    return best ? *best : menu[start];
}

}  // namespace

Orders composeOrders(const Truck& truck, int level, int subLevel) {
    const Crowd& crowd = truck.crowd(level, subLevel);
    const int newDish = truck.newDish(level), lesson = subLevel == 1 ? newDish : -1;
    Dice dice(truck.number * 7919u + level * 131u + subLevel);
    Menu menu = menuOf(truck, level, subLevel, lesson);
    deal(menu, crowd.dishes, newDish, dice);

    Orders orders;
    for (int size : orderSizes(crowd.customers, crowd.dishes, lesson != -1, dice)) {
        Order order;
        while (int(order.size()) < size) {
            auto avoid = [&](int dish) {
                if (orders.empty() && lesson != -1) return dish != lesson;
                const bool again = size == 1 && !orders.empty() && orders.back() == Order{dish};
                return again || std::ranges::count(order, dish) > 0;
            };
            Portion& next = mostDue(menu, dice.below(menu.size()), avoid);
            --next.left;
            order.push_back(next.dish);
        }
        if (size == 2 && !orders.empty() && order == orders.back()) std::ranges::reverse(order);
        orders.push_back(std::move(order));
    }
    return orders;
}

}  // namespace game
