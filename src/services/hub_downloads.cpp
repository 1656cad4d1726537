/*
 * Opens the download popups over the hub and follows what the shell reports, by polling flags and
 * a percentage that are shared with it. A choice in the question leads through
 * DownloadCnfrmCallback either to fetch for one truck or to the bar for all. One pack is followed
 * in update, which ends in arrived, a cancel or giveUp. The bar is followed by a timer that looks
 * once a second and compares online.isDownloadStart with what the last look found.
 */
#include "services/hub_downloads.h"

#include <utility>

#include "services/all_packs.h"
#include "shell/platform_shell.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/truck_packs.h"
#include "ui/loading_scene.h"

namespace game {

// The loading scene goes in at one less, so a popup of this class lies above it.
static constexpr int overAll = 100001;

bool HubDownloads::init() {
    constexpr Rgb black{0, 0, 0};
    bar_ = createMSSprite(*this, "TSDW_Base.png", {798, 550});
    bar_->visible = false;
    addLabel(*bar_, "Downloading", {bar_->size().w / 2, 28},
             {.font = RoundedArial, .size = 22, .colour = black, .box = {100, 22}});
    auto* track = createMSSprite(*bar_, "TSDW_Back.png", {98, 10}, 1);
    fill_ = addBar(*track, "TSDW_Fill.png");
    percent_ = addPlainLabel(*track, "", track->size().middle(),
                             {.font = RoundedArial, .size = 20, .colour = black, .box = {50, 20}});
    // The first look comes at once, so a download that already runs when the hub is built has its
    // bar without a second's delay.
    updateDownloadProgress();
    every("bar", 1, [this] { updateDownloadProgress(); });
    updates(true);
    return true;
}

// It takes the touches at once, and is seen a moment later.
template <class P, class... Args>
P* HubDownloads::open(float after, Args... args) {
    P* popup = create<P>(args...);
    parent()->add(popup, overAll);
    popup->visible = false;
    popup->once("show", after, [popup] { popup->appear(); });
    return popup;
}

// RunningTruck is set even when the answer is false. True also covers a question that is already
// open, which is left as it is.
bool HubDownloads::AskForDownload(int truck) {
    level.RunningTruck = truck;
    // The bar still stands for three seconds after a download of all has ended, and until then no
    // new question is opened.
    if (shell().isDownloadRunning() || bar_->visible) return false;
    if (!parent()->find<DownloadAsk>())
        open<DownloadAsk>(.1f, [this, truck](DownloadMode mode) { DownloadCnfrmCallback(mode, truck); });
    return true;
}

void HubDownloads::sayItRuns(const Node& card) {
    constexpr int bubbleTag = 112241;
    Node& hub = *parent();
    // A second tap replaces the bubble of the first instead of laying another over it.
    hub.removeTag(bubbleTag);
    // A card's pos counts within its own parent, so it goes by way of world coordinates into those
    // of the hub.
    const Vec2 foot = hub.fromWorld(card.parent()->toWorld(card.pos));
    auto* bubble = createMSSprite(hub, "Common_HintPopup.png", foot + Vec2{0, 190}, 1000000);
    bubble->tag = bubbleTag;
    bubble->anchor = {.1f, 0};
    bubble->scale = {0, 0};
    addLabel(*bubble, "Download Already Running!", {113, 56},
             {.font = RoundedArial,
              .size = 60,
              .colour = {0, 0, 0},
              .box = {194, 56},
              .outline = {255, 255, 255},
              .outlineWidth = 1});
    bubble->run(seq(eased(Ease::BounceOut, scaleTo(.2f, 1)), wait(2), call([bubble] { bubble->remove(); })));
}

// Setting tracking_ here makes the next look count this as a run, even if the download has ended
// by then.
void HubDownloads::DownloadCnfrmCallback(DownloadMode mode, int truck) {
    if (mode == DownloadMode::ThisTruck)
        fetch(truck);
    else if (startDownloadOfAll())
        showBar(), tracking_ = true;
}

// ---- One pack ----

void HubDownloads::fetch(int truck) {
    if (isTruckDownloaded(truck)) return;
    setBool(keys::packArrived, false);  // each pack of an earlier download of all has set it
    // Replacing the whole struct also sets the percentage and both clocks back to zero for the new
    // download.
    single_ = {truck, open<DownloadPopup>(1)};
    shell().DownloadFileFromURL(getZipFileName(truck), truck);
}

void HubDownloads::update(float dt) {
    if (online.isDownloadStart)
        tracking_ = true;  // the settings' download may be over before the bar's next look
    if (!single_.popup) return;
    const bool reported = getBool(keys::packArrived);
    // The report alone isn't enough: the truck's files must be found too. This stands before the
    // cancel, so a pack that is complete wins over a cancel in the same frame.
    if (reported && isTruckDownloaded(single_.truck)) return arrived();
    if (std::exchange(online.isDownloadCancel, false)) return single_.popup->remove();

    // The percentage also stands still while a file of unknown length comes. Only the shell sees the bytes.
    const bool moved = std::exchange(single_.percent, online.DW_Percentage) != online.DW_Percentage;
    if (moved || shell().watchesDownload()) single_.withoutProgress = 0;
    // Two clocks run. A percentage that stands at 40 for 60 seconds ends the wait, unless the
    // shell watches the download itself. Once the pack is reported, its files have 3 seconds in
    // all to be found.
    single_.withoutProgress += dt;
    if (reported) single_.withoutFiles += dt;
    if (single_.withoutFiles >= 3 || single_.withoutProgress >= 60) giveUp();
}

void HubDownloads::arrived() {
    setBool(keys::packArrived, false);
    single_.popup->remove();
    hub_.showTrucks();
    auto* loading = create<LoadingScene>();
    parent()->add(loading, overAll - 1);
    // The truck's number is copied, since single_ may belong to another download when the three
    // seconds are over.
    once("enter", 3, [this, loading, truck = single_.truck] {
        loading->remove();
        hub_.enter(truck);
    });
}

// The progress popup has no button. The question has: to try again, or to leave it.
void HubDownloads::giveUp() {
    single_.popup->remove();
    AskForDownload(single_.truck);
}

// ---- All packs ----

void HubDownloads::showBar() {
    // A new run may begin within the three seconds after the last one. Without this the old timer
    // would hide its bar.
    cancel("all ended");
    bar_->visible = true;
    fill_->setPercent(float(online.DW_Percentage));
    percent_->set(format("%d %%", online.DW_Percentage));
}

// When the flag falls from true to false, ran is true and tracking_ false: the bar shows the last
// percentage and the timer starts. The look after that finds both false and does nothing. The
// timer must be set after showBar, which cancels it.
void HubDownloads::updateDownloadProgress() {
    const bool ran = std::exchange(tracking_, online.isDownloadStart);
    if (ran || tracking_) showBar();
    if (ran && !tracking_) once("all ended", 3, [this] { allEnded(); });
}

void HubDownloads::allEnded() {
    bar_->visible = false;
    hub_.showTrucks();
    if (!downloadAllTruck(true)) open<DownloadComplete>(0);
}

}  // namespace game
