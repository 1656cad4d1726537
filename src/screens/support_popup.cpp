/*
 * Shows an invitation with the chat group's link written out and a button that opens it. The popup
 * class is seen only here; other code gets it through a single function that lays it over a given
 * node.
 */
#include "screens/support_popup.h"

#include "services/links.h"
#include "shell/platform_shell.h"
#include "ui/popup.h"

namespace game {

namespace {

class SupportPopup : public Popup {
public:
    SupportPopup() : Popup({.tells = Tells::Nothing}) {}
    bool init() override;
};

bool SupportPopup::init() {
    auto* box = createMSSprite(*panel, "New_SettingPopup.png", {568, 341});
    addHeading("Support", {.at = {582, 519}, .scale = 1});
    closeButton({785, 501});
    addLabel(*box,
             "Hey! Now You Can Communicate With Us Directly By Joining Our Chat Group. Where You Can Give "
             "Your Ideas And Suggestions To Improve The Game. Let's Create The Best Game Together!",
             {225, 228}, {.font = Latinotype, .size = 50, .colour = {137, 75, 27}, .box = {375, 170}});
    addPlainLabel(*box, links::chatGroup, {225, 125},
                  {.font = Bernhardt, .size = 24, .colour = {64, 140, 62}, .box = {400, 32}});

    auto* join = button("ExitPopupNo.png", {575, 224}, {.after = 0}, [this] {
        shell().openUrl(links::chatGroup);
        // The popup closes 0.3 seconds after the link was handed to the shell, not in the same
        // step.
        later(.3f, [this] { HidePopup(); });
    });
    addLabel(*join, "Join", {120, 46}, caption(60, {180, 60}, {5, 104, 218}, 3));
    popsIn(*join);
    return true;
}

}  // namespace

void openSupportPopup(Node& over) { openOver<SupportPopup>(over)->setZ(1000); }

}  // namespace game
