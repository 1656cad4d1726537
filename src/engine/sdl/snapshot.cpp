/*
 * Renders the stage's current frame into a PNG with no window, through an SDL software renderer
 * that paints into a plain pixel buffer.
 */
#include "engine/sdl/snapshot.h"

#include <SDL_image.h>

#include "engine/format.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/stage.h"

namespace eng {
namespace {

struct FreeRenderer {
    void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
};

// Everything is drawn at twice the size and then halved, which smooths it. Kept from picture to picture,
// because the stand-ins take longest.
struct Easel {
    // The order of these three fields matters: the renderer paints into the pixels and the canvas
    // borrows the renderer, so they are built in this order and destroyed in reverse.
    Pixels pixels;
    std::unique_ptr<SDL_Renderer, FreeRenderer> renderer;
    SdlCanvas canvas;
    Easel(int w, int h)
        : pixels(blank(w, h)), renderer(SDL_CreateSoftwareRenderer(pixels.get())), canvas(renderer.get()) {}
};

}  // namespace

bool savePicture(const std::string& pngFile, Size size) {
    if (!std::filesystem::is_directory(stage().assets)) {
        log("picture %s can't be drawn: the assets are not in %s", pngFile.c_str(), stage().assets.c_str());
        return false;
    }
    if (size.w <= 0) size = stage().design();
    const int w = 2 * int(size.w), h = 2 * int(size.h);
    static std::unique_ptr<Easel> easel;
    if (!easel || easel->pixels->w != w || easel->pixels->h != h) easel = std::make_unique<Easel>(w, h);
    easel->canvas.begin(stage().design());
    stage().draw(easel->canvas);
    easel->canvas.end();
    // SDL may still hold queued drawing commands. Presenting runs them, so the pixels are complete
    // before they are halved.
    SDL_RenderPresent(easel->renderer.get());
    if (IMG_SavePNG(halved(*easel->pixels).get(), pngFile.c_str()) == 0) return true;
    log("picture %s can't be written: %s", pngFile.c_str(), IMG_GetError());
    return false;
}

}  // namespace eng
