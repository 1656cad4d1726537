// The two ways to get a booster of the store: three for diamonds, or one for a video.
#pragma once
#include "state/boosters.h"
#include "ui/engine.h"

namespace game {

void openBoosterConfirmation(Node& store, const BoosterKind&);  // it stays open for more
void payBoosterVideo();                                         // if one was watched

std::string boosterPackText();  // "Buy 3"
TextStyle boosterPackStyle(Size box);

}  // namespace game
