// The picture of a frame: the tree in its order, and what each kind of node shows.
#include <algorithm>
#include <array>
#include <climits>
#include <cmath>
#include <numbers>
#include <utility>

#include "engine/canvas.h"
#include "engine/controls.h"
#include "engine/stage.h"

namespace eng {

// Nodes that the game doesn't need just now are parked far outside.
constexpr float parked = 50000;

static void drawNode(Canvas& canvas, const Node& node, const Affine& parent) {
    // Leaves out the children too, as they are reached only through drawTree().
    if (!node.visible || node.pos.x > parked || node.pos.y > parked) return;
    // Put aside with its parent's transform, for Stage::draw() to take up later. By then the clips
    // around it have ended, so they don't cut it.
    if (node.globalZ > canvas.plane)
        canvas.later.insert({node.globalZ, {&node, parent}});
    else
        node.drawTree(canvas, parent * node.toParent());
}

void Canvas::box(const Rect& at, const Paint& paint) {
    const Vec2 low{at.x, at.y}, high{at.x + at.w, at.y + at.h};
    // Two triangles that share the diagonal from lower right to upper left. Without a picture, the
    // second point of each corner stays empty.
    const Corner all[] = {{low, {}},  {{high.x, low.y}, {}}, {{low.x, high.y}, {}},
                          {high, {}}, {{high.x, low.y}, {}}, {{low.x, high.y}, {}}};
    triangles(nullptr, all, paint);
}

void Stage::draw(Canvas& canvas) const {
    canvas.plane = 0;
    if (scene_) drawNode(canvas, *scene_, {});
    while (!canvas.later.empty()) {
        // The lowest plane comes first, and nodes of the same plane in the order they were put
        // aside. The entry is taken out before it is drawn, since drawing may add others; those
        // lie on higher planes, so the loop comes to an end.
        const auto next = canvas.later.extract(canvas.later.begin());
        canvas.plane = next.key();
        drawNode(canvas, *next.mapped().node, next.mapped().parent);
    }
    // Last, so that it also covers the nodes that waited for their plane.
    if (fade() > 0) canvas.box({0, 0, design_.w, design_.h}, {{0, 0, 0}, uint8_t(fade() * 255)});
}

void Node::drawTree(Canvas& canvas, const Affine& world) const {
    if (children_.empty()) return draw(canvas, world);
    auto child = children_.begin();
    // Children with a z below 0 lie behind the node's own picture, the others in front. The loop
    // stops at the first that isn't below 0, so children_ has to be in order of z.
    for (; child != children_.end() && (*child)->z() < 0; ++child) drawNode(canvas, **child, world);
    draw(canvas, world);
    for (; child != children_.end(); ++child) {
        // Nodes lie all over the memory: later ones are fetched while this one is drawn.
        constexpr int ahead = 20;
        // Keeps child[ahead] within the list.
        if (children_.end() - child > ahead)
            for (int line = 0; line < 4; ++line)
                __builtin_prefetch(reinterpret_cast<const char*>(child[ahead]) + 64 * line);
        drawNode(canvas, **child, world);
    }
}

void Sprite::draw(Canvas& canvas, const Affine& world) const {
    if (frame_) canvas.picture(*frame_, world, {colour, opacity, flipX, flipY});
}

void Label::draw(Canvas& canvas, const Affine& world) const {
    // With a box, an alignment of -1, 0 or 1 becomes 0, .5 or 1; without one, the text is held at
    // the node's anchor.
    const auto part = [](float box, int align, float own) { return box > 0 ? float(align + 1) / 2 : own; };
    const Vec2 hold{part(style.box.w, style.alignX, anchor.x), part(style.box.h, style.alignY, anchor.y)};
    // Only the origin moves to the held point, where Canvas::text expects it; turning and scaling
    // stay as in `world`.
    const Vec2 at = world({hold.x * size().w, hold.y * size().h});
    canvas.text(text_, style, {world.a, world.b, world.c, world.d, at.x, at.y}, hold, {colour, opacity});
}

// Gauges

namespace {

// A slice of a picture, clockwise from the top.
std::vector<Vec2> slice(float part) {
    std::vector<Vec2> rim;
    const auto onRim = [](float turn) {
        const float angle = turn * 2 * std::numbers::pi_v<float>, x = std::sin(angle), y = std::cos(angle);
        // Stretches the direction until it meets the edge of the unit square. An eighth of a turn
        // has x = y = .707, so far is .707 too and the point is the corner (1, 1).
        const float far = .5f / std::max(std::abs(x), std::abs(y));
        return Vec2{.5f + x * far, .5f + y * far};
    };
    rim.push_back(onRim(0));
    // The square's corners lie at odd eighths of a turn. Without them a straight line between the
    // rim's points would cut them off. A part of .5 gives (.5, 1), (1, 1), (1, 0) and (.5, 0).
    for (float corner : {.125f, .375f, .625f, .875f})
        if (corner < part) rim.push_back(onRim(corner));
    rim.push_back(onRim(part));
    return rim;
}

}  // namespace

void Gauge::draw(Canvas& canvas, const Affine& world) const {
    if (!frame_ || percent_ <= 0) return;
    const auto corner = [&](Vec2 part) {
        return Corner{world({part.x * frame_->size.w, part.y * frame_->size.h}), part};
    };
    Shape shape;
    if (kind == Kind::Radial) {
        // A fan around the middle of the picture, with one triangle for each neighbouring pair on
        // the rim.
        const auto rim = slice(percent_ / 100);
        for (size_t i = 1; i < rim.size(); ++i)
            shape.insert(shape.end(), {corner({.5f, .5f}), corner(rim[i - 1]), corner(rim[i])});
    } else {
        const auto along = [&](float rate, float from) {
            // A rate of 0 keeps the full length, a rate of 1 follows the percentage. `from` is the
            // point that stays: at 25 percent and rate 1, from 0 gives 0 to .25, and from .5 gives
            // .375 to .625.
            const float length = 1 - rate * (1 - percent_ / 100);
            return std::pair{from * (1 - length), from * (1 - length) + length};
        };
        const auto [left, right] = along(rate.x, middle.x);
        const auto [low, high] = along(rate.y, middle.y);
        shape = {corner({left, low}),   corner({right, low}), corner({right, high}),
                 corner({right, high}), corner({left, high}), corner({left, low})};
    }
    canvas.triangles(frame_.get(), shape, {colour, opacity});
}

// Clipping

Shape beyond(const Shape& outline, const std::function<float(const Corner&)>& side) {
    Shape kept;
    for (size_t i = 0; i < outline.size(); ++i) {
        // The last corner is joined to the first, so the outline needn't repeat it.
        const Corner &a = outline[i], &b = outline[(i + 1) % outline.size()];
        const float sa = side(a), sb = side(b);
        if (sa >= 0) kept.push_back(a);
        if ((sa >= 0) == (sb >= 0)) continue;
        // Where the edge crosses the line: with 3 at a and -1 at b, it is .75 of the way. The
        // signs differ here, so the divisor can't be 0. This holds for a `side` that changes
        // evenly along the edge.
        const float part = sa / (sa - sb);
        kept.push_back({a.at + (b.at - a.at) * part, a.part + (b.part - a.part) * part});
    }
    return kept;
}

namespace {

// Leaves a round hole in everything that is drawn through it. The pictures are cut into pieces around the
// hole, so that every canvas can show it.
class Holed : public Canvas {
public:
    Holed(Canvas& below, const Affine& circle) : below_(below), circle_(circle), inside_(circle.inverse()) {
        // No node's global z lies above this, so drawNode() puts none aside here. Stage::draw()
        // empties only its own canvas's list, and nodes waiting in this one would be lost.
        plane = INT_MAX;
    }

    void picture(const Frame& frame, const Affine& world, const Paint& paint) override {
        const auto corner = [&](float x, float y) {
            return Corner{world({x * frame.size.w, y * frame.size.h}),
                          {paint.flipX ? 1 - x : x, paint.flipY ? 1 - y : y}};
        };
        // A flip is already in the corners' picture points, so the paint that is handed on leaves
        // it out.
        cut({corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)});
        below_.triangles(&frame, std::exchange(shape_, {}), {paint.colour, paint.opacity});
    }
    void triangles(const Frame* frame, std::span<const Corner> corners, const Paint& paint) override {
        for (size_t i = 0; i + 2 < corners.size(); i += 3) cut({corners[i], corners[i + 1], corners[i + 2]});
        below_.triangles(frame, std::exchange(shape_, {}), paint);
    }
    void text(const std::string& text, const TextStyle& style, const Affine& world, Vec2 hold,
              const Paint& paint) override {
        below_.text(text, style, world, hold, paint);
    }
    void beginClip(const Rect& world) override { below_.beginClip(world); }
    void beginClip(const Frame& frame, const Affine& world, float threshold) override {
        below_.beginClip(frame, world, threshold);
    }
    void endClip() override { below_.endClip(); }

private:
    // In the hole's own space it is a circle of radius 1 around the origin. Each slice of the plane outside
    // it keeps its part of the outline.
    void cut(const Shape& outline) {
        constexpr int slices = 64;
        constexpr float step = 2 * std::numbers::pi_v<float> / slices;
        // A circle squeezed flat has no inverse and no inside. The outline then goes through
        // whole, in a single round.
        const bool closed = circle_.a * circle_.d == circle_.b * circle_.c;
        for (int i = 0; i < (closed ? 1 : slices); ++i) {
            Shape piece = outline;
            const auto keep = [&](float angle, float from) {
                piece =
                    beyond(piece, [&, cos = std::cos(angle), sin = std::sin(angle)](const Corner& corner) {
                        const Vec2 at = inside_(corner.at);
                        return at.x * cos + at.y * sin - from;
                    });
            };
            if (!closed) {
                constexpr float quarter = std::numbers::pi_v<float> / 2;
                const float from = float(i) * step;
                // Three lines bound a slice: the chord between its two points on the circle, then
                // the rays at its start and its end. The hole is thus a polygon of 64 sides whose
                // corners lie on the circle.
                keep(from + step / 2, std::cos(step / 2));
                keep(from + quarter, 0);
                keep(from + step - quarter, 0);
            }
            // Neighbours must meet at the very same points, or a line shines through between them.
            for (Corner& corner : piece) {
                const auto twin = std::ranges::find_if(shape_, [&](const Corner& other) {
                    return std::abs(other.at.x - corner.at.x) + std::abs(other.at.y - corner.at.y) < .1f;
                });
                if (twin != shape_.end()) corner = *twin;
            }
            // A fan from the first corner, which fits because cutting a convex outline along lines
            // leaves it convex. A piece with fewer than three corners adds nothing.
            for (size_t k = 2; k < piece.size(); ++k)
                shape_.insert(shape_.end(), {piece[0], piece[k - 1], piece[k]});
        }
    }

    Canvas& below_;
    Affine circle_, inside_;
    Shape shape_;
};

}  // namespace

void Clip::drawTree(Canvas& canvas, const Affine& world) const {
    const auto* shape = dynamic_cast<const Sprite*>(stencil.get());
    // Without a picture to cut by, an inverted clip shows everything and a plain one nothing.
    if (!shape || !shape->frame()) return inverted ? Node::drawTree(canvas, world) : void();
    const Affine place = shape->toWorld();
    if (inverted) {
        const Vec2 radius = shape->size().middle();
        // Maps the unit circle onto the ellipse that fills the stencil's box: for 200 by 100 the
        // middle is (100, 50), and (1, 0) goes to (200, 50). The picture's opacity plays no part
        // here.
        Holed holed(canvas, place * Affine{radius.x, 0, 0, radius.y, radius.x, radius.y});
        return Node::drawTree(holed, world);
    }
    canvas.beginClip(*shape->frame(), place, threshold);
    Node::drawTree(canvas, world);
    canvas.endClip();
}

void ScrollView::drawTree(Canvas& canvas, const Affine& world) const {
    canvas.beginClip(world.box(size()));
    Node::drawTree(canvas, world);
    // Drawn after the area, so it lies on top, but still within the clip.
    if (bar) drawBar(canvas, world);
    canvas.endClip();
}

// Its length tells how much of the area is in sight. It is dark: lists lie on paper, where a light one looks
// like the gap.
void ScrollView::drawBar(Canvas& canvas, const Affine& world) const {
    constexpr float width = 10, side = 9, end = 12;
    const bool upright = way_ == Way::Vertical;
    const Size all = inner_->size();
    // What is hidden lies below the window, or to its left, hence the minus: an area at -200 hides
    // 200.
    const auto [window, area, hidden] =
        upright ? std::array{size().h, all.h, -innerPos().y} : std::array{size().w, all.w, -innerPos().x};
    // Nothing to scroll, so no bar. Past this line the clamp's upper bound is above 0.
    if (area <= window) return;
    const float way = window - 2 * end, length = way * window / area;
    // With a window of 124 and an area of 248, the way is 100 and the length 50. With 124 hidden
    // the bar runs from 62 to 112, just short of the end by 12. The clamp keeps it there when the
    // area is pulled past an end.
    const float from = end + way * std::clamp(hidden / area, 0.f, 1 - window / area);
    const Rect knob =
        upright ? Rect{size().w - side - width, from, width, length} : Rect{from, side, length, width};
    canvas.box((world * Affine{.x = knob.x, .y = knob.y}).box({knob.w, knob.h}), {{0, 0, 0}, 127});
}

}  // namespace eng
