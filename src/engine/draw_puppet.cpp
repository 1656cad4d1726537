// Chefs and customers as simple friendly figures: a face by look, clothes by colour, and a sign for the mood.
#include <algorithm>
#include <cmath>
#include <map>
#include <numbers>

#include "engine/canvas.h"
#include "engine/stage.h"

namespace eng {
namespace {

struct Person {
    std::string_view skeleton, face, clothes, colour;
    bool shouldered = false;  // the emoji is more than a face
};
constexpr Person people[] = {
    {"Tirva", "@👩", "@dress", "#e07a5f"},
    {"Orlenne", "@👱‍♀️", "@jacket", "#5b9bd5", true},
    {"Grandmother", "@👵", "@cardigan", "#b08bc9"},
    {"Veska", "@👧", "@stripedtop", "#e9b44c"},
    {"Grandfather", "@👴", "@jumper", "#7a9e7e"},
    {"Pammo", "@👦", "@hoodie", "#3f9c9c"},
    {"Singer girl", "@👩‍🦰", "@dress", "#c94f7c", true},
    {"Al Habibi(Lazzy)", "@👳", "@shirt", "#f1ead8", true},
    {"clown", "@🤡", "@stripedtop", "#f2c230"},
    {"FashionGirl(Slow)", "@👩‍🦱", "@jacket", "#a05bd5", true},
    {"GuitarGirl", "@👩‍🦳", "@stripedtop", "#4f6d9a", true},
    {"HeadPhone Boy(Question Mark)", "@🧑", "@shirt", "#5fb36b"},
    {"King_VIP", "@🤴", "@jacket", "#a8323e"},
    {"Queen(ViP)", "@👸", "@dress", "#d04f8f"},
    {"PoliceMan", "@👮", "@shirt", "#2f5fa8", true},
    {"Uncle(Red)", "@🧔", "@jumper", "#c0392b"},
};

// What an animation does to the figure, by a word in its name. The first that fits.
struct Motion {
    std::string_view word, sign;
    float hop, sway, rounds;  // height, degrees, how often a second
};
constexpr Motion motions[] = {
    {"Walk", "", 8, 2, 2},        {"Jump", "@🎉", 60, 0, 1.5f},     {"Claping", "@👏", 14, 0, 2},
    {"Happy", "@😊", 18, 3, 1.5f}, {"All", "@❤️", 18, 3, 1.5f}, {"Angry", "@💢", 0, 3, 4},
    {"Sad", "@😟", 0, 1, .5f},     {"Failed", "@😢", 0, 1, .5f},     {"Wrong", "@❌", 0, 4, 4},
    {"Sleep", "@💤", 2, 3, .3f},   {"Sing", "@🎤", 6, 4, 1},         {"Guitar", "@🎸", 6, 4, 1},
    {"Music", "@🎵", 8, 5, 1},     {"TakeOrder", "@📝", 2, 1, .5f},  {"Random", "", 5, 3, .7f},
    {"", "", 2, .6f, .5f},
};

// Shapes and emojis as pictures, as large as they are shown.
const Frame& drawn(std::string_view shape, std::string_view colour, Size size) {
    static std::map<std::string, Frame> frames;
    const std::string name = std::string(shape).append(colour);
    return frames.try_emplace(name, Frame{.name = name, .size = size}).first->second;
}

struct Pen {
    Canvas& canvas;
    Affine world;
    Paint paint;
    // A part of the figure, turned by so many degrees about the middle of its upper edge.
    void put(std::string_view shape, std::string_view colour, const Rect& box, float turn = 0) const {
        const float angle = turn * std::numbers::pi_v<float> / 180, sin = std::sin(angle),
                    cos = std::cos(angle);
        const Affine hung{cos, sin, -sin, cos, box.x + box.w / 2, box.y + box.h};
        const Affine shifted{1, 0, 0, 1, -box.w / 2, -box.h};
        canvas.picture(drawn(shape, colour, {box.w, box.h}), world * hung * shifted, paint);
    }
    // Puts a left arm on the right of a figure that is so wide.
    Pen mirrored(float width) const { return {canvas, world * Affine{-1, 0, 0, 1, width, 0}, paint}; }
    // Without the emoji's lowest part: a head as large as the others.
    void putHead(std::string_view bust, const Rect& box) const {
        constexpr float neck = .28f;
        const auto corner = [&](float x, float y) {
            return Corner{world({box.x + x * box.w, box.y + y * box.h}), {x, y}};
        };
        const Shape head{corner(0, neck), corner(1, neck), corner(1, 1),
                         corner(1, 1),    corner(0, 1),    corner(0, neck)};
        canvas.triangles(&drawn(bust, "", {box.w, box.h}), head, paint);
    }
};

void putLeg(const Pen& side, std::string_view colour, Rect box, float step) {
    box.y += std::max(0.f, step) / 2;
    side.put("@leg", colour, box);
}

// Its hand is where food is put into it.
void putChefsArm(const Pen& side, float step, bool holds) {
    if (holds)
        side.put("@raisedarm", "#ffffff", {6, 77, 40, 60});
    else
        side.put("@sleeve", "#ffffff", {19, 54, 28, 72}, -7 - step / 2);
}

void drawChef(const Pen& pen, bool fromBehind, float step, const std::vector<Node*>& held) {
    const Pen mirror = pen.mirrored(120);
    putLeg(pen, "#4a5a6b", {33, 0, 26, 50}, step);
    putLeg(mirror, "#4a5a6b", {33, 0, 26, 50}, -step);
    pen.put(fromBehind ? "@coatback" : "@coat", "#d9503c", {10, 40, 100, 122});
    const auto isLeft = [](const Node* thing) { return thing->pos.x < 60; };
    putChefsArm(pen, step, std::ranges::any_of(held, isLeft));
    putChefsArm(mirror, -step, !std::ranges::all_of(held, isLeft));
    if (fromBehind)
        pen.put("@nape", "#5b3a29", {16, 148, 88, 88});
    else
        pen.put("@👨", "", {16, 148, 88, 88});
    pen.put("@hat", "#ffffff", {18, 204, 84, 76});
}

// Customers reach down behind the counter, further than their box for taps.
void drawCustomer(const Pen& pen, const Person& person, float step) {
    const Pen mirror = pen.mirrored(140);
    putLeg(pen, "#56606b", {31.5f, -130, 42, 104}, step);
    putLeg(mirror, "#56606b", {31.5f, -130, 42, 104}, -step);
    const std::string_view arm = person.clothes == "@dress" ? "@shortsleeve" : "@sleeve";
    pen.put(arm, person.colour, {19, 41, 34, 96}, -7 - step / 2);
    mirror.put(arm, person.colour, {19, 41, 34, 96}, -7 + step / 2);
    pen.put(person.clothes, person.colour, {10, -33, 120, 216});
    if (person.shouldered)
        pen.putHead(person.face, {-2, 124, 144, 144});
    else
        pen.put(person.face, "", {12, 160, 116, 116});
}

}  // namespace

static const Motion& motionOf(const Puppet& puppet) {
    const std::string_view animation = puppet.current(0);
    return *std::ranges::find_if(motions,
                                 [&](const Motion& m) { return animation.find(m.word) != animation.npos; });
}

static float waveOf(const Puppet& puppet) {
    return std::sin(puppet.played(0) * motionOf(puppet).rounds * 2 * std::numbers::pi_v<float>);
}

// Leans from the feet and hops, with all that it holds.
void Puppet::drawTree(Canvas& canvas, const Affine& world) const {
    const Motion& motion = motionOf(*this);
    const float wave = waveOf(*this), lean = wave * motion.sway * std::numbers::pi_v<float> / 180;
    Node::drawTree(canvas, world * Affine{1, 0, std::sin(lean), 1, 0, std::abs(wave) * motion.hop});
}

void Puppet::draw(Canvas& canvas, const Affine& world) const {
    const Motion& motion = motionOf(*this);
    const Pen pen{canvas, world, {colour, opacity}};
    const float step = motion.word == "Walk" ? waveOf(*this) * 24 : 0;
    const bool chef = skeleton_.ends_with("_Cross");
    if (chef) {
        drawChef(pen, skeleton_.starts_with("Back"), step, children());
    } else {
        const auto person = std::ranges::find(people, skeleton_, &Person::skeleton);
        drawCustomer(pen, person == std::end(people) ? people[0] : *person, step);
    }
    if (!motion.sign.empty()) pen.put(motion.sign, "", {chef ? 88.f : 100.f, 236, 40, 40});
}

}  // namespace eng
