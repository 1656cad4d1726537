// Truck 25, Christmas: snow falls behind the counter. The shelf feeds the machines, a tap sets the soup pot
// boiling, and the punch makes itself. Half of the dishes are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// What bakes lies behind the door.
const CookerRow oven{
    .item = 1001, .feed = Feed::Shelf, .dishes = {503, 504, 510},
    .places = {{.id = 20, .chef = {670, 131}, .facing = 2, .picture = "NEW_FT25_Oven_1_2.png", .at = {622, 207}, .z = 14,
                .tick = {625, 220}, .bubble = {624, 220}, .ring = {567, 187}, .rear = true, .finger = {620, 220}}},
    .parts = {{"plate",  "NEW_FT25_OvenPlate.png", {612, 211}, 13, "kitchen", Look::Hidden},
              {"turkey", "NEW_RoastTurkey_Raw.png", Middle, 13, "plate", Look::Hidden},
              {"roast",  "NEW_RoastTurkey_Fry.png", Middle, 13, "turkey", Look::Clear},
              {"light",  "NEW_FT25_OvenLight.png", {622, 216}, 13, "kitchen", Look::Clear},
              ovenSmoke({62, 59}),
              {"",       "NEW_FT25_Oven_1_1.png", {622, 207}, 14, "", Look::Locked},
              {"",       "NEW_FT25OvenLock.png", {625, 218}, 14, "", Look::Locked}},
    .shows = {{0, sound("oven run_level 1.mp3", {.9f}) + ovenDoor("NEW_FT25_Oven_1_1.png", {.9f}) + appear("plate") + emit("smoke") +
                      work("light", glows(225, 0, .4f))},
              {503, brown("turkey", "roast")}}};

// Show 0 matches no dish id and holds the sound for whatever is grilled; show 515 adds the
// browning for the skewers, while 514 has neither a show nor a food picture here. The skewer
// starts hidden and only brown names it, so that step has to bring it up as well as turn it into
// "grilled". It hangs on "kitchen", so its position is counted like the place's own and equals the
// bubble's, {426, 324}, not a spot within the grill picture. "grilled" sits in the middle of the
// skewer, so both stay together when the skewer jiggles.
const CookerRow grill{
    .item = 1002, .feed = Feed::Shelf, .dishes = {514, 515},
    .places = {{.id = 22, .chef = {499, 107}, .facing = 1, .picture = "NEW_FT25_Grill_Tap_1.png", .at = {417, 298}, .z = 15,
                .tick = {425, 320}, .bubble = {426, 324}, .ring = {337, 264}, .rear = true, .finger = {424, 325}}},
    .parts = {{"coals", "NEW_FT25_Grill_1.png", Middle, 15},
              {"",      "NEW_FT25_Grill_2.png", Middle, 17},
              {"",      "NEW_FT25_Grill_3.png", Middle, 17},
              {.picture = "FT24GrillYellow.plist", .on = "coals", .clipped = true},
              {.name = "skewer", .picture = "NEW_PA25R_VegetableSkewers_Raw_{piece1}.png", .at = {426, 324}, .z = 15, .on = "kitchen",
               .look = Look::Hidden, .idle = jiggles({.5f, 2}, .15f), .count = 2},
              {"grilled", "NEW_PA25R_VegetableSkewers_Fry_{piece1}.png", Middle, 1, "skewer", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3")},
              {515, brown("skewer", "grilled")}}};

// With a single dish there is no show 0: sound, browning and movement all stand under 508, joined
// by plus into one show. Move names only the raw donut, yet the fried one goes along, because
// "fried" hangs on "donut", which in turn hangs on "oil". Each part is listed after the one it
// hangs on. The front picture has z 54 against the oil's 15, so the donut sinks behind the rim of
// the fryer. The whole place stays at z 15, below the front picture of the scenery at 50, as do
// the other places marked rear.
const CookerRow deepFryer{
    .item = 1007, .feed = Feed::Shelf, .dishes = {508},
    .places = {{.id = 30, .chef = {717, 154}, .facing = 1, .picture = "NEW_FT25_Fryer_1.png", .at = {651, 349}, .z = 15,
                .tick = {655, 385}, .bubble = {660, 373}, .ring = {618, 344}, .rear = true, .finger = {655, 370}}},
    .parts = {{"oil",   "", {125, 95}, 15, "", Look::Shown, plays("NEW_FT25_FryerOil_%d.png", 1, 15, .1f)},
              oilBubbles(),
              fryingBubbles(52),
              {"donut", "NEW_PA25R_ChocoDonut_Raw.png", {95, 40}, 50, "oil", Look::Hidden, jiggles({2, 2}, .2f)},
              {"fried", "NEW_PA25R_ChocoDonut_Fry.png", Middle, 53, "donut", Look::Clear},
              {"front", "NEW_FT25_Fryer_2.png", Middle, 54},
              {"smoke", "FT23_FryerSmoke.plist", {105, 75}, -1, "front", Look::Stopped}},
    .shows = {{508, sizzle() + brown("donut", "fried", {.1f}) + ShowSteps{{Do::Move, "donut", {.1f}, {.5f}, {5, 15}}}}}};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {518},
    .places = {{.id = 24, .chef = {306, 39}, .facing = 2, .picture = "NEW_FT25_SoupPot_1.png", .at = {93, 49}, .z = 50, .anchor = {.5f, 0},
                .tick = {85, 230}, .bubble = {88, 222}, .ring = {67, 174}, .finger = {84, 225}}},
    .parts = {{"",    "", {85, 167}, 0, "", Look::Shown, plays("NEW_FT25_SoupFrame_%d.png", 2, 16, .1f)},
              {"",    "NEW_FT25_SoupPot_3.png", Middle, 0, "", Look::Shown, jiggles({2, 2}, .2f)},
              {"rim", "NEW_FT25_SoupPot_2.png", Middle, 5},
              {"",    "FT17_CookerSmoke.plist", {79, 166}, -1, "rim"}},
    .shows = {{518, sound("soup boil_level 2.mp3")}}};

// Foods for three dishes share one spot in the pan, {111, 94}, and all start hidden, so that only
// the parts named by the running show are seen. Show 0 starts the smoke for each of them. The
// batter and the fish have a raw and a fried picture and go through brown; the toast is one
// animation that carries its own change, so 505 needs appear and a hop instead. For 516 the oil
// appears, is scaled and fades out, in that order. The menu opens only 505 of the three. At z 52
// the pan lies over the scenery's front picture at 50.
const CookerRow fryingPan{
    .item = 1005, .feed = Feed::Shelf, .dishes = {505, 507, 516},
    .places = {{.id = 27, .chef = {373, 11}, .facing = 2, .picture = "NEW_FT25_Pan_1.png", .at = {301, -17}, .z = 52, .anchor = {.5f, 0},
                .tick = {295, 90}, .bubble = {300, 85}, .ring = {238, 84}, .finger = {295, 85}}},
    .parts = {{"rim",     "NEW_FT25_Pan_2.png", Middle, 10},
              {"smoke",   "FT17_CookerSmoke.plist", {111, 94}, -1, "rim", Look::Stopped},
              {"batter",  "PA25R_PenguinPancake_Raw.png", {111, 94}, 1, "", Look::Hidden, jiggles({.5f, .5f}, .3f)},
              {"pancake", "PA25R_PenguinPancake_Fry.png", Middle, 1, "batter", Look::Clear},
              {"oil",     "PA25R_FishFry_Oil.png", {111, 94}, 0, "", Look::Hidden},
              oilBubbles(),
              {"fish",    "PA25R_FishFry_Raw.png", {111, 94}, 1, "", Look::Hidden, jiggles({.5f, .5f}, .3f)},
              {"fried fish", "PA25R_FishFry_Fry.png", Middle, 1, "fish", Look::Clear},
              {"toast",   "", {111, 94}, 8, "", Look::Hidden, plays("NEW_PA25R_FrenchToast_Frame_%d.png", 1, 18, .1f)}},
    .shows = {{0, emit("smoke")},
              {505, sound("boil_level 17.mp3") + appear("toast") + work("toast", hops(1, 0))},
              {507, sound("left corner food_level 1.mp3") + brown("batter", "pancake")},
              {516, sound("soft fry_level 1.mp3") + brown("fish", "fried fish") +
                        ShowSteps{{Do::Appear, "oil"}, {Do::Scale, "oil", {}, {.9f}, {.7f, .7f}}, {Do::FadeOut, "oil"}}}}};

// Eighteen frames at .1 each, so one round takes 1.8. The karahi uses it twice for dish 513: as
// "water" beneath the eggs and again as "steam" above them, at z 102. Both the steam and the eggs
// hang on the water, which starts hidden, so appear("water") brings up all three, and fading the
// steam then uncovers the eggs. Dish 517 relies on the same nesting: brown is given "oil" and not
// "cheese", since the raw cheese hangs on the hidden oil and would stay unseen if only the cheese
// were named.
constexpr Idle EggWater = plays("PA25R_EggBoilWater_%d.png", 1, 18, .1f);

// The pictures of the cheese are named after the ham, and those of the ham after the cheese.
const CookerRow karahi{
    .item = 1004, .feed = Feed::Shelf, .dishes = {506, 512, 513, 517},
    .places = {{.id = 25, .chef = {536, 19}, .facing = 1, .picture = "NEW_FT25_DeepPan_1.png", .at = {597, -6}, .z = 52, .anchor = {.5f, .1f},
                .tick = {595, 80}, .bubble = {598, 72}, .ring = {537, 55}, .finger = {595, 75}},
               {.id = 26, .chef = {798, 5}, .facing = 1, .picture = "NEW_FT25_DeepPan_1.png", .at = {810, -6}, .z = 52, .anchor = {.5f, .1f},
                .tick = {805, 80}, .bubble = {810, 72}, .ring = {750, 55}, .opensAt = 3}},
    .parts = {{"rim",   "NEW_FT25_DeepPan_2.png", Middle, 50},
              {"smoke", "FT17_CookerSmoke.plist", {79, 66}, -1, "rim", Look::Stopped},
              {"water", "", {76, 78}, 10, "", Look::Hidden, EggWater},
              {.picture = "PA25R_EggFry_Raw_{piece1}.png", .at = {0, -3}, .z = 10, .on = "water", .idle = jiggles({1, 2}, .2f, 5), .corner = true,
               .pivots = {{.55f, .7f}, {.45f, .45f}}},
              {"steam", "", Middle, 102, "water", Look::Shown, EggWater},
              {"fat",   "NEW_PA25R_ReindeerSandwich_Oil.png", {88, 88}, 0, "", Look::Hidden},
              {.picture = "FT18_OilBubble.plist", .on = "fat", .clipped = true},
              {"sandwich", "NEW_PA25R_ReindeerSandwich_Raw.png", {92, 85}, 1, "", Look::Hidden, jiggles({.5f, .5f}, .3f)},
              {"toasted",  "NEW_PA25R_ReindeerSandwich_Fry.png", Middle, 1, "sandwich", Look::Clear},
              {"oil",   "", {90, 86}, 10, "", Look::Hidden, plays("NEW_PA25R_CheeseOil_Frame_%d.png", 1, 18, .1f)},
              oilBubbles(),
              fryingBubbles(52),
              {.name = "cheese", .picture = "NEW_FriedHamRaw_{piece1}.png", .at = {}, .z = 10, .on = "oil", .idle = jiggles({2, 3}, .2f),
               .corner = true, .pivots = {{.4f, .8f}, {.8f, .6f}, {.3f, .4f}, {.6f, .3f}}},
              {"fried cheese", "NEW_FriedHamFry_{piece1}.png", Middle, 10, "cheese", Look::Clear},
              {.name = "ham", .picture = "PA25R_FriedCheese_Raw_{piece1}.png", .at = {10, 28}, .z = 10, .look = Look::Hidden,
               .idle = jiggles({1, 2}, .3f, 5), .corner = true,
               .pivots = {{.5f, .5f}, {.5f, .5f}, {.5f, .5f}, {.4f, .6f}, {.7f, .7f}, {.75f, .4f}, {.52f, .4f}, {.3f, .3f}}},
              {"fried ham", "PA25R_FriedCheese_Fry_{piece1}.png", Middle, 10, "ham", Look::Clear}},
    .shows = {{0, emit("smoke")},
              {506, sound("soft fry_level 1.mp3") + appear("fat") + brown("sandwich", "toasted")},
              {512, sound("pan deep fry_level 1.mp3") + brown("ham", "fried ham", {.1f})},
              {513, sound("soft boil_level 1.mp3") + appear("water") + ShowSteps{{Do::FadeOut, "steam", {.1f}, {.5f}}}},
              {517, sound("pan soft impact fry_brovantine 1.mp3") + emit("bubbles", {}, {.6f}) + brown("oil", "fried cheese", {.1f})}}};

// The next punch begins as soon as one is taken.
const CookerRow punchBowl{
    .item = 1006, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 29, .chef = {930, 44}, .facing = 1, .picture = "NEW_FT25_Juice_1.png", .at = {1046, 73}, .z = 51, .anchor = {.5f, .2f},
                .tick = {1075, 170}, .bubble = {1075, 185}, .ring = {1035, 115}}},
    .parts = {{"",      "NEW_FT25_Juice_4.png", {1046, 145}, 50, "kitchen"},
              {"punch", "", {116, 134}, 0, "", Look::Shown, plays("NEW_FT25_Drink_%d.png", 1, 17, .1f)},
              {"",      "FT25_Juicer.plist", {53, 40}, 0, "punch"},
              {"",      "NEW_FT25_Juice_3.png"}},
    .shows = {{501, sound("food process_level 8.mp3")}},
    .burns = false, .starts = Starts::Itself};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 33, .chef = {824, 177}, .facing = 2, .picture = "NEW_FT25_StoragePlate_1.png", .at = {886, 274}, .z = 10,
                .tick = {885, 275}, .rear = true},
               {.id = 34, .chef = {928, 154}, .facing = 2, .picture = "NEW_FT25_StoragePlate_2.png", .at = {1000, 269}, .z = 10,
                .tick = {995, 265}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// These seven raws are the ones that the opened dishes of the menu use; 55 to 58, 61 and 62 belong
// to dishes marked never, so opening one of those, such as 507 with raw 57, also needs an entry
// here. A raw finds its cooker through the menu: 51 is the recipe of 505, whose maker 1005 is the
// frying pan. The turkey is written with named fields because it sets z, and C++ doesn't let named
// and unnamed fields mix in one list. Raws with the same chef spot, such as 51, 54 and 59 at {302,
// 55}, are fetched from one place.
const ShelfRow shelf{.raws = {
    {51, "Bread", {120, 491}, {302, 55}, 2},
    {52, "Cheese", {1071, 396}, {946, 194}, 2},
    {.raw = 53, .name = "Turkey", .at = {761, 283}, .chef = {775, 158}, .facing = 2, .z = 10},
    {54, "Raw Donut", {189, 377}, {302, 55}, 2},
    {59, "Vegetables", {46, 349}, {302, 55}, 2},
    {60, "Meat", {1072, 523}, {946, 194}, 1},
    {63, "Pastry", {848, 374}, {824, 177}, 2, 502}}};  // the yule log, ready to be served

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen25{
    .truck = 25,
    .chefAt = {710, 98},
    .scenery = {{"", "NEW_PATruck25_BGBack.png", {568, 320}, 0},
                {"", "SnowParticle.plist", {568, 750}, 0},
                {"", "NEW_PATruck25_BG.png", {568, 320}, 10},
                {"", "NEW_PATruck25_BGFrontTop2.png", {568, 320}, 11},
                {"", "NEW_PATruck25_BGFrontTop3.png", {568, 320}, 11},
                {"", "NEW_PATruck25_BGFrontTop4.png", {568, 320}, 11},
                {"", "NEW_PATruck25_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {491, 100}, .facing = 2, .picture = "NEW_PATruck25_Dustbeen.png", .at = {411, 131}, .z = 10,
                .anchor = {.5f, 0}, .tick = {420, 185}, .rear = true},
    .stations = {oven, grill, soupPot, punchBowl, karahi, fryingPan, storage, shelf, deepFryer},
    .customerTapsAbove = 310,
    .bubblePicture = "CommonItemPopupBig.png",
    .leaversWalkOn = true,
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
