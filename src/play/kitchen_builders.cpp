/*
 * Builds the data of a kitchen: SpriteRow values for its parts, and ShowSteps lists for what
 * moves, fades or sounds while a dish cooks. The functions only return rows and play nothing
 * themselves. Steps and parts meet by name alone, so a name such as "bubbles" or "stand" must be
 * changed in the part and in every show that uses it. Rows hold string_views, so the text passed
 * in must outlive them, as literals do.
 */
#include "play/kitchen_builders.h"

namespace game {

// ---- Parts ----

SpriteRow flame(Vec2 at, int z, std::string_view on, float scale, Idle fire) {
    return {.name = "flame", .at = at, .z = z, .on = on, .idle = fire, .scale = {scale, scale}};
}

std::vector<SpriteRow> hoppingCakes(std::string_view stand, std::string_view cakes, int count, int z) {
    // Only the stand is Hidden, and cakesHop() makes only the stand appear, as the cakes lie on
    // it.
    return {{.name = "stand", .picture = stand, .z = z, .on = "here", .look = Look::Hidden},
            {.name = "cakes", .picture = cakes, .on = "stand", .count = count}};
}

SpriteRow mixingCloud(Vec2 at, std::string_view particles) {
    // The count of 4 fits the default name: "{piece1}" runs from 1 to 4, so four different clouds
    // are used.
    return {.name = "mixing", .picture = particles, .at = at, .z = 2, .look = Look::Stopped, .count = 4};
}

SpriteRow oilBubbles(int z) {
    return {.picture = "FT18_OilBubble.plist", .z = z, .on = "oil", .clipped = true};
}

SpriteRow fryingBubbles(int z) {
    // Keeps the clipping and the "oil" parent of oilBubbles(), but needs a name so that
    // emit("bubbles") can start it.
    SpriteRow bubbles = oilBubbles(z);
    bubbles.name = "bubbles";
    bubbles.look = Look::Stopped;
    return bubbles;
}

SpriteRow fryerBubbles(int z) {
    SpriteRow bubbles = fryingBubbles(z);
    bubbles.picture = "FT38FryerAddBubble.plist";
    return bubbles;
}

SpriteRow ovenSmoke(Vec2 at) {
    return {.name = "smoke", .picture = "FT13_OvenSmoke.plist", .at = at, .z = -1, .look = Look::Stopped};
}

// ---- Single steps ----

ShowSteps operator+(ShowSteps steps, const ShowSteps& more) {
    // `steps` is a copy of the left show, so joining a show with itself is fine.
    steps.insert(steps.end(), more.begin(), more.end());
    return steps;
}

ShowSteps sound(std::string_view file, When length) { return {{Do::Sound, file, {}, length}}; }
ShowSteps hum(std::string_view file) { return {{Do::Hum, file}}; }
ShowSteps appear(std::string_view who, When from, When length) { return {{Do::Appear, who, from, length}}; }

ShowSteps emit(std::string_view particles, When from, When length) {
    return {{Do::Emit, particles, from, length}};
}

ShowSteps picture(std::string_view who, std::string_view file, When from, When length) {
    return {{Do::Picture, who, from, length, {}, file}};
}

ShowSteps film(std::string_view who, std::string_view pictures, int first, int last, When from, When length) {
    // plays() only carries the range of pictures here. Its time for a picture is 0, so `length` is
    // the only duration in the step.
    return {{Do::Film, who, from, length, {}, {}, plays(pictures, first, last, 0)}};
}

ShowSteps work(std::string_view who, Idle idle, When from, When length) {
    return {{Do::Work, who, from, length, {}, {}, idle}};
}

// ---- Ways to cook ----

ShowSteps cook(std::string_view raw, std::string_view cooked, When from, When length) {
    // The raw look stays for the whole time, so that nothing shows through while the cooked one is
    // half transparent. In 10 seconds of cooking the defaults fade it in from second 1 to 8, fry()
    // from 2 to 9.
    return {{Do::Appear, raw}, {Do::FadeIn, cooked, from, length}};
}

ShowSteps fry(std::string_view raw, std::string_view cooked) { return cook(raw, cooked, {.2f}); }

ShowSteps brown(std::string_view raw, std::string_view cooked, When from) {
    return cook(raw, cooked, from, {.5f});
}

ShowSteps comeUp(std::string_view food, When from, When length) {
    return {{Do::Move, food, from, length, {0, 10}}};
}

ShowSteps clearUp(std::string_view food, float opacity, When from, When length) {
    return {{Do::FadeIn, food, from, length, {opacity, 0}}};
}

ShowSteps rise(std::string_view who, Vec2 by, When from, When length) {
    // The growth and the way up share their start and length, so they end together.
    return {{Do::Scale, who, from, length, {1, 1}}, {Do::Move, who, from, length, by}};
}

ShowSteps popIn(std::string_view food, float share) { return {{Do::Scale, food, {}, {share}, {1, 1}}}; }

ShowSteps deepFry() {
    return sound("deep fry_level 1.mp3") + emit("bubbles") + emit("smoke") + appear("surface") +
           ShowSteps{{Do::FadeOut, "surface"}};
}

ShowSteps sizzle() { return sound("deep fry_level 1.mp3") + emit("bubbles", {}, {.8f}) + emit("smoke"); }

ShowSteps bakeBehind(std::string_view door, std::string_view closed) {
    return sound("oven run_level 1.mp3") + emit("fire") + appear("light") + picture(door, closed) +
           ShowSteps{{Do::Effect, "oven door_level 1.mp3"}};
}

ShowSteps ovenDoor(std::string_view closed, When opens) {
    // The closed look begins at 0, so the moment of opening is also its length.
    return picture("", closed, {}, opens) +
           ShowSteps{{Do::Effect, "oven door_level 1.mp3"}, {Do::Effect, "oven door_level 1.mp3", opens}};
}

ShowSteps bake(std::string_view closed, When opens, float embers, When heard) {
    return sound("oven run_level 1.mp3", heard) + emit("smoke") + ovenDoor(closed, opens) +
           work("embers", glows(embers, 0, .4f)) + work("light", glows(255, 0, .4f));
}

ShowSteps mix() { return hum("food mix_level 1.mp3") + emit("mixing"); }

ShowSteps toss(std::string_view pan, std::string_view food, When first, float apart) {
    ShowSteps steps;
    for (int i = 0; i < 4; ++i) {
        // With the defaults and 10 seconds of cooking, the tosses start at 4, 4.5, 5 and 5.5, and
        // the last ends at 6. The food's turn takes .5 seconds, so a smaller `apart` makes the
        // tosses overlap.
        const When up{first.share, first.seconds + apart * float(i)}, down{up.share, up.seconds + .25f},
            half{0, .25f}, whole{0, .5f};
        // The pan's second swing undoes its first, and four half turns bring the food upright
        // again.
        steps =
            steps + ShowSteps{{Do::Turn, food, up, whole, {-180}}, {Do::Jump, food, up, whole, {0, 20}},
                              {Do::Turn, pan, up, half, {-20}},    {Do::Turn, pan, down, half, {20}},
                              {Do::Move, pan, up, half, {5, 10}},  {Do::Move, pan, down, half, {-5, -10}}};
    }
    return steps;
}

ShowSteps shake(std::string_view who, When beat) {
    ShowSteps steps{{Do::Move, who, {}, beat, {0, 15}}};
    constexpr float turns[]{-7, 7, 7, -7};
    constexpr Vec2 moves[]{{5, 8}, {-5, 7}, {-5, -7}, {5, -8}};
    // The lift takes the first beat, hence i + 1. With the default beat, 25 beats of .04 fill the
    // cooking time exactly. Each round of four turns and moves adds up to zero, so the part never
    // drifts.
    for (int i = 0; i < 24; ++i) {
        const When from{beat.share * float(i + 1), beat.seconds * float(i + 1)};
        steps.push_back({Do::Turn, who, from, beat, {turns[i % 4]}});
        steps.push_back({Do::Move, who, from, beat, moves[i % 4]});
    }
    return steps;
}

ShowSteps rattle(std::string_view who, When from) {
    const auto after = [from](float seconds) { return When{from.share, from.seconds + seconds}; };
    constexpr When up{0, .1f}, turn{0, .15f};
    // The lid leans to -10 first. The five turns of 20 below then swing it between 10 and -10 and
    // leave it at 10 after one second, where the last turn here sets it straight while it comes
    // down.
    ShowSteps steps{{Do::Move, who, from, up, {0, 20}},       {Do::Scale, who, from, up, {1, .75f}},
                    {Do::Move, who, after(1), up, {0, -20}},  {Do::Scale, who, after(1), up, {1, 1}},
                    {Do::Turn, who, after(.1f), turn, {-10}}, {Do::Turn, who, after(1), up, {-10}}};
    for (int i = 1; i < 6; ++i)
        steps.push_back({Do::Turn, who, after(.1f + .15f * float(i)), turn, {i % 2 ? 20.f : -20.f}});
    return steps;
}

ShowSteps rollOut(std::string_view pin) {
    ShowSteps steps = appear(pin);
    constexpr When beat{0, .2f};
    for (int stroke = 0; stroke < 9; ++stroke) {
        // The first turn is only 10, from the middle to one side; the later ones are 20, from side
        // to side. Each stroke moves out and back by the same way, so the pin always returns to
        // its start. All of it is in seconds: nine strokes take 5.4, however long the dish cooks.
        const float from = .6f * float(stroke), side = stroke % 2 ? -1 : 1,
                    way = side * (stroke < 4 ? 10 : 20);
        steps = steps + ShowSteps{{Do::Turn, pin, {0, from}, beat, {side * (stroke ? 20 : 10)}},
                                  {Do::Move, pin, {0, from + .2f}, beat, {way, -way}},
                                  {Do::Move, pin, {0, from + .4f}, beat, {-way, way}}};
    }
    return steps;
}

ShowSteps squash(std::string_view who, float from) {
    return {{Do::Scale, who, {from}, {.02f}, {.85f, 1.2f}},
            {Do::Scale, who, {from + .02f}, {.02f}, {1.15f, .8f}},
            {Do::Scale, who, {from + .04f}, {.02f}, {1, 1}}};
}

ShowSteps clampShut(std::string_view closed, Vec2 in, Vec2 out) {
    ShowSteps steps = sound("waffle machine_level 27.mp3") + picture("lid", closed, {.03f}, {.97f}) +
                      squash("", .03f) + squash("", .94f);
    // The heaving fills the shares from .1 to .9, between the squashes at .03 to .09 and .94 to 1.
    // The count is even, so it ends at `out`.
    for (int i = 0; i < 16; ++i)
        steps.push_back({Do::Scale, "", {.1f + .05f * float(i)}, {.05f}, i % 2 ? out : in});
    return steps;
}

ShowSteps cakesHop() {
    constexpr When third{1.f / 3};
    // A length of 0 takes the raw picture away at once, as the stand replaces it.
    return {
        {Do::FadeOut, "", {}, {}},
        {Do::Appear, "stand"},
        {Do::Scale, "stand", {}, third, {.85f, 1.2f}},
        {Do::Scale, "stand", third, third, {1.15f, .8f}},
        {Do::Scale, "stand", {2.f / 3}, third, {1, 1}},
        {.what = Do::Jump, .who = "cakes", .from = {0, .05f}, .length = third, .to = {0, 20}, .apart = .05f}};
}

ShowSteps lid(std::string_view who, Vec2 away, float degrees, When closes, When opens, When takes) {
    // The lid is built at its open position, so closing goes by minus `away` and opening by plus.
    // It vanishes once the opening is done: {.9} and {0, .3} give {.9, .3}, second 9.3 of 10.
    return appear(who, closes) +
           ShowSteps{{Do::Move, who, closes, takes, {-away.x, -away.y}},
                     {Do::Turn, who, closes, takes, {-degrees}},
                     {Do::Move, who, opens, takes, away},
                     {Do::Turn, who, opens, takes, {degrees}},
                     {Do::Vanish, who, {opens.share + takes.share, opens.seconds + takes.seconds}}};
}

}  // namespace game
