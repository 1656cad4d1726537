/*
 * Plays four pictures with their voices over the kitchen, then starts the kitchen's view and
 * removes itself.
 */
#include "attic/count_in.h"

#include "play/food_truck_base.h"
#include "ui/effects.h"

namespace game {

bool Screen321Go::init() {
    leaveTitle();
    createBackground(*this, "Complete_PopupBg.png")->globalZ = 20;
    auto* count = createBackground(*this, "StartText_1.png");
    count->globalZ = 20;
    count->scale = {0, 0};
    count->opacity = 0;

    std::vector<Act> steps;
    steps.push_back(wait(.5f));
    // Each round lasts one second (.3 wait, .3 in, .2 hold, .2 out), so with the first half second
    // the kitchen starts after 4.5. ++i runs while the list is built, which gives each call its
    // own picture.
    for (int i = 0; const char* voice : {"Text3.mp3", "Text2.mp3", "Text1.mp3", "Textgo.mp3"})
        steps.push_back(seq(wait(.3f), call([count, voice, picture = format("StartText_%d.png", ++i)] {
                                count->setPicture(picture);
                                stage().audio().effect(voice);
                            }),
                            both(eased(Ease::BounceOut, scaleTo(.3f, 1)), fadeIn(.3f)), wait(.2f),
                            both(scaleTo(.2f, 0), fadeOut(.2f))));
    steps.push_back(call([this] { startLevel(); }));
    count->run(sequence(std::move(steps)));
    return true;
}

void Screen321Go::startLevel() {
    // Asked before remove(), while this layer is still in the tree.
    if (auto* kitchen = FoodTruckBase::around(*this)) kitchen->StartView();
    remove();
}

}  // namespace game
