// Machines that cook.
#pragma once
#include "play/chef_hand.h"
#include "play/cooking_place.h"

namespace game {

// A pan, an oven, a mixer: one dish at each of its places. The chef brings the ingredients, or a tap on the
// shelf sends them straight here, or it needs none.
class Cooker : public Station {
public:
    Cooker(FoodTruckBase&, const CookerRow&);
    void arrive(Spot&) override;
    void open() override;
    void close() override;
    void stopBurning() override;
    void heal() override;
    std::vector<int> lessonFor(int dish) const override;

    void start(CookingPlace&, int dish);
    const std::vector<int>& dishes() const { return row_.dishes; }
    int dishFromShelf(int raw) const;  // that a tap on this raw item starts here; 0: none
    CookingPlace* freePlace() const;

private:
    bool sharesParts() const override { return true; }
    void tapped(Spot&) override;
    void load(CookingPlace&, const ChefHand& brought);
    const CookerRow& row_;
};

}  // namespace game
