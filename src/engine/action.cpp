// All actions, and how they follow each other.
#include "engine/action.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/sprites.h"

namespace eng {

// Single actions

void TimedAction::start(Node& node) {
    passed_ = 0;
    begin(node);
}

// Returns the time beyond its end: with a length of .5, .48 passed and a dt of .03, it sets the
// end value and hands on .01. A length that doesn't last hands on the whole dt. The last moment
// bypasses the ease and gets exactly 1, so the end value doesn't depend on the curve's rounding.
std::optional<float> TimedAction::step(Node& node, float dt) {
    passed_ += dt;
    const bool lasts = std::isfinite(seconds_) && seconds_ > 0;
    if (lasts && passed_ < seconds_) {
        const auto part = float(passed_ / seconds_);
        at(node, ease_ ? curve(*ease_, part) : part);
        return {};
    }
    at(node, 1);
    return lasts ? float(passed_ - seconds_) : dt;
}

Act eased(Ease ease, Act act) {
    // Sequences, groups and repeats are no TimedAction, so an ease around them changes nothing;
    // each timed step in them needs its own.
    if (auto* timed = dynamic_cast<TimedAction*>(act.get())) timed->ease_ = ease;
    return act;
}

namespace {

// Calls once and takes no time.
class Call : public Action {
public:
    explicit Call(std::function<void(Node&)> what) : what_(std::move(what)) {}
    std::optional<float> step(Node& node, float dt) override {
        what_(node);
        // Hands on the whole dt, so the next action of a sequence starts in the same frame.
        return dt;
    }

private:
    std::function<void(Node&)> what_;
};

// Changes one value of a node: `begin` reads where it stands and returns what each moment does to it.
class Change : public TimedAction {
public:
    using Moment = std::function<void(float part)>;
    Change(float seconds, std::function<Moment(Node&)> begin)
        : TimedAction(seconds), begin_(std::move(begin)) {}

private:
    // Runs at each start, so an action that is repeated reads the node's values afresh every
    // round.
    void begin(Node& node) override { moment_ = begin_(node); }
    void at(Node&, float part) override { moment_(part); }
    std::function<Moment(Node&)> begin_;
    Moment moment_;
};

Act change(float seconds, std::function<Change::Moment(Node&)> begin) {
    return std::make_unique<Change>(seconds, std::move(begin));
}

// Gives `to` itself at the end, as the sum could miss it by a rounding error. With a Back ease
// `part` may leave the range from 0 to 1.
float mix(float from, float to, float part) { return part == 1 ? to : from + (to - from) * part; }
Vec2 mix(Vec2 from, Vec2 to, float part) { return {mix(from.x, to.x, part), mix(from.y, to.y, part)}; }
uint8_t mix(uint8_t from, uint8_t to, float part) {
    // Clamped because an ease may overshoot: from 0 to 255 at part 1.2 gives 306, which would wrap
    // round to 50 in a byte.
    return uint8_t(std::lround(std::clamp(mix(float(from), float(to), part), 0.f, 255.f)));
}

}  // namespace

Act call(std::function<void(Node&)> what) { return std::make_unique<Call>(std::move(what)); }
Act call(std::function<void()> what) {
    return call([what = std::move(what)](Node&) { what(); });
}
Act show() {
    return call([](Node& node) { node.visible = true; });
}
Act hide() {
    return call([](Node& node) { node.visible = false; });
}
Act removeSelf() { return call(&Node::remove); }
Act place(Vec2 where) {
    return call([where](Node& node) { node.pos = where; });
}

// Actions made of others. A callback among them may stop the whole: then no part counts as started any more,
// and nothing goes on.

namespace {

// Rule: started_ is true just while steps_[current_] has been started and not yet stopped. This
// gives each start one stop, and lets stop() do nothing after the last step, when current_ is past
// the end.
class Sequence : public Action {
public:
    explicit Sequence(std::vector<Act> steps) : steps_(std::move(steps)) {}
    void start(Node&) override { current_ = 0; }
    // Goes through as many steps as dt allows: with .25 s, a wait of .1 ends and the next step
    // gets .15 in the same frame. If a callback inside now.step() stops this sequence, started_
    // comes back false, and the loop ends without stopping the step twice. The sequence itself
    // must therefore stay alive until step() returns.
    std::optional<float> step(Node& node, float dt) override {
        for (; current_ < steps_.size(); ++current_) {
            Action& now = *steps_[current_];
            if (!std::exchange(started_, true)) now.start(node);
            const auto left = now.step(node, dt);
            if (!left || !std::exchange(started_, false)) return {};
            now.stop(node);
            dt = *left;
        }
        return dt;
    }
    void stop(Node& node) override {
        if (std::exchange(started_, false)) steps_[current_]->stop(node);
    }

private:
    std::vector<Act> steps_;
    size_t current_ = 0;
    bool started_ = false;
};

class Together : public Action {
public:
    explicit Together(std::vector<Act> parts) {
        for (auto& part : parts) parts_.push_back({std::move(part)});
    }
    void start(Node&) override {
        for (auto& part : parts_) part.state = Part::New;
    }
    // Each part gets the full dt, and the least time left over counts: parts of .3 and .5 s given
    // .6 s at once leave .3 and .1, so .1 is handed on. Parts that ended in earlier frames are
    // skipped.
    std::optional<float> step(Node& node, float dt) override {
        float left = dt;  // of the one that takes longest
        bool done = true;
        for (auto& part : parts_) {
            if (part.state == Part::Done) continue;
            if (std::exchange(part.state, Part::Started) == Part::New) part.act->start(node);
            const auto partLeft = part.act->step(node, dt);
            // A part found Done right after its own step was stopped by a callback through stop().
            // The whole then reports that it goes on, and the part isn't stopped again.
            if (!partLeft || part.state == Part::Done) {
                done = false;
                continue;
            }
            part.state = Part::Done;
            part.act->stop(node);
            left = std::min(left, *partLeft);
        }
        return done ? std::optional(left) : std::nullopt;
    }
    void stop(Node& node) override {
        // Marks parts that were never started as Done too, so that a loop still running in step()
        // passes over them.
        for (auto& part : parts_)
            if (std::exchange(part.state, Part::Done) == Part::Started) part.act->stop(node);
    }

private:
    struct Part {
        Act act;
        enum { New, Started, Done } state = New;
    };
    std::vector<Part> parts_;
};

class Repeat : public Action {
public:
    static constexpr int endless = -1;
    Repeat(int rounds, Act act) : rounds_(rounds), act_(std::move(act)) {}
    // ahead_ counts the rounds still to go. The endless -1 is never counted down, so it doesn't
    // reach 0.
    void start(Node&) override { ahead_ = rounds_; }
    std::optional<float> step(Node& node, float dt) override {
        // Time left over flows into the next round: rounds of .4 s given 1 s finish twice and are
        // .2 s into the third. With 0 rounds the action isn't started, and dt is handed on whole.
        while (ahead_ != 0) {
            if (!std::exchange(started_, true)) act_->start(node);
            const auto left = act_->step(node, dt);
            if (!left || !std::exchange(started_, false)) return {};
            act_->stop(node);
            // An endless one whose round took no time would never leave this frame.
            if (ahead_ == endless && *left >= dt) return {};
            if (ahead_ != endless) --ahead_;
            dt = *left;
        }
        return dt;
    }
    void stop(Node& node) override {
        if (std::exchange(started_, false)) act_->stop(node);
    }

private:
    int rounds_, ahead_ = 0;
    Act act_;
    bool started_ = false;
};

}  // namespace

Act sequence(std::vector<Act> steps) { return std::make_unique<Sequence>(std::move(steps)); }
Act together(std::vector<Act> parts) { return std::make_unique<Together>(std::move(parts)); }
// A negative count becomes 0, as -1 would mean endless.
Act times(int count, Act act) { return std::make_unique<Repeat>(std::max(count, 0), std::move(act)); }
Act forever(Act act) { return std::make_unique<Repeat>(Repeat::endless, std::move(act)); }

// Movements

Act moveTo(float seconds, Vec2 to) {
    // The starting point is read when the action starts, not when it is made. Each moment then
    // sets the position outright, overwriting what other actions did to it; moveBy adds to that
    // instead.
    return change(seconds, [to](Node& node) {
        return [&node, from = node.pos, to](float part) { node.pos = mix(from, to, part); };
    });
}

// Changes a value on top of what other actions do to it meanwhile: food shivers while it rises.
template <class T, class F>
static Act changeBy(float seconds, T Node::*value, F by) {
    // Keeps what it wrote last and moves its base by any difference found since. With a base of
    // 100 and 3 added it writes 103; if another action makes that 108, the base becomes 105, and
    // adding 5 next gives 110.
    return change(seconds, [=](Node& node) {
        return [=, &node, from = node.*value, last = node.*value](float part) mutable {
            from = from + (node.*value - last);
            last = node.*value = from + by(part);
        };
    });
}

Act moveBy(float seconds, Vec2 by) {
    return changeBy(seconds, &Node::pos, [by](float part) { return by * part; });
}

// A parabola for each jump, with its top at half time. With two jumps, part .25 is at full height,
// and .5 and 1 are on the ground, so a jump ends exactly at its target. Fewer than one jump counts
// as one.
static Vec2 hop(float part, float height, int jumps) {
    const float at = std::fmod(part * float(std::max(jumps, 1)), 1.f);
    return {0, height * 4 * at * (1 - at)};
}

Act jumpTo(float seconds, Vec2 to, float height, int jumps) {
    return change(seconds, [=](Node& node) {
        return [=, &node, from = node.pos](float part) {
            node.pos = mix(from, to, part) + hop(part, height, jumps);
        };
    });
}

Act jumpBy(float seconds, Vec2 by, float height, int jumps) {
    return changeBy(seconds, &Node::pos, [=](float part) { return by * part + hop(part, height, jumps); });
}

Act curveTo(float seconds, Vec2 control1, Vec2 control2, Vec2 end) {
    return change(seconds, [=](Node& node) {
        return [=, &node, from = node.pos](float t) {
            const float s = 1 - t;
            // A cubic Bézier curve: at t = 0 only `from` has weight, at t = 1 only `end`.
            node.pos = from * (s * s * s) + control1 * (3 * s * s * t) + control2 * (3 * s * t * t) +
                       end * (t * t * t);
        };
    });
}

Act scaleTo(float seconds, float x, float y) {
    return change(seconds, [to = Vec2{x, y}](Node& node) {
        return [&node, from = node.scale, to](float part) { node.scale = mix(from, to, part); };
    });
}

// A target beyond a full turn spins that many times more: only the way to its first passing is the short one.
Act turnTo(float seconds, float degrees) {
    return change(seconds, [degrees](Node& node) {
        // Drops full turns first. From 350 to 10 the difference is -340, so the target becomes 370
        // and the node turns 20 forward. It is left at 370, which the next turnTo reduces again.
        const float from = std::fmod(node.rotation, 360.f);
        float to = degrees;
        if (to - from > 180) to -= 360;
        if (to - from < -180) to += 360;
        return [&node, from, to](float part) { node.rotation = mix(from, to, part); };
    });
}

Act turnBy(float seconds, float degrees) {
    return changeBy(seconds, &Node::rotation, [degrees](float part) { return degrees * part; });
}

Act fadeTo(float seconds, uint8_t opacity) {
    return change(seconds, [opacity](Node& node) {
        return [&node, from = node.opacity, opacity](float part) { node.opacity = mix(from, opacity, part); };
    });
}

Act tintTo(float seconds, Rgb to) {
    return change(seconds, [to](Node& node) {
        return [&node, from = node.colour, to](float part) {
            node.colour = {mix(from.r, to.r, part), mix(from.g, to.g, part), mix(from.b, to.b, part)};
        };
    });
}

Act frames(AnimPtr anim, int loops) {
    // A missing animation lasts 0 s, so its round ends at once instead of holding up a sequence.
    const float seconds = anim ? anim->seconds * float(anim->frames.size()) : 0;
    Act once = change(seconds, [anim](Node& node) {
        return [anim, sprite = dynamic_cast<Sprite*>(&node)](float part) {
            if (!sprite || !anim || anim->frames.empty()) return;
            const size_t count = anim->frames.size();
            // Part 1 would give an index one past the last: of 14 frames, .5 shows index 7, and 1
            // is held at 13.
            sprite->setFrame(anim->frames[std::min(size_t(part * float(count)), count - 1)]);
        };
    });
    // The result is a repeat, so eased() has no effect on it.
    return loops > 0 ? times(loops, std::move(once)) : forever(std::move(once));
}

static Act gaugeFrom(float seconds, std::optional<float> start, float to) {
    return change(seconds, [start, to](Node& node) {
        auto* gauge = dynamic_cast<Gauge*>(&node);
        // Without a given start it begins at what the gauge shows when the action starts. An empty
        // `start` differs from 0, which is a real value to begin from. On a node that is no gauge
        // only the time passes.
        const float from = start ? *start : gauge ? gauge->percent() : 0;
        return [gauge, from, to](float part) {
            if (gauge) gauge->setPercent(mix(from, to, part));
        };
    });
}

Act gaugeTo(float seconds, float percent) { return gaugeFrom(seconds, {}, percent); }
Act gauge(float seconds, float from, float to) { return gaugeFrom(seconds, from, to); }

}  // namespace eng
