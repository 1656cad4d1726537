// From launch through levels and back, by taps alone.
#include "session.h"
#include "state/balances.h"
#include "state/settings.h"
#include "state/truck_progress.h"

namespace game {

struct Road : testing::Test, Session {
    bool appears(std::string_view what, float limit) {
        return stage.runUntil([&] { return see(what) || read(what); }, limit);
    }
    void tap(std::string_view what) {
        const Node* there = see(what);
        stage.tap(*(there ? there : read(what)));
    }
    void toTheTrucks() {
        ASSERT_TRUE(appears("New_Mainplay_button.png", 1.1f));
        tap("New_Mainplay_button.png");
        ASSERT_TRUE(appears("TruckSelection_Truck_New_36.png", 3));
        stage.run(1.1f);
    }
    void intoBreakfast() {
        tap("TruckSelection_Truck_New_36.png");
        ASSERT_TRUE(appears("PLAY", .5f));
    }
    void play() {
        stage.run(1.5f);
        tap("PLAY");
        ASSERT_TRUE(stage.runUntil([&] { return scene = FoodTruckBase::running(); }, 4));
    }
};

TEST_F(Road, FirstDonut) {
    toTheTrucks();
    EXPECT_EQ(std::tuple(getCoin(), getDiamond(), getTools()), std::tuple(200, 10, 100));
    EXPECT_FALSE(read("PLAY"));
    intoBreakfast();
    EXPECT_EQ(std::tuple(level.RunningTruck, level.WhichLevel, level.WhichSubLevel), std::tuple(36, 1, 1));
    EXPECT_EQ(hint.SelectedHintActivity, 503);
    play();
    EXPECT_EQ(getTools(), 100);

    for (int step : {53, 17, 1}) {
        ASSERT_TRUE(stage.runUntil(
            [&] {
                const auto* lesson = scene->hintLayer();
                return lesson && lesson->visible && lesson->getCurrentHint() == step;
            },
            10));
        tap("CommonSettingMenu.png");
        EXPECT_FALSE(read("Exit"));
        obey(*scene->hintLayer());
    }
    EXPECT_TRUE(getBool("IsHintDoneForActivity_503_Truck_36"));
    EXPECT_FALSE(scene->hintLayer());
}

}  // namespace game
