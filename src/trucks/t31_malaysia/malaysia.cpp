// Truck 31, Malaysia: satay, laksa and noodles. The shelf feeds the machines; a tap sets the curry boiling or
// sends the tea pot to its cups. Every machine has dishes that are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow grill{
    .item = 1002, .feed = Feed::Shelf, .dishes = {504, 507},
    .places = {{.id = 22, .chef = {448, 102}, .facing = 2, .picture = "NEW2_FT31_GrillDummy.png", .at = {367, 302}, .z = -1,
                .tick = {380, 300}, .bubble = {372, 300}, .ring = {286, 259}, .rear = true, .look = Look::Clear,
                .scale = {1.7f, 1}, .turn = -15, .finger = {370, 302}}},
    .parts = {{"satay",  "NEW2_PA31R_Satay_0.png", {372, 308}, 21, "kitchen", Look::Hidden, pulses({.98f, .98f}, .15f)},
              {"grilled satay", "NEW2_PA31R_Satay_1.png", Middle, 0, "satay", Look::Clear},
              {.name = "wing", .picture = "NEW_PA31R_BBQChicken_{piece}_0.png", .at = {325, 297}, .z = 21, .on = "kitchen",
               .look = Look::Hidden, .idle = pulses({.98f, .98f}, .15f), .count = 3},
              {"grilled wing", "NEW_PA31R_BBQChicken_{piece}_1.png", Middle, 0, "wing", Look::Clear},
              {"handle", "NEW_PA31R_BBQChickenHandle.png", {325, 297}, 21, "kitchen", Look::Hidden},
              {.name = "smoke", .picture = "FT16_DeepPanSmoke.plist", .z = 22, .on = "kitchen", .look = Look::Stopped,
               .pieces = {{310, 290}, {431, 311}}},
              {"",       "NEW2_FT31_GrillLock.png", {361, 298}, 21, "", Look::Locked}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke", {}, {.9f})},
              {507, cook("satay", "grilled satay")},
              {504, cook("wing", "grilled wing") + appear("handle")}}};

// Two pieces drop into the oil, drift a little and swell.
SpriteRow inOil(std::string_view name, std::string_view picture, Vec2 first, Vec2 second) {
    // Each piece starts at four fifths of its size and swell() brings it to full size, so the two
    // numbers belong together. The part stays hidden until a show calls for it, because three
    // foods share this oil. It lies on the kitchen, so first and second are kitchen coordinates
    // near the oil at {604, 344}, not offsets within the fryer. Layer 15 puts the food over the
    // oil at 13, and under the splash at 17 and the last fryer picture at 18.
    return {.name = name, .picture = picture, .z = 15, .on = "kitchen", .look = Look::Hidden, .idle = rocks(2, .15f),
            .scale = {.8f, .8f}, .pieces = {first, second}};
}
// Here raw and cooked are names of parts, not pictures, and must match the names in the row's
// parts. The cooked part is listed there as lying on the raw one, at its middle, so the scale and
// the move name only raw and the cooked picture goes along. The drift is a shift, not a place to
// reach: with {10, 10} the samosas at {567, 336} and {636, 349} end at {577, 346} and {646, 359},
// still as far apart as before.
ShowSteps swell(std::string_view raw, std::string_view cooked, Vec2 drift) {
    // In both added steps the empty braces are the start and {.6f} is the length, so growth and
    // drift begin with the show and end together at .6. The scale runs from the {.8f, .8f} set by
    // inOil() to {1, 1}, a growth of a quarter. More steps can be joined on with +, as the
    // samosa's row does: its fade starts at .3 and lasts .3, so it ends at the same .6.
    return cook(raw, cooked) + ShowSteps{{Do::Scale, raw, {}, {.6f}, {1, 1}}, {Do::Move, raw, {}, {.6f}, drift}};
}

// The place's own picture is clear and sits at layer -1. It only gives the place its area,
// stretched to 1.7 and turned by -10 to lie along the fryer, while the scenery of kitchen31 draws
// the machine itself at layers 12 and 18. The oil, the food and the splash lie on the kitchen
// between those two layers, and a new part needs a layer in the same range to look as if it were
// inside. The show under 0 holds what the dishes share, and a dish's own row adds just its food.
const CookerRow fryer{
    .item = 1003, .feed = Feed::Shelf, .dishes = {510, 511, 516},
    .places = {{.id = 24, .chef = {704, 183}, .facing = 2, .picture = "NEW2_FT31_GrillDummy.png", .at = {625, 354}, .z = -1,
                .tick = {612, 348}, .bubble = {610, 350}, .ring = {555, 310}, .rear = true, .look = Look::Clear,
                .scale = {1.7f, .9f}, .turn = -10}},
    .parts = {{"oil",    "", {604, 344}, 13, "kitchen", Look::Shown, plays("NEW2_PA31R_FryerOil_%d.png", 0, 30, .1f)},
              {.picture = "FT31_FryerOilIdle.plist", .on = "oil", .clipped = true},
              {.name = "bubbles", .picture = "FT31_FryerOilAdd.plist", .on = "oil", .look = Look::Stopped, .clipped = true},
              inOil("samosa", "NEW2_PA31R_Samosa0.png", {567, 336}, {636, 349}),
              {"fried samosa", "NEW2_PA31R_Samosa1.png", Middle, 0, "samosa", Look::Clear},
              inOil("puff", "PA31R_CurryPuff0.png", {585, 334}, {555, 327}),
              {"fried puff", "PA31R_CurryPuff1.png", Middle, 0, "puff", Look::Clear},
              inOil("chicken", "NEW_PA31R_ChickenFryer0.png", {588, 340}, {558, 331}),
              {"fried chicken", "NEW_PA31R_ChickenFryer1.png", Middle, 0, "chicken", Look::Clear},
              {"splash", "NEW2_FT31_FryerOilUp.png", {616, 344}, 17, "kitchen", Look::Hidden},
              {"",       "NEW2_FT31_FryerLock.png", {618, 357}, 18, "", Look::Locked}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("bubbles", {}, {.7f}) + appear("splash") +
                      ShowSteps{{Do::FadeOut, "splash", {}, {.5f}}}},
              {510, swell("samosa", "fried samosa", {10, 10}) + ShowSteps{{Do::FadeOut, "samosa", {.3f}, {.3f}}}},
              {511, swell("puff", "fried puff", {-4, 8})},
              {516, swell("chicken", "fried chicken", {-2, 1})}}};

// ---- On the front table ----

// While it pours, a second picture of the pot travels in its stead, and passes between the cups.
const PourerRow teaPot{
    .item = 1001, .dishes = {501}, .whileBusy = WhileBusy::ToGlass, .servesAtEnd = true,
    .source = {.id = 19, .chef = {293, 55}, .facing = 1, .picture = "NEW2_FT31_TeaPot.png", .at = {144, 133}, .z = 50,
               .finger = {155, 135}},
    .glasses = {{.id = 20, .chef = {293, 55}, .facing = 1, .picture = "NEW2_FT31_TeaCup0.png", .at = {92, 202}, .z = 13,
                 .anchor = {.5f, 0}, .tick = {90, 255}, .finger = {95, 255}},
                {.id = 21, .chef = {293, 55}, .facing = 1, .picture = "NEW2_FT31_TeaCup0.png", .at = {200, 181}, .z = 15,
                 .anchor = {.5f, 0}, .tick = {200, 235}, .opensAt = 3}},
    .parts = {{.name = "pot", .picture = "NEW2_FT31_TeaPotMove.png", .at = {146, 142}, .z = 51, .on = "kitchen",
               .look = Look::Hidden, .turn = -10}},
    .glassParts = {{.name = "tea", .picture = "NEW2_FT31_TeaINCup.png", .at = {46, 36}, .z = 1, .look = Look::Ready, .gauge = true},
                   {.name = "stream", .picture = "NEW2_FT31_TeaLiquid.png", .at = {19, 96}, .z = 1, .look = Look::Hidden,
                    .anchor = {.2f, .9f}, .scale = {.5f, .3f}},
                   {"", "NEW2_FT31_TeaCup1.png", Middle, 10}},
    .show = appear("pot") + ShowSteps{{Do::Vanish, ""}},
    .pourShow = {{Do::Layer, "pot", {}, {}, {14}}, {Do::Layer, "pot", Whole, {}, {51}}},
    .glassShow = sound("tea pour_level 1.mp3") + appear("stream") + appear("tea", {}, {2}) +
                 ShowSteps{{Do::Scale, "stream", {}, {.2f}, {1, 1}}, {Do::Fill, "tea"}},
    .fill = Fill::InTurn, .mover = "pot", .spout = {-113, 110}, .tilt = 23, .lessonTime = 2};

// The batter is poured, spread thin, and rolled up. The pans take no taps above their rims: the dustbin stands there.
const CookerRow fryPan{
    .item = 1005, .feed = Feed::Shelf, .dishes = {508, 509, 515, 517, 518},
    .places = {{.id = 26, .chef = {390, 17}, .facing = 2, .picture = "NEW2_FT31_FryingPan0.png", .at = {394, 101}, .z = 55,
                .tick = {380, 90}, .bubble = {380, 85}, .ring = {325, 70}, .taps = {307, 23, 174, 120}, .finger = {375, 90}}},
    .parts = {{"batter", "NEW2_PA31R_DhosaInPan0.png", {84, 75}, 0, "", Look::Hidden},
              {.name = "spread", .picture = "NEW2_PA31R_DhosaInPan1.png", .at = {84, 75}, .look = Look::Hidden, .scale = {0, 0}},
              {"dhosa",  "NEW2_PA31R_DhosaInPan2.png", {84, 75}, 0, "", Look::Hidden},
              {"smoke",  "FT16_DeepPanSmoke.plist", {87, 64}, 3, "", Look::Stopped},
              {"",       "NEW2_FT31_FryingPan1.png", Middle, 10}},
    .shows = {{0, emit("smoke", {}, {.8f})},
              {509, sound("pan soft impact fry_brovantine 1.mp3") + appear("batter", {}, {.7f}) + appear("spread", {}, {.7f}) +
                        appear("dhosa", {.7f}, {.3f}) + ShowSteps{{Do::Scale, "spread", {.1f}, {0, .1f}, {1, 1}}}}}};

// Both pans use the same parts, whose positions count within the pan's picture, so {83, 77} is
// right for either of them. Only the first pan limits its taps, as it stands beside the dustbin at
// x 485. Its area {516, 3, 190, 140} runs from x 516 to 706 and ends at y 143, while the frying
// pan's ends at x 481 and at the same height, which leaves a gap between the two. The second pan,
// at x 811, is far enough away to do without. The picture at layer 10 is the front of the pan and
// covers the food at 0 and the smoke at 5.
const CookerRow deepPan{
    .item = 1006, .feed = Feed::Shelf, .dishes = {505, 506, 513},
    .places = {{.id = 28, .chef = {550, 24}, .facing = 1, .picture = "NEW2_FT31_DeepPan0.png", .at = {611, 103}, .z = 55,
                .tick = {600, 100}, .bubble = {600, 95}, .ring = {545, 70}, .taps = {516, 3, 190, 140}, .finger = {600, 90}},
               {.id = 29, .chef = {836, 40}, .facing = 1, .picture = "NEW2_FT31_DeepPan0.png", .at = {811, 103}, .z = 55,
                .tick = {800, 100}, .bubble = {800, 95}, .ring = {755, 70}, .opensAt = 3}},
    .parts = {{"squash",  "NEW2_PA31R_ButterNutCurry0.png", {83, 77}, 0, "", Look::Hidden},
              {"curry",   "NEW2_PA31R_ButterNutCurry1.png", Middle, 0, "squash", Look::Clear},
              {"noodles", "", {84, 74}, 0, "", Look::Hidden, plays("NEW2_PA31R_NoodlesFrame%d.png", 0, 30, .1f)},
              {"hot noodles", "NEW2_PA31R_Noodles1.png", Middle, 0, "noodles", Look::Clear},
              {"smoke",   "FT16_DeepPanSmoke.plist", {85, 68}, 5, "", Look::Stopped},
              {"",        "NEW2_FT31_DeepPan1.png", Middle, 10}},
    .shows = {{0, emit("smoke", {}, {.8f})},
              {505, sound("soft boil_level 1.mp3") + cook("squash", "curry")},
              {506, sound("thick boil_level 2.mp3") + cook("noodles", "hot noodles")}}};

// The curry is on view from the start, cooking or not, so its frames are Look::Shown and the smoke
// is not Look::Stopped as it is in the pans. That leaves the show with nothing but a sound, and
// the parts need no names because no step refers to them. With a single dish there is no choice
// for a tap to make, and the show can stand under 502 instead of 0. The sound is also listed in
// the preloads of kitchen31, so a change of file here belongs there too.
const CookerRow curryMaker{
    .item = 1007, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 30, .chef = {920, 49}, .facing = 1, .picture = "NEW2_PA31CurryPot_0.png", .at = {1050, 137}, .z = 50,
                .tick = {1040, 170}, .bubble = {1055, 160}, .ring = {985, 140}, .finger = {1040, 170}}},
    .parts = {{"", "", {98, 120}, 0, "", Look::Shown, plays("NEW2_PA31R_CurryFrame_%d.png", 0, 30, .1f)},
              {"", "FT16_DeepPanSmoke.plist", {100, 120}, 2},
              {"", "NEW2_PA31CurryPot_1.png", Middle, 10}},
    .shows = {{502, sound("soup boil_level 2.mp3")}},
    .burns = false};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 33, .chef = {696, 166}, .facing = 2, .picture = "NEW2_PATruck31_StoragePlate0.png", .at = {616, 239}, .z = 9,
                .tick = {615, 240}, .rear = true},
               {.id = 34, .chef = {696, 166}, .facing = 1, .picture = "NEW2_PATruck31_StoragePlate1.png", .at = {741, 269}, .z = 9,
                .tick = {745, 270}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// The last number of 51 is the dish it is served as. No machine lists 503, so this row is the only
// source of that dish. The row for 59 names its fields because it sets a layer, and C++ does not
// let named and unnamed values mix in one pair of braces. Its layer 8 puts it behind the large
// background picture at 10. Neighbours share a spot for the chef: 53 and 62 are taken from {302,
// 73}, and 59, 61 and 63 from {922, 200}.
const ShelfRow shelf{.raws = {
    {51, "Kaya Pau", {853, 394}, {787, 199}, 2, 503},  // steamed buns, ready to be served
    {53, "Meat", {114, 500}, {302, 73}, 2},
    {.raw = 59, .name = "Cap Malay Raw", .at = {968, 299}, .chef = {922, 200}, .facing = 1, .z = 8},
    {61, "Noodles", {1071, 523}, {922, 200}, 1},
    {62, "Dosa Dough", {126, 386}, {302, 73}, 2},
    {63, "Vegetables", {1075, 394}, {922, 200}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen31{
    .truck = 31,
    .chefAt = {486, 83},
    .scenery = {{"", "RA_NEW2_PATruck31_BGBack.png", {568, 320}, 0},
                {"", "RA_NEW2_PATruck31_BG0.png", {568, 320}, 6},
                {"", "RA_NEW2_PATruck31_BG.png", {568, 320}, 10},
                {.picture = "NEW2_FT31_Grill_{piece}.png", .at = {378, 289}, .z = 10, .count = 2},
                {.picture = "NEW2_FT31_Fryer{piece}.png", .at = {616, 344}, .z = 12, .count = 3},
                {"", "NEW2_FT31_Fryer3.png", {616, 344}, 18},
                {"", "RA_NEW2_PATruck31_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {534, 123}, .facing = 1, .picture = "NEW2_P31_Dustbeen.png", .at = {485, 125}, .z = 11,
                .anchor = {.5f, 0}, .tick = {484, 220}, .rear = true},
    .dustbinShow = picture("", "NEW2_P31_DustbeenOpen.png"),
    .stations = {fryPan, deepPan, grill, teaPot, fryer, curryMaker, storage, shelf},
    .bubblePicture = "CommonItemPopupBig.png",
    .nextCustomerAfterLesson = 2,
    .preloads = {"tea pour_level 1.mp3", "soup boil_level 2.mp3", "bbq_level 1.mp3", "deep fry_level 1.mp3",
                 "food process_level 8.mp3", "noodles fry_level 27.mp3", "pan soft impact fry_brovantine 1.mp3",
                 "soft fry_level 1.mp3", "pan deep fry_level 1.mp3", "impact fry_level 2.mp3", "soft boil_level 1.mp3",
                 "thick boil_level 2.mp3", "boil_level 17.mp3"},
    .uncountedDishes = {501},
    .stepTexts = {{20, "Tap On The Tea Cup."},
                  {51, "Tap On {name}."},
                  {1002, "Tap On The Grill."},
                  {1006, "Tap On The Deep Pan."},
                  {1007, "Tap On The Curry Pot."}}};

// clang-format on

}  // namespace game
