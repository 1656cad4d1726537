// What happens when a customer gets his dish, and how he leaves, happy or not.
#include "play/character.h"
#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/kitchen_feedback.h"
#include "play/pa_top_panel.h"
#include "state/achievements.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/truck_lookups.h"

namespace game {

// ---- Serving ----

void PATopPanel::customerServedByChefAction(ChefClass& chef, const Spot& counterPlace) {
    const auto guests = waiting();
    const auto guest = std::ranges::find(guests, counterPlace.index, &Character::counterPlace);
    if (guest == guests.end()) return;
    Character& customer = **guest;
    // This is a copy, because serving takes dishes out of the chef's hand while the loop runs, and
    // because the end of the method compares the hand with what it held at first.
    const auto inHand = chef.hand().items();
    for (const auto& [dish, burnt] : inHand) {
        // Burnt dishes are passed over. The wishes are read anew for every dish, since serveDish
        // deletes from them: what was wanted when the loop began may no longer be.
        if (burnt || !std::ranges::count(customer.getActivityList(), dish)) continue;
        adviseSkip();
        FoodServeActionGL(*truck().playLayer, dish, truck().inKitchen(customer.getServeItemPosition(dish)),
                          chef);
        chef.removeItemFromChefHand(dish, true);
        serveDish(customer, dish);
        // With nothing left to bring, the rest stays in the chef's hand. The return also skips the
        // hint refresh below, which sayGoodbye does itself without a customer.
        if (!customer.getRemainingActCount()) return sayGoodbye(customer);
    }
    // An unchanged hand means that no dish was taken: all were burnt or unwanted, or the hand was
    // empty.
    if (chef.hand().items() == inHand) chef.Animation_WrongItem();
    RefreshRecipeHint(&customer, false);
}

// Coins and tip only gather on the customer here; CoinCollect follows when he leaves or is woken.
// The tip depends on his progress at this moment, so it has to be worked out dish by dish.
void PATopPanel::serveDish(Character& customer, int dish) {
    DishCollect(customer.getPopupPosition(), 1);
    const int coins = getActivityCoin(level.RunningTruck, dish, false);
    customer.IncEarnTips(tipFor(coins, customer.getCustomerProgress(), doubleTips));
    customer.IncEarnCoin(coins);
    customer.DeleteActivity(dish);
}

void PATopPanel::countServed(Character& customer) {
    addAchievementServeCustomer();
    setDailyChallengeValue(CustomersServed, 1);
    if (customer.isLikeShown) IncGoalCount(GoalLikes, 1, 0);
    customer.AddLikeToTarget(goalPoint());
}

// ---- Leaving ----

static bool makesMusic(const Character& customer) {
    return customer.customerType == CustomerMusician || customer.customerType == CustomerSinger;
}

static void leave(Character& customer) { customer.walkAway(stage().random().between(2.f, 3.f)); }

void PATopPanel::praise(const Character& customer) { addAppreciationTextOtf(customer.toWorld(Vec2{0, -30})); }

// He has got all that he wanted.
void PATopPanel::sayGoodbye(Character& customer) {
    countServed(customer);
    // The sleepy one is counted as served by now, but his coins and the Served state wait for
    // CoinCollectSleepCustomer.
    if (customer.customerType == CustomerSleepy) return fallAsleep(customer);
    CoinCollect(customer);
    customer.setState(Character::State::Served);
    const bool plays = makesMusic(customer);
    if (plays) playFor(customer);
    RefreshRecipeHint(nullptr, false);
    // This runs on the panel and keeps a reference to the customer, who must still exist .3
    // seconds later. His own exit below starts after 1 + .5 = 1.5 seconds, or 1 + 3.5 = 4.5 if he
    // plays.
    run(seq(wait(.3f), call([&] {
                customer.HappyAnimation();
                customer.hideThinkingPopup();
                praise(customer);
            })),
        levelStaysOpen);
    customer.run(seq(wait(1), call([&] { customer.hideTextThinking(); }), wait(plays ? 3.5f : .5f),
                     call([&] { leave(customer); })));
}

// He pays and leaves when somebody wakes him up.
void PATopPanel::fallAsleep(Character& customer) {
    customer.HappyAnimation();
    customer.hideThinkingPopup();
    praise(customer);
    customer.setTouchEnable(true);
    customer.setProgressFull(false);
    customer.PauseProgress();
    customer.run(seq(wait(1), call([&] { customer.hideTextThinking(); })));
}

// There is no countServed here: sayGoodbye called it before he fell asleep, and a second call
// would count him twice.
void PATopPanel::CoinCollectSleepCustomer(Character& customer) {
    customer.setState(Character::State::Served);
    customer.hideThinkingPopup();
    CoinCollect(customer);
    praise(customer);
    customer.run(seq(wait(2), call([&] { leave(customer); })));
}

// The music makes all the others patient again, but for those whom nothing can cheer up.
void PATopPanel::playFor(Character& musician) {
    musician.PlayMusicParticleForMusician();
    for (Character* listener : waiting()) {
        const int type = listener->customerType;
        // Musicians are left out as well, so the one who plays doesn't cheer himself up even if
        // waiting() still lists him.
        if (type == CustomerInspector || type == CustomerRed || type == CustomerFunny ||
            makesMusic(*listener))
            continue;
        listener->convertCharacterToBlueCharacter();
        listener->PlayMusicParticleForAll();
    }
}

// He still pays for what he has got. Those who are sent home when the shop closes don't count as lost.
void PATopPanel::removeUnsatisfiedCustomer(Character& customer) {
    if (arrivals.isShopOpenOrCloseGL) setBool(keys::customerLost, true);
    CoinCollect(customer);
    customer.setState(Character::State::Leaving);
    customer.setZ(3);
    customer.hideThinkingPopup();
    customer.showUnsatisfiedTextThinking();
    customer.run(seq(wait(1), call([&] { leave(customer); })));
}

}  // namespace game
