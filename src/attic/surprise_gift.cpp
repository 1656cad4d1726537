/*
 * Runs a popup in which one large box gives way to six small ones, and the player keeps what the
 * one he taps holds. Control passes along a chain of taps, delays and callbacks: the big box's tap
 * starts a white flash, the flash builds the six, and a tapped one is unwrapped, opened and, once
 * its prize is collected, put back spent. Then the close button returns, after the first box
 * together with the offer of a video, whose reward leads back to the choice. The delays are
 * matched by hand across methods, so a changed length in one can upset the next.
 */
#include "attic/surprise_gift.h"

#include "rewards/claim_lesson.h"
#include "rewards/reward_popup.h"
#include "state/prize.h"
#include "ui/game_actions.h"
#include "ui/gift_parts.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

constexpr Vec2 places[]{{176, 553}, {506, 553}, {833, 553}, {833, 352}, {506, 352}, {176, 352}};
constexpr Vec2 openingPlace{IPAD_WIDTH / 2 - 60, 414};
constexpr float bigBox = .75f, smallBox = .4f;
constexpr SoundEffect boxLands{"box entry_in.mp3"}, boxTapped{"common tap.mp3"},
    bigBoxOpens{"first box open_sparkle.mp3"}, smallBoxOpens{"second box open_sparkle.mp3"},
    collected{"tap on diamond.mp3"};
constexpr Rgb spent{150, 150, 150};

Act grow(float scale) { return eased(Ease::BackOut, scaleTo(.5f, scale)); }
Act shrink(float seconds) { return eased(Ease::BackIn, scaleTo(seconds, 0)); }
// Presses the height to `from * part` and lets it return, so it takes twice `seconds`: squash(.2,
// .75, .9) goes to a height of .675 and back to .75 in .4 s. The node should already stand at the
// scale `from`, or it ends at another size than it had.
Act squash(float seconds, float from, float part) {
    return seq(scaleTo(seconds, from, from * part), scaleTo(seconds, from));
}
// Endless, so nothing placed after it in a sequence would run. Each round ends at scale 1,
// whatever the node had before.
Act nowAndThen(float pause, float seconds, float scale) {
    return forever(seq(wait(pause), scaleTo(seconds, scale), scaleTo(seconds, 1)));
}

// One of the six to choose from.
class SmallBox : public MSSprite {
public:
    SmallBox(Vec2 home, Prize content) : MSSprite("GiftOpen_BoxUSee.png"), prize(content), home_(home) {
        pos = home;
        scale = {smallBox, smallBox};
        rays_ = createMSSprite(*this, "RecomRays.png", size().middle(), -1);
        rays_->scale = {2.85f, 2.85f};
        rays_->run(turnForEver(5));
    }

    // Hiding the rays also marks the box as taken, since isClosed() reads their visibility.
    // Nothing shows them again, so a box can't be chosen twice. The z-order of 10 lifts it over
    // its neighbours.
    void unwrap() {
        rays_->visible = false;
        setZ(10);
        run(seq(both(moveTo(.5f, openingPlace), scaleTo(.5f, 1)), wait(.3f),
                both(frames(stage().art().animation("GiftOpen_BoxAnim%d.png", 1, 14, .1f)), shake(3))));
        run(seq(wait(1.3f), SoundAction("box open_1.mp3", 1.3f, false)));
    }

    // Answers with the picture of what rises from it.
    Node& open() {
        // Has to come before putBack(), which tints front_: until here front_ is null.
        smallBoxOpens();
        setPicture("BIG_GiftBox.png");
        front_ = createMSSprite(*this, "BIG_GiftBox_UPPart.png", size().middle(), 4);
        auto* icon = createMSSprite(*this,
                                    prize.kind == RewardDiamonds ? "ShopScreen_Diamond_Thumb_New_1.png"
                                                                 : "ShopScreen_Coin_Thumb_New_1.png",
                                    size().middle());
        icon->scale = {0, 0};
        // The icon gets z 5, above the 4 of front_, only after rising for .3 s. So it seems to
        // come out of the box, and then grows to full size in front of it.
        icon->run(seq(both(moveBy(.3f, {0, 110}), scaleTo(.3f, .5f)), ZorderLocalAction(5), scaleTo(.3f, 1)));
        createMSSprite(*icon, "Surprize_Rays.png", icon->size().middle(), -1)->run(turnForEver(6));
        addPlainLabel(*icon, std::to_string(prize.amount), {icon->size().w / 2, -40},
                      outlined(rounded(80, {}), {0, 0, 0}, 2));
        icon->once("sparkles", .32f, [icon] {
            AddParticle(*icon, "SurprizeGiftCompleteParticle.plist", icon->size().middle());
        });
        return *icon;
    }

    void putBack() {
        auto* lid = createMSSprite(*this, "BIG_GiftBoxTop.png", size().middle() + Vec2{120, 50}, 4);
        lid->scale = {.7f, .7f};
        lid->rotation = 45;
        lid->visible = false;
        // The tilted lid appears when the .4 s flight home is over.
        lid->run(seq(wait(.4f), show()));
        colour = front_->colour = lid->colour = spent;
        // Drops to z 0 only at the end, so that the box flies over its neighbours and not behind
        // them.
        run(seq(both(moveTo(.4f, home_), scaleTo(.4f, smallBox)), ZorderLocalAction(0)));
    }

    bool isClosed() const { return rays_->visible; }
    // Settled when the box is made, before the player chooses.
    const Prize prize;

private:
    Vec2 home_;
    MSSprite *rays_, *front_ = nullptr;
};

class SurpriseGift : public Popup, public TopBarHost {
public:
    bool init() override;
    TopPanel* topBar() const override { return find<TopPanel>(); }

private:
    void BigBoxEffect();
    void openBigBox(Node& box, Node& lid);
    void Create_PlayArea();
    void addOffer();
    void pick(SmallBox&);
    void reveal(SmallBox&);
    void PickMoreOneOpen();
    void PickMoreOneClose();
    void leave();

    Label *prompt_ = nullptr, *question_ = nullptr;
    MSSprite *close_ = nullptr, *video_ = nullptr;
    // True while a small box may be picked: at first, and again once the video is rewarded.
    bool choosing_ = true;
    int picks_ = 0;
    // Begun in reveal() if it is due, looks away on collecting, then points at the close button,
    // and ends in leave().
    ClaimLesson lesson_{"isSGHintDone2"};
};

bool SurpriseGift::init() {
    // reveal() reaches this panel through topBar() and relies on its being there.
    add(create<TopPanel>(), 100);
    dim->run(fadeTo(.3f, 200));
    panel->pos = {60, -90};
    panel->anchor = {.5f, .2f};
    panel->scale = {.9f, .9f};
    BigBoxEffect();
    return true;
}

// ---- The big box ----

void SurpriseGift::BigBoxEffect() {
    auto* box = createMSSprite(*this, "BIG_GiftBox.png", {568, 1500});
    box->scale = {bigBox, bigBox};
    box->run(seq(wait(.2f), eased(Ease::BackInOut, moveTo(.5f, {568, 330})), call(boxLands)));
    box->run(seq(wait(.6f), squash(.2f, bigBox, .9f)));
    createMSSprite(*box, "BigGiftRay.png", box->size().middle(), -1)->run(turnForEver(20));
    createMSSprite(*box, "BIG_GiftBox_UPPart.png", box->size().middle(), 1);
    auto* lid = createMSSprite(*box, "BIG_GiftBoxTop.png", box->size().middle(), 1);
    auto* invitation = addLabel(*box, "Tap On The Box", {box->size().w / 2, -50},
                                outlined(rounded(54, {900, 130}), {255, 0, 0}, 3));
    invitation->scale = {0, 0};
    invitation->run(seq(wait(.6f), scaleTo(.3f, 1)));
    // The box lands after .2 + .5 = .7 s, and can't be tapped before.
    ignoreTaps(.7f);
    onTap(*box, {.after = 0, .sound = &boxTapped, .squash = false}, [=, this] {
        invitation->visible = false;
        openBigBox(*box, *lid);
    });
}

// Its lid rises, a glow comes out, and behind a white flash it gives way to the small ones.
void SurpriseGift::openBigBox(Node& box, Node& lid) {
    box.run(squash(.4f, bigBox, .85f));
    lid.run(seq(wait(.6f), moveBy(.4f, {0, 200})));
    auto* glow = createMSSprite(box, "GLITTTERGLOW.png", {box.size().w / 2, 20});
    glow->scale = {0, 0};
    glow->run(seq(wait(.75f), both(moveBy(.5f, {0, 320}), scaleTo(.5f, 1.1f))));

    auto* flash = createBackground(*this, "WhiteFlash.png");
    flash->setZ(10);
    flash->opacity = 0;
    // The swap comes at 1.1 + .2 + .55 = 1.85 s, when the flash is fully opaque and hides it. The
    // flash hangs on the popup and not on the box, so its sequence outlives the box and ends .7 s
    // later, at 2.55 s. Taps are ignored for just as long.
    flash->run(seq(wait(1.1f), call(bigBoxOpens), fadeTo(.2f, 200), fadeIn(.55f), call([this, &box] {
                       box.remove();
                       Create_PlayArea();
                   }),
                   wait(.2f), fadeOut(.5f), removeSelf()));
    ignoreTaps(2.55f);
}

// ---- The six small ones ----

void SurpriseGift::Create_PlayArea() {
    addLabel(*panel, "Gift From Ruvello", {512, 678}, rounded(55, {600, 89}), 1);
    prompt_ = addLabel(*panel, "Choose a box", {512, 220}, rounded(65, {400, 55}), 1);
    close_ = button("Common_CloseNew.png", {1000, 660}, {.after = 0}, [this] { leave(); });
    close_->visible = false;

    auto& random = stage().random();
    close_->run(nowAndThen(float(random.between(5, 10)) / 10, .15f, 1.1f));
    // One draw for all six: they hold either diamonds or coins, and only the amounts are drawn box
    // by box.
    const bool diamonds = random.between(0, 1);
    for (Vec2 place : places) {
        auto* box = create<SmallBox>(place, diamonds ? Prize{RewardDiamonds, random.between(5, 10)}
                                                     : Prize{RewardCoins, random.between(100, 200)});
        panel->add(box);
        // Both tests are needed: choosing_ shuts the other boxes while one is being opened, and
        // isClosed() keeps the first box out of the second choice.
        const auto isFree = [this, box] { return choosing_ && box->isClosed(); };
        onTap(*box, {.after = 0, .squash = false, .when = isFree}, [this, box] { pick(*box); });
    }
    addOffer();
}

void SurpriseGift::addOffer() {
    question_ = addLabel(*panel, "Open another one?", {518, 220}, rounded(65, {405, 49}), 11);
    video_ = createMSSprite(*panel, "Spin_VideoButtonNew.png", {900, 210}, 11);
    addLabel(*video_, "Watch Ad To Pick Another", {177, 46},
             outlined(rounded(50, {160, 70}), {0, 73, 120}, 3));
    question_->visible = video_->visible = false;
    // The count limits the offer to one video, and !choosing_ refuses another tap after the
    // reward, while the button is still shrinking.
    onTap(*video_, {.after = 0, .when = [this] { return !choosing_ && picks_ == 1; }}, [this] {
        ignoreTaps(.6f);
        rewardFlags::ask(*this, "Item4", [this] { PickMoreOneClose(); });
    });
}

void SurpriseGift::pick(SmallBox& box) {
    ++picks_;
    choosing_ = close_->visible = false;
    // A second box can be picked while the prompt is still growing, and that growth would work
    // against the shrinking.
    prompt_->stopActions();
    prompt_->run(shrink(.3f));
    box.unwrap();
    later(2.3f, [this, &box] { reveal(box); });
}

void SurpriseGift::reveal(SmallBox& box) {
    Node& icon = box.open();
    auto* take = createMSSprite(*panel, "New_PU_USEBIG.png", {512, 290}, 80);
    addLabel(*take, "Tap To Collect", take->size().middle(),
             caption(65, {take->size().w - 20, take->size().h - 5}, {4, 100, 15}));
    take->scale = {0, 0};
    take->run(seq(wait(.7f), grow(1.3f)));
    // By now the button has its full size: .7 + .5 = 1.2 s.
    later(1.2f, [this, take] {
        if (!lesson_.isDue(0)) return;
        topBar()->DisableTouch();
        lesson_.begin(*this);
        lesson_.pointAtClaim(*take);
    });
    onTap(*take, {.after = 0, .sound = &collected}, [this, take, &box, &icon] {
        purse::earn(box.prize.kind, box.prize.amount, icon);
        lesson_.lookAway();
        take->run(seq(wait(.6f), shrink(.3f), removeSelf()));
        icon.run(scaleTo(.5f, 0));
        // The icon has shrunk away after .5 s, so the box flies back empty at .8 s. It is home at
        // 1.2 s, before the close button shows at 1.7 s.
        later(.8f, [&box] { box.putBack(); });
        later(1.7f, [this] { PickMoreOneOpen(); });
    });
}

void SurpriseGift::PickMoreOneOpen() {
    close_->visible = true;
    lesson_.pointAtClose(*close_);
    // After the second box only the close button returns.
    if (picks_ > 1) return;
    for (Node* part : std::array<Node*, 2>{question_, video_}) {
        part->visible = true;
        part->scale = {0, 0};
        part->run(grow(1));
    }
    // The first pulse waits 3 s or more, long after the .5 s of growing, so the two don't set the
    // scale at the same time.
    video_->run(nowAndThen(float(stage().random().between(3, 6)), .2f, .9f));
}

void SurpriseGift::PickMoreOneClose() {
    choosing_ = true;
    for (Node* part : std::array<Node*, 2>{question_, video_}) {
        // Ends the endless pulse of the video button, which would scale it up again.
        part->stopActions();
        part->run(seq(shrink(.5f), hide()));
    }
    prompt_->run(seq(wait(.3f), grow(1)));
}

void SurpriseGift::leave() {
    lesson_.end();
    dim->run(fadeOut(.45f));
    later(.3f, [this] { remove(); });
}

}  // namespace

void openSurpriseGift(Node& over) { over.add(create<SurpriseGift>(), 1000); }

}  // namespace game
