// The chef's hands, his way to a station, and what a machine makes of what he brings.
#include "play/chef.h"

#include <gtest/gtest.h>

#include "new_process.h"
#include "play/kitchen_table.h"
#include "play/stock_rules.h"
#include "state/kitchen_items.h"

namespace game {

using Items = std::vector<int>;  // burnt ones are negative

// The items go in through take(), so its rules already apply here: a list longer than the capacity
// would not come out as written, {51, 52, 53} in two hands gives {52, 53}. isDish and capacity are
// set first because take() decides by them.
static ChefHand handOf(int capacity, const Items& items) {
    ChefHand hand;
    hand.capacity = capacity;
    hand.isDish = [](int id) { return id > 500; };
    for (int item : items) hand.take(std::abs(item), item < 0);
    return hand;
}

// The reverse of handOf, in the order of the hand, so comparisons check the order as well.
static Items itemsOf(const ChefHand& hand) {
    Items items;
    for (const auto& [id, burnt] : hand.items()) items.push_back(burnt ? -id : id);
    return items;
}

// The result says whether he dealt with the item, not whether he now holds more. With {51, 52} in
// two hands, 53 pushes out 51 and joins at the end; 52 goes back and leaves {51}, yet both calls
// return true. A burnt dish counts as a dish, so {501, -502} has nothing to give up.
TEST(ChefHand, TakesWhatItHasRoomFor) {
    struct Case {
        int capacity;
        Items before;
        int item;
        bool taken;
        Items after;
    };
    for (const auto& [capacity, before, item, taken, after] : std::initializer_list<Case>{
             {2, {51}, 51, true, {51, 51}},
             {2, {51, 52}, 53, true, {52, 53}},         // the first raw item makes room
             {2, {51, 52}, 52, true, {51}},             // the same again: he puts it back
             {2, {501, 52}, 501, true, {501, 501}},     // a dish is never put back
             {2, {501, -502}, 51, false, {501, -502}},  // nothing but dishes
             {4, {501, 502}, 503, true, {501, 502, 503}},
             {4, {501, 502, 503, 504}, 505, false, {501, 502, 503, 504}},
         }) {
        ChefHand hand = handOf(capacity, before);
        EXPECT_EQ(hand.take(item), taken) << item;
        EXPECT_EQ(itemsOf(hand), after) << item;
    }
}

// The burnt one lies first, so a search by id alone would hand over the wrong one. With true a
// burnt dish is no match; with false it will do.
TEST(ChefHand, GivesTheGoodOneOfTwo) {
    ChefHand hand = handOf(2, {-501, 501});
    EXPECT_TRUE(hand.remove(501, true));
    EXPECT_EQ(itemsOf(hand), Items{-501});
    EXPECT_FALSE(hand.remove(501, true));
    EXPECT_TRUE(hand.remove(501, false));
}

struct InKitchen : testing::Test, NewProcess {
    Stage stage{{.seed = 7}};
};

TEST_F(InKitchen, InATrucksSecondHalfTheChefCarriesFourThings) {
    auto* scene = create<Scene>();
    stage.replace(scene);
    for (const auto& [number, room] : {std::pair{15, 2u}, {16, 4u}}) {
        level.WhichLevel = number;
        auto* chef = create<ChefClass>();
        scene->add(chef);
        // This ends because a full hand refuses a dish. A raw item would loop for ever: taking the
        // same again puts it back and still returns true.
        while (chef->setItemInChefHand(501)) {}
        EXPECT_EQ(chef->hand().items().size(), room);
    }
}

// ---- Machines ----

struct Stock : InKitchen {
    // Truck 4's frying pan makes 511 of 55 and 53, 512 of 55 and 57, 513 of 51 and 52.
    const Items pan{511, 512, 513};
    // The calls under test are given no truck number, so the running truck is set here. A level of
    // 1 opens a dish, -1 closes it.
    Stock() {
        level.RunningTruck = 4;
        for (int dish : pan) setItemLevel(4, dish, 1);
    }
};

// Hand and stock are counted together, and dish 0 means that nothing starts. With 57 and 51 in
// hand and 55 in stock, 512 takes 55 and 57, and 51 stays. Without a complete recipe, useful
// ingredients go to the stock while it has room.
TEST_F(Stock, ACompleteRecipeStartsAndLooseIngredientsWait) {
    struct Case {
        Items hand, stock;
        int size, dish;
        Items handAfter, stockAfter;
    };
    for (const auto& [hand, stock, size, dish, handAfter, stockAfter] : std::initializer_list<Case>{
             {{53, 55}, {}, 3, 511, {}, {}},
             {{57, 51}, {55}, 3, 512, {51}, {}},          // what is left over stays in the hand
             {{57}, {55, 51}, 3, 512, {51}, {}},          // or comes back
             {{-55, 55}, {}, 3, 0, {-55}, {55}},          // burnt food is no ingredient
             {{55, 55}, {}, 3, 0, {55}, {55}},            // one of each
             {{51}, {55}, 3, 0, {}, {55, 51}},            // for another recipe
             {{61}, {55}, 3, 0, {61, 55}, {}},            // nothing to lay down: he takes something back
             {{51}, {55}, 1, 0, {51, 55}, {}},            // no room
             {{501, 502}, {55}, 1, 0, {501, 502}, {55}},  // neither here nor there
         }) {
        const Prepared now = CommonPrepareItemGL(handOf(2, hand), stock, pan, size);
        EXPECT_EQ(now.dish, dish);
        EXPECT_EQ(itemsOf(now.hand), handAfter);
        EXPECT_EQ(now.stock, stockAfter);
    }
}

TEST_F(Stock, LooseIngredientsOfThreeRecipesDontHoldTheChefForEver) {
    // 51, 53 and 57 belong to three different recipes and no two of them make a dish. The shelf
    // has room for three, but recipes here have two parts, so he lays down two and keeps the
    // third.
    const Prepared now = CommonPrepareItemGL(handOf(4, {51, 53, 57}), {}, pan, 3);
    EXPECT_EQ(now.dish, 0);
    EXPECT_EQ(now.hand.items().size(), 1u);
    EXPECT_EQ(now.stock.size(), 2u) << "no recipe needs more";
}

TEST_F(Stock, OnlyOpenDishesAreMadeAndOnlyTheirIngredientsAreOnTheShelf) {
    setItemLevel(4, 513, -1);
    EXPECT_EQ(CommonPrepareItemGL(handOf(2, {51, 52}), {}, pan, 3).dish, 0);
    EXPECT_FALSE(CheckReceipeIsUnlockForFoodGL(51));
    EXPECT_TRUE(CheckReceipeIsUnlockForFoodGL(53));
    // 513 was the one pan dish with 51 in it, so closing it took 51 off the shelf. Opening 518
    // brings 51 back, though the pan doesn't make that dish.
    setItemLevel(4, 518, 1);  // chopped chicken, of which another dish is made
    EXPECT_TRUE(CheckReceipeIsUnlockForFoodGL(51));
}

// ---- Walking ----

struct Walk : InKitchen {
    ChefClass* chef = nullptr;
    // It lies 200 to the right of where he starts, and facing 2 ends in a negative scale.x. So
    // walking there and standing there show opposite signs.
    const SpotRow oven{.id = 2, .chef = {500, 200}, .facing = 2};
    int arrivals = 0;

    Walk() {
        auto* scene = create<Scene>();
        scene->add(chef = create<ChefClass>());
        chef->pos = {300, 200};
        stage.replace(scene);
        // A step of no length, so the times in the tests count from send().
        stage.step(0);
    }
    void send() {
        chef->MoveTowards(oven, [this] { ++arrivals; });
    }
};

// With moveFactor .3 he is still on his way after .25 seconds and there by .35. The second call
// finds him at the station and must report his arrival at once, without any time passing.
TEST_F(Walk, GoesThereAtHisPaceAndTurnsToTheStation) {
    chef->moveFactor = .3f;
    send();
    stage.run(.25f);
    EXPECT_TRUE(chef->getIsChefBusy());
    EXPECT_GT(chef->front->scale.x, 0) << "to the right";
    EXPECT_EQ(chef->front->current(0), "Walk");
    stage.run(.1f);
    EXPECT_FALSE(chef->getIsChefBusy());
    EXPECT_EQ(chef->pos, (Vec2{500, 200}));
    EXPECT_LT(chef->front->scale.x, 0);

    send();
    EXPECT_FALSE(chef->getIsChefBusy()) << "he is there already";
    EXPECT_EQ(arrivals, 2);
}

TEST_F(Walk, StoppedOnHisWayHeComesWhenCalledAgain) {
    send();
    stage.run(.1f);
    // Stopping also drops the callback: a whole second later he hasn't moved on and arrivals is
    // still 0. The next call starts afresh from where he stands.
    chef->stand();
    stage.run(1);
    EXPECT_LT(chef->pos.x, 500);
    EXPECT_EQ(arrivals, 0);
    send();
    stage.run(1);
    EXPECT_EQ(chef->pos.x, 500);
}

}  // namespace game
