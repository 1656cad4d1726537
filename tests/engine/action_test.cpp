// What sequences of actions promise: exact sums, exact ends, and callbacks that may do anything.
#include <cmath>

#include "engine/playing.h"

using namespace eng;

namespace {

// Collects in one string what the actions say, so that a test can compare which callbacks ran, how
// often and in what order.
class ActionTest : public Playing {
protected:
    std::string said;
    // Only the pointer is kept, so the text must outlive the action, as a literal does.
    Act say(const char* what) {
        return call([this, what] { said += what; });
    }
};

TEST_F(ActionTest, TimeLeftOverPassesOn) {
    Node* node = added();
    double rounds = 0, hundred = -1;
    // A round takes .1 second, six frames. If each part waited for a whole frame, .03 would take
    // two and .07 five, and 20 seconds would hold about 171 rounds instead of 200.
    node->run(forever(seq(wait(.03f), moveBy(.07f, {1, 0}), call([&] { ++rounds; }))));
    // The pair lasts as long as its longer side, .04 + .01, so a hundred of them take 5 seconds.
    node->run(seq(times(100, both(wait(.02f), seq(wait(.04f), wait(.01f)))),
                  call([&] { hundred = stage.seconds(); })));
    const double start = stage.seconds();
    frame(60 * 20 + 1);
    EXPECT_NEAR(rounds, 200, 1);
    EXPECT_NEAR(node->pos.x, 200, 1);
    EXPECT_NEAR(hundred - start, 5, .03);
}

// A boosted machine may cook for less than no time. The lock must hold until the next frame all the same.
TEST_F(ActionTest, LengthsThatAreNoneEndWithTheFirstStep) {
    for (float seconds : {0.f, -1.f, INFINITY, -INFINITY, NAN}) {
        Node* node = added();
        node->run(wait(seconds), 5);
        // Called as the last step: the node has to count as busy while its own sequence is still
        // running. It adds to the text only when that fails, which would spoil the plain row of
        // ab.
        const auto stillBusy = [this, node] { said += node->busy() ? "" : "free too early "; };
        node->run(seq(moveTo(seconds, {3, 4}), say("a"), wait(seconds), say("b"), call(stillBusy)));
        // Even an action of no length keeps the node and its tag busy until the first step.
        EXPECT_TRUE(node->busy() && node->busyTag(5));
        frame();
        EXPECT_FALSE(node->busy());
        EXPECT_EQ(node->pos, (Vec2{3, 4}));
    }
    EXPECT_EQ(said, "ababababab");
}

// A round that takes no time would otherwise repeat without end inside one frame. One round a
// frame keeps the stage going.
TEST_F(ActionTest, AnEndlessRoundWithoutLengthTakesAFrame) {
    Node* node = added();
    node->run(forever(seq(say("x"), wait(0))));
    frame(3);
    EXPECT_EQ(said, "xxx");
    EXPECT_TRUE(node->busy());
}

// Notes how often it was started and stopped, like a sound that has to fall silent.
class Noted : public TimedAction {
public:
    // The counter is held by reference and has to outlive the action.
    Noted(float seconds, int& playing) : TimedAction(seconds), playing_(playing) {}
    void begin(Node&) override { ++playing_; }
    void at(Node&, float) override {}
    void stop(Node&) override { --playing_; }

private:
    int& playing_;
};

// Ends the node's actions from inside one of them, in five ways, and then starts a new action on
// the same node. Stopping leaves just the new one running. A removed node runs nothing more.
TEST_F(ActionTest, ACallbackMayEndItsOwnNodesActions) {
    const struct {
        const char* what;
        std::function<void(Node&)> act;
        std::string after;
    } cases[] = {
        {"stop all", [](Node& node) { node.stopActions(); }, "new "},
        {"stop its tag", [](Node& node) { node.stopTag(3); }, "new "},
        {"remove", [](Node& node) { node.remove(); }, ""},
        {"remove the parent", [](Node& node) { node.parent()->remove(); }, ""},
        {"replace the scene", [this](Node&) { stage.replace(create<Scene>()); }, "next next "},
    };
    for (const auto& [what, act, after] : cases) {
        SCOPED_TRACE(what);
        said.clear();
        int playing = 0;
        scene = create<Scene>();
        stage.replace(scene);
        frame();
        auto* parent = added();
        auto* node = create<Node>();
        parent->add(node);
        // The node is used again after act, which may have removed it, so a running callback must
        // keep its node alive.
        const auto step = [&](Node& self) {
            act(self);
            self.run(say("new "));
        };
        // The loop stands between two long actions, one begun before the callback and one not yet.
        // Neither can end by itself within two frames, so a count of 0 shows that whichever began
        // was also stopped.
        node->run(both(Act(new Noted(9, playing)), forever(times(2, seq(wait(0), call(step), say("next ")))),
                       Act(new Noted(9, playing))),
                  3);
        frame(2);
        EXPECT_EQ(said, after);
        EXPECT_EQ(playing, 0);
    }
}

TEST_F(ActionTest, StoppedAndFinishedAndOrphanedActionsFallSilent) {
    int playing = 0;
    Node* node = added();
    node->run(Act(new Noted(.1f, playing)));
    node->run(seq(wait(0), Act(new Noted(9, playing))), 4);
    node->run(both(Act(new Noted(9, playing)), Act(new Noted(.1f, playing))));
    node->run(Act(new Noted(9, playing)), 8);
    node->stopTag(8);  // before its first step: it never played
    frame();
    // One from the first, one from the sequence and two from the pair. The one under tag 8 was
    // stopped before it began, so it must be neither begun nor stopped.
    EXPECT_EQ(playing, 4);
    frame(10);
    // Both actions of .1 second have run out, the second of them inside a pair whose other half
    // plays on.
    EXPECT_EQ(playing, 2);
    node->stopTag(4);
    EXPECT_EQ(playing, 1);
    // Leaving the scene must stop what is still running, as nobody else will.
    stage.replace(create<Scene>());
    frame();
    EXPECT_EQ(playing, 0);
}

TEST_F(ActionTest, EndsAreExact) {
    // Each action gets a fresh node at (7, 7) with opacity 254 and more frames than its .1 second
    // needs. The results below are exact, not near.
    const auto run = [&](Act act) {
        Node* node = added();
        node->pos = {7, 7};
        node->opacity = 254;
        node->run(std::move(act));
        frame(8);
        EXPECT_FALSE(node->busy());
        return node;
    };
    // So far away that a sum of small float steps would miss the exact place.
    const Vec2 far{100000, 100000};
    EXPECT_EQ(run(moveTo(.1f, far))->pos, far);
    // The curve runs past its end and comes back, yet the result is exactly 7 + 3 and 7 - 3.
    EXPECT_EQ(run(eased(Ease::BackOut, moveBy(.1f, {3, -3})))->pos, (Vec2{10, 4}));
    EXPECT_EQ(run(jumpBy(.1f, {3, 0}, 50, 2))->pos, (Vec2{10, 7}));
    EXPECT_EQ(run(jumpTo(.1f, far, 50, 1))->pos, far);
    // Two moves at once share the position: the jump adds 3 across, the move takes 4 down, and
    // neither may overwrite the other.
    EXPECT_EQ(run(both(jumpBy(.1f, {3, 0}, 50, 1), moveBy(.1f, {0, -4})))->pos, (Vec2{10, 3}));
    EXPECT_EQ(run(curveTo(.1f, {1, 1}, {2, 2}, far))->pos, far);
    EXPECT_EQ(run(scaleTo(.1f, .7f))->scale, (Vec2{.7f, .7f}));
    EXPECT_EQ(run(fadeTo(.1f, 253))->opacity, 253);
    EXPECT_EQ(run(tintTo(.1f, {1, 2, 3}))->colour, (Rgb{1, 2, 3}));
    EXPECT_EQ(run(times(3, seq(place({0, 0}), moveTo(.02f, {5, 5}))))->pos, (Vec2{5, 5}));
}

TEST_F(ActionTest, MovesByAndTurnsByAddUp) {
    Node* node = added();
    node->run(both(moveBy(.4f, {40, 0}), turnBy(.4f, 90)));
    // Four rounds go 3 right and 3 back, and up by 5 + 5 each time, so they add (0, 40) and no
    // turn. With the 40 and 90 degrees of the other action running beside them, the sum is (40,
    // 40) at 90.
    node->run(times(
        4, seq(both(moveBy(.1f, {3, 5}), turnBy(.1f, 8)), both(moveBy(.1f, {-3, 5}), turnBy(.1f, -8)))));
    frame(60);
    EXPECT_NEAR(distance(node->pos, {40, 40}), 0, .01f);
    EXPECT_NEAR(node->rotation, 90, .01f);
}

TEST_F(ActionTest, OvershootingDoesNotWrapOpacity) {
    Node* node = added();
    node->opacity = 100;
    // From 100 to 250 with a curve that overshoots leads beyond 255. The check falls while the
    // fade is past its target, where a byte that wrapped would be almost transparent.
    node->run(eased(Ease::BackOut, fadeTo(.5f, 250)));
    frame(20);
    EXPECT_EQ(node->opacity, 255);
}

TEST_F(ActionTest, TurnsTheShortWayToExactDegrees) {
    // A way of more than half a turn is changed by one full turn. From 352 to 30 is -322, so the
    // node turns +38 and ends at 390. The wheel starts from 360 taken as 0, and 3735 loses a
    // single turn, which leaves 3375.
    const struct {
        float from, to, middle, end;
    } cases[] = {
        {352, 30, 371, 390},
        {10, 350, 0, -10},
        {0, 90, 45, 90},
        {-180, 360, -90, 0},
        {-43.163944f, 30, -6.582f, 30},
        {360, 3735, 1687.5f, 3375},  // a wheel: many turns, then 135 more degrees
    };
    for (const auto& turn : cases) {
        Node* node = added();
        node->rotation = turn.from;
        node->run(turnTo(1, turn.to));
        // The first frame only starts the action; the other 30 make exactly half a second.
        frame(31);
        EXPECT_NEAR(node->rotation, turn.middle, .1);
        frame(31);
        EXPECT_EQ(node->rotation, turn.end);
    }
}

TEST(EaseCurve, StartsAt0AndEndsAt1) {
    // Counts on PowerInOut being the last curve of the enum: one added after it would go untested.
    for (int i = 0; i <= int(Ease::PowerInOut); ++i) {
        const auto ease = Ease(i);
        SCOPED_TRACE(i);
        EXPECT_EQ(curve(ease, 0), 0);
        EXPECT_EQ(curve(ease, 1), 1);
        // Steps of a thousandth may differ by .01 at most, so a curve made of several pieces has
        // to meet where they join.
        for (float part = 0; part < 1; part += .001f)  // without a jump
            EXPECT_NEAR(curve(ease, part), curve(ease, part + .001f), .01) << part;
    }
}

}  // namespace
