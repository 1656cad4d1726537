// Truck 28, Kite Festival: Indian sweets and snacks. The shelf feeds the machines, and a tap sets the soup
// pot boiling. Lemon rice, lentil vada, vermicelli and laddoos are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// What bakes lies behind the door.
const CookerRow oven{
    .item = 1001, .feed = Feed::Shelf, .dishes = {517},
    .places = {{.id = 20, .chef = {792, 156}, .facing = 2, .picture = "NEW2_FT28_Oven_1_2.png", .at = {723, 252}, .z = 14,
                .tick = {722, 248}, .bubble = {720, 252}, .ring = {693, 198}, .rear = true, .finger = {724, 252}}},
    .parts = {{"embers", "NEWFT28_OvenBackLight_1.png", {720, 248}, 12, "kitchen", Look::Clear},
              {"barfi",  "NEW2_P28_CoconutBarfi_1.png", {711, 253}, 13, "kitchen", Look::Hidden},
              {"",       "NEW2_P28_CoconutBarfi_2.png", Middle, 13, "barfi"},
              {"piece",  "NEW2_P28_CoconutBarfi_3.png", Middle, 13, "barfi"},
              {"baked",  "NEW2_P28_CoconutBarfi_4.png", Middle, 13, "piece", Look::Clear},
              {"light",  "NEW2_OvenLightCommon.png", {720, 248}, 13, "kitchen", Look::Clear},
              {"smoke",  "FT13_OvenSmoke.plist", {66, 44}, 0, "", Look::Stopped},
              {"",       "NEW2_FT28_Oven_1_1.png", {723, 252}, 14, "", Look::Locked},
              {"",       "NEW2_FT28_OvenLock.png", {719, 248}, 14, "", Look::Locked}},
    .shows = {{517, bake("NEW2_FT28_Oven_1_1.png", {1, -.05f}, 100) + fry("barfi", "baked")}}};

// The lid is thrown off by the steam.
const CookerRow cooker{
    .item = 1002, .feed = Feed::Shelf, .dishes = {508, 516},
    .places = {{.id = 22, .chef = {378, 62}, .facing = 2, .picture = "NEW2_FT28_Cooker_1.png", .at = {269, 217}, .z = 12,
                .anchor = {.5f, .2f}, .tick = {270, 297}, .bubble = {274, 298}, .ring = {246, 255}, .rear = true, .finger = {274, 300}}},
    .parts = {{"",           "NEW2_FT28_Cooker_2.png", Middle, 1},
              {"vermicelli", "NEWP28_SavaiyaMaking_Raw.png", {63, 85}, 2, "", Look::Hidden},
              {"",           "NEWP28_SavaiyaMaking_Fry.png", Middle, 0, "vermicelli"},
              {"vegetables", "NEW2_P28_UndhiyuMaking_Raw.png", {75, 104}, 2, "", Look::Hidden},
              {"",           "NEW2_P28_UndhiyuMaking_Fry.png", Middle, 0, "vegetables"},
              {"steam",      "P28_RiceCookerOpenSmoke.plist", {63, 85}, 10, "", Look::Stopped},
              {"",           "NEW2_FT28_Cooker_3.png", Middle, 50},
              {"lid",        "NEW2_FT28_Cooker_4.png", Middle, 50}},
    .shows = {{0, sound("thick boil_level 2.mp3", {.9f}) + work("", pulses({1, .9f}, .15f), {}, {.9f}) + emit("steam", {.9f}, {.1f}) +
                      ShowSteps{{Do::Effect, "rice boil release_level 1.mp3", {.9f}},
                                {Do::Move, "lid", {.9f}, {0, .2f}, {20, 20}}, {Do::Vanish, "lid", {.9f, .2f}}}},
              {508, appear("vegetables")},
              {516, appear("vermicelli")}}};

// Its one place is an area to tap over the oil.
const CookerRow deepFryer{
    .item = 1006, .feed = Feed::Shelf, .dishes = {507, 509},
    .places = {{.id = 28, .chef = {597, 125}, .facing = 2, .picture = "NEW2_FT28_Fryer_Tap.png", .at = {492, 303}, .z = 52,
                .tick = {487, 307}, .bubble = {495, 303}, .ring = {423, 277}, .rear = true, .look = Look::Clear, .finger = {492, 303}}},
    .parts = {{"",      "NEW2_FT28_FryerOil_1.png", {484, 292}, 11, "kitchen"},
              {"oil",   "NEW2_P28_FryerOilAnim_1.png", {488, 298}, 11, "kitchen", Look::Shown, plays("NEW2_P28_FryerOilAnim_%d.png", 1, 14, .1f)},
              oilBubbles(),
              fryingBubbles(),
              {.name = "lentil vada", .picture = "NEWP28_AmaVdaiMaking_ItemBack.png", .at = {488, 298}, .z = 12, .on = "kitchen",
               .look = Look::Hidden, .scale = {.8f, .8f}},
              {.name = "ball", .picture = "NEWP28_AmaVdaiMaking_Raw{piece1}.png", .on = "lentil vada", .idle = jiggles({3, 2}, .2f), .count = 3},
              {"fried ball", "NEWP28_AmaVdaiMaking_Fry{piece1}.png", Middle, 0, "ball", Look::Clear},
              {.name = "vada", .picture = "NEW2_P28_UlunduVadaiMaking_ItemBack.png", .at = {488, 298}, .z = 12, .on = "kitchen",
               .look = Look::Hidden, .scale = {.8f, .8f}},
              {.name = "ring", .picture = "NEW2_P28_UlunduVadaiMaking_Raw{piece1}.png", .on = "vada", .idle = jiggles({3, 2}, .2f), .count = 2},
              {"fried ring", "NEW2_P28_UlunduVadaiMaking_Fry{piece1}.png", Middle, 0, "ring", Look::Clear},
              {"",      "NEW2_FT28_Fryer_1.png", {484, 292}, 14, "kitchen"},
              {"front", "NEW2_FT28_Fryer_2.png", {484, 292}, 14, "kitchen"},
              {"smoke", "FT23_FryerSmoke.plist", {115, 80}, 0, "front", Look::Stopped},
              {"",      "NEW2_FT28_Fryer1_Lock.png", {482, 308}, 14, "", Look::Locked}},
    .shows = {{0, sizzle()},
              {507, fry("vada", "fried ring") + ShowSteps{{Do::Scale, "vada", {}, {.5f}, {1, 1}}, {Do::FadeIn, "ring", {}, {.3f}}}},
              {509, fry("lentil vada", "fried ball") + ShowSteps{{Do::Scale, "lentil vada", {}, {.5f}, {1, 1}}, {Do::FadeIn, "ball", {}, {.3f}}}}}};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {510},
    .places = {{.id = 21, .chef = {277, 45}, .facing = 2, .picture = "NEW2_PA28SoupPot_1.png", .at = {75, 82}, .z = 50,
                .anchor = {.4f, .2f}, .tick = {81, 196}, .bubble = {81, 202}, .ring = {69, 203}, .finger = {81, 197}}},
    .parts = {{"",      "NEW2_P28_BasundiAnim_1.png", {90, 158}, 0, "", Look::Shown, plays("NEW2_P28_BasundiAnim_%d.png", 1, 14, .1f)},
              {"front", "NEW2_PA28SoupPot_2.png", Middle, 5},
              {"",      "FT17_CookerSmoke.plist", {92, 150}, 0, "front"}},
    .shows = {{510, sound("soup boil_level 2.mp3")}}};

// The stove is one picture for both pans, standing between them at 712, so it is tied to place 0;
// without .place it would be made once more for the second pan. The other parts belong to both.
// The rice and the kheer run through the same frames at the same speed, so while one turns into
// the other their movement matches; change both calls together. For 514 the chakli hangs on the
// oil and the crisp one on the chakli, so fry is given "oil" to bring in the whole chain, and a
// separate step fades the four raw pieces in. Show 0 holds the smoke for either dish.
const CookerRow karahi{
    .item = 1004, .feed = Feed::Shelf, .dishes = {514, 506},
    .places = {{.id = 24, .chef = {583, 42}, .facing = 1, .picture = "NEW2_FT28_DeepPan_1.png", .at = {608, 3}, .z = 52,
                .anchor = {.5f, 0}, .tick = {607, 89}, .bubble = {605, 93}, .ring = {563, 38}, .finger = {608, 78}},
               {.id = 25, .chef = {790, 42}, .facing = 1, .picture = "NEW2_FT28_DeepPan_1.png", .at = {809, 4}, .z = 52,
                .anchor = {.5f, 0}, .tick = {807, 89}, .bubble = {805, 93}, .ring = {764, 38}, .opensAt = 3}},
    .parts = {{.picture = "NEW2_FT28DepPanStove_1.png", .at = {712, 53}, .z = 50, .on = "kitchen", .place = 0},
              {"rice",    "NEW2_P28_RiceKheerAnim_Raw1.png", {85, 80}, 2, "", Look::Hidden, plays("NEW2_P28_RiceKheerAnim_Raw%d.png", 1, 14, .1f)},
              {"kheer",   "NEW2_P28_RiceKheerAnim_Fry1.png", Middle, 0, "rice", Look::Clear, plays("NEW2_P28_RiceKheerAnim_Fry%d.png", 1, 14, .1f)},
              {"oil",     "NEW2_P28_DeepPanOilAnim_1.png", {84, 75}, 2, "", Look::Hidden, plays("NEW2_P28_DeepPanOilAnim_%d.png", 1, 14, .1f)},
              {.name = "chakli", .picture = "NEW2_P28_ChakaliMaking_Raw{piece1}.png", .z = 1, .on = "oil", .idle = jiggles({3, 2}, .2f), .count = 4},
              {"crisp",   "NEW2_P28_ChakaliMaking_Fry{piece1}.png", Middle, 0, "chakli", Look::Clear},
              fryingBubbles(3),
              {"rim",     "NEW2_FT28_DeepPan_2.png", Middle, 50},
              {"smoke",   "FT17_CookerSmoke.plist", {81, 76}, 0, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {506, sound("soft boil_level 1.mp3") + fry("rice", "kheer")},
              {514, sound("pan deep fry_level 1.mp3") + emit("bubbles") + fry("oil", "crisp") + ShowSteps{{Do::FadeIn, "chakli", {}, {.3f}}}}}};

// The two dishes have separate chains, so one can stay hidden while the other cooks. The rice
// carries its shadow and its lemon-coloured finish. The dough carries a ring of oil at -1, behind
// it and scaled to .87, and the finished puran poli; as they hang on the dough, they rock with it
// and need no step of their own to appear. Show 0 gives the smoke to both. The stove is a part
// here, on the kitchen at z 50, under the pan at 52. The lesson for 501 in kitchen28 names item
// 1005, so a new item number must be changed there too.
const CookerRow fryPan{
    .item = 1005, .feed = Feed::Shelf, .dishes = {504, 501},
    .places = {{.id = 26, .chef = {459, 24}, .facing = 2, .picture = "NEW2_FT28PanStove_Pan_1.png", .at = {381, 95}, .z = 52,
                .tick = {377, 87}, .bubble = {375, 83}, .ring = {324, 50}}},
    .parts = {{"",      "NEW2_FT28PanStove_1.png", {359, 55}, 50, "kitchen"},
              {"rice",  "NEWP28_LemonRiceMaking_Raw.png", {93, 77}, 2, "", Look::Hidden, jiggles({0, 1}, .15f)},
              {"",      "NEWP28_LemonRiceMakingShadow.png", Middle, 1, "rice"},
              {"lemon rice", "NEWP28_LemonRiceMaking_Fry.png", Middle, 1, "rice", Look::Clear},
              {"dough", "NEW2_P28_PuranPoliMaking_Raw.png", {93, 81}, 2, "", Look::Hidden, rocks(3, .5f)},
              {.picture = "NEW2_P28_DeepPanOilAnim_1.png", .z = -1, .on = "dough", .idle = plays("NEW2_P28_DeepPanOilAnim_%d.png", 1, 14, .1f),
               .scale = {.87f, .87f}},
              {"puran poli", "NEW2_P28_PuranPoliMaking_Fry.png", Middle, 0, "dough", Look::Clear},
              {"rim",   "NEW2_FT28PanStove_Pan_2.png", Middle, 10},
              {"smoke", "FT26_PanSmoke.plist", {93, 77}, 0, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {501, sound("impact fry_level 2.mp3") + fry("rice", "lemon rice")},
              {504, sound("toaster_level 1.mp3") + fry("dough", "puran poli")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 30, .chef = {804, 145}, .facing = 1, .picture = "NEW2_PATruck28StoragePlate.png", .at = {858, 266}, .z = 11,
                .tick = {857, 267}, .rear = true},
               {.id = 31, .chef = {925, 164}, .facing = 1, .picture = "NEW2_PATruck28StoragePlate.png", .at = {997, 268}, .z = 11,
                .tick = {997, 268}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// Raws marked Off have no spot on the shelf, but their entries still hold a number and a place for
// the chef, and the lessons of kitchen28 refer to them: 509 starts with raw 57, 512 with 64 and
// 516 with 56. Take an entry out and its lesson points at nothing in this list. A lesson such as
// {57, 1006, 1006, 1} leads from the raw to the machine, here deepFryer, which lists dish 509. The
// halwa's last number, 511, is in no machine's .dishes, as it needs no cooking. For raws with a
// spot, facing is 1 to the chef's right and 2 to his left.
const ShelfRow shelf{.raws = {
    {51, "Dough Spirals", {1041, 375}, {940, 180}, 1},
    {52, "Coconut", {884, 382}, {815, 191}, 1},
    {54, "Rice", {1048, 522}, {940, 180}, 1},
    {56, "Vermicelli", Off, {750, 162}, 2},
    {57, "Chana Dal", Off, {963, 167}, 2},
    {60, "Flour", {137, 507}, {360, 67}, 2},
    {61, "Vegetables", {186, 397}, {360, 67}, 2},
    {62, "Ulundu Flour", {61, 365}, {360, 67}, 2},
    {63, "Badam Halwa Plate", {696, 367}, {636, 148}, 1, 511},  // halwa, ready to be served
    {64, "Besan Laddu Plate", Off, {856, 174}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen28{
    .truck = 28,
    .chefAt = {597, 125},
    .scenery = {{"", "RA_NEWPATruck28_BGBack.png", {568, 320}, 0},
                {"", "RA_NEWPATruck28_BG.png", {568, 320}, 10},
                {"", "NEW2_FT28_Fryer_3.png", {484, 292}, 11},
                {"", "RA_NEWPATruck28_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {529, 85}, .facing = 1, .picture = "NEW2_P28_Dustbeen.png", .at = {599, 178}, .z = 11,
                .anchor = {.5f, 0}, .tick = {606, 227}, .rear = true},
    .stations = {oven, cooker, soupPot, karahi, deepFryer, storage, fryPan, shelf},
    .bubblePicture = "CommonItemPopupBig.png",
    .nextCustomerAfterLesson = 2,
    .lessons = {{501, {54, 1005, 1005, 1}},
                {509, {57, 1006, 1006, 1}},
                {512, {64, 1}},
                {516, {56, 1002, 1002, 1}}},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
