// The older ways to a level.
#include "attic/level_list.h"
#include "attic/level_start.h"
#include "attic/story_chat.h"
#include "attic/street_map.h"
#include "attic/truck_reset.h"
#include "flow/at_hub.h"
#include "state/keys.h"
#include "state/truck_progress.h"

namespace game {

// Truck 9 has level 1 finished with three stars, level 2 reached and open, and level 3 still out
// of reach.
struct OldScreens : AtHub {
    OldScreens() {
        visitHub(2);
        forgetLevels(9);
        setReachLevel(9, 2);
        setNumberOfStar(9, 1, 3);
    }
    static Label* reads(std::string_view text) { return textOn(*eng::stage().scene(), text); }
    // Looks through the whole running scene, because the start popup may hang on different
    // screens.
    static bool levelStarts() {
        return firstShown<LevelStartScreen>(*eng::stage().scene(), [](const auto&) { return true; });
    }
};

TEST_F(OldScreens, TheLevelListFliesNewKeysAndOpensUnfinishedLevels) {
    // Turns a level of truck 9 into the number on its thumb. getLevelNumber counts levels from 0,
    // hence the minus one.
    const auto thumb = [](int number) { return reads(std::to_string(getLevelNumber(9, number - 1))); };
    openLevelList(*hub);
    stage.run(2);
    // Two seconds are enough for the key of level 1 to fly and be marked, so that it doesn't fly
    // again.
    EXPECT_EQ(getIsKeyAnimDone(9, 1), KeyEarned);
    tap(thumb(1));
    // The finished level answers with a message, which must be closed before the next thumb can be
    // tapped.
    tap("OK");
    tap(thumb(3));
    EXPECT_FALSE(levelStarts());
    tap(thumb(2));
    EXPECT_TRUE(levelStarts());
    EXPECT_EQ(level.WhichLevel, 2);
}

TEST_F(OldScreens, WhoSeeksAKeyIsLedThroughTheLevelListOnce) {
    // The flag makes the list open a level by itself, with no tap, and is cleared on the way, so
    // the next visit is an ordinary one.
    setBool(keys::seeksKey, true);
    openLevelList(*hub);
    stage.run(.3f);
    EXPECT_TRUE(levelStarts());
    EXPECT_FALSE(getBool(keys::seeksKey));
}

TEST_F(OldScreens, AfterTheLastOfSixtyLevelsItsOwnStarsPopIn) {
    level.RunningTruck = 1;
    setReachLevel(1, 60);
    setNumberOfStar(1, 60, 1);
    setInt(keys::reopenTruck, 1);
    stage.replace(sceneWith<LevelScreenNew>());
    // The star is still at scale 0 after 1.9 seconds and has its full size at 2.6.
    stage.run(1.9f);
    const Node* star = pictureOn(*stage.scene(), "LVLNEW_LvlThumbStarFill.png");
    ASSERT_TRUE(star);
    EXPECT_EQ(star->scale.x, 0);
    stage.run(.7f);
    EXPECT_FLOAT_EQ(star->scale.x, 1);
}

TEST_F(OldScreens, TheStreetMapOpensTheReachedLevelAndRefusesAFinishedOne) {
    stage.replace(sceneWith<LevelScreenNew>());
    stage.run(1.5f);
    ASSERT_TRUE(levelStarts());
    // The map opens the reached level by itself; that popup has to go before the map beneath can
    // be tapped.
    stage.scene()->find<LevelScreenNew>()->removeTag(LevelStartPopupTag);
    // Level 1 of truck 9 reads 8 * 60 + 1 = 481, and it is the one with three stars.
    tap("481");
    EXPECT_TRUE(reads("3 Stars Achieved"));
    tap("Close");
    stage.run(.3f);

    // A drag of 100 to the left must carry the label past the left edge of the screen.
    stage.touchBegan({600, 80});
    stage.touchMoved({500, 80});
    stage.touchEnded({500, 80});
    stage.run(.1f);
    EXPECT_LT(reads("481")->toWorld({}).x, 0);
}

TEST_F(OldScreens, TheStoryIsToldLineByLineAndLeadsToTheLevel) {
    stage.replace(sceneWith<LevelScreenNew>());
    stage.run(1.5f);
    auto* map = stage.scene()->find<LevelScreenNew>();
    map->removeTag(LevelStartPopupTag);
    map->createAnimations();
    // The two digits in front of each line are not part of the text looked for below.
    openStoryChat(*map, {"12Hungry?", "24Always."});
    stage.run(1.5f);
    EXPECT_TRUE(reads("Hungry?") && pictureOn(*map, "StoryCharGirl_2.png"));
    tap("Next");
    EXPECT_TRUE(reads("Always.") && pictureOn(*map, "StoryCharGirl_1.png"));
    tap("Next");
    EXPECT_TRUE(levelStarts());
    EXPECT_FALSE(reads("Next"));
}

}  // namespace game
