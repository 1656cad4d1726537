// What nobody asks for yet: who of the special guests comes next, quick servings, a panel with hints.
#include "play/customer_arrival.h"
#include "play/pa_top_panel.h"
#include "state/settings.h"

namespace game {

// Whether a special kind of customer comes for the first time in this game.
bool PATopPanel::ShowCharacter(int customerType) {
    if (customerType == CustomerFunny || customerType < CustomerLosesPatience ||
        customerType > CustomerSleepy)
        return false;
    const auto seen = key("Customer_Hint_Type_%d", customerType);
    if (getBool(seen)) return false;
    setBool(seen, true);
    return true;
}

static int lookFor(int customerType) {
    if (customerType >= CustomerFunny && customerType <= CustomerSleepy)
        return getCustomerIndex(customerType);
    constexpr int looks[] = {0, 1, 3, 4, 5};
    return stage().random().oneOf(looks);
}

// The look of the next customer of a type, other than those of the last few where there is a choice.
int PATopPanel::getNewCharacterIndex(int customerType) {
    if (recentLooks_.size() >= 5) recentLooks_.erase(recentLooks_.begin());
    int look = 2;
    if (customerType != CustomerPatient || level.isPractise)
        for (int draws = 0; draws < 30; ++draws) {
            look = lookFor(customerType);
            if (!std::ranges::count(recentLooks_, look)) break;
        }
    recentLooks_.push_back(look);
    return look;
}

// Takes a free place at the counter at once. -1: there is none.
int PATopPanel::getAvailCounterPlace() {
    const int place = getAvailCounterPlaceGL();
    if (place >= 0) kitchen.CounterStateGL[size_t(place)] = 1;
    return place;
}

// Quick servings in a row would count while this runs down, once a second.
void PATopPanel::ComboTimerTick() {
    if (--comboTicks_ > 0) return;
    comboTicks_ = comboCount_ = 0;
    cancel("ComboTimerTick");
}

// In from the left edge and out again; the arrow shows where it would go.
void PATopPanel::slideHintPanel() {
    const bool leaves = hintArrow_->scale.x < 0;
    hintPanel_->run(
        seq(eased(leaves ? Ease::BackIn : Ease::BackOut, moveTo(.5f, {leaves ? -1047.f : -113.f, 19})),
            call([=, this] { hintArrow_->scale.x = leaves ? 1 : -1; })));
}

}  // namespace game
