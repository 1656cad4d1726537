// The oldest way to choose a level: the truck drives along a street at night, and each level is a stop.
#pragma once
#include "ui/ms_sprite.h"
#include "ui/top_bar.h"

namespace game {

class NightStreet;

// A screen of its own for the running truck, ten levels to a page, with buttons to all that the hub offers
// now. Soon after it appears it opens the level that is due.
class LevelScreenNew : public TapLayer, public TopBarHost {
public:
    bool init() override;
    void update(float) override;
    TopPanel* topBar() const override { return find<TopPanel>(); }
    void MoveAtCurrentLevel();  // and opens it
    void createAnimations();    // special guests come and stand beside their levels

private:
    void addStreet();
    void addStop(int number, bool celebrates);
    void showReachedPage();
    void addTruck();
    void addButtons();
    void addTimer(Node& button, float (*secondsLeft)(), float turn);
    MSSprite* addArrow(float x, int by);
    MSSprite* addButton(const char* picture, Vec2 at, Deed);
    void onLift(Node&, Deed);  // of a finger that hasn't dragged the street
    void choose(int number);

    NightStreet* street_ = nullptr;
    MSSprite *next_ = nullptr, *previous_ = nullptr, *wheels_[2]{};
    Vec2 fingerDown_, finger_;
    bool dragged_ = false;
};

}  // namespace game
