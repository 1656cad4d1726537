// Who comes in next, where he stands, and how he gets there.
#pragma once
#include "play/character.h"

namespace game {

class FoodTruckBase;

void createCharInAdvanceGL(Node& playLayer);  // the pool, after the top panel was made
bool createCustomerGL(FoodTruckBase&);  // lets the next customer in, if one may come; true: he is on his way
bool isCounterFullGL();
int getAvailCounterPlaceGL();                    // a free one at random, or -1
int getNextCharacterGL(const FoodTruckBase&);    // the look of the next customer, or -1
void setFullProgressToCustomer(FoodTruckBase&);  // everybody at the counter is patient again

// Nobody asks for these yet: how long the orders at the counter take to cook, which special customers the
// level could have, and how fast customers are from afar.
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
