// What the start popup makes of a truck's progress. Each level has a key, and after every tenth level stands
// a box that bars the way until the keys of all levels before it are there.
#pragma once
#include <vector>

#include "state/truck_progress.h"

namespace game {

struct LevelProgress {
    int stars = 0;
    int keyIndex = 0;  // the key comes once there are more stars than this
    int keyState = NoKey;

    bool complete() const { return stars >= 3; }
    bool hasKey() const { return stars > keyIndex; }
};

enum class LevelButton { Closed, Open, Complete, KeyBox };

// Plain rules: nothing is read from the store or written to it. Levels count from 1.
struct TruckLevels {
    std::vector<LevelProgress> levels;
    int reached = 1;

    const LevelProgress& at(int level) const { return levels[size_t(level) - 1]; }
    int keys() const;             // collected
    int pendingKeyLevel() const;  // the level before the key box that bars the way; -1: nothing does
    int shownLevelCount() const;  // as many buttons, the key box included
    int lastOpenLevel() const;    // reached, and not behind the key box
    LevelButton button(int level) const;
    bool keyBoxIsFull() const { return keys() >= pendingKeyLevel(); }
    int whichLevel() const;  // the one to go on with: where a key is missing, else where a star is

    // Takes note of new keys, and sends one that the player hasn't seen yet into the box: its level, or 0.
    int letKeyFly();
    void openKeyBox() { levels[size_t(pendingKeyLevel()) - 1].keyState = KeyShown; }
};

TruckLevels levelsOf(int truck);
void storeKeyStates(int truck, const TruckLevels&);

int truckAfter(int truck);  // in the order of play; 0: none

}  // namespace game
