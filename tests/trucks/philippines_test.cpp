// The halo-halo glasses, which have no source that anybody sees.
#include "playing.h"

namespace game {

// Taps a halo-halo glass and counts the dishes in the chef's hand to see when it gives one.
struct PhilippinesKitchen : testing::Test, Playing {};

TEST_F(PhilippinesKitchen, AGlassOfHaloHaloRefillsByItselfAndGivesNothingUntilThen) {
    open(12, 11);
    stage.run(.3f);
    const Spot& glass = *scene->spot(31);
    const auto dishesAfterATap = [&] {
        tap(glass);
        settle();
        return scene->chef->hand().items().size();
    };

    EXPECT_EQ(dishesAfterATap(), 1u);
    // The count stays at 1, as the empty glass adds nothing; only the refilled one makes it 2.
    EXPECT_EQ(dishesAfterATap(), 1u);
    EXPECT_LT(glass.opacity, 255);

    ASSERT_TRUE(stage.runUntil([&] { return glass.isItemReady; }, 5));
    EXPECT_EQ(dishesAfterATap(), 2u);
}

}  // namespace game
