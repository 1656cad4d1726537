// The app shell for tests: it writes down what the game asks, and answers when the test says so.
#pragma once
#include <algorithm>

#include "engine/format.h"
#include "shell/platform_shell.h"
#include "shell/shell_events.h"

namespace game {

// The game's shell for as long as it lives. Answers take effect in the next frame.
class TestShell : public PlatformShell {
public:
    // From here on shell() returns this object. Keep one alive at a time, since the end of either
    // would put the silent shell back.
    TestShell() { setShell(this); }
    // Without this, shell() would go on returning a destroyed object.
    ~TestShell() override { setShell(nullptr); }

    // A test sets these directly, and the questions below return them as they are. No call changes
    // them: downloadAllTruck, for one, leaves downloading alone.
    bool online = true, videoReady = true, newVersion = false, downloading = false;
    // In the order they were asked. Questions that return a flag leave no entry.
    std::vector<std::string> calls;  // "showVideoAd", "submitScore Keys 12"
    // Whole copies with keys and values, for calls keeps only the name of a written document.
    std::vector<CloudDocument> written;

    // Compares the entire entry, arguments included: count("submitScore") doesn't find
    // "submitScore Keys 12".
    auto count(std::string_view call) const { return std::count(calls.begin(), calls.end(), call); }

    // The reward is told before the game resumes, as after a video that was seen to its end.
    void watchVideo() {
        shellEvents.getReward();
        shellEvents.ResumeView();
    }
    void closeVideo() { shellEvents.ResumeView(); }
    // Tells only the name and the success. A test that wants the game to start reading has to send
    // LoadData itself.
    void signInAs(const std::string& user) {
        shellEvents.GetSignedInAccountName(user);
        shellEvents.SignInSuccessfully();
    }

    bool isVideoAdLoaded() override { return videoReady; }
    // Pauses the game as a real video would, so the test has to follow with watchVideo or
    // closeVideo to let it go on.
    void showVideoAd() override {
        note("showVideoAd");
        shellEvents.PauseView();
    }
    void ShowFullScreenAd() override { note("ShowFullScreenAd"); }
    void Show_Banner() override { note("Show_Banner"); }
    void Hide_Banner() override { note("Hide_Banner"); }
    void CrossPromotion_ShowMoreButton() override { note("CrossPromotion_ShowMoreButton"); }
    void CrossPromotion_HideMoreButton() override { note("CrossPromotion_HideMoreButton"); }
    // The flag is written as a number, so on the title the entry ends in 1, elsewhere in 0.
    void CrossPromotion_ShowHomeScreenPopup(bool onTitle) override {
        note(eng::format("CrossPromotion_ShowHomeScreenPopup %d", onTitle));
    }

    bool CheckInternetConnection() override { return online; }
    void ShowInternetMsg() override { note("ShowInternetMsg"); }
    void signIn() override { note("signIn"); }
    void signOut() override { note("signOut"); }
    void submitScore(int score, std::string_view board) override {
        note("submitScore " + std::string(board) + eng::format(" %d", score));
    }
    void showLeaderboard(std::string_view board) override { note("showLeaderboard " + std::string(board)); }

    // The keys aren't noted and no answer follows. The test plays the cloud by calling
    // readDataCallback or one of the failures.
    void readDataFromDocument(const std::string& user, const std::string& document,
                              const std::vector<std::string>&) override {
        note("read " + user + " " + document);
    }
    void addDataToDocument(const std::string& user, const CloudDocument& document) override {
        note("write " + user + " " + document.name);
        written.push_back(document);
    }
    void readDataFromAllDocument(const std::string& user) override { note("read all " + user); }
    void addDataToDocumentAll(const std::string& user) override { note("write all " + user); }

    void DownloadFileFromURL(const std::string& zip, int truck) override {
        note("DownloadFileFromURL " + zip + eng::format(" %d", truck));
    }
    // Every zip is added after a space, so an empty list leaves just the bare name.
    void downloadAllTruck(const std::vector<std::string>& zips) override {
        std::string call = "downloadAllTruck";
        for (const std::string& zip : zips) call += " " + zip;
        note(call);
    }
    bool isDownloadRunning() override { return downloading; }

    bool isNewVersionAvailabel() override { return newVersion; }
    void InAppReviewOpen() override { note("InAppReviewOpen"); }
    void OpenEmailComposer() override { note("OpenEmailComposer"); }
    void openUrl(const std::string& address) override { note("openUrl " + address); }
    void say(std::string_view message) override { note("say " + std::string(message)); }
    void getInstance() override { note("getInstance"); }

private:
    void note(std::string call) { calls.push_back(std::move(call)); }
};

}  // namespace game
