// Motions, covers and sounds that no screen and no kitchen uses.
#pragma once
#include <optional>
#include <string>

#include "ui/effects.h"

namespace game {

void ScaleInOutEffect(Node&, float delay);  // from the scale it has; one at a time
void ScaleInOutEffectOnce(Node&);
void MoveToPositionEffect(Node&, Vec2, float delay);
void ToolBackToPositionEffect(Node&, Vec2, float delay);
void CommonDoneParticle(Node&);
void AddLoadingScreen(Node&);
void RemoveLoadingScreen(Node&);

void hideAfterDelay(Node&, float delay);
void FadeInAction(Node&, float delay, float seconds);
Vec2 getHintPositionUsingSprite(const Node&);  // where a lesson's arrow points

// Particles that show only within the stencil's picture: in its middle, or at a place in its parent's space.
// They are the child of a clip that stands beside the stencil.
Particles* addParticleWithClipping(std::string_view file, Node& stencil, int z, std::optional<Vec2> at = {});

// Whether a point of this space lies in the box that reaches from the target's place as far as its size.
bool isObjectIntersect(Vec2 point, const Node& space, const Node& target);

Act ZorderGlobalAction(int z);  // changes the drawing order over everything else

// Lets a figure do something else after what it does now.
Act AddAnimationAction(Puppet&, std::string animation, bool loop);

void Sound_Appriciation();  // one of three cheers
void PlaySparkle();         // one of four sparkles

}  // namespace game
