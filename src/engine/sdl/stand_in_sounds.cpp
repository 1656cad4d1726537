/*
 * Picks a substitute sound by comparing words. Names and the phrases of a table are brought into
 * the same form, so a plain substring search finds whole words and not parts of them. The table is
 * read once, at the first lookup.
 */
#include "engine/sdl/stand_in_sounds.h"

#include <cctype>
#include <fstream>
#include <sstream>
#include <string>
#include <vector>

#include "engine/format.h"
#include "engine/stage.h"

namespace eng {
namespace {

// "LevelFailed_1" is " level failed ": a blank on either side of each word.
std::string wordsOf(std::string_view text) {
    std::string words = " ";
    for (unsigned char before = ' '; const unsigned char letter : text) {
        // A capital starts a word only after a small letter, so a run of capitals stays together:
        // "GAMEOver" is " gameover ".
        const bool boundary = !std::isalpha(letter) || (std::isupper(letter) && std::islower(before));
        if (boundary && words.back() != ' ') words += ' ';
        if (std::isalpha(letter)) words += char(std::tolower(letter));
        before = letter;
    }
    return words.back() == ' ' ? words : words + ' ';
}

struct Rule {
    std::string words, sound;
};

std::vector<Rule> readRules() {
    std::ifstream table(stage().assets / "sounds.tsv");
    if (!table) log("sounds.tsv is missing: only sounds with files of their own are heard");
    std::vector<Rule> rules;
    for (std::string line; std::getline(table, line);) {
        if (line.starts_with('#')) continue;
        std::string sound, list;
        std::istringstream cells(line);
        // A line without a tab leaves the list empty and adds no rule. Cells after the second are
        // ignored.
        std::getline(std::getline(cells, sound, '\t'), list, '\t');
        std::istringstream phrases(list);
        for (std::string phrase; std::getline(phrases, phrase, ',');)
            rules.push_back({wordsOf(phrase), sound});
    }
    return rules;
}

}  // namespace

// The first rule that fits wins, so the order of the table's lines decides.
std::filesystem::path standInSound(std::string_view name) {
    static const std::vector<Rule> rules = readRules();
    const std::string words = wordsOf(name);
    for (const Rule& rule : rules)
        if (words.find(rule.words) != words.npos)
            return std::filesystem::path(SOUNDS) / (rule.sound + ".wav");
    return {};
}

}  // namespace eng
