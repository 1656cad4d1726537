/*
 * Brings the customers to the counter, serves them and sends them off. The counter shuffles the
 * six figures once, then sends the next one who is away to a random free place each second, until
 * nobody is left to come or no place is free. A food goes to the first customer who wants it; with
 * the second food he closes his bubble and sinks. A customer's place ties it together: while it
 * isn't 0, both the figure and the place are taken.
 */
#include "minigame/customers.h"

#include <algorithm>

#include "minigame/food_panel.h"
#include "ui/effects.h"
#include "ui/game_actions.h"

namespace game {

// clang-format off
static constexpr MiniGameCustomer::Look looks[] = {
    {"Grandmother",                  {505, 294}, {540, 260}, 280},
    {"HeadPhone Boy(Question Mark)", {505, 216}, {545, 190}, 360},
    {"Pammo",                        {513, 279}, {555, 240}, 305},
    {"Veska",                        {498, 216}, {540, 180}, 370},
    {"Orlenne",                      {496, 222}, {540, 180}, 370},
    {"Tirva",                        {498, 198}, {540, 180}, 370},
};
// clang-format on
static constexpr float placeX[] = {400, 150, -120, -370}, sunk = -300;
static constexpr float PACharacterComeGoDelay = .5f;
static constexpr Vec2 bubbleMiddle{75, 100};

// ---- One customer ----

bool MiniGameCustomer::init() {
    pos = {-800, sunk};
    scale = {1.1f, 1.1f};
    auto* figure = create<Puppet>(look_.skeleton);
    figure->pos = look_.figure;
    figure->set(1, "Idle", true);
    add(figure);

    bubble_ = createMSSprite(*this, "MGP_Character_Popup.png", look_.bubble, 10);
    bubble_->anchor = {0, .8f};
    bubble_->scale = {0, 0};
    for (Sprite*& picture : pictures_) picture = createMSSprite(*bubble_, "", bubbleMiddle);
    return true;
}

// Ready is set when the bubble has opened, about 1.15 seconds after the call: half a second of
// waiting, half a second of rising and .15 for the bubble.
bool MiniGameCustomer::wants(int food) const { return ready_ && std::ranges::count(wish_, food) > 0; }

void MiniGameCustomer::characterComeEffect(int place, Wish wish) {
    place_ = place;
    wish_ = wish;
    for (size_t i : {0, 1}) {
        Sprite& picture = *pictures_[i];
        // The pictures are used again on each visit. The last one left them hidden and one of them
        // moved to the middle, so everything is set back here.
        picture.stopActions();
        picture.setPicture(foodPicture(wish[i]));
        picture.pos = bubbleMiddle + Vec2{0, i == 0 ? 60.f : -60.f};
        picture.scale = {.7f, .7f};
        picture.visible = true;
    }
    const auto openBubble = [this] {
        bubble_->run(seq(scaleTo(.15f, .9f), call([this] { ready_ = true; })));
    };
    // He counts as away as soon as he starts to leave, so he may be called again while still
    // sinking; the rest of that move must not go on.
    stopActions();
    pos = {placeX[place - 1], sunk};
    run(seq(wait(PACharacterComeGoDelay), moveTo(PACharacterComeGoDelay, {pos.x, look_.standing}),
            ZorderLocalAction(place), call(openBubble)));
}

Vec2 MiniGameCustomer::take(int food) {
    // Whatever isn't the first food is taken for the second, so wants() must have said yes before.
    // If both wishes are the same, the first call clears the first and the next call the second.
    const size_t taken = wish_[0] == food ? 0 : 1, other = 1 - taken;
    wish_[taken] = none;
    const auto wobble = [this] { TapEffect(*bubble_, bubble_->scale.x, bubble_->scale.y); };
    pictures_[taken]->run(seq(scaleTo(.15f, .7f * 1.4f), scaleTo(.15f, .7f), call(wobble), hide()));
    // The food still missing slides to the middle once the eaten one has gone.
    if (!hasAll()) pictures_[other]->run(seq(wait(.7f), moveTo(.1f, bubbleMiddle)));
    return bubble_->toWorld(pictures_[taken]->pos);
}

void MiniGameCustomer::closeBubble() { bubble_->run(scaleTo(.2f, 0)); }

void MiniGameCustomer::characterGoEffect() {
    place_ = 0;
    ready_ = false;
    run(seq(wait(.3f), ZorderLocalAction(0), moveTo(PACharacterComeGoDelay, {pos.x, sunk})));
}

// ---- All of them ----

bool MiniGameCounter::init() {
    for (const auto& look : looks) add(customers_.emplace_back(create<MiniGameCustomer>(look)));
    stage().random().shuffle(customers_);
    return true;
}

void MiniGameCounter::start() {
    whichCharacterCome();
    every("arrivals", 1, [this] { whichCharacterCome(); });
}

void MiniGameCounter::whichCharacterCome() {
    std::vector free{1, 2, 3, 4};
    // Those who are away have place 0, which isn't in the list, so they take nothing from it.
    for (const MiniGameCustomer* customer : customers_) std::erase(free, customer->place());
    if (toCome_ == 0 || free.empty()) return;

    MiniGameCustomer* next;
    // This ends because a free place means that at most three of the six are at the counter. The
    // turn goes on from call to call, so the figures keep coming in the shuffled order.
    do next = customers_[turn_++ % customers_.size()];
    while (next->place());
    --toCome_;
    next->characterComeEffect(stage().random().oneOf(free), plates_.drawWish());
}

std::optional<Vec2> MiniGameCounter::serve(int food) {
    const auto first = std::ranges::find_if(customers_, [food](auto* one) { return one->wants(food); });
    if (first == customers_.end()) return {};
    MiniGameCustomer* customer = *first;
    const Vec2 where = customer->take(food);
    if (customer->hasAll()) {
        // Counted at once, while the farewell takes another 1.3 seconds. Whoever uses the counter
        // must have set onLeave by then, since calling an empty function throws.
        ++served_;
        run(seq(wait(.7f), call([customer] { customer->closeBubble(); }), wait(.6f), call([this, customer] {
                    customer->characterGoEffect();
                    onLeave();
                })));
    }
    return where;
}

}  // namespace game
