// Truck 21, Spain: tapas on a village square. Gazpacho and horchata start with a tap, and the flan is ready
// on its plate.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// The doors are open when nothing bakes.
const CookerRow oven{
    .item = 1005, .dishes = {516, 515, 506, 502},
    .places = {{.id = 27, .chef = {632, 126}, .facing = 2, .picture = "NEW_FT21_Oven_1_2.png", .at = {488, 185}, .z = 14,
                .tick = {482, 185}, .bubble = {480, 184}, .ring = {475, 164}, .stock = {{497, 202}, {470, 160}}, .rear = true,
                .finger = {484, 190}},
               {.id = 28, .chef = {487, 89}, .facing = 1, .picture = "NEW_FT21_Oven_2_2.png", .at = {592, 217}, .z = 14,
                .tick = {587, 212}, .bubble = {591, 213}, .ring = {600, 204}, .stock = {{605, 237}, {576, 195}}, .opensAt = 3, .rear = true}},
    .parts = {{"embers",     "NEW_FT21_OvenBackLight_{place1}.png", {8, -3}, 11, "here", Look::Clear},
              {"light",      "NEW_FT21_OvenLight.png", {-12, -6}, 14, "here", Look::Clear},
              ovenSmoke({62, 59}),
              {"bream",      "NEW_FT21_BakedBream_Plate.png", {-12, -2}, 12, "here", Look::Hidden},
              {"",           "NEW_FT21_BakedBream_Raw.png", Middle, 0, "bream"},
              {"baked bream", "NEW_FT21_BakedBream_Fry.png", Middle, 0, "bream", Look::Clear},
              {"artichokes", "FT21_Tapas_Plate.png", {-21, -2}, 12, "here", Look::Hidden},
              {"",           "FT21_AlcachofasConHuevos_Raw.png", Middle, 0, "artichokes"},
              {"baked artichokes", "FT21_AlcachofasConHuevos_Fry.png", Middle, 0, "artichokes", Look::Clear},
              {"tapas",      "FT21_Tapas_Plate.png", {-21, -2}, 12, "here", Look::Hidden},
              {"",           "FT21_Tapas_Raw.png", Middle, 0, "tapas"},
              {"baked tapas", "FT21_Tapas_Fry.png", Middle, 0, "tapas", Look::Clear},
              {"tortilla",   "NEW_FT21_TortillaEspanola_Plate.png", {-21, -2}, 12, "here", Look::Hidden},
              {"",           "NEW_FT21_TortillaEspanola_Raw.png", Middle, 0, "tortilla"},
              {"baked tortilla", "NEW_FT21_TortillaEspanola_Fry.png", Middle, 0, "tortilla", Look::Clear},
              {"",           "NEW_FT21_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",           "NEW_FT21_OvenLock.png", {-5, -7}, 14, "here", Look::Locked}},
    .shows = {{0, bake("NEW_FT21_Oven_{place1}_1.png", {.9f})},
              {502, brown("artichokes", "baked artichokes")},
              {506, brown("bream", "baked bream")},
              {515, brown("tapas", "baked tapas")},
              {516, brown("tortilla", "baked tortilla")}}};

// With one place and one dish this row needs neither .place nor a show under 0: the sound and the
// flames stand in the show of 507 itself. A second dish would need them repeated, or moved to 0 as
// on the pan below. Parts on "here" give small offsets from the place, such as {-2, 8}, not
// kitchen positions. Their z sets the layers: the calcots at 13, the flames at 15 in front of
// them. The white glow is not Look::Stopped, so it runs from the start, whereas the yellow flames
// wait for emit.
const CookerRow grill{
    .item = 1001, .dishes = {507},
    .places = {{.id = 20, .chef = {784, 171}, .facing = 2, .picture = "NEW_FT21_Grill_1.png", .at = {655, 353},
                .tick = {650, 355}, .bubble = {656, 355}, .ring = {644, 360}, .stock = {{627, 376}, {678, 343}}, .rear = true,
                .finger = {651, 352}}},
    .parts = {{.picture = "FT21GrillWhite.plist", .clipped = true},
              {"",        "NEW_FT21_Grill_2.png", Middle, 1},
              {"calcots", "NEW_FT21_CalcotsNRomescoSauce_Raw.png", {-2, 8}, 13, "here", Look::Hidden, pulses({.99f, 1.01f}, .1f)},
              {"grilled calcots", "NEW_FT21_CalcotsNRomescoSauce_Fry.png", Middle, 0, "calcots", Look::Clear},
              {"flames",  "FT21GrillYellowTop.plist", {10, 7}, 15, "here", Look::Stopped}},
    .shows = {{507, sound("bbq_level 1.mp3") + emit("flames") + brown("calcots", "grilled calcots")}}};

// The menu marks both this machine and its one dish, 510, as never opening, yet the row stays
// complete and listed among the stations. The broth is in view at all times, and just the three
// pieces on it start hidden until the show cooks them. The smoke has z -1 but hangs on the rim,
// which has 13, so it rises behind the rim and still in front of the food at 1. The tap area is
// left, bottom, width and height: it runs from 262 to 372 across and from 211 to 336 upwards,
// which takes in the tick at {309, 314}.
const CookerRow cooker{
    .item = 1006, .dishes = {510},
    .places = {{.id = 24, .chef = {415, 80}, .facing = 2, .picture = "FT21_Cooker_1.png", .at = {310, 211}, .z = 13, .anchor = {.5f, 0},
                .tick = {309, 314}, .bubble = {322, 295}, .ring = {306, 284}, .stock = {{310, 316}, {312, 272}}, .rear = true,
                .taps = {262, 211, 110, 125}, .finger = {320, 279}}},
    .parts = {{"broth", "FT21_Cooker_2.png", Middle, 1},
              {.name = "escudella", .picture = "PA21R_Escudella_Raw_{piece1}.png", .at = {69, 95}, .z = 1, .on = "broth", .look = Look::Hidden,
               .idle = jiggles({0, 2}, .5f), .count = 3},
              {"boiled escudella", "PA21R_Escudella_Fry_{piece1}.png", Middle, 0, "escudella", Look::Clear},
              {"rim",   "FT21_Cooker_3.png", Middle, 13},
              {"smoke", "FT21_CookerSmoke.plist", {69, 97}, -1, "rim", Look::Stopped},
              {"",      "FT21_Cooker_4.png", Middle, 13}},
    .shows = {{510, sound("thick boil_level 2.mp3") + emit("smoke") + cook("escudella", "boiled escudella", {.2f}, Whole)}}};

// For 505 and 518 the show names just the two ends of a chain: the hidden base and the cooked
// picture. The raw pieces between them are not hidden themselves, so they turn up with the base
// they lie on; were they marked Look::Hidden, no step here would name them. For 514 there is no
// base, so the shrimp itself is the hidden part. Both pans use one picture, the second a little
// smaller at .96 and turned by -2, which is why its tick and ring are set by eye-sized steps and
// not by one fixed shift from the first.
const CookerRow fryingPan{
    .item = 1004, .dishes = {518, 514, 505},
    .places = {{.id = 25, .chef = {572, 128}, .facing = 2, .picture = "NEW_FT21_Pan_1.png", .at = {402, 262}, .z = 13, .anchor = {.4f, .1f},
                .tick = {415, 330}, .bubble = {416, 331}, .ring = {385, 324}, .stock = {{413, 348}, {450, 310}}, .rear = true,
                .finger = {429, 332}},
               {.id = 26, .chef = {432, 74}, .facing = 1, .picture = "NEW_FT21_Pan_1.png", .at = {514, 284}, .z = 13, .anchor = {.4f, .1f},
                .tick = {525, 350}, .bubble = {525, 352}, .ring = {501, 345}, .stock = {{520, 370}, {550, 330}}, .opensAt = 3, .rear = true,
                .scale = {.96f, .96f}, .turn = -2}},
    .parts = {{.name = "shrimp", .picture = "PA21R_ShrimpNRice_Raw_{piece1}.png", .at = {16, 42}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({1, 1}, .3f, 4), .corner = true, .count = 10},
              {"fried shrimp", "PA21R_ShrimpNRice_Fry_{piece1}.png", Middle, 1, "shrimp", Look::Clear},
              {"samfaina", "", {59, 78}, 1, "", Look::Hidden, plays("NEW_FT21_BacallaAmbSamfainaOil_%d.png", 1, 17, .1f)},
              {.name = "bacalla", .picture = "NEW_PA21R_BacallaAmbSamfaina_Raw_{piece1}.png", .at = {}, .z = 1, .on = "samfaina",
               .idle = jiggles({2, 2}, .3f), .corner = true, .count = 2},
              {"fried bacalla", "NEW_PA21R_BacallaAmbSamfaina_Fry_{piece1}.png", Middle, 1, "bacalla", Look::Clear},
              {"oil",   "", {59, 78}, 1, "", Look::Hidden, plays("NEW_PA21R_RoastedCodNCalcots_Frame_%d.png", 1, 17, .1f)},
              {.name = "cod", .picture = "NEW_RoastedCodNCalcotsRaw_{piece1}.png", .at = {0, 5}, .z = 1, .on = "oil",
               .idle = jiggles({2, 2}, .3f), .corner = true, .count = 3},
              {"roasted cod", "NEW_RoastedCodNCalcotsFry_{piece1}.png", Middle, 1, "cod", Look::Clear},
              {"rim",   "NEW_FT21_Pan_2.png", Middle, 10},
              {"smoke", "FT17_CookerSmoke.plist", {60, 84}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("impact fry_level 2.mp3") + emit("smoke")},
              {505, brown("samfaina", "fried bacalla")},
              {514, brown("shrimp", "fried shrimp")},
              {518, brown("oil", "roasted cod")}}};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1002, .feed = Feed::Tap, .dishes = {503},
    .places = {{.id = 21, .chef = {273, 17}, .facing = 2, .picture = "NEW_FT21_Soup_1.png", .at = {90, 19}, .z = 50, .anchor = {.5f, 0},
                .tick = {70, 180}, .bubble = {68, 180}, .ring = {68, 120}, .finger = {71, 178}}},
    .parts = {{"",    "", {90, 157}, 0, "", Look::Shown, plays("NEW_FT21_Soup_Frame_%d.png", 1, 17, .1f)},
              {"rim", "NEW_FT21_Soup_2.png", Middle, 5},
              {"",    "FT17_CookerSmoke.plist", {93, 149}, -1, "rim"},
              {"",    "NEW_FT21_Soup_3.png", Middle, 5}},
    .shows = {{503, hum("soup boil_level 2.mp3")}}};

// One basket at first; from level 3 on a wide fryer with two in one picture.
const CookerRow fryer{
    .item = 1008, .dishes = {513, 508},
    .places = {{.id = 29, .chef = {375, 1}, .facing = 1, .picture = "NEW_FT21_Fryer_1_1.png", .at = {289, -15}, .z = 50,
                .tick = {300, 60}, .bubble = {300, 66}, .ring = {276, 15}, .stock = {{277, 54}, {334, 82}}, .toLevel = 2,
                .taps = {221, 0, 160, 105}, .finger = {299, 59}},
               {.id = 29, .chef = {375, 1}, .facing = 1, .picture = "NEW_FT21_Fryer_2_1.png", .at = {366, 6}, .z = 50,
                .tick = {300, 60}, .bubble = {300, 66}, .ring = {276, 15}, .stock = {{277, 54}, {334, 82}}, .opensAt = 3,
                .taps = {221, 0, 150, 105}, .finger = {299, 59}},
               {.id = 30, .chef = {375, 1}, .facing = 1, .picture = "NEW_FT21_Fryer_2_1.png", .at = {366, 6}, .z = 50,
                .tick = {440, 60}, .bubble = {440, 66}, .ring = {430, 15}, .stock = {{406, 50}, {468, 77}}, .opensAt = 3,
                .taps = {371, 0, 144, 105}}},
    .parts = {{.picture = "NEW_FT21_Fryer_1_2.png", .at = {}, .z = 55, .on = "here", .toLevel = 2},
              {.picture = "NEW_FT21_Fryer_2_2.png", .at = {}, .z = 51, .on = "here", .fromLevel = 3},
              {.picture = "NEW_FT21_Fryer_2_3.png", .at = {}, .z = 55, .on = "here", .place = 1},
              {.name = "basket", .at = {301, 51}, .z = 51, .on = "kitchen", .place = 0},
              {.name = "basket", .at = {435, 54}, .z = 52, .on = "kitchen", .place = 1},
              {"oil",   "", Middle, 0, "basket", Look::Shown, plays("NEW_FT21_FryerOil_%d.png", 1, 17, .1f)},
              oilBubbles(2),
              {.name = "foam", .picture = "FT18_OilBubble.plist", .z = 2, .on = "oil", .look = Look::Stopped, .clipped = true},
              {.name = "churro", .picture = "NEW_FT21_ChurrosRaw_{piece1}.png", .at = {20, 0}, .z = 1, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({2, 3}, .3f, 5), .corner = true, .pivots = {{.6f, .5f}, {.5f, .3f}, {.4f, .6f}, {.3f, .3f}, {.7f, .6f}}},
              {"fried churro", "NEW_FT21_ChurrosFry_{piece1}.png", Middle, 1, "churro", Look::Clear},
              {.name = "croquette", .picture = "NEW_FT21_ScrumptiousCroquettesRaw_{piece1}.png", .at = {30, 10}, .z = 1, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({2, 3}, .3f, 5), .corner = true, .pivots = {{.5f, .8f}, {.2f, .5f}, {.3f, .4f}, {.5f, .3f}, {.7f, .5f}}},
              {"fried croquette", "NEW_FT21_ScrumptiousCroquettesFry_{piece1}.png", Middle, 1, "croquette", Look::Clear},
              {"smoke", "FT17_CookerSmoke.plist", {8, 7}, 1, "basket", Look::Stopped}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("smoke") + emit("foam")},
              {508, comeUp("churro", {}, {.3f}) + clearUp("churro", 150, {}, {100}) + cook("churro", "fried churro", {.2f}, {.3f})},
              {513, comeUp("croquette", {.2f}, {.3f}) + clearUp("croquette", 150, {}, {100}) + cook("croquette", "fried croquette", {.2f}, {.3f})}}};

// The sauce thickens while what lies in it gets done.
ShowSteps stew(std::string_view sauce, std::string_view done) {
    // Serves the two dishes that lie in a sauce, 511 and 512. The sauce is the hidden base, the
    // raw food lies on it and the cooked picture on the raw, so "gravy" and "stewed oxtail" are
    // enough to reach the chain and the oxtail between them needs no mention. The added step fades
    // the sauce in further from the start until .5. It is wrapped in ShowSteps because C++ takes
    // no bare brace list as an operand of +. The smoke is absent because the karahi has it under
    // 0, and the sound is here because the other two dishes there use different ones.
    return sound("soft boil_level 1.mp3") + brown(sauce, done) + ShowSteps{{Do::FadeIn, sauce, {}, {.5f}, {100, 0}}};
}

// Two parts of the karahi share this: "oil", under the empanadas at z 1, and "oil on top", in
// front of them at z 50. Both lie at {83, 92}, so the same pictures and pace make them look like
// one body of oil with the food inside it; give one of them other frames and the layers would no
// longer match. The %d takes the numbers 1 to 17, so the set of pictures must have no gap. The
// fryer and the frying pan have oil of their own, with other pictures, and are not touched by a
// change here.
constexpr Idle Oil = plays("NEW_FT21_EmpanadasOil_%d.png", 1, 17, .1f);

const CookerRow karahi{
    .item = 1003, .dishes = {512, 511, 501, 509},
    .places = {{.id = 22, .chef = {641, 6}, .facing = 1, .picture = "NEW_FT21_DeepPan_1.png", .at = {654, 78}, .z = 50,
                .tick = {655, 75}, .bubble = {657, 80}, .ring = {610, 81}, .stock = {{660, 60}, {660, 107}}, .finger = {653, 88}},
               {.id = 23, .chef = {795, 1}, .facing = 1, .picture = "NEW_FT21_DeepPan_1.png", .at = {824, 78}, .z = 50,
                .tick = {825, 75}, .bubble = {825, 80}, .ring = {790, 81}, .stock = {{808, 60}, {808, 107}}, .opensAt = 3}},
    .parts = {{"oil",       "", {83, 92}, 1, "", Look::Hidden, Oil},
              {.name = "empanada", .picture = "NEW_FT21_EmpanadasRaw_{piece1}.png", .at = {0, -10}, .z = 1, .on = "oil",
               .idle = jiggles({2, 2}, .2f, 5), .corner = true, .pivots = {{.4f, .7f}, {.6f, .5f}}},
              {"fried empanada", "NEW_FT21_EmpanadasFry_{piece1}.png", Middle, 1, "empanada", Look::Clear},
              oilBubbles(2),
              {"gravy",     "", {83, 90}, 1, "", Look::Hidden, plays("NEW_FT21_RaboDeToro_%d.png", 1, 16, .1f)},
              {.name = "oxtail", .picture = "NEW_FT21_RaboDeTaro_Raw_{piece1}.png", .at = {}, .z = 1, .on = "gravy",
               .idle = jiggles({2, 2}, .2f, 5), .corner = true, .pivots = {{.5f, .8f}, {.6f, .3f}, {.9f, .5f}, {.2f, .5f}}},
              {"stewed oxtail", "NEW_FT21_RaboDeTaro_Fry_{piece1}.png", Middle, 1, "oxtail", Look::Clear},
              {"salmorejo", "", {74, 76}, 1, "", Look::Hidden, plays("FT21_Salmorejo_Frame_%d.png", 1, 17, .1f)},
              {.name = "ham", .picture = "FT21_Salmorejo_Raw_{piece1}.png", .at = {}, .z = 1, .on = "salmorejo",
               .idle = jiggles({2, 2}, .2f), .corner = true, .count = 7},
              {"stewed ham", "FT21_Salmorejo_Fry_{piece1}.png", Middle, 1, "ham", Look::Clear},
              {.name = "fried artichoke", .picture = "FT21_AlcachofasRellenasDeBacon_Fry_1.png", .at = {74, 76}, .z = 1, .look = Look::Hidden,
               .scale = {.8f, .8f}},
              {"artichoke", "FT21_AlcachofasRellenasDeBacon_Raw_1.png", {74, 76}, 1, "", Look::Hidden},
              {"",          "FT21_AlcachofasRellenasDeBacon_Raw_2.png", Middle, 1, "artichoke"},
              {"",          "FT21_AlcachofasRellenasDeBacon_Raw_3.png", Middle, 1, "artichoke"},
              {"",          "FT21_AlcachofasRellenasDeBacon_Raw_4.png", Middle, 1, "artichoke"},
              {"bacon",     "FT21_AlcachofasRellenasDeBacon_Fry_2.png", Middle, 1, "artichoke", Look::Clear},
              {"bacon",     "FT21_AlcachofasRellenasDeBacon_Fry_3.png", Middle, 1, "artichoke", Look::Clear},
              {"bacon",     "FT21_AlcachofasRellenasDeBacon_Fry_4.png", Middle, 1, "artichoke", Look::Clear},
              {"rim",       "NEW_FT21_DeepPan_2.png", Middle, 50},
              {"smoke",     "FT17_CookerSmoke.plist", {70, 100}, -1, "rim", Look::Stopped},
              {"oil on top", "", {83, 92}, 50, "", Look::Hidden, Oil}},
    .shows = {{0, emit("smoke")},
              {501, sound("soft fry_level 1.mp3") + appear("fried artichoke") + brown("artichoke", "bacon") +
                    ShowSteps{{Do::Scale, "fried artichoke", {}, {.8f}, {1.05f, 1.05f}}, {Do::FadeOut, "artichoke", {}, {.6f}}}},
              {509, sound("pan deep fry_level 1.mp3") + appear("oil on top") + brown("oil", "fried empanada") +
                    ShowSteps{{Do::FadeOut, "oil on top", {.1f}, {.5f}}, {Do::Move, "empanada", {.2f}, {.3f}, {0, 10}}}},
              {511, stew("gravy", "stewed oxtail")},
              {512, stew("salmorejo", "stewed ham")}}};

// Fed by a tap like the soup pot, so it has no .stock points, and dish 504 has an empty recipe in
// the menu. Here .burns is false, which goes with the empty burnt picture of that dish: turn
// burning on and the menu must supply one first. The gazpacho has such a picture, and its pot
// leaves .burns alone. The four parts carry no names because no step refers to them; they just
// build up the container, and the show is a sound and nothing else. Item 1007 is also the key of
// its step text in the table at the end.
const CookerRow drinkMaker{
    .item = 1007, .feed = Feed::Tap, .dishes = {504},
    .places = {{.id = 31, .chef = {981, 59}, .facing = 1, .picture = "NEW_FT21_Juice_1.png", .at = {1040, 23}, .z = 50, .anchor = {.5f, 0},
                .tick = {1065, 160}, .bubble = {1065, 186}, .ring = {1025, 120}, .finger = {1084, 157}}},
    .parts = {{"", "NEW_FT21_Juice_2.png"},
              {"", "NEW_FT21_Juice_3.png"},
              {"", "NEW_FT21_Juice_4.png"},
              {"", "NEW_FT21_Juice_5.png"}},
    .shows = {{504, sound("food process_level 8.mp3")}},
    .burns = false};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 32, .chef = {780, 183}, .facing = 2, .picture = "NEW_FT21_Common_StoragePlate.png", .at = {838, 272}, .z = 11,
                .tick = {835, 272}, .rear = true},
               {.id = 33, .chef = {905, 190}, .facing = 1, .picture = "NEW_FT21_Common_StoragePlate.png", .at = {950, 276}, .z = 11,
                .tick = {945, 282}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// Raws 53, 54, 55, 61 and 63 of the menu have no row, as they are used just in dishes that never
// open. To open one of those, add its raws here as well: the tapas, 515, need 53 beside the meat,
// 58. The flan row ends with a dish number, 517, which the others lack. No station makes that
// dish, the menu gives it {0, 1} as its maker, so this row is what ties raw 62 to it, and it has
// to change if the dish is renumbered. The gazpacho and the horchata take nothing from this shelf.
const ShelfRow shelf{.raws = {
    {51, "Chicken", {183, 492}, {325, 73}, 2},
    {52, "Eggs", {51, 478}, {325, 73}, 2},
    {56, "Vegetables", {179, 357}, {325, 73}, 2},
    {57, "Fish", {1078, 375}, {989, 186}, 1},
    {58, "Meat", {1077, 499}, {989, 186}, 1},
    {59, "Dough", {55, 320}, {325, 73}, 1},
    {60, "Calcots", {857, 379}, {771, 185}, 1},
    {62, "Flan", {249, 245}, {343, 81}, 2, 517}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen21{
    .truck = 21,
    .chefAt = {696, 114}, .chefFacing = 1,
    .scenery = {{"", "RA_NEW_PATruck21_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck21_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck21_BGFrontTop.png", {568, 320}, 50},
                {.picture = "NEW_FT21_DeepPan_Stove.png", .at = {735, 41}, .z = 50, .item = 1003, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {748, 171}, .facing = 2, .picture = "NEW_PATruck21_Dustbeen.png", .at = {686, 192}, .z = 10,
                .anchor = {.5f, 0}, .tick = {690, 229}, .rear = true},
    .stations = {oven, grill, soupPot, cooker, drinkMaker, karahi, fryer, fryingPan, storage, shelf},
    .customerTapsAbove = 395,
    .wording = Wording::Middle,
    .stepTexts = {{1002, "Tap On The Gazpacho Pot"},
                  {1007, "Tap On The Horchata Container"}}};

// clang-format on

}  // namespace game
