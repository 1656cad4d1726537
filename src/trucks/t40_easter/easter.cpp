// Truck 40, Easter: three machines make drinks and cake of nothing but a tap, and six more cook what the chef
// brings.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- What a tap starts, on the front table ----

const CookerRow juicer{
    .item = 1001, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 14, .chef = {898, 49}, .facing = 1, .picture = "FT40Juicer_0.png", .at = {1051, 157}, .z = 56,
                .tick = {1025, 142}, .bubble = {1026, 201}, .ring = {1004, 158}, .finger = {1032, 151}}},
    .parts = {{.name = "stream", .picture = "FT40Juicer_Paur.png", .at = {53, 89}, .anchor = {.6f, 1}, .scale = {1, 0}},
              {"glass", "FT40Juicer_Glass.png", {85, 95}},
              {.name = "juice", .picture = "FT40Juicer_GlassDrink.png", .at = {60, 65}, .z = -1, .on = "glass", .gauge = true},
              {"",      "FT40Juicer_1.png", Middle, 1},
              {"",      "FT40Juicer_2.png", Middle, 1}},
    .shows = {{501, sound("mixer_level 1.mp3") + work("", pulses({1.02f, .97f}, .05f)) +
                        ShowSteps{{Do::Scale, "stream", {}, {0, .1f}, {1, 1}}, {Do::Fill, "juice"}}}},
    .burns = false, .lessonTime = 2};

// Five moves of the knife cut the upper half, the lower half and a slice.
const CookerRow cakeStand{
    .item = 1002, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 15, .chef = {415, 55}, .facing = 2, .picture = "FT40_PastryStorage1.png", .at = {352, 67}, .z = 56,
                .tick = {334, 109}, .bubble = {336, 119}, .ring = {323, 104}, .finger = {335, 106}}},
    .parts = {{"", "FT40CoconutCakePlate.png", {3, 0}, 55, "here"},
              {.name = "upper half", .picture = "FT40_PastryStorage5.png", .z = 10, .gauge = true, .sideways = true, .full = 100},
              {.name = "lower half", .picture = "FT40_PastryStorage4.png", .z = 8, .gauge = true, .sideways = true, .full = 100},
              {"",      "FT40_PastryStorage2.png", Middle, 4},
              {"slice", "FT40_PastryStorage3.png", Middle, 6},
              {"",      "FT40_PastryStorage6.png", Middle, 12},
              {"cover", "FT40_PastryStorage7.png", Middle, 14},
              {"knife", "FT40_PastryStorage8.png", Middle, 16}},
    .shows = {{502, {{Do::Vanish, "cover"},
                     {Do::Turn, "knife", {}, {.2f}, {-70}}, {Do::Move, "knife", {}, {.2f}, {25, 142}},
                     {Do::Drain, "upper half", {.2f}, {.2f}}, {Do::Move, "knife", {.2f}, {.2f}, {60, -55}},
                     {Do::Move, "knife", {.4f}, {.2f}, {-55, 72}},
                     {Do::Drain, "lower half", {.6f}, {.2f}}, {Do::Move, "knife", {.6f}, {.2f}, {65, -12}},
                     {Do::Move, "slice", {.8f}, {.1f}, {8, 20}}, {Do::Vanish, "slice", {.9f}, {.1f}},
                     {Do::Turn, "knife", {.8f}, {.2f}, {70}}, {Do::Move, "knife", {.8f}, {.2f}, {-95, -147}},
                     {Do::Layer, "knife", {.2f}, {}, {11}}, {Do::Layer, "knife", {.4f}, {}, {16}}, {Do::Layer, "knife", {.6f}, {}, {5}},
                     {Do::Layer, "knife", {.8f}, {}, {16}}}}},
    .burns = false, .lessonTime = 2};

// The cap's jump, move and turn share start .9 and length .1, so they run as one gesture that ends
// with the show at .9 + .1 = 1; change one of the times and the other two must follow. The wood
// hangs on "here" at layer 55, one below the machine's own 56, so it stays behind the picture that
// shakes. Item 1003 and dish 503 have to agree with the menu, where the dish names 1003 as its
// maker. That dish has an empty recipe and no burnt picture, which is why the row is fed by a tap
// and sets burns to false.
const CookerRow shaker{
    .item = 1003, .feed = Feed::Tap, .dishes = {503},
    .places = {{.id = 16, .chef = {244, 55}, .facing = 2, .picture = "FT40EasterDrinkMachine0.png", .at = {150, 96}, .z = 56,
                .tick = {139, 88}, .bubble = {139, 173}, .ring = {118, 97}, .finger = {137, 103}}},
    .parts = {{"",    "FT40EasterDrinkMachinWood.png", {-1, 1}, 55, "here"},
              {"cap", "FT40EasterDrinkMachine2.png", Middle, 1}},
    .shows = {{503, shake("") + ShowSteps{{Do::Jump, "cap", {.9f}, {.1f}, {50, 50}}, {Do::Move, "cap", {.9f}, {.1f}, {0, -150}},
                                          {Do::Turn, "cap", {.9f}, {.1f}, {20}}}}},
    .burns = false, .lessonTime = 2};

// ---- Pans on the front table ----

const CookerRow breadPan{
    .item = 1009, .dishes = {511},
    .places = {{.id = 24, .chef = {533, 53}, .facing = 1, .picture = "FT40BreadPan.png", .at = {594, 72}, .z = 56,
                .tick = {583, 67}, .bubble = {582, 81}, .ring = {542, 88}, .finger = {584, 68}}},
    .parts = {{.name = "middle"},
              {.name = "bread", .picture = "FT40BreadInPan0.png", .at = {-10, -10}, .on = "middle", .look = Look::Hidden, .idle = jiggles({2, 2}, .7f), .scale = {.7f, .7f}},
              {"",      "FT40Ham_BreadOil_0.png", {57, 25}, -1, "bread", Look::Shown, plays("FT40Ham_BreadOil_%d.png", 0, 15, .05f)},
              {"fried", "FT40BreadInPan1.png", Middle, 0, "bread", Look::Clear},
              {"smoke", "FT38Fryersmoke.plist", {84, 91}, 25, "", Look::Stopped}},
    .shows = {{511, sound("pan soft impact fry_brovantine 1.mp3") + emit("smoke") + cook("bread", "fried") +
                        ShowSteps{{Do::Scale, "bread", {}, {0, .1f}, {1, 1}}}}}};

// Raw 51 is the recipe of dish 509, so this pan waits for the chef to bring meat. The ham starts
// hidden at scale .7 and grows to full size as it lands; "fried" hangs on it and therefore grows
// along. The liquid appears at once, then fades and shrinks with the same start .1 and length 1.3,
// so both effects stay in step. They reach .1 + 1.3 = 1.4, past the 1 at which the timed steps of
// the cake stand end. The pan's second picture is at layer 1 to cover the edge of what lies at 0.
// Steps find parts by name, so rename both together.
const CookerRow meatPan{
    .item = 1007, .dishes = {509},
    .places = {{.id = 22, .chef = {718, 53}, .facing = 1, .picture = "FT40MeatPan0.png", .at = {777, 74}, .z = 56,
                .tick = {775, 75}, .bubble = {775, 81}, .ring = {739, 83}, .finger = {776, 71}}},
    .parts = {{"liquid", "FT40Ham_Liquid_0.png", {85, 82}, 0, "", Look::Hidden, plays("FT40Ham_Liquid_%d.png", 0, 15, .05f)},
              {.name = "middle"},
              {.name = "ham", .picture = "FT40MeatInPan0.png", .at = {10, 0}, .on = "middle", .look = Look::Hidden, .idle = jiggles({2, 2}, .7f), .scale = {.7f, .7f}},
              {"fried", "FT40MeatInPan1.png", Middle, 0, "ham", Look::Clear},
              {"",      "FT40MeatPan1.png", Middle, 1},
              {"smoke", "FT38Fryersmoke.plist", {84, 91}, 25, "", Look::Stopped}},
    .shows = {{509, sound("noodles fry_level 27.mp3") + emit("smoke") + cook("ham", "fried") +
                        ShowSteps{{Do::Scale, "ham", {}, {0, .1f}, {1, 1}}, {Do::Appear, "liquid"},
                                  {Do::FadeOut, "liquid", {.1f}, {1.3f}}, {Do::Scale, "liquid", {.1f}, {1.3f}, {0, 0}}}}}};

// ---- On the middle table ----

// Two nests of potatoes fry in their jar, which dips into the oil.
const CookerRow fryer{
    .item = 1004, .dishes = {505, 504},
    .places = {{.id = 17, .chef = {651, 158}, .facing = 1, .picture = "PATruck40_Fryer0_0.png", .at = {579, 360}, .z = 15,
                .tick = {575, 371}, .bubble = {588, 359}, .ring = {534, 372}, .rear = true, .finger = {575, 369}},
               {.id = 18, .chef = {520, 127}, .facing = 1, .picture = "PATruck40_Fryer1_0.png", .at = {450, 331}, .z = 15,
                .tick = {446, 343}, .bubble = {457, 333}, .ring = {407, 341}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "oil", .picture = "PATruck40_FryOil_0_0.png", .at = {81, 59}, .idle = plays("PATruck40_FryOil_0_%d.png", 0, 15, .1f), .place = 0},
              {.name = "oil", .picture = "PATruck40_FryOil_1_0.png", .at = {85, 61}, .idle = plays("PATruck40_FryOil_1_%d.png", 0, 15, .1f), .place = 1},
              oilBubbles(),
              fryerBubbles(),
              {"rim",     "PATruck40_Fryer{place}_2.png", Middle, 1},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {93, 48}, .z = 2, .look = Look::Stopped, .scale = {1.2f, 1.2f}},
              {"surface", "PATruck40_Fryer{place}_3.png", Middle, 0, "", Look::Hidden},
              {.name = "middle"},
              {.name = "sausage", .picture = "FT40SausageInFryer{piece}_0.png", .at = {0, 10}, .on = "middle", .look = Look::Hidden,
               .idle = jiggles({2, 2}, .7f), .scale = {.7f, .7f}, .count = 2},
              {"fried sausage", "FT40SausageInFryer{piece}_1.png", Middle, 0, "sausage", Look::Clear},
              {.name = "jar", .picture = "PATruck40_FryerJaro0.png", .at = {0, 20}, .on = "middle", .look = Look::Hidden, .idle = rocks(2, .7f), .turn = -10},
              {"nest",    "FT40NestInFryer0_0.png", Middle, -1, "jar"},
              {"fried nest", "FT40NestInFryer0_1.png", Middle, 0, "nest", Look::Clear},
              {"",        "PATruck40_FryerJaro1.png", Middle, 0, "jar"},
              {"",        "PATruck40_FryerJaro2.png", Middle, 1, "jar"},
              {"",        "PATruck40_FryerJaro3.png", Middle, 0, "jar"},
              {"upper nest", "FT40NestInFryer1_0.png", Middle, 1, "jar"},
              {"fried nest", "FT40NestInFryer1_1.png", Middle, 1, "upper nest", Look::Clear}},
    .shows = {{504, appear("surface", {.04f}, {.76f}) + emit("bubbles", {.04f}, {.76f}) + emit("smoke", {.04f}, {.76f}) + cook("jar", "fried nest") +
                        ShowSteps{{Do::Sound, "deep fry_level 1.mp3", {.04f}, {1, -.24f}},
                                  {Do::Move, "jar", {.02f}, {.02f}, {0, -15}}, {Do::Move, "jar", {.8f}, {.15f}, {0, 15}}}},
              {505, deepFry() + cook("sausage", "fried sausage") +
                        ShowSteps{{Do::Scale, "sausage", {}, {.85f}, {.9f, .9f}}}}}};

// One above the other. What the finger may touch of them is smaller than they are.
const CookerRow oven{
    .item = 1006, .dishes = {507, 508},
    .places = {{.id = 20, .chef = {851, 180}, .facing = 2, .picture = "FT40Oven_0.png", .at = {755, 292}, .z = 10,
                .tick = {771, 268}, .bubble = {779, 267}, .ring = {727, 265}, .rear = true, .tapOn = "tap", .finger = {778, 273}},
               {.id = 21, .chef = {851, 180}, .facing = 2, .picture = "FT40Oven_0.png", .at = {755, 365}, .z = 10,
                .tick = {771, 343}, .bubble = {779, 339}, .ring = {727, 333}, .opensAt = 3, .rear = true, .tapOn = "tap"}},
    .parts = {{"tap",   "FT40Oven_Tap.png", {11, -23}, -1, "here", Look::Clear},
              {"light", "FT40Oven_Inside.png", Middle, 0, "", Look::Hidden, glows(75, 252, .35f)},
              {"donut", "FT40DonutInOven0.png", {107, 55}, 0, "", Look::Hidden},
              {"baked donut", "FT40DonutInOven1.png", Middle, 0, "donut", Look::Clear},
              {"cake",  "FT40BandtCakeInOven0.png", {107, 55}, 0, "", Look::Hidden},
              {"baked cake", "FT40BandtCakeInOven1.png", Middle, 0, "cake", Look::Clear},
              {"",      "FT40Oven_1.png", Middle, 1},
              {"door",  "FT40Oven_2.png", Middle, 1},
              {.name = "fire", .picture = "FT8_Oven.plist", .at = {115, 20}, .z = -1, .on = "door", .look = Look::Stopped, .scale = {.6f, .6f}}},
    .shows = {{0, bakeBehind("door", "FT40Oven_3.png")},
              {507, cook("donut", "baked donut")},
              {508, cook("cake", "baked cake")}}};

// Touches go by the part "tap", which is clear: it gives the finger an area of its own without
// drawing anything over the oven, and its picture is the one the menu uses for machine 1005. The
// roll and its baked picture lie at layer 0, behind the door and the front at 1. When cooking
// starts both of those swap to their second pictures, so the two swaps belong together; with one
// alone, half of the oven would still look shut. The glow fades in over .1 while the hidden light
// appears at once. Dish 506 needs raw 58.
const CookerRow rollOven{
    .item = 1005, .dishes = {506},
    .places = {{.id = 19, .chef = {371, 91}, .facing = 2, .picture = "PATruck40_CreamOven0_0.png", .at = {276, 229}, .z = 15,
                .tick = {302, 244}, .bubble = {298, 239}, .ring = {273, 220}, .rear = true, .tapOn = "tap", .finger = {309, 242}}},
    .parts = {{"tap",   "PA40P_CreamOven.png", {30, 19}, -1, "here", Look::Clear},
              {"glow",  "FT40RollOven_Inside1.png", Middle, 0, "", Look::Clear},
              {.name = "middle"},
              {"roll",  "FT40RollInOven0.png", {30, 10}, 0, "middle", Look::Hidden},
              {"baked", "FT40RollInOven1.png", Middle, 0, "roll", Look::Clear},
              {"light", "FT40RollOven_Inside2.png", Middle, 0, "", Look::Hidden, glows(75, 252, .35f)},
              {"door",  "PATruck40_CreamOven0_1.png", Middle, 1},
              {"front", "PATruck40_CreamOven0_2.png", Middle, 1}},
    .shows = {{506, sound("cream roll oven run_level 37.mp3") + cook("roll", "baked") + picture("door", "PATruck40_CreamOven1_1.png") +
                        picture("front", "PATruck40_CreamOven1_2.png") +
                        ShowSteps{{Do::Effect, "cream roll oven door_level 37.mp3"}, {Do::FadeIn, "glow", {}, {.1f}}, {Do::Appear, "light"}}}}};

// The place itself is clear, so what the player sees is the two parts on "here": the door, which
// repeats the place's picture, and the cake, hidden until the show starts. Drawing the door as a
// part lets the show swap its picture by name. Both parts share layer 10 with the place. There is
// no cook step, as the cake has a single picture in here and does not change from raw to done. The
// door sounds twice, once at the start and once at {1, -.05f}, a little before the end. Raw 53
// becomes dish 510.
const CookerRow fridge{
    .item = 1008, .dishes = {510},
    .places = {{.id = 23, .chef = {573, 128}, .facing = 2, .picture = "FT40FridgeDoor0_0.png", .at = {527, 213}, .z = 10,
                .tick = {530, 217}, .bubble = {522, 216}, .ring = {489, 211}, .rear = true, .look = Look::Clear, .finger = {525, 219}}},
    .parts = {{"cake", "FT40CakeInFridge0.png", {-11, 24}, 10, "here", Look::Hidden},
              {"door", "FT40FridgeDoor0_0.png", {}, 10, "here"}},
    .shows = {{510, sound("pink oven run_level 37.mp3") + picture("door", "FT40FridgeDoor0_1.png") +
                        ShowSteps{{Do::Appear, "cake"}, {Do::Effect, "pink oven door_level 37.mp3"}, {Do::Effect, "pink oven door_level 37.mp3", {1, -.05f}}}}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 25, .chef = {864, 170}, .facing = 1, .picture = "PATruck40_StoragePlate0.png", .at = {924, 285}, .z = 11,
                .tick = {922, 291}, .rear = true},
               {.id = 26, .chef = {936, 170}, .facing = 1, .picture = "PATruck40_StoragePlate1.png", .at = {1034, 280}, .z = 11,
                .tick = {1035, 287}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// Each row gives the raw's id, its name, where it lies, where the chef stands to take it and which
// way he faces: 2 for the five on the left, 1 for the three on the right. The ids must match the
// raws and recipes of the menu. Mind the two cakes: 53, "Raw Cake", goes to the fridge and becomes
// dish 510, while 56, "Cake", goes to the oven and becomes 508. Neighbours share a standing place,
// such as {203, 58} for 51 and 54, so moving one raw may not call for moving the chef.
const ShelfRow shelf{.raws = {
    {51, "Raw Meat", {63, 488}, {203, 58}, 2},
    {52, "Donut", {183, 517}, {234, 105}, 2},
    {53, "Raw Cake", {190, 389}, {234, 105}, 2},
    {54, "Sausage", {67, 353}, {203, 58}, 2},
    {55, "Potato Nest", {132, 257}, {234, 105}, 2},
    {56, "Cake", {1067, 520}, {939, 188}, 1},
    {57, "Bread", {912, 398}, {851, 168}, 1},
    {58, "Cream Roll", {1064, 391}, {950, 178}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen40{
    .truck = 40, .forgetsTaps = true,
    .chefAt = {645, 80},
    .scenery = {{"", "RA_PATruck40_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck40_BGFloor.png", {568, 320}, 10},
                {"", "RA_PATruck40_BGBack2.png", {568, 320}, 10},
                {"", "RA_PATruck40_BGBack1.png", {568, 320}, 12},
                {"", "RA_PATruck40_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {705, 151}, .facing = 2, .picture = "P40_DustbeenNew.png", .at = {641, 211}, .z = 11,
                .anchor = {.5f, 0}, .tick = {650, 252}, .rear = true},
    .stations = {storage, shelf, fryer, oven, rollOven, fridge, shaker, cakeStand, breadPan, meatPan, juicer},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .reopensAfterFailedPractice = true,
    .preloads = {"oven door_level 1.mp3", "oven run_level 1.mp3", "deep fry_level 1.mp3", "pink oven door_level 37.mp3",
                 "pink oven run_level 37.mp3", "cream roll oven door_level 37.mp3", "cream roll oven run_level 37.mp3",
                 "pan soft impact fry_brovantine 1.mp3", "noodles fry_level 27.mp3", "dustbin_brazil.mp3"},
    .stepTexts = {{14, "Tap On The Juicer."},
                  {15, "Tap On Cake."},
                  {16, "Tap On {name}."},
                  {51, "Tap On {name}."},
                  {52, "Tap On {name}."},
                  {53, "Tap On {name}."},
                  {54, "Tap On {name}."},
                  {56, "Tap On {name}."},
                  {57, "Tap On {name}."},
                  {58, "Tap On {name}."}}};

// clang-format on

}  // namespace game
