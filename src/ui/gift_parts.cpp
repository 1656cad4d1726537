/*
 * Builds a gift box from three sprites and adds the particles of its opening. The functions only
 * queue actions and return at once, so a caller times its own steps by the same delays that it
 * passed in.
 */
#include "ui/gift_parts.h"

#include "ui/effects.h"

namespace game {

Act shake(int count) {
    // Each round ends at .9 by 1.2; the last step brings the scale back to 1.
    return seq(times(count, seq(scaleTo(.2f, 1.2f, .9f), scaleTo(.2f, .9f, 1.2f))), scaleTo(.2f, 1));
}

std::array<Node*, 3> addGiftBox(Node& parent, float shakesAfter, float opensAfter) {
    const auto part = [&](int number, int z) {
        auto* sprite = createMSSprite(parent, format("New_DC_BigGiftBOX%d.png", number), {568, 195}, z);
        // Standing on the bottom middle, the box keeps its base in place while it is squashed.
        sprite->anchor = {.5f, 0};
        sprite->run(seq(wait(shakesAfter), shake(3)));
        return sprite;
    };
    Node *back = part(0, 1), *front = part(1, 5), *lid = part(2, 5);
    // Counted from the same moment as shakesAfter, not from the end of the shaking, which takes 3
    // * .4 + .2 = 1.4 seconds.
    lid->run(seq(wait(opensAfter), both(jumpBy(.5f, {300, 300}, 100, 1), turnBy(.3f, 50)), hide()));
    return {back, front, lid};
}

void addGiftSparkles(Node& parent, float riseSeconds) {
    auto* rising = AddParticle(parent, "GiftOpenPart1.plist", {568, 380}, 4);
    rising->scale = {.1f, .1f};
    rising->run(both(moveTo(riseSeconds, {571, 394}), scaleTo(riseSeconds, 1)));
    for (int number : {2, 3, 4}) AddParticle(parent, format("GiftOpenPart%d.plist", number), {568, 380}, 4);
}

}  // namespace game
