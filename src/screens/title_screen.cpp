/*
 * Puts the title picture together and sends the player on to the hub, the support popup or the
 * sign-in. A tap on the sign-in button only asks the shell; the frame update waits for a flag in
 * the shared online state before it writes the labels anew. Timers do the rest: one wiggles the
 * title, and a chain of delays leads from the Play tap over the loading picture to the hub.
 */
#include "screens/title_screen.h"

#include <utility>

#include "play/pa_top_panel.h"
#include "screens/support_popup.h"
#include "services/sync_cover.h"
#include "shell/platform_shell.h"
#include "state/keys.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/loading_scene.h"
#include "ui/popup.h"
#include "ui/text.h"

namespace game {

bool MainScreen::init() {
    Play_UIBackgroundMusic();
    hubHandOver.FromCmpltScreen = false;
    // The whole layer is shifted by the margins, so children that belong at a screen edge have to
    // work them in themselves, as addSupport and the version label do.
    pos = {frame.WidthAdjust, frame.HeightAdjust};
    addArt();
    addSignIn();
    // It stands above the sign-in button (5) and the support button (20), and update() counts on
    // finding it.
    add(create<SyncCover>(), 30);
    addSupport();
    onBack([this] {
        if (!find<Popup>()) shell().getInstance();
    });
    every("title", 5, [this] { TitleEffect(); });
    updates(true);

    // Two lessons that the game gives no more
    for (auto* lesson : {practiceKnown, keys::boostersTaught}) setBool(lesson, true);
    // If isMainScreen is set, it is used up here and holds the promotion back this once; otherwise
    // the promotion comes after a second.
    once("shell", 1, [] {
        if (!std::exchange(frame.isMainScreen, false)) shell().CrossPromotion_ShowHomeScreenPopup(true);
    });
    return true;
}

void MainScreen::addArt() {
    const Vec2 middle{IPAD_WIDTH / 2, IPAD_HEIGHT / 2};
    createMSSprite(*this, "RA_New_Main_screenBG.png", middle);
    play_ = createMSSprite(*this, "New_Mainplay_button.png", {720, 277});
    play_->run(forever(seq(wait(1), times(2, seq(scaleTo(.1f, 1.1f), scaleTo(.1f, 1))))));
    onTap(*play_, {.after = 0, .sound = &Sound_PlayTap, .squash = false}, [this] { play(); });

    createMSSprite(*this, "New_Main_screenChar.png", {280, 261});
    createMSSprite(*this, "RA_New_Main_screenChar_Table.png", middle);
    createMSSprite(*this, "New_Main_screenChar_PAN.png", {371, 218});
    title_ = createMSSprite(*this, format("New_TitleMultiAndroid_%d.png", frame.LanguageID),
                            {810, 508 + frame.HeightAdjust}, 2);
    auto* version = addPlainLabel(*this, "v." + online.CurrentVersion,
                                  Vec2{1126, 620} + Vec2{frame.WidthAdjust, frame.HeightAdjust},
                                  {.font = "Arial Rounded MT Bold", .size = 35, .bold = true});
    // Anchored at its right end, so a longer version grows to the left.
    version->anchor = {1, .5f};
}

void MainScreen::addSupport() {
    // Taking WidthAdjust off undoes the layer's own shift, which leaves the button at the left
    // edge plus the notch.
    const Vec2 corner{frame.NotchPixel - frame.WidthAdjust, frame.HeightAdjust};
    auto* button = createMSSprite(*this, "JoinButton_Support_1.png", corner + Vec2{50, 590}, 20);
    auto* ribbon = createMSSprite(*button, "JoinButton_Support_2.png", {37, 1}, 1);
    auto* word = addLabel(*ribbon, "Support", ribbon->size().middle(),
                          {.font = Latinotype, .size = 60, .box = {60, 27}, .bold = true});
    word->run(forever(seq(scaleTo(.3f, 1.1f), scaleTo(.3f, 1))));
    word->run(forever(seq(tintTo(1, {0, 255, 0}), tintTo(1, {255, 255, 255}), tintTo(1, {255, 154, 58}))));
    onTap(*button, {.after = .1f}, [this] { openSupportPopup(*this); });
}

void MainScreen::TitleEffect() {
    // One round takes 0.8 seconds and ends at angle 0 and scale 1, so the rounds started every
    // five seconds neither overlap nor add up.
    title_->run(seq(wait(.1f), scaleTo(.1f, 1.01f), turnTo(.2f, -2), turnTo(.2f, 2), turnTo(.1f, 0),
                    scaleTo(.1f, 1)));
}

// The loading picture covers the way to the trucks.
void MainScreen::play() {
    shell().CrossPromotion_ShowHomeScreenPopup(false);
    cancel("title");
    // The endless pulse has to stop first, or it would go on scaling the button during the tap
    // effect.
    play_->stopActions();
    TapEffect(*play_);
    AddParticle(*play_, "SuccessStarParticle.plist", play_->size().middle(), 10);
    later(.5f, [this] {
        add(create<LoadingScene>(), 10000);
        later(2.1f, [] { stage().replace(doors.hub()); });
    });
}

// ---- The account ----

void MainScreen::addSignIn() {
    auto* button = createMSSprite(*this, "New_SigninMS.png", {972, 285}, 5);
    const auto [w, h] = button->size();
    onTap(*button, {.after = 0}, [] { online.isSignIn ? shell().signOut() : shell().signIn(); });
    // Text and place come from showAccount, which therefore runs only once all three labels exist.
    signIn_ = addLabel(*button, "", {}, {.font = Latinotype, .size = 30, .box = {w - 40, h - 40}});
    saveYourData_ = addLabel(*button, "Save Your Data!", {133, 28},
                             {.font = Latinotype, .size = 30, .box = {w - 60, h - 60}});

    auto* bubble = createMSSprite(*button, "NewSSSigninInfoMS.png", {w / 2, 10});
    bubble->anchor = {.5f, 1};
    bubble->scale = {1, 0};
    bubble->run(seq(wait(1.85f), eased(Ease::BounceOut, scaleTo(.5f, 1))));
    const auto [width, height] = bubble->size();
    account_ = addPlainLabel(
        *bubble, "", {width / 2, height / 2 - 10},
        inLanguage(
            {.font = Latinotype, .size = 15, .colour = {21, 81, 131}, .box = {width - 2, height - 50}}));
    showAccount();
}

// Signed in but without a UserID, the bubble keeps the text it had.
void MainScreen::showAccount() {
    signIn_->set(MultiLanguage(online.isSignIn ? "Sign Out" : "Sign In"));
    signIn_->pos = online.isSignIn ? Vec2{133, 47} : Vec2{132, 61};
    saveYourData_->visible = !online.isSignIn;
    if (!online.isSignIn)
        account_->set("Sync game progress across all your devices play anytime you want");
    else if (!online.UserID.empty())
        account_->set(MultiLanguage("SignedIn With Account") + " : " + online.UserID);
}

void MainScreen::update(float) {
    // Reading the flag also clears it, so each change is handled once.
    if (!std::exchange(online.isSignIn_OutCalled, false)) return;
    showAccount();
    if (online.isSignIn) find<SyncCover>()->expectFirstRead();
}

}  // namespace game
