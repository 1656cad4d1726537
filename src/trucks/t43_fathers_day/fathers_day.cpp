// Truck 43, Father's Day: hearty food from the grill and the oven. The waffle machine fills its cups by
// itself, a tap on the juicer makes shave ice, and five machines cook what the chef brings.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

const CookerRow juicer{
    .item = 1001, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 15, .chef = {173, 27}, .facing = 2, .picture = "PATruck43_Juicer0.png", .at = {74, 53}, .z = 55, .anchor = {.6f, .45f},
                .tick = {69, 167}, .bubble = {56, 236}, .ring = {65, 245}, .tapOn = "tap", .finger = {68, 183}}},
    .parts = {{"tap", "PATruck43_JuicerTap.png", {74, 149}, -20, "kitchen", Look::Clear},
              {"",    "PATruck43_Juicer1.png", Middle, 1},
              {"ice", "", {104, 289}, 1, "", Look::Hidden, plays("PATruck43_RawJuice_%d.png", 0, 15, .03f)},
              {.name = "splash", .picture = "PATruck43_JuiceSplash_{piece}.png", .z = 1, .look = Look::Hidden, .idle = glows(0, 255, .4f),
               .pieces = {{123, 313}, {86, 306}, {99, 277}}},
              {.name = "splash", .picture = "PATruck43_JuiceSplash_{piece}.png", .z = 1, .look = Look::Hidden, .idle = glows(0, 255, .7f),
               .pieces = {{103, 293}, {119, 288}, {116, 275}}},
              {.name = "juice", .picture = "PATruck43_JuicerProgress.png", .at = {100, 307}, .z = 1, .gauge = true},
              {"",    "PATruck43_Juicer2.png", Middle, 2},
              {"",    "PATruck43_Juicer3.png", Middle, 2}},
    .shows = {{501, sound("mixer_level 1.mp3") + work("", pulses({1.02f, .97f}, .08f)) + appear("ice") + appear("splash") +
                        ShowSteps{{Do::Fill, "juice"}}}},
    .burns = false, .lessonTime = 2};

// Makes dish 504 from raw 51 and dish 507 from raw 53, in two places. The number of the place,
// counted from 0, goes into names with {place}: PATruck43_Fryer0_2.png for id 16,
// PATruck43_Fryer1_2.png for id 17. The oil has one row for each place under the same name, so
// "middle" can hang on "oil" in both, and nest and duck hang on "middle". Shows find their parts
// by name, so renaming "nest" or "fried nest" means changing the show of 504 too. The show under
// 0, which is no dish, holds what both dishes have in common.
const CookerRow fryer{
    .item = 1002, .dishes = {504, 507},
    .places = {{.id = 16, .chef = {270, 25}, .facing = 1, .picture = "PATruck43_Fryer0_0.png", .at = {253, 52}, .z = 55,
                .tick = {256, 66}, .bubble = {254, 67}, .ring = {178, 55}, .finger = {258, 55}},
               {.id = 17, .chef = {462, 25}, .facing = 1, .picture = "PATruck43_Fryer1_0.png", .at = {461, 67}, .z = 55,
                .tick = {474, 66}, .bubble = {467, 67}, .ring = {380, 55}, .opensAt = 3}},
    .parts = {{.name = "oil", .at = {122, 76}, .idle = plays("PATruck43_FryOil_0_%d.png", 0, 15, .1f), .place = 0},
              {.name = "oil", .at = {112, 74}, .idle = plays("PATruck43_FryOil_1_%d.png", 0, 15, .1f), .place = 1},
              oilBubbles(),
              fryerBubbles(),
              {.name = "middle", .on = "oil"},
              {.name = "nest", .picture = "FT43PotetoInFryer0.png", .at = {2, -5}, .on = "middle", .look = Look::Hidden,
               .idle = rocks(1, .3f), .scale = {.7f, .7f}},
              {"fried nest", "FT43PotetoInFryer1.png", Middle, 0, "nest", Look::Clear},
              {.name = "duck", .picture = "FT43ConfitInFryer0.png", .at = {19, -17}, .on = "middle", .look = Look::Hidden,
               .idle = rocks(1, .3f), .anchor = {.5f, .1f}},
              {"confit", "FT43ConfitInFryer1.png", Middle, 0, "duck", Look::Clear},
              {"", "", {59, 24}, 0, "duck", Look::Shown, plays("PATruck43_ConfitOil_%d.png", 0, 15, .05f)},
              {"surface", "PATruck43_Fryer{place}_3.png", Middle, 0, "", Look::Hidden},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {120, 75}, .look = Look::Stopped, .scale = {1.4f, 1.4f}},
              {"", "PATruck43_Fryer{place}_2.png", Middle, 1}},
    .shows = {{0, deepFry()},
              {504, cook("nest", "fried nest") + rise("nest", {0, 10})},
              {507, cook("duck", "confit")}}};

// Grills 508 from raw 52 and 510 from raw 56. Both raw pieces lie hidden near the same spot of the
// grill, and the show of the dish brings out its own: 508 turns salmon into grilled salmon, 510
// steak into grilled steak. Each done picture hangs on its raw one, so it moves and pulses along
// with it. The second place has opensAt 3, and the lock picture in the kitchen's scenery has
// toLevel 2 for the same item 1003; change the two together, or the lock no longer matches the
// place that it covers.
const CookerRow griller{
    .item = 1003, .dishes = {510, 508},
    .places = {{.id = 18, .chef = {628, 25}, .facing = 1, .picture = "PATruck43_Griller0_0.png", .at = {655, 60}, .z = 55,
                .tick = {655, 67}, .bubble = {655, 68}, .ring = {620, 25}, .finger = {656, 67}},
               {.id = 19, .chef = {776, 25}, .facing = 1, .picture = "PATruck43_Griller1_0.png", .at = {799, 60}, .z = 55,
                .tick = {796, 67}, .bubble = {796, 68}, .ring = {760, 25}, .opensAt = 3}},
    .parts = {{"glow",   "PATruck43_GrillerPart{place}.png", {83, 58}, 0, "", Look::Hidden, glows(75, 252, .35f)},
              {.picture = "FT24GrillYellow.plist", .at = {71, 20}, .clipped = true},
              {.picture = "FT5GrillRed.plist", .at = {71, 20}, .clipped = true},
              {"",       "PATruck43_Griller{place}_1.png"},
              {"salmon", "FT43FishOnGrill0.png", {79, 74}, 0, "", Look::Hidden, pulses({.98f, .98f}, .15f)},
              {"grilled salmon", "FT43FishOnGrill1.png", Middle, 0, "salmon", Look::Clear},
              {"steak",  "FT43SurfTurfOnGrill0.png", {85, 78}, 0, "", Look::Hidden, pulses({.98f, .98f}, .15f)},
              {"grilled steak", "FT43SurfTurfOnGrill1.png", Middle, 0, "steak", Look::Clear},
              {"smoke",  "FT38Fryersmoke.plist", {80, 45}, 25, "", Look::Stopped}},
    .shows = {{0, sound("bbq fire_level 3.mp3") + emit("smoke") + appear("glow")},
              {508, cook("salmon", "grilled salmon")},
              {510, cook("steak", "grilled steak")}}};

// It begins again whenever a cup was taken. The cups come onto the table when they are full.
const PourerRow waffleMachine{
    .item = 1007, .dishes = {502},
    .source = {.id = 20, .chef = {970, 75}, .facing = 1, .picture = "PATruck43_WaffleMachine0.png", .at = {1080, 190}, .z = 55,
               .anchor = {.5f, .35f}, .ring = {1080, 180}, .finger = {1083, 191}},
    .glasses = {{.id = 21, .chef = {934, 42}, .facing = 1, .picture = "PATruck43_WaffleCup0.png", .at = {1011, 65}, .z = 55,
                 .anchor = {.35f, .1f}, .tick = {1012, 92}, .look = Look::Ready, .finger = {1014, 99}},
                {.id = 22, .chef = {934, 42}, .facing = 1, .picture = "PATruck43_WaffleCup0.png", .at = {924, 68}, .z = 55,
                 .anchor = {.35f, .1f}, .tick = {927, 92}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"smoke",  "FT38Fryersmoke.plist", {95, 50}, 0, "", Look::Stopped},
              {.name = "batter", .picture = "FT43WaffleInWFM0.png", .at = {88, 71}, .look = Look::Hidden, .scale = {0, 0}},
              {"waffle", "FT43WaffleInWFM1.png", Middle, 0, "batter", Look::Clear},
              {"lid",    "PATruck43_WaffleMachine1.png", Middle, 1}},
    .glassParts = {{.name = "stick", .picture = "PATruck43_WaffleCup{piece1}.png", .count = 3},
                   {"", "PATruck43_WaffleCup4.png"}},
    .show = clampShut("PATruck43_WaffleMachine2.png") + emit("smoke") + cook("batter", "waffle") + popIn("batter", .02f),
    .glassShow = appear("", {.94f}) + squash("", .94f) + ShowSteps{{Do::Jump, "stick", {.94f}, {.06f}, {0, 20}}},
    .starts = Starts::Itself, .tappable = false, .noSpace = Off};

// ---- At the counter ----

const CookerRow toaster{
    .item = 1006, .dishes = {505},
    .places = {{.id = 26, .chef = {333, 70}, .facing = 2, .picture = "PATruck43_Toaster0.png", .at = {243, 244}, .z = 15,
                .anchor = {.68f, .31f}, .tick = {234, 273}, .bubble = {233, 286}, .ring = {183, 230}, .rear = true, .finger = {230, 283}}},
    .parts = {{.name = "bread", .picture = "FT43BreadInToaster0.png", .at = {127, 84}, .look = Look::Hidden, .scale = {0, 0}},
              {"toast", "FT43BreadInToaster1.png", Middle, 0, "bread", Look::Clear},
              {"lid",   "PATruck43_Toaster1.png", Middle, 1}},
    .shows = {{505, clampShut("PATruck43_Toaster2.png", {.85f, 1.02f}, {1.18f, .8f}) + cook("bread", "toast") + popIn("bread", .02f)}}};

// One above the other. What the finger may touch of them is smaller than their pictures are.
const CookerRow oven{
    .item = 1005, .dishes = {509, 511},
    .places = {{.id = 24, .chef = {540, 137}, .facing = 2, .picture = "PATruck43_Oven0.png", .at = {435, 228}, .z = 10,
                .tick = {478, 197}, .bubble = {478, 207}, .ring = {440, 173}, .rear = true, .tapOn = "tap", .finger = {472, 206}},
               {.id = 25, .chef = {540, 137}, .facing = 2, .picture = "PATruck43_Oven0.png", .at = {428, 304}, .z = 10,
                .tick = {470, 274}, .bubble = {472, 294}, .ring = {431, 244}, .opensAt = 3, .rear = true, .tapOn = "tap"}},
    .parts = {{"tap",     "PATruck43_OvenTap.png", {23, -29}, -1, "here", Look::Clear},
              {"light",   "FT43Oven_Inside.png", {164, 66}, 0, "", Look::Hidden, glows(75, 252, .35f)},
              {.name = "chicken", .picture = "FT43ChickenInOven0.png", .at = {159, 57}, .look = Look::Hidden, .scale = {0, 0}},
              {"roast chicken", "FT43ChickenInOven1.png", Middle, 0, "chicken", Look::Clear},
              {.name = "cake", .picture = "FT43CakeInOven0.png", .at = {161, 75}, .look = Look::Hidden, .scale = {0, 0}},
              {"baked cake", "FT43CakeInOven1.png", Middle, 0, "cake", Look::Clear},
              {"",        "PATruck43_Oven1.png", Middle, 1},
              {"door",    "PATruck43_Oven2.png", Middle, 1},
              {.name = "fire", .picture = "FT8_Oven.plist", .at = {168, 35}, .z = -1, .on = "door", .look = Look::Stopped, .scale = {.65f, .65f}},
              {"",        "PATruck43_Oven3.png", Middle, 1}},
    .shows = {{0, bakeBehind("door", "PATruck43_Oven4.png")},
              {509, cook("chicken", "roast chicken") + popIn("chicken", .05f)},
              {511, cook("cake", "baked cake") + popIn("cake", .05f)}}};

// Fries raw 57 into dish 506, in a single place. With only one dish there is no show under 0, so
// the sound and the smoke stand in the show of 506 itself. The oil hangs on the patty and is
// marked as shown: it needs no step to appear, since it comes and goes with the patty. Its steps
// only take it away, by shrinking it to .9 and fading it out. The smoke has z 25 against 1 for the
// picture PATruck43_FryPan1.png, so it rises in front of the pan.
const CookerRow pan{
    .item = 1004, .dishes = {506},
    .places = {{.id = 23, .chef = {691, 150}, .facing = 2, .picture = "PATruck43_FryPan0.png", .at = {594, 370}, .z = 15,
                .tick = {586, 389}, .bubble = {585, 370}, .ring = {545, 375}, .rear = true, .finger = {586, 389}}},
    .parts = {{"patty", "FT43TikkiInFryPan0.png", {77, 81}, 0, "", Look::Hidden, jiggles({1, 1}, .3f)},
              {"fried", "FT43TikkiInFryPan1.png", Middle, 0, "patty", Look::Clear},
              {"oil",   "", {31, 21}, -1, "patty", Look::Shown, plays("PATruck43_TikkiOilAnim_%d.png", 0, 15, .1f)},
              {"",      "PATruck43_FryPan1.png", Middle, 1},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {81, 82}, .z = 25, .look = Look::Stopped, .scale = {.7f, .7f}}},
    .shows = {{506, sound("pan soft impact fry_brovantine 1.mp3") + emit("smoke") + cook("patty", "fried") +
                        ShowSteps{{Do::Scale, "oil", {}, Whole, {.9f, .9f}}, {Do::FadeOut, "oil"}}}}};

// ---- In the middle, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 27, .chef = {573, 118}, .facing = 1, .picture = "PATruck43_StoragePlate.png", .at = {624, 250}, .z = 11,
                .tick = {622, 246}, .rear = true},
               {.id = 28, .chef = {697, 131}, .facing = 1, .picture = "PATruck43_StoragePlate.png", .at = {756, 274}, .z = 11,
                .tick = {755, 270}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// Each row gives the raw's id, its name, where it lies, where the chef stands to take it, and
// which way he faces: 2 where the raw lies to his left, 1 where it lies to his right. Raw 51 at x
// 53 is taken from x 219, facing 2; raw 55 at x 1071 from x 936, facing 1. Neighbours share a
// standing place. The ids are those of the menu's raws and recipes, so they must change there too.
// Only 59 names a dish, 503, whose recipe is {59}, so it needs no machine in between.
const ShelfRow shelf{.raws = {
    {51, "Raw Potato", {53, 492}, {219, 50}, 2},
    {52, "Raw Fish", {181, 499}, {219, 50}, 2},
    {53, "Raw Confit", {180, 401}, {219, 50}, 2},
    {54, "Raw Cake", {46, 363}, {219, 50}, 2},
    {55, "Bread", {1071, 507}, {936, 180}, 1},
    {56, "Raw Surf Turf", {1068, 340}, {936, 180}, 1},
    {57, "Tikki", {891, 408}, {808, 184}, 1},
    {58, "Chicken", {905, 280}, {808, 184}, 1},
    {59, "ChocoPie", {745, 394}, {823, 189}, 2, 503}}};  // ready to be served

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen43{
    .truck = 43, .forgetsTaps = true,
    .chefAt = {645, 80},
    .scenery = {{"", "PATruck43_BGBack.png", {568, 320}, 0},
                {"", "PATruck43_BGFloor.png", {568, 320}, 10},
                {"", "PATruck43_BGBack2.png", {568, 320}, 10},
                {"", "PATruck43_BGBack1.png", {568, 320}, 11},
                {"", "PATruck43_BGFrontTop.png", {568, 320}, 50},
                {.picture = "PATruck43_GrillerBase.png", .at = {735, 50}, .z = 55, .item = 1003, .fromLevel = 1},
                {.name = "griller", .picture = "PATruck43_GrillerBaseUp.png", .at = {735, 50}, .z = 55, .item = 1003, .fromLevel = 1},
                {.picture = "PATruck43_GrillerLock.png", .at = {232, 93}, .on = "griller", .item = 1003, .toLevel = 2}},
    .dustbin = {.id = 5, .chef = {378, 20}, .facing = 2, .picture = "P43_DustbeenNew.png", .at = {305, 115}, .z = 11,
                .anchor = {.5f, 0}, .tick = {321, 154}, .rear = true},
    .stations = {storage, shelf, fryer, griller, oven, toaster, pan, waffleMachine, juicer},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .reopensAfterFailedPractice = true,
    .drinksNeedRoom = true,
    .preloads = {"oven door_level 1.mp3", "oven run_level 1.mp3", "deep fry_level 1.mp3", "dustbin_brazil.mp3",
                 "bbq fire_level 3.mp3", "mixer_level 1.mp3", "pan soft impact fry_brovantine 1.mp3",
                 "left corner food_level 1.mp3", "waffle machine_level 27.mp3"},
    .uncountedDishes = {502},
    .stepTexts = {{21, "Take Cup."},
                  {26, "Tap On {name}."},
                  {51, "Tap On {name}."},
                  {52, "Tap On {name}."},
                  {53, "Tap On {name}."},
                  {54, "Tap On {name}."},
                  {56, "Tap On {name}."},
                  {57, "Tap On {name}."},
                  {59, "Tap On {name}."}}};

// clang-format on

}  // namespace game
