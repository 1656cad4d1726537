// One frame of a busy scene: 2,000 nodes, each with an action under way.
#include <benchmark/benchmark.h>

#include "engine/engine.h"

using namespace eng;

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
    for (auto _ : state) stage.step(1 / 60.f);
}
BENCHMARK(frameOfActions)->Unit(benchmark::kMillisecond);
