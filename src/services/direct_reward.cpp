/*
 * Pays the diamonds for a gift video through a stored count of what is owed. openDirectReward
 * draws the amount, adds it to that count and shows the popup; payDirectReward empties the count
 * into the purse. Since gifts are added and not set, an earlier one that was never claimed is paid
 * along with the next.
 */
#include "services/direct_reward.h"

#include "state/balances.h"
#include "state/settings.h"
#include "ui/popup.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"
#include "ui/top_bar.h"

namespace game {

namespace {

// The first is the setting that counts the diamonds owed, the second the flag under which the
// extra video is asked for and taken.
constexpr auto unclaimed = "DirectVideoUnclaimed", secondVideo = "WatchADDiamond";

void oweGift() { addInt(unclaimed, getDirectVideoReward()); }

// Only Claim closes it. Until then the bar, which stands in front of it, is deaf.
class DirectVideoReward : public Popup {
public:
    DirectVideoReward() : Popup({.tells = Tells::Nothing}) {}
    bool init() override;
    void ShowPopup();
    void HidePopup() override;

private:
    void addGift();
    void addButtons();
    void claim();
    void claimAndWatch();

    Node* gift_ = nullptr;
};

bool DirectVideoReward::init() {
    addGift();
    addButtons();
    return true;
}

void DirectVideoReward::addGift() {
    auto* box = createMSSprite(*panel, "DV_PopupBG.png", {568, 344});
    addLabel(*box, "Please Collect The Reward", {227.29f, 275.81f},
             {.font = Latinotype, .size = 50, .colour = {160, 80, 16}, .box = {400, 70}, .bold = true});
    gift_ = createMSSprite(*box, "DV_RewardIMG.png", {224, 190});
    // Called twice for the same text at the same place: the large one first, as a thick rim behind
    // the smaller coloured one.
    const auto write = [this](float size, Rgb colour, Rgb outline, float width) {
        addPlainLabel(*gift_, format("X%d", getDirectVideoReward()), {gift_->size().w - 10, 10},
                      {.font = Bernhardt,
                       .size = size,
                       .colour = colour,
                       .box = {73, 54},
                       .outline = outline,
                       .outlineWidth = width});
    };
    write(54, {}, {}, 6);
    write(46, {255, 242, 64}, {190, 0, 0}, 2);
}

void DirectVideoReward::addButtons() {
    auto* take = button("DV_ClaimBTN.png", {463, 254}, {.after = 0}, [this] { claim(); });
    addLabel(*take, "Claim", {130, 45}, caption(45, {120, 65}, {0, 82, 0}));

    auto* watch = button("DV_WatchADBTN.png", {674, 254}, {.after = 0}, [this] { claimAndWatch(); });
    TextStyle twoLines = caption(30, {110, 70}, {0, 0, 110});
    twoLines.lineGap = -12;
    addLabel(*watch, "Claim & Watch", {76.47f, 42.69f}, twoLines);
    createMSSprite(*watch, "DV_WatchADICON.png", {174.89f, 50.57f})
        ->run(forever(seq(eased(Ease::BounceOut, scaleTo(.2f, 1.1f)), scaleTo(.1f, 1), wait(3))));
}

void DirectVideoReward::ShowPopup() {
    // Must be paired with HidePopup below: closing the popup in another way would leave the bar
    // deaf. There may be no bar, hence the check.
    if (auto* bar = topBarOver(*this)) bar->DisableTouch();
    Popup::ShowPopup();
}

void DirectVideoReward::HidePopup() {
    if (auto* bar = topBarOver(*this)) bar->EnableTouch();
    Popup::HidePopup();
}

void DirectVideoReward::claim() {
    // The count is read before the payment sets it to 0; the other way round the delay would
    // always be .1. The longer delay is for when there is something to pay.
    later(getCount(unclaimed) > 0 ? .5f : .1f, [this] { HidePopup(); });
    payDirectReward(*gift_);
}

// The first gift is paid before the video is asked for, so it doesn't depend on it. The popup
// stays open: if the drawn amount is 3 and the video is rewarded, 3 are owed again, and Claim pays
// them.
void DirectVideoReward::claimAndWatch() {
    payDirectReward(*gift_);
    rewardFlags::ask(*this, secondVideo, oweGift);
}

}  // namespace

void openDirectReward(Node& over) {
    // The amount is drawn first, because oweGift adds whatever was drawn last.
    setDirectVideoReward();
    oweGift();
    openOver<DirectVideoReward>(over)->setZ(99);
}

void payDirectReward(const Node& from) {
    // A second video whose flag is still waiting is added before the count is read, so it is paid
    // in the same go. Calling this again with nothing new pays 0.
    if (rewardFlags::take(secondVideo)) oweGift();
    purse::earn(RewardDiamonds, getCount(unclaimed), from);
    setInt(unclaimed, 0);
}

}  // namespace game
