/*
 * Holds three popups around fetching truck packs: the choice between one truck and all, the
 * progress, and the notice at the end. The choice only reports a mode to its opener and starts no
 * download itself. The progress popup reads online.DW_Percentage on each update, so whoever
 * downloads has only to keep that number current. The last one leads back to a new hub by way of a
 * loading scene.
 */
#include "services/download_popups.h"

#include "shell/platform_shell.h"
#include "state/truck_packs.h"
#include "ui/doors.h"
#include "ui/loading_scene.h"

namespace game {

// ---- The question ----

static constexpr Rgb brown{184, 118, 79};

bool DownloadAsk::init() {
    auto* box = createMSSprite(*panel, "DwnldAskPopup.png", {603, 361});
    const auto [w, h] = box->size();
    addLabel(*box, "To Enjoy new Restaurant Please Select any one option below.", {w / 2, h - 60},
             {.font = Latinotype, .size = 40, .colour = brown, .box = {w / 1.5f, 70}});
    onTap(*createMSSprite(*panel, "NewCommonCloseButton.png", {870, 462}), {.lifted = true},
          [this] { remove(); });
    addChoice(DownloadMode::ThisTruck, "DwnldAskThis.png", {458, 335}, "Download This Truck", {1, 92, 146},
              getTruckDownloadSize(level.RunningTruck));
    addChoice(DownloadMode::AllTrucks, "DwnldAskAll.png", {735, 335}, "Download All Truck", {4, 120, 20},
              getTruckDownloadSize());
    createMSSprite(*panel, "DwnldAskLine.png", {597, 321});
    return true;
}

void DownloadAsk::addChoice(DownloadMode mode, const char* picture, Vec2 at, const char* title, Rgb outline,
                            float megabytes) {
    // Without a network the popup stays open, so the player can try again. Otherwise chosen_ is
    // called before remove, since it belongs to the popup.
    auto* choice = button(picture, at, {.lifted = true}, [this, mode] {
        if (!shell().CheckInternetConnection()) return shell().ShowInternetMsg();
        chosen_(mode);
        remove();
    });
    const float w = choice->size().w;
    TextStyle style = caption(25, {w - 20, 80}, outline, 3);
    if (frame.LanguageID == 0) style.lineGap = -10;
    addLabel(*choice, title, {127, 42}, style);
    // Only the word is translated; the number is appended after it, so 12.34 gives "Size : 12.3
    // MB" in English.
    addPlainLabel(*choice, MultiLanguage("Size") + format(" : %0.1f MB", megabytes), {w / 2, -20},
                  inLanguage({.font = Latinotype, .size = 25, .colour = brown, .box = {w - 20, 50}}));
}

// ---- The progress ----

bool DownloadPopup::init() {
    // Cleared before the first update: a 100 left from an earlier download would end the updates
    // at once.
    online.isDownloadCancel = false;
    online.DW_Percentage = 0;
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    addHeading("Downloading", {.box = {260, 40}});
    percent_ = addPlainLabel(*box, "", {230, 183},
                             {.font = RoundedArial, .size = 50, .colour = {12, 125, 0}, .box = {260, 55}});
    auto* track = createMSSprite(*panel, "DW_ProgressBack.png", {578, 352});
    bar_ = addBar(*track, "DW_ProgressFill.png");
    marker_ = createMSSprite(*track, "DW_ProgressIcon.png", {});
    addPleaseWait();
    // Switched on before the first update, which may switch it off again at 100. That first call
    // also fills in the percentage and places the marker, which were made without either.
    updates(true);
    update(0);
    return true;
}

void DownloadPopup::addPleaseWait() {
    TextStyle style{
        .font = Latinotype, .size = 40, .colour = {165, 75, 14}, .box = {300, 50}, .alignX = 1, .alignY = -1};
    // The words end at 655 and the dots begin at 658, each anchored on that side, so the words
    // don't shift as the dots change.
    auto* words = addLabel(*panel, "Please Wait", {655, 264}, style);
    words->anchor = {1, 0};
    style.alignX = -1;
    auto* dots = addPlainLabel(*panel, "", {658, 264}, style);
    dots->anchor = {0, 0};
    // Each step waits first and then writes. One round takes 3.3 seconds: blank for .5, one dot
    // and two dots for .4 each, three dots for 2.
    const auto after = [dots](float seconds, const char* text) {
        return seq(wait(seconds), call([dots, text] { dots->set(text); }));
    };
    dots->run(forever(seq(after(.5f, "."), after(.4f, ".."), after(.4f, "..."), after(2, ""))));
}

void DownloadPopup::update(float) {
    const int percent = online.DW_Percentage;
    const auto [w, h] = marker_->parent()->size();
    percent_->set(format("%d %%", percent));
    bar_->setPercent(float(percent));
    // On a track 400 wide, 25 percent puts the marker at 100, level with the end of the fill.
    marker_->pos = {w * float(percent) / 100, h / 2};
    // Reaching 100 only stops the updates; the popup doesn't close itself here.
    if (percent >= 100) updates(false);
}

// ---- The end ----

bool DownloadComplete::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {568, 360});
    addLabel(*box, "All Truck Downloaded Successfullly, Please Reload Game to Enjoy Downloaded Trucks!",
             {234, 166},
             {.font = Latinotype, .size = 80, .colour = {198, 125, 68}, .box = {380, 100}, .bold = true});
    // The hub is made when the 3 seconds are over and not at the tap, and the loading scene covers
    // the popup until then.
    auto* reload = button("ExitPopupNo.png", {568, 245}, {}, [this] {
        add(create<LoadingScene>(), 10000);
        later(3, [] { stage().replace(doors.hub()); });
    });
    addLabel(*reload, "Reload", {122, 46}, caption(80, {reload->size().w - 30, 50}, {37, 97, 5}));
    return true;
}

}  // namespace game
