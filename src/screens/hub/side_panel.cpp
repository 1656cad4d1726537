/*
 * Builds the side menu and the tab that carries its arrow, and moves both between two places. The
 * panel starts open. Each entry holds a plain function that gets the hub as the node to open its
 * popup on.
 */
#include "screens/hub/side_panel.h"

#include "rewards/booster_store.h"
#include "rewards/daily_tasks.h"
#include "screens/language_popup.h"
#include "screens/settings_popup.h"
#include "shell/platform_shell.h"
#include "state/truck_progress.h"
#include "ui/badge.h"
#include "ui/effects.h"

namespace game {

static constexpr Vec2 openPlace{1075, 390}, closedPlace{1160, 390};

bool SidePanel::init() {
    pos = {frame.WidthAdjust - frame.NotchPixel, frame.HeightAdjust};
    tab_ = createMSSprite(*this, "NEW_SideExtraBTN.png", openPlace);
    menu_ = createMSSprite(*this, "NEW_SidePanel.png", openPlace);
    arrow_ = createMSSprite(*tab_, "NewSidePanel_Arrow.png", {28, 461});
    arrow_->flipX = true;
    // The two steps cancel out, so the arrow swings without drifting.
    arrow_->run(forever(seq(eased(Ease::BackIn, moveBy(.2f, {-5, 0})), moveBy(.2f, {5, 0}))));
    onTap(*arrow_, {.after = 0}, [this] { slide(); });

    const auto entry = [this](const char* picture, Vec2 at, void (*open)(Node&)) {
        auto* button = createMSSprite(*menu_, picture, at);
        onTap(*button, {.after = 0}, [this, open] { open(*host); });
        return button;
    };
    entry("NewSidePanel_Leaderboard.png", {98, 442}, [](Node&) { showLeaderboard(); });
    addBadge(*entry("NewSidePanel_DailyChallenge.png", {93, 376}, openDailyTasks), {10, 47},
             isAnyDailyChallengeDone);
    entry("NewSidePanel_Multi.png", {93, 310}, openLanguagePopup);
    entry("NewSidePanel_Setting.png", {93, 244}, openSettingsPopup);
    entry("NewSidePanel_Booster.png", {93, 178}, openBoosterStore);
    return true;
}

void SidePanel::slide() {
    constexpr float seconds = .5f;
    arrow_->flipX = isOpen_ = !isOpen_;
    // Makes up for the flipped picture. It starts at 28, goes to 24 when closed and back to 28
    // when open.
    arrow_->pos.x += isOpen_ ? 4 : -4;
    // Shown in both directions, as the menu has to be seen while it slides in.
    menu_->visible = true;
    for (Node* part : {menu_, tab_})
        part->run(eased(Ease::BackOut, moveTo(seconds, isOpen_ ? openPlace : closedPlace)));
    // Reads the state when the time is up, not when it was tapped: closed and reopened within half
    // a second, the menu stays visible.
    later(seconds, [this] { menu_->visible = isOpen_; });
}

void showLeaderboard() {
    constexpr const char* board = "Levels";
    // Nothing is submitted in this case, and the board does not open by itself after the sign-in.
    if (!online.isSignIn) return shell().signIn();
    shell().submitScore(getLevelNumber(level.RunningTruck, getReachLevel(level.RunningTruck) - 1), board);
    shell().showLeaderboard(board);
}

}  // namespace game
