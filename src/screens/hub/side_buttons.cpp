/*
 * Builds three animated buttons whose popups open over the hub, not over this layer. Happiness and
 * wheel open at once. The gift goes a longer way: the tap only asks for a video under the name
 * giftVideo, and update() looks in each frame whether the reward for that name has come.
 */
#include "screens/hub/side_buttons.h"

#include "rewards/spin_wheel.h"
#include "screens/happiness_popup.h"
#include "services/direct_reward.h"
#include "state/globals.h"
#include "ui/effects.h"
#include "ui/loading_scene.h"
#include "ui/popup.h"
#include "ui/reward_flags.h"
#include "ui/text.h"

namespace game {

// Request and reward meet only through this name, so addGift() and update() must use the same one.
static constexpr const char* giftVideo = "DirectVideoCheck";

static void addRibbon(Node& button, const char* text) {
    auto* ribbon = createMSSprite(button, "NewTheme_Spinner_2.png", {34, 6}, 1);
    addLabel(*ribbon, text, {39, 14},
             {.font = Latinotype, .size = 60, .colour = {37, 112, 35}, .box = {70, 27}, .bold = true});
}

bool SideButtons::init() {
    pos = {frame.NotchPixel - frame.WidthAdjust, frame.HeightAdjust};
    addHappiness();
    addWheel();
    addGift();
    updates(true);
    return true;
}

MSSprite* SideButtons::addButton(const char* picture, Vec2 at, Deed act) {
    auto* button = createMSSprite(*this, picture, at);
    onTap(*button, {.after = .1f}, std::move(act));
    return button;
}

void SideButtons::addHappiness() {
    auto* button = addButton("NEW_ThumbHappy.png", {43, 519}, [this] { openHappinessPopup(*host); });
    createMSSprite(*button, "NEW_HappyFaceUI0.png", button->size().middle())
        ->run(frames(stage().art().animation("NEW_HappyFaceUI%d.png", 0, 25, .1f), 0));
}

void SideButtons::addWheel() {
    auto* button = addButton("NewTheme_Spinner_1.png", {135, 532}, [this] { openSpinWheel(*host); });
    // A second copy of the wheel turns over the button, which itself stands still, so the ribbon
    // does not turn with it.
    createMSSprite(*button, "NewTheme_Spinner_1.png", button->size().middle())->run(forever(turnBy(5, 360)));
    addRibbon(*button, "Free");
}

void SideButtons::addGift() {
    auto* button = addButton("NewTheme_FreeGift.png", {235, 497}, [] { rewardFlags::ask(giftVideo); });
    // Makes x the left edge, so the pulse below stretches the button to the right only.
    button->anchor = {0, .5f};
    createMSSprite(*button, "DV_WatchADGiftUp.png", {55, 45}, 1);
    addRibbon(*button, "Gift");
    button->run(forever(
        seq(wait(3), times(3, seq(scaleTo(.2f, 1.1f, .9f), scaleTo(.1f, .9f, 1.1f))), scaleTo(.2f, 1))));
}

// What covers the hub may lead away from it, and would take the gift along.
void SideButtons::update(float) {
    const bool covered = host->find<Popup>() || host->find<LoadingScene>();
    // The order matters: while something covers the hub or taps are ignored, take() is not called
    // and the reward stays waiting for a later frame.
    if (!covered && !ignoresTaps() && rewardFlags::take(giftVideo)) openDirectReward(*host);
}

}  // namespace game
