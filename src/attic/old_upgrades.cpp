/*
 * Shows what a dish earns now and after an upgrade, and answers whether the running truck has
 * cards left to upgrade and whether the coins reach for one of them. The panel is built once and
 * then filled at each showing. The four questions all go through nextPrices(), which reads the
 * cards anew, so no answer is kept between calls.
 */
#include "attic/old_upgrades.h"

#include <algorithm>

#include "screens/start_popup/kitchen_upgrades.h"
#include "state/balances.h"
#include "state/globals.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

bool OldConfirmPanel::init() {
    createBackground(*this, "Complete_PopupBg.png");
    auto* box = createMSSprite(*this, "CPU_Popup.png", {568, 320});
    const auto words = [](Size room) {
        return TextStyle{.font = Latinotype, .size = 30, .colour = {175, 95, 33}, .box = room};
    };
    name_ = addLabel(*box, "", {194, 190}, words({300, 40}));
    now_ = addPlainLabel(*box, "", {45, 120}, words({40, 40}));
    next_ = addPlainLabel(*box, "", {251, 120}, words({40, 40}));
    for (float x : {89.f, 295.f}) createMSSprite(*box, "CPU_coin.png", {x, 120});
    createMSSprite(*box, "CPU_arrow.png", {194, 120});
    auto* button = createMSSprite(*box, "CPU_Button.png", {198, 34});
    addLabel(*button, "Upgrade", button->size().middle(), caption(50, {140, 50}, {6, 122, 20}));
    // It starts hidden, since its labels are empty until a dish is given.
    HideConfirmPopup();
    return true;
}

// Needs init() first, which makes the labels. The right-hand number is the dish's initial coins
// plus three for each level it has: 10 at first and level 2 give 16.
void OldConfirmPanel::ShowConfirmPopup(int dish) {
    const int truck = level.RunningTruck;
    name_->set(MultiLanguage(getItemNameUpgrade(dish)));
    now_->set(std::to_string(getActivityCoin(truck, dish, false)));
    next_->set(std::to_string(getActivityInitCoin(truck, dish) + 3 * getItemLevel(truck, dish)));
    visible = true;
}

// Items below level 1 and full ones are left out, so an empty list means that there is nothing to
// upgrade.
static std::vector<int> nextPrices(std::span<const int> cards) {
    std::vector<int> prices;
    for (int id : cards)
        if (const KitchenItem item = kitchenItem(level.RunningTruck, id); item.level >= 1 && !item.full())
            prices.push_back(item.price);
    return prices;
}

// The test for an empty list must come first, as min() needs at least one element. With prices of
// 200 and 350, 199 coins give true and 200 give false.
static bool allTooDear(const std::vector<int>& prices) {
    return !prices.empty() && std::ranges::min(prices) > getCoin();
}

bool isFoodItemAvail() { return !nextPrices(runningTruck().dishCards).empty(); }
bool isMachineItemAvail() { return !nextPrices(runningTruck().machineCards).empty(); }
bool isPopupCheckForFood() { return allTooDear(nextPrices(runningTruck().dishCards)); }
bool isPopupCheckForAppliances() { return allTooDear(nextPrices(runningTruck().machineCards)); }

}  // namespace game
