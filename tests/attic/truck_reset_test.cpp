// A truck that starts again.
#include "attic/truck_reset.h"

#include "flow/level_end.h"
#include "state/balances.h"
#include "state/truck_progress.h"

namespace game {

TEST_F(LevelEnd, AResetTruckStaysResetAlsoInTheCloud) {
    auto* menu = create<Scene>();
    stage.replace(menu);
    stage.step(0);
    level.RunningTruck = 9;
    // The lock state must survive the reset, unlike the stars and hints of the truck. The stars of
    // truck 36 must survive as well.
    setTruckLock(9, true);
    setNumberOfStar(9, 3, 2);
    setNumberOfStar(36, 3, 2);
    setBool("IsHintDoneForActivity_502_Truck_9", true);
    // Trucks are numbered from 1 and this list from 0, so truck 9 is entry 8.
    online.getDataForTruckOnce[8] = true;
    int saved = 0;
    // The checks run inside the save, because what goes to the cloud must already be the reset
    // state. Saving first would store the old progress.
    doors.saveToCloud = [&](int number) {
        ++saved;
        EXPECT_EQ(number, 9);
        EXPECT_TRUE(online.getDataForTruckOnce[8]) << "else nothing is written";
        EXPECT_EQ(getReachLevel(9), 1);
        EXPECT_EQ(getItemLevel(9, SoupItem), -1);
    };

    const Ref<ResetScreen> asked = openOver<ResetScreen>(*menu);
    stage.run(.5f);
    stage.tap(Vec2{569, 400});  // on the popup itself
    stage.run(.5f);
    ASSERT_TRUE(asked);
    stage.tap(Vec2{60, 60});
    stage.run(.5f);
    // A tap beside the popup closes it and counts as a no: nothing was saved.
    EXPECT_FALSE(asked);
    EXPECT_EQ(saved, 0);

    openOver<ResetScreen>(*menu);
    stage.run(.5f);
    stage.tap(*pictureOn(*menu, "YesSmallButton.png"));
    // After the yes, the reset ends by going to another scene.
    ASSERT_TRUE(stage.runUntil([&] { return stage.scene() != menu; }, 3));
    EXPECT_EQ(saved, 1);
    // The mark has to hold during the save and be gone after it.
    EXPECT_FALSE(online.getDataForTruckOnce[8]);
    EXPECT_EQ(getNumberOfStar(9, 3), 0);
    EXPECT_FALSE(getBool("IsHintDoneForActivity_502_Truck_9"));
    EXPECT_TRUE(getTruckLock(9));
    EXPECT_EQ(getCoin(), 200);
    EXPECT_EQ(getNumberOfStar(36, 3), 2);
}

}  // namespace game
