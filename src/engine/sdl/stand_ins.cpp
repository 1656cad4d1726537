/*
 * Paints substitute pictures from a name. lookOf turns the name into a look, whose sign is drawn
 * as an emoji or as an SVG template filled with colours and sizes. An icon or caption may go on
 * top of a template, and the piece, plate and tint steps then change the result. Template texts
 * are cached for the life of the program, while pictures are made anew at each call.
 */
#include "engine/sdl/stand_ins.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <map>
#include <pugixml.hpp>

#include "engine/format.h"
#include "engine/sdl/looks.h"
#include "engine/sdl/svg.h"
#include "engine/sdl/text.h"
#include "engine/stage.h"

namespace eng {
namespace {

constexpr Rgb rawTint{246, 232, 206}, burntTint{26, 17, 13}, greyTint{120, 116, 128}, quiet{226, 216, 200};

// A part of 0 gives a and 1 gives b. Fractions are cut off: 100 mixed with 255 by .45 is 169.75,
// so 169.
Rgb mixed(Rgb a, Rgb b, float part) {
    const auto mix = [part](uint8_t x, uint8_t y) { return uint8_t(std::lerp(float(x), float(y), part)); };
    return {mix(a.r, b.r), mix(a.g, b.g), mix(a.b, b.b)};
}

std::string hex(Rgb c) { return format("#%02x%02x%02x", c.r, c.g, c.b); }

// Fills in {colour}, {light} and {dark}; the size in pixels, {w} and {h}, and in the game's units, {W} and
// {H}; and {R}, half of the smaller side. Sizes may come with one step of arithmetic: {W-10}.
std::string filledIn(const std::string& shape, Rgb colour, Size units, float density) {
    const std::map<char, float> sizes{{'w', std::ceil(units.w * density)},
                                      {'h', std::ceil(units.h * density)},
                                      {'W', units.w},
                                      {'H', units.h},
                                      {'R', std::min(units.w, units.h) / 2}};
    // The first letter picks the size and the second the arithmetic: with W at 200, {W-10} gives
    // 190 and {W/4} gives 50. Subtraction stops at 0, so a small picture gets no negative lengths.
    // An unknown key becomes empty text, so a shape can't use braces for anything else.
    const auto value = [&](const std::string& key) -> std::string {
        if (key == "colour") return hex(colour);
        if (key == "light") return hex(mixed(colour, {255, 255, 255}, .45f));
        if (key == "dark") return hex(mixed(colour, {40, 28, 24}, .4f));
        const auto size = sizes.find(key[0]);
        if (size == sizes.end()) return {};
        const float by = key.size() > 2 ? std::strtof(key.c_str() + 2, nullptr) : 0;
        return format("%g", key[1] == '-'   ? std::max(0.f, size->second - by)
                            : key[1] == '/' ? size->second / by
                                            : size->second);
    };
    std::string out;
    for (size_t at = 0; at < shape.size();) {
        // After the last placeholder both searches fail. The append then takes the rest of the
        // text, and the loop ends.
        const size_t open = shape.find('{', at), close = shape.find('}', open);
        out.append(shape, at, open - at);
        if (close == shape.npos) break;
        out += value(shape.substr(open + 1, close - open - 1));
        at = close + 1;
    }
    return out;
}

const std::string& shapeFile(const std::string& name, const std::filesystem::path& looks) {
    static std::map<std::filesystem::path, std::string> files;
    const std::string file = name + ".svg";
    // A missing file is kept as empty text, so it is logged once. Map entries don't move, so
    // references returned earlier stay valid as shapes are added.
    auto [at, isNew] = files.try_emplace(looks / file);
    if (isNew) {
        const bool isOwn = !looks.empty() && exists(looks / file);
        std::ifstream in((isOwn ? looks : stage().assets / "shapes") / file);
        if (!in) log("there is no shape named %s", name.c_str());
        at->second.assign(std::istreambuf_iterator<char>(in), {});
    }
    return at->second;
}

Pixels shape(const std::string& text, Rgb colour, Size size, float density, std::optional<Rect> needed = {}) {
    const auto pixels = [density](float units) { return int(std::ceil(units * density)); };
    const auto [x, y, w, h] = needed.value_or(Rect{0, 0, size.w, size.h});
    // The needed part is measured from the bottom, but rows count from the top: at density 2, y 10
    // and h 20 in a height of 100 start at row 140. The placeholders still get the full size, so
    // that the part fits the whole.
    return drawSvg(filledIn(text, colour, size, density), {pixels(size.w), pixels(size.h)},
                   {pixels(x), pixels(size.h - y - h), pixels(w), pixels(h)});
}

// Puts an emoji or another shape into a box, given in parts of the picture.
void stamp(SDL_Surface& onto, const std::string& sign, const Rect& box, std::optional<Rgb> tint = {}) {
    if (sign.empty()) return;
    const Size room{box.w * float(onto.w), box.h * float(onto.h)};
    const Pixels whole = Look{.sign = sign}.isEmoji()
                             ? emoji(sign)
                             : shape(shapeFile(sign, {}), quiet, {std::floor(room.w), std::floor(room.h)}, 1);
    if (!whole) return;
    if (tint) recolour(*whole, *tint, .4f);
    // The smaller ratio keeps the proportions: a square of 128 in a room of 100 by 60 becomes 60
    // by 60.
    const float scale = std::min(room.w / float(whole->w), room.h / float(whole->h));
    const Pixels fitting = resized(*whole, int(float(whole->w) * scale), int(float(whole->h) * scale));
    const Vec2 middle = box.centre();
    over(onto, *fitting, int(middle.x * float(onto.w)) - fitting->w / 2,
         int(middle.y * float(onto.h)) - fitting->h / 2);
}

// A shape's texts are emoji or other shapes, each around its own point:
// <text x="215" y="240" font-size="70">🍩</text>. One without letters shows the picture's icon.
void stampTexts(SDL_Surface& onto, const std::string& shape, const std::string& icon, Size size) {
    pugi::xml_document svg;
    svg.load_string(shape.c_str());
    const Rect whole = viewOf(svg.child("svg")).value_or(Rect{0, 0, size.w, size.h});
    const float far = 2 * std::max(whole.w, whole.h);  // more is a mistake, and would take gigabytes
    for (const auto text : svg.child("svg").children("text")) {
        const auto length = [&](const char* name) {
            // Unlike std::clamp, fmin and fmax also turn a value that is not a number into a
            // bound.
            return std::fmax(-far, std::fmin(text.attribute(name).as_float(), far));
        };
        const float w = length("font-size") / whole.w, h = length("font-size") / whole.h;
        // The point is the middle of the sign: in a view of 400 by 400, x 200, y 100 and font-size
        // 80 give the box .4, .15, .2, .2.
        const Rect box{length("x") / whole.w - w / 2, length("y") / whole.h - h / 2, w, h};
        stamp(onto, *text.text().get() ? text.text().get() : icon, box);
    }
}

void inscribe(SDL_Surface& onto, const Look& look, Size size, float density) {
    TextStyle style{.size = std::clamp(size.h * .2f, 9.f, 20.f),
                    .colour = {92, 78, 68},
                    .box = {size.w * .86f, size.h * .5f},
                    .shrink = true};
    if (look.titled)
        style = {.font = "Bernhardt CG Bold Regular.otf",
                 .size = 110,
                 .box = {size.w * .8f, size.h * .7f},
                 .shrink = true,
                 .outline = {120, 52, 24},
                 .outlineWidth = 5};
    const Written text = write(look.caption, style, density);
    if (text.pixels)
        over(onto, *text.pixels, (onto.w - text.pixels->w) / 2, (onto.h - text.pixels->h) / 2,
             look.titled ? 255 : 200);
}

// Pieces of one dish lie beside each other.
Rect pieceBox(int piece) {
    // Turning by 2.4 radians, about 137 degrees, keeps neighbours apart, and the root spreads them
    // evenly from the middle outwards. far stays below .27, so the box never leaves the picture.
    // Piece 12 lands on piece 0 again.
    const float turn = float(piece) * 2.4f, far = .28f * std::sqrt(float(piece % 12) / 12);
    return {.3f + far * std::cos(turn), .32f + far * std::sin(turn), .4f, .4f};
}

Pixels asPiece(const SDL_Surface& food, int piece) {
    const Rect box = pieceBox(piece);
    const auto w = float(food.w), h = float(food.h);
    Pixels pan = blank(food.w, food.h);
    over(*pan, *resized(food, int(std::ceil(box.w * w)), int(std::ceil(box.h * h))), int(box.x * w),
         int(box.y * h));
    return pan;
}

Pixels onPlate(Pixels food, Size size, float density, const std::string& looks) {
    Pixels plate = shape(shapeFile("dish", looks), quiet, size, density);
    if (!plate) return food;
    // Multiplying first matters in whole numbers, as 21 / 25 alone is 0. On a plate 100 high, food
    // of the same height becomes 84 and starts at row 2.
    const Pixels smaller = resized(*food, food->w * 21 / 25, food->h * 21 / 25);
    over(*plate, *smaller, (plate->w - smaller->w) / 2, plate->h / 50);
    return plate;
}

}  // namespace

Pixels standIn(const std::string& name, Size size, float density, const std::string& looks,
               std::optional<Rect> needed) {
    const Look look = lookOf(name, looks);
    if (look.sign == "empty") return nullptr;
    Pixels picture;
    if (look.isEmoji()) {
        // An emoji is painted whole, whatever part is needed.
        picture = blank(int(std::ceil(size.w * density)), int(std::ceil(size.h * density)));
        stamp(*picture, look.sign, {0, 0, 1, 1}, look.colour);
    } else {
        const std::string& text = shapeFile(look.sign, looks);
        picture = shape(text, look.colour.value_or(quiet), size, density, needed);
        if (!picture) return nullptr;
        const bool wide = size.w > 1.7f * size.h;
        const bool hasTexts = text.find("<text") != text.npos;
        if (hasTexts) stampTexts(*picture, text, look.icon, size);
        // A shape with texts has its own places for the icon, so it isn't stamped here as well.
        if (!look.icon.empty() && !hasTexts)
            stamp(*picture, look.icon, wide ? Rect{.05f, .2f, .25f, .55f} : Rect{.2f, .17f, .6f, .6f});
        else if (look.titled || text.find("<desc>caption</desc>") != text.npos)
            inscribe(*picture, look, size, density);
    }
    // The order counts: a piece is shrunk before it goes on the plate, and the tints come last, so
    // they colour the plate too. If several apply, each works on the result of the one before.
    if (look.piece >= 0) picture = asPiece(*picture, look.piece);
    if (look.served) picture = onPlate(std::move(picture), size, density, looks);
    if (look.raw) recolour(*picture, rawTint, .5f);
    if (look.burnt) recolour(*picture, burntTint, .72f);
    if (look.disabled) recolour(*picture, greyTint, .6f);
    return picture;
}

}  // namespace eng
