// What becomes of ingredients at a machine. No rule here knows a picture.
#pragma once
#include <vector>

#include "play/chef_hand.h"

namespace game {

// After the chef's visit: what he holds, what waits on the machine, and the dish that starts to cook.
struct Prepared {
    int dish = 0;  // 0: none
    ChefHand hand;
    std::vector<int> stock;
};
// A recipe that hand and stock complete starts at once, and what is left over goes into the hand. Otherwise
// the chef lays down what some recipe needs, as long as there is room, or takes something back.
Prepared CommonPrepareItemGL(const ChefHand&, const std::vector<int>& stock, std::vector<int> recipes,
                             int stockSize);

bool CheckReceipeIsUnlockForFoodGL(int raw);  // an open dish needs it

}  // namespace game
