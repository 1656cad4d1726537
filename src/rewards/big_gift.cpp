/*
 * Plays a gift box as a chain of timers and then pays. The box stands for 2.2 seconds, burst draws
 * the booster and shows it, and 1.75 seconds later, 3.95 after the opening, the Collect button
 * comes. The booster is drawn once and handed on, so what is shown is what is paid.
 */
#include "rewards/big_gift.h"

#include "rewards/reward_popup.h"
#include "state/boosters.h"
#include "state/daily_tasks.h"
#include "ui/gift_parts.h"

namespace game {

namespace {

TextStyle festive(float size, Size box, Rgb outline) {
    return outlined({.font = Bernhardt, .size = size, .box = box}, outline, 2);
}

class BigGift : public Popup {
public:
    BigGift() : Popup({.tells = Tells::Nothing}) {}
    bool init() override;

private:
    void addBox();
    void burst();
    void addCollectButton(BoosterId);
};

bool BigGift::init() {
    dim->run(seq(wait(.1f), fadeIn(.3f)));
    PopupJellyEffect(*addLabel(*panel, "REWARD!", {568, 560}, festive(50, {400, 75}, {113, 38, 174})), .1f);
    addBox();
    once("burst", 2.2f, [this] { burst(); });
    return true;
}

void BigGift::addBox() {
    const auto parts = addGiftBox(*panel, 1.2f, 2.2f);
    for (Node* part : parts) PopupJellyEffect(*part, .2f);
    Node& back = *parts.front();
    // A child of the box's first part, so it moves along with it; at least one part must exist.
    createMSSprite(back, "New_DC_BigGiftRay.png", back.size().middle(), -1)
        ->run(forever(seq(scaleTo(1, 1.15f), scaleTo(1, 1))));
}

void BigGift::burst() {
    addGiftSparkles(*panel, .4f);
    const BoosterId booster = drawBigGift();
    auto* picture = createMSSprite(*panel, getBoosterImage(booster), {571, 377}, 2);
    picture->scale = {0, 0};
    picture->run(both(moveTo(.4f, {571, 480}), scaleTo(.4f, 1)));
    addPlainLabel(*picture, format("X%d", bigGiftBoosters),
                  {picture->size().w + 30, picture->size().h / 2 - 10},
                  festive(42, {59, 42}, {113, 38, 174}));
    later(1.75f, [this, booster] { addCollectButton(booster); });
}

void BigGift::addCollectButton(BoosterId booster) {
    auto* take = button("New_DC_BigGiftMainPanelOK.png", {568, 159}, {.after = 0}, [this, booster] {
        // Paid before the fade begins, so the payment doesn't depend on how the popup closes.
        addBooster(booster, bigGiftBoosters);
        panel->visible = false;
        dim->run(fadeOut(.2f));
        later(.2f, [this] { remove(); });
    });
    take->setZ(12);
    take->scale = {0, 0};
    // The same loop brings the button in from nothing and keeps it beating: two beats of .2
    // seconds, then 1.75 of rest.
    take->run(forever(seq(times(2, seq(scaleTo(.1f, 1.1f), scaleTo(.1f, 1))), wait(1.75f))));
    const auto [width, height] = take->size();
    addLabel(*take, "Collect", take->size().middle(), festive(40, {width - 50, height - 25}, {3, 96, 14}));
}

}  // namespace

void OpenBigGift(Node& over) { over.add(create<BigGift>(), 100); }

}  // namespace game
