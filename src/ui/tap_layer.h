// What screens, bars and popups have in common: pictures that answer taps.
#pragma once
#include <functional>
#include <vector>

#include "ui/engine.h"
#include "ui/sound.h"

namespace game {

// How a picture answers a tap. It sounds and squashes at once, and acts a moment later; until then no other
// tap counts, so nothing is ever bought or opened twice.
struct TapStyle {
    float after = .3f;
    const SoundEffect* sound = &ButtonSound;  // null: silent
    bool squash = true;
    bool lifted = false;           // acts when the finger is lifted, not when it comes down
    bool hidden = false;           // answers although it can't be seen
    std::function<bool()> when{};  // answers only then; else the tap goes on to the rules below
};

// Keeps its rules in the order in which they were written, and the first that fits a tap wins.
class TapLayer : public Layer {
public:
    explicit TapLayer(bool coversAllBelow = true);  // false: those behind hear the same touches
    void EnableTouch() { touches_->enabled = true; }
    void DisableTouch() { touches_->enabled = false; }

    // For programs that play: what answers a tap just now, and whether nothing behind this layer does.
    std::vector<Node*> buttons() const;
    bool coversAllBelow() const { return touches_->swallow; }
    bool ignoresTaps() const;

protected:
    using Deed = std::function<void()>;
    void onTap(Node&, TapStyle, Deed);
    void onTap(std::vector<Node*>, TapStyle, Deed);  // one button made of several pictures
    // No tap counts meanwhile. Whatever else moves on the screen holds none up.
    void later(float seconds, Deed);
    void ignoreTaps(float seconds);
    void onBack(Deed);  // the back key, from a second after the screen appeared

    TapLayer* host = this;  // a page ignores taps together with its popup

private:
    struct Rule {
        std::vector<Ref<Node>> buttons;
        TapStyle style;
        Deed act;
        bool counts(const Node* button) const;
        bool fits(Vec2 finger) const;
    };
    void tapped(Vec2 finger, bool lifted);
    std::vector<Rule> rules_;
    TouchListener* touches_;
};

// Tells the app shell that the title is not showing, which also ends its offer of more games.
void leaveTitle();

}  // namespace game
