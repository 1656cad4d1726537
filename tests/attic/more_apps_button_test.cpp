/*
 * Adds the layer to a running scene and expects exactly one call that hides the button.
 */
#include "attic/more_apps_button.h"

#include "engine/playing.h"
#include "shell/test_shell.h"

namespace game {

TEST_F(Playing, TheMoreAppsLayerHidesTheButtonOfTheShell) {
    TestShell shell;
    added<MoreAppBTNCommon>();
    EXPECT_EQ(shell.count("CrossPromotion_HideMoreButton"), 1);
}

}  // namespace game
