// How long each gesture takes, and how far it goes.
#include "ui/effects.h"

#include "state/globals.h"
#include "ui/sound.h"

namespace game {

bool isTapped(const Node* target, Vec2 world, bool hintMargin) {
    if (!target) return false;
    // The margin needs both the caller's wish and a hint that is available; otherwise the box
    // keeps its own size.
    const Rect box = target->box().grown(hintMargin && hint.isHintAvailable ? 10 : 0);
    // A node's box is given in its parent's coordinates, so the touch is converted into them
    // first. A node without a parent is compared with the world point itself.
    return box.has(target->parent() ? target->parent()->fromWorld(world) : world);
}

MSSprite* createMSSprite(Node& parent, std::string_view picture, Vec2 at, int z) {
    auto* sprite = create<MSSprite>(picture);
    sprite->pos = at;
    parent.add(sprite, z);
    return sprite;
}

MSSprite* createBackground(Node& parent, std::string_view picture) {
    return createMSSprite(parent, picture, {IPAD_WIDTH / 2, IPAD_HEIGHT / 2});
}

Gauge* addBar(Node& track, std::string_view picture, float percent) {
    auto* bar = create<Gauge>(picture, Gauge::Kind::Bar);
    bar->pos = track.size().middle();
    bar->middle = {0, 0};
    bar->setPercent(percent);
    track.add(bar);
    return bar;
}

// The longer side decides, and tall or square pictures get 15 less than wide ones. For a size of
// 100, a picture of 200 by 100 is scaled by 100 / 200 = .5, while one of 100 by 200 gets 85 / 200
// = .425. For tall or square pictures the size must therefore be above 15.
void AdjustScale1(Node& picture, float size) {
    const Size now = picture.size();
    if (now.w <= 0 || now.h <= 0) return;
    const float scale = now.w > now.h ? size / now.w : (size - 15) / now.h;
    picture.scale = {scale, scale};
}

// Ends at scale 1 whatever the scale was before, so a node that rests at another scale needs the
// form below.
void TapEffect(Node& node) {
    node.run(seq(scaleTo(.1f, 1.1f, .9f), scaleTo(.1f, .9f, 1.1f), scaleTo(.1f, 1)));
}

void TapEffect(Node& node, float x, float y) {
    // A second tap during the bounce is dropped, so that two bounces don't pull at the scale
    // together. The last step sets exactly x and y, the scale at which the node rests.
    if (node.busy()) return;
    node.run(seq(scaleTo(.1f, 1.1f * x, .9f * y), scaleTo(.1f, .9f * x, 1.1f * y), scaleTo(.1f, x, y)));
}

void PopupOpenEffect(Node& panel, Node* dim) {
    // Also stops a closing that is still under way, whose last step would otherwise remove the
    // layer under the reopened panel.
    panel.stopActions();
    panel.pos = panel.scale = {0, 0};
    panel.anchor = {.5f, .5f};
    PopupOpenSFX();
    panel.run(seq(scaleTo(.1f, 1), scaleTo(.05f, 1.1f), scaleTo(.02f, 1)));
    if (dim) dim->run(seq(wait(.1f), fadeIn(.2f)));
}

// The layer is removed by the panel's last step, .18 seconds after the call, so it must stay alive
// until then, and the caller mustn't remove it as well. Without a panel nothing here removes the
// layer. The dimming picture vanishes at once, which also leaves it at 0 for the fade of the next
// opening.
void PopupCloseEffect(Node* panel, Node* dim, Node& layer) {
    if (panel) {
        panel->stopActions();
        panel->anchor = {.5f, .5f};
        panel->run(seq(scaleTo(.03f, 1.1f), scaleTo(.15f, 0), call([&layer] { layer.remove(); })));
    }
    if (dim) dim->opacity = 0;
    PopupCloseSFX();
}

void PopupItemEffect(Node& node, float delay) {
    // Set at once and not after the delay, so that the item can't be seen while it waits its turn.
    node.scale = {0, 0};
    node.run(seq(wait(delay), eased(Ease::BounceInOut, scaleTo(.2f, 1))));
}

// After the delay it grows to full size, wobbles twice and settles, .25 seconds in all. Only the
// last step uses finalScale; the wobble is always around 1.
void PopupJellyEffect(Node& node, float delay, float finalScale) {
    node.scale = {0, 0};
    node.run(seq(wait(delay), scaleTo(.1f, 1), scaleTo(.05f, 1, .95f), scaleTo(.05f, .95f, 1.05f),
                 scaleTo(.05f, finalScale)));
}

void ScaleInOutEffect(Node& node) {
    // Runs without end, so it carries a tag by which it can be told from the node's other actions.
    node.run(forever(seq(scaleTo(.5f, 1.1f), scaleTo(.5f, 1))), ScaleInOutTag);
}

Particles* AddParticle(Node& parent, std::string_view file, Vec2 at, int z, bool stopped) {
    auto* particles = create<Particles>(file);
    particles->pos = at;
    // Stopped before it joins the parent, so that no particle shows up in between.
    if (stopped) particles->stop();
    parent.add(particles, z);
    return particles;
}

AnimPtr AnimCoin() { return stage().art().animation("Common_MoveCoinAnim%d.png", 1, 11, .005f); }

}  // namespace game
