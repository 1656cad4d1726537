// Which foods a run serves, and on which plate each one stands. No pictures.
#pragma once
#include <array>

#include "engine/geometry.h"

namespace game {

using Wish = std::array<int, 2>;  // two different foods

// Sixteen of the 64 foods, drawn by chance. They come onto the table four at a time, from the middle
// outwards, and are counted here in that order.
class Plates {
public:
    static constexpr int count = 16;
    Plates();

    int shown() const { return shown_; }
    int food(int index) const { return foods_[size_t(index)]; }
    eng::Vec2 place(int index) const { return places_[size_t(index)]; }

    void showFourMore();

    // Of those that are shown, so not before the first four are.
    Wish drawWish() const;
    std::array<int, 4> tradePlaces();  // two pairs; answers with their indices

private:
    std::array<int, 64> foods_;
    std::array<eng::Vec2, count> places_{{{498, 217},
                                          {637, 217},
                                          {498, 67},
                                          {637, 67},  //
                                          {359, 217},
                                          {776, 217},
                                          {359, 67},
                                          {776, 67},  //
                                          {220, 217},
                                          {916, 217},
                                          {220, 67},
                                          {916, 67},  //
                                          {82, 217},
                                          {1056, 217},
                                          {82, 67},
                                          {1056, 67}}};
    int shown_ = 0;
};

}  // namespace game
