// Truck 13, Greek: soup, doner and ouzo need nothing but a tap; all else is brought from the shelf.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// The doors are open when nothing bakes.
const CookerRow oven{
    .item = 1004, .dishes = {509, 512, 513, 514, 515},
    .places = {{.id = 24, .chef = {677, 129}, .facing = 2, .picture = "NEW_FT13_Oven_Door_1_2.png", .at = {545, 210}, .z = 14,
                .tick = {535, 200}, .bubble = {540, 212}, .ring = {543, 193}, .stock = {{552, 233}, {519, 189}}, .rear = true},
               {.id = 25, .chef = {735, 158}, .facing = 2, .picture = "NEW_FT13_Oven_Door_2_2.png", .at = {656, 240}, .z = 14,
                .tick = {660, 235}, .bubble = {647, 240}, .ring = {663, 220}, .stock = {{664, 264}, {630, 223}}, .opensAt = 3, .rear = true}},
    .parts = {{"embers", "NEW_FT13_Oven_LightBack_{place1}.png", {-9, -1}, 11, "here", Look::Clear},
              {"light",  "NEW_FT13_Oven_LightFront.png", {-12, 0}, 14, "here", Look::Clear},
              {.name = "smoke", .picture = "FT13_OvenSmoke.plist", .at = {46, 54}, .z = -1, .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT13_OvenSmoke.plist", .at = {32, 51}, .z = -1, .look = Look::Stopped, .place = 1},
              {.name = "rack", .at = {525, 212}, .z = 13, .on = "kitchen", .place = 0},
              {.name = "rack", .at = {633, 243}, .z = 13, .on = "kitchen", .place = 1},
              {"plate",       "NEW_PA13R_Tsoureki_Plate.png", {10, 0}, 0, "rack", Look::Hidden},
              {"bread",       "NEW_PA13R_Tsoureki_Raw.png", Middle, 12, "plate"},
              {"baked bread", "NEW_PA13R_Tsoureki_Fry.png", Middle, 12, "bread", Look::Clear},
              {"eggplant",    "NEW_PA13R_BakedEggplant_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"pastitsio",   "PA13R_Pastitsio_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"moussaka",    "PA13R_Moussaka_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"yemista",     "NEW_PA13R_Yemista_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"",            "NEW_FT13_Oven_Door_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",            "NEW_FT13_OvenLock_{place1}.png", {593, 216}, 14, "", Look::Locked}},
    .shows = {{0, bake("NEW_FT13_Oven_Door_{place1}_1.png", Whole, 255, Whole)},
              {509, cook("plate", "baked bread", {.2f}, {.5f})},
              {512, appear("eggplant")},
              {513, appear("pastitsio")},
              {514, appear("moussaka")},
              {515, appear("yemista")}},
    .stockSize = 3};

// The one dish here, 511, is made from raws 56 and 51, as its recipe in the menu says. While it is
// being made the resting knife vanishes and a second knife picture, hung on the kitchen at z 15,
// jiggles in its stead, so the two names must stay apart. The bits fly one step higher, at z 16.
// Burning is off and the menu gives dish 511 no burnt picture; turning .burns on would call for a
// picture there as well.
const CookerRow chopper{
    .item = 1006, .dishes = {511},
    .places = {{.id = 28, .chef = {836, 195}, .facing = 2, .picture = "NEW_FT13_Chopper_1.png", .at = {759, 359}, .z = 14,
                .tick = {761, 361}, .bubble = {760, 360}, .ring = {735, 341}, .stock = {{790, 388}, {773, 345}}, .rear = true}},
    .parts = {{"resting knife", "NEW_FT13_Chopper_3.png", Middle, 14},
              {.name = "knife", .picture = "NEW_FT13_Chopper_4.png", .at = {730, 375}, .z = 15, .on = "kitchen", .look = Look::Hidden,
               .idle = jiggles({5, 10}, .1f, 12), .anchor = {0, .55f}},
              {.name = "bits", .picture = "FT13_Chopper_Part_{piece1}.plist", .at = {755, 362}, .z = 16, .on = "kitchen", .look = Look::Stopped, .count = 3}},
    .shows = {{511, hum("cake cut_level 8.mp3") + appear("knife") + emit("bits") + ShowSteps{{Do::Vanish, "resting knife"}}}},
    .burns = false, .stockSize = 3};

// The raw and the grilled food are two pictures, one on top of the other: the grilled one hangs on
// the raw one at Middle and starts clear, so it follows every pulse and fry() can bring it out in
// place. Its {piece1} has no count of its own and goes by the raw piece beneath it. Parts with
// .pivots have no .count; the eggplant lists three pivots and the souvlaki two. Show 0 is no dish
// number: it holds the sound and smoke shared by all three dishes. Dish 518 stays closed in the
// menu.
const CookerRow grill{
    .item = 1005, .dishes = {508, 510, 518},
    .places = {{.id = 26, .chef = {580, 145}, .facing = 2, .picture = "NEW_FT13_Grill_1.png", .at = {489, 286}, .z = 14, .anchor = {.5f, 0},
                .tick = {487, 345}, .bubble = {490, 345}, .ring = {481, 318}, .stock = {{500, 360}, {485, 315}}, .rear = true},
               {.id = 27, .chef = {699, 162}, .facing = 2, .picture = "NEW_FT13_Grill_1.png", .at = {606, 307}, .z = 14, .anchor = {.5f, 0},
                .tick = {612, 365}, .bubble = {608, 368}, .ring = {608, 344}, .stock = {{615, 377}, {597, 333}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "middle", .z = 4},
              {"", "FT13_Grill.plist", {0, 5}, 0, "middle"},
              {"", "NEW_FT13_Grill_2.png", Middle, 5},
              {.name = "eggplant", .picture = "NEW_GrilledEggplant_Raw_{piece1}.png", .at = {15, 23}, .z = 5, .look = Look::Hidden,
               .idle = pulses({.95f, 1.05f}, .1f), .corner = true, .pivots = {{.7f, .8f}, {.25f, .65f}, {.6f, .3f}}},
              {"grilled eggplant", "NEW_GrilledEggplant_Fry_{piece1}.png", Middle, 5, "eggplant", Look::Clear},
              {.name = "souvlaki", .picture = "NEW_ArnisioSouvlaki_Raw_{piece1}.png", .at = {10, 24}, .z = 5, .look = Look::Hidden,
               .idle = pulses({.98f, 1.02f}, .1f), .corner = true, .pivots = {{.4f, .5f}, {.5f, .3f}}},
              {"grilled souvlaki", "NEW_ArnisioSouvlaki_Fry_{piece1}.png", Middle, 5, "souvlaki", Look::Clear},
              {.name = "gyro", .picture = "Gyro_Raw.png", .at = {17, 24}, .z = 5, .look = Look::Hidden, .idle = pulses({.98f, 1.02f}, .2f), .corner = true},
              {"grilled gyro", "Gyro_Fry.png", Middle, 5, "gyro", Look::Clear},
              {"smoke", "FT13_GrillSmoke.plist", Middle, 14, "", Look::Stopped},
              {"", "NEW_FT13_Grill_3.png", Middle, 15}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {508, fry("eggplant", "grilled eggplant")},
              {510, fry("souvlaki", "grilled souvlaki")},
              {518, fry("gyro", "grilled gyro")}},
    .stockSize = 3};

// The meat turns for half the time; then the knife saws its way down.
ShowSteps carve() {
    // Times are shares of the whole show, given as a start and then a length. The meat plays from
    // 0 for .5, and the knife and the shavings come in at .5, just as it stops. The shavings sink
    // by 35 from that same moment, which is also how far the knife gets in its five strokes below,
    // so the two distances should be changed together. The names must match parts of rollMachine,
    // the row that plays these steps.
    ShowSteps steps = work("meat", plays("NEW_Shawarma_Frame_%d.png", 1, 13, .1f), {}, {.5f}) + appear("knife", {.5f}, {.5f}) +
                      emit("shavings", {.5f}, {.5f}) + ShowSteps{{Do::Move, "shavings", {.5f}, Whole, {4, -35}}};
    // Five strokes of .1 each fill the second half exactly, from .5 to 1. With another number of
    // strokes the .1 below has to change too, or the sawing would stop early or run past the end:
    // six strokes of .1 would reach 1.1.
    for (int stroke = 0; stroke < 5; ++stroke) {
        // The start is worked out afresh from the stroke number, so no rounding error builds up:
        // strokes 0 to 4 start at .5, .6, .7, .8 and .9.
        const float from = .5f + .1f * float(stroke);
        // Each stroke is two moves of .05, out and back, and the second starts where the first
        // ends. Moves are relative, so they add up: {20, 3} and {-20, -10} leave the knife where
        // it was sideways and 7 lower. Stroke 2, for example, goes out from .7 to .75 and back
        // from .75 to .8. After five strokes the knife has sunk 35, from {60, 65} to {60, 30} on
        // the drum.
        steps = steps + ShowSteps{{Do::Move, "knife", {from}, {.05f}, {20, 3}}, {Do::Move, "knife", {from + .05f}, {.05f}, {-20, -10}}};
    }
    // The steps come back without a sound; rollMachine puts its own in front of them. This runs
    // once, while the constant rollMachine is being built, so the function has to stand above that
    // row.
    return steps;
}

// The machine makes dish 503 from nothing but a tap, and refuses another tap while it is busy. Its
// source and its only plate share the chef's spot {445, 84} and the tick at {371, 214}. The meat,
// the knife and the shavings all hang on the drum, so their places count from the drum and they
// shift with it when it is moved; carve() relies on these three names. Dish 503 is also an
// ingredient: the menu lists it in the recipes of 517 and 518.
const PourerRow rollMachine{
    .item = 1008, .dishes = {503}, .whileBusy = WhileBusy::Refuse,
    .source = {.id = 30, .chef = {445, 84}, .facing = 2, .picture = "NEW_FT13_RollMachine_4.png", .at = {358, 226}, .z = 10,
               .tick = {371, 214}, .ring = {318, 253}, .rear = true},
    .glasses = {{.id = 34, .chef = {445, 84}, .facing = 2, .picture = "NEW_PA13R_DonerKabab.png", .at = {365, 252}, .z = 15,
                 .tick = {371, 214}, .rear = true, .look = Look::Ready, .scale = {.9f, .9f}, .finger = {365, 252}}},
    .parts = {{"",         "NEW_FT13_RollMachine_1.png", Middle, 14, "", Look::Clear, glows(100, 0, .5f)},
              {.picture = "NEW_FT13_RollMachine_2.png", .at = {319, 305}, .z = 15, .on = "kitchen", .anchor = {.2f, .8f}},
              {"drum",     "NEW_FT13_RollMachine_3.png", {377, 183}, 14, "kitchen"},
              {"meat",     "NEW_Shawarma_Frame_1.png", {53, 81}, 14, "drum"},
              {"",         "NEW_FT13_RollMachine_6.png", {52, 63}, 14, "drum"},
              {"knife",    "NEW_FT13_RollMachine_Knife.png", {60, 65}, 14, "drum", Look::Hidden},
              {"shavings", "FT13_SharmaMachine.plist", {79, 85}, 15, "drum", Look::Stopped}},
    .show = sound("chicken roll_greece food truck_13.mp3") + carve(),
    .noSpace = Off, .lessonTime = 2};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1001, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 19, .chef = {238, 43}, .facing = 2, .picture = "NEW_FT13_SoupBowl_1.png", .at = {78, 100}, .z = 51, .anchor = {.5f, 0},
                .tick = {77, 199}, .bubble = {80, 205}, .ring = {65, 200}, .finger = {78, 165}}},
    .parts = {{"stove", "NEW_FT13_SoupStove.png", {78, 178}, 50, "kitchen"},
              flame({70, 33}, 53, "stove", 1, QuickFire),
              {"front", "NEW_FT13_SoupBowl_2.png", Middle, 50},
              {"soup",  "NEW_Avgolemono_Oil.png", {73, 92}, -2, "front", Look::Shown, plays("NEW_FT13_SoupFrame_%d.png", 1, 17, .05f)},
              {.picture = "NEW_Avgolemono_Piece_{piece1}.png", .at = {3, -2}, .on = "soup", .idle = jiggles({1, 3}, .2f, 5), .corner = true, .count = 20},
              {"",      "FT13_SoupSmoke.plist", {66, 65}, -1, "front"}},
    .shows = {{501, sound("soup boil_level 2.mp3")}},
    .lessonTime = 2};

const CookerRow deepPan{
    .item = 1002, .dishes = {505, 507, 516},
    .places = {{.id = 20, .chef = {301, 19}, .facing = 1, .picture = "NEW_FT13_DeepPan_1.png", .at = {229, 22}, .z = 51, .anchor = {.5f, 0},
                .tick = {228, 86}, .bubble = {228, 88}, .ring = {214, 100}, .stock = {{178, 70}, {240, 70}}},
               {.id = 21, .chef = {465, 4}, .facing = 1, .picture = "NEW_FT13_DeepPan_1.png", .at = {390, 18}, .z = 51, .anchor = {.5f, 0},
                .tick = {388, 86}, .bubble = {392, 88}, .ring = {365, 80}, .stock = {{331, 63}, {391, 63}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT13_DeepPanStove.png", .at = {310, 47}, .z = 50, .on = "kitchen", .place = 0},
              {"rim",       "NEW_FT13_DeepPan_2.png", Middle, 5},
              {"",          "NEW_FT13_DeepPan_3.png", {73, 64}, 5},
              {"stifado",   "NEW_Stifado_Oil.png", {73, 53}, -2, "rim", Look::Hidden, plays("NEW_Stifado_Oil_Frame_%d.png", 1, 18, .05f)},
              {.name = "meat", .picture = "NEW_Stifado_Piece_Raw_{piece1}.png", .at = {}, .on = "stifado", .idle = jiggles({2, 2}, .3f, 5), .corner = true,
               .pivots = {{.5f, .8f}, {.5f, .2f}, {.3f, .6f}, {.8f, .8f}, {.8f, .4f}, {.2f, .4f}, {.55f, .55f}, {.5f, .5f}}},
              {"stewed meat", "NEW_Stifado_Piece_Fry_{piece1}.png", Middle, 0, "meat", Look::Clear},
              {.picture = "FT13_DeepPanOilBubble.plist", .z = 1, .on = "stifado", .clipped = true},
              {"kalamaria", "KalamariaYemista_Oil.png", {73, 53}, -2, "rim", Look::Hidden, plays("KalamariaYemista_Oil_Frame_%d.png", 1, 17, .05f)},
              {.picture = "KalamariaYemista_{piece1}.png", .at = {}, .on = "kalamaria", .idle = jiggles({2, 2}, .3f, 5), .corner = true, .count = 3},
              {.picture = "FT13_DeepPanOilBubble.plist", .z = 1, .on = "kalamaria", .clipped = true},
              {.name = "dolmades", .picture = "NEW_DolmadesRaw_{piece1}.png", .at = {20, 20}, .on = "rim", .look = Look::Hidden,
               .idle = jiggles({2, 1}, .2f, 3), .corner = true, .count = 2},
              {"cooked dolmades", "NEW_DolmadesFry_{piece1}.png", Middle, 0, "dolmades", Look::Clear},
              {"smoke",     "FT13_DeepPanSmoke.plist", {73, 53}, 0, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke", {0, .3f}, {1, -.3f})},
              {505, sound("pan deep fry_level 1.mp3") + cook("stifado", "stewed meat", {.2f}, {.5f})},
              {507, sound("thick boil_level 2.mp3") + cook("dolmades", "cooked dolmades", {.2f}, {.5f})},
              {516, sound("pan deep fry_level 1.mp3") + appear("kalamaria")}},
    .stockSize = 3};

// Each dish is a small tree of parts: the oil is hidden at first, and the food on it is marked as
// shown, so bringing in "saganaki" or "skillet" brings the whole dish with it. The fried picture
// hangs on the raw one and therefore jiggles along with it; it comes in from .2 and is full at .7.
// The sound stands under 0 because both dishes share it, while deepPan has a sound for each dish.
// The stove is tied to place 0, or it would be drawn twice.
const CookerRow fryingPan{
    .item = 1003, .dishes = {504, 517},
    .places = {{.id = 22, .chef = {684, 2}, .facing = 1, .picture = "NEW_FT13_Pan_1.png", .at = {633, 142}, .z = 51, .anchor = {.5f, .9f},
                .tick = {635, 66}, .bubble = {636, 72}, .ring = {585, 61}, .stock = {{688, 43}, {688, 88}}, .finger = {633, 112}},
               {.id = 23, .chef = {852, 22}, .facing = 1, .picture = "NEW_FT13_Pan_1.png", .at = {800, 142}, .z = 51, .anchor = {.5f, .9f},
                .tick = {795, 66}, .bubble = {800, 72}, .ring = {770, 80}, .stock = {{845, 43}, {845, 88}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT13_PanStove.png", .at = {711, 47}, .z = 50, .on = "kitchen", .place = 0},
              {"saganaki",     "NEW_SaganakiOil.png", {73, 49}, 1, "", Look::Hidden, plays("NEW_FT13_CheeseOil_%d.png", 1, 19, .05f)},
              {"cheese",       "NEW_Saganaki_Raw.png", Middle, 0, "saganaki", Look::Shown, jiggles({5, 3}, .5f)},
              {"fried cheese", "NEW_Saganaki_Fry.png", Middle, 0, "cheese", Look::Clear},
              {"",             "NEW_Saganaki_OilLine.png", Middle, 0, "cheese"},
              {"skillet",      "BeefSkillet_Oil.png", {73, 49}, 1, "", Look::Hidden},
              {"beef",         "BeefSkillet_Raw.png", Middle, 0, "skillet", Look::Shown, jiggles({1, 2}, .2f)},
              {"fried beef",   "BeefSkillet_Fry.png", Middle, 0, "beef", Look::Clear},
              {.picture = "BeefSkillet_Meterial_{piece1}.png", .at = {}, .on = "beef", .idle = jiggles({2, 2}, .2f), .corner = true, .count = 7},
              {"rim",          "NEW_FT13_Pan_2.png", Middle, 5},
              {"smoke",        "FT13_PanSmoke.plist", {68, 42}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke")},
              {504, cook("saganaki", "fried cheese", {.2f}, {.5f})},
              {517, cook("skillet", "fried beef", {.2f}, {.5f})}},
    .stockSize = 3};

// The cap jumps off first.
const PourerRow ouzo{
    .item = 1009, .dishes = {502},
    .source = {.id = 31, .chef = {949, 29}, .facing = 1, .picture = "NEW_FT13_Drink_Bottle_1.png", .at = {1115, 171}, .z = 53,
               .tick = {1107, 160}, .ring = {1117, 87}},
    .glasses = {{.id = 32, .chef = {949, 29}, .facing = 1, .picture = "NEW_FT13_Drink_Glass_1.png", .at = {1067, 127}, .z = 55,
                 .anchor = {.5f, 0}, .tick = {1067, 162}},
                {.id = 33, .chef = {949, 29}, .facing = 1, .picture = "NEW_FT13_Drink_Glass_1.png", .at = {1027, 97}, .z = 55,
                 .anchor = {.5f, 0}, .tick = {1030, 133}, .opensAt = 3}},
    .parts = {{"",    "NEW_FT13_DrinkBase.png", {1055, 127}, 50, "kitchen"},
              {"",    "NEW_FT13_Drink_Bottle_2.png", Middle, 53},
              {"",    "NEW_FT13_Drink_Bottle_3.png", Middle, 53},
              {"",    "NEW_FT13_Drink_Bottle_4.png", Middle, 53},
              {"cap", "NEW_FT13_Drink_Bottle_5.png", Middle, 53}},
    .glassParts = {{.name = "ouzo", .picture = "NEW_FT13_Drink_Glass_2.png", .at = {21, 49}, .look = Look::Ready, .gauge = true},
                   {"front",  "NEW_FT13_Drink_Glass_3.png", Middle, 5},
                   {"stream", "FT13_DrinkPour.plist", {41, 95}, -1, "front", Look::Stopped}},
    .show = {{Do::Jump, "cap", {}, {0, .3f}, {10, 100}}, {Do::Vanish, "cap", {0, .3f}},
             {Do::Scale, "", {}, {0, .2f}, {1.02f, .98f}}, {Do::Scale, "", {0, .2f}, {0, .1f}, {1, 1}}},
    .pourShow = sound("tea pour_level 1.mp3"),
    .before = {0, .3f},
    .glassShow = appear("ouzo") + emit("stream") + ShowSteps{{Do::Fill, "ouzo"}},
    .fill = Fill::InTurn, .noSpace = {1036, 150}, .spout = {75, 98}, .tilt = -90, .lessonTime = 3};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 35, .chef = {834, 179}, .facing = 1, .picture = "NEW_PATruck13StoragePlate.png", .at = {774, 262}, .z = 9,
                .tick = {775, 264}, .rear = true},
               {.id = 36, .chef = {976, 193}, .facing = 1, .picture = "NEW_PATruck13StoragePlate.png", .at = {911, 276}, .z = 18,
                .tick = {915, 279}, .opensAt = 2, .rear = true}},
    .dishAt = {0, -25}};

// Eight of the menu's twelve raws lie here; 53, 57, 61 and 62 do not, and every dish that needs
// one of those is marked never(170) in the menu. Opening such a dish therefore means adding its
// raw here as well, under the number the menu uses: 516, say, needs 57, while its other raw, 54,
// is already in place. The first five raws share the chef's spot {301, 77}. stepTexts() walks this
// list, so a new raw gets its lesson text by itself.
const ShelfRow shelf{.raws = {
    {51, "Cheese", {195, 372}, {301, 77}, 2},
    {52, "Beef", {202, 480}, {301, 77}, 2},
    {54, "Rice", {61, 479}, {301, 77}, 2},
    {55, "Eggplant", {215, 232}, {301, 77}, 2},
    {56, "Ingredients", {63, 320}, {301, 77}, 2},
    {58, "Dolmades", {1086, 484}, {990, 196}, 1},
    {59, "Bread", {917, 373}, {836, 179}, 2},
    {60, "Kebab BBQ", {1092, 371}, {990, 196}, 1}}};

// This kitchen's lessons say no "The".
std::vector<StepText> stepTexts() {
    // These four are written out in full because the common pattern would not give them: the menu
    // calls 1001 "Bowl" and 1009 "Drink", while the lessons speak of the Avgolemono Bowl and the
    // Ouzo Bottle. Steps, raws and machines share one range of numbers here, so a raw must never
    // be given the number of a step. The function reads shelf and is called while kitchen13 is
    // being built, so shelf has to stay defined above kitchen13.
    std::vector<StepText> texts{{ServeStep, "Tap Here! To Serve The Customer."},
                                {34, "Tap On Recipe"},
                                {1001, "Tap On Avgolemono Bowl"},
                                {1009, "Tap On Ouzo Bottle"}};
    // {name} stays in the text as a mark; nothing is filled in here. For 1002, which the menu
    // calls "Karahi", it would read "Tap On Karahi". 1001 and 1009 are left out of this list
    // because they already have their texts above, and 1007 because no station of this kitchen has
    // that number.
    for (int step : {32, 1002, 1003, 1004, 1005, 1006, 1008}) texts.push_back({step, "Tap On {name}"});
    // The numbers come from the shelf itself, so the texts cannot fall behind when a raw is added
    // or taken away. With the shelf as it stands this adds eight, from 51 to 60 with gaps at 53
    // and 57.
    for (const RawRow& raw : shelf.raws) texts.push_back({raw.raw, "Tap On {name}"});
    // The list now has nineteen texts: four written out, seven from the numbered steps and eight
    // from the shelf.
    return texts;
}

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen13{
    .truck = 13, .smallerDishes = true,
    .chefAt = {574, 92}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck13_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck13_BGFloor.png", {568, 320}, 9},
                {"", "RA_NEW_PATruck13_BG.png", {568, 320}, 10},
                {"", "NEW_FT13_Oven_2.png", {587, 220}, 11},
                {"", "NEW_FT13_Oven_1.png", {587, 220}, 14},
                {"", "RA_NEW_PATruck13_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {989, 211}, .facing = 1, .picture = "NEW_PATruck13_Dustbeen.png", .at = {1032, 245}, .z = 9,
                .anchor = {.5f, 0}, .tick = {1030, 280}, .rear = true},
    .stations = {oven, chopper, grill, rollMachine, soupPot, deepPan, fryingPan, ouzo, shelf, storage},
    .customerTapsAbove = 370, .dustbinTapsBelow = 323,
    .uncountedDishes = {502, 503},
    .wording = Wording::Middle,
    .stepTexts = stepTexts()};

// clang-format on

}  // namespace game
