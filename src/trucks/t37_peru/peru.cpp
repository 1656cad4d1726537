// Truck 37, Peru: the chef carries one ingredient to each machine, and meat becomes another dish on the grill
// than in the karahi. A tap on the jug fills both glasses with pisco sour, one after the other.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

constexpr Idle Trembles = jiggles({1, 1}, .15f);

// ---- At the counter ----

// The food starts small and low in the oil. Its raw look is gone before the fried one is all there.
ShowSteps fryInOil(std::string_view raw, std::string_view fried, Vec2 way) {
    // Both dishes use one timing. The rise takes the first .5 and the raw look fades from .45 to
    // .65, so the change of look begins as the food nears the top. Row 0 of the fryer runs beside
    // it: the oil surface, at z 1 above the food, fades in until .1 and out until .5, just when
    // the rise ends. Change the .5 here and the surface has to change as well, or oil still covers
    // food that has come up. The way is an offset shared by both baskets: {-6, 4} takes the first
    // empanadas from {16, -2} to {10, 2}, the second from {11, -3} to {5, 1}.
    return cook(raw, fried) + rise(raw, way, {}, {.5f}) + ShowSteps{{Do::FadeOut, raw, {.45f}, {.2f}}};
}

// Its body and its oil are scenery: they stand there before it opens.
const CookerRow fryer{
    .item = 1001, .dishes = {506, 509},
    .places = {{.id = 15, .chef = {543, 127}, .facing = 1, .picture = "TempDummy.png", .at = {410, 332}, .z = -1,
                .tick = {427, 329}, .bubble = {423, 329}, .ring = {378, 316}, .rear = true, .finger = {423, 328}},
               {.id = 16, .chef = {620, 152}, .facing = 1, .picture = "TempDummy.png", .at = {550, 362}, .z = -1,
                .tick = {548, 352}, .bubble = {548, 359}, .ring = {520, 354}, .opensAt = 3, .rear = true, .scale = {.9f, .9f}}},
    .parts = {{.name = "basket", .at = {108, 52}, .z = 2, .on = "fryer", .place = 0},
              {.name = "basket", .at = {233, 85}, .z = 6, .on = "fryer", .place = 1},
              {.name = "empanada", .picture = "FT37GhughraInFryer{piece}_0.png", .at = {16, -2}, .on = "basket", .look = Look::Hidden,
               .idle = Trembles, .scale = {.85f, .85f}, .count = 2, .place = 0},
              {.name = "empanada", .picture = "FT37GhughraInFryer{piece}_0.png", .at = {11, -3}, .on = "basket", .look = Look::Hidden,
               .idle = Trembles, .scale = {.8f, .8f}, .count = 2, .place = 1},
              {"fried empanada", "FT37GhughraInFryer{piece}_1.png", Middle, 0, "empanada", Look::Clear},
              {.name = "picaron", .picture = "FT37DonutInFryer{piece}_0.png", .at = {-3, -2}, .on = "basket", .look = Look::Hidden,
               .idle = Trembles, .scale = {.85f, .85f}, .count = 2, .place = 0},
              {.name = "picaron", .picture = "FT37DonutInFryer{piece}_0.png", .at = {1, -6}, .on = "basket", .look = Look::Hidden,
               .idle = Trembles, .scale = {.9f, .9f}, .count = 2, .place = 1},
              {"fried picaron", "FT37DonutInFryer{piece}_1.png", Middle, 0, "picaron", Look::Clear},
              {"surface", "PA37_FryerOil{place}_0.png", {}, 1, "basket", Look::Clear},
              {.name = "bubbles", .picture = "FT15_KarahiWhiteBubble.plist", .on = "surface", .look = Look::Stopped, .clipped = true},
              {"smoke", "FT5SoupSmoke.plist", {13, -6}, 1, "basket", Look::Stopped},
              {.picture = "FT37FryerLock0.png", .at = {416, 334}, .z = 14, .look = Look::Locked, .place = 0},
              {.picture = "FT37FryerLock1.png", .at = {545, 364}, .z = 14, .look = Look::Locked, .place = 1}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("bubbles", {}, {.3f}) + emit("smoke", {.2f}, {.5f}) +
                      ShowSteps{{Do::FadeIn, "surface", {}, {.1f}, {175}}, {Do::FadeOut, "surface", {.1f}, {.4f}}}},
              {506, fryInOil("empanada", "fried empanada", {-6, 4})},
              {509, fryInOil("picaron", "fried picaron", {11, 9})}}};

// The grill's body is scenery, so the fires hang on the scenery part named "grill", and their z
// fits between its pictures: the first fire at 1 lies under the picture at 2, the second at 3 lies
// between those at 2 and 4. That name and those numbers must stay in step with .scenery. The
// grates have no picture and serve as mounting points. Food and smoke hang on them, so one
// position fits both places: the fish at {4, -4} comes to {92, 73} on the first and {233, 83} on
// the second. The locks are given twice, in kitchen coordinates close to each place's .at.
const CookerRow grill{
    .item = 1002, .dishes = {504, 507},
    .places = {{.id = 17, .chef = {788, 178}, .facing = 2, .picture = "TempDummy.png", .at = {694, 389}, .z = -1,
                .tick = {697, 392}, .bubble = {701, 392}, .ring = {662, 375}, .rear = true, .scale = {.9f, 1}, .finger = {694, 394}},
               {.id = 18, .chef = {905, 178}, .facing = 2, .picture = "TempDummy.png", .at = {836, 394}, .z = -1,
                .tick = {827, 402}, .bubble = {830, 402}, .ring = {783, 365}, .opensAt = 3, .rear = true, .scale = {.9f, 1}}},
    .parts = {{.picture = "FT37Grill11.png", .at = {93, 63}, .z = 1, .on = "grill", .idle = glows(235, 130, .25f), .place = 0},
              {.picture = "FT37Grill33.png", .at = {221, 79}, .z = 3, .on = "grill", .idle = glows(235, 130, .25f), .place = 1},
              {.name = "grate", .at = {88, 77}, .z = 10, .on = "grill", .place = 0},
              {.name = "grate", .at = {229, 87}, .z = 10, .on = "grill", .place = 1},
              {"meat",  "FT37MeatOnGrill0.png", {}, 0, "grate", Look::Hidden, pulses({.98f, .98f}, .25f)},
              {"grilled meat", "FT37MeatOnGrill1.png", Middle, 0, "meat", Look::Clear},
              {"fish",  "FT37FishOnGrill0.png", {4, -4}, 0, "grate", Look::Hidden, pulses({.98f, .98f}, .25f)},
              {"grilled fish", "FT37FishOnGrill1.png", Middle, 0, "fish", Look::Clear},
              {"smoke", "FT5FryerSmoke.plist", {6, -20}, 1, "grate", Look::Stopped},
              {.picture = "FT37GrillLock0.png", .at = {696, 393}, .z = 15, .look = Look::Locked, .place = 0},
              {.picture = "FT37GrillLock1.png", .at = {826, 404}, .z = 15, .look = Look::Locked, .place = 1}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke", {.1f}, {.5f})},
              {504, cook("meat", "grilled meat")},
              {507, cook("fish", "grilled fish")}}};

// ---- On the front table ----

const CookerRow pot{
    .item = 1006, .dishes = {508},
    .places = {{.id = 25, .chef = {347, 7}, .facing = 2, .picture = "FT37Pot0.png", .at = {300, 75}, .z = 57,
                .tick = {298, 115}, .bubble = {297, 109}, .ring = {245, 101}, .finger = {295, 112}}},
    .parts = {{"locro",  "", {75, 106}, 0, "", Look::Hidden, plays("PA37_LocroRaw%d.png", 0, 15, .1f)},
              {"stewed", "PA37_LocroInPot1.png", Middle, 0, "locro", Look::Clear},
              {"",       "FT37Pot1.png", Middle, 10},
              {"",       "FT37PotLock.png", {0, -26}, 58, "here", Look::Locked}},
    .shows = {{508, sound("thick boil_level 2.mp3") + cook("locro", "stewed") + work("locro", Trembles)}}};

// The beef swells and melts into its sauce.
const CookerRow fryPan{
    .item = 1005, .dishes = {510},
    .places = {{.id = 24, .chef = {428, 4}, .facing = 2, .picture = "FT37Frypan0.png", .at = {471, 89}, .z = 56,
                .tick = {490, 85}, .bubble = {493, 79}, .ring = {454, 101}, .finger = {493, 85}}},
    .parts = {{"",      "FT37Frypan1.png"},
              {"oil",   "", {118, 67}, 0, "", Look::Hidden, plays("PA37_FrypanOil%d.png", 0, 15, .1f)},
              {.name = "beef", .picture = "FT37BeefInFrypan.png", .at = {120, 105}, .look = Look::Hidden, .anchor = {.5f, .95f}},
              {"sauce", "", {121, 66}, 0, "", Look::Clear, plays("PA37_BeefLiquid%d.png", 0, 15, .1f)},
              {"",      "FT37KarahiLock.png", {18, -19}, 57, "here", Look::Locked}},
    .shows = {{510, sound("pan soft impact fry_brovantine 1.mp3") + appear("oil") + cook("beef", "sauce") +
                        ShowSteps{{Do::Scale, "beef", {}, {.7f}, {1.6f, 1.6f}}, {Do::FadeOut, "beef", {}, {.7f}}}}}};

// The karahi boils corn in water or fries meat in oil, so both liquids start hidden and each show
// brings in its own; the dishes share no step, hence no row 0. The corn sits between two pictures
// of the water, the moving one at z 0 and a still surface at z 2, both at {84, 93}. The surface
// fades out by .6, which lets the corn come into view. The lock hangs on "here" with an offset of
// {0, -20}, so one entry fits both places, and its z of 57 is one above the karahi's 56. The
// right-hand place is listed first; the one at x 670 has .opensAt = 3.
const CookerRow karahi{
    .item = 1004, .dishes = {505, 511},
    .places = {{.id = 22, .chef = {758, 8}, .facing = 1, .picture = "FT37Karahi0.png", .at = {835, 90}, .z = 56,
                .tick = {833, 115}, .bubble = {835, 115}, .ring = {813, 133}, .finger = {835, 113}},
               {.id = 23, .chef = {594, 9}, .facing = 1, .picture = "FT37Karahi0.png", .at = {670, 90}, .z = 56,
                .tick = {670, 115}, .bubble = {669, 115}, .ring = {644, 133}, .opensAt = 3}},
    .parts = {{"water",   "", {84, 93}, 0, "", Look::Hidden, plays("PA37_WaterInKarahi%d.png", 0, 15, .1f)},
              {"corn",    "FT37CornInKarahi0.png", {85, 92}, 0, "", Look::Hidden, rocks(2, .15f)},
              {"boiled corn", "FT37CornInKarahi1.png", Middle, 0, "corn", Look::Clear},
              {"surface", "PA37_WaterInKarahi0.png", {84, 93}, 2, "", Look::Hidden},
              {"oil",     "", {89, 80}, 0, "", Look::Hidden, plays("PA37_MeatOil%d.png", 0, 15, .1f)},
              {.name = "meat", .picture = "FT37MeatInKarahi{piece}_0.png", .at = {93, 75}, .look = Look::Hidden, .idle = Trembles, .count = 2},
              {"fried meat", "FT37MeatInKarahi{piece}_1.png", Middle, 0, "meat", Look::Clear},
              {"",        "FT37Karahi1.png", Middle, 20},
              {"",        "FT37KarahiCap.png", Middle, 0, "", Look::Hidden},
              {"",        "FT37KarahiLock.png", {0, -20}, 57, "here", Look::Locked}},
    .shows = {{505, sound("boil_level 17.mp3") + appear("water") + cook("corn", "boiled corn") +
                        ShowSteps{{Do::Appear, "surface"}, {Do::FadeOut, "surface", {}, {.6f}}}},
              {511, sound("soft fry_level 1.mp3") + appear("oil") + cook("meat", "fried meat")}}};

const PourerRow jug{
    .item = 1003, .dishes = {501}, .whileBusy = WhileBusy::ToGlass, .hesitates = .3f, .servesAtEnd = true,
    .source = {.id = 19, .chef = {934, 46}, .facing = 1, .picture = "FT37DrinkJug.png", .at = {1077, 230}, .z = 60},
    .glasses = {{.id = 20, .chef = {934, 46}, .facing = 1, .picture = "FT37DrinkGlass0.png", .at = {986, 75}, .z = 65, .anchor = {.5f, 0},
                 .tick = {981, 127}, .finger = {981, 125}},
                {.id = 21, .chef = {934, 46}, .facing = 1, .picture = "FT37DrinkGlass0.png", .at = {1067, 58}, .z = 65, .anchor = {.5f, 0},
                 .tick = {1064, 107}, .opensAt = 3}},
    .parts = {{"shadow", "FT37DrinkJugShadow.png", {}, 59, "here"}},
    .glassParts = {{.name = "drink", .picture = "FT37DrinkGlass1.png", .at = {30, 60}, .look = Look::Ready, .gauge = true},
                   {"", "FT37DrinkGlass2.png", Middle, 10},
                   {.name = "stream", .picture = "FT37DrinkLiquid.png", .at = {37, 109}, .look = Look::Hidden, .anchor = {.58f, .95f},
                    .scale = {.9f, .2f}}},
    .show = {{Do::FadeOut, "shadow", {}, {0, .25f}}},
    .glassShow = sound("tea pour_level 1.mp3") + appear("stream") + appear("drink") +
                 ShowSteps{{Do::Scale, "stream", {}, {.5f}, {1, 1}}, {Do::Fill, "drink"}},
    .fill = Fill::InTurn, .spout = {31, 152}, .tilt = -33, .lessonTime = 2};

// ---- In the middle, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 26, .chef = {568, 95}, .facing = 2, .picture = "PATruck37_StoragePlate.png", .at = {627, 250}, .z = 11,
                .tick = {627, 253}, .rear = true},
               {.id = 27, .chef = {728, 122}, .facing = 2, .picture = "PATruck37_StoragePlate.png", .at = {779, 274}, .z = 11,
                .tick = {778, 278}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// Causa and alfajores carry dish numbers, 502 and 503, which none of the machines above makes; the
// other seven rows have none and are ingredients. The names are text for the player too, since
// .stepTexts has "Tap On {name}." for 51 to 54, so a change of name changes the lesson. Those
// texts share one set of numbers with the places, as 19 is the jug and 24 the frypan, so raw
// numbers must keep clear of 15 to 27 and of the dustbin's 5. Rows with the same standing point,
// such as donut and empanadas at {192, 46}, let the chef take either from one spot.
const ShelfRow shelf{.raws = {
    {51, "Donut", {54, 488}, {192, 46}, 1},
    {52, "Fish", {185, 507}, {276, 88}, 2},
    {53, "Empanadas Raw", {58, 357}, {192, 46}, 2},
    {54, "Meat", {191, 375}, {276, 88}, 2},
    {55, "Cake", {272, 269}, {371, 96}, 1, 502},    // causa, ready to be served
    {56, "Cookies", {78, 212}, {197, 34}, 1, 503},  // and so are the alfajores
    {57, "Corn", {1075, 496}, {922, 169}, 1},
    {58, "Beef", {1043, 391}, {922, 169}, 1},
    {59, "Veg", {950, 277}, {848, 147}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen37{
    .truck = 37,
    .chefAt = {645, 80},
    .scenery = {{"", "RA_PATruck37_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck37_BGFloor.png", {568, 320}, 10},
                {"", "RA_PATruck37_BGBack1.png", {568, 320}, 12},
                {"", "RA_PATruck37_BGFrontTop.png", {568, 320}, 50},
                {"fryer", "FT37Fryer0.png", {474, 341}, 12},
                {"",    "FT37Fryer1.png", {113, 59}, 0, "fryer"},
                {"oil", "", {108, 52}, 1, "fryer", Look::Shown, plays("PA37_FryerOil0_%d.png", 0, 15, .1f)},
                {"",    "FT37Fryer2.png", {109, 67}, 4, "fryer"},
                {"",    "FT37Fryer3.png", {235, 91}, 4, "fryer"},
                {"oil", "", {233, 85}, 5, "fryer", Look::Shown, plays("PA37_FryerOil1_%d.png", 0, 15, .1f)},
                {"",    "FT37Fryer4.png", {233, 94}, 8, "fryer"},
                {"",    "FT37Fryer5.png", {183, 80}, 9, "fryer"},
                {"",    "FT37Fryer6.png", {164, 48}, 10, "fryer"},
                {.picture = "FT36FryerBubbleIdle.plist", .on = "oil", .clipped = true},
                {"grill", "FT37Grill0.png", {758, 381}, 13},
                {"", "FT37Grill1.png", {93, 63}, 0, "grill"},
                {"", "FT37Grill2.png", {90, 68}, 2, "grill"},
                {"", "FT37Grill3.png", {221, 79}, 2, "grill"},
                {"", "FT37Grill4.png", {221, 79}, 4, "grill"},
                {"", "FT37PotStove.png", {302, 75}, 54},
                {"", "P37_panGas.png", {494, 50}, 54},
                {"", "P37_KarahiGas.png", {755, 6}, 54}},
    .dustbin = {.id = 5, .chef = {434, 86}, .facing = 1, .picture = "P37_DustbeenNew.png", .at = {500, 168}, .z = 11,
                .anchor = {.5f, 0}, .tick = {497, 223}, .rear = true},
    .dustbinParts = {{"", "P37_DustbeenCapNew.png"}},
    .stations = {pot, fryPan, karahi, jug, grill, fryer, storage, shelf},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .drinksNeedRoom = true,
    .uncountedDishes = {501},
    .stepTexts = {{19, "Tap On It."},
                  {24, "Tap On The Frypan."},
                  {51, "Tap On {name}."},
                  {52, "Tap On {name}."},
                  {53, "Tap On {name}."},
                  {54, "Tap On {name}."}}};

// clang-format on

}  // namespace game
