// The right side of the levels page.
#pragma once
#include <array>

#include "screens/start_popup/page.h"
#include "screens/start_popup/truck_levels.h"

namespace game {

// The level that is played next: its number, its three sub-levels with their diamonds and the key, what it
// asks for, and the boosters and PLAY.
class LevelDetail : public StartPage {
public:
    using StartPage::StartPage;
    bool init() override;
    void show(const LevelProgress&);  // of the level that was set up

private:
    struct SubLevel {
        Node *key, *done;
    };
    SubLevel addSubLevel(int index);
    void showGoals();
    Label* title_ = nullptr;
    std::array<SubLevel, 3> subLevels_{};
    Layer* goals_ = nullptr;
};

}  // namespace game
