// Translations come from one property list: each English text with its forms in all languages, English first.
#include "ui/text.h"

#include <pugixml.hpp>
#include <unordered_map>

#include "state/globals.h"
#include "state/settings.h"
#include "state/truck_progress.h"

namespace game {

namespace {

// Both a value of frame.LanguageID and the place of the Chinese form in each entry, counted from
// English at 0.
constexpr int chinese = 4;

using Dictionary = std::unordered_map<std::string, std::vector<std::string>>;

// A file that is missing, damaged or of another shape gives an empty dictionary, with which every
// lookup falls back to the English text.
Dictionary readDictionary() {
    pugi::xml_document document;
    const auto file = stage().files().find("MultiLanguage.plist");
    const auto read = document.load_file(file.c_str());
    const auto texts = document.child("plist").child("dict");
    if (!read || !texts) {
        eng::log("MultiLanguage.plist: %s: texts stay English",
                 read ? "not a list of texts" : read.description());
        return {};
    }
    Dictionary dictionary;
    // In a property list the value follows its key as the next sibling, here an array of strings.
    // They are appended in file order, so a form's index is its language's number.
    for (const auto key : texts.children("key"))
        for (const auto text : key.next_sibling().children("string"))
            dictionary[key.text().get()].push_back(text.text().get());
    return dictionary;
}

}  // namespace

std::string MultiLanguage(const std::string& english) {
    if (frame.LanguageID == 0) return english;
    // Read at the first lookup in another language and kept from then on; playing in English never
    // opens the file.
    static const Dictionary dictionary = readDictionary();
    const auto entry = dictionary.find(english);
    const auto language = size_t(frame.LanguageID);
    // An entry may have fewer forms than there are languages: with three forms, language 4 fails 4
    // < 3 and the English text is returned.
    return entry != dictionary.end() && language < entry->second.size() ? entry->second[language] : english;
}

TextStyle inLanguage(TextStyle style) {
    if (frame.LanguageID == 0) return style;
    style.font = frame.LanguageID == chinese ? "Arial Rounded MT Bold, Chinese" : "Arial Rounded MT Bold";
    style.lineGap = 0;  // was measured for the game's own fonts
    return style;
}

std::string levelTitle() {
    const int number = getLevelNumber(level.RunningTruck, level.WhichLevel - 1);
    return MultiLanguage("Level") + format(" %d-%d", number, level.WhichSubLevel);
}

TextStyle heading(float size, Size box) {
    return {.font = Bernhardt, .size = size, .box = box, .shadowBy = {2, -2}, .glow = 2};
}

TextStyle caption(float size, Size box, Rgb outline, float outlineWidth) {
    return {.font = Latinotype,
            .size = size,
            .box = box,
            .bold = true,
            .outline = outline,
            .outlineWidth = outlineWidth};
}

std::string clockText(float seconds) { return format("%.2d:%.2d", int(seconds) / 60, int(seconds) % 60); }

std::string clockTextWithHours(float seconds) {
    // 3661.5 seconds give "01:" and a rest of 61, so "01:01:01". Without the remainder clockText
    // would count on past 59 minutes and write "61:01".
    return format("%.2d:", int(seconds) / 3600) + clockText(float(int(seconds) % 3600));
}

Label* addPlainLabel(Node& parent, std::string text, Vec2 at, TextStyle style, int z) {
    style.shrink = style.box.w > 0 && style.box.h > 0;
    // A box with one side only, such as {200, 0}, is dropped altogether.
    if (!style.shrink) style.box = {};
    auto* label = create<Label>(std::move(text), std::move(style));
    label->pos = at;
    parent.add(label, z);
    return label;
}

Label* addLabel(Node& parent, const std::string& english, Vec2 at, TextStyle style, int z) {
    return addPlainLabel(parent, MultiLanguage(english), at, inLanguage(std::move(style)), z);
}

Label* createLabel(Node& parent, const std::string& english, Vec2 at, TextStyle style, int tag) {
    auto* label = addLabel(parent, english, at, std::move(style), 1);
    // The upright anchor lies above the middle of the label, at .7 of its height, to meet the
    // letters rather than the box.
    label->anchor = {.5f, .7f};
    label->tag = tag;
    return label;
}

}  // namespace game
