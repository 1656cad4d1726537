// The game's side of the app shell: what its answers leave behind for the screens to poll, and the one way to
// ask for a video that pays.
#pragma once
#include <array>
#include <functional>
#include <set>
#include <string>

namespace game {

// What the shell has told in this process. None of it is stored.
struct ShellGlobals {
    // Account
    bool isSignIn = false;
    bool isSignIn_OutCalled = false;  // signed in or out just now; cleared by the screen that shows it
    std::string UserID;               // without one there is no cloud save
    std::array<bool, 50> getDataForTruckOnce{};  // by truck number - 1: its cloud document was read

    // Truck packs
    bool isDownloadStart = false, isDownloadCancel = false;
    int DW_Percentage = 0;

    // The app
    std::string CurrentVersion;
    bool isCloseBtnHide = false;  // the player must take the new version
    bool BannerAdDisplay = false;

    // Remote tuning
    float Time_Difficulty = 3, StarPercentage = 80;

    // Videos
    std::set<std::string, std::less<>> placements;  // asked for so far
    double videoAskedAt = -1;                       // on the stage's clock; below 0: none is under way
};
inline ShellGlobals shellGlobals;

// Joins the shell's answers to the game, with the globals as in a new process.
void hearShell();

// Asks for a video. When it has been watched, the stored bool of the placement's name is true: the screen
// that asked polls it, clears it and pays. False: offline, or no video is ready.
[[nodiscard]] bool showVideoAd(const std::string& placement);

inline std::function<void()> onVideoWatched;  // counts it for achievements and daily tasks

}  // namespace game
