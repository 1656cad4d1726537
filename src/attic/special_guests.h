// Which special customers a level could have, who of them comes next, how long the orders at the counter take
// to cook, and how fast customers are from afar.
#pragma once
#include "play/character.h"

namespace game {

int getCustomerUnlockLevel(int type);
int getCustomerIndex(int type);  // a look of this type

class FoodTruckBase;

float getWaitingTimeGL(const FoodTruckBase&);
int getTotalUnlockedSpecialChar();
int getSpecialCharCount();  // how many of each kind fit into the level
bool isUnlockedCharAvail(int type);
bool isUnlockedPositiveCharAvail();
bool isUnlockedNegativeCharAvail();
bool isUnlockedBothCharAvail();
bool ShowCharacter(int customerType);        // his kind comes for the first time in this game
int getNewCharacterIndex(int customerType);  // a look that none of the last few had, if there is a choice
int getAvailCounterPlace();                  // takes a free place at the counter at once. -1: there is none
void CharExitEffect(Character&, float delay);
int getRemoteCustPatientTime();
int getRemoteCustStartSpeed();
int getRemoteCustEndSpeed();

}  // namespace game
