// Finding files by name, and chance.
#include "engine/services.h"

#include "engine/format.h"

namespace eng {

namespace fs = std::filesystem;

void Files::append(fs::path folder) { folders_.push_back(std::move(folder)); }

void Files::replaceAll(fs::path folder) { folders_ = {std::move(folder)}; }

bool Files::staysInside(std::string_view name) {
    const fs::path path(name);
    return !name.empty() && name.find('\0') == name.npos && path.is_relative() &&
           std::ranges::find(path, "..") == path.end();
}

fs::path Files::find(std::string_view name) const {
    if (name.empty()) return {};
    if (!staysInside(name)) {
        log("refused a file outside the game's folders: %.*s", int(name.size()), name.data());
        return {};
    }
    std::error_code missing;
    const auto in = [&](const fs::path& folder) { return fs::is_regular_file(folder / name, missing); };
    const auto folder = std::ranges::find_if(folders_, in);
    if (folder != folders_.end()) return *folder / name;
    return !writable.empty() && in(writable) ? writable / name : fs::path{};
}

// The twister's numbers are the same everywhere, the standard distributions are not: so we spread them
// ourselves, and a seed gives the same run on every machine.
int Random::between(int low, int high) {
    if (high <= low) return low;
    const uint64_t count = uint64_t(int64_t(high) - low) + 1;
    return int(low + int64_t((*this)() * count >> 32));
}

float Random::between(float low, float high) {
    return low + (high - low) * (float((*this)() >> 8) * 0x1p-24f);
}

}  // namespace eng
