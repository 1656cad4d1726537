// Somebody who plays a kitchen with taps alone.
#pragma once
#include <gtest/gtest.h>

#include "play/character.h"
#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "trucks/reached_level.h"
#include "trucks/trucks.h"
#include "ui/doors.h"

namespace game {

struct Playing {
    Stage stage;
    FoodTruckBase* scene = nullptr;

    explicit Playing(StageConfig config = {.seed = 7}) : stage(config) { forget(); }
    ~Playing() { forget(); }
    static void forget() { frame = {}, level = {}, hint = {}, kitchen = {}, hubHandOver = {}; }

    void open(int number, int reached) {
        reachLevel(number, reached, 1);
        stage.replace(kitchenScene(number));
        stage.step(0);
        scene = FoodTruckBase::running();
    }

    bool atRest() const {
        for (auto& station : scene->stations())
            for (const Spot* spot : station->spots())
                if (spot->ticked()) return false;
        return !scene->chef->getIsChefBusy();
    }
    void settle() {
        stage.run(.25f);
        stage.runUntil([&] { return atRest(); }, 10);
    }

    Spot* spotOfStep(int step) const {
        for (auto& station : scene->stations())
            for (Spot* spot : station->spots())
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
    void tap(const Spot& spot) {
        stage.tap(spot.row.tapOn.empty() ? static_cast<const Node&>(spot) : *spot.props[spot.row.tapOn]);
    }

    // What a new player does next: what the chef says, or else he serves who came first.
    void playOn() {
        const auto* lesson = scene->hintLayer();
        const auto guests = scene->customers();
        if (lesson && lesson->visible)
            obey(*lesson);
        else if (!lesson && !guests.empty() && guests[0]->isEnableTouch() && guests[0]->canBeServed())
            serve(*guests[0]);
    }
    void obey(const WalkThroughHint& lesson) {
        const bool isPage = lesson.page != WalkThroughHint::Page::None;
        stage.tap(scene->toWorld(isPage ? Vec2{900, 300} : scene->getHintPosition(lesson.getCurrentHint())));
        settle();
    }
    void serve(const Character& customer) {
        if (make(customer.getActivityList().front())) stage.tap(*customer.orderBubble);
        settle();
    }
};

}  // namespace game
