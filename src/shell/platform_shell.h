// The app around the game: videos, banner, account, downloads, store page. On a phone it is the app's own
// part; here it is a stand-in.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace game {

// The game asks, on the main loop, and every call returns at once. What takes time is answered later, through
// shell_events.h, at the start of a frame. As it stands, this class is the silent shell: offline, nothing to
// show, nothing to answer.
class PlatformShell {
public:
    virtual ~PlatformShell() = default;

    // Advertisements
    virtual bool isVideoAdLoaded() { return false; }
    virtual void showVideoAd() {}
    virtual void ShowFullScreenAd() {}
    virtual void Show_Banner() {}
    virtual void Hide_Banner() {}
    virtual void CrossPromotion_ShowMoreButton() {}
    virtual void CrossPromotion_HideMoreButton() {}
    // Whether the title is showing
    virtual void CrossPromotion_ShowHomeScreenPopup(bool /*onTitle*/) {}

    // Network, account, scores
    virtual bool CheckInternetConnection() { return false; }
    virtual void ShowInternetMsg() {}
    virtual void signIn() {}
    virtual void signOut() {}
    virtual void submitScore(int /*score*/, std::string_view /*board*/) {}
    virtual void showLeaderboard(std::string_view /*board*/) {}

    // Truck packs
    virtual void DownloadFileFromURL(const std::string& /*zip*/, int /*truck*/) {}
    virtual void downloadAllTruck(const std::vector<std::string>& /*zips*/) {}
    virtual bool isDownloadRunning() { return false; }

    // The app
    virtual bool isNewVersionAvailabel() { return false; }
    virtual void InAppReviewOpen() {}
    virtual void OpenEmailComposer() {}
    virtual void openUrl(const std::string& /*address*/) {}
    virtual void say(std::string_view /*message*/) {}  // one short notice over the game
    virtual void getInstance() {}  // the back key on the title: the player may want to leave
};

PlatformShell& shell();         // the silent one until another is set
void setShell(PlatformShell*);  // not owned; null: the silent one again

}  // namespace game
