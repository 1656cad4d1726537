// A step for action sequences: a figure drops what it does, and starts another animation from its first pose.
#pragma once
#include <string>

#include "ui/engine.h"

namespace game {

inline Act SetAnimationAction(Puppet& figure, std::string animation, bool loop) {
    return call([who = Ref(&figure), animation = std::move(animation), loop] {
        if (!who) return;
        who->setupPose();
        who->set(0, animation, loop);
    });
}

}  // namespace game
