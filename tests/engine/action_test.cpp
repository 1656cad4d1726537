#include <gtest/gtest.h>

#include "engine/engine.h"

using namespace eng;

TEST(Action, Smoke) {
    Stage s;
    Scene* scene = create<Scene>();
    int calls = 0;
    Node* n = create<Node>();
    scene->add(n);
    n->run(seq(wait(0), call([&] { ++calls; }), moveTo(1, {100, 0}), removeSelf()));
    n->every("x", .5f, [&] { calls += 10; });
    s.replace(scene);
    s.run(1 / 60.f);
    EXPECT_EQ(calls, 0);
    s.run(1 / 60.f);
    EXPECT_EQ(calls, 1);
    s.run(.5f);
    EXPECT_EQ(calls, 11);
    EXPECT_NEAR(n->pos.x, 50, .1);
    s.run(.5f);
    EXPECT_TRUE(scene->children().empty());
}
