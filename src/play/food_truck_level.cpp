// The course of a level: customers come and go, it is won or lost, and sometimes there is a second chance.
#include <utility>

#include "play/character.h"
#include "play/chef.h"
#include "play/customer_arrival.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "shell/platform_shell.h"
#include "state/keys.h"
#include "state/level_goals.h"
#include "state/level_table.h"
#include "ui/doors.h"

namespace game {

// The names of the schedules.
static constexpr std::string_view generator = "callGenerateCust", entry = "getCustReady",
                                  referee = "checkLevelDone";

void FoodTruckBase::StartView() {
    arrivals.isCustReadyGL = arrivals.isShopOpenOrCloseGL = true;
    startCustomers();
    once("taps", .1f, [this] { tapsAccepted_ = true; });  // not before a lesson can cover the kitchen
    every(referee, table_.levelCheckInterval, [this] { checkLevelDone(); });
    if (level.isPractise)
        topPanel->stopTimer();
    else if (!hint.isHintAvailable && !hint.isDustbinHint)
        topPanel->ActivateTopPanel();
    for (auto& station : stations_) station->open();
}

// ---- Customers ----

void FoodTruckBase::startCustomers() {
    every(generator, .1f, [this] { callGenerateCust(); });
    every(entry, getCustomerEntryInterval(), [] { arrivals.isCustReadyGL = true; });
}

void FoodTruckBase::stopCustomers() {
    cancel(generator);
    cancel(entry);
}

void FoodTruckBase::overlayPause() { stopCustomers(); }
void FoodTruckBase::overlayCallback() { startCustomers(); }

void FoodTruckBase::callGenerateCust() {
    if (hint.isHintAvailable) startLesson();
    if (beforeCustomer() && arrivals.isCustReadyGL) createCustomerGL(*this);
}

std::vector<Character*> FoodTruckBase::customers() const {
    std::vector<Character*> active;
    for (Node* child : playLayer->children())
        if (child->tag >= arrivals.CustomerStartTagGL && child->tag < arrivals.CustomerEndTagGL)
            if (auto* customer = dynamic_cast<Character*>(child); customer && customer->isActive())
                active.push_back(customer);
    std::ranges::sort(active, {}, &Node::tag);
    return active;
}

// Whoever has lost his patience leaves, unless he is about to be served by the booster. The inspector takes
// the level with him, and so does anybody where nobody may be lost.
void FoodTruckBase::update(float) {
    if (online.BannerAdDisplay) shell().Hide_Banner();  // an advertisement that came late
    if (level.WhichLevel <= table_.patientLevels || topPanel->autoServes()) return;
    for (Character* customer : customers()) {
        if (!customer->canBeServed() || customer->getCustomerProgress() > 0) continue;
        topPanel->removeUnsatisfiedCustomer(*customer);
        if (!arrivals.isShopOpenOrCloseGL) continue;
        if (customer->customerType == CustomerInspector)
            reportFailure(FailReasonInspector, 0);
        else if (topPanel->asks(GoalNoLostCustomer) && reportFailure(GoalNoLostCustomer, 0))
            arrivals.isShopOpenOrCloseGL = false;
    }
}

void FoodTruckBase::TimerOverCallback() {
    tapsAccepted_ = false;
    arrivals.isShopOpenOrCloseGL = false;
    for (Character* customer : customers()) {
        if (customer->state() == Character::State::WalkingIn) {
            customer->setZ(1);  // behind all the others
            customer->walkAway(stage().random().between(3.f, 4.f));
        } else if (customer->state() == Character::State::Waiting) {
            topPanel->removeUnsatisfiedCustomer(*customer);  // he pays for what he got
        }
    }
}

// ---- The end ----

bool FoodTruckBase::levelIsOver() const {
    if (topPanel->timed() && !arrivals.isShopOpenOrCloseGL) return true;
    // Bought time is for further customers.
    return !hasBoughtTime_ && topPanel->checkIsAllCustomerEntered() && customers().empty();
}

void FoodTruckBase::checkLevelDone() {
    if (failPending_ || topPanel->holdsLevelOpen() || !levelIsOver()) return;
    cancel(referee);
    levelDone();
}

void FoodTruckBase::levelDone() {
    isNoBurning = true;
    topPanel->stopTimer();
    if (tagged(OverlayPopupTag)) return;
    if (const int missed = topPanel->failedTarget(); missed != FailReasonLevelWon) {
        reportFailure(missed, 0);
        return;
    }
    tapsAccepted_ = false;
    cancel(generator);
    emptyChefQueue();
    for (auto& station : stations_) station->close();
    topPanel->WinningAnimation(*this, *chef);
}

bool FoodTruckBase::reportFailure(int reason, float delay) {
    if (failPending_ || tagged(OverlayPopupTag)) return false;
    failPending_ = true;
    tapsAccepted_ = false;
    if (delay > 0)
        run(seq(wait(delay), call([=, this] { ShowAdvicePopup(reason); })));
    else
        ShowAdvicePopup(reason);
    return true;
}

void FoodTruckBase::ShowAdvicePopup(int reason) {
    AssignLevelFailGoal(reason);
    if (level.isPractise) {  // it ends at the first failure
        if (table_.reopensAfterFailedPractice) setInt(keys::playOn, 1);
        return topPanel->leavePractice();
    }
    table_.forgetsTaps ? emptyChefQueue() : chef->stand();
    chef->removeAllItemFromChefHand();
    chef->Animation_Loose();
    run(seq(wait(2), call([=, this] {
                topPanel->PauseAllActivity();
                updates(false);
                doors.secondChance(*this, reason);
                failPending_ = false;
            })));
}

void FoodTruckBase::AdvicePopupCallback() {
    emptyChefQueue();
    chef->removeAllItemFromChefHand();
    dropLesson();
    topPanel->PauseAllActivity();
    for (Character* customer : customers())
        if (table_.leaversWalkOn && !customer->canBeServed()) customer->freeze(false);
    doors.levelComplete(*this, topPanel->outcome(false));
}

// ---- The second chance ----

void FoodTruckBase::ResumeTruckAfterFailed(int reason) {
    tapsAccepted_ = true;
    topPanel->ResumeAllActivity();
    chef->stand();
    if (reason == GoalNoBurntFood) stopBurning();
    decideBurning();
    if (reason == GoalNoBurntFood && table_.healsBurntDishes)
        for (auto& station : stations_) station->heal();
    if (!isBrokenRule(level.LevelFailedGoal) || isLostAnyway()) giveMore();

    setFullProgressToCustomer(*this);
    arrivals.isShopOpenOrCloseGL = arrivals.isCustReadyGL = true;
    topPanel->ActivateTopPanel();
    callGenerateCust();
    startCustomers();
    every(referee, table_.levelCheckInterval, [this] { checkLevelDone(); });
    updates(true);
}

// The target was missed, too, and there is no time, or nobody, to reach it.
bool FoodTruckBase::isLostAnyway() const {
    constexpr int tooShort = 3;  // seconds
    const bool noTime = topPanel->timed() && topPanel->left() <= tooShort;
    const bool nobody =
        topPanel->checkIsAllCustomerEntered() && std::ranges::none_of(customers(), &Character::canBeServed);
    return topPanel->failedTarget() != FailReasonLevelWon && (noTime || nobody);
}

// More time, or more customers, who order what the last ones did. A video buys less than a booster.
void FoodTruckBase::giveMore() {
    const bool video = std::exchange(level.isSCWithVideo, false);
    if (topPanel->timed()) {
        hasBoughtTime_ = true;
        return topPanel->IncTimer(video ? 10 : 30);
    }
    const int more = video ? 1 : 3;
    arrivals.CustCountGL = std::max(arrivals.CustCountGL - more, 0);
    level.LevelTotalCustomer += more;
    topPanel->IncCustomerTarget(more);
}

void FoodTruckBase::stopBurning() {
    isNoBurning = noBurningBooster = true;
    for (auto& station : stations_) station->stopBurning();
}

// Nothing burns in a beginner's first levels, during a lesson, and with the booster.
void FoodTruckBase::decideBurning() {
    isNoBurning = noBurningBooster || hint.isHintAvailable || level.WhichLevel <= table_.beginnersLevels;
}

}  // namespace game
