// The app around the game: videos, banner, account, downloads, store page. On a phone it is the app's own
// part; here it is a stand-in.
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "shell/cloud_document.h"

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

    // Cloud documents. Neither the user nor a document's name is ever empty. For all documents at once the
    // shell asks the game which there are. A read of all tells only those that exist, and then that it is
    // done.
    virtual void readDataFromDocument(const std::string& /*user*/, const std::string& /*document*/,
                                      const std::vector<std::string>& /*keys*/) {}
    virtual void addDataToDocument(const std::string& /*user*/, const CloudDocument&) {}
    virtual void readDataFromAllDocument(const std::string& /*user*/) {}
    virtual void addDataToDocumentAll(const std::string& /*user*/) {}

    // Truck packs
    virtual void DownloadFileFromURL(const std::string& /*zip*/, int /*truck*/) {}
    virtual void downloadAllTruck(const std::vector<std::string>& /*zips*/) {}
    virtual bool isDownloadRunning() { return false; }
    virtual bool watchesDownload() { return false; }  // one runs, and the shell ends it if it stands still

    // The app
    virtual bool isNewVersionAvailabel() { return false; }
    virtual void InAppReviewOpen() {}
    virtual void OpenEmailComposer() {}
    virtual void openUrl(const std::string& /*address*/) {}
    virtual void say(std::string_view /*message*/) {}  // one short notice over the game
    virtual void getInstance() {}  // the back key on the title: the player may want to leave

    // A phone offers these, too. No screen asks for them.
    virtual void loadInterstitialAD() {}
    virtual void loadRewardAD() {}
    virtual void loadRewardVideo() {}
    virtual void showRewardInterstitial() {}
    virtual void MoreAppBTNOnClickListener() {}
    virtual void rateThisApp() {}
    virtual float GetSoundDuration(const std::string& /*file*/) { return .5f; }  // seconds
    virtual void setMultiTouchOn(bool) {}
    virtual void updateLevelScroe(const std::string& /*user*/, const std::string& /*document*/,
                                  const std::string& /*key*/, int /*value*/) {}
    virtual void updateDocument(const std::string& /*user*/, const std::string& /*document*/,
                                const std::string& /*key*/, int /*value*/) {}
    virtual void addTextsToDocument(const std::string& /*user*/, const std::string& /*document*/,
                                    const std::vector<std::string>& /*keys*/,
                                    const std::vector<std::string>& /*texts*/) {}
};

PlatformShell& shell();         // the silent one until another is set
void setShell(PlatformShell*);  // not owned; null: the silent one again

}  // namespace game
