// Who comes in next, where he stands, and how he gets there.
#pragma once
#include "play/character.h"

namespace game {

class FoodTruckBase;

// The places at the counter.
constexpr Vec2 CustomerPOSGL[] = {{290, 528}, {475, 545}, {660, 570}, {850, 572}};

bool createCustomerGL(FoodTruckBase&);  // lets the next customer in, if one may come; true: he is on his way
int getAvailCounterPlaceGL();           // a free one at random, or -1
int getNextCharacterGL(const FoodTruckBase&);    // the look of the next customer, or -1
void setFullProgressToCustomer(FoodTruckBase&);  // everybody at the counter is patient again

}  // namespace game
