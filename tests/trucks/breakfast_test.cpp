// The first truck teaches the game. Each lesson is gone through as a new player would: he does what the chef
// says, and serves the customers who wait as he has learnt it.
#include "flow/practice.h"
#include "play/walk_through_hint.h"
#include "playing.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "ui/seen.h"

namespace game {

struct NewPlayerInBreakfast : testing::Test, Playing {
    void obey(const WalkThroughHint& layer) {
        const int step = layer.getCurrentHint();
        stage.tap(scene->toWorld(layer.page == WalkThroughHint::Page::None ? scene->getHintPosition(step)
                                                                           : Vec2{900, 300}));
        settle();
    }
    void serve(const Character& customer) {
        if (make(customer.getActivityList().front())) stage.tap(*customer.orderBubble);
        settle();
    }
    // For half a minute, or until a dish was served and all these were learnt.
    bool learns(const std::vector<const char*>& lessons) {
        return stage.runUntil(
            [&] {
                const auto* layer = scene->hintLayer();
                const auto guests = scene->customers();
                if (layer && layer->visible)
                    obey(*layer);
                else if (!layer && !guests.empty() && guests[0]->isEnableTouch() && guests[0]->canBeServed())
                    serve(*guests[0]);
                return (level.isPractise || scene->topPanel->dishesServed > 0) &&
                       std::ranges::all_of(lessons, [](auto* lesson) { return getBool(lesson); });
            },
            30);
    }
};

TEST_F(NewPlayerInBreakfast, IsLedToAServedCustomerByEachLesson) {
    const struct {
        int level;
        std::vector<const char*> lessons;
    } cases[]{
        {1, {"IsHintDoneForActivity_503_Truck_36"}},
        {2, {"IsHintDoneForActivity_501_Truck_36"}},
        {3, {keys::recipeCardTaught, keys::dustbinTaught}},
        {4, {keys::patienceTaught}},
        {5, {"IsHintDoneForActivity_505_Truck_36"}},
        {6, {keys::targetTaught}},
        {8, {"IsHintDoneForActivity_502_Truck_36"}},
        {10, {"IsHintDoneForActivity_507_Truck_36", "FoodTruck_36_StorageHint"}},
        {13, {"IsHintDoneForActivity_508_Truck_36"}},
        {16, {"IsHintDoneForActivity_504_Truck_36", keys::handsTaught}},
        {19, {"IsHintDoneForActivity_506_Truck_36"}},
        {20, {"FoodTruck_36_StorageHint1"}},
    };
    for (const auto& [number, lessons] : cases) {
        open(36, number);
        for (auto* lesson : lessons) EXPECT_FALSE(getBool(lesson)) << lesson;
        EXPECT_TRUE(learns(lessons)) << "level " << number;
        EXPECT_FALSE(scene->hintLayer()) << "level " << number;
    }
}

// A purchase lets the kitchen go on. The lesson would then cover the offer, and the offer take its taps.
TEST_F(NewPlayerInBreakfast, IsOfferedNoBoosterWhenTheDustbinLessonIsAboutToBegin) {
    doors.outOfBooster = [](Node&, int) { ADD_FAILURE() << "the offer opens"; };
    setBoosterSelectedFromStartUp(AutoServe, true);
    open(36, 3);
    setInt(keys::boosters(AutoServe), 0);
    stage.run(2);
    stage.tap({900, 300});  // closes the page about recipes
    ASSERT_TRUE(hint.isDustbinHint && !scene->hintLayer());
    stage.tap(*pictureOn(*scene, "NEW_PABoostAS.png"));
    EXPECT_TRUE(learns({keys::dustbinTaught}));
}

TEST_F(NewPlayerInBreakfast, HearsNothingOfTheLevelWhilePractising) {
    doors.kitchen = kitchenScene;
    for (const auto& [number, lesson] :
         {std::pair{3, keys::recipeCardTaught}, {4, keys::patienceTaught}, {6, keys::targetTaught}}) {
        reachLevel(36, number, 1);
        setBool("IsHintDoneForActivity_503_Truck_36", false);
        startPractice(503);
        stage.step(0);
        scene = FoodTruckBase::running();
        EXPECT_TRUE(learns({"IsHintDoneForActivity_503_Truck_36"}));
        stage.run(5);
        EXPECT_FALSE(scene->hintLayer()) << lesson;
    }
}

}  // namespace game
