/*
 * Derives the look of a picture from nothing but its file name. lookOf() reads names that begin
 * with '@' directly as sign and colour. Others go through a table, built once for each folder,
 * whose patterns are tried on the whole name first; if they settle no sign, the name is split into
 * words and the last ones the table knows decide. The kind of row found then governs how the
 * remaining words and numbers are read: raw or cooked, which piece, served or still in a machine.
 */
#include "engine/sdl/looks.h"

#include <fnmatch.h>

#include <algorithm>
#include <cctype>
#include <map>
#include <utility>
#include <vector>

#include "engine/format.h"
#include "engine/look_rows.h"
#include "engine/stage.h"

namespace eng {
namespace {

using Words = std::vector<std::string>;

// The first character is enough, because wordsOf() never mixes digits and letters in one word.
bool isNumber(const std::string& word) { return std::isdigit(uint8_t(word[0])); }
bool has(const Words& words, std::string_view wanted) {
    return std::ranges::find(words, wanted) != words.end();
}

// Any sign that doesn't begin with a letter counts, so names such as "card", "pool" and "empty"
// are told apart from emoji.
bool isEmoji(const std::string& sign) { return !sign.empty() && !std::isalpha(uint8_t(sign[0])); }

bool isFood(const LookRow& row) { return isEmoji(row.sign) || row.how == "served"; }

// "NEW_PA35R_LemonChickenBurn.png": new pa 35 r lemon chicken burn
Words wordsOf(std::string_view name) {
    enum Kind { None, Digit, Upper, Lower };
    // The ending after the last dot is cut off, and positions past the end count as None, so
    // looking one letter ahead is harmless.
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
        // A capital also starts a word when a small letter follows it: "BBQSauce" becomes bbq
        // sauce, not bbqsauce.
        const bool hump = kind(i) == Upper && (before == Lower || kind(i + 1) == Lower);
        if (before == None || (before == Digit) != (kind(i) == Digit) || hump) words.emplace_back();
        words.back() += char(std::tolower(uint8_t(name[i])));
    }
    // Splits off a "burn" written without a capital: "Chickenburn" becomes chicken burn. The word
    // "burn" alone is left whole.
    if (!words.empty() && words.back().size() > 4 && words.back().ends_with("burn")) {
        words.back().erase(words.back().size() - 4);
        words.emplace_back("burn");
    }
    return words;
}

// The rows of a folder of further looks, and behind them those of the assets.
struct Table {
    std::map<std::string, LookRow, std::less<>> words;
    std::vector<LookRow> names;

    explicit Table(const std::string& folder) {
        const auto shared = lookRowsIn(stage().assets);
        if (shared.empty()) log("looks.tsv is missing: every stand-in is a plain card");
        // The order matters: the later rows replace words with the same key and put their patterns
        // in front, so the folder wins over the assets.
        add(shared);
        add(lookRowsIn(folder));
    }

    void add(const std::vector<LookRow>& rows) {
        // The inserter moves along as it fills, so the new patterns keep their own order ahead of
        // the older ones.
        std::ranges::copy_if(rows, std::inserter(names, names.begin()), &LookRow::isPattern);
        for (const LookRow& row : rows)
            if (!row.isPattern) words[row.key] = row;
    }

    const LookRow* word(std::string_view key) const {
        for (const std::string_view plural : {"", "s", "es"}) {
            // At least three letters must remain once the ending is off. "tomatoes" is tried as it
            // stands, then as "tomatoe", then as "tomato". Shorter keys are looked up unchanged
            // after the loop.
            if (!key.ends_with(plural) || key.size() < plural.size() + 3) continue;
            const auto found = words.find(key.substr(0, key.size() - plural.size()));
            if (found != words.end()) return &found->second;
        }
        const auto found = words.find(key);
        return found == words.end() ? nullptr : &found->second;
    }

    // What the patterns say. Rows without a sign only lend their colour.
    LookRow name(const std::string& whole) const {
        // Colour and sign may come from different rows: the first match with a colour gives the
        // colour, the first with a sign ends the search.
        std::optional<Rgb> colour;
        for (const LookRow& row : names) {
            if (fnmatch(row.key.c_str(), whole.c_str(), 0) != 0) continue;
            if (!colour) colour = row.colour;
            if (!row.sign.empty()) return {.sign = row.sign, .how = row.how, .colour = colour};
        }
        return {.colour = colour};
    }
};

const Table& tableOf(const std::string& folder) {
    static std::map<std::string, Table> tables;
    // The rows are read only when a folder is first asked for. Entries of a map stay where they
    // are, so the reference outlives later additions.
    return tables.try_emplace(folder, folder).first->second;
}

struct Match {
    const LookRow* row = nullptr;
    size_t begin = 0, end = 0;
};

// The last words that the table knows say what a thing is: a juice machine is a machine. But a dish is food,
// even when its name ends with the plate or the machine that it comes from.
Match lastKnown(const Table& table, const Words& words, size_t until, bool isDish = false) {
    const auto row = [&](std::string_view key) {
        const LookRow* found = table.word(key);
        return found && isDish && !isFood(*found) ? nullptr : found;
    };
    // Up to four words are joined, the longest run first: "lemon chicken" is tried as
    // "lemonchicken", then "chicken", and only then "lemon".
    for (size_t end = until; end > 0; --end)
        for (size_t begin = end > 4 ? end - 4 : 0; begin < end && !isNumber(words[end - 1]); ++begin) {
            std::string key;
            for (size_t i = begin; i < end; ++i) key += words[i];
            if (const LookRow* found = row(key)) return {found, begin, end};
        }
    // Only when no whole word is known are letters dropped from the front of words longer than
    // six, down to a tail of four: "hammeat" ends at "meat".
    for (size_t end = until; end > 0; --end)  // "hammeat"
        for (std::string_view key = words[end - 1]; words[end - 1].size() > 6 && key.size() > 4;) {
            key.remove_prefix(1);
            if (const LookRow* found = row(key)) return {found, end - 1, end};
        }
    return {};
}

// "MeatInPan" shows meat.
Match insideMachine(const Table& table, const Words& words) {
    for (size_t i = 1; i + 1 < words.size(); ++i) {
        if (words[i] != "in" && words[i] != "on") continue;
        // A key that includes the "in" or "on" itself goes first; otherwise what stands before it
        // counts. For "MeatInPan" no key ends with "in", so the search stops before it and finds
        // "meat".
        const Match together = lastKnown(table, words, i + 1);
        return together.end == i + 1 ? together : lastKnown(table, words, i);
    }
    return {};
}

std::string captionOf(const Words& words) {
    // Prefixes and numbers say nothing to a reader: "NEW_PA35R_LemonChickenBurn.png" is titled
    // "Lemon Chicken Burn".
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

void take(Look& look, const LookRow& row) {
    look.sign = row.sign;
    look.colour = row.colour;
    look.served = row.how == "served";
    if (row.how.starts_with("text:")) look.caption = row.how.substr(5), look.titled = true;
    if (row.how.starts_with("icon:")) look.icon = row.how.substr(5);
}

Look direct(std::string_view name) {
    // Both parts after the sign may be absent. "@meat#ff0000.png" has end 12 and colour 5, which
    // gives the sign "meat" and the colour text "#ff0000".
    const size_t end = std::min(name.rfind(".png"), name.size()), colour = std::min(name.rfind('#'), end);
    return {.sign = std::string(name.substr(1, colour - 1)),
            .colour = colourIn(name.substr(colour, end - colour))};
}

// "P29_Fish" says no more than what it is. "Fish_Raw" lies in a pan, under the cooked look that will cover
// it.
bool isIngredient(const Words& words, const Match& food) {
    const auto cooks = [&words](const char* word) { return has(words, word); };
    return food.end == words.size() &&
           std::ranges::none_of(std::array{"fry", "fried", "cooked", "ready"}, cooks);
}

void takeRaw(Look& look, const LookRow& row) {
    if (row.raw.empty()) return;
    // The raw column is written like a direct name without its '@'. One that holds only a colour
    // leaves the cooked sign in place.
    const Look raw = direct("@" + row.raw);
    if (!raw.sign.empty()) look.sign = raw.sign;
    look.colour = raw.colour;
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
    // Walks back over the numbers at the end but keeps them in reading order, and stops at the
    // word that tells the state.
    for (; end > 0 && isNumber(words[end - 1]); --end)
        numbers.insert(numbers.begin(), std::atoi(words[end - 1].c_str()));
    const std::string state = end > 0 ? words[end - 1] : "";
    look.raw = state == "raw" && !(end > 1 && isNumber(words[end - 2]));
    if (numbers.empty()) return;
    if (inMachine) {
        // In a machine "MeatInPan_2_0" is raw and "MeatInPan_2_1" is not; both are piece 2 once
        // the last number is gone.
        look.raw |= numbers.back() == 0;
        numbers.pop_back();
    } else if (state != "raw" && state != "fry" && state != "fried") {
        return;
    }
    if (numbers.empty()) return;
    look.piece = numbers.back();
    look.served = false;  // it still lies in the pan
}

// Numbered pictures of a machine lie over its first one, and would hide the food in it.
bool liesOver(const std::string& name, const Words& words) {
    const size_t letters = name.find_last_not_of("0123456789", name.rfind('.') - 1);
    // After an underscore the count starts at 1, otherwise at 0: "Pan_1.png" and "Pan0.png" are
    // first pictures, "Pan_2.png" and "Pan1.png" lie over them.
    const int first = name[letters] == '_' ? 1 : 0;
    return isNumber(words.back()) && std::atoi(words.back().c_str()) > first;
}

std::string iconBefore(const Table& table, const Words& words, size_t until) {
    const Match left = lastKnown(table, words, until);
    if (!left.row) return {};
    if (isEmoji(left.row->sign)) return left.row->sign;
    // A row without an emoji in either column is passed over. The search goes on left of it, so
    // the range shrinks until it ends.
    return isEmoji(left.row->raw) ? left.row->raw : iconBefore(table, words, left.begin);
}

Look lookBy(const Table& table, const std::string& name, const LookRow& named) {
    const Words words = wordsOf(name);
    Look look{.caption = captionOf(words), .burnt = has(words, "burn"), .disabled = has(words, "disable")};
    const bool isDish = has(words, "r") || has(words, "final");

    const bool exact = !named.sign.empty();
    // A pattern's sign is final unless it begins with ':'. Then the rest of it is read as words in
    // place of the file name.
    if (exact && !named.sign.starts_with(':')) {
        take(look, named);
        return look;
    }
    const Words spoken = exact ? wordsOf(named.sign) : words;
    Match match = exact ? Match{} : insideMachine(table, words);
    const bool inMachine = match.row;
    // Food is sought first for a dish; the next line accepts any row if there is none.
    if (!match.row && isDish) match = lastKnown(table, spoken, spoken.size(), isDish);
    if (!match.row) match = lastKnown(table, spoken, spoken.size());
    take(look, match.row ? *match.row : LookRow{.sign = "card"});
    if (!match.row) return look;

    const std::string& how = match.row->how;
    if (how == "liquid" && (inMachine || has(words, "frame") || has(words, "anim") || isStep(words))) {
        // The liquid's own sign moves to the icon before "pool" takes its place.
        look.icon = std::exchange(look.sign, "pool");
        if (!look.colour) look.colour = Rgb{217, 138, 69};
    } else if (isFood(*match.row)) {
        // Replaces what take() set: here the name decides, and a drink is never served on a dish.
        look.served = how != "drink" && isDish;
        if (exact)
            look.raw = has(spoken, "raw");
        else
            readNumbers(look, words, inMachine);
        if (!isDish && !inMachine && isIngredient(spoken, match)) takeRaw(look, *match.row);
    } else if (how == "layers" && !exact && match.end < words.size() && !has(words, "upgrade")) {
        if (liesOver(name, words)) look.sign = "empty";
    } else if (how == "icon") {
        look.icon = iconBefore(table, spoken, match.begin);
    }
    return look;
}

}  // namespace

// The qualifier is needed: inside the class the plain name would find this method, which takes no
// sign.
bool Look::isEmoji() const { return eng::isEmoji(sign); }

Look lookOf(const std::string& name, const std::string& folder) {
    if (name.starts_with('@')) return direct(name);
    const Table& table = tableOf(folder);
    const LookRow named = table.name(name);
    Look look = lookBy(table, name, named);
    // Comes last, so that a colour from a pattern also beats the one from a word or from the raw
    // column.
    if (named.colour) look.colour = named.colour;
    return look;
}

}  // namespace eng
