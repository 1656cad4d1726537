// Plates on which finished dishes wait for their customer.
#include "play/storage_plates.h"

#include "play/chef.h"
#include "play/food_truck_base.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "ui/effects.h"

namespace game {

// A swap needs both a waiting dish and full hands. An empty plate takes the first fitting dish,
// even if his other hand is free.
int dishToLayDown(const ChefHand& hand, int waiting, const Truck& truck, bool alsoParts) {
    if (waiting && !hand.fullOfDishes()) return 0;
    // Burnt items are passed over, and so is a dish of the waiting kind, since swapping like for
    // like would change nothing. With alsoParts it is enough that truck.dish() finds the item.
    for (const auto& [id, burnt] : hand.items())
        if (!burnt && id != waiting && (truck.hasDish(id) || (alsoParts && truck.dish(id)))) return id;
    return 0;
}

namespace {

class StoragePlates : public Station {
public:
    StoragePlates(FoodTruckBase& truck, const PlatesRow& row) : Station(truck), row_(row) {
        build(row.plates, row.parts, getStoragePlace(truck.table().truck));
        for (Spot* plate : spots()) {
            auto* dish = createMSSprite(*plate, {}, plate->size().middle() + row.dishAt, 13);
            dish->anchor = {.5f, 0};
            dishes_.push_back(dish);
        }
    }

    void arrive(Spot& plate) override {
        ChefClass& chef = *kitchen.chef;
        const int waiting = plate.isItemReady ? plate.receipe : 0;
        const int laidDown =
            dishToLayDown(chef.hand(), waiting, *truck(kitchen.table().truck), row_.takesParts);
        // He leaves when he has nothing to lay down and the plate is empty, or when his full hands
        // offer nothing to swap.
        if (!laidDown && (!waiting || chef.hand().fullOfDishes())) return;
        // The laid-down dish leaves the hand first, because in a swap there is no room for the
        // waiting one until then.
        if (laidDown) chef.removeItemFromChefHand(laidDown, true);
        show(plate, laidDown, waiting ? row_.swappedFit : row_.fit);
        if (waiting) chef.setItemInChefHand(waiting);
    }

private:
    bool takesTap(const Spot& plate) const override { return !plate.ticked(); }

    void show(Spot& plate, int dish, float fit) {
        dish ? plate.serve(dish) : plate.clear();
        // The pictures were made in the order of spots(), so the index of a plate finds its
        // picture.
        MSSprite& picture = *dishes_[size_t(std::ranges::find(spots(), &plate) - spots().begin())];
        picture.visible = dish != 0;
        picture.setPicture(getItemImageNamePA1(dish, false));
        AdjustScale1(picture, fit);
    }

    // Held by reference, so the row must outlive the station.
    const PlatesRow& row_;
    std::vector<MSSprite*> dishes_;
};

}  // namespace

std::unique_ptr<Station> makeStation(FoodTruckBase& kitchen, const PlatesRow& row) {
    return std::make_unique<StoragePlates>(kitchen, row);
}

}  // namespace game
