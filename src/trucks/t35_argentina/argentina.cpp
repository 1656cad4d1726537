// Truck 35, Argentina: stews, sausages and a soup pot that a tap sets boiling. The shelf feeds the machines.
// Cheese, sweet rolls and the fry pan are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow grill{
    .item = 1001, .feed = Feed::Shelf, .dishes = {506, 512},
    .places = {{.id = 15, .chef = {361, 94}, .facing = 2, .picture = "NEW_FT35_Grill0.png", .at = {243, 271}, .z = 12,
                .tick = {255, 275}, .bubble = {256, 276}, .ring = {186, 253}, .rear = true, .finger = {255, 273}}},
    .parts = {{"",       "NEW_FT35_GrillLight0.png", Middle, 0, "", Look::Shown, glows(170, 225, .2f)},
              {"",       "FT35GrillFire.plist", {208, 258}, 12, "kitchen"},
              {.picture = "FT35GrillFire.plist", .at = {303, 292}, .z = 12, .on = "kitchen", .fromLevel = 3},
              {"",       "NEW_FT35_GrillJali.png", {243, 271}, 12, "kitchen"},
              {"sausage", "NEW_FT35_SausageOnGrill0.png", {251, 279}, 14, "kitchen", Look::Hidden, pulses({1.02f, 1.02f}, .25f)},
              {"browned", "NEW_FT35_SausageOnGrill1.png", Middle, 0, "sausage", Look::Clear},
              {"cheese", "FT35_ProvoletaOnGrill0.png", {203, 260}, 14, "kitchen", Look::Hidden, pulses({1.02f, 1.02f}, .25f)},
              {"melted", "FT35_ProvoletaOnGrill1.png", Middle, 0, "cheese", Look::Clear},
              {"smoke",  "FT5GrillSmoke.plist", {208, 250}, 15, "kitchen", Look::Stopped},
              {"",       "NEW_FT35_GrillLock0.png", {243, 271}, 15, "", Look::Locked}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke", {.2f}, {.8f})},
              {506, cook("sausage", "browned") + ShowSteps{{Do::Place, "sausage", {}, {}, {251, 294}},
                                                           {Do::Move, "sausage", {}, {.1f}, {0, -15}}}},
              {512, cook("cheese", "melted")}}};

// The donut drifts to the middle of the oil and rises.
const CookerRow fryer{
    .item = 1002, .feed = Feed::Shelf, .dishes = {507},
    .places = {{.id = 17, .chef = {620, 148}, .facing = 1, .picture = "NEW_FT35_Fryer0.png", .at = {496, 344}, .z = 12,
                .tick = {505, 355}, .bubble = {515, 346}, .ring = {456, 312}, .rear = true, .finger = {505, 353}}},
    .parts = {{"",        "NEW_FT35_Fryer1.png"},
              {"oil",     "NEW_PA35_FryerOil0.png", {138, 70}, 0, "", Look::Shown, plays("NEW_PA35_FryerOil%d.png", 0, 15, .1f)},
              {.picture = "SamosaOilBubble.plist", .on = "oil", .clipped = true},
              {.name = "bubbles", .picture = "FT7_DeepPanBubble.plist", .z = 2, .on = "oil", .look = Look::Stopped, .clipped = true},
              {"surface", "NEW_FT35_FryerOilBack.png", {138, 70}, 10, "", Look::Hidden},
              {.name = "donut", .picture = "NEW_FT35_DonutInFryer0.png", .at = {131, 65}, .z = 3, .look = Look::Hidden,
               .idle = jiggles({.5f, .5f}, .2f), .scale = {.7f, .7f}},
              {"",        "NEW_FT35_DonutOil.png", Middle, 2, "donut"},
              {"golden",  "NEW_FT35_DonutInFryer1.png", Middle, 0, "donut", Look::Clear},
              {"",        "NEW_FT35_Fryer2.png", Middle, 15},
              {"",        "NEW_FT35_Fryer3.png", Middle, 15}},
    .shows = {{507, sound("pan soft impact fry_brovantine 1.mp3") + emit("bubbles", {}, {.5f}) + cook("donut", "golden") +
                        ShowSteps{{Do::Appear, "surface", {}, {.5f}}, {Do::FadeOut, "surface", {}, {.5f}},
                                  {Do::Move, "donut", {}, {.2f}, {20, 10}}, {Do::Scale, "donut", {}, {.2f}, {1, 1}}}}}};

// Two dishes share one oven: row 0 of .shows holds what belongs to both, the sound, the shut door
// and the light, and rows 505 and 508 add the food. Each finished picture hangs on its raw one at
// Middle and starts Clear, so it needs no position of its own. The door hangs on the kitchen at z
// 16, just above the oven's 15, and the base shown while the oven is locked is placed in the
// kitchen too. Their {543, 224} repeats the place's .at, so whoever moves the oven must change all
// three; the light and the lock follow their parents.
const CookerRow oven{
    .item = 1003, .feed = Feed::Shelf, .dishes = {505, 508},
    .places = {{.id = 18, .chef = {577, 113}, .facing = 1, .picture = "NEW_FT35_OvenBase0.png", .at = {543, 224}, .z = 15,
                .tick = {538, 223}, .bubble = {544, 229}, .ring = {486, 200}, .rear = true, .finger = {538, 221}}},
    .parts = {{.name = "plate", .picture = "NEW_FT35_OvenPlate.png", .at = {78, 68}, .scale = {.9f, .9f}},
              {.name = "bread", .picture = "PA35_laddu_{piece}_0.png", .on = "plate", .look = Look::Hidden, .count = 4},
              {"baked",   "PA35_laddu_{piece}_1.png", Middle, 0, "bread", Look::Clear},
              {"chicken", "NEW_PA35_lemonChicken_0.png", Middle, 0, "plate", Look::Hidden},
              {"roasted", "NEW_PA35_lemonChicken_1.png", Middle, 0, "chicken", Look::Clear},
              {"door",    "NEW_FT35_OvenDoor_0_1.png", {543, 224}, 16, "kitchen"},
              {"light",   "NEW_FT35_OvenLight.png", {96, 72}, -1, "door", Look::Hidden, glows(165, 225, .2f)},
              {"closed",  "NEW_FT35_OvenBase0.png", {543, 224}, 15, "", Look::Locked},
              {"locked",  "NEW_FT35_OvenDoor_0_0.png", Middle, 1, "closed", Look::Locked},
              {"",        "NEW_FT35_OvenLock0.png", {100, 68}, 15, "locked", Look::Locked}},
    .shows = {{0, sound("oven run_level 1.mp3") + picture("door", "NEW_FT35_OvenDoor_0_0.png") + appear("light")},
              {505, cook("bread", "baked")},
              {508, cook("chicken", "roasted")}}};

// ---- On the front table ----

// Its lid leans at the side while nothing cooks.
const CookerRow cooker{
    .item = 1004, .feed = Feed::Shelf, .dishes = {510},
    .places = {{.id = 20, .chef = {344, 6}, .facing = 2, .picture = "NEW_FT35_Cooker0.png", .at = {227, 78}, .z = 55,
                .tick = {233, 130}, .bubble = {233, 109}, .ring = {176, 100}, .finger = {241, 116}}},
    .parts = {{"",       "NEW_FT35_CookerStove.png", {227, 78}, 54, "kitchen"},
              {.picture = "NEW_PA35_waterInCooker0.png", .at = {108, 146}, .idle = plays("NEW_PA35_waterInCooker%d.png", 0, 15, .1f),
               .scale = {-1.2f, 1.2f}},
              {"meat",   "NEW_FT35_MeatInCooker0.png", {108, 157}, 0, "", Look::Hidden, jiggles({.5f, .5f}, .2f)},
              {"cooked", "NEW_FT35_MeatInCooker1.png", Middle, 0, "meat", Look::Clear},
              {"",       "NEW_FT35_Cooker1.png", Middle, 10},
              {.name = "lid", .picture = "NEW_FT35_Cooker2.png", .at = {136, 142}, .z = 10, .turn = 45}},
    .shows = {{510, sound("boil_level 17.mp3") + work("", pulses({.985f, .985f}, .08f)) + cook("meat", "cooked") +
                        ShowSteps{{Do::Place, "meat", {}, {}, {108, 147}}, {Do::Move, "meat", {}, {.2f}, {0, 10}},
                                  {Do::Move, "lid", {}, {.1f}, {-32, -29}},  {Do::Turn, "lid", {}, {.1f}, {-45}},
                                  {Do::Move, "lid", {.9f}, {.1f}, {32, 29}}, {Do::Turn, "lid", {.9f}, {.1f}, {45}}}}}};

// The raw vegetables and the finished stew are separate parts, not one upon the other, so they
// have to meet: the vegetables start at {94, 94} with scale .8, move by {0, 14} and grow to 1,
// which brings them to {94, 108}, the stew's position. Change one and the other must follow, or
// the picture jumps as the stew takes over. The lentils need no such steps, because they start
// close to where the corn stew lies. Parts carry no .place here, so both karahis use the same set,
// and the smoke stands in row 0 since both dishes give it off.
const CookerRow karahi{
    .item = 1005, .feed = Feed::Shelf, .dishes = {504, 509},
    .places = {{.id = 21, .chef = {437, 6}, .facing = 2, .picture = "NEW_FT35_Karahi0.png", .at = {522, 73}, .z = 55,
                .tick = {525, 100}, .bubble = {527, 96}, .ring = {475, 65}, .finger = {527, 91}},
               {.id = 22, .chef = {805, 15}, .facing = 2, .picture = "NEW_FT35_Karahi0.png", .at = {741, 73}, .z = 55,
                .tick = {745, 100}, .bubble = {747, 96}, .ring = {690, 65}, .opensAt = 3}},
    .parts = {{.name = "vegetables", .picture = "NEW_PA35_karboRaw0.png", .at = {94, 94}, .look = Look::Hidden,
               .idle = plays("NEW_PA35_karboRaw%d.png", 0, 15, .1f), .scale = {.8f, .8f}},
              {"stew",      "NEW_PA35_karboFry0.png", {94, 108}, 0, "", Look::Clear, plays("NEW_PA35_karboFry%d.png", 0, 15, .1f)},
              {"lentils",   "NEW_PA35_locroRaw0.png", {92, 112}, 0, "", Look::Hidden, plays("NEW_PA35_locroRaw%d.png", 0, 15, .1f)},
              {"corn stew", "NEW_PA35_locroFry0.png", {95, 115}, 0, "", Look::Clear, plays("NEW_PA35_locroFry%d.png", 0, 15, .1f)},
              {"",          "NEW_FT35_Karahi1.png", Middle, 10},
              {"smoke",     "FT36GrillSmoke.plist", {95, 117}, 10, "", Look::Stopped}},
    .shows = {{0, emit("smoke", {.2f}, {.8f})},
              {504, sound("red soup boil_26_Pellowick.mp3") + cook("vegetables", "stew") +
                        ShowSteps{{Do::Move, "vegetables", {}, {.3f}, {0, 14}}, {Do::Scale, "vegetables", {}, {.3f}, {1, 1}}}},
              {509, sound("soup boil_level 2.mp3") + cook("lentils", "corn stew")}}};

// This is the one cooker here fed by Feed::Tap, so dish 501 needs no ingredient on the shelf. The
// soup is a part that stays in sight, with no raw and finished picture to pass between; that is
// why its show is a sound without a cook() step. The scale of {-1, 1} mirrors the soup from left
// to right, and the frames played on it as well. At z 55 the pot stands in front of the table
// picture, which the scenery puts at 50; with a lower number than that it would vanish behind the
// table.
const CookerRow soupPot{
    .item = 1007, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 24, .chef = {942, 26}, .facing = 1, .picture = "NEW_FT35_SoupPot0.png", .at = {1014, 106}, .z = 55,
                .tick = {1015, 145}, .bubble = {1017, 127}, .ring = {970, 113}, .finger = {1015, 138}}},
    .parts = {{.picture = "NEW_PA35_SoupInPot0.png", .at = {89, 142}, .idle = plays("NEW_PA35_SoupInPot%d.png", 0, 15, .1f), .scale = {-1, 1}},
              {"", "NEW_FT35_SoupPot1.png", Middle, 10}},
    .shows = {{501, sound("soup boil_level 2.mp3")}}};

// One dish is cooked here, so sound, smoke and food all stand in row 511 and there is no row 0.
// The oil in the pan is hidden until appear() brings it in, while the fryer's is in sight from the
// start. The oil on the meat and the fried look both hang on the meat, so they jiggle with it, and
// at z 2 that oil covers the raw and the fried look alike. The smoke starts at .2 and lasts .8, so
// it ends at 1. The stations list, the preloads and the step text for 1006 belong to this row and
// have to change with it.
const CookerRow fryPan{
    .item = 1006, .feed = Feed::Shelf, .dishes = {511},
    .places = {{.id = 23, .chef = {430, 3}, .facing = 1, .picture = "FT35_FryPan0.png", .z = 55,
                .tick = {428, 77}, .finger = {430, 70}}},
    .parts = {{"oil",   "PA35_FrypanOil0.png", {82, 75}, 0, "", Look::Hidden, plays("PA35_FrypanOil%d.png", 0, 15, .1f)},
              {"meat",  "FT35_MeatPieceInFrypan0.png", {79, 67}, 0, "", Look::Hidden, jiggles({.5f, .5f}, .2f)},
              {"",      "FT35_MeatPieceOil.png", Middle, 2, "meat"},
              {"fried", "FT35_MeatPieceInFrypan1.png", Middle, 0, "meat", Look::Clear},
              {"smoke", "FT36GrillSmoke.plist", {85, 70}, 5, "", Look::Stopped},
              {"",      "FT35_FryPan1.png", Middle, 10}},
    .shows = {{511, sound("pan deep fry_level 1.mp3") + emit("smoke", {.2f}, {.8f}) + cook("meat", "fried") +
                        appear("oil")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 25, .chef = {847, 170}, .facing = 1, .picture = "NEW_PATruck35_StoragePlate.png", .at = {897, 283}, .z = 10,
                .tick = {896, 286}, .rear = true},
               {.id = 26, .chef = {957, 165}, .facing = 1, .picture = "NEW_PATruck35_StoragePlate.png", .at = {1029, 276}, .z = 10,
                .tick = {1018, 280}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// An ingredient that is not offered keeps its row and number and has Off for a position, so 51 to
// 59 stay unbroken and the step text for 51 still has a name to show. Neighbours share the point
// where the chef stands: donut and meat both use {269, 85}, vegetables and dal {943, 183}. The 503
// after the cake is the dish it counts as; no machine above cooks that one, so it comes from the
// shelf alone. The chicken is written with field names because it also needs .z = 10, which puts
// it beneath the scenery picture at 11.
const ShelfRow shelf{.raws = {
    {51, "Cheese", Off, {154, 30}, 1},
    {52, "Vegetables", {1061, 517}, {943, 183}, 1},
    {53, "Sausage", {59, 348}, {166, 42}, 1},
    {54, "Dal", {1033, 400}, {943, 183}, 1},
    {55, "Pinono", Off, {627, 135}, 2},
    {56, "Cake", {760, 390}, {661, 162}, 2, 503},  // cakes, ready to be served
    {57, "Donut", {187, 398}, {269, 85}, 2},
    {58, "Meat", {103, 499}, {269, 85}, 2},
    {.raw = 59, .name = "Chicken", .at = {728, 274}, .chef = {652, 145}, .facing = 2, .z = 10}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen35{
    .truck = 35,
    .scenery = {{"", "RA_PATruck35_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck35_BG1.png", {568, 320}, 10},
                {"", "RA_PATruck35_BGChickenTop.png", {568, 320}, 11},
                {"", "RA_PATruck35_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {172, 7}, .facing = 1, .picture = "NEW_P35_Dustbeen.png", .at = {53, 203}, .z = 11,
                .tick = {72, 217}},
    .dustbinParts = {{"cap", "NEW_P35_DustbeenCap.png"}},
    .dustbinShow = {{Do::Vanish, "cap"}},
    .stations = {fryPan, soupPot, karahi, cooker, oven, grill, fryer, storage, shelf},
    .bubblePicture = "CommonItemPopupBig.png",
    .nextCustomerAfterLesson = 2,
    .preloads = {"bbq_level 1.mp3", "pan soft impact fry_brovantine 1.mp3", "boil_level 17.mp3",
                 "red soup boil_26_Pellowick.mp3", "soup boil_level 2.mp3", "pan deep fry_level 1.mp3", "oven run_level 1.mp3"},
    .stepTexts = {{51, "Tap On {name}."},
                  {1006, "Tap On The Fry Pan."}}};

// clang-format on

}  // namespace game
