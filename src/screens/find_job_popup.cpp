/*
 * Builds a popup with one message and one button that hands the search for a level to the hub's
 * FindKeys(), and plays its own entrance at the end of init().
 */
#include "screens/find_job_popup.h"

#include "screens/hub.h"
#include "ui/popup.h"

namespace game {

namespace {

class FindJob : public Popup {
public:
    FindJob() : Popup({.dim = "Complete_PopupBgPurple.png", .tells = Tells::Nothing}) {}
    bool init() override;
};

bool FindJob::init() {
    auto* box = createMSSprite(*panel, "NEWFindJobPopup.png", {568, 350});
    auto* message = addLabel(*panel, "No extra level. Please try the latest level!", {568, 378},
                             {.font = Latinotype, .size = 35, .colour = {174, 94, 41}, .box = {376, 122}});
    auto* go = button("SSExtjobBTN.png", {568, 255}, {.after = .2f}, [this] {
        if (auto* hub = above<TruckSelectionScreen>()) hub->FindKeys();
        remove();
    });
    addLabel(*go, "Go To Level", go->size().middle(),
             {.font = Bernhardt, .size = 32, .box = {160, 32}, .outline = {17, 113, 23}, .outlineWidth = 2});

    PopupIn_SFX();
    // Message and button are siblings of the box on the panel, so each gets its own effect with
    // its own number.
    PopupJellyEffect(*box, .1f);
    PopupJellyEffect(*message, .3f);
    PopupJellyEffect(*go, .4f);
    dim->run(seq(wait(.1f), fadeIn(.3f)));
    // The dim layer waits .1 and fades for .3 seconds, so taps count again when it is done at .4.
    ignoreTaps(.4f);
    return true;
}

}  // namespace

void openFindJobPopup(Node& startPopup) { startPopup.add(create<FindJob>(), 10000); }

}  // namespace game
