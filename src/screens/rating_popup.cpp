/*
 * Asks for a rating, by the app store's own means on the first request and by a popup after that.
 * The popup's answers may store a lasting wish not to be asked again, which wantsNoRatingRequests
 * reads back for callers. askForRating doesn't look at that wish itself, so a caller that wants to
 * respect it has to check first.
 */
#include "screens/rating_popup.h"

#include <utility>

#include "services/links.h"
#include "shell/platform_shell.h"
#include "state/globals.h"
#include "state/settings.h"
#include "ui/popup.h"

namespace game {

namespace {

constexpr const char* askNoMore = "RateUsSure";

class RateUsScreen : public Popup {
public:
    bool init() override;

private:
    void addAnswers();
    // Its visibility is the only record of the player's choice; nothing is stored until the popup
    // is closed.
    MSSprite* tick_ = nullptr;
};

bool RateUsScreen::init() {
    auto* box = createMSSprite(*panel, "RateusPopupNew.png", {568, 334});
    createMSSprite(*panel, "RateusPopupNewTitle.png", {568, 509});
    createMSSprite(*panel, "RateusPopupNewStar.png", {568, 362});
    const auto text = [](Rgb colour, Size room, bool bold, int alignX = 0) {
        return TextStyle{
            .font = Latinotype, .size = 60, .colour = colour, .box = room, .alignX = alignX, .bold = bold};
    };
    addLabel(*box, "DO YOU LIKE THE GAME?", {265, 240}, text({157, 68, 0}, {380, 35}, true));
    addLabel(*box, "Ratings and suggestions will encourage us to provide more awesome content!", {261, 124},
             text({198, 125, 71}, {382, 66}, false));
    auto* never = addLabel(*box, "Don't ask again", {209, 65}, text({223, 156, 106}, {200, 22}, true, -1));
    // Anchored at its left edge, so the text begins at x 209 beside the box, however long the
    // translation is.
    never->anchor = {0, .5f};

    auto* check =
        button("RateUsBox.png", {493, 239}, {.after = 0}, [this] { tick_->visible = !tick_->visible; });
    tick_ = createMSSprite(*check, "RateUsCheck.png", {14, 15});
    tick_->visible = false;
    addAnswers();
    return true;
}

void RateUsScreen::addAnswers() {
    // Only here does the tick count: rating stores the wish in any case, and complaining leaves it
    // as it was.
    button("NewCommonCloseButton.png", {818, 482}, {}, [this] {
        if (tick_->visible) setBool(askNoMore, true);
        HidePopup();
    });

    auto* rate = button("RateusPopupNewRate.png", {681, 177}, {.after = 0}, [this] {
        shell().openUrl(links::storePage);
        setBool(askNoMore, true);
        HidePopup();
    });
    addLabel(*rate, "RATE US", rate->size().middle(), caption(80, {170, 50}, {36, 97, 18}));
    rate->run(forever(seq(scaleTo(.2f, 1.05f), scaleTo(.1f, 1))));

    auto* complain = button("RateusPopupNewComplain.png", {455, 177}, {.after = 0}, [this] {
        shell().OpenEmailComposer();
        later(.3f, [this] { HidePopup(); });
    });
    addLabel(*complain, "Complain", complain->size().middle(), caption(80, {170, 50}, {1, 82, 200}));
}

}  // namespace

void askForRating(Node& over) {
    // exchange sets the flag and returns its old value: false on the first call, which takes the
    // store's way, and true on later ones, which open the popup.
    if (std::exchange(hubHandOver.InAppReviewCalled, true))
        openOver<RateUsScreen>(over);
    else
        shell().InAppReviewOpen();
}

bool wantsNoRatingRequests() { return getBool(askNoMore); }

}  // namespace game
