/*
 * Keeps the lasting state of the mini game in the settings store: level, gifts given, free play,
 * the wait for a video and the offer at the hub. Both waits use the same Countdown arithmetic with
 * their own keys, clock and length. A win moves the level on and pays at most one gift, and once
 * all gifts are given the offer and the reopening end too.
 */
#include "minigame/progress.h"

#include <algorithm>
#include <cmath>

#include "state/settings.h"

namespace game {

namespace {

constexpr auto resetKey = "MiniGame_Reset", levelKey = "MiniGame_RunningLevels";
constexpr auto giftsKey = "MiniGame_CompleteRewardLevels", freePlayKey = "MiniGamePlayedOnceFree";
constexpr auto offeredKey = "IsMiniGameEnableFirstTime", reopenKey = "AutoOpenMiniGame";

constexpr int minute = 60, hour = 60 * minute, day = 24 * hour;

int secondsOfDay() {
    const std::tm now = eng::stage().today();
    return now.tm_hour * hour + now.tm_min * minute + now.tm_sec;
}

int secondsOfMonth() { return eng::stage().today().tm_mday * day + secondsOfDay(); }

// Runs on a clock that starts again every day or month. A time before its start counts like one after it.
struct Countdown {
    const char *startKey, *lengthKey;
    int (*now)();
    int length;  // seconds

    void start() const {
        setInt(startKey, now());
        setInt(lengthKey, length);
    }
    void end() const { setInt(lengthKey, 0); }
    int left() const {
        // Started at 10:00 with 7200 seconds and read at 10:30, it has 7200 - 1800 = 5400 left.
        const int seconds = getInt(lengthKey, 0, length) - std::abs(now() - getCount(startKey));
        if (seconds > 0) return seconds;
        // The stored length becomes 0 once a call finds the time used up, so the countdown stays
        // over when the clock comes round to its start again.
        end();
        return 0;
    }
};
constexpr Countdown videoCooldown{"MiniGame_Video_StartTimeSeconds", "MiniGame_Video_TotalSeconds",
                                  secondsOfDay, 2 * hour};
constexpr Countdown offer{"MiniGame_Button_StartTimeSeconds", "MiniGame_Button_TotalSeconds", secondsOfMonth,
                          12 * hour};

bool allGiftsGiven() { return getCompleteRewardLevel() == int(miniGameGifts.size()); }

}  // namespace

// ---- Levels ----

int MiniGameLevelCharacters(int level) { return int(std::lround(25 + 1.5 * (level - 1))); }
// Three seconds for each customer: level 1 has 25 customers and 75 seconds, level 15 has 46 and
// 138.
int miniGameSeconds(int level) { return 3 * MiniGameLevelCharacters(level); }
int miniGamePrice(int level) { return 30 + 5 * level; }

void ResetMiniGame() {
    // This flag tells prepareMiniGame that the values below have been set. Both countdowns are
    // left as they are.
    setBool(resetKey, true);
    setInt(levelKey, 1);
    setInt(giftsKey, 0);
    setBool(freePlayKey, false);
}

void prepareMiniGame() {
    if (!getBool(resetKey)) ResetMiniGame();
}

int getMiniGameRunningLevel() { return getInt(levelKey, 1, MiniGameTotalLevels); }
int getCompleteRewardLevel() { return getInt(giftsKey, 0, int(miniGameGifts.size())); }

const Gift* bookMiniGameWin() {
    // Read before the level moves on, because a gift belongs to the level just won.
    const int won = getMiniGameRunningLevel(), given = getCompleteRewardLevel();
    setInt(levelKey, std::min(won + 1, MiniGameTotalLevels));
    if (allGiftsGiven()) return nullptr;
    const Gift& next = miniGameGifts[size_t(given)];
    // Gifts are paid in the order of their table, and the next one only when its level is exactly
    // the one just won.
    if (next.level != won) return nullptr;
    setInt(giftsKey, given + 1);
    give(next);
    return &next;
}

// ---- Ways to play ----

bool hasFreePlay() { return !getBool(freePlayKey); }
void useFreePlay() { setBool(freePlayKey, true); }

void startVideoCooldown() { videoCooldown.start(); }
int videoCooldownLeft() { return videoCooldown.left(); }

// ---- At the hub ----

void offerMiniGameOnce() {
    // Later visits stop here, so they neither start the twelve hours again nor reset the levels.
    if (getBool(offeredKey)) return;
    setBool(offeredKey, true);
    offer.start();
    ResetMiniGame();
}

int miniGameOfferLeft() {
    if (allGiftsGiven()) offer.end();
    return offer.left();
}

std::string offerText(int seconds) {
    // 45296 seconds give "12:34:56", and 90000 give "01d:01h", where minutes are dropped.
    const int hours = seconds % day / hour, minutes = seconds % hour / minute;
    if (seconds >= day) return eng::format("%.2dd:%.2dh", seconds / day, hours);
    if (seconds >= hour) return eng::format("%.2d:%.2d:%.2d", hours, minutes, seconds % minute);
    if (seconds >= minute) return eng::format("%.2d:%.2d", minutes, seconds % minute);
    return eng::format("%.2d", seconds);
}

void reopenMiniGameAtHub() { setBool(reopenKey, true); }

bool takeMiniGameReopening() {
    const bool asked = getBool(reopenKey);
    // Cleared whatever the answer is, so one request opens the popup once at most.
    setBool(reopenKey, false);
    return asked && !allGiftsGiven();
}

}  // namespace game
