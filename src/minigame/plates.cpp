/*
 * Shuffles the food numbers 0 to 63 once, then works with indices that join a food to its place.
 * Wishes and swaps draw from the first shown_ indices, so showFourMore has to run before either.
 */
#include "minigame/plates.h"

#include <algorithm>
#include <numeric>
#include <vector>

#include "engine/stage.h"

namespace game {

Plates::Plates() {
    std::iota(foods_.begin(), foods_.end(), 0);
    eng::stage().random().shuffle(foods_);
}

void Plates::showFourMore() { shown_ = std::min(shown_ + 4, count); }

// One of the older half, and one of the newer.
Wish Plates::drawWish() const {
    eng::Random& random = eng::stage().random();
    const int half = shown_ / 2;
    // With 8 shown, half is 4: one index is from 0 to 3, the other from 4 to 7, so the two foods
    // differ.
    return {food(random.between(0, half - 1)), food(random.between(half, shown_ - 1))};
}

std::array<int, 4> Plates::tradePlaces() {
    std::vector<int> drawn(static_cast<size_t>(shown_));
    std::iota(drawn.begin(), drawn.end(), 0);
    eng::stage().random().shuffle(drawn);
    // If drawn begins 5, 2, 7, 0, plates 5 and 7 swap, then 2 and 0. A food keeps its index; its
    // place changes.
    for (size_t i : {0, 1}) std::swap(places_[size_t(drawn[i])], places_[size_t(drawn[i + 2])]);
    return {drawn[0], drawn[1], drawn[2], drawn[3]};
}

}  // namespace game
