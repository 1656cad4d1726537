// Drawing no more than has changed.
#include "engine/sdl/screen.h"

#include <optional>
#include <utility>

#include "engine/playing.h"

using namespace eng;

namespace {

class ScreenTest : public Playing {
protected:
    ScreenTest() {
        // SDL picks its video driver during SDL_Init, so the variable must be set before that; the
        // dummy driver needs no display.
        setenv("SDL_VIDEODRIVER", "dummy", 1);
        SDL_Init(SDL_INIT_VIDEO);
        window = SDL_CreateWindow("test", 0, 0, 800, 500, 0);
        screen.emplace(window);
    }
    // SDL_Quit takes the video system and its windows away, so the screen has to go before it. As
    // a plain member it would be destroyed only after this body; the optional lets it go earlier.
    ~ScreenTest() override {
        screen.reset();
        SDL_Quit();
    }
    template <class T, class... A>
    T* put(Vec2 place, A&&... args) {
        T* node = added<T>(std::forward<A>(args)...);
        node->pos = place;
        return node;
    }
    bool show() {
        return screen->show(stage.design(), [this](Canvas& canvas) { stage.draw(canvas); });
    }
    // This is a view of the window's own surface, not a copy: writing through it alters the
    // picture. The length w * h counts on four bytes a pixel and rows without padding.
    std::span<uint32_t> pixels() const {
        const SDL_Surface* surface = SDL_GetWindowSurface(window);
        return {static_cast<uint32_t*>(surface->pixels), size_t(surface->w * surface->h)};
    }

    SDL_Window* window;
    std::optional<Screen> screen;
};

TEST_F(ScreenTest, DrawsOnlyWhatChangedAndEndsWithTheSamePicture) {
    put<Sprite>({500, 300}, "@🍕")->scale = {5.3f, 4.1f};
    auto* red = put<Sprite>({300, 300}, "@disc#ff0000");
    auto* green = put<Sprite>({330, 310}, "@disc#00ff00");
    auto* label = put<Label>({600, 300}, "199", TextStyle{.size = 40, .outlineWidth = 3});
    auto* ring = put<Gauge>({500, 400}, "@disc#0000ff");
    auto* stencil = create<Sprite>("@disc#ffffff");
    auto* clip = put<Clip>({450, 200}, stencil);
    auto* inside = create<Sprite>("@🍔");
    clip->add(inside);
    // The changes pile up, each starting from the picture that the one before has left. Green, for
    // example, must turn before it is removed.
    const std::pair<const char*, std::function<void()>> changes[] = {
        {"moves", [&] { red->pos.x += 13.4f; }},
        {"comes to the front", [&] { red->setZ(1); }},
        {"turns", [&] { green->rotation = 30; }},
        {"fades", [&] { red->opacity = 100; }},
        {"grows",
         [&] {
             red->scale = {1.37f, 1.37f};
         }},
        {"is mirrored", [&] { inside->flipX = true; }},
        {"another picture", [&] { red->setPicture("@disc#ffff00"); }},
        {"another text", [&] { label->set("2"); }},
        {"another style",
         [&] {
             label->style.colour = {255, 0, 0};
         }},
        {"a gauge fills", [&] { ring->setPercent(60); }},
        {"a stencil moves", [&] { stencil->pos.x += 20; }},
        {"smoke rises",
         [&] {
             // Forty frames give the smoke two thirds of a second before it is drawn.
             put<Particles>({500, 250}, "Smoke.plist"), frame(40);
         }},
        {"goes", [&] { green->remove(); }},
    };
    ASSERT_TRUE(show());
    for (const auto& [what, change] : changes) {
        SCOPED_TRACE(what);
        EXPECT_FALSE(show());
        change();
        // Row 450, column 790 lies near a corner, away from all that changes. A false colour put
        // there survives if only the changed parts are drawn, and would be painted over if the
        // whole picture were.
        uint32_t& farAway = pixels()[800 * 450 + 790];
        const uint32_t own = std::exchange(farAway, 0x123456);
        EXPECT_TRUE(show());
        // The exchange also puts the pixel's own colour back, without which the comparison below
        // would fail.
        EXPECT_EQ(std::exchange(farAway, own), 0x123456u);

        // A real copy is needed, since the next drawing goes into the same surface.
        const std::vector<uint32_t> patched(pixels().begin(), pixels().end());
        // Nothing in the scene has changed here, yet show must draw again; the patched picture has
        // to equal this new one in every pixel.
        screen->spoil();
        EXPECT_TRUE(show());
        EXPECT_TRUE(std::ranges::equal(patched, pixels()));
    }
}

TEST_F(ScreenTest, SceneryComesBackAfterItMadeRoom) {
    auto* title = put<Sprite>({568, 320}, "RA_New_Main_screenBG.png");
    show();
    const std::vector<uint32_t> first(pixels().begin(), pixels().end());
    title->visible = false;
    auto* hub = put<Sprite>({568, 320}, "RA_TruckSelection_BG.png");
    show();
    EXPECT_FALSE(std::ranges::equal(first, pixels()));
    hub->visible = false, title->visible = true;
    show();
    EXPECT_TRUE(std::ranges::equal(first, pixels()));
}

}  // namespace
