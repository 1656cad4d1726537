// What a new player learns in his first kitchen, beside the dishes.
#pragma once
#include "play/food_truck_base.h"
#include "play/walk_through_hint.h"

namespace game {

// The truck on which the game is learnt. Pages explain recipes, patience, the target and the chef's hands;
// what the dustbin is for is tried out with a burnt donut. Each of them comes once.
class FoodTruck36 : public FoodTruckBase {
public:
    using FoodTruckBase::FoodTruckBase;
    std::string getHintText(int step) const override;
    void PatienceHintOver() override;
    void dustbinUsed() override;

private:
    bool beforeCustomer() override;
    void teachDustbin();
    WalkThroughHint& openPage(WalkThroughHint::Page);
    void explainTarget();
    void explainHands();
    void explainRecipes();
    void explainPatience();
};

}  // namespace game
