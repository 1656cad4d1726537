// Truck 2, Egg: as old as the first kitchen, with the shelf on the left and the fridge on the right. All that
// is cooked comes through the chef's hands; he starts the pasta soup when he visits its bowl.
#include "play/kitchen_builders.h"
#include "trucks/storage_sign.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

const PourerRow juicer{
    .item = 10001, .feed = Feed::Hand, .dishes = {50004}, .whileBusy = WhileBusy::Refuse,
    .source = {.id = 6, .chef = {1020, 130}, .facing = 2, .picture = "PA2Juicer_1.png", .at = {1095, 172}, .z = 50,
               .anchor = {.5f, 0}, .tick = {1093, 246}, .ring = {1063, 240}, .stock = {{1105, 245}, {1105, 258}, {1049, 237}},
               .finger = {1095, 232}},
    .glasses = {{.id = 7, .chef = {975, 89}, .facing = 2, .picture = "CoffeeGlass.png", .at = {1034, 117}, .z = 53,
                 .anchor = {.5f, 0}, .tick = {1036, 161}, .look = Look::Ready, .finger = {1034, 167}},
                {.id = 8, .chef = {975, 89}, .facing = 2, .picture = "CoffeeGlass.png", .at = {1090, 80}, .z = 53,
                 .anchor = {.5f, 0}, .tick = {1090, 118}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"coffee", "PA2Juicer_3_1_1.png", Middle, 0, "", Look::Hidden, plays("PA2Juicer_3_1_%d.png", 1, 2, .1f)},
              {"",       "PA2Juicer_2.png"},
              {"",       "PA2Juicer_4.png"}},
    .glassParts = {{"", "CoffeeGlassShadow.png", Middle, -1}},
    .show = hum("mixer_level 1.mp3") + appear("coffee") + work("", rocks(1, .05f)),
    .fill = Fill::OneOnly, .stockSize = 3, .noSpace = {1042, 297}};

// The closed maker comes about in two ways. While a roti bakes, the picture step puts
// PA2_RotiMaker_Close.png on the part called "open"; for the finished one there is "shut", a part
// of its own marked Ready with that same picture. The "open" part is marked Vacant and carries the
// open picture by itself. The place's own picture is Clear, so what is seen comes from these
// parts. The two "puff" parts share a name, so a single emit speaks to both, and their z of 1 and
// -1 sets one before the maker and one behind it.
const CookerRow rotiMaker{
    .item = 10003, .dishes = {50019},
    .places = {{.id = 11, .chef = {863, 42}, .facing = 1, .picture = "PA2_RotiMaker_Open.png", .at = {930, 47}, .z = 54,
                .anchor = {.5f, 0}, .tick = {924, 131}, .bubble = {914, 116}, .ring = {896, 121},
                .stock = {{911, 167}, {970, 170}, {917, 122}, {978, 122}}, .look = Look::Clear, .finger = {930, 127}}},
    .parts = {{"open", "PA2_RotiMaker_Open.png", Middle, 0, "", Look::Vacant},
              {"shut", "PA2_RotiMaker_Close.png", Middle, 0, "", Look::Ready},
              {"puff", "PA2RotiMaker.plist", {27, 29}, 1, "", Look::Stopped},
              {"puff", "PA2RotiMaker.plist", {100, 105}, -1, "", Look::Stopped}},
    .shows = {{50019, hum("toaster_level 1.mp3") + emit("puff") + picture("open", "PA2_RotiMaker_Close.png") +
                          work("", pulses({1.05f, .95f}, .25f))}},
    .stockSize = 3};

// The stove is the place, but tapOn sends the tap to the part "bowl", and the contents hang on
// that bowl too. Eggs and soup lie hidden at the same {88, 104}; 50003 brings out the first and
// 50005 the second, while the smoke under 0 serves both. The other smoke has no name, so
// emit("smoke") passes it by, and it goes with Ready instead. What hangs on the bowl has z 1
// throughout, so the front of the bowl cannot rise above the food by its number and should stay
// last in the list. A round of eggs takes 19 times .05, or .95.
const CookerRow boilingBowls{
    .item = 10005, .dishes = {50005, 50003},
    .places = {{.id = 12, .chef = {571, 30}, .facing = 1, .picture = "PA2_Boiling_Stove.png", .at = {580, -3}, .z = 55,
                .anchor = {.5f, 0}, .tick = {581, 107}, .bubble = {582, 110}, .ring = {555, 107},
                .stock = {{608, 86}, {549, 86}, {545, 130}, {604, 130}}, .tapOn = "bowl", .finger = {580, 92}},
               {.id = 13, .chef = {731, 23}, .facing = 1, .picture = "PA2_Boiling_Stove.png", .at = {754, -3}, .z = 55,
                .anchor = {.5f, 0}, .tick = {755, 107}, .bubble = {757, 110}, .ring = {731, 107},
                .stock = {{784, 86}, {725, 86}, {721, 130}, {780, 130}}, .opensAt = 3, .tapOn = "bowl"}},
    .parts = {{.name = "bowl", .picture = "PA2_BackBowl.png", .at = {84, 9}, .z = 1, .anchor = {.5f, 0}},
              {"eggs",  "PA2_EggBoilFrame_1.png", {88, 104}, 1, "bowl", Look::Hidden, plays("PA2_EggBoilFrame_%d.png", 1, 19, .05f)},
              {"soup",  "PA2_TomatoSoup_1.png", {88, 104}, 1, "bowl", Look::Hidden, plays("PA2_TomatoSoup_%d.png", 1, 19, .1f)},
              {"smoke", "PA2BoilingSmoke.plist", {79, 91}, 1, "bowl", Look::Stopped},
              {"",      "PA2BoilingSmoke.plist", {79, 91}, 1, "bowl", Look::Ready},
              {"",      "PA2_FrontBowl.png", Middle, 1, "bowl"}},
    .shows = {{0, emit("smoke")},
              {50003, hum("soft boil_level 1.mp3") + appear("eggs")},
              {50005, hum("thick boil_level 2.mp3") + appear("soup")}},
    .stockSize = 3};

// The plain omelette belongs to the egg curry, which is off the menu; an egg alone waits for its vegetable.
const CookerRow fryingPans{
    .item = 10007, .dishes = {50015, 50012, 50010, 50017},
    .places = {{.id = 18, .chef = {266, 12}, .facing = 1, .picture = "PA2_CookingPanBack.png", .at = {270, 125}, .z = 52,
                .anchor = {.8f, .8f}, .tick = {228, 95}, .bubble = {289, 101}, .ring = {181, 62},
                .stock = {{195, 76}, {255, 76}, {195, 121}, {255, 121}}, .finger = {220, 115}},
               {.id = 19, .chef = {385, 4}, .facing = 1, .picture = "PA2_CookingPanBack.png", .at = {442, 125}, .z = 52,
                .anchor = {.8f, .8f}, .tick = {398, 93}, .bubble = {461, 101}, .ring = {352, 62},
                .stock = {{362, 76}, {424, 76}, {362, 121}, {424, 121}}, .opensAt = 3}},
    .parts = {{"",      "OmletPenOilIdle.plist", {75, 48}, 0},
              {"steam", "OmletPenOilSteam.plist", {45, 38}, 2, "", Look::Stopped},
              {"food",  "PA2_FrenchOmetee.png", {77, 56}, 3, "", Look::Hidden, pulses({1.05f, .95f}, .5f)},
              {"steam", "OmletPenOilSteam.plist", {110, 17}, 4, "", Look::Stopped},
              {"",      "PA2_CookingFront.png", Middle, 5}},
    .shows = {{0, emit("steam") + appear("food") + toss("", "food")},
              {50010, sound("soft fry_level 1.mp3") + picture("food", "PA2_FrenchOmetee.png")},
              {50012, sound("impact fry_level 2.mp3") + picture("food", "PA2_PanCakeNormal.png")},
              {50013, sound("soft fry_level 1.mp3") + picture("food", "PA1OmletLiquid1.png") +
                          picture("food", "PA1OmletLiquid2.png", {.5f, -.75f}) + picture("food", "PA1OmletLiquid3.png", {.5f, .5f})},
              {50015, sound("impact fry_level 2.mp3") + picture("food", "PA2_GravyOmlette.png")},
              {50017, sound("impact fry_level 2.mp3") + picture("food", "PA2_PastaPan.png")}},
    .stockSize = 3};

// Its soup goes into the noodle soup. The chef starts it when he comes.
const CookerRow soupBowl{
    .item = 10008, .feed = Feed::Visit, .dishes = {50014},
    .places = {{.id = 20, .chef = {267, 8}, .facing = 2, .picture = "PA2_PastaSoup_1.png", .at = {92, 82}, .z = 50,
                .anchor = {.5f, 0}, .tick = {87, 197}, .bubble = {93, 197}, .ring = {131, 175}, .finger = {92, 162}}},
    .parts = {{"", "PA2_PastaSoup_1.png", Middle, 0, "", Look::Shown, plays("PA2_PastaSoup_%d.png", 1, 31, .1f)},
              {"", "PA2BoilingSmoke.plist", {87, 106}, 0}},
    .shows = {{50014, hum("soup boil_level 2.mp3")}},
    .burns = false};

// ---- At the back ----

const CookerRow oven{
    .item = 10002, .dishes = {50008},
    .places = {{.id = 9, .chef = {605, 108}, .facing = 1, .picture = "PA2OvenBG1.png", .at = {544, 212}, .z = 10,
                .tick = {575, 214}, .bubble = {545, 213}, .ring = {445, 175},
                .stock = {{546, 230}, {605, 236}, {550, 185}, {609, 192}}, .rear = true, .finger = {544, 232}},
               {.id = 10, .chef = {721, 155}, .facing = 1, .picture = "PA2OvenBG2.png", .at = {662, 246}, .z = 10,
                .tick = {706, 244}, .bubble = {665, 245}, .ring = {575, 215},
                .stock = {{674, 260}, {733, 270}, {678, 216}, {738, 223}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "frittata", .picture = "PA2R_SPANISH_OMLETTE.png", .at = {56, 61}, .z = 1, .look = Look::Hidden, .scale = {.6f, .6f}, .place = 0},
              {.name = "frittata", .picture = "PA2R_SPANISH_OMLETTE.png", .at = {50, 51}, .z = 1, .look = Look::Hidden, .scale = {.6f, .6f}, .place = 1},
              {"light", "PA2OvenBG_{place1}_Light.png", Middle, 2, "", Look::Clear},
              {.name = "door", .picture = "PA2OvenBG_1_Door1.png", .at = {542, 209}, .z = 12, .on = "kitchen", .place = 0},
              {.name = "door", .picture = "PA2OvenBG_2_Door1.png", .at = {662, 241}, .z = 12, .on = "kitchen", .place = 1}},
    .shows = {{50008, sound("oven run_level 1.mp3") + work("light", glows(100, 255, .5f), {0, .2f}) +
                          picture("door", "PA2OvenBG_{place1}_Door2.png", {}, {0, .2f}) +
                          ShowSteps{{Do::Effect, "oven door_level 1.mp3"}, {Do::Effect, "oven door_level 1.mp3", {0, .2f}},
                                    {Do::Appear, "frittata", {0, .2f}}}}},
    .stockSize = 3};

// Both mixtures, 50001 and 50002, get the same show, since it stands under 0 and no dish adds to
// it; a mixture that should look different needs an entry under its own number. There are no
// parts, so the 39 pictures replace the bowl's own one, and at .05 each a round takes 1.95.
// Nothing burns here, so a finished mixture may wait. Tick, bubble, ring and stock are kitchen
// coordinates and not offsets from the bowl: a bowl moved by 10 needs 10 added to each of them
// too. The second bowl opens at 3.
const CookerRow mixingBowls{
    .item = 10004, .dishes = {50001, 50002},
    .places = {{.id = 14, .chef = {546, 127}, .facing = 2, .picture = "MixingBowlNormal.png", .at = {490, 260}, .z = 13,
                .anchor = {.5f, 0}, .tick = {486, 328}, .bubble = {486, 320}, .ring = {472, 323},
                .stock = {{458, 345}, {518, 345}, {463, 307}, {513, 307}}, .rear = true, .finger = {490, 310}},
               {.id = 15, .chef = {425, 86}, .facing = 2, .picture = "MixingBowlNormal.png", .at = {367, 232}, .z = 13,
                .anchor = {.5f, 0}, .tick = {364, 298}, .bubble = {368, 294}, .ring = {350, 296},
                .stock = {{337, 315}, {399, 316}, {345, 268}, {405, 271}}, .opensAt = 3, .rear = true}},
    .shows = {{0, hum("whisk mix_level 2.mp3") + work("", plays("PA2_ChocoMixingBowl_2_%d.png", 1, 39, .05f))}},
    .burns = false, .stockSize = 3};

// The knife lying on the board is a part of its own, so that it can vanish while the cutting
// pictures run; otherwise it would lie there through the whole run. Neither step gives a time, so
// they cover the same stretch. Twenty pictures at .1 make a round of 2. The first two steps are
// wrapped in ShowSteps by name because a bare list in braces cannot stand on the left of a plus
// sign in C++. There is one board and no second place to open, and what is cut does not burn.
const CookerRow choppingBoard{
    .item = 10006, .dishes = {50006},
    .places = {{.id = 16, .chef = {334, 50}, .facing = 2, .picture = "PA2_Chopper_Pad.png", .at = {233, 195}, .z = 13,
                .anchor = {.5f, 0}, .tick = {227, 241}, .bubble = {233, 240}, .ring = {214, 238},
                .stock = {{193, 253}, {257, 252}, {223, 213}}, .rear = true, .scale = {.8f, .8f}, .finger = {233, 245}}},
    .parts = {{"knife", "PA2_KnifePad.png", {66, 56}, 1}},
    .shows = {{50006, ShowSteps{{Do::Hum, "knife cut_level 2.mp3"}, {Do::Vanish, "knife"}} + work("", plays("PA2_Chopper_%d.png", 1, 20, .1f))}},
    .burns = false, .stockSize = 3};

// Where bread, honey and what is done elsewhere are put together.
const CookerRow mats{
    .item = 10010, .dishes = {50007, 50021, 50020},
    .places = {{.id = 23, .chef = {706, 156}, .facing = 2, .picture = "PA2_Mat_1.png", .at = {631, 330}, .z = 10,
                .tick = {629, 338}, .bubble = {629, 338}, .ring = {602, 316},
                .stock = {{580, 353}, {636, 353}, {616, 330}, {664, 336}, {632, 343}}, .rear = true, .finger = {631, 320}},
               {.id = 24, .chef = {835, 190}, .facing = 2, .picture = "PA2_Mat_2.png", .at = {757, 351}, .z = 10,
                .tick = {761, 354}, .bubble = {765, 350}, .ring = {750, 340},
                .stock = {{718, 368}, {772, 373}, {748, 348}, {798, 355}, {761, 363}}, .opensAt = 3, .rear = true}},
    .parts = {mixingCloud()},
    .shows = {{0, mix()}},
    .burns = false, .stockSize = 3, .bareStock = true};

// The plates share one picture, which is Clear, so it gives them a place and a size without being
// seen, and the dish that is laid down has its own. It sits {0, -30} from the plate and is fitted
// to 65, swapped or not. The locks are tied to the plates by .place, which counts from 0, and
// their z of 13 keeps them in front of the plates at 12. The second plate opens at 2, one level
// before the second oven, bowl or pan. takesParts is not set here, as it is for the plates of the
// first truck.
const PlatesRow storage{
    .plates = {{.id = 26, .chef = {860, 170}, .facing = 2, .picture = "PA2R_BANANA_CAKE.png", .at = {918, 252}, .z = 12,
                .anchor = {.5f, 0}, .tick = {918, 252}, .rear = true, .look = Look::Clear, .finger = {918, 266}},
               {.id = 27, .chef = {924, 155}, .facing = 2, .picture = "PA2R_BANANA_CAKE.png", .at = {991, 239}, .z = 12,
                .anchor = {.5f, 0}, .tick = {991, 239}, .opensAt = 2, .rear = true, .look = Look::Clear}},
    .parts = {{.picture = "PATruck2Lock_1.png", .at = {910, 274}, .z = 13, .look = Look::Locked, .place = 0},
              {.picture = "PATruck2Lock_2.png", .at = {1028, 259}, .z = 13, .look = Look::Locked, .place = 1}},
    .fit = 65, .swappedFit = 65, .dishAt = {0, -30}};

// ---- The shelf on the left and the fridge on the right ----

constexpr int shelf = 21, fridge = 22;
// Unlike the first truck's shelf, each thing here brings a shadow, hung on it as a part in its
// middle with z -1, so that it lies behind the thing and moves along with it. The picture is an
// argument because the shadows differ in shape; a new ingredient on the shelf needs one of its
// own. The chef's point {290, 16}, the id 21 and z 11 are the same for the whole shelf, so a thing
// is known by its raw number. Both texts are views and own nothing, and the calls below pass
// literals.
RawRow onShelf(int raw, std::string_view name, Vec2 at, std::string_view shadow) {
    return {.raw = raw, .name = name, .at = at, .chef = {290, 16}, .facing = 2, .id = shelf, .z = 11, .parts = {{"", shadow, Middle, -1}}};
}
// Fridge things have no shadow and a z of 10, one less than those on the shelf. That places them
// below the freezing fog, which the scenery sets at 11, so the fog drifts in front of them; raised
// to 11 they would be level with it. They share 10 with the background of the truck, so their
// number alone does not lift them above it. The chef fetches them from {939, 187}, at the other
// end from the shelf, and the id 22 is common to them.
RawRow inFridge(int raw, std::string_view name, Vec2 at) { return {.raw = raw, .name = name, .at = at, .chef = {939, 187}, .facing = 2, .id = fridge, .z = 10}; }

// For the shelf's own things the shadow number is the raw number less 15009: bread, 15010, has
// shadow 1, and wheat, 15018, has 9. The banana breaks the row, as 15002 takes its shadow from the
// fridge's pictures under number 2, though it stands on the shelf. Its point {183, 319} is almost
// that of 15016 at {175, 314}, so the two would overlap if they were out together. The lessons use
// these numbers: 50008 and 50010 both begin with egg, 15005, and vegetable, 15008, and part only
// at the machine, the oven 10002 or the pans 10007.
const ShelfRow ingredients{.raws = {
    onShelf(15010, "Bread", {69, 279}, "PA2StorageItemShadow_1.png"),
    onShelf(15012, "Coffee", {176, 486}, "PA2StorageItemShadow_3.png"),
    onShelf(15013, "Honey", {182, 405}, "PA2StorageItemShadow_4.png"),
    onShelf(15015, "Pasta", {59, 453}, "PA2StorageItemShadow_6.png"),
    onShelf(15016, "", {175, 314}, "PA2StorageItemShadow_7.png"),
    onShelf(15018, "Wheat", {57, 380}, "PA2StorageItemShadow_9.png"),
    onShelf(15002, "Banana", {183, 319}, "PA2FridgeItemShadow_2.png"),
    inFridge(15004, "Chocolate", {1108, 508}),
    inFridge(15005, "Egg", {855, 400}),
    inFridge(15006, "Milk", {938, 400}),
    inFridge(15008, "Vegetable", {1093, 352}),
    inFridge(15009, "Strawberry", {1108, 433})}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen2{
    .truck = 2, .stockFit = 50,
    .scene = [](const KitchenTable& table) { return sceneWithStorageSign(table, {117, 45}); },
    .chefAt = {763, 143}, .chefFacing = 1,
    .scenery = {{"", "RA_PATruck1_BGBackNew.png", {478, 475}, 0},
                {"", "RA_PATruck2_BGNew.png", {568, 320}, 10},
                {"", "Freezefog.plist", {1036, 496}, 11},
                {"storage", "NEW_PATruck2_Storage.png", {983, 258}, 12},
                {"", "RA_PATruck2_BGFront.png", {568, 320}, 50},
                {.picture = "PA2_CookingStove.png", .at = {301, 60}, .z = 52, .item = 10007, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {837, 197}, .facing = 2, .picture = "PATruck2_Dustbeen1.png", .at = {764, 222}, .z = 10,
                .anchor = {.5f, 0}, .tick = {795, 265}, .rear = true},
    .dustbinShow = picture("", "PATruck2_Dustbeen2.png"),
    .dustbinSound = "dustbin throw.mp3",
    .stations = {ingredients, juicer, oven, rotiMaker, soupBowl, mixingBowls, boilingBowls, fryingPans, choppingBoard, mats, storage},
    .counterChef = {{483, 106}, {542, 129}, {695, 172}, {799, 201}},
    .customerTapsAbove = 287,
    .lessonTime = 2,
    .uncountedDishes = {50009, 50011},
    .storageHintSteps = {0},
    .lessons = {{50008, {15005, 15008, 10002, 10002, ServeStep}},
                {50010, {15005, 15008, 10007, 10007, ServeStep}}},
    .wording = Wording::Early,
    .stepTexts = {{7, "Tap On The Coffee Glass"},
                  {10004, "Tap On The Mixer Bowl"},
                  {10005, "Tap On The Stove"},
                  {10006, "Tap On The Chopper"},
                  {10007, "Tap On The Cooking Pan"}}};

// clang-format on

}  // namespace game
