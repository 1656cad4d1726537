/*
 * Works out which levels of a truck are open, where the key box stands and which level to play
 * next. levelsOf() takes a snapshot and the questions are answered from it; letKeyFly() changes
 * key states only there, so storeKeyStates() has to follow. Most answers rest on
 * pendingKeyLevel(), where -1 means that no box is in the way.
 */
#include "screens/start_popup/truck_levels.h"

#include <algorithm>
#include <span>

#include "state/globals.h"
#include "state/level_table.h"
#include "state/settings.h"

namespace game {

static constexpr int levelsToKeyBox = 10;

int TruckLevels::keys() const {
    // Only reached levels count, so reached must not exceed the number of levels.
    return int(std::ranges::count_if(levels.begin(), levels.begin() + reached, &LevelProgress::hasKey));
}

// Boxes of older saves are open although keys are missing. Then the next one on the way wants them all.
int TruckLevels::pendingKeyLevel() const {
    const int count = int(levels.size());
    for (int level = levelsToKeyBox; level <= count; level += levelsToKeyBox)
        if (at(level).keyState != KeyShown) return level;
    if (keys() >= reached) return -1;
    // Rounds up to the next multiple of ten: 23 gives 30, and 20 stays 20.
    return (reached + levelsToKeyBox - 1) / levelsToKeyBox * levelsToKeyBox;
}

int TruckLevels::shownLevelCount() const {
    const int pending = pendingKeyLevel();
    // One more than the levels, for the box: 11 buttons if level 10 is pending.
    return pending == -1 ? int(levels.size()) : pending + 1;
}

LevelButton TruckLevels::button(int level) const {
    // Asked first, because a level with this number may have been reached although the box hides
    // it.
    if (level == pendingKeyLevel() + 1) return LevelButton::KeyBox;
    if (level > reached) return LevelButton::Closed;
    return at(level).complete() ? LevelButton::Complete : LevelButton::Open;
}

int TruckLevels::lastOpenLevel() const {
    const int pending = pendingKeyLevel();
    // Levels behind the box are not open, even if reached.
    return pending == -1 ? reached : std::min(reached, pending);
}

int TruckLevels::whichLevel() const {
    const int last = lastOpenLevel();
    // Keys go before stars: if the last open level has its key, the first one without a key is
    // next, and only then one that is incomplete. With everything done it is level 1.
    if (!at(last).hasKey()) return last;
    for (int level = 1; level <= last; ++level)
        if (!at(level).hasKey()) return level;
    if (!at(last).complete()) return last;
    for (int level = 1; level <= last; ++level)
        if (!at(level).complete()) return level;
    return 1;
}

int TruckLevels::letKeyFly() {
    const std::span open(levels.data(), size_t(lastOpenLevel()));  // no other has a button to fly from
    for (LevelProgress& level : open)
        if (level.hasKey() && level.keyState == NoKey) level.keyState = KeyEarned;
    // Only the first earned key flies; the others stay KeyEarned for later calls.
    const auto next = std::ranges::find(open, KeyEarned, &LevelProgress::keyState);
    if (next == open.end()) return 0;
    const int level = int(next - open.begin()) + 1;
    // At the box's own level KeyShown would mean that the box is open, so its key gets BoxWaits.
    next->keyState = level == pendingKeyLevel() ? BoxWaits : KeyShown;
    return level;
}

TruckLevels levelsOf(int truck) {
    TruckLevels all{.reached = getReachLevel(truck)};
    for (int level = 1; level <= getTruckLevel(truck); ++level)
        all.levels.push_back(
            {getNumberOfStar(truck, level), getLevelKeyIndex(truck, level), getIsKeyAnimDone(truck, level)});
    return all;
}

// The higher state wins, so a stored one is never set back.
void storeKeyStates(int truck, const TruckLevels& all) {
    for (int level = 1; const LevelProgress& one : all.levels) {
        // The cloud may have told of more since they were read.
        setKeyAnimDone(truck, level, std::max(one.keyState, getIsKeyAnimDone(truck, level)));
        ++level;
    }
}

int truckAfter(int truck) {
    const auto next = size_t(getTruckIndex(truck)) + 1;
    // 0 stands for no further truck, and openKeyBox() tests for it.
    return next < TotalTruckInGame ? TruckSequence[next] : 0;
}

}  // namespace game
