// The bar at the top of hub and menus: coins, diamonds and energy, each with a way into the shop.
#pragma once
#include <array>

#include "state/globals.h"
#include "ui/tap_layer.h"

namespace game {

// Shows what the player owns, and how long until energy comes back or stops being free. Money goes through
// ui/purse.h, which finds the bar by itself.
class TopPanel : public TapLayer {
public:
    TopPanel() : TapLayer(false) {}
    bool init() override;
    void update(float dt) override;

    // Shows a change that the store has made already: icons fly from a point of the world into the counter,
    // or out of it for a negative amount. Until they arrive it holds the old number; then it counts.
    void fly(RewardKind, int amount, Vec2 world);

    void showOnly(RewardKind);  // and no timer
    void HideTimer();
    void ShowTimer();

private:
    struct Counter {
        RewardKind kind;
        Label* label;
        std::vector<Node*> pictures;
        int unseen = 0;  // of the balance, while icons fly
    };
    Counter& counter(RewardKind);
    void count(Counter&, int amount);
    void addCounter(RewardKind);
    void addTimer();
    void showEnergyTime();
    std::array<Counter, 3> counters_{};  // by kind
    Node *timer_ = nullptr, *endless_ = nullptr;
    Label* time_ = nullptr;
};

// A screen with a bar.
class TopBarHost {
public:
    virtual ~TopBarHost() = default;
    virtual TopPanel* topBar() const = 0;  // null: none can be seen just now
};

// The bar of the nearest screen around a node that shows one, or null.
TopPanel* topBarOver(const Node&);

}  // namespace game
