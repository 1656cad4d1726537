/*
 * Draws one item with the price of its next level, or a lock while it is closed. The card keeps no
 * copy of the item but looks it up anew each time, so a redraw after a purchase is enough to show
 * the new level. The lookup goes by the running truck, so a card is good only as long as that
 * truck stays the running one.
 */
#include "screens/upgrade_screen/upgrade_card.h"

#include "state/globals.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/upgrade_advice.h"
#include "ui/effects.h"
#include "ui/sound.h"
#include "ui/text.h"

namespace game {

static constexpr SoundEffect upgraded{"new effect.mp3"};

bool UpgradeCard::init() {
    picture_ = createMSSprite(*this, "", {});
    picture_->anchor = {.5f, 0};
    price_ = createMSSprite(*this, "New_UpCoinPanel.png", {0, isMachine ? -20.f : -10.f}, 1);
    coin_ = createMSSprite(*price_, "New_UpCoinIcon.png", {30, 30});
    amount_ = addPlainLabel(*price_, "", {82, price_->size().h / 2 + 3},
                            {.font = Latinotype, .size = 60, .colour = {62, 0, 18}, .box = {70, 35}});
    advice_ = createMSSprite(*price_, "New_RecomdTextPanel.png", {65, 66});
    advice_->scale = {.9f, .9f};
    addLabel(*advice_, "RECOMMENDED", advice_->size().middle(),
             {.font = Latinotype, .size = 40, .colour = {251, 91, 12}, .box = {150, 26}});
    refresh();
    return true;
}

KitchenItem UpgradeCard::item() const { return kitchenItem(level.RunningTruck, id); }

bool UpgradeCard::isOpen() const {
    const KitchenItem now = item();
    // With opensAt at 4, the card is closed at reached level 4 and opens at 5.
    return now.level >= 1 && now.opensAt < getReachLevel(level.RunningTruck);
}

void UpgradeCard::refresh() {
    const KitchenItem now = item();
    picture_->setPicture(isOpen() ? getItemImageNameUpgrade(id, 0) : "LockItemzbowl.png");
    AdjustScale1(*picture_, 120);
    // The advice hangs on the price panel, so a locked card shows neither.
    price_->visible = isOpen();
    price_->setPicture(now.full() ? "New_UPFullyImage.png" : "New_UpCoinPanel.png");
    coin_->visible = amount_->visible = !now.full();
    amount_->set(std::to_string(now.price));
    advice_->visible = isRecommended(id);
}

void UpgradeCard::celebrate() {
    refresh();
    // Without a next price, the label is given what was paid plus 10 until the next refresh: 190
    // paid reads 200.
    if (const KitchenItem now = item(); now.price < 1) amount_->set(std::to_string(now.paid + 10));
    auto* glow = createMSSprite(*picture_, "SubLevel_Glow.png", picture_->size().middle() + Vec2{0, 20});
    glow->globalZ = 1;
    glow->opacity = 0;
    glow->run(seq(wait(.1f), fadeIn(.1f), both(fadeOut(.5f), scaleTo(.5f, 10)), removeSelf()));
    upgraded();
}

}  // namespace game
