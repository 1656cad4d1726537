#include "engine/sdl/looks.h"

#include <fnmatch.h>

#include <algorithm>
#include <cctype>
#include <charconv>
#include <fstream>
#include <map>
#include <sstream>
#include <utility>
#include <vector>

#include "engine/format.h"
#include "engine/stage.h"

namespace eng {
namespace {

using Words = std::vector<std::string>;

bool isNumber(const std::string& word) { return std::isdigit(uint8_t(word[0])); }
bool has(const Words& words, std::string_view wanted) {
    return std::ranges::find(words, wanted) != words.end();
}

bool isEmoji(const std::string& sign) { return !sign.empty() && !std::isalpha(uint8_t(sign[0])); }

std::optional<Rgb> colourIn(std::string_view text) {  // #rrggbb
    unsigned value = 0;
    if (text.size() != 7 ||
        std::from_chars(text.data() + 1, text.data() + 7, value, 16).ptr != text.data() + 7)
        return {};
    return Rgb{uint8_t(value >> 16), uint8_t(value >> 8), uint8_t(value)};
}

// "NEW_PA35R_LemonChickenBurn.png": new pa 35 r lemon chicken burn
Words wordsOf(std::string_view name) {
    enum Kind { None, Digit, Upper, Lower };
    const auto kind = [name = name.substr(0, name.rfind('.'))](size_t i) {
        const auto letter = i < name.size() ? uint8_t(name[i]) : 0;
        return std::isdigit(letter)   ? Digit
               : std::isupper(letter) ? Upper
               : std::islower(letter) ? Lower
                                      : None;
    };
    Words words;
    for (size_t i = 0; i < name.size(); ++i) {
        if (kind(i) == None) continue;
        const Kind before = i ? kind(i - 1) : None;
        const bool hump = kind(i) == Upper && (before == Lower || kind(i + 1) == Lower);
        if (before == None || (before == Digit) != (kind(i) == Digit) || hump) words.emplace_back();
        words.back() += char(std::tolower(uint8_t(name[i])));
    }
    if (!words.empty() && words.back().size() > 4 && words.back().ends_with("burn")) {
        words.back().erase(words.back().size() - 4);
        words.emplace_back("burn");
    }
    return words;
}

struct Row {
    std::string sign;
    std::optional<Rgb> colour;
    std::string how;
};

struct Table {
    std::map<std::string, Row, std::less<>> words;
    std::vector<std::pair<std::string, Row>> names;  // patterns of whole ones

    Table() {
        std::ifstream in(stage().assets / "looks.tsv");
        if (!in) log("looks.tsv is missing: every stand-in is a plain card");
        for (std::string line, keys, sign, colour, how; std::getline(in, line);) {
            if (line.empty() || line[0] == '#') continue;
            std::istringstream cells(line + "\t\t\t");
            for (std::string* cell : {&keys, &sign, &colour, &how}) std::getline(cells, *cell, '\t');
            const Row row{sign, colourIn(colour), how};
            if (keys[0] == '=') {
                names.push_back({keys.substr(1), row});
                continue;
            }
            std::istringstream all(keys);
            for (std::string key; all >> key;) words[key] = row;
        }
    }

    const Row* word(std::string_view key) const {
        for (const std::string_view plural : {"", "s", "es"}) {
            if (!key.ends_with(plural) || key.size() < plural.size() + 3) continue;
            const auto found = words.find(key.substr(0, key.size() - plural.size()));
            if (found != words.end()) return &found->second;
        }
        const auto found = words.find(key);
        return found == words.end() ? nullptr : &found->second;
    }

    const Row* name(const std::string& whole) const {
        const auto fits = [&](const auto& one) { return fnmatch(one.first.c_str(), whole.c_str(), 0) == 0; };
        const auto found = std::ranges::find_if(names, fits);
        return found == names.end() ? nullptr : &found->second;
    }
};

const Table& table() {
    static const Table all;
    return all;
}

struct Match {
    const Row* row = nullptr;
    size_t begin = 0, end = 0;
};

// The last words that the table knows say what a thing is: a juice machine is a machine. But a dish is food,
// even when its name ends with the plate or the machine that it comes from.
Match lastKnown(const Words& words, size_t until, bool isDish = false) {
    const auto row = [isDish](std::string_view key) {
        const Row* found = table().word(key);
        return found && isDish && !isEmoji(found->sign) ? nullptr : found;
    };
    for (size_t end = until; end > 0; --end)
        for (size_t begin = end > 4 ? end - 4 : 0; begin < end && !isNumber(words[end - 1]); ++begin) {
            std::string key;
            for (size_t i = begin; i < end; ++i) key += words[i];
            if (const Row* found = row(key)) return {found, begin, end};
        }
    for (size_t end = until; end > 0; --end)  // "hammeat"
        for (std::string_view key = words[end - 1]; words[end - 1].size() > 6 && key.size() > 4;) {
            key.remove_prefix(1);
            if (const Row* found = row(key)) return {found, end - 1, end};
        }
    return {};
}

// "MeatInPan" shows meat.
Match insideMachine(const Words& words) {
    for (size_t i = 1; i + 1 < words.size(); ++i) {
        if (words[i] != "in" && words[i] != "on") continue;
        const Match together = lastKnown(words, i + 1);
        return together.end == i + 1 ? together : lastKnown(words, i);
    }
    return {};
}

std::string captionOf(const Words& words) {
    static const Words silent{"new", "newpa", "newft", "newp", "pa", "ft", "p",
                              "r",   "m",     "ra",    "t",    "f",  "img"};
    std::string caption;
    for (const std::string& word : words) {
        if (isNumber(word) || has(silent, word)) continue;
        if (!caption.empty()) caption += ' ';
        caption += char(std::toupper(uint8_t(word[0])));
        caption += word.substr(1);
    }
    return caption;
}

void take(Look& look, const Row& row) {
    look.sign = row.sign;
    look.colour = row.colour;
    look.served = row.how == "served";
    if (row.how.starts_with("text:")) look.caption = row.how.substr(5), look.titled = true;
    if (row.how.starts_with("icon:")) look.icon = row.how.substr(5);
}

Look direct(std::string_view name) {
    const size_t end = std::min(name.rfind(".png"), name.size()), colour = std::min(name.rfind('#'), end);
    return {.sign = std::string(name.substr(1, colour - 1)),
            .colour = colourIn(name.substr(colour, end - colour))};
}

// "StewRaw3": one picture of many while it cooks.
bool isStep(const Words& words) {
    const size_t count = words.size();
    return count > 1 && isNumber(words[count - 1]) &&
           (words[count - 2] == "raw" || words[count - 2] == "fry");
}

// Food in a machine: the last number tells whether it is cooked, the one before it which piece it is.
void readNumbers(Look& look, const Words& words, bool inMachine) {
    std::vector<int> numbers;
    size_t end = words.size();
    for (; end > 0 && isNumber(words[end - 1]); --end)
        numbers.insert(numbers.begin(), std::atoi(words[end - 1].c_str()));
    const std::string state = end > 0 ? words[end - 1] : "";
    look.raw = state == "raw" && !(end > 1 && isNumber(words[end - 2]));
    if (numbers.empty()) return;
    if (inMachine) {
        look.raw |= numbers.back() == 0;
        numbers.pop_back();
    } else if (state != "raw" && state != "fry" && state != "fried") {
        return;
    }
    if (!numbers.empty()) look.piece = numbers.back();
}

// Numbered pictures of a machine lie over its first one, and would hide the food in it.
bool liesOver(const std::string& name, const Words& words) {
    const size_t letters = name.find_last_not_of("0123456789", name.rfind('.') - 1);
    const int first = name[letters] == '_' ? 1 : 0;
    return isNumber(words.back()) && std::atoi(words.back().c_str()) > first;
}

std::string iconBefore(const Words& words, size_t until) {
    const Match left = lastKnown(words, until);
    if (!left.row) return {};
    return isEmoji(left.row->sign) ? left.row->sign : iconBefore(words, left.begin);
}

}  // namespace

bool Look::isEmoji() const { return eng::isEmoji(sign); }

Look lookOf(const std::string& name) {
    if (name.starts_with('@')) return direct(name);
    const Words words = wordsOf(name);
    Look look{.caption = captionOf(words), .burnt = has(words, "burn"), .disabled = has(words, "disable")};
    const bool isDish = has(words, "r") || has(words, "final");

    const Row* exact = table().name(name);
    if (exact && !exact->sign.starts_with(':')) {
        take(look, *exact);
        return look;
    }
    const Words spoken = exact ? wordsOf(exact->sign) : words;
    Match match = exact ? Match{} : insideMachine(words);
    const bool inMachine = match.row;
    if (!match.row && isDish) match = lastKnown(spoken, spoken.size(), isDish);
    if (!match.row) match = lastKnown(spoken, spoken.size());
    take(look, match.row ? *match.row : Row{"card", {}, {}});
    if (!match.row) return look;

    const std::string& how = match.row->how;
    if (how == "liquid" && (inMachine || has(words, "frame") || has(words, "anim") || isStep(words))) {
        look.icon = std::exchange(look.sign, "pool");
        if (!look.colour) look.colour = Rgb{217, 138, 69};
    } else if (look.isEmoji()) {
        look.served = how != "drink" && isDish;
        if (exact)
            look.raw = has(spoken, "raw");
        else
            readNumbers(look, words, inMachine);
    } else if (how == "layers" && !exact && match.end < words.size() && !has(words, "upgrade")) {
        if (liesOver(name, words)) look.sign = "empty";
    } else if (how == "icon") {
        look.icon = iconBefore(spoken, match.begin);
    }
    return look;
}

}  // namespace eng
