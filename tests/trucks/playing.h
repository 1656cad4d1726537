// Somebody who plays a kitchen with taps alone.
#pragma once
#include <gtest/gtest.h>

#include "new_process.h"
#include "play/character.h"
#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "player/player.h"
#include "player/reached_level.h"
#include "state/truck_list.h"
#include "trucks/trucks.h"

namespace game {

#define FOR_EVERY_TRUCK(Suite)                                                      \
    INSTANTIATE_TEST_SUITE_P(Truck, Suite, testing::Range(1, TotalTruckInGame + 1), \
                             [](const auto& number) { return std::to_string(number.param); })

struct Playing : NewProcess {
    Stage stage{{.seed = 7}};
    FoodTruckBase* scene = nullptr;

    void open(int number, int reached) {
        reachLevel(number, reached, 1);
        stage.replace(kitchenScene(number));
        stage.step(0);
        scene = FoodTruckBase::running();
    }

    bool atRest() const {
        return std::ranges::none_of(scene->spots(), &Spot::ticked) && !scene->chef->getIsChefBusy();
    }
    void settle() {
        stage.run(.25f);
        stage.runUntil([&] { return atRest(); }, 10);
    }

    // Four customers come and show their orders, and wait for ever.
    bool fillTheCounter() {
        const auto allWait = [&] {
            const auto guests = scene->customers();
            for (Character* guest : guests) guest->PauseProgress();
            return std::ranges::count_if(guests, &Character::isEnableTouch) == 4;
        };
        return stage.runUntil(allWait, 60);
    }

    Spot* spotOfStep(int step) const {
        for (Spot* spot : scene->spots())
            if (spot->lessonStep == step) return spot;
        return nullptr;
    }

    // Takes the steps that the kitchen would teach for this dish. True: the chef holds it.
    bool make(int dish) {
        for (int step : scene->getHintActivitySteps(dish)) {
            Spot* spot = spotOfStep(step);
            if (!spot) continue;  // the last one is the customer
            stage.runUntil([&] { return !spot->isBusy && (spot->visible || spot->isItemReady); }, 10);
            tap(*spot);
            settle();
        }
        return std::ranges::count(scene->chef->hand().items(), ChefHand::Item{dish}) > 0;
    }
    void tap(const Spot& spot) { stage.tap(middleOf(spot)); }
};

}  // namespace game
