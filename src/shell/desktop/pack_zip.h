// Unpacking a truck's zip, which came from outside and may hold anything.
#pragma once
#include <filesystem>
#include <string>
#include <vector>

namespace game {

inline constexpr size_t largestPackFile = 64 << 20, largestPack = 128 << 20;  // bytes

// Puts the files into the folder if the zip holds exactly these, plain, whole and not too large. Else it
// throws, and leaves nothing behind.
void unpack(const std::filesystem::path& zip, std::vector<std::string> files,
            const std::filesystem::path& folder);

}  // namespace game
