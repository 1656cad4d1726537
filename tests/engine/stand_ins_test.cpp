/*
 * Checks the pictures that standIn draws for a name, a size and a scale, and the look that lookOf
 * reads from a food's name. The first test walks through the shapes among the stage's assets. The
 * next three write small drawings into a temporary folder and pass it as the last argument, so
 * that they know what should come out. Each test makes a Stage before anything is drawn or looked
 * up.
 */
#include "engine/sdl/stand_ins.h"

#include <gtest/gtest.h>
#include <sys/resource.h>

#include <set>

#include "engine/sdl/looks.h"
#include "engine/stage.h"
#include "folder.h"

namespace eng {

TEST(StandIns, EveryShapeShowsSomething) {
    const Stage stage;
    const std::set<std::string> bare{"empty", "inset", "leading", "lettering"};  // at most an icon or a text
    // Reading the folder brings a newly added shape under the test by itself.
    for (const auto& file : std::filesystem::directory_iterator(stage.assets / "shapes")) {
        const std::string shape = file.path().stem();
        const Pixels picture = standIn("@" + shape + "#ff8a2a.png", {240, 240}, .5f);
        bool shows = false;
        // The top byte of a pixel is its opacity; one pixel above 99 of 255 is enough. With no
        // picture at all the answer stays false, which is what the bare shapes are expected to
        // give.
        for (int i = 0; picture && i < picture->w * picture->h; ++i)
            shows |= static_cast<const uint32_t*>(picture->pixels)[i] >> 24 > 99;
        EXPECT_EQ(shows, !bare.contains(shape)) << shape;
    }
}

TEST(StandIns, ALargeDrawingHasNoSeams) {
    const Stage stage;
    const TemporaryFolder looks;
    // The view box begins at -5, 10 and the gradient spans its whole height, so a part drawn with
    // a wrong offset would show as a jump in colour.
    looks.write("dusk.svg",
                R"svg(<svg width="{w}" height="{h}" viewBox="-5 10 20 10" preserveAspectRatio="none">
        <linearGradient id="g" x2="0%" y2="100%"><stop offset="0"/><stop offset="1" stop-color="#00f"/></linearGradient>
        <rect x="-5" y="10" width="20" height="10" fill="url(#g)"/></svg>)svg");
    const Pixels picture = standIn("@dusk.png", {500, 510}, 1, looks / "");
    for (int y = 0; y < picture->h; ++y) {
        // Black turns to blue over 510 rows, about one step of blue every two rows: row 100 should
        // hold 50. Blue is the lowest byte, so the whole pixel can be compared as one number.
        const uint32_t argb = static_cast<const uint32_t*>(picture->pixels)[y * picture->w + 250];
        ASSERT_NEAR(argb, 0xff000000 + y / 2, 2) << "row " << y;
    }
}

TEST(StandIns, AbsurdSizesInADrawingAreCapped) {
    const Stage stage;
    const TemporaryFolder looks;
    looks.write("vast.svg",
                R"(<svg width="65536" height="65536"><rect width="65536" height="65536"/></svg>)");
    // Here the drawing has a modest size and only the letter is vast, so a limit on the drawing's
    // own size is not enough.
    looks.write("loud.svg",
                R"(<svg width="{w}" height="{h}"><text x="50" y="50" font-size="65536">🍩</text></svg>)");
    for (const char* name : {"@vast.png", "@loud.png"}) {
        const Pixels picture = standIn(name, {100, 100}, 1, looks / "");
        ASSERT_TRUE(picture) << name;
        EXPECT_EQ(picture->w, 100) << name;
    }
    rusage used{};
    getrusage(RUSAGE_SELF, &used);
    // This is the peak of the whole process, earlier tests included. A picture of 65536 by 65536
    // at four bytes a pixel would take 16 GiB, far beyond the limit of about two.
    EXPECT_LT(used.ru_maxrss, 2'000'000) << "kilobytes";
}

TEST(StandIns, FoodIsServedWithoutAPlateThatCannotBeDrawn) {
    const Stage stage;
    const TemporaryFolder looks;
    // The plate's drawing is empty and yields nothing, but the food must still get its picture.
    looks.write("dish.svg", "");
    EXPECT_TRUE(standIn("PA9R_Fish.png", {100, 100}, 1, looks / ""));
}

TEST(StandIns, FoodChangesItsShapeBetweenShelfAndPlateButNotInThePan) {
    const Stage stage;
    for (const std::string food : {"Fish", "Noodles", "Shrimp", "Mango", "Meat"}) {
        const Look dish = lookOf("PA9R_" + food + ".png"), inPan = lookOf("P9_" + food + "_Raw.png");
        // One food goes by several names: P9_Fish on the shelf, PA9R_Fish on the plate, and
        // P9_Fish_Raw and P9_Fish_Fry in the pan, which share a sign.
        EXPECT_NE(lookOf("P9_" + food + ".png").sign, dish.sign) << food;
        EXPECT_TRUE(dish.served) << food;
        EXPECT_EQ(inPan.sign, lookOf("P9_" + food + "_Fry.png").sign) << food;
        EXPECT_TRUE(inPan.raw && !inPan.served) << food;
        // The prefix of a plate is not enough to count as served: a numbered piece has it too.
        EXPECT_FALSE(lookOf("PA9R_" + food + "_Fry_2.png").served) << "a piece of " << food;
    }
}

}  // namespace eng
