// Clouds of small pictures. Where each speck is follows from the time alone, so a cloud needs no steps.
#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

#include "engine/canvas.h"
#include "engine/stage.h"

namespace eng {
namespace {

// The table fills these fields by position, so a new field belongs at the end with a default, or
// the values of each row slip into the wrong places.
struct Preset {
    // Places that a row leaves unfilled are string_views whose data() is null. That tells them
    // from the "" of the last row.
    std::array<std::string_view, 18> words;  // any of them in the file's name
    Frame speck;
    int most;        // specks in the air
    float from, to;  // size, at the begin and at the end
    float speed, spread;
    float burst = 0;  // seconds after which it runs out by itself; 0: never
    float opacity = .6f;
    float falls = 0;  // seconds for which each speck sinks; 0: it flies as its cloud says
};

// The first that fits.
// clang-format off
const Preset presets[] = {
    {{"Music"}, {"@🎵", {40, 40}}, 5, 16, 28, 60, 30},
    {{"Galaxy"}, {"@✨", {40, 40}}, 12, 4, 18, 3, 1200, 0, .8f},
    {{"Smoke", "Steam", "fog", "Fog", "Wave", "GrillAction", "Meat", "Sandwich", "smoke", "GrillWhite",
      "StockPot.", "FT7_Soup", "FT7_Cooker", "RotiMaker", "DhosaPan", "TeaCup", "StrekGrill"}, {"@glow#ffffff", {60, 60}}, 8, 18, 60, 45, 10, 0, .45f},
    {{"Lechon"}, {"@glow#ff8a2a", {50, 50}}, 6, 22, 6, 30, 22},
    {{"FoodBurn"}, {"@glow#4a4038", {60, 60}}, 12, 24, 64, 70, 24, 0, .85f},
    {{"Bubble", "SoupDot", "Oil", "Buvvle", "Bean", "FT5Fryer"}, {"@droplet#ffe9b0", {20, 20}}, 10, 4, 10, 14, 50},
    {{"Fire", "Flame", "GrillYellow", "GrillRed", "Burn", "_Oven", "FT13_Grill", "Grill_Small", "StockPot2", "SoupPot", "BBQ"}, {"@glow#ff8a2a", {50, 50}}, 10, 26, 6, 38, 22},
    {{"Coin"}, {"@🪙", {40, 40}}, 8, 16, 6, 20, 4},
    {{"SnowParticle"}, {"@disc#ffffff", {20, 20}}, 50, 10, 7, 55, 900, 0, .95f, 8},
    {{"Snow", "Freeze", "Ice"}, {"@❄️", {30, 30}}, 8, 8, 14, 24, 60},
    {{"Pour", "Drink", "Juice", "Coffee", "Water", "Wine", "Jug", "Glass", "Mixer"}, {"@droplet#ffd27a", {20, 20}}, 10, 7, 4, 30, 8},
    {{"Left", "Right", "Complete", "Win", "Confetti"}, {"@confetti", {30, 30}}, 24, 16, 16, 160, 60, 1.5f, .9f},
    {{"Progress", "Entry", "Glow"}, {"@glow#fff3b0", {50, 50}}, 8, 10, 30, 40, 20, .8f},
    {{""}, {"@✨", {40, 40}}, 8, 10, 24, 60, 20, 1},
};
// clang-format on

const Preset& presetFor(std::string_view file) {
    const auto fits = [file](const Preset& preset) {
        return std::ranges::any_of(preset.words, [file](std::string_view word) {
            // An empty word is found in every name, so without the data() test the unfilled places
            // would make the first row fit everything.
            return word.data() && file.find(word) != file.npos;
        });
    };
    // Not checked for the end, because the "" of the last row fits whatever is left. Order
    // decides: SnowParticle must stand before Snow, and FoodBurn before Burn.
    return *std::ranges::find_if(presets, fits);
}

// Chance that is the same in every frame: from 0 to 1 for each speck and purpose.
float chance(long speck, uint32_t purpose) {
    // Unsigned numbers wrap around, so a negative speck number gives a steady result too.
    uint32_t x = uint32_t(speck) * 2654435761u + purpose * 40503u + 977u;
    x = (x ^ x >> 15) * 2246822519u;
    x = (x ^ x >> 13) * 3266489917u;
    return float((x ^ x >> 16) & 0xffff) / 0xffff;
}

}  // namespace

void Particles::draw(Canvas& canvas, const Affine& world) const {
    const Preset& preset = presetFor(file_);
    // The table caps what the cloud asks for.
    const int count = std::min(total, preset.most);
    const float life = preset.falls > 0 ? preset.falls : this->life;
    const float heading = preset.falls > 0 ? -90 : this->angle;
    if (count <= 0 || life <= 0 || !opacity) return;
    // Births are spaced so that about `count` specks live at once: a life of 2 s and 10 specks
    // give one every .2 s.
    const double now = stage().seconds() - since_, every = life / float(count);
    // The last moment of birth, counted from since_. With 0, specks born until then live out their
    // time and no new ones follow.
    const double last = !emitting_ ? 0 : preset.burst > 0 ? std::min(now, double(preset.burst)) : now;

    const Vec2 here{world.x, world.y};
    // Times are kept without since_ taken off, so they hold even if since_ changes. A second
    // drawing at the same moment adds nothing.
    if (path_.empty() || path_.back().when != now + since_) path_.push_back({now + since_, here});
    std::erase_if(path_, [&](const Trace& trace) { return trace.when < now + since_ - life; });
    const auto placeAt = [&](double when) {
        // Needs path_ in order of time, which appending gives. It finds the first place noted at
        // or after the birth.
        const auto after = std::ranges::lower_bound(path_, when + since_, {}, &Trace::when);
        return after == path_.end() ? here : after->place;
    };

    // Starts at the oldest speck still alive. With life 2, a birth every .2 s and now at 5.1, that
    // is ceil(15.5) = 16, and the newest is 25: ten specks.
    for (long speck = long(std::ceil((now - life) / every)); double(speck) * every <= last; ++speck) {
        const double born = double(speck) * every;
        // Keeps a new cloud from showing specks that would be older than itself.
        if (born <= began_ - since_) continue;
        const float age = float(now - born), part = age / life;
        const float angle =
            (heading + (chance(speck, 1) - .5f) * 2 * angleVariance) * std::numbers::pi_v<float> / 180;
        // From .7 to 1.3 of the preset's speed: 60 becomes 42 to 78.
        const float speed = preset.speed * (.7f + .6f * chance(speck, 2));
        const Vec2 start{(chance(speck, 3) - .5f) * preset.spread,
                         (chance(speck, 4) - .5f) * preset.spread * .4f};
        const Vec2 away =
            start + Vec2{std::cos(angle), std::sin(angle)} * (speed * age) + gravity * (.5f * age * age);
        // Grouped specks move along with the cloud; the others stay behind where it was at their
        // birth.
        const Vec2 root = grouped ? here : placeAt(born);
        // The shift of `world` is left out because root is already a place in the world; adding it
        // would count it twice.
        const Vec2 at = root + Affine{world.a, world.b, world.c, world.d, 0, 0}(away);
        // A scale for the picture, not a width: 22 wide from a picture of 40 is .55.
        const float size =
            std::lerp(preset.from, preset.to, part) * std::hypot(world.a, world.b) / preset.speck.size.w;
        // Fades in over the first fifth of the life and out over the second half: at .1 and at .75
        // it is half seen.
        const float seen = preset.opacity * std::min({1.f, part * 5, (1 - part) * 2});
        canvas.picture(
            preset.speck,
            {size, 0, 0, size, at.x - preset.speck.size.w * size / 2, at.y - preset.speck.size.h * size / 2},
            {colour, uint8_t(float(opacity) * std::max(0.f, seen))});
    }
}

}  // namespace eng
