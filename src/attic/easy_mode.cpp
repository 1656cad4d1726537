/*
 * Asks whether to switch to the easy mode, where Cancel just closes and Select sets the mode for
 * the run, passes it to a ModeSwitch if the parent has one, and then closes.
 */
#include "attic/easy_mode.h"

#include "attic/spare_controls.h"
#include "state/globals.h"
#include "ui/popup.h"

namespace game {

namespace {

constexpr SoundEffect opens{"level popup up in.mp3"};

class ChangeDifficulty : public Popup {
public:
    bool init() override;
};

bool ChangeDifficulty::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    addHeading("Easy Mode!");
    addLabel(*box, "You have Selected Easy Mode. Level Targets Difficulty Will Be Easier.", {228, 120},
             {.font = Latinotype, .size = 80, .colour = {198, 125, 68}, .box = {420, 100}, .bold = true});
    auto* cancel = button("ExitPopupNo.png", {485, 242}, {.after = .4f}, [this] { remove(); });
    addLabel(*cancel, "Cancel", {122, 45}, caption(80, {cancel->size().w - 30, 60}, {1, 61, 133}, 3));
    auto* select = button("YesSmallButton.png", {694, 242}, {.after = .4f}, [this] {
        frame.DifficultyMode = Easy;
        // The switch is looked for from the parent, so the popup must still be attached: remove()
        // comes last.
        if (auto* modes = parent()->find<ModeSwitch>()) modes->ModeAction(Easy);
        remove();
    });
    addLabel(*select, "Select", {74, 43}, caption(80, {select->size().w - 30, 60}, {37, 96, 5}, 3));

    dim->opacity = 200;
    // Swells to 1.1 in a tenth of a second, sounds at the peak, then settles at 1.
    panel->run(seq(scaleTo(.1f, 1.1f), call([] { opens(); }), scaleTo(.1f, 1)));
    return true;
}

}  // namespace

void openEasyModeQuestion(Node& over) { over.add(create<ChangeDifficulty>(), 100); }

}  // namespace game
