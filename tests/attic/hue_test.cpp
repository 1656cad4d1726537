/*
 * Checks hue turning on pure colours and on a grey.
 */
#include "attic/hue_sprite.h"

#include <gtest/gtest.h>

using namespace game;

TEST(Hue, TurnsRedToGreenToBlueAndLeavesGreys) {
    // A third of a circle in radians, 2π/3.
    const float third = 2.0943951f;
    EXPECT_EQ(hueTurned({255, 0, 0}, third), (Rgb{0, 255, 0}));
    EXPECT_EQ(hueTurned({255, 0, 0}, 2 * third), (Rgb{0, 0, 255}));
    EXPECT_EQ(hueTurned({90, 90, 90}, 1), (Rgb{90, 90, 90}));
}
