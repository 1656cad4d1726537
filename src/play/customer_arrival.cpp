#include "play/customer_arrival.h"

#include <algorithm>

#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "state/keys.h"
#include "state/truck_progress.h"

namespace game {

// ---- Who, and where ----

static int anyOf(const std::vector<int>& candidates) {
    return candidates.empty() ? -1 : stage().random().oneOf(candidates);
}

int getAvailCounterPlaceGL() {
    std::vector<int> free;
    for (int place = 0; place < int(arrivals.CounterStateGL.size()); ++place)
        if (!arrivals.CounterStateGL[size_t(place)]) free.push_back(place);
    return anyOf(free);
}

int getNextCharacterGL(const FoodTruckBase& truck) {
    const auto here = truck.customers();
    std::vector<int> outside;
    for (int look = 0; look < GeneralLooks; ++look)
        if (std::ranges::find(here, look, &Character::look) == here.end()) outside.push_back(look);
    return anyOf(outside);
}

// How everybody feels when the next one comes in. No level goes by it.
static void updateViewCondition(const std::vector<Character*>& here) {
    arrivals.isSpecialCharAvail = arrivals.SpecialCharDelay++ >= 10 &&
                                  std::ranges::any_of(
                                      here, [](int look) { return look > LessonLook; }, &Character::look);
    if (arrivals.isSpecialCharAvail) return;
    const auto all = [&](auto feels) {
        return std::ranges::all_of(here, feels, &Character::getCustomerProgress);
    };
    if (all([](float patience) { return patience >= 70; }))
        arrivals.ViewCondition = 30001;
    else if (all([](float patience) { return patience <= 20; }))
        arrivals.ViewCondition = 30003;
    else if (all([](float patience) { return patience <= 50; }))
        arrivals.ViewCondition = 30002;
}

// ---- Coming in ----

// A guest is built when he comes for the first time.
static Character& guestWith(int look, Node& playLayer) {
    for (Node* child : playLayer.children())
        if (auto* customer = dynamic_cast<Character*>(child); customer && customer->look == look)
            return *customer;
    auto* customer = create<Character>(look, playLayer);
    playLayer.add(customer, 3, arrivals.CustomerEndTagGL++);
    return *customer;
}

// Lessons and the pages about recipes and patience point at a customer: he is there at once, and quiet.
static bool isAwaited() {
    if (hint.isHintAvailable) return true;
    if (level.RunningTruck != TruckSequence.front()) return false;
    using Page = WalkThroughHint::Page;
    return (level.WhichLevel == 3 && !WalkThroughHint::wasSeen(Page::RecipePanel)) ||
           (level.WhichLevel == 4 && !WalkThroughHint::wasSeen(Page::Patience));
}

// The first customer of a kind is introduced to the player.
static void introduce(FoodTruckBase& truck, const Character& customer) {
    const std::string known = keys::guestIntroduced(customer.customerType);
    if (customer.customerType == CustomerGeneral || hint.isHintAvailable || getBool(known)) return;
    setBool(known, true);
    truck.topPanel->PauseAllActivity();
    WalkThroughHint* page = truck.openHintLayer({});
    page->page = WalkThroughHint::Page::Customer;
    page->TouchMethod(1);
    page->ShowSingleHint(1, 1, getCharacterHintText(customer.customerType),
                         truck.fromWorld(customer.toWorld({})));
}

static void cheerUpTheOthers(FoodTruckBase& truck, const Character& entertainer) {
    for (Character* customer : truck.customers()) {
        const int type = customer->customerType;
        if (!customer->canBeServed() || type == CustomerPatient) continue;
        if (entertainer.customerType == CustomerMusician) customer->PlayMusicParticleForAll();
        if (entertainer.customerType == CustomerFunny && type != CustomerFunny && type != CustomerRed &&
            type != CustomerInspector)
            customer->convertCharacterToBlueCharacter();
    }
}

static void arrive(FoodTruckBase& truck, Character& customer) {
    customer.setState(Character::State::Waiting);
    customer.setZ(5);
    customer.RandomAnimation();
    customer.showQueMark();
    truck.topPanel->IncreaseCustomerCount();
    cheerUpTheOthers(truck, customer);
    introduce(truck, customer);
    // Every lesson begins here, as soon as there is somebody to cook for.
    if (hint.isHintAvailable) customer.run(seq(wait(.5f), call([&truck] { truck.nextHintStep(); })));
    customer.run(seq(wait(customer.speaksOnEntry ? 2.1f : .1f),
                     call([&] { truck.topPanel->RefreshRecipeHint(&customer, true); })));
}

// It takes 3 seconds to the third place, and to the others as the distance is.
static void walkIn(FoodTruckBase& truck, Character& customer, int place) {
    const Vec2 door{-500, 0}, goal = CustomerPOSGL[place];
    const float seconds = 3 * (goal.x - door.x) / (CustomerPOSGL[2].x - door.x);
    customer.counterPlace = place;
    customer.pos = {door.x, goal.y - 50};
    customer.WalkAnimation();
    customer.run(
        seq(wait(.2f), moveTo(isAwaited() ? 0 : seconds, goal), call([&] { arrive(truck, customer); })));
}

// The orders start again from the first after the last one, but not before somebody comes for them: a second
// chance goes back from the last.
static bool isOrderLeft() {
    const auto& orders = level.CustActivity;
    if (size_t(arrivals.CustCountGL) >= orders.size() || orders[size_t(arrivals.CustCountGL)].empty())
        arrivals.CustCountGL = 0;
    return !orders.front().empty();
}

static bool mayComeIn(const PATopPanel& panel) {
    return !hint.isDustbinHint && arrivals.isShopOpenOrCloseGL && arrivals.isCustReadyGL &&
           (panel.timed() || !panel.checkIsAllCustomerEntered()) && isOrderLeft();
}

// Whoever leaves without all that he ordered is in the way until he is gone.
static bool isInTheWay(const FoodTruckBase& truck, int place) {
    return std::ranges::any_of(truck.customers(), [place](const Character* customer) {
        return customer->counterPlace == place && customer->getRemainingActCount() > 0;
    });
}

bool createCustomerGL(FoodTruckBase& truck) {
    if (!mayComeIn(*truck.topPanel)) return false;
    const int place = getAvailCounterPlaceGL();
    const int look = hint.isHintAvailable ? LessonLook : getNextCharacterGL(truck);
    if (place < 0 || look < 0 || isInTheWay(truck, place)) return false;
    Character& customer = guestWith(look, *truck.playLayer);
    if (customer.isActive()) return false;

    updateViewCondition(truck.customers());
    arrivals.CounterStateGL[size_t(place)] = 1;
    ++truck.topPanel->customersEntered;
    const auto order = size_t(arrivals.CustCountGL++);
    customer.ActivateChar(level.CustActivity[order], level.LikeCustomer[order] != -1);
    if (isAwaited()) customer.speaksOnEntry = false;
    walkIn(truck, customer, place);
    arrivals.isCustReadyGL = false;
    return true;
}

void setFullProgressToCustomer(FoodTruckBase& truck) {
    for (Character* customer : truck.customers())
        if (customer->state() == Character::State::Waiting) customer->setProgressFull(true);
}

}  // namespace game
