/*
 * Plays the top panel against a running kitchen: serving and pay, the clock, pause and speed-up,
 * boosters, and the recipe card. Most tests bring the customers to the counter first, then put
 * dishes straight into the chef's hand and let the panel serve them, so that neither cooking nor
 * walking blurs the result. What the panel asks for outside the kitchen ends in callbacks that
 * note it, and its buttons are found by their picture. Boosters are chosen either before the
 * kitchen opens or later through the pause popup's callback.
 */
#include "play/test_kitchen.h"
#include "state/boosters.h"
#include "state/daily_challenges.h"
#include "state/truck_lookups.h"
#include "ui/recorded_audio.h"
#include "ui/seen.h"

namespace game {
namespace {

struct TopPanel : KitchenTest {
    // The stage belongs to the base class and is therefore built before the recorder is put on it.
    RecordedAudio& heard = RecordedAudio::on(stage);
    // Null until openFor() or the test itself sets it after open(). picture() and reads() go
    // through the truck and work without it.
    PATopPanel* panel = nullptr;
    Node *pausePopup = nullptr, *speedUpOffer = nullptr;
    // 0 means that no empty booster was offered.
    int boosterOffer = 0;

    // Runs after the base constructor and adds to the callbacks set there.
    TopPanel() {
        doors.pause = [this](Node& over) { pausePopup = &over; };
        doors.speedUp = [this](Node& over) { speedUpOffer = &over; };
        doors.outOfBooster = [this](Node&, int booster) { boosterOffer = booster; };
    }
    // With everybody at the counter and all orders to be seen.
    void openFor(const Orders& orders, std::vector<int> goals = {GoalCoins, GoalCustomers}) {
        open(orders, std::move(goals));
        panel = truck->topPanel;
        for (size_t come = 0; come < orders.size(); ++come) {
            // Calls the next customer in without the usual wait. One is awaited at a time: at come
            // 0 the list has to reach 1 before the next is called.
            arrivals.isCustReadyGL = true;
            ASSERT_TRUE(stage.runUntil([&] { return truck->customers().size() > come; }, 5));
        }
        // Being in the list is not enough: a customer can be served only once he stands at the
        // counter and can be tapped.
        ASSERT_TRUE(stage.runUntil(
            [&] { return std::ranges::all_of(truck->customers(), &Character::isEnableTouch); }, 8));
    }
    // Hides the serve() of KitchenTest, which plays the whole way with taps. This one empties the
    // hand, fills it with the given dishes and acts as if the chef had just arrived.
    void serve(Character& customer, std::initializer_list<ChefHand::Item> dishes) {
        truck->chef->removeAllItemFromChefHand();
        for (const auto& dish : dishes) truck->chef->setItemInChefHand(dish.id, dish.burnt);
        // Counter places count from 0 but their spots from 1.
        panel->customerServedByChefAction(*truck->chef, spot(customer.counterPlace + 1));
    }
    Sprite* picture(std::string_view name) { return pictureOn(*truck->topPanel, name); }
    bool reads(std::string_view text) { return textOn(*truck->topPanel, text); }
    int price(int dish) { return getActivityCoin(9, dish, false); }
};

TEST_F(TopPanel, BothDishesAreServedAndPaidInOneVisit) {
    openFor({{Margherita, Soup}});
    Character& customer = *truck->customers()[0];
    serve(customer, {{Soup}, {Margherita}});
    EXPECT_TRUE(held().empty());
    EXPECT_FALSE(customer.canBeServed());
    // Each dish's tip is rounded down by itself: at prices of 25 and 19 that would be 2 + 1 = 3,
    // while a tenth of the sum would be 4.
    const int coins = price(Soup) + price(Margherita), tips = price(Soup) / 10 + price(Margherita) / 10;
    EXPECT_EQ(panel->earnCoin, coins + tips);
    // With coins as the goal, tips count towards the target too.
    EXPECT_EQ(panel->targetAchieved, coins + tips);
    EXPECT_EQ(panel->earnTips, tips);
    EXPECT_EQ(getDailyChallengeValue(CustomersServed), 1);
    EXPECT_TRUE(stage.runUntil([&] { return !customer.isActive(); }, 6));
    // The place must be free again once he is gone, or nobody could follow him there.
    EXPECT_FALSE(arrivals.CounterStateGL[size_t(customer.counterPlace)]);
}

TEST_F(TopPanel, BurntAndUnwantedDishesStayInTheHand) {
    openFor({{Soup}});
    serve(*truck->customers()[0], {{Soup, true}, {Margherita}});
    // He wants a soup, but not a burnt one, and nobody ordered the pizza, so both stay in the hand
    // in their old order.
    EXPECT_EQ(held(), (std::vector{-Soup, int(Margherita)}));
    EXPECT_EQ(panel->earnCoin + panel->dishesServed, 0);
}

// The chef may come for somebody who has just left, while the next one is on his way to the same place.
TEST_F(TopPanel, NobodyIsServedBeforeHeStandsThere) {
    // Uses open() instead of openFor(), because the customer must be caught while he is still
    // walking in.
    open({{Soup}}, {GoalDishes, GoalCustomers});
    panel = truck->topPanel;
    ASSERT_TRUE(stage.runUntil([&] { return !truck->customers().empty(); }, 15));
    serve(*truck->customers()[0], {{Soup}});
    EXPECT_EQ(held(), std::vector{int(Soup)});
    EXPECT_EQ(panel->dishesServed, 0);
}

TEST_F(TopPanel, WhereDishesAreTheGoalThereAreNoTips) {
    openFor({{Soup}}, {GoalDishes, GoalCustomers});
    serve(*truck->customers()[0], {{Soup}});
    EXPECT_EQ(panel->targetAchieved, 1);
    // The price is still earned, though only the dish counts for the goal.
    EXPECT_EQ(panel->earnCoin, price(Soup));
    EXPECT_EQ(panel->earnTips, 0);
    EXPECT_TRUE(panel->holdsLevelOpen());  // the level stays open until the dish has arrived
}

TEST_F(TopPanel, OnlyCustomersInAGoodMoodGiveTheirLike) {
    level.LikeCustomer.fill(1);
    openFor({{Soup}, {Soup}}, {GoalLikes, GoalCustomers});
    // A copy of the list, so that serving one guest cannot disturb the loop over the others.
    const auto guests = truck->customers();
    // Takes the first guest from full patience down to about 15; the second keeps his, so only one
    // like may be counted.
    guests[0]->INCProgressBy(-85);
    stage.step(0);
    for (Character* guest : guests) serve(*guest, {{Soup}});
    EXPECT_EQ(panel->targetAchieved, 1);
}

TEST_F(TopPanel, NothingCountsInPractice) {
    level.isPractise = true;
    openFor({{Soup}});
    serve(*truck->customers()[0], {{Soup}});
    EXPECT_EQ(panel->targetAchieved + panel->dishesServed, 0);
    // Practice has a skip button, and it leads to the hub and ends the practice.
    stage.tap(*picture("New_SkipBTN.png"));
    EXPECT_TRUE(atHub(2));
    EXPECT_FALSE(level.isPractise);
}

TEST_F(TopPanel, TheClockWarnsAndClosesTheShopOnce) {
    open({{Soup}}, {GoalCoins, GoalTime});
    panel = truck->topPanel;
    // Replaces the 20 seconds that open() sets and forgets what has already run.
    panel->limitAmount = 30;
    panel->limitUsed = 0;
    truck->cancelAll();  // neither customers nor referee
    // cancelAll() has stopped the clock as well, so it is started again.
    panel->ActivateTopPanel();
    const auto count = [&](const char* sound) { return std::ranges::count(heard.played, sound); };
    stage.run(20.5f);
    EXPECT_EQ(count("timmer.mp3"), 0);
    // At 21 seconds 9 are left and the first warning sounds. One for each second from 9 down to 0
    // makes the 10 counted below.
    stage.run(1);
    EXPECT_EQ(count("timmer.mp3"), 1);
    EXPECT_TRUE(picture("NewTargetTimerGlow.png"));
    // Runs well past the end, so that a second closing or an eleventh warning would show.
    stage.run(20);
    EXPECT_EQ(count("timmer.mp3"), 10);
    EXPECT_EQ(count("shop open close.mp3"), 1);
    EXPECT_FALSE(arrivals.isShopOpenOrCloseGL);
    EXPECT_FALSE(picture("NewTargetTimerGlow.png"));

    panel->IncTimer(30);
    // The clock stopped at 0, so more time alone does not move it; it has to be started again.
    panel->ActivateTopPanel();
    EXPECT_TRUE(reads("30"));
    stage.run(1.5f);
    EXPECT_TRUE(reads("29"));
}

TEST_F(TopPanel, ThePauseButtonStopsTheKitchenButNotDuringALesson) {
    openFor({{Soup}});
    Node& button = *picture("CommonSettingMenu.png");
    // While a lesson is on offer, the pause button must not react.
    hint.isHintAvailable = true;
    stage.tap(button);
    EXPECT_FALSE(pausePopup);
    hint.isHintAvailable = false;
    stage.tap(button);
    EXPECT_EQ(pausePopup, panel);
    Character& customer = *truck->customers()[0];
    const float patience = customer.getCustomerProgress();
    stage.run(3);
    // Compared exactly on purpose: during the pause patience may not move at all.
    EXPECT_EQ(customer.getCustomerProgress(), patience);
    // The level had room for one customer only; a second one shows that the entrance works again
    // after the pause.
    level.LevelTotalCustomer = 2;
    panel->ResumeAllActivity();
    EXPECT_TRUE(stage.runUntil([&] { return truck->customers().size() == 2; }, 20));
    EXPECT_LT(customer.getCustomerProgress(), patience);
}

TEST_F(TopPanel, NobodyComesInWhileTheSpeedUpIsOffered) {
    openFor({{Soup}});
    level.LevelTotalCustomer = 2;
    Node& button = *picture("CommonNeww2xpowerBTN.png");
    EXPECT_TRUE(panel->handles(button.toWorld(button.size().middle())));
    stage.tap(button);
    EXPECT_EQ(speedUpOffer, truck);
    // Wakes the panel but not the entrance: 20 seconds pass without a new customer until
    // overlayCallback() ends the offer.
    panel->ResumeAllActivity();
    stage.run(20);
    EXPECT_EQ(panel->customersEntered, 1);
    truck->overlayCallback();
    EXPECT_TRUE(stage.runUntil([&] { return panel->customersEntered == 2; }, 20));
}

// ---- Boosters ----

TEST_F(TopPanel, TheMostImpatientCustomerIsRefuelled) {
    // Chosen before the kitchen opens, so that the panel has their buttons.
    for (int id : {PatienceRefuel, PatienceBomb}) setBoosterSelectedFromStartUp(id, true);
    openFor({{Soup}, {Soup}, {Soup}});
    const auto guests = truck->customers();
    // Leaves the three at about 70, 40 and 70, so the one in the middle is the most impatient and
    // not simply the first.
    for (size_t i = 0; i < 3; ++i) guests[i]->INCProgressBy(i == 1 ? -60 : -30);
    const int owned = getBooster(PatienceRefuel);

    stage.tap(*picture("NEW_PABoostPR.png"));
    EXPECT_GT(guests[1]->getCustomerProgress(), 95);
    // The others keep what they had, so the refuel goes to one customer only.
    EXPECT_LT(guests[0]->getCustomerProgress(), 75);
    EXPECT_EQ(getBooster(PatienceRefuel), owned - 1);
}

TEST_F(TopPanel, ABoosterThatHelpsNobodyIsKeptAndAnEmptyOneIsOffered) {
    for (int id : {PatienceBomb, AutoServe}) setBoosterSelectedFromStartUp(id, true);
    // Opened without orders, so there is no patience for the bomb to work on and it must not be
    // used up.
    open();
    panel = truck->topPanel;
    // Takes away all that is owned, so the tap has to lead to the offer.
    decBooster(AutoServe, getBooster(AutoServe));
    const int owned = getBooster(PatienceBomb);
    stage.tap(*picture("NEW_PABoostPB.png"));
    EXPECT_EQ(getBooster(PatienceBomb), owned);
    stage.tap(*picture("NEW_PABoostAS.png"));
    EXPECT_EQ(boosterOffer, AutoServe);
    EXPECT_TRUE(panel->handles(picture("NEW_PABoostAS.png")->toWorld({29, 54}))) << "above the shelf, too";
}

TEST_F(TopPanel, NoBoosterCanBeSpentOnALevelThatIsDecided) {
    setBoosterSelectedFromStartUp(AutoServe, true);
    // At least one must be owned, or an unchanged count would prove nothing.
    addBooster(AutoServe, 1);
    openFor({{Soup}});
    const int owned = getBooster(AutoServe);
    truck->reportFailure(GoalNoBurntFood);
    // Both buttons are still there after the failure but have to ignore the tap.
    for (auto* button : {"NEW_PABoostAS.png", "CommonSettingMenu.png"}) stage.tap(*picture(button));
    stage.run(.2f);
    EXPECT_EQ(getBooster(AutoServe), owned);
    EXPECT_FALSE(pausePopup);
}

TEST_F(TopPanel, AutoServeGivesEverybodyInSightWhatHeWantsAndIsPaidOnce) {
    setBoosterSelectedFromStartUp(AutoServe, true);
    openFor({{Soup, Margherita}, {Soup}});
    // Makes room for a third customer after the first two stand at the counter; total and limit
    // have to grow together.
    level.LevelTotalCustomer = panel->limitAmount = 3;
    arrivals.isCustReadyGL = true;
    ASSERT_TRUE(stage.runUntil([&] { return truck->customers().size() == 3; }, 5));
    const Character& late = *truck->customers()[2];
    ASSERT_TRUE(stage.runUntil([&] { return late.pos.x > -250; }, 2));  // he comes in while the cloud flies
    ASSERT_EQ(getBooster(AutoServe), 1);
    // The second tap comes half a second later, while the first cloud is on its way. It must
    // neither spend anything nor open the offer for an empty booster.
    for (int impatient = 0; impatient < 2; ++impatient) {
        stage.tap(*picture("NEW_PABoostAS.png"));
        stage.run(.5f);
    }
    EXPECT_EQ(getBooster(AutoServe), 0);
    EXPECT_FALSE(boosterOffer);
    // 2 dishes, 1 dish and again 2 for the third customer, whose order is like the first one's.
    EXPECT_EQ(panel->dishesServed, 5) << "with the one who still walks";
    EXPECT_EQ(panel->left(), 0);
    // A lower bound, because tips may come on top of the prices.
    EXPECT_GE(panel->targetAchieved, 3 * price(Soup) + 2 * price(Margherita));
    EXPECT_TRUE(stage.runUntil([&] { return levelsComplete; }, 6));
}

TEST_F(TopPanel, AutoServeComesInTimeForWhoeverStillWaitsAtItsTap) {
    setBoosterSelectedFromStartUp(AutoServe, true);
    for (const int limit : {GoalTime, GoalCustomers}) {
        // Each round uses one up, so each round brings its own.
        addBooster(AutoServe, 1);
        open({{Soup}}, {GoalDishes, limit});
        ASSERT_TRUE(somebodyWaits());
        panel = truck->topPanel;
        const Character& guest = *waiting();
        // Waits for the last moment of either limit: one second on the clock, or less than 1 of
        // patience.
        ASSERT_TRUE(stage.runUntil(
            [&] { return panel->timed() ? panel->left() == 1 : guest.getCustomerProgress() < 1; }, 60));
        if (panel->timed()) stage.run(.5f);  // less is left than the cloud needs
        stage.tap(*picture("NEW_PABoostAS.png"));
        stage.run(1.5f);
        EXPECT_GT(panel->dishesServed, 0) << "limit " << limit;
        // The clock must not run past its limit while the cloud flies, or the overrun would be
        // taken from time bought later.
        EXPECT_LE(panel->limitUsed, panel->limitAmount) << "bought time would come short";
    }
}

TEST_F(TopPanel, BoostersFromThePausePopupActOnce) {
    openFor({{Soup}});
    for (int id : {MoreCustomers, DoubleTips, ZeroCookingTime}) setBoosterSelectedFromStartUp(id, true);
    const int limit = panel->limitAmount;
    // The popup's callback comes after each pause with the same boosters still chosen; the second
    // call must add nothing.
    for (int pauses = 0; pauses < 2; ++pauses) {
        panel->PauseBoosterSelectCallBack();
        stage.run(3);
    }
    // 1 customer and 2 more make 3; a booster acting twice would make 5.
    EXPECT_EQ(level.LevelTotalCustomer, 3);
    EXPECT_EQ(panel->limitAmount, limit + 2);
    EXPECT_TRUE(panel->doubleTips && truck->instaCookBooster);
    EXPECT_TRUE(picture("NEW_PABoostMC.png"));
}

TEST_F(TopPanel, AgainstTheClockMoreCustomersAreTwoMoreSeconds) {
    open({{Soup}}, {GoalCoins, GoalTime});
    panel = truck->topPanel;
    const int seconds = panel->limitAmount, customers = level.LevelTotalCustomer;
    setBoosterSelectedFromStartUp(MoreCustomers, true);
    panel->PauseBoosterSelectCallBack();
    EXPECT_EQ(panel->limitAmount, seconds + 2);
    // The clock is the limit here, so the booster adds time and leaves the number of customers
    // alone.
    EXPECT_EQ(level.LevelTotalCustomer, customers);
}

TEST_F(TopPanel, MoreCustomersChangeNobodyElsesOrder) {
    open({{Soup}, {Margherita}});
    // Only the first has come in, so the booster acts while the second order is still waiting for
    // its customer.
    ASSERT_TRUE(stage.runUntil([&] { return !truck->customers().empty(); }, 20));
    setBoosterSelectedFromStartUp(MoreCustomers, true);
    truck->topPanel->PauseBoosterSelectCallBack();
    ASSERT_TRUE(stage.runUntil([&] { return truck->customers().size() == 2; }, 20));
    // The added customers must not push aside or overwrite the order already set for the second.
    EXPECT_EQ(truck->customers()[1]->getActivityList(), std::vector{int(Margherita)});
}

// ---- The recipe card ----

TEST_F(TopPanel, TheCardShowsTheHardestDishUntilItIsServed) {
    openFor({{Soup, MushroomPizza}});
    // The pizza wins although the soup stands first in the order; once it is served, the card
    // turns to the soup.
    EXPECT_TRUE(reads(getItemNameUpgrade(MushroomPizza)));
    serve(*truck->customers()[0], {{MushroomPizza}});
    EXPECT_TRUE(reads(getItemNameUpgrade(Soup)));
}

TEST_F(TopPanel, TheCardTellsWhichMachineMakesTheDish) {
    openFor({{MushroomPizza}});
    // The card shows what goes into the dish as well as the machine that makes it.
    EXPECT_TRUE(picture(getItemImageNamePA1(Mushrooms, false)));
    EXPECT_TRUE(picture(getItemImageNameUpgrade(OvenItem, 0)));
}

}  // namespace
}  // namespace game
