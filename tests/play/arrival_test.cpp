/*
 * Tests how customers are let into a kitchen: who may come in, where they stand, what they order
 * and how patient they are. The fixture opens a kitchen without orders, writes its own into the
 * global level, and then lets people in one by one with knock(). The door's state lives in the
 * global arrivals, which the tests set and read directly, while the customers themselves are found
 * on the truck. The order matters: openFor() has to come before the first knock, because it
 * replaces the truck and the orders.
 */
#include "play/customer_arrival.h"
#include "state/truck_progress.h"
#include "test_kitchen.h"

using namespace game;

namespace {

// A kitchen whose door the test opens.
struct Arrival : KitchenTest {
    // Opens with no orders and fills them in afterwards, so the customers come from these orders
    // alone.
    void openFor(const Orders& orders, std::vector<int> goals = {GoalCoins, GoalCustomers}) {
        clearData();
        open({}, std::move(goals));
        truck->overlayPause();
        // Keeps the limit far away, so that it does not decide who comes in unless a test wants it
        // to.
        truck->topPanel->limitAmount = 1000;
        std::ranges::copy(orders, level.CustActivity.begin());
        level.LevelTotalCustomer = int(orders.size());
        arrivals.isShopOpenOrCloseGL = true;
    }
    // The flag has to be raised for each try: letting somebody in lowers it, and a refusal leaves
    // it up.
    bool knock() {
        arrivals.isCustReadyGL = true;
        return createCustomerGL(*truck);
    }
    // Leaves out those who are still walking in or out.
    int atTheCounter() {
        return int(std::ranges::count(truck->customers(), Character::State::Waiting, &Character::state));
    }
};

}  // namespace

TEST_F(Arrival, NobodyComesInWhileThereIsNoRoomNoOrderOrNoService) {
    struct Case {
        const char* why;
        void (*closeTheDoor)(FoodTruckBase&);
    };
    // Each row breaks a single condition of a kitchen that would otherwise let somebody in, as the
    // knock after the loop proves.
    for (const auto& [why, closeTheDoor] : std::initializer_list<Case>{
             {"the shop is closed", [](FoodTruckBase&) { arrivals.isShopOpenOrCloseGL = false; }},
             {"the dustbin lesson", [](FoodTruckBase&) { hint.isDustbinHint = true; }},
             {"a full counter", [](FoodTruckBase&) { arrivals.CounterStateGL.fill(1); }},
             {"all have come", [](FoodTruckBase& truck) { truck.topPanel->customersEntered = 2; }},
             {"no orders", [](FoodTruckBase&) { clearData(); }}}) {
        openFor({{Soup}, {Soup}});
        closeTheDoor(*truck);
        EXPECT_FALSE(knock()) << why;
        EXPECT_TRUE(arrivals.isCustReadyGL) << why;  // he tries again
        EXPECT_EQ(arrivals.CustCountGL, 0) << why;
        // Takes back the dustbin lesson, which would otherwise keep the door shut for the rows
        // after it.
        hint = {};
    }
    openFor({{Soup}, {Soup}});
    EXPECT_TRUE(knock());
    EXPECT_FALSE(arrivals.isCustReadyGL);
    // Called without knock(), so the flag is still down from the customer before.
    EXPECT_FALSE(createCustomerGL(*truck));  // one at a time
}

TEST_F(Arrival, EachTakesAPlaceOfHisOwnAndOrdersInTurn) {
    openFor({{Soup}, {Coffee, Soup}, {Margherita}}, {GoalCoins, GoalTime});
    // There are four places, so the fifth knock fails although the clock sets no limit on
    // customers.
    for (int count = 0; count < 4; ++count) EXPECT_TRUE(knock());
    EXPECT_FALSE(knock());
    EXPECT_EQ(getAvailCounterPlaceGL(), -1);
    stage.run(7);

    std::set<int> looks, places;
    for (Character* customer : truck->customers()) {
        looks.insert(customer->look);
        places.insert(customer->counterPlace);
        EXPECT_EQ(customer->pos, CustomerPOSGL[customer->counterPlace]);
        EXPECT_LT(customer->look, GeneralLooks);
    }
    EXPECT_EQ(looks.size(), 4u);
    EXPECT_EQ(places, (std::set{0, 1, 2, 3}));
    // Three orders for four customers: the count goes 1, 2, back to 0, and then 1.
    EXPECT_EQ(arrivals.CustCountGL, 1);  // against the clock the orders start again

    // The fifth look comes for the first place that gets free, and then all are here.
    const auto feed = [](Character& customer) {
        // Walks over a copy, because DeleteActivity changes the list.
        for (int dish : std::vector(customer.getActivityList())) customer.DeleteActivity(dish);
    };
    Character &first = *truck->customers()[0], &second = *truck->customers()[1];
    // Leaving is not enough to free a place while orders are still open; only after feed() does
    // the next knock succeed. When the second customer has gone too, a place is free, but all five
    // looks have been used.
    first.walkAway(60);
    EXPECT_FALSE(knock()) << "he leaves hungry, and is in the way";
    feed(first);
    EXPECT_TRUE(knock());
    second.walkAway(60);
    feed(second);
    EXPECT_FALSE(knock());
}

TEST_F(Arrival, ALessonHasAPatientCustomerAtOnceAndThenItsFirstStep) {
    hint = {.isHintAvailable = true, .SelectedHintActivity = Soup};
    openFor({{Soup}, {Soup}});
    arrivals.isCustReadyGL = true;
    // Called by hand, in place of knock(), to let the lesson's customer in.
    truck->overlayCallback();
    ASSERT_TRUE(lessonShows(1.5f));
    ASSERT_EQ(atTheCounter(), 1);
    EXPECT_EQ(truck->customers()[0]->customerType, CustomerPatient);
    EXPECT_NE(truck->hintLayer()->getCurrentHint(), 0);
    stage.run(5);
    // Five seconds later there is still nobody else: the lesson keeps the second order waiting.
    EXPECT_EQ(truck->customers().size(), 1u);
}

TEST_F(Arrival, ASecondChanceCalmsWhoeverIsAtTheCounter) {
    openFor({{Soup}, {Soup}});
    knock();
    // Long enough for the first customer to fall below 80, so that the jump back to 100 can be
    // seen.
    stage.run(16);
    Character& first = *truck->customers()[0];
    ASSERT_LT(first.getCustomerProgress(), 80);
    // This one has only just come in when the patience is filled up. Both must still be above 75
    // five seconds later.
    knock();
    setFullProgressToCustomer(*truck);
    EXPECT_EQ(first.getCustomerProgress(), 100);
    stage.run(5);
    for (Character* customer : truck->customers()) EXPECT_GT(customer->getCustomerProgress(), 75);
}
