/*
 * Offers a faster chef over a paused kitchen in exchange for a video. Every answer goes through
 * HidePopup, which wakes the kitchen before it closes the popup; the reward comes on top of that.
 */
#include "screens/speed_up_popup.h"

#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "ui/popup.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

class SpeedUpScreen : public Popup {
public:
    bool init() override;
    void HidePopup() override;

private:
    // Works only over a kitchen: the cast throws for any other parent.
    FoodTruckBase& truck() const { return dynamic_cast<FoodTruckBase&>(*parent()); }
};

bool SpeedUpScreen::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    addHeading("Speed Booster", {.box = {260, 37}, .titleAt = {164, 35}});
    addLabel(*box, "Boost Up The Speed Of Chef By 2X", {227, 127},
             {.font = Latinotype, .size = 40, .colour = {198, 125, 68}, .box = {350, 140}});

    auto* no = button("NoBigButton.png", {492, 246}, {}, [this] { HidePopup(); });
    addLabel(*no, "No Thanks!", {121, 44}, caption(80, {no->size().w - 30, 50}, {37, 97, 5}));

    auto* yes = button("YesSmallButton.png", {689, 246}, {.after = 0}, [this] {
        // The popup stays open while the reward is asked for. Only the callback closes it and
        // speeds up the chef, so without the reward the player can still decline.
        rewardFlags::ask(*this, "SpeedUpVideo", [this] {
            HidePopup();
            truck().IncChefSpeed();
        });
    });
    addLabel(*yes, "Free Use", {75, 30}, caption(80, {yes->size().w - 30, 50}, {37, 97, 5}));
    auto* video = createMSSprite(*yes, "NewTheme_Start_AdsSymbol.png", {50, 58});
    video->anchor = {};
    video->run(forever(seq(eased(Ease::BounceInOut, scaleTo(.2f, 1.1f)), scaleTo(.1f, 1), wait(3))));
    return true;
}

// The kitchen goes on, and customers come again.
void SpeedUpScreen::HidePopup() {
    // Both calls find the kitchen through the parent, so they come before the popup is closed.
    truck().topPanel->ResumeAllActivity();
    truck().overlayCallback();
    Popup::HidePopup();
}

}  // namespace

void openSpeedUpPopup(Node& kitchen) {
    openOver<SpeedUpScreen>(kitchen)->setZ(1000);  // also over the top panel
}

}  // namespace game
