#include "engine/sdl/window.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <fstream>
#include <stdexcept>
#include <thread>
#include <utility>

#include "engine/format.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/sdl/text.h"
#include "engine/stage.h"

namespace eng {
namespace {

using Clock = std::chrono::steady_clock;
constexpr std::chrono::nanoseconds frameTime{1'000'000'000 / 60};

struct Free {
    void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
    void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
};

void openDisplay() {
    const std::runtime_error nowhere("There is no display to open the game's window on.");
    // Without a display SDL would draw where nobody sees it, unless somebody asked for just that.
    const bool asked = SDL_getenv("SDL_VIDEODRIVER");
    // It would also try a Wayland display that nobody named, whose library then complains.
    if (SDL_getenv("DISPLAY") && !SDL_getenv("WAYLAND_DISPLAY")) SDL_SetHint(SDL_HINT_VIDEODRIVER, "x11");
    if (SDL_Init(SDL_INIT_VIDEO | SDL_INIT_AUDIO) != 0 && SDL_Init(SDL_INIT_VIDEO) != 0) throw nowhere;
    if (!asked && SDL_GetCurrentVideoDriver() == std::string("offscreen")) {
        SDL_Quit();
        throw nowhere;
    }
}

Size rememberedSize(const std::filesystem::path& file) {
    int w = 0, h = 0;
    std::ifstream(file) >> w >> h;
    const bool sane = w >= 320 && h >= 200 && w <= 16384 && h <= 16384;
    return sane ? Size{float(w), float(h)} : Size{1136, 640};
}

}  // namespace

struct Window::Parts {
    std::filesystem::path sizeFile;
    std::unique_ptr<SDL_Window, Free> window;
    std::unique_ptr<SDL_Renderer, Free> renderer;
    std::unique_ptr<SdlCanvas> canvas;
    bool open = true, hidden = false;
};

Window::Window(const std::string& title, std::filesystem::path home) : parts_(std::make_unique<Parts>()) {
    openDisplay();
    parts_->sizeFile = home / "window-size";
    const Size wanted = rememberedSize(parts_->sizeFile);
    parts_->window.reset(SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                          int(wanted.w), int(wanted.h),
                                          SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
    if (parts_->window)
        parts_->renderer.reset(SDL_CreateRenderer(parts_->window.get(), -1, SDL_RENDERER_PRESENTVSYNC));
    if (!parts_->renderer)
        throw std::runtime_error(format("The game's window can't be opened: %s.", SDL_GetError()));
    SDL_SetWindowMinimumSize(parts_->window.get(), 320, 200);
    parts_->canvas = std::make_unique<SdlCanvas>(parts_->renderer.get());
}

Window::~Window() {
    const Size last = size();
    std::ofstream(parts_->sizeFile) << last.w << ' ' << last.h << '\n';
    parts_.reset();
    SDL_Quit();
}

Size Window::size() const {
    int w = 0, h = 0;
    SDL_GetWindowSize(parts_->window.get(), &w, &h);
    return {float(w), float(h)};
}

void Window::close() { parts_->open = false; }

void Window::handle(const SDL_Event& event) {
    const auto tell = [](const auto& hook) {
        if (hook) hook();
    };
    const auto place = [&](int x, int y) {  // the mouse counts in the window's units, the canvas in pixels
        int w = 0, h = 0;
        SDL_GetRendererOutputSize(parts_->renderer.get(), &w, &h);
        return parts_->canvas->toWorld({float(x) * float(w) / size().w, float(y) * float(h) / size().h});
    };
    switch (event.type) {
        case SDL_QUIT: close(); break;
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT)
                stage().touchBegan(place(event.button.x, event.button.y));
            break;
        case SDL_MOUSEMOTION:
            if (event.motion.state & SDL_BUTTON_LMASK)
                stage().touchMoved(place(event.motion.x, event.motion.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT)
                stage().touchEnded(place(event.button.x, event.button.y));
            break;
        case SDL_KEYUP: {
            const SDL_Keycode code =
                event.key.keysym.sym == SDLK_AC_BACK ? SDLK_ESCAPE : event.key.keysym.sym;
            if (code < 128 && key && key(char(code))) break;
            stage().key(code == SDLK_ESCAPE ? Key::Back : Key::Other);
            break;
        }
        case SDL_WINDOWEVENT:
            if (event.window.event == SDL_WINDOWEVENT_MINIMIZED && !std::exchange(parts_->hidden, true))
                tell(background);
            if (event.window.event == SDL_WINDOWEVENT_RESTORED && std::exchange(parts_->hidden, false))
                tell(foreground);
            break;
        case SDL_RENDER_TARGETS_RESET:
        case SDL_RENDER_DEVICE_RESET: parts_->canvas->forgetPictures(); break;
        default: break;
    }
}

void Window::run() {
    stage().measure = measureText;
    auto last = Clock::now(), next = last;
    while (parts_->open) {
        for (SDL_Event event; SDL_PollEvent(&event);) handle(event);
        const auto now = Clock::now();
        stage().step(std::chrono::duration<float>(now - std::exchange(last, now)).count());
        if (!parts_->hidden) {
            parts_->canvas->begin(stage().design());
            stage().draw(*parts_->canvas);
            if (overlay) overlay(*parts_->canvas, stage().design());
            parts_->canvas->end();
            SDL_RenderPresent(parts_->renderer.get());
        }
        next = std::max(next + frameTime, Clock::now() - frameTime);  // no hurry after a stall
        std::this_thread::sleep_until(next);
    }
    if (!parts_->hidden && background) background();
}

}  // namespace eng
