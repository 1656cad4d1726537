// Truck 18, Paris: a bistro under the tower. The onion soup starts with a tap, and the macarons are ready on
// their stand.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow chopper{
    .item = 1001, .dishes = {516},
    .places = {{.id = 20, .chef = {831, 177}, .facing = 2, .picture = "NEW_FT18_Chooper_1.png", .at = {765, 358}, .z = 14,
                .tick = {760, 363}, .bubble = {767, 357}, .ring = {740, 341}, .rear = true, .finger = {719, 360}}},
    .parts = {{"knife", "NEW_FT18_Chooper_2.png", Middle, 14},
              mixingCloud()},
    .shows = {{516, mix() + ShowSteps{{Do::Vanish, "knife"}}}},
    .burns = false};

// The doors are open when nothing bakes. Pizza, oysters and lasagna share one plate.
const CookerRow oven{
    .item = 1006, .dishes = {505, 509, 510, 517, 518},
    .places = {{.id = 28, .chef = {638, 114}, .facing = 2, .picture = "NEW_FT18_Oven_1_2.png", .at = {544, 209}, .z = 14,
                .tick = {535, 205}, .bubble = {537, 203}, .ring = {514, 184}, .stock = {{526, 190}, {555, 234}}, .rear = true,
                .finger = {541, 204}},
               {.id = 29, .chef = {537, 101}, .facing = 1, .picture = "NEW_FT18_Oven_2_2.png", .at = {642, 241}, .z = 14,
                .tick = {645, 230}, .bubble = {646, 240}, .ring = {719, 211}, .stock = {{665, 263}, {633, 221}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "embers", .picture = "NEW_FT18_OvenBackLight_1.png", .at = {534, 211}, .z = 11, .on = "kitchen", .look = Look::Clear, .place = 0},
              {.name = "embers", .picture = "NEW_FT18_OvenBackLight_2.png", .at = {643, 241}, .z = 11, .on = "kitchen", .look = Look::Clear, .place = 1},
              {.name = "light", .picture = "NEW_FT18_OvenLight.png", .at = {536, 200}, .z = 14, .on = "kitchen", .look = Look::Clear, .place = 0},
              {.name = "light", .picture = "NEW_FT18_OvenLight.png", .at = {645, 241}, .z = 14, .on = "kitchen", .look = Look::Clear, .place = 1},
              {.name = "rack", .at = {524, 211}, .z = 11, .on = "kitchen", .place = 0},
              {.name = "rack", .at = {633, 245}, .z = 11, .on = "kitchen", .place = 1},
              ovenSmoke({62, 59}),
              {"tin",     "NEW_FT18_OvenPlate.png", {}, 0, "rack", Look::Hidden},
              {"quiche",  "NEW_PA18R_Quiche_Raw.png", {43, 33}, 11, "tin"},
              {"baked quiche", "NEW_PA18R_Quiche_Fry.png", Middle, 11, "quiche", Look::Clear},
              {"bowl",    "PA18R_GratinDauphinois_Bowl_1.png", {7, -3}, 0, "rack", Look::Hidden},
              {"gratin",  "PA18R_GratinDauphinois_Bowl_Raw.png", Middle, 1, "bowl"},
              {"baked gratin", "PA18R_GratinDauphinois_Bowl_Fry.png", Middle, 1, "gratin", Look::Clear},
              {"",        "PA18R_GratinDauphinois_Bowl_2.png", Middle, 11, "bowl"},
              {"plate",   "NEW_PA18R_FrenchBreadPizza_Plate_1.png", {0, -9}, 0, "rack", Look::Hidden},
              {"pizza",   "NEW_PA18R_FrenchBreadPizza_Raw.png", Middle, 1, "plate", Look::Hidden},
              {"baked pizza", "NEW_PA18R_FrenchBreadPizza_Fry.png", Middle, 1, "pizza", Look::Clear},
              {"oysters", "PA18R_Huitres_Raw.png", Middle, 1, "plate", Look::Hidden},
              {"lasagna", "PA18R_FrenchLasana_Raw.png", Middle, 1, "plate", Look::Hidden},
              {"baked lasagna", "PA18R_FrenchLasana_Fry.png", Middle, 1, "lasagna", Look::Clear},
              {"",        "NEW_PA18R_FrenchBreadPizza_Plate_2.png", Middle, 11, "plate"},
              {"",        "NEW_FT18_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",        "NEW_FT18_OvenLock_{place1}.png", {592, 220}, 14, "", Look::Locked}},
    .shows = {{0, bake("NEW_FT18_Oven_{place1}_1.png", Whole, 255, Whole)},
              {505, cook("tin", "baked quiche", {.3f}, {.5f})},
              {509, cook("bowl", "baked gratin", {.3f}, {.5f})},
              {510, appear("plate") + cook("pizza", "baked pizza", {.3f}, {.5f})},
              {517, appear("plate") + appear("oysters")},
              {518, appear("plate") + cook("lasagna", "baked lasagna", {.3f}, {.5f})}}};

// The pictures of both places are as large as the whole grill.
const CookerRow grill{
    .item = 1002, .dishes = {508, 514},
    .places = {{.id = 21, .chef = {582, 136}, .facing = 2, .picture = "NEW_FT18_Grill_1_1.png", .at = {537, 327},
                .tick = {494, 333}, .bubble = {493, 328}, .ring = {470, 325}, .rear = true, .taps = {425, 280, 128, 95}, .finger = {496, 329}},
               {.id = 22, .chef = {676, 162}, .facing = 1, .picture = "NEW_FT18_Grill_2_1.png", .at = {537, 327},
                .tick = {600, 355}, .bubble = {605, 352}, .ring = {593, 350}, .opensAt = 3, .rear = true, .taps = {553, 298, 110, 95}}},
    .parts = {{.picture = "FT18GrillWhite.plist", .at = {112, 69}, .z = 12, .clipped = true, .place = 0},
              {.picture = "FT18GrillWhite.plist", .at = {221, 84}, .z = 12, .clipped = true, .place = 1},
              {"", "NEW_FT18_Grill_{place1}_2.png", Middle, 13},
              {.name = "sausage", .picture = "NEW_PA18R_GrillFrenchSausage_Raw.png", .z = 13, .look = Look::Hidden,
               .idle = pulses({.95f, 1.05f}, .2f), .pieces = {{112, 82}, {128, 58}}, .place = 0},
              {.name = "sausage", .picture = "NEW_PA18R_GrillFrenchSausage_Raw.png", .z = 13, .look = Look::Hidden,
               .idle = pulses({.95f, 1.05f}, .2f), .pieces = {{222, 102}, {238, 78}}, .place = 1},
              {"grilled sausage", "NEW_PA18R_GrillFrenchSausage_Fry.png", Middle, 1, "sausage", Look::Clear},
              {.name = "kebob", .picture = "NEW_PA18R_GrillStroberryFrenchToastKabab_Raw_{piece1}.png", .at = {117, 75}, .z = 13, .look = Look::Hidden,
               .idle = pulses({.97f, 1.03f}, .2f), .count = 2, .place = 0},
              {.name = "kebob", .picture = "NEW_PA18R_GrillStroberryFrenchToastKabab_Raw_{piece1}.png", .at = {219, 94}, .z = 13, .look = Look::Hidden,
               .idle = pulses({.97f, 1.03f}, .2f), .count = 2, .place = 1},
              {"grilled kebob", "NEW_PA18R_GrillStroberryFrenchToastKabab_Fry_{piece1}.png", Middle, 1, "kebob", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3")},
              {508, cook("sausage", "grilled sausage", {.4f}, {.3f})},
              {514, cook("kebob", "grilled kebob", {.4f}, {.3f})}}};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 23, .chef = {237, 15}, .facing = 2, .picture = "NEW_FT18_SoupPot_1.png", .at = {79, 63}, .z = 50, .anchor = {.5f, 0},
                .tick = {70, 173}, .bubble = {77, 167}, .ring = {67, 181}, .finger = {80, 130}}},
    .parts = {{"",     "NEW_FT18_SoupPot_3.png", Middle, -1},
              {"soup", "", {114, 92}, 0, "", Look::Shown, plays("NEW_FT18_SoupPot_Frame_%d.png", 1, 17, .1f)},
              {"",     "FT17_CookerSmoke.plist", {81, 67}, 0, "soup"},
              {"",     "NEW_FT18_SoupPot_2.png", Middle, 5}},
    .shows = {{502, hum("soup boil_level 2.mp3")}}};

// Two dishes share one pan, so their parts start hidden or stopped and the dish's own row brings
// them out. The chips hang on "oil" and are shown along with it, which is why row 507 passes "oil"
// to cook and "fried chip" as the cooked picture. Row 511 doesn't touch the oil, so the cassoulet
// appears without chips. The 13 pivots give 13 chips, one for each numbered picture; cassoulet has
// no pivots and states count = 4 instead. Row 0 names no dish and holds the smoke both need.
// "bubbles" comes from fryingBubbles, so that call must stay while 507 emits it.
const CookerRow deepPan{
    .item = 1004, .dishes = {507, 511},
    .places = {{.id = 24, .chef = {328, 8}, .facing = 1, .picture = "NEW_FT18_DeepPan_1.png", .at = {281, 16}, .z = 50, .anchor = {.5f, 0},
                .tick = {285, 93}, .bubble = {285, 93}, .ring = {253, 100}, .finger = {279, 83}},
               {.id = 25, .chef = {461, 29}, .facing = 1, .picture = "NEW_FT18_DeepPan_1.png", .at = {452, 16}, .z = 50, .anchor = {.5f, 0},
                .tick = {455, 93}, .bubble = {455, 93}, .ring = {433, 100}, .opensAt = 3}},
    .parts = {{"oil",   "", {98, 72}, 1, "", Look::Hidden, plays("NEW_FT18_DeepPanOil_Frame_%d.png", 1, 17, .1f)},
              fryingBubbles(10),
              {.name = "chip", .picture = "NEW_PA18R_CrispyFrenchFries_Raw_{piece1}.png", .at = {0, -10}, .z = 1, .on = "oil", .idle = rocks(20, .1f),
               .corner = true, .pivots = {{.2f, .5f}, {.9f, .5f}, {.7f, .8f}, {.5f, .7f}, {.5f, .4f}, {.5f, .7f}, {.6f, .5f},
                                          {.4f, .5f}, {.7f, .3f}, {.5f, .4f}, {.3f, .3f}, {.7f, .7f}, {.25f, .7f}}},
              {"fried chip", "NEW_PA18R_CrispyFrenchFries_Fry_{piece1}.png", Middle, 1, "chip", Look::Clear},
              {.name = "cassoulet", .picture = "NEW_PA18R_Cassoulet_Raw_{piece1}.png", .at = {99, 73}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({0, 1}, .2f), .count = 4},
              {"beans", "FT18_Bean.plist", {103, 70}, 1, "", Look::Stopped},
              {"rim",   "NEW_FT18_DeepPan_2.png", Middle, 50},
              {"smoke", "FT17_CookerSmoke.plist", {92, 56}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {507, sound("pan deep fry_level 1.mp3") + emit("bubbles") + comeUp("chip", {.3f}, {.4f}) + clearUp("chip", 150, {.3f}, {.4f}) + cook("oil", "fried chip", {.6f}, {.2f})},
              {511, sound("soft boil_level 1.mp3") + appear("cassoulet") + emit("beans")}}};

// The anchor {.5f, 1} hangs the picture from its top edge, so .at has y 203, while the deep pan
// stands on its bottom edge at y 16; the two heights can't be compared directly. A cooked picture
// is a child of its raw one and starts clear, so it sits exactly over it and fades in there. The
// raw and fried omelettes both play frames 1 to 17 at .1f: keep these equal, or the two would
// drift apart during the fade. The oil under the steak and toast is a child at -1, so it shows and
// hides with them.
const CookerRow fryingPan{
    .item = 1005, .dishes = {506, 513, 512, 515},
    .places = {{.id = 26, .chef = {695, 55}, .facing = 1, .picture = "NEW_FT18_FryingPan_1.png", .at = {674, 203}, .z = 50, .anchor = {.5f, 1},
                .tick = {675, 93}, .bubble = {675, 93}, .ring = {633, 80}, .stock = {{633, 80}}, .finger = {676, 71}},
               {.id = 27, .chef = {869, 26}, .facing = 1, .picture = "NEW_FT18_FryingPan_1.png", .at = {825, 203}, .z = 50, .anchor = {.5f, 1},
                .tick = {825, 93}, .bubble = {825, 93}, .ring = {793, 80}, .stock = {{793, 80}}, .opensAt = 3}},
    .parts = {{"steak", "NEW_PA18R_StrekFrites_Raw.png", {75, 70}, 1, "", Look::Hidden, pulses({.98f, .98f}, .1f)},
              {"",      "NEW_PA18R_StrekFrites_Oil.png", Middle, -1, "steak"},
              {"fried steak", "NEW_PA18R_StrekFrites_Fry.png", Middle, 1, "steak", Look::Clear},
              {"toast", "NEW_PA18R_FrenchToastEggInAHole_Raw.png", {75, 65}, 1, "", Look::Hidden, jiggles({2, 5}, .5f)},
              {"",      "NEW_PA18R_FrenchToastEggInAHole_Oil.png", Middle, -1, "toast"},
              {"fried toast", "NEW_PA18R_FrenchToastEggInAHole_Fry.png", Middle, 1, "toast", Look::Clear},
              {"butter", "", {75, 60}, 0, "", Look::Hidden, plays("PA18R_FrenchToastEggInAHole_OilFrame_%d.png", 1, 11, .1f)},
              {.name = "roll", .picture = "PA18R_FrenchToastSausageRollUps_Raw_{piece1}.png", .at = {10, 10}, .z = 1, .look = Look::Hidden,
               .idle = pulses({.99f, .99f}, .1f), .corner = true, .pivots = {{.6f, .7f}, {.5f, .5f}, {.3f, .4f}}},
              {"fried roll", "PA18R_FrenchToastSausageRollUps_Fry_{piece1}.png", Middle, 1, "roll", Look::Clear},
              {"omelette", "", {72, 52}, 1, "", Look::Hidden, plays("PA18R_FrenchOmeletteWithVeg_Raw_%d.png", 1, 17, .1f)},
              {"fried omelette", "", Middle, 1, "omelette", Look::Clear, plays("PA18R_FrenchOmeletteWithVeg_Fry_%d.png", 1, 17, .1f)},
              {"rim",   "NEW_FT18_FryingPan_2.png", Middle, 10},
              {"smoke", "FT17_CookerSmoke.plist", {69, 56}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke")},
              {506, cook("steak", "fried steak", {.3f}, {.3f})},
              {512, appear("butter") + cook("roll", "fried roll", {.3f}, {.3f})},
              {513, cook("toast", "fried toast", {.3f}, {.3f})},
              {515, cook("omelette", "fried omelette", {.3f}, {.3f})}}};

// Both juices have an empty burnt picture in the menu, and burns = false matches that: a juice
// left standing has no burnt form to change to. Row 0 holds what both share, the hum and the
// change of the blades to their second picture, and the dish rows only choose which fruit is seen.
// Both fruits start hidden, so one juice doesn't show the other's. They lie at z 1, behind the two
// pictures at z 50. There is a single place and no opensAt, in line with the gain "3" of machine
// 1007.
const CookerRow juicer{
    .item = 1007, .dishes = {503, 504},
    .places = {{.id = 30, .chef = {979, 45}, .facing = 1, .picture = "NEW_FT18_Mixture_1.png", .at = {1062, 68}, .z = 50, .anchor = {.5f, .05f},
                .tick = {1045, 223}, .bubble = {1046, 204}, .ring = {1023, 110}, .stock = {{1023, 110}}}},
    .parts = {{"blades",       "NEW_FT18_Mixture_5.png"},
              {"",             "NEW_FT18_Mixture_2.png"},
              {"oranges",      "", {45, 102}, 1, "", Look::Hidden, plays("PA18R_OrangeJuice_Frame_%d.png", 1, 3, .1f)},
              {"strawberries", "", Middle, 1, "", Look::Hidden, plays("NEW_PA18R_StrowberryJuice_Frame_%d.png", 1, 3, .1f)},
              {"",             "NEW_FT18_Mixture_4.png", Middle, 50},
              {"",             "NEW_FT18_Mixture_3.png", Middle, 50}},
    .shows = {{0, hum("mixer_level 1.mp3") + work("", pulses({1.02f, .97f}, .05f)) + picture("blades", "NEW_FT18_Mixture_55.png")},
              {503, appear("oranges")},
              {504, appear("strawberries")}},
    .burns = false};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 32, .chef = {801, 190}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {752, 265}, .z = 11,
                .tick = {752, 265}, .rear = true},
               {.id = 33, .chef = {873, 200}, .facing = 1, .picture = "Common_StoragePlate.png", .at = {855, 280}, .z = 11,
                .tick = {855, 280}, .opensAt = 2, .rear = true}},
    .fit = 90, .swappedFit = 90};

// After the id and name come the raw's spot, the chef's spot and the way the chef faces: 2 for
// raws to the left of the chef, as the Beans at x 35 with the chef at 301, and 1 for those to the
// right, as the Bread at 1074 with the chef at 988. The 501 after the Macarons Dome makes it give
// a finished dish, the one dish no cooker above lists. Raws 53, 54, 58, 60 and 61 have no spot, as
// only never(170) dishes use them; opening the Huitres, 517, would need one for 61.
const ShelfRow shelf{.raws = {
    {51, "Beans", {35, 460}, {301, 73}, 2},
    {52, "Eggs", {170, 352}, {301, 73}, 2},
    {55, "Potatoes", {50, 324}, {301, 73}, 2},
    {56, "Sausage", {160, 475}, {301, 73}, 2},
    {57, "Bread", {1074, 377}, {988, 213}, 1},
    {59, "Meat", {1080, 508}, {988, 213}, 1},
    {62, "Raw Quiche", {358, 280}, {437, 102}, 2},
    {63, "Macarons Dome", {232, 249}, {313, 55}, 2, 501},
    {64, "Strawberry", {917, 388}, {851, 183}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen18{
    .truck = 18, .smallerDishes = true,
    .chefAt = {629, 109}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck18_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck18_BG.png", {568, 320}, 10},
                {.picture = "NEW_FT18_Grill_Base.png", .at = {537, 327}, .z = 11, .item = 1002, .fromLevel = 1},
                {"", "RA_NEW_PATruck18_DustbeenTop.png", {568, 320}, 12},
                {"", "RA_NEW_PATruck18_BGFrontTop.png", {568, 320}, 50},
                {.picture = "NEW_FT18_DeepPanStove.png", .at = {364, 48}, .z = 50, .item = 1004, .fromLevel = 1},
                {.picture = "NEW_FT18_FryingPan_Stove.png", .at = {740, 51}, .z = 50, .item = 1005, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {986, 200}, .facing = 1, .picture = "NEW_PATruck18_Dustbeen.png", .at = {959, 249}, .z = 10,
                .anchor = {.5f, 0}, .tick = {957, 288}, .rear = true},
    .stations = {chopper, oven, grill, soupPot, deepPan, fryingPan, juicer, storage, shelf},
    .customerTapsAbove = 395, .dustbinTapsBelow = 323,
    .lessons = {{516, {52, 59, 1001, 1001, ServeStep}}},
    .wording = Wording::Middle,
    .stepTexts = {{1001, "Tap On The Chopper"}}};

// clang-format on

}  // namespace game
