// The rows of a looks.tsv, which says how stand-ins look and how large they are. The one in assets/ explains
// its cells.
#pragma once
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/geometry.h"

namespace eng {

struct LookRow {
    std::string key;  // a word, or a pattern of whole names
    bool isPattern = false;
    std::string sign, how;
    std::string raw;  // of food as an ingredient: a sign, a colour, or both in one
    std::optional<Rgb> colour;
    std::optional<Size> size;
};

// One row for each key of a line. None when the folder has no looks.tsv; a line that makes no sense is
// logged.
std::vector<LookRow> lookRowsIn(const std::filesystem::path& folder);

std::optional<Rgb> colourIn(std::string_view text);  // #rrggbb

}  // namespace eng
