// The looks that lie in the trucks' folders.
#include "engine/format.h"
#include "engine/look_rows.h"
#include "playing.h"

namespace game {

// Compares one picture's size across kitchens, then reads the look rows of the common assets and
// of each truck's folder and looks for their drawings.
struct TruckLooks : testing::Test, Playing {};

TEST_F(TruckLooks, AKitchenHasItsOwnAndNoOthers) {
    const auto glassIn = [this](int number) {
        open(number, 1);
        return stage.art().find("FT36JuiceGlass.png")->size;
    };
    // Truck 35 gives the common size: 36 must differ from it, and 29, opened after 36, must not.
    const Size elsewhere = glassIn(35);
    EXPECT_NE(glassIn(36), elsewhere);
    EXPECT_EQ(glassIn(29), elsewhere);
}

TEST_F(TruckLooks, EveryRowCanBeReadAndNamesADrawingThatIsThere) {
    eng::logTap = [](const std::string& line) { ADD_FAILURE() << line; };
    std::vector folders{stage.assets};
    for (const auto& entry : std::filesystem::directory_iterator(stage.assets / "../src/trucks"))
        folders.push_back(entry.path());
    for (const auto& folder : folders)
        for (const eng::LookRow& row : eng::lookRowsIn(folder)) {
            if (!std::isalpha(uint8_t(row.sign[0]))) continue;
            const std::string file = row.sign + ".svg";
            EXPECT_TRUE(exists(folder / file) || exists(stage.assets / "shapes" / file)) << folder << file;
        }
    // Taken off again, or lines logged by later tests would count as failures here.
    eng::logTap = nullptr;
}

}  // namespace game
