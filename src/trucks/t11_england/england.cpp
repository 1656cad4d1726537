// Truck 11, England: fish, chips and pies. Scones come ready from the shelf, and tea needs only a tap.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// It sinks into the oil, and comes up as it browns.
ShowSteps dip(std::string_view raw, std::string_view fried, float depth) {
    // Only the raw part is moved, because both callers hang the fried part on the raw one, so it
    // rides along. The two moves are equal and opposite: with a depth of 5 the food goes by -5 and
    // then +5, ending where it began. The first move has no start or length of its own; the second
    // starts at .2 and lasts .5, the same pair given to cook, so that rising and browning run
    // together. Change all the pairs at once or they drift apart. The names passed in must match
    // names in the caller's parts.
    return cook(raw, fried, {.2f}, {.5f}) +
           ShowSteps{{Do::Move, raw, {}, {}, {0, -depth}}, {Do::Move, raw, {.2f}, {.5f}, {0, depth}}, {Do::FadeIn, raw, {.2f}, {.5f}, {150}}};
}

// ---- On the middle table ----

// No level opens them.
const CookerRow mats{
    .item = 1001, .dishes = {507, 502},
    .places = {{.id = 19, .chef = {792, 168}, .facing = 2, .picture = "FT11_Mat_1.png", .at = {677, 346}, .z = 15,
                .tick = {674, 352}, .bubble = {678, 354}, .ring = {675, 344}, .stock = {{668, 380}, {673, 335}}, .rear = true},
               {.id = 20, .chef = {906, 187}, .facing = 2, .picture = "FT11_Mat_2.png", .at = {800, 364}, .z = 15,
                .tick = {797, 372}, .bubble = {804, 368}, .ring = {797, 360}, .stock = {{783, 381}, {835, 352}}, .opensAt = 3, .rear = true}},
    .parts = {mixingCloud()},
    .shows = {{0, mix()}},
    .burns = false, .stockSize = 3};

// The pictures of the two places overlap: each has its box.
const CookerRow grill{
    .item = 1003, .dishes = {508, 515},
    .places = {{.id = 23, .chef = {548, 129}, .facing = 2, .picture = "NEW_FT11_Grill_1_1.png", .at = {422, 314}, .z = 15,
                .tick = {417, 308}, .bubble = {425, 310}, .ring = {410, 298}, .stock = {{383, 318}, {444, 300}}, .rear = true,
                .taps = {364, 265, 112, 100}},
               {.id = 24, .chef = {613, 145}, .facing = 1, .picture = "NEW_FT11_Grill_2_1.png", .at = {530, 314}, .z = 15,
                .tick = {530, 338}, .bubble = {530, 340}, .ring = {524, 330}, .stock = {{497, 344}, {561, 334}}, .opensAt = 3, .rear = true,
                .taps = {476, 275, 112, 105}}},
    .parts = {{.picture = "FT11_GrillYellow.plist", .at = {111, 57}, .turn = -30, .place = 0},
              {.picture = "FT11_GrillYellow.plist", .at = {100, 85}, .turn = -30, .place = 1},
              {"", "NEW_FT11_Grill_{place1}_2.png", Middle, 5},
              {.picture = "FT11GrillSmoke.plist", .at = {102, 38}, .z = 5, .place = 0},
              {.picture = "FT11GrillSmoke.plist", .at = {106, 64}, .z = 5, .place = 1},
              {.name = "steak", .picture = "NEW_PA11R_SteakMarinade_Raw_1.png", .at = {108, 68}, .z = 12, .look = Look::Hidden,
               .idle = pulses({.95f, 1}, .1f), .place = 0},
              {.name = "steak", .picture = "NEW_PA11R_SteakMarinade_Raw_1.png", .at = {100, 93}, .z = 12, .look = Look::Hidden,
               .idle = pulses({.95f, 1}, .1f), .place = 1},
              {"grilled steak", "NEW_PA11R_SteakMarinade_Raw_2.png", Middle, 12, "steak", Look::Clear},
              {"sizzle", "FT11_StrekGrill.plist", Middle, 13, "steak", Look::Stopped},
              {.name = "banger", .picture = "NEW_PA11R_BangerNMash_Raw_1.png", .z = 12, .look = Look::Hidden, .idle = pulses({.95f, 1}, .1f),
               .pieces = {{98, 74}, {121, 53}}, .place = 0},
              {.name = "banger", .picture = "NEW_PA11R_BangerNMash_Raw_1.png", .z = 12, .look = Look::Hidden, .idle = pulses({.95f, 1}, .1f),
               .pieces = {{88, 96}, {110, 80}}, .place = 1},
              {"grilled banger", "NEW_PA11R_BangerNMash_Raw_2.png", Middle, 12, "banger", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3")},
              {508, cook("banger", "grilled banger", {.2f}, {.5f})},
              {515, cook("steak", "grilled steak", {.2f}, {.5f}) + emit("sizzle")}},
    .stockSize = 3};

// The doors are open when nothing bakes.
const CookerRow oven{
    .item = 1002, .dishes = {511, 510, 509},
    .places = {{.id = 21, .chef = {530, 98}, .facing = 2, .picture = "NEW_FT11_OvenDoor_1_2.png", .at = {471, 189}, .z = 13,
                .tick = {458, 185}, .bubble = {460, 186}, .ring = {463, 178}, .stock = {{450, 170}, {480, 212}}, .rear = true},
               {.id = 22, .chef = {530, 98}, .facing = 1, .picture = "NEW_FT11_OvenDoor_2_2.png", .at = {577, 225}, .z = 13,
                .tick = {570, 220}, .bubble = {570, 222}, .ring = {576, 209}, .stock = {{591, 248}, {563, 204}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "embers", .picture = "FT11_OvenLight_1.png", .at = {458, 188}, .z = 12, .on = "kitchen", .look = Look::Clear, .place = 0},
              {.name = "embers", .picture = "FT11_OvenLight_2.png", .at = {568, 229}, .z = 12, .on = "kitchen", .look = Look::Clear, .place = 1},
              {.name = "smoke", .picture = "FT11_OvenSmoke.plist", .at = {50, 37}, .z = -1, .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT11_OvenSmoke.plist", .at = {41, 25}, .z = -1, .look = Look::Stopped, .place = 1},
              {.name = "light", .picture = "NEW_FT11_OvenLight_Front.png", .at = {47, 59}, .z = -1, .look = Look::Clear, .place = 0},
              {.name = "light", .picture = "NEW_FT11_OvenLight_Front.png", .at = {40, 53}, .z = -1, .look = Look::Clear, .place = 1},
              {.name = "rack", .at = {449, 184}, .z = 12, .on = "kitchen", .place = 0},
              {.name = "rack", .at = {561, 221}, .z = 12, .on = "kitchen", .place = 1},
              {"cake",         "NEW_PA11R_EcclesCake_Plate.png", Middle, 0, "rack", Look::Hidden},
              {"raw cake",     "NEW_PA11R_EcclesCake_1.png", Middle, 12, "cake"},
              {"baked cake",   "NEW_PA11R_EcclesCake_2.png", Middle, 12, "raw cake", Look::Clear},
              {"pie",          "NEW_PA11R_SteakKidneyPie_Plate.png", Middle, 0, "rack", Look::Hidden},
              {"raw pie",      "NEW_PA11R_SteakKidneyPie_1.png", Middle, 12, "pie"},
              {"baked pie",    "NEW_PA11R_SteakKidneyPie_2.png", Middle, 12, "raw pie", Look::Clear},
              {"hotpot",       "LancashireHotpot_Bowl_1.png", Middle, 0, "rack", Look::Hidden},
              {"raw hotpot",   "LancashireHotpot_1.png", Middle, 12, "hotpot"},
              {"baked hotpot", "LancashireHotpot_2.png", Middle, 12, "raw hotpot", Look::Clear},
              {"",             "LancashireHotpot_Bowl_2.png", Middle, 12, "hotpot"},
              {"",             "NEW_FT11_OvenDoor_{place1}_1.png", {}, 13, "here", Look::Locked},
              {"",             "NEW_FT11_OvenLock_{place1}.png", {518, 196}, 14, "", Look::Locked}},
    .shows = {{0, hum("oven run_level 1.mp3") + picture("", "NEW_FT11_OvenDoor_{place1}_1.png") + emit("smoke") +
                      work("embers", glows(255, 0, .4f)) + work("light", glows(255, 0, .5f)) + ShowSteps{{Do::Effect, "oven door_level 1.mp3"}}},
              {509, cook("hotpot", "baked hotpot", {.2f}, {.5f})},
              {510, cook("pie", "baked pie", {.2f}, {.5f})},
              {511, cook("cake", "baked cake", {.2f}, {.5f})}},
    .stockSize = 3};

// The first basket is there whatever its item level.
const CookerRow deepFryer{
    .item = 1004, .dishes = {505, 504},
    .places = {{.id = 25, .chef = {263, 48}, .facing = 2, .picture = "NEW_FT11_DeepFryer_1.png", .at = {170, 220}, .z = 15,
                .tick = {168, 236}, .bubble = {170, 235}, .ring = {165, 214}, .stock = {{137, 242}, {197, 233}}, .opensAt = -1, .rear = true,
                .taps = {105, 160, 123, 115}},
               {.id = 26, .chef = {263, 48}, .facing = 2, .picture = "NEW_FT11_DeepFryer_1.png", .at = {284, 265}, .z = 15,
                .tick = {284, 281}, .bubble = {285, 277}, .ring = {283, 267}, .stock = {{250, 290}, {312, 277}}, .opensAt = 3, .rear = true,
                .taps = {228, 205, 120, 115}}},
    .parts = {{"", "", {106, 79}, 5, "", Look::Shown, plays("NEW_FT11_DeepFryerOil_%d.png", 1, 15, .08f)},
              {.name = "fish", .picture = "NEW_FishFry_Raw_{piece1}.png", .at = {106, 75}, .z = 5, .look = Look::Hidden, .idle = rocks(2, .2f), .count = 2},
              {"fried fish", "NEW_FishFry_Fry_{piece1}.png", Middle, 5, "fish", Look::Clear},
              {.name = "chip", .picture = "NEW_FT11_DeepFryer_ChipRaw_{piece1}.png", .at = {106, 75}, .z = 5, .look = Look::Hidden,
               .idle = rocks(4, .12f), .count = 10},
              {"fried chip", "NEW_FT11_DeepFryer_ChipFried_{piece1}.png", Middle, 5, "chip", Look::Clear},
              {"front", "NEW_FT11_DeepFryer_3.png", Middle, 10},
              {"",      "FT11_FryerBubble.plist", {106, 74}, -1, "front"},
              {"smoke", "FT11_OvenSmoke.plist", {107, 67}, -1, "front", Look::Stopped}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("smoke")},
              {504, dip("fish", "fried fish", 5)},
              {505, dip("chip", "fried chip", 5)}},
    .stockSize = 3};

// ---- On the front table ----

const CookerRow roundPan{
    .item = 1005, .dishes = {514, 506, 519},
    .places = {{.id = 27, .chef = {323, 0}, .facing = 1, .picture = "NEW_FT11_DeepPanStove_2.png", .at = {240, 8}, .z = 51, .anchor = {.5f, 0},
                .tick = {242, 63}, .bubble = {240, 75}, .ring = {237, 16}, .stock = {{204, 70}, {268, 70}}},
               {.id = 28, .chef = {323, 0}, .facing = 1, .picture = "NEW_FT11_DeepPanStove_2.png", .at = {409, 8}, .z = 51, .anchor = {.5f, 0},
                .tick = {409, 59}, .bubble = {410, 75}, .ring = {415, 16}, .stock = {{375, 70}, {437, 70}}, .opensAt = 3}},
    .parts = {{"",        "NEW_FT11_DeepPanStove_1.png", {0, 26}, 50, "here"},
              {"broth",   "", {111, 58}, 5, "", Look::Hidden, plays("NEW_FT11_WelshCawlOil_%d.png", 1, 16, .08f)},
              {.name = "cawl", .picture = "NEW_FT11_WelshCawRaw_{piece1}.png", .at = {111, 58}, .z = 5, .look = Look::Hidden,
               .idle = jiggles({3, 1}, .12f, 3), .count = 14},
              {"beans",   "PA11R_Bean_Raw_1.png", {111, 58}, 5, "", Look::Hidden},
              {"",        "PA11R_Bean_Raw_2.png", Middle, 5, "beans"},
              {.picture = "FT11_RoundPanBean.plist", .at = {66, 50}, .z = 10, .on = "beans", .clipped = true},
              {.picture = "FT11_RoundPanBeanBubble.plist", .at = {66, 50}, .z = 10, .on = "beans", .clipped = true},
              {"oil",     "", {112, 52}, 5, "", Look::Hidden, plays("NEW_FT11_FishNChipsOil_%d.png", 1, 17, .08f)},
              {.name = "fish", .picture = "NEW_FishNChips_Raw_{piece1}.png", .z = 5, .on = "oil", .look = Look::Hidden, .idle = rocks(2, .2f), .count = 2},
              {"fried fish", "NEW_FishNChips_Fry_{piece1}.png", Middle, 5, "fish", Look::Clear},
              {"rim",     "NEW_FT11_DeepPanStove_3.png", Middle, 5},
              {"smoke",   "FT11GrillSmoke.plist", {107, 20}, -1, "rim", Look::Stopped},
              {"bubbles", "FT11_RoundPanBubble.plist", {114, 61}, 15, "", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {506, sound("pan deep fry_level 1.mp3") + appear("oil") + emit("bubbles") + dip("fish", "fried fish", 8)},
              {514, sound("soft boil_level 1.mp3") + appear("broth") + emit("bubbles") + appear("cawl")},
              {519, sound("soft boil_level 1.mp3") + appear("beans")}},
    .stockSize = 3};

// Show 0 holds what both dishes share, and the entries 516 and 517 add their own food, so smoke
// and bubbles start Stopped and are set off once, in the shared entry. Oil is handled in two ways:
// 516 has to make the "oil" part appear, while the sausage carries its own oil as a part hung on
// it at layer -1, so it comes and goes with the sausage. The base picture hangs on the kitchen for
// place 0 alone, at layer 50 under both pans at 51. The menu opens this pan at 16 with dish 516;
// 517 follows at 25.
const CookerRow squarePan{
    .item = 1006, .dishes = {517, 516},
    .places = {{.id = 29, .chef = {628, 11}, .facing = 1, .picture = "NEW_FT11_DeepPan_Stove_SQ_2.png", .at = {640, 167}, .z = 51, .anchor = {.5f, .9f},
                .tick = {639, 63}, .bubble = {635, 70}, .ring = {643, 3}, .stock = {{599, 63}, {664, 63}}, .finger = {640, 107}},
               {.id = 30, .chef = {765, 11}, .facing = 1, .picture = "NEW_FT11_DeepPan_Stove_SQ_2.png", .at = {812, 167}, .z = 51, .anchor = {.5f, .9f},
                .tick = {807, 59}, .bubble = {810, 65}, .ring = {817, 3}, .stock = {{780, 63}, {840, 63}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT11_DeepPan_Stove_SQ.png", .at = {729, 47}, .z = 50, .on = "kitchen", .place = 0},
              {"",        "NEW_FT11_DeepPan_Stove_SQ_1.png", Middle, -1},
              {"bubbles", "FT11_PanSQBubble.plist", {82, 69}, 0, "", Look::Stopped},
              {"sausage", "NEW_PA11R_CumberlandSausage_Raw_1.png", {81, 65}, 5, "", Look::Hidden, pulses({1.03f, 1.03f}, .1f)},
              {"fried sausage", "NEW_PA11R_CumberlandSausage_Raw_2.png", Middle, 5, "sausage", Look::Clear},
              {"",        "", {65, 44}, -1, "sausage", Look::Shown, plays("NEW_FT11_PanSQOil_%d.png", 1, 12, .08f)},
              {"oil",     "", {79, 69}, 5, "", Look::Hidden, plays("NEW_FT11_PanSQTikkiOil_%d.png", 1, 16, .08f)},
              {.name = "patty", .picture = "NEW_BubbleNSqueak_Raw_1.png", .z = 5, .look = Look::Hidden, .idle = jiggles({1, 1}, .06f),
               .pieces = {{49, 66}, {114, 68}}},
              {"fried patty", "NEW_BubbleNSqueak_Raw_2.png", Middle, 5, "patty", Look::Clear},
              {"rim",     "NEW_FT11_DeepPan_Stove_SQ_3.png", Middle, 5},
              {"smoke",   "FT11GrillSmoke.plist", {84, 55}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke") + emit("bubbles")},
              {516, appear("oil") + cook("patty", "fried patty", {.2f}, {.5f})},
              {517, cook("sausage", "fried sausage", {.2f}, {.5f})}},
    .stockSize = 3};

// Dish 501 has an empty recipe, so nothing has to be brought to the pot; it fills the cups 35 and
// 36 in turn, the second opening at 3. While pouring, the pot loses its shadow and goes from layer
// 50 to 52, since the cups stand at 51 and would otherwise cover it. The stream is a part of the
// pot and is turned by 50 to undo the tilt of -50: the sum is 0, so it falls straight. Change both
// together. In the cup, "tea" must appear before its gauge can be seen filling, and its effects
// hang on it.
const PourerRow teaPot{
    .item = 1008, .dishes = {501},
    .source = {.id = 34, .chef = {946, 18}, .facing = 2, .picture = "NEW_FT11_TeaPot_1.png", .at = {1070, 129}, .z = 50, .anchor = {.5f, 0},
               .ring = {1046, 161}, .finger = {1070, 200}},
    .glasses = {{.id = 35, .chef = {946, 18}, .facing = 2, .picture = "NEW_FT11_TeaPot_Dish_1.png", .at = {1074, 119}, .z = 51, .tick = {1082, 118}},
                {.id = 36, .chef = {946, 18}, .facing = 2, .picture = "NEW_FT11_TeaPot_Dish_1.png", .at = {986, 82}, .z = 51, .tick = {985, 90}, .opensAt = 3}},
    .parts = {{"shadow", "NEW_FT11_TeaPot_2.png", Middle, -1},
              {.name = "stream", .picture = "FT11_TeaPour.plist", .at = {9, 87}, .look = Look::Stopped, .turn = 50}},
    .glassParts = {{"", "NEW_FT11_TeaPot_Dish_2.png", Middle, 50},
                   {"", "NEW_FT11_TeaPot_Dish_3.png", Middle, 50},
                   {.name = "tea", .picture = "NEW_FT11_TeaPot_Dish_5.png", .at = {78, 44}, .z = 50, .look = Look::Ready, .gauge = true},
                   {"", "FT11_TeaCup.plist", Middle, 0, "tea", Look::Ready},
                   {"", "FT11_TeaCupSmoke.plist", Middle, 0, "tea", Look::Ready},
                   {"", "NEW_FT11_TeaPot_Dish_4.png", Middle, 55}},
    .show = {{Do::Vanish, "shadow"}, {Do::Layer, "", {}, {}, {52}}},
    .pourShow = hum("tea pour_level 1.mp3") + emit("stream"),
    .glassShow = {{Do::Appear, "tea"}, {Do::Fill, "tea"}},
    .fill = Fill::InTurn, .noSpace = {1030, 170}, .spout = {130, 46}, .tilt = -50, .lessonTime = 2};

// No level opens it; it stands before the tea pot. The bottle is turned over and shaken out.
const PourerRow drink{
    .item = 1007, .dishes = {513},
    .source = {.id = 31, .chef = {946, 18}, .facing = 1, .picture = "FT11_Drink_2.png", .at = {1109, 113}, .z = 51, .anchor = {.5f, 0},
               .ring = {1132, 126}, .finger = {1109, 180}},
    .glasses = {{.id = 32, .chef = {946, 18}, .facing = 1, .picture = "FT11_DrinkGlass_1.png", .at = {1016, 97}, .z = 52, .anchor = {.5f, 0},
                 .tick = {1012, 149}},
                {.id = 33, .chef = {946, 18}, .facing = 1, .picture = "FT11_DrinkGlass_1.png", .at = {970, 64}, .z = 52, .anchor = {.5f, 0},
                 .tick = {966, 117}, .opensAt = 3}},
    .parts = {{.picture = "FT11_Drink_1.png", .at = {1072, 128}, .z = 51, .on = "kitchen", .anchor = {.5f, 0}},
              {.picture = "FT11_Drink_3.png", .at = {1082, 22}, .z = 51, .on = "kitchen", .anchor = {.5f, 0}}},
    .glassParts = {{"",       "FT11_DrinkGlass_0.png", {-4, 38}, 50, "here"},
                   {.name = "drink", .picture = "FT11_DrinkGlass_3.png", .at = {37, 45}, .z = 49, .look = Look::Ready, .gauge = true},
                   {.picture = "FT11_Glass_{piece1}.png", .z = 49, .look = Look::Ready, .count = 8},
                   {"stream", "FT11_Drink.plist", {46, 108}, 49, "", Look::Stopped},
                   {"",       "FT11_Drink_GlassBT.plist", {32, 17}, 49, "", Look::Ready},
                   {"",       "FT11_DrinkGlass_2.png", Middle, 52}},
    .show = {{Do::Layer, "", {}, {}, {55}}},
    .pourShow = {{Do::Move, "", {}, {.3f}, {20, 30}}, {Do::Move, "", {.3f}, {.2f}, {-20, -30}}, {Do::Effect, "pour_level 11.mp3", {.5f}}},
    .glassShow = appear("drink") + emit("stream", {.5f}, {.5f}) + ShowSteps{{Do::Fill, "drink", {.5f}, {.5f}}},
    .fill = Fill::InTurn, .noSpace = {1050, 142}, .spout = {91, 222}, .tilt = -145, .lessonTime = 3};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 37, .chef = {761, 176}, .facing = 2, .picture = "NEW_PATruck11_StoragePlace.png", .at = {824, 273}, .z = 11,
                .tick = {820, 275}, .rear = true, .scale = {.8f, .8f}},
               {.id = 38, .chef = {894, 190}, .facing = 1, .picture = "NEW_PATruck11_StoragePlace.png", .at = {951, 276}, .z = 11,
                .tick = {950, 280}, .opensAt = 2, .rear = true, .scale = {.8f, .8f}}},
    .dishAt = {0, -25}};

// What has no place is off the menu; it is listed because the shadows are numbered by the whole shelf.
const ShelfRow shelf{
    .raws = {{.raw = 51},
             {.raw = 52, .name = "Cabbage", .at = {183, 498}, .chef = {255, 40}, .facing = 2, .z = 15},
             {.raw = 53},
             {.raw = 54, .name = "Potatoes", .at = {55, 338}, .chef = {255, 40}, .facing = 2, .z = 15},
             {.raw = 55},
             {.raw = 56, .name = "Fish", .at = {1099, 496}, .chef = {998, 214}, .facing = 1, .z = 15},
             {.raw = 57, .name = "Meat", .at = {1085, 376}, .chef = {998, 214}, .facing = 1, .z = 15},
             {.raw = 58, .name = "Sausage", .at = {178, 367}, .chef = {255, 40}, .facing = 1, .z = 15},
             {.raw = 59, .name = "Vegetables", .at = {53, 458}, .chef = {255, 40}, .facing = 2, .z = 15},
             {.raw = 60},
             {.raw = 61, .name = "Cake", .at = {842, 370}, .chef = {763, 175}, .facing = 1, .z = 15},
             {.raw = 62, .name = "Jam Scones", .at = {960, 380}, .chef = {909, 204}, .facing = 2, .dish = 503, .z = 15},
             {.raw = 63, .name = "Pie", .at = {700, 360}, .chef = {763, 175}, .facing = 2, .z = 15}},
    .parts = {{"", "P11_Storage_S_{place1}.png", Middle, -1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen11{
    .truck = 11, .smallerDishes = true,
    .chefAt = {598, 129}, .chefFacing = 1,
    .scenery = {{"", "RA_NEW_PATruck11_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck11_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck11_DustbeenTop.png", {568, 320}, 12},
                {"", "NEW_FT11_Oven_1.png", {474, 247}, 12},
                {"", "NEW_FT11_Oven_2.png", {474, 247}, 13},
                {.picture = "NEW_FT11_Grill_Base.png", .at = {471, 314}, .z = 15, .item = 1003, .fromLevel = 1},
                {"", "NEW_PATruck11_FridgeUP.png", {1130.5f, 456}, 15},
                {"", "FT11_Freezefog.plist", {1079, 501}, 15},
                {"", "RA_NEW_PATruck11_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {744, 169}, .facing = 2, .picture = "NEW_PATruck11_Dustbeen.png", .at = {701, 224}, .z = 12,
                .anchor = {.5f, 0}, .tick = {705, 255}, .rear = true},
    .stations = {shelf, mats, grill, oven, drink, teaPot, deepFryer, roundPan, squarePan, storage},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .uncountedDishes = {501, 513},
    .wording = Wording::Early,
    .stepTexts = {{32, "Take The Glass"},
                  {35, "Take The Tea Cup"},
                  {54, "Take The {name}"},
                  {56, "Take The {name}"},
                  {57, "Take The {name}"},
                  {58, "Take The {name}"},
                  {59, "Take The {name}"},
                  {62, "Take The {name}"},
                  {63, "Take The {name}"},
                  {1007, "Tap On The Drink Bottle"}}};

// clang-format on

}  // namespace game
