/*
 * Plays the kitchen's short reactions as actions on nodes. Functions that may interrupt each other
 * stop the node's running actions first, so that two of them don't pull at the same scale. Smoke
 * and signs carry a tag, by which an older one is removed before a new one is added.
 */
#include "play/kitchen_feedback.h"

#include "state/truck_lookups.h"
#include "ui/effects.h"

namespace game {

static constexpr int BurnParticleTag = 12254689, NoSpacePopupTag = 112241;

// ---- Tick marks ----

void showRightMarkGL(Node& mark) {
    mark.stopActions();
    mark.visible = true;
    mark.run(seq(scaleTo(.1f, 1.05f), scaleTo(.1f, 1)));
}

void hideRightMarkGL(Node& mark) {
    mark.stopActions();
    mark.visible = false;
    // The next showRightMarkGL() grows the mark from this size.
    mark.scale = {0, 0};
}

// ---- A finished dish ----

void FinalItemInGL(Node& bubble) {
    // Smoke of an earlier burnt dish would otherwise lie on the new one.
    bubble.removeTag(BurnParticleTag);
    bubble.stopActions();
    bubble.run(eased(Ease::BackOut, scaleTo(.2f, 1)));
}

void FinalItemOutGL(Node& bubble) {
    bubble.stopActions();
    bubble.run(eased(Ease::BackIn, scaleTo(.1f, 0)));
}

void addBurnParticle(Node& bubble) {
    bubble.removeTag(BurnParticleTag);
    AddParticle(bubble, "FoodBurnParticle2.plist", bubble.size().middle(), 100)->tag = BurnParticleTag;
}

void ProgressbarAction(Sprite& ring) {
    const auto blinking = std::make_shared<Anim>(
        Anim{{stage().art().find("CommonProgressRed1.png"), stage().art().find("CommonProgressGreen1.png")},
             .15f});
    // Must come before both runs: the blinking and the heaving are separate actions that go on
    // side by side.
    ring.stopActions();
    ring.run(frames(blinking, 0));
    ring.run(forever(seq(eased(Ease::BounceIn, scaleTo(.2f, .9f)), eased(Ease::BounceOut, scaleTo(.2f, 1)))));
}

void FoodServeActionGL(Node& parent, int dish, Vec2 target, const Node& from) {
    auto* food = createMSSprite(parent, getItemImageNamePA1(dish, false), from.pos + Vec2{0, 200}, 100);
    AdjustScale1(*food, 100);
    // Unseen until its short random wait is over, then it jumps, sounds on landing and removes
    // itself.
    food->visible = false;
    food->run(seq(wait(stage().random().between(.05f, .1f)), show(), jumpTo(.3f, target, 100, 1),
                  call([] { stage().audio().effect("food give tap.mp3"); }), removeSelf()));
}

// ---- No space ----

// The newest one only.
static void popUp(Node& node, std::string_view picture, Vec2 at, int z, float size, float seconds) {
    // Looks only at this node, so two raw items can each show a sign.
    node.removeTag(NoSpacePopupTag);
    auto* popup = createMSSprite(node, picture, at, z);
    popup->tag = NoSpacePopupTag;
    popup->scale = {0, 0};
    popup->run(seq(eased(Ease::BounceOut, scaleTo(.2f, size)), wait(seconds), removeSelf()));
}

void addTextPopupGL(Node& kitchen, Vec2 at, int z) { popUp(kitchen, "NoSpacePopup.png", at, z, 1, 2); }

void addNoSpaceGL(Node& rawItem) {
    popUp(rawItem, "NoSpaceForRaw.png", rawItem.size().middle(), 1000, .5f, 1);
}

}  // namespace game
