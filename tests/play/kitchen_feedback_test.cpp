/*
 * Checks that smoke and text signs on a bubble replace their older ones instead of piling up, and
 * go away.
 */
#include "play/kitchen_feedback.h"

#include <gtest/gtest.h>

namespace game {

TEST(KitchenFeedback, SmokeAndSignsReplaceTheOlderOnesAndGo) {
    Stage stage({.seed = 7});
    auto* scene = create<Scene>();
    auto* bubble = create<MSSprite>("CommonItemPopup2.png");
    scene->add(bubble);
    stage.replace(scene);
    stage.step(0);

    addBurnParticle(*bubble);
    addBurnParticle(*bubble);
    EXPECT_EQ(bubble->children().size(), 1u);
    FinalItemInGL(*bubble);
    EXPECT_EQ(bubble->children().size(), 0u) << "a fresh dish doesn't smoke";

    addTextPopupGL(*bubble, {});
    // A sign lasts between 1.5 and 2.5 seconds. The first would be over before second 3, so its
    // end must not take the newer one along.
    stage.run(1.5f);
    addTextPopupGL(*bubble, {});
    EXPECT_EQ(bubble->children().size(), 1u);
    stage.run(1.5f);
    EXPECT_EQ(bubble->children().size(), 1u) << "the newer one has its own time";
    stage.run(1);
    EXPECT_EQ(bubble->children().size(), 0u);
}

}  // namespace game
