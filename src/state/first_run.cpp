// What is reset at every start, and what only the first one gives.
#include "state/first_run.h"

#include "state/boosters.h"
#include "state/cooldowns.h"
#include "state/daily_challenges.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/truck_progress.h"

namespace game {
namespace {

void chooseLanguage() {
    // The defaults are written once per player; later starts keep what was chosen.
    if (!getBool("isFirstStartForLanguage")) {
        setInt(keys::language, 0);
        setInt(keys::difficulty, 1);
        setBool("isFirstStartForLanguage", true);
    }
    frame.LanguageID = getInt(keys::language, 0, 30);
    frame.DifficultyMode = getInt(keys::difficulty, 0, 1);
}

void forgetLastRun() {
    for (auto* flag :
         {keys::updateOffered, keys::offerPaidDiamonds, keys::offerPaidCoins, "isPreLoadAllSound1",
          "isPreLoadAllSound2", "isPreLoadAllSound3", "isPreLoadAllSound4", "isPreLoadAllSound5"})
        setBool(flag, false);
    for (auto* count : {keys::reopenTruck, keys::playOn, keys::anyLevelWon, keys::lossesInARow})
        setInt(count, 0);
    for (auto* scale : {keys::bannerScale, keys::sceneScale}) setFloat(scale, 1);
    setBool(keys::bannerBelow, true);
    // What the app shell may tune later
    setInt(keys::secondsBetweenAds, 420);
    setInt(keys::guestPatience, 26);
    setInt(keys::guestStartSpeed, 5);
    setInt(keys::guestEndSpeed, 3);
}

void welcomeNewPlayer() {
    // The mark isFirstStart is what InitDefaultConfiguration tests, so these gifts are given once.
    // The balances are set, not added to.
    for (auto* mark : {"isNewUser", "Upgrade176", "ISNEWUSER2", "isFirstStart"}) setBool(mark, true);
    setInt(keys::coins, 200);
    setInt(keys::diamonds, 10);
    setInt(keys::energy, 100);
    setInt(keys::loadingHint, 0);
    setInt(keys::coinsFromVideos, 0);
    setInt(keys::installDay, eng::stage().today().tm_mday);
    Global_Init();
    // Called for its effect: it draws the first challenges and happiness goals, and its answer
    // isn't needed.
    getDailyChallenge();
    for (const BoosterKind& kind : boosterKinds) addBooster(kind.id, 1);
}

// Skeletons are loaded anew in each run. Their names stand under the numbers from 1000 on.
void forgetSkeletons() {
    // If this reads 0, the loop below does nothing. With 1002 it clears the flags of the names
    // kept under 1000, 1001 and 1002.
    const int last = getInt("SkeletonResetData", 0, 5000);
    for (int number = 1000; number <= last; ++number)
        setBool("SkeletonDataFlag_" + getString(key("%d", number)), false);
    setInt("SkeletonIndex", 1);
    setBool("IsAppOpenFirsTime_Skeleton", false);
    // Set back after the loop, which needs the old end.
    setInt("SkeletonResetData", 1000);
}

}  // namespace

void InitDefaultConfiguration() {
    // The flag lives in memory, so it holds for one process; a later call must not reset the
    // settings of the run under way.
    if (frame.DefaultConfigurationOnce) return;
    frame.DefaultConfigurationOnce = true;
    chooseLanguage();
    forgetLastRun();
    // Stamps the present moment, so the wait under this name counts from the start of the game.
    setIntertialShowTime("FullAdShowTime");
    if (!getBool("isFirstStart")) welcomeNewPlayer();
    forgetSkeletons();
}

}  // namespace game
