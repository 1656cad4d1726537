// A finger that still lies on the top panel when the end of the level opens its popup.
#include "flow/level_end.h"
#include "screens/pause_popup.h"
#include "screens/speed_up_popup.h"

namespace game {

// Holds a finger on one of the panel's buttons, named by its picture, until the end of the level
// opens a popup, and lifts it only then.
struct LateFinger : LevelEnd, testing::WithParamInterface<const char*> {
    Vec2 at;

    // Only connects the buttons to their popups and finds the place. No touch happens yet.
    void press() {
        doors.pause = openPausePopup;
        doors.speedUp = openSpeedUpPopup;
        const Node* button = pictureOn(*truck, GetParam());
        ASSERT_TRUE(button);
        at = button->toWorld(button->size().middle());
    }
    template <class P>
    void liftAfterItOpens() {
        const auto stillDown = [&] {
            // Touches anew at each check until the popup is there, so the last touch began before
            // it opened.
            if (!popup<P>()) stage.touchBegan(at);
            return popup<P>();
        };
        ASSERT_TRUE(stage.runUntil(stillDown, 200));
        // Lifting would complete the button's press, and the popup must survive that.
        stage.touchEnded(at);
        stage.run(3);
    }
};

TEST_P(LateFinger, LeavesTheResultAlive) {
    open({{Soup}}, {GoalDishes, GoalCustomers}, 1);
    serveSoup();
    press();
    liftAfterItOpens<LevelCompleteScreen>();
    tapPicture("New2NextLvlCmplt.png");
    EXPECT_TRUE(atHub());
}

TEST_P(LateFinger, LeavesTheSecondChanceAlive) {
    open({{Soup}}, {GoalDishes, GoalCustomers}, 1);
    // Nothing was served, so the level ends with the offer of a second chance.
    press();
    liftAfterItOpens<AdviceScreen>();
    tapPicture("NewCommonCloseButton.png");
    // Closing the offer must still lead to the result.
    EXPECT_TRUE(opens<LevelCompleteScreen>(2));
}

INSTANTIATE_TEST_SUITE_P(On, LateFinger,
                         testing::Values("CommonSettingMenu.png", "CommonNeww2xpowerBTN.png"));

}  // namespace game
