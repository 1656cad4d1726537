// What makes machines look alive: steam in a pan, jiggling dough, a rocking pot.
#pragma once
#include <optional>
#include <string_view>

#include "ui/ms_sprite.h"

namespace game {

// Particles that show only within the stencil's picture: in its middle, or at a place in its parent's space.
// They are the child of a clip that stands beside the stencil.
Particles* addParticleWithClipping(std::string_view file, Node& stencil, int z, std::optional<Vec2> at = {});

// These three go on until the node's actions are stopped, each round a little different.
void scaleAction(Node&, float period, float scaleX, float scaleY);
void randomMovementWithAction(Node&, Vec2 range, float seconds);
void randomRotationWithAction(Node&, int maxAngle, float seconds);

// What was won grows, and flies in a bow to where it is counted, a trail behind it.
void flyToGoal(Node& picture, Vec2 goal, float grown);

// Nobody asks for these yet.
void hideAfterDelay(Node&, float delay);
void FadeInAction(Node&, float delay, float seconds);
Vec2 getHintPositionUsingSprite(const Node&);  // where a lesson's arrow points

}  // namespace game
