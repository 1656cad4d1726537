// The game's common gestures: what counts as a tap, how a tapped thing bounces, how popups come and go.
#pragma once
#include <string_view>

#include "ui/ms_sprite.h"

namespace game {

// Whether a touch lies on a node's box, be the node visible or not. While a lesson runs, the hint margin
// makes the box 10 points larger on every side. Null is never tapped.
bool isTapped(const Node* target, Vec2 world, bool hintMargin = false);

MSSprite* createMSSprite(Node& parent, std::string_view picture, Vec2 at, int z = 0);
MSSprite* createBackground(Node& parent, std::string_view picture);       // in the middle of the screen
Gauge* addBar(Node& track, std::string_view picture, float percent = 0);  // fills it from the left
void AdjustScale1(Node& picture, float size);  // fits it into a square; an empty picture stays as it is

void TapEffect(Node&);
void TapEffect(Node&, float scaleX, float scaleY);  // of one that isn't at scale 1; not while it is busy

// A popup is a panel, mostly over a dimming picture, both in a layer that closing removes.
void PopupOpenEffect(Node& panel, Node* dim = nullptr);
void PopupCloseEffect(Node* panel, Node* dim, Node& layer);
void PopupItemEffect(Node&, float delay);
void PopupJellyEffect(Node&, float delay, float finalScale = 1);

inline constexpr int ScaleInOutTag = 5556;
void ScaleInOutEffect(Node&);  // for ever

// Smoke, sparkles, steam. A stopped one shows nothing until it is restarted.
Particles* AddParticle(Node& parent, std::string_view file, Vec2 at, int z = 0, bool stopped = false);
AnimPtr AnimCoin();  // the spinning coin that flies into a counter

}  // namespace game
