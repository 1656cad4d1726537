/*
 * Lists a truck's items on the left and shows on the right what the chosen one's next upgrade
 * brings and costs. items_ and the list's buttons share one order, fixed in init(), so an index,
 * selected_ included, means the same in both. A tap moves selected_ and has
 * ChangeUpgradeBenefits() rebuild the right side. A purchase pays first, then stores the new
 * level, then goes through refresh(), which reads the items again.
 */
#include "screens/start_popup/kitchen_page.h"

#include <cstdlib>

#include "shell/platform_shell.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "ui/doors.h"
#include "ui/insufficient_screen.h"
#include "ui/purse.h"

namespace game {

// Used for the small picture on a button and the large one on the right; below level 1 the lock
// stands in for the item's own picture.
static void addPicture(Node& parent, const KitchenItem& item, Vec2 at, float size) {
    const bool locked = item.level < 1;
    AdjustScale1(
        *createMSSprite(parent, locked ? "SSUPLockedItem.png" : getItemImageNameUpgrade(item.id, 0), at),
        size);
}

bool KitchenPage::init() {
    items_ = upgradeItems(level.RunningTruck);
    add(list_ = create<ButtonGrid>("SSUPBoxGlow.png"));
    list_->clear(int(items_.size()));
    for (int i = 0; i < int(items_.size()); ++i) {
        // The tap keeps the index, not the item, which holds because items_ is not reordered after
        // this.
        list_->addButton("SSUPBox.png", [this, i] { UpgradeThumbPressed(i); });
        showItem(i);
    }
    banner_ = create<MSSprite>("SSUpBanner.png");
    // Put into the buttons' space, so that it scrolls with them and placeBanner() can use their
    // positions as they are.
    list_->put(banner_, 10);

    add(detail_ = create<Layer>());
    // A child of the page and not of detail_, so it outlives the removeAll() there and only its
    // visibility changes.
    upgrade_ = addGreenButton(*this, "UPGRADE", {823, 168}, 40, {140, 50});
    onTap(*upgrade_, {.lifted = true}, [this] { UpgradeBTNAction(); });
    for (float x : {746.f, 904.f})
        sparkles_.push_back(AddParticle(*this, "UpgradeEffect2.plist", {x, 390}, 1, true));
    // Comes last, as it uses the list, the banner, the detail layer and the button.
    ChangeUpgradeBenefits();
    return true;
}

void KitchenPage::refresh() {
    // Each item is replaced in its place and the list is not sorted again, even if a new level
    // would move it; otherwise the buttons and selected_ would point at other items.
    for (int i = 0; KitchenItem & item : items_) {
        item = kitchenItem(level.RunningTruck, item.id);
        showItem(i++);
    }
    ChangeUpgradeBenefits();
}

// ---- The list ----

void KitchenPage::showItem(int index) {
    const KitchenItem& item = items_[size_t(index)];
    Node& button = *list_->at(index);
    button.removeAll();
    addPicture(button, item, button.size().middle() + Vec2{2, 15}, 90);
    for (int star = 1; star <= 3; ++star) {
        auto* back = createMSSprite(button, "SSUPStarBack.png", {33 * float(star) - 10, 15}, 1);
        // Level 1 has no filled star, level 3 has two and level 4 all three.
        if (star < item.level) createMSSprite(*back, "SSUPStarFill.png", back->size().middle());
    }
}

void KitchenPage::UpgradeThumbPressed(int index) {
    if (ignoresTaps() || index == selected_) return;
    selected_ = index;
    ButtonSound();
    TapEffect(*list_->at(index), 1, 1);
    ChangeUpgradeBenefits();
}

void KitchenPage::placeBanner() {
    const int index = recommendedItem(items_, getReachLevel(level.RunningTruck), purse::balance(RewardCoins));
    banner_->visible = index != -1;
    if (banner_->visible) banner_->pos = list_->at(index)->pos + Vec2{-40, 42};
}

// ---- The chosen item ----

void KitchenPage::ChangeUpgradeBenefits() {
    // Needs at least one item: selected_ starts at 0 and is not checked against the size.
    const KitchenItem& item = items_[size_t(selected_)];
    detail_->removeAll();
    addChoiceTitle(*detail_, getItemNameUpgrade(item.id));
    addPicture(*detail_, item, {825, 450}, 140);
    // The button's visibility also picks the case below. Full items are not buyable either, so
    // they are asked about first; what remains is locked or opens at a later level.
    upgrade_->visible = item.buyable(getReachLevel(level.RunningTruck));
    if (item.full()) {
        addLabel(*detail_, "Fully Upgraded", {829, 329},
                 {.font = Bernhardt,
                  .size = 60,
                  .colour = {48, 252, 70},
                  .box = {250, 60},
                  .outline = {0, 124, 0},
                  .outlineWidth = 2});
    } else if (upgrade_->visible) {
        addGains(item);
        addPrice(item.price);
    } else {
        // opensAt counts levels from 1 and getLevelNumber() from 0, hence the 1 less.
        const int number = getLevelNumber(level.RunningTruck, item.opensAt - 1);  // as on its button
        addPlainLabel(*detail_, MultiLanguage("Upgrade will be available at level") + format(" %d", number),
                      {825, 329},
                      inLanguage({.font = Latinotype, .size = 35, .colour = pageBrown, .box = {275, 75}}));
    }
    list_->glowAt(selected_);
    placeBanner();
}

void KitchenPage::addGains(const KitchenItem& item) {
    createMSSprite(*detail_, "SSUPDescriptionBG.png", {823, 327});
    const auto gains = gainsOf(level.RunningTruck, item);
    const bool single = gains.size() < 2;
    // Two rows stand at 343 and 343 - 36 = 307, and the line lies halfway at 325. No gain at all
    // counts as single and leaves just the background.
    if (!single) createMSSprite(*detail_, "SSUPLine.png", {818, 325});

    const auto write = [this](std::string text, Vec2 at, TextStyle style) {
        // Anchored at the left edge, so texts of different length start at the same x.
        style.alignX = -1;
        addPlainLabel(*detail_, std::move(text), at, style, 10)->anchor = {0, .5f};
    };
    const TextStyle number = caption(35, {35, 35}, pageBrown);
    TextStyle change = caption(35, {35, 35}, {15, 101, 18});
    change.colour = {144, 253, 61};
    float y = single ? 326 : 343;
    for (const UpgradeGain& gain : gains) {
        createMSSprite(*detail_, gain.icon, {single ? 715.f : 728.f, y}, 1);
        write(MultiLanguage(gain.name), {single ? 736.f : 756.f, y},
              inLanguage({.font = Latinotype,
                          .size = single ? 30.f : 20.f,
                          .colour = pageBrown,
                          .box = single ? Size{130, 35} : Size{110, 30}}));
        write(format("%d", gain.now), {872, y}, number);
        // The sign is a label of its own, so the number after it goes without one: a change of -1
        // is written as "-" and "1".
        write(gain.change < 0 ? "-" : "+", {904, y}, number);
        write(format("%d", std::abs(gain.change)), {924, y}, change);
        y -= 36;
    }
}

// The price; for somebody with too few coins also what he has, and the diamonds for the rest.
void KitchenPage::addPrice(int price) {
    // With a price of 500 and 300 coins, topUpDiamonds() gives (500 - 300) / 20 = 10: the 500
    // turns red, and below it stand 300 coins + 10 diamonds. With enough coins it gives -1 and
    // only the price is shown.
    const int coins = purse::balance(RewardCoins), diamonds = topUpDiamonds(price, coins);
    const bool lacking = diamonds != -1;
    const auto amount = [this](const char* picture, Vec2 at, int value, bool before, Rgb colour) {
        auto* mark = createMSSprite(*detail_, picture, at, 1);
        TextStyle style = boldText(40, {50, 40}, colour);
        style.alignX = before ? 1 : -1;
        // The number is a child of the picture and placed in its coordinates: its right edge 5
        // before the picture, or its left edge 7 behind it.
        const auto [width, height] = mark->size();
        addPlainLabel(*mark, format("%d", value), {before ? -5 : width + 7, height / 2 - 3}, style)
            ->anchor = {before ? 1.f : 0.f, .5f};
    };
    amount("SSUPCoin.png", lacking ? Vec2{840, 259} : Vec2{850, 244}, price, true,
           lacking ? Rgb{255, 11, 0} : pageBrown);
    if (!lacking) return;
    addLabel(*detail_, "Or", {876, 259},
             {.font = Latinotype, .size = 30, .colour = pageBrown, .box = {50, 30}});
    amount("SSUPCoin.png", {815, 228}, coins, true, pageBrown);
    addLabel(*detail_, "+", {838, 228},
             {.font = Latinotype, .size = 40, .colour = pageBrown, .box = {70, 40}});
    amount("SSUPDiamond.png", {865, 228}, diamonds, false, pageBrown);
}

// ---- Buying ----

void KitchenPage::UpgradeBTNAction() {
    const KitchenItem item = items_[size_t(selected_)];
    // A level that changed since the page was drawn means another price, so nothing is paid and
    // the player sees the new state first.
    if (getItemLevel(level.RunningTruck, item.id) != item.level) return refresh();  // the cloud has raised it
    // Reckoned from the purse at the moment of the tap, since the balance may differ from the one
    // that addPrice() showed.
    const int diamonds = topUpDiamonds(item.price, purse::balance(RewardCoins));
    if (!payForUpgrade(item.price, diamonds, *upgrade_)) return offerMoney();
    stage().audio().effect("upgrade sparkle_mk.mp3");
    for (Particles* sparkle : sparkles_) sparkle->restart();
    // Reached only after payment; refresh() then reads this level back for the stars, the price
    // and the banner.
    setItemLevel(level.RunningTruck, item.id, item.level + 1);
    refresh();
}

void KitchenPage::offerMoney() {
    if (!shell().isVideoAdLoaded()) {
        openOver<InsufficientScreen>(popup, RewardCoins);
        return;
    }
    // hub() is the popup's parent, so it is asked for before the popup is removed. In the case
    // above the popup stays open under the new screen.
    doors.freeVideo(hub(), RewardDiamonds);
    popup.remove();
}

}  // namespace game
