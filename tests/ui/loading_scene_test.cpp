/*
 * Puts two loading screens one after the other over a scene and checks what each does. The first
 * gives stars for old keys, keeps taps from the scene below and has loaded the sounds and set the
 * start flag within a second. The second shows the next tip but neither loads nor repairs again.
 */
#include "ui/loading_scene.h"

#include <gtest/gtest.h>

#include "new_process.h"
#include "recorded_audio.h"
#include "seen.h"
#include "state/keys.h"
#include "state/truck_progress.h"

using namespace game;

TEST(LoadingScene, FinishesTheStartOfTheDayOnceAndShowsAnotherTipEachTime) {
    const NewProcess process;
    Stage stage;
    auto& heard = RecordedAudio::on(stage);
    auto* scene = create<Scene>();
    int tapsBehind = 0;
    scene->listen(TouchListener{.began = [&](const Touch&) { return ++tapsBehind > 0; }});
    stage.replace(scene);
    stage.step(0);

    // The stored number picks the tip, and the first screen has to move it on for the second to
    // differ.
    setInt(keys::loadingHint, 8);
    setReachLevel(36, 1);
    setKeyAnimDone(36, 1, 1);
    auto* first = create<LoadingScene>();
    scene->add(first, 10000);
    EXPECT_TRUE(textOn(*first, "Less They Wait, More The Chance For 3 Star!"));
    EXPECT_GT(getNumberOfStar(36, 1), 0) << "an old key brings its star";
    stage.run(.8f);
    stage.tap(Vec2{500, 300});
    EXPECT_EQ(tapsBehind, 0);
    EXPECT_FALSE(frame.isLoadAppToMain);
    stage.run(.2f);
    EXPECT_TRUE(frame.isLoadAppToMain);
    const auto loaded = heard.loaded.size();
    EXPECT_GT(loaded, 0u);

    setReachLevel(36, 2);
    setKeyAnimDone(36, 2, 1);
    UpdateKeyChangeUserDefault(36, false);
    auto* second = create<LoadingScene>();
    scene->add(second, 10000);
    EXPECT_TRUE(textOn(*second, "Upgrade Cooking Appliances To Reduce Cooking Time."));
    stage.run(1);
    EXPECT_EQ(heard.loaded.size(), loaded);
    EXPECT_EQ(getNumberOfStar(36, 2), 0) << "keys are repaired once for all";
}
