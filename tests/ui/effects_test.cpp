/*
 * Checks the effects that screens and the kitchen share: hitting a box, fitting pictures, opening
 * and closing popups, bouncing, endless wobbling and food that follows a hand. Each test puts bare
 * nodes into an empty scene, starts an effect and lets the stage's time run, then reads position,
 * scale, rotation or opacity. The times between the checks matter, since several tests look at an
 * effect both while it runs and after it has ended.
 */
#include "ui/effects.h"

#include <gtest/gtest.h>

#include "new_process.h"
#include "ui/kitchen_effects.h"
#include "ui/skeleton_bone_sprite.h"

using namespace game;

// The seed is fixed, so that the random effects take the same course in each run.
struct Effects : testing::Test, NewProcess {
    Stage stage{{.seed = 7}};
    Scene* scene = create<Scene>();
    Effects() { stage.replace(scene), stage.step(0); }

    // Builds a node from the arguments, places it and hands it to the parent. The returned pointer
    // is only for looking: once the parent's tree lets go of the node, it must not be used.
    template <class T = Node, class... Args>
    T* put(Node* parent, Vec2 at, Args... args) {
        auto* node = create<T>(args...);
        node->pos = at;
        parent->add(node);
        return node;
    }
};

// The button spans x from 100 to 300 and y from 50 to 150. The point at x 84 is 16 outside and
// hits only with both the margin and a lesson, while the one at x 78 is 22 outside and misses even
// then.
TEST_F(Effects, ATapHitsTheBoxInTheWorldAndNearItDuringALesson) {
    Node* panel = put(scene, {100, 100});
    panel->scale = {2, 2};
    Node* button = put(panel, {50, 0});  // 200 by 100 around (200, 100)
    button->resize({100, 50});

    struct Case {
        Vec2 at;
        bool margin, lesson, hit;
    };
    for (const auto& [at, margin, lesson, hit] :
         std::initializer_list<Case>{{{200, 100}, false, false, true},
                                     {{101, 51}, false, false, true},
                                     {{84, 100}, true, true, true},
                                     {{84, 100}, true, false, false},
                                     {{84, 100}, false, true, false},
                                     {{78, 100}, true, true, false}}) {
        hint.isHintAvailable = lesson;
        EXPECT_EQ(isTapped(button, at, margin), hit) << at.x << ", " << at.y << " " << margin << lesson;
    }
    EXPECT_FALSE(isTapped(nullptr, {}));
}

// For a square of 60, a picture 100 wide gets 60 / 100 = .6. One 100 high gets less than that,
// .45, and .42 in the hand. An empty picture keeps scale 1, as there is no side to divide by.
TEST_F(Effects, PicturesFitASquare) {
    struct Case {
        Size size;
        float scale, inHand;
    };
    for (const auto& [size, scale, inHand] :
         std::initializer_list<Case>{{{100, 50}, .6f, .6f}, {{50, 100}, .45f, .42f}, {{0, 0}, 1, 1}}) {
        auto frame = std::make_shared<Frame>();
        frame->size = size;
        auto* picture = put<Sprite>(scene, {});
        auto* carried = put<SkeletonBoneSprite>(scene, {});
        picture->setFrame(frame);
        carried->setFrame(frame);
        AdjustScale1(*picture, 60);
        AdjustScale1(*carried, 60);
        EXPECT_FLOAT_EQ(picture->scale.x, scale);
        EXPECT_FLOAT_EQ(picture->scale.y, scale);
        // A carried picture keeps its scale as the difference from 1, so .6 is stored as -.4.
        EXPECT_FLOAT_EQ(1 + carried->offsetScale.x, inHand);
    }
}

TEST_F(Effects, APopupOpensToItsFullSizeAndClosingRemovesItsLayer) {
    Node* layer = put<Layer>(scene, {});
    Node* dim = put(layer, {});
    // The panel starts off the origin, to show that opening also brings it to its place.
    Node* panel = put<Layer>(layer, {5, 5});
    dim->opacity = 0;

    PopupOpenEffect(*panel, dim);
    stage.run(.1f);
    EXPECT_TRUE(panel->busy());
    stage.run(.4f);
    EXPECT_FALSE(panel->busy());
    EXPECT_EQ(panel->scale, (Vec2{1, 1}));
    EXPECT_EQ(panel->pos, Vec2());
    EXPECT_EQ(dim->opacity, 255);

    PopupCloseEffect(nullptr, dim, *layer);  // without a panel only the dimming goes
    stage.run(.5f);
    EXPECT_EQ(dim->opacity, 0);
    // The layer is still in the scene: closing without a panel does not remove it. The second
    // call, which has the panel, does.
    EXPECT_EQ(scene->children().size(), 1u);
    PopupCloseEffect(panel, dim, *layer);
    stage.run(.5f);
    EXPECT_TRUE(scene->children().empty());
}

// The second effect comes while the first still runs. Had it been taken, the thing would be
// heading for scale 3. The negative height shows that a mirrored picture stays mirrored.
TEST_F(Effects, ATappedThingBouncesBackToItsScaleAndTakesNoSecondBounce) {
    Node* item = put(scene, {});
    item->scale = {.5f, -1};
    TapEffect(*item, .5f, -1);
    stage.run(.15f);
    TapEffect(*item, 3, 3);
    stage.run(.2f);
    EXPECT_EQ(item->scale, (Vec2{.5f, -1}));
    EXPECT_FALSE(item->busy());
}

TEST_F(Effects, EndlessEffectsStayInTheirRangeAndChange) {
    Node* dough = put(scene, {50, 50});
    randomMovementWithAction(*dough, {3, 6}, .2f);
    randomRotationWithAction(*dough, 20, .2f);
    scaleAction(*dough, .2f, 1.2f, .8f);
    Vec2 low = dough->pos, high = dough->pos;
    float left = 0, right = 0, largest = 0;
    // A minute of frames, long enough for the random targets to come close to both ends of each
    // range. The extremes are gathered in every frame, so the checks below catch both a range that
    // is left and one that is never filled.
    for (int frame = 0; frame < 3600; ++frame) {
        stage.step(1 / 60.f);
        low = {std::min(low.x, dough->pos.x), std::min(low.y, dough->pos.y)};
        high = {std::max(high.x, dough->pos.x), std::max(high.y, dough->pos.y)};
        left = std::min(left, dough->rotation);
        right = std::max(right, dough->rotation);
        largest = std::max(largest, dough->scale.x);
        ASSERT_TRUE(dough->scale.x > .999f && dough->scale.x < 1.201f) << dough->scale.x;
    }
    // The middle is 50, with 3 to each side across and 6 up and down: 47 to 53, and 44 to 56.
    EXPECT_NEAR(low.x, 47, .1);
    EXPECT_NEAR(high.x, 54, .1);  // one point more: it shivers before it returns
    EXPECT_NEAR(low.y, 44, .1);
    EXPECT_NEAR(high.y, 56, .1);
    EXPECT_NEAR(left, -20, 1);
    EXPECT_NEAR(right, 20, 1);
    EXPECT_NEAR(largest, 1.2, .01);

    // These effects never end by themselves, so stopping the actions has to end all three.
    dough->stopActions();
    stage.run(1);
    EXPECT_FALSE(dough->busy());
}

TEST_F(Effects, FoodMovesWithTheHandThatHoldsIt) {
    auto* chef = put<Puppet>(scene, {}, "Front_Cross");
    const Puppet::Bone* hand = chef->bone("Food1");
    ASSERT_TRUE(hand);
    auto* plate = create<SkeletonBoneSprite>("Plate.png", chef);
    EXPECT_EQ(plate->parent(), chef);
    plate->pos = {-1, -1};
    plate->bone = "no such hand";
    stage.step(.01f);
    // A bone that the puppet lacks leaves the plate where it was.
    EXPECT_EQ(plate->pos, (Vec2{-1, -1}));

    plate->bone = "Food1";
    plate->offset = {3, 4};
    plate->offsetScale = {-.2f, .5f};
    plate->offsetRotation = 90;
    stage.step(.01f);
    EXPECT_EQ(plate->pos, hand->pos + plate->offset);
    // The axes are crossed: the bone's height sets the plate's width, and its width the plate's
    // height. With a bone at scale 1 the plate becomes 1.5 wide and .8 high.
    EXPECT_EQ(plate->scale, (Vec2{hand->scale.y + .5f, hand->scale.x - .2f}));
    // The bone's rotation is subtracted: a bone at 30 would leave the plate at 60.
    EXPECT_FLOAT_EQ(plate->rotation, 90 - hand->rotation);

    plate->CanUpdatePosition = false;
    plate->pos = {7, 7};
    stage.step(.01f);
    EXPECT_EQ(plate->pos, (Vec2{7, 7}));
}
