// Plates and bowls with finished dishes.
#include "play/chef.h"
#include "play/food_truck_base.h"

namespace game {

namespace {

// The chef takes a dish from it whenever he likes. Some hold none: they are toys that only answer the tap.
class ReadyStand : public Station {
public:
    ReadyStand(FoodTruckBase& truck, const StandRow& row) : Station(truck), row_(row) {
        build({row.place}, row.parts, row.item);
        teachAt(0, row.item);
    }
    void arrive(Spot&) override {
        if (!kitchen.chef->setItemInChefHand(row_.dish)) return;
        kitchen.countDish(row_.dish);
        kitchen.nextHintStep();
    }
    std::vector<int> lessonFor(int item) const override {
        if (item != row_.dish || spots().empty()) return {};
        return {spots()[0]->lessonStep};
    }

private:
    void tapped(Spot& spot) override {
        if (!row_.onTap.empty()) spot.props.play(row_.onTap, .2f);
        if (row_.dish) queue(spot);
    }
    const StandRow& row_;
};

}  // namespace

std::unique_ptr<Station> makeStation(FoodTruckBase& kitchen, const StandRow& row) {
    return std::make_unique<ReadyStand>(kitchen, row);
}

}  // namespace game
