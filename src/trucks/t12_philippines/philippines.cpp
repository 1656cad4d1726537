// Truck 12, Philippines: grilled food, stews and coconuts. The glasses of halo-halo fill up by themselves.
#include "play/kitchen_builders.h"
#include "play/kitchen_feedback.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// The first chop takes the top off, and each further one sends a chip flying.
ShowSteps chop() {
    // The knife, juice and top hang on "opened", so the closed nut and the knife lying beside it
    // vanish as "opened" appears, which leaves one nut and one knife in view. The top slides 50 to
    // the side for .3 seconds, and its fade begins .3 seconds after the same start, just when the
    // slide is over. The .1 in these steps is also the start of the chops below: change both
    // together, or the top no longer comes off with the first chop.
    ShowSteps steps{{Do::Vanish, "whole"}, {Do::Vanish, "resting knife"}, {Do::Appear, "opened"}, {Do::Turn, "opened", {}, {.1f}, {20}},
                    {Do::FadeIn, "juice", {.1f}, {}}, {Do::Move, "top", {.1f}, {0, .3f}, {50, 0}}, {Do::FadeOut, "top", {.1f, .3f}, {}}};
    // A chop takes .3 seconds, so 15 of them start at 0, .3, .6 and so on to 4.2, and the last
    // ends at 4.5 seconds after the common start. If cooking is made to last longer than that, the
    // knife stands still for the rest, and this count has to grow.
    for (int chops = 0; chops < 15; ++chops) {  // enough for the longest cooking time
        // Both times count from the same start, and only the seconds differ. For chops = 2 the
        // knife goes down at .6 and comes up at .8. The down stroke lasts .2 and the up stroke .1,
        // so it is back at .9, exactly when the next chop begins. The .3, the .2 and the lengths
        // of the strokes below belong together: a longer stroke would run into the next one.
        const When down{.1f, .3f * float(chops)}, up{.1f, down.seconds + .2f};
        // Moves and turns are relative, so each pair must cancel out: 26 and -17 going down, -26
        // and 17 coming up, 30 degrees and then -30. A difference of 1 between the two would leave
        // the knife 15 off its place after the last chop. The scale works the other way, with end
        // values: the nut is squeezed to 1.02 by .95 and then set back to 1 by 1, so no error can
        // add up there.
        steps = steps + ShowSteps{{Do::Effect, "coconut cut_level 12.mp3", down},
                                  {Do::Move, "knife", down, {0, .2f}, {26, -17}}, {Do::Turn, "knife", down, {0, .2f}, {30}},
                                  {Do::Move, "knife", up, {0, .1f}, {-26, 17}}, {Do::Turn, "knife", up, {0, .1f}, {-30}},
                                  {Do::Scale, "opened", down, {0, .1f}, {1.02f, .95f}}, {Do::Scale, "opened", up, {0, .1f}, {1, 1}}};
        // The first chop sends no chip, since the top flies off at that moment. One single chip
        // part serves the other 14 chops, so it must be put back to {0, 20}, its place in the
        // parts of coconut, before it is moved by {65, -20} again; without that it would drift
        // further away with each chop. It is in view for .25 seconds, less than the .3 between
        // chops, so a flight is over before the next one needs the part.
        if (chops > 0)
            steps = steps + ShowSteps{{Do::Place, "chip", down, {}, {0, 20}}, {Do::Appear, "chip", down, {0, .25f}},
                                      {Do::Move, "chip", down, {0, .25f}, {65, -20}}};
    }
    // The list holds 7 opening steps, 7 for each of 15 chops and 3 for each of 14 chips: 7 + 105 +
    // 42 = 154. It is not sorted by time, as the fade of the top stands before the first chop
    // though it starts later; each step carries its own start. It is built once, when coconut
    // below is initialised.
    return steps;
}

// The steps of chop() find their parts by name, so "whole", "resting knife", "opened", "juice",
// "top", "knife" and "chip" must be spelled the same in both places. "opened" stands on the
// kitchen itself, and the juice, the top and the knife are placed relative to it, so moving it
// moves them along. The chip hangs on the place instead, and so the squeeze of the nut does not
// reach it. Nothing burns here, which fits Buko Juice having no burnt picture in the menu.
const CookerRow coconut{
    .item = 1007, .dishes = {502},
    .places = {{.id = 29, .chef = {950, 192}, .facing = 2, .picture = "NEW_FT12_Coconut_1.png", .at = {890, 369}, .z = 13,
                .tick = {892, 374}, .bubble = {890, 375}, .ring = {869, 347}, .stock = {{777, 384}, {793, 340}}, .rear = true}},
    .parts = {{"whole",  "NEW_FT12_Coconut_2.png", Middle, 13},
              {"resting knife", "NEW_FT12_Coconut_3.png", Middle, 13},
              {.name = "opened", .picture = "NEW_BukoJuice_1.png", .at = {891, 356}, .z = 14, .on = "kitchen", .look = Look::Hidden, .anchor = {.5f, 0}},
              {"juice",  "NEW_BukoJuice_2.png", Middle, 0, "opened", Look::Clear},
              {"top",    "NEW_BukoJuice_3.png", Middle, 13, "opened"},
              {.name = "knife", .picture = "NEW_FT12_Coconut_3.png", .at = {-14, 20}, .on = "opened", .anchor = {.23f, .4f}, .turn = 320},
              {"chip",   "NEW_Buko_ParticleTexture.png", {0, 20}, 15, "here", Look::Hidden}},
    .shows = {{502, chop()}},
    .burns = false, .stockSize = 3};

// The bottle is the source and pours into two glasses, the second of which opens at 3. When it
// pours, the bottle gets another content picture and a higher layer, while the glass shows its
// wine, starts the stream and lets the wine rise; the gauge marks the part that Fill works on. The
// stream hangs on "wine", so "wine" has to appear first. The id 34 of the first glass is also a
// key in the stepTexts of kitchen12, beside the item id 1011 for the bottle: change either id in
// both places.
const PourerRow wine{
    .item = 1011, .dishes = {514},
    .source = {.id = 40, .picture = "NEW_FT12_WineBottle_1.png", .at = {662, 384}, .z = 15, .ring = {689, 324}, .rear = true},
    .glasses = {{.id = 34, .chef = {818, 201}, .facing = 2, .picture = "NEW_FT12_WineGlass_1.png", .at = {717, 318}, .z = 15,
                 .anchor = {.5f, 0}, .tick = {718, 367}, .rear = true},
                {.id = 35, .chef = {818, 201}, .facing = 2, .picture = "NEW_FT12_WineGlass_1.png", .at = {769, 325}, .z = 16,
                 .anchor = {.5f, 0}, .tick = {769, 370}, .opensAt = 3, .rear = true}},
    .parts = {{"content", "NEW_FT12_WineBottle_2.png"},
              {"",        "NEW_FT12_WineBottle_3.png"},
              {"sparkle", "FT12_BasiWineBottle.plist", {31, 13}, 0, "content"}},
    .glassParts = {{"",       "FT12_WineGlass_Base.png", {0, 19}, 13, "here"},
                   {.name = "wine", .picture = "NEW_FT12_WineGlass_2.png", .at = {26, 56}, .look = Look::Ready, .gauge = true},
                   {"stream", "FT12_WinePour.plist", {12, 75}, 0, "wine", Look::Stopped},
                   {"",       "FT12_BasiWineGlass.plist", {20, 5}, 0, "wine", Look::Ready},
                   {"",       "NEW_FT12_WineGlass_3.png", Middle, 13}},
    .show = {{Do::Vanish, "sparkle"}},
    .pourShow = sound("tea pour_level 1.mp3") + picture("content", "NEW_FT12_WineBottle_22.png") +
                ShowSteps{{Do::Layer, "", {}, {}, {DishZ}}},  // it reaches up to the orders
    .glassShow = appear("wine") + emit("stream") + ShowSteps{{Do::Fill, "wine"}},
    .fill = Fill::InTurn, .noSpace = {686, 355}, .spout = {-60, 132}, .tilt = 100, .travel = 1, .lessonTime = 5};

// The pictures of the two places overlap: each has its box.
const CookerRow grill{
    .item = 1006, .dishes = {506, 518},
    .places = {{.id = 27, .chef = {507, 119}, .facing = 2, .picture = "NEW_FT12_Grill_1_1.png", .at = {397, 296}, .z = 13,
                .tick = {405, 309}, .bubble = {414, 312}, .ring = {364, 284}, .stock = {{378, 321}, {436, 289}}, .rear = true,
                .taps = {336, 270, 130, 98}, .finger = {397, 296}},
               {.id = 28, .chef = {617, 149}, .facing = 2, .picture = "NEW_FT12_Grill_2_1.png", .at = {454, 313}, .z = 13,
                .tick = {522, 344}, .bubble = {540, 337}, .ring = {512, 305}, .stock = {{496, 345}, {556, 328}}, .opensAt = 3, .rear = true,
                .taps = {466, 296, 122, 100}}},
    .parts = {{.picture = "NEW_FT12_Grill_{place1}_2.png", .idle = glows(200, 255, 1)},
              {.picture = "NEW_FT12_Grill_1_3.png", .z = 2, .place = 0},
              {.picture = "NEW_FT12_Grill_2_3.png", .place = 1},
              {.picture = "NEW_FT12_Grill_2_4.png", .idle = glows(200, 255, 1), .place = 1},
              {.picture = "NEW_FT12_Grill_2_5.png", .z = 2, .place = 1},
              {.picture = "FT12_Grill_Small.plist", .at = {423, 304}, .z = 14, .on = "kitchen", .turn = -40, .place = 0},
              {.picture = "FT12_Grill_Small.plist", .at = {540, 325}, .z = 14, .on = "kitchen", .turn = -40, .place = 1},
              {.name = "inasal", .picture = "NEW_PA12R_ChickenInasal_Stick_1.png", .at = {395, 321}, .z = 15, .on = "kitchen", .look = Look::Hidden, .place = 0},
              {.name = "inasal", .picture = "NEW_PA12R_ChickenInasal_Stick_1.png", .at = {525, 351}, .z = 15, .on = "kitchen", .look = Look::Hidden, .place = 1},
              {"",        "PA12R_ChickenInasal_Stick_2.png", Middle, 15, "inasal"},
              {"chicken", "NEW_PA12R_ChickenInasal_Raw.png", Middle, -1, "inasal", Look::Shown, pulses({.98f, 1.02f}, .12f)},
              {"grilled chicken", "NEW_PA12R_ChickenInasal_Fry.png", Middle, 15, "chicken", Look::Clear},
              {.name = "stick", .picture = "NEW_PA12R_Isaw_Stick.png", .z = 15, .on = "kitchen", .look = Look::Hidden,
               .pieces = {{391, 335}, {397, 323}, {402, 309}}, .place = 0},
              {.name = "stick", .picture = "NEW_PA12R_Isaw_Stick.png", .z = 15, .on = "kitchen", .look = Look::Hidden,
               .pieces = {{507, 368}, {522, 354}, {533, 338}}, .place = 1},
              {"isaw",    "NEW_PA12R_Isaw_Raw.png", Middle, 15, "stick", Look::Shown, pulses({.98f, 1.02f}, .12f)},
              {"grilled isaw", "NEW_PA12R_Isaw_Fry.png", Middle, 15, "isaw", Look::Clear},
              {.name = "smoke", .picture = "FT12_Grill_Burn.plist", .at = {423, 324}, .z = 15, .on = "kitchen", .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT12_Grill_Burn.plist", .at = {540, 345}, .z = 15, .on = "kitchen", .look = Look::Stopped, .place = 1}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {506, cook("inasal", "grilled chicken", {.2f}, {.5f})},
              {518, cook("stick", "grilled isaw", {.2f}, {.5f})}},
    .stockSize = 3};

// The doors are open when nothing bakes.
const CookerRow oven{
    .item = 1004, .dishes = {504, 505, 513},
    .places = {{.id = 24, .chef = {536, 117}, .facing = 2, .picture = "NEW_FT12_Oven_Door_1_2.png", .at = {468, 186}, .z = 14,
                .tick = {457, 177}, .bubble = {458, 186}, .ring = {450, 170}, .stock = {{471, 208}, {448, 165}}, .rear = true},
               {.id = 25, .chef = {634, 143}, .facing = 2, .picture = "NEW_FT12_Oven_Door_2_2.png", .at = {574, 219}, .z = 14,
                .tick = {570, 210}, .bubble = {567, 219}, .ring = {577, 200}, .stock = {{585, 243}, {556, 200}}, .opensAt = 3, .rear = true}},
    .parts = {{"embers", "NEW_FT12_Oven_LightBack_{place1}.png", {-8, 3}, 11, "here", Look::Clear},
              {"light",  "NEW_FT12_Oven_LightFront.png", {-8, 3}, 13, "here", Look::Clear},
              {.name = "smoke", .picture = "FT12_OvenSmoke.plist", .at = {62, 59}, .z = -1, .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT12_OvenSmoke.plist", .at = {47, 49}, .z = -1, .look = Look::Stopped, .place = 1},
              {.name = "plate", .picture = "NEW_FT12_OvenPlate.png", .at = {458, 185}, .z = 12, .on = "kitchen", .look = Look::Hidden, .place = 0},
              {.name = "plate", .picture = "NEW_FT12_OvenPlate.png", .at = {564, 224}, .z = 12, .on = "kitchen", .look = Look::Hidden, .place = 1},
              {"pie",           "NEW_PA12R_BukoPie_Raw.png", Middle, 0, "plate"},
              {"baked pie",     "NEW_PA12R_BukoPie_Fry.png", Middle, 0, "pie", Look::Clear},
              {.name = "rack", .at = {450, 182}, .z = 12, .on = "kitchen", .place = 0},
              {.name = "rack", .at = {561, 219}, .z = 12, .on = "kitchen", .place = 1},
              {"tin",           "NEW_PandanChiffonCake_1.png", Middle, 0, "rack", Look::Hidden},
              {"cake",          "NEW_PandanChiffonCake_2.png", Middle, 0, "tin"},
              {"baked cake",    "NEW_PandanChiffonCake_3.png", Middle, 0, "cake", Look::Clear},
              {"",              "NEW_PandanChiffonCake_4.png", Middle, 0, "tin"},
              {"mould",         "CreamCaramel_1.png", Middle, 0, "rack", Look::Hidden},
              {"caramel",       "CreamCaramel_2.png", Middle, 0, "mould"},
              {"baked caramel", "CreamCaramel_3.png", Middle, 0, "caramel", Look::Clear},
              {"",              "CreamCaramel_4.png", Middle, 0, "mould"},
              {"",              "NEW_FT12_Oven_Door_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",              "NEW_FT12_OvenLock_{place1}.png", {516, 196}, 14, "", Look::Locked}},
    .shows = {{0, bake("NEW_FT12_Oven_Door_{place1}_1.png", Whole, 255, Whole)},
              {504, cook("plate", "baked pie", {.2f}, {.5f})},
              {505, cook("tin", "baked cake", {.2f}, {.5f})},
              {513, cook("mould", "baked caramel", {.2f}, {.5f})}},
    .stockSize = 3};

// Each glass is a machine of its own. It is pale until it is full again.
PourerRow haloHalo(int sourceId, Vec2 ring, SpotRow glass) {
    // The glass comes by value, so these settings touch only this function's copy. They overwrite
    // whatever the caller gave for the same fields; only the id, position, layer, tick and opening
    // are left to the caller. They must be made before the return below, which copies the glass
    // into the row.
    glass.picture = "NEW_HaloHalo.png", glass.anchor = {.5f, 0}, glass.chef = {349, 70}, glass.facing = 2, glass.rear = true;
    // A pourer needs a source, but here it stays hidden and cannot be tapped, and
    // Starts::ItselfFull makes the glass begin full and refill without the player. The source
    // takes opensAt from the glass, so the two open together: with 3 given for the second glass,
    // its source gets 3 as well. The notice for lack of space is off. The fade runs for the whole
    // filling time and ends at 150, short of the full 255, so a glass that is still filling can be
    // told from a ready one.
    return {.item = 1009, .dishes = {512},
            .source = {.id = sourceId, .ring = ring, .opensAt = glass.opensAt, .rear = true, .look = Look::Hidden},
            .glasses = {glass},
            .glassShow = {{Do::FadeIn, "", {}, Whole, {150}}},
            .starts = Starts::ItselfFull, .tappable = false, .noSpace = Off, .lessonTime = 5};
}
// No opensAt is given, so glass and source both keep the default. The source id 38 and the glass
// id 31 must differ from each other and from the ids of the other places in this kitchen, since
// each part of a pourer has an id of its own.
const PourerRow firstHaloHalo = haloHalo(38, {182, 200}, {.id = 31, .at = {199, 179}, .z = 13, .tick = {197, 224}});
// This is a second row for the same item, 1009, and not a second glass in the first row, so each
// glass has its own hidden source and fills without waiting for the other. Both rows must be
// listed in the stations of kitchen12. Its layer, 15, puts it in front of the first glass, at 13.
const PourerRow secondHaloHalo = haloHalo(39, {283, 220}, {.id = 32, .at = {278, 182}, .z = 15, .tick = {278, 224}, .opensAt = 3});

// ---- On the front table ----

const CookerRow lechon{
    .item = 1010, .feed = Feed::Tap, .dishes = {515},
    .places = {{.id = 33, .chef = {1058, 116}, .facing = 1, .picture = "NEW_FT12_Lechon_1.png", .at = {1054, 122}, .z = 51,
                .tick = {1100, 167}, .bubble = {1074, 158}, .ring = {1127, 192}, .finger = {1054, 122}}},
    .parts = {{"glow", "NEW_FT12_Lechon_2.png", Middle, 50, "", Look::Clear},
              {"",     "FT12_Lechon_Burn.plist", {1118, 124}, 52, "kitchen"},
              {"",     "NEW2_FT12_Lechon_Lock.png", {1117, 139}, 50, "", Look::Locked}},
    .shows = {{515, sound("bbq fire_level 3.mp3") + work("glow", glows(255, 0, .5f))}},
    .lessonTime = 2};

// The stove is given to place 0 only, so it is made once and carries both pans; its four pieces
// hang on it. The parts of the food name no place and so belong to both pans. Each dish has a
// hidden sauce of 16 frames at .05 seconds, a round of .8 seconds, and its pieces hang on that
// sauce: appear("curry") thus brings the 11 pieces too. The food lies below "front", the near side
// of the pan at layer 10. In shows, 0 is no dish id: it holds the hum and the smoke, apart from
// what each dish adds.
const CookerRow deepPan{
    .item = 1002, .dishes = {507, 510, 517},
    .places = {{.id = 20, .chef = {359, 0}, .facing = 1, .picture = "NEW_FT12_DeepPan_1.png", .at = {248, 4}, .z = 51, .anchor = {.5f, 0},
                .tick = {242, 83}, .bubble = {245, 90}, .ring = {235, 70}, .stock = {{218, 85}, {280, 85}}, .finger = {248, 60}},
               {.id = 21, .chef = {359, 0}, .facing = 1, .picture = "NEW_FT12_DeepPan_1.png", .at = {408, 4}, .z = 51, .anchor = {.5f, 0},
                .tick = {405, 80}, .bubble = {405, 90}, .ring = {393, 70}, .stock = {{375, 85}, {437, 85}}, .opensAt = 3}},
    .parts = {{.name = "stove", .picture = "NEW_FT12_DeepPan_Base.png", .at = {319, 42}, .z = 50, .on = "kitchen", .place = 0},
              {.picture = "NEW_FT12_DeepPan_Stove_{piece1}.png", .z = 50, .on = "stove", .count = 4, .place = 0},
              {"palabok",  "", {69, 74}, 0, "", Look::Hidden, plays("PA12R_PancitPalabok_Frame_%d.png", 1, 16, .05f)},
              {.picture = "PancitPalabokItems_{piece1}.png", .at = {}, .on = "palabok", .idle = jiggles({0, 3}, .15f, 5), .corner = true,
               .pivots = {{.5f, .5f}, {.75f, .6f}, {.35f, .5f}, {.5f, .4f}, {.5f, .5f}}},
              {"curry",    "", {69, 78}, 0, "", Look::Hidden, plays("NEW_ChickenCurry_Frame_%d.png", 1, 16, .05f)},
              {.picture = "NEW_ChickenCurry_Item_{piece1}.png", .on = "curry", .idle = jiggles({2, 2}, .15f), .count = 11},
              {"afritada", "", {69, 72}, 0, "", Look::Hidden, plays("NEW_ChickenAfritada_Frame_%d.png", 1, 16, .05f)},
              {.picture = "NEW_ChickenAfritada_{piece1}.png", .on = "afritada", .idle = jiggles({2, 2}, .15f, 2), .count = 13},
              {"front",    "NEW_FT12_DeepPan_2.png", Middle, 10},
              {"smoke",    "FT12_DeepSmoke.plist", {73, 62}, -1, "front", Look::Stopped},
              {"bubbles",  "FT12_DeepPanBuvvle.plist", {73, 62}, -1, "front", Look::Stopped}},
    .shows = {{0, hum("soft boil_level 1.mp3") + emit("smoke")},
              {507, appear("palabok") + emit("bubbles")},
              {510, appear("curry")},
              {517, appear("afritada")}},
    .stockSize = 3};

// Fried pictures lie clear on the raw ones, and cook() brings them out, so "fried chicken" has to
// hang on "chicken". The wrapper is not hidden but scaled to nothing, which is why 509 scales it
// up and never calls appear() for it. Its scaling starts at {0, .2} and takes .7, so it ends at
// {.7, .2}, exactly when the filling appears; shift one and the other must follow. For 516 the
// milk sinks to .7 of its height, from .1 on and for .8, and the fish keeps its size because it is
// a part of its own.
const CookerRow fryingPan{
    .item = 1003, .dishes = {501, 509, 516},
    .places = {{.id = 22, .chef = {668, 0}, .facing = 1, .picture = "NEW_FT12_FryingPan_1.png", .at = {658, 148}, .z = 51, .anchor = {.55f, 1},
                .tick = {645, 60}, .bubble = {648, 65}, .ring = {630, 21}, .stock = {{619, 68}, {680, 68}}},
               {.id = 23, .chef = {841, 0}, .facing = 1, .picture = "NEW_FT12_FryingPan_1.png", .at = {811, 148}, .z = 51, .anchor = {.55f, 1},
                .tick = {800, 60}, .bubble = {800, 65}, .ring = {790, 21}, .stock = {{770, 62}, {832, 62}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT12_FryingPan_Base.png", .at = {728, 46}, .z = 50, .on = "kitchen", .place = 0},
              {"",        "NEW_FT12_FryingPan_0.png", Middle, -1},
              {"bubbles", "FT12_FryingPanBubble.plist", {71, 67}, 0, "", Look::Stopped},
              {"milk",    "", {71, 63}, 0, "", Look::Hidden, plays("NEW_Sinanglay_Frame_%d.png", 1, 16, .05f)},
              {.name = "fish", .picture = "NEW_Sinanglay_Item_{piece1}.png", .at = {79, 69}, .look = Look::Hidden, .idle = pulses({1.05f, .95f}, .2f), .count = 3},
              {.name = "wrapper", .picture = "LumpiangUbod_Item_0.png", .at = {68, 68}, .scale = {0, 0}},
              {.name = "filling", .picture = "LumpiangUbod_Item_{piece1}.png", .at = {68, 68}, .look = Look::Hidden, .count = 4},
              {"sauce",   "", {67, 68}, 0, "", Look::Hidden, plays("NEW_ChickenAdobo_Frame_%d.png", 1, 16, .05f)},
              {.name = "chicken", .picture = "NEW_ChickenAdobo_Raw_{piece1}.png", .at = {62, 78}, .look = Look::Hidden, .idle = jiggles({1, 0}, .15f), .count = 2},
              {"fried chicken", "NEW_ChickenAdobo_Fry_{piece1}.png", Middle, 0, "chicken", Look::Clear},
              {"front",   "NEW_FT12_FryingPan_2.png", Middle, 10},
              {"sizzle",  "FT12_FryingPanBurn.plist", {70, 83}, -1, "front", Look::Stopped},
              {"smoke",   "FT12_FryingPanSmoke.plist", {63, 38}, -1, "front", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke")},
              {501, appear("sauce") + emit("sizzle") + cook("chicken", "fried chicken", {.1f}, {.8f})},
              {509, emit("bubbles") + appear("filling", {.7f, .2f}) + ShowSteps{{Do::Scale, "wrapper", {0, .2f}, {.7f}, {1, 1}}}},
              {516, appear("milk") + appear("fish") + ShowSteps{{Do::Scale, "milk", {.1f}, {.8f}, {1, .7f}}}}},
    .stockSize = 3};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 36, .chef = {749, 172}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {681, 245}, .z = 11,
                .tick = {681, 245}, .rear = true},
               {.id = 37, .chef = {833, 188}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {777, 265}, .z = 11,
                .tick = {777, 265}, .opensAt = 2, .rear = true}},
    .dishAt = {0, -25}};

// The ids are those of raws in the menu. These eight are just what the dishes that open need; 52,
// 54, 55 and 58 serve only dishes marked never and have no place on the shelf. The names are the
// words for the player and fill {name} in the stepTexts of kitchen12: 51 reads "Get The Eggs",
// while 61 has no "The" and reads "Get Pork Intestine". The second point of a row is one of two:
// {309, 80} for raws on the left and {967, 191} for those on the right. This row, like the others,
// must stay above kitchen12, which lists it in its stations.
const ShelfRow shelf{.raws = {
    {51, "Eggs", {54, 458}, {309, 80}, 2},
    {53, "Other Ingredients", {61, 325}, {309, 80}, 2},
    {56, "Chicken Pieces", {192, 337}, {309, 80}, 1},
    {57, "Buko", {1024, 280}, {967, 191}, 1},
    {59, "Pandan Leaf", {1098, 357}, {967, 191}, 1},
    {60, "Fish", {173, 465}, {309, 80}, 2},
    {61, "Pork Intestine", {1085, 452}, {967, 191}, 1},
    {62, "Potatoes", {1035, 373}, {967, 191}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen12{
    .truck = 12, .smallerDishes = true,
    .chefAt = {885, 18}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck12_BGBac.png", {568, 320}, 0},
                {.picture = "NEW_PATruck12_BG_Light.png", .idle = rocks(3, 2), .anchor = {.5f, 1}, .pieces = {{981, 746}, {280, 746}}},
                {"", "RA_NEW_PATruck12_BG.png", {568, 320}, 10},
                {"", "NEW_FT12_Oven_1.png", {513, 200}, 11},
                {"", "RA_NEW_PATruck12_DustbeenTop.png", {568, 320}, 12},
                {"", "NEW_FT12_Oven_2.png", {513, 200}, 14},
                {"", "RA_NEW_PATruck12_BGFrontTop.png", {568, 320}, 50},
                {"coil", "NEW2_PATruck12_BG_Coil.png", {1116, 133}, 50},
                {.picture = "FT12_LechonFireParticle2.plist", .at = {114, 70}, .on = "coil", .clipped = true},
                {.picture = "FT12_LechonFireParticle.plist", .at = {114, 70}, .on = "coil", .clipped = true, .item = 1010, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {945, 197}, .facing = 1, .picture = "NEW_PATruck12_Dustbeen.png", .at = {893, 252}, .z = 10,
                .anchor = {.5f, 0}, .tick = {893, 291}, .rear = true},
    .stations = {coconut, wine, grill, oven, lechon, deepPan, firstHaloHalo, secondHaloHalo, fryingPan, shelf, storage},
    .customerTapsAbove = 370, .dustbinTapsBelow = 323,
    .uncountedDishes = {512, 514},
    .wording = Wording::Middle,
    .stepTexts = {{34, "Tap On The Wine Glass"},
                  {51, "Get The {name}"},
                  {53, "Now Get The {name}"},
                  {56, "Get The {name}"},
                  {57, "Get The {name}"},
                  {59, "Now Get The {name}"},
                  {60, "Take The {name}"},
                  {61, "Get {name}"},
                  {62, "Now Get The {name}"},
                  {1010, "Tap On Suckling Pig"},
                  {1011, "Tap On The Wine Bottle"}}};

// clang-format on

}  // namespace game
