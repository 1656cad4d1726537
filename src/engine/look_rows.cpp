/*
 * Reads looks.tsv line by line into rows that differ only in their key when they come from the
 * same line. A line is cut at tabs: the first cell holds the keys, and readCell sorts the others
 * by their form into one row. That row is checked as a whole, then copied for each key, in the
 * order of the file.
 */
#include "engine/look_rows.h"

#include <charconv>
#include <fstream>
#include <sstream>

#include "engine/format.h"

namespace eng {
namespace {

std::vector<std::string> split(std::string_view text, std::string_view between) {
    std::vector<std::string> parts;
    for (size_t at = 0, end = 0; at < text.size(); at = end + between.size()) {
        end = std::min(text.find(between, at), text.size());
        // Empty parts are dropped, so doubled tabs or spaces do no harm and no part is ever empty.
        if (end > at) parts.emplace_back(text.substr(at, end - at));
    }
    return parts;
}

std::optional<Size> sizeIn(const std::string& text) {  // 240x174
    std::istringstream in(text);
    int w = 0, h = 0;
    // The number must end the text: 240x174 is a size, 240x174b is not.
    if (in >> w && in.get() == 'x' && in >> h && in.eof()) return Size{float(w), float(h)};
    return {};
}

// A size, a colour and a raw look are known by their form, wherever they stand.
void readCell(LookRow& row, const std::string& cell) {
    if (const auto size = sizeIn(cell))
        row.size = size;
    else if (const auto colour = colourIn(cell))
        row.colour = colour;
    else if (cell.starts_with("raw:"))
        row.raw = cell.substr(4);
    else
        (row.sign.empty() ? row.sign : row.how) = cell;
}

bool makesSense(const LookRow& row) {
    // A # left over here is a colour that colourIn turned down, such as #12345.
    if (row.sign.starts_with('#') || row.how.starts_with('#')) return false;
    // A pattern needs a sign, a colour or a size; a word needs a sign and may not have a size.
    return row.isPattern ? !row.sign.empty() || row.colour || row.size : !row.sign.empty() && !row.size;
}

}  // namespace

std::optional<Rgb> colourIn(std::string_view text) {
    unsigned value = 0;
    if (text.size() != 7 || text[0] != '#' ||
        std::from_chars(text.data() + 1, text.data() + 7, value, 16).ptr != text.data() + 7)
        return {};
    return Rgb{uint8_t(value >> 16), uint8_t(value >> 8), uint8_t(value)};
}

std::vector<LookRow> lookRowsIn(const std::filesystem::path& folder) {
    std::vector<LookRow> rows;
    if (folder.empty()) return rows;
    std::ifstream in(folder / "looks.tsv");
    for (std::string line; std::getline(in, line);) {
        const auto cells = split(line, "\t");
        if (cells.empty() || line[0] == '#') continue;
        LookRow row{.isPattern = cells[0][0] == '='};
        for (size_t i = 1; i < cells.size(); ++i) readCell(row, cells[i]);
        if (!makesSense(row)) {
            log("%s/looks.tsv: can't read \"%s\"", folder.c_str(), line.c_str());
            continue;
        }
        // Patterns may contain spaces, so they are parted at " =". The space put in front lets the
        // first = go the same way: "=a b =c" gives "a b" and "c".
        for (const auto& key : row.isPattern ? split(" " + cells[0], " =") : split(cells[0], " ")) {
            row.key = key;
            rows.push_back(row);
        }
    }
    return rows;
}

}  // namespace eng
