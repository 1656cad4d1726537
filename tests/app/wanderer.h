// Somebody who does at random all that a player, his phone and the network can do, and then finds his way
// home from wherever that has led him.
#pragma once
#include <functional>
#include <set>
#include <span>
#include <typeindex>

#include "app/game_application.h"
#include "new_process.h"
#include "shell/test_shell.h"
#include "ui/engine.h"

namespace game {

// The same seed makes the same walk, on any day.
class Wanderer : NewProcess {
public:
    // Starts the game on what an earlier run has stored.
    Wanderer(uint32_t seed, const std::function<void()>& earlierRun, Shipped = Shipped::AllTrucks);

    using Opener = void (*)(Node& hub);
    static std::span<const Opener> popups();  // of the hub, also those that come only now and then

    void toTheHub(int truck);
    void open(Opener);
    void intoKitchen(int truck);
    bool cook(float seconds);  // like a good player. True: a popup has come up
    void pass(float seconds);
    void act();
    bool findsHome();
    std::string sees();  // the pictures that take taps

    std::set<std::type_index> screensSeen;

private:
    struct Target {
        Vec2 at;
        std::string_view picture;
    };
    void look();
    void look(const Node&);
    void add(const Node&);
    Vec2 somewhere();
    bool oneIn(int cases) { return random_.between(1, cases) == 1; }
    void useUpBooster();
    void tapQuickly(Vec2);
    void goTowardsTitle();

    // The app around the game
    void hearRequests();
    void endVideo();
    void answerCloud();
    void answerDownload();
    void switchAccount();
    void switchApp();

    TestShell shell_;
    Stage stage_;
    std::optional<GameApplication> app_;
    Random random_;
    std::time_t start_ = 1773489600;
    std::vector<Target> targets_;  // what takes taps now, the frontmost last
    Vec2 finger_;
    bool videoRuns_ = false, cloudAsked_ = false, packAsked_ = false, inBackground_ = false;
};

}  // namespace game
