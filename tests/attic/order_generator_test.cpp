/*
 * Draws orders for a real level and counts their dishes. The generator works on the shared level
 * data, so the level is set up first, and its lists and counts are filled before PrepareAllData is
 * called again.
 */
#include "attic/order_generator.h"

#include "state/level_setup.h"
#include "state/new_player.h"

namespace game {

TEST_F(NewPlayer, OrdersCanBeDrawnByChance) {
    level.RunningTruck = 22, level.WhichLevel = 12, level.WhichSubLevel = 2;
    clearData();
    setupLevel();
    PrepareAllData();  // nothing to draw from: the table's orders stay
    EXPECT_EQ(level.CustActivity[0].size(), 1u);

    const int customers = level.LevelTotalCustomer, dishes = level.LevelTotalActivity;
    generator.UnlockActivityList = {501, 505, 508};
    generator.LastUnlockActivityList = {505};
    // With 10 customers and 14 dishes, 4 orders have two dishes and 6 have one, and 4 * 2 + 6 =
    // 14.
    generator.MaxTwoActCount = dishes - customers;
    generator.MaxOneActCount = customers - generator.MaxTwoActCount;
    PrepareAllData();
    int drawn = 0;
    for (int i = 0; i < customers; ++i) drawn += int(level.CustActivity[size_t(i)].size());
    EXPECT_EQ(drawn, dishes);
    EXPECT_EQ(level.CustActivity[size_t(customers)], level.CustActivity[0]);  // for late ones

    // Orders of one or two dishes can't reach five for each customer; the call has only to come
    // back.
    level.LevelTotalActivity = 5 * customers;  // can't be
    PrepareAllData();
}

}  // namespace game
