// Advertisements in the window, from the game's request to its going on.
#include "shell/desktop_shell.h"

#include <gtest/gtest.h>

#include "shell/shell_events.h"
#include "shell/texts_only.h"

using namespace game;

namespace {

// Runs the desktop shell beside a stage and writes down, in heard, which callbacks it fires and in
// what order. The handlers pause and resume the stage too, so a test can also see whether the game
// really stands still. Time moves in pass, frame by frame, and seen gives the texts the shell
// draws over the game.
class DesktopShellTest : public testing::Test {
protected:
    DesktopShellTest() {
        shellEvents.PauseView = [this] { pause(true); };
        shellEvents.ResumeView = [this] { pause(false); };
        shellEvents.getReward = [this] { heard += "reward "; };
    }
    // shellEvents outlives the test and its handlers hold this, so they must go with it.
    ~DesktopShellTest() override { shellEvents = {}; }

    void pause(bool on) {
        stage.pause(on);
        heard += on ? "pause " : "resume ";
    }
    void pass(double seconds) {
        // Rounds to whole frames: .5 s are 30 of them, 1.7 s are 102.
        for (int frames = int(seconds * 60 + .5); frames > 0; --frames) {
            stage.step(1 / 60.f);
            shell.tick(1 / 60.);
        }
    }
    std::string seen() const { return textsOf(shell); }

    eng::Stage stage;
    DesktopShell shell;
    std::string heard;
};

TEST_F(DesktopShellTest, AVideoPausesTheGamePaysAndResumes) {
    shell.showVideoAd();
    pass(.5);
    EXPECT_EQ(heard, "pause ");
    EXPECT_EQ(seen(), "Advertisement, 2 s\n");
    pass(1.7);
    EXPECT_EQ(heard, "pause reward resume ");
    EXPECT_EQ(seen(), "");
}

TEST_F(DesktopShellTest, WhatPaysNothing) {
    shell.showVideoAd();
    pass(.5);
    EXPECT_TRUE(shell.key(27));
    pass(3);
    EXPECT_EQ(heard, "pause resume ") << "closed early";

    heard.clear();
    shell.ShowFullScreenAd();
    pass(1.2);
    EXPECT_EQ(heard, "pause resume ") << "an interstitial";
    EXPECT_FALSE(shell.key(27)) << "the key is the game's again";
}

TEST_F(DesktopShellTest, TheGameStandsStillWhenTheWindowComesBackDuringAVideo) {
    shell.showVideoAd();
    pass(.5);
    // Stands for the window coming back, which would set the game going; the shell has to pause it
    // again within .1 s.
    stage.pause(false);
    pass(.1);
    EXPECT_TRUE(stage.paused());
}

TEST_F(DesktopShellTest, OnlyASecondBackKeyLeaves) {
    int left = 0;
    shell.leave = [&] { ++left; };
    shell.getInstance();
    // 4 s are enough for the first question to lapse, so the second call asks anew and the third
    // leaves.
    pass(4);
    shell.getInstance();
    EXPECT_EQ(left, 0) << "the first question was long gone";
    EXPECT_NE(seen(), "");
    shell.getInstance();
    EXPECT_EQ(left, 1);
}

TEST_F(DesktopShellTest, ADownloadThatCantStartIsCancelled) {
    bool cancelled = false;
    shellEvents.downLoadCancelCallback = [&](bool yes) { cancelled = yes; };
    shell.DownloadFileFromURL("TruckResources3.zip", 3);
    pass(.1);
    EXPECT_TRUE(cancelled);
}

}  // namespace
