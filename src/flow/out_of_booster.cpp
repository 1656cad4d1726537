/*
 * Sells one booster for diamonds and lets the waiting level go on. init builds what is the same
 * for all boosters, and ShowPopup adds the picture, text and price of the one asked for. Buying
 * and closing both end in resumeLevel, which reaches the level through the popup's parent.
 */
#include "flow/out_of_booster.h"

#include "play/pa_top_panel.h"
#include "state/boosters.h"
#include "ui/insufficient_screen.h"
#include "ui/purse.h"

namespace game {

static constexpr Rgb brown{167, 74, 29};

bool OutOfBooster::init() {
    add(bar_ = create<TopPanel>(), 100);
    bar_->DisableTouch();

    box_ = createMSSprite(*panel, "OB_Popup.png", {568, 342});
    addLabel(*box_, "Out Of Booster", {265, 382},
             {.font = Latinotype, .size = 50, .box = {285, 60}, .shadowBy = {-2, -2}});
    createMSSprite(*panel, "OB_Character.png", {393, 343});
    addLabel(*box_, "Your Diamonds :", {215, 40}, caption(30, {250, 40}, brown));
    createMSSprite(*box_, "OB_DiamondIcon.png", {364, 42});
    balance_ = addPlainLabel(*box_, "", {430, 40}, caption(30, {}, brown));
    closeButton({812, 495});
    // Turns on update, which fills the balance label, empty until then.
    updates(true);
    return true;
}

void OutOfBooster::ShowPopup(int booster) {
    booster_ = booster;
    auto* shelf = createMSSprite(*panel, "OB_BoosterBox.png", {649, 411});
    createMSSprite(*shelf, getBoosterImage(booster), shelf->size().middle());
    addPlainLabel(*shelf, "1X", {98, 14}, caption(25, {300, 25}, brown));
    addLabel(*box_, boosterKind(booster).description, {352, 188},
             {.font = Latinotype, .size = 25, .colour = brown, .box = {300, 64}, .alignY = 1});

    auto* price = button("OB_DiamondBtn.png", {650, 245}, {.after = 0}, [this] { buy(); });
    diamond_ = createMSSprite(*price, "OB_DiamondIcon.png", {50, 35});
    const Size size = price->size();
    addPlainLabel(*price, std::to_string(boosterKind(booster).price), size.middle() + Vec2{20, 0},
                  caption(40, {size.w - 20, size.h - 20}, {7, 114, 3}));
    Popup::ShowPopup();
}

// Read anew in each frame, so purchases and refills show without anyone reporting them.
void OutOfBooster::update(float) { balance_->set(std::to_string(purse::balance(RewardDiamonds))); }

void OutOfBooster::buy() {
    // Without enough diamonds nothing is handed over and the level stays halted; the popup remains
    // open beneath the new one.
    if (!purse::pay(RewardDiamonds, boosterKind(booster_).price, *diamond_)) {
        openOver<InsufficientScreen>(*this, RewardDiamonds);
        return;
    }
    addBooster(booster_, 1);
    later(.3f, [this] { resumeLevel(); });
    ignoreTaps(1);  // an eager finger buys only one
}

void OutOfBooster::resumeLevel() {
    if (auto* level = dynamic_cast<PATopPanel*>(parent())) level->OutOfBoosterCallBack();
}

// Resumes first, while the popup still has its parent. After a purchase this is a repeated call,
// so OutOfBoosterCallBack must bear being called more than once.
void OutOfBooster::HidePopup() {
    resumeLevel();
    Popup::HidePopup();
}

void openOutOfBooster(Node& panel, int booster) { openOver<OutOfBooster>(panel, booster)->setZ(1000); }

}  // namespace game
