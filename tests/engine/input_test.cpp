// Who hears of a touch, and for how long.
#include "engine/playing.h"

using namespace eng;

namespace {

// Checks which listeners hear a touch, in what order, and what ends their hearing. They write
// their names, with a mark for the event, to one shared log. A touch is offered from front to
// back: a listener that claims it gets the later events, and one that also swallows it keeps it
// from those behind. Further tests stop the input, change the scene or remove nodes while a touch
// is under way.
class InputTest : public Playing {
protected:
    std::string heard;
    // A listener that notes its name: "a" began, "a~" moved, "a!" ended, "a?" cancelled.
    TouchListener* listens(Node* node, const std::string& name, bool claims, bool swallow) {
        const auto note = [this, name](const char* what) {
            // The name is captured by value, as the listener outlives this call.
            return [this, name, what](const Touch&) { heard += name + what + " "; };
        };
        return node->listen({.began = [=, this](const Touch&) { return heard += name + " ", claims; },
                             .moved = note("~"),
                             .ended = note("!"),
                             .cancelled = note("?"),
                             .swallow = swallow});
    }
    std::string tapped() {
        heard.clear();
        stage.tap({5, 5});
        return heard;
    }
};

TEST_F(InputTest, TheFrontmostDecidesWhoElseHears) {
    Node *kitchen = added(), *popup = create<Node>(), *behind = create<Node>(), *panel = added();
    kitchen->add(popup, 1);
    kitchen->add(behind, -1);
    listens(behind, "behind", true, true);
    listens(kitchen, "kitchen", true, true);
    auto* popupEar = listens(popup, "popup", false, true);
    auto* panelEar = listens(panel, "panel", true, false);
    // The popup swallows but does not claim, so the touch passes on; the kitchen does both, and
    // the node behind it hears nothing.
    EXPECT_EQ(tapped(), "panel popup kitchen panel! kitchen! ");
    panelEar->swallow = true;
    EXPECT_EQ(tapped(), "panel panel! ");
    panelEar->enabled = false;
    EXPECT_EQ(tapped(), "popup kitchen kitchen! ");
    kitchen->setZ(1);
    panelEar->enabled = true;
    popupEar->enabled = false;
    EXPECT_EQ(tapped(), "kitchen kitchen! ");
}

// Between two steps of a lesson its hidden overlay keeps the player's taps from the kitchen.
TEST_F(InputTest, HiddenNodesListen) {
    listens(added(), "kitchen", true, true);
    Node* overlay = added();
    listens(overlay, "overlay", true, true);
    overlay->visible = false;
    EXPECT_EQ(tapped(), "overlay overlay! ");
}

TEST_F(InputTest, AClaimedTouchGoesOnUntilItsNodeDies) {
    Node *kitchen = added(), *popup = added();
    auto* kitchenEar = listens(kitchen, "kitchen", true, false);
    listens(popup, "popup", true, false);
    stage.touchBegan({5, 5});
    frame();
    kitchenEar->enabled = false;
    // Removal ends the popup's part without even a cancel, while disabling or freezing the kitchen
    // does not take back a touch that it has claimed.
    popup->remove();
    kitchen->freeze(true);
    frame();
    stage.touchMoved({6, 5});
    stage.touchEnded({6, 5});
    frame();
    EXPECT_EQ(heard, "popup kitchen kitchen~ kitchen! ");
}

TEST_F(InputTest, ATouchIsCancelledWhenInputStops) {
    listens(added(), "a", true, false);
    for (bool byPause : {true, false}) {
        heard.clear();
        stage.touchBegan({5, 5});
        frame();
        // Either way the claimed touch is cancelled, and the release and the tap that follow reach
        // nobody.
        byPause ? stage.pause(true) : void(stage.inputOn = false);
        stage.touchEnded({5, 5});
        frame();
        stage.tap({5, 5});
        EXPECT_EQ(heard, "a a? ");
        stage.pause(false);
        stage.inputOn = true;
    }
    stage.replace(create<Scene>(), .1f);
    frame();
    listens(stage.scene(), "new", true, false);
    // The new scene is in place already, but deaf until the fade is over.
    EXPECT_EQ(tapped(), "");
    frame(6);
    EXPECT_EQ(tapped(), "new new! ");
}

TEST_F(InputTest, AListenerMayRemoveItsOwnNodeAndThoseBehind) {
    Node *behind = added(), *front = added();
    listens(behind, "behind", true, true);
    // The touch is claimed just as its node goes, so the ended event must not come.
    front->listen({.began = [&](auto&) { return behind->remove(), front->remove(), true; },
                   .ended = [&](auto&) { heard += "ghost"; }});
    EXPECT_EQ(tapped(), "");
}

TEST_F(InputTest, TheBackKeyReachesEnabledListeners) {
    int back = 0;
    auto* title = added()->listen(KeyListener{.released = [&](Key key) { back += key == Key::Back; }});
    stage.back();
    title->enabled = false;
    stage.back();
    EXPECT_EQ(back, 1);
}

}  // namespace
