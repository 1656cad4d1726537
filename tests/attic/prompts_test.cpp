// The questions about accounts and downloads that no screen asks.
#include "attic/banner_room.h"
#include "attic/download_confirmation.h"
#include "attic/sign_in_prompts.h"
#include "shell/test_shell.h"
#include "state/new_player.h"
#include "ui/seen.h"

namespace game {

// An empty scene takes the prompts. The step of no length makes the replacement take effect.
struct Prompts : NewPlayer {
    TestShell shell;
    Scene& screen = *create<Scene>();

    Prompts() {
        stage.replace(&screen);
        stage.step(0);
    }
};

TEST_F(Prompts, OtherWaysToSignInOnlyTellThatTheNetworkIsMissing) {
    screen.add(create<LoginOption>());
    tap("Sign in with Apple");
    shell.online = false;
    tap("Sign in with Google");
    // One message in all: the tap while online gave none, the tap while offline gave one.
    EXPECT_EQ(shell.count("ShowInternetMsg"), 1);
    tap(pictureOn(screen, "NewCommonCloseButton.png"));
    EXPECT_TRUE(screen.children().empty());
}

TEST_F(Prompts, OnlyAYesStartsTheDownload) {
    level.RunningTruck = 3;
    for (const std::string answer : {"No", "Yes"}) {
        bool started = false;
        // An answer removes the popup, so each round adds a new one. Its callback must stay silent
        // on No.
        screen.add(create<DownloadCnfrmP>(DownloadMode::ThisTruck, [&](DownloadMode) { started = true; }));
        EXPECT_TRUE(textOn(screen, "Download Size : 6.0 MB"));
        tap(answer);
        EXPECT_EQ(started, answer == "Yes");
        EXPECT_TRUE(screen.children().empty());
    }
}

TEST_F(Prompts, TheSceneMakesRoomForABannerBelow) {
    ScaleMyView_Global();
    stage.run(.6f);
    // The bottom edge rises to 80 while the top stays at 640, so the scene is squeezed to 560 /
    // 640 = 0.875 of its height.
    EXPECT_NEAR(screen.toWorld({0, 0}).y, 80, .1);
    EXPECT_NEAR(screen.toWorld({0, 640}).y, 640, .1);
}

}  // namespace game
