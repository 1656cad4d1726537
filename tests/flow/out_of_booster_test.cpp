// Boosters bought while a level waits.
#include "flow/level_end.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/keys.h"

namespace game {

TEST_F(LevelEnd, AnEmptyBoosterIsSoldOneByOne) {
    open({{Soup}});
    setInt(keys::diamonds, 180);
    const int stock = getBooster(AutoServe);
    // The level is paused before the popup opens, and closing the popup has to set it going again,
    // which the last check sees by a customer who waits.
    truck->topPanel->PauseAllActivity();
    doors.outOfBooster(*truck->topPanel, AutoServe);
    stage.run(10);
    EXPECT_FALSE(waiting()) << "nobody comes in meanwhile";

    const auto* popup = truck->topPanel->find<OutOfBooster>();
    // One booster costs 100 diamonds, so three quick taps on 180 leave 80 and a single booster
    // more.
    for (int i = 0; i < 3; ++i) tapPicture("OB_DiamondBtn.png");
    EXPECT_EQ(getBooster(AutoServe), stock + 1);
    EXPECT_EQ(getDiamond(), 80);
    stage.run(1);
    EXPECT_TRUE(textOn(*popup, "80"));
    tapPicture("OB_DiamondBtn.png");
    EXPECT_EQ(getDiamond(), 80);
    EXPECT_TRUE(textOn(*popup, "Insufficient Diamond"));

    // The notice about the diamonds lies below this popup's node and is taken away before the
    // popup itself is closed.
    popup->find<Popup>()->remove();
    stage.run(.1f);
    tapPicture("NewCommonCloseButton.png");
    stage.run(.6f);
    EXPECT_FALSE(truck->topPanel->find<OutOfBooster>());
    EXPECT_TRUE(somebodyWaits());
}

}  // namespace game
