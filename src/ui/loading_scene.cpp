// What the loading screen shows, and what it does meanwhile.
#include "ui/loading_scene.h"

#include "shell/platform_shell.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/start_of_day.h"
#include "state/truck_progress.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/sound.h"
#include "ui/tap_layer.h"
#include "ui/text.h"

namespace game {

namespace {

constexpr std::array tips{
    "Upgrade Cooking Appliances To Reduce Cooking Time.",
    "Start Cooking In Advance To Serve Faster.",
    "The Target Must Be Accomplished To Complete The Level.",
    "Use Boosters To Complete Difficult Levels.",
    "Enjoy Challenging Gameplay By Selecting Hard Mode.",
    "Select Easy Mode If You Need Easier Targets And Playarea.",
    "Serve Customers As Per Their Status And Patience.",
    "Don't Forget To Serve The Inspector Otherwise Level Will Be Failed.",
    "Firstly, Serve Special Customers To Gain Patience Of Other Customers.",
    "Less They Wait, More The Chance For 3 Star!",
};

// Goes on from the tip stored last and stores the new one, so the order also continues in the next
// loading screen. With ten tips, 8 leads to 9, and 9 back to 0. A stored number outside the list
// also starts again at 0.
const char* nextTip() {
    const auto last = size_t(getCount(keys::loadingHint));
    const size_t next = last + 1 < tips.size() ? last + 1 : 0;
    setInt(keys::loadingHint, int(next));
    return tips[next];
}

void addTitle(Node& layer) {
    // One shift serves both sides: it is added on the left and subtracted on the right. With -40,
    // the icon moves from 100 to 60 and the last picture from 971 to 1011.
    const float left = frame.NotchPixel - frame.WidthAdjust, top = frame.HeightAdjust;
    createMSSprite(layer, "RA_Truck1Icon.png", {100 + left, 562 + top})->globalZ = 100;
    createMSSprite(layer, "RA_GameName.png", {288 + left, 565 + top})->globalZ = 100;
    createMSSprite(layer, "RA_MadeText.png", {971 - left, 572 + top})->globalZ = 100;
}

// "Loading" with three dots that come one after another.
void addCaption(Node& layer) {
    TextStyle style{.font = Latinotype,
                    .size = 53,
                    .box = {215, 70},
                    .alignX = 1,
                    .outline = {0, 105, 140},
                    .outlineWidth = 3};
    addLabel(layer, "Loading", {526, 228}, style);

    // The dots keep the font and the outline of the word; only size, box and alignment change.
    style.size = 50;
    style.box = {50, 50};
    style.alignX = style.alignY = -1;
    for (int dot = 0; dot < 3; ++dot) {
        auto* label = addLabel(layer, ".", {651.f + 20 * dot, 195}, style);
        label->anchor = {0, 0};
        // The dots come after .5, .9 and 1.3 seconds. The second wait fills each round up to 3.3
        // seconds, which keeps the three loops in step.
        const float comes = .5f + .4f * dot;
        label->run(forever(seq(hide(), wait(comes), show(), wait(3.3f - comes))));
    }
}

// In all runs of the game together.
void onceForAll(const char* done, void (*repair)()) {
    if (getBool(done)) return;
    repair();
    // Set only after the repair has returned: if the game ends in the middle, the next run repeats
    // it, so a repair must bear being run twice.
    setBool(done, true);
}

}  // namespace

bool LoadingScene::init() {
    leaveTitle();

    createBackground(*this, "RA_Loading_BG.png");
    addTitle(*this);
    createMSSprite(*this, "LoadingFrmae_1.png", {575, 433})
        ->run(frames(stage().art().animation("LoadingFrmae_%d.png", 1, 30, .05f), 0));
    addCaption(*this);
    addLabel(*this, nextTip(), {553, 135},
             {.font = Latinotype, .size = 55, .colour = {255, 0, 112}, .box = {900, 80}});

    // Claims each touch and does nothing with it, so that the screen underneath can't be tapped
    // meanwhile.
    listen(TouchListener{.began = [](const Touch&) { return true; }, .swallow = true});
    // Runs .9 seconds after the screen was built. PreloadAllSound skips a group that is already
    // loaded, so later loading screens don't load these two again.
    once("start of the day", .9f, [] {
        LoadFromInit();
        PreloadAllSound(3);
        PreloadAllSound(2);
    });
    // These two run at once, before the delayed step above. The names are the stored flags: under
    // a new name, a repair would run once more for everybody.
    onceForAll("AllKeySetupCheckOnce3", CheckNewKeySetupForAllTruck);
    onceForAll("AllKeyValueChangeOnce", NEWKeyValueCheckForAllTruck);
    return true;
}

// The loading screen itself runs the wait, so if it is removed early, no kitchen opens. The truck
// is read when the wait is over, not when this is called. Its z of 100000 lies above popups, which
// openOver adds at 100.
void loadKitchen(Node& hub, float seconds) {
    auto* loading = create<LoadingScene>();
    hub.add(loading, 100000);
    loading->run(seq(wait(seconds), call([] {
                         shell().Hide_Banner();
                         NavigateToPlayareaCommon(level.RunningTruck);
                     })));
}

}  // namespace game
