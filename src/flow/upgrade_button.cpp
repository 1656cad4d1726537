#include "flow/upgrade_button.h"

#include "state/globals.h"
#include "state/truck_progress.h"
#include "state/upgrade_advice.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

MSSprite* addUpgradeButton(Node& panel, Vec2 at) {
    if (getReachLevel(level.RunningTruck) < 5) return nullptr;
    auto* holder = createMSSprite(panel, "NewTheme_Start_Upgrade_1.png", at);
    auto* upgrade = createMSSprite(*holder, "New_SSUpgradeBTN.png", {78, 29});
    const Size size = upgrade->size();
    for (auto* arrow : {"New_SSUpgradrArrow0.png", "New_SSUpgradrArrow1.png"})
        createMSSprite(*upgrade, arrow, {size.w / 2, 91});
    addLabel(*upgrade, "Upgrade", {70, 45}, caption(60, {130, 45}, {205, 36, 0}));

    auto* badge = createMSSprite(*upgrade, "NewTheme_Start_Upgrade_5.png", {131, 78}, 3);
    addPlainLabel(*badge, "!", badge->size().middle(), {.font = Latinotype, .size = 30, .bold = true});
    badge->run(forever(seq(scaleTo(.2f, 1.1f), scaleTo(.3f, 1))));
    badge->visible = isRecommandedAvailable();
    upgrade->every("badge", 2, [badge] { badge->visible = isRecommandedAvailable(); });
    return upgrade;
}

}  // namespace game
