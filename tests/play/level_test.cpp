// Levels played by taps alone: won, lost in every way, and given a second chance.
#include "play/test_kitchen.h"
#include "play/walk_through_hint.h"

namespace game {

struct Level : KitchenTest {
    Character* waiting() const {
        for (Character* customer : truck->customers())
            if (customer->state() == Character::State::Waiting && customer->isEnableTouch()) return customer;
        return nullptr;
    }
    void serveSoup() {
        ASSERT_TRUE(stage.runUntil([&] { return waiting(); }, 15));
        stage.tap(spot(SoupBowl));
        stage.run(3.2f);
        visit(spot(SoupBowl));
        stage.tap(waiting()->orderBubble->toWorld(waiting()->orderBubble->size().middle()));
        stage.run(1.5f);
    }
    bool ends(const int& popup, float within = 60) {
        return stage.runUntil([&] { return popup > 0; }, within);
    }
};

TEST_F(Level, IsWonWhenEverybodyWasServed) {
    open({{Soup}, {Soup}}, {GoalDishes, GoalCustomers}, 2);
    serveSoup();
    serveSoup();
    ASSERT_TRUE(ends(levelsComplete));
    EXPECT_TRUE(outcome.won);
    EXPECT_EQ(outcome.dishes, 2);
    EXPECT_EQ(outcome.customers, 2);
    EXPECT_EQ(secondChances, 0);
}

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
        secondChances = 0;
        open({{Margherita}}, goals);
        play();
        EXPECT_TRUE(ends(secondChances));
        EXPECT_EQ(level.LevelFailedGoal, reason);
        stage.run(60);
        EXPECT_EQ(secondChances, 1) << "a level is lost once";
    }
}

}  // namespace game
