// Things to press, drag and slide.
#pragma once
#include "engine/sprites.h"

namespace eng {

// Answers only when the finger is lifted over it. Dead when hidden, disabled, or scrolled out of its view.
class Button : public Sprite {
public:
    enum class Event { Began, Moved, Ended, Cancelled };
    explicit Button(std::string_view normal, std::string_view pressed = {}, std::string_view disabled = {});
    bool init() override;
    void setPictures(std::string_view normal, std::string_view pressed = {}, std::string_view disabled = {});
    void enable(bool on);
    bool enabled() const { return enabled_; }
    std::function<void(Button&, Event)> on;

private:
    void showState(bool pressed);
    void tell(Event);
    void follow(const Touch&);
    void release(const Touch&);
    void cancel();
    std::string normal_, pressed_, disabled_;
    bool enabled_ = true;
    bool handedOn_ = false;  // the finger drags the list that holds the button
};

// A window onto a larger area that the finger drags or flicks, and the wheel turns. Things in the area are
// placed from its lower left corner.
class ScrollView : public Node {
public:
    enum class Way { Vertical, Horizontal };
    ScrollView(Size window, Way way = Way::Vertical);
    bool init() override;
    void setInner(Size);
    Node* inner() const { return inner_; }
    void addInner(Node* child, int z = 0, int tag = -1) { inner_->add(child, z, tag); }
    void scrollTo(float percent, float seconds = 0, bool eased = true);  // 0: top or left
    Vec2 innerPos() const;
    bool showsPoint(Vec2 world) const;
    void drawTree(Canvas&, const Affine&) const override;
    bool touch = true, bounce = true;
    bool bar = false;  // shows where in the area the window is

private:
    friend class Button;
    bool pulledBy(const Touch&) const;  // far enough to mean the list and not what lies in it
    void grab(const Touch&);
    void drag(const Touch&);
    void letGo();
    void turn(float notches);
    bool coasting() const;  // after a flick
    void stop();
    void glide(Vec2 to, float seconds, bool eased);
    void drawBar(Canvas&, const Affine& world) const;
    Vec2 clamped(Vec2) const;
    Way way_;
    Node* inner_ = nullptr;
    Vec2 finger_;  // where it was last
    struct Trace {
        double when;
        Vec2 place;
    };
    std::vector<Trace> trail_;  // where the finger has just dragged the area
    Vec2 goal_;                 // of a glide
};

// A bar whose knob the finger moves between 0 and 100.
class Slider : public Node {
public:
    Slider(std::string_view bar, std::string_view filled, std::string_view knob);
    bool init() override;
    int percent() const { return percent_; }
    void setPercent(int);
    std::function<void(int)> changed;  // by the finger

private:
    void slide(const Touch&);
    std::string bar_, filled_, knobPicture_;
    Gauge* fill_ = nullptr;
    Sprite* knob_ = nullptr;
    int percent_ = 0;
};

// Shows one of several children.
class Pages : public Node {
public:
    void show(int index);
};

}  // namespace eng
