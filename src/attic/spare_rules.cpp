/*
 * Small rules for prices, boosters, waits and scores, mostly thin covers over values stored under
 * a key. Nothing is remembered here, so an answer follows the store and the current level at the
 * moment of the call. Ads and scores go on to the app shell.
 */
#include "attic/spare_rules.h"

#include <algorithm>

#include "shell/platform_shell.h"
#include "state/boosters.h"
#include "state/cooldowns.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/shell_answers.h"

namespace game {

void IncrementItem(const char* name) { addInt(name, 1); }
void DecrementItem(const char* name) { addInt(name, -1); }
int getSpeedUpPurchaseDiamond() { return level.WhichLevel / 2 + 5; }

int getComboPrice(int combo) {
    // The division drops the rest: at level 45 a combo of 3 costs 3 * 2 = 6. Below level 20 the
    // product is 0, and the price becomes 1.
    int price = combo * (level.WhichLevel / 20);
    return price ? price : 1;
}

bool isBoosterSpaceUnlocked(int) { return true; }
void setBoosterUnlocked(int id, int reached) { setInt(keys::boosterOpensAt(id), reached); }

std::vector<int> getAllUnlockedBooster() {
    std::vector<int> open;
    for (const BoosterKind& kind : boosterKinds)
        if (getBoosterUnlocked(kind.id)) open.push_back(kind.id);
    return open;
}

void SetGiftTime() { timerStamp("Gift").setNow(); }
float getGiftTime() { return 0; }

int getIntertialShowTime(const std::string& name, int total) {
    double age = timerStamp(name).age();
    // An age below zero, as after the clock was set back, or one beyond the longest wait counts as
    // the longest wait, and the stamp starts again from now. Otherwise a total of 60 and an age of
    // 20 leave 40.
    if (int longest = getIntertialRemoteTime(); age < 0 || age > longest) {
        age = longest;
        timerStamp(name).setNow();
    }
    return std::max(0, int(total - age));
}

int getIntertialRemoteTime() { return getCount(keys::secondsBetweenAds); }

int getDailyChallengeMaxValue(int counter) { return getCount(keys::challengeTarget(counter)); }

bool isHappinessGoalAvailable() {
    return !isHappinessGoalDone(0) || !isHappinessGoalDone(1) || !isHappinessGoalDone(2);
}

void SetMultilanguage(int language) { setInt("WhichLanguageSelected", language); }
int GetMultilanguage() { return getInt("WhichLanguageSelected"); }

void showRewardInterstitial(const std::string& placement) {
    // The placement is noted first, since the call to the shell doesn't carry it.
    expectReward(placement);
    shell().showRewardInterstitial();
}

void SaveLevelScores(int truck, const std::string& name, int value) {
    const std::string document = keys::scoreDocument(truck);
    if (online.isSignIn && !online.UserID.empty() && getBool(document))
        shell().updateLevelScroe(online.UserID, document, name, value);
}

}  // namespace game
