/*
 * Opens the game's window and drives the game from it. The constructor starts SDL, restores the
 * remembered size and then builds the screen on the window. After that `run` repeats one round:
 * waiting events go through `handle` to the stage or to the window's own state, `noteSize` follows
 * the window's shape, time moves on and `draw` shows the result. The methods share `Parts`, whose
 * `away` flag slows the rounds and whose `size` the destructor saves.
 */
#include "engine/sdl/window.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <optional>
#include <stdexcept>
#include <thread>
#include <utility>

#include "engine/format.h"
#include "engine/sdl/screen.h"
#include "engine/sdl/stand_ins.h"
#include "engine/sdl/text.h"
#include "engine/sdl/window_size.h"
#include "engine/stage.h"

namespace eng {
namespace {

using Clock = std::chrono::steady_clock;
constexpr std::chrono::nanoseconds frameTime{1'000'000'000 / 60};
constexpr int dozeTime = 100;  // milliseconds between the frames that nobody watches
constexpr std::chrono::seconds dozeAfter{5};

struct Free {
    void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
};

void openDisplay() {
    const std::runtime_error nowhere("There is no display to open the game's window on.");
    // Without a display SDL would draw where nobody sees it, unless somebody asked for just that.
    const bool asked = SDL_getenv("SDL_VIDEODRIVER");
    // It would also try a Wayland display that nobody named, whose library then complains.
    if (SDL_getenv("DISPLAY") && !SDL_getenv("WAYLAND_DISPLAY")) SDL_SetHint(SDL_HINT_VIDEODRIVER, "x11");
    // A machine without sound can still play: if video and audio together fail, video is tried
    // alone.
    if (SDL_Init(SDL_INIT_VIDEO | SDL_INIT_AUDIO) != 0 && SDL_Init(SDL_INIT_VIDEO) != 0) throw nowhere;
    if (!asked && SDL_GetCurrentVideoDriver() == std::string("offscreen")) {
        // Needed here because the constructor calls this, and a constructor that throws never gets
        // its destructor run.
        SDL_Quit();
        throw nowhere;
    }
}

Size sizeOf(SDL_Window* window) {
    int w = 0, h = 0;
    SDL_GetWindowSize(window, &w, &h);
    return {float(w), float(h)};
}

Size roomOnScreen() {
    // These numbers stand if SDL can't tell the usable area.
    SDL_Rect room{0, 0, 1920, 1080};
    SDL_GetDisplayUsableBounds(0, &room);
    return {float(room.w), float(room.h)};
}

}  // namespace

// `size` is what will be saved, `seen` the latest shape and `seenSince` when it appeared. `screen`
// is declared after `window`, so it is destroyed first, while its window still exists.
struct Window::Parts {
    std::filesystem::path sizeFile;
    WindowSize size, seen;
    Clock::time_point seenSince;
    Size opened;
    std::unique_ptr<SDL_Window, Free> window;
    std::optional<Screen> screen;
    SDL_Keycode switchKey = SDLK_UNKNOWN;  // is down, and will switch to the full screen or back
    bool open = true, away = false;
    bool maximise = false;  // again, once SDL has seen that leaving the full screen undid it

    bool is(SDL_WindowFlags state) const { return SDL_GetWindowFlags(window.get()) & state; }
};

Window::Window(const std::string& title, std::filesystem::path home) : parts_(std::make_unique<Parts>()) {
    openDisplay();
    parts_->sizeFile = home / "window-size";
    // These are copies, so `normal` stays the size asked for while the window changes below.
    const auto [normal, maximised] = parts_->size = WindowSize::remembered(parts_->sizeFile, roomOnScreen());
    parts_->opened = normal;
    // Hidden at first: trying a renderer makes the window anew.
    SDL_Window* window =
        SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, int(normal.w),
                         int(normal.h), SDL_WINDOW_HIDDEN | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (!window) throw std::runtime_error(format("The game's window can't be opened: %s.", SDL_GetError()));
    parts_->window.reset(window);
    parts_->screen.emplace(window);
    SDL_SetWindowMinimumSize(window, 320, 200);
    SDL_ShowWindow(window);
    if (!maximised) return;
    SDL_MaximizeWindow(window);
    // Waits half a second at most, 50 times 10 ms, and stops once the size differs. Pumping leaves
    // the events in the queue for `run`. If nothing changes, the normal size counts as the opened
    // one.
    for (int tries = 0; tries < 50 && parts_->opened == normal; ++tries) {  // the desktop takes a moment
        SDL_Delay(10);
        SDL_PumpEvents();
        parts_->opened = sizeOf(window);
    }
}

// The order matters: the size is written while `Parts` exists, and screen and window go before SDL
// shuts down.
Window::~Window() {
    parts_->size.remember(parts_->sizeFile);
    parts_.reset();
    SDL_Quit();
}

Size Window::size() const { return parts_->opened; }

void Window::setIcon(const std::string& picture) {
    if (const Pixels icon = standIn(picture, {128, 128}, 1))
        SDL_SetWindowIcon(parts_->window.get(), icon.get());
}

void Window::close() { parts_->open = false; }

void Window::handle(const SDL_Event& event) {
    const auto at = [this](int x, int y) { return parts_->screen->toWorld({float(x), float(y)}); };
    switch (event.type) {
        case SDL_QUIT: return close();
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT)
                stage().touchBegan(at(event.button.x, event.button.y));
            return;
        case SDL_MOUSEMOTION:
            // Moves count while the left button is held, so the stage sees a drag and no hovering.
            if (event.motion.state & SDL_BUTTON_LMASK) stage().touchMoved(at(event.motion.x, event.motion.y));
            return;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT)
                stage().touchEnded(at(event.button.x, event.button.y));
            return;
        case SDL_MOUSEWHEEL:
            // Both directions of the wheel become one number: 2 to the right counts like 2 down,
            // as -2.
            return stage().wheel(at(event.wheel.mouseX, event.wheel.mouseY),
                                 event.wheel.preciseY - event.wheel.preciseX);
        case SDL_KEYDOWN:
        case SDL_KEYUP: return handle(event.key);
        case SDL_WINDOWEVENT: return handle(event.window);
        case SDL_RENDER_TARGETS_RESET:
        case SDL_RENDER_DEVICE_RESET: return parts_->screen->forgetPictures();
    }
}

// The full screen comes when its keys are let go: a key that is down while the window changes is pressed
// anew.
void Window::handle(const SDL_KeyboardEvent& event) {
    const SDL_Keycode code = event.keysym.sym == SDLK_AC_BACK ? SDLK_ESCAPE : event.keysym.sym;
    if (event.type == SDL_KEYDOWN) {
        const bool switches = code == SDLK_F11 || (code == SDLK_RETURN && (event.keysym.mod & KMOD_ALT));
        // Another key pressed in between calls the switch off: F11 down, A down, F11 up changes
        // nothing. Repeats are skipped, so holding the key does no harm. Alt may be let go before
        // Enter, since the release compares the key alone.
        if (!event.repeat) parts_->switchKey = switches ? code : SDLK_UNKNOWN;
    } else if (code == parts_->switchKey && code != SDLK_UNKNOWN) {
        switchFullScreen();
    } else if (code >= 128 || !key || !key(char(code))) {
        stage().key(code == SDLK_ESCAPE ? Key::Back : Key::Other);
    }
}

void Window::handle(const SDL_WindowEvent& event) {
    switch (event.event) {
        case SDL_WINDOWEVENT_FOCUS_LOST:
        case SDL_WINDOWEVENT_MINIMIZED: return setAway(true);
        case SDL_WINDOWEVENT_FOCUS_GAINED: return setAway(false);
        // A window can be restored without getting the focus, and then it stays away.
        case SDL_WINDOWEVENT_RESTORED:
            if (parts_->is(SDL_WINDOW_INPUT_FOCUS)) setAway(false);
            return;
        case SDL_WINDOWEVENT_EXPOSED:
        case SDL_WINDOWEVENT_SIZE_CHANGED: return parts_->screen->spoil();
    }
}

void Window::switchFullScreen() {
    const bool wasFull = parts_->is(SDL_WINDOW_FULLSCREEN);
    SDL_SetWindowFullscreen(parts_->window.get(), wasFull ? 0 : SDL_WINDOW_FULLSCREEN_DESKTOP);
    // Noted before the desktop has answered; `noteSize` does the maximising in a later round.
    parts_->maximise = wasFull && parts_->size.maximised;
}

// The hook runs on a real change, so losing the focus and then being minimised calls `background`
// once.
void Window::setAway(bool away) {
    const auto& hook = away ? background : foreground;
    if (std::exchange(parts_->away, away) != away && hook) hook();
}

// A desktop tells of a new size and of the reason for it one after the other, so only what lasts counts.
void Window::noteSize() {
    if (parts_->is(SDL_WINDOW_FULLSCREEN) || parts_->is(SDL_WINDOW_MINIMIZED)) return;
    const bool maximised = parts_->is(SDL_WINDOW_MAXIMIZED);
    if (!maximised && std::exchange(parts_->maximise, false)) return SDL_MaximizeWindow(parts_->window.get());
    // A maximised window keeps the earlier normal size, so there is something to go back to when
    // it is no longer maximised.
    const WindowSize now{maximised ? parts_->size.normal : sizeOf(parts_->window.get()), maximised};
    if (std::exchange(parts_->seen, now) != now) parts_->seenSince = Clock::now();
    // Each new shape restarts the clock, so a size that passes within 200 ms, as while an edge is
    // dragged, is not saved.
    if (Clock::now() - parts_->seenSince > std::chrono::milliseconds(200)) parts_->size = now;
}

void Window::draw() {
    if (parts_->is(SDL_WINDOW_MINIMIZED)) return;
    parts_->screen->show(stage().design(), [this](Canvas& canvas) {
        stage().draw(canvas);
        if (overlay) overlay(canvas);
    });
}

void Window::run() {
    stage().measure = measureText;
    auto last = Clock::now(), next = last, lastEvent = last;
    while (parts_->open) {
        const bool leftAlone = last - lastEvent > dozeAfter && paused && paused();
        // Without a place to put it, the event stays in the queue for the loop below. An event
        // ends the wait early; otherwise about ten frames a second are drawn.
        if (parts_->away || leftAlone) SDL_WaitEventTimeout(nullptr, dozeTime);
        for (SDL_Event event; SDL_PollEvent(&event); lastEvent = last) handle(event);
        noteSize();
        const auto now = Clock::now();
        const double seconds = std::chrono::duration<double>(now - std::exchange(last, now)).count();
        // The stage steps even while the window is away; `tick` doesn't.
        if (tick && !parts_->away) tick(seconds);
        stage().step(float(seconds));
        draw();
        // Counting from the planned time makes up for small delays. After a stall of a second,
        // `next` is one frame behind now instead of sixty, so the missed frames aren't rushed
        // through.
        next = std::max(next + frameTime, Clock::now() - frameTime);  // no hurry after a stall
        std::this_thread::sleep_until(next);
    }
    // Closing counts as going to the background, unless the window is there already.
    setAway(true);
}

}  // namespace eng
