/*
 * Keeps the free spin and the owed segment in stored values: spinWheel() uses up the one and
 * records the other, and takeWheelPrize() clears the record before it hands out the prize.
 */
#include "state/wheel.h"

#include "state/keys.h"

namespace game {

static constexpr auto owedSegment = "SpinPrizeOwed";  // counted from 1

bool hasSpin() { return getBool(keys::freeSpin); }
void grantSpin() { setBool(keys::freeSpin, true); }

int spinWheel() {
    const int segment = eng::stage().random().between(0, int(wheelSegments.size()) - 1);
    setBool(keys::freeSpin, false);
    setInt(owedSegment, segment + 1);
    return segment;
}

std::optional<Prize> takeWheelPrize() {
    const int owed = getInt(owedSegment);
    // 0 means that nothing is owed, which is why segments are stored from 1. The upper bound
    // guards the index.
    if (owed < 1 || owed > std::ssize(wheelSegments)) return {};
    setInt(owedSegment, 0);
    return wheelSegments[size_t(owed - 1)];
}

}  // namespace game
