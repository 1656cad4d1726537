/*
 * Decides for each frame whether to draw, and whether whole or in parts. show() fits the canvas,
 * lets the paint function run on changes_ to learn what differs, and then runs it again on the
 * canvas for each part. So it has to paint the same each time within one call. The renderer is
 * chosen once, in the constructor.
 */
#include "engine/sdl/screen.h"

#include <SDL_opengl.h>

#include <stdexcept>
#include <string_view>
#include <utility>

#include "engine/format.h"
#include "engine/sdl/picture_memory.h"

namespace eng {

// The graphics card is only a program, which takes several times as long as SDL's own software renderer.
static bool isEmulated(SDL_Renderer* renderer) {
    SDL_RendererInfo info{};
    SDL_GetRendererInfo(renderer, &info);
    if (!std::string_view(info.name).starts_with("opengl")) return false;
    const auto ask = reinterpret_cast<decltype(&glGetString)>(SDL_GL_GetProcAddress("glGetString"));
    const auto* card = ask ? reinterpret_cast<const char*>(ask(GL_RENDERER)) : nullptr;
    return card && std::string_view(card).starts_with("llvmpipe");
}

static SDL_Renderer* quickestRenderer(SDL_Window* window) {
    SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
    // A driver asked for through SDL's hint is kept, however slow.
    if (renderer && isEmulated(renderer) && !SDL_GetHint(SDL_HINT_RENDER_DRIVER)) {
        SDL_DestroyRenderer(renderer);
        // Or the finished pixels would pass through that card after all. Wayland has no other way.
        if (SDL_GetCurrentVideoDriver() == std::string_view("x11"))
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_SOFTWARE);
    }
    if (!renderer)
        throw std::runtime_error(format("Nothing can be drawn in the game's window: %s.", SDL_GetError()));
    return renderer;
}

Screen::Screen(SDL_Window* window)
    : window_(window), renderer_(quickestRenderer(window), SDL_DestroyRenderer), canvas_(renderer_.get()) {
    keepPictureMemoryReady();
}

bool Screen::show(Size design, const std::function<void(Canvas&)>& paint) {
    const SDL_Rect whole = canvas_.fit(design);
    paint(changes_);
    std::vector<SDL_Rect> parts = changes_.take();
    if (parts.empty() && !spoilt_) return false;

    // The exchange stands first so that it runs with a graphics card too; behind software() it
    // would be skipped there, and spoilt_ would stay set.
    const bool inParts = !std::exchange(spoilt_, false) && canvas_.software();
    if (!inParts) parts = {whole};
    for (const SDL_Rect& part : parts) {
        canvas_.begin(part);
        paint(canvas_);
        canvas_.end();
    }
    if (inParts) {
        // SDL may still hold back drawing commands. They have to reach the window's surface before
        // its parts are shown.
        SDL_RenderFlush(renderer_.get());
        SDL_UpdateWindowSurfaceRects(window_, parts.data(), int(parts.size()));
    } else {
        SDL_RenderPresent(renderer_.get());
    }
    return true;
}

void Screen::forgetPictures() {
    canvas_.forgetPictures();
    spoil();
}

// The mouse counts in the window's units, the canvas in pixels.
Vec2 Screen::toWorld(Vec2 mouse) const {
    int pixels = 0, units = 0;
    SDL_GetRendererOutputSize(renderer_.get(), &pixels, nullptr);
    SDL_GetWindowSize(window_, &units, nullptr);
    // 2000 pixels across 1000 units double the mouse's place; the width's ratio serves for both
    // directions.
    return canvas_.toWorld(mouse * (float(pixels) / float(units)));
}

}  // namespace eng
