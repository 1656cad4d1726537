// Truck 36, Breakfast: the first kitchen of the game. A tap on the shelf puts the food straight onto its
// machine, and the chef carries finished dishes only.
#include "play/kitchen_builders.h"
#include "trucks/t36_breakfast/lessons.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow grill{
    .item = 1001, .feed = Feed::Shelf, .dishes = {507},
    .places = {{.id = 13, .chef = {472, 98}, .facing = 1, .picture = "FT36_GrillBase.png", .at = {394, 312}, .z = 13,
                .tick = {389, 315}, .bubble = {394, 311}, .ring = {346, 309}, .rear = true, .finger = {391, 315}}},
    .parts = {{"",       "FT36_GrillLight.png", Middle, 0, "", Look::Shown, glows(75, 245, .45f)},
              {"",       "FT36_GrillJali.png", Middle, 2},
              {"",       "FT36GrillFire.plist", Middle, 2},
              {"bread",  "FT36_BreadOnGrill0.png", {95, 55}, 3, "", Look::Hidden, pulses({1.01f, 1.01f}, .3f)},
              {"toast",  "FT36_BreadOnGrill1.png", Middle, 0, "bread", Look::Clear},
              {.name = "cheese", .picture = "FT36_CheeseOnBread0.png", .z = 2, .on = "bread", .scale = {.8f, .8f}},
              {"melted", "FT36_CheeseOnBread1.png", Middle, 2, "bread", Look::Clear},
              {"smoke",  "FT36GrillSmoke.plist", Middle, 4, "", Look::Stopped},
              {"",       "FT36_GrillLock.png", {393, 317}, 14, "", Look::Locked}},
    .shows = {{507, sound("bbq fire_level 3.mp3") + emit("smoke") + cook("bread", "toast") +
                        ShowSteps{{Do::Scale, "cheese", {}, {.6f}, {1, 1}}, {Do::FadeOut, "cheese", {}, {.6f}},
                                  {Do::FadeIn, "melted", {.1f}, {.7f}}}}}};

// The iron is closed while it bakes.
const CookerRow waffleMachine{
    .item = 1003, .feed = Feed::Shelf, .dishes = {505},
    .places = {{.id = 14, .chef = {713, 153}, .facing = 1, .picture = "FT36_WMachineBase.png", .at = {567, 378}, .z = 13,
                .tick = {613, 377}, .bubble = {616, 385}, .ring = {556, 359}, .rear = true, .tapOn = "plates", .finger = {614, 378}}},
    .parts = {{"plates", "FT36_GrillBase.png", {613, 361}, -1, "kitchen", Look::Clear},
              {.name = "waffle", .picture = "FT36_WaffleInMachine0.png", .at = {172, 76}, .look = Look::Hidden, .scale = {.7f, .7f}},
              {"brown",  "FT36_WaffleInMachine1.png", Middle, 0, "waffle", Look::Clear},
              {"lid",    "FT36_WMachineTop0.png", Middle, 2}},
    .shows = {{505, sound("waffle machine_level 27.mp3") + cook("waffle", "brown") +
                        picture("lid", "FT36_WMachineTop1.png", {.1f}, {.9f}) +
                        ShowSteps{{Do::Scale, "waffle", {}, {.1f}, {1, 1}},
                                  {Do::Scale, "", {.1f}, {0, .1f}, {1.05f, 1}},
                                  {Do::Scale, "", {.1f, .1f}, {0, .1f}, {1, 1}}}}}};

// The bowl is the raw part for cook(), not the pie: the pie hangs on the bowl and the baked look
// on the pie, so showing or hiding the bowl takes them along. While it bakes, the door changes to
// the picture that the locked oven wears, and the light, at z -1 on the door, glows from behind
// it. The locked pieces without a parent are set in kitchen coordinates: {641, 253} repeats the
// place's .at, and the lock sits at {640, 254}. The oven meter in the scenery is fixed at {641,
// 253} too, so moving the oven means changing at least four positions.
const CookerRow oven{
    .item = 1002, .feed = Feed::Shelf, .dishes = {508},
    .places = {{.id = 15, .chef = {752, 125}, .facing = 2, .picture = "FT36OvenBase.png", .at = {641, 253}, .z = 11,
                .tick = {646, 250}, .bubble = {653, 254}, .ring = {616, 229}, .rear = true, .finger = {646, 255}}},
    .parts = {{"bowl",  "FT36BowlInOven0.png", {90, 62}, 0, "", Look::Hidden},
              {"pie",   "FT36PieInBowl0.png", Middle, 0, "bowl"},
              {"baked", "FT36PieInBowl1.png", Middle, 2, "pie", Look::Clear},
              {"door",  "FT36OvenDoor0.png", Middle, 3},
              {"light", "FT36OvenLight.png", {100, 65}, -1, "door", Look::Hidden, glows(175, 245, .2f)},
              {"closed", "FT36OvenBase.png", {641, 253}, 11, "", Look::Locked},
              {"",       "FT36OvenDoor1.png", Middle, 3, "closed", Look::Locked},
              {"",       "FT36OvenLockNew.png", {640, 254}, 11, "", Look::Locked}},
    .shows = {{508, sound("oven run_level 1.mp3") + cook("bowl", "baked") + appear("light") +
                        picture("door", "FT36OvenDoor1.png")}}};

// ---- On the front table ----

const CookerRow fryPan{
    .item = 1004, .feed = Feed::Shelf, .dishes = {504},
    .places = {{.id = 16, .chef = {768, 18}, .facing = 2, .picture = "Ft36Frypan0.png", .at = {870, 91}, .z = 55,
                .tick = {835, 93}, .bubble = {835, 90}, .ring = {779, 88}, .finger = {832, 95}}},
    .parts = {{"gravy", "PA36_BurgerGravy0.png", {88, 78}, 0, "", Look::Hidden, plays("PA36_BurgerGravy%d.png", 0, 15, .1f)},
              {.name = "meat", .picture = "FT36MeatInPan{piece}_0.png", .at = {90, 80}, .look = Look::Hidden,
               .idle = rocks(8, .15f),
               .pivots = {{.5f, .8f}, {.6f, .78f}, {.48f, .69f}, {.72f, .65f}, {.6f, .6f}, {.3f, .7f}, {.37f, .6f}, {.5f, .5f},
                          {.25f, .5f}, {.38f, .43f}, {.7f, .5f}, {.62f, .4f}, {.47f, .3f}, {.75f, .3f}, {.61f, .28f}}},
              {"fried", "FT36MeatInPan{piece}_1.png", Middle, 0, "meat", Look::Clear},
              {"",      "Ft36Frypan1.png", Middle, 10},
              {"",      "Ft36FrypanLock.png", {831, 67}, 56, "", Look::Locked}},
    .shows = {{504, sound("noodles fry_level 27.mp3") + cook("meat", "fried") +
                        ShowSteps{{Do::Appear, "gravy"}, {Do::FadeOut, "meat", {.2f}, {.4f}}}}}};

// Parts with .place belong to one of the two fryers, whose oil lies at x 121 and 108; giving both
// the same name lets one show serve either. The {place} in the front picture picks its file, such
// as FT36Fryer1_1.png for the second. The food starts at z 2 under the surface at 4, which fades
// from .1 to .55 while the food rises from .1 to .7, so it seems to come up through the oil. The
// donut goes from {131, 71} by {-11, 19} to {120, 90}. The dustbin lesson in lessons.cpp relies on
// place 17 and dish 503 being here.
const CookerRow fryer{
    .item = 1005, .feed = Feed::Shelf, .dishes = {503, 506},
    .places = {{.id = 17, .chef = {332, 5}, .facing = 1, .picture = "FT36Fryer0_0.png", .at = {336, 44}, .z = 55,
                .tick = {337, 65}, .bubble = {345, 60}, .ring = {276, 88}, .finger = {336, 63}},
               {.id = 18, .chef = {563, 9}, .facing = 1, .picture = "FT36Fryer1_0.png", .at = {600, 44}, .z = 55,
                .tick = {605, 65}, .bubble = {605, 60}, .ring = {530, 88}, .opensAt = 3}},
    .parts = {{.name = "oil", .picture = "PA36_FryerOil0_0.png", .at = {121, 87}, .idle = plays("PA36_FryerOil%d_0.png", 0, 15, .1f), .place = 0},
              {.name = "oil", .picture = "PA36_FryerOil0_1.png", .at = {108, 87}, .idle = plays("PA36_FryerOil%d_1.png", 0, 15, .1f), .place = 1},
              {.name = "surface", .picture = "FT36FryerOilUp0.png", .at = {121, 87}, .z = 4, .place = 0},
              {.name = "surface", .picture = "FT36FryerOilUp1.png", .at = {108, 87}, .z = 4, .place = 1},
              {.picture = "FT36FryerBubbleIdle.plist", .on = "oil", .clipped = true},
              {.name = "bubbles", .picture = "FT36FryerBubbleAdd.plist", .on = "surface", .look = Look::Stopped, .clipped = true},
              {.name = "donut", .picture = "FT36DonutInFryer0.png", .at = {131, 71}, .z = 2, .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f), .scale = {.85f, .85f}},
              {"",       "FT36DonutOil.png", Middle, 3, "donut"},
              {"golden", "FT36DonutInFryer1.png", Middle, 0, "donut", Look::Clear},
              {.name = "fries", .picture = "FT36FriesInFryer{piece}_0.png", .at = {132, 80}, .z = 2, .look = Look::Hidden,
               .idle = rocks(3.5f, .15f), .scale = {.85f, .85f},
               .pivots = {{.65f, .6f}, {.58f, .7f}, {.2f, .6f}, {.4f, .6f}, {.7f, .4f}, {.28f, .32f}, {.47f, .29f},
                          {.55f, .4f}, {.64f, .35f}, {.83f, .45f}, {.85f, .35f}}},
              {"crisp",  "FT36FriesInFryer{piece}_1.png", Middle, 0, "fries", Look::Clear},
              {"",       "FT36Fryer{place}_1.png", Middle, 10},
              {"smoke",  "FT36GrillSmoke.plist", Middle, 11, "", Look::Stopped}},
    .shows = {{0, ShowSteps{{Do::FadeOut, "surface", {.1f}, {.45f}}} + emit("bubbles", {}, {.5f}) + emit("smoke", {.2f}, {.69f})},
              {503, sound("soft fry_level 1.mp3") + cook("donut", "golden") + rise("donut", {-11, 19}, {.1f}, {.6f})},
              {506, sound("deep fry_level 1.mp3") + cook("fries", "crisp") + rise("fries", {-10, 15}, {.1f}, {.6f})}}};

// ---- On the left ----

// Two strawberries drop in, one after the other.
ShowSteps drop(std::string_view strawberry, float from) {
    // The Move is an offset, so the berry falls from {78, 193} to {90, 140} within .05. The Place
    // at from + .06 puts it back after the fall has ended; without it a second fall would start at
    // {90, 140} and end at {102, 87}. Each berry is dropped twice, .1 apart: berry0 at 0 and .1,
    // berry1 at .05 and .15, so the reset comes before the same berry falls again. New timings
    // must keep more than .06 between two drops of one berry, and {78, 193} must match the
    // berries' position in .parts.
    return {{Do::Appear, strawberry, {from}, {.05f}},
            {Do::Move, strawberry, {from}, {.05f}, {12, -53}},
            {Do::Place, strawberry, {from + .06f}, {}, {78, 193}}};
}

// It works by itself, as soon as a glass is empty.
const PourerRow juiceMachine{
    .item = 1006, .dishes = {501},
    .source = {.id = 19, .chef = {279, 29}, .facing = 1, .picture = "FT36JuiceMachine0.png", .at = {39, 212}, .z = 13,
               .tick = {62, 209}, .ring = {60, 225}, .rear = true, .finger = {58, 218}},
    .glasses = {{.id = 20, .chef = {279, 29}, .facing = 1, .picture = "FT36JuiceGlass.png", .at = {152, 168}, .z = 15,
                 .anchor = {.5f, 0}, .tick = {163, 240}, .rear = true, .look = Look::Ready, .finger = {163, 236}},
                {.id = 21, .chef = {279, 29}, .facing = 2, .picture = "FT36JuiceGlass.png", .at = {214, 211}, .z = 14,
                 .anchor = {.5f, 0}, .tick = {225, 280}, .opensAt = 3, .rear = true, .look = Look::Ready}},
    .parts = {{.name = "juice", .picture = "FT36JuiceInMachine.png", .at = {98, 76}, .gauge = true},
              {"",       "FT36JuiceMachine1.png", Middle, 10},
              {"",       "FT36JuiceMachine2.png", Middle, 10},
              {"light",  "FT36JuiceGreenLight.png", {80, 25}, 10, "", Look::Hidden},
              {"berry0", "FT36StrawBerry0.png", {78, 193}, 11, "", Look::Hidden},
              {"berry1", "FT36StrawBerry1.png", {78, 193}, 11, "", Look::Hidden},
              {"",       "FT36JMCapTop.png", Middle, 12}},
    .show = sound("ice cream machine_level 4.mp3") + work("", pulses({.98f, .98f}, .1f)) +
            drop("berry0", 0) + drop("berry1", .05f) + drop("berry0", .1f) + drop("berry1", .15f) +
            ShowSteps{{Do::Appear, "light"}, {Do::Fill, "juice", {}, {.7f}}},
    .starts = Starts::Itself, .tappable = false};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 22, .chef = {849, 152}, .facing = 2, .picture = "PATruck36_StoragePlate.png", .at = {889, 277}, .z = 11,
                .tick = {890, 280}, .rear = true},
               {.id = 23, .chef = {947, 133}, .facing = 2, .picture = "PATruck36_StoragePlate.png", .at = {1016, 274}, .z = 11,
                .tick = {1015, 275}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// The cake carries a dish number, 502, which none of the machines above makes, so a tap on it
// yields something ready to serve; the other rows are ingredients. It is drawn from parts instead
// of one picture so that three of them can hop. Those share {87, 82}, and .onTap finds them by
// name, while the nameless plate and cone keep still. The hops start at 0, .02 and .04 and last
// .08 each, so they overlap and the last ends at .12. Raw numbers must differ from the place
// numbers 13 to 23, because .stepTexts uses both: 20 is a glass, 51 the dough.
const ShelfRow shelf{.raws = {
    {51, "Waffle Dough", {60, 496}, {173, 22}, 1},
    {52, "Bread", {180, 513}, {245, 22}, 2},
    {53, "Donut", {59, 365}, {173, 22}, 2},
    {54, "Potato", {180, 398}, {245, 22}, 2},
    {.raw = 55, .name = "Cake", .at = {836, 378}, .chef = {793, 179}, .facing = 1, .dish = 502,  // cakes, ready to be served
     .parts = {{"",      "FT36CookiePlate.png", {93, 64}},
               {"",      "FT36CookiePart0.png", {87, 82}},
               {"cake1", "FT36CookiePart1.png", {87, 82}},
               {"cake2", "FT36CookiePart2.png", {87, 82}},
               {"cake3", "FT36CookiePart3.png", {87, 82}},
               {"",      "FT36CookieCone.png", {172, 85}}},
     .onTap = {{Do::Jump, "cake1", {}, {0, .08f}, {0, 10}},
               {Do::Jump, "cake2", {0, .02f}, {0, .08f}, {0, 10}},
               {Do::Jump, "cake3", {0, .04f}, {0, .08f}, {0, 10}}}},
    {56, "Meat", {1072, 516}, {954, 195}, 1},
    {57, "Pie Dough", {1069, 394}, {954, 195}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen36{
    .truck = 36,
    .scene = [](const KitchenTable& table) { return sceneWith<FoodTruck36>(table); },
    .layerAt = {0, -10},
    .chefAt = {615, 80}, .chefFacing = 1,
    .scenery = {{"", "RA_PATruck36_BGBack.png", {568, 330}, 0},
                {"", "RA_PATruck36_BGBack0.png", {568, 320}, 10},
                {"", "RA_PATruck36_BGBack1.png", {568, 320}, 12},
                {"", "RA_PATruck36_BGBack2.png", {568, 320}, 12},
                {"", "FT36OvenMeter.png", {641, 253}, 12},
                {"", "RA_PATruck36_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {710, 131}, .facing = 1, .picture = "P36_DustbeenNew.png", .at = {756, 225}, .z = 11,
                .anchor = {.5f, 0}, .tick = {760, 275}, .rear = true},
    .dustbinParts = {{"lid", "P36_DustbeenCapNew.png"}},
    .dustbinShow = {{Do::Vanish, "lid"}},
    .stations = {fryer, fryPan, grill, waffleMachine, oven, juiceMachine, storage, shelf},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .beginnersLevels = 2,
    .patientLevels = 3,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .preloads = {"bbq fire_level 3.mp3", "waffle machine_level 27.mp3", "oven run_level 1.mp3",
                 "noodles fry_level 27.mp3", "deep fry_level 1.mp3", "ice cream machine_level 4.mp3"},
    .uncountedDishes = {501},
    .stepTexts = {{20, "Take Juice Glass."},
                  {51, "Tap On {name}."},
                  {52, "Tap On {name}."},
                  {53, "Tap On {name}."},
                  {54, "Tap On {name}."}}};

// clang-format on

}  // namespace game
