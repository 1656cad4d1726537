/*
 * Runs short motions on nodes, lays covers and particles over them and plays sounds picked at
 * random. Motions that would fight over the same property share a tag: the pulses have one, the
 * moves another. The loading cover is found again by its tag, so it has to be removed from the
 * node it was added to. The functions that return an Act change nothing until a sequence reaches
 * that step.
 */
#include "attic/spare_effects.h"

#include "ui/sound.h"

namespace game {

void ScaleInOutEffectOnce(Node& node) { node.run(seq(scaleTo(.2f, 1.1f), scaleTo(.2f, 1)), ScaleInOutTag); }

void ScaleInOutEffect(Node& node, float delay) {
    // The tag also covers the delay. Without this test a second call could read the scale in the
    // middle of a pulse and take it for the resting size.
    if (node.busyTag(ScaleInOutTag)) return;
    const Vec2 now = node.scale;
    auto pulse = forever(seq(scaleTo(.5f, now.x + .1f, now.y + .1f), scaleTo(.5f, now.x, now.y)));
    node.run(seq(wait(delay), std::move(pulse)), ScaleInOutTag);
}

static constexpr int moveTag = 5555;

void MoveToPositionEffect(Node& node, Vec2 where, float delay) {
    node.run(seq(wait(delay), eased(Ease::BackOut, moveTo(1, where))), moveTag);
}

void ToolBackToPositionEffect(Node& node, Vec2 where, float delay) {
    node.run(seq(eased(Ease::SineOut, moveTo(1, where)), place({-10000, -10000}), wait(delay), show()),
             moveTag);
}

void CommonDoneParticle(Node& node) {
    AddParticle(node, "CommonDoneParticle.plist", {}, 500)->grouped = true;
}

static constexpr int loadingTag = 7779;
void AddLoadingScreen(Node& node) { createBackground(node, "Loading_Bgipad.jpg")->tag = loadingTag; }
void RemoveLoadingScreen(Node& node) { node.removeTag(loadingTag); }

void hideAfterDelay(Node& node, float delay) { node.run(seq(wait(delay), hide())); }

void FadeInAction(Node& node, float delay, float seconds) {
    // Set at once, so that the node is hidden during the delay as well.
    node.opacity = 0;
    node.run(seq(wait(delay), fadeIn(seconds)));
}

Particles* addParticleWithClipping(std::string_view file, Node& stencil, int z, std::optional<Vec2> at) {
    auto* clip = create<Clip>(&stencil);
    // The clip hangs on the stencil's parent, where the centre of the stencil's box is measured.
    // So the stencil needs a parent before the call.
    stencil.parent()->add(clip, z);
    return AddParticle(*clip, file, at.value_or(stencil.box().centre()), z);
}

Vec2 getHintPositionUsingSprite(const Node& sprite) {
    const float half = sprite.size().h / 2;
    if (sprite.anchor.y == 0) return sprite.parent()->toWorld(sprite.pos) + Vec2{0, half};
    if (sprite.anchor.y == 1) return sprite.parent()->toWorld(sprite.pos) - Vec2{0, half};
    return sprite.pos;
}

bool isObjectIntersect(Vec2 point, const Node& space, const Node& target) {
    const Rect box{target.pos.x, target.pos.y, target.size().w, target.size().h};
    // The target's place is measured in its parent, so the point goes through world space into
    // that same parent.
    return box.has(target.parent()->fromWorld(space.toWorld(point)));
}

Act ZorderGlobalAction(int z) {
    return call([z](Node& node) { node.globalZ = z; });
}

Act AddAnimationAction(Puppet& figure, std::string animation, bool loop) {
    return call([who = Ref(&figure), animation = std::move(animation), loop] {
        if (who) who->queue(0, animation, loop);
    });
}

static void playOneOf(std::initializer_list<SoundEffect> sounds) { stage().random().oneOf(sounds)(); }
void Sound_Appriciation() { playOneOf({{"bravo.mp3"}, {"excellent.mp3"}, {"good job.mp3"}}); }

void PlaySparkle() {
    playOneOf({{"Sparkle 2.mp3"}, {"Sparkle 3.mp3"}, {"Sparkle 4.mp3"}, {"Sparkle 5.mp3"}});
}

}  // namespace game
