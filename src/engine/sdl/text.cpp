#include "engine/sdl/text.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <cctype>
#include <cmath>
#include <fstream>
#include <map>
#include <sstream>
#include <utility>
#include <vector>

#include "engine/format.h"
#include "engine/stage.h"

namespace eng {
namespace {

constexpr int emojiSize = 109;  // the only one that the emoji font has

struct CloseFont {
    void operator()(TTF_Font* font) const { TTF_CloseFont(font); }
};

struct Font {
    std::unique_ptr<void, void (*)(void*)> file{nullptr,
                                                SDL_free};  // whole, or each letter is read from disk
    std::unique_ptr<TTF_Font, CloseFont> font;
    float factor = 1;  // how large it is written in comparison with the others
    int size = 0;      // in pixels, as it was last set
    bool leftwards = false;
};

struct FontRow {
    std::string name, file, script;
    float factor = 1;
    int face = 0;  // of a file that holds several
};

// All fonts, by the names that the game gives them. What a font lacks is taken from the ones that stand in
// for other scripts.
class Fonts {
public:
    Fonts() {
        TTF_Init();
        std::ifstream table(stage().assets / "fonts.tsv");
        for (std::string line, factor; std::getline(table, line);) {
            if (line.starts_with('#')) continue;
            std::istringstream cells(line);
            FontRow row;
            std::getline(cells, row.name, '\t');
            std::getline(cells, row.file, '\t');
            std::getline(cells, factor, '\t');
            std::getline(cells, row.script, '\t');
            cells >> row.face;
            row.file = "/usr/share/fonts/" + row.file;
            row.factor = std::min(4.f, std::max(.1f, float(std::atof(factor.c_str()))));
            rows_.push_back(std::move(row));
        }
    }

    Font* named(const std::string& name) {
        if (const auto own = stage().files().find(name); !own.empty())
            if (Font* font = open({name, own, {}})) return font;
        for (const std::string& wanted : {name, std::string()}) {
            const auto row = std::ranges::find(rows_, wanted, &FontRow::name);
            if (row == rows_.end()) continue;
            if (Font* font = open(*row)) return font;
        }
        return nullptr;
    }

    Font* having(uint32_t letter, Font* first) {
        if (!first || TTF_GlyphIsProvided32(first->font.get(), letter)) return first;
        for (const FontRow& row : rows_) {
            Font* other = row.name == "*" ? open(row) : nullptr;
            if (other && TTF_GlyphIsProvided32(other->font.get(), letter)) return other;
        }
        return first;
    }

private:
    Font* open(const FontRow& row) {
        auto [at, isNew] = open_.try_emplace({row.file, row.face});
        Font& font = at->second;
        if (!isNew) return font.font ? &font : nullptr;
        size_t bytes = 0;
        font.file.reset(SDL_LoadFile(row.file.c_str(), &bytes));
        if (font.file)
            font.font.reset(
                TTF_OpenFontIndexRW(SDL_RWFromConstMem(font.file.get(), int(bytes)), 1, emojiSize, row.face));
        if (!font.font) {
            log("font %s can't be used: %s", row.file.c_str(), TTF_GetError());
            return nullptr;
        }
        font.factor = row.factor;
        font.leftwards = row.script == "Arab" || row.script == "Hebr";
        if (!row.script.empty()) {
            TTF_SetFontScriptName(font.font.get(), row.script.c_str());
            // Fitting Thai, Arabic and Hindi letters to the pixels takes longer than all the rest.
            TTF_SetFontHinting(font.font.get(), TTF_HINTING_NONE);
        }
        if (font.leftwards) TTF_SetFontDirection(font.font.get(), TTF_DIRECTION_RTL);
        return &font;
    }

    std::vector<FontRow> rows_;
    std::map<std::pair<std::string, int>, Font> open_;
};

Fonts& fonts() {
    static auto& all = *new Fonts;  // outlives everything that writes
    return all;
}

// Takes one letter off the front.
uint32_t nextLetter(const std::string& text, size_t& at) {
    const auto lead = uint8_t(text[at++]);
    if (lead < 0x80) return lead;
    const int more = lead >= 0xf0 ? 3 : lead >= 0xe0 ? 2 : 1;
    uint32_t letter = lead & (0x3f >> more);
    for (int i = 0; i < more && at < text.size(); ++i) letter = letter << 6 | (uint8_t(text[at++]) & 0x3f);
    return letter;
}

// A stretch of text that one font can write.
struct Run {
    Font* font;
    std::string text;
};

bool isWordLetter(char byte) { return uint8_t(byte) >= 0x80 || std::isalnum(uint8_t(byte)); }

// A line with Arabic in it runs to the left, blanks and stops included. Only numbers and Latin words within
// it keep their own direction.
std::vector<Run> leftwards(const std::vector<Run>& read) {
    std::vector<Run> seen;
    for (const auto& [font, text] : read) {
        if (font->leftwards) {
            seen.push_back({font, text});
            continue;
        }
        const auto first = std::ranges::find_if(text, isWordLetter);
        const auto end = std::max(first, std::find_if(text.rbegin(), text.rend(), isWordLetter).base());
        std::string turned(text.rbegin(), std::reverse_iterator(end));
        turned.append(first, end).append(std::reverse_iterator(first), text.rend());
        seen.push_back({font, turned});
    }
    std::ranges::reverse(seen);
    return seen;
}

// From left to right. Joiners and the stops that several scripts share stay with the word before them, which
// is shaped as a whole.
std::vector<Run> runs(const std::string& line, Font* main) {
    std::vector<Run> all;
    for (size_t at = 0; at < line.size();) {
        const size_t start = at;
        const uint32_t letter = nextLetter(line, at);
        const bool follows = letter <= ' ' || letter == 0x964 || (letter >= 0x200b && letter <= 0x200d);
        Font* font = follows && !all.empty() ? all.back().font : fonts().having(letter, main);
        if (all.empty() || all.back().font != font) all.push_back({font, {}});
        all.back().text.append(line, start, at - start);
    }
    const bool turns =
        std::ranges::any_of(all, [](const Run& run) { return run.font && run.font->leftwards; });
    return turns ? leftwards(all) : all;
}

// Only what changes is set, because a font then draws all its letters anew.
void setSize(Font& font, float pixels, bool bold, int outline = 0) {
    TTF_Font* ttf = font.font.get();
    const int size = std::max(1, int(std::lround(pixels * font.factor)));
    if (std::exchange(font.size, size) != size) TTF_SetFontSize(ttf, size);
    TTF_SetFontStyle(ttf, bold ? TTF_STYLE_BOLD : TTF_STYLE_NORMAL);
    if (TTF_GetFontOutline(ttf) != outline) TTF_SetFontOutline(ttf, outline);
}

// Letters of one size, in pixels.
struct Pen {
    Font* font;
    float size;
    bool bold;

    int width(const std::string& line) const {
        int sum = 0;
        for (const Run& run : runs(line, font)) {
            if (!run.font) continue;
            setSize(*run.font, size, bold);
            int w = 0;
            TTF_SizeUTF8(run.font->font.get(), run.text.c_str(), &w, nullptr);
            sum += w;
        }
        return sum;
    }
    int height() const {
        setSize(*font, size, bold);
        return std::min(TTF_FontHeight(font->font.get()), int(std::ceil(size * 1.2f)));
    }
};

bool within(uint32_t letter, uint32_t first, uint32_t last) { return letter >= first && letter <= last; }

bool hasThai(const std::string& text) {
    for (size_t at = 0; at < text.size();)
        if (within(nextLetter(text, at), 0xe00, 0xe7f)) return true;
    return false;
}

// Thai has blanks only between phrases, and nothing shows where a word ends.
enum class ThaiBreaks { AtBlanks, Anywhere };

// Chinese and Japanese lines may break before any letter. A Thai vowel or tone mark stays with its consonant.
bool mayBreak(uint32_t before, uint32_t letter, ThaiBreaks thai) {
    const bool consonant = within(letter, 0xe01, 0xe2e), vowelInFront = within(letter, 0xe40, 0xe44);
    if (consonant || vowelInFront) return thai == ThaiBreaks::Anywhere && !within(before, 0xe40, 0xe44);
    const bool korean = within(letter, 0xac00, 0xd7af);
    // No line begins with a stop, a small kana or the stroke that lengthens a vowel.
    if (std::u32string_view(U"、。！？：，）」ーっゃゅょッャュョァィゥェォ").find(char32_t(letter)) !=
        std::u32string_view::npos)
        return false;
    return letter >= 0x2e80 && !korean;
}

std::vector<std::string> wrap(const std::string& text, const Pen& pen, int width, ThaiBreaks thai) {
    std::vector<std::string> lines{""};
    std::string word;
    auto place = [&] {
        if (!lines.back().empty() && width > 0 && pen.width(lines.back() + word) > width) {
            lines.emplace_back();
            word.erase(0, word.find_first_not_of(' '));
        }
        lines.back() += word;
        word.clear();
    };
    uint32_t before = 0;
    for (size_t at = 0; at < text.size();) {
        const size_t start = at;
        const uint32_t letter = nextLetter(text, at);
        // French has a blank before these, and they stay with their word.
        const bool stops = std::string_view("!?:;").find(text[at]) != std::string_view::npos;
        if (mayBreak(std::exchange(before, letter), letter, thai) || (letter == ' ' && !stops) ||
            letter == '\n')
            place();
        if (letter == '\n')
            lines.emplace_back();
        else
            word.append(text, start, at - start);
    }
    place();
    return lines;
}

struct Layout {
    Pen pen;
    std::vector<std::string> lines;
    std::vector<int> widths;
    int width = 0, lineHeight = 0, height = 0;
    bool fits = false;
};

Layout fitted(const std::string& text, const TextStyle& style, float density, ThaiBreaks thai) {
    Layout l{{fonts().named(style.font), style.size * density, style.bold}, {}, {}};
    if (!l.pen.font) return l;
    const float rims = style.shrink ? std::min(2 * style.outlineWidth, style.box.w / 2) : 0;
    const int boxWidth = int((style.box.w - rims) * density), boxHeight = int(style.box.h * density);
    for (;; l.pen.size *= .93f) {
        l.lines = wrap(text, l.pen, boxWidth, thai);
        l.widths.clear();
        for (const std::string& line : l.lines) l.widths.push_back(l.pen.width(line));
        l.width = *std::max_element(l.widths.begin(), l.widths.end());
        l.lineHeight = l.pen.height() + int(style.lineGap * density);
        l.height = l.lineHeight * int(l.lines.size()) - int(style.lineGap * density);
        l.fits = (boxWidth == 0 || l.width <= boxWidth) && (boxHeight == 0 || l.height <= boxHeight);
        if (l.fits || !style.shrink || l.pen.size < 6) return l;
    }
}

// Smaller letters read better than a broken word, as long as they aren't much smaller.
Layout layOut(const std::string& text, const TextStyle& style, float density) {
    Layout whole = fitted(text, style, density, ThaiBreaks::AtBlanks);
    if (!hasThai(text)) return whole;
    Layout broken = fitted(text, style, density, ThaiBreaks::Anywhere);
    return whole.fits && whole.pen.size >= .6f * broken.pen.size ? whole : broken;
}

void writeLines(SDL_Surface& onto, const Layout& l, int alignX, Vec2 corner, Rgb colour, int outline,
                uint8_t opacity = 255) {
    setSize(*l.pen.font, l.pen.size, l.pen.bold, outline);
    TTF_Font* main = l.pen.font->font.get();
    const int baseline = TTF_FontAscent(main) - (TTF_FontHeight(main) - l.lineHeight) / 2;
    for (size_t i = 0; i < l.lines.size(); ++i) {
        int x = int(corner.x) + (l.width - l.widths[i]) * (alignX + 1) / 2;
        for (const Run& run : runs(l.lines[i], l.pen.font)) {
            if (!run.font) continue;
            setSize(*run.font, l.pen.size, l.pen.bold, outline);
            TTF_Font* font = run.font->font.get();
            const int above = TTF_FontAscent(font) - baseline;
            const auto letters = plain(
                Pixels(TTF_RenderUTF8_Blended(font, run.text.c_str(), {colour.r, colour.g, colour.b, 255})));
            if (!letters) continue;
            over(onto, *letters, x - outline, int(corner.y) + int(i) * l.lineHeight - above - outline,
                 opacity);
            x += letters->w - 2 * outline;
        }
    }
}

}  // namespace

Written write(const std::string& text, const TextStyle& style, float density) {
    const Layout l = layOut(text, style, density);
    if (!l.pen.font || l.width == 0) return {};
    const int outline = int(std::lround(style.outlineWidth * density));
    const int glow = int(std::lround(std::min(style.glow, 4.f) * density));
    const Vec2 shadow{std::round(style.shadowBy.x * density), std::round(-style.shadowBy.y * density)};
    const int rim =
        std::max(outline, glow) + int(std::max(std::abs(shadow.x), std::abs(shadow.y))) + l.lineHeight / 4;

    Written out;
    out.pixels = blank(l.width + 2 * rim, l.height + 2 * rim);
    const Vec2 corner{float(rim), float(rim)};
    if (glow) writeLines(*out.pixels, l, style.alignX, corner, style.glowColour, glow, 90);
    if (shadow != Vec2{})
        writeLines(*out.pixels, l, style.alignX, corner + shadow, style.shadow, outline, 170);
    if (outline) writeLines(*out.pixels, l, style.alignX, corner, style.outline, outline);
    writeLines(*out.pixels, l, style.alignX, corner, style.colour, 0);
    bleedEdges(*out.pixels);
    out.size = {float(l.width) / density, float(l.height) / density};
    out.margin = {float(rim) / density, float(rim) / density};
    return out;
}

Size measureText(const std::string& text, const TextStyle& style) {
    const Layout l = layOut(text, style, 2);
    return {float(l.width) / 2, float(l.height) / 2};
}

Pixels emoji(const std::string& sign) {
    Font* font = fonts().named("emoji");
    return font ? plain(Pixels(TTF_RenderUTF8_Blended(font->font.get(), sign.c_str(), {255, 255, 255, 255})))
                : nullptr;
}

}  // namespace eng
