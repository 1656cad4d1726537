// The day's three challenges as the player meets them: what each asks, and how it is claimed or swapped.
// Slots count from 0, and every answer is about today.
#pragma once
#include <array>

#include "state/globals.h"

namespace game {

struct Challenge {
    const char *name, *description, *icon;
    int target;
};

struct DailyTask {
    const Challenge* challenge;
    int count;
    bool claimed;
    bool complete() const { return count >= challenge->target; }
    bool claimable() const { return complete() && !claimed; }
};

inline constexpr int taskCoins = 100, refreshDiamonds = 5, bigGiftBoosters = 2;

std::array<DailyTask, 3> dailyTasks();
bool isAnyDailyChallengeDone();  // and not yet claimed
int claimedDailyTasks();
int secondsUntilNewTasks();

[[nodiscard]] bool claimDailyTask(int slot);  // false: there is nothing to pay
BoosterId drawBigGift();                      // for all three

// Swaps a task for one that is in no slot, and starts that at 0. A claimed one stays.
void RefreshDailyChallange(int slot);
// Diamonds buy one refresh in a player's life. All others cost a video.
bool isRefreshSoldForDiamonds();
void noteRefreshSoldForDiamonds();

}  // namespace game
