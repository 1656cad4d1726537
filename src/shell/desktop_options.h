// What the command line says about the game on a desktop.
#pragma once
#include <filesystem>
#include <optional>
#include <span>
#include <string>

namespace game {

struct DesktopOptions {
    std::filesystem::path home, cloud;
    std::string user = "player";
    std::string packs;  // an address. Empty: all trucks come with the game
    bool offline = false, verbose = false, help = false;
    double patience = 30;  // seconds for which a download may stand still
};

extern const char* const usage;

// Of this user of the computer, but for what the words after the program's name say. Nothing: they make no
// sense.
std::optional<DesktopOptions> readOptions(std::span<const char* const> words);

}  // namespace game
