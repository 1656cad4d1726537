/*
 * Watches from frame to frame whether the settings still reach the disk, and speaks through the
 * shell when that changes. The file system is only examined once a warning is due, to find the
 * likeliest cause.
 */
#include "app/save_watch.h"

#include <unistd.h>

#include <utility>

#include "engine/stage.h"
#include "shell/platform_shell.h"

namespace game {

namespace fs = std::filesystem;

static constexpr double secondsBetweenWarnings = 60;

// To the folder, or to a file of the settings in it.
static bool isDenied(const fs::path& home, int use) {
    // A file that doesn't exist yet denies nothing, so only existing ones are tested.
    for (const char* name : {"settings.db", "settings.db-wal"})
        if (access((home / name).c_str(), F_OK) == 0 && access((home / name).c_str(), use) != 0) return true;
    // A folder also needs the right to enter it, or its files can't be reached.
    return access(home.c_str(), use | X_OK) != 0;
}

static bool isFull(const fs::path& home) {
    // If the space can't be found out, `available` is the largest number there is, and the disk
    // doesn't count as full.
    std::error_code unknown;
    return fs::space(home, unknown).available < 256 * 1024;
}

SaveWatch::SaveWatch(fs::path home) : home_(std::move(home)), opened_(eng::stage().settings().lasting()) {}

void SaveWatch::tick(double seconds) {
    quietFor_ -= seconds;
    if (eng::stage().settings().lasting()) {
        if (std::exchange(warned_, false)) shell().say("Your progress is saved again.");
    } else if (!std::exchange(warned_, true) || quietFor_ <= 0) {
        shell().say(warning());
        quietFor_ = secondsBetweenWarnings;
    }
}

const char* SaveWatch::warning() const {
    std::error_code unknown;
    // From the most particular cause to the vaguest: a missing folder would fail the tests below
    // as well.
    if (!fs::is_directory(home_, unknown)) return "Your progress can't be saved: its folder can't be made.";
    if (isDenied(home_, R_OK)) return "Your progress can't be loaded or saved: its folder can't be read.";
    if (isDenied(home_, W_OK)) return "Your progress can't be loaded or saved: its folder is read-only.";
    if (isFull(home_))
        return opened_ ? "The disk is full. Make room before you leave, or your latest progress is lost."
                       : "The disk is full. Make room and start the game again, or nothing is saved.";
    return opened_ ? "Your progress can't be saved right now. Is the disk full?"
                   : "Your progress can't be saved. Is the game open twice?";
}

}  // namespace game
