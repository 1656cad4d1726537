// Truck 4, Chinese: tea, shaved ice, soup and momos need nothing but a tap. For all else the chef brings the
// ingredients, and two dishes begin on the chopping boards.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {503},
    .places = {{.id = 18, .chef = {296, 14}, .facing = 2, .picture = "FT4_SoupBurner.png", .at = {76, 125}, .z = 55,
                .tick = {71, 155}, .bubble = {74, 193}, .ring = {62, 182}, .finger = {76, 165}}},
    .parts = {{"", "FT4_SoupBack.png", Middle, 1},
              {"", "", {79, 160}, 3, "", Look::Shown, plays("FT4SoupFrame%d.png", 2, 17, .1f)},
              {"", "FT4_SoupFront.png", Middle, 5},
              flame({81, 105}, 6),
              {"", "FT4SoupSteamParticle.plist", {71, 225}, 10}},
    .shows = {{503, hum("soup boil_level 2.mp3")}},
    .burns = false, .busyRefuses = true};

// The omelette slides about in its oil.
ShowSteps fryOmelette(std::string_view oil, std::string_view raw, std::string_view done) {
    // The omelette and its finished picture both hang on the oil part, so moving the oil carries
    // them along. Offsets add up, starting from where the last move ended: 10, -20, 20 and -20
    // across leave the oil 10 to the left of its start, and 10 higher by the same sum. The moves
    // begin at 0, 1.1, 2.2 and 4.3 and last 1, 1, 2 and 1, which leaves a gap of 0.1 between them;
    // a longer move would run into the next one. Both pictures are set here because dishes 511 and
    // 512 share the same parts, which start out with the bread pictures.
    return sound("soft fry_level 1.mp3") + cook("oil", "done", {}, Whole) + work("oil", plays(oil, 1, 11, .05f)) +
           picture("omelette", raw) + picture("done", done) +
           ShowSteps{{Do::Move, "oil", {}, {0, 1}, {10, -10}},        {Do::Move, "oil", {0, 1.1f}, {0, 1}, {-20, 20}},
                     {Do::Move, "oil", {0, 2.2f}, {0, 2}, {20, -20}}, {Do::Move, "oil", {0, 4.3f}, {0, 1}, {-20, 20}}};
}

// There are three entries but at most two pans. The first two entries describe the same pan, id
// 19: one holds up to level 2 of item 1008, the other takes over from level 3 with a slightly
// different spot, when pan 20 joins it. The stove pictures in the kitchen's scenery change at the
// same levels, so these limits must move together. The show under 0 belongs to no single dish and
// adds steam for all three. Dish 513 uses the 18 chicken pieces, while 511 and 512 use the oil and
// omelette parts; both sets stay hidden until their dish is cooked.
const CookerRow pans{
    .item = 1008, .dishes = {512, 511, 513},
    .places = {{.id = 19, .chef = {302, 3}, .facing = 2, .picture = "FT4Pan_1.png", .at = {231, 93}, .z = 56,
                .tick = {218, 56}, .bubble = {236, 86}, .ring = {188, 38}, .stock = {{181, 74}, {214, 37}}, .toLevel = 2, .finger = {233, 90}},
               {.id = 19, .chef = {302, 3}, .facing = 2, .picture = "FT4Pan_1.png", .at = {233, 90}, .z = 56,
                .tick = {218, 56}, .bubble = {236, 86}, .ring = {188, 38}, .stock = {{181, 74}, {214, 37}}, .opensAt = 3, .finger = {233, 90}},
               {.id = 20, .chef = {392, 25}, .facing = 1, .picture = "FT4Pan_2.png", .at = {384, 89}, .z = 56,
                .tick = {378, 48}, .bubble = {384, 80}, .ring = {365, 23}, .stock = {{395, 33}, {440, 66}}, .opensAt = 3}},
    .parts = {flame({69, 25}, -1),
              {.name = "chicken", .picture = "FT4PanChickenItemRaw{piece1}.png", .at = {71, 62}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({1, 4}, .3f, 5), .count = 18},
              {"fried",    "FT4PanChickenItemFried{piece1}.png", Middle, 1, "chicken", Look::Clear},
              {"oil",      "FT4BreadOilFrame.png", {73, 54}, 2, "", Look::Hidden},
              {"omelette", "FT4PanBread1.png", Middle, 1, "oil"},
              {"done",     "FT4PanBread2.png", Middle, 1, "oil", Look::Clear},
              {"",         "FT4Pan_{place1}_Front.png", Middle, 3},
              {"steam",    "KadaiSteamItemAdd.plist", {70, 46}, 6, "", Look::Stopped}},
    .shows = {{0, emit("steam")},
              {511, fryOmelette("FT4HEartOilFrame%d.png", "FT4PanHEart1.png", "FT4PanHEart2.png")},
              {512, fryOmelette("FT4BreadOilFrame%d.png", "FT4PanBread1.png", "FT4PanBread2.png")},
              {513, sound("impact fry_level 2.mp3") + cook("chicken", "fried", {}, Whole)}},
    .stockSize = 3};

// The four dishes share one hidden food part. The show under 0 starts the sound and brings that
// part in, and the show of the dish then runs its own frames on it. Shows are found by dish id, so
// their order need not match the dishes list, but a new dish needs its own show, or the part has
// no frames for it. Frame counts and speeds differ: rice runs 16 frames at 0.1, which makes 1.6 a
// round, the noodles 19 at 0.05, which makes 0.95. Layer 3 keeps the food between the back of the
// pan at 1 and its front at 4.
const CookerRow deepPans{
    .item = 1007, .dishes = {514, 509, 515, 517},
    .places = {{.id = 21, .chef = {553, 22}, .facing = 1, .picture = "FT4_DeepPanBurner.png", .at = {560, 65}, .z = 55,
                .tick = {566, 59}, .bubble = {569, 86}, .ring = {543, 45}, .stock = {{564, 43}, {625, 59}}, .finger = {560, 65}},
               {.id = 22, .chef = {748, 15}, .facing = 1, .picture = "FT4_DeepPanBurner.png", .at = {764, 65}, .z = 55,
                .tick = {777, 60}, .bubble = {775, 90}, .ring = {733, 45}, .stock = {{788, 38}, {833, 70}}, .opensAt = 3}},
    .parts = {{"",     "FT4_DeepPanBack.png", Middle, 1},
              {"food", "FT4hakkaNoodleFrame1.png", {106, 81}, 3, "", Look::Hidden},
              {"",     "FT4_DeepPanFront.png", Middle, 4},
              {"",     "FT4_DeepPanCap.png", Middle, 5},
              flame({108, 48}, 6)},
    .shows = {{0, sound("soft boil_level 1.mp3") + appear("food")},
              {509, work("food", plays("FT4RiceFrame%d.png", 1, 16, .1f))},
              {514, work("food", plays("FT4hakkaNoodleFrame%d.png", 1, 19, .05f))},
              {515, work("food", plays("FT4FuijanFrame%d.png", 1, 20, .05f))},
              {517, work("food", plays("FT4KungPaoChickenFrame%d.png", 1, 19, .05f))}},
    .stockSize = 3};

// One tap brews a tea for each cup that is missing, one after the other.
const PourerRow teaMachine{
    .item = 1001, .dishes = {501}, .whileBusy = WhileBusy::ToGlass,
    .source = {.id = 23, .chef = {987, 98}, .facing = 1, .picture = "FT4TeaMachineBack.png", .at = {1087, 179}, .z = 55,
               .ring = {1078, 213}, .tapOn = "head", .finger = {1087, 179}},
    .glasses = {{.id = 24, .chef = {941, 81}, .facing = 1, .picture = "FT4FinalItem_Tea.png", .at = {986, 131}, .z = 55,
                 .tick = {986, 119}, .look = Look::Ready, .scale = {.5f, .5f}, .finger = {986, 131}},
                {.id = 25, .chef = {941, 81}, .facing = 1, .picture = "FT4FinalItem_Tea.png", .at = {921, 112}, .z = 55,
                 .tick = {922, 99}, .opensAt = 3, .look = Look::Ready, .scale = {.5f, .5f}}},
    .parts = {{"head", "FT4TeaMachineBack2.png", {91, 129}, 1},
              {"",     "FT4TeaMachineTea.png", Middle, 1},
              {.name = "cup", .picture = "FT4TeaMachineCupBack.png", .at = {65, 35}, .z = 1, .anchor = {.5f, 0}},
              {"stream", "CommonTeaFrame25.png", {24, 43}, 0, "cup", Look::Hidden, plays("CommonTeaFrame%d.png", 13, 15, .1f)},
              {.name = "tea", .picture = "FT4TeaMachineCupFill.png", .at = {65, 35}, .z = 1, .anchor = {.5f, 0}, .scale = {.8f, 0}},
              {.picture = "FT4TeaMachineCupFront.png", .at = {65, 35}, .z = 1, .anchor = {.5f, 0}},
              {"",      "FT4TeaMachineTop.png", Middle, 1},
              {"light", "FT4TeaMachineLight1.png", {62, 142}, 1},
              {"",      "FT4TeaMachineBeanBack.png", Middle, 1},
              {"",      "FT4TeaMachineBeanFornt.png", Middle, 1},
              {"",      "FT4TeaMachineBeanTop.png", Middle, 1}},
    .show = sound("milkshake pour_level 1.mp3") + appear("stream") + picture("light", "FT4TeaMachineLight2.png") +
            ShowSteps{{Do::Scale, "tea", {}, Whole, {1, 1}}},
    .fill = Fill::OneATime, .noSpace = {1060, 215}, .lessonTime = 1};

// ---- At the back ----

const CookerRow kadais{
    .item = 1005, .dishes = {505},
    .places = {{.id = 16, .chef = {327, 25}, .facing = 2, .picture = "FT4_KadaiBurner.png", .at = {208, 229}, .z = 15,
                .tick = {211, 225}, .bubble = {208, 240}, .ring = {191, 219}, .stock = {{161, 249}}, .rear = true, .finger = {208, 229}},
               {.id = 17, .chef = {425, 50}, .facing = 2, .picture = "FT4_KadaiBurner.png", .at = {332, 273}, .z = 15,
                .tick = {332, 269}, .bubble = {332, 286}, .ring = {315, 267}, .stock = {{295, 290}}, .opensAt = 3, .rear = true,
                .scale = {.9f, .9f}}},
    .parts = {{"", "FT4_KadaiBack.png", Middle, 1},
              {.at = {70, 66}, .z = 3, .idle = plays("FTCommonOIlFrame%d.png", 1, 17, .05f), .scale = {.98f, .98f}},
              {.name = "chicken", .picture = "Ft4KadaiChicken{piece1}_1.png", .z = 4, .look = Look::Hidden, .idle = jiggles({4, 3}, .5f, 1),
               .pieces = {{65, 71}, {78, 74}}},
              {"",        "kadaiOilBubbleIdle.plist", {65, 70}, 4},
              {"bubbles", "kadaiOilBubbleIdle.plist", {65, 70}, 4, "", Look::Stopped},
              {"",        "FT4_KadaiFront.png", Middle, 5},
              flame({68, 38}, 5),
              {"",        "FT4_KadaiHandle.png", Middle, 6},
              {"",        "KadaiSteamIdle.plist", {72, 80}, 6},
              {"steam",   "KadaiSteamItemAdd.plist", {72, 80}, 6, "", Look::Stopped}},
    .shows = {{505, sound("pan deep fry_level 1.mp3") + emit("bubbles") + emit("steam", {}, {.5f}) + appear("chicken") +
                        picture("chicken", "Ft4KadaiChicken{piece1}_2.png", {.5f}) + ShowSteps{{Do::Layer, "chicken", {.5f}, {}, {5}}}}},
    .stockSize = 1};

// Just before the end the lid lifts and lets a cloud out.
const CookerRow momoSteamer{
    .item = 1004, .feed = Feed::Tap, .dishes = {504},
    .places = {{.id = 15, .chef = {512, 109}, .facing = 2, .picture = "Ft4MomosBoiler.png", .at = {439, 309}, .z = 15,
                .tick = {444, 315}, .bubble = {441, 323}, .ring = {433, 309}, .rear = true, .finger = {439, 309}}},
    .parts = {{"", "Ft4MomosBack.png", Middle, 1},
              {"", "Ft4MomosFront.png", Middle, 3},
              {.name = "cloud", .picture = "CommonCookerSmoke1.png", .z = 4, .look = Look::Hidden, .scale = {.4f, .4f}},
              {"lid", "Ft4MomosCap.png", Middle, 5}},
    .shows = {{504, sound("thick boil_level 2.mp3") + work("", pulses({1.05f, .95f}, .3f), {}, {.85f}) +
                        appear("cloud", {.85f}) + film("cloud", "CommonCookerSmoke%d.png", 2, 34, {.85f}, {.15f}) +
                        ShowSteps{{Do::Effect, "rice boil release_level 1.mp3", {.85f}},
                                  {Do::Move, "lid", {.85f}, {.05f}, {0, 25}}, {Do::Move, "lid", {.95f}, {.05f}, {0, -25}}}}},
    .burns = false, .busyRefuses = true};

// The chopped chicken goes on to a deep pan, the pancake to an oven.
const CookerRow choppers{
    .item = 1009, .dishes = {518, 519},
    .places = {{.id = 13, .chef = {624, 136}, .facing = 2, .picture = "Ft4ChopperBoard.png", .at = {550, 327}, .z = 15,
                .tick = {562, 325}, .bubble = {549, 333}, .ring = {528, 338}, .stock = {{517, 348}}, .rear = true, .finger = {550, 327}},
               {.id = 14, .chef = {718, 164}, .facing = 2, .picture = "Ft4ChopperBoard.png", .at = {641, 345}, .z = 15,
                .tick = {649, 343}, .bubble = {627, 368}, .ring = {633, 352}, .stock = {{614, 367}}, .opensAt = 3, .rear = true,
                .scale = {.9f, .9f}}},
    .parts = {{.name = "pancake", .picture = "Ft4ChopperOnionPanCake.png", .at = {70, 44}, .z = 1, .look = Look::Hidden, .scale = {.3f, .3f}},
              {.name = "pin", .picture = "Ft4ChopperBellan.png", .at = {71, 43}, .z = 2, .look = Look::Hidden, .scale = {.95f, .95f}},
              {.name = "chicken", .picture = "FT4ChopperChickenPieces{piece1}.png", .at = {70, 47}, .z = 2, .look = Look::Hidden,
               .idle = jiggles({6, 6}, .2f), .count = 10},
              {.name = "knife", .picture = "FT4ChopperKnifeFrame1.png", .at = {573, 341}, .z = 16, .on = "kitchen", .look = Look::Hidden, .place = 0},
              {.name = "knife", .picture = "FT4ChopperKnifeFrame1.png", .at = {670, 364}, .z = 16, .on = "kitchen", .look = Look::Hidden, .place = 1}},
    .shows = {{518, hum("knife cut_level 2.mp3") + appear("chicken") + appear("knife") + work("knife", plays("FT4ChopperKnifeFrame%d.png", 1, 4, .05f))},
              {519, hum("rolling pin_level 3.mp3") + rollOut("pin") + appear("pancake") + work("pancake", rocks(10, 1)) +
                        ShowSteps{{Do::Scale, "pancake", {}, Whole, {1, 1}}}}},
    .burns = false, .stockSize = 1};

// Each bowl needs a tap of its own.
const PourerRow iceMachine{
    .item = 1002, .dishes = {502}, .whileBusy = WhileBusy::ToGlass,
    .source = {.id = 10, .chef = {810, 195}, .facing = 2, .picture = "FT4IceMachineBack.png", .at = {819, 355}, .z = 15,
               .anchor = {.5f, 0}, .ring = {860, 422}, .rear = true, .finger = {819, 425}},
    .glasses = {{.id = 11, .chef = {782, 195}, .facing = 2, .picture = "FT4FinalItem_Mango.png", .at = {750, 347}, .z = 15,
                 .tick = {751, 345}, .rear = true, .look = Look::Ready, .scale = {.45f, .45f}},
                {.id = 12, .chef = {782, 195}, .facing = 2, .picture = "FT4FinalItem_Mango.png", .at = {707, 380}, .z = 14,
                 .tick = {716, 375}, .opensAt = 3, .rear = true, .look = Look::Ready, .scale = {.45f, .45f}}},
    .parts = {{.name = "bowl", .picture = "FT4FinalItem_Mango.png", .at = {34, 30}, .z = 2, .look = Look::Clear, .scale = {.45f, .45f}},
              {"stream", "CommonIceMangoFrame20.png", {30, 39}, 3, "", Look::Hidden, plays("CommonIceMangoFrame%d.png", 8, 20, .1f)},
              {"",       "FT4IceMachineTop.png", Middle, 5}},
    .show = sound("ice cream machine_level 4.mp3") + cook("stream", "bowl", {}, Whole) + work("", pulses({1.05f, .95f}, .5f)),
    .fill = Fill::OneOnly, .noSpace = {795, 435}};

// Builds the steps shared by oven dishes 507, 508, 510 and 516, which differ in their two pictures
// and in what their shows add: pulses, hops, a smaller rack or a plate. It reaches the parts by
// name, so it fits only a cooker whose parts include food and done, as the ovens do. Crab 506
// doesn't use it, because it is shown on skewers and changes its picture halfway through. The
// result is a list of steps, so a caller can add more with a plus, as 507 does with its pulses and
// hops.
ShowSteps roast(std::string_view raw, std::string_view done) {
    // The raw picture gives way to the done one over the whole cooking time. The done part starts
    // out clear and hangs on the food part, so a pulse or hop given to food moves both, and they
    // stay aligned while one replaces the other. Both pictures must be set for the dish at hand:
    // the parts are shared and start out with the potato nest, so without these two calls a
    // sausage would look like a nest. For dish 508 the rack below is scaled to 0.7, and since food
    // hangs on the rack, both pictures shrink with it.
    return cook("food", "done", {}, Whole) + picture("food", raw) + picture("done", done);
}

// Each place is the light in an oven's mouth.
const CookerRow ovens{
    .item = 1006, .dishes = {506, 507, 508, 510, 516},
    .places = {{.id = 26, .chef = {575, 114}, .facing = 2, .picture = "PATruck4_BGOvenLight1.png", .at = {487, 188}, .z = 14,
                .tick = {477, 224}, .bubble = {470, 200}, .ring = {473, 169}, .stock = {{438, 205}, {436, 159}}, .rear = true,
                .look = Look::Clear, .finger = {487, 188}},
               {.id = 27, .chef = {709, 157}, .facing = 2, .picture = "PATruck4_BGOvenLight2.png", .at = {646, 238}, .z = 14,
                .tick = {627, 258}, .bubble = {636, 242}, .ring = {639, 217}, .stock = {{618, 260}, {603, 216}}, .opensAt = 3, .rear = true,
                .look = Look::Clear}},
    .parts = {{.name = "rack", .at = {478, 196}, .z = 13, .on = "kitchen", .place = 0},
              {.name = "rack", .at = {640, 243}, .z = 13, .on = "kitchen", .place = 1},
              {"plate", "FT4TandoorPlate.png", Middle, 0, "rack", Look::Hidden},
              {"food",  "FT4TandoorPotetoNest1.png", Middle, 1, "rack", Look::Hidden},
              {"done",  "FT4TandoorPotetoNest2.png", Middle, 1, "food", Look::Clear},
              {.name = "skewer", .picture = "FT4TandoorCrabStick.png", .z = -1, .look = Look::Hidden, .pieces = {{40, 45}, {69, 61}}},
              {"crab", "FT4TandoorCrab1.png", {18, 55}, 1, "skewer", Look::Shown, pulses({1.05f, .95f}, .4f)},
              {"crab", "FT4TandoorCrab1.png", {32, 39}, 1, "skewer", Look::Shown, pulses({1.05f, .95f}, .5f)},
              {"crab", "FT4TandoorCrab1.png", {45, 22}, 1, "skewer", Look::Shown, pulses({1.05f, .95f}, .3f)},
              {.name = "embers", .picture = "BBQParticleDot.plist", .at = {451, 187}, .z = 14, .on = "kitchen", .look = Look::Stopped, .place = 0},
              {.name = "embers", .picture = "BBQParticleDot.plist", .at = {612, 242}, .z = 14, .on = "kitchen", .look = Look::Stopped, .place = 1},
              {"", "FT4TandoorLock{place1}.png", {568, 209}, 15, "", Look::Locked}},
    .shows = {{0, sound("bbq fire_level 3.mp3") + emit("embers") + work("", glows(150, 255, .5f))},
              {506, appear("skewer") + picture("crab", "FT4TandoorCrab2.png", {.5f})},
              {507, roast("FT4TandoorSausage1.png", "FT4TandoorSausage2.png") + work("food", pulses({1.05f, .95f}, .45f)) + work("food", hops(3, 1))},
              {508, roast("FT4TandoorPrawn1.png", "FT4TandoorPrawn2.png") + work("food", pulses({1.05f, .95f}, .45f)) +
                        ShowSteps{{Do::Scale, "rack", {}, {}, {.7f, .7f}}}},
              {510, roast("FT4TandoorPotetoNest1.png", "FT4TandoorPotetoNest2.png") + appear("plate")},
              {516, roast("FT4TandoorPanCake1.png", "FT4TandoorPanCake2.png") + appear("plate")}},
    .stockSize = 2};

// At level 1 there is one plate, id 8; plate 9 opens at level 2, one level earlier than the second
// place of the cookers and pourers above. The anchor of .5 and 0 puts the bottom middle of the
// plate on its point, so a change of scale makes it grow upwards from where it stands and not in
// all directions. The lock picture uses the Locked look, so it belongs to a plate that isn't open
// yet, and its layer 13 lies above the plates at 12. Both fits are 86, so a dish keeps its size
// whichever of the two applies.
const PlatesRow storage{
    .plates = {{.id = 8, .chef = {863, 195}, .facing = 1, .picture = "FT4FinalItem_BreadOmlet.png", .at = {920, 241}, .z = 12,
                .anchor = {.5f, 0}, .tick = {916, 261}, .rear = true, .look = Look::Clear, .scale = {.7f, .7f}, .finger = {920, 241}},
               {.id = 9, .chef = {964, 177}, .facing = 1, .picture = "FT4FinalItem_BreadOmlet.png", .at = {1020, 218}, .z = 12,
                .anchor = {.5f, 0}, .tick = {1007, 248}, .opensAt = 2, .rear = true, .look = Look::Clear, .scale = {.7f, .7f}}},
    .parts = {{"", "FT4StorageLock{place1}.png", {982, 253}, 13, "", Look::Locked}},
    .fit = 86, .swappedFit = 86, .dishAt = {0, -50}};

// ---- The shelf on the left and the fridge on the right ----

RawRow onShelf(int raw, std::string_view name, Vec2 at) { return {.raw = raw, .name = name, .at = at, .chef = {300, 43}, .facing = 2, .id = 7, .z = 11}; }
// The counterpart of onShelf for the other side of the kitchen. What comes from here shares the
// chef's standing point, his facing and the id 6, so the raw number is what tells these items
// apart. Picking the wrong helper would send the chef to the wrong side: fridge items lie at 932
// to 1081 across, shelf items at 50 to 190. Layer 11 puts them above the kitchen picture at 10 and
// below the grill at 12. The names passed in are string literals, which last as long as the
// program, so the view in the returned row stays valid.
RawRow inFridge(int raw, std::string_view name, Vec2 at) { return {.raw = raw, .name = name, .at = at, .chef = {850, 185}, .facing = 1, .id = 6, .z = 11}; }

// The order matters here. The picture under an item is chosen by its place in this list, counted
// from 1, so raw 53 in third place gets P4StorageItem_3_Sh.png. The raws therefore run from 51 to
// 61 without a gap, mixing shelf and fridge instead of being grouped by side; moving a row would
// put the wrong picture beneath several items. Layer -1 keeps that picture behind its item. A dish
// can need both sides: the lesson for 511 names raw 53 from the shelf, then 55 from the fridge,
// before it turns to the pans, item 1008.
const ShelfRow ingredients{
    .raws = {onShelf(51, "Chicken", {179, 322}),
             inFridge(52, "Vegetables", {1081, 501}),
             onShelf(53, "Sausage", {190, 399}),
             inFridge(54, "Prawn", {1075, 404}),
             inFridge(55, "Egg", {932, 399}),
             inFridge(56, "Crab", {1072, 328}),
             onShelf(57, "Bread", {50, 474}),
             onShelf(58, "Potato", {160, 485}),
             onShelf(59, "Noodles", {65, 365}),
             onShelf(60, "", {174, 411}),
             onShelf(61, "Rice", {64, 279})},
    .parts = {{"", "P4StorageItem_{place1}_Sh.png", Middle, -1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen4{
    .truck = 4, .smallerDishes = true, .stockFit = 50,
    .chefAt = {763, 143}, .chefFacing = 1,
    .scenery = {{"", "RA_PATruck4_BGBac.png", {550, 515}, 0},
                {"", "RA_PATruck4_BGNew.png", {568, 320}, 10},
                {"", "Freezefog.plist", {1018, 474}, 11},
                {"", "PATruck4_BGFrontTopGrill.png", {564, 205}, 12},
                {"", "PATruck4_BGFrontTop.png", {613, 232}, 14},
                {"", "RA_PATruck4_BGFront.png", {568, 320}, 50},
                {.picture = "FT4PanStove_1.png", .at = {224, 65}, .z = 55, .item = 1008, .toLevel = 2},
                {.picture = "FT4PanStove_2.png", .at = {296, 59}, .z = 55, .item = 1008, .fromLevel = 3}},
    .dustbin = {.id = 5, .chef = {823, 187}, .facing = 2, .picture = "PATruck4_Dustbeen1.png", .at = {779, 208}, .z = 10,
                .anchor = {.5f, 0}, .tick = {783, 266}, .rear = true},
    .dustbinSound = "dustbin throw.mp3",
    .stations = {teaMachine, choppers, kadais, ovens, deepPans, pans, soupPot, momoSteamer, iceMachine, ingredients, storage},
    .counterChef = {{483, 106}, {542, 129}, {695, 172}, {799, 201}},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .lessonTime = 2,
    .uncountedDishes = {518, 519},
    .storageHintSteps = {0},
    .lessons = {{511, {53, 55, 1008, 1008, 1}},
                {512, {57, 55, 1008, 1008, 1}}},
    .wording = Wording::Early,
    .stepTexts = {{11, "Tap On The Ice Bowl"},
                  {1001, "Tap On The Bubble Tea Maker"}}};

// clang-format on

}  // namespace game
