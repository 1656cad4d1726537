#include "engine/sdl/stand_ins.h"

#include <gtest/gtest.h>

#include <set>

#include "engine/sdl/looks.h"
#include "engine/stage.h"

namespace eng {

TEST(StandIns, EveryShapeShowsSomething) {
    const Stage stage;
    const std::set<std::string> bare{"empty", "inset", "leading", "lettering"};  // at most an icon or a text
    for (const auto& file : std::filesystem::directory_iterator(stage.assets / "shapes")) {
        const std::string shape = file.path().stem();
        const Pixels picture = standIn("@" + shape + "#ff8a2a.png", {240, 240}, .5f);
        bool shows = false;
        for (int i = 0; picture && i < picture->w * picture->h; ++i)
            shows |= static_cast<const uint32_t*>(picture->pixels)[i] >> 24 > 99;
        EXPECT_EQ(shows, !bare.contains(shape)) << shape;
    }
}

TEST(StandIns, FoodChangesItsShapeBetweenShelfAndPlateButNotInThePan) {
    const Stage stage;
    for (const std::string food : {"Fish", "Noodles", "Shrimp", "Mango", "Meat"}) {
        const Look dish = lookOf("PA9R_" + food + ".png"), inPan = lookOf("P9_" + food + "_Raw.png");
        EXPECT_NE(lookOf("P9_" + food + ".png").sign, dish.sign) << food;
        EXPECT_TRUE(dish.served) << food;
        EXPECT_EQ(inPan.sign, lookOf("P9_" + food + "_Fry.png").sign) << food;
        EXPECT_TRUE(inPan.raw && !inPan.served) << food;
        EXPECT_FALSE(lookOf("PA9R_" + food + "_Fry_2.png").served) << "a piece of " << food;
    }
}

}  // namespace eng
