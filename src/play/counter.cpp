// Where customers stand and are served.
#include "play/character.h"
#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "ui/effects.h"
#include "ui/sound.h"

namespace game {

namespace {

// A tap on a customer, or on the bubble with his order, sends the chef to his place with whatever he carries.
class Counter : public Station {
public:
    // One place for each of the table's counterChef points, in their order. call() indexes spots()
    // with a customer's counterPlace, so the rows must follow the places: place 2 gets id 3.
    explicit Counter(FoodTruckBase& truck) : Station(truck) {
        std::vector<SpotRow> places;
        for (Vec2 chef : truck.table().counterChef)
            places.push_back({.id = int(places.size()) + 1, .chef = chef, .facing = 2});
        build(places, {}, 0);
    }

    // A bubble answers the Order pass, the customer himself only Rest, the last one. So a bubble
    // goes before stock and pictures, while a body takes just what nothing else wanted.
    bool tap(Vec2 world, Aim aim) override {
        if (aim != Aim::Order && aim != Aim::Rest) return false;
        if (kitchen.fromWorld(world).y <= kitchen.table().customerTapsAbove) return false;
        for (Character* customer : kitchen.customers()) {
            const bool listens = customer->canBeServed() && customer->isEnableTouch();
            const Node* seen =
                aim == Aim::Order ? static_cast<Node*>(customer->orderBubble) : customer->skeleton;
            // lessonTakes comes last because it puts the lesson's light out when the step fits; a
            // tap that hits nobody must not get that far.
            if (!listens || !isTapped(seen, world, true) || !kitchen.lessonTakes(ServeStep)) continue;
            call(*customer);
            return true;
        }
        return false;
    }

    void arrive(Spot& place) override {
        kitchen.topPanel->customerServedByChefAction(*kitchen.chef, place);
        // Serving ends the lesson, and true records its dish as taught.
        if (hint.isHintAvailable) kitchen.endWalkThrough(true);
    }

private:
    void call(Character& customer) {
        Sound_CommonTap();
        TapEffect(*customer.orderBubble, customer.orderBubble->scale.x, customer.orderBubble->scale.y);
        // With nothing left to serve him the chef needn't walk: the tap itself is the whole job.
        if (customer.customerType == CustomerSleepy && !customer.getRemainingActCount())
            kitchen.topPanel->CoinCollectSleepCustomer(customer);  // he has to be woken up
        else
            queue(*spots()[size_t(customer.counterPlace)]);
    }
};

}  // namespace

std::unique_ptr<Station> makeCounter(FoodTruckBase& kitchen) { return std::make_unique<Counter>(kitchen); }

}  // namespace game
