// Rules and effects that the game never asks for.
#include "attic/combo_meter.h"
#include "attic/first_customer.h"
#include "attic/spare_effects.h"
#include "attic/spare_lookups.h"
#include "attic/spare_rules.h"
#include "state/balances.h"
#include "state/kitchen_items.h"
#include "state/new_player.h"
#include "state/truck_config.h"
#include "state/truck_progress.h"

namespace game {

using SpareRules = NewPlayer;

TEST_F(SpareRules, AdvertisementWaitsNoLongerThanTheShellSays) {
    // The first call answers the full 600. After 1000 the time is over and the answer falls to
    // 180, but just once: the next call is back at 600.
    EXPECT_EQ(getIntertialShowTime("FullAdShowTime", 600), 600);
    moment += 1000;
    EXPECT_EQ(getIntertialShowTime("FullAdShowTime", 600), 180);
    EXPECT_EQ(getIntertialShowTime("FullAdShowTime", 600), 600);
}

TEST_F(SpareRules, AnUpgradeIsAdvisedOnlyWhileItCanBePaid) {
    setTruckConfig(level.RunningTruck =
                       22);  // dish 501 rises at level 4, and its machine needs no upgrade yet
    // Level -1 takes the other dishes out of the choice, leaving 501 as the one to advise.
    for (int dish = 502; dish <= 518; ++dish) setItemLevel(22, dish, -1);
    // The price is all the player has, so taking a single coin away must end the advice.
    setReceipeUnlockPrice(22, 501, 2, getCoin());
    setReachLevel(22, 5);
    EXPECT_TRUE(isRecommandedAvailableWithCoin() && isOpenUpgradePopup());
    DECCoin(1);
    EXPECT_FALSE(isRecommandedAvailableWithCoin() || isOpenUpgradePopup());
}

TEST_F(SpareRules, TheFirstCustomersDelayIsThatOfTheSubLevel) {
    const struct {
        int truck, level, subLevel;
        float seconds;
    } cases[] = {{31, 4, 3, 1}, {16, 1, 1, 3}, {16, 31, 1, 2}, {36, 1, 1, 2}, {15, 1, 1, 3}};
    // Truck 16 stands here twice: at the same sub-level it waits 3 seconds at level 1 but 2 at
    // level 31, so the truck alone doesn't decide.
    for (const auto& one : cases) {
        level.WhichLevel = one.level, level.WhichSubLevel = one.subLevel;
        EXPECT_EQ(getFirstCustTime(one.truck), one.seconds) << one.truck << ", " << one.level;
    }
}

struct SpareEffects : NewPlayer {
    Scene* scene = create<Scene>();
    SpareEffects() { stage.replace(scene), stage.step(0); }

    // The position is relative to the parent. The parent keeps the node; the pointer returned is
    // only for the test to use.
    static Node* put(Node* parent, Vec2 at) {
        auto* node = create<Node>();
        node->pos = at;
        parent->add(node);
        return node;
    }
};

TEST_F(SpareEffects, SteamRisesWithinItsPan) {
    Node* kitchen = put(scene, {});
    Node* pan = put(kitchen, {300, 200});
    pan->resize({100, 40});
    pan->anchor = {0, 0};
    auto* steam = addParticleWithClipping("Steam.plist", *pan, 5);
    // The pan's corner is at (300, 200) and its size is 100 by 40, so its middle is (350, 220) in
    // the kitchen.
    EXPECT_EQ(steam->pos, (Vec2{350, 220}));
    auto* clip = dynamic_cast<Clip*>(steam->parent());
    ASSERT_TRUE(clip);
    EXPECT_EQ(clip->stencil.get(), pan);
    // The clip hangs in the kitchen beside the pan, not inside it, so the steam's position counts
    // in the kitchen's space, and the given 5 orders the clip among the kitchen's children.
    EXPECT_EQ(clip->parent(), kitchen);
    EXPECT_EQ(clip->z(), 5);
}

TEST_F(SpareEffects, TheArrowPointsAtTheMiddleOfStandingAndHangingThings) {
    Node* kitchen = put(scene, {10, 20});
    Node* pot = put(kitchen, {100, 100});
    pot->resize({50, 80});
    pot->anchor = {.5f, 0};
    // Standing on its anchor, the pot has its middle 40 above it, at (100, 140), and the kitchen's
    // (10, 20) is added.
    EXPECT_EQ(getHintPositionUsingSprite(*pot), (Vec2{110, 160}));
    pot->anchor = {.5f, 1};
    // Hanging from its anchor, the middle is 40 below, at (100, 60), which gives (110, 80) on the
    // screen.
    EXPECT_EQ(getHintPositionUsingSprite(*pot), (Vec2{110, 80}));
    pot->anchor = {.5f, .5f};
    EXPECT_EQ(getHintPositionUsingSprite(*pot), (Vec2{100, 100}));
}

TEST_F(SpareEffects, APointOfOneSpaceMeetsAThingInAnother) {
    Node* hand = put(scene, {100, 0});
    Node* pot = put(put(scene, {0, 50}), {200, 100});
    pot->resize({40, 40});
    // The hand's offset makes this (230, 180) on the screen, and that is (230, 130) beside the
    // pot, which covers 200 to 240 by 100 to 140.
    EXPECT_TRUE(isObjectIntersect({130, 180}, *hand, *pot));
    // These numbers would hit the pot if they were taken as they are; from the hand's space they
    // land 100 further right.
    EXPECT_FALSE(isObjectIntersect({230, 130}, *hand, *pot));
}

TEST_F(SpareEffects, AComboEndsWithItsLastTick) {
    auto* meter = create<ComboMeter>();
    scene->add(meter);
    meter->comboTicks = meter->comboCount = 2;
    // The timer runs under the meter's own name, so the meter can stop it by that name at the last
    // tick.
    meter->every(ComboMeter::timer, 1, [meter] { meter->ComboTimerTick(); });
    stage.run(1.5f);
    EXPECT_EQ(meter->comboCount, 2);
    // The second tick, at 2 seconds, uses up the last of the two and clears the count.
    stage.run(1);
    EXPECT_EQ(meter->comboCount, 0);
    meter->comboTicks = 5;
    stage.run(2);
    EXPECT_EQ(meter->comboTicks, 5) << "the timer has stopped";
}

}  // namespace game
