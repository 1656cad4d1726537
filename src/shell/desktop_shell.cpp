#include "shell/desktop_shell.h"

#include <cmath>

#include "engine/canvas.h"
#include "engine/format.h"
#include "shell/shell_events.h"

namespace game {

static constexpr double videoSeconds = 2, interstitialSeconds = 1, noticeSeconds = 3;
static constexpr std::string_view leaveQuestion = "Press Esc again to leave the game";

DesktopShell::DesktopShell() {
    setShell(this);
    shellEvents.GetCurrentVersion("1.0");
}

void DesktopShell::showVideoAd() { advertisement_ = {videoSeconds, true}; }

void DesktopShell::ShowFullScreenAd() {
    if (!advertisement_) advertisement_ = {interstitialSeconds, false};
}

void DesktopShell::tick(double seconds) {
    noticeLeft_ -= seconds;
    if (!advertisement_) return;
    // Not only at the start: a window that comes back from the background resumes the stage.
    if (!eng::stage().paused()) shellEvents.PauseView();
    advertisement_->left -= seconds;
    if (advertisement_->left > 0) return;
    if (advertisement_->pays) shellEvents.getReward();
    endAdvertisement();
}

bool DesktopShell::key(char key) {
    constexpr char escape = 27;
    if (key == 'o') {
        online_ = !online_;
        say(online_ ? "Online again" : "Offline");
        return true;
    }
    if (key != escape || !advertisement_) return false;
    endAdvertisement();
    return true;
}

void DesktopShell::endAdvertisement() {
    advertisement_.reset();
    shellEvents.ResumeView();
}

void DesktopShell::Show_Banner() { shellEvents.BannerAdShowFlag(); }
void DesktopShell::Hide_Banner() { shellEvents.BannerAdHideFlag(); }

void DesktopShell::ShowInternetMsg() { say("There is no internet connection"); }
void DesktopShell::signIn() { say("Signing in isn't possible yet"); }
void DesktopShell::submitScore(int score, std::string_view board) {
    eng::log("score %d on board %.*s", score, int(board.size()), board.data());
}
void DesktopShell::showLeaderboard(std::string_view) { say("There is no leaderboard yet"); }

void DesktopShell::DownloadFileFromURL(const std::string&, int) { downloadAllTruck({}); }
void DesktopShell::downloadAllTruck(const std::vector<std::string>&) {
    say("More trucks can't be downloaded yet");
    shellEvents.downLoadCancelCallback(true);
}

void DesktopShell::InAppReviewOpen() { say("On a phone, you could rate the game now"); }
void DesktopShell::OpenEmailComposer() { say("On a phone, you could write to us now"); }
void DesktopShell::openUrl(const std::string& address) { say("On a phone, this opens " + address); }

void DesktopShell::getInstance() {
    if (noticeLeft_ > 0 && notice_ == leaveQuestion && leave) return leave();
    say(leaveQuestion);
}

void DesktopShell::say(std::string_view message) {
    notice_ = message;
    noticeLeft_ = noticeSeconds;
}

static void card(eng::Canvas& canvas, const eng::Rect& at, const std::string& text, uint8_t opacity) {
    canvas.box(at, {.colour = {20, 20, 30}, .opacity = opacity});
    const eng::TextStyle style{.font = "ARLRDBD.TTF", .size = 30, .box = {at.w, at.h}, .shrink = true};
    canvas.text(text, style, {.x = at.centre().x, .y = at.centre().y}, {.5f, .5f}, {});
}

void DesktopShell::draw(eng::Canvas& canvas) const {
    const auto [w, h] = eng::stage().design();
    if (advertisement_)
        card(canvas, {0, 0, w, h}, eng::format("Advertisement, %.0f s", std::ceil(advertisement_->left)),
             235);
    if (noticeLeft_ > 0) card(canvas, {w / 2 - 360, 60, 720, 60}, notice_, 215);
}

}  // namespace game
