// Draws the day's challenges and goals, and keeps their counters.
#include "state/daily_challenges.h"

#include "state/keys.h"

namespace game {
namespace {

std::string counterKey(int counter) { return key("DailyChallengeCounter_%d", counter); }
std::string claimKey(int slot) { return key("isClaimChallenge%d", slot); }
std::string happinessGoal(int slot) { return key("HappinessGoal_%d", slot); }
std::string happinessDone(int slot) { return key("HappinessGoalFirstTimeComplet_%d", slot); }

std::vector<int> zeroToSevenShuffled() {
    std::vector<int> all{0, 1, 2, 3, 4, 5, 6, 7};
    eng::stage().random().shuffle(all);
    return all;
}

// A day is new when its number in the month is another one.
bool isNewDay(const char* lastDay) {
    // Asking also stores today's number, so the answer is true once and then false for the rest of
    // the day. Each cycle therefore needs a name of its own.
    int today = eng::stage().today().tm_mday;
    if (getInt(lastDay) == today) return false;
    setInt(lastDay, today);
    return true;
}

std::vector<int> activeChallenges() {
    return {getInt("Challenge1", 0, 7), getInt("Challenge2", 0, 7), getInt("Challenge3", 0, 7)};
}
void setActiveChallenges(const std::vector<int>& challenges) {
    // Slots count from 0, the stored names from 1: slot 0 lies in Challenge1. A longer list is
    // fine, as just its first three entries are kept.
    for (int slot = 0; slot < 3; ++slot) setInt(key("Challenge%d", slot + 1), challenges[size_t(slot)]);
}

// Three zeros mark an empty day. No draw can look like this, since a shuffle of 0 to 7 doesn't
// repeat a number.
const std::vector<int> noneDrawn{0, 0, 0};

}  // namespace

std::vector<int> getDailyChallenge() {
    if (isNewDay("HappienssGoal")) CreateNewHappinessGoal();
    if (isNewDay("DailyChallenge")) resetDailyChallenge();
    // Comes after the reset, which leaves three zeros and so leads to a draw here.
    if (activeChallenges() == noneDrawn) setActiveChallenges(zeroToSevenShuffled());
    return activeChallenges();
}

void resetDailyChallenge() {
    for (int slot = 0; slot < 3; ++slot) setDailyChallengeClaim(slot, false);
    // Relies on the enumerators being consecutive; a counter added after LevelsWithAllServed would
    // keep yesterday's value.
    for (int counter = VideosWatched; counter <= LevelsWithAllServed; ++counter)
        setInt(counterKey(counter), 0);
    setActiveChallenges(noneDrawn);
}

void startDailyChallenge(int slot, int challenge) {
    auto active = activeChallenges();
    active[size_t(slot)] = challenge;
    setActiveChallenges(active);
    // Challenge 3 counts in 10003, LevelsWon. What it had gathered earlier in the day is dropped.
    setInt(counterKey(VideosWatched + challenge), 0);
}

void setDailyChallengeValue(int counter, int more) { addInt(counterKey(counter), more); }
int getDailyChallengeValue(int counter) { return getCount(counterKey(counter)); }

void setDailyChallengeMaxValue(int counter, int target) { setInt(keys::challengeTarget(counter), target); }

void setDailyChallengeClaim(int slot, bool claimed) { setBool(claimKey(slot), claimed); }
bool getDailyChallengeClaim(int slot) { return getBool(claimKey(slot)); }

void CreateNewHappinessGoal() {
    // One shuffle serves all slots, so the three goals differ.
    const std::vector<int> goals = zeroToSevenShuffled();
    for (int slot = 0; slot < 3; ++slot) {
        setInt(happinessGoal(slot), goals[size_t(slot)]);
        setBool(happinessDone(slot), false);
    }
}

int getHappinessGoal(int slot) { return getInt(happinessGoal(slot), 0, 7); }
void setHappinessGoalDone(int slot) { setBool(happinessDone(slot), true); }
bool isHappinessGoalDone(int slot) { return getBool(happinessDone(slot)); }

}  // namespace game
