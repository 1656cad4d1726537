// A picture in somebody's hand.
#pragma once
#include <string>

#include "ui/engine.h"

namespace game {

// Rides on a bone of a skeletal figure, whose child it is: food and plates move with the chef's hands.
class SkeletonBoneSprite : public Sprite {
public:
    explicit SkeletonBoneSprite(std::string_view picture = {}, Puppet* skeleton = nullptr);
    bool init() override;
    void update(float) override;

    std::string bone;  // empty or unknown: it stays where it is
    Vec2 offset, offsetScale;
    float offsetRotation = 0;
    bool CanUpdateScaling = true, CanUpdateRotation = true, CanUpdatePosition = true;

private:
    Ref<Puppet> skeleton_;
};

void AdjustScale1(SkeletonBoneSprite&, float size);  // the same fit, but it lasts while the bone moves

}  // namespace game
