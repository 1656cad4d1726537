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
Prepared CommonPrepareItemGL(const ChefHand&, const std::vector<int>& stock, const std::vector<int>& recipes,
                             int stockSize);

bool CheckReceipeIsUnlockForFoodGL(int raw);  // an open dish needs it

}  // namespace game
