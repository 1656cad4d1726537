/*
 * Sells one kind of booster in two ways that both end in addBooster. Diamonds are taken at once in
 * buy. A video takes a detour: the tap stores the booster's id in the settings and asks for the
 * video through rewardFlags, and update calls payBoosterVideo until the flag can be taken. As that
 * function needs nothing of the popup, it can also pay without one.
 */
#include "rewards/booster_confirmation.h"

#include "rewards/reward_popup.h"
#include "state/settings.h"
#include "ui/doors.h"
#include "ui/insufficient_screen.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

constexpr int boostersInPack = 3, boostersForVideo = 1;
constexpr auto video = "BoosterPurchaseVideo";
constexpr auto boosterOfVideo = "BoosterPurchaseVideoFor";

class BoosterCnfrm : public Popup {
public:
    BoosterCnfrm() : Popup({.tells = Tells::Nothing}) {}
    void ShowPopup(const BoosterKind*);
    void update(float) override { payBoosterVideo(); }

private:
    void addVideoButton(Node& box);
    void addBuyButton(Node& box);
    void buy(const Node& diamond);
    // Not owned. openBoosterConfirmation takes the address of its argument, so the booster must
    // outlive the popup.
    const BoosterKind* booster_ = nullptr;
};

void BoosterCnfrm::ShowPopup(const BoosterKind* booster) {
    booster_ = booster;
    auto* box = createMSSprite(*panel, "New_BoostCnfrmPopup.png", {568, 360});
    auto* head = createMSSprite(*panel, "New_BoostCnfrmHeading.png", {568, 488});
    addLabel(*head, booster->name, {155, 28}, heading(50, {250, 35}));
    createMSSprite(*box, booster->picture, {100, 165});
    addPlainLabel(*box, boosterPackText(), {275, 165}, boosterPackStyle({150, 60}));
    closeButton({777, 477});
    addBuyButton(*box);
    addVideoButton(*box);
    updates(true);
    Popup::ShowPopup();
}

void BoosterCnfrm::addVideoButton(Node& box) {
    auto* watch = createMSSprite(box, "New_BoostWatchAd.png", {121, 65}, 1);
    watch->run(throb(1.05f));
    createMSSprite(*watch, "New_BoostWatchAdIcon.png", {40, 47});
    addPlainLabel(*watch, MultiLanguage("Watch Ad To get") + format(" %d", boostersForVideo), {133, 47},
                  inLanguage(caption(50, {125, 70}, {1, 95, 204}, 3)));
    onTap(*watch, {.after = 0}, [this] {
        // Stored before asking, so that the id is there when the flag comes.
        setInt(boosterOfVideo, booster_->id);
        rewardFlags::ask(video);
    });
}

void BoosterCnfrm::addBuyButton(Node& box) {
    auto* price = createMSSprite(box, "New_BoostBuy.png", {334, 65});
    auto* diamond = createMSSprite(*price, "New_BoostBuyIcon.png", {50, 44});
    addPlainLabel(*price, std::to_string(booster_->packPrice), {135, 46},
                  caption(55, {100, 60}, {3, 96, 14}));
    onTap(*price, {}, [this, diamond] { buy(*diamond); });
}

void BoosterCnfrm::buy(const Node& diamond) {
    // If the payment fails, no booster is added. The other screen opens two parents up, so both
    // must exist.
    if (!purse::pay(RewardDiamonds, booster_->packPrice, diamond)) {
        openOver<InsufficientScreen>(*parent()->parent(), RewardDiamonds);
        return;
    }
    addBooster(booster_->id, boostersInPack);
    doors.saveToCloud(level.RunningTruck);  // last, or the cloud would give the diamonds back
}

}  // namespace

void openBoosterConfirmation(Node& store, const BoosterKind& booster) {
    openOver<BoosterCnfrm>(store, &booster);
}

void payBoosterVideo() {
    // 0 means that no booster is remembered, and then the flag is left alone, since the && stops
    // there. The id stays stored after paying, so whether this pays again rests on take() alone.
    if (const int booster = getInt(boosterOfVideo); booster && rewardFlags::take(video))
        addBooster(booster, boostersForVideo);
}

std::string boosterPackText() { return MultiLanguage("Buy") + format(" %d", boostersInPack); }

TextStyle boosterPackStyle(Size box) {
    return inLanguage(
        {.font = "arialbd_0.ttf", .size = 45, .colour = {160, 85, 25}, .box = box, .bold = true});
}

}  // namespace game
