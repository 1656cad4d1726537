// Truck 24, Halloween: food with eyes, legs and fangs. A tap starts the soup and the punch. Meatballs, sushi,
// pizza and sandwiches are off the menu, and the frying pan with them.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// What bakes lies behind the door.
const CookerRow oven{
    .item = 1001, .dishes = {517, 510, 506},
    .places = {{.id = 27, .chef = {737, 168}, .facing = 2, .picture = "NEW_FT24_Oven_1_2.png", .at = {618, 225}, .z = 14,
                .tick = {616, 222}, .bubble = {618, 218}, .ring = {614, 215}, .stock = {{632, 243}, {598, 204}}, .rear = true},
               {.id = 28, .chef = {612, 133}, .facing = 1, .picture = "NEW_FT24_Oven_2_2.png", .at = {719, 251}, .z = 14,
                .tick = {722, 245}, .bubble = {725, 242}, .ring = {734, 242}, .stock = {{740, 266}, {705, 225}}, .opensAt = 3, .rear = true}},
    .parts = {{"embers",  "FT24_OvenBackLight_{place1}.png", {-6, 2}, 11, "here", Look::Clear},
              {"pumpkin", "NEW_PA24R_GhoulPumpkin_Raw.png", {-16, -1}, 11, "here", Look::Hidden},
              {"ghoul",   "NEW_PA24R_GhoulPumpkin_Fry.png", Middle, 0, "pumpkin", Look::Clear},
              {"pizza",   "PA24R_MonsterPizza_Raw.png", {-16, -1}, 11, "here", Look::Hidden},
              {"monster", "PA24R_MonsterPizza_Fry.png", Middle, 0, "pizza", Look::Clear},
              {"bread",   "NEW_PA24R_SpiderBread_Raw.png", {-16, -1}, 11, "here", Look::Hidden},
              {"spider",  "NEW_PA24R_SpiderBread_Fry.png", Middle, 0, "bread", Look::Clear},
              {"light",   "FT24_OvenLight.png", {-6, 2}, 13, "here", Look::Clear},
              ovenSmoke({62, 59}),
              {"",        "NEW_FT24_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",        "OvenCommonLock.png", {-3, -3}, 14, "here", Look::Locked}},
    .shows = {{0, bake("NEW_FT24_Oven_{place1}_1.png", {.9f}, 100)},
              {506, brown("pumpkin", "ghoul", {.1f})},
              {510, brown("bread", "spider", {.1f})},
              {517, brown("pizza", "monster", {.1f})}}};

// Both places share one fire on the grill table.
const CookerRow grill{
    .item = 1002, .dishes = {513, 509},
    .places = {{.id = 20, .chef = {498, 110}, .facing = 2, .picture = "NEW_FT24_Grill_Tabel_Fire.png", .at = {388, 239},
                .tick = {333, 277}, .bubble = {330, 276}, .ring = {320, 270}, .stock = {{321, 301}, {334, 256}}, .rear = true,
                .taps = {270, 231, 114, 100}, .finger = {335, 278}},
               {.id = 21, .chef = {306, 38}, .facing = 1, .picture = "NEW_FT24_Grill_Tabel_Fire.png", .at = {388, 239},
                .tick = {436, 312}, .bubble = {435, 310}, .ring = {428, 311}, .stock = {{435, 334}, {440, 285}}, .opensAt = 3, .rear = true,
                .look = Look::Clear, .taps = {384, 250, 116, 114}}},
    .parts = {{.picture = "FT24GrillYellow.plist", .clipped = true, .place = 0},
              {.picture = "NEW_FT24_Grill_Tabel_Net.png", .z = 14, .place = 0},
              {.name = "grate", .at = {330, 276}, .z = 13, .on = "kitchen", .place = 0},
              {.name = "grate", .at = {436, 310}, .z = 13, .on = "kitchen", .place = 1},
              {"burger", "NEW_PA24R_CreepyBurgerRaw.png", {}, 0, "grate", Look::Hidden, pulses({.98f, .98f}, .2f)},
              {"grilled burger", "NEW_PA24R_CreepyBurgerFry.png", Middle, 14, "burger", Look::Clear},
              {"brothers", "NEW_PA24R_BleedingBrothers_Raw.png", {10, -38}, 0, "grate", Look::Hidden, pulses({1, .98f}, .2f), {.5f, 0}},
              {"grilled brothers", "NEW_PA24R_BleedingBrothers_Fry.png", Middle, 14, "brothers", Look::Clear},
              {"", "NEW_FT24Grill_Lock_{place1}.png", {387, 286}, 13, "", Look::Locked}},
    .shows = {{0, sound("bbq_level 1.mp3")},
              {509, brown("brothers", "grilled brothers", {.1f})},
              {513, brown("burger", "grilled burger", {.1f})}},
    .stockSize = 3};

// The boiler and the karahi both use this for their "water" parts, so new frames or another pace
// change both. The %d runs from 1 to 16, and at .1 a frame one round takes 1.6; the karahi's broth
// and oil have 17 frames and take 1.7. The boiler scales the water to .6 to fit its smaller mouth,
// while the karahi leaves the scale alone. The idle gives only the motion: both parts start
// hidden, and a dish brings the water up with appear("water"). It must stay above the two tables
// that use it.
constexpr Idle BoilingWater = plays("NEW_PA24R_SpookyNoodles_Water_%d.png", 1, 16, .1f);

// Item ids belong to a truck: 1008 is a cooker here, but the storage plates on truck 23. The entry
// for key 0 gives the boiling sound and the smoke that both dishes need. Only 516 makes the water
// appear; 504 shows its noodle picture without it. The rice has a count of 2, and the sushi on it
// uses the same {piece1} without a count, so Raw_1 pairs with Fry_1 and Raw_2 with Fry_2. The food
// at z 1 lies below the rim at z 10 and so looks as if it were inside the pot.
const CookerRow boiler{
    .item = 1008, .dishes = {516, 504},
    .places = {{.id = 26, .chef = {682, 164}, .facing = 2, .picture = "NEW_FT24_Steamer_1.png", .at = {593, 295}, .z = 15, .anchor = {.5f, 0},
                .tick = {570, 356}, .bubble = {574, 355}, .ring = {558, 346}, .stock = {{578, 370}, {580, 326}}, .rear = true,
                .finger = {573, 352}}},
    .parts = {{"rim",   "NEW_FT24_Steamer_2.png", Middle, 10},
              {"smoke", "FT17_CookerSmoke.plist", {60, 60}, -1, "rim", Look::Stopped},
              {.name = "water", .at = {58, 56}, .z = 1, .look = Look::Hidden, .idle = BoilingWater, .scale = {.6f, .6f}},
              {.name = "rice", .picture = "PA24R_HauntedSushi_Raw_{piece1}.png", .at = {58, 62}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({2, 2}, .3f), .count = 2},
              {"sushi",   "PA24R_HauntedSushi_Fry_{piece1}.png", Middle, 0, "rice", Look::Clear},
              {"noodles", "NEW_PA24R_SpookyNoodles_Raw.png", {55, 60}, 1, "", Look::Hidden, jiggles({1, 2}, .3f)},
              {"boiled noodles", "NEW_PA24R_SpookyNoodles_Fry.png", Middle, 0, "noodles", Look::Clear}},
    .shows = {{0, sound("thick boil_level 2.mp3") + emit("smoke")},
              {504, cook("noodles", "boiled noodles", {.1f}, {.6f})},
              {516, appear("water") + brown("rice", "sushi")}}};

// The anchor {1, 0} puts the lower right corner of the picture at {761, 289}. The pan therefore
// spreads to the left and upwards, and the tick, bubble, ring, stock and finger all have a smaller
// x and a larger y than that corner. If the pan moves, they have to be moved too, as they are
// places on the screen and not offsets. The six meatballs share one offset and differ by the
// number in {piece1}. They need the explicit count because they have no list of pivots; the fried
// part on top follows them without one.
const CookerRow fryingPan{
    .item = 1005, .dishes = {518, 502},
    .places = {{.id = 25, .chef = {591, 130}, .facing = 1, .picture = "FT24_Pan_1.png", .at = {761, 289}, .z = 15, .anchor = {1, 0},
                .tick = {680, 358}, .bubble = {687, 360}, .ring = {690, 368}, .stock = {{670, 378}, {692, 336}}, .rear = true,
                .finger = {673, 361}}},
    .parts = {{"rim",      "FT24_Pan_2.png", Middle, 10},
              {"smoke",    "FT17_CookerSmoke.plist", {44, 71}, -1, "rim", Look::Stopped},
              {"sandwich", "PA24R_CruelSandwich_Raw.png", {45, 71}, 1, "", Look::Hidden, jiggles({3, 3}, .5f)},
              {"toasted",  "PA24R_CruelSandwich_Fry.png", Middle, 0, "sandwich", Look::Clear},
              {.name = "meatball", .picture = "PA24R_SmilingMeatballsNRice_Raw_{piece1}.png", .at = {3, 35}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({2, 2}, .3f), .corner = true, .count = 6},
              {"fried meatball", "PA24R_SmilingMeatballsNRice_Fry_{piece1}.png", Middle, 0, "meatball", Look::Clear}},
    .shows = {{0, sound("impact fry_level 2.mp3") + emit("smoke")},
              {502, brown("meatball", "fried meatball")},
              {518, brown("sandwich", "toasted")}}};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {511},
    .places = {{.id = 22, .chef = {253, 13}, .facing = 2, .picture = "NEW_FT24_SoupPot_1.png", .at = {74, 6}, .z = 50, .anchor = {.5f, 0},
                .tick = {68, 160}, .bubble = {70, 165}, .ring = {66, 148}, .finger = {73, 155}}},
    .parts = {{"",    "", {89, 150}, 0, "", Look::Shown, plays("NEW_FT24_SoupFrame_%d.png", 1, 16, .1f)},
              {"rim", "NEW_FT24_SoupPot_2.png", Middle, 5},
              {"",    "FT17_CookerSmoke.plist", {90, 136}, -1, "rim"}},
    .shows = {{511, sound("soup boil_level 2.mp3")}}};

// The chef serves both fryers from one spot, {362, 4}, and only turns: facing 2 for the one at x
// 278, facing 1 for the one at 433. The oil is shown from the start, so the dishes hang on it and
// need no appear step. Meatballs and fingers give no count, since their four and two pivots
// already say how many pieces there are. The front at z 51 covers the oil at 50, so food seems to
// sink behind the rim. The smoke starts stopped and no show names it; sizzle() gets no part names,
// so keep the existing ones.
const CookerRow deepFryer{
    .item = 1007, .dishes = {515, 512, 507},
    .places = {{.id = 29, .chef = {362, 4}, .facing = 2, .picture = "NEW_FT24_Fryer_1.png", .at = {278, 60}, .z = 50,
                .tick = {275, 74}, .bubble = {275, 80}, .ring = {247, 33}, .stock = {{242, 80}, {305, 80}}, .finger = {277, 71}},
               {.id = 30, .chef = {362, 4}, .facing = 1, .picture = "NEW_FT24_Fryer_1.png", .at = {433, 59}, .z = 50,
                .tick = {430, 74}, .bubble = {430, 80}, .ring = {411, 33}, .stock = {{403, 80}, {462, 80}}, .opensAt = 3}},
    .parts = {{"oil", "", {61, 68}, 50, "", Look::Shown, plays("NEW_FT24_FryerOil_%d.png", 1, 17, .1f)},
              oilBubbles(),
              fryingBubbles(50),
              {"tikki", "NEW_PA24R_TerrorTikki_Raw.png", {62, 52}, 1, "oil", Look::Hidden, jiggles({1, 3}, .3f)},
              {"fried tikki", "NEW_PA24R_TerrorTikki_Fry.png", Middle, 50, "tikki", Look::Clear},
              {.name = "meatball", .picture = "PA24R_BloodMeatballs_Raw_{piece1}.png", .at = {15, 10}, .z = 1, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 2}, .3f, 5), .corner = true, .pivots = {{.48f, .75f}, {.25f, .45f}, {.78f, .54f}, {.55f, .25f}}},
              {"fried meatball", "PA24R_BloodMeatballs_Fry_{piece1}.png", Middle, 0, "meatball", Look::Clear},
              {.name = "finger", .picture = "NEW_PA24R_WitchFingers_Raw2_{piece1}.png", .at = {15, 5}, .z = 1, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 2}, .3f, 5), .corner = true, .pivots = {{.5f, .6f}, {.6f, .4f}}},
              {"fried finger", "NEW_PA24R_WitchFingers_Fry2_{piece1}.png", Middle, 0, "finger", Look::Clear},
              {"front", "NEW_FT24_Fryer_2.png", {}, 51, "here"},
              {"smoke", "FT23_FryerSmoke.plist", {64, 76}, -1, "front", Look::Stopped}},
    .shows = {{0, sizzle()},
              {507, brown("finger", "fried finger") + comeUp("finger", {}, {.7f}) + clearUp("finger", 100, {}, {.3f})},
              {512, brown("meatball", "fried meatball") + comeUp("meatball", {}, {.7f}) + clearUp("meatball", 100, {}, {.3f})},
              {515, brown("tikki", "fried tikki") + comeUp("tikki", {}, {.7f}) + clearUp("tikki", 150, {}, {.3f})}}};

// Three liquids lie hidden at the same spot, and each dish must bring up only its own: broth for
// 508, oil for 505, water for 501. Pumpkin and eggs are parts of their own, so their shows need
// both an appear for the liquid and a brown for the food. The avocado hangs on the oil and is not
// hidden itself, so brown("oil", "fried avocado") brings up oil and raw pieces together. Liquids
// and loose food share z 1, which leaves only their order in the list to tell them apart; keep
// each liquid above its food.
const CookerRow karahi{
    .item = 1004, .dishes = {508, 505, 501},
    .places = {{.id = 23, .chef = {626, 3}, .facing = 1, .picture = "NEW_FT24_DeepPan_1.png", .at = {643, 7}, .z = 52, .anchor = {.5f, .2f},
                .tick = {640, 78}, .bubble = {645, 83}, .ring = {596, 25}, .stock = {{612, 80}, {676, 80}}, .finger = {642, 74}},
               {.id = 24, .chef = {770, 9}, .facing = 1, .picture = "NEW_FT24_DeepPan_1.png", .at = {834, 7}, .z = 52, .anchor = {.5f, .2f},
                .tick = {835, 78}, .bubble = {836, 85}, .ring = {800, 21}, .stock = {{800, 80}, {864, 80}}, .opensAt = 3}},
    .parts = {{"",        "NEW_FT24_DeepPan_3.png", Middle, -1},
              {"broth",   "", {94, 102}, 1, "", Look::Hidden, plays("PA24R_ScreamingPumpkin_Frame_%d.png", 1, 17, .1f)},
              {"pumpkin", "PA24R_ScreamingPumpkin_Raw.png", {94, 98}, 1, "", Look::Hidden, jiggles({2, 2}, .3f)},
              {"soft pumpkin", "PA24R_ScreamingPumpkin_Fry.png", Middle, 0, "pumpkin", Look::Clear},
              {"oil",     "", {94, 102}, 1, "", Look::Hidden, plays("NEW_PA24R_WatchingAvocado_Frame_%d.png", 1, 17, .1f)},
              {.name = "avocado", .picture = "NEW_PA24R_WatchingAvocado_Raw_{piece1}.png", .at = {0, -7}, .z = 1, .on = "oil",
               .idle = jiggles({2, 2}, .3f), .corner = true, .count = 4},
              {"fried avocado", "NEW_PA24R_WatchingAvocado_Fry_{piece1}.png", Middle, 0, "avocado", Look::Clear},
              {"water",   "", {94, 102}, 1, "", Look::Hidden, BoilingWater},
              {"eggs",    "NEW_WickedNoodleEggsRaw.png", {95, 122}, 1, "", Look::Hidden, jiggles({2, 2}, .3f)},
              {"boiled eggs", "NEW_WickedNoodleEggsFry.png", Middle, 0, "eggs", Look::Clear},
              {"rim",     "NEW_FT24_DeepPan_2.png", Middle, 50},
              {"smoke",   "FT17_CookerSmoke.plist", {96, 91}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {501, sound("soft boil_level 1.mp3") + appear("water") + brown("eggs", "boiled eggs")},
              {505, sound("soft fry_level 1.mp3") + brown("oil", "fried avocado")},
              {508, sound("soft fry_level 1.mp3") + appear("broth") + brown("pumpkin", "soft pumpkin")}}};

// The lowest quarter of a glass is its stem.
const PourerRow punch{
    .item = 1006, .dishes = {503}, .whileBusy = WhileBusy::ToSource,
    .source = {.id = 31, .chef = {980, 86}, .facing = 1, .picture = "NEW_FT24_Juice_1.png", .at = {1091, 53}, .z = 51, .anchor = {.5f, 0},
               .tick = {1096, 177}, .ring = {1098, 127}, .finger = {1083, 158}},
    .glasses = {{.id = 32, .chef = {980, 86}, .facing = 1, .picture = "NEW_PA24R_GlassLiq_1.png", .at = {1025, 132}, .z = 50,
                 .anchor = {.5f, 0}, .tick = {1020, 184}, .finger = {1025, 182}},
                {.id = 33, .chef = {980, 86}, .facing = 1, .picture = "NEW_PA24R_GlassLiq_1.png", .at = {986, 99}, .z = 52,
                 .anchor = {.5f, 0}, .tick = {983, 150}, .opensAt = 3}},
    .parts = {{"", "NEW_FT24_Juice_2.png", Middle, -1}},
    .glassParts = {{.name = "drink", .picture = "NEW_PA24R_GlassLiq_2.png", .z = 51, .look = Look::Ready, .gauge = true, .full = 25},
                   {"", "NEW_PA24R_GlassLiq_3.png", Middle, 51}},
    .pourShow = sound("tea pour_level 1.mp3"),
    .glassShow = {{Do::Appear, "drink"}, {Do::Fill, "drink"}},
    .fill = Fill::InTurn, .noSpace = {1000, 162}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {447, 80}, .facing = 2, .picture = "NEW_FT24_Common_StoragePlate.png", .at = {916, 271}, .z = 10,
                .tick = {916, 271}, .rear = true},
               {.id = 35, .chef = {542, 120}, .facing = 2, .picture = "NEW_FT24_Common_StoragePlate.png", .at = {1022, 265}, .z = 10,
                .tick = {1022, 265}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// Raw ids are local to a truck: 51 is avocado here and fish on truck 23. Raw 63 gives dish 514
// directly, and no cooker or pourer in this kitchen lists that dish, so the shelf is its only
// source. That entry names all its fields, because C++ does not let one list mix named and
// positional values, and it alone sets a z. The chef's spot and facing go together: for the meat
// at x 882 he stands at 819 and faces 1, for the dough rolls at 748 he stands at 873 and faces 2.
// Move a raw past him and the facing must change.
const ShelfRow shelf{.raws = {
    {51, "Avocado", {175, 479}, {302, 48}, 2},
    {52, "Egg", {184, 355}, {302, 48}, 2},
    {54, "Noodles", {61, 330}, {302, 48}, 2},
    {55, "Pumpkin", {60, 485}, {302, 48}, 2},
    {57, "Bread", {1086, 497}, {932, 174}, 1},
    {58, "Cheese", {1082, 384}, {932, 174}, 1},
    {59, "Meat", {882, 386}, {819, 188}, 1},
    {62, "Dough Rolls", {748, 358}, {873, 192}, 2},
    {.raw = 63, .name = "Laughing Apples", .at = {205, 230}, .chef = {302, 48}, .facing = 2, .dish = 514, .z = 14}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen24{
    .truck = 24,
    .chefAt = {610, 98}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck24_BGBack.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck24_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck24_BGFrontTop2.png", {568, 320}, 11},
                {"", "NEW_FT24_Grill_Tabel.png", {388, 239}, 11},
                {"", "NEW_PATruck24_Tabel.png", {209, 143}, 11},
                {"", "RA_NEW_PATruck24_BGFrontTop.png", {568, 320}, 50},
                {.picture = "NEW_FT24_FryerStove_1.png", .at = {348, 40}, .z = 50, .item = 1007, .fromLevel = 1},
                {.picture = "NEW_FT24_FryerStove_2.png", .at = {348, 40}, .z = 53, .item = 1007, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {891, 181}, .facing = 2, .picture = "NEW_PATruck24_Dustbeen.png", .at = {809, 232}, .z = 10,
                .anchor = {.5f, 0}, .tick = {813, 270}, .rear = true},
    .stations = {oven, grill, soupPot, punch, karahi, deepFryer, fryingPan, boiler, storage, shelf},
    .customerTapsAbove = 350,
    .uncountedDishes = {503},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
