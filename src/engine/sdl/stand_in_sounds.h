// Sounds that no file answers, found by the words in their names. The words are in assets/sounds.tsv.
#pragma once
#include <filesystem>
#include <string_view>

namespace eng {

std::filesystem::path standInSound(std::string_view name);  // a file that the build made; empty: no word fits

}  // namespace eng
