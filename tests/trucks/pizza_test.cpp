// What only the oldest kitchen does.
#include "play/cooking_place.h"
#include "playing.h"
#include "state/kitchen_items.h"

namespace game {

// Checks the coffee maker, kettle, masala pot and juicer of truck 1, opened at level 57 with its
// hint cleared. The tests tap a place, let time pass and then look at whether places are full or
// busy and what the hand holds.
enum {
    Juicer = 12,
    MasalaPot = 30,
    FirstTeaCup = 18,
    SecondTeaCup = 15,
    Kettle = 19,
    CoffeeMaker = 22,
    // Counting on from the coffee maker's 22, the glasses are 23 and 24.
    FirstGlass,
    SecondGlass
};

struct PizzaKitchen : testing::Test, Playing {
    PizzaKitchen() {
        open(1, 57);
        hint = {};
        stage.run(.3f);
    }
    Spot& spot(int identity) const { return *scene->spot(identity); }
    bool full(int identity) const { return spot(identity).isItemReady; }
};

TEST_F(PizzaKitchen, CoffeeIsMadeOnlyWhenAllOfItWasFetched) {
    tap(spot(CoffeeMaker));
    stage.run(3);
    ASSERT_TRUE(full(FirstGlass) && full(SecondGlass));
    for (int glass : {FirstGlass, SecondGlass}) {
        tap(spot(CoffeeMaker));
        settle();
        // As long as a glass is full, a tap on the machine empties one, the first before the
        // second, and brews nothing.
        EXPECT_FALSE(full(glass) || spot(CoffeeMaker).isBusy) << "the tap fetches what there is";
    }
    tap(spot(CoffeeMaker));
    EXPECT_TRUE(spot(CoffeeMaker).isBusy);
}

TEST_F(PizzaKitchen, OneTapFillsBothTeaCupsInTurn) {
    tap(spot(Kettle));
    EXPECT_TRUE(stage.runUntil([&] { return full(FirstTeaCup); }, 3));
    EXPECT_FALSE(full(SecondTeaCup));
    EXPECT_TRUE(stage.runUntil([&] { return full(SecondTeaCup); }, 3));
}

TEST_F(PizzaKitchen, ANewPotOfMasalaStartsWhenTheLastOneWasTaken) {
    ASSERT_TRUE(full(MasalaPot)) << "from the start";
    // Four coffees fill the hand, so the masala has to stay in its pot.
    for (int coffee = 0; coffee < 4; ++coffee) scene->chef->setItemInChefHand(505);
    tap(spot(MasalaPot));
    settle();
    EXPECT_TRUE(full(MasalaPot)) << "his hands were full";
    scene->chef->removeAllItemFromChefHand();
    // Set before the tap, so that the new pot takes five seconds and is still busy after four.
    setItemLevel(1, 1009, 1);
    tap(spot(MasalaPot));
    settle();
    EXPECT_EQ(scene->chef->hand().items(), std::vector{ChefHand::Item{520}});
    stage.run(4);
    EXPECT_TRUE(spot(MasalaPot).isBusy) << "a pot of the first level takes five seconds";
}

TEST_F(PizzaKitchen, TheJuicerSaysNoSpaceToFullHands) {
    const auto signShows = [&] {
        tap(spot(Juicer));
        settle();
        // The sign is recognised by its position among the layer's children.
        return std::ranges::count(scene->playLayer->children(), Vec2{106, 229}, &Node::pos) > 0;
    };
    for (int coffee = 0; coffee < 4; ++coffee) scene->chef->setItemInChefHand(505);
    EXPECT_FALSE(signShows()) << "there is no juice";
    // Full hands alone bring no sign; a finished juice must be waiting as well.
    dynamic_cast<CookingPlace&>(spot(Juicer)).putReady(506, false);
    EXPECT_TRUE(signShows());
}

}  // namespace game
