// The mini game's fifteen levels, what a play costs, and for how long it is offered. Plain functions over
// the store.
#pragma once
#include <string>

#include "minigame/gifts.h"

namespace game {

inline constexpr int MiniGameTotalLevels = 15;

int MiniGameLevelCharacters(int level);  // customers to serve: 25 to 46
int miniGameSeconds(int level);          // to serve them in
int miniGamePrice(int level);            // diamonds

void ResetMiniGame();
void prepareMiniGame();  // resets it, if that was never done
int getMiniGameRunningLevel();
int getCompleteRewardLevel();  // gifts given so far

// Goes on to the next level, or stays at the last, and pays the gift that is due. Null: none was.
const Gift* bookMiniGameWin();

// The first play is free. Later ones cost diamonds, or a video every two hours.
bool hasFreePlay();
void useFreePlay();
void startVideoCooldown();
int videoCooldownLeft();  // seconds; it counts by the time of day alone

// The hub offers the game for twelve hours from its first visit, or until the last gift is given.
void offerMiniGameOnce();
int miniGameOfferLeft();             // seconds; 0: over for good
std::string offerText(int seconds);  // "11:59:59", "59:59", "59"

// Who comes from a run finds the start popup open again, as long as there is a gift to win.
void reopenMiniGameAtHub();
[[nodiscard]] bool takeMiniGameReopening();

}  // namespace game
