// Levels played by taps alone: won, lost in every way, and given a second chance.
#include "play/test_kitchen.h"

namespace game {

struct Level : KitchenTest {
    // Takes the counter by reference, because it changes while the stage runs; a copy would stay
    // at 0 and the wait would run out. The counter must be 0 at the start, or the wait ends at
    // once.
    bool ends(const int& popup, float within = 60) {
        return stage.runUntil([&] { return popup > 0; }, within);
    }
};

TEST_F(Level, IsWonWhenEverybodyWasServed) {
    setItemLevel(9, CoffeeItem, 0);  // what is still locked ends with the rest
    open({{Soup}, {Soup}}, {GoalDishes, GoalCustomers}, 2);
    serveSoup();
    serveSoup();
    ASSERT_TRUE(ends(levelsComplete));
    EXPECT_TRUE(outcome.won);
    EXPECT_EQ(outcome.dishes, 2);
    EXPECT_EQ(outcome.customers, 2);
    EXPECT_EQ(secondChances, 0);
}

// Plays one level for each reason. The goals are target, limit and perhaps a rule; doing nothing
// misses the target or loses the customer, while the last two cases break their rule by throwing
// dough away and by leaving a soup until it burns.
TEST_F(Level, IsLostForEveryReason) {
    const auto idle = [] {};
    const struct {
        std::vector<int> goals;
        int reason;
        std::function<void()> play;
    } cases[]{
        {{GoalCoins, GoalCustomers}, GoalCoins, idle},
        {{GoalDishes, GoalTime}, GoalDishes, idle},
        {{GoalCoins, GoalCustomers, GoalNoLostCustomer}, GoalNoLostCustomer, idle},
        {{GoalCoins, GoalCustomers, GoalNoDustbin},
         GoalNoDustbin,
         [this] {
             visit({&raw(Dough), &spot(Bin)});
         }},
        {{GoalCoins, GoalCustomers, GoalNoBurntFood}, GoalNoBurntFood, [this] { stage.tap(spot(SoupBowl)); }},
    };
    for (const auto& [goals, reason, play] : cases) {
        SCOPED_TRACE(reason);
        // The same fixture plays all the cases, so an old count would end the wait below at once.
        secondChances = 0;
        open({{Margherita}}, goals);
        play();
        EXPECT_TRUE(ends(secondChances));
        EXPECT_EQ(level.LevelFailedGoal, reason);
        // Nobody answers the offer, so another minute shows whether the lost level reports itself
        // again.
        stage.run(60);
        EXPECT_EQ(secondChances, 1) << "a level is lost once";
    }
}

TEST_F(Level, AFingerLiftedAfterTheEndStartsNothing) {
    open();
    const Spot& bowl = spot(SoupBowl);
    const Vec2 soup = bowl.toWorld(bowl.size().middle());
    stage.touchBegan(soup);
    // A step of no length lets the stage take in the touch while the clock stands still, so the
    // failure falls between press and release.
    stage.step(0);
    truck->reportFailure(GoalCoins);
    stage.touchEnded(soup);
    stage.step(0);
    // A tap on the bowl is what starts a soup, so a busy bowl would mean that the release still
    // counted.
    EXPECT_FALSE(bowl.isBusy);
}

TEST_F(Level, ASecondChanceBringsWhatWasMissing) {
    open({{Margherita}, {Soup}, {Soup}, {Soup}}, {GoalDishes, GoalCustomers}, 1);
    // The wait is long because four customers have to come in and run out of patience.
    ASSERT_TRUE(ends(secondChances, 200));
    truck->ResumeTruckAfterFailed(GoalDishes);
    // All 4 customers were used up; 3 more make a total of 7 with 3 left.
    EXPECT_EQ(level.LevelTotalCustomer, 7);
    EXPECT_EQ(truck->topPanel->left(), 3);
    serveSoup();  // who comes now orders what the last ones did
    stage.run(100);
    EXPECT_EQ(levelsComplete, 1);
    EXPECT_TRUE(outcome.won);
    EXPECT_EQ(secondChances, 1);
}

TEST_F(Level, AfterASecondChanceTheChefGoesWhereHeWasSent) {
    // The lambda changes one field of a copy, so that the table itself can be const. It is static
    // because the kitchen may still use its table when the test is over.
    static const KitchenTable forgetful = [] {
        KitchenTable table = testTable;
        table.forgetsTaps = true;
        return table;
    }();
    for (const KitchenTable* table : {&testTable, &forgetful}) {
        secondChances = 0;
        open({}, {GoalDishes, GoalCustomers}, 1, *table);
        // Two taps in a row give the chef a queue, and after a quarter of a second he is still
        // busy with it when the level fails.
        stage.tap(raw(Mushrooms));
        stage.tap(raw(Dough));
        stage.run(.25f);
        ASSERT_TRUE(truck->chef->getIsChefBusy());
        truck->reportFailure(GoalDishes, 0);
        ASSERT_TRUE(ends(secondChances));
        EXPECT_EQ(truck->chef->front->current(0), "LevelFailed_2") << "he goes nowhere now";
        truck->ResumeTruckAfterFailed(GoalDishes);
        stage.run(5);
        // After the chance he finishes the queue and holds both items, but in a kitchen that
        // forgets taps he holds none. In both, no tick may stay behind on a spot.
        EXPECT_EQ(held(), table->forgetsTaps ? std::vector<int>{} : (std::vector<int>{Mushrooms, Dough}));
        EXPECT_TRUE(std::ranges::none_of(truck->spots(), &Spot::ticked));
    }
}

TEST_F(Level, BoughtTimeIsNotCutShortByAnEmptyCounter) {
    open({{Soup}}, {GoalDishes, GoalTime}, 9);
    ASSERT_TRUE(ends(secondChances));
    // With this flag set, the chance brings 10 seconds.
    level.isSCWithVideo = true;
    truck->ResumeTruckAfterFailed(GoalDishes);
    EXPECT_EQ(truck->topPanel->left(), 10);
    // The only customer has gone. Nine of the ten seconds pass without a new loss, and the second
    // offer comes only when the bought time runs out.
    stage.run(9);
    EXPECT_EQ(secondChances, 1);
    ASSERT_TRUE(stage.runUntil([&] { return secondChances == 2; }, 12)) << "and it can be lost again";
    // Turning down the offer completes the level as lost.
    truck->AdvicePopupCallback();
    EXPECT_TRUE(levelsComplete == 1 && !outcome.won);
}

TEST_F(Level, ASecondChanceInTheLastSecondsBringsTime) {
    open({{Soup}}, {GoalDishes, GoalTime, GoalNoDustbin}, 9);
    ASSERT_TRUE(stage.runUntil([&] { return truck->topPanel->left() == 4; }, 20));
    truck->reportFailure(GoalNoDustbin, 0);  // the clock still runs until he is offered the chance
    ASSERT_TRUE(ends(secondChances));
    truck->ResumeTruckAfterFailed(GoalNoDustbin);
    // About 4 seconds were left at the failure, so the chance brings time although a rule, and not
    // the clock, lost the level.
    EXPECT_GT(truck->topPanel->left(), 20);
}

TEST_F(Level, AfterASecondChanceForBurntFoodNothingBurnsAnyMore) {
    static KitchenTable table = testTable;  // the kitchen outlives the test
    // Both rounds share one table, so the flag is set before the kitchen is opened with it.
    for (const bool heals : {false, true}) {
        SCOPED_TRACE(heals ? "in a kitchen that heals" : "in a usual kitchen");
        table.healsBurntDishes = heals;
        secondChances = 0;
        open({{Margherita}}, {GoalCoins, GoalCustomers, GoalNoBurntFood}, 1, table);
        // The soup starts first and the pizza goes into the oven more than 4 seconds later, so the
        // soup burns and loses the level while the pizza is ready but not yet burnt.
        stage.tap(spot(SoupBowl));
        visit({&raw(Dough), &raw(Cheese)});
        stage.run(4);
        visit(spot(Oven1));
        ASSERT_TRUE(ends(secondChances));
        ASSERT_TRUE(spot(Oven1).isItemReady && !spot(Oven1).isBurned) << "its red clock runs";

        truck->ResumeTruckAfterFailed(GoalNoBurntFood);
        EXPECT_TRUE(truck->isNoBurning && truck->noBurningBooster);
        visit(spot(SoupBowl));
        // A negative id is a burnt dish: the usual kitchen hands out the old soup as -506, the
        // healing one as 506.
        EXPECT_EQ(held(), std::vector{heals ? Soup : -Soup});
        stage.tap(spot(SoupBowl));
        // Long enough to burn anything before the chance; now the new soup and the old pizza both
        // have to stay good.
        stage.run(30);
        for (int place : {SoupBowl, Oven1}) EXPECT_TRUE(spot(place).isItemReady && !spot(place).isBurned);
    }
}

TEST_F(Level, PracticeEndsAtTheHubAndLeavesNothingBehind) {
    level.isPractise = true;
    open({{Coffee}});
    serve(CoffeePot, Cup1);
    ASSERT_TRUE(atHub(20));
    EXPECT_FALSE(level.isPractise);
    // The sum is 0 only if neither popup was asked for.
    EXPECT_EQ(secondChances + levelsComplete, 0);
}

// Everybody leaves when the time is up, and pays once for what he got.
TEST_F(Level, TheTimeIsUp) {
    open({{Soup, Coffee}, {Soup}}, {GoalCoins, GoalTime}, 1);
    // The first customer gets the soup but not his coffee, so he is still waiting for it when the
    // shop closes.
    serveSoup();
    ASSERT_TRUE(stage.runUntil([&] { return !arrivals.isShopOpenOrCloseGL; }, 30));
    EXPECT_TRUE(ends(levelsComplete));
    EXPECT_GT(outcome.coins, 0);
    EXPECT_LT(outcome.coins, 2 * 10);
}

// ---- Lessons ----

TEST_F(Level, LessonsAreWorkedOutFromTheTable) {
    open();
    // The steps come from the stations. The oven stands twice in the pizza's list, once to load it
    // and once to empty it, and the closing 1 is the customer to be served.
    const std::vector<std::pair<int, std::vector<int>>> lessons{
        {Margherita, {Dough, Cheese, OvenItem, OvenItem, 1}},
        {Soup, {SoupItem, SoupItem, 1}},
        {Coffee, {CoffeeItem, Cup1, 1}},
        {Cannolo, {}},  // nobody makes it here
    };
    for (const auto& [dish, steps] : lessons) EXPECT_EQ(truck->getHintActivitySteps(dish), steps) << dish;
}

TEST_F(Level, ALessonTakesOnlyTheStepThatItShowsAndEndsWithAServedCustomer) {
    hint = {.isHintAvailable = true, .SelectedHintActivity = Margherita};
    open({{Margherita}, {Soup}}, {GoalDishes, GoalCustomers}, 2);
    for (Spot* step : {&raw(Dough), &raw(Cheese), &spot(Oven1), &spot(Oven1)}) {
        ASSERT_TRUE(lessonShows());
        EXPECT_EQ(truck->hintLayer()->getCurrentHint(), step->lessonStep);
        // The soup bowl is not the step on show, so its tap must be swallowed; a busy bowl would
        // mean that the lesson lets other taps through.
        stage.tap(spot(SoupBowl));
        EXPECT_FALSE(spot(SoupBowl).isBusy);
        visit(*step);
    }
    stage.run(.5f);
    // The last step is a customer and not a spot, so it is tapped by its position.
    stage.tap(truck->getHintPosition(1));
    stage.run(1);
    EXPECT_EQ(truck->topPanel->dishesServed, 1);
    EXPECT_TRUE(!truck->hintLayer() && !hint.isHintAvailable);
    // The key is built from dish 502, Margherita, and truck 9.
    EXPECT_TRUE(getBool("IsHintDoneForActivity_502_Truck_9"));
    EXPECT_TRUE(somebodyWaits()) << "the next one comes in";
}

}  // namespace game
