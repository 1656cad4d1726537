// Buttons, lists and sliders under a finger.
#include "engine/playing.h"

using namespace eng;

namespace {

// Sends touches and wheel turns to buttons, scroll lists and a slider, and checks what they report
// and where they come to rest. Buttons from the helper write one letter per event to a shared log,
// so a whole gesture reads as a string. A test adds the control, acts through the stage, plays
// frames for movement that takes time, then compares the log or the list's inner position. The log
// keeps growing until a test clears it.
class ControlsTest : public Playing {
protected:
    std::string heard;
    Button* button() {
        auto* made = create<Button>("Any.png");
        // The event's number picks its letter, so the letters must stay in the order of
        // Button::Event.
        made->on = [this](Button&, Button::Event event) { heard += "BMEC"[int(event)]; };
        return made;
    }
    void drag(Vec2 from, Vec2 to, bool release = true) {
        stage.touchBegan(from);
        // Ten equal steps, the last of them at the end point, so the release itself adds no
        // distance.
        for (int part = 1; part <= 10; ++part) stage.touchMoved(from + (to - from) * (float(part) / 10));
        if (release) stage.touchEnded(to);
        frame();
    }
};

TEST_F(ControlsTest, AButtonAnswersWhenReleasedOverIt) {
    Button* play = button();
    scene->add(play);
    play->pos = {300, 300};
    const auto tap = [&] {
        heard.clear();
        stage.tap(play->pos);
        return heard;
    };
    EXPECT_EQ(tap(), "BE");
    heard.clear();
    drag(play->pos, {900, 300});
    EXPECT_EQ(heard, "BMMMMMMMMMMC");
    play->enable(false);
    EXPECT_EQ(tap(), "");
    play->enable(true);
    scene->visible = false;
    EXPECT_EQ(tap(), "");
    scene->visible = true;
    scene->scale = {0, 0};
    EXPECT_EQ(tap(), "");
}

TEST_F(ControlsTest, ADraggedListTakesTheTouchFromItsButtons) {
    auto* list = added<ScrollView>(Size{200, 300});
    list->pos = {100, 100};
    list->setInner({200, 1000});
    Button* level = button();
    level->pos = {100, 950};  // at the top, which is shown first
    list->addInner(level);
    stage.tap(*level);
    EXPECT_EQ(heard, "BE");

    heard.clear();
    // The list shows its top at 300 - 1000 = -700, so the button at 950 stands at 100 + 950 - 700
    // = 350. Three units of travel still count as a tap.
    drag({200, 350}, {200, 353});
    EXPECT_EQ(heard.front(), 'B');
    EXPECT_EQ(heard.back(), 'E');
    EXPECT_EQ(list->innerPos(), (Vec2{0, -700}));

    heard.clear();
    drag({200, 350}, {260, 450});
    EXPECT_EQ(heard.front(), 'B');
    EXPECT_EQ(heard.back(), 'C');
    // The finger rises by 100 from -700; the tolerance leaves room for the few units that pass
    // before the list takes over.
    EXPECT_NEAR(list->innerPos().y, -610, 10);

    heard.clear();
    stage.tap(*level);  // it has left the window by now
    EXPECT_EQ(heard, "");
}

TEST_F(ControlsTest, AListPulledBeyondItsEndComesBack) {
    auto* list = added<ScrollView>(Size{200, 300}, ScrollView::Way::Horizontal);
    list->setInner({500, 100});
    drag({50, 50}, {150, 90}, false);
    EXPECT_GT(list->innerPos().x, 30);
    EXPECT_EQ(list->innerPos().y, 0);
    stage.touchEnded({150, 90});
    frame(30);
    EXPECT_EQ(list->innerPos(), Vec2{});
    list->bounce = false;
    drag({50, 50}, {150, 50}, false);
    EXPECT_EQ(list->innerPos(), Vec2{});
}

TEST_F(ControlsTest, AFlickedListGlidesOnUntilItRestsOrIsCaught) {
    auto* list = added<ScrollView>(Size{200, 300});
    list->setInner({200, 1000});
    Button* row = button();
    row->scale = {100, 100};  // wherever the finger lands
    list->addInner(row);
    const auto flick = [&](int framesAtRest) {
        list->scrollTo(0);
        stage.touchBegan({100, 20});
        for (float y = 40; y <= 140; y += 20) stage.touchMoved({100, y}), frame();
        frame(framesAtRest);
        stage.touchEnded({100, 140});
        frame(5);
    };
    flick(10);
    frame(60);
    // Six moves of 20 make 120, of which the list follows 100.
    EXPECT_EQ(list->innerPos().y, -600) << "a finger that stood still leaves it there";
    flick(0);
    frame(60);
    EXPECT_NEAR(list->innerPos().y, -200, 50);
    EXPECT_FALSE(list->inner()->busy());

    flick(0);
    // The row has heard the flick itself; from here on only the tap that catches the list counts.
    heard.clear();
    stage.tap({100, 100});
    frame(60);
    EXPECT_LT(list->innerPos().y, -450);
    EXPECT_EQ(heard, "");
}

TEST_F(ControlsTest, TheWheelTurnsTheListUnderTheMouseUnlessAPopupCoversIt) {
    auto* list = added<ScrollView>(Size{200, 300});
    list->setInner({200, 1000});
    list->addInner(button());
    const auto after = [&](Vec2 at, std::vector<float> turns) {
        for (float notches : turns) stage.wheel(at, notches), frame();
        frame(20);
        return list->innerPos().y;
    };
    // A notch is worth 70, and the second counts in full: -700 + 2 * 70.
    EXPECT_EQ(after({100, 100}, {-1, -1}), -560);
    EXPECT_EQ(after({500, 100}, {-1}), -560);
    // Five notches back would reach -910, but the list stops at its top.
    EXPECT_EQ(after({100, 100}, {5}), -700);
    added<Layer>()->listen(TouchListener{.began = [](const Touch&) { return true; }, .swallow = true});
    EXPECT_EQ(after({100, 100}, {-1}), -700);
}

TEST_F(ControlsTest, ScrollsToAPart) {
    auto* down = added<ScrollView>(Size{200, 300});
    auto* right = added<ScrollView>(Size{200, 300}, ScrollView::Way::Horizontal);
    for (auto* list : {down, right}) list->setInner({1200, 1300});
    // For the vertical list 0 percent is the top, y = 300 - 1300 = -1000; for the horizontal one
    // it is the left end, x = 0. 170 is held to 100.
    const struct {
        float percent, y, x;
    } cases[] = {{0, -1000, 0}, {25, -750, -250}, {100, 0, -1000}, {170, 0, -1000}};
    for (const auto& want : cases) {
        down->scrollTo(want.percent);
        right->scrollTo(want.percent, .2f);
        frame(14);
        EXPECT_EQ(down->innerPos(), (Vec2{0, want.y}));
        EXPECT_EQ(right->innerPos(), (Vec2{want.x, 0}));
    }
}

TEST_F(ControlsTest, ASliderFollowsTheFinger) {
    auto* volume = added<Slider>("Bar.png", "Full.png", "Knob.png");
    volume->pos = {500, 300};
    int told = -1;
    volume->changed = [&](int percent) { told = percent; };
    volume->setPercent(60);
    // Setting the value from code does not call changed.
    EXPECT_EQ(told, -1);
    const float left = volume->box().x, width = volume->box().w;
    drag({left + width * .6f, 300}, {left + width * .25f, 300});
    EXPECT_EQ(told, 25);
    drag({left + width * .25f, 300}, {left - 200, 300});
    EXPECT_EQ(told, 0);
    EXPECT_EQ(volume->percent(), 0);
}

}  // namespace
