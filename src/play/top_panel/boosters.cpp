// What boosters do in the middle of a level. Some are chosen for all of it, beforehand or in the pause popup;
// the others wait on the shelf for a tap.
#include <utility>

#include "play/character.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "state/achievements.h"
#include "state/boosters.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/sound.h"

namespace game {

// ---- The shelf ----

void PATopPanel::showStock() {
    for (const auto& [booster, picture, plus, count] : boosterButtons_) {
        const int owned = getBooster(booster);
        count->set(format("%d", owned));
        plus->visible = owned < 1;
    }
}

void PATopPanel::tapBooster(const BoosterButton& button) {
    if (button.booster == AutoServe && autoServes()) return;  // an eager finger wants no second one
    if (getBooster(button.booster) < 1) {
        PauseAllActivity();
        return doors.outOfBooster(*this, button.booster);
    }
    Sound_TapSound();
    TapEffect(*button.picture, button.picture->scale.x, button.picture->scale.y);
    if (!useBooster(button.booster)) return;
    addAchievementUseAllBoosters(button.booster);
    decBooster(button.booster, 1);
    showStock();
}

void PATopPanel::OutOfBoosterCallBack() {
    showStock();
    ResumeAllActivity();
}

bool PATopPanel::useBooster(int booster) {
    if (booster == PatienceRefuel) return PatienceRefueledAction();
    if (booster == PatienceBomb) return PatienceBombAction();
    AutoServeCustomerAction();
    return true;
}

std::vector<Character*> PATopPanel::waiting() const {
    auto guests = truck().customers();
    std::erase_if(guests, [](auto* guest) { return guest->state() != Character::State::Waiting; });
    return guests;
}

bool PATopPanel::PatienceRefueledAction() {
    Character* customer = mostUrgent(waiting());
    if (!customer || customer->getCustomerProgress() >= 100) return false;
    customer->setProgressFull(false);
    return true;
}

// He never loses patience again.
bool PATopPanel::PatienceBombAction() {
    Character* customer = mostUrgent(waiting());
    if (!customer || !customer->isEnableTouch() || customer->customerType == CustomerPatient) return false;
    customer->convertCharacterToWhiteCharacter();
    return true;
}

// A cloud flies to the counter, dances, and serves everybody in sight.
void PATopPanel::AutoServeCustomerAction() {
    constexpr Vec2 counter{789, 432};
    autoServeFog_->pos = boosterBack_->pos;
    autoServeFog_->restart();
    autoServeStars_->restart();
    autoServeFog_->run(seq(wait(.2f), moveTo(.3f, counter), moveBy(.1f, {-50, 0}), moveBy(.1f, {50, 50}),
                           moveBy(.1f, {50, -50}), moveBy(.1f, {-50, -50}),
                           curveTo(.5f, counter, {512, 402}, {248, 336})));
    run(seq(wait(.9f), call([this] { serveAll(); }), wait(.5f), call([this] {
                autoServeFog_->stop();
                autoServeStars_->stop();
            })),
        autoServing);
}

void PATopPanel::serveAll() {
    for (Character* customer : truck().customers()) {
        if (!customer->canBeServed() || customer->pos.x <= 0) continue;
        if (customer->state() == Character::State::WalkingIn) {  // he won't reach the counter any more
            IncreaseCustomerCount();
            customer->RandomAnimation();
        }
        customer->setState(Character::State::Served);
        for (int dish : std::vector(customer->getActivityList())) serveDish(*customer, dish);
        countServed(*customer);
        CoinCollect(*customer);
        praise(*customer);
        customer->AutoServeAction();
    }
}

// ---- For the whole level ----

void PATopPanel::PauseBoosterSelectCallBack() {
    showStock();  // the store opens from the pause popup, too
    std::vector<StartBooster> chosen;
    for (StartBooster& one : startBoosters_) {
        if (!getBoosterSelectedFromStartUp(one.booster) || std::exchange(one.applied, true)) continue;
        apply(one.booster);
        chosen.push_back(one);
    }
    if (!chosen.empty()) run(seq(wait(.5f), call([this, chosen] { present(chosen); })), levelStaysOpen);
}

void PATopPanel::apply(int booster) {
    switch (booster) {
        case DoubleTips: doubleTips = true; break;
        case ZeroCookingTime: truck().instaCookBooster = true; break;
        case NoBurning: truck().stopBurning(); break;
        case MoreCustomers: inviteMore(); break;
    }
}

// Two more come, and order what the first ones did. Against the clock there are two more seconds.
void PATopPanel::inviteMore() {
    if (level.isPractise) return;
    limitAmount += 2;
    showLimit();
    if (!timed()) level.LevelTotalCustomer += 2;
}

// While the kitchen holds its breath, they show up in the middle and fly to their places in the bar.
void PATopPanel::present(const std::vector<StartBooster>& chosen) {
    PauseAllActivity();
    dimBackground_->visible = true;
    const int count = int(chosen.size());
    for (int i = 0; i < count; ++i) {
        MSSprite& slot = *chosen[size_t(i)].icon;
        const float turn = .08f * float(i);
        slot.run(seq(wait(turn + 1.9f), show()));

        const Vec2 from{IPAD_WIDTH / 2 + 100 * float(i - count / 2), IPAD_HEIGHT / 2};
        auto* picture = createMSSprite(*hud_, getBoosterImage(chosen[size_t(i)].booster), from, 10);
        picture->scale = {0, 0};
        picture->run(seq(wait(turn), both(scaleTo(.2f, 1), jumpBy(.3f, {}, 10, 1)), wait(.5f),
                         both(eased(Ease::SineOut, curveTo(1, from, {slot.pos.x, from.y}, slot.pos)),
                              scaleTo(1, slot.scale.x, slot.scale.y)),
                         scaleTo(.1f, 0), removeSelf()));
    }
    run(seq(wait(2 + .08f * float(count)), call([this] { RestartAfterPauseBooster(); })), levelStaysOpen);
}

void PATopPanel::RestartAfterPauseBooster() {
    dimBackground_->visible = false;
    ResumeAllActivity();
}

}  // namespace game
