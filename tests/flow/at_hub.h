// A hub with nothing in it but the popups that lead to the test kitchen.
#pragma once
#include "play/test_kitchen.h"
#include "shell/test_shell.h"
#include "ui/seen.h"

namespace game {

struct AtHub : KitchenTest {
    TestShell shell;
    Layer* hub = nullptr;

    AtHub() {
        doors.kitchen = [](int) { return sceneWith<FoodTruckBase>(testTable); };
    }
    void visitHub(int levelNumber) {
        level.RunningTruck = 9;
        level.WhichLevel = levelNumber;
        level.WhichSubLevel = 2;
        auto* scene = create<Scene>();
        scene->add(hub = create<Layer>());
        stage.replace(scene);
        stage.step(0);
    }
    bool entersKitchen() {
        stage.runUntil([] { return FoodTruckBase::running(); }, 2);
        truck = FoodTruckBase::running();
        return truck;
    }
};

}  // namespace game
