// The card that shows how to make the dish that is most needed now.
#include "play/character.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "ui/recipe_picture.h"
#include "ui/text.h"

namespace game {

// Patient customers count as 100, whatever their progress says, so anyone who is losing patience
// goes first. Among equals the earlier in the list wins, and an empty list gives null.
Character* mostUrgent(const std::vector<Character*>& customers) {
    const auto patience = [](const Character* one) {
        return one->customerType == CustomerPatient ? 100 : one->getCustomerProgress();
    };
    const auto first = std::ranges::min_element(customers, {}, patience);
    return first == customers.end() ? nullptr : *first;
}

// Of his dishes the first that needs more than one ingredient, or else the first. 0: he wants nothing more.
static int getCharRecipe(const Character& customer) {
    const auto& order = customer.getActivityList();
    if (order.empty()) return 0;
    const auto isHard = [](int dish) { return getReceipe(dish).size() > 1; };
    // If his dishes need 1, 3 and 4 ingredients, the second one is shown.
    const auto hard = std::ranges::find_if(order, isHard);
    return hard == order.end() ? order.front() : *hard;
}

void PATopPanel::RefreshRecipeHint(Character* customer, bool onlyWhenSingle) {
    // An active customer handed in goes before more urgent ones. With onlyWhenSingle he is ignored
    // and the waiting guests decide.
    if (customer && customer->isActive() && !onlyWhenSingle)
        return setTPRHintDirect(getCharRecipe(*customer));
    const auto guests = waiting();
    // The card keeps its last recipe when nobody waits, or when a single guest is required and
    // there are more. Past this line mostUrgent() can't return null.
    if (guests.empty() || (onlyWhenSingle && guests.size() > 1)) return;
    setTPRHintDirect(getCharRecipe(*mostUrgent(guests)));
}

void PATopPanel::setTPRHintDirect(int dish) {
    if (dish == 0) return;
    // The pictures are numbered from 1 within each truck: if its recipes start at 40, dish 42 has
    // number 3.
    const int number = dish - getStartRecipeIndex(level.RunningTruck) + 1;
    showRecipe(*recipeHintImage_, format("FT%d_TPRHint_%d.png", level.RunningTruck, number), dish,
               truck().machineFor(dish));
    showDish(*recipeHintThumb_, format("FT%d_TPRHintThumb_%d.png", level.RunningTruck, number), dish, 75);
    recipeHintName_->set(MultiLanguage(getItemNameUpgrade(dish)));
    recipeHintImage_->visible = recipeHintThumb_->visible = true;
}

}  // namespace game
