/*
 * Works out which kinds of special customer the level has unlocked, how many of each it has room
 * for and which look a customer gets. Several answers go through the kinds as a run of numbers, so
 * they rest on the order of the customer enum. The counts of guests and the places at the counter
 * are shared through arrivals. ShowCharacter, getNewCharacterIndex and getAvailCounterPlace change
 * state when asked, so ask them once for each customer.
 */
#include "attic/special_guests.h"

#include <algorithm>

#include "play/customer_arrival.h"
#include "play/food_truck_base.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/truck_lookups.h"
#include "ui/effects.h"

namespace game {

int getCustomerUnlockLevel(int type) { return customerKind(type).fromLevel; }

int getCustomerIndex(int type) {
    // This kind borrows one of the general looks instead of searching for its own.
    if (type == CustomerLosesPatience) return eng::stage().random().between(0, GeneralLooks - 1);
    std::vector<int> fitting;
    for (int look = 0; look < Looks; ++look)
        if (getCustomerTypeGL(look) == type) fitting.push_back(look);
    if (fitting.empty() || type == CustomerGeneral) return 0;
    return eng::stage().random().oneOf(fitting);
}

float getWaitingTimeGL(const FoodTruckBase& truck) {
    float seconds = 0;
    // The times add up as if the dishes were cooked one after another: dishes of 5 and 8 seconds
    // make 13.
    for (Character* customer : truck.customers())
        for (int dish : customer->getActivityList())
            if (customer->canBeServed()) seconds += getActivityPatience(level.RunningTruck, dish, true, true);
    return seconds;
}

static bool isUnlocked(int type) { return getCustomerUnlockLevel(type) <= level.WhichLevel; }

int getTotalUnlockedSpecialChar() {
    int count = 0;
    for (int type = CustomerLosesPatience; type <= CustomerSleepy; ++type) count += isUnlocked(type);
    return count;
}

int getSpecialCharCount() {
    // Whole numbers: 20 customers and 6 unlocked kinds allow 3 of each, while 4 customers and 6
    // kinds allow none. The lower limit of 1 keeps the divisor from being zero.
    return std::max(level.LevelTotalCustomer, 1) / std::max(getTotalUnlockedSpecialChar(), 1);
}

bool isUnlockedCharAvail(int type) {
    return isUnlocked(type) &&
           arrivals.SpecialCharCount.at(size_t(type - CustomerGeneral)) < getSpecialCharCount();
}

static bool isAnyAvail(int first, int last) {
    for (int type = first; type <= last; ++type)
        if (isUnlockedCharAvail(type)) return true;
    return false;
}

bool isUnlockedPositiveCharAvail() { return isAnyAvail(CustomerLosesPatience, CustomerSlowMeter); }
bool isUnlockedNegativeCharAvail() { return isAnyAvail(CustomerRed, CustomerSleepy); }
bool isUnlockedBothCharAvail() { return isUnlockedCharAvail(CustomerVIP); }

// Whether a special kind of customer comes for the first time in this game.
bool ShowCharacter(int customerType) {
    if (customerType == CustomerFunny || customerType < CustomerLosesPatience ||
        customerType > CustomerSleepy)
        return false;
    const auto seen = keys::guestIntroduced(customerType);
    if (getBool(seen)) return false;
    // Asking uses up the answer: the next call for this kind gives false.
    setBool(seen, true);
    return true;
}

static int lookFor(int customerType) {
    if (customerType >= CustomerFunny && customerType <= CustomerSleepy)
        return getCustomerIndex(customerType);
    // Look 2 is left out, because getNewCharacterIndex gives it to the patient customer outside
    // practice.
    constexpr int looks[] = {0, 1, 3, 4, 5};
    return stage().random().oneOf(looks);
}

// The look of the next customer of a type, other than those of the last few where there is a choice.
int getNewCharacterIndex(int customerType) {
    static std::vector<int> recent;
    // Dropping the oldest of five leaves four looks to avoid; the new one fills the list again.
    // Being static, the list lives on from level to level.
    if (recent.size() >= 5) recent.erase(recent.begin());
    int look = 2;
    if (customerType != CustomerPatient || level.isPractise)
        for (int draws = 0; draws < 30; ++draws) {
            look = lookFor(customerType);
            if (!std::ranges::count(recent, look)) break;
        }
    recent.push_back(look);
    return look;
}

// Takes a free place at the counter at once. -1: there is none.
int getAvailCounterPlace() {
    const int place = getAvailCounterPlaceGL();
    if (place >= 0) arrivals.CounterStateGL[size_t(place)] = 1;
    return place;
}

// He bursts like a bubble.
void CharExitEffect(Character& customer, float delay) {
    Puppet& figure = *customer.skeleton;
    figure.run(seq(wait(delay / 2), call([&figure] {
                       AddParticle(figure, "CharEntryExit.plist", figure.size().middle() - Vec2{0, 90}, 100);
                   }),
                   scaleTo(.05f, .9f), eased(Ease::BackIn, scaleTo(.05f, .8f, .7f))));
    // Fades beside the shrinking, not after it. With a delay of 1 the burst comes at 0.5 seconds,
    // the fade runs from 0.55 to 0.62 and the shrinking ends at 0.6.
    figure.run(seq(wait(delay / 2 + .05f), fadeOut(.07f)));
}

int getRemoteCustPatientTime() { return getInt(keys::guestPatience); }
int getRemoteCustStartSpeed() { return getInt(keys::guestStartSpeed); }
int getRemoteCustEndSpeed() { return getInt(keys::guestEndSpeed); }

}  // namespace game
