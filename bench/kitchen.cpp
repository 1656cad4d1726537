// How fast a kitchen plays by itself: a minute of the fullest one has to take less than 0.2 s.
#include <benchmark/benchmark.h>

#include "play/cooker.h"
#include "play/food_truck_base.h"
#include "state/first_run.h"
#include "state/globals.h"
#include "state/kitchen_items.h"
#include "state/level_setup.h"

namespace game {

// Ten machines with two places each, all at work: 120 pieces jiggle, which is more than in any truck.
static KitchenTable fullKitchen() {
    KitchenTable table{.truck = 9, .dustbin = {.id = 5, .picture = "NEW_PATruck9_Dustbeen1.png"}};
    for (int machine = 0; machine < 10; ++machine) {
        CookerRow row{.item = 1001, .dishes = {502}};
        for (int place : {0, 1}) {
            const Vec2 at{100.f * float(machine + 1), 100.f + 200.f * float(place)};
            // Ids run on from 19 in pairs: machine 0 gets 19 and 20, machine 9 gets 37 and 38. So
            // no two places share an id, and none takes the dustbin's 5.
            row.places.push_back({.id = 19 + 2 * machine + place,
                                  .picture = "NEW_FT9_Oven_1.png",
                                  .at = at,
                                  .bubble = at,
                                  .ring = at});
        }
        // The part "done" and the show below refer to parts by name, so a name changed here has to
        // change there too. Six raw pieces in each of the 20 places make up the 120.
        row.parts = {{.name = "raw",
                      .picture = "Raw{piece}.png",
                      .look = Look::Hidden,
                      .idle = jiggles({2, 2}, .2f),
                      .count = 6},
                     {"done", "Done{piece}.png", Middle, 1, "raw", Look::Clear},
                     {"oil", "Oil0.png", Middle, 0, "", Look::Shown, plays("Oil%d.png", 0, 15, .1f)},
                     {"light", "Light.png", Middle, 0, "", Look::Shown, glows(50, 255, .5f)},
                     {"smoke", "FT7_GrillSmoke.plist", Middle, 1, "", Look::Stopped}};
        row.shows = {{0, sound("bbq_level 1.mp3") + cook("raw", "done") + emit("smoke")}};
        table.stations.push_back(row);
    }
    return table;
}

// Needs a running kitchen. Busy places are passed over, so a repeated call only fills those that
// have become free.
static void cookEverywhere() {
    for (auto& station : FoodTruckBase::running()->stations())
        if (auto* cooker = dynamic_cast<Cooker*>(station.get()))
            for (Spot* place : cooker->spots())
                if (!place->isBusy) cooker->start(*static_cast<CookingPlace*>(place), 502);
}

static void aMinuteOfTheFullestKitchen(benchmark::State& state) {
    const KitchenTable table = fullKitchen();
    for (auto _ : state) {
        state.PauseTiming();
        // Each iteration gets a fresh stage with the same seed, so chance doesn't set one apart
        // from the next. The clock stands still until the kitchen has taken its first step.
        Stage stage{{.seed = 7}};
        InitDefaultConfiguration();
        level.RunningTruck = 9;
        level.WhichLevel = 20;
        setItemLevel(9, 1001, 3, false);
        setItemLevel(9, 502, 1, false);
        clearData();
        setupLevel();
        stage.replace(sceneWith<FoodTruckBase>(table));
        stage.step(0);
        state.ResumeTiming();
        // Sixty rounds of one second make the minute. A place that becomes free within a second
        // stays empty until the next round.
        for (int second = 0; second < 60; ++second) {
            cookEverywhere();
            stage.run(1);
        }
    }
}
// In this unit the goal of 0.2 s reads as 200.
BENCHMARK(aMinuteOfTheFullestKitchen)->Unit(benchmark::kMillisecond);

}  // namespace game
