/*
 * Builds a popup with two lines of text and an OK button, and opens it over the running scene. The
 * tag joins the two halves of openVideoError: it is set on the new popup, and a later call that
 * finds it in the scene does nothing.
 */
#include "services/video_error.h"

#include "state/globals.h"
#include "ui/popup.h"

namespace game {

namespace {

constexpr int videoErrorTag = 582582;
constexpr Rgb brown{159, 78, 27};

class VideoLoadError : public Popup {
public:
    VideoLoadError() : Popup({.dim = "Complete_PopupBgPurple.png", .tells = Tells::Nothing}) {}
    bool init() override;
};

bool VideoLoadError::init() {
    pos = {frame.WidthAdjust, frame.HeightAdjust};
    auto* box = createMSSprite(*panel, "VE_PopupBG.png", {568, 344});
    addLabel(
        *box, "Ads", {275, 279},
        {.font = Latinotype, .size = 50, .box = {150, 55}, .shadow = {152, 22, 65}, .shadowBy = {-3, -2}});
    addLabel(*box, "Something went wrong, Please try again", {230, 192},
             {.font = Latinotype, .size = 45, .colour = brown, .box = {410, 85}, .lineGap = -8});
    addLabel(*box, "Or Check internet", {230, 124},
             {.font = Latinotype, .size = 30, .colour = brown, .box = {240, 35}});
    auto* ok = button("VE_OKBTN.png", {575, 247}, {}, [this] { HidePopup(); });
    addLabel(*ok, "OK", {160, 43}, caption(45, {180, 65}, {0, 0, 0}));
    return true;
}

}  // namespace

void openVideoError() {
    // The search covers the running scene alone, so the tag must be given to each popup opened
    // here, or the next call would lay a second one over it.
    Scene& scene = *stage().scene();
    if (scene.tagged(videoErrorTag)) return;
    auto* popup = openOver<VideoLoadError>(scene);
    popup->tag = videoErrorTag;
    // Far above the other layers used for popups, such as 100000 for the sync.
    popup->setZ(10000000);
}

}  // namespace game
