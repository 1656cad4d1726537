/*
 * Puts a beating "!" on a button and keeps asking the caller's function whether it should still be
 * seen.
 */
#include "ui/badge.h"

#include "ui/effects.h"
#include "ui/text.h"

namespace game {

// Whatever the function waits refers to must live as long as the badge, for the timer keeps
// calling it.
void addBadge(Node& button, Vec2 at, std::function<bool()> waits, Badge kind) {
    auto* badge = createMSSprite(button, "NewTheme_Start_Upgrade_5.png", at, 3);
    addPlainLabel(*badge, "!", badge->size().middle(), {.font = Latinotype, .size = 30, .bold = true});
    badge->run(forever(seq(scaleTo(.2f, 1.1f), scaleTo(.3f, 1))));
    // Asked here at once, so that the badge is right from the start. This must come before the
    // timer is set up, which moves the function away and leaves waits unusable.
    badge->visible = waits();
    badge->every("reason", 1, [badge, kind, waits = std::move(waits)] {
        badge->visible = waits();
        // A badge that leaves is gone for good at the first tick without a reason, and its timer
        // with it. One that hides stays on the button and can show again when the reason returns.
        if (!badge->visible && kind == Badge::Leaves) badge->remove();
    });
}

}  // namespace game
