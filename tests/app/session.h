// Somebody who starts the game and finds his way by what he sees.
#pragma once
#include "app/game_application.h"
#include "shell/test_shell.h"
#include "trucks/playing.h"
#include "ui/seen.h"

namespace game {

struct Session : Playing {
    TestShell shell;
    GameApplication app;

    explicit Session(StageConfig config = {.seed = 7}) : Playing(config) { stage.step(0); }
    ~Session() { doors = {}, shellEvents = {}; }

    Sprite* see(std::string_view picture) { return pictureOn(*stage.scene(), picture); }
    Label* read(std::string_view text) { return textOn(*stage.scene(), text); }
    const Node* find(std::string_view what) {
        const Node* picture = see(what);
        return picture ? picture : read(what);
    }
    bool appears(std::string_view what, float limit) {
        return stage.runUntil([&] { return find(what); }, limit);
    }
    void tap(std::string_view what) {
        const Node* there = find(what);
        ASSERT_TRUE(there) << what;
        stage.tap(*there);
    }

    // The road, step by step
    void toTheTrucks() {
        ASSERT_TRUE(appears("New_Mainplay_button.png", 1.7f));
        tap("New_Mainplay_button.png");
        ASSERT_TRUE(appears("TruckSelection_Truck_New_36.png", 3));
        stage.run(1.1f);
    }
    void intoBreakfast() {
        tap("TruckSelection_Truck_New_36.png");
        ASSERT_TRUE(appears("PLAY", .5f));
    }
    void play() {
        stage.run(1.5f);
        tap("PLAY");
        ASSERT_TRUE(stage.runUntil([&] { return scene = FoodTruckBase::running(); }, 4));
    }
    void win() {
        ASSERT_TRUE(stage.runUntil([&] { return playOn(), read("Great"); }, 90));
        stage.run(2.5f);
    }
};

}  // namespace game
