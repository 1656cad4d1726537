// What is offered for which loss, and how it is paid.
#include "flow/second_chance.h"

#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/level_goals.h"
#include "ui/insufficient_screen.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

// One kind of second chance: the booster it costs, and a picture and text for each way to get it.
// The two ways have separate texts because the video gives less, such as 10 seconds instead of 30.
struct AdviceScreen::Offer {
    int booster;
    const char *title, *picture, *text, *videoPicture, *videoText;
};

// A broken rule goes before the kind of level, so a timed level lost that way offers ExtraChance
// and not ExtraTime. The offers are static, so the popup may keep a pointer to the one it gets.
const AdviceScreen::Offer& AdviceScreen::offerFor(int reason, bool timed) {
    // clang-format off
    static constexpr Offer
        chance   {ExtraChance, "Extra Chance",
                  "SCBoost3_1.png", "Want another chance?",
                  "SCBoost3_2.png", "Want another chance?"},
        time     {ExtraTime, "Out of Time",
                  "SCBoost1_1.png", "Add 30 more seconds?",
                  "SCBoost1_2.png", "Add 10 more seconds?"},
        customers{ExtraCustomer, "Out of Customer",
                  "SCBoost2_1.png", "Add 3 more customers?",
                  "SCBoost2_2.png", "Add 1 more customer?"};
    // clang-format on
    return isBrokenRule(reason) ? chance : timed ? time : customers;
}

static constexpr int price = 50;  // diamonds
// The first is the key of a stored flag that says whether the video is on offer; the second names
// the request, so that pay() can cancel what watchVideo() asked for.
static constexpr const char *videoOffered = keys::secondChanceByVideo, *video = "SecondChanceVideo";
static constexpr Rgb brown{167, 74, 29};

// Picks the offer, then builds the popup around it. The offer has to be set before the helpers
// run, because they read it for pictures, texts and stock.
void AdviceScreen::ShowPopup(int reason) {
    addInt("SCOpenCount", 1);
    reason_ = reason;
    offer_ = &offerFor(reason, FoodTruckBase::around(*this)->topPanel->timed());
    // Clears what an earlier video may have left; watchVideo() sets it again if this chance is won
    // by video.
    level.isSCWithVideo = false;

    // Who owns the booster sees a smaller box.
    const bool owned = getBooster(offer_->booster) > 0, byVideo = getBool(videoOffered);
    // The small box sits lower, so both offers move down by 88 with it.
    const Vec2 lower{0, owned ? -88.f : 0.f};
    auto* box = createMSSprite(*panel, owned ? "NEW_SCSmallPopupBG.png" : "NEW_SCPopupBG.png", {568, 365});
    addLabel(*box, offer_->title, owned ? Vec2{229, 255} : Vec2{232, 413}, heading(45, {260, 45}));
    // Without a video the booster's offer moves from the left half to the middle: its picture goes
    // from x 461 to 574, close to the box's centre at 568.
    addBoosterOffer(lower + Vec2{byVideo ? 0.f : 113.f, 0});
    if (byVideo) addVideoOffer(lower);
    button("NewCommonCloseButton.png", owned ? Vec2{775, 465} : Vec2{780, 540},
           {.after = .2f, .lifted = true}, [this] { CloseAction(); });
    // The base's method has to be named in full, as the overload with a reason hides it.
    Popup::ShowPopup();
}

void AdviceScreen::addBoosterOffer(Vec2 by) {
    createMSSprite(*panel, offer_->picture, Vec2{461, 490} + by)->scale = {.8f, .8f};
    addLabel(*panel, offer_->text, Vec2{467, 443} + by,
             {.font = Latinotype, .size = 32, .colour = brown, .box = {195, 22}, .alignY = 1});
    // Kept so that pay() can show the new count.
    stock_ = addPlainLabel(*panel, stock(), Vec2{467, 420} + by,
                           inLanguage({.font = Latinotype, .size = 22, .colour = brown, .box = {180, 25}}));

    auto* buy = button("SCBTN1.png", Vec2{456, 367} + by, {.after = 0, .lifted = true}, [this] { pay(); });
    const TextStyle style{
        .font = Bernhardt, .size = 40, .box = {100, 40}, .outline = {37, 96, 5}, .outlineWidth = 2};
    // The button does the same in both cases, since pay() looks at the stock again. Only its face
    // differs: OK for an owner, the price in diamonds for the others.
    if (getBooster(offer_->booster) > 0) {
        addLabel(*buy, "OK", buy->size().middle() + Vec2{0, 3}, style);
    } else {
        createMSSprite(*buy, "SCDiamond.png", {39, 39});
        addPlainLabel(*buy, std::to_string(price), {140, 34}, style);
    }
}

void AdviceScreen::addVideoOffer(Vec2 by) {
    createMSSprite(*panel, "SCBGCenterLIne.png", Vec2{568, 453} + by);
    createMSSprite(*panel, offer_->videoPicture, Vec2{674, 490} + by)->scale = {.8f, .8f};
    addLabel(*panel, offer_->videoText, Vec2{676, 435} + by,
             {.font = Latinotype, .size = 22, .colour = brown, .box = {190, 38}, .alignY = 1});
    auto* watch =
        button("SCBTN2.png", Vec2{679, 367} + by, {.after = .2f, .lifted = true}, [this] { watchVideo(); });
    createMSSprite(*watch, "HPWatchAd.png", {37, 39});
    addLabel(*watch, "Watch Ad", {119, 35},
             {.font = Bernhardt, .size = 40, .box = {80, 50}, .outline = {1, 61, 133}, .outlineWidth = 2});
}

std::string AdviceScreen::stock() const {
    return format("%s : %d", MultiLanguage("You Have").c_str(), getBooster(offer_->booster));
}

// From the payment on, no tap counts until the level runs again. A video that is still on its way would give
// less: it is kept for the next time.
void AdviceScreen::pay() {
    // An owned booster is used before diamonds. Bought with diamonds, the chance is used at once
    // and never enters the stock. If the diamonds don't suffice, the popup stays as it was, video
    // request included, under the screen that says so.
    if (getBooster(offer_->booster) > 0) {
        decBooster(offer_->booster, 1);
        stock_->set(stock());
    } else if (!purse::pay(RewardDiamonds, price, *this)) {
        openOver<InsufficientScreen>(*this, RewardDiamonds);
        return;
    }
    cancel(video);
    later(.3f, [this] { resumeTruck(); });
}

void AdviceScreen::watchVideo() {
    rewardFlags::ask(*this, video, [this] {
        // Both flags are set before the level goes on, so the truck can already see that this
        // chance came from a video.
        setBool(videoOffered, false);  // once
        level.isSCWithVideo = true;
        resumeTruck();
    });
}

void AdviceScreen::resumeTruck() {
    // The truck is found by starting from this popup, so it is looked up while the popup still
    // hangs in the kitchen. CloseAction() keeps the same order.
    auto* truck = FoodTruckBase::around(*this);
    remove();
    truck->ResumeTruckAfterFailed(reason_);
}

// Declining costs nothing: boosters, diamonds and the video flag stay as they are, and the truck
// is told through another callback than after a payment.
void AdviceScreen::CloseAction() {
    auto* truck = FoodTruckBase::around(*this);
    remove();
    truck->AdvicePopupCallback();
}

void openSecondChance(Node& kitchen, int reason) {
    auto* popup = openOver<AdviceScreen>(kitchen, reason);
    popup->tag = OverlayPopupTag;
    popup->setZ(1000000);
}

}  // namespace game
