// Truck 6, Eid: the chef carries the ingredients to the machines, and a jug pours rose syrup at a tap. Dates,
// oruk, seekh kababs, kofta, biryani and the deep fryer's malpua are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// The pieces come up in the oil and turn brown.
ShowSteps riseInOil(std::string_view raw, std::string_view fried) {
    // The three steps have an empty start, so they begin together and overlap instead of running
    // in turn. A When is a share of the cooking time plus seconds: in a 10 second cook {.3f} lasts
    // 3 seconds and {.1f} lasts 1. The raw piece must appear first, since karahi declares it
    // Look::Hidden. The fried one is declared Look::Clear and hangs on the raw one, so it needs
    // just its fade and is carried along by the Move. {0, 8} is an offset, not a position: a piece
    // lying at (72, 40) ends at (72, 48).
    return appear(raw) + ShowSteps{{Do::Move, raw, {}, {.3f}, {0, 8}}, {Do::FadeIn, raw, {}, {.1f}}, {Do::FadeIn, fried, {}, {.3f}}};
}

// There is no start argument, so the fade begins with the show, and a caller that wants one layer
// to ripen after another gives it a longer fade. Write {0, .2f} for a fixed fifth of a second and
// {.8f} for a share of the cooking: in a 10 second cook the browned side of the roti in fryingPan
// takes 8 seconds, while the roti itself is there after 0.2. appear comes first because nearly all
// the parts passed here are declared Look::Hidden, and a fade alone is not what brings such a part
// on. The name must match a part of the same row.
ShowSteps fadeIn(std::string_view who, When length) { return appear(who) + ShowSteps{{Do::FadeIn, who, {}, length}}; }

// ---- On the counter ----

// With the second place, the picture of a double grill covers the single one.
const CookerRow grill{
    .item = 1006, .dishes = {507, 508, 515},
    .places = {{.id = 28, .chef = {896, 174}, .facing = 2, .picture = "NEW_FT6_GrillSingle_1.png", .at = {756, 369}, .z = 13,
                .tick = {780, 387}, .bubble = {781, 386}, .ring = {766, 335}, .rear = true, .taps = {725, 320, 120, 105}, .finger = {756, 369}},
               {.id = 29, .chef = {896, 174}, .facing = 2, .picture = "NEW_FT6_Grill_1.png", .at = {818, 370}, .z = 13,
                .tick = {897, 393}, .bubble = {898, 390}, .ring = {870, 395}, .opensAt = 3, .rear = true, .taps = {845, 320, 120, 105}}},
    .parts = {{.picture = "FT6GrillYellowSmall.plist", .at = {111, 57}, .place = 0},
              {.picture = "FT6GrillRedSmall.plist", .at = {111, 57}, .place = 0},
              {.picture = "NEW_FT6_GrillSingle_2.png", .z = 5, .place = 0},
              {.picture = "FT6GrillYellow.plist", .at = {174, 55}, .place = 1},
              {.picture = "FT6GrillRed.plist", .at = {174, 55}, .place = 1},
              {.picture = "NEW_FT6_Grill_2.png", .z = 5, .place = 1},
              {.name = "grate", .at = {790, 380}, .z = 15, .on = "kitchen", .place = 0},
              {.name = "grate", .at = {904, 386}, .z = 15, .on = "kitchen", .place = 1},
              {.name = "chicken", .picture = "NEW_PA6R_Tangdi_Kabab_1_{piece1}.png", .on = "grate", .look = Look::Hidden, .idle = jiggles({1, 1}, .35f), .count = 3},
              {"grilled chicken", "NEW_PA6R_Tangdi_Kabab_2_{piece1}.png", Middle, 5, "chicken", Look::Clear},
              {.name = "lamb", .picture = "NEW_PA6R_Roast_Lamb_1_{piece1}.png", .on = "grate", .look = Look::Hidden, .idle = jiggles({1, 1}, .35f), .count = 3},
              {"roast lamb", "NEW_PA6R_Roast_Lamb_2_{piece1}.png", Middle, 5, "lamb", Look::Clear},
              {.name = "kabab", .picture = "PA6R_Seekh_Kababs_1_{piece1}.png", .on = "grate", .look = Look::Hidden, .idle = jiggles({1, 1}, .35f), .count = 3},
              {"grilled kabab", "PA6R_Seekh_Kababs_2_{piece1}.png", Middle, 5, "kabab", Look::Clear},
              {.name = "smoke", .picture = "FT6_PotStove_Smoke.plist", .at = {845, 386}, .z = 16, .on = "kitchen", .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT6_PotStove_Smoke.plist", .at = {946, 393}, .z = 16, .on = "kitchen", .look = Look::Stopped, .place = 1}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {507, cook("chicken", "grilled chicken", {}, {.5f})},
              {508, cook("lamb", "roast lamb", {}, {.5f})},
              {515, cook("kabab", "grilled kabab", {}, {.5f})}},
    .stockSize = 3};

// The lid slides on, the pot heaves, and at the end it whistles.
constexpr When whistles{1, -1.5f}, whistle{0, 1.5f};
// The show under 0 goes with either dish, and the one under the dish's id adds its filling. The
// lid is placed at (135, 38) and moved by (-40, -15), which lands it on its own .at of (95, 23),
// so change these three together. whistles serves twice: as the length of the heaving and as the
// start of steam, sound and weight. In a 10 second cook the pot heaves until 8.5 seconds, then
// whistles for 1.5. Weight and steam hang on the lid and slide with it. The weight is anchored at
// its foot, so its scaling stretches it upwards.
const CookerRow cooker{
    .item = 1004, .dishes = {504, 513},
    .places = {{.id = 21, .chef = {580, 123}, .facing = 1, .picture = "NEW_FT6_Cooker_1.png", .at = {644, 331}, .z = 14, .anchor = {.5f, .2f},
                .tick = {640, 370}, .bubble = {643, 375}, .ring = {617, 362}, .rear = true, .scale = {.95f, .95f}, .finger = {644, 371}},
               {.id = 22, .chef = {667, 152}, .facing = 1, .picture = "NEW_FT6_Cooker_1.png", .at = {509, 306}, .z = 14, .anchor = {.5f, .2f},
                .tick = {506, 360}, .bubble = {508, 353}, .ring = {484, 337}, .opensAt = 3, .rear = true}},
    .parts = {{"stove",  "NEW_FT6_Cooker_Base.png", {-12, 2}, 13, "here"},
              flame({75, 58}, 13, "stove", .8f, QuickFire),
              {"rice",   "NEW_FT6_Cooker_Rice.png", {48, 72}, 13, "", Look::Hidden},
              {"aseeda", "NEW_FT6_Cooker_Asseda.png", {48, 72}, 13, "", Look::Hidden},
              {"",       "NEW_FT6_Cooker_2.png", Middle, 13},
              {.name = "lid", .picture = "NEW_FT6_Cooker_3.png", .at = {95, 23}, .z = 13, .anchor = {.9f, .2f}},
              {.name = "weight", .picture = "NEW_FT6_Cooker_4.png", .at = {50, 92}, .z = 13, .on = "lid", .anchor = {.5f, 0}},
              {"steam",  "FT6_Cooker_Citi_Smoke.plist", Middle, -1, "lid", Look::Stopped}},
    .shows = {{0, sound("thick boil_level 2.mp3") + work("", pulses({1, 1.1f}, .25f), {}, whistles) + emit("steam", whistles, whistle) +
                  ShowSteps{{Do::Place, "lid", {}, {}, {135, 38}}, {Do::Move, "lid", {}, {0, .2f}, {-40, -15}},
                            {Do::Sound, "rice boil release_level 1.mp3", whistles, whistle}, {Do::Scale, "weight", whistles, {0, .1f}, {1, 1.2f}}}},
              {504, appear("rice")},
              {513, appear("aseeda")}},
    .stockSize = 3};

// From level 26 it stands in the second cooker's place. No level unlocks it, so it leaves the taps to the cooker.
const CookerRow deepFryer{
    .item = 1008, .dishes = {510},
    .places = {{.id = 32, .picture = "DeepFryer_Base.png", .at = {499, 312}, .opensAt = -1, .toLevel = 0, .fromTruckLevel = 26,
                .taps = {Off.x, Off.y, 1, 1}},
               {.id = 32, .chef = {558, 111}, .facing = 2, .picture = "DeepFryer_Base.png", .at = {499, 312}, .z = 13,
                .tick = {495, 313}, .bubble = {500, 315}, .ring = {504, 313}, .stock = {{474, 324}, {531, 300}}, .rear = true}},
    .parts = {{"", "DeepFryer_Oil.png", Middle, 13},
              {.name = "dough", .picture = "PA6R_Flour_Dough_2_{piece1}.png", .z = 13, .look = Look::Hidden, .idle = jiggles({.5f, .5f}, .35f),
               .pieces = {{56, 41}, {62, 41}, {62, 46}}}},
    .shows = {{510, sound("left corner food_level 1.mp3") + fadeIn("dough", {0, .1f})}},
    .burns = false, .stockSize = 3};

// Shared by the raw kabab, samosa, oruk and dough in karahi, so a change here alters how all four
// bob. The fried pictures get no idle of their own: each sits in the Middle of its raw piece and
// is carried by it. That keeps the brown picture exactly over the raw one while it fades in; a
// second, separate jiggle on the fried part would pull the two apart.
constexpr Idle floats = jiggles({1, 1}, .4f, 2);
// The bowl is built in layers: stove and moving oil at z 13, flame and bubbles at 14, food at 15,
// and the front of the bowl at 100, so that the pieces look sunk in it. A new food has to stay
// between oil and bowl front. The oil runs through 17 frames of .03 seconds, about half a second a
// round. {piece1} numbers the pieces from 1, so .count must agree with the pictures there are: the
// samosa has 2, the others 3. Dish 519 is no order in itself but the recipe of 510, and its fried
// picture is the one deepFryer starts from.
const CookerRow karahi{
    .item = 1007, .dishes = {506, 505, 509, 519},
    .places = {{.id = 30, .chef = {357, 21}, .facing = 2, .picture = "NEW_FT6_Karahi_Bowl.png", .at = {216, 253}, .z = 14,
                .tick = {217, 245}, .bubble = {220, 247}, .ring = {181, 232}, .rear = true, .finger = {216, 253}},
               {.id = 31, .chef = {458, 85}, .facing = 2, .picture = "NEW_FT6_Karahi_Bowl.png", .at = {360, 301}, .z = 14,
                .tick = {363, 295}, .bubble = {363, 293}, .ring = {330, 276}, .opensAt = 3, .rear = true, .scale = {.95f, .95f}}},
    .parts = {{"", "NEW_FT6_Karahi_Stove.png", {6, -29}, 13, "here"},
              flame({3, -35}, 14, "here", .9f, QuickFire),
              {.at = {74, 44}, .z = 13, .idle = plays("NEW_KarahiOil_Frame_%d.png", 1, 17, .03f)},
              {"", "FT6_Pan_Bubble.plist", {74, 32}, 14},
              {.name = "kabab", .picture = "NEW_PA6R_Shami_Kabab_1_{piece1}.png", .at = {72, 40}, .z = 15, .look = Look::Hidden, .idle = floats, .count = 3},
              {"fried kabab", "NEW_PA6R_Shami_Kabab_2_{piece1}.png", Middle, 15, "kabab", Look::Clear},
              {.name = "samosa", .picture = "NEW_PA6R_Chicken_Samosa_1_{piece1}.png", .at = {72, 40}, .z = 15, .look = Look::Hidden, .idle = floats, .count = 2},
              {"fried samosa", "NEW_PA6R_Chicken_Samosa_2_{piece1}.png", Middle, 15, "samosa", Look::Clear},
              {.name = "oruk", .picture = "PA6R_Oruk_1_{piece1}.png", .at = {72, 40}, .z = 15, .look = Look::Hidden, .idle = floats, .count = 3},
              {"fried oruk", "PA6R_Oruk_2_{piece1}.png", Middle, 15, "oruk", Look::Clear},
              {.name = "dough", .picture = "PA6R_Flour_Dough_1_{piece1}.png", .at = {72, 40}, .z = 15, .look = Look::Hidden, .idle = floats, .count = 3},
              {"fried dough", "PA6R_Flour_Dough_2_{piece1}.png", Middle, 15, "dough", Look::Clear},
              {"smoke", "FT6_PotStove_Smoke.plist", Middle, 100, "", Look::Stopped},
              {"", "NEW_FT6_Karahi_BowlTop.png", Middle, 100}},
    .shows = {{0, sound("pan deep fry_level 1.mp3") + emit("smoke")},
              {505, riseInOil("kabab", "fried kabab")},
              {506, riseInOil("samosa", "fried samosa")},
              {509, riseInOil("oruk", "fried oruk")},
              {519, riseInOil("dough", "fried dough")}},
    .stockSize = 3};

// ---- On the front table ----

const CookerRow stove{
    .item = 1003, .dishes = {503},
    .places = {{.id = 20, .chef = {280, 1}, .facing = 1, .picture = "NEW_FT6_StoveBowl.png", .at = {90, 91}, .z = 51, .anchor = {.5f, 0},
                .tick = {91, 173}, .bubble = {88, 175}, .ring = {66, 156}, .stock = {{84, 203}, {84, 156}}, .finger = {90, 171}}},
    .parts = {{"", "NEW_FT6_Stove.png", {79, 82}, 50, "kitchen"},
              flame({92, 112}, 51, "kitchen", 1, QuickFire),
              {"seviyan", "", {79, 76}, 50, "", Look::Hidden, plays("NEW_PA6R_Seviyan_Frame_%d.png", 1, 30, .03f)},
              {"smoke", "FT6_PotStove_Smoke.plist", {66, 121}, 50, "", Look::Stopped},
              {"", "NEW_FT6_StoveBowlUp.png", Middle, 50}},
    .shows = {{503, hum("soup boil_level 2.mp3") + emit("smoke") + fadeIn("seviyan", {0, .2f})}},
    .stockSize = 3};

// The handles reach up to the storage plates, and take no taps.
const CookerRow fryingPan{
    .item = 1005, .dishes = {511, 512},
    .places = {{.id = 23, .chef = {325, 1}, .facing = 1, .picture = "NEW_FryingStove1_1New.png", .at = {270, 94}, .z = 51, .anchor = {.5f, .35f},
                .tick = {267, 93}, .bubble = {268, 97}, .ring = {247, 90}, .stock = {{240, 95}, {297, 95}},
                .taps = {202, 40, 136, 100}, .finger = {270, 54}},
               {.id = 24, .chef = {429, 2}, .facing = 1, .picture = "NEW_FryingStove2_1New.png", .at = {435, 90}, .z = 51, .anchor = {.5f, .35f},
                .tick = {434, 92}, .bubble = {434, 91}, .ring = {418, 85}, .stock = {{405, 95}, {464, 95}},
                .opensAt = 3, .taps = {367, 36, 136, 100}}},
    .parts = {{.picture = "NEW_FryingStove_Base.png", .at = {336, 41}, .z = 50, .on = "kitchen", .place = 0},
              {.picture = "NEW_FryingStove_1.png", .at = {258, 65}, .z = 50, .on = "kitchen", .place = 0},
              {.picture = "NEW_FryingStove_2.png", .at = {431, 62}, .z = 50, .on = "kitchen", .place = 1},
              flame({-4, -35}, 50, "here", 1, QuickFire),
              {"roll",    "", {68, 47}, 50, "", Look::Hidden, plays("NEW_PA6R_Egg_Roll_Frame_%d.png", 1, 16, .05f)},
              {"bubbles", "FT6_Pan_Bubble.plist", Middle, 50, "", Look::Stopped},
              {.name = "oil", .picture = "NEW_PA6R_Baida_Roti_Oil.png", .at = {68, 47}, .z = 50, .look = Look::Hidden, .scale = {1.2f, 1.2f}},
              {"roti",    "NEW_PA6R_Baida_Roti_1.png", {68, 47}, 50, "", Look::Hidden, pulses({.95f, .95f}, .25f)},
              {"browned", "NEW_PA6R_Baida_Roti_2.png", Middle, 1, "roti", Look::Clear},
              {"smoke",   "FT6_PotStove_Smoke.plist", {68, 47}, 50, "", Look::Stopped},
              {"",        "NEW_FryingStove{place1}_2.png", {68, 47}, 51}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke")},
              {511, fadeIn("roll", {0, .2f})},
              {512, emit("bubbles") + fadeIn("oil", {0, .1f}) + fadeIn("roti", {0, .2f}) + fadeIn("browned", {.8f})}},
    .stockSize = 3};

// Shared by the layers of nihari, biryani and Afghani chicken in stockPot. The kofta has a wider
// jiggle of its own, {3, 2}, and the gravy and rice beneath move by playing frames, so neither
// follows a change made here. The layers of one dish share a position as well, (71, 57) for the
// biryani and (69, 64) for the chicken; keep both position and idle the same within a dish, or its
// layers stop fitting together.
constexpr Idle simmers = jiggles({1, 1}, .5f);
// Two parts are called "biryani" and two "chicken", with the spices or the crust listed between
// them. One step by name brings on both, so renaming one of a pair would leave it hidden. The
// stages come from fades of different length that start together: in a 10 second cook of 516 the
// cream is there at once, the chicken after 3 seconds and the crust after 7. Gravy serves both 514
// and 517. {place1} counts from 1, so the first place gets the Stove_1 pictures and the second
// Stove_2; swapping the places means swapping their own pictures too.
const CookerRow stockPot{
    .item = 1009, .dishes = {514, 516, 517, 518},
    .places = {{.id = 33, .chef = {625, 1}, .facing = 2, .picture = "NEW_StockPot_Stove_1_2.png", .at = {630, 83}, .z = 51,
                .tick = {628, 94}, .bubble = {630, 100}, .ring = {605, 83}, .stock = {{600, 92}, {660, 92}}, .finger = {630, 43}},
               {.id = 34, .chef = {750, 1}, .facing = 1, .picture = "NEW_StockPot_Stove_2_2.png", .at = {782, 83}, .z = 51,
                .tick = {782, 99}, .bubble = {781, 100}, .ring = {760, 85}, .stock = {{754, 92}, {814, 92}}, .opensAt = 3}},
    .parts = {{"",      "NEW_StockPot_Stove_{place1}_1.png", {-30, -73}, 50, "here"},
              {"gravy", "", {68, 64}, 48, "", Look::Hidden, plays("NEW_PA6R_Nargisi_Kofta_Frame_%d.png", 1, 16, .05f)},
              {"rice",  "", {68, 64}, 48, "", Look::Hidden, plays("NEW_PA6R_Biryani_Rice_Frame_%d.png", 1, 16, .05f)},
              {.name = "kofta", .picture = "NEW_PA6R_Nargisi_Kofta_Item_{piece1}.png", .at = {71, 68}, .z = 49, .look = Look::Hidden, .idle = jiggles({3, 2}, .5f), .count = 4},
              {.name = "nihari", .picture = "NEW_StockPotNalliNihari_Item_{piece1}.png", .at = {71, 57}, .z = 49, .look = Look::Hidden, .idle = simmers, .count = 13},
              {"biryani", "NEW_StockPot_Biryani_1.png", {71, 57}, 49, "", Look::Hidden, simmers},
              {"spices",  "NEW_StockPot_Biryani_2.png", {71, 57}, 49, "", Look::Hidden, simmers},
              {"biryani", "NEW_StockPot_Biryani_3.png", {71, 57}, 49, "", Look::Hidden, simmers},
              {"cream",   "NEW_StockPoy_AfghaniChicken_1.png", {69, 64}, 49, "", Look::Hidden, simmers},
              {"chicken", "NEW_StockPoy_AfghaniChicken_2.png", {69, 64}, 49, "", Look::Hidden, simmers},
              {"crust",   "NEW_StockPoy_AfghaniChicken_3.png", {69, 64}, 49, "", Look::Hidden, simmers},
              {"chicken", "NEW_StockPoy_AfghaniChicken_4.png", {69, 64}, 49, "", Look::Hidden, simmers},
              {"bubbles", "FT6_PotStove_Bubble.plist", {68, 56}, 49, "", Look::Stopped},
              {"smoke",   "FT6_PotStove_Smoke.plist", {71, 50}, 49, "", Look::Stopped},
              {"",        "NEW_StockPot_Stove_{place1}_3.png", Middle, 50}},
    .shows = {{0, sound("soft boil_level 1.mp3") + emit("bubbles") + emit("smoke")},
              {514, appear("gravy") + appear("kofta")},
              {516, appear("cream") + fadeIn("chicken", {.3f}) + fadeIn("crust", {.7f})},
              {517, appear("gravy") + fadeIn("nihari", {.15f})},
              {518, appear("rice") + fadeIn("biryani", {.3f}) + fadeIn("spices", {.8f})}},
    .stockSize = 3};

// It is tapped where it stands, not where it pours. A lesson doesn't hurry it.
const PourerRow jug{
    .item = 1002, .dishes = {502},
    .source = {.id = 25, .chef = {964, 9}, .facing = 1, .picture = "NEW_Pot_Jug_2.png", .at = {1080, 72}, .z = 52, .anchor = {.5f, 0},
               .tick = {1089, 147}, .ring = {1119, 117}, .taps = {1025, 72, 110, 150}, .finger = {1080, 152}},
    .glasses = {{.id = 26, .chef = {924, 1}, .facing = 1, .picture = "NEW_Pot_Glass_1.png", .at = {914, 80}, .z = 51, .anchor = {.5f, 0},
                 .tick = {914, 127}, .finger = {914, 130}},
                {.id = 27, .chef = {924, 1}, .facing = 2, .picture = "NEW_Pot_Glass_1.png", .at = {971, 80}, .z = 51, .anchor = {.5f, 0},
                 .tick = {969, 128}, .opensAt = 3}},
    .parts = {{"shadow", "NEW_Pot_Jug_1.png", {41, -11}, -1},
              {"",       "NEW_Pot_Jug_3.png", Middle, 50},
              {"",       "NEW_Pot_Jug_4New.png", {63, 84}, 50}},
    .glassParts = {{.picture = "NEW_Pot_Glass_Pad.png", .at = {950, 81}, .z = 50, .on = "kitchen", .place = 0},
                   {"sparkle", "FT6_GlassParticleNew.plist", {31, 158}, 0, "", Look::Stopped},
                   {.name = "stream", .picture = "JugStream.png", .at = {37, 163}, .look = Look::Hidden, .anchor = {.5f, 1}},
                   {"",        "NEW_Pot_Glass_2.png", Middle, 50},
                   {.name = "syrup", .picture = "NEW_Pot_Glass_3.png", .z = 50, .look = Look::Ready, .gauge = true},
                   {"",        "FT6JuicerGlassBottomToTop.plist", {24, 30}, 0, "syrup"},
                   {"",        "FT6JuicerGlassTop.plist", {24, 72}, 51, "", Look::Ready},
                   {"",        "NEW_Pot_Glass_4.png", Middle, 50}},
    .show = {{Do::Vanish, "shadow"}},
    .pourShow = {{Do::Sound, "tea pour_level 1.mp3", {0, .2f}, {1, -.2f}}},
    .glassShow = appear("stream") + emit("sparkle") + appear("syrup") + ShowSteps{{Do::Fill, "syrup"}},
    .fill = Fill::InTurn, .emptyTappable = false, .noSpace = {1045, 202}, .spout = {120, 61}, .tilt = -30, .travel = .6f, .lessonTime = 5};

// ---- Below the counter, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 35, .chef = {495, 59}, .facing = 1, .picture = "NEW_PA6_StoragePlate.png", .at = {472, 188}, .z = 16,
                .tick = {472, 188}, .rear = true},
               {.id = 36, .chef = {634, 86}, .facing = 1, .picture = "NEW_PA6_StoragePlate.png", .at = {586, 225}, .z = 16,
                .tick = {586, 225}, .opensAt = 2, .rear = true}}};

// The ids are those of raws and of the recipes in menu.cpp. Off keeps an ingredient out of reach
// while its row stays: 51, 54 and 55 are used by dishes 501, 509 and 515 alone, and none of these
// opens. Before such a dish is brought back, its ingredient needs a real position here. The short
// rows go by field order: id, name, position, where the chef stands, facing, and for the dates the
// dish they become, 501. Rows that set .z name every field, because C++ doesn't let one
// initializer mix named and unnamed fields. The z of 14 is also that of the freezer picture.
const ShelfRow shelf{
    .raws = {{51, "Dates", Off, {335, 30}, 2, 501},
             {52, "Egg", {58, 461}, {335, 30}, 2},
             {53, "Kabab", {49, 325}, {335, 30}, 2},
             {54, "Oruk", Off, {335, 30}, 2},
             {55, "Kabab Rolls", Off, {335, 30}, 2},
             {.raw = 56, .name = "Chicken", .at = {1076, 443}, .chef = {973, 160}, .facing = 2, .z = 14},
             {.raw = 57, .name = "Lamb", .at = {1076, 363}, .chef = {973, 160}, .facing = 1, .z = 14},
             {58, "Flour", {957, 281}, {898, 166}, 1},
             {.raw = 59, .name = "Rice", .at = {1061, 273}, .chef = {989, 151}, .facing = 1, .z = 14},
             {60, "Samosa", {178, 482}, {335, 30}, 1},
             {61, "Vermicelli", {852, 274}, {809, 143}, 1},
             {62, "Veg Masala", {170, 352}, {335, 30}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen6{
    .truck = 6, .smallerDishes = true, .stockFit = 50,
    .chefAt = {557, 143},
    .scenery = {{"", "RA_NEW_PATruck6_BGBac.png", {570, 320}, 0},
                {"", "RA_NEW_PATruck6_BG.png", {568, 320}, 10},
                {"", "NEW_FT6_Freezer.png", {1062, 420}, 14},
                {"", "RA_NEW_PATruck6_BGFrontTop.png", {568, 320}, 14},
                {"", "Freezefog.plist", {1118, 474}, 14},
                {"", "RA_NEW_PATruck6_BGFront.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {685, 152}, .facing = 2, .picture = "NEW_PATruck6_Dustbeen1.png", .at = {734, 226}, .z = 10,
                .anchor = {.5f, 0}, .tick = {738, 262}, .rear = true},
    .stations = {jug, grill, cooker, deepFryer, karahi, stove, fryingPan, stockPot, shelf, storage},
    .counterChef = {{483, 106}, {542, 129}, {695, 172}, {799, 201}},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .lessonTime = 2,
    .storageHintSteps = {0},
    .lessons = {{513, {57, 58, 1004, 1004, ServeStep}},
                {515, {55, 62, 1006, 1006, ServeStep}},
                {517, {57, 62, 1009, 1009, ServeStep}}},
    .wording = Wording::Early};

// clang-format on

}  // namespace game
