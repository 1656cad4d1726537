/*
 * Runs the steps on the scene rather than on the figure, so that the sequence goes on when the
 * figure is gone.
 */
#include "attic/set_animation_action.h"

#include "engine/playing.h"

namespace game {

TEST_F(Playing, ASetAnimationStepCutsShortWhatAFigureDoesAndOutlivesIt) {
    auto* figure = added<Puppet>("Pammo");
    figure->set(0, "Singing", true);
    scene->run(seq(wait(.2f), SetAnimationAction(*figure, "Walk", true), wait(1),
                   SetAnimationAction(*figure, "Happy", false)));
    stage.run(.3f);
    EXPECT_EQ(figure->current(0), "Walk");
    // The second step is due at 1.2 seconds and finds no figure; the sequence must still end.
    figure->remove();
    stage.run(1);
    EXPECT_FALSE(scene->busy());
}

}  // namespace game
