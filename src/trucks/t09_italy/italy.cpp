// Truck 9, Italy: the chef carries the ingredients to the machines. Soup and coffee begin at a tap, and the
// cannoli are always ready. The mixer and what needs pepperoni, pasta or carrots are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

constexpr Idle bubbling = plays("Common_Bubble_%d.png", 1, 6, .1f);

// Joins two steps: the part called "water" appears, and from the given moment it fades out again.
// The name is fixed here, so a cooker that uses this needs a part called "water" that starts
// hidden; the deep fryer has a still picture under that name and the stock pot a film of fifteen
// frames. The caller chooses just the start of the fade: {.2f} for dish 510 in the fryer, {.1f}
// for 507 and 509 in the pot. The {.5f} given to the fade is the same for all three.
ShowSteps boilAway(When from) { return appear("water") + ShowSteps{{Do::FadeOut, "water", from, {.5f}}}; }

// ---- On the counter ----

// The stone oven is part of the room: its two mouths are areas to tap.
const CookerRow oven{
    .item = 1001, .dishes = {501, 502, 503, 504, 514},
    .places = {{.id = 19, .chef = {776, 180}, .facing = 2, .picture = "NEW_FT9_Oven_1.png", .at = {837, 283}, .z = 15,
                .tick = {848, 279}, .bubble = {850, 278}, .ring = {843, 289}, .rear = true, .look = Look::Clear},
               {.id = 20, .chef = {983, 188}, .facing = 2, .picture = "NEW_FT9_Oven_2.png", .at = {970, 291}, .z = 15,
                .tick = {945, 279}, .bubble = {950, 278}, .ring = {953, 289}, .opensAt = 3, .rear = true, .look = Look::Clear}},
    .parts = {{.picture = "FT9_OvenParticle.plist", .at = {825, 259}, .z = 12, .on = "kitchen", .place = 0},
              {.picture = "FT9_OvenParticle.plist", .at = {934, 261}, .z = 12, .on = "kitchen", .place = 1},
              {.name = "stone", .at = {849, 289}, .z = 12, .on = "kitchen", .place = 0},
              {.name = "stone", .at = {955, 289}, .z = 12, .on = "kitchen", .place = 1},
              {"light",      "NEW_FT9_OvenLight_{place1}.png", {0, -7}, -1, "stone", Look::Hidden, glows(255, 0, .75f)},
              {"tin",        "NEW_Ft9_OvenPlate_1.png", Middle, 0, "stone", Look::Hidden},
              {"pepperoni",  "PA9R_PepperoniPizza_Raw.png", Middle, 0, "stone", Look::Hidden},
              {"baked pepperoni", "PA9R_PepperoniPizza_Fry.png", Middle, 1, "pepperoni", Look::Clear},
              {"margherita", "NEW_PA9R_PizzaMargherita_Raw.png", Middle, 0, "stone", Look::Hidden},
              {"baked margherita", "NEW_PA9R_PizzaMargherita_Fry.png", Middle, 1, "margherita", Look::Clear},
              {"mushrooms",  "NEW_PA9R_MushroomPizza_Raw.png", Middle, 0, "stone", Look::Hidden},
              {"baked mushrooms", "NEW_PA9R_MushroomPizza_Fry.png", Middle, 1, "mushrooms", Look::Clear},
              {"lasagna",    "PA9R_Lasagna_Raw.png", Middle, 0, "stone", Look::Hidden},
              {"baked lasagna", "PA9R_Lasagna_Fry.png", Middle, 1, "lasagna", Look::Clear},
              {"parmigiana", "PA9R_Parmigiana_Oven.png", Middle, 0, "stone", Look::Hidden},
              {"tin",        "NEW_Ft9_OvenPlate_2.png", Middle, 1, "stone", Look::Hidden},
              {.picture = "NEW_FT9_Oven_Lock_1.png", .at = {852, 280}, .z = 16, .look = Look::Locked, .place = 0},
              {.picture = "NEW_FT9_Oven_Lock_2.png", .at = {950, 281}, .z = 16, .look = Look::Locked, .place = 1}},
    .shows = {{0, sound("bbq fire_level 3.mp3") + appear("light")},
              {501, brown("pepperoni", "baked pepperoni")},
              {502, brown("margherita", "baked margherita")},
              {503, brown("mushrooms", "baked mushrooms")},
              {504, appear("tin") + brown("lasagna", "baked lasagna")},
              {514, appear("tin") + appear("parmigiana")}},
    .stockSize = 3};

// No level opens it, and no recipe needs what it makes.
const CookerRow mixer{
    .item = 1004, .dishes = {519, 520, 521},
    .places = {{.id = 21, .chef = {796, 192}, .facing = 2, .picture = "FT9_Mixer_Bowl.png", .at = {614, 300}, .z = 15, .anchor = {.5f, 0}},
               {.id = 22, .chef = {796, 192}, .facing = 2, .picture = "FT9_Mixer_Bowl.png", .at = {723, 319}, .z = 15, .anchor = {.5f, 0}, .opensAt = 3}},
    .parts = {{.picture = "FT9_Mixer_Cloth.png", .at = {652, 330}, .z = 14, .on = "kitchen", .place = 0}},
    .shows = {{0, hum("whisk mix_level 2.mp3") + work("", plays("FT9_MixingBowl_%d.png", 1, 9, .1f)) + ShowSteps{{Do::Scale, "", {}, {}, {.8f, .8f}}}}},
    .burns = false, .stockSize = 3};

// With the second place it becomes a double grill. The steak jumps and comes down on its other side.
constexpr When flips{.3f}, onEdge{.3f, .5f}, halfFlip{0, .5f};
// Shared by the steak and the corn, which swell and shrink between .95 and 1.05 of their size. For
// the steak this scale sits on the part "steak", while the flip scales its holder "flipped".
// Keeping them on two parts lets both run at once; on a single part the pulse and the flip would
// fight over the same scale. The grilled pictures hang on the raw ones and so pulse along with
// them.
constexpr Idle sizzles = pulses({.95f, 1.05f}, .2f);
// Id 23 stands twice on purpose: the first row serves up to level 2 and the second from level 3,
// so one place changes its picture and tap area while keeping its id. A part's .place counts rows
// from 0, not ids, so 1 means the second row of 23, and a row put in before it would move the
// second stove. The tap areas meet without overlapping: 375 + 125 = 500, where the next begins.
// During the flip the steak's width shrinks to 0 by onEdge, the raw picture gives way to the
// grilled one there, and the width grows back, which hides the change.
const CookerRow grill{
    .item = 1002, .dishes = {505, 517},
    .places = {{.id = 23, .chef = {479, 108}, .facing = 2, .picture = "NEW_FT9_Grill_Net_1.png", .at = {430, 248}, .z = 16, .anchor = {.5f, 0},
                .tick = {441, 303}, .bubble = {438, 302}, .ring = {386, 297}, .toLevel = 2, .rear = true, .finger = {426, 279}},
               {.id = 23, .chef = {479, 108}, .facing = 2, .picture = "NEW_FT9_Grill_Net_11.png", .at = {439, 247}, .z = 16, .anchor = {.5f, 0},
                .tick = {441, 303}, .bubble = {438, 302}, .ring = {386, 297}, .opensAt = 3, .rear = true, .taps = {375, 247, 125, 110}, .finger = {426, 279}},
               {.id = 24, .chef = {634, 155}, .facing = 2, .picture = "NEW_FT9_Grill_Net_2.png", .at = {562, 280}, .z = 16, .anchor = {.5f, 0},
                .tick = {560, 339}, .bubble = {559, 335}, .ring = {529, 323}, .opensAt = 3, .rear = true, .taps = {500, 280, 125, 110}}},
    .parts = {{.picture = "NEW_FT9_GrillStove_1.png", .at = {426, 209}, .z = 15, .on = "kitchen", .anchor = {.5f, 0}, .toLevel = 2},
              {.picture = "NEW_FT9_GrillRed_1.png", .at = {426, 287}, .z = 15, .on = "kitchen", .toLevel = 2},
              {.picture = "NEW_FT9_GrillStove_2.png", .at = {493, 212}, .z = 15, .on = "kitchen", .anchor = {.5f, 0}, .place = 1},
              {.picture = "NEW_FT9_GrillRed_2.png", .at = {493, 303}, .z = 15, .on = "kitchen", .place = 1},
              {"",      "FT9GrillRedSmall.plist", Middle, -1},
              {"",      "FT9GrillYellowSmall.plist", Middle, -1},
              {"smoke", "FT7_GrillSmoke.plist", Middle, 1, "", Look::Stopped},
              {.name = "flipped", .at = {87, 61}, .z = 15},
              {"steak", "NEW_PA9R_FlorentineSteak_Raw.png", Middle, 0, "flipped", Look::Hidden, sizzles},
              {"grilled steak", "NEW_PA9R_FlorentineSteak_Fry.png", Middle, 1, "steak", Look::Clear},
              {"corn",  "NEW_PA9R_GrilledCorn_Raw_1.png", {85, 53}, 15, "", Look::Hidden, sizzles},
              {"grilled corn", "NEW_PA9R_GrilledCorn_Fry_1.png", Middle, 1, "corn", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {505, cook("steak", "grilled steak", onEdge, {}) +
                    ShowSteps{{Do::Jump, "flipped", flips, {0, 1}, {0, 20}},
                              {Do::Scale, "flipped", flips, halfFlip, {0, 1}}, {Do::Scale, "flipped", onEdge, halfFlip, {1, 1}}}},
              {517, brown("corn", "grilled corn")}},
    .stockSize = 3};

// A stand names a single dish and has no cooking shows, stock size or second place, unlike the
// cookers. The layers give the bowl its depth: the mat lies on the kitchen at 14, just under the
// bowl at 15, the shadow at -1 goes behind the bowl, the cannoli at 2 lie in it, and the second
// bowl picture at 15 covers their lower part. With .count = 8 the {piece1} in the picture name
// runs from 1 to 8, so eight numbered pictures are needed. Dish 518 is also listed in
// uncountedDishes of the kitchen below, together with the coffee.
const StandRow cannoli{
    .item = 1008, .dish = 518,
    .place = {.id = 25, .chef = {336, 79}, .facing = 2, .picture = "NEW_Ft9_siciliancannoli_Bowl_1.png", .at = {255, 180}, .z = 15,
              .anchor = {.5f, 0}, .tick = {245, 245}, .finger = {239, 231}},
    .parts = {{"", "NEW_Ft9_siciliancannoli_Mat.png", {239, 231}, 14, "kitchen"},
              {"", "NEW_Ft9_siciliancannoli_Bowl_Shadow.png", Middle, -1},
              {.picture = "NEW_Ft9_siciliancannoli_Bowl_Item_{piece1}.png", .z = 2, .count = 8},
              {"", "NEW_Ft9_siciliancannoli_Bowl_2.png", Middle, 15}}};

// ---- On the front table ----

const CookerRow soup{
    .item = 1003, .feed = Feed::Tap, .dishes = {506},
    .places = {{.id = 26, .chef = {223, 16}, .facing = 2, .picture = "NEW_FT9_Soup_Bowl_1.png", .at = {80, 92}, .z = 55, .anchor = {.5f, 0},
                .tick = {80, 175}, .bubble = {80, 175}, .ring = {70, 175}}},
    .parts = {{"stove", "NEW_FT9_Soup_Stove.png", {78, 136}, 54, "kitchen"},
              {"",      "NEW_FT9_Soup_StoveShadow.png", Middle, -1, "stove"},
              flame({71, 20}, 100, "", 1, QuickFire),
              {"soup",  "", {74, 82}, 0, "", Look::Shown, plays("NEW_FT9_Soup_Frame_%d.png", 1, 17, .05f)},
              {"",      "F9_SoupDot.plist", {68, 3}, 0, "soup"},
              {"",      "FT9_SoupBubble.plist", {68, 3}, 0, "soup"},
              {.picture = "NEW_FT9_Soup_Item_{piece1}.png", .on = "soup", .idle = jiggles({1, 0}, .3f, 4),
               .pieces = {{108, 50}, {59, 21}, {68, 12}, {105, 37}, {29, 45}, {62, 47}, {28, 26},
                          {62, 52}, {25, 48}, {79, 30}, {42, 67}, {104, 64}, {81, 62}, {49, 60}}},
              {"front", "NEW_FT9_Soup_Bowl_2.png", Middle, 15},
              {.z = -1, .on = "front", .idle = bubbling,
               .pieces = {{45, 54}, {92, 55}, {119, 68}, {129, 88}, {94, 86}, {45, 55}, {44, 89}, {26, 103}, {79, 122}, {95, 90}, {20, 82}, {111, 116}}},
              {"smoke", "FT5SoupSmoke.plist", {77, 78}, -1, "front", Look::Stopped}},
    .shows = {{506, hum("soup boil_level 2.mp3") + emit("smoke")}},
    .lessonTime = 2};

// The show under 0 runs for each dish and the one under the dish id is added to it, so bubbles and
// smoke are common while water, oil and food differ. The food lies at 8 and the pan's front at 10;
// bubbles and steam hang on that front with negative depths, which puts them behind the rim but
// over the food. The browned pictures start clear and hang on the raw ones, so they share their
// place and motion. The stove has .place = 0 because one picture serves both pans; without it the
// stove would be drawn once for each.
const CookerRow deepFryer{
    .item = 1006, .dishes = {516, 511, 510, 513},
    .places = {{.id = 27, .chef = {353, 21}, .facing = 1, .picture = "NEW_Ft9_DeepFryer_Pan_L_1.png", .at = {248, 25}, .z = 55, .anchor = {.5f, 0},
                .tick = {255, 95}, .bubble = {260, 100}, .ring = {220, 86}},
               {.id = 28, .chef = {353, 21}, .facing = 1, .picture = "NEW_Ft9_DeepFryer_Pan_L_1.png", .at = {430, 25}, .z = 55, .anchor = {.5f, 0},
                .tick = {425, 95}, .bubble = {430, 100}, .ring = {395, 86}, .opensAt = 3}},
    .parts = {{.picture = "NEW_Ft9_DeepFryer_Stove.png", .at = {327, 58}, .z = 54, .on = "kitchen", .place = 0},
              {"oil",     "", {99, 64}, 8, "", Look::Hidden, plays("NEW_FT9_DeepFryerOil_%d.png", 1, 16, .05f)},
              {"noodles", "FT9_Noodels_Frame_1.png", {86, 43}, 8, "", Look::Hidden},
              {.name = "water", .picture = "FT9_DeepFryerWater_1.png", .at = {90, 62}, .z = 8, .look = Look::Hidden, .turn = 3},
              {.name = "arancini", .picture = "NEW_PA9R_Arancini_Raw.png", .z = 8, .look = Look::Hidden, .idle = jiggles({1, 2}, .4f, 20),
               .pieces = {{70, 85}, {135, 85}, {89, 63}, {50, 45}, {113, 42}}},
              {"fried arancini", "NEW_PA9R_Arancini_Fry.png", Middle, 8, "arancini", Look::Clear},
              {"rice",    "NEW_PA9R_ItalianStyleRiceItem_1.png", {95, 58}, 8, "", Look::Hidden},
              {"fried rice", "NEW_PA9R_ItalianStyleRiceItem_Fried_1.png", Middle, 8, "rice", Look::Clear},
              {.name = "grains", .picture = "NEW_PA9R_ItalianStyleRiceItem_{piece1}.png", .z = 7, .on = "rice", .idle = hops(1, .55f), .count = 15},
              {.name = "cutlet", .picture = "NEW_PA9R_CotolettaAllaMilanese_Raw_{piece1}.png", .at = {95, 58}, .z = 8, .look = Look::Hidden, .idle = rocks(3, .3f), .count = 2},
              {"fried cutlet", "NEW_PA9R_CotolettaAllaMilanese_Fried_{piece1}.png", Middle, 8, "cutlet", Look::Clear},
              {"front",   "NEW_Ft9_DeepFryer_Pan_L_2.png", Middle, 10},
              {.at = {79, 16}, .z = 100, .on = "front", .idle = QuickFire, .scale = {1, .8f}},
              {.name = "bubbles", .z = -1, .on = "front", .look = Look::Hidden, .idle = bubbling,
               .pieces = {{36, 37}, {74, 41}, {112, 30}, {55, 66}, {96, 64}, {130, 55}, {79, 90}, {116, 83}, {152, 89}}},
              {"boiling", "FT9_DeepFryerBubble.plist", {88, 56}, -2, "front", Look::Stopped},
              {"smoke",   "FT9_DeepFryerSmoke.plist", {88, 56}, -2, "front", Look::Stopped},
              {"spitting", "FT9_OilBubble.plist", {88, 56}, -2, "front", Look::Stopped}},
    .shows = {{0, appear("bubbles") + emit("smoke")},
              {510, sound("soft boil_level 1.mp3") + emit("boiling") + appear("noodles") + boilAway({.2f})},
              {511, sound("soft fry_level 1.mp3") + emit("spitting") + appear("oil") + brown("arancini", "fried arancini")},
              {513, sound("soft fry_level 1.mp3") + emit("spitting") + appear("oil") + brown("cutlet", "fried cutlet") +
                    ShowSteps{{Do::Move, "cutlet", {.2f}, {.3f}, {0, 5}}}},
              {516, sound("impact fry_level 2.mp3") + emit("spitting") + brown("rice", "fried rice")}},
    .stockSize = 3};

// A slow sway shared by the loose pieces in the stock pot: ten of maize, nine of rice and fourteen
// of pasta. It is gentler than the cutlet's rocks(3, .3f) in the deep fryer, with a smaller swing
// and a longer time. The pieces are animated one by one, and their cooked pictures hang on them,
// so a change here moves raw and cooked alike and they stay on top of each other.
constexpr Idle sways = rocks(1, .6f);
// The anchor of {.55f, .9f} puts .at near the top of the pot, while the soup and the fryer are
// placed by their lower edge, so positions can't be copied between them. The stove hangs on "here"
// and is counted from its own pot: 656 - 8 = 648 and 169 - 88 = 81 for the first, 821 and 81 for
// the second. That gives each pot a burner without naming a place. Water at 21 covers the food at
// 20, and the pot's front at 55 covers both. Dish 508 just lets its oil and shank appear, as it
// has no cooked picture to change to.
const CookerRow stockPot{
    .item = 1005, .dishes = {507, 508, 509, 515},
    .places = {{.id = 29, .chef = {651, 29}, .facing = 1, .picture = "NEW_FT9_StockPot_Pan_1.png", .at = {656, 169}, .z = 55, .anchor = {.55f, .9f},
                .tick = {650, 90}, .bubble = {650, 100}, .ring = {600, 86}, .finger = {656, 119}},
               {.id = 30, .chef = {772, 44}, .facing = 1, .picture = "NEW_FT9_StockPot_Pan_1.png", .at = {829, 169}, .z = 55, .anchor = {.55f, .9f},
                .tick = {820, 90}, .bubble = {820, 100}, .ring = {780, 86}, .opensAt = 3}},
    .parts = {{"",      "NEW_FT9_StockPot_Stove.png", {-8, -88}, 54, "here"},
              {"oil",   "PA9R_OssoBuco_Oil.png", {79, 110}, 20, "", Look::Hidden},
              {"shank", "PA9R_OssoBuco_Raw.png", {79, 110}, 20, "", Look::Hidden, pulses({1.05f, .95f}, .3f)},
              {.name = "maize", .picture = "NEW_PA9R_Polenta_Item_{piece1}.png", .at = {79, 110}, .z = 20, .look = Look::Hidden, .idle = sways, .count = 10},
              {"polenta", "NEW_PA9R_Polenta_Item_Fried_{piece1}.png", Middle, 20, "maize", Look::Clear},
              {.name = "rice", .picture = "NEW_PA9R_MushroomRisotto_Item_{piece1}.png", .at = {79, 110}, .z = 20, .look = Look::Hidden, .idle = sways, .count = 9},
              {"risotto", "NEW_PA9R_MushroomRisotto_Item_Fried_{piece1}.png", Middle, 20, "rice", Look::Clear},
              {.name = "pasta", .picture = "PA9R_CheeseTortellini_Raw_{piece1}.png", .at = {79, 110}, .z = 20, .look = Look::Hidden, .idle = sways, .count = 14},
              {"tortellini", "PA9R_CheeseTortellini_Fried_{piece1}.png", Middle, 20, "pasta", Look::Clear},
              {"water", "", {80, 105}, 21, "", Look::Hidden, plays("NEW_FT9_StockPotWater_%d.png", 1, 15, .05f)},
              {"front", "NEW_FT9_StockPot_Pan_2.png", Middle, 55},
              flame({80, 57}, 100, "front", 1, QuickFire),
              {"smoke", "FT9_DeepFryerSmoke.plist", {66, 24}, -2, "front", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {507, sound("soft boil_level 1.mp3") + brown("maize", "polenta") + boilAway({.1f})},
              {508, sound("soft fry_level 1.mp3") + appear("oil") + appear("shank")},
              {509, sound("soft boil_level 1.mp3") + brown("rice", "risotto") + boilAway({.1f})},
              {515, sound("soft fry_level 1.mp3") + brown("pasta", "tortellini")}},
    .stockSize = 3};

// The pot leaves its burner and goes from cup to cup.
const PourerRow coffee{
    .item = 1007, .dishes = {512},
    .source = {.id = 33, .chef = {942, 1}, .facing = 1, .picture = "NEW_FT9_Coffee_Machine_2.png", .at = {1091, 140}, .z = 56,
               .ring = {1123, 124}, .finger = {1091, 210}},
    .glasses = {{.id = 31, .chef = {942, 1}, .facing = 1, .picture = "NEW_FT9_Coffee_Cup_2.png", .at = {964, 106}, .z = 55,
                 .tick = {960, 109}, .finger = {964, 126}},
                {.id = 32, .chef = {942, 1}, .facing = 1, .picture = "NEW_FT9_Coffee_Cup_2.png", .at = {1012, 146}, .z = 54,
                 .tick = {1008, 147}, .opensAt = 3}},
    .parts = {{"",    "NEW_FT9_Coffee_Machine_1.png", {}, 55, "here"},
              {"",    "NEW_FT9_Coffee_Cup.png", {1104, 96}, 60, "kitchen"},
              {"",    "NEW_FT9_Coffee_Plate.png", {1041, 85}, 60, "kitchen"},
              {"lid", "NEW_FT9_Coffee_Machine_3.png", Middle, 5, "", Look::Shown, hops(5, 2.7f)},
              {"",    "FT9CoffeeMug.plist", {42, 188}, -1, "lid"}},
    .glassParts = {{"", "NEW_FT9_Coffee_Cup_0.png", Middle, -3},
                   {"", "NEW_FT9_Coffee_Cup_1.png", Middle, -1},
                   {"stream", "FT9_Coffee.plist", {40, 75}, 7, "", Look::Stopped},
                   {.name = "coffee", .picture = "NEW_FT9_Coffee_Cup_3.png", .at = {36, 42}, .z = 8, .look = Look::Ready, .gauge = true},
                   {"", "NEW_FT9_Coffee_Cup_4.png", Middle, 10}},
    .glassShow = hum("tea pour_level 1.mp3") + emit("stream") + appear("coffee") + ShowSteps{{Do::Fill, "coffee"}},
    .fill = Fill::InTurn, .noSpace = {1050, 150}, .spout = {93, 40}, .tilt = -45, .lessonTime = 2};

// ---- Below the counter, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {520, 97}, .facing = 1, .picture = "NEW_PATruck9_StoragePlate.png", .at = {470, 186}, .z = 11,
                .tick = {470, 186}, .rear = true},
               {.id = 35, .chef = {622, 134}, .facing = 1, .picture = "NEW_PATruck9_StoragePlate.png", .at = {577, 223}, .z = 11,
                .tick = {577, 223}, .opensAt = 2, .rear = true}}};

// A row holds the id, the name, where the food lies, where the chef stands to take it, and which
// way he faces. Off stands in for the position of a food that is not laid out; its row still keeps
// the chef's spot. For the foods on view, 1 goes with food to the right of the chef and 2 with
// food to the left: cheese at 1090 against 986, mushrooms at 43 against 310. Rice 59 and cheese 53
// must stay on view, because the lesson for dish 511 starts with them. The table has to stand
// above kitchen9, which reads it while being built.
const ShelfRow shelf{
    .raws = {{51, "Raw Pizza", {897, 395}, {791, 189}, 1},
             {52, "Pepperoni", Off, {268, 1}, 2},
             {53, "Cheese", {1090, 470}, {986, 202}, 1},
             {54, "Mushrooms", {43, 348}, {310, 72}, 2},
             {55, "Pasta Sheets", Off, {998, 205}, 1},
             {56, "Meat Steak", {173, 368}, {310, 72}, 2},
             {57, "Corn", {1081, 372}, {986, 202}, 1},
             {58, "Carrot", Off, {879, 184}, 1},
             {59, "Rice", {178, 481}, {310, 72}, 2},
             {60, "Pasta", Off, {994, 189}, 1},
             {61, "Brinjals", {60, 464}, {310, 72}, 2},
             {62, "Tortellini", Off, {310, 72}, 2}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen9{
    .truck = 9, .smallerDishes = true,
    .chefAt = {720, 121},
    .scenery = {{"", "RA_NEW_PATruck9_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck9_BG.png", {568, 320}, 10},
                {"", "NEW_PATruck9_DustbeenTop.png", {717, 345}, 10},
                {"", "RA_NEW_PATruck9_BGFront22.png", {568, 320}, 14},
                {"", "RA_NEW_PATruck9_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {664, 155}, .facing = 1, .picture = "NEW_PATruck9_Dustbeen1.png", .at = {727, 227}, .z = 10,
                .anchor = {.5f, 0}, .tick = {735, 270}, .rear = true},
    .stations = {coffee, oven, mixer, grill, cannoli, soup, deepFryer, stockPot, shelf, storage},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .uncountedDishes = {512, 518},
    .lessons = {{511, {59, 53, 1006, 1006, ServeStep}}},
    .wording = Wording::Early,
    .stepTexts = {{31, "Tap On The Cup"}, {1003, "Tap On The Soup Bowl"}, {1007, "Tap On The Coffee Machine"}, {1008, "Tap On The Mat"}}};

// clang-format on

}  // namespace game
