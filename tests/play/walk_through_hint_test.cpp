/*
 * Puts a hint layer over the truck scene and taps around it, to see which touches reach a listener
 * underneath and which the layer keeps. Each test opens the scene with the listener first, lays
 * the hint on top, then shows a hint and lets the stage run before it taps. Besides the taps, the
 * tests look at whether the layer is still there and at the flags and stored keys that a hint
 * leaves behind.
 */
#include "play/walk_through_hint.h"

#include "state/keys.h"
#include "state/truck_progress.h"
#include "test_kitchen.h"
#include "ui/seen.h"

using namespace game;

namespace {

struct Overlay : KitchenTest {
    int through = 0;  // taps that reached what lies below

    WalkThroughHint& over(const std::vector<int>& steps = {}) {
        // An earlier layer has to go first, or its leftovers would keep taps from the listener
        // too.
        truck->removeTag(HintLayerTag);
        WalkThroughHint& layer = *truck->openHintLayer(steps);
        through = 0;
        return layer;
    }
    void openAndListen() {
        open();
        truck->overlayPause();
        truck->listen(TouchListener{.began = [this](const Touch&) { return ++through, true; }});
    }
    // A tap in the kitchen's space: does it get through?
    bool passes(Vec2 at) {
        // Compares counts, so taps from earlier checks don't matter.
        const int before = through;
        stage.tap(truck->toWorld(at));
        return through > before;
    }
};

}  // namespace

TEST_F(Overlay, OnlyTapsInTheLightGetThrough) {
    openAndListen();
    hint.isHintAvailable = true;
    WalkThroughHint& layer = over({SoupItem, 1});
    const Vec2 light = truck->getHintPosition(SoupItem);
    EXPECT_FALSE(passes(light));  // nothing shows yet
    layer.ShowHint();
    EXPECT_EQ(layer.getCurrentHint(), SoupItem);
    stage.run(.3f);
    EXPECT_TRUE(passes(light));
    // At full size the edge of the light lies between 127 and 130 from its middle.
    EXPECT_TRUE(passes(light + Vec2{0, 127}));
    EXPECT_FALSE(passes(light + Vec2{0, 130}));
    EXPECT_FALSE(passes({600, 500}));
    layer.HideHint();
    EXPECT_FALSE(passes(light));

    layer.ShowSingleHint(.25f, .25f, "", {600, 500});  // half as large
    stage.run(.3f);
    EXPECT_TRUE(passes({600, 563}));
    EXPECT_FALSE(passes({600, 566}));
    EXPECT_LT(pictureOn(layer, "NewHintPopup.png")->pos.x, 600) << "where there is more room";
}

TEST_F(Overlay, ALessonThatNobodyFollowsEndsButForTheFirstTrucks) {
    for (const bool first : {false, true}) {
        openAndListen();
        level.RunningTruck = first ? TruckSequence.front() : 9;
        hint.isHintAvailable = true;
        over({SoupItem, 1}).ShowHint();
        stage.run(8);
        // Only the tap matters here, so its result is dropped. The lesson is then still up 17
        // seconds after it was shown and 9 after this tap, and 1.1 seconds later it has ended,
        // except on the first truck.
        passes(truck->getHintPosition(SoupItem));
        stage.run(9);
        EXPECT_TRUE(hint.isHintAvailable && truck->hintLayer());
        stage.run(1.1f);
        EXPECT_EQ(hint.isHintAvailable, first);
        EXPECT_EQ(truck->hintLayer() != nullptr, first);
    }
}

TEST_F(Overlay, ANoticeIsReadOnceAndPlayGoesOn) {
    using Page = WalkThroughHint::Page;
    struct Case {
        Page page;
        // Null where the page has no stored key to check.
        const char* seen;
        bool dustbinNext;
    };
    for (const auto& [page, seen, dustbinNext] :
         std::initializer_list<Case>{{Page::Customer, nullptr, false},
                                     {Page::Storage, nullptr, false},
                                     {Page::RecipePanel, keys::recipeCardTaught, true},
                                     {Page::ChefHand, keys::handsTaught, false},
                                     {Page::Patience, keys::patienceTaught, false},
                                     {Page::Target, keys::targetTaught, false}}) {
        SCOPED_TRACE(seen ? seen : "");
        openAndListen();
        if (page != Page::ChefHand && page != Page::Target) truck->topPanel->PauseAllActivity();
        WalkThroughHint& layer = over();
        layer.page = page;
        layer.ShowSingleHint(1, 1, "Storage Space Unlocked", {300, 300});
        stage.run(.5f);
        // The tap lies in the middle of the light, yet it is used up by closing the notice. Only
        // the next one reaches the kitchen.
        EXPECT_FALSE(passes({300, 300}));
        EXPECT_FALSE(truck->hintLayer());
        EXPECT_TRUE(passes({300, 300}));  // the kitchen is awake
        EXPECT_TRUE(!seen || getBool(seen));
        // The exchange also clears the flag, so that the recipe panel's case can't pass it on to
        // the next.
        EXPECT_EQ(std::exchange(hint.isDustbinHint, false), dustbinNext);
    }
}

TEST_F(Overlay, ItWaitsForTouchesWhenAskedTo) {
    openAndListen();
    WalkThroughHint& layer = over();
    layer.ShowSingleHint(1, 1, "", {300, 300});
    layer.TouchMethod(1);
    // This point is far outside the light, but for the moment taps pass everywhere. Once the
    // second has run, the same point is blocked.
    EXPECT_TRUE(passes({900, 500}));
    stage.run(1);
    EXPECT_FALSE(passes({900, 500}));
}
