// What makes machines look alive: jiggling dough, a rocking pot.
#pragma once
#include "ui/ms_sprite.h"

namespace game {

// These three go on until the node's actions are stopped, each round a little different.
void scaleAction(Node&, float period, float scaleX, float scaleY);
void randomMovementWithAction(Node&, Vec2 range, float seconds);
void randomRotationWithAction(Node&, int maxAngle, float seconds);

// What was won grows, and flies in a bow to where it is counted, a trail behind it.
void flyToGoal(Node& picture, Vec2 goal, float grown);

}  // namespace game
