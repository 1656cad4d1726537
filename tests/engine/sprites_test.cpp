// The game reads sizes, gauges and puppets: they must be right without any window.
#include "engine/sprites.h"

#include <gtest/gtest.h>

#include <limits>

#include "engine/stage.h"

using namespace eng;

namespace {

struct Sprites : testing::Test {
    Stage stage;
};

TEST_F(Sprites, ANewPictureBringsItsSizeAndNothingElse) {
    Sprite* bubble = create<Sprite>("CommonItemPopup2.png");
    bubble->pos = {336, 44};
    // The position is the middle of the box: 336 - 45 = 291 and 44 - 45 = -1 for a picture of 90
    // by 90.
    EXPECT_EQ(bubble->box(), (Rect{291, -1, 90, 90}));
    EXPECT_TRUE(bubble->setPicture("CommonItemPopupBig.png"));
    // A picture that is refused leaves the former one in place, so the box below is still that of
    // 110 by 110, around the same middle.
    EXPECT_FALSE(bubble->setPicture(""));
    EXPECT_EQ(bubble->box(), (Rect{281, -11, 110, 110}));
    EXPECT_EQ(create<Sprite>()->size(), Size{});
}

TEST_F(Sprites, AGaugeStaysBetweenNothingAndFull) {
    Gauge* patience = create<Gauge>("CommonProgressGreen2.png");
    // Not-a-number is neither below 0 nor above 100, so two plain comparisons would let it
    // through; it must show as 0.
    const std::pair<float, float> cases[] = {
        {40, 40}, {-3, 0}, {250, 100}, {std::numeric_limits<float>::quiet_NaN(), 0}};
    for (const auto& [set, shown] : cases) {
        patience->setPercent(set);
        EXPECT_EQ(patience->percent(), shown);
    }
}

TEST_F(Sprites, ALabelIsAsLargeAsItsTextUnlessItHasABox) {
    TextStyle style;
    style.size = 20;
    Label* price = create<Label>("250", style);
    EXPECT_EQ(price->size(), (Size{33, 24}));
    price->set("Überall\nja");
    EXPECT_EQ(price->size(), (Size{77, 48}));

    price->style.box = {22, 100};
    price->style.shrink = true;
    price->set("2500");
    EXPECT_EQ(price->size(), (Size{22, 100}));
    // The four digits would need 44 by 24. Halved to fit the width of 22 they are 12 high, while
    // the label itself keeps the size of its box.
    EXPECT_EQ(price->textSize(), (Size{22, 12}));

    // A measure set on the stage takes the place of the built-in one, and its answer is used as it
    // is.
    stage.measure = [](const std::string&, const TextStyle&) { return Size{11, 10}; };
    EXPECT_EQ(price->textSize(), (Size{11, 10}));
}

// The game chooses what to play next when something plays and nothing is queued.
TEST_F(Sprites, APuppetPlaysItsQueueAndKeepsTheLastAnimation) {
    Puppet* chef = create<Puppet>("Front_Cross");
    Scene* scene = create<Scene>();
    scene->add(chef);
    stage.replace(scene);
    EXPECT_FALSE(chef->playing(0));

    chef->queue(0, "no such animation", false);  // a second
    chef->queue(0, "Walk", true);                // 0.6 seconds a round
    EXPECT_EQ(chef->current(0), "no such animation");
    EXPECT_TRUE(chef->queued(0));
    // One second goes to the unknown animation, which still takes its time, and half a second to
    // the walk's first round.
    stage.run(1.5f);
    EXPECT_EQ(chef->current(0), "Walk");
    EXPECT_FALSE(chef->queued(0));

    chef->queue(0, "Idle", false);  // the walk ends its round first, at 1.6 seconds
    EXPECT_EQ(chef->current(0), "Walk");
    stage.run(.2f);
    EXPECT_EQ(chef->current(0), "Idle");
    // At 1.7 seconds the idle animation, begun at 1.6, has played for a tenth.
    EXPECT_NEAR(chef->played(0), .1f, .02f);

    stage.run(5);
    // An animation that is over stays the current one, long after its end.
    EXPECT_EQ(chef->current(0), "Idle");
    chef->queue(0, "Jump", false);  // what ended long ago gives way at once
    EXPECT_EQ(chef->current(0), "Jump");
    chef->queue(0, "Idle", false);
    // Setting an animation, unlike queueing one, also drops whatever was waiting.
    chef->set(0, "Walk", true);
    EXPECT_FALSE(chef->queued(0));
    chef->clearTracks();
    EXPECT_FALSE(chef->playing(0));
}

TEST_F(Sprites, PeopleStandWhereTapsExpectThem) {
    Puppet *chef = create<Puppet>("Back_Cross"), *customer = create<Puppet>("Queen(ViP)");
    chef->pos = customer->pos = {500, 300};
    // The boxes are centred on the position sideways only: 500 - 60 = 440 and 500 - 70 = 430. In
    // height the chef's begins at the position itself, the customer's 255 before it.
    EXPECT_EQ(chef->box(), (Rect{440, 300, 120, 280}));
    EXPECT_EQ(customer->box(), (Rect{430, 45, 140, 280}));
    ASSERT_TRUE(chef->bone("RUpHand_2"));
    // Bones are placed within the puppet's own box, counted from its corner and not from the
    // scene's.
    EXPECT_TRUE((Rect{0, 0, 120, 280}).has(chef->bone("RUpHand_2")->pos));
    EXPECT_FALSE(chef->bone("Food1"));
    EXPECT_FALSE(customer->bone(""));
}

}  // namespace
