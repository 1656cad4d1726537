// Truck 33, Mauritius: the shelf feeds the machines, and the jug keeps its glasses full of alouda by itself.
// Of what the pans, the karahi and the coconut could give, most is off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

constexpr Idle sizzles = jiggles({.5f, .5f}, .15f), simmers = jiggles({.2f, .2f}, .15f);

// ---- On the middle table ----

const CookerRow fryer{
    .item = 1002, .feed = Feed::Shelf, .dishes = {508, 509, 515},
    .places = {{.id = 21, .chef = {484, 131}, .facing = 2, .picture = "NEW2_PA33Fryer2.png", .at = {379, 302}, .z = 15,
                .tick = {390, 315}, .bubble = {385, 312}, .ring = {330, 270}, .rear = true, .finger = {385, 310}}},
    .parts = {{"oil",     "", {425, 309}, 11, "kitchen", Look::Shown, plays("NEW2_PA33_FryerOilL%d.png", 0, 15, .1f)},
              {.picture = "FT32_FryerBubbleDown.plist", .on = "oil", .clipped = true},
              {.name = "bubbles", .picture = "FT32_FryerBubbleUp.plist", .on = "oil", .look = Look::Stopped, .clipped = true},
              {.name = "chicken", .picture = "NEW2_PA33_FriedChicken0.png", .z = 11, .on = "kitchen", .look = Look::Hidden,
               .idle = sizzles, .pieces = {{361, 304}, {419, 320}}},
              {"crisp",   "NEW2_PA33_FriedChicken1.png", Middle, 0, "chicken", Look::Clear},
              {"smoke",   "FT16_DeepPanSmoke.plist", {425, 309}, 13, "kitchen", Look::Stopped},
              {"",        "NEW2_PA33FryerLock.png", {378, 323}, 21, "", Look::Locked}},
    .shows = {{0, emit("bubbles", {}, {.6f}) + emit("smoke", {}, {.9f})},
              {508, sound("deep fry_level 1.mp3") + cook("chicken", "crisp")}}};

// Of the three dishes listed, 516 alone has a row in .shows, and there is no row 0, so 511 and 518
// bring no sound or picture steps of their own here. The strings in cook("chilli", "charred") must
// match the part names exactly. The two chilli pieces hang on "kitchen", so {600, 381} and {676,
// 378} are kitchen coordinates, 23 left and 53 right of the grill's own {623, 375}; if the grill
// moves, they must be moved by hand. "charred" hangs on "chilli" at Middle and so follows it. The
// lock has z 20, above the grill's 11.
const CookerRow grill{
    .item = 1003, .feed = Feed::Shelf, .dishes = {511, 516, 518},
    .places = {{.id = 23, .chef = {717, 177}, .facing = 2, .picture = "NEW2_PA33Grill0.png", .at = {623, 375}, .z = 11,
                .tick = {635, 380}, .bubble = {635, 365}, .ring = {568, 330}, .rear = true, .finger = {635, 375}}},
    .parts = {{"",        "NEW2_PA33Grill1.png", Middle, 0, "", Look::Shown, glows(190, 250, .15f)},
              {"",        "NEW2_PA33Grill2.png"},
              {"",        "PA33_GrillFire.plist"},
              {.name = "chilli", .picture = "NEW2_PA33_Chilli0.png", .z = 11, .on = "kitchen", .look = Look::Hidden,
               .idle = sizzles, .pieces = {{600, 381}, {676, 378}}},
              {"charred", "NEW2_PA33_Chilli1.png", Middle, 0, "chilli", Look::Clear},
              {"",        "NEW2_PA33GrillLock.png", {623, 370}, 20, "", Look::Locked}},
    .shows = {{516, sound("deep fry_level 1.mp3") + cook("chilli", "charred")}}};

// ---- On the front table ----

const PourerRow aloudaJug{
    .item = 1006, .dishes = {501}, .whileBusy = WhileBusy::ToGlass,
    .source = {.id = 28, .chef = {268, 28}, .facing = 1, .picture = "NEW2_PA33_DrinkJug.png", .at = {73, 176}, .z = 53,
               .ring = {95, 140}, .finger = {57, 170}},
    .glasses = {{.id = 29, .chef = {268, 28}, .facing = 1, .picture = "NEW2_PA33_DrinkGlass0.png", .at = {146, 210}, .z = 14,
                 .anchor = {.5f, 0}, .tick = {140, 275}, .look = Look::Ready},
                {.id = 30, .chef = {268, 28}, .facing = 1, .picture = "NEW2_PA33_DrinkGlass0.png", .at = {212, 175}, .z = 14,
                 .anchor = {.5f, 0}, .tick = {203, 245}, .opensAt = 3, .look = Look::Ready}},
    .glassParts = {{"", "NEW2_PA33_DrinkGlass1.png", Middle, 5},
                   {"", "NEW2_PA33_DrinkGlass2.png", Middle, 5}},
    .starts = Starts::Itself, .refills = false, .lessonTime = 2};

// Only dim sums steam under the lid.
const CookerRow karahi{
    .item = 1005, .feed = Feed::Shelf, .dishes = {504, 506, 513},
    .places = {{.id = 26, .chef = {268, 28}, .facing = 2, .picture = "NEW2_PA33Karahi0.png", .at = {343, 82}, .z = 55,
                .tick = {340, 105}, .bubble = {337, 104}, .ring = {280, 80}, .finger = {345, 100}}},
    .parts = {{"water",   "", {82, 102}, 2, "", Look::Hidden, plays("NEW2_PA33_DSWater%d.png", 0, 15, .1f)},
              {"rice",    "NEW2_PA33_BolRenverserRaw0.png", {80, 100}, 3, "", Look::Hidden, simmers},
              {.picture = "NEW2_PA33_BolRenverserRaw{piece1}.png", .on = "rice", .idle = simmers, .count = 7},
              {"done",    "NEW2_PA33_BolRenverserRaw8.png", Middle, 0, "rice", Look::Clear},
              {"dim sum", "NEW_PA33_Dimsum0.png", {82, 104}, 3, "", Look::Hidden, pulses({1.02f, 1.02f}, .15f)},
              {"steamed", "NEW_PA33_Dimsum1.png", Middle, 0, "dim sum", Look::Clear},
              {"lentils", "", {82, 104}, 0, "", Look::Hidden, plays("PA33_HaleemRaw%d.png", 0, 15, .1f)},
              {"haleem",  "", Middle, 0, "lentils", Look::Clear, plays("PA33_HaleemFry%d.png", 0, 15, .1f)},
              {"smoke",   "FT16_DeepPanSmoke.plist", {78, 93}, 0, "", Look::Stopped},
              {"",        "NEW2_PA33Karahi1.png", Middle, 10},
              {"lid",     "NEW2_PA33Karahi2.png", Middle, 10, "", Look::Hidden},
              {"steam",   "FT33_KarahiSmokeLine.plist", {83, 100}, 20, "", Look::Stopped},
              {"",        "NEW2_FT33KarahiLock.png", {341, 62}, 60, "", Look::Locked}},
    .shows = {{504, sound("boil_level 17.mp3") + emit("smoke", {}, {.9f}) + appear("water") + cook("rice", "done")},
              {513, sound("boil_level 17.mp3") + emit("smoke", {}, {.9f}) + cook("lentils", "haleem")},
              {506, sound("thick boil_level 2.mp3") + emit("steam", {}, {.95f}) + appear("water") + appear("lid") +
                        cook("dim sum", "steamed")}}};

// Row 0 of .shows is no dish: its smoke goes with whichever of the four is in the pan, and the
// dish's own row adds the rest. Dish 507 runs two changes side by side, water to curry and fish to
// cooked fish. Oil has no cooked form, so 505 and 517 bring it in with appear. Parts without
// .place serve both pans and use coordinates inside the pan picture, such as {91, 61}; the locks
// name their place and use kitchen coordinates, {584, 60} beside the pan at {582, 67}. Food at z 1
// lies over the oil at 0 and under the front picture at 10.
const CookerRow fryPan{
    .item = 1004, .feed = Feed::Shelf, .dishes = {505, 507, 510, 517},
    .places = {{.id = 24, .chef = {535, 12}, .facing = 2, .picture = "NEW2_PA33Frypan0.png", .at = {582, 67}, .z = 55,
                .tick = {580, 80}, .bubble = {582, 75}, .ring = {528, 70}, .finger = {585, 80}},
               {.id = 25, .chef = {751, 3}, .facing = 2, .picture = "NEW2_PA33Frypan0.png", .at = {815, 69}, .z = 55,
                .tick = {810, 80}, .bubble = {815, 75}, .ring = {750, 70}, .opensAt = 3}},
    .parts = {{"oil",     "", {91, 61}, 0, "", Look::Hidden, plays("NEW2_PA33_FryPanOil%d.png", 0, 15, .1f)},
              {"dough",   "NEW2_PA33_DhollPuri0.png", {88, 75}, 1, "", Look::Hidden, sizzles},
              {"puri",    "NEW2_PA33_DhollPuri1.png", Middle, 0, "dough", Look::Clear},
              {"water",   "", {91, 75}, 0, "", Look::Hidden, plays("NEW2_PA33_FCWaterN%d.png", 0, 15, .1f)},
              {"curry",   "", Middle, 0, "water", Look::Clear, plays("NEW2_PA33_FCWaterF%d.png", 0, 15, .1f)},
              {.name = "fish", .picture = "NEW2_PA33_FishCurry{piece}_0.png", .at = {93, 84}, .z = 1, .look = Look::Hidden,
               .idle = simmers, .count = 2},
              {"cooked fish", "NEW2_PA33_FishCurry{piece}_1.png", Middle, 0, "fish", Look::Clear},
              {.name = "rice", .picture = "PA33_Biriyani{piece}_0.png", .at = {93, 84}, .z = 1, .look = Look::Hidden,
               .idle = simmers, .count = 3},
              {"biryani", "PA33_Biriyani{piece}_1.png", Middle, 0, "rice", Look::Clear},
              {"batter",  "PA33_PanCake0.png", {91, 75}, 1, "", Look::Hidden, simmers},
              {"cake",    "PA33_PanCake1.png", Middle, 0, "batter", Look::Clear},
              {"smoke",   "FT16_DeepPanSmoke.plist", {90, 65}, 8, "", Look::Stopped},
              {"",        "NEW2_PA33Frypan1.png", Middle, 10},
              {.picture = "NEW2_FryPanLock0.png", .at = {584, 60}, .z = 60, .look = Look::Locked, .place = 0},
              {.picture = "NEW2_FryPanLock1.png", .at = {817, 60}, .z = 60, .look = Look::Locked, .place = 1}},
    .shows = {{0, emit("smoke", {}, {.9f})},
              {505, sound("pan soft impact fry_brovantine 1.mp3") + appear("oil") + cook("dough", "puri")},
              {507, sound("soft boil_level 1.mp3") + cook("water", "curry") + cook("fish", "cooked fish")},
              {510, sound("soft boil_level 1.mp3") + cook("rice", "biryani")},
              {517, sound("pan deep fry_level 1.mp3") + appear("oil") + cook("batter", "cake")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 31, .chef = {918, 183}, .facing = 1, .picture = "NEW2_P33_StoragePlace.png", .at = {814, 281}, .z = 10,
                .tick = {815, 280}, .rear = true},
               {.id = 32, .chef = {918, 183}, .facing = 1, .picture = "NEW2_P33_StoragePlace.png", .at = {981, 284}, .z = 10,
                .tick = {980, 285}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// The plain rows give id, name, position, the chef's spot, his facing and, where there is one, the
// dish handed out directly, as 502 on row 57. Rows 52, 62 and 63 share one chef's spot, as do 59
// and 61. The ids share one range with the machines' places, since .stepTexts uses 29 for a glass
// and 52 for a raw, so a new id must not repeat one of theirs. The name is also read by the
// player: "Tap On {name}." becomes "Tap On Chilli." The coconut needs parts, and standard C++
// forbids mixing plain and named values in one list, so its row names every field.
const ShelfRow shelf{.raws = {
    {52, "Chilli", {191, 373}, {274, 83}, 2},
    {57, "Muffin", {839, 389}, {767, 181}, 2, 502},  // napolitaines, ready to be served
    {59, "Dal", {1080, 507}, {938, 200}, 1},
    {61, "Fish", {1046, 392}, {938, 200}, 1},
    {62, "Vegetables", {54, 348}, {274, 83}, 1},
    {63, "Chicken", {114, 473}, {274, 83}, 1},
    {.raw = 64, .name = "Coconut", .chef = {933, 33}, .facing = 1, .dish = 503,  // it lies on the front table
     .parts = {{.name = "coconut", .picture = "NEW_PA33_CoconutPart0.png", .at = {973, 70}, .z = 55, .on = "kitchen", .anchor = {.5f, 0}},
               {.picture = "NEW_PA33_CoconutPart{piece1}.png", .on = "coconut", .pieces = {Middle, Middle, {50, 84}}}}}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen33{
    .truck = 33,
    .scenery = {{"", "RA_NEW_PATruck33_BGBack.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck33_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck33_BG2.png", {568, 320}, 11},
                {"", "RA_NEW_PATruck33_BGUP.png", {568, 320}, 12},
                {"", "NEW2_PA33Fryer0.png", {379, 302}, 11},
                {"", "NEW2_PA33Fryer3.png", {280, 232}, 15},
                {"", "RA_NEW_PATruck33_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {715, 175}, .facing = 1, .picture = "NEW2_P33_Dustbeen.png", .at = {622, 203}, .z = 10,
                .anchor = {.5f, 0}, .tick = {630, 258}, .rear = true},
    .dustbinParts = {{"cap", "NEW2_P33_DustbeenCap.png"},
                     {"",    "NEW2_P33_DustbeenShadow.png"}},
    .dustbinShow = {{Do::Move, "cap", {}, {.25f}, {0, 5}}, {Do::Move, "cap", {.75f}, {.25f}, {0, -5}}},
    .dustbinTime = .4f,
    .stations = {fryPan, karahi, aloudaJug, fryer, grill, storage, shelf},
    .bubblePicture = "CommonItemPopupBig.png",
    .nextCustomerAfterLesson = 2,
    .uncountedDishes = {501},
    .stepTexts = {{29, "Tap On The Alouda Glass."},
                  {52, "Tap On {name}."}}};

// clang-format on

}  // namespace game
