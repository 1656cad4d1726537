// Lists the texts that the code shows and assets/MultiLanguage.plist lacks in any language, one a line:
//   missing-texts [TOP OF THE PROJECT]
// A text is a string in src/ that reads like one, unless tools/not-texts names it. Exit status 1: some lack.
#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <pugixml.hpp>
#include <set>
#include <string>
#include <vector>

#include "state/truck_table.h"

namespace fs = std::filesystem;

static constexpr int languages = 31;

// The strings of a source file, with neighbours joined as the compiler does.
static std::vector<std::string> stringsIn(const fs::path& file) {
    std::ifstream in(file);
    std::vector<std::string> strings;
    bool joins = false;
    for (char letter; in.get(letter);) {
        if (letter == '"' || letter == '\'') {
            std::string inside;
            for (char next; in.get(next) && next != letter && next != '\n';) {
                inside += next;
                if (next == '\\' && in.get(next)) inside.back() = next == 'n' ? '\n' : next;
            }
            if (letter == '"') (joins ? strings.back() : strings.emplace_back()) += inside;
            joins = letter == '"';
        } else if (letter == '/' && in.peek() == '/') {
            in.ignore(1000, '\n');
        } else if (!std::isspace(uint8_t(letter))) {
            joins = false;
        }
    }
    return strings;
}

// Names of files, keys and parts begin small, have humps, digits or an ending; lines of the log have a %.
static bool readsLikeText(std::string_view text) {
    const auto isUpper = [](char letter) { return letter >= 'A' && letter <= 'Z'; };
    const auto isLower = [](char letter) { return letter >= 'a' && letter <= 'z'; };
    const auto has = [text](std::string_view any) { return text.find_first_of(any) != text.npos; };
    const auto hump = [&](char a, char b) { return isLower(a) && isUpper(b); };
    const size_t dot = text.rfind('.');
    const bool ending = dot != text.npos && dot + 1 < text.size() && text.size() - dot <= 6 &&
                        std::isalpha(uint8_t(text[dot + 1]));
    if (text.size() < 2 || has("_") || ending || !std::ranges::any_of(text, isUpper) ||
        !std::isalnum(uint8_t(text[0])) || isLower(text[0]))
        return false;
    if (has("%")) return text.starts_with("Complete %d");
    return has(" \n") || (!has("0123456789/") && std::ranges::adjacent_find(text, hump) == text.end());
}

static std::set<std::string> shownTexts(const fs::path& top) {
    std::set<std::string> texts;
    for (const fs::path& file : fs::recursive_directory_iterator(top / "src")) {
        const fs::path room = *file.lexically_relative(top / "src").begin();
        if (room == "engine" || file.extension() != ".cpp") continue;
        for (const std::string& text : stringsIn(file))
            if (readsLikeText(text)) texts.insert(text);
    }
    for (int number = 1; const game::Truck* truck = game::truck(number);
         ++number) {  // however they are spelt
        texts.emplace(truck->name);
        for (const auto& dish : truck->dishes) texts.emplace(dish.name);
        for (const auto& machine : truck->machines) texts.emplace(machine.name);
    }
    std::ifstream others(top / "tools/not-texts");
    for (std::string line; std::getline(others, line);) texts.erase(line);
    texts.erase("");
    return texts;
}

int main(int count, char** arguments) {
    const fs::path top = count > 1 ? arguments[1] : ".";
    std::set<std::string> missing = shownTexts(top);

    pugi::xml_document list;
    list.load_file((top / "assets/MultiLanguage.plist").c_str());
    for (const auto key : list.child("plist").child("dict").children("key")) {
        const auto forms = key.next_sibling().children("string");
        const auto written = [](pugi::xml_node form) { return !form.text().empty(); };
        if (std::count_if(forms.begin(), forms.end(), written) == languages) missing.erase(key.text().get());
    }
    for (const std::string& text : missing) std::cout << text << '\n';
    return !missing.empty();
}
