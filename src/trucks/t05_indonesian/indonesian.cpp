// Truck 5, Indonesian: soup and juice need nothing but a tap. Rice from the karahi is a dish of its own, and
// also goes into the fried rice and beside the duck.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

// The stove under the bowl takes no taps: a button lies there.
const CookerRow soupBowl{
    .item = 1004, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 27, .chef = {280, 10}, .facing = 1, .picture = "Ft5_Soup_GasStove.png", .at = {92, 131}, .z = 55,
                .tick = {88, 182}, .bubble = {90, 190}, .ring = {69, 166}, .taps = {20, 80, 148, 153}, .finger = {92, 191}}},
    .parts = {flame({80, 45}, 15, "", 1, QuickFire),
              {"",     "Ft5_Soup_BowlStand.png", Middle, 15},
              {"bowl", "Ft5_Soup_Bowl.png", Middle, 16},
              {"",     "PA5BoilingSmoke.plist", {79, 143}, 0, "bowl"},
              {"",     "", {75, 152}, 15, "bowl", Look::Shown, plays("FT5_SoupFrame_%d.png", 1, 15, .1f)},
              {"",     "Ft5_Soup_BowlFront.png", Middle, 17}},
    .shows = {{502, sound("soup boil_level 2.mp3")}}};

// One spot for each heap of rice, within the pan. The picture names number the heaps from 1, so
// these seven points call for white and yellow rice pictures 1 to 7; another point would need
// another pair of pictures.
const std::vector<Vec2> riceInPan{{49, 69}, {58, 49}, {93, 42}, {80, 54}, {75, 77}, {105, 71}, {99, 55}};

// The steps joined by + don't wait for one another, as each carries its own start; here they all
// begin with the cooking. In a When, the first number is a share of the cooking time and the
// second is seconds on top: {.5f} lets the pan smoke for half of the time, while {0, .15f} fades
// the food in within 0.15 seconds, however long it cooks.
ShowSteps softFry(std::string_view food, When smoke, float clears = .15f) {
    return sound("soft fry_level 1.mp3") + emit("smoke", {}, smoke) + appear(food) + ShowSteps{{Do::FadeIn, food, {}, {0, clears}}};
}

// Parts placed on "kitchen" use kitchen coordinates, the others those of their pan. One stove
// picture carries both pans, so it belongs to place 0 alone, while each place has a flame of its
// own. The foods lie hidden in either pan until the show of a dish brings one out by name, so a
// part and its show must spell that name alike. Dish 516 is tossed instead of softly fried; its
// recipe takes dish 504 from the karahis. The second pan opens at machine level 3.
const CookerRow fryingPans{
    .item = 1003, .dishes = {511, 512, 513, 516},
    .places = {{.id = 28, .chef = {315, 3}, .facing = 2, .picture = "FT5_Pan.png", .at = {308, 165}, .z = 56, .anchor = {.7f, .9f},
                .tick = {279, 71}, .bubble = {280, 70}, .ring = {248, 59}, .stock = {{282, 100}, {282, 55}}, .finger = {278, 93}},
               {.id = 29, .chef = {448, 1}, .facing = 2, .picture = "FT5_Pan.png", .at = {465, 153}, .z = 56, .anchor = {.7f, .9f},
                .tick = {438, 63}, .bubble = {435, 70}, .ring = {416, 51}, .stock = {{440, 100}, {440, 55}}, .opensAt = 3}},
    .parts = {{.picture = "FT5_PanStove.png", .at = {304, 20}, .z = 55, .on = "kitchen", .place = 0},
              {.at = {271, 38}, .z = 57, .on = "kitchen", .idle = QuickFire, .place = 0},
              {.at = {432, 28}, .z = 57, .on = "kitchen", .idle = QuickFire, .place = 1},
              {"",               "FT5PanBubble.plist", {75, 61}},
              {"sweet martabak", "", {73, 62}, 0, "", Look::Hidden, plays("PA5R_Martabak_Manis_Frame_%d.png", 1, 16, .1f)},
              {"egg martabak",   "PA5R_Egg_MartabakOutput.png", {73, 62}, 1, "", Look::Hidden, jiggles({1, 1}, .15f)},
              {.name = "eggplant", .picture = "PA5R_Balado_Terong_{piece1}.png", .z = 1, .look = Look::Hidden, .idle = jiggles({1, 1}, .15f),
               .pieces = {{71, 58}, {68, 59}, {79, 62}}},
              {.name = "rice", .picture = "FT5_RiceStove_WhiteRice{piece1}.png", .z = 1, .look = Look::Hidden, .pieces = riceInPan},
              {"",      "FT5_RiceStove_YellowRice{piece1}.png", Middle, 1, "rice"},
              {"smoke", "PA5BoilingSmoke.plist", {74, 59}, 2, "", Look::Stopped}},
    .shows = {{511, softFry("egg martabak", {.5f})},
              {512, softFry("eggplant", {.5f})},
              {513, softFry("sweet martabak", {.8f}, .3f)},
              {516, sound("impact fry_level 2.mp3") + emit("smoke") + appear("rice") + toss("", "rice", {}, 1.4f)}},
    .stockSize = 3};

const CookerRow karahis{
    .item = 1005, .dishes = {514, 515, 504},
    .places = {{.id = 30, .chef = {636, 15}, .facing = 2, .picture = "FT5_DeepPan_Stove.png", .at = {645, 45}, .z = 55,
                .tick = {647, 85}, .bubble = {643, 80}, .ring = {601, 72}, .stock = {{610, 80}, {670, 80}}, .finger = {645, 90}},
               {.id = 31, .chef = {793, 1}, .facing = 2, .picture = "FT5_DeepPan_Stove.png", .at = {835, 45}, .z = 55,
                .tick = {838, 81}, .bubble = {835, 80}, .ring = {804, 71}, .stock = {{806, 80}, {865, 80}}, .opensAt = 3}},
    .parts = {{"karahi",  "FT5_DeepPan.png", {71, 90}, 56},
              {"food",    "PA5R_Rice_Frame_1.png", {95, 55}, 0, "karahi", Look::Clear},
              {"",        "FT5_DeepPan_Front.png", Middle, 0, "karahi"},
              {"bubbles", "FT5PanBubble.plist", {95, 61}, 0, "karahi", Look::Stopped},
              {"smoke",   "PA5BoilingSmoke.plist", {95, 59}, 2, "karahi", Look::Stopped},
              flame({70, 57}, 57, "", 1, QuickFire)},
    .shows = {{0, sound("soft boil_level 1.mp3") + emit("bubbles") + emit("smoke") + ShowSteps{{Do::FadeIn, "food", {}, {0, .3f}}}},
              {504, work("food", plays("PA5R_Rice_Frame_%d.png", 1, 16, .1f))},
              {514, work("food", plays("PA5R_Mie_Ayam_Frame_%d.png", 1, 16, .1f))},
              {515, work("food", plays("PA5R_Mie_Goreng_Frame_%d.png", 1, 16, .1f))}},
    .stockSize = 3};

// The glass under the tap fills once for each one that is missing in front.
// It is gone when the last open glass is full, and so all are.
SpriteRow glassUnderTheTap(int last, int fromLevel, int toLevel) {
    // Picture, spot and anchor equal those of the "glass" part in juiceMachine, so the vacant
    // glass and the one being filled look like the same glass. The two calls split the machine
    // levels: at 1 and 2 glass 0 is the last open one, from 3 on it is glass 1, with 99 as an open
    // end. That split must agree with the opensAt of 3 on the second glass.
    return {.name = "empty glass", .picture = "FT5_JuicerGlass_1.png", .at = {1007, 74}, .z = 59, .on = "kitchen",
            .look = Look::Vacant, .anchor = {.5f, 0}, .place = last, .fromLevel = fromLevel, .toLevel = toLevel};
}
// One glass under the tap serves both glasses in front, so its pictures must be back at their
// start before the next pour. For a pour of 2 seconds, stream and filling stop at 1.7, the foam
// grows from 1.7 to 1.95, and at 1.97 it snaps back to nothing. Keep that order when changing the
// times: a reset before 1.95 would fall into the growth, and without one the next glass would
// begin with foam on it.
const PourerRow juiceMachine{
    .item = 1006, .dishes = {501}, .whileBusy = WhileBusy::Refuse,
    .source = {.id = 32, .chef = {987, 54}, .facing = 2, .picture = "FT5_Juicer_1.png", .at = {1076, 93}, .z = 58,
               .anchor = {.5f, 0}, .tick = {1072, 149}, .ring = {1059, 183}, .finger = {1076, 178}},
    .glasses = {{.id = 33, .chef = {935, 20}, .facing = 2, .picture = "FT5JuicerGlassOut.png", .at = {952, 85}, .z = 60,
                 .anchor = {.5f, 0}, .tick = {949, 118}, .look = Look::Ready, .finger = {952, 121}},
                {.id = 34, .chef = {935, 20}, .facing = 2, .picture = "FT5JuicerGlassOut.png", .at = {1005, 70}, .z = 60,
                 .anchor = {.5f, 0}, .tick = {1001, 99}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"",        "FT5_Juicer_2.png", Middle, 56},
              {"spinner", "FT5_Juicer_3.png", {53, 73}, 58},
              {"",        "FT5_Juicer_4.png", Middle, 58},
              {.name = "glass", .picture = "FT5_JuicerGlass_1.png", .at = {1007, 74}, .z = 59, .on = "kitchen", .look = Look::Clear, .anchor = {.5f, 0}},
              {"stream",  "FT5_JuicerParticle.plist", {37, 82}, 0, "glass", Look::Stopped},
              {.name = "juice", .picture = "FT5_JuicerGlass_3.png", .on = "glass", .gauge = true},
              {"",        "FT5_JuicerGlass_2.png", Middle, 0, "glass"},
              {.name = "foam", .picture = "FT5_JuicerGlass_4.png", .on = "glass", .scale = {0, 0}}},
    .glassParts = {glassUnderTheTap(0, 1, 2), glassUnderTheTap(1, 3, 99)},
    .show = work("", pulses({1.05f, .95f}, .1f)) + work("spinner", pulses({-1, 1}, .1f)),
    .pourShow = sound("tea pour_level 1.mp3") + emit("stream", {}, {1, -.3f}) +
                ShowSteps{{Do::Fill, "juice", {}, {1, -.3f}}, {Do::Scale, "foam", {1, -.3f}, {0, .25f}, {1, 1}},
                          {Do::Scale, "foam", {1, -.03f}, {}, {0, 0}}},
    .fill = Fill::InTurn, .movesUp = true, .noSpace = {1045, 202}};

// ---- At the back ----

ShowSteps crisp(std::string_view raw, std::string_view fried) {
    // The raw food fades in during the first second while cook() is already turning it into the
    // fried one, as both start at once. The fried picture has to be a part on top of the raw one,
    // as in the fryer below, so that it hops or jiggles along with it.
    return cook(raw, fried, {}, Whole) + ShowSteps{{Do::FadeIn, raw, {}, {0, 1}, {150}}};
}

// In picture names {place1} is the place counted from 1: place 0 takes FT5_Frayer_1_2.png, place 1
// takes FT5_Frayer_2_2.png. The two fryers differ in shape, so "perkedel" is listed twice under
// one name, with its own picture and spots for either place; a place has only one of them, and the
// show of 507 works for both. The five chicken pieces are numbered in the same way by {piece1}.
// The base under both fryers is drawn once, with place 0.
const CookerRow fryer{
    .item = 1007, .dishes = {507, 508, 506},
    .places = {{.id = 25, .chef = {297, 35}, .facing = 1, .picture = "FT5_Frayer_1_1.png", .at = {215, 232}, .z = 16,
                .tick = {210, 233}, .bubble = {210, 233}, .ring = {200, 230}, .stock = {{178, 250}, {228, 220}}, .rear = true, .finger = {215, 232}},
               {.id = 26, .chef = {387, 64}, .facing = 1, .picture = "FT5_Frayer_2_1.png", .at = {307, 265}, .z = 16,
                .tick = {304, 269}, .bubble = {310, 267}, .ring = {294, 260}, .stock = {{270, 280}, {326, 252}}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "FT5_Frayer_Base.png", .at = {261, 243}, .z = 15, .on = "kitchen", .place = 0},
              {.idle = plays("PA5R_FryerOilFrame_%d.png", 1, 16, .05f)},
              {"front", "FT5_Frayer_{place1}_2.png", Middle, 15},
              {.name = "perkedel", .picture = "PA5R_Perkedel_1_1.png", .z = 15, .on = "front", .look = Look::Hidden, .idle = hops(2, .05f),
               .anchor = {.5f, 0}, .pieces = {{91, 23}, {89, 0}, {126, 2}}, .place = 0},
              {.name = "perkedel", .picture = "PA5R_Perkedel_1_2.png", .z = 15, .on = "front", .look = Look::Hidden, .idle = hops(2, .05f),
               .anchor = {.5f, 0}, .pieces = {{97, 51}, {96, 31}, {137, 24}}, .place = 1},
              {"fried perkedel", "PA5R_Perkedel_2_{place1}.png", Middle, 15, "perkedel", Look::Clear},
              {.name = "chicken", .picture = "PA5R_Ayam_Goreng_1_{piece1}.png", .at = {82, 58}, .z = 15, .on = "front", .look = Look::Hidden,
               .idle = jiggles({0, 3}, .2f), .count = 5},
              {"fried chicken", "PA5R_Ayam_Goreng_2_{piece1}.png", Middle, 15, "chicken", Look::Clear},
              {"pempek",        "PA5R_Pempek_1.png", {78, 62}, 15, "front", Look::Hidden, jiggles({2, 1}, .35f)},
              {"fried pempek",  "PA5R_Pempek_2.png", Middle, 15, "pempek", Look::Clear},
              {.picture = "FT5FryerParticle.plist", .at = {76, 55}, .z = 30, .on = "front", .turn = -30},
              {"smoke",         "PA5BoilingSmoke.plist", {76, 55}, 30, "front", Look::Stopped}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("smoke")},
              {506, crisp("chicken", "fried chicken")},
              {507, crisp("perkedel", "fried perkedel")},
              {508, crisp("pempek", "fried pempek")}},
    .stockSize = 3};

// A second before the end the lid flies off, and the steam comes out.
constexpr When lidLifts{1, -1}, lidIsOff{1, -.7f};
// For 8 seconds of cooking, the lid lifts at 7, flies, turns and fades for 0.3 seconds, and the
// steam starts at 7.3, just when the lid is gone. The .3f here and the -1 and -.7f above thus
// depend on each other: change one and another has to follow. The steam is listed first but starts
// last, since the start of a step counts and not its place in the list. Cooking must take longer
// than a second, or the lid would have to lift before the start.
ShowSteps lidFlies(Vec2 jump, float degrees) {
    constexpr When flight{0, .3f};
    return emit("steam", lidIsOff) +
           ShowSteps{{Do::Jump, "lid", lidLifts, flight, jump}, {Do::Turn, "lid", lidLifts, flight, {degrees}}, {Do::FadeOut, "lid", lidLifts, flight}};
}

// Both dishes hide under the lid, but in different ways. The buns appear only once the lid is off,
// while the fish is there from the start, covered by the lid, and is uncovered when that flies
// away. The bowl pulses until the same moment, so with 8 seconds of cooking it comes to rest at
// 7.3. Unlike the frying pans, each steamer has a stove of its own, placed relative to it by
// "here", so a steamer can be moved without touching its stove and flame.
const CookerRow steamers{
    .item = 1008, .dishes = {505, 510},
    .places = {{.id = 23, .chef = {485, 106}, .facing = 1, .picture = "FT5_Steamer_Bowl.png", .at = {422, 313}, .z = 16,
                .tick = {428, 308}, .bubble = {421, 327}, .ring = {405, 327}, .stock = {{426, 346}, {426, 302}}, .rear = true, .finger = {422, 313}},
               {.id = 24, .chef = {604, 135}, .facing = 1, .picture = "FT5_Steamer_Bowl.png", .at = {542, 342}, .z = 16,
                .tick = {548, 351}, .bubble = {540, 347}, .ring = {525, 350}, .stock = {{540, 364}, {542, 320}}, .opensAt = 3, .rear = true}},
    .parts = {{"",      "FT5_Steamer_Stove.png", {0, -20}, 15, "here"},
              flame({5, -28}, 16, "here", 1, QuickFire),
              {"buns",  "FT5_BakPao_Output.png", {58, 44}, 0, "", Look::Hidden},
              {"fish",  "PA5R_Pepes_IkanOutput.png", {58, 44}, 0, "", Look::Hidden},
              {"steam", "PA5BoilingSmoke.plist", Middle, 0, "", Look::Stopped},
              {"",      "FT5_Steamer_BowlFront.png", Middle, 16},
              {"lid",   "FT5_Steamer_BowlCap.png", Middle, 16}},
    .shows = {{0, sound("thick boil_level 2.mp3")},
              {505, work("", pulses({1, 1.1f}, .12f), {}, lidIsOff) + lidFlies({100, 10}, 180) + appear("buns", lidIsOff) +
                        ShowSteps{{Do::Effect, "rice boil release_level 1.mp3", lidLifts}}},
              {510, work("", pulses({1, 1.05f}, .3f), {}, lidIsOff) + lidFlies({50, 100}, 30) + appear("fish")}},
    .stockSize = 3};

// The last step of a chain across three stations: dish 517 is put together from rice, 504, out of
// the karahi and 503 off the grill, and takes nothing straight from the shelf. Nothing is heated
// here, so burns is off and no flame or smoke is among the parts. The hum is given in plain
// seconds, 2.1, and doesn't stretch with the working time.
const CookerRow mixupPlaces{
    .item = 1002, .dishes = {517},
    .places = {{.id = 19, .chef = {671, 131}, .facing = 1, .picture = "FT5MixupPlace_1.png", .at = {642, 341}, .z = 15,
                .tick = {646, 341}, .bubble = {642, 342}, .ring = {648, 356}, .stock = {{633, 371}, {646, 327}}, .rear = true},
               {.id = 20, .chef = {779, 169}, .facing = 1, .picture = "FT5MixupPlace_2.png", .at = {735, 355}, .z = 15,
                .tick = {731, 359}, .bubble = {737, 357}, .ring = {739, 355}, .stock = {{723, 385}, {744, 341}}, .opensAt = 3, .rear = true}},
    .parts = {mixingCloud()},
    .shows = {{517, emit("mixing") + ShowSteps{{Do::Hum, "food mix_level 1.mp3", {}, {0, 2.1f}}}}},
    .burns = false, .stockSize = 3, .bareStock = true};

// The "middle" part has no picture. It only carries the food and lifts it to z 100, above the
// grate at 55. The foods are anchored at their lower edge, so they pulse upwards from the grate
// instead of around their centre. The grilled picture lies on the raw one and pulses with it while
// cook() changes one into the other. The coals are listed twice because the two halves lean in
// opposite directions, by -30 and 30 degrees; the base below both is drawn once.
const CookerRow grill{
    .item = 1001, .dishes = {503, 509},
    .places = {{.id = 21, .chef = {876, 176}, .facing = 1, .picture = "Ft5_GrillBack_1_1.png", .at = {836, 364}, .z = 15,
                .tick = {834, 369}, .bubble = {840, 376}, .ring = {848, 387}, .stock = {{802, 393}, {850, 362}}, .rear = true, .finger = {836, 364}},
               {.id = 22, .chef = {963, 185}, .facing = 1, .picture = "Ft5_GrillBack_2_1.png", .at = {950, 364}, .z = 15,
                .tick = {953, 375}, .bubble = {952, 380}, .ring = {955, 395}, .stock = {{977, 395}, {930, 365}}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "Ft5_GrillBase.png", .at = {890, 365}, .z = 14, .on = "kitchen", .place = 0},
              {.name = "coals", .at = {70, 50}, .turn = -30, .place = 0},
              {.name = "coals", .at = {70, 50}, .turn = 30, .place = 1},
              {"",      "FT5GrillYellow.plist", {2, 0}, 0, "coals"},
              {"",      "FT5GrillRed.plist", {-2, 0}, 0, "coals"},
              {"grate", "Ft5_GrillBack_{place1}_2.png", Middle, 55},
              {"smoke", "PA5BoilingSmoke.plist", {68, 50}, 101, "grate", Look::Stopped},
              {.name = "middle", .z = 100},
              {"duck",         "FT5_DuckMeat_1.png", {0, -10}, 0, "middle", Look::Hidden, pulses({1.05f, .95f}, .35f), {.5f, 0}},
              {"grilled duck", "FT5_DuckMeat_2.png", Middle, 1, "duck", Look::Clear},
              {"fish",         "FT5_Fish_Grill_1.png", {0, -10}, 0, "middle", Look::Hidden, pulses({1.05f, .95f}, .35f), {.5f, 0}},
              {"grilled fish", "FT5_Fish_Grill_2.png", Middle, 1, "fish", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {503, cook("duck", "grilled duck", {}, Whole)},
              {509, cook("fish", "grilled fish", {}, Whole)}},
    .stockSize = 3};

// This row has no machine id of its own; the menu names 1009 as the storage place. The plates
// borrow the picture of dish 506 but start clear, so it doesn't show on an empty plate. The second
// plate opens at level 2 of the storage, which is also as far as storageGrowsTo in the menu lets
// it grow. Each plate has a lock picture of its own, shown while that place is locked.
const PlatesRow storage{
    .plates = {{.id = 35, .chef = {463, 43}, .facing = 1, .picture = "FT5_FinalReciepe_6.png", .at = {438, 166}, .z = 16,
                .anchor = {.5f, 0}, .tick = {429, 185}, .rear = true, .look = Look::Clear, .scale = {.8f, .8f}, .finger = {438, 166}},
               {.id = 36, .chef = {599, 70}, .facing = 1, .picture = "FT5_FinalReciepe_6.png", .at = {538, 196}, .z = 16,
                .anchor = {.5f, 0}, .tick = {541, 219}, .opensAt = 2, .rear = true, .look = Look::Clear, .scale = {.8f, .8f}}},
    .parts = {{.picture = "FT5StorageLock1.png", .at = {443, 197}, .z = 16, .look = Look::Locked, .place = 0},
              {.picture = "FT5StorageLock2.png", .at = {511, 249}, .z = 16, .look = Look::Locked, .place = 1}},
    .fit = 100, .swappedFit = 100, .dishAt = {0, -50}};

// ---- The shelf on the left, the fridge on the right, and what lies below the grill ----

RawRow stored(int raw, std::string_view name, Vec2 at, Vec2 chef, int facing = 1) {
    // Depth 11 puts the ingredients in front of the background at 10 and behind the front pieces
    // at 14 and 50 in kitchen5. A new scenery layer has to respect that gap, or it will cover
    // them.
    return {.raw = raw, .name = name, .at = at, .chef = chef, .facing = facing, .z = 11};
}
// The chef walks to the same spot for whatever lies on the shelf and faces the other way than the
// default of stored().
RawRow onShelf(int raw, std::string_view name, Vec2 at) { return stored(raw, name, at, {307, 34}, 2); }
// One spot in front of the fridge serves everything in it; the facing stays at the default of
// stored().
RawRow inFridge(int raw, std::string_view name, Vec2 at) { return stored(raw, name, at, {988, 158}); }

// The order of this list counts: the shadow picture is picked by the place in it, counted from 1,
// so the onion gets shadow 1 and the rice, as the thirteenth, shadow 13. Swapping two lines would
// swap their shadows as well. The ids have to match the raws in the menu, where the recipes refer
// to them. Chocolate, potato and rice lie apart from shelf and fridge, so each brings its own spot
// for the chef.
const ShelfRow ingredients{
    .raws = {onShelf(51, "Onion", {172, 402}),
             onShelf(52, "Raw Fish Cake", {64, 271}),
             onShelf(53, "Noodles", {170, 480}),
             onShelf(54, "Flour", {172, 313}),
             onShelf(55, "Brinjals", {61, 375}),
             onShelf(56, "Dough", {48, 461}),
             stored(57, "Chocolate", {958, 286}, {904, 156}),
             inFridge(58, "Chicken", {1074, 440}),
             inFridge(59, "Egg", {1078, 524}),
             inFridge(60, "Fish", {1071, 347}),
             inFridge(61, "", {1066, 274}),
             stored(62, "Potato", {751, 262}, {706, 144}),
             stored(63, "Rice", {853, 287}, {813, 153})},
    .parts = {{"", "P5StorageItem_Shadow_{place1}.png", Middle, -1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen5{
    .truck = 5, .smallerDishes = true, .stockFit = 50,
    .chefAt = {557, 143}, .chefFacing = 1,
    .scenery = {{"", "RA_PATruck5_BGBac.png", {570, 320}, 0},
                {"", "RA_PATruck5_BG.png", {568, 320}, 10},
                {"", "Freezefog.plist", {1118, 474}, 11},
                {"", "PATruck5_BGFrontTop2.png", {568, 320}, 14},
                {"", "RA_PATruck5_BGFront2.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {707, 144}, .facing = 2, .picture = "PATruck5_Dustbeen1.png", .at = {650, 209}, .z = 10,
                .anchor = {.5f, 0}, .tick = {664, 251}, .rear = true},
    .stations = {juiceMachine, grill, mixupPlaces, steamers, fryer, soupBowl, fryingPans, karahis, ingredients, storage},
    .counterChef = {{483, 106}, {542, 129}, {695, 172}, {799, 201}},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .lessonTime = 2,
    .storageHintSteps = {0},
    .lessons = {{511, {51, 59, 1003, 1003, 1}}},
    .wording = Wording::Early,
    .stepTexts = {{33, "Tap On The Juice Glass"},
                  {1004, "Tap On The Soup Bowl"},
                  {1006, "Tap On The Juice Maker"}}};

// clang-format on

}  // namespace game
