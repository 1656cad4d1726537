// Random walks through the whole game. For more of them, or others: ACTIONS=1000000 SEED=5000. One that has
// failed is walked again with its seed and ACTIONS=1.
#include <gtest/gtest.h>

#include <cstdlib>

#include "flow/out_of_booster.h"
#include "player/reached_level.h"
#include "state/boosters.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/truck_progress.h"
#include "wanderer.h"

namespace game {
namespace {

constexpr int actionsInWalk = 500;

int fromEnvironment(const char* name, int otherwise) {
    const char* given = std::getenv(name);
    return given ? std::atoi(given) : otherwise;
}

// Rich or poor, at any level of this truck.
void haveBeenPlaying(int truck, Random& random) {
    reachLevel(truck, random.between(1, getTruckLevel(truck)), 1);
    setBool(keys::truckConfigured(truck), true);
    for (int number = 1; number < getReachLevel(truck); ++number) {
        setNumberOfStar(truck, number, random.between(0, 20) ? 3 : 1);
        setKeyAnimDone(truck, number, random.between(0, 10) ? KeyShown : NoKey);
    }
    for (auto* balance : {keys::coins, keys::diamonds, keys::energy})
        setInt(balance, random.between(0, 2) ? 5000 : random.between(0, 10));
    for (const BoosterKind& kind : boosterKinds) {
        setInt(keys::boosters(kind.id), random.between(0, 2));
        setBoosterSelectedFromStartUp(kind.id, random.between(0, 2) == 0);
    }
    for (int counter = VideosWatched; counter <= LevelsWithAllServed; ++counter)
        setDailyChallengeValue(counter, random.between(0, 3) ? 5000 : 0);
}

// The seeds take turns: a walk begins with a new player, in each kitchen, in each popup of the hub, and
// before a truck that has to be downloaded.
struct Wandering : testing::Test {
    const int places = 1 + TotalTruckInGame + int(Wanderer::popups().size()) + 1;
    std::set<std::type_index> screensSeen;

    void walk(int seed) {
        Random random{uint32_t(seed)};
        const int place = (seed - 1) % places;
        const bool isNew = place == 0, downloads = place == places - 1;
        const bool inKitchen = !isNew && place <= TotalTruckInGame;
        const int truck = inKitchen ? place : random.between(1, TotalTruckInGame);
        Wanderer wanderer(
            uint32_t(seed), [&] { isNew ? void() : haveBeenPlaying(truck, random); },
            downloads ? Shipped::FirstTruck : Shipped::AllTrucks);
        if (inKitchen) {
            wanderer.intoKitchen(truck);
            wanderer.cook(random.between(0.f, 100.f));
        } else if (!isNew) {
            wanderer.toTheHub(truck);
            if (!downloads) wanderer.open(Wanderer::popups()[size_t(place - TotalTruckInGame - 1)]);
        }

        for (int action = 0; action < actionsInWalk; ++action) {
            wanderer.act();
            for (auto* balance : {keys::coins, keys::diamonds, keys::energy})
                ASSERT_GE(getInt(balance), 0) << balance;
            for (int booster : shelfBoosters) ASSERT_GE(getInt(keys::boosters(booster)), 0) << booster;
        }
        EXPECT_TRUE(wanderer.findsHome()) << "he sees " << wanderer.sees();
        screensSeen.merge(wanderer.screensSeen);
    }
};

TEST_F(Wandering, BreaksNothingAndFindsHome) {
    const int first = std::max(fromEnvironment("SEED", 1), 1);
    const int actions = fromEnvironment("ACTIONS", places * actionsInWalk);
    for (int seed = first; (seed - first) * actionsInWalk < actions; ++seed) {
        std::fprintf(stderr, "SEED=%d\n", seed);  // before a crash, too
        walk(seed);
    }
    for (const auto& screen : screensSeen) std::printf("seen: %s\n", screen.name());
    const bool wasEverywhere = actions >= places * actionsInWalk;
    EXPECT_TRUE(!wasEverywhere || screensSeen.contains(typeid(OutOfBooster)));
}

}  // namespace
}  // namespace game
