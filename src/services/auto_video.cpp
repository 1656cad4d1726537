/*
 * Shows a popup that counts down from 5 and then asks for a reward video, with the reward paid in
 * a callback. openAutoVideo chooses one of two fixed offers, which supplies the texts, pictures,
 * amount and the key set on payment. init starts a named timer that drives Timer once a second.
 * Skipping cancels that timer by its name and closes the popup, while a finished video leads to
 * pay, which closes it as well.
 */
#include "services/auto_video.h"

#include "state/keys.h"
#include "ui/popup.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

struct Offer {
    RewardKind kind;
    int amount;
    const char *title, *bigIcon, *smallIcon, *paidKey;
};
constexpr Offer coins{RewardCoins,         200, "Short on Coins?", "NewAVCoinIcon.png", "NewAVSmallCoin.png",
                      keys::offerPaidCoins};
constexpr Offer diamonds{RewardDiamonds,          3,
                         "Short on Diamonds?",    "NewAVDiamondIcon.png",
                         "NewAVSmallDiamond.png", keys::offerPaidDiamonds};

TextStyle brown(float size, Size box, int alignX) {
    return {.font = Latinotype, .size = size, .colour = {198, 125, 71}, .box = box, .alignX = alignX};
}

class AutoVideo : public Popup {
public:
    explicit AutoVideo(const Offer& offer) : Popup({.tells = Tells::Nothing}), offer_(offer) {}
    bool init() override;

private:
    void addReward(Node& box);
    void addCountdown(Node& box);
    void addSkip(Node& box);
    void Timer();
    void pay();

    // A reference is enough, because both offers are constants that outlive every popup.
    const Offer& offer_;
    int secondsLeft_ = 5;
    Node* reward_ = nullptr;
    Label* countdown_ = nullptr;
};

bool AutoVideo::init() {
    auto* box = createMSSprite(*panel, "NewAutoVideoPoppup.png", {568, 347});
    addLabel(*box, offer_.title, {230, 303}, heading(45, {250, 50}));
    addReward(*box);
    addCountdown(*box);
    addSkip(*box);
    // Timer needs six calls: five bring the 5 down to 0, and the sixth asks for the video. The
    // name is what the skip button cancels, so the two must match.
    every(
        "countdown", 1, [this] { Timer(); }, secondsLeft_ + 1, 1.5f);
    return true;
}

void AutoVideo::addReward(Node& box) {
    // Starts from the middle of the icon's right edge. For an icon of 100 by 80 that is (100, 40),
    // and an offset of (-30, -10) gives (70, 30). The left anchor lets longer numbers grow to the
    // right.
    const auto addAmount = [this](Node& icon, Vec2 fromRightEdge, TextStyle style) {
        const Vec2 at = Vec2{icon.size().w, icon.size().h / 2} + fromRightEdge;
        addPlainLabel(icon, std::to_string(offer_.amount), at, std::move(style))->anchor = {0, .5f};
    };
    reward_ = createMSSprite(box, offer_.bigIcon, {205, 203});
    addAmount(*reward_, {-30, -10},
              {.font = Latinotype,
               .size = 45,
               .colour = {252, 241, 81},
               .box = {150, 70},
               .alignX = -1,
               .outline = {195, 57, 7},
               .outlineWidth = 3});

    auto* back = createMSSprite(box, "NewAVDescBack.png", {box.size().w / 2, 94});
    const float width = back->size().w;
    addLabel(*back, "Watch an ad to get FREE", {width / 2, 72}, brown(45, {.8f * width, 50}, 0));
    addAmount(*createMSSprite(*back, offer_.smallIcon, {width / 2 - 15, 32}), {10, 0},
              brown(30, {130, 45}, -1));
}

void AutoVideo::addCountdown(Node& box) {
    auto* back = createMSSprite(box, "NewAVideoTimerBack.png", {342, 253});
    addLabel(*back, "Video start in", {135, back->size().h / 2}, brown(30, {130, 45}, 1))->anchor = {1, .5f};
    auto* disc = createMSSprite(box, "NewAVideoTimerBackRound.png", back->pos);
    countdown_ = addPlainLabel(*disc, std::to_string(secondsLeft_), {168, disc->size().h / 2},
                               {.font = Latinotype, .size = 25, .box = {35, 35}});
}

void AutoVideo::addSkip(Node& box) {
    auto* skip = addLabel(box, "Skip ad", {217, 20}, {.font = Latinotype, .size = 30, .box = {90, 30}});
    createMSSprite(*skip, "NewAVSkipIcon.png", {100, 15});
    // The countdown is cancelled at once and not with the closing, or Timer could still ask for
    // the video during the .3 seconds before the popup hides.
    const auto leave = [this, skip] {
        TapEffect(*skip);
        cancel("countdown");
        later(.3f, [this] { HidePopup(); });
    };
    // The tap is taken by an unseen button over the words, so the tap effect has to be played on
    // the label instead.
    button("NewSkipDummy.png", {570, 189}, {.after = 0, .hidden = true}, leave)->visible = false;
}

// The 0 stands for a second as well. When no video comes, the offer stays until it is skipped.
void AutoVideo::Timer() {
    // Lowered before it is written: the first call turns the 5 from init into a 4.
    if (secondsLeft_ > 0)
        countdown_->set(std::to_string(--secondsLeft_));
    else
        rewardFlags::ask(*this, "AutoStartVideoAd", [this] { pay(); });
}

void AutoVideo::pay() {
    // The popup stays for half a second more, so reward_, which is handed to the purse, doesn't
    // vanish at the moment of payment.
    setBool(offer_.paidKey, true);
    purse::earn(offer_.kind, offer_.amount, *reward_);
    later(.5f, [this] { HidePopup(); });
}

}  // namespace

// Any kind other than diamonds gets the coin offer.
void openAutoVideo(Node& over, RewardKind kind) {
    auto* popup = create<AutoVideo>(kind == RewardDiamonds ? diamonds : coins);
    over.add(popup, 10000);
    popup->ShowPopup();
}

}  // namespace game
