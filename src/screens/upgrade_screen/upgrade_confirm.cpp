/*
 * Sells the next level of one kitchen item of the running truck. openUpgradeConfirm puts the popup
 * into the tree and only then starts it; by that time init has built the box with the benefits,
 * the price and the upgrade button. The price and level shown come from a copy of the item made at
 * the start, while the purse is asked again at the tap. A paid purchase raises the level, saves it
 * and calls back the opener before the popup goes. A failed or declined one can lead to a video
 * for coins.
 */
#include "screens/upgrade_screen/upgrade_confirm.h"

#include <algorithm>
#include <cmath>

#include "play/walk_through_hint.h"
#include "screens/start_popup/kitchen_upgrades.h"
#include "shell/platform_shell.h"
#include "state/kitchen_items.h"
#include "state/truck_config.h"
#include "state/truck_lookups.h"
#include "ui/doors.h"
#include "ui/insufficient_screen.h"
#include "ui/purse.h"

namespace game {

namespace {

constexpr Rgb brown{175, 95, 33};
constexpr SoundEffect opens{"sub popup open.mp3"};

// One for about 20 coins. 0: no coins are missing.
int diamondsForTheRest(int price) {
    // Rounds to the nearest whole diamond. With a price of 500 and 430 coins, 70 are missing: 3.5
    // becomes 4 diamonds. With 5 missing, 0.25 would round to 0, which callers read as "enough
    // coins", so the least is 1.
    const int missing = price - purse::balance(RewardCoins);
    return missing > 0 ? std::max(int(std::lround(missing / 20.0)), 1) : 0;
}

class UpgradeConfirmScreen : public Popup {
public:
    UpgradeConfirmScreen(int item, Deed bought)
        : Popup({.dim = "Complete_PopupBgHint.png"}),
          item_(kitchenItem(level.RunningTruck, item)),
          bought_(std::move(bought)) {}
    bool init() override;
    void showPopup(bool inLesson);

private:
    void addAmount(const char* icon, Vec2 at, int amount, Size box, Rgb colour = brown);
    void addBenefits();
    void addPrice();
    void buy();
    void decline();

    // A copy from when the popup was made, so the price shown is also the price charged, and the
    // new level is counted from the level shown.
    const KitchenItem item_;
    const Deed bought_;
    // Both are set in init. showPopup uses them without a check, so it can't come first.
    MSSprite *box_ = nullptr, *upgrade_ = nullptr;
};

bool UpgradeConfirmScreen::init() {
    box_ = createMSSprite(*panel, "New_UPPopup.png", {568, 320});
    addLabel(
        *box_, getItemNameUpgrade(item_.id), {188, 285},
        {.font = Bernhardt, .size = 40, .box = {150, 50}, .shadow = {153, 18, 64}, .shadowBy = {-2, -2}});
    addBenefits();
    addPrice();
    upgrade_ = createMSSprite(*box_, "New_UPButton.png", {183, 10});
    addLabel(*upgrade_, "Upgrade", upgrade_->size().middle(), caption(50, {100, 50}, {6, 122, 20}));
    onTap(*upgrade_, {.after = 0, .lifted = true}, [this] { buy(); });
    return true;
}

void UpgradeConfirmScreen::showPopup(bool inLesson) {
    opens();
    // The return comes before the close button is made, so a lesson has no way to decline. The
    // popup also skips the dimming and the entrance here.
    if (inLesson) {
        auto* light = create<WalkThroughHint>();
        add(light, 3);
        // The button's middle is in the button's own space, but the light is a child of the popup.
        // So the point goes out to the world and back into the popup's space.
        light->ShowAdviceHint(.7f, .15f, "", fromWorld(upgrade_->toWorld(upgrade_->size().middle())), {});
        return;
    }
    dim->opacity = 255;
    panel->run(seq(hide(), wait(.1f), show()));
    onTap(*createMSSprite(*box_, "NewCommonCloseButton.png", {353, 275}), {.after = .5f, .lifted = true},
          [this] { decline(); });
}

// An icon, and a number to the left of it.
void UpgradeConfirmScreen::addAmount(const char* icon, Vec2 at, int amount, Size box, Rgb colour) {
    // The number is anchored at its right edge, 10 left of the icon, so longer numbers grow away
    // from the icon.
    const float left = createMSSprite(*box_, icon, at)->box().x;
    addPlainLabel(*box_, std::to_string(amount), {left - 10, at.y},
                  {.font = Latinotype, .size = 50, .colour = colour, .box = box, .alignX = 1})
        ->anchor = {1, .5f};
}

// A row for each: what is now, and what will be.
void UpgradeConfirmScreen::addBenefits() {
    const int truck = level.RunningTruck;
    const auto benefits = getItemUpgradeBenefits(truck, item_.id);
    // One row stands at 190. Two stand at 215 and 165, evenly around that same height.
    float y = benefits.size() < 2 ? 190 : 215;
    // Captures y by reference: each row drawn moves the next one down by 50. A benefit that
    // matches none of the cases below draws nothing and leaves no gap.
    const auto row = [&](const char* icon, int now, int next) {
        addAmount(icon, {125, y}, now, {30, 30});
        createMSSprite(*box_, "New_UParrow.png", {185, y});
        addAmount(icon, {275, y}, next, {30, 30});
        y -= 50;
    };
    for (int benefit : benefits) {
        // The right number is worked out here from the first level's coins: with 10 at first and a
        // present level of 2 it is 10 + 3 * 2 = 16.
        if (benefit == MoreCoins)
            row("New_UPCoin.png", getActivityCoin(truck, item_.id, false),
                getActivityInitCoin(truck, item_.id) + 3 * item_.level);
        if (benefit == ExtraSpace) row("New_UPunlockNew.png", 1, 2);
        if (benefit == ShorterCooking) {
            // The time is rounded before the second is taken off, so 6.4 shows as 6 and 5. The
            // right number stops at 2, so an item already at 2 shows 2 on both sides.
            const int seconds = int(std::lround(getMachinePatience(truck, item_.id, false)));
            row("New_UPtimer.png", seconds, std::max(seconds - 1, 2));
        }
    }
}

// For somebody with too few coins also what he has, and the diamonds for the rest.
void UpgradeConfirmScreen::addPrice() {
    // With 430 coins and a price of 500 this reads: 500 in red, "Or", 430 + 4 diamonds. With
    // enough coins there is just the price.
    const int diamonds = diamondsForTheRest(item_.price);
    if (!diamonds) return addAmount("New_UPCoin.png", {224, 83}, item_.price, {50, 50});
    const TextStyle word{.font = Latinotype, .size = 50, .colour = brown, .box = {35, 35}};
    addAmount("New_UPCoin2.png", {198, 104}, item_.price, {40, 40}, {255, 0, 0});
    addLabel(*box_, "Or", {242, 104}, word);
    addAmount("New_UPCoin2.png", {145, 65}, purse::balance(RewardCoins), {50, 40});
    addPlainLabel(*box_, "+", {185, 65}, word);
    addAmount("New_UPDiamond.png", {275, 65}, diamonds, {50, 40});
}

void UpgradeConfirmScreen::buy() {
    // The diamonds are worked out anew, as the balance may have changed since the price was drawn.
    // What opens instead is hung on the parent, because this popup is removed right after.
    if (!payForUpgrade(item_.price, diamondsForTheRest(item_.price), *upgrade_)) {
        if (shell().isVideoAdLoaded())
            doors.freeVideo(*parent(), RewardCoins);
        else
            openOver<InsufficientScreen>(*parent(), RewardCoins);
        return remove();
    }
    // The level is set before the save, so that the save can take the new one along.
    setItemLevel(level.RunningTruck, item_.id, item_.level + 1);
    Every_Init();
    doors.saveToCloud(level.RunningTruck);
    // The callback is a member of the popup, so it is called before remove and not after it.
    later(.5f, [this] {
        bought_();
        remove();
    });
}

// The video is offered whenever one is loaded, however many coins the player has.
void UpgradeConfirmScreen::decline() {
    if (shell().isVideoAdLoaded()) doors.freeVideo(*parent(), RewardCoins);
    remove();
}

}  // namespace

// The callback runs only after a paid purchase, half a second later; closing or failing to pay
// never calls it.
void openUpgradeConfirm(Node& over, int item, bool inLesson, std::function<void()> bought) {
    auto* popup = create<UpgradeConfirmScreen>(item, std::move(bought));
    over.add(popup, 10000);
    popup->showPopup(inLesson);
}

}  // namespace game
