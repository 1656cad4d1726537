/*
 * Shows an update notice with one or two answers, depending on a flag in the shared online state.
 * Update opens the store page and leaves the popup standing; Nope! closes it and is missing when
 * the flag forces the update.
 */
#include "screens/new_version_popup.h"

#include "services/links.h"
#include "shell/platform_shell.h"
#include "state/globals.h"
#include "ui/popup.h"

namespace game {

namespace {

class NewUpgradeAvailbel : public Popup {
public:
    bool init() override;

private:
    void addAnswer(const char* text, const char* picture, float x, Rgb outline, Deed);
};

bool NewUpgradeAvailbel::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    addHeading("Update!");
    constexpr Rgb brown{165, 78, 14};
    addLabel(*box, "Do you want to update?", {229, 200},
             {.font = Latinotype, .size = 50, .colour = brown, .box = {383, 40}, .bold = true});
    addLabel(*box, "New Version Of The App Is Available, Please Update The App From Store!", {232, 125},
             {.font = Latinotype, .size = 35, .colour = brown, .box = {384, 105}});

    // Forced, Update stands alone in the middle at x 568; otherwise it moves right to 645 and
    // leaves room for Nope! at 449.
    const bool forced = online.isCloseBtnHide;
    addAnswer("Update", "YesBigButton.png", forced ? 568 : 645, {47, 101, 0},
              [] { shell().openUrl(links::storePage); });
    if (!forced) addAnswer("Nope!", "NoSmallButton.png", 449, {171, 34, 12}, [this] { HidePopup(); });
    return true;
}

// Places both answers at one height and fits the text to the picture, leaving 20 units free on
// either side.
void NewUpgradeAvailbel::addAnswer(const char* text, const char* picture, float x, Rgb outline, Deed act) {
    auto* answer = button(picture, {x, 245}, {}, std::move(act));
    addLabel(*answer, text, answer->size().middle(),
             {.font = Bernhardt,
              .size = 80,
              .box = {answer->size().w - 40, 40},
              .outline = outline,
              .outlineWidth = 3});
    popsIn(*answer);
}

}  // namespace

void openNewVersionPopup(Node& over) { openOver<NewUpgradeAvailbel>(over)->setZ(10000000); }

}  // namespace game
