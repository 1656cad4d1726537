/*
 * Checks one customer at the counter: how his patience runs down, what his bubble shows, what he
 * earns and how he leaves and returns. The fixture sets truck and level, puts him straight into
 * the waiting state and lets his clock begin. The tests then serve dishes or shift his patience,
 * let the stage run and read his getters and the pictures on his bubble. Truck, level, hint and
 * counter places are shared state outside the customer, so a test sets what it needs before the
 * step that depends on it.
 */
#include "play/character.h"
#include "state/new_player.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "ui/effects.h"
#include "ui/seen.h"

using namespace game;

namespace {

// Somebody at the counter of a truck whose customers wait for 26 seconds.
struct Customer : NewPlayer {
    Scene* scene = create<Scene>();
    Customer() {
        stage.replace(scene);
        play(29, 5, 1);
    }

    // Call this before making the customer. The level reached follows the level played, so the two
    // agree in every test.
    void play(int truck, int number, int subLevel) {
        level.RunningTruck = truck, level.WhichLevel = number, level.WhichSubLevel = subLevel;
        setReachLevel(truck, number);
    }
    // Skips his walk to the counter: the state is set by hand, and so is the mark that goes with
    // it. The scene holds him, and earlier customers stay in it when a test makes several.
    Character& arrived(std::vector<int> order = {501}, int look = 0) {
        auto* customer = create<Character>(look, *scene);
        scene->add(customer);
        customer->ActivateChar(order, true);
        customer->speaksOnEntry = false;
        customer->setState(Character::State::Waiting);
        customer->showQueMark();
        return *customer;
    }
    // After this nearly all of the 26 seconds are left: run 5 more and about 21 remain.
    Character& waiting(std::vector<int> order = {501}, int look = 0) {
        Character& customer = arrived(order, look);
        stage.run(1.1f);  // the clock has just begun
        return customer;
    }
    // Measures by letting the stage run, so his patience is used up afterwards. Whoever is still
    // waiting after 60 seconds, far more than the usual 26, gives INFINITY, which fails a
    // comparison with a real number.
    float secondsLeft(const Character& customer) {
        const double now = stage.seconds();
        return stage.runUntil([&] { return customer.getCustomerProgress() <= 0; }, 60)
                   ? float(stage.seconds() - now)
                   : INFINITY;
    }
};

}  // namespace

// A full 100 lasts 26 seconds, so 25 lasts 6.5 and 25 + 50 lasts 19.5. 80 + 50 stops at 100 and
// gives 26 again, not 33.8.
TEST_F(Customer, PatienceRunsDownByWhatIsLeftOfIt) {
    struct Case {
        float left, added, seconds;
    };
    for (const auto& [left, added, seconds] :
         std::initializer_list<Case>{{25, 0, 6.5f}, {25, 50, 19.5f}, {80, 50, 26}}) {
        Character& customer = waiting();
        // INCProgressBy is relative, so the difference to the present value brings him to exactly
        // left.
        customer.INCProgressBy(left - customer.getCustomerProgress());
        customer.INCProgressBy(added);
        EXPECT_NEAR(secondsLeft(customer), seconds, .1f) << left << " + " << added;
    }
}

TEST_F(Customer, PatienceStandsStillWithTheKitchen) {
    Character& customer = waiting();
    stage.run(5);
    const float before = customer.getCustomerProgress();
    // The 30 frozen seconds are longer than his whole patience. If they counted, he would be gone;
    // as it is, 26 - 5 = 21 seconds remain.
    scene->freeze(true);
    stage.run(30);
    EXPECT_EQ(customer.getCustomerProgress(), before);
    scene->freeze(false);
    EXPECT_NEAR(secondsLeft(customer), 21, .3f);
}

TEST_F(Customer, SomeWaitForEver) {
    const int first = TruckSequence.front();
    struct Case {
        int truck, level, look;
        bool practice, lesson, leaves;
    };
    // One reason per row: the first level of a truck, the look of a lesson, practice, a running
    // lesson, and on the first truck still level 3 but no longer level 4. The second field is
    // bound as number because level is the global that the loop changes.
    for (const auto& [truck, number, look, practice, lesson, leaves] :
         std::initializer_list<Case>{{29, 2, 0, false, false, true},
                                     {29, 1, 0, false, false, false},
                                     {29, 2, LessonLook, false, false, false},
                                     {29, 2, 0, true, false, false},
                                     {29, 2, 0, false, true, false},
                                     {first, 3, 0, false, false, false},
                                     {first, 4, 0, false, false, true}}) {
        play(truck, number, 1);
        level.isPractise = practice;
        hint.isHintAvailable = lesson;
        Character& customer = waiting({501, 502}, look);
        if (!lesson) customer.DeleteActivity(501);  // makes him patient again, but starts no clock
        EXPECT_EQ(secondsLeft(customer) < 60, leaves)
            << truck << " " << number << " " << look << practice << lesson;
        level.isPractise = false;
    }
}

// His patience may not have begun to run when the chef is that quick.
TEST_F(Customer, EachServedDishMakesHimPatientAgain) {
    Character& customer = arrived({501, 502});
    // Served before his clock has begun. Two seconds cost at most 2 / 26, about 8 of 100, so he
    // must still be above 90.
    stage.run(.2f);
    customer.DeleteActivity(501);
    EXPECT_EQ(customer.getActivityList(), std::vector{502});
    stage.run(2);
    EXPECT_GT(customer.getCustomerProgress(), 90);

    // Fifteen seconds cost about 58 of 100. The last dish must not fill him up again, or he would
    // be back above 50.
    stage.run(15);
    customer.DeleteActivity(502);
    EXPECT_LT(customer.getCustomerProgress(), 50);  // nothing more to wait for
}

TEST_F(Customer, HeShowsEachDishThatIsStillToCome) {
    Character& customer = waiting({501, 502});
    const Vec2 upper = customer.getServeItemPosition(501), lower = customer.getServeItemPosition(502);
    EXPECT_GT(upper.y, lower.y);
    EXPECT_TRUE(customer.isEnableTouch() && isTapped(customer.orderBubble, upper) &&
                isTapped(customer.orderBubble, lower));
    // A dish he isn't waiting for has no place and gives the zero vector, as does 501 once it is
    // served. The one that is left moves to the middle.
    EXPECT_EQ(customer.getServeItemPosition(503), Vec2());
    for (int dish : {501, 502})
        EXPECT_TRUE(pictureOn(*customer.orderBubble, getItemImageNamePA1(dish, false))) << dish;

    customer.DeleteActivity(501);
    stage.run(1);
    EXPECT_EQ(customer.getServeItemPosition(501), Vec2());
    const Vec2 middle = customer.getServeItemPosition(502);
    EXPECT_TRUE(middle.y > lower.y && middle.y < upper.y);

    // Looks for the first look of this type and would not end if there were none. Such a customer
    // keeps just the first two dishes of his order.
    int listener = 0;
    while (getCustomerTypeGL(listener) != CustomerMusicListener) ++listener;
    EXPECT_EQ(waiting({501, 502, 503}, listener).getActivityList(), (std::vector{501, 502}));
}

TEST_F(Customer, AnAngryOneTakesHisLikeBackUntilHeCalmsDown) {
    Character& customer = waiting();
    EXPECT_TRUE(customer.isLikeShown);
    // The bubble takes its colour from his patience: 90 is green, 40 orange, 19 red, and at red
    // the like is gone. Adding 10 brings him to about 29, enough to get it back. The short run
    // lets the bubble follow the new value.
    for (const auto& [patience, colour] : {std::pair{90, 'G'}, {40, 'O'}, {19, 'R'}}) {
        customer.INCProgressBy(float(patience) - customer.getCustomerProgress());
        stage.run(.1f);
        EXPECT_TRUE(pictureOn(*customer.orderBubble, format("NEW2_CustTPBack%c.png", colour))) << patience;
    }
    EXPECT_FALSE(customer.isLikeShown);
    const size_t before = scene->children().size();
    // Without a like nothing may fly. With one the scene gets an extra child, which removes itself
    // within 5 seconds.
    customer.AddLikeToTarget({500, 600});
    EXPECT_EQ(scene->children().size(), before);

    customer.INCProgressBy(10);
    stage.run(.1f);
    EXPECT_TRUE(customer.isLikeShown);
    customer.AddLikeToTarget({500, 600});
    EXPECT_EQ(scene->children().size(), before + 1);
    stage.run(5);
    EXPECT_EQ(scene->children().size(), before);
}

// The sub-level decides: on truck 36, level 2, a dish of 25 brings 25 in sub-level 2 but 10 in
// sub-level 3, where tips of 2 bring nothing.
TEST_F(Customer, DishesBringAFixedSumAndNoTipsWhereCoinsAreNotTheGoal) {
    struct Case {
        int truck, level, subLevel, coins, tips;
    };
    for (const auto& [truck, number, subLevel, coins, tips] :
         std::initializer_list<Case>{{29, 5, 1, 25, 2}, {36, 2, 2, 25, 2}, {36, 2, 3, 10, 0}}) {
        play(truck, number, subLevel);
        Character& customer = waiting();
        customer.IncEarnCoin(25);
        customer.IncEarnTips(2);
        EXPECT_EQ(customer.getEarnCoin(), coins) << truck << " " << subLevel;
        EXPECT_EQ(customer.getEarnTips(), tips) << truck << " " << subLevel;
    }
}

TEST_F(Customer, HeLeavesHisPlaceAndComesAgainAsIfNothingHadHappened) {
    Character& customer = waiting();
    customer.counterPlace = 2;
    arrivals.CounterStateGL = {1, 1, 1, 1};
    customer.IncEarnCoin(10);
    customer.INCProgressBy(-60);
    customer.walkAway(2);
    // His place is free as soon as he turns to go, while he himself stays active until he has
    // walked off. The other places must not change.
    EXPECT_EQ(arrivals.CounterStateGL, (std::array{1, 1, 0, 1}));
    EXPECT_FALSE(customer.canBeServed());
    EXPECT_TRUE(customer.isActive());
    stage.run(2.1f);
    EXPECT_FALSE(customer.isActive());

    // The same object is used again, so coins, patience and order from his last visit must be
    // gone. He can be served while still coming in, before he takes taps.
    customer.ActivateChar({502}, false);
    EXPECT_TRUE(customer.canBeServed() && !customer.isEnableTouch());
    EXPECT_EQ(customer.getEarnCoin(), 0);
    EXPECT_EQ(customer.getCustomerProgress(), 100);
    EXPECT_EQ(customer.getActivityList(), std::vector{502});
    stage.run(3);
    EXPECT_FALSE(customer.isLikeShown);
    EXPECT_TRUE(customer.isActive());
}
