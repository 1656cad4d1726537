// One frame of a busy scene: 2,000 nodes, each with an action under way. Goal: under 0.5 ms.
#include <benchmark/benchmark.h>

#include <chrono>

#include "engine/engine.h"

using namespace eng;
using namespace std::chrono_literals;

static void frameOfActions(benchmark::State& state) {
    Stage stage;
    auto* scene = create<Scene>();
    for (int i = 0; i < 2000; ++i) {
        auto* node = create<Node>();
        scene->add(node);
        node->run(forever(seq(moveBy(.3f, {10, 0}), wait(.1f), moveBy(.3f, {-10, 0}))));
    }
    stage.replace(scene);
    stage.run(.1f);
    const auto start = std::chrono::steady_clock::now();
    for (auto _ : state) stage.step(1 / 60.f);
    const auto taken = std::chrono::steady_clock::now() - start;
    state.counters["of_goal"] = taken / (.5ms * double(state.iterations()));
}
BENCHMARK(frameOfActions)->Unit(benchmark::kMillisecond);
