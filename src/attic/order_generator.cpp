// Draws orders until they add up, and derives coins, seconds and goals from them.
#include "attic/order_generator.h"

#include <algorithm>
#include <iterator>

#include "attic/spare_lookups.h"
#include "engine/stage.h"
#include "state/globals.h"
#include "state/kitchen_items.h"
#include "state/level_goals.h"
#include "state/level_setup.h"
#include "state/level_table.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"

namespace game {
namespace {

bool toss() { return eng::stage().random().between(0, 1) == 1; }

// Not the one that came last, if there is another.
int draw(const std::vector<int>& list) {
    // All entries equal to the last dish are dropped: from {4, 7} after a 4 only 7 is left, while
    // {4} alone gives 4 again. An empty list gives 0.
    std::vector<int> others;
    std::ranges::remove_copy(list, std::back_inserter(others), generator.LastAssignedActivity);
    const std::vector<int>& from = others.empty() ? list : others;
    return from.empty() ? 0 : eng::stage().random().oneOf(from);
}

// The count is used to index the order arrays, so it must not exceed their size.
int customers() { return std::clamp(level.LevelTotalCustomer, 0, int(level.CustActivity.size())); }

// How many dishes came together.
int drawOrders(int lesson) {
    // Each attempt starts counting afresh, because filterActivity() measures MaxOne and MaxTwo
    // against the wanted numbers.
    int dishes = 0, twos = generator.MaxTwoActCount, ones = std::max(level.LevelTotalActivity - twos, 0);
    generator.MaxOne = generator.MaxTwo = 0;
    for (int customer = 0; customer < customers(); ++customer) {
        const bool taught = customer == 0 && lesson != -1;
        const int size = taught ? 1 : filterActivity(twos > 0 && (ones == 0 || toss()) ? 2 : 1);
        Order& order = generator.CustActivityTemp[size_t(customer)];
        // Assigning replaces what an earlier attempt left in this place, so a retry doesn't
        // lengthen the order.
        order = {taught ? lesson : getRandomUnlockActivity()};
        // Noted before the second dish is drawn, so that the two differ if the list drawn from has
        // another.
        generator.LastAssignedActivity = order.front();
        if (size == 2) order.push_back(getRandomUnlockActivity());
        --(size == 2 ? twos : ones);
        dishes += size;
    }
    return dishes;
}

// For those who come after the last planned customer.
void repeatFirstOrders() {
    // Must run upwards, since it may read places it has just filled: after 8 customers, place 16
    // copies place 8, which holds the first order again. On level 1 four orders are repeated, cut
    // to their first dish. The room left in the array limits both cases.
    const bool first = level.WhichLevel == 1;
    const int end = customers(), room = int(level.CustActivity.size()) - end;
    for (int i = 0; i < std::min(first ? 4 : 25, room); ++i) {
        const Order& order = level.CustActivity[size_t(i)];
        level.CustActivity[size_t(end + i)] = first && !order.empty() ? Order{order.front()} : order;
    }
}

// It grows with the sub-level, and with how far the player has come. The first truck asks for less.
float goalShare() {
    // On sub-level 2 with half the levels reached, the first truck gets .5 + .1 + .125 = .725,
    // another one .6 + .1 + .125 = .825. The clamp also keeps the index into growth valid.
    constexpr std::array growth{.2f, .25f, .24f};
    const int truck = level.RunningTruck, subLevel = std::clamp(level.WhichSubLevel, 1, 3);
    const bool first = truck == TruckSequence.front();
    const float progress = float(getReachLevel(truck)) / float(getTruckLevel(truck));
    return (first ? .5f : .6f) + .05f * float(subLevel) + (first ? .25f : growth[subLevel - 1]) * progress;
}

}  // namespace

// Draws whole sets of orders until their dishes come to exactly LevelTotalActivity. The attempts
// write only to the generator, so on giving up, or with no dishes to draw from, the level's
// orders, targets and hint stay as they were.
void PrepareAllData() {
    if (generator.UnlockActivityList.empty()) return;
    const int lesson = getHintActivity();
    for (int tries = 0; drawOrders(lesson) != level.LevelTotalActivity; ++tries)
        if (tries == 1000) return;  // the numbers don't go together
    if (lesson != -1) {
        hint.isHintAvailable = true;
        hint.SelectedHintActivity = lesson;
    }
    generateFinalActivitySteps();
}

// The test for -1 comes first, so that the item lookups are asked only about a real dish.
int getHintActivity() {
    const int running = level.RunningTruck;
    const int dish = runningTruck().newDish(level.WhichLevel);
    return dish != -1 && getItemLevel(running, dish) > 0 && !isTaught(running, dish) ? dish : -1;
}

// Keeps to the number of orders of each size as long as that can be.
int filterActivity(int size) {
    struct Count {
        int size, &drawn, wanted;
    };
    // drawn refers to the generator's own counter, so raising it below lasts beyond this call,
    // though the Count is const.
    const Count one{1, generator.MaxOne, generator.MaxOneActCount};
    const Count two{2, generator.MaxTwo, generator.MaxTwoActCount};
    if (size != 1 && size != 2) return size;
    // The wished size is tried first, then the other. If all 4 single orders are drawn but only 1
    // of 2 double ones, a wish for 1 becomes 2. With both used up, the wish is granted uncounted.
    for (const Count& count : size == 1 ? std::array{one, two} : std::array{two, one}) {
        if (count.drawn >= count.wanted) continue;
        ++count.drawn;
        return count.size;
    }
    return size;
}

// Until the newest dishes have reached their shares, about half the draws come from their list
// alone. Only those draws are counted; a newest dish that comes out of the full list is not.
int getRandomUnlockActivity() {
    const std::vector<int>& newest = generator.LastUnlockActivityList;
    if (newest.empty() || checkUnlockActivityTargetDone() || !toss())
        return draw(generator.UnlockActivityList);
    const int dish = draw(newest);
    ++generator.LastUnlockActivityCount[dish];
    return dish;
}

// Shares belong to dishes by position, and a dish without a share has no target. The division
// drops the fraction: 25 percent of 30 dishes is reached at 7.
bool checkUnlockActivityTargetDone() {
    const std::vector<int>& newest = generator.LastUnlockActivityList;
    const std::vector<int> shares = getLast3UnlockActivityPercentage();
    for (size_t i = 0; i < std::min(newest.size(), shares.size()); ++i)
        if (generator.LastUnlockActivityCount[newest[i]] < level.LevelTotalActivity * shares[i] / 100)
            return false;
    return true;
}

// Whether the last entry that isn't one of the truck's dishes is this one.
bool checkForSameActivity(const Order& order, int dish) {
    // With dishes 10 to 20, the order {31, 12, 32, 15} matches 32 only: from the back, 15 is
    // skipped as a dish and the search ends at 32. An order of dishes alone matches nothing.
    const int first = getStartRecipeIndex(level.RunningTruck), last = getEndRecipeIndex(level.RunningTruck);
    auto found = std::find_if(order.rbegin(), order.rend(), [&](int it) { return it < first || it > last; });
    return found != order.rend() && *found == dish;
}

void generateFinalActivitySteps() {
    const int truck = level.RunningTruck;
    const std::vector<int> goals = getGoal(truck, level.WhichLevel, level.WhichSubLevel);
    const bool forCoins = !goals.empty() && goals[0] == GoalCoins;
    const bool timed = goals.size() > 1 && goals[1] == GoalTime;
    const float interval = getCustomerEntryInterval();

    level.CustActivity = generator.CustActivityTemp;
    float coins = 0, fromUpgrades = 0, seconds = 0;
    for (const Order& order : level.CustActivity)
        for (int dish : order) {
            // If a dish can bring 20 coins and brings 15 now, a coin goal counts 22 for it, and 5
            // go to fromUpgrades.
            const int possible = getActivityCoin(truck, dish, true);
            coins += forCoins ? float(possible) * 1.1f : float(getMultiPlier(truck));
            fromUpgrades += float(possible - getActivityCoin(truck, dish, false));
            seconds += getActivityPatience(truck, dish, false, true);
        }
    // Comes after the sums, so that these copies add neither coins nor seconds.
    repeatFirstOrders();

    seconds += online.Time_Difficulty * 1.15f * float(level.LevelTotalActivity);
    seconds -= interval * float(generator.MaxTwoActCount / 2);
    // On level 20 the factor is .95 - .05 = .9, so 200 seconds become 180. The lower bound leaves
    // time for all customers to arrive: 40 of them at intervals of 5 seconds keep it at 200.
    if (timed)
        seconds = std::max(seconds * (.95f - float(level.WhichLevel) / 400),
                           interval * float(level.LevelTotalCustomer));
    level.LevelTotalSeconds = int(seconds);
    // The share of the upgrade gain rises with the level: on level 40 it is .4 + .34 = .74, so a
    // gain of 100 adds 74 coins.
    level.LevelCoinTarget = int(coins + (.4f + .0085f * float(level.WhichLevel)) * fromUpgrades);
    setGoals(goalShare());
    remindOfDustbin();
}

}  // namespace game
