// A store that holds a number which the game would never have written.
#include <gtest/gtest.h>

#include <climits>

#include "player/reached_level.h"
#include "state/keys.h"
#include "state/truck_progress.h"
#include "wanderer.h"

namespace game {
namespace {

// Title, hub, every popup, and a level of the breakfast truck up to its result.
void tour(const std::function<void()>& earlierRun) {
    Wanderer wanderer(7, earlierRun);
    wanderer.toTheHub(36);
    for (const auto popup : Wanderer::popups()) {
        wanderer.open(popup);
        wanderer.pass(1.5f);
    }
    EXPECT_TRUE(wanderer.findsHome()) << "he sees " << wanderer.sees();
    wanderer.intoKitchen(36);
    EXPECT_TRUE(wanderer.cook(300));
    wanderer.pass(3);
    EXPECT_TRUE(wanderer.findsHome()) << "he sees " << wanderer.sees();
}

TEST(WrongValues, StopNothing) {
    const std::pair<std::string, int> cases[]{
        {"SkeletonResetData", INT_MAX},
        {keys::reachedLevel(36), -1},
        {keys::keyState(36, 30), KeyEarned},  // of a level not reached
        {keys::stars(36, 30), 3},
        {keys::stars(36, 8), INT_MIN},
        {keys::itemLevel(36, 501), INT_MAX},
        {keys::coins, INT_MAX},
        {keys::priceChange, INT_MAX},
        {"OfflineCoinPurchase", INT_MIN},
        {"addAchievementServeCustomer_36", 100'000'000},
    };
    for (const auto& [name, value] : cases) {
        SCOPED_TRACE(name);
        tour([&] {
            playUpTo(36, 8);
            setInt(name, value);
        });
    }
}

}  // namespace
}  // namespace game
