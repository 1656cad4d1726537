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
    std::string_view skeleton, face, clothes;
    bool shouldered = false;  // the emoji is more than a face
};
constexpr Person people[] = {
    {"Tirva", "@👩", "#e07a5f"},
    {"Orlenne", "@👱‍♀️", "#5b9bd5", true},
    {"Grandmother", "@👵", "#b08bc9"},
    {"Veska", "@👧", "#e9b44c"},
    {"Grandfather", "@👴", "#7a9e7e"},
    {"Pammo", "@👦", "#3f9c9c"},
    {"Singer girl", "@👩‍🦰", "#c94f7c", true},
    {"Al Habibi(Lazzy)", "@👳", "#f1ead8", true},
    {"clown", "@🤡", "#f2c230"},
    {"FashionGirl(Slow)", "@👩‍🦱", "#a05bd5", true},
    {"GuitarGirl", "@👩‍🦳", "#4f6d9a", true},
    {"HeadPhone Boy(Question Mark)", "@🧑", "#5fb36b"},
    {"King_VIP", "@🤴", "#a8323e"},
    {"Queen(ViP)", "@👸", "#d04f8f"},
    {"PoliceMan", "@👮", "#2f5fa8", true},
    {"Uncle(Red)", "@🧔", "#c0392b"},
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

// The hands are where food is put into them.
void drawChef(const Pen& pen, bool fromBehind, float step, bool holds) {
    const auto arms = [&] {
        const Rect left = holds ? Rect{13, 106, 24, 58} : Rect{6, 92, 24, 70};
        pen.put("@arm", "#ffffff", left, holds ? 0 : -step / 2);
        pen.put("@arm", "#ffffff", {120 - left.x - left.w, left.y, left.w, left.h}, holds ? 0 : step / 2);
    };
    pen.put("@leg", "#4a5a6b", {32, 0, 26, 62}, step);
    pen.put("@leg", "#4a5a6b", {62, 0, 26, 62}, -step);
    if (fromBehind) arms();
    pen.put(fromBehind ? "@coatback" : "@coat", "#ffffff", {20, 46, 80, 122});
    if (!fromBehind) arms();
    if (fromBehind)
        pen.put("@nape", "#5b3a29", {16, 148, 88, 88});
    else
        pen.put("@👨", "", {16, 148, 88, 88});
    pen.put("@hat", "#ffffff", {18, 204, 84, 76});
}

// Customers reach down behind the counter, further than their box for taps.
void drawCustomer(const Pen& pen, const Person& person, float step) {
    pen.put("@leg", "#56606b", {42, -130, 26, 100}, step);
    pen.put("@leg", "#56606b", {72, -130, 26, 100}, -step);
    pen.put("@arm", person.clothes, {8, 62, 28, 96}, -step / 2);
    pen.put("@arm", person.clothes, {104, 62, 28, 96}, step / 2);
    pen.put("@body", person.clothes, {22, -40, 96, 212});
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
        drawChef(pen, skeleton_.starts_with("Back"), step, !children().empty());
    } else {
        const auto person = std::ranges::find(people, skeleton_, &Person::skeleton);
        drawCustomer(pen, person == std::end(people) ? people[0] : *person, step);
    }
    if (!motion.sign.empty()) pen.put(motion.sign, "", {chef ? 88.f : 100.f, 236, 40, 40});
}

}  // namespace eng
