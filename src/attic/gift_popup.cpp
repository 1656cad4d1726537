/*
 * Offers a stored random gift and pays it once a video has been watched. The amounts are drawn on
 * the first opening and kept in the settings, so closing without collecting leaves them as they
 * are. The yes button only asks for the video; update() waits for its flag, pays, draws the next
 * amount and closes the popup.
 */
#include "attic/gift_popup.h"

#include "attic/spare_rules.h"
#include "rewards/reward_popup.h"
#include "state/cooldowns.h"
#include "state/settings.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

// giftOf() indexes the table by kind - RewardCoins, so its rows must keep the order of the reward
// kinds.
struct Gift {
    const char *key, *picture;
    struct {
        int least, most;
    } first, later;
};
// clang-format off
constexpr Gift gifts[] = {  // coins, diamonds, energy
    {"GiftCoin",    "DailyRewards_Bowl_Item_1.png", {100, 200}, {50, 100}},
    {"GiftDiamond", "GiftPopupDiamond.png",         {5, 8},     {10, 20}},
    {"GiftEnergy",  "DailyRewards_Bowl_Item_6.png", {20, 30},   {10, 20}},
};
// clang-format on
const Gift& giftOf(RewardKind kind) { return gifts[kind - RewardCoins]; }
constexpr auto kindKey = "GiftType", video = "GiftReward";

void drawFirstGifts() {
    // Any diamond amount drawn is at least 5, so zero means that nothing has been drawn yet.
    if (getInt(giftOf(RewardDiamonds).key)) return;
    for (const Gift& gift : gifts)
        setInt(gift.key, stage().random().between(gift.first.least, gift.first.most));
    setInt(kindKey, stage().random().between(int(RewardCoins), int(RewardEnergy)));
}

// Its amount holds for all three kinds.
void drawNextGift(RewardKind kind) {
    // The range follows the kind just collected: after energy it is 10 to 20.
    const int amount = stage().random().between(giftOf(kind).later.least, giftOf(kind).later.most);
    for (const Gift& gift : gifts) setInt(gift.key, amount);
    setInt(kindKey, kind);
}

constexpr Rgb brown{198, 125, 68};

class GiftPopup : public RewardPopup {
public:
    GiftPopup() : RewardPopup({.tells = Tells::Nothing}) {}
    bool init() override;
    void ShowPopup(RewardKind);
    void update(float) override;

private:
    RewardKind kind_ = RewardDiamonds;
    MSSprite* picture_ = nullptr;
    Label* amount_ = nullptr;
};

bool GiftPopup::init() {
    drawFirstGifts();
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    addLabel(*box, "Here's A Random Gift For You! Collect It Frequently.", {229, 95},
             {.font = Latinotype, .size = 50, .colour = brown, .box = {370, 80}, .bold = true});
    auto* holder = createMSSprite(*panel, "BoosterIconBack.png", {562, 418});
    amount_ = addPlainLabel(*holder, "", {230, 45},
                            {.font = Latinotype, .size = 50, .colour = brown, .box = {80, 80}, .bold = true});
    picture_ = createMSSprite(*panel, "", {529, 417});

    auto* yes = button("YesBigButton.png", {701, 240}, {.after = 0}, [] { rewardFlags::ask(video); });
    addLabel(*yes, "Watch Ad To Collect", {149, 45}, caption(50, {140, 62}, {37, 97, 5}, 3));
    createMSSprite(*yes, "NewTheme_Start_AdsSymbol.png", {45, 44})
        ->run(forever(seq(eased(Ease::BounceInOut, scaleTo(.2f, 1.1f)), scaleTo(.1f, 1), wait(3))));
    auto* no = button("ExitPopupNo.png", {450, 240}, {.after = 0}, [this] { HidePopup(); });
    addLabel(*no, "No Thanks!", {120, 46}, caption(60, {180, 50}, {5, 104, 218}, 3));
    // Needed for update(), the only place where the gift is paid.
    updates(true);
    return true;
}

void GiftPopup::ShowPopup(RewardKind kind) {
    kind_ = kind;
    // The new picture is set first, as its own height gives the scale: one 180 high gets .5, for
    // 90 on the panel.
    picture_->setPicture(giftOf(kind).picture);
    picture_->scale = Vec2{1, 1} * (90 / picture_->size().h);
    amount_->set(std::to_string(getInt(giftOf(kind).key)));
    holdBar();
    Popup::ShowPopup();
}

void GiftPopup::update(float) {
    if (!rewardFlags::take(video)) return;
    SetGiftTime();
    // Pays before drawNextGift() writes over the amount.
    purse::earn(kind_, getInt(giftOf(kind_).key), *picture_);
    drawNextGift(kind_);
    amount_->set(std::to_string(getInt(giftOf(kind_).key)));
    // The label already shows the next amount for this half second.
    later(.5f, [this] { HidePopup(); });
}

}  // namespace

void openGiftPopup(Node& over, RewardKind kind) { openOver<GiftPopup>(over, kind); }

}  // namespace game
