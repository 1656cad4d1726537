// Coins, tips and dishes are counted here, and seen to fly to the goal. Words rise where they come from.
#include "play/character.h"
#include "play/pa_top_panel.h"
#include "state/level_goals.h"
#include "ui/effects.h"
#include "ui/kitchen_effects.h"
#include "ui/sound.h"
#include "ui/text.h"

namespace game {

namespace {

constexpr Rgb white, pink{255, 0, 236};

// A text that springs up, rises, and is gone.
void rise(Node& panel, std::string text, Vec2 at, TextStyle style, int z, float delay, float seconds) {
    // The label removes itself at the end, so nobody has to keep it. Its height starts at zero,
    // which hides it during the delay. With a delay of .2 and 1 second of rising it is gone after
    // 1.4 seconds.
    auto* label = addPlainLabel(panel, std::move(text), at, inLanguage(std::move(style)), z);
    label->scale = {.5f, 0};
    label->run(seq(wait(delay), both(eased(Ease::BounceOut, scaleTo(.5f, 1)), moveBy(seconds, {0, 50})),
                   fadeOut(.2f), removeSelf()));
}

std::string gain(int amount, const char* what) {
    return format("+%d %s", amount, MultiLanguage(what).c_str());
}

// Taking the array by reference keeps its length, which the random pick needs.
template <size_t Count>
std::string oneOf(const char* const (&words)[Count]) {
    return MultiLanguage(stage().random().oneOf(words));
}

}  // namespace

// ---- Coins ----

void PATopPanel::CoinCollect(Character& customer) {
    // The price depends on the patience at this moment: 50 coins at patience 30 become 40. The
    // tips are taken as the customer has them, without a deduction.
    CoinCollect(customer.getPopupPosition(),
                paidAfterWaiting(customer.getEarnCoin(), customer.getCustomerProgress()),
                customer.getEarnTips());
}

// Where dishes are the goal there are no tips.
void PATopPanel::CoinCollect(Vec2 world, int coins, int tips) {
    // Without coins nothing is shown or booked, not even tips.
    if (coins <= 0) return;
    const Vec2 at = fromWorld(world);
    if (target() == GoalDishes) tips = 0;
    if (tips > 0)
        rise(*this, gain(tips, "Tips"), at - Vec2{0, 30},
             {.font = Latinotype, .size = 20, .colour = {255, 0, 0}, .outline = white, .outlineWidth = 3}, 15,
             .2f, 1);
    rise(*this, gain(coins, "Coins"), at,
         {.font = Latinotype, .size = 30, .colour = {65, 126, 29}, .outline = white, .outlineWidth = 3}, 15,
         0, 1);

    earnTips += tips;
    // Tips count twice on purpose, by themselves and within the total: 20 coins and 3 tips add 3
    // to earnTips and 23 to the earnings. However large the sum, flying is at most 5.
    const int total = coins + tips, flying = std::min(total, 5);
    // When coins are the target, count() already adds them to earnCoin, so adding them here as
    // well would book them twice. If IncGoalCount() refuses, as in practice, no coins fly.
    if (target() != GoalCoins)
        earnCoin += total;
    else if (IncGoalCount(GoalCoins, total, float(flying) * .05f))
        flyCoins(at + Vec2{0, 50}, flying + 1);
}

// One after another, and the last one leaves a trail.
void PATopPanel::flyCoins(Vec2 from, int count) {
    // The goal lies in another node, so its place goes through world coordinates into those of the
    // panel.
    const Vec2 to = fromWorld(goalPoint());
    for (int i = 0; i < count; ++i) {
        auto* coin = createMSSprite(*this, "Common_MoveCoinAnim1.png", from, 100);
        coin->scale = {.6f, .6f};
        coin->visible = false;
        // Flipping the height between .6 and -.6 looks like a spinning coin. It runs beside the
        // flight and ends when the coin removes itself.
        coin->run(forever(seq(scaleTo(.2f, .6f, -.6f), scaleTo(.2f, .6f))));
        coin->run(seq(wait(.05f * float(i)), show(), curveTo(.3f, from, to - Vec2{0, 100}, to), call([i] {
                          // Only the first coin to arrive makes a sound, or up to six would
                          // overlap.
                          if (i > 0) return;
                          Sound_CoinGo();
                          stage().audio().effect("coin multiple.mp3");
                      }),
                      removeSelf()));
        if (i == count - 1) AddParticle(*coin, "CoinTail.plist", coin->size().middle(), -1);
    }
}

void PATopPanel::DecCoin(int coins) {
    // This goes past IncGoalCount(), so the score drops without the goal icon springing up.
    payBack(coins);
    showScore();
}

// ---- Dishes ----

void PATopPanel::DishCollect(Vec2 world, int count) {
    if (level.isPractise) return;
    // Counted before the goal is checked, so the outcome has the number even where dishes aren't
    // asked for.
    dishesServed += count;
    const Vec2 from = fromWorld(world), to = fromWorld(goalPoint());
    // The delay grows with the way: over a distance of 600 the icon springs after 2.05 seconds.
    if (!IncGoalCount(GoalDishes, count, distance(from, to) / 300)) return;
    run(wait(2), levelStaysOpen);  // it isn't over before the dish has arrived
    flyToGoal(*createMSSprite(*this, getGoalIconImageName(GoalDishes, false), from, 100), to, 1.5f);
}

// ---- Praise ----

void PATopPanel::addAppreciationTextOtf(Vec2 world) {
    constexpr const char* words[] = {"Yummy!", "Delicious!", "Tasty!",   "Yumm!", "Fresh!",
                                     "Great!", "Wow!",       "Love It!", "Best!", "Amazing!",
                                     "Cool!",  "Perfect!",   "Nice!"};
    constexpr struct {
        Rgb text, outline;
    } colours[] = {
        {{255, 254, 53}, {214, 64, 3}}, {{43, 255, 53}, {7, 46, 3}}, {{30, 252, 255}, {6, 83, 10}}};
    auto& random = stage().random();
    // The first pair of colours is favoured: the other two are drawn from only when the first draw
    // gives 0.
    const auto& [text, outline] = colours[random.between(0, 1) ? 0 : random.between(1, 2)];
    rise(*this, oneOf(words), fromWorld(world) - Vec2{0, 20},
         {.font = Bernhardt, .size = 30, .colour = text, .bold = true, .outline = outline, .outlineWidth = 2},
         100, .3f, 2);
}

void PATopPanel::showAppriciationText(float patience, Vec2 world) {
    constexpr const char* words[] = {"Yummy!",         "Smelling Good!", "Tasty!",     "Love It!",
                                     "Looking Great!", "Mouthwatering!", "Delicious!", "Wow!"};
    // At exactly 35 he still praises, although tipFor() gives nothing at that value.
    if (patience < 35) return;
    rise(*this, oneOf(words), fromWorld(world) - Vec2{0, 30},
         {.font = Latinotype, .size = 30, .colour = pink, .outline = white, .outlineWidth = 3}, 100, 0, 1);
}

}  // namespace game
