// What the node tree adds to drawing: 2,000 sprites drawn as nodes, against the same quads handed straight to
// SDL. Both are timed up to the return of that call; the pixels are filled afterwards. Goal: a ratio of at
// most 1.3 with SDL's software renderer, which every machine has. OpenGL takes quads in a third of the time,
// so there the nodes weigh more.
#include <SDL.h>
#include <benchmark/benchmark.h>

#include <chrono>

#include "engine/engine.h"
#include "engine/sdl/sdl_canvas.h"

using namespace eng;

static constexpr int count = 2000;
static Vec2 place(int i) { return {float(i * 37 % 1136), float(i * 91 % 640)}; }

static Scene* sceneOfSprites() {
    constexpr const char* pictures[] = {"PA36R_Burger.png", "PA36R_Fries.png", "P36_Bread.png",
                                        "CommonItemPopup2.png"};
    auto* scene = create<Scene>();
    for (int i = 0; i < count; ++i) {
        auto* sprite = create<Sprite>(pictures[i % 4]);
        sprite->pos = place(i);
        sprite->scale = {.1f, .1f};
        scene->add(sprite);
    }
    return scene;
}

struct Quads {
    std::vector<SDL_Vertex> corners;
    std::vector<int> order;  // two triangles each

    Quads() {
        for (int i = 0; i < count; ++i) {
            for (auto [x, y] : {std::pair{0, 1}, {1, 1}, {1, 0}, {0, 0}})
                corners.push_back({{place(i).x + float(10 * x), place(i).y + float(10 * y)},
                                   {255, 255, 255, 255},
                                   {float(x) / 20, float(y) / 20}});
            for (int corner : {0, 1, 2, 2, 3, 0}) order.push_back(4 * i + corner);
        }
    }
};

static void drawTwoThousandSprites(benchmark::State& state, SDL_RendererFlags kind) {
    SDL_setenv("SDL_VIDEODRIVER", "offscreen", 0);
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    SDL_Init(SDL_INIT_VIDEO);
    SDL_Window* window = SDL_CreateWindow("", 0, 0, 1136, 640, 0);
    SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, kind);
    if (!renderer) return state.SkipWithError(SDL_GetError());

    Stage stage;
    SdlCanvas canvas(renderer, false);  // collects quads, as it does for a graphics card
    stage.replace(sceneOfSprites());
    stage.step(0);
    const Quads quads;
    SDL_Texture* texture =
        SDL_CreateTexture(renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, 2048, 2048);
    SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);

    // The quickest of many rounds: what else the machine does meanwhile doesn't count.
    double asNodes = 1, straight = 1;
    const auto time = [&](double& best, auto&& submit) {
        const auto start = std::chrono::steady_clock::now();
        submit();
        const std::chrono::duration<double> taken = std::chrono::steady_clock::now() - start;
        SDL_RenderPresent(renderer);
        best = std::min(best, taken.count());
        return taken.count();
    };
    for (auto _ : state) {
        canvas.begin(stage.design());
        state.SetIterationTime(time(asNodes, [&] { stage.draw(canvas), canvas.end(); }));
        time(straight, [&] {
            SDL_RenderGeometry(renderer, texture, quads.corners.data(), int(quads.corners.size()),
                               quads.order.data(), int(quads.order.size()));
        });
    }
    state.counters["nodes_us"] = asNodes * 1e6;
    state.counters["straight_us"] = straight * 1e6;
    state.counters["ratio"] = asNodes / straight;
    SDL_DestroyTexture(texture);
}
BENCHMARK_CAPTURE(drawTwoThousandSprites, software, SDL_RENDERER_SOFTWARE)->UseManualTime()->Iterations(200);
BENCHMARK_CAPTURE(drawTwoThousandSprites, opengl, SDL_RENDERER_ACCELERATED)->UseManualTime()->Iterations(200);
