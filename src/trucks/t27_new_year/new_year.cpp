// Truck 27, New Year Party: skewers, pizza and macarons under the fireworks. The shelf feeds the machines,
// and a tap opens the wine. The soup pot, the waffle maker and the rice pan are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// The door is open when nothing bakes.
const CookerRow oven{
    .item = 1001, .feed = Feed::Shelf, .dishes = {511},
    .places = {{.id = 20, .chef = {746, 153}, .facing = 2, .picture = "NEW2_FT27_Oven_1_2.png", .at = {728, 241}, .z = 14,
                .tick = {730, 250}, .bubble = {731, 251}, .ring = {681, 215}, .rear = true, .finger = {725, 246}}},
    .parts = {{"pizza", "NEW2_PA27R_CheesePizza_Raw.png", {717, 243}, 12, "kitchen", Look::Hidden},
              {"baked", "NEW2_PA27R_CheesePizza_Fry.png", Middle, 12, "pizza", Look::Clear},
              {.name = "light", .picture = "NEW2_FT27_OvenLight.png", .at = {725, 250}, .z = 13, .on = "kitchen", .look = Look::Clear,
               .scale = {2, 1.5f}},
              ovenSmoke({48, 48}),
              {"",      "NEW2_FT27_Oven_1_1.png", {728, 241}, 14, "", Look::Locked},
              {"",      "OvenLockCommon.png", {727, 241}, 14, "", Look::Locked}},
    .shows = {{511, sound("oven run_level 1.mp3", {.9f}) + ovenDoor("NEW2_FT27_Oven_1_1.png", {.9f}) + emit("smoke") +
                        work("light", glows(255, 0, .4f)) + cook("pizza", "baked", {.1f}, {.8f})}}};

// The food is a chain: "taco" hangs on "oil", and "crisp" on "taco". The oil is hidden and the
// taco is marked as shown, so the taco comes into view with the oil, and cook is given "oil" as
// the raw part though the crisp one hangs a step further down. Hanging the taco on the pan instead
// would leave it in view from the start. Show 0 gives the smoke for whatever is cooked here; food
// in the pan needs a show under its own dish number, as 505 has. The stove beneath is scenery of
// kitchen27, tied by item 1007 and at z 10, under the pan's 15.
const CookerRow fryPan{
    .item = 1007, .feed = Feed::Shelf, .dishes = {507, 513, 516, 505},
    .places = {{.id = 30, .chef = {620, 148}, .facing = 2, .picture = "NEW2_FT27PanStove_Pan_1.png", .at = {572, 344}, .z = 15,
                .tick = {590, 380}, .bubble = {600, 365}, .ring = {550, 335}, .rear = true, .finger = {590, 370}}},
    .parts = {{"oil",   "NEW2_PA27R_TacoMaxicana_Oil.png", {63, 100}, 1, "", Look::Hidden},
              {"taco",  "NEW2_PA27R_TacoMaxicana_Raw.png", Middle, 1, "oil", Look::Shown, jiggles({1, 1}, .2f)},
              {"crisp", "NEW2_PA27R_TacoMaxicana_Fry.png", Middle, 1, "taco", Look::Clear},
              {"rim",   "NEW2_FT27PanStove_Pan_2.png", Middle, 10},
              {"smoke", "FT26_PanSmoke.plist", {67, 89}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {505, sound("soft boil_level 1.mp3") + cook("oil", "crisp", {.1f}, {.6f})}}};

// Rice and paneer are two layers with different movement: the rice barely shakes, by .2, and the
// paneer, which hangs on it, shakes by .5 and faster on top of that. The paneer is marked as shown
// but stays out of sight while the rice under it is hidden. Two parts are named "fried", one on
// the rice and one on the paneer, so the single cook call can turn both layers at once; a
// different name for one would leave that layer raw. There is no rim here, so the smoke hangs on
// the pan itself, and its z of 100 keeps it above the food at 10.
const CookerRow ricePan{
    .item = 1008, .dishes = {515},
    .places = {{.id = 32, .chef = {589, 116}, .facing = 2, .picture = "FT27_Pan2_Pan.png", .at = {457, 296}, .z = 11,
                .rear = true, .finger = {441, 311}}},
    .parts = {{"rice",   "PA27R_PaneerFriedRice_Raw_1.png", {63, 81}, 10, "", Look::Hidden, jiggles({.2f, .2f}, 1)},
              {"fried",  "PA27R_PaneerFriedRice_Fry_1.png", Middle, 10, "rice", Look::Clear},
              {"paneer", "PA27R_PaneerFriedRice_Raw_2.png", Middle, 10, "rice", Look::Shown, jiggles({.5f, .5f}, .3f)},
              {"fried",  "PA27R_PaneerFriedRice_Fry_2.png", Middle, 10, "paneer", Look::Clear},
              {"smoke",  "FT26_PanSmoke.plist", {69, 68}, 100, "", Look::Stopped}},
    .shows = {{515, sound("impact fry_level 2.mp3") + emit("smoke") + cook("rice", "fried")}}};

// The drumsticks come up through the oil.
const CookerRow deepFryer{
    .item = 1009, .feed = Feed::Shelf, .dishes = {509, 512},
    .places = {{.id = 33, .chef = {449, 108}, .facing = 2, .picture = "NEW2_FT27_Fryer_2.png", .at = {381, 294}, .z = 12,
                .tick = {390, 300}, .bubble = {390, 295}, .ring = {330, 265}, .rear = true, .look = Look::Clear, .finger = {380, 300}}},
    .parts = {{"",      "NEW2_FT27_Fryer_1.png", {}, 11, "here"},
              {"oil",   "", {}, 11, "here", Look::Shown, plays("NEW2_FT27_FryerOil_%d.png", 1, 16, .1f)},
              oilBubbles(),
              {.name = "bubbles", .picture = "FT18_OilBubble.plist", .on = "oil", .look = Look::Stopped, .count = 4, .clipped = true},
              {.name = "afloat", .z = 1, .on = "oil", .pieces = {{119, 69}, {110, 46}}},
              {"drumstick", "NEW2_ChickenDrumsticks_Raw.png", Middle, 0, "afloat", Look::Hidden, jiggles({2, 2}, .3f)},
              {"fried", "NEW2_ChickenDrumsticks_Fry.png", Middle, 1, "drumstick", Look::Clear},
              {"rim",   "NEW2_FT27_Fryer_3.png", {}, 11, "here"},
              {"smoke", "FT23_FryerSmoke.plist", {118, 134}, -1, "rim", Look::Stopped},
              {"",      "NEW2_FT27_Fryer_4.png", {}, 12, "here"}},
    .shows = {{0, sizzle()},
              {512, cook("drumstick", "fried", {.2f}, {.6f}) +
                        ShowSteps{{Do::FadeIn, "drumstick", {.1f}, {.2f}, {100}}, {Do::Move, "afloat", {.1f}, {.4f}, {0, 15}}}}}};

// The iron closes over the batter and shakes, and opens on the waffle just before it is done.
const CookerRow waffleMaker{
    .item = 1005, .dishes = {506},
    .places = {{.id = 27, .chef = {267, 52}, .facing = 2, .picture = "NEW_FT27_WaffleMachine_1.png", .at = {171, 224}, .z = 14,
                .rear = true, .finger = {173, 234}}},
    .parts = {{.name = "batter", .picture = "NEW_PA27R_Waffle_Raw.png", .at = {71, 68}, .z = 5, .scale = {0, 0}},
              {"lid", "NEW_FT27_WaffleMachine_3.png", Middle, 15}},
    .shows = {{506, sound("waffle machine_level 27.mp3") + ShowSteps{{Do::Scale, "batter", {}, {0, .3f}, {1, 1}}} +
                        picture("batter", "NEW_PA27R_Waffle_Fry.png", {0, .3f}, {1, -.3f}) +
                        picture("lid", "NEW_FT27_WaffleMachine_2.png", {0, .3f}, {1, -.5f}) +
                        work("", pulses({.95f, 1.05f}, .25f), {0, .3f}, {1, -.5f})}}};

// ---- On the front table ----

// Its bubbles rise all the time.
const CookerRow wineBottle{
    .item = 1004, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 24, .chef = {245, 17}, .facing = 2, .picture = "NEW2_FT27_BearBottle_1.png", .at = {86, 159}, .z = 50,
                .tick = {100, 140}, .bubble = {90, 175}, .ring = {70, 175}, .finger = {100, 140}}},
    .parts = {{"wine", "NEW2_FT27_BearClip.png", {130, 93}},
              {.picture = "FT27_BearBubble.plist", .on = "wine", .clipped = true},
              {"",     "NEW2_FT27_BearBottleUP.png"}},
    .burns = false, .lessonTime = 2};

// Both places are areas to tap on one long grill, with two skewers on each.
const CookerRow grill{
    .item = 1002, .feed = Feed::Shelf, .dishes = {504, 510},
    .places = {{.id = 21, .chef = {455, 98}, .facing = 2, .picture = "NEW2_FT27_Grill_5.png", .at = {311, 71}, .z = 15,
                .tick = {330, 70}, .bubble = {330, 70}, .ring = {290, 75}, .look = Look::Clear, .finger = {320, 65}},
               {.id = 22, .chef = {509, 15}, .facing = 1, .picture = "NEW2_FT27_Grill_5.png", .at = {500, 71}, .z = 15,
                .tick = {500, 70}, .bubble = {500, 70}, .ring = {470, 75}, .opensAt = 3, .look = Look::Clear}},
    .parts = {{.name = "skewer", .z = 52, .on = "kitchen", .pieces = {{289, 60}, {345, 60}}, .place = 0},
              {.name = "skewer", .z = 52, .on = "kitchen", .pieces = {{466, 60}, {521, 60}}, .place = 1},
              {"paneer",         "NEW2_PA27R_PaneerSkewers_Raw.png", {}, 0, "skewer", Look::Hidden, pulses({1.02f, .99f}, .2f)},
              {"grilled paneer", "NEW2_PA27R_PaneerSkewers_Fry.png", Middle, 1, "paneer", Look::Clear},
              {"meat",           "NEW2_PA27R_MeatSkewers_Raw.png", {0, 5}, 0, "skewer", Look::Hidden, pulses({1.02f, .99f}, .2f)},
              {"grilled meat",   "NEW2_PA27R_MeatSkewers_Fry.png", Middle, 1, "meat", Look::Clear},
              {.name = "smoke", .picture = "FT23_FryerSmoke.plist", .at = {332, 65}, .z = 54, .on = "kitchen", .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT23_FryerSmoke.plist", .at = {505, 65}, .z = 54, .on = "kitchen", .look = Look::Stopped, .place = 1},
              {.picture = "NEW2_FT27_GrillLock.png", .at = {495, 57}, .z = 57, .look = Look::Locked, .place = 1, .fromLevel = 1}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {504, cook("paneer", "grilled paneer", {.2f}, {.6f})},
              {510, cook("meat", "grilled meat", {.2f}, {.6f})}}};

// The rice swells while its water boils away.
const CookerRow karahi{
    .item = 1006, .feed = Feed::Shelf, .dishes = {514, 508, 503, 502},
    .places = {{.id = 28, .chef = {810, 21}, .facing = 2, .picture = "NEW2_FT27_DeepPan_1.png", .at = {835, 171}, .z = 52,
                .anchor = {1, 1}, .tick = {730, 80}, .bubble = {725, 75}, .ring = {670, 55}, .finger = {730, 80}}},
    .parts = {{.name = "rice", .picture = "NEW2_PA27R_NasiLemak_Raw.png", .at = {80, 76}, .z = 1, .look = Look::Hidden, .scale = {.7f, .7f}},
              {"cooked", "NEW2_PA27R_NasiLemak_Fry.png", Middle, 1, "rice", Look::Clear},
              {"water",  "", {80, 76}, 2, "", Look::Hidden, plays("NEW2_FT27_WaterDeepPan_%d.png", 1, 11, .1f)},
              {"rim",    "NEW2_FT27_DeepPan_2.png", Middle, 50},
              {"smoke",  "FT17_CookerSmoke.plist", {72, 66}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {503, sound("bowl 2 boil_26_Pellowick.mp3") + appear("water") + cook("rice", "cooked") +
                        ShowSteps{{Do::Scale, "rice", {.1f}, {.6f}, {1, 1}}, {Do::FadeOut, "water", {.1f}, {.6f}}}}}};

// The layers decide what hides what: the soup's frames at z 0, the front of the pot at 5 and the
// spoon at 6, so the spoon is drawn over the front edge and not behind it. The steam sits at -1 on
// "front", which puts it behind the edge yet above the soup. Nothing here is hidden or stopped, so
// soup, steam and spoon move while the pot is idle too, and show 517 adds only the sound. With the
// anchor at {.5f, .4f}, .at is a point 40 percent up the picture, while the parts are placed in
// the picture's own measure, as the soup at {126, 304}.
const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {517},
    .places = {{.id = 23, .chef = {953, 52}, .facing = 1, .picture = "NEW_PA27SoupPot_1.png", .at = {1057, 15}, .z = 50,
                .anchor = {.5f, .4f}, .finger = {1075, 145}}},
    .parts = {{"",      "", {126, 304}, 0, "", Look::Shown, plays("NEW_PA27R_LentilSoupFrame_%d.png", 1, 17, .1f)},
              {"front", "NEW_PA27SoupPot_2.png", Middle, 5},
              {"",      "FT17_CookerSmoke.plist", {130, 290}, -1, "front"},
              {"",      "NEW_FT27_SoupSpoon.png", {82, 325}, 6, "", Look::Shown, jiggles({10, 10}, 2)}},
    .shows = {{517, sound("soup boil_level 2.mp3")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {945, 167}, .facing = 2, .picture = "NEW2_FT27_StoragePlate.png", .at = {880, 278}, .z = 9,
                .tick = {880, 280}, .rear = true},
               {.id = 35, .chef = {945, 167}, .facing = 1, .picture = "NEW2_FT27_StoragePlate.png", .at = {1015, 276}, .z = 9,
                .tick = {1010, 280}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// Numbers for facing follow the side: the cheese at 40 is taken from 248, so 2, and the rice at
// 1080 from 955, so 1. The flour is written with field names because it needs a .z, which the
// short form of its neighbours does not reach, and C++ does not let one list mix the two forms.
// Its 14 puts it in front of the storage picture at z 13 in the scenery of kitchen27, which it
// overlaps. The last number of the macarons, 518, is a dish that no station here lists, so it
// comes from the shelf and not from a machine.
const ShelfRow shelf{.raws = {
    {52, "Cheese", {40, 473}, {248, 18}, 2},
    {53, "Chicken", {176, 501}, {248, 18}, 2},
    {.raw = 56, .name = "Flour", .at = {1082, 500}, .chef = {955, 199}, .z = 14},
    {57, "Meat", {49, 339}, {248, 18}, 2},
    {59, "Rice", {1080, 383}, {955, 199}, 1},
    {61, "Vegetables", {181, 378}, {248, 18}, 2},
    {62, "Macrons", {840, 382}, {805, 178}, 1, 518}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen27{
    .truck = 27,
    .chefAt = {695, 124},
    .scenery = {{"", "RA_NEW2_PATruck27_BGBack.png", {568, 320}, 0},
                {"", "RA_NEW2_PATruck27_BGBack2.png", {568, 320}, 9},
                {"", "RA_NEW2_PATruck27_BG.png", {568, 320}, 10},
                {.picture = "NEW2_FT27_Pan_Stove.png", .at = {614, 352}, .z = 10, .item = 1007, .fromLevel = 1},
                {"", "NEW2_FT27_OvenBackLight_1.png", {729, 241}, 12},
                {"", "RA_NEW2_PATruck27_StorageUP.png", {1068, 449}, 13},
                {"", "RA_NEW2_PATruck27_BGFrontTop.png", {568, 320}, 50},
                {.name = "grill", .picture = "NEW2_FT27_Grill_1.png", .at = {400, 55}, .z = 50, .item = 1002, .fromLevel = 1},
                {"coals", "NEW2_FT27_Grill_2.png", Middle, 1, "grill"},
                {.picture = "FT24GrillYellow.plist", .on = "coals", .clipped = true},
                {.picture = "FT27GrillRed.plist", .on = "coals", .clipped = true},
                {"", "NEW2_FT27_Grill_3.png", Middle, 2, "grill", Look::Shown, glows(255, 0, .75f)},
                {"", "NEW2_FT27_Grill_4.png", Middle, 3, "grill"},
                {.picture = "NEW2_FT27_Karahi_Stove.png", .at = {754, 4}, .z = 52, .item = 1006, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {497, 102}, .facing = 1, .picture = "NEW2_PATruck27_Dustbeen.png", .at = {536, 169}, .z = 9,
                .anchor = {.5f, 0}, .tick = {545, 215}, .rear = true},
    .stations = {oven, fryPan, grill, soupPot, wineBottle, karahi, deepFryer, waffleMaker, ricePan, storage, shelf},
    .bubblePicture = "CommonItemPopupBig.png",
    .preloads = {"waffle machine_level 27.mp3", "noodles fry_level 27.mp3"},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
