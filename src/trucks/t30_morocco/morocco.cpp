// Truck 30, Morocco: the chef carries the ingredients to the machines, whose second places open with an
// upgrade. Dates, meat, shrimps and cookies are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// Both doors are pictures of the whole oven. They are open when nothing bakes.
const CookerRow oven{
    .item = 1001, .dishes = {506, 515},
    .places = {{.id = 20, .chef = {538, 89}, .facing = 1, .picture = "NEW_FT30_Oven_1_2.png", .at = {543, 197}, .z = 14,
                .tick = {584, 212}, .bubble = {592, 210}, .ring = {553, 226}, .stock = {{580, 234}, {620, 234}},
                .rear = true, .tapOn = "tap", .finger = {580, 215}},
               {.id = 21, .chef = {538, 89}, .facing = 1, .picture = "NEW_FT30_Oven_2_2.png", .at = {543, 197}, .z = 14,
                .tick = {484, 182}, .bubble = {488, 182}, .ring = {445, 191}, .stock = {{470, 205}, {510, 205}},
                .opensAt = 3, .rear = true, .tapOn = "tap"}},
    .parts = {{.name = "rack", .at = {574, 211}, .z = 13, .on = "kitchen", .place = 0},
              {.name = "rack", .at = {470, 180}, .z = 13, .on = "kitchen", .place = 1},
              {.name = "tap", .picture = "NEW_FT30_Oven_Tap2.png", .at = {10, 0}, .on = "rack", .look = Look::Clear, .scale = {.9f, .9f}},
              {"embers", "NEW_FT30_Oven_Light.png", {8, 10}, -1, "rack", Look::Clear},
              {"light",  "NEW_OvenLightCommon.png", {8, 10}, 2, "rack", Look::Clear},
              {.name = "smoke", .picture = "FT13_OvenSmoke.plist", .at = {161, 78}, .z = -1, .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT13_OvenSmoke.plist", .at = {63, 45}, .z = -1, .look = Look::Stopped, .place = 1},
              {"pita",   "NEW_P30_TunaChickpeaPita_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"baked pita", "NEW_P30_TunaChickpeaPita_Fry.png", Middle, 1, "pita", Look::Clear},
              {"bread",  "NEW_P30_MoroccoBreadWithSpicy_LambAndEgg_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"baked bread", "NEW_P30_MoroccoBreadWithSpicy_LambAndEgg_Fry.png", Middle, 1, "bread", Look::Clear},
              {"",       "NEW_FT30_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {.picture = "OvenLockCommon.png", .at = {574, 211}, .z = 14, .look = Look::Locked, .place = 0},
              {.picture = "OvenLockCommon.png", .at = {470, 180}, .z = 14, .look = Look::Locked, .place = 1}},
    .shows = {{0, bake("NEW_FT30_Oven_{place1}_1.png", {.9f}, 100)},
              {506, fry("pita", "baked pita")},
              {515, fry("bread", "baked bread")}},
    .stockSize = 3};

// The chef stands at the same spot for both pans, and just the facing changes, 1 for the first and
// 2 for the second. One stove, hung on the kitchen with place 0, lies at z 14 under both pans at
// 15. The foods all sit in the middle of the pan at z 9, below the rim at 10, and stay hidden
// until the show of their dish names them; a food missing from its show would cook unseen. 510 has
// a different sound from 513 and 514, so the sounds are in the dish entries and entry 0 has the
// smoke alone.
const CookerRow pan{
    .item = 1002, .dishes = {510, 513, 514},
    .places = {{.id = 22, .chef = {619, 146}, .facing = 1, .picture = "NEW_FT30_Karahi_1.png", .at = {552, 361}, .z = 15,
                .tick = {554, 362}, .bubble = {553, 364}, .ring = {521, 336}, .stock = {{543, 364}, {563, 364}}, .rear = true, .finger = {555, 363}},
               {.id = 23, .chef = {619, 146}, .facing = 2, .picture = "NEW_FT30_Karahi_1.png", .at = {678, 387}, .z = 15,
                .tick = {680, 392}, .bubble = {680, 393}, .ring = {652, 359}, .stock = {{670, 393}, {690, 393}},
                .opensAt = 3, .rear = true}},
    .parts = {{.picture = "NEW_FT30_KarahiStove.png", .at = {599, 345}, .z = 14, .on = "kitchen", .place = 0},
              {"",       "NEW_FT30_Karahi_0.png", Middle, -1},
              {"prawns", "P30_MoroccanPrawn_RiceBowl_Raw.png", Middle, 9, "", Look::Hidden, jiggles({1, .5f}, .2f)},
              {"prawn rice", "P30_MoroccanPrawn_RiceBowl_Fry.png", Middle, 1, "prawns", Look::Clear},
              {"fish",   "NEW_P30_MoroccanFishTagine_Raw.png", Middle, 9, "", Look::Hidden, jiggles({1, .5f}, .2f)},
              {"tagine", "NEW_P30_MoroccanFishTagine_Fry.png", Middle, 1, "fish", Look::Clear},
              {"rice",   "NEW_P30_MoroccanMeatRice_Raw.png", Middle, 9, "", Look::Hidden, jiggles({1, .5f}, .2f)},
              {"chicken rice", "NEW_P30_MoroccanMeatRice_Fry.png", Middle, 1, "rice", Look::Clear},
              {"rim",    "NEW_FT30_Karahi_2.png", Middle, 10},
              {"smoke",  "FT26_PanSmoke.plist", {80, 77}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {510, sound("impact fry_level 2.mp3") + fry("prawns", "prawn rice")},
              {513, sound("soft fry_level 1.mp3") + fry("fish", "tagine")},
              {514, sound("soft fry_level 1.mp3") + fry("rice", "chicken rice")}}};

// Both places are areas to tap on the grill, which is scenery.
const CookerRow grill{
    .item = 1003, .dishes = {504, 507, 511, 516},
    .places = {{.id = 24, .chef = {353, 53}, .facing = 2, .picture = "NEW_FT30_Grill_Tap2.png", .at = {285, 262}, .z = 15,
                .tick = {290, 256}, .bubble = {280, 263}, .ring = {231, 246}, .stock = {{270, 263}, {290, 263}},
                .rear = true, .look = Look::Clear, .scale = {.8f, .8f}, .finger = {290, 265}},
               {.id = 25, .chef = {440, 79}, .facing = 2, .picture = "NEW_FT30_Grill_Tap2.png", .at = {380, 295}, .z = 15,
                .tick = {380, 290}, .bubble = {380, 290}, .ring = {361, 296}, .stock = {{351, 296}, {371, 296}},
                .opensAt = 3, .rear = true, .look = Look::Clear, .scale = {.8f, .8f}}},
    .parts = {{.picture = "FT24GrillYellow.plist", .on = "coals", .clipped = true, .place = 0},
              {.picture = "FT5GrillRed.plist", .on = "coals", .clipped = true, .place = 0},
              {"salmon",  "NEW_P30_PlaKapungNeungManao_ItemBack.png", {}, 16, "here", Look::Hidden},
              {.name = "fillet", .picture = "NEW_P30_PlaKapungNeungManao_Raw{piece1}.png", .z = 1, .on = "salmon", .idle = pulses({1.01f, 1.01f}, .2f), .count = 3},
              {"grilled fillet", "NEW_P30_PlaKapungNeungManao_Fry{piece1}.png", Middle, 1, "fillet", Look::Clear},
              {"shrimp",  "P30_GrilledGarlicBlack_PepperShrimp_Raw.png", {}, 16, "here", Look::Hidden, pulses({1.01f, 1.01f}, .2f)},
              {"grilled shrimp", "P30_GrilledGarlicBlack_PepperShrimp_Fry.png", Middle, 1, "shrimp", Look::Clear},
              {"chicken", "NEW_P30_MinaHarissa_MoroccanChicken_Raw.png", {}, 16, "here", Look::Hidden, pulses({1.01f, 1.01f}, .2f)},
              {"grilled chicken", "NEW_P30_MinaHarissa_MoroccanChicken_Fry.png", Middle, 1, "chicken", Look::Clear},
              {"bread",   "P30_MoroccanNargisse_Benkabbou_Raw.png", {}, 16, "here", Look::Hidden, pulses({1.02f, 1.02f}, .2f)},
              {"focaccia", "P30_MoroccanNargisse_Benkabbou_Fry.png", Middle, 1, "bread", Look::Clear},
              {.name = "smoke", .picture = "FT25_GrillAction.plist", .at = {0, -20}, .z = 19, .on = "here", .look = Look::Stopped},
              {"",        "NEW_FT30_Grill_Lock{place1}.png", {329, 267}, 18, "", Look::Locked}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {504, fry("salmon", "grilled fillet")},
              {507, fry("shrimp", "grilled shrimp")},
              {511, fry("chicken", "grilled chicken")},
              {516, fry("bread", "focaccia")}},
    .stockSize = 2};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1004, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 26, .chef = {262, 11}, .facing = 2, .picture = "NEW_PA30SoupPot_1.png", .at = {92, 65}, .z = 51,
                .anchor = {.5f, .2f}, .tick = {90, 190}, .bubble = {151, 188}, .ring = {81, 202}, .finger = {92, 150}}},
    .parts = {{.picture = "NEW_PA30SoupPot_Stove.png", .at = {}, .z = 50, .on = "here", .anchor = {.5f, .2f}},
              {.at = {96, 178}, .idle = plays("NEW_P30_TeaHouses_LiquidAnim%d.png", 1, 16, .1f)},
              {"front", "NEW_PA30SoupPot_2.png", Middle, 5},
              {"",      "FT17_CookerSmoke.plist", {92, 142}, -1, "front"}},
    .shows = {{501, sound("soup boil_level 2.mp3")}},
    .burns = false};

// Two baskets in one basin of oil.
const CookerRow deepFryer{
    .item = 1005, .dishes = {503, 512},
    .places = {{.id = 27, .chef = {364, 10}, .facing = 2, .picture = "NEW_FT30_DeepPan_1_1.png", .at = {355, -4}, .z = 52,
                .tick = {310, 80}, .bubble = {316, 98}, .ring = {279, 93}, .stock = {{285, 83}},
                .tapOn = "tap", .finger = {300, 75}},
               {.id = 28, .chef = {364, 10}, .facing = 2, .picture = "NEW_FT30_DeepPan_2_1.png", .at = {355, -4}, .z = 52,
                .tick = {440, 80}, .bubble = {450, 98}, .ring = {408, 94}, .stock = {{412, 79}},
                .opensAt = 3, .tapOn = "tap"}},
    .parts = {{.picture = "NEW_FT30_DeepPanPart3.png", .at = {355, 0}, .z = 50, .on = "kitchen", .place = 0},
              {.picture = "NEW_FT30_DeepPanPart1.png", .at = {355, 0}, .z = 50, .on = "kitchen", .place = 0},
              {.picture = "NEW_FT30_DeepPanPart4.png", .at = {355, 0}, .z = 53, .on = "kitchen", .place = 0},
              {.picture = "NEW_FT30_DeepPanPart2.png", .at = {355, 0}, .z = 55, .on = "kitchen", .place = 0},
              {.name = "oil", .at = {370, 61}, .z = 53, .on = "kitchen", .idle = plays("NEW_FT30_DeepPan_OilAnim%d.png", 1, 16, .08f), .place = 0},
              {.picture = "FT18_OilBubble.plist", .on = "oil", .clipped = true, .place = 0},
              {.name = "basket", .at = {304, 78}, .z = 53, .on = "kitchen", .place = 0},
              {.name = "basket", .at = {438, 78}, .z = 53, .on = "kitchen", .place = 1},
              {"tap",     "NEW_FT30_DeepPan_Tap2.png", Middle, 0, "basket", Look::Clear},
              {"fries",   "NEW_P30_MoroccanFrenchFries_ItemBack.png", Middle, 0, "basket", Look::Hidden},
              {.name = "chip", .picture = "NEW_P30_MoroccanFrenchFries_Raw{piece1}.png", .z = 1, .on = "fries", .idle = rocks(5, .15f),
               .pivots = {{.59f, .85f}, {.79f, .53f}, {.72f, .65f}, {.3f, .42f}, {.73f, .24f}, {.31f, .8f},
                          {.26f, .64f}, {.25f, .27f}, {.79f, .8f}, {.75f, .14f}, {.21f, .12f}, {.64f, .42f}}},
              {"fried chip", "NEW_P30_MoroccanFrenchFries_Fry{piece1}.png", Middle, 1, "chip", Look::Clear},
              {"chicken", "NEWP30_MoroccanChicken_Oil.png", Middle, 0, "basket", Look::Hidden},
              {"leg",     "NEW_P30_MoroccanChicken_Raw.png", Middle, -1, "chicken", Look::Shown, rocks(5, .15f)},
              {"fried leg", "NEW_P30_MoroccanChicken_Fry.png", Middle, 1, "leg", Look::Clear},
              {"smoke",   "FT17_CookerSmoke.plist", {0, -10}, 1, "basket", Look::Stopped},
              {"",        "NEW_FT30_DeepPan_{place1}_2.png", {}, 54, "here"},
              {"",        "NEW_FT30_DeepPan_{place1}Lock.png", {355, -2}, 55, "", Look::Locked}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("smoke")},
              {503, fry("chicken", "fried leg") + ShowSteps{{Do::FadeIn, "leg", {}, {.5f}, {100}}}},
              {512, fry("fries", "fried chip") + ShowSteps{{Do::FadeIn, "chip", {}, {.5f}, {100}}}}}};

// The dishes change their look in three ways. 505 and 508 have one picture or animation for the
// whole time, so appear is enough. 509 works in reverse to a fry: the finished fish appears with
// "raw fish" covering it at z 1, and the cover then fades out. 517 is the usual fry, with the
// cooked picture clear on top of the raw one. If 509 were given a plain fry, its cover would stay
// in place. The eggs have no still picture, just the frames 1 to 16. The sounds differ by dish and
// so are kept out of entry 0.
const CookerRow fryPan{
    .item = 1006, .dishes = {505, 508, 509, 517},
    .places = {{.id = 29, .chef = {652, 22}, .facing = 1, .picture = "NEW_FT30_PanFry_1.png", .at = {650, 91}, .z = 52,
                .tick = {650, 90}, .bubble = {658, 115}, .ring = {610, 64}, .stock = {{600, 64}, {620, 64}}, .finger = {650, 90}},
               {.id = 30, .chef = {814, 21}, .facing = 1, .picture = "NEW_FT30_PanFry_1.png", .at = {830, 91}, .z = 52,
                .tick = {830, 90}, .bubble = {830, 115}, .ring = {788, 68}, .stock = {{778, 68}, {798, 68}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_FT30_PanFryStove.png", .at = {734, 49}, .z = 50, .on = "kitchen", .place = 0},
              {"",        "NEW_FT30_PanFry_0.png", Middle, -1},
              {"eggs",    "", {77, 70}, 9, "", Look::Hidden, plays("NEW_P30_GrilledMoroccanSalmon_Anim%d.png", 1, 16, .1f)},
              {"lamb",    "P30_MoroccanLamb_TagineWithDates_Anim1.png", {77, 70}, 9, "", Look::Hidden},
              {"fish",    "P30_FishInSpicy_TomatoSauceMorocco_Anim1.png", {77, 70}, 9, "", Look::Hidden},
              {"raw fish", "P30_FishInSpicy_TomatoSauceMorocco_Raw.png", Middle, 1, "fish"},
              {"noodles", "NEW_P30_MoroccanSpaghettFryNoodles_Raw.png", {77, 70}, 9, "", Look::Hidden},
              {"spaghetti", "NEW_P30_MoroccanSpaghettFryNoodles_Fry.png", Middle, 1, "noodles", Look::Clear},
              {"rim",     "NEW_FT30_PanFry_2.png", Middle, 10},
              {"smoke",   "FT26_PanSmoke.plist", {93, 77}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke", {}, {.99f})},
              {505, sound("soft boil_level 1.mp3") + appear("eggs")},
              {508, sound("soft boil_level 1.mp3") + appear("lamb")},
              {509, sound("boil_level 17.mp3") + appear("fish") + ShowSteps{{Do::FadeOut, "raw fish", {.2f}, {.7f}}}},
              {517, sound("boil_level 17.mp3") + fry("noodles", "spaghetti")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 31, .chef = {749, 134}, .facing = 1, .picture = "NEW_PATruck30_StoragePlate.png", .at = {802, 264}, .z = 11,
                .tick = {797, 261}, .rear = true},
               {.id = 32, .chef = {863, 143}, .facing = 1, .picture = "NEW_PATruck30_StoragePlate.png", .at = {907, 274}, .z = 11,
                .tick = {907, 271}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// Four entries are written with field names because they set .z, which comes after .dish; the
// short form would have to fill in a dish first. The z fits them between the layers of the
// scenery: rice at 11 lies behind the pieces at 12, potato and wheat at 13 lie in front of them,
// and the soda bread is at 50. That bread carries .dish = 502, so it is served without a machine,
// as its maker {0, 1} says. The raws set to Off, 54, 59, 61 and 64, belong to dishes that never
// open.
const ShelfRow shelf{
    .raws = {{51, "Vegetables", {1075, 452}, {955, 176}, 2},
             {52, "Eggs", {42, 475}, {232, 39}, 2},
             {.raw = 53, .name = "Potato", .at = {869, 378}, .chef = {785, 179}, .facing = 2, .z = 13},
             {54, "Date", Off, {285, 11}, 2},
             {55, "Noodles", {173, 362}, {232, 39}, 2},
             {56, "Bread", {51, 348}, {232, 39}, 2},
             {57, "Chicken", {1085, 547}, {955, 176}, 1},
             {58, "Fish", {166, 492}, {232, 39}, 1},
             {59, "Meat", Off, {960, 130}, 1},
             {.raw = 60, .name = "Rice", .at = {1023, 286}, .chef = {955, 176}, .facing = 1, .z = 11},
             {61, "Shrimp", Off, {849, 169}, 1},
             {.raw = 62, .name = "Wheat", .at = {1074, 357}, .chef = {955, 176}, .facing = 1, .z = 13},
             {.raw = 63, .name = "Irish Soda Bread Dish", .at = {1042, 116}, .chef = {913, 22}, .facing = 1, .dish = 502, .z = 50},
             {64, "Sesame Cookies Dish", Off, {746, 152}, 2, 518}},
    .parts = {{"", "S_{picture}", Middle, -1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen30{
    .truck = 30,
    .scenery = {{"", "RA_NEW_PATruck30_BGBack.png", {568, 320}, 0},
                {"", "NEW_FT30_OvenBackPart.png", {532.5f, 202}, 9},
                {"", "RA_NEW_PATruck30_BG.png", {568, 320}, 10},
                {"", "NEW_FT30_GrillBase.png", {329, 267}, 11},
                {"", "RA_NEW_PATruck30_BGUP.png", {568, 320}, 12},
                {"", "PATruck30_BG_RiceUpPart.png", {885, 313}, 12},
                {"", "NEW_FT30_Grill_1.png", {329, 267}, 12},
                {"", "NEW_FT30_Grill_3.png", {329, 267}, 12, "", Look::Shown, glows(255, 0, .75f)},
                {"coals", "NEW_FT30_Grill_2.png", {329, 267}, 12},
                {"", "RA_NEW_PATruck30_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {634, 137}, .facing = 1, .picture = "NEW_P30_Dustbeen.png", .at = {698, 217}, .z = 11,
                .anchor = {.5f, 0}, .tick = {706, 256}, .rear = true},
    .stations = {oven, pan, grill, soupPot, deepFryer, storage, fryPan, shelf},
    .nextCustomerAfterLesson = 2};

// clang-format on

}  // namespace game
