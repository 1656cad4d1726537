/*
 * Tells the player how many keys a locked truck still asks for, and offers to look for more.
 * init() builds what is the same for all trucks; ShowPopup() adds story, picture and count for the
 * one that was tapped and then starts the common entrance. The find button passes the task to the
 * hub's FindKeys().
 */
#include "screens/locked_truck_popup.h"

#include "screens/hub.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "ui/popup.h"

namespace game {

namespace {

class EarlyUnlockScreen : public Popup {
public:
    bool init() override;
    void ShowPopup(int truck);

private:
    void addTruck(int truck);
    void addKeyCount(int truck);
    MSSprite* box_ = nullptr;
};

bool EarlyUnlockScreen::init() {
    box_ = createMSSprite(*panel, "LevelScreenNewOne_Popup.png", {568, 320});
    auto* sign = createMSSprite(*panel, "NotEnoughbox.png", {714, 382});
    sign->scale = {.5f, .5f};
    // A child of the sign, which is scaled by half, so size 80 appears as 40 and the box of 500 as
    // 250.
    addLabel(*sign, "Not Enough Keys", sign->size().middle(),
             {.font = Bernhardt, .size = 80, .box = {500, 80}, .outline = {6, 103, 176}, .outlineWidth = 2});

    const TapStyle slow{.after = .5f, .lifted = true};
    button("NewCommonCloseButton.png", {878, 523}, slow, [this] { remove(); });
    auto* find = button("NEFindKeyButton.png", {733, 184}, slow, [this] {
        // The hub is searched upwards from this popup, so it has to come before remove(). Without
        // a hub above, the popup just closes.
        if (auto* hub = above<TruckSelectionScreen>()) hub->FindKeys();
        remove();
    });
    addLabel(*find, "Find Keys", find->size().middle(),
             {.font = Bernhardt, .size = 70, .box = {200, 70}, .outline = {0, 71, 134}, .outlineWidth = 2});
    return true;
}

// Needs box_ from init(), as addTruck() writes the story on it.
void EarlyUnlockScreen::ShowPopup(int truck) {
    addTruck(truck);
    addKeyCount(truck);
    Popup::ShowPopup();
}

void EarlyUnlockScreen::addTruck(int truck) {
    // The namespace is needed because the parameter hides the function of the same name.
    const TruckStory& story = game::truck(truck)->story;
    addHeading(story.name, {.at = {568, 534}, .scale = 1, .box = {220, 40}});
    addLabel(*box_, story.text, {332, 340},
             {.font = Latinotype, .size = 50, .colour = {200, 125, 70}, .box = {535, 77}});

    auto* picture = createMSSprite(*panel, format("TruckSelection_Truck_New_%d.png", truck), {244, 131});
    // Position now means the lower left corner, and the picture shrinks towards it. The name on it
    // is a child and shrinks too, from 70 to 49.
    picture->anchor = {0, 0};
    picture->scale = {.7f, .7f};
    addLabel(*picture, story.name, story.nameAt,
             {.font = Bernhardt,
              .size = 70,
              .colour = {154, 30, 9},
              .box = {200, 30},
              .outline = {255, 255, 255},
              .outlineWidth = 2})
        ->rotation = 5;
}

// The count has a place of its own in the sentence, whatever the length of the words.
void EarlyUnlockScreen::addKeyCount(int truck) {
    const auto words = [](Size box, int alignX, Rgb colour = {183, 128, 81}) {
        return TextStyle{.font = Bernhardt, .size = 35, .colour = colour, .box = box, .alignX = alignX};
    };
    // Aligned to the right, the words end at 661 + 70 = 731. The count below is aligned to the
    // left and begins at 811 - 70 = 741, so a gap of 10 remains in any language.
    addLabel(*panel, "You Need", {661, 310}, words({140, 40}, 1));
    addPlainLabel(*panel, format("%d/%d", getAchiveKeysOfAllTruck(), getRequiredKeysToUnlock(truck)),
                  {811, 310}, words({140, 40}, -1, {0, 156, 6}));
    addLabel(*panel, "Keys To Unlock New Levels", {731, 270}, words({300, 40}, 0));
}

}  // namespace

void openLockedTruckPopup(Node& hub, int truck) { openOver<EarlyUnlockScreen>(hub, truck); }

}  // namespace game
