/*
 * Puts an upgrade button with arrows and a badge on a popup's panel and hands it back without a
 * tap action, which is left to the caller.
 */
#include "flow/upgrade_button.h"

#include "state/globals.h"
#include "state/truck_progress.h"
#include "state/upgrade_advice.h"
#include "ui/badge.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

MSSprite* addUpgradeButton(Node& panel, Vec2 at) {
    // Callers must be ready for null: at level 4 nothing is added to the panel.
    if (getReachLevel(level.RunningTruck) < 5) return nullptr;
    auto* holder = createMSSprite(panel, "NewTheme_Start_Upgrade_1.png", at);
    auto* upgrade = createMSSprite(*holder, "New_SSUpgradeBTN.png", {78, 29});
    const Size size = upgrade->size();
    for (auto* arrow : {"New_SSUpgradrArrow0.png", "New_SSUpgradrArrow1.png"})
        createMSSprite(*upgrade, arrow, {size.w / 2, 91});
    addLabel(*upgrade, "Upgrade", {70, 45}, caption(60, {130, 45}, {205, 36, 0}));
    addBadge(*upgrade, {131, 78}, isRecommandedAvailable);
    return upgrade;
}

}  // namespace game
