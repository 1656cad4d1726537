/*
 * Connects the app shell's callbacks to the game: hearShell fills in the handlers, and each later
 * answer changes shellGlobals, the settings store or the stage. Screens read the results there
 * instead of being called. Text from the shell is parsed, clamped or compared with known names
 * before it is kept. showVideoAd goes the other way: it notes the placement, then starts the
 * video, and getReward later finds that note. hearShell has to run before the shell answers, and
 * it wipes the state of earlier requests.
 */
#include "state/shell_events.h"

#include <algorithm>
#include <cstdlib>
#include <filesystem>

#include "engine/format.h"
#include "shell/platform_shell.h"
#include "shell/shell_events.h"
#include "state/globals.h"

namespace game {

// Numbers that the makers of the game can change from afar. One outside its range counts as its fallback.
struct Tuning {
    // The name is what the shell sends, the key is where the value is stored; several rows differ
    // in the two.
    const char *name, *key;
    int lowest, highest, fallback;
    // Null for values that are only stored. Where it is set, tune also updates the global at once.
    float ShellGlobals::*live = nullptr;  // read while playing
};
// clang-format off
static constexpr Tuning tunings[] = {
    {"LevelHardness",       "Level_Hardness",         60,   75,  65},
    {"IncreseDiamond",      "diamond_increase",        1,  200,  50},
    {"CustomerPatienceInc", "CustomerPatienceInc",     1,  300,  25},
    {"TimeDifficulty",      "Time_Difficulty",         1,    7,   4, &ShellGlobals::Time_Difficulty},
    {"UpgradePriceChange",  "UpgradePriceChange",      1,  999,   0},
    {"StarPercentage",      "StarPercentage",         50,   90,  70, &ShellGlobals::StarPercentage},
    {"IntertialTime",       "IntertialTime",           2, 3599, 420},
    {"CustPatience",        "RemoteCustPatience",     16,   99,  34},
    {"CustSpeedStart",      "RemoteCustStartSpeed",    2,   19,   6},
    {"CustSpeedEnd",        "RemoteCustEndSpeed",      2,   19,   4},
};
// clang-format on

// Text that isn't a number is 0. One too long for any number stays out of every range.
static long number(const std::string& text) { return std::strtol(text.c_str(), nullptr, 10); }

static void storeTrue(const std::string& key) {
    eng::stage().settings().setBool(key, true);
    eng::stage().settings().flush();
}

// Names that are not in the table are ignored, so the shell can't write to other keys this way.
static void tune(const std::string& name, const std::string& text) {
    const auto tuning = std::ranges::find(tunings, name, &Tuning::name);
    if (tuning == std::end(tunings)) return;
    const long wanted = number(text);
    // Compared as a long and narrowed only once it fits, so a huge number can't wrap into the
    // range. The fallback needn't lie in the range itself: an UpgradePriceChange of 1000 is stored
    // as 0.
    const bool fits = wanted >= tuning->lowest && wanted <= tuning->highest;
    const int value = fits ? int(wanted) : tuning->fallback;
    eng::stage().settings().setInt(tuning->key, value);
    eng::stage().settings().flush();
    if (tuning->live) shellGlobals.*tuning->live = float(value);
}

// Text that is shown in a label or becomes part of a key. One that can't be is empty.
static std::string printable(const std::string& text, size_t longest) {
    // The unsigned char matters: iscntrl is undefined for negative values other than EOF, which
    // bytes above 127 could become.
    const bool sound =
        text.size() <= longest && std::ranges::none_of(text, [](unsigned char c) { return std::iscntrl(c); });
    return sound ? text : "";
}

static void hearVideos() {
    shellEvents.PauseView = [] {
        eng::stage().pause(true);
        eng::stage().audio().pauseAll();
    };
    shellEvents.ResumeView = [] {
        // Ends the wait in showVideoAd, so the next request is let through at once.
        shellGlobals.videoAskedAt = -1;
        eng::stage().pause(false);
        // With the pause screen open the stage runs again, but the sound stays paused.
        if (!frame.isPauseScreeenOpen) eng::stage().audio().resumeAll();
    };
    // The placement is a key of the store: one that nobody asked for could be anything, a balance included.
    shellEvents.getReward = [] {
        const std::string placement = eng::stage().settings().getString("TempItem");
        // The stored name outlives a run, while the set holds only what was asked for since
        // hearShell. Both must agree before the key is set.
        if (!shellGlobals.placements.contains(placement)) return;
        storeTrue(placement);
        if (onVideoWatched) onVideoWatched();
    };
    shellEvents.BannerAdShowFlag = [] { shellGlobals.BannerAdDisplay = true; };
    shellEvents.BannerAdHideFlag = [] { shellGlobals.BannerAdDisplay = false; };
}

static void hearAccount() {
    shellEvents.GetSignedInAccountName = [](const std::string& name) {
        shellGlobals.UserID = printable(name, 128);
    };
    shellEvents.SignInSuccessfully = [] { shellGlobals.isSignIn = shellGlobals.isSignIn_OutCalled = true; };
    // isSignIn_OutCalled is raised for both outcomes, so isSignIn tells which one it was. The
    // account's name and its getDataForTruckOnce marks are dropped with it.
    shellEvents.SignOutSuccessfully = [] {
        shellGlobals.isSignIn_OutCalled = true;
        shellGlobals.isSignIn = false;
        shellGlobals.UserID.clear();
        shellGlobals.getDataForTruckOnce = {};
    };
}

// The zip's name becomes a key of the store, so it must match a name built here exactly, such as
// "NEW2_TruckResources1.zip".
static bool isPack(const std::string& zip) {
    for (int truck = 1; truck <= TotalTruckInGame; ++truck)
        for (const char* family : {"", "NEW", "NEW2_"})
            if (zip == eng::format("%sTruckResources%d.zip", family, truck)) return true;
    return false;
}

static void hearDownloads() {
    shellEvents.getDownloadPercentage = [](const std::string& percent) {
        // Clamped while still a long, so the cast to int can't lose anything; text without a
        // number shows as 0.
        shellGlobals.DW_Percentage = int(std::clamp(number(percent), 0l, 100l));
    };
    shellEvents.downloadFIleSuccess = [](const std::string& zip) {
        if (!isPack(zip)) return;
        storeTrue(zip);
        storeTrue("isFileDownloadSuccess");
    };
    // Says only that the download is over. Whether a pack arrived is told by downloadFIleSuccess.
    shellEvents.DownloadFinishCallback = [] { shellGlobals.isDownloadStart = false; };
    shellEvents.downLoadCancelCallback = [](bool cancelled) {
        shellGlobals.isDownloadStart = false;
        shellGlobals.isDownloadCancel = cancelled;
    };
}

static void hearApp() {
    shellEvents.GetCurrentVersion = [](const std::string& version) {
        shellGlobals.CurrentVersion = printable(version, 32);
    };
    shellEvents.ForcefullyUpdate = [](const std::string& flag) {
        shellGlobals.isCloseBtnHide = number(flag) != 0;
    };
    shellEvents.getMountFilePath = [](const std::filesystem::path& folder) {
        std::error_code unreadable;
        // The error code keeps is_directory from throwing: a folder that can't be read counts as
        // none, and the files stay as they were.
        if (!folder.is_absolute() || !is_directory(folder, unreadable)) return;
        eng::stage().files().replaceAll(folder);
        storeTrue("isObbLoaded");
    };
    shellEvents.RemoteTuning = tune;
    shellEvents.isSoundFIleExist = [](const std::string& file) { return eng::stage().files().exists(file); };
}

void hearShell() {
    // Reset first, so that no handler works on what an earlier start left behind.
    shellGlobals = {};
    hearVideos();
    hearAccount();
    hearDownloads();
    hearApp();
}

bool showVideoAd(const std::string& placement) {
    // A second request before the video starts would take the first one's reward.
    const double since = eng::stage().seconds() - shellGlobals.videoAskedAt;
    // A negative videoAskedAt means that nothing is pending. Within a second of a request the
    // answer is true, but the new placement is not noted.
    if (shellGlobals.videoAskedAt >= 0 && since < 1) return true;
    if (!shell().CheckInternetConnection() || !shell().isVideoAdLoaded()) return false;

    shellGlobals.videoAskedAt = eng::stage().seconds();
    // The placement must be in the set and in the store before the video is shown, since getReward
    // looks in both.
    shellGlobals.placements.insert(placement);
    eng::stage().settings().setString("TempItem", placement);
    eng::stage().settings().flush();
    shell().showVideoAd();
    return true;
}

}  // namespace game
