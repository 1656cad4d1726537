// What nobody asks for yet: how long the orders at the counter take to cook, which special customers the
// level could have, and how fast customers are from afar.
#pragma once
#include "play/character.h"

namespace game {

class FoodTruckBase;

float getWaitingTimeGL(const FoodTruckBase&);
int getTotalUnlockedSpecialChar();
int getSpecialCharCount();  // how many of each kind fit into the level
bool isUnlockedCharAvail(int type);
bool isUnlockedPositiveCharAvail();
bool isUnlockedNegativeCharAvail();
bool isUnlockedBothCharAvail();
void CharExitEffect(Character&, float delay);
int getRemoteCustPatientTime();
int getRemoteCustStartSpeed();
int getRemoteCustEndSpeed();

}  // namespace game
