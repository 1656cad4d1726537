// The window, on a display that nobody sees.
#include "engine/sdl/window.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include "engine/engine.h"
#include "engine/sdl/window_size.h"
#include "folder.h"

using namespace eng;

namespace {

// The event starts out zeroed and gets its type before the caller fills in the rest. It then waits
// in SDL's queue until the running window fetches it.
void push(SDL_EventType type, auto change) {
    SDL_Event event{};
    event.type = type;
    change(event);
    SDL_PushEvent(&event);
}

void change(SDL_WindowEventID what) {
    push(SDL_WINDOWEVENT, [what](SDL_Event& event) { event.window.event = uint8_t(what); });
}

void press(SDL_Keycode key) {
    push(SDL_KEYUP, [key](SDL_Event& event) { event.key.keysym.sym = key; });
}

void mouse(SDL_EventType type, int x, int y) {
    push(type, [x, y](SDL_Event& event) {
        event.button.button = SDL_BUTTON_LEFT;
        event.button.x = x, event.button.y = y;
    });
}

}  // namespace

TEST(Window, TellsTheGameWhatThePlayerDoes) {
    // Both drivers must be named before the window starts SDL.
    setenv("SDL_VIDEODRIVER", "dummy", 1);
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    const TemporaryFolder home;
    // The window takes its size from this file when it is made, so the file has to be written
    // first.
    home.write("window-size", "568 640");
    std::string story;
    {
        Window window("test", home);
        Stage stage({.window = window.size()});
        EXPECT_EQ(stage.design(), (Size{1136, 1280})) << "half as wide: the design grows upwards";
        auto* scene = create<Scene>();
        // The captured story outlives both window and stage, so it can still be read after they
        // have closed.
        scene->listen(TouchListener{.began = [&](const Touch& touch) {
            story += format("touch %g %g, ", touch.at.x, touch.at.y);
            return true;
        }});
        scene->listen(
            KeyListener{.released = [&](Key key) { story += key == Key::Back ? "back, " : "key, "; }});
        stage.replace(scene);
        window.background = [&] { story += "background, "; };
        window.foreground = [&] { story += "foreground, "; };
        window.key = [&](char key) { return key == 'o'; };
        int frames = 0;
        window.tick = [&](double) {
            // The actions are spread over separate frames, which keeps their order in the story
            // plain.
            switch (++frames) {
                // The window is 568 wide for a design of 1136, so one pixel counts as two units.
                // Heights are counted from below: x is 100 * 2 = 200 and y is (640 - 600) * 2 =
                // 80.
                case 2: return mouse(SDL_MOUSEBUTTONDOWN, 100, 600);
                case 4: return press(SDLK_o);  // kept from the game
                case 6: return press(SDLK_ESCAPE);
                case 8:
                    // Losing the focus and being minimised are one departure for the game: the
                    // three events may add only one "background" and one "foreground" to the
                    // story.
                    return change(SDL_WINDOWEVENT_FOCUS_LOST), change(SDL_WINDOWEVENT_MINIMIZED),
                           change(SDL_WINDOWEVENT_FOCUS_GAINED);
                case 10: return change(SDL_WINDOWEVENT_FOCUS_LOST), change(SDL_WINDOWEVENT_FOCUS_GAINED);
                // Closing ends run and adds the last "background" of the story, so the game hears
                // of it as of any other departure.
                case 60: return window.close();
            }
        };
        const auto start = std::chrono::steady_clock::now();
        window.run();
        const std::chrono::duration<double> taken = std::chrono::steady_clock::now() - start;
        // Sixty frames should take about a second; the limit is slightly lower to allow for the
        // first and last.
        EXPECT_GT(taken.count(), .95) << "no more than sixty frames a second";
    }
    EXPECT_EQ(story, "touch 200 80, back, background, foreground, background, foreground, background, ");
    // The window is gone by now, so this reads the size it left for the next start.
    std::ifstream remembered(home / "window-size");
    int width = 0, height = 0;
    remembered >> width >> height;
    EXPECT_EQ(width, 568);
    EXPECT_EQ(height, 640);
}

TEST(Window, ARememberedSizeIsFittedToTheScreen) {
    const struct {
        const char* kept;
        Size screen;
        WindowSize wanted;
    } cases[] = {{"1400 700", {1920, 1080}, {{1400, 700}}},
                 {"2400 1200", {1216, 800}, {{1200, 600}}},
                 {"16384 16384", {1920, 1048}, {{1000, 1000}}},
                 {"2000000000 200", {1216, 800}, {{1200, 200}}},
                 {"1000 2000 maximised", {1920, 1048}, {{500, 1000}, true}},
                 {"-5 nonsense", {1920, 1080}, {{1136, 640}}},
                 {"", {584, 600}, {{568, 320}}}};
    const TemporaryFolder home;
    for (const auto& [kept, screen, wanted] : cases) {
        home.write("size", kept);
        const auto size = WindowSize::remembered(home / "size", screen);
        EXPECT_EQ(size, wanted) << kept;
        size.remember(home / "size");
        // A size once fitted must come back unchanged, "maximised" included; otherwise the window
        // would shrink a little with every start.
        EXPECT_EQ(WindowSize::remembered(home / "size", screen), wanted) << kept;
    }
}
