// Endless effects end each round by starting the next, with new chances.
#include "ui/kitchen_effects.h"

#include "ui/effects.h"

namespace game {

// Each half of a round takes .5 to .9 of the period: with 2 seconds, 1 to 1.8. A round ends at
// scale 1, whatever scale the node had before.
void scaleAction(Node& node, float period, float x, float y) {
    const float seconds = period * stage().random().between(.5f, .9f);
    node.run(seq(scaleTo(seconds, x, y), scaleTo(seconds, 1),
                 call([&node, period, x, y] { scaleAction(node, period, x, y); })));
}

void randomMovementWithAction(Node& node, Vec2 range, float seconds) {
    auto& random = stage().random();
    const float each = random.between(seconds / 2, seconds);
    const float side = random.between(0, 1) ? 1 : -1;  // right and up, or left and down
    // Both parts share one sign, and the range is cut to whole numbers.
    const Vec2 by{side * float(random.between(0, int(range.x))),
                  side * float(random.between(0, int(range.y)))};
    // The three moves add up to nothing: for 5 to the right they are 5, 1 and -6. So the node
    // doesn't wander off, but stopping it in mid-round leaves it displaced.
    node.run(seq(moveBy(each, by), moveBy(each, {1, 0}), moveBy(each, {-by.x - 1, -by.y}),
                 call([&node, range, seconds] { randomMovementWithAction(node, range, seconds); })));
}

void randomRotationWithAction(Node& node, int maxAngle, float seconds) {
    auto& random = stage().random();
    const float each = random.between(seconds / 2, seconds);
    const auto angle = float(random.between(-maxAngle, maxAngle));
    // The second turn undoes the first, so the node swings about the rotation that it had.
    node.run(seq(turnBy(each, angle), turnBy(each, -angle),
                 call([&node, maxAngle, seconds] { randomRotationWithAction(node, maxAngle, seconds); })));
}

void flyToGoal(Node& picture, Vec2 goal, float grown) {
    auto& random = stage().random();
    const Vec2 from = picture.pos;
    // The curve bends 100 to 120 left of the goal, about halfway up between start and goal.
    const Vec2 bend{goal.x - random.between(100.f, 120.f),
                    (from.y + goal.y) / 2 + random.between(-50.f, 50.f)};
    AddParticle(picture, "CoinTail.plist", picture.size().middle(), -1);
    // The time follows the straight distance at 300 units a second: 600 apart takes 2 seconds. The
    // picture removes itself at the end, so callers must not count on it afterwards.
    picture.run(seq(scaleTo(.25f, grown), wait(random.between(.05f, .1f)), scaleTo(.25f, .9f),
                    eased(Ease::SineOut, curveTo(distance(from, goal) / 300, from, bend, goal)),
                    removeSelf()));
}

}  // namespace game
