/*
 * Answers questions about the running level from its global state, and lets a customer vanish. A
 * special customer is available if his type is unlocked at this level and has come less often than
 * its equal share of the level's customers. The checks for whole groups try that test on a range
 * of types. Only the vanishing changes anything on the screen.
 */
#include "play/spare.h"

#include <algorithm>

#include "play/food_truck_base.h"
#include "state/globals.h"
#include "state/settings.h"
#include "state/truck_lookups.h"
#include "ui/effects.h"

namespace game {

float getWaitingTimeGL(const FoodTruckBase& truck) {
    float seconds = 0;
    // A dish that one customer lists twice counts twice.
    for (Character* customer : truck.customers())
        for (int dish : customer->getActivityList())
            if (customer->canBeServed()) seconds += getActivityPatience(level.RunningTruck, dish, true, true);
    return seconds;
}

static bool isUnlocked(int type) { return getCustomerUnlockLevel(type) <= level.WhichLevel; }

int getTotalUnlockedSpecialChar() {
    int count = 0;
    // Counts on the types being consecutive numbers, as do the ranges in isAnyAvail().
    for (int type = CustomerLosesPatience; type <= CustomerSleepy; ++type) count += isUnlocked(type);
    return count;
}

int getSpecialCharCount() {
    // 20 customers and 3 unlocked types give 6 of each. With none unlocked the divisor is 1, not
    // 0.
    return std::max(level.LevelTotalCustomer, 1) / std::max(getTotalUnlockedSpecialChar(), 1);
}

bool isUnlockedCharAvail(int type) {
    return isUnlocked(type) &&
           kitchen.SpecialCharCount.at(size_t(type - CustomerGeneral)) < getSpecialCharCount();
}

static bool isAnyAvail(int first, int last) {
    for (int type = first; type <= last; ++type)
        if (isUnlockedCharAvail(type)) return true;
    return false;
}

bool isUnlockedPositiveCharAvail() { return isAnyAvail(CustomerLosesPatience, CustomerSlowMeter); }
bool isUnlockedNegativeCharAvail() { return isAnyAvail(CustomerRed, CustomerSleepy); }
bool isUnlockedBothCharAvail() { return isUnlockedCharAvail(CustomerVIP); }

// He bursts like a bubble.
void CharExitEffect(Character& customer, float delay) {
    Puppet& figure = *customer.skeleton;
    // Both sequences run side by side. With a delay of .4 the particles start at .2, and from .25
    // on he fades while the second shrinking begins.
    figure.run(seq(wait(delay / 2), call([&figure] {
                       AddParticle(figure, "CharEntryExit.plist", figure.size().middle() - Vec2{0, 90}, 100);
                   }),
                   scaleTo(.05f, .9f), eased(Ease::BackIn, scaleTo(.05f, .8f, .7f))));
    figure.run(seq(wait(delay / 2 + .05f), fadeOut(.07f)));
}

int getRemoteCustPatientTime() { return getInt("RemoteCustPatience"); }
int getRemoteCustStartSpeed() { return getInt("RemoteCustStartSpeed"); }
int getRemoteCustEndSpeed() { return getInt("RemoteCustEndSpeed"); }

}  // namespace game
