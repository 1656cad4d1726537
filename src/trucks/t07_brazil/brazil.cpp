// Truck 7, Brazil: the chef carries the ingredients to the machines, even the berries to the juicers. The
// soup and what needs masala, passion fruits, bread or peanuts are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the counter ----

// Both places are pictures of the whole grill, and each has its half of it.
const CookerRow grill{
    .item = 1001, .dishes = {513, 503, 509},
    .places = {{.id = 19, .chef = {859, 172}, .facing = 2, .picture = "NEW_FT7_GrillL_1_1.png", .at = {856, 366}, .z = 13,
                .tick = {805, 380}, .bubble = {800, 378}, .ring = {782, 364}, .toLevel = 2, .rear = true, .taps = {740, 322, 170, 100}, .finger = {826, 366}},
               {.id = 19, .chef = {859, 172}, .facing = 2, .picture = "NEW_FT7_GrillL_1_1.png", .at = {856, 366}, .z = 13,
                .tick = {805, 380}, .bubble = {800, 378}, .ring = {782, 364}, .opensAt = 3, .rear = true, .taps = {740, 322, 118, 100}, .finger = {826, 366}},
               {.id = 20, .chef = {859, 172}, .facing = 1, .picture = "NEW_FT7_GrillL_2_1.png", .at = {856, 366}, .z = 13,
                .tick = {915, 380}, .bubble = {915, 385}, .ring = {899, 375}, .opensAt = 3, .rear = true, .taps = {858, 322, 118, 100}}},
    .parts = {{"", "NEW_FT7_GrillL_{place1}_2.png", Middle, 5},
              {.name = "coals", .at = {81, 58}, .place = 0},
              {.name = "coals", .at = {182, 64}, .place = 1},
              {"", "FT7GrillYellowSmall.plist", Middle, 0, "coals"},
              {"", "FT7GrillRedSmall.plist", Middle, 0, "coals"},
              {.name = "grate", .at = {88, 59}, .z = 50, .place = 0},
              {.name = "grate", .at = {198, 61}, .z = 50, .place = 1},
              {"sausage", "Linguica_Raw.png", {-15, -10}, 0, "grate", Look::Hidden, pulses({1.02f, 1.02f}, .5f)},
              {"grilled sausage", "Linguica_Fried.png", Middle, 5, "sausage", Look::Clear},
              {"meat",    "NEW_Picanha_Raw_1.png", Middle, 0, "grate", Look::Hidden, pulses({1.03f, 1.03f}, .5f)},
              {"grilled meat", "NEW_Picanha_Fried_2.png", Middle, 5, "meat", Look::Clear},
              {"slice",   "NEW_Picanha_Raw_2.png", Middle, 6, "meat"},
              {"grilled meat", "NEW_Picanha_Fried_1.png", Middle, 5, "slice", Look::Clear},
              {.name = "corn", .picture = "NEW_Corn_Raw_{piece1}.png", .z = 50, .look = Look::Hidden, .idle = pulses({1.01f, 1.01f}, .5f),
               .turn = -45, .pieces = {{81, 74}, {91, 48}}, .place = 0},
              {.name = "corn", .picture = "NEW_Corn_Raw_{piece1}.png", .at = {180, 62}, .z = 50, .look = Look::Hidden, .idle = pulses({1.01f, 1.01f}, .5f),
               .count = 2, .place = 1},
              {"grilled corn", "NEW_Corn_Fried_{piece1}.png", Middle, 5, "corn", Look::Clear},
              {.name = "smoke", .picture = "FT7_GrillSmoke.plist", .at = {79, 29}, .z = 50, .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT7_GrillSmoke.plist", .at = {178, 29}, .z = 50, .look = Look::Stopped, .place = 1}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {503, cook("meat", "grilled meat", {.2f}, {.6f})},
              {509, cook("sausage", "grilled sausage", {.2f}, {.6f})},
              {513, cook("corn", "grilled corn", {.2f}, {.6f})}},
    .stockSize = 3};

const CookerRow mixupPlace{
    .item = 1002, .dishes = {511, 508},
    .places = {{.id = 21, .chef = {665, 153}, .facing = 2, .picture = "NEW_Ft7_Mat_1.png", .at = {78, 65}, .z = 15,
                .tick = {600, 335}, .bubble = {597, 335}, .ring = {581, 330}, .rear = true, .on = "mat"},
               {.id = 22, .chef = {744, 160}, .facing = 1, .picture = "NEW_Ft7_Mat_2.png", .at = {171, 82}, .z = 15,
                .tick = {690, 350}, .bubble = {697, 346}, .ring = {690, 336}, .opensAt = 3, .rear = true, .on = "mat"}},
    .parts = {mixingCloud()},
    .shows = {{0, mix()}},
    .burns = false, .stockSize = 3, .bareStock = true};

// The pan jerks up and the grains fly and turn over, as often as the time allows.
ShowSteps tossGrains() {
    // The list starts empty and grows by five steps a toss, two for the squash, one for the jump
    // of the pan and two for the grains, so four tosses give twenty steps. The steps carry their
    // own start times, so tosses follow one another by those times and not by their place in the
    // list.
    ShowSteps steps;
    // The starts are 1.21 seconds apart and a toss lasts .6, so the pan rests for .61 seconds in
    // between, and the last toss ends at 4.43. Keep the starts more than .6 apart: with less, a
    // new squash and jump would begin while the last ones are still running on the same parts.
    for (const float second : {.2f, 1.41f, 2.62f, 3.83f}) {
        // The first number of a When is a share of the cooking time and the second adds seconds.
        // The share is 0 in all four, so a toss keeps its pace however long the dish takes. The
        // second half starts .3 after the first and lasts .3, so it ends together with the whole:
        // for the toss at 1.41, up is 1.41, down is 1.71, and both end at 2.01.
        const When up{0, second}, down{0, second + .3f}, half{0, .3f}, whole{0, .6f};
        // The pan goes up by 30 and the grains by 60 in the same .6 seconds, so the grains part
        // from the pan and come down with it. The height shrinks to .7 in the first half and must
        // go back to 1 in the second, since the next toss starts from whatever scale this one
        // leaves. The grains turn through a full 360, so they land as they lay.
        steps = steps + ShowSteps{{Do::Jump, "", up, whole, {0, 30}},
                                  {Do::Scale, "", up, half, {1, .7f}}, {Do::Scale, "", down, half, {1, 1}},
                                  {.what = Do::Jump, .who = "grain", .from = up, .length = whole, .to = {0, 60}, .apart = .02f},
                                  {.what = Do::Turn, .who = "grain", .from = up, .length = whole, .to = {360}, .apart = .02f}};
    }
    // The caller adds these steps to the others of dish 515 with +, so the tossing runs alongside
    // the sound and the toasting. The steps address a part named "grain", which only the pan's row
    // has; used in another row, they would need a part of that name there.
    return steps;
}

// The raw parts start hidden and no show calls appear() for the grains or the sandwich, so it is
// cook() that brings them out and then fades the done picture in over them. For the grains it
// starts at .5 and takes .2 of the time: 5 to 7 seconds in a dish of ten. The stove has .place = 0
// so that it is drawn once for both pans. {place1} counts from one, so the second pan, picture
// NEW_FT7_Pan_2_1.png, gets the rim NEW_FT7_Pan_2_2.png.
const CookerRow pan{
    .item = 1003, .dishes = {515, 516, 517},
    .places = {{.id = 23, .chef = {432, 93}, .facing = 2, .picture = "NEW_FT7_Pan_1_1.png", .at = {411, 261}, .z = 15, .anchor = {.9f, .2f},
                .tick = {353, 302}, .bubble = {357, 304}, .ring = {328, 279}, .rear = true},
               {.id = 24, .chef = {432, 93}, .facing = 1, .picture = "NEW_FT7_Pan_2_1.png", .at = {526, 292}, .z = 15, .anchor = {.9f, .2f},
                .tick = {472, 334}, .bubble = {472, 335}, .ring = {450, 310}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "NEW_FT7_PanStove.png", .at = {408, 293}, .z = 14, .on = "kitchen", .place = 0},
              {.name = "galinhada", .picture = "NEW_galinhada_Frame_{piece1}.png", .at = {57, 59}, .z = 1, .look = Look::Hidden, .count = 4},
              {"sandwich", "HamCheeseSandwich_Raw.png", {58, 66}, 1, "", Look::Hidden, jiggles({5, 6}, .6f)},
              {.at = {37, 29}, .z = -1, .on = "sandwich", .idle = plays("FT4BreadOilFrame%d.png", 1, 11, .1f), .scale = {.7f, 1}, .turn = 141},
              {"toast",   "HamCheeseSandwich_Fried.png", Middle, 1, "sandwich", Look::Clear},
              {.name = "grain", .picture = "NEW_FT7_RiceStove_WhiteRice{piece1}.png", .z = 1, .look = Look::Hidden,
               .pieces = {{79, 73}, {56, 81}, {55, 63}, {82, 56}, {33, 67}, {31, 50}, {58, 41}}},
              {"toasted grain", "NEW_FT7_RiceStove_YellowRice{piece1}.png", Middle, 1, "grain", Look::Clear},
              {"rim",     "NEW_FT7_Pan_{place1}_2.png", Middle, 57},
              {"bubbles", "FT7_PanBubble.plist", {57, 59}, -1, "rim", Look::Stopped},
              {"smoke",   "FT7_PanSmoke.plist", {57, 59}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {515, sound("impact fry_level 2.mp3") + cook("grain", "toasted grain", {.5f}, {.2f}) + tossGrains()},
              {516, sound("soft fry_level 1.mp3") + emit("bubbles") + appear("galinhada")},
              {517, sound("impact fry_level 2.mp3") + cook("sandwich", "toast", {.2f}, {.5f})}},
    .stockSize = 3};

// Fries one kind of food: the raw part turns into the fried one while it drifts upwards. Both
// arguments are names of parts in the fryer's row and have to match them letter for letter. They
// are taken as views, and both callers pass literals, which live as long as the program; a name
// built on the spot would not give that assurance.
ShowSteps riseInOil(std::string_view raw, std::string_view fried) {
    // Only the raw part is moved, because the fried one hangs on it and goes along; moving both
    // would shift the fried picture twice. The rise starts at .1 of the cooking time and takes .7
    // of it, so in a dish of ten seconds the food climbs 10 units between the first and the eighth
    // second and then stays at that height.
    return cook(raw, fried) + ShowSteps{{Do::Move, raw, {.1f}, {.7f}, {0, 10}}};
}

// There are two parts named "oil", one for each place, with different films. The pastel and the
// kibe hang on that name, so one entry for each food serves both baskets and lies in the oil of
// its own place. The three pieces of a food share one spot and differ by their pictures, numbered
// through {piece1}. The show under 0 gives the sound and smoke for either dish, and the dish's own
// show adds the food. The base is tied to place 0 and so is drawn once.
const CookerRow fryer{
    .item = 1004, .dishes = {504, 502},
    .places = {{.id = 25, .chef = {319, 24}, .facing = 2, .picture = "NEW_FT7_DeepFryer_1_1.png", .at = {127, 203}, .z = 15,
                .tick = {124, 197}, .bubble = {128, 204}, .ring = {90, 200}, .rear = true},
               {.id = 26, .chef = {319, 24}, .facing = 2, .picture = "NEW_FT7_DeepFryer_2_1.png", .at = {228, 244}, .z = 15,
                .tick = {230, 235}, .bubble = {228, 244}, .ring = {200, 240}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "NEW_FT7_DeepFrayer_Base.png", .at = {169, 195}, .z = 14, .on = "kitchen", .place = 0},
              {.name = "oil", .z = 57, .idle = plays("NEW_FT7_FryerOil_Frame_%d.png", 1, 16, .1f), .place = 0},
              {.name = "oil", .z = 57, .idle = plays("NEW_FT7_FryerOilR_Frame_%d.png", 1, 16, .1f), .place = 1},
              {.name = "pastel", .picture = "NEW_Pastel_Raw_{piece1}.png", .at = {78, 46}, .on = "oil", .look = Look::Hidden, .idle = rocks(5, .35f), .count = 3},
              {"fried pastel", "NEW_Pastel_Raw_Fried_{piece1}.png", Middle, 0, "pastel", Look::Clear},
              {.name = "kibe", .picture = "NEW_Kibe_Raw_{piece1}.png", .at = {78, 40}, .on = "oil", .look = Look::Hidden, .idle = rocks(5, .35f), .count = 3},
              {"fried kibe", "NEW_Kibe_Raw_Fried_{piece1}.png", Middle, 0, "kibe", Look::Clear},
              {"rim",   "NEW_FT7_DeepFryer_{place1}_2.png", Middle, 57},
              {.picture = "FT7_FryerBubble.plist", .at = {80, 49}, .z = -1, .on = "rim", .turn = -60},
              {"smoke", "FT7_FryerSmoke.plist", {84, 34}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("smoke")},
              {502, riseInOil("kibe", "fried kibe")},
              {504, riseInOil("pastel", "fried pastel")}},
    .stockSize = 3};

// ---- On the front table ----

const CookerRow soup{
    .item = 1005, .feed = Feed::Tap, .dishes = {514},
    .places = {{.id = 27, .chef = {292, 1}, .facing = 2, .picture = "FT7_Soup_Pot.png", .at = {76, 51}, .z = 56, .anchor = {.5f, 0},
                .tick = {69, 159}, .bubble = {74, 164}, .ring = {67, 167}}},
    .parts = {{.picture = "FT7_Soup_Stove.png", .at = {76, 32}, .z = 55, .on = "kitchen", .anchor = {.5f, 0}},
              {.at = {74, 108}, .idle = plays("FT7_SoupBowl_Frame_%d.png", 1, 16, .1f)},
              {"rim", "FT7_Soup_Pot_Top.png", Middle, 55},
              {"",    "FT7_Soup.plist", {74, 103}, 0, "rim"}},
    .shows = {{514, sound("soup boil_level 2.mp3")}}};

// The part "middle" has no picture: it is the common point on which the beans and the burghul
// hang, so moving it shifts both. The sausage bowl hangs on the beans and comes and goes with
// them, though its own look is Shown. The tick, bubble, ring and stock spots are kitchen
// coordinates and do not follow the pan, so whoever moves a pan has to shift each of them too. The
// second pan opens at 3.
const CookerRow deepPan{
    .item = 1006, .dishes = {506, 510},
    .places = {{.id = 28, .chef = {342, 0}, .facing = 1, .picture = "NEW_FT7_DeepPan_1_1.png", .at = {260, 31}, .z = 55, .anchor = {.5f, 0},
                .tick = {257, 91}, .bubble = {257, 94}, .ring = {240, 97}, .stock = {{224, 94}, {283, 94}}},
               {.id = 29, .chef = {342, 0}, .facing = 1, .picture = "NEW_FT7_DeepPan_2_1.png", .at = {428, 23}, .z = 55, .anchor = {.5f, 0},
                .tick = {424, 82}, .bubble = {426, 88}, .ring = {404, 93}, .stock = {{397, 85}, {455, 85}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT7_DeepPan_Stove.png", .at = {347, 50}, .z = 54, .on = "kitchen", .place = 0},
              flame({-2, 19}, 56, "here", 1, QuickFire),
              {.name = "middle", .z = 5},
              {"beans",   "", {0, 5}, 0, "middle", Look::Hidden, plays("NEW_Ft7_Rajma_Frame_%d.png", 1, 15, .1f)},
              {"",        "NEW_Ft7_SausaceBowl.png", Middle, 57, "beans", Look::Shown, rocks(2, 1)},
              {"burghul", "", {0, 5}, 0, "middle", Look::Hidden, plays("Ft7_PA7R_Burgul_Pilavi_%d.png", 1, 17, .1f)},
              {"rim",     "NEW_FT7_DeepPan_{place1}_2.png", Middle, 57},
              {"bubbles", "FT7_DeepPanBubble.plist", Middle, -1, "rim", Look::Stopped},
              {"smoke",   "FT7_DeepPanSmoke.plist", Middle, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("soft boil_level 1.mp3") + emit("smoke") + emit("bubbles")},
              {506, appear("beans")},
              {510, appear("burghul")}},
    .stockSize = 3};

// It heaves under its lid, which comes off with a burst of steam just before the dish is done.
constexpr When opens{.9f};
// The time when the lid comes off is used in two ways. As a start it sets off the burst, the sound
// and the vanishing of the lid; as a length, counted from the beginning, it ends the heaving. So
// the pot goes still at the very moment it opens: after 18 seconds in a dish of twenty. Change the
// constant and these stay in step. The rice or pamonha is there from the start, and the lid,
// listed last, lies over it until then.
const CookerRow cooker{
    .item = 1007, .dishes = {518, 512},
    .places = {{.id = 30, .chef = {717, 1}, .facing = 1, .picture = "NEW_FT7_Cooker_1.png", .at = {643, 18}, .z = 56, .anchor = {.5f, 0},
                .tick = {640, 106}, .bubble = {642, 97}, .ring = {620, 100}, .stock = {{615, 110}, {653, 72}}, .finger = {643, 68}},
               {.id = 31, .chef = {717, 1}, .facing = 1, .picture = "NEW_FT7_Cooker_1.png", .at = {796, 18}, .z = 56, .anchor = {.5f, 0},
                .tick = {793, 110}, .bubble = {797, 99}, .ring = {777, 100}, .stock = {{773, 110}, {812, 72}}, .opensAt = 3}},
    .parts = {{.name = "stove", .picture = "NEW_FT7_CookerStove.png", .at = {0, -27}, .z = 55, .on = "here", .anchor = {.5f, 0}},
              flame({61, 34}, 0, "stove", 1, QuickFire),
              {"",        "NEW_FT7_CookerStoveTop.png", Middle, 1, "stove"},
              {"rice",    "", Middle, 10, "", Look::Hidden, plays("NEW_FT7_CookerRice_%d.png", 1, 17, .1f)},
              {"pamonha", "NEW_FT7_Cooker_Pamonha.png", {61, 48}, 10, "", Look::Hidden, pulses({.98f, 1.02f}, .2f)},
              {"",        "NEW_FT7_Cooker_2.png", Middle, 10},
              {"steam",   "FT7_Cooker.plist", {61, 63}, 10, "", Look::Stopped},
              {"burst",   "FT7_CookerOpen.plist", {61, 63}, 10, "", Look::Stopped},
              {"lid",     "NEW_FT7_Cooker_3.png", Middle, 10}},
    .shows = {{0, sound("thick boil_level 2.mp3") + emit("steam") + emit("burst", opens) +
                  ShowSteps{{Do::Vanish, "lid", opens}, {Do::Effect, "rice boil release_level 1.mp3", opens}}},
              {512, appear("pamonha") + work("", pulses({1.02f, .9f}, .25f), {}, opens)},
              {518, appear("rice") + work("", pulses({1, 1.1f}, .25f), {}, opens)}},
    .stockSize = 3};

// The place is the jar. Its picture is much wider than it is, so each has a box to tap.
constexpr Idle whirs = pulses({.98f, 1.02f}, .075f);
// The motor and the jar get the same idle, so they shake together. Taps are x, y, width and
// height: the first box runs from 912 to 1016 and the second from 1030 to 1134, so they do not
// overlap, and a wider first box has only 14 units to grow into. Burning is off for the row, and
// in the menu both its dishes, 501 and 505, have an empty burnt picture; switching it on would
// call for pictures first.
const CookerRow juicer{
    .item = 1008, .dishes = {505, 501},
    .places = {{.id = 32, .chef = {944, 37}, .facing = 1, .picture = "NEW_Ft7_Juicer_Front.png", .at = {942, 48}, .z = 56, .anchor = {.5f, 0},
                .tick = {963, 166}, .bubble = {963, 160}, .ring = {944, 144}, .stock = {{965, 126}, {965, 168}}, .taps = {912, 40, 104, 180}, .finger = {942, 133}},
               {.id = 33, .chef = {944, 37}, .facing = 1, .picture = "NEW_Ft7_Juicer_Front.png", .at = {1056, 108}, .z = 56, .anchor = {.5f, 0},
                .tick = {1067, 223}, .bubble = {1066, 212}, .ring = {1058, 192}, .stock = {{1067, 174}, {1067, 219}},
                .opensAt = 3, .taps = {1030, 100, 104, 180}}},
    .parts = {{.name = "motor", .picture = "NEW_Ft7_Juicer_Base.png", .at = {0, -48}, .z = 55, .on = "here", .anchor = {.5f, 0}},
              {"light",  "NEW_Ft7_Juicer_Light.png", Middle, 0, "motor", Look::Hidden},
              {"jar",    "NEW_Ft7_Juicer_Back.png", Middle, -2},
              {"acai",   "", {94, 112}, 1, "jar", Look::Hidden, plays("NEW_acai_Frame_%d.png", 1, 3, .1f)},
              {"mousse", "", {94, 112}, 1, "jar", Look::Hidden, plays("moussedequeijo_Frame_%d.png", 1, 3, .1f)},
              {"",       "NEW_Ft7_Juicer_Cap.png"}},
    .shows = {{0, sound("mixer_level 1.mp3") + appear("light") + work("motor", whirs) + work("", whirs)},
              {501, appear("acai")},
              {505, appear("mousse")}},
    .burns = false, .stockSize = 3};

// ---- Below the counter, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {538, 95}, .facing = 2, .picture = "NEW_PA7_StoragePlate.png", .at = {582, 229}, .z = 16,
                .tick = {582, 229}, .rear = true},
               {.id = 35, .chef = {538, 95}, .facing = 2, .picture = "NEW_PA7_StoragePlate.png", .at = {460, 190}, .z = 16,
                .tick = {460, 190}, .opensAt = 2, .rear = true}}};

// The numbers are those of the raws in the menu, 51 to 62. The four that are Off, 52, 55, 61 and
// 62, are the ones needed only by dishes marked never there, so bringing back such a dish also
// takes a spot here for its ingredient. Rice and fruits are written with named fields because they
// set a depth of their own, .z = 15. The last entry also names dish 507, whose recipe is raw 62
// alone.
const ShelfRow shelf{
    .raws = {{51, "Burghul", {45, 479}, {307, 34}, 2},
             {52, "Veg Masala", Off, {967, 192}, 2},
             {53, "Beef", {1084, 494}, {967, 192}, 1},
             {54, "Pastel de Queijo", {56, 351}, {307, 34}, 2},
             {55, "Passion fruits", Off, {307, 34}, 2},
             {56, "sausage", {1073, 366}, {967, 192}, 1},
             {.raw = 57, .name = "Rice", .at = {887, 283}, .chef = {838, 176}, .facing = 1, .z = 15},
             {58, "Frijoada", {166, 490}, {307, 34}, 2},
             {.raw = 59, .name = "Fruits", .at = {1007, 279}, .chef = {934, 175}, .facing = 1, .z = 15},
             {60, "Corn", {161, 394}, {307, 34}, 1},
             {61, "Bread", Off, {307, 34}, 2},
             {62, "pe de moleque", Off, {307, 34}, 1, 507}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen7{
    .truck = 7, .smallerDishes = true, .stockFit = 50,
    .chefAt = {557, 143},
    .scenery = {{"", "RA_NEW_PATruck7_BGBac.png", {570, 320}, 0},
                {"", "RA_NEW_PATruck7_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck7_BGFront.png", {568, 320}, 12},
                {"", "NEW_FT7_GrillBase.png", {856, 366}, 12},
                {"", "Freezefog.plist", {1118, 474}, 14},
                {.name = "mat", .picture = "NEW_Ft7_Mat_Base.png", .at = {651, 328}, .z = 15, .item = 1002, .fromLevel = 1},
                {"", "RA_NEW_PATruck7_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {685, 152}, .facing = 1, .picture = "NEW_PATruck7_Dustbeen1.png", .at = {727, 223}, .z = 10,
                .anchor = {.5f, 0}, .tick = {731, 268}, .rear = true},
    .stations = {grill, mixupPlace, pan, fryer, soup, deepPan, cooker, juicer, shelf, storage},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .storageHintSteps = {0},
    .wording = Wording::Early};

// clang-format on

}  // namespace game
