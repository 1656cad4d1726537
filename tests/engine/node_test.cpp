// The tree, the places in it, its schedules, and the order of a frame.
#include "engine/playing.h"

using namespace eng;

namespace {

// Checks how nodes are ordered, placed, scheduled, frozen and freed, often by letting callbacks
// append words to a string that is compared after some frames. These strings fix the order within
// a frame: posted calls come first, then schedules and updates, then actions, and removed nodes
// are freed at the end. Time passes only through the stage, so a test decides how much of it goes
// by.
class NodeTest : public Playing {};

TEST_F(NodeTest, ListsChildrenByZThenByAge) {
    Node* parent = added();
    const auto child = [&](const char* name, int z, int tag) {
        Node* node = create<Node>();
        node->name = name;
        parent->add(node, z, tag);
        return node;
    };
    const auto order = [&] {
        std::string names;
        for (Node* node : parent->children()) names += node->name;
        return names;
    };
    child("a", 0, 7), child("b", 5, 8);
    Node* c = child("c", 0, 7);
    child("d", -1, 9);
    EXPECT_EQ(order(), "dacb");
    // Both a and c have the tag 7; the first in child order is returned.
    EXPECT_EQ(parent->tagged(7)->name, "a");
    EXPECT_EQ(parent->named("b")->tag, 8);
    c->setZ(6);
    parent->removeTag(9);
    EXPECT_EQ(order(), "abc");
}

TEST_F(NodeTest, BoxFollowsAnchorScaleMirrorAndTurn) {
    const struct {
        Vec2 anchor, scale;
        float rotation;
        bool byCorner;
        Rect box;
    } cases[] = {{{.5f, .5f}, {1, 1}, 0, false, {90, 190, 20, 20}},
                 {{0, 1}, {2, 1}, 0, false, {100, 180, 40, 20}},
                 {{0, 0}, {-1, 1}, 0, false, {80, 200, 20, 20}},
                 {{0, 0}, {1, 2}, 90, false, {100, 180, 40, 20}},
                 {{.5f, .5f}, {.5f, .5f}, 0, true, {105, 205, 10, 10}},
                 {{.5f, .5f}, {0, 0}, 0, false, {100, 200, 0, 0}}};
    for (const auto& want : cases) {
        Node* node = added();
        node->resize({20, 20});
        node->pos = {100, 200};
        node->anchor = want.anchor, node->scale = want.scale;
        // With byCorner, pos is the corner of the unscaled box, while the scale still works about
        // the anchor: 20 shrinks to 10 around the centre at 110, so the box starts at 105.
        node->rotation = want.rotation, node->byCorner = want.byCorner;
        // In the fourth case a node of 20 by 40 turns clockwise about its lower left corner: its
        // height then runs right from 100 to 140, its width down from 200 to 180.
        const Rect box = node->box();
        SCOPED_TRACE(testing::Message() << "case " << &want - cases);
        EXPECT_NEAR(box.x, want.box.x, .001);
        EXPECT_NEAR(box.y, want.box.y, .001);
        EXPECT_NEAR(box.w, want.box.w, .001);
        EXPECT_NEAR(box.h, want.box.h, .001);
        // Edges count as inside, since pos lies on the border in several cases; a box without size
        // holds no point.
        EXPECT_EQ(box.has({100, 200}), want.scale != Vec2{} && !want.byCorner);
    }
}

TEST_F(NodeTest, PopupsGrowOutOfTheMiddleOfTheScreen) {
    auto* popup = added<Layer>();
    popup->scale = {.5f, .5f};
    EXPECT_EQ(popup->toWorld({568, 320}), (Vec2{568, 320}));
    EXPECT_EQ(popup->fromWorld({568 + 10, 320}), (Vec2{568 + 20, 320}));
}

TEST_F(NodeTest, NothingIsFreedBeforeTheEndOfTheFrame) {
    Ref<Node> popup = added(), neverAdded = create<Node>();
    Ref<Node> below = create<Node>();
    popup->add(below.get());
    popup->remove();
    // The popup leaves the tree at once, but it and its child live on until the frame ends. A node
    // that was never added goes at the same time.
    EXPECT_TRUE(popup && below && neverAdded);
    EXPECT_TRUE(scene->children().empty());
    frame();
    EXPECT_FALSE(popup || below || neverAdded);
}

// A kitchen opens itself in this way: from its own init, long before its scene runs.
TEST_F(NodeTest, OnlyTheRunningSceneLives) {
    std::string said;
    struct Kitchen : Node {
        explicit Kitchen(std::string& log) : log(log) {}
        bool init() override {
            run(seq(wait(0), call([this] { log += "open "; })));
            once("tick", 0, [this] { log += "tick "; });
            updates(true);
            return true;
        }
        void update(float) override { log += running() ? "frame " : "early "; }
        std::string& log;
    };
    added()->every("old", 0, [&] {
        said += "old ";
        if (stage.scene() == scene) stage.replace(sceneWith<Kitchen>(said));
    });
    Ref<Scene> old = scene;
    frame();
    EXPECT_EQ(said, "old ");
    EXPECT_FALSE(old);
    frame();
    // The schedule runs before the update, and the action comes last although it was started
    // first.
    EXPECT_EQ(said, "old tick frame open ");
}

TEST_F(NodeTest, SchedulesKeepTheirPace) {
    int seconds = 0, later = 0, twice = 0, once = 0, replaced = 0, self = 0;
    Node* node = added();
    node->every("second", 1, [&] { ++seconds; });
    node->every(
        "later", 1, [&] { ++later; }, -1, 30);
    node->every(
        "twice", .5f, [&] { ++twice; }, 2);
    node->once("once", .01f, [&] { ++once; });
    node->every("timer", .1f, [&] { replaced += 1000; });
    node->every("timer", .1f, [&] { ++replaced; });
    node->every("self", 0, [&] {
        if (++self == 3) node->cancel("self");
    });
    // Beats have to be measured from when they were due. Measured from the late frame, a second
    // would last 15 steps, or 1.05, and only 57 would fit into the minute.
    for (float played = 0; played < 59.99f; played += .07f) stage.step(.07f);  // no beat is a whole number
    stage.step(30);  // the computer slept: the game goes on from where it was
    EXPECT_EQ(seconds, 60);
    // The first beat falls at 30, then one a second up to 60: 31 in all.
    EXPECT_EQ(later, 31);
    EXPECT_EQ(twice, 2);
    EXPECT_EQ(once, 1);
    EXPECT_NEAR(replaced, 600, 1);
    EXPECT_EQ(self, 3);
}

// A pause freezes the level, yet what the pause itself starts has to run, or the level would never go on.
TEST_F(NodeTest, FreezingStopsOnlyWhatRunsAlready) {
    std::string said;
    struct Moving : Node {
        explicit Moving(std::string& log) : log(log) {}
        void update(float) override { log += "frame "; }
        std::string& log;
    };
    auto* level = added<Moving>(said);
    auto* below = create<Node>();
    level->add(below);
    const auto say = [&](const char* what) { return [&said, what] { said += what; }; };
    level->updates(true);
    below->run(forever(call(say("old-action "))));
    below->every("tick", 0, say("old-tick "));
    below->every("other", 0, say("old-other "));
    below->listen({.began = [&](auto&) { return said += "old-touch ", true; }, .swallow = true});
    scene->freeze(true);
    EXPECT_TRUE(below->busy());
    stage.tap({5, 5});
    EXPECT_EQ(said, "");

    below->run(call(say("action ")));
    // The same name on the same node replaces the frozen schedule, which is why old-tick is
    // missing after the thaw.
    below->every("tick", 0, say("tick "), 1);
    level->add(create<Node>());
    level->children().back()->listen({.began = [&](auto&) { return said += "touch ", false; }});
    stage.tap({5, 5});
    EXPECT_EQ(said, "touch tick action ");

    said.clear();
    scene->freeze(false);
    frame();
    EXPECT_EQ(said, "frame old-other old-action ");
}

TEST_F(NodeTest, AnswersComeEvenWhilePaused) {
    int played = 0;
    bool rewarded = false;
    added()->every("play", 0, [&] { ++played; });
    added()->run(forever(call([&] { ++played; })));
    stage.pause(true);
    stage.post([&] {
        rewarded = true;
        // A call posted from a posted call waits for the next frame, where it lifts the pause
        // before schedules and actions get their turn.
        stage.post([&] { stage.pause(false); });
    });
    frame();
    EXPECT_TRUE(rewarded);
    EXPECT_EQ(played, 0);
    frame();
    EXPECT_EQ(played, 2);
}

TEST(Design, GrowsWithTheShapeOfTheScreen) {
    const struct {
        Size window, design;
    } cases[] = {{{1136, 640}, {1136, 640}},
                 {{2272, 1280}, {1136, 640}},
                 {{1280, 640}, {1280, 640}},
                 {{1136, 852}, {1136, 852}}};
    for (const auto& [window, design] : cases) {
        // The scale is the smaller of width / 1136 and height / 640, so a window of another shape
        // gains room in one direction: 1280 by 640 has the scale 1 and keeps its full width.
        const Stage stage({.window = window});
        EXPECT_NEAR(stage.design().w, design.w, .01);
        EXPECT_NEAR(stage.design().h, design.h, .01);
    }
}

}  // namespace
