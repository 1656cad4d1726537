// Boosters on a shelf, to be chosen for a level.
#pragma once
#include "ui/ms_sprite.h"

namespace game {

// Lies on a booster's picture, and shows how many the player owns and whether it is chosen.
class BoosterChoice : public Node {
public:
    BoosterChoice(Sprite& picture, int booster) : booster(booster), picture_(picture) {}
    bool init() override;
    void update(float) override;
    void mark(bool chosen);               // only shows it
    void toggle(Node& placeForTheStore);  // who owns none may buy one
    const int booster;
    bool chosen = false;

private:
    Sprite& picture_;
    MSSprite* tick_ = nullptr;
    Label* count_ = nullptr;
};

}  // namespace game
