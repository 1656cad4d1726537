// The boosters that the player owns, and those chosen for the next level.
#pragma once
#include <array>
#include <string>

#include "state/globals.h"

namespace game {

// What there is to know of a booster. What it does stands where it acts, in the kitchen.
struct BoosterKind {
    BoosterId id;
    const char* name;
    const char *picture, *badge;  // on shelves; small, in the bar of a kitchen
    const char* description;
    // In diamonds: one in the middle of a level, three in the store, and one when it is suggested
    int price, packPrice, suggestedPrice;
};
extern const std::array<BoosterKind, 10> boosterKinds;
const BoosterKind& boosterKind(int id);  // of one that there is

// These wait on the shelf of a kitchen, and one is paid for each tap that helps.
inline constexpr std::array shelfBoosters{AutoServe, PatienceRefuel, PatienceBomb};

int getBooster(int id);
void addBooster(int id, int count);
void decBooster(int id, int count);  // nothing happens without at least one

void setBoosterSelectedFromStartUp(int id, bool selected);
bool getBoosterSelectedFromStartUp(int id);
void resetAllBoosterSelectedFromStartUp();
void payForLevel(int id);  // one of them, which then works in the whole level
void stockShelf();         // with the kinds that the player owns

std::string getBoosterImage(int id);  // also of the rewards 2626 (coins) and 2627 (diamonds)

// A booster may wait for a level of the running truck. None does.
bool getBoosterUnlocked(int id);

}  // namespace game
