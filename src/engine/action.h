// What a node does over time: wait, move, fade, call back. Cooking, walking, serving and popups are all
// sequences of such actions.
#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "engine/node.h"

namespace eng {

struct Anim;
using AnimPtr = std::shared_ptr<const Anim>;

// The first step happens at time 0. Time left over passes to the next action of a sequence, so sums hold.
// An action can be started again when it is done.
class Action {
public:
    virtual ~Action() = default;
    virtual void start(Node&) {}                             // right before its first step
    virtual std::optional<float> step(Node&, float dt) = 0;  // empty: goes on; else done, with this time left
    virtual void stop(Node&) {}  // once for each start: at its end, when stopped, and when the node goes
};

enum class Ease {
    BackIn,
    BackOut,
    BackInOut,
    BounceIn,
    BounceOut,
    BounceInOut,
    SineOut,
    ExpoIn,
    ExpoOut,
    PowerInOut
};
float curve(Ease, float part);  // from 0 at 0 to 1 at 1; the Back ones overshoot

// An action of a fixed length. A length that is not finite or not above 0 ends with the first step.
class TimedAction : public Action {
public:
    explicit TimedAction(float seconds) : seconds_(seconds) {}
    void start(Node&) final;
    std::optional<float> step(Node&, float dt) final;

protected:
    virtual void begin(Node&) {}             // reads the values to start from
    virtual void at(Node&, float part) = 0;  // 0 to 1; always ends with exactly 1
    float seconds() const { return seconds_; }

private:
    friend Act eased(Ease, Act);
    float seconds_;
    double passed_ = 0;
    std::optional<Ease> ease_;
};
Act eased(Ease, Act);  // of a timed action; others stay as they are

class Wait : public TimedAction {
    using TimedAction::TimedAction;
    void at(Node&, float) override {}
};
// Takes any number, lest wait(0) be mistaken for the system's function of that name.
template <class Number>
Act wait(Number seconds) {
    return std::make_unique<Wait>(float(seconds));
}
Act call(std::function<void()>);
Act call(std::function<void(Node&)>);  // with the node that runs it
Act show();
Act hide();
Act removeSelf();
Act place(Vec2);

Act sequence(std::vector<Act>);
Act together(std::vector<Act>);
template <class... A>
Act seq(Act first, A... rest) {
    std::vector<Act> steps;
    steps.push_back(std::move(first));
    (steps.push_back(std::move(rest)), ...);
    return sequence(std::move(steps));
}
template <class... A>
Act both(Act first, A... rest) {
    std::vector<Act> parts;
    parts.push_back(std::move(first));
    (parts.push_back(std::move(rest)), ...);
    return together(std::move(parts));
}
Act times(int count, Act);
Act forever(Act);  // one of zero length makes one round a frame

Act moveTo(float seconds, Vec2);
Act moveBy(float seconds, Vec2);
Act jumpTo(float seconds, Vec2, float height, int jumps);
Act jumpBy(float seconds, Vec2, float height, int jumps);
Act curveTo(float seconds, Vec2 control1, Vec2 control2, Vec2 end);
Act scaleTo(float seconds, float x, float y);
inline Act scaleTo(float seconds, float both) { return scaleTo(seconds, both, both); }
Act turnTo(float seconds, float degrees);  // the short way round
Act turnBy(float seconds, float degrees);
Act fadeTo(float seconds, uint8_t opacity);
inline Act fadeIn(float seconds) { return fadeTo(seconds, 255); }
inline Act fadeOut(float seconds) { return fadeTo(seconds, 0); }
Act tintTo(float seconds, Rgb);
Act frames(AnimPtr, int loops = 1);         // 0 loops: for ever. On a sprite
Act gaugeTo(float seconds, float percent);  // on a gauge
Act gauge(float seconds, float from, float to);

}  // namespace eng
