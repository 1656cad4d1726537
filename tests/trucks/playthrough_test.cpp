// Every truck can be won, and not by itself.
#include "player/playthrough.h"

#include "playing.h"
#include "state/truck_progress.h"

namespace game {

using Result = Playthrough::Result;

struct PlayedTruck : testing::TestWithParam<int> {
    const int last = getTruckLevel(GetParam());
};
FOR_EVERY_TRUCK(PlayedTruck);

TEST_P(PlayedTruck, IsWonInItsFirstLevelAndInItsLast) {
    EXPECT_EQ(Playthrough({.truck = GetParam()}).toTheEnd(), Result::Won);
    EXPECT_EQ(Playthrough({.truck = GetParam(), .level = last, .subLevel = 3}).toTheEnd(), Result::Won);
}

TEST_P(PlayedTruck, IsLostByWhoeverOnlyWatches) {
    EXPECT_EQ(Playthrough({.truck = GetParam(), .level = last, .idle = true}).toTheEnd(), Result::Lost);
}

// An idli that nobody has ordered gets into the cooker while both plates are taken.
TEST(Player, SavesASpareDishWhereNothingMayBurn) {
    EXPECT_EQ(Playthrough({.truck = 3, .level = 45, .seed = 2}).toTheEnd(), Result::Won);
}

}  // namespace game
