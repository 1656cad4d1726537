// What the game asks of a phone's app, and how the app drives it.
#include "app/phone/phone.h"
#include "shell/phone/java.h"
#include "shell/platform_shell.h"
#include "ui/seen.h"

namespace game {

// Each row pairs a wish with the one line that the Java side notes for it: class, method, then
// arguments parted by "|", with lists joined by commas. The order is Java's, not the caller's:
// submitScore(1234, "Levels") arrives as Levels, then 1234. A yes or no may choose between two
// methods, as with multitouchon and multitouchoff, and numbers and texts for a document share one
// method name.
TEST_F(Phone, EachWishIsOneStaticMethodOfItsClass) {
    using S = PlatformShell;
    using Wish = std::function<void(S&)>;
    // clang-format off
    for (const auto& [wish, call] : std::initializer_list<std::pair<Wish, const char*>>{
        {&S::isVideoAdLoaded,               "ads.isRewardVideoAvailable"},
        {&S::showVideoAd,                   "ads.showVideoAd"},
        {&S::ShowFullScreenAd,              "ads.showInterstitialAd"},
        {&S::loadInterstitialAD,            "ads.LoadFullAdFromCPP"},
        {&S::loadRewardAD,                  "ads.LoadRewardAdFromCPP"},
        {&S::loadRewardVideo,               "ads.loadRewardedVideoAd"},
        {&S::showRewardInterstitial,        "ads.showRewardInterstitialAd"},
        {&S::getInstance,                   "activity.getInstance"},
        {&S::CrossPromotion_ShowMoreButton, "activity.showMore"},
        {&S::CrossPromotion_HideMoreButton, "activity.hideMore"},
        {&S::MoreAppBTNOnClickListener,     "activity.MoreAppBTNOnClickListenerF"},
        {&S::Show_Banner,                   "activity.adshow"},
        {&S::Hide_Banner,                   "activity.adhide"},
        {&S::CheckInternetConnection,       "activity.isInternetConnected"},
        {&S::ShowInternetMsg,               "activity.showInternetMsg"},
        {&S::signIn,                        "activity.signin"},
        {&S::signOut,                       "activity.signout"},
        {&S::isNewVersionAvailabel,         "activity.CheckInstalledAppVersion"},
        {&S::isDownloadRunning,             "activity.isDownloadAllRunning"},
        {&S::OpenEmailComposer,             "activity.OpenEmailComposer"},
        {&S::InAppReviewOpen,               "activity.InAppReviewApp"},
        {&S::rateThisApp,                   "bridge.rateThisApp"},
        {[](S& s) { s.CrossPromotion_ShowHomeScreenPopup(true); },  "activity.mainScreenTrue"},
        {[](S& s) { s.CrossPromotion_ShowHomeScreenPopup(false); }, "activity.mainScreenFalse"},
        {[](S& s) { s.setMultiTouchOn(true); },                     "view.multitouchon"},
        {[](S& s) { s.setMultiTouchOn(false); },                    "view.multitouchoff"},
        {[](S& s) { s.GetSoundDuration("a.mp3"); },                 "media.getTotalDuration|a.mp3"},
        {[](S& s) { s.submitScore(1234, "Levels"); },               "activity.submitScore|Levels|1234"},
        {[](S& s) { s.showLeaderboard("Levels"); },                 "activity.showLeaderboard|Levels"},
        {[](S& s) { s.DownloadFileFromURL("a.zip", 5); },           "activity.downloadFilesFromURL|a.zip|5"},
        {[](S& s) { s.downloadAllTruck({"a.zip", "b.zip"}); },      "activity.downloadAllFilesFromURL|a.zip,b.zip"},
        {[](S& s) { s.openUrl("https://a.example"); },              "activity.openUrl|https://a.example"},
        {[](S& s) { s.say("Hello"); },                              "activity.showMessage|Hello"},
        {[](S& s) { s.readDataFromAllDocument("u"); },              "activity.readDataFromAllDocument|u"},
        {[](S& s) { s.readDataFromDocument("u", "d", {"a", "b"}); },         "activity.readDataFromDocument|u|d|a,b"},
        {[](S& s) { s.addDataToDocument("u", {"d", {"a", "b"}, {1, -2}}); }, "activity.addDataToDocument|u|d|a,b|1,-2"},
        {[](S& s) { s.addTextsToDocument("u", "d", {"a"}, {"x"}); },         "activity.addDataToDocument|u|d|a|x"},
        {[](S& s) { s.updateLevelScroe("u", "d", "a", 3); },                 "activity.updateLevelScroe|u|d|a|3"},
        {[](S& s) { s.updateDocument("u", "d", "a", 3); },                   "activity.updateDocument|u|d|a|3"},
    }) {
        // clang-format on
        wish(shell());
        // The whole note is compared, so a wish that made a second call, or left one over for the
        // next row, would fail.
        EXPECT_EQ(calls(), call);
    }
}

TEST_F(Phone, WhatIsMissingOrThrowsAnswersNo) {
    // Phone's constructor has set the answers to yes, so these two lines show the good case that
    // the later ones are held against.
    EXPECT_TRUE(shell().CheckInternetConnection());
    EXPECT_EQ(shell().GetSoundDuration("a.mp3"), 2.5f);
    run("answer|no");
    EXPECT_FALSE(shell().CheckInternetConnection());

    run("answer|throws");
    // This wish has no answer to give back, so the exception must simply end here. JNI forbids
    // most calls while one is pending, and the two questions that follow would suffer if it were
    // left standing.
    shell().signIn();
    EXPECT_FALSE(shell().CheckInternetConnection());
    // Half a second is the length given when Java can't tell, against the 2.5 it answered above.
    EXPECT_EQ(shell().GetSoundDuration("a.mp3"), .5f);

    run("answer|yes");
    // A class that does not exist answers no, even while the app itself says yes to this question.
    EXPECT_FALSE(java::Class("example/food_trucks/Nobody").ask("isInternetConnected"));
    const java::Class activity("example/food_trucks/ShellActivity");
    EXPECT_FALSE(activity.ask("isMissing"));
    // Asked right after a missing method, to show that the failed lookup does not spoil the next
    // call on the same class.
    EXPECT_TRUE(activity.ask("isInternetConnected"));
}

TEST_F(Phone, TheViewDrivesTheGame) {
    pass(2.5f);
    const Node* signIn = pictureOn(*stage().scene(), "New_SigninMS.png");
    ASSERT_TRUE(signIn) << "the title has come";
    // The middle of the button in the game's own units, kept because the same spot is tapped
    // twice.
    const Vec2 at = signIn->toWorld(signIn->size().middle());
    // Touches are told in pixels from the top, two to a unit, while the game counts upwards: a
    // point at 100, 600 becomes 200, 80 on the screen of 1280 pixels. The answer is what the app
    // was asked during the tap.
    const auto tap = [&] {
        for (auto* phase : {"touchBegan", "touchMoved", "touchEnded"})
            tell(format("%s|%f|%f", phase, 2 * at.x, 1280 - 2 * at.y));
        pass(.5f);
        return calls();
    };
    // Empties the notes of the launch, so that the comparisons below see the taps alone.
    calls();
    run("background");
    // The same tap is made in the background and then in the foreground, so the empty answer can't
    // come from a missed button.
    EXPECT_EQ(tap(), "");
    run("foreground");
    EXPECT_EQ(tap(), "activity.signin");
    tell("backKey");
    EXPECT_EQ(calls(), "activity.getInstance");
}

TEST_F(Phone, ALaunchThatFailsIsAnExceptionInJava) {
    // No home and a screen of no size. The refusal comes back as the text of a Java exception and
    // does not end the process.
    EXPECT_TRUE(run("launch||0|0").starts_with("java.lang.IllegalStateException"));
    tell("GetCurrentVersion|2.0");
    EXPECT_EQ(online.CurrentVersion, "2.0") << "the game that ran goes on";
}

TEST_F(Phone, APlayerWhoseProgressCannotBeSavedIsTold) {
    // /dev/null is not a folder, so no store can be made beneath it whatever rights the test runs
    // with.
    run("launch|/dev/null/home|1136|640");
    pass(.1f);
    // Searched for rather than compared, since a launch may have asked other things of the app
    // before.
    EXPECT_NE(calls().find("showMessage|Your progress can't be saved"), std::string::npos);
}

}  // namespace game
