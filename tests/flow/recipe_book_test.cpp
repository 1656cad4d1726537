// What the recipe book teaches.
#include "flow/recipe_book.h"

#include "flow/at_hub.h"
#include "state/balances.h"
#include "state/truck_lookups.h"

namespace game {

namespace {

struct Book : AtHub {
    // The player has learned these.
    void learn(std::initializer_list<int> dishes) {
        // Goes through the whole menu of truck 9, so a dish that is not listed is unlearned again;
        // an empty list leaves nothing learned.
        for (const Dish& dish : game::truck(9)->dishes)
            setItemLevel(9, dish.id, std::ranges::count(dishes, dish.id) ? 1 : -1);
    }
    // A recipe's button carries the dish as its tag. The result is null if no such button is
    // shown.
    Button* recipe(int dish) {
        return firstShown<Button>(*stage.scene(), [=](const Button& button) { return button.tag == dish; });
    }
};

// The tuple holds copies, so a snapshot taken earlier does not follow later changes to the
// globals.
auto levelNow() {
    return std::tuple(level.isPractise, level.LevelTotalCustomer, level.LevelTotalSeconds,
                      level.LevelCoinTarget, level.CustActivity, level.LikeCustomer, hint.isHintAvailable);
}

}  // namespace

TEST_F(Book, PracticeTeachesADishAndIsForgottenAfterwards) {
    visitHub(8);
    // The level is prepared once before the practice and once after it; both snapshots must be
    // equal, or something of the practice has stayed in the globals.
    prepareLevel();
    const auto before = levelNow();
    const std::tuple owned{getCoin(), getDiamond(), getTools()};
    learn({Margherita, Coffee});
    openRecipeBook(*hub);
    stage.run(1);
    tap(recipe(Coffee));
    tap("Practice");

    ASSERT_TRUE(entersKitchen());
    for (TestSpot step : {CoffeePot, Cup1}) {
        ASSERT_TRUE(lessonShows());
        visit(spot(step));
    }
    ASSERT_TRUE(lessonShows());
    // The last step has no fixed TestSpot here, so the tap goes where the truck itself places the
    // hint.
    stage.tap(truck->getHintPosition(1));
    stage.run(1);
    EXPECT_FALSE(truck->lessonRuns());
    EXPECT_TRUE(getBool(key("IsHintDoneForActivity_%d_Truck_9", Coffee)));
    serve(CoffeePot, Cup1);  // the next one wants the same
    EXPECT_GT(truck->topPanel->customersEntered, 1);
    // More than one customer has come in and been served, yet neither the dishes nor the target
    // have moved: practice counts for nothing.
    EXPECT_EQ(truck->topPanel->dishesServed + truck->topPanel->targetAchieved, 0);

    tap(pictureOn(*truck, "New_SkipBTN.png"));
    EXPECT_TRUE(atHub(2));
    EXPECT_EQ((std::tuple{getCoin(), getDiamond(), getTools()}), owned);
    prepareLevel();
    EXPECT_EQ(levelNow(), before);
}

TEST_F(Book, InAKitchenItOnlyShowsWhatThePlayerHasLearned) {
    // Soup is ordered in this level but not learned, so the order alone must not bring it into the
    // book.
    open({{Soup}});
    learn({Margherita, Coffee});
    openRecipeBook(*truck->topPanel);
    stage.run(1);
    EXPECT_FALSE(recipe(Soup));
    EXPECT_FALSE(textOn(*truck, "Practice"));
    tap(recipe(Coffee));
    EXPECT_TRUE(textOn(*truck, getItemNameUpgrade(Coffee)));
    tap(pictureOn(*truck, "Common_CloseNew.png"));
    EXPECT_FALSE(truck->topPanel->find<RecipeList>());

    // With nothing learned the book still opens.
    learn({});
    openRecipeBook(*truck->topPanel);
    stage.run(1);
    EXPECT_TRUE(textOn(*truck, "MENU"));
}

TEST(RecipeDrawings, FollowTheWaysInWhichTrucksNameThem) {
    // Clears the globals now and again at the end, so the last RunningTruck set below does not
    // reach another test.
    const NewProcess process;
    // From truck 30 on, the number in the name is the dish less 500, so 503 gives 3, but what
    // stands around it differs by truck. Truck 2 has two patterns, and truck 5 has numbers that do
    // not follow the dish: 515 gives 15 and 516 gives 17.
    const std::tuple<int, int, const char*> drawings[] = {
        {1, 516, "PA1R_PotatoChipsNew1Hint.png"},   {2, 50021, "T2_NewHint_PA2R_PASTA_SOUP.png"},
        {2, 50016, "PA2R_APPLE_BREAD_HINT.png"},    {3, 522, "FT3BookHintImg_RajmaChaval.png"},
        {4, 517, "T4Hint_PA4R_KungPaoChicken.png"}, {5, 515, "FT5BookHintImg_15.png"},
        {5, 516, "FT5BookHintImg_17.png"},          {30, 502, "NEWFT30_Recipe_Hint_2.png"},
        {31, 502, "NEW2_FT31_Recipe_Hint_2.png"},   {34, 503, "FT34_Recipe_Hint_3.png"},
        {35, 503, "NEWFT35_Recipe_Hint_3.png"},     {36, 503, "FT36_Recipe_Hint_3_New.png"},
    };
    for (const auto& [truck, dish, drawing] : drawings) {
        level.RunningTruck = truck;
        EXPECT_EQ(getHintImage(dish), drawing);
    }
}

}  // namespace game
