/*
 * Answers the game's calls to its shell inside a desktop window and reports back through
 * shellEvents. The calls only start something: an advertisement, a leaderboard, a download or a
 * notice. tick() then runs down their times and follows the download, draw() paints what still has
 * time left, and key() ends one of them early. There is one notice at a time, and say() replaces
 * the last.
 */
#include "shell/desktop_shell.h"

#include <algorithm>
#include <cmath>

#include "engine/canvas.h"
#include "engine/format.h"
#include "shell/shell_events.h"

namespace game {

static constexpr double videoSeconds = 2, interstitialSeconds = 1, noticeSeconds = 3, leaderboardSeconds = 6;
static constexpr double lettersASecond = 12;  // a long notice stays until it is read
static constexpr std::string_view leaveQuestion = "Press Esc again to leave the game";

// account_ is built from options_, not from the argument, which has been moved from by then. This
// relies on options_ being declared before account_.
DesktopShell::DesktopShell(DesktopOptions options)
    : options_(std::move(options)), account_(options_.cloud, options_.user, !options_.offline) {
    setShell(this);
    shellEvents.GetCurrentVersion("1.0");
}

void DesktopShell::showVideoAd() { advertisement_ = {videoSeconds, true}; }

void DesktopShell::ShowFullScreenAd() {
    // An advertisement that is running stays, or a video would lose its reward to this one.
    if (!advertisement_) advertisement_ = {interstitialSeconds, false};
}

void DesktopShell::tick(double seconds) {
    noticeLeft_ -= seconds;
    leadersLeft_ -= seconds;
    account_.tick();
    if (download_) followDownload();
    if (advertisement_) playAdvertisement(seconds);
}

void DesktopShell::playAdvertisement(double seconds) {
    // Not only at the start: a window that comes back from the background resumes the stage.
    if (!eng::stage().paused()) shellEvents.PauseView();
    advertisement_->left -= seconds;
    if (advertisement_->left > 0) return;
    if (advertisement_->pays) shellEvents.getReward();
    endAdvertisement();
}

bool DesktopShell::key(char key) {
    constexpr char escape = 27;
    if (key != escape) return false;
    // One press ends one thing, and what is painted on top goes first. A cancelled download stays
    // in download_ until followDownload() sees its end.
    if (advertisement_)
        endAdvertisement();
    else if (leadersLeft_ > 0)
        leadersLeft_ = 0;
    else if (download_)
        download_->cancel();
    else
        return false;
    return true;
}

void DesktopShell::endAdvertisement() {
    // Reset before the game resumes: the other way round, an advertisement started from within
    // ResumeView() would be wiped out here.
    advertisement_.reset();
    shellEvents.ResumeView();
}

void DesktopShell::Show_Banner() { shellEvents.BannerAdShowFlag(); }
void DesktopShell::Hide_Banner() { shellEvents.BannerAdHideFlag(); }

void DesktopShell::ShowInternetMsg() { say("There is no internet connection"); }

void DesktopShell::signIn() {
    if (options_.offline) return ShowInternetMsg();
    account_.signIn();
    // The hub's leaderboard signs in, too, and shows nothing of it.
    say(translated("Signed In With Account") + ": " + options_.user);
}

void DesktopShell::submitScore(int score, std::string_view board) {
    account_.submitScore(std::string(board), score);
}

void DesktopShell::showLeaderboard(std::string_view board) {
    auto scores = account_.leaderboard(std::string(board));
    // No answer is not the same as an empty list, which shows the heading alone.
    if (!scores) return say("The leaderboard can't be reached");
    leaders_ = std::move(*scores);
    leadersLeft_ = leaderboardSeconds;
}

void DesktopShell::DownloadFileFromURL(const std::string& zip, int) {
    // For isDownloadRunning(), which is true only while all trucks are fetched. watchesDownload()
    // is true for a single zip as well.
    downloadsAll_ = false;
    download({zip});
}

void DesktopShell::downloadAllTruck(const std::vector<std::string>& zips) {
    downloadsAll_ = true;
    download(zips);
}

void DesktopShell::download(const std::vector<std::string>& zips) {
    if (options_.offline || options_.packs.empty()) {
        options_.offline ? ShowInternetMsg() : say("To download trucks, start the game with --packs ADDRESS");
        return shellEvents.downLoadCancelCallback(true);
    }
    // A download that is still there ends first: its thread is asked to stop and waited for.
    download_.emplace(options_.packs, zips, options_.patience);
    say("Esc cancels the download");
}

void DesktopShell::followDownload() {
    using enum PackDownload::State;
    const auto state = download_->report();
    if (state == Running) return;
    // report() may not be called after the end, so the download goes at once. Clearing the time
    // takes away the hint about Esc, which no longer holds, before a failure puts up its own
    // notice.
    download_.reset();
    noticeLeft_ = 0;
    if (state == Failed) say("The download failed. Please try again");
}

void DesktopShell::InAppReviewOpen() { say("On a phone, you could rate the game now"); }
void DesktopShell::OpenEmailComposer() { say("On a phone, you could write to us now"); }
void DesktopShell::openUrl(const std::string& address) {
    say(translated("On a phone, this opens") + " " + address);
}

void DesktopShell::getInstance() {
    // Leaves only while the question is still on the screen, 3 seconds for its 33 letters. If
    // another notice has replaced it, the question is asked again. The comparison works because
    // notice_ keeps the English text and draw() translates it.
    if (noticeLeft_ > 0 && notice_ == leaveQuestion && leave) return leave();
    say(leaveQuestion);
}

void DesktopShell::say(std::string_view message) {
    notice_ = message;
    // Up to 36 letters stay for 3 seconds; 60 letters stay for 5.
    noticeLeft_ = std::max(noticeSeconds, double(message.size()) / lettersASecond);
}

void DesktopShell::card(eng::Canvas& canvas, const eng::Rect& at, const std::string& text,
                        uint8_t opacity) const {
    canvas.box(at, {.colour = {20, 20, 30}, .opacity = opacity});
    const eng::TextStyle style{.font = "ARLRDBD.TTF", .size = 30, .box = {at.w, at.h}, .shrink = true};
    canvas.text(text, inLanguage(style), {.x = at.centre().x, .y = at.centre().y}, {.5f, .5f}, {});
}

// The best eight, and the player wherever he stands.
void DesktopShell::drawLeaderboard(eng::Canvas& canvas) const {
    const auto [w, h] = eng::stage().design();
    eng::Rect row{w / 2 - 280, h / 2 + 160, 560, 70};
    card(canvas, row, translated("Leaderboard"), 245);
    row.h = 46;
    for (int place = 0; const auto& [user, best] : leaders_) {
        // place also counts the rows left out, so a player in place 12 comes right below the
        // eighth row and still reads 12.
        if (++place > 8 && user != options_.user) continue;
        row.y -= row.h;
        card(canvas, row,
             eng::format("%d.  %s:  %s %d", place, user.c_str(), translated("Level").c_str(), best), 225);
    }
}

void DesktopShell::draw(eng::Canvas& canvas) const {
    const auto [w, h] = eng::stage().design();
    if (leadersLeft_ > 0) drawLeaderboard(canvas);
    // Painted over the leaderboard, and the notice over both. Rounding up shows 1 s until the very
    // end, not 0.
    if (advertisement_)
        card(canvas, {0, 0, w, h},
             translated("Advertisement") + eng::format(", %.0f s", std::ceil(advertisement_->left)), 235);
    if (noticeLeft_ > 0) card(canvas, {w / 2 - 360, 60, 720, 60}, translated(notice_), 215);
}

}  // namespace game
