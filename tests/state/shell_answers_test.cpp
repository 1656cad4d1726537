// What the app shell's answers leave behind, and what the game refuses to take from it.
#include "state/shell_answers.h"

#include <gtest/gtest.h>

#include "new_process.h"
#include "shell/test_shell.h"
#include "state/daily_challenges.h"
#include "state/keys.h"

using namespace game;

namespace {

// Plays the app shell's side with TestShell and checks what its answers leave in the settings and
// in online. After an answer the tests step the stage before they look at the outcome. The members
// are built in order: settings refers into stage, so stage must come first, and hearShell runs
// when all of them exist.
class ShellAnswers : public testing::Test, NewProcess {
protected:
    ShellAnswers() { hearShell(); }
    // Counts videos for the daily challenge, which shows whether a reward was counted once, twice
    // or not at all.
    int watched() const { return getDailyChallengeValue(VideosWatched); }

    eng::Stage stage;
    eng::Settings& settings = stage.settings();
    TestShell shell;
};

// The game pauses while the video runs, and the flag named after the placement is set when the
// video was watched. One that is closed early also ends the pause, but sets no flag and isn't
// counted.
TEST_F(ShellAnswers, AWatchedVideoSetsTheFlagOfItsPlacement) {
    ASSERT_TRUE(showVideoAd("DoubleCoins"));
    stage.step(.1f);
    EXPECT_TRUE(stage.paused());
    EXPECT_FALSE(settings.getBool("DoubleCoins"));

    shell.watchVideo();
    stage.step(.1f);
    EXPECT_FALSE(stage.paused());
    EXPECT_TRUE(settings.getBool("DoubleCoins"));
    EXPECT_EQ(watched(), 1);

    ASSERT_TRUE(showVideoAd("SpinVideo")) << "the next one may follow at once";
    stage.step(.1f);
    shell.closeVideo();
    stage.step(.1f);
    EXPECT_FALSE(stage.paused());
    EXPECT_FALSE(settings.getBool("SpinVideo"));
    EXPECT_EQ(watched(), 1);
}

TEST_F(ShellAnswers, ASecondRequestDoesNotTakeTheFirstOnesReward) {
    ASSERT_TRUE(showVideoAd("DoubleCoins"));
    // Answers true because a video is on its way, but the shell isn't asked again and the reward
    // stays with the first placement.
    EXPECT_TRUE(showVideoAd("SpinVideo"));
    shell.watchVideo();
    stage.step(.1f);
    EXPECT_TRUE(settings.getBool("DoubleCoins"));
    EXPECT_FALSE(settings.getBool("SpinVideo"));
    EXPECT_EQ(shell.count("showVideoAd"), 1);
}

TEST_F(ShellAnswers, ARewardThatIsToldTwicePaysOnce) {
    ASSERT_TRUE(showVideoAd("DoubleCoins"));
    for (const bool first : {true, false}) {
        shell.watchVideo();
        stage.step(.1f);
        EXPECT_EQ(settings.getBool("DoubleCoins"), first);
        // Without clearing the flag a second payment couldn't be told from the first.
        settings.setBool("DoubleCoins", false);  // as the screen does that pays
    }
    EXPECT_EQ(watched(), 1);
}

// A missing connection and a missing video each suffice for a refusal. The stored placement must
// stay as it was, or a later reward could go to a request that was never made.
TEST_F(ShellAnswers, NoVideoNoRequest) {
    settings.setString(keys::videoPlacement, "before");
    shell.online = false;
    EXPECT_FALSE(showVideoAd("DoubleCoins"));
    shell.online = true;
    shell.videoReady = false;
    EXPECT_FALSE(showVideoAd("DoubleCoins"));
    EXPECT_EQ(shell.count("showVideoAd"), 0);
    EXPECT_EQ(settings.getString(keys::videoPlacement), "before");
}

// A placement left in the settings is not enough for a reward: a request must be open. Otherwise
// any stored name would be written as a flag.
TEST_F(ShellAnswers, ARewardNobodyAskedForWritesNothing) {
    for (const char* key : {"", "AnyBalance"}) {
        settings.setString(keys::videoPlacement, key);
        shellEvents.getReward();
        stage.step(.1f);
        EXPECT_FALSE(settings.has(key));
    }
    EXPECT_EQ(watched(), 0);
}

// A value outside its range is replaced by a fixed one, not moved to the nearest limit: 3599 is
// kept, but 3600 becomes 420. Text is read as a number from its start, so " 5 of 7" gives 5 and
// "abc" falls back. 4294967297 is 2^32 + 1 and would turn into 1 if it were cut to 32 bits.
TEST_F(ShellAnswers, TuningOutsideItsRangeFallsBack) {
    const struct {
        const char *name, *text, *key;
        int stored;
    } cases[] = {
        {keys::secondsBetweenAds, "3599", keys::secondsBetweenAds, 3599},
        {keys::secondsBetweenAds, "3600", keys::secondsBetweenAds, 420},
        {"CustPatience", "16", keys::guestPatience, 16},
        {"CustPatience", "15", keys::guestPatience, 34},
        {"LevelHardness", "abc", "Level_Hardness", 65},
        {"TimeDifficulty", " 5 of 7", "Time_Difficulty", 5},
        {keys::priceChange, "4294967297", keys::priceChange, 0},
        {keys::priceChange, "99999999999999999999", keys::priceChange, 0},
        {"StarPercentage", "49", "StarPercentage", 70},
    };
    // Differs from the fallback of 70, so the check after the loop proves that the fallback
    // reaches online as well as the settings.
    EXPECT_EQ(online.StarPercentage, 80);
    for (const auto& [name, text, key, stored] : cases) {
        shellEvents.RemoteTuning(name, text);
        stage.step(.1f);
        EXPECT_EQ(settings.getInt(key), stored) << name << " " << text;
    }
    EXPECT_EQ(online.StarPercentage, 70);
    EXPECT_EQ(online.Time_Difficulty, 5);
}

TEST_F(ShellAnswers, SigningOutForgetsTheAccount) {
    shellEvents.GetSignedInAccountName("player");
    shellEvents.SignInSuccessfully();
    stage.step(.1f);
    EXPECT_TRUE(online.isSignIn);
    EXPECT_EQ(online.UserID, "player");

    // Reset by hand, so that the true below must come from signing out.
    online.isSignIn_OutCalled = false;
    online.getDataForTruckOnce[35] = true;
    shellEvents.SignOutSuccessfully();
    stage.step(.1f);
    EXPECT_FALSE(online.isSignIn);
    EXPECT_TRUE(online.isSignIn_OutCalled);
    EXPECT_EQ(online.UserID, "");
    EXPECT_FALSE(online.getDataForTruckOnce[35]);
}

TEST_F(ShellAnswers, AnUnusableAccountNameIsNone) {
    for (const std::string& name : {std::string("two\nlines"), std::string(129, 'x')}) {
        // A good name comes first, to show that a refused one clears it rather than leaving the
        // old account in place.
        shellEvents.GetSignedInAccountName("before");
        shellEvents.GetSignedInAccountName(name);
        stage.step(.1f);
        EXPECT_EQ(online.UserID, "");
    }
}

// The name of the file becomes a key in the settings, so anything but a known pack name would let
// an answer write to other keys. An unknown truck number and a path in front of the name are
// refused too.
TEST_F(ShellAnswers, OnlyTruckPacksCountAsDownloaded) {
    for (const char* zip : {"AnyBalance", "TruckResources99.zip", "../TruckResources3.zip"}) {
        shellEvents.downloadFIleSuccess(zip);
        stage.step(.1f);
        EXPECT_FALSE(settings.has(zip));
    }
    EXPECT_FALSE(settings.getBool(keys::packArrived));
    shellEvents.downloadFIleSuccess("NEW2_TruckResources28.zip");
    stage.step(.1f);
    EXPECT_TRUE(settings.getBool("NEW2_TruckResources28.zip"));
    EXPECT_TRUE(settings.getBool(keys::packArrived));
}

}  // namespace
