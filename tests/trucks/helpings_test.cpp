// Rice, ice and coffee: what comes in helpings is neither lost nor doubled.
#include "playing.h"
#include "state/kitchen_items.h"

namespace game {

// Follows drinks, ice and rice from the source to the glass or bowl and on into the chef's hand,
// by tapping places and letting the game run. openQuietly must come first, since spot looks places
// up in the running scene and does not test for a missing one.
struct Helpings : testing::Test, Playing {
    void openQuietly(int truck, int level) {
        open(truck, level);
        hint = {};
        stage.run(.3f);
    }
    Spot& spot(int identity) const { return *scene->spot(identity); }
    void visit(int identity) {
        tap(spot(identity));
        settle();
    }
};

TEST_F(Helpings, BusansRiceStaysInFullHandsAndOffThePlates) {
    constexpr int Rice = 519, Fish = 52, RiceCup = 24, Plate = 36;
    openQuietly(17, 40);
    visit(RiceCup);
    visit(Plate);
    EXPECT_FALSE(spot(Plate).isItemReady);
    // Raws 52 to 56 are pushed in after the rice, which must still be the first item in the hand.
    for (int raw = Fish; raw < Fish + 5; ++raw) scene->chef->setItemInChefHand(raw);
    EXPECT_EQ(scene->chef->hand().items().front().id, Rice);
}

TEST_F(Helpings, TheSecondIceBowlIsFilledAlsoWhenTheFirstWasTakenEarly) {
    constexpr int IceMachine = 38, FirstBowl = 39, SecondBowl = 40;
    openQuietly(10, 40);
    tap(spot(IceMachine));
    ASSERT_TRUE(stage.runUntil([&] { return spot(FirstBowl).isItemReady; }, 5));
    ASSERT_FALSE(spot(SecondBowl).isItemReady);
    // The first bowl is emptied while the second is still waiting, so the ice under way must go to
    // the second and not refill the first.
    spot(FirstBowl).clear();
    stage.run(5);
    EXPECT_FALSE(spot(FirstBowl).isItemReady);
    EXPECT_TRUE(spot(SecondBowl).isItemReady);
}

TEST_F(Helpings, WhoeverBringsIngredientsToFullGlassesTakesOneAndStartsTheNext) {
    constexpr int ColdCoffee = 50004, Coffee = 15012, Milk = 15006, Wine = 516, Bottle = 61;
    const struct {
        // The tap goes to the source itself in truck 2, but to a glass in truck 8.
        int truck, level, source, tapped, drink;
        std::vector<int> glasses, brought;
    } cases[]{{2, 60, 6, 6, ColdCoffee, {7, 8}, {Coffee, Milk}}, {8, 40, 18, 32, Wine, {32, 33}, {Bottle}}};
    for (const auto& [truck, level, source, tapped, drink, glasses, brought] : cases) {
        SCOPED_TRACE(truck);
        openQuietly(truck, level);
        for (int glass : glasses) spot(glass).serve(drink);
        for (int raw : brought) scene->chef->setItemInChefHand(raw);
        visit(tapped);
        EXPECT_TRUE(spot(source).isBusy);
        // The hand holds the drink alone, so the ingredients have gone to the source, which is at
        // work again.
        EXPECT_EQ(scene->chef->hand().items(), std::vector{ChefHand::Item{drink}});
    }
}

TEST_F(Helpings, WhoeverBringsOnlySomeOfThemTakesAGlassToo) {
    constexpr int ColdCoffee = 50004, Coffee = 15012, Juicer = 6;
    openQuietly(2, 60);
    for (int glass : {7, 8}) spot(glass).serve(ColdCoffee);
    scene->chef->setItemInChefHand(Coffee);
    visit(Juicer);
    // Without the milk the coffee only waits in the juicer's stock, yet a full glass is handed
    // over.
    EXPECT_EQ(spot(Juicer).stock(), std::vector{Coffee});
    EXPECT_EQ(scene->chef->hand().items(), std::vector{ChefHand::Item{ColdCoffee}});
}

TEST_F(Helpings, TwoQuickTapsOnTheBarrelFetchABeerAndDrawTheNext) {
    constexpr int Barrel = 29, Mug = 30, Beer = 513;
    openQuietly(8, 40);
    spot(Mug).serve(Beer);
    // No settling between the two taps: the second comes while the chef still has the first to do.
    tap(spot(Barrel));
    visit(Barrel);
    stage.run(.5f);
    EXPECT_EQ(scene->chef->hand().items(), std::vector{ChefHand::Item{Beer}});
    EXPECT_TRUE(spot(Barrel).isBusy);
}

}  // namespace game
