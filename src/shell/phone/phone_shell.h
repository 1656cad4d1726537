// The app shell on a phone: each wish of the game is a static method of one of the app's Java classes. Their
// paths are settings of the build (tools/phone.cmake). The answers come back through natives.cpp.
#pragma once
#include "shell/phone/crossing.h"
#include "shell/phone/java.h"
#include "shell/platform_shell.h"

namespace game {

// Each wish becomes one call by name on one of five Java classes, so the quoted string has to
// match the Java method, whose name often differs from the C++ one: Show_Banner calls adshow. Most
// wishes go out through call and expect nothing back. The few questions use ask or askFloat and
// have their answer at once, while later results arrive through the natives and the inbox. A wish
// that isn't overridden here keeps the silent behaviour of PlatformShell.
class PhoneShell : public PlatformShell {
    using Text = const std::string&;
    using Texts = const std::vector<std::string>&;

public:
    // Advertisements
    bool isVideoAdLoaded() override { return ads_.ask("isRewardVideoAvailable"); }
    void showVideoAd() override { ads_.call("showVideoAd"); }
    void ShowFullScreenAd() override { ads_.call("showInterstitialAd"); }
    void loadInterstitialAD() override { ads_.call("LoadFullAdFromCPP"); }
    void loadRewardAD() override { ads_.call("LoadRewardAdFromCPP"); }
    void loadRewardVideo() override { ads_.call("loadRewardedVideoAd"); }
    void showRewardInterstitial() override { ads_.call("showRewardInterstitialAd"); }
    void Show_Banner() override { activity_.call("adshow"); }
    void Hide_Banner() override { activity_.call("adhide"); }
    void CrossPromotion_ShowMoreButton() override { activity_.call("showMore"); }
    void CrossPromotion_HideMoreButton() override { activity_.call("hideMore"); }
    // The flag isn't passed on. It picks one of two Java methods, so true calls mainScreenTrue and
    // false calls mainScreenFalse.
    void CrossPromotion_ShowHomeScreenPopup(bool onTitle) override {
        activity_.call(onTitle ? "mainScreenTrue" : "mainScreenFalse");
    }
    void MoreAppBTNOnClickListener() override { activity_.call("MoreAppBTNOnClickListenerF"); }

    // Network, account, scores
    bool CheckInternetConnection() override { return activity_.ask("isInternetConnected"); }
    void ShowInternetMsg() override { activity_.call("showInternetMsg"); }
    void signIn() override { activity_.call("signin"); }
    void signOut() override { activity_.call("signout"); }
    // The order changes on the way: score 12 for board Keys goes out as Keys, then 12.
    void submitScore(int score, std::string_view board) override {
        activity_.call("submitScore", board, score);
    }
    void showLeaderboard(std::string_view board) override { activity_.call("showLeaderboard", board); }

    // Cloud documents
    void readDataFromDocument(Text user, Text document, Texts keys) override {
        activity_.call("readDataFromDocument", user, document, keys);
    }
    // The document is taken apart here, because Java gets its name, keys and values as three
    // separate arguments.
    void addDataToDocument(Text user, const CloudDocument& document) override {
        activity_.call("addDataToDocument", user, document.name, document.keys, document.values);
    }
    // This calls the same Java name as addDataToDocument, and only the last argument, texts
    // instead of numbers, tells the two apart.
    void addTextsToDocument(Text user, Text document, Texts keys, Texts texts) override {
        activity_.call("addDataToDocument", user, document, keys, texts);
    }
    void readDataFromAllDocument(Text user) override { activity_.call("readDataFromAllDocument", user); }
    // Publishing has to come before the call. Java then asks getKeyName, getKeyValue and the like,
    // possibly on another thread, and those answer from what was last published, so the other
    // order could save old values.
    void addDataToDocumentAll(Text user) override {
        published.renewAll();  // the shell fetches the values by itself
        activity_.call("addDataToDocumentAll", user);
    }
    void updateLevelScroe(Text user, Text document, Text key, int value) override {
        activity_.call("updateLevelScroe", user, document, key, value);
    }
    void updateDocument(Text user, Text document, Text key, int value) override {
        activity_.call("updateDocument", user, document, key, value);
    }

    // Truck packs
    void DownloadFileFromURL(Text zip, int truck) override {
        activity_.call("downloadFilesFromURL", zip, truck);
    }
    void downloadAllTruck(Texts zips) override { activity_.call("downloadAllFilesFromURL", zips); }
    bool isDownloadRunning() override { return activity_.ask("isDownloadAllRunning"); }

    // The app
    bool isNewVersionAvailabel() override { return activity_.ask("CheckInstalledAppVersion"); }
    void InAppReviewOpen() override { activity_.call("InAppReviewApp"); }
    void OpenEmailComposer() override { activity_.call("OpenEmailComposer"); }
    void openUrl(Text address) override { activity_.call("openUrl", address); }
    void say(std::string_view message) override { activity_.call("showMessage", message); }
    void getInstance() override { activity_.call("getInstance"); }
    void rateThisApp() override { bridge_.call("rateThisApp"); }
    // If Java gives no length, the half second of the silent shell stands in for it.
    float GetSoundDuration(Text file) override {
        return media_.askFloat("getTotalDuration", file).value_or(PlatformShell::GetSoundDuration(file));
    }
    void setMultiTouchOn(bool on) override { view_.call(on ? "multitouchon" : "multitouchoff"); }

private:
    // The activity takes most wishes. The ad class has the videos and full-screen ads but not the
    // banner, and the last three serve one wish each: rating, sound length and multi-touch.
    java::Class activity_{PHONE_ACTIVITY}, ads_{PHONE_ADS}, bridge_{PHONE_BRIDGE}, media_{PHONE_MEDIA},
        view_{PHONE_VIEW};
};

}  // namespace game
