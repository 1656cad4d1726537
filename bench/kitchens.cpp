// How fast a kitchen plays by itself: a minute of the fullest one has to take less than 0.2 s.
#include <benchmark/benchmark.h>

#include "play/cooker.h"
#include "play/food_truck_base.h"
#include "player/reached_level.h"
#include "state/globals.h"
#include "state/truck_list.h"
#include "state/truck_table.h"
#include "trucks/trucks.h"

namespace game {

static void cookEverywhere() {
    for (auto& station : FoodTruckBase::running()->stations())
        if (auto* cooker = dynamic_cast<Cooker*>(station.get()))
            for (Spot* place : cooker->spots())
                if (!place->isBusy)
                    cooker->start(*static_cast<CookingPlace*>(place), cooker->dishes().back());
}

// In the last level everything is open. All machines are at work, and customers wait for more.
static void aMinuteOfAFullKitchen(benchmark::State& state) {
    const int number = int(state.range(0));
    for (auto _ : state) {
        state.PauseTiming();
        Stage stage{{.seed = 7}};
        reachLevel(number, truck(number)->levels, 1);
        stage.replace(kitchenScene(number));
        stage.step(0);
        state.ResumeTiming();
        for (int second = 0; second < 60; ++second) {
            cookEverywhere();
            stage.run(1);
        }
    }
}
BENCHMARK(aMinuteOfAFullKitchen)->Unit(benchmark::kMillisecond)->DenseRange(1, TotalTruckInGame);

}  // namespace game
