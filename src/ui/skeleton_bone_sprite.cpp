// Following a hand, frame by frame.
#include "ui/skeleton_bone_sprite.h"

namespace game {

SkeletonBoneSprite::SkeletonBoneSprite(std::string_view picture, Puppet* skeleton)
    : Sprite(picture), skeleton_(skeleton) {}

bool SkeletonBoneSprite::init() {
    if (skeleton_) skeleton_->add(this);
    updates(true);
    return true;
}

void SkeletonBoneSprite::update(float) {
    const Puppet::Bone* held = skeleton_ ? skeleton_->bone(bone) : nullptr;
    if (!held) return;
    // Crossed: a bone lies along its own x axis, and the thing in the hand stands upright.
    if (CanUpdateScaling) scale = {held->scale.y + offsetScale.y, held->scale.x + offsetScale.x};
    if (CanUpdateRotation) rotation = offsetRotation - held->rotation;  // bones turn the other way round
    if (CanUpdatePosition) pos = held->pos + offset;
}

void AdjustScale1(SkeletonBoneSprite& sprite, float size) {
    const Size now = sprite.size();
    if (now.w <= 0 || now.h <= 0) return;
    const float scale = now.w > now.h ? size / now.w : .7f * size / now.h;
    sprite.offsetScale = {scale - 1, scale - 1};
}

}  // namespace game
