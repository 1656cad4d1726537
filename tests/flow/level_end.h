// A kitchen whose level ends in the real popups.
#pragma once
#include "flow/level_complete.h"
#include "flow/out_of_booster.h"
#include "flow/second_chance.h"
#include "play/test_kitchen.h"
#include "shell/test_shell.h"
#include "state/shell_answers.h"
#include "ui/seen.h"

namespace game {

struct LevelEnd : KitchenTest {
    TestShell shell;

    // Points the three doors at the functions that open the real popups, which popup() then looks
    // for below the truck.
    LevelEnd() {
        hearShell();
        doors.secondChance = openSecondChance;
        doors.levelComplete = openLevelComplete;
        doors.outOfBooster = openOutOfBooster;
    }

    template <class P>
    P* popup() const {
        return truck->find<P>();
    }
    // The answer is kept before the extra second runs, so a popup that closes within that second
    // still counts as opened.
    template <class P>
    bool opens(float within = 60) {
        const bool here = stage.runUntil([&] { return popup<P>(); }, within);
        stage.run(1);  // until it takes taps
        return here;
    }
    // A missing picture fails the test but returns from this helper only; the caller goes on
    // without the tap.
    void tapPicture(std::string_view picture) {
        const Node* seen = pictureOn(*truck, picture);
        ASSERT_TRUE(seen) << picture;
        stage.tap(*seen);
    }
};

}  // namespace game
