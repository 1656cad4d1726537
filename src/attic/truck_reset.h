// A truck from the beginning.
#pragma once
#include "ui/popup.h"

namespace game {

void forgetLevels(int truck);  // back to the first level, without a star

// Takes away what was reached in a truck: levels, stars, upgrades, lessons, achievements. The truck stays
// open, and the player keeps his money and boosters.
void ResetTruck(int truck);

// Asks first, then resets the running truck: openOver<ResetScreen>(hub).
class ResetScreen : public Popup {
public:
    ResetScreen() : Popup({.tells = Tells::Banner}) {}
    bool init() override;

private:
    void startAgain();
};

}  // namespace game
