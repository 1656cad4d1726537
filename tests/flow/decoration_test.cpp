// What moves for ever on a screen gets in nobody's way.
#include "flow/level_end.h"
#include "ui/insufficient_screen.h"

namespace game {

using Decoration = LevelEnd;

static Act wobble() { return forever(seq(scaleTo(.2f, 1.01f), scaleTo(.2f, 1))); }

TEST_F(Decoration, OnTheTopPanelLetsTheLevelEnd) {
    open({{Soup}}, {GoalDishes, GoalCustomers}, 1);
    truck->topPanel->run(wobble());
    serveSoup();
    EXPECT_TRUE(opens<LevelCompleteScreen>());
}

TEST_F(Decoration, OnAPopupLetsItsButtonsBeTapped) {
    open();
    const auto* popup = openOver<InsufficientScreen>(*truck, RewardCoins);
    popup->children().back()->run(wobble());  // its panel
    stage.run(1);
    EXPECT_EQ(popup->buttons().size(), 2u);
}

}  // namespace game
