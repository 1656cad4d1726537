// Where a picture differs from the one before it.
#pragma once
#include <vector>

#include "engine/sdl/sdl_canvas.h"

namespace eng {

// A canvas that paints nothing and notes each stroke. So nodes needn't tell when they change, and can't
// forget to.
class Changes : public Canvas {
public:
    explicit Changes(SdlCanvas& real) : real_(real) {}
    // Ends a picture. A few boxes of pixels cover all that differs; none: it is the same picture.
    std::vector<SDL_Rect> take();

    void picture(const Frame&, const Affine& world, const Paint&) override;
    void triangles(const Frame*, std::span<const Corner>, const Paint&) override;
    void text(const std::string&, const TextStyle&, const Affine& world, Vec2 hold, const Paint&) override;
    void beginClip(const Rect& world) override;
    void beginClip(const Frame&, const Affine& world, float threshold) override;
    void endClip() override;

private:
    struct Stroke {
        size_t hash;  // of all that decides its pixels
        Rect box;
        bool operator==(const Stroke& other) const { return hash == other.hash; }
    };
    using Strokes = std::vector<Stroke>;
    static Strokes common(const Strokes& own, const Strokes& other, std::vector<Rect>& leftOut);

    SdlCanvas& real_;
    Strokes now_, before_;
};

}  // namespace eng
