// Calls upward: the few places where a lower room opens a screen of a higher one. The app fills this table
// once.
#pragma once
#include <functional>

#include "state/globals.h"
#include "ui/engine.h"

namespace game {

// Where a room is tested without the app, its doors lead nowhere and do no harm.
template <class>
class Door;
template <class Result, class... Args>
class Door<Result(Args...)> {
public:
    template <class Function>
    void operator=(Function function) {
        way_ = std::move(function);
    }
    Result operator()(Args... args) const { return way_ ? way_(args...) : Result(); }
    explicit operator bool() const { return bool(way_); }

private:
    std::function<Result(Args...)> way_;
};

struct Doors {
    // Scenes
    Door<Scene*()> title, hub;
    Door<Scene*(int truck)> kitchen;  // null: there is none
    // Popups, each opened over a node
    Door<void(Node& over, RewardKind)> shop;
    Door<void(Node& over)> boosterStore;
    Door<void(Node& over)> backToTruck;  // its start popup; nothing over any screen but the hub
    Door<void(Node& over)> upgradeScreen;
    Door<void(Node& over)> recipeBook;
    Door<void(Node& over, RewardKind)> freeVideo;     // a video for somebody who is short of money
    Door<void(Node& over, int booster)> boosterHelp;  // after a lost level
    Door<void(Node& panel)> pause;                    // over the top panel of a kitchen
    Door<void(Node& kitchen)> speedUp;                // over the kitchen
    Door<void(Node& panel, int booster)> outOfBooster;
    Door<void(Node& kitchen, int goal)> secondChance;
    Door<void(Node& kitchen, const LevelOutcome&)> levelComplete;
    Door<void()> videoError;  // over the whole scene
    // Keeps a truck's progress and all that the player owns in the cloud, if he is signed in
    Door<void(int truck)> saveToCloud;
};
inline Doors doors;

// Into a truck's kitchen, to play what was set up.
void NavigateToPlayareaCommon(int truck);

}  // namespace game
