// "Found It Tough?": the booster that is suggested after a lost level, and sold to whoever owns none.
#pragma once
#include "ui/engine.h"

namespace game {

void openBoosterHelp(Node& over, int booster);

// A screen that chooses the suggested booster for the level. Over any other, taking it only closes the popup.
class TakesSuggestion {
public:
    virtual ~TakesSuggestion() = default;
    virtual void PowerSelection(int booster) = 0;
};

}  // namespace game
