// Truck 29, Thai: the chef carries the ingredients to the machines. Most of them have two places, of which
// the second one opens with an upgrade. Crab, meat, bread and momos are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// What bakes lies behind the doors, which are open when nothing does.
const CookerRow oven{
    .item = 1001, .dishes = {504, 515, 516},
    .places = {{.id = 20, .chef = {377, 46}, .facing = 1, .picture = "NEW_FT29_Oven_1_2.png", .at = {488, 184}, .z = 14,
                .tick = {479, 173}, .bubble = {483, 173}, .ring = {458, 152}, .stock = {{456, 196}, {456, 156}},
                .rear = true, .finger = {486, 182}},
               {.id = 21, .chef = {510, 56}, .facing = 1, .picture = "NEW_FT29_Oven_1_2.png", .at = {596, 218}, .z = 14,
                .tick = {588, 210}, .bubble = {598, 203}, .ring = {580, 186}, .stock = {{584, 239}, {584, 209}},
                .opensAt = 3, .rear = true}},
    .parts = {{.name = "rack", .at = {477, 189}, .z = 13, .on = "kitchen", .place = 0},
              {.name = "rack", .at = {588, 221}, .z = 13, .on = "kitchen", .place = 1},
              {"embers", "NEW_FT29_OvenBackLight_1.png", Middle, -1, "rack", Look::Clear},
              {"light",  "NEW_OvenLightCommon.png", Middle, 2, "rack", Look::Clear},
              ovenSmoke({66, 44}),
              {"fish",   "NEW_P29_PlaKapongNeungManao_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"",       "NEW_P29_PlaKapongNeungManao_Shadow.png", Middle, -1, "fish"},
              {"baked fish", "NEW_P29_PlaKapongNeungManao_Fry.png", Middle, 1, "fish", Look::Clear},
              {"ham",    "P29_ThaiHamMeat_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"baked ham", "P29_ThaiHamMeat_Fry.png", Middle, 1, "ham", Look::Clear},
              {"bread",  "P29_EggMixBread_Raw.png", Middle, 0, "rack", Look::Hidden},
              {"baked bread", "P29_EggMixBread_Fry.png", Middle, 1, "bread", Look::Clear},
              {"closed", "NEW_FT29_Oven_1_1.png", {}, 14, "here", Look::Locked},
              {"",       "OvenLockCommon.png", {-10, -10}, 14, "here", Look::Locked}},
    .shows = {{0, bake("NEW_FT29_Oven_1_1.png", {.9f}, 100)},
              {504, fry("fish", "baked fish")},
              {515, fry("ham", "baked ham")},
              {516, fry("bread", "baked bread")}},
    .stockSize = 3};

// The foods share one spot in the pan and start hidden, so the show of the dish being cooked must
// bring out its own pair: fry names the raw part first, then the cooked one that lies clear on top
// of it. Their z of 9 keeps them under the rim at 10. Entry 0 is no dish; it holds the sound and
// smoke that the dish entries leave out. 503 adds a step that fades out the raw chicken, to which
// the shadow and oil are also attached. The stove is hung on the kitchen with place 0, so that
// both pans share one.
const CookerRow fryPan{
    .item = 1002, .dishes = {503, 513, 505, 508},
    .places = {{.id = 22, .chef = {363, 61}, .facing = 1, .picture = "NEW_FT29_Karahi_1.png", .at = {451, 308}, .z = 15,
                .tick = {434, 311}, .bubble = {440, 306}, .ring = {441, 296}, .stock = {{412, 341}, {412, 300}},
                .rear = true, .finger = {438, 319}},
               {.id = 23, .chef = {504, 93}, .facing = 1, .picture = "NEW_FT29_Karahi_1.png", .at = {604, 340}, .z = 15,
                .tick = {590, 356}, .bubble = {593, 356}, .ring = {562, 335}, .stock = {{593, 356}, {593, 356}},
                .opensAt = 3, .rear = true}},
    .parts = {{.picture = "NEW_FT29_KarahiStove.png", .at = {506, 316}, .z = 14, .on = "kitchen", .place = 0},
              {"chicken", "NEW_P29_SouthernThaiChicken_Raw.png", {67, 77}, 9, "", Look::Hidden, jiggles({2, 1}, .2f)},
              {"",        "NEW_P29_SouthernThaiChicken_Shadow.png", Middle, -2, "chicken"},
              {"",        "NEW_P29_SouthernThaiChicken_Oil.png", Middle, -1, "chicken"},
              {"fried chicken", "NEW_P29_SouthernThaiChicken_Fry.png", Middle, 1, "chicken", Look::Clear},
              {"egg",     "NEW_P29_ThaiEggHalfFry_Raw.png", {67, 77}, 9, "", Look::Hidden, jiggles({2, 1}, .2f)},
              {"fried egg", "NEW_P29_ThaiEggHalfFry_Fry.png", Middle, 1, "egg", Look::Clear},
              {"crab",    "P29_PuPhatPongCurry_Raw.png", {65, 78}, 9, "", Look::Hidden, jiggles({2, 1}, .2f)},
              {"curry",   "P29_PuPhatPongCurry_Fry.png", Middle, 1, "crab", Look::Clear},
              {"noodles", "P29_ThaiEggNoodles_Raw.png", {67, 77}, 9, "", Look::Hidden, jiggles({2, 1}, .2f)},
              {"egg noodles", "P29_ThaiEggNoodles_Fry.png", Middle, 1, "noodles", Look::Clear},
              {"rim",     "NEW_FT29_Karahi_2.png", Middle, 10},
              {"smoke",   "FT26_PanSmoke.plist", {80, 77}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("pan soft impact fry_brovantine 1.mp3") + emit("smoke")},
              {503, fry("chicken", "fried chicken") + ShowSteps{{Do::FadeOut, "chicken"}}},
              {505, fry("egg", "fried egg")},
              {508, fry("crab", "curry")},
              {513, fry("noodles", "egg noodles")}}};

// Both places are areas to tap on one big grill.
const CookerRow grill{
    .item = 1003, .dishes = {507, 509, 511},
    .places = {{.id = 24, .chef = {307, 24}, .facing = 2, .picture = "NEW_FT29_Grill_Tap.png", .at = {216, 242}, .z = 15,
                .tick = {221, 234}, .bubble = {230, 228}, .ring = {197, 232}, .stock = {{190, 264}, {190, 234}},
                .rear = true, .look = Look::Clear, .finger = {210, 239}},
               {.id = 25, .chef = {422, 82}, .facing = 2, .picture = "NEW_FT29_Grill_Tap.png", .at = {310, 283}, .z = 15,
                .tick = {307, 268}, .bubble = {325, 268}, .ring = {292, 269}, .stock = {{287, 300}, {287, 270}},
                .opensAt = 3, .rear = true, .look = Look::Clear}},
    .parts = {{.picture = "NEW_FT29_Grill_1.png", .at = {258, 256}, .z = 12, .on = "kitchen", .place = 0},
              {.name = "coals", .picture = "NEW_FT29_Grill_2.png", .at = {258, 256}, .z = 12, .on = "kitchen", .place = 0},
              {.picture = "NEW_FT29_Grill_3.png", .at = {258, 256}, .z = 12, .on = "kitchen", .idle = glows(255, 0, .75f), .place = 0},
              {.picture = "NEW_FT29_Grill_4.png", .at = {258, 256}, .z = 15, .on = "kitchen", .place = 0},
              {.picture = "FT24GrillYellow.plist", .on = "coals", .clipped = true, .place = 0},
              {.picture = "FT5GrillRed.plist", .on = "coals", .clipped = true, .place = 0},
              {"crab",   "P29_ThaiCrabGrill_Raw.png", {}, 16, "here", Look::Hidden, pulses({1.03f, 1.05f}, .13f)},
              {"grilled crab", "P29_ThaiCrabGrill_Fry.png", Middle, 1, "crab", Look::Clear},
              {"shrimp", "NEW_P29_GoongPao_Raw.png", {}, 16, "here", Look::Hidden, pulses({1.03f, 1.05f}, .13f)},
              {"grilled shrimp", "NEW_P29_GoongPao_Fry.png", Middle, 1, "shrimp", Look::Clear},
              {"satay",  "NEW_P29_ChickenSatay_Raw.png", {}, 16, "here", Look::Hidden, pulses({1.03f, 1.05f}, .13f)},
              {"grilled satay", "NEW_P29_ChickenSatay_Fry.png", Middle, 1, "satay", Look::Clear},
              {.name = "smoke", .picture = "FT25_GrillAction.plist", .at = {208, 242}, .z = 19, .on = "kitchen", .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT25_GrillAction.plist", .at = {304, 271}, .z = 19, .on = "kitchen", .look = Look::Stopped, .place = 1},
              {.picture = "NEW_FT29_GrillLock_{place1}.png", .at = {258, 255}, .z = 18, .look = Look::Locked, .fromLevel = 1}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {507, fry("crab", "grilled crab")},
              {509, fry("shrimp", "grilled shrimp")},
              {511, fry("satay", "grilled satay")}},
    .stockSize = 2};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1004, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 26, .chef = {288, 49}, .facing = 2, .picture = "NEW_PA29SoupPot_1.png", .at = {66, 78}, .z = 50,
                .anchor = {.4f, .2f}, .tick = {85, 175}, .bubble = {120, 175}, .ring = {85, 158}, .finger = {104, 167}}},
    .parts = {{"",      "NEW_P29_ThaiSoupAnim1.png", {101, 137}, 0, "", Look::Shown, plays("NEW_P29_ThaiSoupAnim%d.png", 1, 17, .1f)},
              {"front", "NEW_PA29SoupPot_2.png", Middle, 5},
              {"",      "FT17_CookerSmoke.plist", {92, 142}, -1, "front"}},
    .shows = {{501, sound("soup boil_level 2.mp3")}},
    .burns = false};

// Dish 502 has no recipe, so there is nothing to carry here: Feed::Tap replaces the ingredients,
// and the place needs no .stock positions. The soup is shown from the start and its frames 1 to 17
// run as an idle animation. That is why the show for 502 is a sound alone, with no raw part
// turning into a cooked one. The smoke isn't set to Look::Stopped as it is on the pans, so no show
// has to start it. .burns = false goes with the missing burnt picture of 502 in the menu.
const CookerRow soupWarmer{
    .item = 1005, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 27, .chef = {890, 2}, .facing = 1, .picture = "NEW_PA29SoupPot2_1.png", .at = {1035, 25}, .z = 50,
                .anchor = {.4f, .2f}, .tick = {1032, 169}, .bubble = {975, 152}, .ring = {1056, 143}, .finger = {1043, 121}}},
    .parts = {{"",      "NEW_P29_TomYam_SoupAnim1.png", {107, 155}, 0, "", Look::Shown, plays("NEW_P29_TomYam_SoupAnim%d.png", 1, 17, .1f)},
              {"front", "NEW_PA29SoupPot2_2.png", Middle, 5},
              {"",      "NEW_PA29SoupPot2_3.png", Middle, 5},
              {"",      "FT17_CookerSmoke.plist", {92, 142}, -1, "front"}},
    .shows = {{502, sound("soft boil_level 1.mp3")}},
    .burns = false};

// Both dishes are built in three layers: a hidden backing, numbered pieces on it, and a clear
// cooked picture on each piece. So fry gets the backing and the cooked piece, for example "pakora"
// and "fried ball", and extra steps handle what lies between: the backing grows from its starting
// scale of .8 to 1 while the raw pieces fade in. {piece1} puts the number of the piece into the
// file name, so .count must match the pictures: 6 for the pakora, 3 for the chicken. The rim at z
// 50 covers the food at 16.
const CookerRow deepFryer{
    .item = 1006, .dishes = {506, 517},
    .places = {{.id = 28, .chef = {590, 8}, .facing = 1, .picture = "NEW_FT29_DeepPan_1.png", .at = {650, -3}, .z = 52,
                .anchor = {.5f, 0}, .tick = {644, 60}, .bubble = {630, 102}, .ring = {619, 74}, .stock = {{637, 97}, {637, 67}},
                .finger = {647, 69}},
               {.id = 29, .chef = {736, 2}, .facing = 1, .picture = "NEW_FT29_DeepPan_1.png", .at = {824, -3}, .z = 52,
                .anchor = {.5f, 0}, .tick = {813, 61}, .bubble = {805, 116}, .ring = {788, 73}, .stock = {{802, 95}, {802, 65}},
                .opensAt = 3}},
    .parts = {{"oil",     "NEW_P29_DeepPan_OilAnim1.png", {95, 72}, 0, "", Look::Shown, plays("NEW_P29_DeepPan_OilAnim%d.png", 1, 17, .1f)},
              oilBubbles(),
              {.name = "chicken", .picture = "NEW_P29_FryChicken_ItemBack.png", .at = {95, 73}, .z = 16, .look = Look::Hidden, .scale = {.8f, .8f}},
              {.name = "leg", .picture = "NEW_P29_FryChicken_Raw{piece1}.png", .z = 1, .on = "chicken", .idle = rocks(5, .2f), .count = 3},
              {"fried leg", "NEW_P29_FryChicken_Fry{piece1}.png", Middle, 1, "leg", Look::Clear},
              {.name = "pakora", .picture = "NEW_P29_EggPakora_ItemBack.png", .at = {95, 73}, .z = 16, .look = Look::Hidden, .scale = {.8f, .8f}},
              {.name = "ball", .picture = "NEW_P29_EggPakora_Raw{piece1}.png", .z = 1, .on = "pakora", .idle = jiggles({2, 1}, .2f), .count = 6},
              {"fried ball", "NEW_P29_EggPakora_Fry{piece1}.png", Middle, 1, "ball", Look::Clear},
              {"rim",     "NEW_FT29_DeepPan_2.png", Middle, 50},
              {"smoke",   "FT17_CookerSmoke.plist", {81, 76}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("pan deep fry_level 1.mp3") + emit("smoke")},
              {506, fry("pakora", "fried ball") + ShowSteps{{Do::Scale, "pakora", {}, {.3f}, {1, 1}}, {Do::FadeIn, "ball", {}, {.5f}}}},
              {517, fry("chicken", "fried leg") + ShowSteps{{Do::Scale, "chicken", {}, {.3f}, {1, 1}}, {Do::FadeIn, "leg", {}, {.5f}}}}}};

// The sound differs by dish here, so entry 0 holds just the smoke; a sound added there would come
// on top of the one each dish already has. The rice is animated both raw and fried, with the same
// 17 frames and step, and the fried version lies on the raw one. 514 needs more than a fry: "done"
// sits on the six single momos rather than on their backing, and the clear "broth" has its own
// step that fades it in over the water. 512 opens at level 1, which makes this the first machine
// in use.
const CookerRow karahi{
    .item = 1007, .dishes = {510, 512, 514},
    .places = {{.id = 30, .chef = {362, 1}, .facing = 2, .picture = "NEW_FT29_PanFry_1.png", .at = {295, 67}, .z = 52,
                .tick = {298, 66}, .bubble = {290, 103}, .ring = {268, 70}, .stock = {{283, 96}, {283, 66}}, .finger = {293, 59}},
               {.id = 31, .chef = {528, 5}, .facing = 2, .picture = "NEW_FT29_PanFry_1.png", .at = {464, 69}, .z = 52,
                .tick = {464, 67}, .bubble = {455, 106}, .ring = {436, 67}, .stock = {{456, 97}, {456, 67}}, .opensAt = 3}},
    .parts = {{"rice",    "NEW_P29_FriedRiceAnim1.png", {86, 83}, 9, "", Look::Hidden, plays("NEW_P29_FriedRiceAnim%d.png", 1, 17, .1f)},
              {"fried rice", "NEW_P29_FriedRice_FryAnim1.png", Middle, 1, "rice", Look::Clear, plays("NEW_P29_FriedRice_FryAnim%d.png", 1, 17, .1f)},
              {"noodles", "NEW_P29_ThaiNoodles_Raw.png", {84, 86}, 9, "", Look::Hidden, jiggles({0, 2}, .2f)},
              {"fried noodles", "NEW_P29_ThaiNoodles_Fry.png", Middle, 1, "noodles", Look::Clear},
              {"momos",   "P29_ThaiMomos_ItemBack.png", {84, 86}, 9, "", Look::Hidden},
              {"",        "P29_ThaiMomos_WaterAnim1.png", Middle, 0, "momos"},
              {"broth",   "P29_ThaiMomos_RedWaterAnim1.png", Middle, 0, "momos", Look::Clear},
              {.name = "momo", .picture = "P29_ThaiMomos_Raw{piece1}.png", .on = "momos", .idle = jiggles({1, 2}, .2f), .count = 6},
              {"done",    "P29_ThaiMomos_Fry{piece1}.png", Middle, 0, "momo", Look::Clear},
              {"rim",     "NEW_FT29_PanFry_2.png", Middle, 10},
              {"smoke",   "FT26_PanSmoke.plist", {93, 77}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke", {}, {.99f})},
              {510, sound("thick boil_level 2.mp3") + fry("rice", "fried rice")},
              {512, sound("impact fry_level 2.mp3") + fry("noodles", "fried noodles")},
              {514, sound("thick boil_level 2.mp3") + fry("momos", "done") + ShowSteps{{Do::FadeIn, "broth", {.2f}, {.7f}}}}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 32, .chef = {736, 130}, .facing = 1, .picture = "NEW_PATruck29_Storage.png", .at = {824, 267}, .z = 11,
                .tick = {820, 267}, .rear = true},
               {.id = 33, .chef = {845, 135}, .facing = 1, .picture = "NEW_PATruck29_Storage.png", .at = {955, 271}, .z = 11,
                .tick = {955, 270}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// The fields are raw id, name, position, where the chef stands, facing and, for food that needs no
// machine, the dish it already is. Raw 63 thus becomes 518 straight away, matching its recipe {63}
// and the maker {0, 1} in the menu. Off marks raws with no position on the shelf: 54, 56, 57 and
// 62 are needed just by dishes that never open. To bring back such a dish, give its raw a position
// here as well as a level in the menu. The part behind each item takes its file name from the
// raw's picture: 51 gives "S_NEW_P29_Noodles.png".
const ShelfRow shelf{
    .raws = {{51, "Noodles", {201, 501}, {288, 49}, 2},
             {52, "Vegetables", {59, 482}, {288, 49}, 2},
             {53, "Eggs", {191, 380}, {288, 49}, 2},
             {54, "Bread", Off, {288, 49}, 2},
             {55, "Chicken", {60, 346}, {288, 49}, 2},
             {56, "Crab", Off, {288, 49}, 2},
             {57, "Meat", Off, {947, 156}, 1},
             {58, "Shrimps", {1060, 550}, {947, 156}, 1},
             {59, "Fish", {1073, 461}, {947, 156}, 1},
             {60, "Rice", {1066, 376}, {947, 156}, 1},
             {61, "Flour", {880, 383}, {743, 154}, 1},
             {62, "Momos", Off, {852, 167}, 1},
             {63, "Sweet Dish", {739, 364}, {780, 159}, 2, 518}},  // mango with rice, ready to be served
    .parts = {{"", "S_{picture}", Middle, -1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen29{
    .truck = 29,
    .scenery = {{"", "RA_NEW_PATruck29_BGBack.png", {568, 320}, 0},
                {"", "NEW_FT29_OvenBackPart.png", {532.5f, 202}, 9},
                {"", "RA_NEW_PATruck29_BG.png", {568, 320}, 10},
                {"", "PATruck29_BGUpPart.png", {1049, 318}, 13},
                {"", "RA_NEW_PATruck29_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {615, 105}, .facing = 1, .picture = "NEW_P29_Dustbeen.png", .at = {690, 185}, .z = 11,
                .anchor = {.5f, 0}, .tick = {695, 221}, .rear = true},
    .stations = {oven, fryPan, grill, soupPot, soupWarmer, deepFryer, storage, karahi, shelf},
    .nextCustomerAfterLesson = 2};

// clang-format on

}  // namespace game
