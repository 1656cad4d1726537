// What only the Indian kitchen does.
#include "playing.h"
#include "state/kitchen_items.h"

namespace game {

// Opens the Indian kitchen at level 57 with its hint cleared, then checks the timing of the tea
// and what a plate accepts.
struct IndianKitchen : testing::Test, Playing {
    enum { Plate = 10, TeaGlass = 12, TeaPot = 25 };
    IndianKitchen() {
        open(3, 57);
        hint = {};
        stage.run(.3f);
    }
    Spot& spot(int identity) const { return *scene->spot(identity); }
};

TEST_F(IndianKitchen, TeaIsPouredInThreeFifthsOfThePotsTime) {
    setItemLevel(3, 1002, 1);  // five seconds
    tap(spot(TeaPot));
    // Three fifths of five seconds are 3.0, so the glass is still empty at 2.4 and full at 3.1.
    stage.run(2.4f);
    EXPECT_FALSE(spot(TeaGlass).isItemReady);
    stage.run(.7f);
    EXPECT_TRUE(spot(TeaGlass).isItemReady);
}

TEST_F(IndianKitchen, PlatesTakeHalfMadeDishesButNoIngredients) {
    constexpr int carrot = 64, gratedCarrot = 526;
    scene->chef->setItemInChefHand(carrot);
    scene->chef->setItemInChefHand(gratedCarrot);
    tap(spot(Plate));
    settle();
    // The plate picks the grated carrot out of the hand, although the raw one was taken up first.
    EXPECT_EQ(scene->chef->hand().items(), std::vector{ChefHand::Item{carrot}});
    EXPECT_EQ(spot(Plate).receipe, gratedCarrot);
}

}  // namespace game
