// Rice, ice and coffee: what comes in helpings is neither lost nor doubled.
#include "playing.h"
#include "state/kitchen_items.h"

namespace game {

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
    for (int raw = Fish; raw < Fish + 5; ++raw) scene->chef->setItemInChefHand(raw);
    EXPECT_EQ(scene->chef->hand().items().front().id, Rice);
}

TEST_F(Helpings, TheSecondIceBowlIsFilledAlsoWhenTheFirstWasTakenEarly) {
    constexpr int IceMachine = 38, FirstBowl = 39, SecondBowl = 40;
    openQuietly(10, 40);
    tap(spot(IceMachine));
    ASSERT_TRUE(stage.runUntil([&] { return spot(FirstBowl).isItemReady; }, 5));
    ASSERT_FALSE(spot(SecondBowl).isItemReady);
    spot(FirstBowl).clear();
    stage.run(5);
    EXPECT_FALSE(spot(FirstBowl).isItemReady);
    EXPECT_TRUE(spot(SecondBowl).isItemReady);
}

TEST_F(Helpings, NoColdCoffeeIsMixedWithoutAFreeGlass) {
    constexpr int Juicer = 6, ColdCoffee = 50004, Coffee = 15012, Milk = 15006;
    openQuietly(2, 60);
    for (int glass : {7, 8}) spot(glass).serve(ColdCoffee);
    for (int raw : {Coffee, Milk}) scene->chef->setItemInChefHand(raw);
    visit(Juicer);
    EXPECT_FALSE(spot(Juicer).isBusy);
    EXPECT_EQ(scene->chef->hand().items().size(), 3u) << "he keeps both, and takes a full glass";
}

}  // namespace game
