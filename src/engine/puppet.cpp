// Chefs and customers: how large they are, where their hands are, how long their animations last, and
// when they grumble.
#include <algorithm>
#include <cmath>

#include "engine/sprites.h"
#include "engine/stage.h"

namespace eng {

namespace {

struct Hand {
    std::string_view name;
    Puppet::Bone bone;
};

struct Skeleton {
    std::string_view name;
    Size size;
    Vec2 origin;  // the part of the size that stands on the puppet's place
    std::array<Hand, 2> hands;
};

// A chef stands on his feet. The hands turn back what their holders turn a dish by, so that food lies
// upright.
constexpr Skeleton chefs[] = {
    {"Front_Cross",
     {120, 280},
     {.5f, 0},
     {{{"Food1", {{25, 120}, {1, 1}, 15}}, {"Food2", {{95, 120}, {1, 1}, -95}}}}},
    {"Back_Cross",
     {120, 280},
     {.5f, 0},
     {{{"LUpHand_2", {{25, 120}, {1, 1}, 20}}, {"RUpHand_2", {{95, 120}, {1, 1}, -30}}}}},
};
// Everybody else is a customer, held by the forehead: the counter hides the legs, and no bar the face.
constexpr Skeleton customer{"", {140, 280}, {.5f, 255 / 280.f}, {}};

const Skeleton& skeletonOf(std::string_view name) {
    const auto chef = std::ranges::find(chefs, name, &Skeleton::name);
    return chef == std::end(chefs) ? customer : *chef;
}

// Those not listed last a second.
constexpr std::pair<std::string_view, float> lengths[] = {
    {"Walk", .6f},     {"Walk2", .6f},        {"Walk3", .6f},
    {"Random1", 2},    {"Random2", 2},        {"Random3", 2},
    {"Random4", 2},    {"Random5", 2},        {"TakeOrder_In_Tab", 2},
    {"Claping", 2},    {"Random-1", 2},       {"Random-2", 2},
    {"Random-3", 2},   {"Happy", 1.5f},       {"When All Item Serve", 1.5f},
    {"Singing", 2},    {"Sleeping", 2},       {"When_All_Item_Serve", 1.5f},
    {"Music_Time", 2}, {"Playing_Guitar", 2},
};

// Anger is heard once, when it comes, however long it is shown.
void voice(std::string_view before, std::string_view animation) {
    if (animation.ends_with("Angry") && !before.ends_with("Angry")) stage().audio().effect("angry.mp3");
}

}  // namespace

Puppet::Puppet(std::string_view skeleton) : skeleton_(skeleton) { anchor = skeletonOf(skeleton).origin; }

void Puppet::set(int track, std::string_view animation, bool loop) {
    voice(current(track), animation);
    tracks_[track] = {{std::string(animation), loop, stage().seconds()}};
}

// A looping animation finishes its round before it gives way.
void Puppet::queue(int track, std::string_view animation, bool loop) {
    const double now = stage().seconds();
    double since = now;
    voice(playing(track) ? std::string_view(tracks_[track].back().animation) : "", animation);
    if (playing(track)) {
        const Entry& last = tracks_[track].back();
        const double length = duration(last.animation);
        const double rounds = last.loop ? std::max(1., std::ceil((now - last.since) / length)) : 1;
        since = std::max(now, last.since + rounds * length);
    }
    tracks_[track].push_back({std::string(animation), loop, since});
}

void Puppet::clearTracks() { tracks_.clear(); }

const Puppet::Entry* Puppet::shown(int track) const {
    const auto found = tracks_.find(track);
    if (found == tracks_.end()) return nullptr;
    auto& entries = found->second;
    const auto begun = [now = stage().seconds()](const Entry& entry) { return entry.since <= now; };
    const auto next = std::find_if_not(entries.begin() + 1, entries.end(), begun);
    entries.erase(entries.begin(), next - 1);
    return &entries.front();
}

bool Puppet::playing(int track) const { return shown(track) != nullptr; }

bool Puppet::queued(int track) const { return playing(track) && tracks_[track].size() > 1; }

std::string_view Puppet::current(int track) const {
    const Entry* entry = shown(track);
    return entry ? std::string_view(entry->animation) : std::string_view();
}

float Puppet::played(int track) const {
    const Entry* entry = shown(track);
    return entry ? float(stage().seconds() - entry->since) : 0;
}

float Puppet::duration(std::string_view animation) const {
    const auto known = std::ranges::find(lengths, animation, [](const auto& row) { return row.first; });
    return known == std::end(lengths) ? 1 : known->second;
}

const Puppet::Bone* Puppet::bone(std::string_view name) const {
    const auto& hands = skeletonOf(skeleton_).hands;
    const auto hand = name.empty() ? hands.end() : std::ranges::find(hands, name, &Hand::name);
    return hand == hands.end() ? nullptr : &hand->bone;
}

Size Puppet::size() const { return skeletonOf(skeleton_).size; }

}  // namespace eng
