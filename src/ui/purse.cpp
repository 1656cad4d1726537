/*
 * Changes a stored balance first, and then lets the top bar, if there is one over the picture,
 * show the change. A table gives each kind its three functions, so that the rest needs no cases.
 */
#include "ui/purse.h"

#include "state/balances.h"
#include "ui/top_bar.h"

namespace game::purse {

namespace {

struct Pocket {
    int (*owned)();
    void (*increase)(int);
    void (*decrease)(int);
};
// In the order of RewardKind from RewardCoins on, as pocket() counts from there.
constexpr Pocket pockets[]{
    {getCoin, INCCoin, DECCoin}, {getDiamond, INCDiamond, DECDiamond}, {getTools, INCTools, DECTools}};

const Pocket& pocket(RewardKind kind) { return pockets[kind - RewardCoins]; }

void fly(RewardKind kind, int amount, const Node& picture) {
    if (auto* bar = topBarOver(picture)) bar->fly(kind, amount, picture.toWorld(picture.size().middle()));
}

}  // namespace

int balance(RewardKind kind) { return pocket(kind).owned(); }

bool covers(RewardKind kind, int amount) { return balance(kind) >= amount; }

bool pay(RewardKind kind, int amount, const Node& forWhat) {
    if (amount <= 0) return true;
    if (!covers(kind, amount)) return false;
    pocket(kind).decrease(amount);
    // The sign tells the bar the direction: paying 30 passes -30, earning 30 passes 30.
    fly(kind, -amount, forWhat);
    return true;
}

void earn(RewardKind kind, int amount, const Node& from) {
    if (amount <= 0) return;
    pocket(kind).increase(amount);
    fly(kind, amount, from);
}

}  // namespace game::purse
