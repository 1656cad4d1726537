// How buttons, lists and sliders answer the finger.
#include "engine/controls.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/action.h"
#include "engine/stage.h"

namespace eng {

// Unlike other nodes, controls are dead when hidden, and where a list that holds them doesn't show them.
static bool under(const Node& node, Vec2 finger) {
    if (!node.shown() || !node.toWorld().box(node.size()).has(finger)) return false;
    // Climbs through the lists around the node, innermost first, and stops at the first that
    // doesn't show the finger. That list is then not null, so the answer is false; with no list
    // around, it is true.
    const auto* list = node.above<ScrollView>();
    while (list && list->showsPoint(finger)) list = list->above<ScrollView>();
    return !list;
}

Button::Button(std::string_view normal, std::string_view pressed, std::string_view disabled) {
    setPictures(normal, pressed, disabled);
}

bool Button::init() {
    listen({.began =
                [this](const Touch& touch) {
                    if (!enabled_ || !under(*this, touch.at)) return false;
                    auto* list = above<ScrollView>();
                    // Asked before grab(), which stops the coasting. Set afresh here, so nothing
                    // is left over from the touch before.
                    handedOn_ = list && list->coasting();  // the finger only wants to stop it
                    if (handedOn_) return list->grab(touch), true;
                    showState(true);
                    tell(Event::Began);
                    return true;
                },
            .moved = [this](const Touch& touch) { follow(touch); },
            .ended = [this](const Touch& touch) { release(touch); },
            .cancelled = [this](const Touch&) { cancel(); },
            .swallow = true});
    return true;
}

void Button::follow(const Touch& touch) {
    auto* list = above<ScrollView>();
    if (handedOn_) return list->drag(touch);
    if (!list || !list->pulledBy(touch)) return tell(Event::Moved);
    // Must come before handedOn_ is set: from then on cancel() only lets go of the list, and the
    // button would stay drawn as pressed, with no Cancelled told.
    cancel();
    handedOn_ = true;
    list->grab(touch);
}

void Button::release(const Touch& touch) {
    // No event here: the press was either cancelled in follow() or never began, because the finger
    // only stopped the list.
    if (handedOn_) return above<ScrollView>()->letGo();
    // Asked again, since the button may have been disabled, hidden or scrolled away while the
    // finger was down.
    if (!enabled_ || !under(*this, touch.at)) return cancel();
    // The picture changes before the handler runs, so one that the handler sets isn't overwritten.
    showState(false);
    tell(Event::Ended);
}

void Button::cancel() {
    if (handedOn_) return above<ScrollView>()->letGo();
    showState(false);
    tell(Event::Cancelled);
}

void Button::tell(Event event) {
    if (on) on(*this, event);
}

void Button::setPictures(std::string_view normal, std::string_view pressed, std::string_view disabled) {
    normal_ = normal, pressed_ = pressed, disabled_ = disabled;
    showState(false);
}

void Button::enable(bool on) {
    enabled_ = on;
    showState(false);
}

// An empty name for the pressed or disabled picture falls back to the normal one.
void Button::showState(bool pressed) {
    const std::string& special = !enabled_ ? disabled_ : pressed ? pressed_ : normal_;
    setPicture(special.empty() ? normal_ : special);
}

// Kept apart so that coasting() is true after a flick, but not during a glide from scrollTo(), the
// wheel or the way back from beyond an end.
constexpr int gliding = 1, flicked = 2;  // the tags of the area's own movements

ScrollView::ScrollView(Size window, Way way) : way_(way) {
    resize(window);
    anchor = {};
}

bool ScrollView::init() {
    // The area exists only from here on, as large as the window, so there is nothing to scroll
    // until setInner() enlarges it.
    inner_ = create<Node>();
    inner_->anchor = {};
    inner_->resize(size());
    add(inner_);
    listen({.began =
                [this](const Touch& finger) {
                    if (!touch || !under(*this, finger.at)) return false;
                    grab(finger);
                    return true;
                },
            .moved = [this](const Touch& finger) { drag(finger); },
            .ended = [this](const Touch&) { letGo(); },
            .cancelled = [this](const Touch&) { letGo(); },
            .swallow = true,
            .wheeled =
                [this](Vec2 at, float notches) {
                    if (!touch || !under(*this, at)) return false;
                    turn(notches);
                    return true;
                }});
    return true;
}

// What is shown at the top stays there.
void ScrollView::setInner(Size wanted) {
    // The area never gets smaller than the window. clamped() relies on that, as std::clamp needs
    // its lower bound not to exceed the upper.
    const Size before = inner_->size(), now{std::max(wanted.w, size().w), std::max(wanted.h, size().h)};
    inner_->resize(now);
    // Places count from the lower left, so a taller area must move down by what it gained. In a
    // window 100 high, an area that grows from 100 to 300 goes from 0 to -200, and its top stays
    // at 100.
    inner_->pos = clamped(inner_->pos + Vec2{0, before.h - now.h});
}

Vec2 ScrollView::innerPos() const { return inner_->pos; }

bool ScrollView::showsPoint(Vec2 world) const { return toWorld().box(size()).has(world); }

Vec2 ScrollView::clamped(Vec2 place) const {
    // At 0 the lower or left end is in sight, at window minus area the upper or right one. The
    // other direction is held at 0.
    const Size area = inner_->size();
    if (way_ == Way::Vertical) return {0, std::clamp(place.y, size().h - area.h, 0.f)};
    return {std::clamp(place.x, size().w - area.w, 0.f), 0};
}

void ScrollView::scrollTo(float percent, float seconds, bool eased) {
    const float part = std::clamp(percent, 0.f, 100.f) / 100;
    const Size area = inner_->size();
    // With a window of 100 and an area of 300, a vertical list goes to -200 for 0 percent, -150
    // for 25 and 0 for 100. A horizontal one runs the other way, from 0 to -200.
    glide(way_ == Way::Vertical ? Vec2{0, (size().h - area.h) * (1 - part)}
                                : Vec2{(size().w - area.w) * part, 0},
          seconds, eased);
}

void ScrollView::turn(float notches) {
    constexpr float notch = 70;
    // Notches that follow quickly add up from the goal, not from wherever the glide has got to.
    // goal_ counts only while a glide runs.
    const Vec2 from = inner_->busyTag(gliding) ? goal_ : inner_->pos;
    // Moves in both directions at once; clamped() drops the one that the list doesn't have.
    glide(clamped(from + Vec2{notch, -notch} * notches), .15f, true);
}

bool ScrollView::coasting() const { return inner_->busyTag(flicked); }

void ScrollView::stop() {
    for (int movement : {gliding, flicked}) inner_->stopTag(movement);
}

void ScrollView::glide(Vec2 to, float seconds, bool gently) {
    stop();
    goal_ = to;
    if (seconds <= 0) {
        inner_->pos = to;
        return;
    }
    Act move = moveTo(seconds, to);
    inner_->run(gently ? eased(Ease::SineOut, std::move(move)) : std::move(move), gliding);
}

bool ScrollView::pulledBy(const Touch& finger) const {
    constexpr float slack = 10;
    // Measured in the list's own units from where the touch began, and only along its own
    // direction, so a sideways move doesn't pull a vertical list.
    const Vec2 way = fromWorld(finger.at) - fromWorld(finger.start);
    return touch && std::abs(way_ == Way::Vertical ? way.y : way.x) > slack;
}

void ScrollView::grab(const Touch& finger) {
    stop();
    finger_ = finger.at;
    // The trail starts anew, so that an earlier drag can't add to the speed that letGo() measures.
    trail_ = {{stage().seconds(), inner_->pos}};
}

void ScrollView::drag(const Touch& finger) {
    // Judged by the place before this step: once the area is past an end, 20 units of the finger
    // move it by 10.
    const bool beyond = inner_->pos != clamped(inner_->pos);
    Vec2 way = (fromWorld(finger.at) - fromWorld(finger_)) * (beyond ? .5f : 1);  // it resists
    (way_ == Way::Vertical ? way.x : way.y) = 0;
    finger_ = finger.at;
    const Vec2 to = inner_->pos + way;
    inner_->pos = bounce ? to : clamped(to);
    trail_.push_back({stage().seconds(), inner_->pos});
}

// An area that the finger leaves in motion goes on at that speed, and slows down until it rests.
void ScrollView::letGo() {
    constexpr float lately = .1f, coast = .6f;  // seconds
    constexpr float slowest = 150;              // units a second
    const Vec2 here = inner_->pos;
    // Past an end there is no coasting, only the way back.
    if (clamped(here) != here) return glide(clamped(here), .3f, true);

    const double now = stage().seconds();
    // The trail is in order of time, so this is the oldest place of the last tenth of a second. A
    // finger that rested longer has none, and the area stays put. An entry from this very moment
    // would mean a division by zero.
    const auto before = std::ranges::lower_bound(trail_, now - lately, {}, &Trace::when);
    if (before == trail_.end() || before->when == now) return;
    const Vec2 velocity = (here - before->place) * float(1 / (now - before->when));
    const float speed = distance(velocity, {});
    if (speed < slowest) return;
    constexpr float start = std::numbers::pi_v<float> / 2;  // the ease's first speed, against its average
    // SineOut begins at pi/2 times its average speed, so the way is shortened by that factor. At
    // 600 units a second it is 600 * .6 / 1.57, about 229 units.
    const Vec2 rest = clamped(here + velocity * (coast / start));
    // The time follows from the way that is left: .6 seconds for all of it, .3 when an end cuts it
    // to half. So the area always sets off at the finger's speed.
    inner_->run(eased(Ease::SineOut, moveTo(start * distance(here, rest) / speed, rest)), flicked);
}

Slider::Slider(std::string_view bar, std::string_view filled, std::string_view knob)
    : bar_(bar), filled_(filled), knobPicture_(knob) {}

bool Slider::init() {
    auto* bar = create<Sprite>(bar_);
    fill_ = create<Gauge>(filled_, Gauge::Kind::Bar);
    // Gauge::draw() keeps this point in place, so the filling grows from the left edge.
    fill_->middle = {0, .5f};
    knob_ = create<Sprite>(knobPicture_);
    // Needed before the parts are placed and before setPercent(), which both go by this size.
    resize(bar->size());
    for (Node* part : std::initializer_list<Node*>{bar, fill_, knob_}) {
        part->pos = size().middle();
        add(part);
    }
    setPercent(0);
    listen({.began =
                [this](const Touch& touch) {
                    // At either end half of the knob sticks out past the slider's width, so it is
                    // asked for itself.
                    if (!under(*this, touch.at) && !under(*knob_, touch.at)) return false;
                    slide(touch);
                    return true;
                },
            .moved = [this](const Touch& touch) { slide(touch); },
            .swallow = true});
    return true;
}

// Doesn't call `changed`; only slide() does. A handler may therefore set the percentage without
// being called again.
void Slider::setPercent(int percent) {
    percent_ = std::clamp(percent, 0, 100);
    fill_->setPercent(float(percent_));
    knob_->pos.x = size().w * float(percent_) / 100;
}

void Slider::slide(const Touch& touch) {
    const int before = percent_;
    // A finger past either end counts as 0 or 100. On a slider 300 wide, x = 100 gives 33.
    setPercent(int(std::lround(std::clamp(fromWorld(touch.at).x / size().w, 0.f, 1.f) * 100)));
    if (percent_ != before && changed) changed(percent_);
}

void Pages::show(int index) {
    // An index that no child has, such as -1, hides them all.
    for (size_t i = 0; i < children().size(); ++i) children()[i]->visible = int(i) == index;
}

}  // namespace eng
