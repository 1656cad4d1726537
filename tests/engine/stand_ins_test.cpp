#include "engine/sdl/stand_ins.h"

#include <gtest/gtest.h>

#include "engine/stage.h"

namespace eng {

TEST(StandIns, EveryShapeShowsSomething) {
    const Stage stage;
    for (const auto& file : std::filesystem::directory_iterator(stage.assets / "shapes")) {
        const std::string shape = file.path().stem();
        const Pixels picture = standIn("@" + shape + "#ff8a2a.png", {60, 60}, 1);
        bool shows = false;
        for (int i = 0; picture && i < picture->w * picture->h; ++i)
            shows |= static_cast<const uint32_t*>(picture->pixels)[i] >> 24 > 99;
        EXPECT_EQ(shows, shape != "empty") << shape;
    }
}

}  // namespace eng
