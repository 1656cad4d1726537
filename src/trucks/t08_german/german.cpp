// Truck 8, German: four machines to which the chef carries the ingredients, a cake and a meat loaf that are
// cut at a tap, beer from the barrel and wine from the bottle. Fish, buns, eggs and meat balls are off the
// menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

constexpr Idle bubbling = plays("NEW_FT8_Bubble_%d.png", 1, 6, .1f);

// ---- On the counter ----

// The chef brings a bottle to either glass, and it fills both. The tray takes no taps.
const PourerRow wine{
    .item = 1008, .feed = Feed::Hand, .dishes = {516},
    .source = {.id = 18, .picture = "NEW_FT8_WineBase.png", .at = {237, 235}, .z = 14, .ring = {252, 253}, .rear = true},
    .glasses = {{.id = 32, .chef = {351, 76}, .facing = 2, .picture = "NEW_Ft8_WineGlass_1.png", .at = {271, 209}, .z = 15, .anchor = {.5f, 0},
                 .tick = {272, 252}, .rear = true, .finger = {271, 229}},
                {.id = 33, .chef = {351, 76}, .facing = 2, .picture = "NEW_Ft8_WineGlass_1.png", .at = {214, 187}, .z = 15, .anchor = {.5f, 0},
                 .tick = {214, 232}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "bottle", .picture = "NEW_FT8WineBottle.png", .at = {142, 273}, .z = 16, .on = "kitchen", .look = Look::Hidden, .turn = -30}},
    .glassParts = {{.name = "stream", .at = {27, 85}, .z = 9, .look = Look::Hidden, .idle = plays("NEW_Ft8_WineGlass_Frame_%d.png", 1, 2, .05f), .anchor = {.5f, 1}},
                   {.name = "splash", .picture = "NEW_FT8_Bubble_1.png", .at = {28, 59}, .z = 9, .look = Look::Hidden, .scale = {2, 2}, .tint = {148, 0, 6}},
                   {.name = "wine", .picture = "NEW_Ft8_WineGlass_2.png", .at = {28, 51}, .z = 10, .look = Look::Ready, .gauge = true},
                   {"", "NEW_Ft8_WineGlass_3.png", Middle, 15}},
    .show = appear("bottle"),
    .glassShow = appear("stream") + appear("wine") + appear("splash", {0, .2f}, {0, 1.2f}) +
                 film("splash", "NEW_FT8_Bubble_%d.png", 1, 6, {0, .2f}, {0, 1.2f}) +
                 ShowSteps{{Do::Fill, "wine", {0, .2f}, {1, -.2f}}, {Do::Sound, "milkshake pour_level 1.mp3", {0, .2f}, {1, -.2f}}},
    .fill = Fill::InTurn, .tappable = false, .noSpace = Off, .mover = "bottle", .spout = {-71, 84}, .travel = .4f};

// The door opens for a moment, and the tray is in.
constexpr When shuts{0, .2f};
// The baking waits until the door has shut, .2 seconds after the start, and then takes .7 of the
// cooking time. In a dish of ten seconds the food browns from .2 to 7.2 and stays brown for the
// remaining 2.8. The baked part lies clear on the raw one and fades in over it, so both names must
// be parts of the oven's row, as they are for the three dishes that use this.
ShowSteps roast(std::string_view raw, std::string_view baked) { return cook(raw, baked, shuts, {.7f}); }

// The moment the door shuts is used both as a length and as a start. The open oven's picture lasts
// that long from the beginning; the tray, the smoke, the light and the running sound start there.
// The food hangs on the tray and so cannot be seen before the tray is, which is why the tray may
// not appear later than the baking begins. The show under 0 does all this for whichever dish is
// in, and the dish's own show only picks the food. The chef stands left of the first oven and
// right of the second.
const CookerRow oven{
    .item = 1001, .dishes = {510, 504, 501},
    .places = {{.id = 19, .chef = {757, 164}, .facing = 1, .picture = "NEW_FT8_Oven_1_1.png", .at = {848, 228}, .z = 15, .anchor = {.5f, 0},
                .tick = {847, 273}, .bubble = {856, 274}, .ring = {875, 264}, .stock = {{844, 306}, {863, 261}}, .rear = true, .finger = {848, 258}},
               {.id = 20, .chef = {1033, 188}, .facing = 2, .picture = "NEW_FT8_Oven_2_1.png", .at = {952, 228}, .z = 15, .anchor = {.5f, 0},
                .tick = {951, 276}, .bubble = {956, 273}, .ring = {982, 263}, .stock = {{943, 295}, {972, 253}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "tray", .picture = "NEW_FT8_OvenPlate_1.png", .at = {0, 8}, .z = 14, .on = "here", .look = Look::Hidden, .anchor = {.5f, 0}},
              {"printen",  "NEW_PA8R_Aachener_Printen_Raw.png", Middle, 10, "tray", Look::Hidden},
              {"baked printen", "NEW_PA8R_Aachener_Printen_Fried.png", Middle, 10, "printen", Look::Clear},
              {"pretzels", "NEW_PA8R_Pretzels_Raw.png", Middle, 10, "tray", Look::Hidden},
              {"baked pretzels", "NEW_PA8R_Pretzels_Fried.png", Middle, 10, "pretzels", Look::Clear},
              {"pork",     "PA8R_Schweinebraten_Raw.png", Middle, 10, "tray", Look::Hidden},
              {"roast pork", "PA8R_Schweinebraten_Fried.png", Middle, 10, "pork", Look::Clear},
              {"",         "NEW_FT8_OvenPlate_2.png", Middle, 14, "tray"},
              {"smoke",    "FT8_Oven.plist", {54, 14}, -1, "", Look::Stopped},
              {"light",    "NEW_Ft8_Oven_Light.png", {52, 37}, -1, "", Look::Clear}},
    .shows = {{0, sound("oven door_level 1.mp3", {0, 1}) + picture("", "NEW_FT8_Oven_{place1}_2.png", {}, shuts) +
                  appear("tray", shuts) + emit("smoke", shuts) + work("light", glows(255, 100, .5f), shuts) +
                  ShowSteps{{Do::Sound, "oven door_level 1.mp3", shuts, {0, .2f}}, {Do::Sound, "oven run_level 1.mp3", shuts}}},
              {501, roast("printen", "baked printen")},
              {504, roast("pretzels", "baked pretzels")},
              {510, roast("pork", "roast pork")}},
    .stockSize = 3};

// Each dish is one hidden part with a film of the boiling pot, and its food hangs on that part
// without a look of its own. A single appear() therefore brings out everything: "rouladen" shows
// the film and seven jiggling pieces. Spaetzle and rouladen play the same film but need separate
// parts, as each carries different pieces. The burner hangs on "hob", which belongs to the scenery
// in kitchen8 and not to this row, so that name must be kept there. The flames are set place by
// place, since the two pots stand on different spots of the hob.
const CookerRow stockPot{
    .item = 1004, .dishes = {509, 511, 514, 515, 517},
    .places = {{.id = 25, .chef = {527, 137}, .facing = 2, .picture = "NEW_FT8_StockPot_Bowl_1_1.png", .at = {386, 270}, .z = 15, .anchor = {.5f, 0},
                .tick = {390, 346}, .bubble = {395, 350}, .ring = {380, 313}, .stock = {{395, 360}, {395, 315}}, .rear = true, .finger = {386, 310}},
               {.id = 26, .chef = {420, 137}, .facing = 1, .picture = "NEW_FT8_StockPot_Bowl_2_1.png", .at = {499, 297}, .z = 15, .anchor = {.5f, 0},
                .tick = {505, 375}, .bubble = {508, 373}, .ring = {505, 344}, .stock = {{506, 383}, {506, 340}}, .opensAt = 3, .rear = true}},
    .parts = {{"burner", "NEW_FT8_STockPotLight_L.png", {197, 75}, -1, "hob"},
              {.picture = "FT8_StockPot2.plist", .at = {52, 16}, .on = "burner", .turn = -20, .place = 0},
              {.picture = "FT8_StockPot2.plist", .at = {144, 35}, .on = "burner", .turn = -20, .place = 1},
              {"spaetzle", "", {58, 68}, 15, "", Look::Hidden, plays("NEW_FT8_StockPotFrame_1_%d.png", 1, 19, .05f)},
              {.picture = "PA8R_Spaetzle_Item_{piece1}.png", .on = "spaetzle", .idle = jiggles({2, 2}, .75f), .count = 4},
              {"rouladen", "", {58, 68}, 15, "", Look::Hidden, plays("NEW_FT8_StockPotFrame_1_%d.png", 1, 19, .05f)},
              {.picture = "NEW_PA8R_RouladenItem_{piece1}.png", .on = "rouladen", .idle = jiggles({4, 3}, .25f), .count = 7},
              {"sauerbraten", "", {58, 68}, 15, "", Look::Hidden, plays("NEW_FT8_StockPotFrame_2_%d.png", 1, 16, .05f)},
              {.picture = "NEW_PA8R_SauerbratenItem_{piece1}.png", .on = "sauerbraten", .idle = jiggles({3, 3}, .35f), .count = 4},
              {"cheese", "", {58, 68}, 15, "", Look::Hidden, plays("FT8_Kaese_SpaetzleFrame_%d.png", 1, 16, .05f)},
              {"", "PA8R_Kaese_SpaetzleItem_1.png", Middle, 0, "cheese", Look::Shown, pulses({1.02f, 1.02f}, .25f)},
              {"", "PA8R_Kaese_SpaetzleItem_2.png", Middle, 0, "cheese", Look::Shown, rocks(2, .2f)},
              {"klopse", "", {58, 68}, 15, "", Look::Hidden, plays("NEW_FT8_StockPotFrame_3_%d.png", 1, 16, .05f)},
              {.picture = "PA8R_Konigsberger_Klopse_Item_{piece1}.png", .on = "klopse", .idle = jiggles({1, 1}, .4f, 2), .count = 2},
              {"front", "NEW_FT8_StockPot_Bowl_{place1}_2.png", Middle, 15},
              {"steam", "FT8_StockPot.plist", Middle, -1, "front", Look::Stopped},
              {.name = "bubbles", .z = -1, .on = "front", .look = Look::Hidden, .idle = bubbling,
               .pieces = {{26, 79}, {85, 79}, {58, 79}, {36, 69}, {79, 69}}}},
    .shows = {{0, sound("soft boil_level 1.mp3") + emit("steam") + appear("bubbles")},
              {509, appear("spaetzle")},
              {511, appear("rouladen")},
              {514, appear("sauerbraten")},
              {515, appear("cheese")},
              {517, appear("klopse")}},
    .stockSize = 3};

// The knife saws through the loaf, and the end falls into two slices.
constexpr When cut{.7f};
// The cut divides the show. Up to it the knife is out and moves by {14, -41}, and the resting
// knife is gone for just that long, so there are never two knives. At the cut the end vanishes and
// the slices appear in its stead. They are squeezed to {.95, 1.05} in .05 seconds, then go back to
// {1, 1} in .1, which has to begin where the squeeze ends: with ten seconds of cutting that is 7,
// 7.05 and 7.15. The loaf itself pulses throughout. Nothing is carried here, as the row is fed by
// a tap.
const CookerRow meatLoaf{
    .item = 1006, .feed = Feed::Tap, .dishes = {518},
    .places = {{.id = 28, .chef = {782, 200}, .facing = 2, .picture = "NEW_FT8_BreadPlate.png", .at = {660, 297}, .z = 15, .anchor = {.5f, 0},
                .tick = {665, 379}, .bubble = {661, 380}, .ring = {687, 372}, .rear = true, .finger = {660, 347}}},
    .parts = {{"resting knife", "NEW_FT8_CakeKnife.png", {731, 341}, 15, "kitchen"},
              {"loaf", "NEW_Ft8_BreadBunch.png", {66, 50}, 15},
              {.name = "knife", .picture = "NEW_Ft8_KnifeUsed.png", .at = {33, 102}, .z = 14, .on = "loaf", .look = Look::Hidden,
               .idle = jiggles({5, 2}, .3f), .anchor = {.1f, .8f}},
              {"end",  "NEW_Ft8_BreadBunchPiece.png", {69, 67}, 15, "loaf"},
              {.name = "slice", .picture = "NEW_FT8_CuttingPiece_{piece1}.png", .at = {67, 53}, .z = 15, .look = Look::Hidden, .count = 2}},
    .shows = {{518, hum("cake cut_level 8.mp3") + work("loaf", pulses({.99f, .99f}, .15f)) + appear("knife", {}, cut) +
                    appear("slice", cut) +
                    ShowSteps{{.what = Do::Scale, .who = "slice", .from = cut, .length = {0, .05f}, .to = {.95f, 1.05f}, .apart = .02f},
                              {.what = Do::Scale, .who = "slice", .from = {cut.share, .05f}, .length = {0, .1f}, .to = {1, 1}, .apart = .02f},
                              {Do::Vanish, "resting knife", {}, cut}, {Do::Move, "knife", {}, cut, {14, -41}}, {Do::Vanish, "end", cut}}}},
    .burns = false};

// ---- On the front table ----

// Two cuts, and the piece is out.
constexpr When pieceOut{.9f};
// The first knife shows from 0 to .45 and the second from .45 to .9, when the picture of the cut
// cake takes over; with ten seconds these are 4.5 and 9. The first knife moves by {-10, -25} until
// .4 and back by the same amount until .45, so it ends where it began. Two parts share the name
// "top" and lie in different layers, and the one Vanish step takes away both, so a new part must
// not reuse that name. The shaking stops at .85, before the pictures are swapped.
const CookerRow cake{
    .item = 1005, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 27, .chef = {328, 13}, .facing = 2, .picture = "NEW_FT8_Cake.png", .at = {84, 78}, .z = 55, .anchor = {.5f, 0},
                .tick = {80, 185}, .bubble = {75, 186}, .ring = {74, 167}, .finger = {84, 158}}},
    .parts = {{.name = "resting knife", .picture = "NEW_FT8_CakeKnife_2.png", .at = {72, 70}, .z = 56, .on = "kitchen", .turn = 348},
              {"first cut",  "NEW_FT8_CakeKnife_2.png", {149, 74}, 0, "", Look::Hidden, jiggles({6, 1}, .3f)},
              {"top",        "NEW_FT8_CakeTop_1.png"},
              {"second cut", "NEW_FT8_CakeKnife_1.png", {147, 80}, 0, "", Look::Hidden, jiggles({3, 5}, .3f)},
              {"top",        "NEW_FT8_CakeTop_2.png", Middle, 3}},
    .shows = {{502, sound("food process_level 8.mp3") + work("", pulses({1.02f, .98f}, .2f), {}, {.85f}) +
                    appear("first cut", {}, {.45f}) + appear("second cut", {.45f}, {.45f}) + picture("", "NEW_FT8_Cake2.png", pieceOut) +
                    ShowSteps{{Do::Vanish, "resting knife", {}, pieceOut}, {Do::Vanish, "top", pieceOut},
                              {Do::Move, "first cut", {}, {.4f}, {-10, -25}}, {Do::Move, "first cut", {.4f}, {.05f}, {10, 25}},
                              {Do::Move, "second cut", {.45f}, {.45f}, {-8, -31}}}}},
    .burns = false};

// The handle goes down and comes up again, as often as the time allows.
ShowSteps pump() {
    // Starts empty and gains two steps a stroke, one down and one up, so the four strokes make
    // eight steps. They move a part named "handle", which the barrel's row has to contain. Moves
    // are relative, each adding to where the handle is, so the list only works as a whole with
    // every down matched by its up.
    ShowSteps steps;
    // A stroke takes one second down and half a second up, which is just the 1.5 seconds between
    // the starts: the handle is back when the next stroke begins, and the last one ends at 6. The
    // two moves, -10 and 10, cancel out; with unequal ones the handle would creep away a little at
    // every stroke. The share is 0 in the start times and the lengths, so pumping keeps its pace
    // however long the pour is.
    for (const float second : {0.f, 1.5f, 3.f, 4.5f})
        steps = steps + ShowSteps{{Do::Move, "handle", {0, second}, {0, 1}, {0, -10}}, {Do::Move, "handle", {0, second + 1}, {0, .5f}, {0, 10}}};
    // The barrel adds these steps to its .show, next to the mug and the stream. The filling of the
    // glass is in .pourShow and is timed in shares of the pour, so the beer rises with the pour
    // while the handle goes by the clock, and a change to one does not alter the other.
    return steps;
}

// Each mug is filled under the tap and then stands at its place. While one waits, a tap on the barrel fetches it.
const PourerRow barrel{
    .item = 1007, .dishes = {513},
    .source = {.id = 29, .chef = {944, 22}, .facing = 1, .picture = "NEW_Ft8_Bear_Tank_1.png", .at = {1084, -11}, .z = 55, .anchor = {.5f, 0},
               .tick = {1081, 91}, .ring = {1117, 75}, .taps = {1000, 0, 136, 280}, .finger = {1084, 169}},
    .glasses = {{.id = 30, .chef = {944, 22}, .facing = 1, .picture = "NEW_PA8R_BeerComplete.png", .at = {975, 88}, .z = 56, .anchor = {.5f, 0},
                 .tick = {967, 118}, .look = Look::Ready, .finger = {975, 118}},
                {.id = 31, .chef = {944, 22}, .facing = 1, .picture = "NEW_PA8R_BeerComplete.png", .at = {1059, 170}, .z = 56, .anchor = {.5f, 0},
                 .tick = {1055, 151}, .opensAt = 3, .look = Look::Ready, .finger = {1059, 200}}},
    .parts = {{"tap",    "NEW_Ft8_Bear_Tank_3.png"},
              {"handle", "NEW_Ft8_Bear_Tank_4.png"},
              {"",       "NEW_Ft8_Bear_Tank_2.png"},
              {"mug",    "NEW_FT8_BeerGlass_1.png", {56, 221}, -1, "tap", Look::Hidden},
              {.name = "beer", .picture = "NEW_FT8_BeerGlass_2.png", .z = 50, .on = "mug", .gauge = true},
              {"fizz",   "FT8_BearGlass.plist", {29, 18}, 0, "beer", Look::Stopped},
              {"stream", "FTt8_Wine_Glass.plist", {38, 69}, -1, "beer", Look::Stopped},
              {"",       "NEW_FT8_BeerGlass_3.png", Middle, 50, "mug"},
              {.name = "foam", .picture = "NEW_FT8_BeerGlass_4.png", .at = {28, 54}, .z = 51, .on = "mug", .anchor = {.44f, .8f}, .scale = {0, 0}}},
    .glassParts = {{"", "FT8_BearGlass.plist", {29, 18}},
                   {"", "NEW_FT8_BeerGlass_1.png", {1015, 210}, 54, "kitchen", Look::Vacant}},
    .show = appear("mug") + emit("stream") + pump(),
    .pourShow = sound("tea pour_level 1.mp3", {.9f}) + emit("fizz", {.5f}, {.5f}) +
                ShowSteps{{Do::Fill, "beer", {}, {.78f}}, {Do::FadeIn, "foam", {.78f}, {.06f}}, {Do::Scale, "foam", {.78f}, {.18f}, {1, 1}},
                          {Do::Scale, "foam", {.97f}, {}, {0, 0}}},
    .fill = Fill::InTurn, .movesUp = true, .refills = false, .chefStarts = true, .noSpace = {1050, 150}};

// Fries one kind of food in the deep fryer. Dish 505 calls it twice, for the chips and for the
// sausages, and since both calls use the same times the two rise and brown together. The Brazil
// truck has a function of the same name with other times; each is in an unnamed namespace, so they
// do not clash, and a change here leaves that one as it is. The arguments must name parts of this
// row.
ShowSteps riseInOil(std::string_view raw, std::string_view fried) {
    // The three run side by side from the first moment: the raw food fades in to 150 over .3 of
    // the time and climbs by 10 over .7, while cook() browns it. In a dish of ten seconds the fade
    // is over at 3 and the climb at 7, and the food then keeps its height for the last three. The
    // fried picture hangs on the raw one and is carried along, so it needs no move of its own.
    return cook(raw, fried, {}) + ShowSteps{{Do::FadeIn, raw, {}, {.3f}, {150}}, {Do::Move, raw, {}, {.7f}, {0, 10}}};
}

// The chips, the schnitzel and the potatoes share this rocking, so a change here shows in all
// three. The sausages are not among them: they rock by the same 4 but with 1 in place of .35 and
// have their own idle in the table.
constexpr Idle floats = rocks(4, .35f);
// The small set of bubbles, at three spots, belongs to the show under 0 and so comes with
// whichever dish is in. The larger set, at seven spots, is added for the potatoes and for the
// chips with sausages, but not for the schnitzel. Both places use the same picture, so the front
// needs no {place1} in its name. The base is tied to place 0 and drawn once under both. Each food
// has its raw part and a clear fried part on top with the same number of pieces, as {piece1} picks
// the picture for both.
const CookerRow deepFryer{
    .item = 1002, .dishes = {505, 503, 508},
    .places = {{.id = 21, .chef = {335, 1}, .facing = 1, .picture = "NEW_Ft8_DeepFryer_2_1.png", .at = {253, 74}, .z = 55,
                .tick = {249, 79}, .bubble = {253, 80}, .ring = {235, 35}, .stock = {{244, 106}, {260, 61}}},
               {.id = 22, .chef = {335, 1}, .facing = 1, .picture = "NEW_Ft8_DeepFryer_2_1.png", .at = {409, 71}, .z = 55,
                .tick = {413, 74}, .bubble = {412, 80}, .ring = {396, 33}, .stock = {{396, 101}, {422, 60}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT8_DeepFryer_base.png", .at = {308, 22}, .z = 54, .on = "kitchen", .place = 0},
              {.at = {87, 55}, .z = 57, .idle = plays("NEW_FT8_FryerOil_%d.png", 1, 16, .05f)},
              {.name = "chip", .picture = "NEW_FT8_PotatoChips_{piece1}.png", .at = {68, 41}, .z = 57, .look = Look::Hidden, .idle = floats, .count = 9},
              {"fried chip", "NEW_FT8_PotatoChips_Fried_{piece1}.png", Middle, 57, "chip", Look::Clear},
              {.name = "sausage", .picture = "NEW_Ft8_Sausace_{piece1}.png", .z = 57, .look = Look::Hidden, .idle = rocks(4, 1), .pieces = {{68, 41}, {88, 41}}},
              {"fried sausage", "NEW_Ft8_Sausace_Fried_{piece1}.png", Middle, 57, "sausage", Look::Clear},
              {.name = "schnitzel", .picture = "PA8R_Schnitzel_{piece1}.png", .at = {78, 41}, .z = 57, .look = Look::Hidden, .idle = floats, .count = 3},
              {"fried schnitzel", "PA8R_Schnitzel_Fried_{piece1}.png", Middle, 57, "schnitzel", Look::Clear},
              {.name = "potato", .picture = "NEW_PA8R_BratkartoffelnItem_{piece1}.png", .at = {78, 41}, .z = 57, .look = Look::Hidden, .idle = floats, .count = 2},
              {"fried potato", "NEW_PA8R_BratkartoffelnItem_Fried_{piece1}.png", Middle, 57, "potato", Look::Clear},
              {"front", "NEW_Ft8_DeepFryer_2_3.png", Middle, 57},
              {.name = "bubbles", .z = -1, .on = "front", .look = Look::Hidden, .idle = bubbling, .pieces = {{66, 74}, {119, 65}, {109, 33}}},
              {.name = "more bubbles", .z = -1, .on = "front", .look = Look::Hidden, .idle = bubbling,
               .pieces = {{93, 74}, {133, 74}, {66, 50}, {93, 50}, {133, 50}, {66, 33}, {123, 33}}},
              {"smoke", "FT8_FryerSmoke.plist", {87, 24}, -1, "front", Look::Stopped}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("smoke") + appear("bubbles")},
              {503, appear("more bubbles") + riseInOil("potato", "fried potato")},
              {505, appear("more bubbles") + riseInOil("chip", "fried chip") + riseInOil("sausage", "fried sausage")},
              {508, riseInOil("schnitzel", "fried schnitzel")}},
    .stockSize = 3};

// It slides about in the oil, twice.
ShowSteps slide(std::string_view who) {
    // Four moves of a quarter each fill the whole cooking time, three seconds apiece in a dish of
    // twelve. Each move adds to the last, so from its starting point the food goes to {-18, 5},
    // {0, 7}, {-18, 5} and ends at {-10, 7}. The starts must follow on without overlapping, or two
    // moves would pull at the food at once. The oil has to be called up here because it is hidden
    // in the row, and the show under 0 does not bring it out.
    return appear("oil") + appear(who) + ShowSteps{{Do::Move, who, {}, {.25f}, {-18, 5}}, {Do::Move, who, {.25f}, {.25f}, {18, 2}},
                                                   {Do::Move, who, {.5f}, {.25f}, {-18, -2}}, {Do::Move, who, {.75f}, {.25f}, {8, 2}}};
}

// The width and the height go opposite ways, 2 percent wider and 2 percent lower, so the food
// seems to flatten and spring back without growing. The sausages, the fish bun and the pancake
// share it. For the sausages it is the only motion, while the other two also slide about, and the
// moving does not get in its way as it changes the position and not the scale.
constexpr Idle sizzles = pulses({1.02f, .98f}, .25f);
// The pans are anchored at the top edge, {.5, 1}, so .at gives the upper end of the picture and
// the pan reaches down from 189; a taller picture would grow downwards. The fish bun and the
// pancake each carry a film of oil that hangs on them and so follows when slide() moves them,
// whereas the big "oil" part stays put in the pan. The sausages only appear, without that oil. The
// smoke has depth 58 and stays in front of the food at 55. The chef has a separate spot for each
// pan.
const CookerRow fryingPan{
    .item = 1003, .dishes = {512, 507, 506},
    .places = {{.id = 23, .chef = {645, 1}, .facing = 1, .picture = "NEW_FT8_FryingPan.png", .at = {643, 189}, .z = 55, .anchor = {.5f, 1},
                .tick = {641, 81}, .bubble = {642, 82}, .ring = {634, 43}, .stock = {{615, 83}, {678, 83}}, .finger = {643, 119}},
               {.id = 24, .chef = {787, 1}, .facing = 1, .picture = "NEW_FT8_FryingPan.png", .at = {818, 189}, .z = 55, .anchor = {.5f, 1},
                .tick = {817, 78}, .bubble = {820, 80}, .ring = {820, 37}, .stock = {{851, 83}, {788, 83}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT8_FryingPan_Base.png", .at = {723, 30}, .z = 54, .on = "kitchen", .place = 0},
              flame({71, 18}, -1, "", 1, QuickFire),
              {"oil", "", {74, 42}, 55, "", Look::Hidden, plays("NEW_FT8_PanOil_Frame_%d.png", 1, 16, .05f)},
              {.name = "sausages", .picture = "NEW_PA8R_BratwurstItem_{piece1}.png", .at = {74, 52}, .z = 55, .look = Look::Hidden, .idle = sizzles, .count = 4},
              {"fish bun", "PA8R_FischbrotchenItem.png", {79, 23}, 55, "", Look::Hidden, sizzles, {.5f, 0}},
              {.at = {40, 15}, .z = -1, .on = "fish bun", .idle = plays("FT8_HotDogOil_%d.png", 1, 16, .05f)},
              {"pancake", "NEW_PA8R_KartoffelpufferItem.png", {79, 23}, 55, "", Look::Hidden, sizzles, {.5f, 0}},
              {.at = {31, 18}, .z = -1, .on = "pancake", .idle = plays("NEW_FT8_BurgerOil_%d.png", 1, 16, .05f)},
              {"bubbles", "FT8_PanBubble.plist", {74, 48}, 0, "", Look::Stopped},
              {"smoke",   "FT8_PanSmoke.plist", {74, 52}, 58, "", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke") + emit("bubbles")},
              {506, slide("fish bun")},
              {507, slide("pancake")},
              {512, appear("sausages")}},
    .stockSize = 3};

// ---- Below the counter, and the shelf at the walls ----

// Three niches. The picture of each one's shutter is the area to tap when it is open.
const PlatesRow storage{
    .plates = {{.id = 34, .chef = {432, 45}, .facing = 2, .picture = "NEW_FT8_StorageLock_1.png", .at = {444, 189}, .z = 16,
                .tick = {442, 185}, .rear = true, .look = Look::Clear},
               {.id = 35, .chef = {526, 110}, .facing = 2, .picture = "NEW_FT8_StorageLock_2.png", .at = {533, 216}, .z = 16,
                .tick = {548, 224}, .opensAt = 2, .rear = true, .look = Look::Clear},
               {.id = 36, .chef = {610, 121}, .facing = 2, .picture = "NEW_FT8_StorageLock_3.png", .at = {622, 238}, .z = 16,
                .tick = {609, 235}, .opensAt = 3, .rear = true, .look = Look::Clear}},
    .parts = {{"", "NEW_FT8_StorageLock_{place1}.png", {}, 16, "here", Look::Locked}},
    .dishAt = {-4, -38}};

// The four that are Off, 56, 57, 59 and 62, keep their entries and their spots for the chef, so
// the numbers run from 51 to 62 without a gap and a position is what they lack to be on the shelf.
// Several ingredients share one spot for the chef: 52, 58, 60 and 61 are all fetched from {333,
// 74}. Number 61, the wine bottle, is also named in kitchen8, where the lesson for dish 516 begins
// with it and goes on to glass 32, so the two must keep the same number.
const ShelfRow shelf{
    .raws = {{51, "Dough Flats", {933, 381}, {979, 201}, 2},
             {52, "Potato", {181, 373}, {333, 74}, 2},
             {53, "Meat", {1091, 370}, {975, 191}, 1},
             {54, "Dough Shapes", {826, 379}, {979, 201}, 2},
             {55, "sausage", {1089, 502}, {979, 201}, 1},
             {56, "Fish", Off, {979, 201}, 1},
             {57, "Bun", Off, {979, 201}, 1},
             {58, "Tikki", {179, 480}, {333, 74}, 2},
             {59, "Egg", Off, {333, 74}, 2},
             {60, "Vegetables", {58, 464}, {333, 74}, 2},
             {61, "Wine Bottle", {57, 347}, {333, 74}, 2},
             {62, "Meat Balls", Off, {333, 74}, 2}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen8{
    .truck = 8, .smallerDishes = true,
    .chefAt = {557, 143},
    .scenery = {{"", "RA_NEW_PATruck8_BGBac.png", {570, 320}, 0},
                {"", "RA_NEW_PATruck8_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck8_BGFront22.png", {568, 320}, 12},
                {.name = "hob", .picture = "NEW_FT8_StockPot_Base_1.png", .at = {431, 301}, .z = 14, .item = 1004, .fromLevel = 1},
                {"", "NEW_FT8_StockPot_Base_2.png", Middle, -1, "hob"},
                {"", "NEW_FT8_StockPot_Base_3.png", Middle, -1, "hob"},
                {"", "NEW_FT8_STockPotLight_R.png", {197, 75}, -1, "hob"},
                {"", "RA_NEW_PATruck8_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {676, 189}, .facing = 1, .picture = "NEW_PATruck8_Dustbeen1.png", .at = {727, 227}, .z = 10,
                .anchor = {.5f, 0}, .tick = {727, 277}, .rear = true},
    .stations = {wine, oven, stockPot, meatLoaf, cake, barrel, deepFryer, fryingPan, shelf, storage},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .uncountedDishes = {513, 516},
    .storageHintSteps = {0, 1, 2},
    .lessons = {{516, {61, 32, 32, ServeStep}}},
    .wording = Wording::Early,
    .stepTexts = {{32, "Tap On The Wine Glass"}, {1004, "Tap On The Stock Pot"}, {1006, "Tap On {name}"}, {1007, "Tap On The Bear Tank"}}};

// clang-format on

}  // namespace game
