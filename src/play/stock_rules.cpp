#include "play/stock_rules.h"

#include <algorithm>

#include "state/globals.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "ui/engine.h"

namespace game {

namespace {

bool holds(const std::vector<int>& items, int item) { return std::ranges::count(items, item) > 0; }

bool isOpen(int dish) { return getItemLevel(level.RunningTruck, dish) > 0; }

std::vector<int> goodItems(const ChefHand& hand) {
    std::vector<int> good;
    for (const auto& [id, burnt] : hand.items())
        if (!burnt) good.push_back(id);
    return good;
}

// Takes each ingredient out of what there is. False: one is missing, or the dish needs none.
bool use(const std::vector<int>& ingredients, std::vector<int>& available) {
    for (int ingredient : ingredients) {
        const auto found = std::ranges::find(available, ingredient);
        if (found == available.end()) return false;
        available.erase(found);
    }
    return !ingredients.empty();
}

// The first of these dishes that can be made of what there is; 0: none.
int isRecipeMake(const std::vector<int>& recipes, const std::vector<int>& available) {
    for (int recipe : recipes)
        if (auto rest = available; use(getReceipe(recipe), rest)) return recipe;
    return 0;
}

bool takeBackItemFromMachineGL(Prepared& now) {
    if (now.stock.empty() || !now.hand.hasRoom()) return false;
    now.hand.take(now.stock.front());
    now.stock.erase(now.stock.begin());
    return true;
}

// Lays down one ingredient of a recipe that the stock lacks.
bool isItemAddToStockGL(Prepared& now, std::vector<int>& brought, const std::vector<int>& ingredients) {
    const auto item = std::ranges::find_if(
        brought, [&](int id) { return holds(ingredients, id) && !holds(now.stock, id); });
    if (item == brought.end()) return false;
    now.stock.push_back(*item);
    now.hand.remove(*item, true);
    brought.erase(item);
    return true;
}

// Each recipe in turn gets an ingredient, while there is room. More than the longest recipe needs is never
// kept: then another one comes back. That one isn't laid down again, or he would stand here for ever.
bool addItemsInStockGL(Prepared& now, const std::vector<int>& recipes, size_t room) {
    size_t longest = 0;
    for (int recipe : recipes) longest = std::max(longest, getReceipe(recipe).size());
    auto brought = goodItems(now.hand);
    const size_t before = brought.size();
    for (bool laidDown = true; laidDown;) {
        laidDown = false;
        for (int recipe : recipes) {
            if (now.stock.size() >= room || !isItemAddToStockGL(now, brought, getReceipe(recipe))) continue;
            laidDown = true;
            if (now.stock.size() > longest && takeBackItemFromMachineGL(now))
                stage().random().shuffle(now.stock);
        }
    }
    return brought.size() < before;
}

}  // namespace

// Nothing but the first test can start a dish: laying down and taking back never adds to what there is.
Prepared CommonPrepareItemGL(const ChefHand& hand, const std::vector<int>& stock, std::vector<int> recipes,
                             int stockSize) {
    std::erase_if(recipes,
                  [](int dish) { return !isOpen(dish) || isRecipeRemoved(level.RunningTruck, dish); });
    auto available = goodItems(hand);
    available.insert(available.end(), stock.begin(), stock.end());

    Prepared now{.hand = hand, .stock = stock};
    now.dish = isRecipeMake(recipes, available);
    if (now.dish) {
        use(getReceipe(now.dish), available);
        now.stock.clear();
        now.hand.keepBurnt();
        for (int left : available) now.hand.take(left);
    } else if (!addItemsInStockGL(now, recipes, size_t(stockSize))) {
        takeBackItemFromMachineGL(now);
    }
    return now;
}

// For an open dish itself, or for an open part of a dish on the menu.
bool CheckReceipeIsUnlockForFoodGL(int raw) {
    const int truck = level.RunningTruck;
    for (int dish = getStartRecipeIndex(truck); dish <= getEndRecipeIndex(truck); ++dish) {
        if (isRecipeRemoved(truck, dish)) continue;
        for (int ingredient : getReceipe(dish))
            if ((ingredient == raw && isOpen(dish)) ||
                (isOpen(ingredient) && holds(getReceipe(ingredient), raw)))
                return true;
    }
    return false;
}

}  // namespace game
