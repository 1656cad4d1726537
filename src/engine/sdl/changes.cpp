/*
 * Notes the strokes of a picture as hashes with boxes instead of painting them, then tells which
 * pixels differ from the picture before. The drawing calls append to one list in paint order and
 * ask the real canvas only for ids and extents. take() closes that list, compares it with the last
 * one by hash alone, joins the differences into at most eight boxes of pixels, and keeps the list
 * for the next comparison.
 */
#include "engine/sdl/changes.h"

#include <algorithm>
#include <string_view>

namespace eng {
namespace {

constexpr size_t mostBoxes = 8;  // each is a walk through the whole scene

// Of the bytes of values that have no padding.
template <class... Values>
size_t hashOf(const Values&... values) {
    size_t hash = 0;
    ((hash =
          hash * 31 + std::hash<std::string_view>()({reinterpret_cast<const char*>(&values), sizeof values})),
     ...);
    return hash;
}

int area(const SDL_Rect& box) { return box.w * box.h; }

SDL_Rect around(const SDL_Rect& a, const SDL_Rect& b) {
    SDL_Rect both;
    SDL_UnionRect(&a, &b, &both);
    return both;
}

// A box joins the one that wastes the fewest pixels on it, if that saves some or there are too many.
void add(std::vector<SDL_Rect>& boxes, SDL_Rect box) {
    // Below 0 where boxes overlap much. Two 10x10 squares side by side give 200 - 100 - 100 = 0
    // and join; with a gap of one pixel they give 210 - 200 = 10 and stay apart while there is
    // room.
    const auto waste = [&](const SDL_Rect& other) {
        return area(around(box, other)) - area(box) - area(other);
    };
    while (!boxes.empty()) {
        const auto nearest = std::ranges::min_element(boxes, {}, waste);
        if (waste(*nearest) > 0 && boxes.size() < mostBoxes) break;
        // The grown box may now reach others, so it goes round again before it is stored.
        box = around(box, *nearest);
        boxes.erase(nearest);
    }
    boxes.push_back(box);
}

}  // namespace

void Changes::picture(const Frame& frame, const Affine& world, const Paint& paint) {
    // An invisible picture leaves no stroke, so fading to 0 counts as going away and its old box
    // is reported.
    if (!paint.opacity) return;
    const auto [id, box] = real_.coverOf(frame, world, paint);
    now_.push_back({hashOf(id, world, paint), box});
}

void Changes::triangles(const Frame* frame, std::span<const Corner> corners, const Paint& paint) {
    if (corners.empty() || !paint.opacity) return;
    size_t hash = hashOf(frame ? real_.idOf(*frame) : 0, paint);
    Vec2 low = corners.front().at, high = low;
    for (const Corner& corner : corners) {
        hash = hashOf(hash, corner);
        low = {std::min(low.x, corner.at.x), std::min(low.y, corner.at.y)};
        high = {std::max(high.x, corner.at.x), std::max(high.y, corner.at.y)};
    }
    now_.push_back({hash, {low.x, low.y, high.x - low.x, high.y - low.y}});
}

void Changes::text(const std::string& text, const TextStyle& style, const Affine& world, Vec2 hold,
                   const Paint& paint) {
    if (text.empty() || !paint.opacity) return;
    const auto [id, box] = real_.coverOf(text, style, world, hold);
    now_.push_back({hashOf(id, world, hold, paint), box});
}

void Changes::beginClip(const Rect& world) { now_.push_back({hashOf(world), world}); }

void Changes::beginClip(const Frame& stencil, const Affine& world, float threshold) {
    now_.push_back({hashOf(real_.idOf(stencil), world, threshold), world.box(stencil.size)});
}

// It has a place in the order too: a clip that ends earlier or later than before shows up as a
// difference.
void Changes::endClip() { now_.push_back({}); }

Changes::Strokes Changes::common(const Strokes& own, const Strokes& other, std::vector<Rect>& leftOut) {
    Strokes sorted = other, both;
    std::ranges::sort(sorted, {}, &Stroke::hash);
    for (const Stroke& stroke : own) {
        // One match is enough for all repeats of a hash, so the two results may differ in length.
        if (std::ranges::binary_search(sorted, stroke.hash, {}, &Stroke::hash))
            both.push_back(stroke);
        else
            leftOut.push_back(stroke.box);
    }
    return both;
}

// What came, what went, and what changed its turn.
std::vector<SDL_Rect> Changes::take() {
    std::vector<Rect> changed;
    if (now_ != before_) {
        const Strokes are = common(now_, before_, changed), were = common(before_, now_, changed);
        // What is left differs only in order or repeats. The equal head and tail are cut off: A B
        // C D after A C B D leaves B and C to repaint.
        const auto [first, firstBefore] = std::ranges::mismatch(are, were);
        const auto [last, lastBefore] = std::mismatch(are.rbegin(), std::reverse_iterator(first),
                                                      were.rbegin(), std::reverse_iterator(firstBefore));
        std::ranges::transform(first, last.base(), std::back_inserter(changed), &Stroke::box);
        std::ranges::transform(firstBefore, lastBefore.base(), std::back_inserter(changed), &Stroke::box);
    }
    before_.swap(now_);
    now_.clear();

    std::vector<SDL_Rect> boxes;
    for (const Rect& world : changed)
        if (const SDL_Rect box = real_.pixelsAround(world); !SDL_RectEmpty(&box)) add(boxes, box);
    return boxes;
}

}  // namespace eng
