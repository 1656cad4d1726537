// The nodes that can be seen.
#pragma once
#include <array>
#include <map>
#include <string>
#include <string_view>

#include "engine/art.h"
#include "engine/node.h"

namespace eng {

// A picture. Without one it has size 0 and shows nothing, but it is never null.
class Sprite : public Node {
public:
    explicit Sprite(std::string_view picture = {});
    bool setPicture(std::string_view name);  // an empty name changes nothing and is false
    void setFrame(FramePtr);
    const FramePtr& frame() const { return frame_; }
    Size size() const override;
    void draw(Canvas&, const Affine&) const override;
    bool flipX = false, flipY = false;

private:
    FramePtr frame_;
};

struct TextStyle {
    std::string font;  // a font file's name as the game knows it; assets/fonts.tsv says what stands in for it
    float size = 20;
    Rgb colour;
    Size box;                    // 0: as large as the text
    int alignX = 0, alignY = 0;  // -1 left or bottom, 0 middle, 1 right or top
    bool shrink = false, bold = false;
    Rgb outline{0, 0, 0};
    float outlineWidth = 0;
    Rgb shadow{0, 0, 0};
    Vec2 shadowBy;  // 0, 0: none
    float glow = 0;
    Rgb glowColour{0, 0, 0};
    float lineGap = 0;
    bool operator==(const TextStyle&) const = default;
};

class Label : public Node {
public:
    explicit Label(std::string text = {}, TextStyle = {});
    void set(std::string text) { text_ = std::move(text); }
    const std::string& text() const { return text_; }
    TextStyle style;
    Size size() const override;  // the box if there is one, else the text
    Size textSize() const;       // what the letters cover, after shrinking
    void draw(Canvas&, const Affine&) const override;

private:
    Size letters() const;
    std::string text_;
    struct Measured {
        std::string text;
        TextStyle style;
        Size size;
    };
    mutable Measured measured_;  // last time, because it is slow
};

// A picture that is partly shown: a ring that fills clockwise from the top, or a bar. What it shows is always
// between 0 and 100: it is the customer's patience and the cook's clock.
class Gauge : public Node {
public:
    enum class Kind { Radial, Bar };
    explicit Gauge(std::string_view picture, Kind = Kind::Radial);
    float percent() const { return percent_; }
    void setPercent(float);
    void setPicture(std::string_view name);
    const FramePtr& frame() const { return frame_; }
    Kind kind;
    Vec2 middle{.5f, .5f};  // bar: where it grows from
    Vec2 rate{1, 0};        // bar: which sides grow
    Size size() const override;
    void draw(Canvas&, const Affine&) const override;

private:
    FramePtr frame_;
    float percent_ = 0;
};

// Shows its children only where a stencil's picture is opaque, or only where it is not. The stencil's own
// opacity doesn't count; it may move, and it may stand elsewhere in the tree.
class Clip : public Node {
public:
    explicit Clip(Node* stencil, float threshold = .2f, bool inverted = false)
        : stencil(stencil), threshold(threshold), inverted(inverted) {}
    bool init() override;  // keeps a stencil that stands nowhere
    Ref<Node> stencil;
    float threshold;
    bool inverted;  // a round hole: the spotlight of the lessons
    void drawTree(Canvas&, const Affine&) const override;
};

// A cloud of small pictures: smoke, bubbles, stars. The file's name chooses one of a handful of presets.
class Particles : public Node {
public:
    explicit Particles(std::string_view file = {});
    void stop();  // those in the air run out
    void restart();
    const std::string& file() const { return file_; }
    int total = 50;
    float life = 1, angle = 90, angleVariance = 20;
    Vec2 gravity;
    bool grouped = false;  // they move with the node instead of staying behind
    void draw(Canvas&, const Affine&) const override;

private:
    std::string file_;
    bool emitting_ = true;
    double began_, since_;  // when it last began, and when it last began or stopped
    struct Trace {
        double when;
        Vec2 place;
    };
    mutable std::vector<Trace> path_;  // where the node was while those in the air were born
};

// A person or figure with named animations on tracks, and named bones that others can hold on to. It knows
// for how long each animation lasts; an unknown one lasts a second. An animation gives way to the next one in
// its queue at its end, and the last one stays.
class Puppet : public Node {
public:
    explicit Puppet(std::string_view skeleton);
    struct Bone {
        Vec2 pos, scale{1, 1};  // where the puppet's own children would stand
        float rotation = 0;
    };
    void set(int track, std::string_view animation, bool loop);
    void queue(int track, std::string_view animation, bool loop);
    void clearTracks();
    void setupPose() {}  // bones never leave their places
    bool playing(int track) const;
    bool queued(int track) const;
    std::string_view current(int track) const;  // empty: nothing
    float played(int track) const;              // seconds since it began
    float duration(std::string_view animation) const;
    const Bone* bone(std::string_view) const;
    const std::string& skeleton() const { return skeleton_; }
    Size size() const override;
    void draw(Canvas&, const Affine&) const override;
    void drawTree(Canvas&, const Affine&) const override;

private:
    struct Entry {
        std::string animation;
        bool loop = false;
        double since = 0;  // when it begins
    };
    const Entry* shown(int track) const;
    std::string skeleton_;
    mutable std::map<int, std::vector<Entry>> tracks_;
};

}  // namespace eng
