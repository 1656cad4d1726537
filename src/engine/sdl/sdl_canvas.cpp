/*
 * Draws frames, texts and triangles from a world whose y runs upwards into an SDL renderer's
 * pixels. fit() sets the scale for a frame, then drawing calls go between begin() and end(), once
 * for each part. Textures are made on first use and found again by slot, text or file. On a
 * graphics card quad() gathers corners while the texture stays the same, and flush() sends them;
 * the software renderer draws at once. The last entry of cuts_ holds the clip and target in force.
 */
#include "engine/sdl/sdl_canvas.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/format.h"
#include "engine/sdl/stand_ins.h"
#include "engine/sdl/text.h"

namespace eng {
namespace {

// Pictures up to 512 x 512 pixels can share a page. Once the small ones made since the last
// clearing exceed six pages' worth of pixels, fit() forgets everything.
constexpr int pageSide = 2048, largestPacked = 512, mostSmallPixels = 6 * pageSide * pageSide;
constexpr int keepUnusedText = 300;  // frames
constexpr float spareScenery = 4;    // units that are drawn around what is in sight

// The target times the opacity of what is drawn; and pictures whose colours are already times their opacity.
const SDL_BlendMode cutOut =
    SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ZERO, SDL_BLENDFACTOR_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
                               SDL_BLENDFACTOR_ZERO, SDL_BLENDFACTOR_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
const SDL_BlendMode premultiplied = SDL_ComposeCustomBlendMode(
    SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD, SDL_BLENDFACTOR_ONE,
    SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);

bool isScenery(Size size) { return size.w * size.h > 300'000; }  // about half of the design

bool holds(const Rect& outer, const Rect& inner) {
    return outer.has({inner.x, inner.y}) && outer.has({inner.x + inner.w, inner.y + inner.h});
}

// Frames of the same picture, looks and size share a slot, in every canvas.
int slotOf(const Frame& frame) {
    // Entries stay for good, so a slot kept in a frame holds after forgetPictures() too. The
    // number of entries before the insertion is the next free slot.
    static std::unordered_map<std::string, int> slots;
    const std::string key = format("%s\n%s\n%s\n%g %g", frame.name.c_str(), frame.texture.c_str(),
                                   frame.looks.c_str(), frame.size.w, frame.size.h);
    return frame.slot = slots.try_emplace(key, int(slots.size())).first->second;
}

}  // namespace

static bool isSoftware(SDL_Renderer* renderer) {
    SDL_RendererInfo info{};
    SDL_GetRendererInfo(renderer, &info);
    return info.flags & SDL_RENDERER_SOFTWARE;
}

SdlCanvas::SdlCanvas(SDL_Renderer* renderer) : SdlCanvas(renderer, isSoftware(renderer)) {}

SDL_Rect SdlCanvas::fit(Size design) {
    int w = 0, h = 0;
    SDL_GetRendererOutputSize(renderer_, &w, &h);
    // The design fits in whole and is centred. In 1920 x 1080 pixels a design of 960 x 640 gets
    // the scale 1.6875, becomes 1620 pixels wide and starts at 150.
    scale_ = std::min(float(w) / design.w, float(h) / design.h);
    left_ = (float(w) - design.w * scale_) / 2;
    bottom_ = (float(h) + design.h * scale_) / 2;
    // Pictures are drawn for density_. Those made for 2 are merely scaled at 2.3, but made anew at
    // 2.5, which is more than a fifth away.
    const bool grown = std::abs(scale_ - density_) > .2f * density_;
    if (grown || smallPixels_ > mostSmallPixels) forgetPictures();

    // A sweep every 300 frames: an unused text goes 301 to 600 frames after its last use.
    if (++frame_ % keepUnusedText == 0)
        std::erase_if(writings_,
                      [this](const auto& one) { return one.second.lastUse < frame_ - keepUnusedText; });

    designSize_ = design;
    const auto corner = toPixels({0, design.h});
    design_ = {int(corner.x), int(corner.y), int(std::ceil(design.w * scale_)),
               int(std::ceil(design.h * scale_))};
    return {0, 0, w, h};
}

void SdlCanvas::begin(const SDL_Rect& part) {
    SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    // SDL_RenderClear blackens the whole target, whatever the part. In software the rest still
    // shows the last picture and has to stay. The bars beside the design lie outside the clip set
    // below, so this comes first.
    software_ ? SDL_RenderFillRect(renderer_, &part) : SDL_RenderClear(renderer_);
    SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);  // for shapes without a picture
    cuts_.assign(1, {{}, SDL_GetRenderTarget(renderer_)});
    SDL_IntersectRect(&part, &design_, &cuts_.front().box);
    SDL_RenderSetClipRect(renderer_, &cuts_.front().box);
}

// Widens the box by a few pixels: 10.4 to 20.6 becomes 8 to 23. The limit comes before the
// conversion, which is undefined for floats beyond int. An empty box is answered with an empty
// one, or it would gain spare pixels around the world's origin.
SDL_Rect SdlCanvas::pixelsAround(const Rect& world) const {
    constexpr float spare = 2, far = 1e6;
    const auto pixel = [](float at) { return int(std::fmax(-far, std::fmin(at, far))); };
    const SDL_FPoint low = toPixels({world.x, world.y + world.h}),
                     high = toPixels({world.x + world.w, world.y});
    const int left = pixel(low.x - spare), top = pixel(low.y - spare);
    const SDL_Rect box{left, top, pixel(high.x + spare + 1) - left, pixel(high.y + spare + 1) - top};
    SDL_Rect within{};
    return world != Rect{} && SDL_IntersectRect(&box, &design_, &within) ? within : SDL_Rect{};
}

void SdlCanvas::end() {
    flush();
    SDL_RenderSetClipRect(renderer_, nullptr);
}

// Belongs between end() and the next begin(), as waiting quads would lose their texture. Slots
// stay valid, and what is used again is made for the new density.
void SdlCanvas::forgetPictures() {
    density_ = scale_;
    pictures_.clear();
    writings_.clear();
    pages_.clear();
    single_.clear();
    sheets_.clear();
    layers_.clear();
    stretched_.clear();
    smallPixels_ = stretchedPixels_ = 0;
}

// Pictures

// Scenery that fills the window reaches far beyond its edges. What lies there isn't drawn, unless the
// picture is scaled, turned or mirrored.
const SdlCanvas::Picture& SdlCanvas::pictureInSight(const Frame& frame, const Affine& world,
                                                    const Paint& paint) {
    const bool plainly = world.a == 1 && world.d == 1 && !paint.flipX && !paint.flipY;
    if (!plainly || !isScenery(frame.size)) return pictureOf(frame);
    // The design's area in the frame's own units: for a frame moved 300 to the left it begins at x
    // = 300. A frame that leaves some of that area uncovered is loaded whole.
    const Rect inSight = world.inverse().box(designSize_);
    return holds({0, 0, frame.size.w, frame.size.h}, inSight) ? pictureOf(frame, inSight) : pictureOf(frame);
}

// A picture that was drawn in part and then moves is drawn once more, whole.
const SdlCanvas::Picture& SdlCanvas::pictureOf(const Frame& frame, const std::optional<Rect>& needed) {
    const auto slot = size_t(frame.slot < 0 ? slotOf(frame) : frame.slot);
    if (slot >= pictures_.size()) pictures_.resize(slot + 100);
    Picture& p = pictures_[slot];
    // Thanks to the 4 spare units, a picture drawn in part still serves after moving by 3. Beyond
    // that it is loaded whole, without a bound in only, and later moves load nothing.
    const bool lacks = p.only && !(needed && holds(*p.only, *needed));
    if (lacks) forget(p);
    if (!p.known) {
        if (isScenery(frame.size)) makeRoomForScenery();
        p = load(frame, lacks ? std::nullopt : needed);
        // Set without a texture too, or a name that yields no picture would be tried again in each
        // frame. The new id tells coverOf()'s callers that the picture was made anew.
        p.known = true;
        p.id = ++lastId_;
    }
    p.lastUse = frame_;
    return p;
}

void SdlCanvas::forget(Picture& p) {
    // Quads that wait for this texture have to be drawn before it goes. A picture on a page leaves
    // its pixels there until forgetPictures().
    flush();
    std::erase_if(single_, [&p](const Texture& own) { return own.get() == p.texture; });
    p = {};
}

// New scenery with no other behind it is a new screen, which can use the memory of the one before.
void SdlCanvas::makeRoomForScenery() {
    const auto large = [](const Picture& p) { return isScenery({p.box.w, p.box.h}); };
    if (std::ranges::any_of(pictures_, [&](const Picture& p) { return large(p) && p.lastUse == frame_; }))
        return;
    for (Picture& p : pictures_)
        if (large(p)) forget(p);
    stretched_.clear();
    stretchedPixels_ = 0;
}

SdlCanvas::Cover SdlCanvas::coverOf(const Frame& frame, const Affine& world, const Paint& paint) {
    const Picture& p = pictureInSight(frame, world, paint);
    return {p.id, p.texture ? p.in(world) : Rect{}};
}

SdlCanvas::Picture SdlCanvas::load(const Frame& frame, const std::optional<Rect>& needed) {
    SDL_Texture* texture = frame.texture.empty() ? nullptr : sheet(frame.texture);
    if (!texture) {
        const auto only = needed ? std::optional(needed->grown(spareScenery)) : std::nullopt;
        const Pixels drawn = standIn(frame.name, frame.size, density_, frame.looks, only);
        Picture made = drawn ? packed(*drawn, frame.size) : Picture();
        made.only = only;
        return made;
    }
    int w = 0, h = 0;
    SDL_QueryTexture(texture, nullptr, nullptr, &w, &h);
    const Rect& part = frame.part;
    const float left = part.x / float(w), top = part.y / float(h), across = part.w / float(w),
                down = part.h / float(h);
    // A rotated part lies on its side in the sheet, so width and height change places. It is
    // centred in the frame and then shifted: 60 x 40 in a frame of 100 x 80 starts at 20, 20 when
    // the shift is zero.
    const Size own = frame.rotated ? Size{part.h, part.w} : Size{part.w, part.h};
    const Vec2 corner = frame.size.middle() + frame.shift - own.middle();
    const Rect box{corner.x, corner.y, own.w, own.h};
    // A texture's y runs downwards. The lower left corner of a rotated picture is the upper left
    // one in the sheet; its right runs down the sheet, and its up runs to the right. Otherwise the
    // lower left corner stays one, and up is negative.
    if (frame.rotated) return {true, texture, box, {left, top}, {0, down}, {across, 0}};
    return {true, texture, box, {left, top + down}, {across, 0}, {0, -down}};
}

SDL_Texture* SdlCanvas::sheet(const std::string& file) {
    auto [at, isNew] = sheets_.try_emplace(file);
    // After a failure the entry stays null, so a bad file is read and logged once until the sheets
    // are cleared.
    if (const Pixels pixels = isNew ? loadPixels(file) : nullptr) {
        at->second = textureOf(*pixels);
        if (!at->second) log("picture %s can't be used: %s", file.c_str(), SDL_GetError());
    }
    return at->second.get();
}

Texture SdlCanvas::textureOf(const SDL_Surface& pixels) const {
    Texture texture(
        SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, pixels.w, pixels.h));
    if (!texture) return texture;
    SDL_UpdateTexture(texture.get(), nullptr, pixels.pixels, pixels.pitch);
    SDL_SetTextureBlendMode(texture.get(), SDL_BLENDMODE_BLEND);
    SDL_SetTextureScaleMode(texture.get(), software_ ? SDL_ScaleModeNearest : SDL_ScaleModeLinear);
    return texture;
}

// Only what can be seen of a picture is kept: much of a kitchen's scenery is empty, and so is the room around
// a piece of food in its pan.
SdlCanvas::Picture SdlCanvas::packed(const SDL_Surface& whole, Size size) {
    const SDL_Rect seen = seenPart(whole);
    if (SDL_RectEmpty(&seen)) return {};
    const Pixels pixels = partOf(whole, seen);
    bleedEdges(*pixels);
    // Turns pixels counted downwards into units counted upwards. With 200 x 100 pixels for 100 x
    // 50 units, a seen part of 60 x 30 at 40, 10 becomes 30 x 15 at 20, 30.
    const float across = size.w / float(whole.w), up = size.h / float(whole.h);
    const Rect box{float(seen.x) * across, float(whole.h - seen.y - seen.h) * up, float(seen.w) * across,
                   float(seen.h) * up};
    const bool small = seen.w <= largestPacked && seen.h <= largestPacked;
    if (small) smallPixels_ += seen.w * seen.h;
    if (!small || software_) {  // the software renderer gains nothing by pages
        single_.push_back(textureOf(*pixels));
        return {true, single_.back().get(), box, {0, 1}, {1, 0}, {0, -1}};
    }
    // A page fills in rows, each as high as its tallest picture. False means that no room is left
    // below; a new page has enough, as nothing larger than 512 comes here.
    auto turnRow = [&](Page& page) {
        if (page.x + seen.w > pageSide) page.x = 0, page.y += page.rowHeight, page.rowHeight = 0;
        return page.y + seen.h <= pageSide;
    };
    if (pages_.empty() || !turnRow(pages_.back())) pages_.push_back({textureOf(*blank(pageSide, pageSide))});
    Page& page = pages_.back();
    const SDL_Rect place{page.x, page.y, seen.w, seen.h};
    SDL_UpdateTexture(page.texture.get(), &place, pixels->pixels, pixels->pitch);
    // Two empty pixels between neighbours keep smooth scaling from fetching the wrong picture's
    // colour.
    page.x += seen.w + 2;
    page.rowHeight = std::max(page.rowHeight, seen.h + 2);
    const auto part = [](int length) { return float(length) / pageSide; };
    return {true,
            page.texture.get(),
            box,
            {part(place.x), part(place.y + place.h)},
            {part(place.w), 0},
            {0, -part(place.h)}};
}

// Drawing

// Makes room for another thousand quads, and counts their corners off for their triangles.
void SdlCanvas::grow() {
    // The order goes 0 1 2, 2 3 0, then 4 5 6, 6 7 4. It depends on no picture, so it is kept from
    // batch to batch.
    const int first = int(corners_.size()), last = first + 4000;
    corners_.resize(size_t(last));
    for (int corner = first; corner < last; corner += 4)
        order_.insert(order_.end(), {corner, corner + 1, corner + 2, corner + 2, corner + 3, corner});
}

void SdlCanvas::flush() {
    if (used_)
        SDL_RenderGeometry(renderer_, texture_, corners_.data(), int(used_), order_.data(),
                           int(used_ / 4 * 6));
    used_ = 0;
}

void SdlCanvas::quad(const Picture& p, const Affine& world, const Paint& paint) {
    if (software_) {
        const SDL_Rect box = pixelsAround(p.in(world));
        if (!SDL_HasIntersection(&box, &cuts_.back().box)) return;
    }
    if (software_ && world.b == 0 && world.c == 0 && p.right.y == 0) return copy(p, world, paint);
    // One call draws with one texture, and sending the waiting quads before a change keeps the
    // order of painting.
    if (p.texture != texture_) flush();
    if (used_ == corners_.size()) grow();
    texture_ = p.texture;

    const SDL_Color colour{paint.colour.r, paint.colour.g, paint.colour.b, paint.opacity};
    const SDL_FPoint at = toPixels(world({p.box.x, p.box.y}));
    const float width = p.box.w * scale_, height = p.box.h * scale_;
    // Pixels count downwards, hence the minus signs. At scale 2 an unturned box of 30 x 15 gives
    // right (60, 0) and up (0, -30).
    const Vec2 right{world.a * width, -world.b * width}, up{world.c * height, -world.d * height};
    Vec2 from = p.corner, across = p.right, along = p.up;
    // The place on the screen stays, and the texture is read from its other end: a corner at .2
    // with .3 across becomes .5 with -.3.
    if (paint.flipX) from = from + across, across = across * -1;
    if (paint.flipY) from = from + along, along = along * -1;
    SDL_Vertex* four = corners_.data() + used_;
    four[0] = {at, colour, {from.x, from.y}};
    four[1] = {{at.x + right.x, at.y + right.y}, colour, {from.x + across.x, from.y + across.y}};
    four[2] = {{at.x + right.x + up.x, at.y + right.y + up.y},
               colour,
               {from.x + across.x + along.x, from.y + across.y + along.y}};
    four[3] = {{at.x + up.x, at.y + up.y}, colour, {from.x + along.x, from.y + along.y}};
    if (software_)
        draw(p.texture, {four[0], four[1], four[2], four[2], four[3], four[0]});
    else
        used_ += 4;
}

void SdlCanvas::picture(const Frame& frame, const Affine& world, const Paint& paint) {
    if (!paint.opacity) return;
    const Picture& p = pictureInSight(frame, world, paint);
    if (p.texture) quad(p, world, paint);
}

void SdlCanvas::triangles(const Frame* frame, std::span<const Corner> corners, const Paint& paint) {
    const Picture p = frame ? pictureOf(*frame) : Picture{};
    if (frame && !p.texture) return;
    // A corner's part counts across the whole frame, while the texture holds what was kept. With
    // 20 to 80 kept of 100, .5 becomes 0, and .1 becomes -.67, which lies outside.
    const auto within = [&](const Corner& corner) {  // from -0.5 to 0.5 across what is kept of the frame
        if (!frame) return Vec2{};
        const Vec2 at{corner.part.x * frame->size.w, corner.part.y * frame->size.h}, middle = p.box.centre();
        return Vec2{(at.x - middle.x) / p.box.w, (at.y - middle.y) / p.box.h};
    };
    const auto vertex = [&](const Corner& corner) {
        const Vec2 at = within(corner);  // SDL refuses what lies outside the texture by a hair
        const float x = std::clamp(at.x + .5f, 0.f, 1.f), y = std::clamp(at.y + .5f, 0.f, 1.f);
        const Vec2 part = p.corner + p.right * x + p.up * y;
        return SDL_Vertex{toPixels(corner.at),
                          {paint.colour.r, paint.colour.g, paint.colour.b, paint.opacity},
                          {part.x, part.y}};
    };
    std::vector<SDL_Vertex> shape;
    for (size_t i = 0; i + 2 < corners.size(); i += 3) {
        Shape piece{corners[i], corners[i + 1], corners[i + 2]};
        // Each side of the kept box cuts off what lies beyond it, where the texture has nothing to
        // show. The .5001 spares corners right on the edge. Without a frame each corner counts as
        // the middle, and nothing is cut.
        for (const Vec2 outwards : {Vec2{1, 0}, {0, 1}, {-1, 0}, {0, -1}})
            piece = beyond(piece, [&](const Corner& corner) {
                const Vec2 at = within(corner);
                return .5001f - at.x * outwards.x - at.y * outwards.y;
            });
        // A triangle cut by straight lines stays convex, so a fan from its first corner fills it:
        // four corners give 0 1 2 and 0 2 3. Fewer than three give nothing.
        for (size_t k = 2; k < piece.size(); ++k)
            shape.insert(shape.end(), {vertex(piece[0]), vertex(piece[k - 1]), vertex(piece[k])});
    }
    draw(p.texture, std::move(shape));
}

SdlCanvas::Writing& SdlCanvas::writing(Text text) {
    const auto found = writings_.find(text);
    if (found != writings_.end()) return found->second;
    const Written written = write(text.text, text.style, text.density);
    Writing made{.letters = written.size};
    if (written.pixels) {
        made.texture = textureOf(*written.pixels);
        // Pixels divided by the density are units again. The margin surrounds the letters, so the
        // box starts below zero and the letters at zero.
        const Size whole{float(written.pixels->w) / text.density, float(written.pixels->h) / text.density};
        made.picture = {true,
                        made.texture.get(),
                        {-written.margin.x, -written.margin.y, whole.w, whole.h},
                        {0, 1},
                        {1, 0},
                        {0, -1}};
        made.picture.id = ++lastId_;
    }
    return writings_.emplace(std::move(text), std::move(made)).first->second;
}

// Small text is written small, and not shrunk.
const SdlCanvas::Writing& SdlCanvas::writing(const std::string& text, const TextStyle& style,
                                             const Affine& world) {
    // The length gives the size however far the text is turned. It goes in steps, so that growing
    // text isn't written anew for each frame: .5 is written for .7 and shrunk, 1.2 for 1 and 3 for
    // 2.
    const float size = std::hypot(world.a, world.b);
    Writing& made = writing({text, style,
                             scale_ * (size < .35f   ? .35f
                                       : size < .7f  ? .7f
                                       : size < 1.4f ? 1
                                                     : 2)});
    made.lastUse = frame_;
    return made;
}

SdlCanvas::Cover SdlCanvas::coverOf(const std::string& text, const TextStyle& style, const Affine& world,
                                    Vec2 hold) {
    const Writing& made = writing(text, style, world);
    return {made.picture.id, made.picture.in(made.heldAt(hold, world))};
}

void SdlCanvas::text(const std::string& text, const TextStyle& style, const Affine& world, Vec2 hold,
                     const Paint& paint) {
    if (text.empty() || !paint.opacity) return;
    const Writing& made = writing(text, style, world);
    if (made.texture) quad(made.picture, made.heldAt(hold, world), paint);
}

// Clipping. Inside a stencil everything is drawn on a layer of its own, which then loses what the stencil
// doesn't cover.

SDL_Texture* SdlCanvas::layer(size_t index) {
    // A layer is as large as the output, so that a box means the same pixels on both. After a
    // change of size it is made anew.
    int w = 0, h = 0, had = 0, high = 0;
    SDL_GetRendererOutputSize(renderer_, &w, &h);
    if (index >= layers_.size()) layers_.resize(index + 1);
    Texture& texture = layers_[index];
    if (texture) SDL_QueryTexture(texture.get(), nullptr, nullptr, &had, &high);
    if (had != w || high != h) {
        texture.reset(SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, w, h));
    }
    return texture.get();
}

void SdlCanvas::drawInto(const Cut& cut) {
    // The target comes first, since SDL sets the clip for the target in force.
    if (SDL_GetRenderTarget(renderer_) != cut.target) SDL_SetRenderTarget(renderer_, cut.target);
    SDL_RenderSetClipRect(renderer_, &cut.box);
}

void SdlCanvas::wipe(const SDL_Rect& box) {
    // Unblended, the zeros replace what is there; blended in at opacity 0 they would change
    // nothing.
    SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 0);
    SDL_RenderFillRect(renderer_, &box);
    SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);
}

void SdlCanvas::beginClip(const Rect& world) {
    // Waiting quads belong to the clip before this one, and have to be drawn under it.
    flush();
    const SDL_FPoint corner = toPixels({world.x, world.y + world.h});
    const SDL_Rect box{int(std::floor(corner.x)), int(std::floor(corner.y)), int(std::ceil(world.w * scale_)),
                       int(std::ceil(world.h * scale_))};
    Cut cut = cuts_.back();
    cut.stencil = nullptr;
    // When the boxes share nothing, one pixel outside the picture becomes the clip, so that
    // nothing shows.
    if (!SDL_IntersectRect(&cuts_.back().box, &box, &cut.box)) cut.box = {-1, -1, 1, 1};
    cuts_.push_back(cut);
    drawInto(cut);
}

void SdlCanvas::beginClip(const Frame& stencil, const Affine& world, float threshold) {
    beginClip(world.box(stencil.size));
    Cut& cut = cuts_.back();
    // Without a layer the plain box from above stays in force. Layers go by depth: with two cuts
    // on the stack the content takes layer 4 and endClip() takes 5 for the mask, with three cuts 6
    // and 7.
    SDL_Texture* content = layer(2 * cuts_.size());
    if (!content) return;
    cut.target = content;
    // Kept by address, so the frame has to live until endClip().
    cut.stencil = &stencil;
    cut.world = world;
    cut.threshold = threshold;
    drawInto(cut);
    wipe(cut.box);
}

void SdlCanvas::endClip() {
    flush();
    const Cut cut = cuts_.back();
    // Asked for before the pop, as the layer's number depends on the depth.
    SDL_Texture* mask = cut.stencil ? layer(2 * cuts_.size() + 1) : nullptr;
    cuts_.pop_back();
    if (mask) {
        // A threshold of 1 draws the stencil once, .5 twice and .25 four times. Without the lower
        // bound of .1 in the loop, a threshold of 0 would never end it.
        drawInto({cut.box, mask});
        wipe(cut.box);
        // Drawn often enough, whatever lies above the threshold becomes opaque.
        for (float drawn = 0; drawn < 1; drawn += std::max(cut.threshold, .1f))
            picture(*cut.stencil, cut.world, {});
        flush();
        multiply(cut.target, mask, cut.box);
    }
    drawInto(cuts_.back());
    // Lays what is left of the content over the target outside the stencil, with the blending that
    // multiply() has set for it.
    if (mask) SDL_RenderCopy(renderer_, cut.target, &cut.box, &cut.box);
}

void SdlCanvas::multiply(SDL_Texture* content, SDL_Texture* mask, const SDL_Rect& box) {
    // Drawing with blending on an empty layer leaves colours already times their opacity. The mask
    // lowers both alike, and the premultiplied blending then keeps the opacity from being counted
    // twice.
    drawInto({box, content});
    if (SDL_SetTextureBlendMode(mask, cutOut) == 0 && SDL_SetTextureBlendMode(content, premultiplied) == 0) {
        SDL_RenderCopy(renderer_, mask, &box, &box);
        return;
    }
    // The software renderer knows no such blending.
    const Pixels below = blank(box.w, box.h), above = blank(box.w, box.h);
    // Reading takes from the target in force, so the content is read before the switch to the
    // mask.
    SDL_RenderReadPixels(renderer_, &box, SDL_PIXELFORMAT_ARGB8888, below->pixels, below->pitch);
    drawInto({box, mask});
    SDL_RenderReadPixels(renderer_, &box, SDL_PIXELFORMAT_ARGB8888, above->pixels, above->pitch);
    cutTo(*below, *above);
    SDL_UpdateTexture(content, &box, below->pixels, below->pitch);
    // cutTo() has taken the opacity out of the colours, so ordinary blending fits the content now.
    SDL_SetTextureBlendMode(content, SDL_BLENDMODE_BLEND);
}

}  // namespace eng
