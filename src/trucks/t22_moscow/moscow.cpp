// Truck 22, Moscow: the chef carries the ingredients to ovens, grills, pans and fryers, and a tap sets the
// borscht boiling. Chicken, fish, pelmeni and pies are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// What bakes lies behind the door.
const CookerRow oven{
    .item = 1001, .dishes = {508, 510, 518},
    .places = {{.id = 27, .chef = {619, 142}, .facing = 2, .picture = "NEW_FT22_Oven_1_2.png", .at = {487, 186}, .z = 14,
                .tick = {487, 184}, .bubble = {488, 187}, .ring = {480, 165}, .stock = {{500, 200}, {475, 158}}, .rear = true,
                .finger = {489, 181}},
               {.id = 28, .chef = {489, 89}, .facing = 1, .picture = "NEW_FT22_Oven_2_2.png", .at = {598, 217}, .z = 14,
                .tick = {595, 214}, .bubble = {596, 221}, .ring = {602, 202}, .stock = {{614, 240}, {583, 200}}, .opensAt = 3, .rear = true}},
    .parts = {{"embers", "NEW_FT22_OvenBackLight_{place1}.png", {9, -5}, 11, "here", Look::Clear},
              {"plate",  "NEW_PA22R_GrilledCSalad_Plate.png", {-16, -9}, 12, "here", Look::Hidden},
              {"salad",  "NEW_PA22R_GrilledCSalad_Raw.png", Middle, 12, "plate", Look::Hidden},
              {"baked salad", "NEW_PA22R_GrilledCSalad_Fry.png", Middle, 12, "salad", Look::Clear},
              {"dough",  "NEW_PA22R_Churros_Raw.png", Middle, 12, "plate", Look::Hidden},
              {"khachapuri", "NEW_PA22R_Churros_Fry.png", Middle, 12, "dough", Look::Clear},
              {"light",  "NEW_FT22_OvenLight.png", {-15, -7}, 13, "here", Look::Clear},
              ovenSmoke({62, 59}),
              {"",       "NEW_FT22_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",       "NEW_FT22_OvenLock.png", {-4, -8}, 14, "here", Look::Locked}},
    .shows = {{0, bake("NEW_FT22_Oven_{place1}_1.png", {.9f})},
              {508, appear("plate") + fry("dough", "khachapuri")},
              {510, appear("plate") + fry("salad", "baked salad")}}};

// Both dishes start from the same grate, which stands on the place itself, and each has its own
// raw and roasted pieces. Raw pieces start Hidden on the grate and the roasted ones start Clear on
// top of the raw, so they share its position. Parts find each other by name: brown("steak", "roast
// steak") needs both strings spelled as in the parts list, and the compiler will not notice a
// slip. Show 0 belongs to no single dish and holds the common sound, while 507 and 509 add their
// own browning. With a count of 2, {piece1} picks pictures 1 and 2. Only this row sets its own
// stockSize.
const CookerRow grill{
    .item = 1002, .dishes = {507, 509},
    .places = {{.id = 20, .chef = {342, 25}, .facing = 2, .picture = "NEW_FT22_Grill_1_1.png", .at = {208, 239},
                .tick = {210, 250}, .bubble = {210, 242}, .ring = {193, 235}, .stock = {{199, 266}, {215, 220}}, .rear = true,
                .finger = {208, 242}},
               {.id = 21, .chef = {418, 74}, .facing = 2, .picture = "NEW_FT22_Grill_1_2.png", .at = {306, 276},
                .tick = {305, 284}, .bubble = {307, 282}, .ring = {295, 273}, .stock = {{293, 300}, {323, 256}}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "FT21GrillWhite.plist", .clipped = true},
              {"grate", "NEW_FT22_Grill_2_{place1}.png", {}, 13, "here"},
              {.name = "steak", .picture = "NEW_RoastStrekRaw_{piece1}.png", .at = {40, 19}, .z = 13, .on = "grate", .look = Look::Hidden,
               .idle = pulses({.99f, .99f}, .1f), .corner = true, .count = 2},
              {"roast steak", "NEW_RoastStrekFry_{piece1}.png", Middle, 13, "steak", Look::Clear},
              {.name = "frites", .picture = "NEW_StrekFritesRaw_{piece1}.png", .at = {50, 19}, .z = 13, .on = "grate", .look = Look::Hidden,
               .idle = pulses({.99f, .99f}, .1f), .corner = true, .count = 2},
              {"roast frites", "NEW_StrekFritesFry_{piece1}.png", Middle, 13, "frites", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3")},
              {507, brown("steak", "roast steak")},
              {509, brown("frites", "roast frites")}},
    .stockSize = 3};

// Karahi and frying pan share these two loops, so a change to the frames shows in 511, 512 and 514
// alike. Both run over frames 1 to 17 with the same step of .1, which keeps raw and fried rice
// alike in length while one gives way to the other. Parts that use them leave the picture empty or
// unset, since the frames supply it. Size and place are set by each cooker: the karahi shrinks the
// rice to .8 at {62, 53}, the pan leaves the scale alone and puts it at {79, 74}. They must be
// declared above both rows that name them.
constexpr Idle RawRice = plays("NEW_FT22_RiceRawFrame_%d.png", 1, 17, .1f), FriedRice = plays("NEW_FT22_RiceFryFrame_%d.png", 1, 17, .1f);

// Both chicken dishes lie on the same rice.
const CookerRow karahi{
    .item = 1004, .dishes = {511, 512, 515, 516},
    .places = {{.id = 23, .chef = {597, 135}, .facing = 2, .picture = "NEW_FT22_DeepPan_1.png", .at = {443, 274}, .z = 14, .anchor = {.5f, 0},
                .tick = {443, 340}, .bubble = {445, 334}, .ring = {416, 310}, .stock = {{446, 350}, {446, 305}}, .rear = true,
                .finger = {444, 343}},
               {.id = 24, .chef = {440, 98}, .facing = 1, .picture = "NEW_FT22_DeepPan_1.png", .at = {555, 296}, .z = 13, .anchor = {.5f, 0},
                .tick = {553, 360}, .bubble = {557, 360}, .ring = {541, 354}, .stock = {{548, 350}, {548, 305}}, .opensAt = 3, .rear = true}},
    .parts = {{"rim",   "NEW_FT22_DeepPan_2.png", Middle, 50},
              {"smoke", "FT22_DeepPanSmoke.plist", {66, 54}, -1, "rim", Look::Stopped},
              {"",      "NEW_FT22_DeepPan_3.png", {61, 67}, 50},
              {"oil",   "PA22R_VarenikiAreDumpling_Oil.png", {61, 67}, 1, "", Look::Hidden},
              {.name = "dumpling", .picture = "PA22R_VarenikiAreDumpling_Raw_{piece1}.png", .z = 1, .on = "oil", .idle = jiggles({0, 1}, .3f), .count = 2},
              {"pelmeni", "PA22R_VarenikiAreDumpling_Fry_{piece1}.png", Middle, 1, "dumpling", Look::Clear},
              {.name = "rice", .at = {62, 53}, .z = 1, .look = Look::Hidden, .idle = RawRice, .scale = {.8f, .8f}},
              {"fried rice", "", Middle, 0, "rice", Look::Clear, FriedRice},
              {.name = "stew", .picture = "PA22R_AntiguaFoodStewedChicken_Raw_{piece1}.png", .at = {15, 15}, .z = 1, .on = "rice",
               .look = Look::Hidden, .idle = jiggles({1, 2}, .2f, 3), .scale = {1.2f, 1.2f}, .corner = true,
               .pivots = {{.3f, .4f}, {.6f, .6f}, {.7f, .4f}, {.1f, .7f}, {.8f, .8f}, {.5f, .5f}}},
              {"stewed", "PA22R_AntiguaFoodStewedChicken_Fry_{piece1}.png", Middle, 1, "stew", Look::Clear},
              {.name = "chicken", .picture = "NEW_PA22R_SlowCookerMoscowChicken_Raw_{piece1}.png", .at = {15, 15}, .z = 1, .on = "rice",
               .look = Look::Hidden, .idle = jiggles({1, 2}, .2f, 3), .scale = {1.2f, 1.2f}, .corner = true, .count = 2},
              {"tender chicken", "NEW_PA22R_SlowCookerMoscowChicken_Fry_{piece1}.png", Middle, 1, "chicken", Look::Clear},
              {.name = "tapas", .picture = "NEW_PA22R_TapasPegan_Raw_{piece1}.png", .at = {15, 25}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f, 1), .scale = {1.2f, 1.2f}, .corner = true, .pivots = {{.5f, .5f}, {.7f, .5f}, {.3f, .5f}}},
              {"warm tapas", "NEW_PA22R_TapasPegan_Fry_{piece1}.png", Middle, 1, "tapas", Look::Clear}},
    .shows = {{0, sound("thick boil_level 2.mp3") + emit("smoke")},
              {511, brown("rice", "fried rice") + brown("chicken", "tender chicken")},
              {512, brown("rice", "fried rice") + brown("stew", "stewed")},
              {515, cook("tapas", "warm tapas", {.2f}, {.8f})},
              {516, brown("oil", "pelmeni")}}};

// ---- On the front table ----

const CookerRow fryer{
    .item = 1007, .dishes = {502, 513, 517},
    .places = {{.id = 29, .chef = {397, 1}, .facing = 1, .picture = "NEW_FT22_Fryer_1.png", .at = {313, 81}, .z = 50,
                .tick = {290, 88}, .bubble = {295, 93}, .ring = {278, 43}, .stock = {{295, 108}, {295, 63}},
                .taps = {218, 11, 153, 140}, .finger = {293, 81}},
               {.id = 30, .chef = {397, 1}, .facing = 1, .picture = "NEW_FT22_Fryer_1.png", .at = {465, 81}, .z = 50,
                .tick = {440, 88}, .bubble = {440, 95}, .ring = {434, 43}, .stock = {{442, 108}, {442, 63}}, .opensAt = 3}},
    .parts = {{"oil", "", {-23, -8}, 50, "here", Look::Shown, plays("NEW_FT22_FryerOil_%d.png", 1, 15, .1f)},
              oilBubbles(),
              fryingBubbles(51),
              {"chicken", "PA22R_ChickenTabaka_Raw.png", {59, 40}, 50, "oil", Look::Hidden, jiggles({1, 1}, .2f, 3)},
              {"tabaka",  "PA22R_ChickenTabaka_Fry.png", Middle, 50, "chicken", Look::Clear},
              {.name = "shrimp", .picture = "NEW_PA22R_MoscowShrimp_Raw_{piece1}.png", .at = {0, 10}, .z = 50, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f, 5), .corner = true, .pivots = {{.5f, .4f}, {.8f, .5f}, {.5f, .7f}, {.3f, .4f}, {.6f, .2f}}},
              {"fried shrimp", "NEW_PA22R_MoscowShrimp_Fry_{piece1}.png", Middle, 50, "shrimp", Look::Clear},
              {.name = "potato", .picture = "NEW_PA22R_MoscowFrenchFry_Raw_{piece1}.png", .at = {0, 5}, .z = 50, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f, 5), .corner = true,
               .pivots = {{.6f, .5f}, {.4f, .8f}, {.2f, .6f}, {.2f, .3f}, {.2f, .5f}, {.8f, .7f}, {.7f, .8f},
                          {.7f, .2f}, {.5f, .7f}, {.6f, .7f}, {.7f, .5f}, {.6f, .4f}, {.4f, .3f}, {.9f, .5f}}},
              {"fries", "NEW_PA22R_MoscowFrenchFry_Fry_{piece1}.png", Middle, 50, "potato", Look::Clear},
              {"front", "NEW_FT22_Fryer_2.png", {}, 51, "here"},
              {"smoke", "FT17_CookerSmoke.plist", {68, 59}, -1, "front", Look::Stopped}},
    .shows = {{0, sizzle()},
              {502, fry("chicken", "tabaka") + comeUp("chicken", {}, {.5f}) + clearUp("chicken", 150, {}, {.2f})},
              {513, fry("shrimp", "fried shrimp") + comeUp("shrimp", {}, {.5f}) + clearUp("shrimp", 150, {}, {.2f})},
              {517, fry("potato", "fries") + comeUp("potato", {}, {.5f}) + clearUp("potato", 150, {}, {.2f})}}};

// The anchor {1, 1} makes .at the far corner of the picture, so the other points of a place have
// smaller numbers: the first pan sits at {750, 182} and its tick at {650, 85}. Shrimp lies on the
// rice and fish on the oil, and both are without a Hidden look of their own because the part under
// them is hidden. That is why 506 browns from "oil" and not from "fish". For 514, rice and shrimp
// get the same .2 and .6 so that they turn together. Sounds are set for each dish, since 514 fries
// louder, and show 0 keeps only the smoke.
const CookerRow fryingPan{
    .item = 1005, .dishes = {505, 506, 514},
    .places = {{.id = 25, .chef = {695, 32}, .facing = 1, .picture = "NEW_FT22_Pan_1.png", .at = {750, 182}, .z = 50, .anchor = {1, 1},
                .tick = {650, 85}, .bubble = {650, 74}, .ring = {630, 36}, .stock = {{625, 82}, {686, 82}}, .finger = {656, 82}},
               {.id = 26, .chef = {875, 23}, .facing = 1, .picture = "NEW_FT22_Pan_1.png", .at = {923, 182}, .z = 50, .anchor = {1, 1},
                .tick = {814, 85}, .bubble = {820, 74}, .ring = {797, 36}, .stock = {{784, 82}, {843, 82}}, .opensAt = 3}},
    .parts = {{"rim",   "NEW_FT22_Pan_2.png", Middle, 10},
              {"smoke", "FT17_CookerSmoke.plist", {75, 63}, -1, "rim", Look::Stopped},
              {"rice",  "", {79, 74}, 1, "", Look::Hidden, RawRice},
              {"fried rice", "", Middle, 0, "rice", Look::Clear, FriedRice},
              {.name = "shrimp", .picture = "NEW_RiceShrimpRaw_{piece1}.png", .at = {}, .on = "rice", .idle = jiggles({.05f, .05f}, .3f, 10),
               .corner = true, .pivots = {{.9f, .5f}, {.7f, .3f}, {.4f, .8f}, {.55f, .5f}, {.2f, .4f}, {.5f, .2f}, {.5f, .5f}}},
              {"fried shrimp", "NEW_RiceShrimpFry_{piece1}.png", Middle, 0, "shrimp", Look::Clear},
              {.name = "salad", .picture = "NEW_PA22R_NicoiseSaladSeared_Raw_{piece1}.png", .at = {13, 26}, .look = Look::Hidden,
               .idle = pulses({.99f, 1.01f}, .2f), .corner = true, .count = 2},
              {"seared salad", "NEW_PA22R_NicoiseSaladSeared_Fry_{piece1}.png", Middle, 0, "salad", Look::Clear},
              {"oil",   "", {73, 66}, 1, "", Look::Hidden, plays("PA22R_FishOilFrame_%d.png", 1, 16, .1f)},
              {.name = "fish", .picture = "PA22R_Fish_Raw_{piece1}.png", .at = {}, .on = "oil", .idle = rocks(2, .5f), .corner = true, .count = 3},
              {"fried fish", "PA22R_Fish_Fry_{piece1}.png", Middle, 0, "fish", Look::Clear}},
    .shows = {{0, emit("smoke")},
              {505, sound("soft fry_level 1.mp3") + brown("salad", "seared salad")},
              {506, sound("soft fry_level 1.mp3") + brown("oil", "fried fish")},
              {514, sound("impact fry_level 2.mp3") + cook("rice", "fried rice", {.2f}, {.6f}) + cook("shrimp", "fried shrimp", {.2f}, {.6f})}}};

// Nothing is carried here: the feed is Tap and the recipe of 503 is empty, so the place needs no
// stock points. There is one pot, with no opensAt of its own; the machine table opens it at level
// 13. The soup looks the same raw or done, so there are no raw and cooked parts to swap, and the
// 503 show only adds the boiling sound. The frames are Shown from the start, and the smoke is not
// marked Stopped as in the pan and fryer, so no show has to emit it. The anchor {.5f, .1f} puts
// .at near the foot of the pot, well below the tick at 167.
const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {503},
    .places = {{.id = 22, .chef = {981, 70}, .facing = 2, .picture = "NEW_FT22_Soup_1.png", .at = {1031, 20}, .z = 50, .anchor = {.5f, .1f},
                .tick = {1035, 167}, .bubble = {1043, 167}, .ring = {1023, 121}, .finger = {1031, 108}}},
    .parts = {{"",    "", {119, 158}, 0, "", Look::Shown, plays("NEW_FT22_SoupFrame_%d.png", 1, 16, .1f)},
              {"rim", "NEW_FT22_Soup_2.png", Middle, 5},
              {"",    "FT17_CookerSmoke.plist", {90, 136}, -1, "rim"}},
    .shows = {{503, sound("soup boil_level 2.mp3")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 33, .chef = {872, 179}, .facing = 2, .picture = "NEW_FT22_Common_StoragePlate.png", .at = {818, 270}, .z = 11,
                .tick = {818, 270}, .rear = true},
               {.id = 34, .chef = {956, 190}, .facing = 1, .picture = "NEW_FT22_Common_StoragePlate.png", .at = {926, 279}, .z = 11,
                .tick = {926, 279}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// Each raw id must match one in the truck's raws table, because recipes ask for ingredients by
// that id. The shelf holds just what the open dishes need: cheese, chicken, fish and momos are
// absent, so opening a dish such as 502 also takes an entry here for raw 53. Several items share
// one spot for the chef, for example {275, 52} for avocado, egg, masala and potato, so moving that
// spot means changing four entries. C++ does not let named and positional fields mix in one entry,
// so the avocado and rice, which set z, name all their fields. The donut plate ends in dish id 501
// because it skips the cookers.
const ShelfRow shelf{.raws = {
    {.raw = 51, .name = "Avocado", .at = {64, 358}, .chef = {275, 52}, .facing = 2, .z = 13},
    {54, "Egg", {189, 377}, {275, 52}, 2},
    {55, "Veg Masala", {57, 460}, {275, 52}, 2},
    {56, "Potato", {192, 494}, {275, 52}, 2},
    {58, "Dough", {878, 379}, {952, 179}, 1},
    {59, "Meat", {1084, 529}, {973, 199}, 1},
    {.raw = 61, .name = "Rice", .at = {1031, 284}, .chef = {973, 199}, .z = 10},
    {62, "Shrimp", {1082, 405}, {973, 199}, 1},
    {63, "Donut Plate", {720, 364}, {780, 183}, 2, 501}}};  // donuts, ready to be served

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen22{
    .truck = 22,
    .chefAt = {552, 118}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck22_BGBack.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck22_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck22_BGFrontTop2.png", {568, 320}, 11},
                {.picture = "NEW_FT22_DeepPan_Stove.png", .at = {485, 311}, .z = 12, .item = 1004, .fromLevel = 1},
                {"", "RA_NEW_PATruck22_BGFrontTop.png", {568, 320}, 50},
                {.picture = "FT22_Pan_Stove.png", .at = {736, 33}, .z = 50, .item = 1005, .fromLevel = 1},
                {.picture = "FT22_Fryer_Stove.png", .at = {345, -25}, .z = 50, .item = 1007, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {756, 159}, .facing = 2, .picture = "NEW_PATruck22_Dustbeen.png", .at = {688, 211}, .z = 10,
                .anchor = {.5f, 0}, .tick = {695, 255}, .rear = true},
    .stations = {oven, grill, soupPot, karahi, fryer, fryingPan, storage, shelf},
    .customerTapsAbove = 395,
    .lessons = {{509, {56, 59, 1002, 1002, ServeStep}},
                {510, {51, 55, 1001, 1001, ServeStep}},
                {514, {61, 62, 1005, 1005, ServeStep}}},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
