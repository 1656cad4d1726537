// The app shell in a desktop window. Advertisements are a dark screen that counts down, the cloud is a
// folder, and what only a phone can do is answered with a short notice.
#pragma once
#include <functional>
#include <optional>

#include "engine/sprites.h"
#include "shell/desktop/folder_account.h"
#include "shell/desktop/pack_download.h"
#include "shell/desktop_options.h"
#include "shell/platform_shell.h"

namespace game {

// The game's shell for as long as it lives. The window ticks it in real time, also while the stage is paused,
// and draws it over the game.
class DesktopShell : public PlatformShell {
public:
    explicit DesktopShell(DesktopOptions = {});
    ~DesktopShell() override { setShell(nullptr); }

    std::function<void()> leave;  // closes the window
    std::function<std::string(const std::string&)> translated = [](const std::string& english) {
        return english;
    };
    std::function<eng::TextStyle(eng::TextStyle)> inLanguage = std::identity();  // for what is translated

    void tick(double seconds);
    void draw(eng::Canvas&) const;
    // Esc closes an advertisement early, without a reward, or the leaderboard, or it cancels a download.
    // False: the key is the game's.
    bool key(char);

    bool isVideoAdLoaded() override { return !options_.offline; }
    void showVideoAd() override;
    void ShowFullScreenAd() override;
    void Show_Banner() override;
    void Hide_Banner() override;
    bool CheckInternetConnection() override { return !options_.offline; }
    void ShowInternetMsg() override;
    void signIn() override;
    void signOut() override { account_.signOut(); }
    void submitScore(int score, std::string_view board) override;
    void showLeaderboard(std::string_view board) override;
    void readDataFromDocument(const std::string&, const std::string& document,
                              const std::vector<std::string>&) override {
        account_.read(document);
    }
    void addDataToDocument(const std::string&, const CloudDocument& document) override {
        account_.write(document);
    }
    void readDataFromAllDocument(const std::string&) override { account_.readAll(); }
    void addDataToDocumentAll(const std::string&) override { account_.writeAll(); }
    void DownloadFileFromURL(const std::string& zip, int truck) override;
    void downloadAllTruck(const std::vector<std::string>& zips) override;
    bool isDownloadRunning() override { return download_ && downloadsAll_; }
    bool watchesDownload() override { return download_.has_value(); }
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
    void playAdvertisement(double seconds);
    void endAdvertisement();
    void download(const std::vector<std::string>& zips);
    void followDownload();
    void card(eng::Canvas&, const eng::Rect& at, const std::string& text, uint8_t opacity) const;
    void drawLeaderboard(eng::Canvas&) const;

    DesktopOptions options_;
    FolderAccount account_;
    std::optional<Advertisement> advertisement_;
    std::optional<PackDownload> download_;
    bool downloadsAll_ = false;
    std::string notice_;
    std::vector<FolderAccount::Score> leaders_;
    double noticeLeft_ = 0, leadersLeft_ = 0;  // seconds
};

}  // namespace game
