// Truck 34, Cameroon: the machine that an ingredient is carried to decides what becomes of it. The sugarcane
// press works by itself, the pepper soup needs a tap, and the banana cake is ready on the shelf.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

constexpr Idle simmers = jiggles({.5f, .5f}, .15f);
// The pictures are numbered 0 to 15 with the last one included, as the press wheel's 0 to 1 for
// two pictures suggests, so one round is 16 pictures at .1 each, 1.6 in all. The name passed in
// must hold a %d for that number. A set with fewer pictures can't use this helper, which is why
// the wheel calls plays itself. Changing the numbers here changes every oil, water, soup and fufu
// that uses it. A string_view doesn't own its text; the callers pass literals, which live as long
// as the program.
constexpr Idle bubbling(std::string_view pictures) { return plays(pictures, 0, 15, .1f); }

// ---- At the back ----

// Both places are areas to tap on one grill.
const CookerRow grill{
    .item = 1005, .dishes = {507, 510, 516},
    .places = {{.id = 19, .chef = {323, 67}, .facing = 2, .picture = "FT34_GrillDummy0.png", .at = {198, 266}, .z = -1,
                .tick = {201, 268}, .bubble = {201, 269}, .ring = {186, 234}, .stock = {{169, 275}, {241, 258}}, .rear = true, .finger = {201, 270}},
               {.id = 20, .chef = {393, 102}, .facing = 2, .picture = "FT34_GrillDummy1.png", .at = {298, 302}, .z = -1,
                .tick = {295, 302}, .bubble = {303, 301}, .ring = {322, 325}, .stock = {{265, 308}, {335, 296}}, .opensAt = 3, .rear = true}},
    .parts = {{"",       "FT34GrillFire.plist", {-7, 9}, 13, "here"},
              {"",       "FT34GrillFire.plist", {0, -21}, 15, "here"},
              {"fire",   "FT34GrillFire.plist", {5, -14}, 15, "here", Look::Stopped},
              {"fish",   "FT34_FishOnGrill0.png", {1, 11}, 14, "here", Look::Hidden, pulses({1.02f, 1.02f}, .25f)},
              {"roasted fish", "FT34_FishOnGrill1.png", Middle, 0, "fish", Look::Clear},
              {"banana", "FT34_BananaOnGrill0.png", {-4, 6}, 14, "here", Look::Hidden, pulses({1.02f, 1.02f}, .25f)},
              {"grilled banana", "FT34_BananaOnGrill1.png", Middle, 0, "banana", Look::Clear},
              {"meat",   "FT34_MeatOnGrill0.png", {10, 0}, 14, "here", Look::Hidden, pulses({1.02f, 1.02f}, .25f)},
              {"grilled meat", "FT34_MeatOnGrill1.png", Middle, 0, "meat", Look::Clear},
              {.picture = "FT34_GrillLock0.png", .at = {195, 265}, .z = 16, .look = Look::Locked, .place = 0},
              {.picture = "FT34_GrillLock1.png", .at = {301, 301}, .z = 15, .look = Look::Locked, .place = 1}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("fire", {}, {.9f})},
              {507, cook("fish", "roasted fish")},
              {510, cook("banana", "grilled banana")},
              {516, cook("meat", "grilled meat")}}};

// The food starts small and low in the oil, and comes up in the first half of its time.
SpriteRow sunk(std::string_view name, std::string_view picture, Vec2 at, std::string_view on, int pieces) {
    // The caller gives the place where the food ends up, and the 10 is taken off here: the
    // fritter's {5, 8} becomes {5, -2}, and surface later lifts it by {0, 10} back to {5, 8}. The
    // two tens must stay equal, or the food stops above or below its mark. A part made here should
    // therefore be shown through surface and not by cook alone. The z of 1 matters too: the
    // covering oil in the fryer has z 2 and in the karahi z 5, so the food begins beneath it.
    return {.name = name, .picture = picture, .at = at - Vec2{0, 10}, .z = 1, .on = on, .look = Look::Hidden, .idle = simmers,
            .scale = {.7f, .7f}, .count = pieces};
}
// The two sets of steps are joined and run over the same cooking time: the change from raw to
// fried has no times of its own, while the lift starts at once and lasts .5 of the whole. Only the
// raw part is lifted, because the fried one hangs on it at Middle and is carried along; lifting
// both would move the fried picture twice as far. Both names must be those of parts in the same
// cooker, and the raw one should come from sunk, whose lowered start this lift cancels.
ShowSteps surface(std::string_view raw, std::string_view fried) {
    return cook(raw, fried) + rise(raw, {0, 10}, {}, {.5f});
}

// The tap areas have z -1, and what is seen hangs on two parts called "vat", told apart by .place,
// on the fryer in the scenery. Vat 0 has z 2 and lies under the fryer pictures at 5; vat 1 has z 6
// and lies over them but under the one at 9, so these numbers must be changed together. Food has
// no .place and so goes with either vat. The oil at z 2 covers it at first and fades during the
// first .6 of the time, while surface lifts it during the first .5. Bubbles run to .4, smoke from
// .4 to .8.
const CookerRow fryer{
    .item = 1003, .dishes = {504, 509, 514, 515},
    .places = {{.id = 21, .chef = {523, 143}, .facing = 2, .picture = "FT34_FryerDummy0.png", .at = {418, 355}, .z = -1,
                .tick = {420, 350}, .bubble = {426, 356}, .ring = {392, 351}, .stock = {{395, 351}, {454, 348}}, .rear = true, .finger = {422, 350}},
               {.id = 22, .chef = {608, 164}, .facing = 2, .picture = "FT34_FryerDummy1.png", .at = {535, 378}, .z = -1,
                .tick = {532, 375}, .bubble = {539, 379}, .ring = {516, 373}, .stock = {{510, 375}, {562, 375}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "vat", .at = {98, 68}, .z = 2, .on = "fryer", .place = 0},
              {.name = "vat", .at = {217, 91}, .z = 6, .on = "fryer", .place = 1},
              {.on = "vat", .idle = bubbling("PA34_FrayerOilL%d.png"), .place = 0},
              {.on = "vat", .idle = bubbling("PA34_FrayerOilR%d.png"), .place = 1},
              sunk("fritter", "FT34_FrittersInFryer{piece}_0.png", {5, 8}, "vat", 2),
              {"fried fritter", "FT34_FrittersInFryer{piece}_1.png", Middle, 0, "fritter", Look::Clear},
              sunk("roll", "FT34_RollInFryer{piece}_0.png", {4, 7}, "vat", 2),
              {"fried roll", "FT34_RollInFryer{piece}_1.png", Middle, 0, "roll", Look::Clear},
              sunk("puff", "FT34_PuffBeanInFryer{piece}_0.png", {4, 12}, "vat", 2),
              {"fried puff", "FT34_PuffBeanInFryer{piece}_1.png", Middle, 0, "puff", Look::Clear},
              sunk("egg", "FT34_ScotchEggInFryer{piece}_0.png", {4, 13}, "vat", 2),
              {"fried egg", "FT34_ScotchEggInFryer{piece}_1.png", Middle, 0, "egg", Look::Clear},
              {"oil", "FT34_FryerOil{place}.png", Middle, 2, "vat"},
              {.picture = "SamosaOilBubble.plist", .on = "oil", .clipped = true},
              {.name = "bubbles", .picture = "FT7_DeepPanBubble.plist", .on = "oil", .look = Look::Stopped, .clipped = true},
              {"smoke", "FT5DeepPanSmoke.plist", {9, 7}, 2, "vat", Look::Stopped},
              {.picture = "FT34_FryerLock0.png", .at = {419, 361}, .z = 16, .look = Look::Locked, .place = 0},
              {.picture = "FT34_FryerLock1.png", .at = {536, 385}, .z = 15, .look = Look::Locked, .place = 1}},
    .shows = {{0, sound("pan deep fry_level 1.mp3") + emit("bubbles", {}, {.4f}) + emit("smoke", {.4f}, {.4f}) +
                      ShowSteps{{Do::FadeOut, "oil", {}, {.6f}}}},
              {504, surface("fritter", "fried fritter")},
              {509, surface("roll", "fried roll")},
              {514, surface("puff", "fried puff")},
              {515, surface("egg", "fried egg")}}};

// The machine can't be tapped and starts by itself, so the player deals only with the glasses;
// that is why the help text "Take Sugarcane Juice." is tied to 30, the first glass, and not to 29.
// During the work the cane moves by {-56, 48} over the whole time, from {129, 59} to {73, 107}.
// Its z of 0 keeps it behind the machine's second picture at 10 and the wheel at 11, so it seems
// to be drawn in. The wheel switches between pictures 0 and 1, and 0 is also the one it rests on.
// The farther glass has the lower z, 13 against 14.
const PourerRow sugarcanePress{
    .item = 1001, .dishes = {501},
    .source = {.id = 29, .chef = {260, 62}, .facing = 2, .picture = "FT34_SugarcaneMachine0.png", .at = {603, 272}, .z = 8,
               .ring = {772, 316}, .rear = true},
    .glasses = {{.id = 30, .chef = {715, 187}, .facing = 2, .picture = "FT34_SugarcaneGlass.png", .at = {686, 325}, .z = 14,
                 .anchor = {.5f, 0}, .tick = {680, 368}, .rear = true, .look = Look::Ready, .finger = {677, 370}},
                {.id = 31, .chef = {715, 187}, .facing = 2, .picture = "FT34_SugarcaneGlass.png", .at = {642, 364}, .z = 13,
                 .anchor = {.5f, 0}, .tick = {639, 414}, .opensAt = 3, .rear = true, .look = Look::Ready}},
    .parts = {{"cane",  "FT34_Sherdi.png", {129, 59}, 0, "", Look::Hidden},
              {"",      "FT34_SugarcaneMachine1.png", Middle, 10},
              {"wheel", "FT34_SugarcaneWheel0.png", Middle, 11}},
    .show = sound("ice cream machine_level 4.mp3", {.99f}) + work("wheel", plays("FT34_SugarcaneWheel%d.png", 0, 1, .1f)) +
            appear("cane") + ShowSteps{{Do::Move, "cane", {}, Whole, {-56, 48}}},
    .starts = Starts::Itself, .tappable = false, .lessonTime = 2};

// ---- On the front table ----

// It is open while it rests; the lid comes down when something is in.
const CookerRow cooker{
    .item = 1007, .dishes = {512, 518},
    .places = {{.id = 28, .chef = {143, 12}, .facing = 2, .picture = "FT34_Cooker0.png", .at = {99, 80}, .z = 55,
                .tick = {99, 135}, .bubble = {100, 140}, .ring = {80, 142}, .stock = {{80, 155}, {125, 125}}, .finger = {95, 120}}},
    .parts = {{"water", "", {99, 152}, 0, "", Look::Hidden, bubbling("PA34_KokiWater%d.png")},
              {.name = "koki", .picture = "FT34_KokiInCooker{piece}_0.png", .at = {100, 150}, .look = Look::Hidden, .idle = simmers, .count = 4},
              {"cooked koki", "FT34_KokiInCooker{piece}_1.png", Middle, 0, "koki", Look::Clear},
              {"fufu",        "", {101, 153}, 0, "", Look::Hidden, bubbling("PA34_WFufuRaw%d.png")},
              {"cooked fufu", "", Middle, 0, "fufu", Look::Clear, bubbling("PA34_WFufuFry%d.png")},
              {"",            "FT34_Cooker1.png", Middle, 10},
              {.name = "lid", .picture = "FT34_Cooker2.png", .at = {112, 130}, .z = 10, .look = Look::Hidden, .turn = 75},
              {"steam",       "FT33_KarahiSmokeLine.plist", {100, 147}, 11, "", Look::Stopped}},
    .shows = {{0, sound("red soup boil_26_Pellowick.mp3") + lid("lid", {12, 30}, 75, {}, Whole, {.1f}) + emit("steam", {.1f}, {.9f})},
              {512, appear("water") + cook("koki", "cooked koki")},
              {518, cook("fufu", "cooked fufu")}}};

// For 511 the chicken has to lie between two layers of oil: the moving one at z 0 and a still one,
// "oil on top", at z 5. The chicken starts at {85, 83} with z 1 and reaches {85, 93} at .5, just
// when the upper oil has faded out. Change one of these times and the other should follow. Both
// layers are hidden at rest, so both need appear. The bubbles below go on to .95, those on top
// only to .6. The fade stands in the row of 511 and not in row 0, because the soup and the rice
// use no oil.
const CookerRow karahis{
    .item = 1004, .dishes = {505, 506, 511},
    .places = {{.id = 26, .chef = {286, 5}, .facing = 1, .picture = "FT34_Karahi0.png", .at = {294, 73}, .z = 55,
                .tick = {295, 93}, .bubble = {295, 92}, .ring = {273, 116}, .stock = {{277, 113}, {320, 75}}, .finger = {295, 90}},
               {.id = 27, .chef = {442, 0}, .facing = 1, .picture = "FT34_Karahi0.png", .at = {470, 73}, .z = 55,
                .tick = {475, 93}, .bubble = {470, 92}, .ring = {455, 105}, .stock = {{448, 105}, {500, 80}}, .opensAt = 3}},
    .parts = {{"soup",        "", {83, 96}, 0, "", Look::Hidden, bubbling("PA34_ASRaw%d.png")},
              {"cooked soup", "", Middle, 0, "soup", Look::Clear, bubbling("PA34_ASFry%d.png")},
              {.name = "rice", .picture = "FT34_JRice{piece}_0.png", .at = {83, 92}, .look = Look::Hidden, .idle = simmers, .count = 5},
              {"cooked rice", "FT34_JRice{piece}_1.png", Middle, 0, "rice", Look::Clear},
              {"oil",         "", {83, 95}, 0, "", Look::Hidden, bubbling("PA34_DessertOil%d.png")},
              {.name = "bubbles", .picture = "FT34_NodleBubble.plist", .on = "oil", .look = Look::Stopped, .clipped = true},
              sunk("chicken", "FT34_KatiInKarahi0.png", {85, 93}, "", 1),
              {"fried chicken", "FT34_KatiInKarahi1.png", Middle, 0, "chicken", Look::Clear},
              {"oil on top",  "PA34_DessertOil0.png", {83, 95}, 5, "", Look::Hidden},
              {.name = "bubbles on top", .picture = "FT34_NodleBubble.plist", .on = "oil on top", .look = Look::Stopped, .clipped = true},
              {"smoke",       "FT12_DeepSmoke.plist", {80, 75}, 9, "", Look::Stopped},
              {"",            "FT34_Karahi1.png", Middle, 10}},
    .shows = {{0, emit("smoke", {}, {.8f})},
              {505, sound("thick boil_level 2.mp3") + cook("soup", "cooked soup")},
              {506, sound("boil_level 17.mp3") + cook("rice", "cooked rice")},
              {511, sound("deep fry_level 1.mp3") + surface("chicken", "fried chicken") + appear("oil") + appear("oil on top") +
                        emit("bubbles", {}, {.95f}) + emit("bubbles on top", {}, {.6f}) + ShowSteps{{Do::FadeOut, "oil on top", {}, {.5f}}}}}};

// Two parts are called "bubbles", one on the water and one on the oil, and emit names them alike
// for 513 and 517. Which are seen depends on what they hang on: 513 brings in the water and 517
// the oil, while the other stays hidden. Renaming one means changing the matching emit as well. In
// 513 the water turns to broth while the ndole cooks, as two separate pairs. Raw parts need no
// appear, since cook deals with them, but the oil has no second state and does. The vitumba's z of
// 6 puts it over the oil.
const CookerRow fryPans{
    .item = 1006, .dishes = {508, 513, 517},
    .places = {{.id = 24, .chef = {610, 5}, .facing = 1, .picture = "FT34_Frypan0.png", .at = {673, 87}, .z = 55,
                .tick = {650, 75}, .bubble = {654, 72}, .ring = {635, 101}, .stock = {{628, 90}, {685, 50}}, .finger = {653, 80}},
               {.id = 25, .chef = {820, 9}, .facing = 1, .picture = "FT34_Frypan0.png", .at = {849, 87}, .z = 55,
                .tick = {827, 75}, .bubble = {827, 72}, .ring = {845, 102}, .stock = {{800, 90}, {860, 50}}, .opensAt = 3}},
    .parts = {{"stew",         "", {84, 70}, 0, "", Look::Hidden, bubbling("PA34_CSRaw%d.png")},
              {"cooked stew",  "", Middle, 0, "stew", Look::Clear, bubbling("PA34_CSFry%d.png")},
              {"water",        "", {83, 69}, 0, "", Look::Hidden, bubbling("PA34_NDWaterRaw%d.png")},
              {"broth",        "", Middle, 0, "water", Look::Clear, bubbling("PA34_NDWaterFry%d.png")},
              {.name = "bubbles", .picture = "FT34_NodleBubble.plist", .z = 5, .on = "water", .look = Look::Stopped, .clipped = true},
              {"ndole",        "FT34_NodleInPan0.png", {84, 68}, 0, "", Look::Hidden, simmers},
              {"cooked ndole", "FT34_NodleInPan1.png", Middle, 0, "ndole", Look::Clear},
              {"oil",          "", {82, 66}, 0, "", Look::Hidden, bubbling("PA34_DessertOil%d.png")},
              {.name = "bubbles", .picture = "FT34_NodleBubble.plist", .z = 5, .on = "oil", .look = Look::Stopped, .clipped = true},
              {"vitumba",      "FT34_DessertInPan0.png", {85, 65}, 6, "", Look::Hidden, simmers},
              {"fried vitumba", "FT34_DessertInPan1.png", Middle, 0, "vitumba", Look::Clear},
              {"smoke",        "FT12_DeepSmoke.plist", {82, 45}, 9, "", Look::Stopped},
              {"",             "FT34_Frypan1.png", Middle, 10}},
    .shows = {{0, emit("smoke", {}, {.95f})},
              {508, sound("bowl 2 boil_26_Pellowick.mp3") + cook("stew", "cooked stew")},
              {513, sound("soft boil_level 1.mp3") + emit("bubbles", {}, {.95f}) + cook("water", "broth") + cook("ndole", "cooked ndole")},
              {517, sound("soft fry_level 1.mp3") + emit("bubbles", {}, {.95f}) + appear("oil") + cook("vitumba", "fried vitumba")}}};

// This is the one cooker here that sets Feed::Tap: no raw on the shelf belongs to it, and a tap on
// the pot starts dish 503. The soup and its smoke are there from the beginning and look the same
// before and after cooking, so the row in .shows holds a sound and no cook. That is also why the
// parts can go without names; a picture that should change would need one. The soup at z 1 and the
// smoke at 2 stay behind the pot's front at 10. The places here have no .stock, unlike the other
// cookers.
const CookerRow soupPot{
    .item = 1002, .feed = Feed::Tap, .dishes = {503},
    .places = {{.id = 23, .chef = {924, 28}, .facing = 1, .picture = "FT34_SoupPot0.png", .at = {1051, 106}, .z = 55,
                .tick = {1045, 145}, .bubble = {1046, 142}, .ring = {1045, 151}, .finger = {1045, 146}}},
    .parts = {{"", "FT34_SoupPot1.png"},
              {"", "", {84, 123}, 1, "", Look::Shown, bubbling("PA34_SoupFrame%d.png")},
              {"", "FT5GrillSmoke.plist", {85, 119}, 2},
              {"", "FT34_SoupPot2.png", Middle, 10}},
    .shows = {{503, sound("soup boil_level 2.mp3")}}};

// ---- The plates in the middle, and the shelves ----

const PlatesRow storage{
    .plates = {{.id = 32, .chef = {393, 102}, .facing = 1, .picture = "PATruck33_StoragePlate0.png", .at = {368, 185}, .z = 9,
                .tick = {370, 190}, .rear = true},
               {.id = 33, .chef = {523, 143}, .facing = 1, .picture = "PATruck33_StoragePlate1.png", .at = {482, 220}, .z = 9,
                .tick = {485, 220}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// A row doesn't say which dish it leads to, as that depends on the machine; the exception is the
// banana cake, whose last value, 502, is the dish itself. No station lists 502, and with it the
// dishes of the stations and this shelf cover 501 to 518 once each. The second pair of numbers is
// where the chef stands, shared by neighbours: 59, 60 and 61 all use {938, 193}. The ids start at
// 51, clear of the machines' places, which end at 33, because .stepTexts looks up both in one
// list: there 54 gives "Tap On Fish Roll."
const ShelfRow shelf{
    .raws = {{51, "Beef", {48, 495}, {173, 41}, 2},
             {52, "Veg", {180, 508}, {281, 88}, 2},
             {53, "Tofu", {49, 402}, {173, 41}, 2},
             {54, "Fish Roll", {175, 423}, {281, 88}, 2},
             {55, "Dough", {52, 296}, {173, 41}, 2},
             {56, "Rice", {176, 329}, {281, 88}, 2},
             {57, "Banana Cake", {781, 400}, {702, 174}, 1, 502},
             {58, "Dal", {907, 405}, {843, 168}, 1},
             {59, "Fish", {1065, 495}, {938, 193}, 1},
             {60, "Meat", {1074, 396}, {938, 193}, 1},
             {61, "Chicken", {1004, 285}, {938, 193}, 1},
             {62, "Banana", {855, 289}, {798, 121}, 1},
             {63, "Puff Beans", {731, 274}, {670, 126}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen34{
    .truck = 34,
    .scenery = {{"", "RA_PATruck34_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck34_BG0.png", {568, 320}, 6},
                {"", "RA_NEWPATruck34_BG1.png", {568, 320}, 10},
                {"", "RA_PATruck34_BGFrontTop.png", {568, 320}, 50},

                {"grill", "FT34_Grill0.png", {198, 260}, 13},
                {"", "FT34_Grill1.png", Middle, 0, "grill"},
                {"", "FT34_Grill2.png", Middle, 0, "grill"},

                {"fryer", "FT34_Fryer0.png", {474, 347}, 12},
                {"", "FT34_Fryer1.png", {96, 70}, 0, "fryer"},
                {"", "FT34_Fryer2.png", {95, 70}, 0, "fryer"},
                {"", "FT34_Fryer3.png", {95, 70}, 5, "fryer"},
                {"", "FT34_Fryer4.png", {216, 93}, 5, "fryer"},
                {"", "FT34_Fryer5.png", {215, 93}, 5, "fryer"},
                {"", "FT34_Fryer6.png", {215, 93}, 9, "fryer"},
                {"", "FT34_Fryer7.png", Middle, 10, "fryer"}},
    .dustbin = {.id = 5, .chef = {1001, 103}, .facing = 2, .picture = "P34_Dustbeen.png", .at = {1109, 217}, .z = 51, .tick = {1103, 223}},
    .dustbinParts = {{"lid", "P34_DustbeenCap.png"}},
    .dustbinShow = {{Do::Vanish, "lid"}},
    .stations = {soupPot, fryPans, karahis, cooker, grill, fryer, sugarcanePress, storage, shelf},
    .nextCustomerAfterLesson = 2,
    .drinksNeedRoom = true,
    .preloads = {"bbq_level 1.mp3", "pan deep fry_level 1.mp3", "ice cream machine_level 4.mp3", "soup boil_level 2.mp3",
                 "bowl 2 boil_26_Pellowick.mp3", "soft boil_level 1.mp3", "soft fry_level 1.mp3", "thick boil_level 2.mp3",
                 "boil_level 17.mp3", "deep fry_level 1.mp3", "red soup boil_26_Pellowick.mp3"},
    .uncountedDishes = {501},
    .stepTexts = {{30, "Take Sugarcane Juice."},
                  {54, "Tap On {name}."}}};

// clang-format on

}  // namespace game
