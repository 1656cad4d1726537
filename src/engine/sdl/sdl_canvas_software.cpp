// What the canvas does differently for the software renderer.
#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/sdl/sdl_canvas.h"

namespace eng {

constexpr int mostStretchedPixels = 12'000'000;

// It miscounts in large triangles. They are halved at their longest side until they are
// small.
static void splitLarge(std::vector<SDL_Vertex>& shape) {
    constexpr float longest = 300;  // pixels
    const auto length = [](const SDL_Vertex& a, const SDL_Vertex& b) {
        return std::hypot(b.position.x - a.position.x, b.position.y - a.position.y);
    };
    for (size_t i = 0; i < shape.size();) {
        SDL_Vertex a = shape[i], b = shape[i + 1], c = shape[i + 2];
        while (length(a, b) < std::max(length(b, c), length(c, a))) a = std::exchange(b, std::exchange(c, a));
        if (length(a, b) <= longest) {
            i += 3;
            continue;
        }
        SDL_Vertex half = a;
        half.position = {(a.position.x + b.position.x) / 2, (a.position.y + b.position.y) / 2};
        half.tex_coord = {(a.tex_coord.x + b.tex_coord.x) / 2, (a.tex_coord.y + b.tex_coord.y) / 2};
        shape[i] = a, shape[i + 1] = half, shape[i + 2] = c;
        shape.insert(shape.end(), {half, b, c});
    }
}

void SdlCanvas::draw(SDL_Texture* texture, std::vector<SDL_Vertex> shape) {
    flush();
    if (software_) splitLarge(shape);
    // It takes two triangles that make an upright box for an upright picture, even if that lies on its side.
    // So it gets a picture's triangles one by one.
    const size_t atOnce = software_ && texture ? 3 : shape.size();
    for (size_t first = 0; first < shape.size(); first += atOnce)
        SDL_RenderGeometry(renderer_, texture, &shape[first], int(atOnce), nullptr, 0);
}

// It stretches slowly, and differently when it draws only a part. So a picture is stretched once and
// smoothly, and kept. Null: too large for that.
SDL_Texture* SdlCanvas::stretched(const Picture& p, const SDL_Rect& from, int w, int h) {
    const std::tuple key{p.id, w, h};
    if (const auto kept = stretched_.find(key); kept != stretched_.end()) return kept->second.get();
    if (int64_t(w) * h > mostStretchedPixels) return nullptr;
    if ((stretchedPixels_ += w * h) > mostStretchedPixels) stretched_.clear(), stretchedPixels_ = w * h;
    Texture made(SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, w, h));
    if (!made) return nullptr;

    Cut interrupted{.target = SDL_GetRenderTarget(renderer_)};
    SDL_RenderGetClipRect(renderer_, &interrupted.box);
    SDL_SetRenderTarget(renderer_, made.get());
    SDL_SetTextureColorMod(p.texture, 255, 255, 255);
    SDL_SetTextureAlphaMod(p.texture, 255);
    SDL_SetTextureBlendMode(p.texture, SDL_BLENDMODE_NONE);
    SDL_SetTextureScaleMode(p.texture, SDL_ScaleModeLinear);
    SDL_RenderCopy(renderer_, p.texture, &from, nullptr);
    drawInto(interrupted);
    SDL_SetTextureScaleMode(p.texture, SDL_ScaleModeNearest);
    for (SDL_Texture* texture : {p.texture, made.get()})
        SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);
    return (stretched_[key] = std::move(made)).get();
}

// It is quicker and neater with upright boxes than with triangles.
void SdlCanvas::copy(const Picture& p, const Affine& world, const Paint& paint) {
    int w = 0, h = 0;
    SDL_QueryTexture(p.texture, nullptr, nullptr, &w, &h);
    const auto pixels = [](float part, int length) { return int(std::lround(part * float(length))); };
    SDL_Rect from{pixels(p.corner.x, w), pixels(p.corner.y + p.up.y, h), pixels(p.right.x, w),
                  pixels(-p.up.y, h)};
    const Rect box = p.in(world);
    const SDL_FPoint corner = toPixels({box.x, box.y + box.h});
    const auto covering = [this](float length) { return int(std::ceil(length * scale_ - .05f)); };
    const SDL_Rect to{int(std::floor(corner.x + .25f)), int(std::floor(corner.y + .25f)), covering(box.w),
                      covering(box.h)};
    if (SDL_RectEmpty(&to)) return;

    SDL_Texture* texture = p.texture;
    if (SDL_Texture* fitting = to.w != from.w || to.h != from.h ? stretched(p, from, to.w, to.h) : nullptr)
        texture = fitting, from = {0, 0, to.w, to.h};
    const int mirrored = ((world.a < 0) != paint.flipX ? SDL_FLIP_HORIZONTAL : 0) |
                         ((world.d < 0) != paint.flipY ? SDL_FLIP_VERTICAL : 0);
    SDL_SetTextureColorMod(texture, paint.colour.r, paint.colour.g, paint.colour.b);
    SDL_SetTextureAlphaMod(texture, paint.opacity);
    SDL_RenderCopyEx(renderer_, texture, &from, &to, 0, nullptr, SDL_RendererFlip(mirrored));
}

}  // namespace eng
