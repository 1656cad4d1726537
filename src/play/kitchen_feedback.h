// What a kitchen says without words: tick marks, bubbles that pop in and out, smoke, a full hand, and a dish
// that flies to its customer.
#pragma once
#include "ui/ms_sprite.h"

namespace game {

// What the player has to watch lies above the chef and all machines, and what may burn above the orders.
constexpr int OrderZ = 90, DishZ = 92, ClockZ = 95, TickZ = 100;

// Ingredients that wait are never hidden by the chef either, though the front table may cover a rear place's.
constexpr int stockZ(bool rear) { return rear ? 38 : 60; }

void showRightMarkGL(Node& mark);
void hideRightMarkGL(Node& mark);
void FinalItemInGL(Node& bubble);
void FinalItemOutGL(Node& bubble);
void addBurnParticle(Node& bubble);
void ProgressbarAction(Sprite& ring);                       // blinks: this dish is about to burn
void addTextPopupGL(Node& kitchen, Vec2 at, int z = 1000);  // the chef's hands are full
void addNoSpaceGL(Node& rawItem);                           // no machine is free for it
void FoodServeActionGL(Node& parent, int dish, Vec2 target, const Node& from);

}  // namespace game
