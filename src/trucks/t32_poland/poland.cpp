// Truck 32, Poland: doughnuts, pierogi and a pot of barszcz that a tap sets boiling. The shelf feeds the
// other machines. Waffles, zurek, croquettes and the oven's pies are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

constexpr Idle sizzles = jiggles({.5f, .5f}, .15f);

// ---- On the middle table ----

const CookerRow waffleMachine{
    .item = 1007, .feed = Feed::Shelf, .dishes = {515},
    .places = {{.id = 27, .picture = "NEW_FT32_WaffleMachine0.png", .at = {135, 228}, .z = 11, .rear = true}},
    .parts = {{"dough",  "NEW_FT32_WaffleINMachine0.png", Middle, 0, "", Look::Hidden},
              {"waffle", "NEW_FT32_WaffleINMachine1.png", Middle, 0, "dough", Look::Clear},
              {"smoke",  "FT32_WaffleSmoke.plist", {55, 50}, 10, "", Look::Stopped},
              {"lid",    "NEW_FT32_WaffleMachine1.png", Middle, 11},
              {"",       "NEW_FT32_WaffleMachine2.png", Middle, 11}},
    .shows = {{515, sound("food process_level 8.mp3") + emit("smoke") + picture("lid", "NEW_FT32_WaffleMachine11.png") +
                        work("", pulses({1.01f, 1.01f}, .25f)) + cook("dough", "waffle")}}};

// The parts lie within the grill's own picture, so the sausage at {101, 58} moves along if the
// grill is moved. The lock is the exception: its {327, 278} is a place in the kitchen, close to
// the grill's {327, 282}, and its layer 19 is one above the grill's 18, so both must be changed
// together with the grill. The same fire is listed twice at {89, 40}. The one at layer 2 burns all
// the time behind the sausage at 3, and the one called flames, at 4, waits for the show and then
// burns in front of it. With one dish, everything can stand under 505.
const CookerRow grill{
    .item = 1004, .feed = Feed::Shelf, .dishes = {505},
    .places = {{.id = 22, .chef = {420, 83}, .facing = 2, .picture = "NEW2_FT32_Grill0.png", .at = {327, 282}, .z = 18,
                .tick = {330, 285}, .bubble = {330, 280}, .ring = {265, 265}, .rear = true, .finger = {325, 285}}},
    .parts = {{"",        "NEW2_FT32_Grill1.png", Middle, 2},
              {"",        "FT32GrillFire.plist", {89, 40}, 2},
              {"sausage", "NEW2_FT32_Sausage0.png", {101, 58}, 3, "", Look::Hidden, pulses({.98f, .98f}, .15f)},
              {"browned", "NEW2_FT32_Sausage1.png", Middle, 0, "sausage", Look::Clear},
              {"flames",  "FT32GrillFire.plist", {89, 40}, 4, "", Look::Stopped},
              {"",        "NEW2_FT32_GrillLock.png", {327, 278}, 19, "", Look::Locked}},
    .shows = {{505, sound("bbq_level 1.mp3") + emit("flames") + cook("sausage", "browned")}}};

// The doughnut comes up through the oil and swells.
const CookerRow fryer{
    .item = 1005, .feed = Feed::Shelf, .dishes = {513, 517, 518},
    .places = {{.id = 23, .chef = {649, 155}, .facing = 2, .picture = "NEW2_PA32_FryerOil0.png", .at = {549, 346}, .z = -1,
                .tick = {560, 345}, .bubble = {560, 345}, .ring = {485, 300}, .rear = true, .look = Look::Clear, .finger = {555, 345}}},
    .parts = {{"",         "NEW2_FT32_FryerPart0.png", {577, 348}, 10, "kitchen"},
              {"oil",      "", {549, 346}, 11, "kitchen", Look::Shown, plays("NEW2_PA32_FryerOil%d.png", 0, 14, .1f)},
              {.picture = "FT32_FryerBubbleDown.plist", .on = "oil", .clipped = true},
              {.name = "bubbles", .picture = "FT32_FryerBubbleUp.plist", .on = "oil", .look = Look::Stopped, .clipped = true},
              {.name = "afloat", .at = {540, 329}, .z = 11, .on = "kitchen", .scale = {.7f, .7f}},
              {"doughnut", "NEW2_FT32_Paczki0.png", Middle, 0, "afloat", Look::Hidden, sizzles},
              {"golden",   "NEW2_FT32_Paczki1.png", Middle, 0, "doughnut", Look::Clear},
              {"foam",     "", {84, 26}, 0, "doughnut", Look::Hidden, plays("NEW2_PA32_DonutOil%d.png", 0, 16, .1f)},
              {"surface",  "NEW2_PA32_FryerOilUp.png", {543, 340}, 12, "kitchen", Look::Hidden},
              {"smoke",    "FT16_DeepPanSmoke.plist", {543, 340}, 12, "kitchen", Look::Stopped},
              {"",         "NEW2_FT32_FryerPart1.png", {577, 348}, 16, "kitchen"}},
    .shows = {{0, emit("bubbles", {}, {.5f}) + emit("smoke")},
              {513, sound("deep fry_level 1.mp3") + cook("doughnut", "golden") + appear("surface") + appear("foam", {.5f}) +
                        ShowSteps{{Do::FadeOut, "surface", {}, {.5f}},
                                  {Do::Move, "afloat", {}, {.5f}, {15, 15}}, {Do::Scale, "afloat", {}, {.5f}, {1, 1}}}}}};

// What bakes lies in the oven's body, behind a door that is open when nothing does.
const CookerRow oven{
    .item = 1006, .feed = Feed::Shelf, .dishes = {504, 510, 514},
    .places = {{.id = 25, .chef = {589, 135}, .facing = 2, .picture = "NEW2_FT32_OvenDoor_0_Open.png", .at = {569, 226}, .z = 13,
                .tick = {570, 235}, .bubble = {570, 230}, .ring = {525, 200}, .rear = true, .finger = {565, 230}}},
    .parts = {{"plate",   "NEW2_FT32_OvenPlate.png", {85, 70}, 1, "oven", Look::Hidden},
              {"knuckle", "NEW2_FT32_Golonka0.png", {91, 72}, 1, "oven", Look::Hidden},
              {"golonka", "NEW2_FT32_Golonka1.png", Middle, 0, "knuckle", Look::Clear},
              {.name = "roll", .picture = "FT32_Golabki{piece}_0.png", .at = {54, 54}, .z = 1, .on = "oven", .look = Look::Hidden, .count = 2},
              {"golabki", "FT32_Golabki{piece}_1.png", Middle, 0, "roll", Look::Clear},
              {"byrek",   "NEW_FT32_Byrek0.png", {55, 51}, 1, "oven", Look::Hidden},
              {"light",   "NEW2_FT32OvenLight.png", {92, 74}, -1, "", Look::Hidden, glows(200, 255, .15f)},
              {"",        "NEW2_FT32_OvenDoor_0_Close.png", {569, 226}, 13, "", Look::Locked},
              {"",        "NEW2_FT32_OvenLock.png", {574, 231}, 14, "", Look::Locked}},
    .shows = {{0, sound("oven run_level 1.mp3") + ovenDoor("NEW2_FT32_OvenDoor_0_Close.png") + appear("plate") +
                      appear("light", {}, {.95f})},
              {504, cook("knuckle", "golonka")},
              {510, cook("roll", "golabki")},
              {514, appear("byrek")}}};

// ---- On the front table ----

const CookerRow fryPan{
    .item = 1003, .feed = Feed::Shelf, .dishes = {508, 511},
    .places = {{.id = 30, .chef = {431, 19}, .facing = 1, .picture = "NEW2_FT32_FryPan0.png", .at = {368, 82}, .z = 55,
                .tick = {355, 75}, .bubble = {355, 75}, .ring = {305, 80}, .finger = {360, 75}}},
    .parts = {{"batter",    "NEW2_FT32_PotatoPanCake0.png", {82, 78}, 1, "", Look::Hidden, sizzles},
              {"pancake",   "NEW2_FT32_PotatoPanCake1.png", Middle, 0, "batter", Look::Clear},
              {"",          "", {61, 14}, 1, "batter", Look::Shown, plays("NEW2_PA32_PanCakeOil%d.png", 0, 16, .1f)},
              {"oil",       "", {82, 77}, 0, "", Look::Hidden, plays("NEW_PA32_KrokietyOilBack%d.png", 0, 16, .1f)},
              {"roll",      "NEW_FT32_Krokiety0.png", {82, 79}, 0, "", Look::Hidden, sizzles},
              {"croquette", "NEW_FT32_Krokiety1.png", Middle, 0, "roll", Look::Clear},
              {"",          "", {69, 59}, 1, "roll", Look::Shown, plays("NEW_PA32_KrokietyOilUp%d.png", 0, 16, .1f)},
              {"smoke",     "FT16_DeepPanSmoke.plist", {80, 68}, 9, "", Look::Stopped},
              {"",          "NEW2_FT32_FryPan1.png", Middle, 10}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke", {}, {.9f})},
              {508, cook("batter", "pancake")},
              {511, appear("oil") + cook("roll", "croquette")}}};

// Pierogi lie between two layers of water, and come up as the upper one fades.
constexpr Idle boils = plays("NEW2_PA32_PierogiWaterFrame%d.png", 0, 16, .1f);

// Three dishes share these pans, so the parts of each start hidden or clear and only that dish's
// show brings them out; a new part left visible would be seen in an empty pan. The sounds differ
// by dish, which is why the show under 0 has smoke alone. The pierogi picture has a {piece} but no
// count of its own: it goes by the five dumplings it lies on, one cooked picture to each raw one.
// Water at layer 0 and surface at 2 use the same frames at the same spot, so once the surface has
// faded over .5 the water below still boils.
const CookerRow karahi{
    .item = 1002, .feed = Feed::Shelf, .dishes = {506, 507, 509},
    .places = {{.id = 32, .chef = {488, 11}, .facing = 1, .picture = "NEW2_FT23_Karahi0.png", .at = {564, 81}, .z = 52,
                .tick = {565, 95}, .bubble = {570, 95}, .ring = {515, 80}},
               {.id = 33, .chef = {762, 34}, .facing = 1, .picture = "NEW2_FT23_Karahi0.png", .at = {778, 83}, .z = 52,
                .tick = {758, 95}, .bubble = {785, 95}, .ring = {725, 80}, .opensAt = 3}},
    .parts = {{"pasta",   "", {89, 79}, 0, "", Look::Hidden, plays("NEW2_PA32_LazankiFrame%d.png", 0, 16, .1f)},
              {"lazanki", "NEW2_FT32_Lazanki1.png", Middle, 0, "pasta", Look::Clear},
              {"water",   "", {92, 92}, 0, "", Look::Hidden, boils},
              {.name = "dumpling", .picture = "NEW2_FT32Pierogi{piece}_0.png", .at = {92, 85}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({.5f, .5f}, .15f, 1), .count = 5},
              {"pierogi", "NEW2_FT32Pierogi{piece}_1.png", Middle, 0, "dumpling", Look::Clear},
              {"surface", "", {92, 92}, 2, "", Look::Hidden, boils},
              {"broth",   "", {91, 113}, 0, "", Look::Hidden, plays("PA32_ZurekOil%d.png", 0, 16, .1f)},
              {.name = "meat", .picture = "FT32Zurek{piece}_0.png", .at = {92, 109}, .z = 2, .look = Look::Hidden, .idle = sizzles, .count = 2},
              {"zurek",   "FT32Zurek{piece}_1.png", Middle, 0, "meat", Look::Clear},
              {"smoke",   "FT16_DeepPanSmoke.plist", {92, 100}, 9, "", Look::Stopped},
              {"",        "NEW2_FT23_Karahi1.png", Middle, 10}},
    .shows = {{0, emit("smoke", {}, {.9f})},
              {506, sound("soft boil_level 1.mp3") + cook("pasta", "lazanki")},
              {507, sound("thick boil_level 2.mp3") + appear("water") + appear("surface") + cook("dumpling", "pierogi") +
                        ShowSteps{{Do::FadeOut, "surface", {}, {.5f}}}},
              {509, sound("pan deep fry_level 1.mp3") + appear("broth") + cook("meat", "zurek")}}};

// The soup and its smoke are part of the pot's normal look and run before any tap, so the show
// adds only the boiling sound. Inside the picture the soup is at layer 0, the smoke at 9 and the
// front of the bowl at 10, which hides the soup's lower edge. The pot as a whole is at 55, above
// the front table's picture at 50; a lower number than that would put it behind the table. It sets
// burns to false, which no other machine of this kitchen does, and it needs no raw on the shelf.
const CookerRow soupPot{
    .item = 1009, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 29, .chef = {926, 51}, .facing = 1, .picture = "NEW2_FT32_SoupBowl0.png", .at = {1050, 138}, .z = 55,
                .tick = {1035, 165}, .bubble = {1056, 160}, .ring = {1005, 120}, .finger = {1054, 170}}},
    .parts = {{"", "", {104, 123}, 0, "", Look::Shown, plays("NEW2_PA32_SoupFrame%d.png", 0, 16, .1f)},
              {"", "FT16_DeepPanSmoke.plist", {105, 112}, 9},
              {"", "NEW2_FT32_SoupBowl1.png", Middle, 10}},
    .shows = {{501, sound("soup boil_level 2.mp3")}},
    .burns = false};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {777, 193}, .facing = 2, .picture = "NEW2_PATruck32_StoragePlate.png", .at = {712, 267}, .z = 9,
                .tick = {710, 275}, .rear = true},
               {.id = 35, .chef = {777, 193}, .facing = 1, .picture = "NEW2_PATruck32_StoragePlate.png", .at = {840, 288}, .z = 9,
                .tick = {840, 295}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// The numbers of raws hold only within one truck: 59 is a sausage here and something else in
// Malaysia, and 51 and 61 differ as well. The cake goes out as dish 502, which no machine here
// lists, so it depends on this row alone. The meat's row names its fields in order to set layer 9,
// just behind the large background picture at 10, while the other rows leave the layer at its
// default. The chef takes 56, 59 and 60 from {228, 71} and 58, 61 and 62 from {938, 199}, so
// moving one of these spots means changing three rows.
const ShelfRow shelf{.raws = {
    {51, "Cake", {853, 396}, {775, 194}, 1, 502},  // apple tart, ready to be served
    {56, "Flour", {177, 497}, {228, 71}, 2},
    {.raw = 58, .name = "Meat", .at = {973, 287}, .chef = {938, 199}, .facing = 1, .z = 9},
    {59, "Sausage", {60, 455}, {228, 71}, 2},
    {60, "Potato", {113, 349}, {228, 71}, 2},
    {61, "Pasta", {1072, 392}, {938, 199}, 1},
    {62, "Pierogi Raw", {1107, 520}, {938, 199}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen32{
    .truck = 32,
    .scenery = {{"",     "RA_NEW2_PATruck32_BGBack.png", {568, 320}, 0},
                {"",     "RA_NEW2_PATruck32_BG0.png", {568, 320}, 6},
                {"",     "RA_NEW2_PATruck32_BG.png", {568, 320}, 10},
                {"oven", "NEW2_FT32_OvenPart.png", {569, 226}, 11},
                {"",     "NEW2_FT32_OvenDoor_1_Close.png", {569, 226}, 12},
                {"",     "RA_NEW2_PATruck32_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {228, 19}, .facing = 2, .picture = "NEW2_P32_Dustbeen.png", .at = {141, 218}, .z = 11,
                .tick = {140, 225}},
    .dustbinShow = {{Do::Scale, "", {}, {.5f}, {1, 1.1f}}, {Do::Scale, "", {.5f}, {.5f}, {1, 1}}},
    .stations = {fryPan, karahi, soupPot, grill, waffleMachine, oven, fryer, storage, shelf},
    .bubblePicture = "CommonItemPopupBig.png",
    .nextCustomerAfterLesson = 2,
    .preloads = {"tea pour_level 1.mp3", "bbq_level 1.mp3", "deep fry_level 1.mp3", "oven door_level 1.mp3",
                 "oven run_level 1.mp3", "boil_level 17.mp3", "food process_level 8.mp3", "soft boil_level 1.mp3",
                 "thick boil_level 2.mp3", "pan deep fry_level 1.mp3", "soft fry_level 1.mp3", "soup boil_level 2.mp3"}};

// clang-format on

}  // namespace game
