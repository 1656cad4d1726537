#include "attic/surprise_gift.h"

#include "rewards/claim_lesson.h"
#include "rewards/reward_popup.h"
#include "state/prize.h"
#include "ui/game_actions.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

constexpr Vec2 places[]{{176, 553}, {506, 553}, {833, 553}, {833, 352}, {506, 352}, {176, 352}};
constexpr Vec2 openingPlace{IPAD_WIDTH / 2 - 60, 414};
constexpr float smallBox = .4f;
constexpr SoundEffect boxLands{"box entry_in.mp3"}, boxTapped{"common tap.mp3"},
    bigBoxOpens{"first box open_sparkle.mp3"}, smallBoxOpens{"second box open_sparkle.mp3"},
    collected{"tap on diamond.mp3"};

Act grow(float scale) { return eased(Ease::BackOut, scaleTo(.5f, scale)); }
Act shrink() { return eased(Ease::BackIn, scaleTo(.3f, 0)); }

class SurpriseGift : public Popup, public TopBarHost {
public:
    bool init() override;
    TopPanel* topBar() const override { return find<TopPanel>(); }

private:
    void BigBoxEffect();
    void Create_PlayArea();
    void pick(MSSprite& box, Prize);
    void reveal(MSSprite& box, Vec2 home, Prize);
    void PickMoreOneClose();

    Layer* offer_ = nullptr;  // of a second pick
    MSSprite* close_ = nullptr;
    Label* prompt_ = nullptr;
    bool choosing_ = true;
    const Node* firstPick_ = nullptr;
    ClaimLesson lesson_{"isSGHintDone2"};
};

bool SurpriseGift::init() {
    add(create<TopPanel>(), 100);
    dim->run(fadeTo(.3f, 200));
    panel->pos = {60, -90};
    panel->anchor = {.5f, .2f};
    panel->scale = {.9f, .9f};
    BigBoxEffect();
    return true;
}

// It drops in. When it is tapped its lid rises, and behind a white flash it gives way to the small ones.
void SurpriseGift::BigBoxEffect() {
    auto* box = createMSSprite(*this, "BIG_GiftBox.png", {568, 1500});
    box->scale = {.75f, .75f};
    box->run(seq(wait(.2f), eased(Ease::BackInOut, moveTo(.5f, {568, 330})), call(boxLands)));
    createMSSprite(*box, "BigGiftRay.png", box->size().middle(), -1)->run(turnForEver(20));
    auto* lid = createMSSprite(*box, "BIG_GiftBoxTop.png", box->size().middle());
    auto* invitation = addLabel(*box, "Tap On The Box", {box->size().w / 2, -50},
                                outlined(rounded(54, {900, 130}), {255, 0, 0}, 3));
    ignoreTaps(.7f);
    onTap(*box, {.after = 0, .sound = &boxTapped}, [=, this] {
        invitation->visible = false;
        lid->run(seq(wait(.6f), moveBy(.4f, {0, 200})));
        auto* flash = createBackground(*this, "WhiteFlash.png");
        flash->setZ(10);
        flash->opacity = 0;
        flash->run(seq(wait(1.1f), call(bigBoxOpens), fadeTo(.2f, 200), fadeIn(.55f), call([=, this] {
                           box->remove();
                           Create_PlayArea();
                       }),
                       wait(.2f), fadeOut(.5f), removeSelf()));
        ignoreTaps(2.55f);
    });
}

void SurpriseGift::Create_PlayArea() {
    addLabel(*panel, "Gift From Ruvello", {512, 678}, rounded(55, {600, 89}));
    prompt_ = addLabel(*panel, "Choose a box", {512, 220}, rounded(65, {400, 55}));
    close_ = button("Common_CloseNew.png", {1000, 660}, {}, [this] { remove(); });
    close_->visible = false;

    auto& random = stage().random();
    const bool diamonds = random.between(0, 1);
    for (Vec2 place : places) {
        auto* box = createMSSprite(*panel, "GiftOpen_BoxUSee.png", place);
        box->scale = {smallBox, smallBox};
        const Prize prize = diamonds ? Prize{RewardDiamonds, random.between(5, 10)}
                                     : Prize{RewardCoins, random.between(100, 200)};
        const auto isClosed = [this, box] { return choosing_ && box != firstPick_; };
        onTap(*box, {.after = 0, .squash = false, .when = isClosed}, [=, this] { pick(*box, prize); });
    }

    panel->add(offer_ = create<Layer>(), 11);
    offer_->visible = false;
    addLabel(*offer_, "Open another one?", {518, 220}, rounded(65, {405, 49}));
    auto* video = createMSSprite(*offer_, "Spin_VideoButtonNew.png", {900, 210});
    addLabel(*video, "Watch Ad To Pick Another", {177, 46},
             outlined(rounded(50, {160, 70}), {0, 73, 120}, 3));
    onTap(*video, {.after = 0}, [this] {
        ignoreTaps(.6f);
        rewardFlags::ask(*this, "Item4", [this] { PickMoreOneClose(); });
    });
}

void SurpriseGift::pick(MSSprite& box, Prize prize) {
    choosing_ = prompt_->visible = close_->visible = false;
    if (!firstPick_) firstPick_ = &box;
    box.setZ(10);
    box.run(seq(both(moveTo(.5f, openingPlace), scaleTo(.5f, 1)), wait(.3f),
                both(shake(3), SoundAction("box open_1.mp3", 1.5f, false)),
                call([this, &box, home = box.pos, prize] { reveal(box, home, prize); })));
}

void SurpriseGift::reveal(MSSprite& box, Vec2 home, Prize prize) {
    smallBoxOpens();
    box.setPicture("BIG_GiftBox.png");
    auto* icon = createMSSprite(box,
                                prize.kind == RewardDiamonds ? "ShopScreen_Diamond_Thumb_New_1.png"
                                                             : "ShopScreen_Coin_Thumb_New_1.png",
                                box.size().middle());
    icon->scale = {0, 0};
    icon->run(both(moveBy(.3f, {0, 110}), scaleTo(.6f, 1)));
    createMSSprite(*icon, "Surprize_Rays.png", icon->size().middle(), -1)->run(turnForEver(6));
    addPlainLabel(*icon, std::to_string(prize.amount), {icon->size().w / 2, -40},
                  outlined(rounded(80, {}), {0, 0, 0}, 2));
    AddParticle(*icon, "SurprizeGiftCompleteParticle.plist", icon->size().middle());

    auto* take = createMSSprite(*panel, "New_PU_USEBIG.png", {512, 290}, 80);
    addLabel(*take, "Tap To Collect", take->size().middle(),
             caption(65, {take->size().w - 20, take->size().h - 5}, {4, 100, 15}));
    take->scale = {0, 0};
    take->run(seq(wait(.7f), grow(1.3f)));
    later(1.2f, [this, take] {
        if (!lesson_.isDue(0)) return;
        lesson_.begin(*this);
        lesson_.pointAtClaim(*take);
    });
    onTap(*take, {.after = 0, .sound = &collected}, [=, this, &box] {
        purse::earn(prize.kind, prize.amount, *icon);
        lesson_.end();
        take->run(seq(wait(.6f), shrink(), removeSelf()));
        icon->run(scaleTo(.5f, 0));
        box.run(seq(wait(.8f), both(tintTo(.4f, {150, 150, 150}), moveTo(.4f, home), scaleTo(.4f, smallBox)),
                    call([&box] { box.setZ(0); })));
        later(1.7f, [this, &box] {
            close_->visible = true;
            offer_->visible = &box == firstPick_;
        });
    });
}

void SurpriseGift::PickMoreOneClose() {
    offer_->visible = false;
    choosing_ = prompt_->visible = true;
}

}  // namespace

void openSurpriseGift(Node& over) { over.add(create<SurpriseGift>(), 1000); }

}  // namespace game
