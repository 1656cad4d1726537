// A large drawing takes the time of several frames, so it is cut into bands, which all cores draw at once.
#include "engine/sdl/svg.h"

#include <SDL_image.h>

#include <algorithm>
#include <optional>
#include <pugixml.hpp>
#include <sstream>

#include "engine/format.h"
#include "engine/sdl/cores.h"

namespace eng {
namespace {

// A picture of 100 by 100 pixels is still drawn whole; one more row or column takes it past the
// limit.
constexpr int bandHeight = 32, mostPixelsInOnePiece = 10'000;

// The stream reads straight from `text` without copying it, so `text` has to outlive the call.
// Null when the drawing can't be read.
Pixels inOnePiece(const std::string& text, int w, int h) {
    const std::unique_ptr<SDL_RWops, decltype(&SDL_RWclose)> in(
        SDL_RWFromConstMem(text.data(), int(text.size())), SDL_RWclose);
    return in ? plain(Pixels(IMG_LoadSizedSVG_RW(in.get(), w, h))) : nullptr;
}

// The same drawing with another view and size.
std::string showing(const pugi::xml_document& drawing, const Rect& view, int w, int h) {
    // Bands are made on several threads at once, so each changes a copy and leaves the shared
    // drawing alone.
    pugi::xml_document copy;
    copy.reset(drawing);
    const auto svg = copy.child("svg");
    svg.attribute("viewBox") = format("%f %f %f %f", view.x, view.y, view.w, view.h).c_str();
    svg.attribute("width") = w;
    svg.attribute("height") = h;
    std::ostringstream text;
    copy.save(text);
    return text.str();
}

}  // namespace

std::optional<Rect> viewOf(pugi::xml_node svg) {
    // A missing attribute counts as "none" here. With another value the drawing may not fill the
    // picture, and plain scaling would no longer find a band's part.
    if (svg.attribute("preserveAspectRatio").as_string("none") != std::string_view("none")) return {};
    Rect view;
    std::istringstream numbers(svg.attribute("viewBox").value());
    if (numbers >> view.x >> view.y >> view.w >> view.h && view.w > 0 && view.h > 0) return view;
    return {};
}

Pixels drawSvg(const std::string& text, SDL_Point size, SDL_Rect needed) {
    pugi::xml_document drawing;
    if (int64_t(size.x) * size.y > mostPixelsInOnePiece) drawing.load_string(text.c_str());
    const auto view = viewOf(drawing.child("svg"));  // none for a small one
    if (!view) return inOnePiece(text, size.x, size.y);

    Pixels whole = blank(size.x, size.y);
    // Clipped to the picture first, so no band reaches outside it.
    if (!SDL_IntersectRect(&needed, &whole->clip_rect, &needed)) return whole;
    const float across = view->w / float(size.x), down = view->h / float(size.y);
    // Rounded up: 70 rows make three bands, of 32, 32 and 6.
    onAllCores((needed.h + bandHeight - 1) / bandHeight, [&](int index) {
        const int above = index * bandHeight;
        const SDL_Rect band{needed.x, needed.y + above, needed.w, std::min(bandHeight, needed.h - above)};
        // From pixels to the drawing's units: a view 200 wide on 400 pixels gives .5 across, so
        // pixel 100 lies 50 units in.
        const Rect part{view->x + float(band.x) * across, view->y + float(band.y) * down,
                        float(band.w) * across, float(band.h) * down};
        if (const Pixels drawn = inOnePiece(showing(drawing, part, band.w, band.h), band.w, band.h))
            paste(*whole, *drawn, band.x, band.y);
    });
    return whole;
}

}  // namespace eng
