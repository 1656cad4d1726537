/*
 * Builds a switch for the game mode, a sign-in button with a link to further ways, and buttons for
 * the leaderboard, the achievements and the reset. The switch is rebuilt by each call of
 * ModeAction(), while the other two are laid out once in init(). Popups and screens are opened on
 * the parent, so these nodes must have one by the time they are tapped.
 */
#include "attic/spare_controls.h"

#include "attic/achievement_progress.h"
#include "attic/achievement_screen.h"
#include "attic/sign_in_prompts.h"
#include "attic/truck_reset.h"
#include "screens/hub/side_panel.h"
#include "state/globals.h"
#include "state/keys.h"
#include "ui/badge.h"

namespace game {

// The old labels go first, or each change would stack new ones on them. A mode other than Easy or
// Hard therefore leaves the switch without labels, and the stored mode as it was.
void ModeSwitch::ModeAction(int mode) {
    removeAll();
    if (mode != Easy && mode != Hard) return;
    setInt(keys::difficulty, mode);
    setPicture(mode == Easy ? "New_ModeSelection_2.png" : "New_ModeSelection_1.png");
    addLabel(*this, "Game Mode", {95, 60},
             {.font = Latinotype, .size = 45, .colour = {214, 172, 141}, .box = {120, 27}});
    const TextStyle chosen = caption(40, {60, 30}, {6, 100, 228}),
                    other{.font = Latinotype, .size = 40, .colour = {151, 74, 28}, .box = {60, 30}};
    addLabel(*this, "Easy", {54, 25}, mode == Easy ? chosen : other);
    addLabel(*this, "Hard", {138, 25}, mode == Hard ? chosen : other);
}

bool OtherSignIn::init() {
    const TextStyle black{.font = Latinotype, .size = 29, .colour = {0, 0, 0}, .box = {270, 35}};
    // The condition is a function, not a copy of the flag, so that it can follow a sign-in that
    // happens after the buttons are built.
    const TapStyle signedOut{.when = [] { return !online.isSignIn; }};
    auto* button = createMSSprite(*this, "NEW_AppleSignInButton.png", {568, 340});
    createMSSprite(*button, "NEW_AppleLogo.png", {27, 46.5f});
    addLabel(*button, "Sign in with Apple", {191, 44.5f}, black);
    onTap(*button, signedOut, LoginHelper::Login);
    // The high order places the popup in front of the parent's children with lower ones.
    onTap(*addLabel(*this, "View other sign in options", {568, 270}, black), signedOut,
          [this] { parent()->add(create<LoginOption>(), 1000); });
    return true;
}

bool SpareEntries::init() {
    auto* board = createMSSprite(*this, "Setting_Leaderboard.png", {568, 180});
    addLabel(*board, "LEADERBOARD", board->size().middle(), caption(30, {185, 50}, {58, 112, 0}, 3));
    onTap(*board, {.after = .2f}, showLeaderboard);

    auto* achievements = createMSSprite(*this, "NewSidePanel_Achievement.png", {410, 180});
    addBadge(*achievements, {10, 47}, isShowExclamatorySignInAchievement, Badge::Hides);
    // The parent is looked up at the tap, not here, where this node may not have been added yet.
    onTap(*achievements, {.after = 0}, [this] { openAchievements(*parent()); });
    onTap(*createMSSprite(*this, "NewSidePanel_Reset.png", {726, 180}), {.after = 0},
          [this] { openOver<ResetScreen>(*parent())->setZ(90009); });
    return true;
}

}  // namespace game
