// What each answer of the app shell does to the game, and what the game refuses to take from it.
#include "state/shell_answers.h"

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <set>
#include <utility>

#include "shell/platform_shell.h"
#include "shell/shell_events.h"
#include "state/account.h"
#include "state/achievements.h"
#include "state/daily_challenges.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/truck_list.h"
#include "state/truck_packs.h"

namespace game {

// Numbers that the makers of the game can change from afar. One outside its range counts as its fallback.
struct Tuning {
    const char *name, *key;
    int lowest, highest, fallback;
    float OnlineGlobals::*live = nullptr;  // read while playing
};
// clang-format off
static constexpr Tuning tunings[] = {
    {"LevelHardness",       "Level_Hardness",         60,   75,  65},
    {"IncreseDiamond",      "diamond_increase",        1,  200,  50},
    {"CustomerPatienceInc", "CustomerPatienceInc",     1,  300,  25},
    {"TimeDifficulty",      "Time_Difficulty",         1,    7,   4, &OnlineGlobals::Time_Difficulty},
    {keys::priceChange,  keys::priceChange,      1,  999,   0},
    {"StarPercentage",      "StarPercentage",         50,   90,  70, &OnlineGlobals::StarPercentage},
    {keys::secondsBetweenAds,       keys::secondsBetweenAds,           2, 3599, 420},
    {"CustPatience",        keys::guestPatience,     16,   99,  34},
    {"CustSpeedStart",      keys::guestStartSpeed,    2,   19,   6},
    {"CustSpeedEnd",        keys::guestEndSpeed,      2,   19,   4},
};
// clang-format on

// Text that isn't a number is 0, and so is a number too large to hold.
static int number(const std::string& text) {
    const long long parsed = std::strtoll(text.c_str(), nullptr, 10);
    return std::in_range<int>(parsed) ? int(parsed) : 0;
}

static void tune(const std::string& name, const std::string& text) {
    const auto tuning = std::ranges::find(tunings, name, &Tuning::name);
    if (tuning == std::end(tunings)) return;
    const int wanted = number(text);
    const bool fits = wanted >= tuning->lowest && wanted <= tuning->highest;
    const int value = fits ? wanted : tuning->fallback;
    setInt(tuning->key, value);
    if (tuning->live) online.*tuning->live = float(value);
}

bool isPrintable(const std::string& text, size_t longest) {
    return text.size() <= longest &&
           std::ranges::none_of(text, [](unsigned char c) { return std::iscntrl(c); });
}

static std::string printable(const std::string& text, size_t longest) {
    return isPrintable(text, longest) ? text : "";
}

// The videos that were asked for.
struct Requests {
    std::set<std::string> placements;
    double latest = -1;  // on the stage's clock, until its video ends
};
static Requests requests;

void expectReward(const std::string& placement) {
    requests.placements.insert(placement);
    setString(keys::videoPlacement, placement);
}

bool showVideoAd(const std::string& placement) {
    // A second request before the video starts would take the first one's reward.
    const double now = eng::stage().seconds();
    if (requests.latest >= 0 && now < requests.latest + 1) return true;
    if (!shell().CheckInternetConnection() || !shell().isVideoAdLoaded()) return false;

    requests.latest = now;
    expectReward(placement);
    shell().showVideoAd();
    return true;
}

// The placement is a key of the store: one that nobody asked for could be anything, a balance included.
static void giveReward() {
    const std::string placement = getString(keys::videoPlacement);
    if (!requests.placements.erase(placement)) return;  // told twice, it pays once
    setBool(placement, true);
    addAchievementWatchAds();
    setDailyChallengeValue(VideosWatched, 1);
}

static void hearVideos() {
    shellEvents.PauseView = [] {
        eng::stage().pause(true);
        eng::stage().audio().pauseAll();
    };
    shellEvents.ResumeView = [] {
        requests.latest = -1;
        eng::stage().pause(false);
        if (!frame.isPauseScreeenOpen) eng::stage().audio().resumeAll();
    };
    shellEvents.getReward = giveReward;
    shellEvents.BannerAdShowFlag = [] { online.BannerAdDisplay = true; };
    shellEvents.BannerAdHideFlag = [] { online.BannerAdDisplay = false; };
}

static void hearAccount() {
    shellEvents.GetSignedInAccountName = [](const std::string& name) { nameAccount(printable(name, 128)); };
    shellEvents.SignInSuccessfully = [] { online.isSignIn = online.isSignIn_OutCalled = true; };
    shellEvents.SignOutSuccessfully = [] {
        online.isSignIn_OutCalled = true;
        leaveAccount();
    };
}

static int truckOfZip(const std::string& zip) {  // 0: none
    for (int truck = 1; truck <= TotalTruckInGame; ++truck)
        if (zip == getZipFileName(truck)) return truck;
    return 0;
}

static void hearDownloads() {
    shellEvents.getDownloadPercentage = [](const std::string& percent) {
        online.DW_Percentage = std::clamp(number(percent), 0, 100);
    };
    shellEvents.downloadFIleSuccess = [](const std::string& zip) {
        if (!truckOfZip(zip)) return;
        setBool(zip, true);
        setBool(keys::packArrived, true);
    };
    shellEvents.filesOfPack = [](const std::string& zip) { return packFiles(truckOfZip(zip)); };
    shellEvents.DownloadFinishCallback = [] { online.isDownloadStart = false; };
    shellEvents.downLoadCancelCallback = [](bool cancelled) {
        online.isDownloadStart = false;
        online.isDownloadCancel = cancelled;
    };
}

static void hearApp() {
    shellEvents.GetCurrentVersion = [](const std::string& version) {
        online.CurrentVersion = printable(version, 32);
    };
    shellEvents.ForcefullyUpdate = [](const std::string& flag) { online.isCloseBtnHide = number(flag) != 0; };
    shellEvents.getMountFilePath = [](const std::filesystem::path& folder) {
        std::error_code unreadable;
        if (!folder.is_absolute() || !is_directory(folder, unreadable)) return;
        eng::stage().files().replaceAll(folder);
        setBool("isObbLoaded", true);
    };
    shellEvents.RemoteTuning = tune;
}

void hearShell() {
    online = {};
    cloud = {};
    requests = {};
    hearVideos();
    hearAccount();
    hearDownloads();
    hearApp();
}

}  // namespace game
