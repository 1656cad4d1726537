// The app shell in a desktop window. Advertisements are a dark screen that counts down; what only a phone can
// do is answered with a short notice.
#pragma once
#include <functional>
#include <optional>

#include "shell/platform_shell.h"

namespace eng {
class Canvas;
}

namespace game {

// The game's shell for as long as it lives. The window ticks it in real time, also while the stage is paused,
// and draws it over the game.
class DesktopShell : public PlatformShell {
public:
    DesktopShell();
    ~DesktopShell() override { setShell(nullptr); }

    std::function<void()> leave;  // closes the window

    void tick(double seconds);
    void draw(eng::Canvas&) const;
    // Esc closes an advertisement early, without a reward; O goes offline and online again. False: the key is
    // the game's.
    bool key(char);

    bool isVideoAdLoaded() override { return online_; }
    void showVideoAd() override;
    void ShowFullScreenAd() override;
    void Show_Banner() override;
    void Hide_Banner() override;
    bool CheckInternetConnection() override { return online_; }
    void ShowInternetMsg() override;
    void signIn() override;
    void submitScore(int score, std::string_view board) override;
    void showLeaderboard(std::string_view board) override;
    void DownloadFileFromURL(const std::string& zip, int truck) override;
    void downloadAllTruck(const std::vector<std::string>& zips) override;
    void InAppReviewOpen() override;
    void OpenEmailComposer() override;
    void openUrl(const std::string& address) override;
    void say(std::string_view message) override;
    void getInstance() override;

private:
    struct Advertisement {
        double left;  // seconds
        bool pays;
    };
    void endAdvertisement();
    std::optional<Advertisement> advertisement_;
    std::string notice_;
    double noticeLeft_ = 0;
    bool online_ = true;
};

}  // namespace game
