#include "engine/sdl/stand_ins.h"

#include <SDL_image.h>
#include <fnmatch.h>

#include <algorithm>
#include <cctype>
#include <charconv>
#include <cmath>
#include <fstream>
#include <map>
#include <optional>
#include <sstream>
#include <vector>

#include "engine/format.h"
#include "engine/sdl/text.h"
#include "engine/stage.h"

namespace eng {
namespace {

constexpr Rgb rawTint{246, 232, 206}, burntTint{26, 17, 13}, quiet{214, 206, 194};

Rgb mixed(Rgb a, Rgb b, float part) {
    auto mix = [part](uint8_t x, uint8_t y) { return uint8_t(float(x) + (float(y) - float(x)) * part); };
    return {mix(a.r, b.r), mix(a.g, b.g), mix(a.b, b.b)};
}

std::string hex(Rgb c) { return format("#%02x%02x%02x", c.r, c.g, c.b); }

std::optional<Rgb> colourIn(std::string_view text) {  // #rrggbb
    unsigned value = 0;
    if (text.size() != 7 ||
        std::from_chars(text.data() + 1, text.data() + 7, value, 16).ptr != text.data() + 7)
        return {};
    return Rgb{uint8_t(value >> 16), uint8_t(value >> 8), uint8_t(value)};
}

// A row of assets/looks.tsv.
struct Row {
    std::string sign;
    std::optional<Rgb> colour;
    std::string how;  // "drink": on no plate; "layers": only its first picture shows
};

struct Table {
    std::map<std::string, Row, std::less<>> words;
    std::vector<std::pair<std::string, Row>> names;  // whole ones, with * for any letters

    Table() {
        std::ifstream in(stage().assets / "looks.tsv");
        if (!in) log("looks.tsv is missing: every stand-in is a plain card");
        for (std::string line, key, sign, colour, how; std::getline(in, line);) {
            if (line.empty() || line[0] == '#') continue;
            std::istringstream cells(line + "\t\t\t");
            for (std::string* cell : {&key, &sign, &colour, &how}) std::getline(cells, *cell, '\t');
            std::istringstream keys(key);  // several words may share a look
            for (std::string one; keys >> one;)
                if (one.front() == '=')
                    names.push_back({one.substr(1), {sign, colourIn(colour), how}});
                else
                    words[one] = {sign, colourIn(colour), how};
        }
    }

    const Row* word(const std::string& key) const {
        const auto found = words.find(key);
        if (found != words.end()) return &found->second;
        return key.size() > 3 && key.back() == 's' ? word(key.substr(0, key.size() - 1)) : nullptr;
    }
};

const Table& table() {
    static const Table all;
    return all;
}

// "NEW_PA35R_LemonChickenBurn.png": new pa 35 r lemon chicken burn
std::vector<std::string> wordsOf(std::string_view name) {
    name = name.substr(0, name.rfind('.'));
    std::vector<std::string> words;
    auto kind = [&](size_t i) {
        return i >= name.size()        ? 0
               : std::isdigit(name[i]) ? 1
               : std::isupper(name[i]) ? 2
               : std::islower(name[i]) ? 3
                                       : 0;
    };
    for (size_t i = 0; i < name.size(); ++i) {
        if (kind(i) == 0) continue;
        const bool starts = i == 0 || kind(i - 1) == 0 || (kind(i) == 1) != (kind(i - 1) == 1) ||
                            (kind(i) == 2 && (kind(i - 1) == 3 || kind(i + 1) == 3));
        if (starts) words.emplace_back();
        words.back() += char(std::tolower(name[i]));
    }
    return words;
}

bool isNumber(const std::string& word) { return std::isdigit(word[0]); }

struct Match {
    const Row* row = nullptr;
    size_t begin = 0, end = 0;
};

// The last words that the table knows say what a thing is: a "juice machine" is a machine.
Match lastKnown(const std::vector<std::string>& words, size_t until, bool isDish = false) {
    for (size_t end = until; end > 0; --end)
        for (size_t begin = end > 4 ? end - 4 : 0; begin < end; ++begin) {
            std::string key;
            for (size_t i = begin; i < end; ++i) key += words[i];
            if (!isNumber(words[end - 1]))
                if (const Row* row = table().word(key); row && !(isDish && row->how == "layers"))
                    return {row, begin, end};
        }
    return {};
}

std::string captionOf(const std::vector<std::string>& words) {
    static const std::vector<std::string> silent{"new", "newpa", "newft", "newp", "pa", "ft",  "p",
                                                 "r",   "m",     "ra",    "t",    "f",  "img", "png"};
    std::string caption;
    for (const std::string& word : words) {
        if (isNumber(word) || std::ranges::find(silent, word) != silent.end()) continue;
        if (!caption.empty()) caption += ' ';
        caption += word;
        if (word.size() > 1) caption[caption.size() - word.size()] = char(std::toupper(word[0]));
    }
    return caption;
}

bool isEmoji(const std::string& sign) { return !sign.empty() && !std::isalpha(uint8_t(sign[0])); }

void take(Look& look, const Row& row) {
    look.sign = row.sign;
    look.colour = row.colour.value_or(quiet);
    look.coloured = row.colour.has_value();
}

// "@glass#ffaa00": a shape or an emoji itself
Look direct(std::string_view name) {
    const size_t colour = name.rfind('#');
    const auto tint = colour == name.npos ? std::nullopt : colourIn(name.substr(colour));
    Look look;
    take(look, {std::string(name.substr(1, colour - 1)), tint, {}});
    return look;
}

// Food that lies in a machine: its last number tells whether it is cooked, one before it which piece it is.
void readNumbers(Look& look, const std::vector<std::string>& words, bool inMachine) {
    std::vector<int> numbers;
    for (size_t i = words.size(); i > 0 && isNumber(words[i - 1]); --i)
        numbers.insert(numbers.begin(), std::atoi(words[i - 1].c_str()));
    if (numbers.empty()) return;
    if (inMachine) {
        look.raw |= numbers.back() == 0;
        numbers.pop_back();
    } else if (const std::string& state = words[words.size() - numbers.size() - 1];
               state != "raw" && state != "fry") {
        return;
    }
    if (!numbers.empty()) look.piece = numbers.back();
}

}  // namespace

Look lookOf(const std::string& name) {
    if (name[0] == '@') return direct(name);
    Look look;
    for (const auto& [pattern, row] : table().names)
        if (fnmatch(pattern.c_str(), name.c_str(), 0) == 0) {
            take(look, row);
            return look;
        }

    const auto words = wordsOf(name);
    const auto has = [&](const char* word) { return std::ranges::find(words, word) != words.end(); };
    Match match;
    bool inMachine = false;
    for (size_t i = 1; i + 1 < words.size() && !match.row; ++i)  // "MeatInPan" shows meat
        if (words[i] == "in" || words[i] == "on") {
            match = lastKnown(words, i + 1);
            if (!match.row) match = lastKnown(words, i);
            inMachine = match.row;
        }
    const bool isDish = has("r") || has("final");
    if (!match.row) match = lastKnown(words, words.size(), isDish);
    look.burnt = has("burn");
    look.caption = captionOf(words);
    if (!match.row) {
        take(look, {"card", {}, {}});
        return look;
    }

    take(look, *match.row);
    const std::string& how = match.row->how;
    if (isEmoji(look.sign)) {
        look.served = how != "drink" && isDish;
        look.raw = !isNumber(words.back()) ? words.back() == "raw" : has("raw") && match.end < words.size();
        readNumbers(look, words, inMachine);
    } else if (how == "layers" && match.end < words.size() && isNumber(words.back())) {
        // What lies over a machine's first picture would hide the food in it.
        const bool countsFromOne = name[name.find_last_not_of("0123456789", name.rfind('.') - 1)] == '_';
        if (std::atoi(words.back().c_str()) > (countsFromOne ? 1 : 0)) look.sign = "empty";
    } else if (how == "icon") {
        for (size_t end = match.begin; end > 0 && look.icon.empty();) {
            const Match left = lastKnown(words, end);
            if (!left.row) break;
            if (isEmoji(left.row->sign)) look.icon = left.row->sign;
            end = left.begin;
        }
    }
    return look;
}

namespace {

// Replaces {colour}, {light} and {dark}, {w} and {h} (pixels), {W} and {H} (the game's units), the last four
// also with one step of arithmetic: {W-10}.
std::string filledIn(const std::string& shape, Rgb colour, Size units, float density) {
    auto value = [&](const std::string& key) -> std::string {
        if (key == "colour") return hex(colour);
        if (key == "light") return hex(mixed(colour, {255, 255, 255}, .45f));
        if (key == "dark") return hex(mixed(colour, {40, 28, 24}, .4f));
        float number = key[0] == 'w'   ? std::ceil(units.w * density)
                       : key[0] == 'h' ? std::ceil(units.h * density)
                       : key[0] == 'W' ? units.w
                                       : units.h;
        if (key.size() > 2) {
            const float by = std::strtof(key.c_str() + 2, nullptr);
            number = key[1] == '-' ? std::max(0.f, number - by) : key[1] == '/' ? number / by : number * by;
        }
        return format("%g", number);
    };
    std::string out;
    for (size_t at = 0; at < shape.size();) {
        const size_t open = shape.find('{', at), close = shape.find('}', open);
        out.append(shape, at, open - at);
        if (close == shape.npos) break;
        out += value(shape.substr(open + 1, close - open - 1));
        at = close + 1;
    }
    return out;
}

const std::string& shapeFile(const std::string& name) {
    static std::map<std::string, std::string> files;
    auto [at, isNew] = files.try_emplace(name);
    if (isNew) {
        std::ifstream in(stage().assets / "shapes" / (name + ".svg"));
        if (!in) log("there is no shape named %s", name.c_str());
        at->second.assign(std::istreambuf_iterator<char>(in), {});
    }
    return at->second;
}

Pixels shape(const std::string& text, Rgb colour, Size size, float density) {
    const std::string svg = filledIn(text, colour, size, density);
    return plain(Pixels(IMG_LoadTyped_RW(SDL_RWFromConstMem(svg.data(), int(svg.size())), 1, "SVG")));
}

// Puts an emoji into a box, given in parts of the picture.
void stamp(SDL_Surface& onto, const std::string& sign, const Rect& box, std::optional<Rgb> tint = {}) {
    const Pixels whole = emoji(sign);
    if (!whole) return;
    if (tint) recolour(*whole, *tint, .4f);
    const float scale =
        std::min(box.w * float(onto.w) / float(whole->w), box.h * float(onto.h) / float(whole->h));
    const Pixels fitting = resized(*whole, int(float(whole->w) * scale), int(float(whole->h) * scale));
    const Vec2 middle = box.centre();
    over(onto, *fitting, int(middle.x * float(onto.w)) - fitting->w / 2,
         int(middle.y * float(onto.h)) - fitting->h / 2);
}

void inscribe(SDL_Surface& onto, const std::string& caption, Size size, float density) {
    const TextStyle style{.size = std::clamp(size.h * .2f, 9.f, 20.f),
                          .colour = {92, 78, 68},
                          .box = {size.w * .86f, size.h * .5f},
                          .shrink = true};
    const Written text = write(caption, style, density);
    if (text.pixels)
        over(onto, *text.pixels, (onto.w - text.pixels->w) / 2, (onto.h - text.pixels->h) / 2, 200);
}

// Pieces of one dish lie beside each other.
Rect pieceBox(int piece) {
    const float turn = float(piece) * 2.4f, far = .28f * std::sqrt(float(piece % 12) / 12);
    return {.3f + far * std::cos(turn), .32f + far * std::sin(turn), .4f, .4f};
}

}  // namespace

Pixels standIn(const std::string& name, Size size, float density) {
    const Look look = lookOf(name);
    if (look.sign == "empty") return nullptr;
    Pixels picture;
    const auto tint = look.coloured ? std::optional(look.colour) : std::nullopt;
    if (isEmoji(look.sign)) {
        picture = look.served ? shape(shapeFile("dish"), quiet, size, density) : nullptr;
        if (!picture) picture = blank(int(std::ceil(size.w * density)), int(std::ceil(size.h * density)));
        const Rect box = look.piece >= 0 ? pieceBox(look.piece)
                         : look.served   ? Rect{.08f, .02f, .84f, .84f}
                                         : Rect{0, 0, 1, 1};
        stamp(*picture, look.sign, box, tint);
    } else {
        const std::string& text = shapeFile(look.sign);
        picture = shape(text, look.colour, size, density);
        if (!picture) return nullptr;
        const bool wide = size.w > 1.7f * size.h;
        if (!look.icon.empty())
            stamp(*picture, look.icon, wide ? Rect{.05f, .2f, .25f, .55f} : Rect{.2f, .17f, .6f, .6f});
        else if (text.find("<desc>caption</desc>") != text.npos)
            inscribe(*picture, look.caption, size, density);
    }
    if (look.raw) recolour(*picture, rawTint, .5f);
    if (look.burnt) recolour(*picture, burntTint, .72f);
    bleedEdges(*picture);
    return picture;
}

}  // namespace eng
