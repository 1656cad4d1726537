// Truck 14, DownTown: street food. Waffles and rolled ice cream need nothing but a tap, and lie on plates of
// their own. The chopper, the deep fryer and all that has shrimps in it are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow chopper{
    .item = 1009, .dishes = {517},
    .places = {{.id = 19, .chef = {866, 166}, .facing = 2, .picture = "FT14_Chopper_Pad.png", .at = {788, 360}, .z = 14,
                .tick = {785, 365}, .bubble = {788, 361}, .ring = {805, 353}, .stock = {{763, 380}, {816, 350}}, .rear = true}},
    .parts = {{"", "FT14_Chopper_Knife.png", {741, 360}, 14, "kitchen"},
              mixingCloud()},
    .shows = {{517, mix()}},
    .burns = false, .stockSize = 3};

// The hot dog is one part with two .pieces, so two sausages lie on the grill, and the grilled
// picture hangs on each of them at Middle. That grilled picture starts to show at .1 and takes .5,
// so it is full at .6; the crab uses the times built into cook(). The smoke is at z 100, well over
// the food at 52. The grill's base is not a part of this row but scenery of the whole kitchen,
// tied to item 1008 from level 1, so moving the grill means moving that picture too.
const CookerRow grill{
    .item = 1008, .dishes = {509, 510},
    .places = {{.id = 25, .chef = {595, 125}, .facing = 2, .picture = "NEW_FT14_Grill_1.png", .at = {485, 314}, .z = 13,
                .tick = {483, 315}, .bubble = {486, 320}, .ring = {465, 295}, .stock = {{450, 324}, {512, 311}}, .rear = true},
               {.id = 26, .chef = {710, 165}, .facing = 2, .picture = "NEW_FT14_Grill_1.png", .at = {597, 338}, .z = 13,
                .tick = {597, 340}, .bubble = {600, 342}, .ring = {590, 320}, .stock = {{575, 350}, {633, 332}}, .opensAt = 3, .rear = true, .turn = 3}},
    .parts = {{"",        "NEW_FT14_Grill_2.png", Middle, 52},
              {"crab",    "NEW_PA14R_GrilledCrab_Raw.png", {81, 42}, 52, "", Look::Hidden, pulses({.98f, 1.02f}, .2f)},
              {"grilled crab", "NEW_PA14R_GrilledCrab_Fry.png", Middle, 52, "crab", Look::Clear},
              {.name = "hot dog", .picture = "NEW_PA14R_HotDog_Raw.png", .z = 52, .look = Look::Hidden, .idle = pulses({.98f, 1.02f}, .2f),
               .pieces = {{71, 48}, {90, 33}}},
              {"grilled hot dog", "NEW_PA14R_HotDog_Fry.png", Middle, 52, "hot dog", Look::Clear},
              {"smoke",   "FT14_Grill_Burn.plist", {77, 53}, 100, "", Look::Stopped}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {509, cook("crab", "grilled crab")},
              {510, cook("hot dog", "grilled hot dog", {.1f}, {.5f})}},
    .stockSize = 3};

// The doors are open when nothing bakes.
const CookerRow oven{
    .item = 1005, .dishes = {506, 508},
    .places = {{.id = 27, .chef = {448, 71}, .facing = 1, .picture = "NEW_FT14_Oven_Door_1_2.png", .at = {547, 209}, .z = 14,
                .tick = {548, 202}, .bubble = {545, 210}, .ring = {550, 216}, .stock = {{530, 185}, {562, 226}}, .rear = true},
               {.id = 28, .chef = {749, 164}, .facing = 2, .picture = "NEW_FT14_Oven_Door_2_2.png", .at = {655, 240}, .z = 14,
                .tick = {660, 238}, .bubble = {660, 238}, .ring = {644, 258}, .stock = {{643, 221}, {680, 262}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "embers", .picture = "NEW_FT14_Oven_LightBack_1.png", .at = {537, 211}, .z = 11, .on = "kitchen", .look = Look::Clear, .place = 0},
              {.name = "embers", .picture = "NEW_FT14_Oven_LightBack_2.png", .at = {648, 241}, .z = 11, .on = "kitchen", .look = Look::Clear, .place = 1},
              {.name = "light", .picture = "NEW_FT14_Oven_LightFront.png", .at = {532, 209}, .z = 14, .on = "kitchen", .look = Look::Clear, .place = 0},
              {.name = "light", .picture = "NEW_FT14_Oven_LightFront.png", .at = {645, 241}, .z = 14, .on = "kitchen", .look = Look::Clear, .place = 1},
              {.name = "smoke", .picture = "FT13_OvenSmoke.plist", .at = {46, 54}, .z = -1, .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT13_OvenSmoke.plist", .at = {32, 51}, .z = -1, .look = Look::Stopped, .place = 1},
              {.name = "plate", .picture = "NEW_FT14_Oven_Plate_1.png", .at = {532, 207}, .z = 11, .on = "kitchen", .place = 0},
              {.name = "plate", .picture = "NEW_FT14_Oven_Plate_1.png", .at = {634, 234}, .z = 11, .on = "kitchen", .place = 1},
              {"",       "NEW_FT14_Oven_Plate_2.png", Middle, 11, "plate"},
              {"nachos", "NEW_PA14R_Nachos_Raw.png", Middle, 1, "plate", Look::Hidden},
              {"baked nachos", "NEW_PA14R_Nachos_Fry.png", Middle, 0, "nachos", Look::Clear},
              {"donut",  "NEW_PA14R_ChocoDonut_Raw.png", Middle, 1, "plate", Look::Hidden},
              {"baked donut", "NEW_PA14R_ChocoDonut_Fry.png", Middle, 0, "donut", Look::Clear},
              {"",       "NEW_FT14_Oven_Door_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",       "NEW_FT14_OvenLock_{place1}.png", {594, 216}, 14, "", Look::Locked}},
    .shows = {{0, hum("oven run_level 1.mp3") + ovenDoor("NEW_FT14_Oven_Door_{place1}_1.png") + emit("smoke") +
                      work("embers", glows(255, 0, .4f)) + work("light", glows(255, 0, .4f))},
              {506, cook("nachos", "baked nachos", {.1f}, {.5f})},
              {508, cook("donut", "baked donut", {.1f}, {.5f})}},
    .stockSize = 3};

// The iron is closed while it bakes, and fills both plates.
const PourerRow waffleMachine{
    .item = 1001, .dishes = {503},
    .source = {.id = 33, .chef = {417, 77}, .facing = 2, .picture = "NEW_FT14_WaffleMachine_1.png", .at = {279, 240}, .z = 13,
               .tick = {275, 219}, .ring = {220, 236}, .rear = true, .finger = {279, 240}},
    .glasses = {{.id = 34, .chef = {417, 77}, .facing = 2, .picture = "NEW_FT14_Waffle_Plate.png", .at = {184, 225}, .z = 13,
                 .tick = {184, 227}, .rear = true, .look = Look::Ready},
                {.id = 35, .chef = {417, 77}, .facing = 2, .picture = "NEW_FT14_Waffle_Plate.png", .at = {235, 185}, .z = 13,
                 .tick = {235, 185}, .opensAt = 3, .rear = true, .look = Look::Ready}},
    .parts = {{"",    "NEW_FT14_Waffle_Raw.png", Middle, 5},
              {"",    "NEW_FT14_Waffle_Raw.png", {174, 90}, 5},
              {.picture = "NEW_FT14_Waffle_Lock.png", .at = {139, 88}, .z = 5, .toLevel = 2},
              {"lid", "NEW_FT14_WaffleMachine_2.png", Middle, 13}},
    .show = hum("toaster_level 1.mp3") + work("", pulses({1.05f, .95f}, .2f)) + picture("lid", "NEW_FT14_WaffleMachine_3.png"),
    .noSpace = {279, 240}, .lessonTime = 2};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1002, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 32, .chef = {221, 13}, .facing = 2, .picture = "NEW_FT14_Soup_1.png", .at = {76, 146}, .z = 52,
                .tick = {75, 217}, .bubble = {80, 200}, .ring = {66, 204}, .finger = {76, 176}}},
    .parts = {{"soup",  "NEW_PA14R_Soup_Frame_1.png", {88, 165}, 10, "", Look::Shown, plays("NEW_PA14R_Soup_Frame_%d.png", 1, 16, .05f)},
              {.picture = "NEW_PA14R_Soup_Raw_{piece1}.png", .at = {18, 120}, .z = 10, .idle = jiggles({2, 2}, .3f, 10), .corner = true,
               .pivots = {{.8f, .5f}, {.6f, .3f}, {.7f, .5f}, {.5f, .5f}, {.4f, .4f}, {.5f, .8f}, {.3f, .7f}, {.6f, .7f}, {.9f, .6f},
                          {.2f, .6f}, {.4f, .7f}, {.3f, .5f}}},
              {"front", "NEW_FT14_Soup_2.png", Middle, 52},
              {"",      "FT14_SoupSmoke.plist", {78, 156}, -1, "front"}},
    .shows = {{502, hum("soup boil_level 2.mp3")}},
    .lessonTime = 2};

// The steps shared by the dishes cooked in water: 505 uses them directly, 512 and 518 through
// boilDown(). The water starts hidden in deepPan, so without the appear() here it would not be
// seen. "water" and "smoke" are parts of that row, and another station could use these steps only
// if it had parts of the same names.
ShowSteps boil() { return hum("soft boil_level 1.mp3") + appear("water") + emit("smoke"); }
// The water fades from .1 and takes .5, so it is gone at .6. For dish 518 this uncovers the noodle
// soup, which is there from the start but lies at z 9, beneath the water at 10. For dish 512 the
// noodles lie above the water at 11 and are seen all along, and their cooked picture is full only
// at .8, after the water has gone.
ShowSteps boilDown() { return boil() + ShowSteps{{Do::FadeOut, "water", {.1f}, {.5f}}}; }
// Used for the broth of 514 and the curry of 515, which stay in the pan to the end, unlike the
// water in boilDown(). The name must be that of a part in deepPan. A string_view does not keep its
// text alive, so pass a literal, as both callers do, and not a string put together on the spot.
ShowSteps simmer(std::string_view sauce) { return hum("thick boil_level 2.mp3") + appear(sauce) + emit("smoke"); }

// One pan serves six dishes, so all their parts are present in each pan and start hidden or clear;
// a show brings out only its own. Heights keep them in order: soups at 9, water, broth and curry
// at 10, food at 11 and the rim at 52 over everything. The ten raw shrimps use pictures Raw_1 to
// Raw_10, and the three cooked ones put a 1 before their piece number, giving Raw_11 to Raw_13, so
// raising the count of the first set to 11 would run into the second. The stove is scenery tied to
// item 1006.
const CookerRow deepPan{
    .item = 1006, .dishes = {505, 512, 514, 515, 516, 518},
    .places = {{.id = 21, .chef = {317, 4}, .facing = 1, .picture = "NEW_FT14_DeepPan_1.png", .at = {251, 88}, .z = 52,
                .tick = {230, 102}, .bubble = {230, 105}, .ring = {197, 88}, .stock = {{230, 105}, {230, 105}}, .finger = {251, 88}},
               {.id = 22, .chef = {317, 4}, .facing = 1, .picture = "NEW_FT14_DeepPan_1.png", .at = {417, 88}, .z = 52,
                .tick = {390, 102}, .bubble = {390, 105}, .ring = {360, 88}, .stock = {{390, 105}, {390, 105}}, .opensAt = 3}},
    .parts = {{"water",  "NEW_FT14_DeepPanWater_1.png", {70, 81}, 10, "", Look::Hidden, plays("NEW_FT14_DeepPanWater_%d.png", 1, 17, .05f)},
              {.name = "egg", .picture = "NEW_PA14R_BoilEggs_Pan_{piece1}.png", .at = {15, 25}, .z = 11, .look = Look::Hidden,
               .idle = jiggles({4, 4}, .2f), .corner = true, .count = 3},
              {.name = "noodles", .picture = "NEW_PA14R_MushroomNoodles_Raw_{piece1}.png", .at = {10, 33}, .z = 11, .look = Look::Hidden,
               .idle = jiggles({0, 2}, .2f, 3), .corner = true, .pivots = {{.5f, .5f}, {.5f, .5f}, {.3f, .3f}, {.8f, .6f}, {.7f, .3f}, {.5f, .8f}}},
              {"cooked noodles", "NEW_PA14R_MushroomNoodles_Fry_{piece1}.png", Middle, 9, "noodles", Look::Clear},
              {"broth",  "", {70, 81}, 10, "", Look::Hidden, plays("PA14R_SrirachaRamenNoodles_Frame_%d.png", 1, 16, .05f)},
              {.picture = "FT14_SoupBubble.plist", .z = 10, .on = "broth", .clipped = true},
              {"ramen",  "PA14R_SrirachaRamenNoodles_Raw.png", {72, 74}, 11, "", Look::Hidden, jiggles({3, 2}, .2f)},
              {"cooked ramen", "PA14R_SrirachaRamenNoodles_Fry.png", Middle, 11, "ramen", Look::Clear},
              {"curry",  "", {70, 75}, 10, "", Look::Hidden, plays("PA14R_CrabCurry_Frame_%d.png", 1, 16, .05f)},
              {.name = "crab", .picture = "CrabCurry_Raw_{piece1}.png", .at = {72, 74}, .z = 11, .look = Look::Hidden,
               .idle = jiggles({3, 2}, .5f), .count = 3},
              {"noodle soup", "", {70, 72}, 9, "", Look::Hidden, plays("PA14R_NoodleSoup_Frame_%d.png", 1, 16, .05f)},
              {"shrimp soup", "", {71, 75}, 9, "", Look::Hidden, plays("PA14R_ShrimpSoup_Frame_%d.png", 1, 16, .05f)},
              {.name = "shrimps", .picture = "PA14R_ShrimpSoup_Raw_{piece1}.png", .at = {15, 25}, .z = 11, .look = Look::Hidden,
               .idle = jiggles({3, 2}, .5f, 2), .corner = true, .count = 10},
              {.name = "cooked shrimps", .picture = "PA14R_ShrimpSoup_Raw_1{piece1}.png", .at = {15, 25}, .z = 11, .look = Look::Clear,
               .idle = jiggles({3, 2}, .5f, 2), .corner = true, .count = 3},
              {"rim",    "NEW_FT14_DeepPan_2.png", Middle, 52},
              {"smoke",  "FT14_DeepPanSmoke.plist", {80, 63}, -1, "rim", Look::Stopped}},
    .shows = {{505, boil() + appear("egg")},
              {512, boilDown() + cook("noodles", "cooked noodles", {.2f}, {.6f})},
              {514, simmer("broth") + cook("ramen", "cooked ramen", {.2f}, {.6f})},
              {515, simmer("curry") + appear("crab")},
              {516, hum("soft boil_level 1.mp3") + appear("shrimp soup") + cook("shrimps", "cooked shrimps", {.1f}, {.5f})},
              {518, boilDown() + appear("noodle soup")}},
    .stockSize = 3};

// The potatoes swell and come up through the oil.
const CookerRow deepFryer{
    .item = 1007, .dishes = {507},
    .places = {{.id = 20, .chef = {529, -25}, .facing = 1, .picture = "FT14_DeepFryer_1.png", .at = {527, 61}, .z = 52,
                .tick = {525, 65}, .bubble = {523, 64}, .ring = {510, 26}, .stock = {{522, 47}, {530, 93}}}},
    .parts = {{"oil",    "FT14_DeepFryer_2.png", {84, 55}, 1, "", Look::Shown, plays("FT14_FryerFrame_%d.png", 1, 17, .05f)},
              {.picture = "FT14_OilBubble.plist", .z = 4, .on = "oil", .clipped = true},
              {.name = "afloat", .z = 3, .pieces = {{95, 74}, {87, 43}}},
              {.name = "potato", .picture = "PA14R_SpringPotatoes_Raw.png", .on = "afloat", .look = Look::Hidden,
               .idle = jiggles({2, 2}, .2f), .scale = {.9f, .9f}},
              {"fried",  "PA14R_SpringPotatoes_Fry.png", Middle, 3, "potato", Look::Clear},
              {"front",  "FT14_DeepFryer_3.png", Middle, 10},
              {"smoke",  "FT14_FryerSmoke.plist", Middle, -1, "front", Look::Stopped}},
    .shows = {{507, sound("deep fry_level 1.mp3") + emit("smoke") + cook("potato", "fried", {.2f}, {.3f}) +
                        ShowSteps{{Do::FadeIn, "potato", {}, {.3f}, {150}}, {Do::Scale, "potato", {.3f}, {.5f}, {1.05f, 1.05f}},
                                  {Do::Move, "afloat", {.3f}, {.5f}, {0, 10}}}}},
    .stockSize = 3};

// None of these dishes has a separate cooked picture. The egg shows its cooking by growing: its
// part starts at scale .5, and the show takes it to 1 in the first .7 of the time. Scale steps
// name the size to reach, not a factor, so {1, 1} is full size and not "no change". The sausage is
// 43 small pieces and the salad 15, each with a picture of its own. The sound under 0 is shared by
// all three dishes, while the bubbles belong to the egg alone.
const CookerRow fryingPan{
    .item = 1004, .dishes = {504, 511, 513},
    .places = {{.id = 23, .chef = {649, 12}, .facing = 1, .picture = "NEW_FT14_Pan_1.png", .at = {630, 95}, .z = 52,
                .tick = {630, 85}, .bubble = {627, 85}, .ring = {579, 68}, .stock = {{627, 85}, {627, 85}}},
               {.id = 24, .chef = {779, 6}, .facing = 1, .picture = "NEW_FT14_Pan_1.png", .at = {804, 95}, .z = 52,
                .tick = {800, 85}, .bubble = {797, 85}, .ring = {760, 68}, .stock = {{797, 85}, {797, 85}}, .opensAt = 3}},
    .parts = {{"bubbles", "FT14_EggPanOilBubble.plist", {75, 48}, 0, "", Look::Stopped},
              {.name = "egg", .picture = "NEW_FT14_PanEgg_1.png", .at = {73, 50}, .z = 10, .look = Look::Hidden,
               .idle = plays("NEW_FT14_PanEgg_%d.png", 1, 17, .05f), .scale = {.5f, .5f}},
              {.name = "sausage", .picture = "NEW_PA14R_SausageSkillet_Raw_{piece1}.png", .at = {18, 20}, .z = 10, .look = Look::Hidden,
               .idle = jiggles({2, 1}, .3f, 10), .corner = true, .count = 43},
              {.name = "salad", .picture = "PA14R_ShrimpSalad_Frame_{piece1}.png", .at = {20, 10}, .z = 10, .look = Look::Hidden,
               .idle = jiggles({2, 2}, .3f, 20), .corner = true, .count = 15},
              {"",        "NEW_FT14_Pan_2.png", Middle, 52}},
    .shows = {{0, sound("soft fry_level 1.mp3")},
              {504, emit("bubbles") + ShowSteps{{Do::Appear, "egg"}, {Do::Scale, "egg", {}, {.7f}, {1, 1}}}},
              {511, appear("sausage")},
              {513, appear("salad")}},
    .stockSize = 3};

// The spatula rolls up the cream in three strokes, the farthest one first.
ShowSteps rollUp() {
    // Each stroke takes a third of the show. The f matters, since 1 / 3 in whole numbers would be
    // 0 and every stroke would have no length. The 3 must equal the number of rows in the table
    // below: a fourth row would start at 1, after the show is over.
    constexpr float stroke = 1 / 3.f;
    // The rows are in playing order. Each names the line of cream to be taken up, the finished
    // roll to leave behind, and the spatula's first and last position. The last row has no roll to
    // leave, because its cream stays on the spatula as the scoop when the show ends. The names
    // must match the parts of tawa. They are views of literals, which outlive this function, so
    // steps may go on using them after it returns.
    constexpr struct {
        std::string_view line, roll;
        Vec2 from, to;
    } strokes[]{{"line3", "roll3", {-6, 59}, {71, 36}}, {"line2", "roll2", {0, 85}, {100, 59}}, {"line1", "", {25, 106}, {104, 90}}};
    // The blade is a part of the spatula and goes at the very start, with no time given. No later
    // step brings it back, so the spatula makes all three strokes without it.
    ShowSteps steps{{Do::Vanish, "blade"}};
    // The start of the current stroke as a share of the whole show: 0, then 1/3, then 2/3.
    float from = 0;
    // The order of the table decides the order in time, since each pass begins where the one
    // before it ended. Swapping two rows swaps their strokes, and the roll left empty must stay in
    // the last one.
    for (const auto& one : strokes) {
        // Place sets a position but Move is relative, hence the difference: the second stroke
        // starts at {0, 85}, moves by {100, -26} and ends at {100, 59}. Fill has no start time, so
        // all three lines lie full from the beginning, and each drains only during its own stroke.
        // The scoop is set to nothing and grows again for each stroke. Its growth starts .01 late
        // and is .02 shorter, so it never meets the reset at either end: in a show of 3 seconds
        // the second runs from 1.01 to 1.99, and the next reset comes at 2.
        steps = steps + ShowSteps{{Do::Place, "spatula", {from}, {}, one.from}, {Do::Move, "spatula", {from}, {stroke}, one.to - one.from},
                                  {Do::Fill, one.line, {}, {}}, {Do::Drain, one.line, {from}, {stroke}},
                                  {Do::Scale, "scoop", {from}, {}, {0, 0}}, {Do::Scale, "scoop", {from, .01f}, {stroke, -.02f}, {1, 1}}};
        // This must come before the roll is added below: the roll has to appear when its stroke
        // ends, and from now holds that moment. Added earlier, the finished roll would lie there
        // while the spatula was still rolling it.
        from += stroke;
        // A roll stays from the end of its stroke to the end of the show: roll3 from 1/3 for 2/3,
        // roll2 from 2/3 for 1/3. The last stroke has none and is skipped; its step would start at
        // 1 with no time left, and with an empty name, which picks out no single part because
        // several parts leave theirs empty.
        if (!one.roll.empty()) steps.push_back({Do::Appear, one.roll, {from}, {1 - from}});
    }
    // There are 21 steps: one for the blade, six for each of the three strokes, and two rolls.
    // They are not sorted by time, as the fills of the later strokes belong to the start but stand
    // further down; each step carries its own start.
    return steps;
}

// The rolling is the pour show, while .show holds only the sound. The parts line1 to line3, roll2,
// roll3, spatula, blade and scoop are those rollUp() names, so rename them in both places. The
// blade and the scoop hang on the spatula and travel with it. The scoop starts at scale 0 and is
// not seen until the first stroke makes it grow. There is no roll1, since the last roll stays on
// the spatula. The two plates are filled in turn, and the second opens at 3, while the waffle iron
// fills both of its plates at once.
const PourerRow tawa{
    .item = 1003, .dishes = {501},
    .source = {.id = 29, .chef = {934, 20}, .facing = 1, .picture = "NEW_FT14_TawaIcecream_1.png", .at = {1042, 110}, .z = 52,
               .tick = {1040, 113}, .ring = {1105, 105}},
    .glasses = {{.id = 30, .chef = {981, 53}, .facing = 1, .picture = "NEW_PA14R_LiveIceCream.png", .at = {1081, 189}, .z = 52,
                 .tick = {1078, 190}, .look = Look::Ready, .scale = {.85f, .85f}},
                {.id = 31, .chef = {981, 53}, .facing = 1, .picture = "NEW_PA14R_LiveIceCream.png", .at = {1109, 224}, .z = 52,
                 .tick = {1104, 226}, .opensAt = 3, .look = Look::Ready, .scale = {.85f, .85f}}},
    .parts = {{"",        "NEW_FT14_TawaIcecream_2.png", Middle, 52},
              {.name = "line1", .picture = "NEW_FT14_TawaIcecream_Line_1.png", .z = 52, .gauge = true, .sideways = true, .full = 100},
              {.name = "line2", .picture = "NEW_FT14_TawaIcecream_Line_2.png", .z = 52, .gauge = true, .sideways = true, .full = 100},
              {.name = "line3", .picture = "NEW_FT14_TawaIcecream_Line_3.png", .z = 52, .gauge = true, .sideways = true, .full = 100},
              {"roll2",   "NEW_FT14_TawaIcecream_Roll.png", {132, 48}, 53, "", Look::Hidden},
              {"roll3",   "NEW_FT14_TawaIcecream_Roll.png", {103, 21}, 53, "", Look::Hidden},
              {"spatula", "NEW_FT14_TawaIcecream_4.png", {24, 57}, 52},
              {"blade",   "NEW_FT14_TawaIcecream_5.png", Middle, -1, "spatula"},
              {.name = "scoop", .picture = "NEW_FT14_TawaIcecream_Roll.png", .at = {61, 15}, .z = 1, .on = "spatula", .scale = {0, 0}}},
    .show = hum("cake cut_level 8.mp3"),
    .pourShow = rollUp(),
    .fill = Fill::InTurn, .noSpace = {1042, 110}, .lessonTime = 2};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 36, .chef = {714, 170}, .facing = 1, .picture = "NEW_PATruck14StoragePlate.png", .at = {765, 263}, .z = 11,
                .tick = {760, 265}, .rear = true, .scale = {.8f, .8f}},
               {.id = 37, .chef = {818, 180}, .facing = 2, .picture = "NEW_PATruck14StoragePlate.png", .at = {856, 274}, .z = 11,
                .tick = {854, 274}, .opensAt = 2, .rear = true, .scale = {.8f, .8f}}},
    .parts = {{"", "FT14_StorageLock_{place1}.png", {787, 276}, 13, "", Look::Locked}},
    .dishAt = {0, -25}};

// Raws 52, 56 and 59 name their fields because they also set .z, and C++ does not let named and
// unnamed values mix in one pair of braces; the others leave z at its default. Unlike the Greek
// kitchen, this one does not build its lesson texts from the shelf: all nine raws have a line of
// their own in .stepTexts below, so a new raw needs one added by hand. Raws 57 and 55 are also the
// first two steps of the lesson for dish 515, so they cannot be taken away or renumbered without
// changing that lesson.
const ShelfRow shelf{.raws = {
    {.raw = 52, .name = "Sausage", .at = {49, 320}, .chef = {215, 22}, .facing = 2, .z = 13},
    {53, "HotDog Bun", {914, 399}, {838, 184}, 1},
    {55, "Crab", {1091, 370}, {979, 207}, 1},
    {.raw = 56, .name = "Noodles", .at = {1041, 274}, .chef = {979, 207}, .facing = 2, .z = 13},
    {57, "Vegetables", {1079, 469}, {979, 207}, 1},
    {.raw = 59, .name = "Eggs", .at = {44, 462}, .chef = {215, 22}, .facing = 2, .z = 13},
    {60, "Raw Nachos", {169, 472}, {215, 22}, 2},
    {61, "Raw Donut", {176, 355}, {215, 22}, 2},
    {62, "Mushrooms", {769, 371}, {697, 161}, 2}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen14{
    .truck = 14, .smallerDishes = true,
    .chefAt = {574, 92}, .chefFacing = 1,
    .scenery = {{"", "RA_NEW_PATruck14_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck14_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck14_DustbeenTop2.png", {568, 320}, 12},
                {.picture = "NEW_FT14_Grill_Base.png", .at = {540, 320}, .z = 13, .item = 1008, .fromLevel = 1},
                {"", "RA_NEW_PATruck14_BGFrontTop.png", {568, 320}, 50},
                {.picture = "NEW_FT14_DeepPan_Stove.png", .at = {310, 46}, .z = 51, .item = 1006, .fromLevel = 1},
                {.picture = "NEW_FT14_Pan_Stove.png", .at = {713, 48}, .z = 51, .item = 1004, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {886, 190}, .facing = 1, .picture = "NEW_PATruck14_Dustbeen.png", .at = {935, 253}, .z = 10,
                .anchor = {.5f, 0}, .tick = {933, 288}, .rear = true},
    .stations = {chopper, grill, oven, waffleMachine, soupPot, deepPan, deepFryer, fryingPan, tawa, shelf, storage},
    .customerTapsAbove = 370, .dustbinTapsBelow = 323,
    .uncountedDishes = {501, 503},
    .lessons = {{515, {57, 55, 1006, 1006, ServeStep}}},
    .wording = Wording::Middle,
    .stepTexts = {{30, "Take The Recipe"},
                  {34, "Take The Recipe"},
                  {52, "Take The {name}"},
                  {53, "Take The {name}"},
                  {55, "Take The {name}"},
                  {56, "Take The {name}"},
                  {57, "Take The {name}"},
                  {59, "Take The {name}"},
                  {60, "Get The {name}"},
                  {61, "Take The {name}"},
                  {62, "Take The {name}"},
                  {1002, "Tap On The Soup Pot"},
                  {1003, "Tap On {name}"},
                  {1004, "Tap On {name}"},
                  {1005, "Put It In The Oven"},
                  {1006, "Cook It In Karahi"},
                  {1008, "Put It On The Grill"}}};

// clang-format on

}  // namespace game
