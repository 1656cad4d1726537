/*
 * Keeps each document as a set of JSON copies in a folder for each user. A write puts a new copy
 * in place before it deletes those it replaces, and a read gathers all that are there, leaving it
 * to largest to merge them. User names pass through encoded on their way to the disk and through
 * decoded on the way back.
 */
#include "shell/desktop/cloud_folder.h"

#include <climits>
#include <fstream>
#include <nlohmann/json.hpp>
#include <optional>
#include <random>

#include "engine/format.h"
#include "shell/desktop/new_file.h"

namespace game {

namespace fs = std::filesystem;

// That is 32768. A bigger file is passed over without being parsed.
static constexpr size_t largestCopy = 32 << 10;  // bytes; the longest document has about 6,000

// Whatever a user is called, his folder is one name in the root: "../x" is "%2E%2E%2Fx".
static std::string encoded(const std::string& user) {
    // The bytes are taken as unsigned because isalnum must not get a negative number. Beyond ASCII
    // each byte is written out: "ü" in UTF-8 becomes "%C3%BC".
    std::string name;
    for (unsigned char c : user)
        name += (c < 128 && std::isalnum(c)) || c == '_' || c == '-' ? std::string(1, char(c))
                                                                     : eng::format("%%%02X", c);
    return name;
}

// Takes any name, even one that encoded would never produce; users sorts those out.
static std::string decoded(const std::string& name) {
    std::string user;
    for (size_t at = 0; at < name.size(); at += name[at] == '%' ? 3 : 1)
        user += name[at] == '%' ? char(std::strtol(name.substr(at + 1, 2).c_str(), nullptr, 16)) : name[at];
    return user;
}

static std::set<std::string> namesIn(const fs::path& folder) {
    std::set<std::string> names;
    if (fs::exists(folder))
        for (const auto& entry : fs::directory_iterator(folder)) names.insert(entry.path().filename());
    return names;
}

// Empty for a file that is gone, too large, not JSON or no JSON object. The parser is told not to
// throw, and its failure shows as a value that is no object.
static std::optional<CloudFolder::Values> valuesIn(const fs::path& file) {
    std::error_code gone;
    if (fs::file_size(file, gone) > largestCopy || gone) return std::nullopt;
    const auto json = nlohmann::json::parse(std::ifstream(file), nullptr, false);
    if (!json.is_object()) return std::nullopt;
    CloudFolder::Values values;
    // What isn't a whole number is skipped, and what doesn't fit is cut to the range of int:
    // 3000000000 is read as 2147483647.
    for (const auto& [key, value] : json.items())
        if (value.is_number_integer()) values[key] = int(std::clamp<double>(value, INT_MIN, INT_MAX));
    return values;
}

std::vector<std::string> CloudFolder::users() const {
    std::vector<std::string> found;
    std::error_code unreadable;
    // Only names that survive the way there and back are users. "%2e" decodes to ".", which is
    // encoded as "%2E", so that folder is ignored.
    for (const std::string& name : namesIn(root_))
        if (encoded(decoded(name)) == name && fs::is_directory(root_ / name, unreadable))
            found.push_back(decoded(name));
    return found;
}

CloudFolder::Copies CloudFolder::read(const std::string& user, const std::string& document,
                                      const Wanted& wanted) const {
    const fs::path folder = root_ / encoded(user);
    const auto list = [&] {
        auto names = namesIn(folder);
        std::erase_if(names, [&](const std::string& name) {
            return !name.starts_with(document + ".") || !name.ends_with(".json") || (wanted && !wanted(name));
        });
        return names;
    };
    // A copy may be replaced while it is looked for. Its successor is in the next list.
    Copies copies;
    // Ends when two lists in a row are equal. If A is replaced by B during the first round, the
    // next list is {B}, so B is read too, and the list after that is {B} again. An A that was read
    // in time stays among the copies.
    for (std::set<std::string> tried, names = list(); names != tried; tried = std::exchange(names, list()))
        for (const std::string& name : names)
            if (auto values = valuesIn(folder / name)) copies[name] = std::move(*values);
    return copies;
}

std::string CloudFolder::write(const std::string& user, const std::string& document, const Values& values,
                               const std::set<std::string>& replaced) const {
    const fs::path folder = root_ / encoded(user);
    // Without locks, two writers must not choose the same name, so 16 random hex digits tell the
    // copies apart.
    std::random_device chance;
    const std::string name = document + eng::format(".%08x%08x.json", chance(), chance());
    fs::create_directories(folder);

    // The leading dot and the ending keep an unfinished copy out of what read looks for.
    NewFile file(folder / ("." + name + ".part"));
    file.append(nlohmann::json(values).dump(1) + "\n");
    file.keepAs(folder / name);

    std::error_code stays;  // and does no harm
    // Only now, with the new copy in place. If writing throws before this, the old copies are all
    // still there.
    for (const std::string& old : replaced) fs::remove(folder / old, stays);
    return name;
}

CloudFolder::Values CloudFolder::largest(const Copies& copies) {
    Values all;
    for (const auto& [name, values] : copies)
        for (const auto& [key, value] : values) {
            // The first value of a key goes in as it is, so negative ones survive. From {a: 5} and
            // {a: 8, b: 2} comes {a: 8, b: 2}.
            int& kept = all.try_emplace(key, value).first->second;
            kept = std::max(kept, value);
        }
    return all;
}

}  // namespace game
