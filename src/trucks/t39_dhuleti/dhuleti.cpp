// Truck 39, Dhuleti: sweets and snacks for the feast of colours. Thandai and gulab jamun need nothing but a
// tap, and six more machines cook what the chef brings.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

constexpr Idle Throbs = pulses({1.02f, .97f}, .1f);

// ---- What a tap starts, at both ends of the front table ----

// It is stirred all day, whether anybody wants some or not.
const CookerRow thandaiPot{
    .item = 1007, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 23, .chef = {218, 41}, .facing = 2, .picture = "PATruck39_Thandai0.png", .at = {93, 95}, .z = 55,
                .tick = {75, 176}, .bubble = {82, 180}, .ring = {74, 200}, .finger = {77, 177}}},
    .parts = {{"", "", {105, 211}, 1, "", Look::Shown, plays("PATruck39_ThandaiAnim%d.png", 0, 29, .05f)},
              {.picture = "PATruck39_Thandai2.png", .at = {69, 212}, .z = 1, .idle = jiggles({5, 5}, 1, 5), .anchor = {.9f, .1f}},
              {"", "PATruck39_Thandai3.png", Middle, 1},
              {"", "PATruck39_ThandaiDasta.png", {}, 55, "here"}},
    .shows = {{502, sound("soup boil_level 2.mp3")}},
    .burns = false, .lessonTime = 2};

// No show is given, so a tap changes nothing in the picture and plays no sound from this row. All
// that moves is idle motion that runs from the start: the syrup, which has no picture of its own
// and takes its frames from plays, and the twelve pieces that jiggle in it. As no show has to find
// a part, none of them needs a name. Syrup and pieces lie at 10 and the last two pictures at 11,
// so those stay in front. What is ready here does not burn while it waits. Place 25 has its own
// line in the kitchen's stepTexts.
const CookerRow jamunPlate{
    .item = 1008, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 25, .chef = {922, 83}, .facing = 1, .picture = "PATruck39_GulabJamun0.png", .at = {1042, 137}, .z = 55,
                .tick = {1044, 152}, .bubble = {1035, 156}, .ring = {979, 159}, .finger = {1038, 143}}},
    .parts = {{"", "", {103, 86}, 10, "", Look::Shown, plays("PATruck39_ChasniAnim%d.png", 0, 30, .1f)},
              {.picture = "PATruck39_Jambu{piece}.png", .at = {105, 80}, .z = 10, .idle = jiggles({2, 2}, .7f), .count = 12},
              {"", "PATruck39_GulabJamun2.png", Middle, 11},
              {"", "PATruck39_GulabJamun3.png", Middle, 11}},
    .burns = false, .lessonTime = 2};

// ---- Between them ----

// Vadas swim in oil. Khichdi needs none.
const CookerRow fryPan{
    .item = 1003, .dishes = {508, 504},
    .places = {{.id = 18, .chef = {298, 49}, .facing = 1, .picture = "FT39Frypan0.png", .at = {283, 42}, .z = 56,
                .tick = {283, 79}, .bubble = {281, 77}, .ring = {219, 74}, .finger = {284, 66}},
               {.id = 19, .chef = {489, 49}, .facing = 1, .picture = "FT39Frypan0.png", .at = {492, 42}, .z = 56,
                .tick = {493, 79}, .bubble = {488, 77}, .ring = {425, 74}, .opensAt = 3}},
    .parts = {{"",        "FT39FrypanStove.png", Middle, -1},
              {"oil",     "", {98, 146}, 0, "", Look::Hidden, plays("PATruck39_PanOilAnim%d.png", 0, 15, .1f)},
              {.picture = "FT38FryerIdleBubble.plist", .on = "oil", .clipped = true},
              fryerBubbles(),
              {"khichdi", "FT39PanKhichdiFrypan0.png", {102, 149}, 0, "", Look::Hidden, pulses({.99f, .99f}, .25f)},
              {"cooked khichdi", "FT39PanKhichdiFrypan1.png", Middle, 0, "khichdi", Look::Clear},
              {.name = "vada", .picture = "FT39PanVada0.png", .look = Look::Hidden, .idle = rocks(10, .5f), .scale = {.7f, .7f},
               .pieces = {{85, 165}, {110, 150}, {139, 124}, {59, 133}, {93, 117}}},
              {"fried vada", "FT39PanVada1.png", Middle, 0, "vada", Look::Clear},
              {"surface", "FT39Frypan2.png", Middle, 9, "", Look::Hidden},
              {"",        "FT39Frypan3.png", Middle, 20},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {96, 146}, .z = 25, .look = Look::Stopped, .scale = {1.4f, 1.4f}}},
    .shows = {{508, sound("impact fry_level 2.mp3") + emit("smoke") + cook("khichdi", "cooked khichdi")},
              {504, sound("pan deep fry_level 1.mp3") + emit("smoke") + emit("bubbles") + appear("oil") + appear("surface") +
                        cook("vada", "fried vada") + rise("vada", {0, 15}, {}, {.7f})}}};

// The weight on its lid rattles until the steam is let off.
const CookerRow cooker{
    .item = 1004, .dishes = {511},
    .places = {{.id = 20, .chef = {634, 22}, .facing = 1, .picture = "PATruck39_Cooker0.png", .at = {685, 42}, .z = 55,
                .tick = {693, 108}, .bubble = {691, 118}, .ring = {652, 88}, .finger = {697, 99}}},
    .parts = {{"",       "PATruck39_CookerStove.png", {}, 54, "here"},
              {"water",  "FT39CholeInCookerWater.png", {88, 152}},
              {"chana",  "FT39CholeInCooker0.png", {88, 152}, 0, "", Look::Hidden},
              {"masala", "FT39CholeInCooker1.png", Middle, 0, "chana", Look::Clear},
              {"",       "PATruck39_Cooker1.png", Middle, 10},
              {.name = "middle", .z = 10},
              {.name = "lid", .picture = "PATruck39_Cooker2.png", .at = {30, 50}, .on = "middle", .look = Look::Hidden, .turn = 30},
              {.name = "weight", .picture = "PATruck39_Cooker3.png", .at = {94, 189}, .z = 10, .on = "lid", .anchor = {.5f, 0}},
              {"steam",  "FT39CookerSmoke.plist", {80, 200}, 11, "", Look::Stopped}},
    .shows = {{511, sound("soft boil_level 1.mp3") + cook("chana", "masala", {.4f}, {.4f}) +
                        lid("lid", {30, 50}, 30, {.04f}, {.9f}, {0, .1f}) + emit("steam", {.04f, .1f}, {.96f, -.1f}) +
                        work("", Throbs) + work("weight", jiggles({0, 2}, .05f, 5)) +
                        ShowSteps{{Do::Vanish, "water"}, {Do::Effect, "rice boil release_level 1.mp3", {.9f}}}}}};

// Unlike the finished pictures in the rows that use cook, the churma does not hang on the raw
// part. It is one picture at its own spot {99, 218} that follows four muthiya pieces, so it
// neither jiggles with them nor depends on them, and the show uses fry for the change. Both lie
// between the picture at -1 behind and the one at 10 in front. Throbs is shared with the cooker,
// so a change to it alters both machines: at {1.02f, .97f} something 100 wide and 100 high swells
// to 102 and sinks to 97.
const CookerRow mixer{
    .item = 1005, .dishes = {510},
    .places = {{.id = 21, .chef = {814, 54}, .facing = 1, .picture = "PATruck39_Mixer0.png", .at = {855, 44}, .z = 55,
                .tick = {873, 97}, .bubble = {882, 157}, .ring = {841, 137}, .finger = {875, 119}}},
    .parts = {{"",       "PATruck39_Mixer2.png", Middle, -1},
              {.name = "muthiya", .picture = "PATruck39_MuthiyaInMixer{piece}.png", .at = {92, 200}, .look = Look::Hidden,
               .idle = jiggles({2, 6}, .05f, 5), .count = 4},
              {"churma", "PATruck39_MuthiyaMixer.png", {99, 218}, 0, "", Look::Clear},
              {"",       "PATruck39_Mixer1.png", Middle, 10}},
    .shows = {{510, sound("mixer_level 1.mp3") + work("", Throbs) + fry("muthiya", "churma")}}};

// ---- At the counter ----

const CookerRow fryer{
    .item = 1001, .dishes = {506, 509},
    .places = {{.id = 15, .chef = {713, 163}, .facing = 2, .picture = "PATruck39_FryerTap0.png", .at = {591, 365}, .z = -1,
                .tick = {584, 370}, .bubble = {588, 377}, .ring = {553, 376}, .rear = true, .finger = {588, 369}},
               {.id = 16, .chef = {600, 131}, .facing = 2, .picture = "PATruck39_FryerTap1.png", .at = {452, 339}, .z = -1,
                .tick = {464, 346}, .bubble = {461, 352}, .ring = {423, 351}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "oil", .at = {241, 89}, .z = 57, .on = "fryer", .idle = plays("PATruck39_FryOil_0_%d.png", 0, 15, .1f), .place = 0},
              {.name = "oil", .at = {110, 64}, .z = 59, .on = "fryer", .idle = plays("PATruck39_FryOil_1_%d.png", 0, 15, .1f), .place = 1},
              {.name = "middle", .on = "oil"},
              {.name = "jalebi", .picture = "FT39JalebiInFryer{piece}_0.png", .at = {-5, -5}, .on = "middle", .look = Look::Hidden,
               .idle = rocks(5, .5f), .scale = {.7f, .7f}, .count = 2, .place = 0},
              {.name = "jalebi", .picture = "FT39JalebiInFryer{piece}_0.png", .at = {5, -3}, .on = "middle", .look = Look::Hidden,
               .idle = rocks(5, .5f), .scale = {.7f, .7f}, .count = 2, .place = 1},
              {"fried jalebi", "FT39JalebiInFryer{piece}_1.png", Middle, 0, "jalebi", Look::Clear},
              {.name = "puri", .picture = "FT39PuriInFryer0.png", .at = {3, -7}, .on = "middle", .look = Look::Hidden,
               .idle = rocks(5, .5f), .scale = {.7f, .7f}, .place = 0},
              {.name = "puri", .picture = "FT39PuriInFryer0.png", .at = {15, -5}, .on = "middle", .look = Look::Hidden,
               .idle = rocks(5, .5f), .scale = {.7f, .7f}, .place = 1},
              {"fried puri", "FT39PuriInFryer1.png", Middle, 0, "puri", Look::Clear},
              {"surface", "PATruck39_FryerUpOil{place}_0.png", Middle, 59, "fryer", Look::Hidden},
              oilBubbles(),
              fryerBubbles(),
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {25, 3}, .on = "middle", .look = Look::Stopped, .scale = {1.2f, 1.2f}}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("bubbles") + emit("smoke") + appear("surface")},
              {506, cook("jalebi", "fried jalebi") + rise("jalebi", {0, 5})},
              {509, cook("puri", "fried puri") + rise("puri", {0, 5})}},
    .stockSize = 3};

// Its door stands open while the kulfi sets.
const CookerRow fridge{
    .item = 1002, .dishes = {507},
    .places = {{.id = 17, .chef = {711, 131}, .facing = 2, .picture = "FT39FridgeDoor0_0.png", .at = {568, 260}, .z = -1,
                .tick = {620, 248}, .bubble = {620, 246}, .ring = {585, 231}, .rear = true, .scale = {.6f, .6f}, .finger = {611, 249}}},
    .parts = {{"kulfi", "FT39KulfiInFridge.png", {24, -5}, 10, "here", Look::Hidden},
              {"light", "FT39FridgeDoorInside.png", {43, -10}, 10, "here", Look::Hidden, glows(75, 252, .35f)},
              {"door",  "FT39FridgeDoor0_1.png", {}, 10, "here"},
              {"",      "FT39FridgeDoor0_2.png", {}, 10, "here"}},
    .shows = {{507, sound("freezer_level 10.mp3") + picture("door", "FT39FridgeDoor0_0.png") + appear("kulfi") + appear("light") +
                        ShowSteps{{Do::Effect, "freezer door_level 10.mp3"}, {Do::Effect, "freezer door_level 10.mp3", {1, -.05f}}}}}};

const CookerRow griller{
    .item = 1006, .dishes = {505},
    .places = {{.id = 22, .chef = {843, 169}, .facing = 2, .picture = "FT39Griller0.png", .at = {742, 328}, .z = 10,
                .tick = {747, 372}, .bubble = {744, 377}, .ring = {701, 377}, .rear = true, .finger = {749, 365}}},
    .parts = {{"coal",  "FT39GrillCoal0.png", {92, 102}, 0, "", Look::Shown, glows(235, 25, .75f)},
              {"",      "FT39GrillCoal1.png", Middle, 0, "coal"},
              {"",      "FT39GrillCoal2.png", Middle, 0, "coal", Look::Shown, glows(235, 25, .6f)},
              {.picture = "FT24GrillYellow.plist", .z = 1, .on = "coal", .clipped = true},
              {.picture = "FT5GrillRed.plist", .z = 1, .on = "coal", .clipped = true},
              {.name = "bati", .picture = "FT39BatiOnGrill{piece}_0.png", .look = Look::Hidden, .scale = {0, 0},
               .pieces = {{104, 163}, {64, 157}, {113, 140}, {80, 133}}},
              {"grilled bati", "FT39BatiOnGrill{piece}_1.png", Middle, 0, "bati", Look::Clear},
              {"",      "FT39Griller1.png", Middle, 1},
              {"smoke", "FT5FryerSmoke.plist", {93, 129}, 1, "", Look::Stopped}},
    .shows = {{505, sound("bbq fire_level 3.mp3") + emit("smoke") + cook("bati", "grilled bati") + popIn("bati", .05f) +
                        work("bati", pulses({1.05f, 1.05f}, .12f), {.05f}, {.95f})}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 26, .chef = {852, 136}, .facing = 1, .picture = "PATruck39_StoragePlate.png", .at = {914, 286}, .z = 11,
                .tick = {915, 289}, .rear = true},
               {.id = 27, .chef = {946, 136}, .facing = 1, .picture = "PATruck39_StoragePlate.png", .at = {1030, 281}, .z = 11,
                .tick = {1033, 289}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// The one entry in parts serves every raw: {picture} stands for the raw's own picture, so a new
// raw needs a second picture of the same name with S_ in front. At -1 it lies behind the raw.
// Ghevar carries 503, a dish that no machine in this kitchen lists, so this shelf is its only
// source. The raw numbers hold within one kitchen only: 51 is Muthiya here and Tacos Raw on truck
// 38. The stepTexts below use them as keys, with lines for all but 55 and 58, so renumbering a raw
// means changing its line there as well.
const ShelfRow shelf{
    .raws = {{51, "Muthiya", {71, 475}, {240, 62}, 2},
             {52, "Chickpeas", {175, 516}, {277, 60}, 2},
             {53, "Curd", {49, 365}, {240, 62}, 2},
             {54, "Rice", {184, 400}, {277, 60}, 2},
             {55, "KulfiMatki", {186, 264}, {260, 59}, 2},
             {56, "Ghevar", {308, 300}, {382, 83}, 2, 503},  // ready to be served
             {57, "Roti", {1086, 520}, {947, 188}, 1},
             {58, "Jalebi Maker", {911, 409}, {857, 184}, 1},
             {59, "Bati", {1069, 392}, {968, 202}, 1}},
    .parts = {{"", "S_{picture}", Middle, -1}}};  // their shadows

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen39{
    .truck = 39, .forgetsTaps = true,
    .chefAt = {645, 80},
    .scenery = {{"", "RA_PATruck39_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck39_BGFloor.png", {568, 320}, 10},
                {"", "RA_PATruck39_BGBack2.png", {568, 320}, 10},
                {"", "RA_PATruck39_BGBack1.png", {568, 320}, 12},
                {"", "RA_PATruck39_BGFrontTop.png", {568, 320}, 50},
                {"", "FT39FridgePart.png", {564, 259}, 10},
                {.name = "fryer", .picture = "PATruck39_FryerBase.png", .at = {516, 349}, .z = 15, .item = 1001, .fromLevel = 1},
                {"", "PATruck39_Fryer0_1.png", Middle, 58, "fryer"},
                {"", "PATruck39_Fryer1_1.png", Middle, 60, "fryer"},
                {.picture = "FT39PuriInFryerLock.png", .at = {453, 354}, .z = 15, .item = 1001, .fromLevel = 1, .toLevel = 2}},
    .dustbin = {.id = 5, .chef = {489, 63}, .facing = 2, .picture = "P39_DustbeenNew.png", .at = {428, 153}, .z = 11,
                .anchor = {.5f, 0}, .tick = {443, 199}, .rear = true},
    .dustbinParts = {{"", "P39_DustbeenCapNew.png"}},
    .stations = {storage, shelf, fryer, fridge, griller, jamunPlate, thandaiPot, mixer, cooker, fryPan},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .preloads = {"mixer_level 1.mp3", "soft boil_level 1.mp3", "impact fry_level 2.mp3", "pan deep fry_level 1.mp3",
                 "soup boil_level 2.mp3", "freezer_level 10.mp3", "freezer door_level 10.mp3", "deep fry_level 1.mp3",
                 "bbq fire_level 3.mp3", "rice boil release_level 1.mp3", "dustbin_brazil.mp3"},
    .stepTexts = {{18, "Tap On The FryPan."},
                  {23, "Tap On The Thandai Pot"},
                  {25, "Tap On The Gulab Jamun Plate."},
                  {51, "Tap On {name}."},
                  {52, "Tap On {name}."},
                  {53, "Tap On {name}."},
                  {54, "Tap On {name}."},
                  {56, "Tap On {name}."},
                  {57, "Tap On {name}."},
                  {59, "Tap On {name}."}}};

// clang-format on

}  // namespace game
