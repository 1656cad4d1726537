/*
 * Builds the options from defaults and lets the command line's words replace them from left to
 * right, so the last of a repeated option wins. The first word that fits no branch ends the
 * reading with nothing.
 */
#include "shell/desktop_options.h"

#include <pwd.h>
#include <unistd.h>

#include <cstdlib>

#include "shell/desktop/transfer.h"

namespace game {

const char* const usage =
    R"(food-trucks [--home FOLDER] [--cloud FOLDER] [--packs ADDRESS] [--offline] [--verbose]
    --home FOLDER     where progress is kept; another folder is another player
    --cloud FOLDER    where it is kept too, once you sign in; else in "cloud" in the home
    --packs ADDRESS   download the trucks from this https:// or file:// address
    --offline         play without a network: no videos, no cloud, no downloads
    --verbose         write the log to the terminal
)";

// A variable may be unset, and a path can't be made from null. Without HOME the folder lies below
// the current one.
static std::filesystem::path userData() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data)
        return std::filesystem::path(data) / "food-trucks";
    const char* home = std::getenv("HOME");
    return std::filesystem::path(home ? home : ".") / ".local/share/food-trucks";
}

std::optional<DesktopOptions> readOptions(std::span<const char* const> words) {
    DesktopOptions options{.home = userData()};
    // The name stays "player" for a user without an entry.
    if (const passwd* user = getpwuid(getuid())) options.user = user->pw_name;
    for (size_t at = 0; at < words.size(); ++at) {
        const std::string_view word = words[at];
        // An empty word is no value, so --home "" ends in the last branch.
        const bool hasValue = at + 1 < words.size() && *words[at + 1];
        if (word == "--offline")
            options.offline = true;
        else if (word == "--verbose")
            options.verbose = true;
        else if (word == "--help")
            options.help = true;
        else if (word == "--home" && hasValue)
            options.home = words[++at];
        else if (word == "--cloud" && hasValue)
            options.cloud = words[++at];
        else if (word == "--packs" && hasValue && isSafeAddress(words[at + 1]))
            options.packs = words[++at];
        else
            return std::nullopt;
    }
    // Left until all words are read, as --home may come last: with --home /a the cloud is
    // /a/cloud.
    if (options.cloud.empty()) options.cloud = options.home / "cloud";
    return options;
}

}  // namespace game
