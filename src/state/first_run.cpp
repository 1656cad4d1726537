// What is reset at every start, and what only the first one gives.
#include "state/first_run.h"

#include "state/boosters.h"
#include "state/cooldowns.h"
#include "state/daily_challenges.h"
#include "state/globals.h"
#include "state/settings.h"
#include "state/truck_progress.h"

namespace game {
namespace {

void chooseLanguage() {
    if (!getBool("isFirstStartForLanguage")) {
        setInt("LanguageID", 0);
        setInt("DifficultyMode", 1);
        setBool("isFirstStartForLanguage", true);
    }
    frame.LanguageID = getInt("LanguageID");
    frame.DifficultyMode = getInt("DifficultyMode");
}

void forgetLastRun() {
    for (auto* flag :
         {"isUpdatePopupDisplay", "AutoVideoDiamondOnce", "AutoVideoCoinOnce", "isPreLoadAllSound1",
          "isPreLoadAllSound2", "isPreLoadAllSound3", "isPreLoadAllSound4", "isPreLoadAllSound5"})
        setBool(flag, false);
    for (auto* count : {"isUnlockEffect", "isRetryLevel", "isAnyLevelCompleted", "isLevelFailedForGoal"})
        setInt(count, 0);
    // What the app shell may tune later
    setInt("IntertialTime", 420);
    setInt("RemoteCustPatience", 26);
    setInt("RemoteCustStartSpeed", 5);
    setInt("RemoteCustEndSpeed", 3);
}

void welcomeNewPlayer() {
    for (auto* mark : {"isNewUser", "Upgrade176", "ISNEWUSER2", "isFirstStart"}) setBool(mark, true);
    setInt("GameCoin", 200);
    setInt("GameDiamond", 10);
    setInt("GameTools", 100);
    setInt("HintTextCount", 0);
    setInt("WatchAdUPCoin", 0);
    setInt("InstallDate", eng::stage().today().tm_mday);
    Global_Init();
    getDailyChallenge();
    for (const BoosterKind& kind : boosterKinds) addBooster(kind.id, 1);
}

// Skeletons are loaded anew in each run. Their names stand under the numbers from 1000 on.
void forgetSkeletons() {
    for (int number = 1000; number <= getInt("SkeletonResetData"); ++number)
        setBool("SkeletonDataFlag_" + getString(key("%d", number)), false);
    setInt("SkeletonIndex", 1);
    setBool("IsAppOpenFirsTime_Skeleton", false);
    setInt("SkeletonResetData", 1000);
}

}  // namespace

void InitDefaultConfiguration() {
    if (frame.DefaultConfigurationOnce) return;
    frame.DefaultConfigurationOnce = true;
    chooseLanguage();
    forgetLastRun();
    setIntertialShowTime("FullAdShowTime");
    if (!getBool("isFirstStart")) welcomeNewPlayer();
    forgetSkeletons();
}

}  // namespace game
