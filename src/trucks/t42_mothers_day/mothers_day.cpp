// Truck 42, Mother's Day: a late breakfast. Cake and cupcakes are ready on their stands, a tap on the juicer
// fills both glasses at once, and six machines cook what the chef brings.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

// The glasses come onto the table when they are full.
const PourerRow juicer{
    .item = 1001, .dishes = {501}, .whileBusy = WhileBusy::ToGlass, .hesitates = .3f,
    .source = {.id = 16, .chef = {213, 10}, .facing = 2, .picture = "PATruck42_Juicer0.png", .at = {69, 70}, .z = 55, .anchor = {.45f, .5f},
               .tick = {59, 149}, .ring = {79, 79}, .tapOn = "tap", .finger = {62, 153}},
    .glasses = {{.id = 17, .chef = {213, 10}, .facing = 2, .picture = "PATruck42_JuicerGlass0.png", .at = {189, 98}, .z = 56,
                 .anchor = {.55f, .25f}, .tick = {182, 157}, .look = Look::Ready, .finger = {178, 131}},
                {.id = 18, .chef = {213, 10}, .facing = 2, .picture = "PATruck42_JuicerGlass0.png", .at = {162, 28}, .z = 56,
                 .anchor = {.55f, .25f}, .tick = {153, 75}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"tap",     "PATruck42_JuicerTap.png", {63, 159}, -20, "kitchen", Look::Clear},
              {"",        "PATruck42_JuicerBase.png", {77, 69}, 54, "kitchen"},
              {"oranges", "", {65, 289}, 0, "", Look::Hidden, plays("PATruck42_RawJuice_%d.png", 0, 15, .03f)},
              {.name = "juice", .picture = "PATruck42_Juicer1.png", .at = {65, 289}, .gauge = true},
              {"",        "PATruck42_Juicer2.png", Middle, 1},
              {"lid",     "PATruck42_Juicer3.png", Middle, 1}},
    .glassParts = {{.picture = "PATruck42_JuicerGlass{piece1}.png", .count = 4}},
    .show = sound("mixer_level 1.mp3") + work("", pulses({1.02f, .97f}, .08f)) + work("lid", hops(5, 0)) + appear("oranges") +
            ShowSteps{{Do::Fill, "juice"}},
    .glassShow = appear("", {.94f}) + squash("", .94f),
    .noSpace = Off, .lessonTime = 2};

// The show finds its parts by name, so a renamed part must be renamed in shows as well. The cooked
// picture lies on the raw one, at its middle, and starts clear; cook() is given both names to turn
// one into the other. Glow and meat start hidden and the smoke stopped, so an idle griller shows
// only its coals and body. Both fire effects sit on the coal and are clipped. The sound file is
// also listed in the preloads of kitchen42. This row must stay above kitchen42, because objects in
// one source file are initialised in order of definition.
const CookerRow griller{
    .item = 1002, .dishes = {506},
    .places = {{.id = 19, .chef = {330, 15}, .facing = 1, .picture = "PATruck42_Griller0.png", .at = {342, 56}, .z = 55,
                .tick = {338, 78}, .bubble = {336, 80}, .ring = {276, 37}, .finger = {343, 75}}},
    .parts = {{"coal",    "PATruck42_Griller1.png", Middle, 1},
              {"glow",    "PATruck42_GrillerPart.png", {123, 80}, 1, "", Look::Hidden, glows(75, 252, .35f)},
              {.picture = "FT24GrillYellow.plist", .at = {126, 82}, .on = "coal", .clipped = true},
              {.picture = "FT5GrillRed.plist", .at = {126, 82}, .on = "coal", .clipped = true},
              {"",        "PATruck42_Griller2.png", Middle, 2},
              {"",        "PATruck42_Griller3.png", Middle, 2},
              {"meat",    "FT42MeatOnGrill0.png", {126, 100}, 2, "", Look::Hidden, pulses({.98f, .98f}, .15f)},
              {"grilled", "FT42MeatOnGrill1.png", Middle, 0, "meat", Look::Clear},
              {"smoke",   "FT38Fryersmoke.plist", {120, 92}, 25, "", Look::Stopped}},
    .shows = {{506, sound("bbq fire_level 3.mp3") + emit("smoke") + appear("glow") + cook("meat", "grilled")}}};

// Both places share one parts list. Where they differ, {place} picks the picture, giving Fryer0_2
// and Fryer1_2, or a part is given once per place, as the oil is with its own position and frames.
// Chicken and nachos are both present in each fryer and start hidden, so the show of the dish
// being cooked has to bring out its own. Entry 0 matches no dish id and keeps deepFry() out of the
// two dish entries. No entry here names oil, surface or smoke, so check the helpers before
// renaming them. The last part has z 1 and covers the food in front.
const CookerRow fryer{
    .item = 1003, .dishes = {507, 510},
    .places = {{.id = 20, .chef = {783, 15}, .facing = 1, .picture = "PATruck42_Fryer0_0.png", .at = {806, 55}, .z = 55,
                .tick = {810, 72}, .bubble = {814, 76}, .ring = {751, 66}, .finger = {819, 73}},
               {.id = 21, .chef = {567, 15}, .facing = 1, .picture = "PATruck42_Fryer1_0.png", .at = {577, 55}, .z = 55,
                .tick = {580, 72}, .bubble = {586, 76}, .ring = {529, 66}, .opensAt = 3}},
    .parts = {{.name = "oil", .at = {140, 80}, .idle = plays("PATruck42_FryOil_0_%d.png", 0, 15, .1f), .place = 0},
              {.name = "oil", .at = {125, 77}, .idle = plays("PATruck42_FryOil_1_%d.png", 0, 15, .1f), .place = 1},
              oilBubbles(),
              fryerBubbles(),
              {.name = "chicken", .picture = "FT42ChickenInFryer0.png", .look = Look::Hidden, .idle = rocks(2, .7f), .scale = {.7f, .7f},
               .pieces = {{115, 98}, {154, 76}}},
              {"fried chicken", "FT42ChickenInFryer1.png", Middle, 0, "chicken", Look::Clear},
              {.name = "middle"},
              {.name = "nachos", .picture = "FT42NachosInFryer{piece}_0.png", .at = {15, 10}, .on = "middle", .look = Look::Hidden,
               .idle = rocks(2, .7f), .scale = {.7f, .7f}, .count = 15},
              {"fried nachos", "FT42NachosInFryer{piece}_1.png", Middle, 0, "nachos", Look::Clear},
              {"surface", "PATruck42_Fryer{place}_3.png", Middle, 0, "", Look::Hidden},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {120, 75}, .look = Look::Stopped, .scale = {1.4f, 1.4f}},
              {"", "PATruck42_Fryer{place}_2.png", Middle, 1}},
    .shows = {{0, deepFry()},
              {507, cook("chicken", "fried chicken") + rise("chicken", {0, 10})},
              {510, cook("nachos", "fried nachos") + rise("nachos", {0, 10})}}};

// ---- At the counter ----

const CookerRow waffleMachine{
    .item = 1004, .dishes = {511},
    .places = {{.id = 22, .chef = {538, 119}, .facing = 2, .picture = "PATruck42_WFMachine0.png", .at = {400, 319}, .z = 15,
                .tick = {404, 347}, .bubble = {409, 330}, .ring = {374, 285}, .rear = true, .finger = {401, 329}}},
    .parts = {{.name = "batter", .picture = "FT42WaffleInMachine0.png", .at = {104, 76}, .look = Look::Hidden, .scale = {0, 0}},
              {"waffle", "FT42WaffleInMachine1.png", Middle, 0, "batter", Look::Clear},
              {"smoke",  "FT38Fryersmoke.plist", {87, 50}, 0, "", Look::Stopped},
              {"lid",    "PATruck42_WFMachine1.png", Middle, 1}},
    .shows = {{511, clampShut("PATruck42_WFMachine2.png") + emit("smoke") + cook("batter", "waffle") + popIn("batter", .02f)}}};

// The three pancakes start hidden and at scale 0, so cook() alone would leave nothing to see: the
// Scale step brings them to full size, spaced .05 apart so that they do not all appear at once.
// The golden picture belongs to the pancake and starts clear. Three entries in pieces mean three
// pancakes; another position adds another one. Keep item at 1006, since the egg pan has the same
// name in the menu and differs by id. The chef stands at x 745 with the pan at 625, to the left,
// hence facing 2.
const CookerRow pancakePan{
    .item = 1006, .dishes = {508},
    .places = {{.id = 25, .chef = {745, 170}, .facing = 2, .picture = "PATruck42_PanCakePan.png", .at = {625, 361}, .z = 15,
                .tick = {619, 382}, .bubble = {620, 384}, .ring = {582, 342}, .rear = true, .finger = {623, 381}}},
    .parts = {{.name = "pancake", .picture = "FT42PanCakeInPan0.png", .look = Look::Hidden, .scale = {0, 0},
               .pieces = {{43, 101}, {95, 96}, {67, 70}}},
              {"golden", "FT42PanCakeInPan1.png", Middle, 0, "pancake", Look::Clear},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {70, 80}, .look = Look::Stopped, .scale = {.7f, .7f}}},
    .shows = {{508, sound("left corner food_level 1.mp3") + emit("smoke") + cook("pancake", "golden") +
                        ShowSteps{{.what = Do::Scale, .who = "pancake", .length = {.05f}, .to = {1, 1}, .apart = .05f}}}}};

// The bread soaks up the oil.
const CookerRow eggPan{
    .item = 1007, .dishes = {504},
    .places = {{.id = 26, .chef = {876, 170}, .facing = 2, .picture = "PATruck42_EggPan0.png", .at = {758, 383}, .z = 15,
                .tick = {754, 401}, .bubble = {755, 395}, .ring = {721, 363}, .rear = true, .finger = {754, 399}}},
    .parts = {{.name = "middle"},
              {"bread", "FT42BreadInPan0.png", {-5, 10}, 0, "middle", Look::Hidden, jiggles({1, 1}, .7f, 1)},
              {"fried", "FT42BreadInPan1.png", Middle, 0, "bread", Look::Clear},
              {"oil",   "", {44, 22}, -1, "bread", Look::Shown, plays("PATruck42_BreadOil_%d.png", 0, 15, .1f)},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {70, 75}, .look = Look::Stopped, .scale = {.65f, .65f}},
              {"",      "PATruck42_EggPan1.png", Middle, 1}},
    .shows = {{504, sound("pan soft impact fry_brovantine 1.mp3") + emit("smoke") + cook("bread", "fried") +
                        ShowSteps{{Do::Scale, "oil", {}, Whole, {.2f, .2f}}, {Do::FadeOut, "oil"}}}}};

// Each place's picture is its door: what bakes lies behind it.
const CookerRow oven{
    .item = 1005, .dishes = {505, 509},
    .places = {{.id = 23, .chef = {729, 146}, .facing = 2, .picture = "FT42Oven_0_0.png", .at = {670, 258}, .z = 12,
                .tick = {658, 258}, .bubble = {658, 259}, .ring = {631, 233}, .rear = true, .finger = {665, 259}},
               {.id = 24, .chef = {849, 145}, .facing = 2, .picture = "FT42Oven_1_0.png", .at = {787, 277}, .z = 10,
                .tick = {773, 279}, .bubble = {780, 276}, .ring = {749, 258}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "middle", .z = -2},
              {"rolls", "FT42RollsInOven0.png", {-15, -5}, 0, "middle", Look::Hidden},
              {"baked rolls", "FT42RollsInOven1.png", Middle, 0, "rolls", Look::Clear},
              {"pie",   "FT42PieInOven0.png", {-15, -5}, 0, "middle", Look::Hidden},
              {"baked pie", "FT42PieInOven1.png", Middle, 0, "pie", Look::Clear},
              {"light", "FT42OvenLight.png", {57, 59}, -1, "", Look::Hidden, glows(75, 252, .35f)},
              {.name = "fire", .picture = "FT8_Oven.plist", .at = {67, 33}, .z = -1, .look = Look::Stopped, .scale = {.7f, .7f}},
              {"",      "FT42OvenLock_{place}.png", {-7, 0}, 11, "here", Look::Locked}},
    .shows = {{0, bakeBehind("", "FT42Oven_{place}_1.png")},
              {505, cook("rolls", "baked rolls")},
              {509, cook("pie", "baked pie")}}};

// ---- On the left, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 27, .chef = {412, 61}, .facing = 2, .picture = "PATruck42_StoragePlate.png", .at = {460, 200}, .z = 11,
                .tick = {458, 201}, .rear = true, .scale = {.95f, .95f}},
               {.id = 28, .chef = {515, 89}, .facing = 2, .picture = "PATruck42_StoragePlate.png", .at = {347, 166}, .z = 11,
                .tick = {345, 164}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// Raws 51 to 58 go on to a cooker, while 59 and 60 carry a dish id and are served as they are, so
// their dish must match the menu's recipe: 59 with 502, 60 with 503. Facing depends on the side:
// raw 51 at x 187 lies left of the chef's spot at 249 and gets 2, raw 55 at 1064 lies right of 966
// and gets 1. Move an item across its spot and facing must change too. Neighbours share a spot, as
// 51 to 54 do. The stepTexts of kitchen42 use these raw ids as keys.
const ShelfRow shelf{
    .raws = {{51, "Raw PanCake", {187, 519}, {249, 50}, 2},
             {52, "Nachos", {54, 479}, {249, 50}, 2},
             {53, "Meat", {170, 376}, {249, 50}, 2},
             {54, "Rolls", {47, 350}, {249, 50}, 2},
             {55, "Bread", {1064, 532}, {966, 189}, 1},
             {56, "Waffle Dough", {1061, 398}, {966, 189}, 1},
             {57, "Chicken", {909, 400}, {868, 183}, 1},
             {58, "Pie Dough", {927, 285}, {868, 183}, 1},
             {.raw = 59, .name = "CupCake", .at = {218, 272}, .chef = {290, 71}, .facing = 2, .dish = 502,
              .parts = hoppingCakes("PATruck42_CupCake0.png", "PATruck42_CupCake{piece1}.png", 3), .onTap = cakesHop()},
             {.raw = 60, .name = "Cake", .at = {1054, 162}, .chef = {932, 68}, .facing = 1, .dish = 503, .z = 51,
              .parts = hoppingCakes("PATruck42_Cake0.png", "PATruck42_Cake1.png", 1, 51), .onTap = cakesHop()}},
    .tapTime = .3f};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen42{
    .truck = 42, .forgetsTaps = true,
    .chefAt = {645, 80},
    .scenery = {{"", "RA_PATruck42_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck42_BGFloor.png", {568, 320}, 10},
                {"", "RA_PATruck42_BGBack2.png", {568, 320}, 10},
                {"", "RA_PATruck42_BGBack1.png", {568, 320}, 10},
                {"", "RA_PATruck42_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {980, 168}, .facing = 1, .picture = "P42_DustbeenNew.png", .at = {1056, 226}, .z = 10,
                .anchor = {.5f, 0}, .tick = {1048, 262}, .rear = true},
    .stations = {storage, shelf, fryer, griller, oven, eggPan, pancakePan, waffleMachine, juicer},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .reopensAfterFailedPractice = true,
    .drinksNeedRoom = true,
    .preloads = {"oven door_level 1.mp3", "oven run_level 1.mp3", "deep fry_level 1.mp3", "dustbin_brazil.mp3",
                 "bbq fire_level 3.mp3", "mixer_level 1.mp3", "pan soft impact fry_brovantine 1.mp3",
                 "left corner food_level 1.mp3", "waffle machine_level 27.mp3"},
    .uncountedDishes = {501},
    .stepTexts = {{51, "Tap On {name}."},
                  {52, "Tap On {name}."},
                  {54, "Tap On {name}."},
                  {56, "Tap On {name}."},
                  {59, "Tap On {name}."}}};

// clang-format on

}  // namespace game
