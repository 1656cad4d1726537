// Somebody who starts the game and finds his way by what he sees.
#pragma once
#include <gtest/gtest.h>

#include "app/game_application.h"
#include "new_process.h"
#include "play/food_truck_base.h"
#include "player/player.h"
#include "shell/test_shell.h"
#include "ui/seen.h"

namespace game {

// The app is built after the shell and the stage, and the first frame runs only when all three are
// there.
struct Session : NewProcess {
    TestShell shell;
    Stage stage;
    GameApplication app;

    explicit Session(const StageConfig& config = {.seed = 7}) : stage(config) { stage.step(0); }

    // A picture wins over a text of the same name. Null if the current scene shows neither.
    Node* find(std::string_view what) {  // a picture or a text
        if (Node* picture = pictureOn(*stage.scene(), what)) return picture;
        return textOn(*stage.scene(), what);
    }
    bool appears(std::string_view what, float limit) {
        return stage.runUntil([&] { return find(what); }, limit);
    }
    // A failed ASSERT leaves only this method; the test that called it goes on.
    void tap(std::string_view what) {
        const Node* there = find(what);
        ASSERT_TRUE(there) << what;
        stage.tap(*there);
    }
    // Needs a running kitchen. Before each move done() is asked; the comma then turns the move
    // into false, so that runUntil() carries on until done() holds or the limit is reached.
    bool cooks(const std::function<bool()>& done, float limit) {
        Player player(*FoodTruckBase::running());
        return stage.runUntil([&] { return done() || (player.play(), false); }, limit);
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
    // Returns as soon as a kitchen runs, which may take up to 4 seconds after the tap.
    void play() {
        stage.run(1.5f);
        tap("PLAY");
        ASSERT_TRUE(stage.runUntil([] { return FoodTruckBase::running(); }, 4));
    }
    void win() {
        ASSERT_TRUE(cooks([&] { return find("Great"); }, 90));
        stage.run(2.5f);
    }
};

}  // namespace game
