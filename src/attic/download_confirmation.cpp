/*
 * Asks once more before a download: shows the size for the chosen mode, hands the mode to the
 * caller's callback on yes, and does nothing but close on no.
 */
#include "attic/download_confirmation.h"

#include "state/globals.h"
#include "state/truck_packs.h"

namespace game {

bool DownloadCnfrmP::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    const float megabytes =
        mode_ == DownloadMode::ThisTruck ? getTruckDownloadSize(level.RunningTruck) : getTruckDownloadSize();
    constexpr Rgb brown{198, 125, 68};
    addPlainLabel(*box, format("Download Size : %.1f MB", megabytes), {234, 166},
                  {.font = Latinotype, .size = 50, .colour = brown, .box = {380, 60}, .bold = true});
    addLabel(*box, "Are You Sure you want to Download ?", {224, 109},
             {.font = Latinotype, .size = 30, .colour = brown, .box = {350, 70}});

    // The picture names don't tell the answers apart here; the labels and callbacks do.
    auto* no = button("YesSmallButton.png", {441, 242}, {.lifted = true}, [this] { remove(); });
    auto* yes = button("ExitPopupNo.png", {648, 240}, {.after = .2f, .lifted = true}, [this] {
        // Called before remove(), since chosen_ and mode_ belong to this popup and may go with it.
        chosen_(mode_);
        remove();
    });
    addLabel(*no, "No", {72, 45}, caption(80, {no->size().w - 30, 50}, {37, 97, 5}));
    addLabel(*yes, "Yes", {122, 46}, caption(80, {yes->size().w - 30, 50}, {37, 97, 5}));
    return true;
}

}  // namespace game
