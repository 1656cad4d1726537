// From a row of a truck's table to the globals of the sub-level that is played.
#include "state/level_table.h"

#include <algorithm>
#include <charconv>

#include "state/globals.h"
#include "state/truck_progress.h"

namespace game {
namespace {

// A space starts the next customer's order, and another separator adds a dish to the current one:
// "0,2 1" with a dishBase of 10 gives {10, 12} and {11}. Each pass steps over one separator even
// where no number was read, so the loop ends.
Orders readOrders(std::string_view text, int dishBase) {
    Orders orders(1);
    for (auto at = text.begin(); at != text.end();) {
        int dish = 0;
        at = std::from_chars(at, text.end(), dish).ptr;
        orders.back().push_back(dishBase + dish);
        if (at != text.end() && *at++ == ' ') orders.emplace_back();
    }
    return orders;
}

// These values stand, because setupLevel calls setGoalShares only for trucks that aren't
// goal-style.
void setTableGoals(const LevelRow& row, const Crowd& crowd) {
    level.LevelGoalCoin = row.coinGoal;
    level.LevelGoalCustomer = level.LevelGoalLike = crowd.goalCustomers;
    level.LevelGoalDish = crowd.goalDishes;
    level.FinalTargerPercentage = crowd.goalPercent / 100.f;
}

void setRow(const Truck& truck, const LevelRow& row, int levelNumber, int subLevel) {
    const Crowd& crowd = truck.crowd(levelNumber, subLevel);
    level.LevelCoinTarget = row.coins;
    level.LevelTotalSeconds = row.seconds;
    level.LevelTotalCustomer = crowd.customers;
    level.LevelTotalActivity = crowd.dishes;
    // A new dish is hinted at only in the first sub-level. setupLevel takes the hint back
    // afterwards if the dish has been taught.
    hint.SelectedHintActivity = subLevel == 1 ? truck.newDish(levelNumber) : -1;
    hint.isHintAvailable = hint.SelectedHintActivity != -1;
    if (truck.goalStyle()) setTableGoals(row, crowd);
    // Overwrites only as many places as there are orders. A longer list from before would show
    // through at the end, which is why prepareLevel calls clearData first.
    std::ranges::move(ordersOf(truck, levelNumber, subLevel), level.CustActivity.begin());
}

constexpr int longest = 1000000;  // seconds: showing a finished level stretches them again and again

// A column of the running sub-level, which only goal-style trucks fill in.
template <class Value>
Value tuned(int number, Value LevelRow::*column, Value outsideTable, Value classic) {
    // Three cases: classic trucks and unknown numbers get the classic value, a goal-style truck
    // without this row gets outsideTable, and otherwise the row decides.
    const Truck* table = truck(number);
    if (!table || !table->goalStyle()) return classic;
    const LevelRow* row = table->row(level.WhichLevel, level.WhichSubLevel);
    return row ? row->*column : outsideTable;
}

}  // namespace

// The row is used unchecked, so it must exist. An empty order text means that the orders are
// composed instead.
Orders ordersOf(const Truck& truck, int levelNumber, int subLevel) {
    const std::string_view listed = truck.row(levelNumber, subLevel)->orders;
    return listed.empty() ? composeOrders(truck, levelNumber, subLevel) : readOrders(listed, truck.dishBase);
}

void setLevelConfig(int number, int levelNumber, int subLevel) {
    const Truck* table = truck(number);
    if (!table) return;
    const LevelRow* row = table->row(levelNumber, subLevel);
    if (row) setRow(*table, *row, levelNumber, subLevel);
    // In whole seconds, 100 become 120. The cap comes before the multiplication, so repeated
    // stretching stops at 1200000 and can't overflow.
    if (table->clock == Clock::FifthMoreAlways || (table->clock == Clock::FifthMore && row))
        level.LevelTotalSeconds = std::min(level.LevelTotalSeconds, longest) * 6 / 5;
}

std::vector<int> tableGoals(const Truck& truck, int levelNumber, int subLevel) {
    const LevelRow* row = truck.row(levelNumber, subLevel);
    if (!row) return {};
    std::vector<int> goals = digits(row->goals);
    // Pads a list of two to three entries; levelGoals drops the filler again.
    if (truck.saysNoRule) goals.resize(3, FailReasonLevelWon);
    return goals;
}

// One digit for each level: level 3 reads the third character, and '7' gives 7. An unknown truck
// uses the keys of truck 1, and a level outside the text gives 0.
int getLevelKeyIndex(int number, int levelNumber) {
    const Truck* table = truck(number);
    const std::string_view keys = (table ? table : truck(1))->keys;
    return levelNumber >= 1 && levelNumber <= int(keys.size()) ? keys[levelNumber - 1] - '0' : 0;
}

int getApproxCoinEarnUpToLevel(int levelNumber) {
    const Truck* running = truck(level.RunningTruck);
    if (!running) return 150 * std::clamp(levelNumber - 1, 0, 2);
    // Three rows count for each level, the given one included. With 30 rows, level 12 wants 36: 30
    // are summed, and up to 6 more add coinsBeyond each, as far as rowsBeyond allows.
    const int wanted = std::max(3 * levelNumber, 0), listed = std::min(wanted, int(running->rows.size()));
    int coins = running->coinsBeyond * std::min(wanted - listed, int(running->rowsBeyond));
    for (const LevelRow& row : running->rows.first(listed)) coins += row.coins;
    return coins;
}

int getMultiPlier(int truck) { return tuned<short>(truck, &LevelRow::pay, 10, 10); }
float getCustWaitingTime(int truck) { return tuned<float>(truck, &LevelRow::patience, 20, 26); }

float getCustomerEntryInterval() {
    // Guests come faster as levels rise: where getTruckLevel gives 40, level 20 has 5 - 1 = 4
    // seconds and level 40 has 3. Level 1 is slower than the formula, at 6.
    const float slower =
        level.WhichLevel == 1 ? 6 : 5 - 2.f / getTruckLevel(level.RunningTruck) * level.WhichLevel;
    return tuned<float>(level.RunningTruck, &LevelRow::interval, 3, slower);
}

std::vector<int> CMNGetKeyStations() { return {10, 20, 30}; }

}  // namespace game
