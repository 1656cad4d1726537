/*
 * Checks when sounds start, stop and are loaded, by reading the recorder that stands in for the
 * stage's audio.
 */
#include "ui/sound.h"

#include <gtest/gtest.h>

#include "recorded_audio.h"
#include "ui/game_actions.h"

using namespace game;

TEST(Sound, AMachineHumsAsLongAsItsStepLasts) {
    Stage stage;
    auto& heard = RecordedAudio::on(stage);
    auto* scene = create<Scene>();
    stage.replace(scene);
    stage.step(0);

    // Each round lasts two seconds, one with sound and one without. The checks fall at .9, 1.4 and
    // 2.4 seconds: in the first sound, in the pause, and in the second sound, which stopping the
    // actions must silence.
    scene->run(times(2, seq(SoundAction("fry.mp3", 1), wait(1))));
    stage.run(.9f);
    EXPECT_EQ(heard.playing.size(), 1u);
    stage.run(.5f);
    EXPECT_TRUE(heard.playing.empty());
    stage.run(1);
    EXPECT_EQ(heard.playing.size(), 1u) << "the second round sounds again";
    scene->stopActions();
    EXPECT_TRUE(heard.playing.empty());
    EXPECT_EQ(heard.played, (std::vector<std::string>{"fry.mp3", "fry.mp3"}));
}

TEST(Sound, EachGroupIsLoadedAheadOnce) {
    Stage stage;
    auto& heard = RecordedAudio::on(stage);
    // Group 2 alone brings the four files, and its repetition brings none.
    for (int group : {0, 6, 2, 2}) PreloadAllSound(group);
    EXPECT_EQ(heard.loaded.size(), 4u);
    stage.settings().setBool("isPreLoadAllSound2", false);  // as the next start does
    PreloadAllSound(2);
    EXPECT_EQ(heard.loaded.size(), 8u);
}
