/*
 * Loads pictures into 32-bit ARGB surfaces in main memory, and scales, trims, mixes and tints them
 * there. The functions reach pixels through row(), which takes four bytes a pixel for granted, so
 * a picture in another format has to pass plain() first, as loadPixels() sees to. Stored colours
 * are free of their opacity; resized() and over() multiply it in with unpack() and take it out
 * again with pack().
 */
#include "engine/sdl/pixels.h"

#include <SDL_image.h>

#include <algorithm>
#include <cmath>
#include <fstream>
#include <new>
#include <string>
#include <string_view>
#include <vector>

#include "engine/format.h"

namespace eng {
namespace {

constexpr int largestSide = 8192;

// The pitch counts bytes and can exceed four times the width, as in a view from partOf(), so the
// step down comes before the cast.
uint32_t* row(const SDL_Surface& s, int y) {
    return reinterpret_cast<uint32_t*>(static_cast<uint8_t*>(s.pixels) + y * s.pitch);
}

constexpr auto isSeen = [](uint32_t argb) { return argb >> 24 != 0; };

struct Pixel {
    float r, g, b, a;  // colours already times opacity
};

Pixel unpack(uint32_t argb) {
    const float a = float(argb >> 24) / 255;
    return {float(argb >> 16 & 255) * a, float(argb >> 8 & 255) * a, float(argb & 255) * a, a};
}

// Divides the opacity out and adds a half to round. Red 128 with opacity 128/255 gives 255.5,
// clamped to 255. Without opacity there is nothing to divide by.
uint32_t pack(const Pixel& p) {
    if (p.a <= 0) return 0;
    auto part = [&](float v) { return uint32_t(std::clamp(v / p.a + .5f, 0.f, 255.f)); };
    return uint32_t(std::clamp(p.a * 255 + .5f, 0.f, 255.f)) << 24 | part(p.r) << 16 | part(p.g) << 8 |
           part(p.b);
}

// For each pixel of the new length: which old ones it is made of, and how much of each.
struct Share {
    int first = 0;
    std::vector<float> parts;
};

// Weights fall off in a straight line from the new pixel's centre, over one old pixel when
// enlarging and over the ratio when shrinking. From 4 to 2 the ratio is 2 and the first centre
// lies at .5; pixels 0, 1 and 2 weigh .75, .75 and .25, which become 3/7, 3/7 and 1/7.
std::vector<Share> shares(int from, int to) {
    std::vector<Share> all(static_cast<size_t>(to));
    const float ratio = float(from) / float(to), reach = std::max(ratio, 1.f);
    for (int i = 0; i < to; ++i) {
        const float centre = (float(i) + .5f) * ratio - .5f;
        Share& share = all[size_t(i)];
        share.first = std::max(0, int(std::ceil(centre - reach)));
        const int last = std::min(from - 1, int(std::floor(centre + reach)));
        float sum = 0;
        for (int j = share.first; j <= last; ++j) {
            share.parts.push_back(std::max(1e-6f, 1 - std::abs(float(j) - centre) / reach));
            sum += share.parts.back();
        }
        // At an edge some neighbours are missing; undivided, the picture would fade there.
        for (float& part : share.parts) part /= sum;
    }
    return all;
}

// A PNG is a chain of parts, each with its length, its name and four more bytes at its end. One that breaks
// off before the part named IEND would be read for ever.
bool breaksOff(const std::string& file) {
    std::ifstream in(file, std::ios::binary);
    struct {
        uint32_t length;
        char name[4];
    } part{};
    const auto next = [&] { return bool(in.read(reinterpret_cast<char*>(&part), sizeof part)); };
    if (!next() || SDL_SwapBE32(part.length) != 0x89504e47) return false;  // no PNG
    while (next()) {
        in.ignore(std::streamsize(SDL_SwapBE32(part.length)) + 4);
        // ignore() meets the end of the file when fewer bytes are left than it has to skip, so a
        // break within the last part shows too.
        if (std::string_view(part.name, 4) == "IEND") return in.eof();
    }
    return true;
}

Pixels there(SDL_Surface* surface) {
    if (!surface) throw std::bad_alloc();
    return Pixels(surface);
}

}  // namespace

Pixels blank(int w, int h) {
    return there(
        SDL_CreateRGBSurfaceWithFormat(0, std::max(w, 1), std::max(h, 1), 32, SDL_PIXELFORMAT_ARGB8888));
}

Pixels plain(Pixels any) {
    if (!any || any->format->format == SDL_PIXELFORMAT_ARGB8888) return any;
    return Pixels(SDL_ConvertSurfaceFormat(any.get(), SDL_PIXELFORMAT_ARGB8888, 0));
}

Pixels loadPixels(const std::string& file) {
    const bool whole = !breaksOff(file);
    Pixels pixels = whole ? plain(Pixels(IMG_Load(file.c_str()))) : nullptr;
    if (pixels && pixels->w <= largestSide && pixels->h <= largestSide) return pixels;
    log("picture %s can't be used: %s", file.c_str(),
        pixels  ? "it is too large"
        : whole ? IMG_GetError()
                : "it breaks off");
    return nullptr;
}

// Scales across first and down afterwards, which takes far fewer products than weighing a whole
// square for each pixel. From 4 x 4 to 2 x 2 the step between is 2 wide and 4 high, and stays in
// floats so that rounding happens once.
Pixels resized(const SDL_Surface& from, int w, int h) {
    Pixels to = blank(w, h);
    const auto columns = shares(from.w, to->w), rows = shares(from.h, to->h);
    std::vector<Pixel> narrow(size_t(to->w) * size_t(from.h));
    for (int y = 0; y < from.h; ++y)
        for (int x = 0; x < to->w; ++x) {
            const Share& share = columns[size_t(x)];
            Pixel sum{};
            for (size_t i = 0; i < share.parts.size(); ++i) {
                const Pixel p = unpack(row(from, y)[share.first + int(i)]);
                const float k = share.parts[i];
                sum = {sum.r + p.r * k, sum.g + p.g * k, sum.b + p.b * k, sum.a + p.a * k};
            }
            narrow[size_t(y) * size_t(to->w) + size_t(x)] = sum;
        }
    for (int y = 0; y < to->h; ++y)
        for (int x = 0; x < to->w; ++x) {
            const Share& share = rows[size_t(y)];
            Pixel sum{};
            for (size_t i = 0; i < share.parts.size(); ++i) {
                const Pixel& p = narrow[(size_t(share.first) + i) * size_t(to->w) + size_t(x)];
                const float k = share.parts[i];
                sum = {sum.r + p.r * k, sum.g + p.g * k, sum.b + p.b * k, sum.a + p.a * k};
            }
            row(*to, y)[x] = pack(sum);
        }
    return to;
}

SDL_Rect seenPart(const SDL_Surface& s) {
    // Stays empty when nothing can be seen. The union with an empty box is the other box, so the
    // first line found replaces it.
    SDL_Rect seen{};
    for (int y = 0; y < s.h; ++y) {
        const uint32_t *begin = row(s, y), *end = begin + s.w, *first = std::find_if(begin, end, isSeen);
        if (first == end) continue;
        while (!isSeen(end[-1])) --end;
        const SDL_Rect line{int(first - begin), y, int(end - first), 1};
        SDL_UnionRect(&seen, &line, &seen);
    }
    return seen;
}

// Neither copies nor owns: the whole has to outlive the part, and writing to the part changes the
// whole. The box has to lie within the picture.
Pixels partOf(const SDL_Surface& s, const SDL_Rect& box) {
    return there(SDL_CreateRGBSurfaceWithFormatFrom(row(s, box.y) + box.x, box.w, box.h, 32, s.pitch,
                                                    SDL_PIXELFORMAT_ARGB8888));
}

Pixels halved(const SDL_Surface& from) {
    Pixels to = blank(from.w / 2, from.h / 2);
    for (int y = 0; y < to->h; ++y) {
        const uint32_t *above = row(from, 2 * y), *below = row(from, 2 * y + 1);
        for (int x = 0; x < to->w; ++x, above += 2, below += 2) {
            // Shift 0 takes red and blue, shift 8 opacity and green. The eight free bits above
            // each hold the sum of four, at most 1020; the second mask drops bits that slid down
            // from the upper colour.
            const auto average = [&](int shift) {  // of two colours at once
                uint32_t sum = 0;
                for (uint32_t p : {above[0], above[1], below[0], below[1]}) sum += p >> shift & 0xff00ff;
                return (sum >> 2 & 0xff00ff) << shift;
            };
            row(*to, y)[x] = average(0) | average(8);
        }
    }
    return to;
}

// Cuts off at the right and the bottom; left and top have to be 0 or more.
void paste(SDL_Surface& onto, const SDL_Surface& piece, int left, int top) {
    for (int y = 0; y < std::min(piece.h, onto.h - top); ++y)
        std::copy_n(row(piece, y), std::min(piece.w, onto.w - left), row(onto, top + y) + left);
}

void over(SDL_Surface& below, const SDL_Surface& above, int left, int top, uint8_t opacity) {
    for (int y = std::max(0, -top); y < above.h && y + top < below.h; ++y)
        for (int x = std::max(0, -left); x < above.w && x + left < below.w; ++x) {
            const uint32_t colour = row(above, y)[x];
            if (!isSeen(colour)) continue;
            uint32_t& target = row(below, y + top)[x + left];
            if (opacity == 255 && (colour >> 24 == 255 || !isSeen(target))) {
                target = colour;
                continue;
            }
            const float k = float(opacity) / 255;
            const Pixel a = unpack(colour), b = unpack(target);
            // An opaque pixel at opacity 51 has k = .2 and leaves .8 of what is below.
            const float rest = 1 - a.a * k;
            target = pack(
                {a.r * k + b.r * rest, a.g * k + b.g * rest, a.b * k + b.b * rest, a.a * k + b.a * rest});
        }
}

void recolour(SDL_Surface& s, Rgb towards, float part) {
    // Part 0 keeps the colour and 1 replaces it; 100 towards 200 by .5 gives 150. Beyond 1 a
    // result could pass 255 and spill into the next colour.
    auto mix = [part](uint32_t from, uint8_t to) {
        return uint32_t(float(from) + (float(to) - float(from)) * part);
    };
    for (int y = 0; y < s.h; ++y)
        for (int x = 0; x < s.w; ++x) {
            uint32_t& p = row(s, y)[x];
            p = (p & 0xff000000) | mix(p >> 16 & 255, towards.r) << 16 | mix(p >> 8 & 255, towards.g) << 8 |
                mix(p & 255, towards.b);
        }
}

void cutTo(SDL_Surface& s, const SDL_Surface& mask) {
    for (int y = 0; y < s.h; ++y)
        for (int x = 0; x < s.w; ++x) {
            uint32_t& p = row(s, y)[x];
            const auto part = [p](int shift) { return float(p >> shift & 255); };
            // pack() divides by the lowered opacity, so the mask cancels out of the colour: red
            // 128 at opacity 128, half kept, is written as red 255 at opacity 64. The mask has to
            // be at least as large as the picture.
            const float kept = float(row(mask, y)[x] >> 24) / 255;
            p = pack({part(16) * kept, part(8) * kept, part(0) * kept, part(24) / 255 * kept});
        }
}

// A filled-in pixel keeps opacity 0 and so passes its colour no further: the seam is one pixel
// wide. In row 0 the row above is the row itself, where meet() changes nothing.
void bleedEdges(SDL_Surface& s) {
    const auto meet = [](uint32_t& a, uint32_t& b) {
        if (isSeen(a) && !isSeen(b)) b = a & 0xffffff;
        if (isSeen(b) && !isSeen(a)) a = b & 0xffffff;
    };
    for (int y = 0, w = s.w; y < s.h; ++y) {
        uint32_t *here = row(s, y), *above = row(s, std::max(y - 1, 0));
        meet(above[0], here[0]);
        for (int x = 1; x < w; ++x) {
            const bool opacityChanges = isSeen((here[x] ^ here[x - 1]) | (here[x] ^ above[x]));
            if (opacityChanges) meet(here[x - 1], here[x]), meet(above[x], here[x]);
        }
    }
}

}  // namespace eng
