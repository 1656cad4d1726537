/*
 * One popup serves three kinds of shortage. init() builds it with an empty picture and empty
 * texts, and ShowPopup(kind) fills them from a table before it shows the box, so init() has to
 * come first. The kind is kept, because the store button hands it on to the shop.
 */
#include "ui/insufficient_screen.h"

#include "ui/doors.h"

namespace game {

struct Lack {
    const char *picture, *title, *message;
};
// In the order of RewardKind from RewardCoins on, since ShowPopup subtracts that to find the row.
// A kind outside these three has none.
static constexpr Lack lacks[] = {
    {"NewInsufficient_Coin.png", "Insufficient Coin", "You dont have enough coins to complete this purchase"},
    {"NewInsufficient_Diamond.png", "Insufficient Diamond",
     "You dont have enough diamonds to complete this purchase"},
    {"NewInsufficient_Tools.png", "Insufficient Energy",
     "You dont have enough energy to complete this purchase"},
};

bool InsufficientScreen::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    title_ = addHeading("", {.box = {250, 50}, .titleAt = {170, 36}});
    message_ = addLabel(*box, "", {230, 92},
                        {.font = Latinotype, .size = 40, .colour = {182, 127, 86}, .box = {380, 80}});
    picture_ = createMSSprite(*panel, "", {568, 411});

    closeButton({776, 472});
    auto* store = button("ExitPopupNo.png", {568, 240}, {}, [this] { visitShop(); });
    addLabel(*store, "STORE", {120, 39}, caption(60, {110, 60}, {1, 57, 124}));
    popsIn(*store);
    return true;
}

void InsufficientScreen::ShowPopup(RewardKind kind) {
    kind_ = kind;
    const Lack& lack = lacks[kind - RewardCoins];
    picture_->setPicture(lack.picture);
    title_->set(MultiLanguage(lack.title));
    message_->set(MultiLanguage(lack.message));
    Popup::ShowPopup();
}

void InsufficientScreen::visitShop() {
    PopupCloseSFX();
    // Before remove(): the shop needs the parent, which this popup knows only while it is
    // attached.
    doors.shop(*parent(), kind_);
    remove();
}

}  // namespace game
