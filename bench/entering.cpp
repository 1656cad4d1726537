// The longest frame of each screen on the road from the title into a kitchen, where its pictures are first
// needed. Goal: no longer than 90 ms at 1920 x 1080 and 360 ms at 3840 x 2160, in at most 600 MB.
// Fonts and memory stay from size to size, so for a first start give each a run of its own:
//   xvfb-run -s "-screen 0 3840x2160x24" build/entering --benchmark_filter=1920
#include <SDL.h>
#include <benchmark/benchmark.h>
#include <sys/resource.h>

#include <algorithm>
#include <chrono>

#include "app/game_application.h"
#include "engine/format.h"
#include "engine/sdl/screen.h"
#include "engine/sdl/stand_ins.h"
#include "engine/sdl/text.h"
#include "play/food_truck_base.h"
#include "player/player.h"
#include "player/reached_level.h"
#include "shell/test_shell.h"

namespace game {

using Times = std::vector<double>;  // of frames, in milliseconds

// Plays frame after frame, as the window does, but without waiting in between.
static Times play(
    eng::Screen& screen, float seconds, const std::function<void()>& beforeEach = [] {}) {
    Times times;
    while (float(times.size()) < 60 * seconds) {
        beforeEach();
        SDL_PumpEvents();
        const auto start = std::chrono::steady_clock::now();
        stage().step(1.f / 60);
        screen.show(stage().design(), [](eng::Canvas& canvas) { stage().draw(canvas); });
        const std::chrono::duration<double, std::milli> taken = std::chrono::steady_clock::now() - start;
        times.push_back(taken.count());
    }
    return times;
}

// Whatever shows this picture or text. The next frame hears it.
static bool tap(const Node& node, std::string_view what) {
    if (!node.visible) return false;
    const auto* sprite = dynamic_cast<const Sprite*>(&node);
    const auto* label = dynamic_cast<const Label*>(&node);
    if ((sprite && sprite->frame() && sprite->frame()->name == what) || (label && label->text() == what)) {
        const Vec2 middle = node.toWorld()(node.size().middle());
        stage().touchBegan(middle);
        stage().touchEnded(middle);
        return true;
    }
    return std::ranges::any_of(node.children(), [what](const Node* child) { return tap(*child, what); });
}

static void goTheRoad(benchmark::State& state, eng::Screen& screen) {
    const auto longestOfNext = [&](float seconds) { return std::ranges::max(play(screen, seconds)); };
    state.counters["title"] = longestOfNext(3);
    tap(*stage().scene(), "New_Mainplay_button.png");
    state.counters["hub"] = longestOfNext(4);
    tap(*stage().scene(), "TruckSelection_Truck_New_14.png");
    state.counters["popup"] = longestOfNext(3);
    tap(*stage().scene(), "PLAY");
    state.counters["kitchen"] = longestOfNext(5);
    if (!FoodTruckBase::running()) return state.SkipWithError("the road didn't lead into the kitchen");

    Player player(*FoodTruckBase::running());
    Times cooking = play(screen, 20, [&] { player.play(); });
    std::ranges::sort(cooking);
    state.counters["cooking"] = cooking.back();
    state.counters["usual"] = cooking[cooking.size() / 2];
}

static void fromTheTitleIntoAKitchen(benchmark::State& state) {
    const int w = int(state.range(0)), h = int(state.range(1));
    eng::logShown = false;
    SDL_Init(SDL_INIT_VIDEO);
    SDL_Window* window = SDL_CreateWindow("", 0, 0, w, h, 0);
    if (!window) return state.SkipWithError(SDL_GetError());
    for (auto _ : state) {
        eng::Screen screen(window);
        TestShell shell;
        Stage stage({.window = {float(w), float(h)}, .seed = 7});
        stage.measure = eng::measureText;
        playUpTo(14, 28);
        GameApplication application;
        eng::standIn("@🍔", {128, 128}, 1);  // the window's icon, which the game makes before its first frame
        goTheRoad(state, screen);
    }
    SDL_Quit();
    rusage used{};
    getrusage(RUSAGE_SELF, &used);
    state.counters["peak_MB"] = double(used.ru_maxrss) / 1024;
}
BENCHMARK(fromTheTitleIntoAKitchen)
    ->Args({1136, 640})
    ->Args({1920, 1080})
    ->Args({3840, 2160})
    ->Iterations(1)
    ->Unit(benchmark::kSecond);

}  // namespace game
