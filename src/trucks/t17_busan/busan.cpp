// Truck 17, Busan: Korean food and seafood. There is always cooked rice in the cups, for the dishes that are
// made of it. Shellfish, karaage, braised meatballs, porridge and salmon bites are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow chopper{
    .item = 1001, .dishes = {515, 516, 518},
    .places = {{.id = 19, .chef = {778, 175}, .facing = 2, .picture = "NEW_FT17_Chopper_Pad_1.png", .at = {729, 353}, .z = 14,
                .tick = {730, 356}, .bubble = {728, 356}, .ring = {733, 346}, .stock = {{723, 375}, {773, 345}}, .rear = true, .finger = {755, 359}},
               {.id = 20, .chef = {778, 175}, .facing = 1, .picture = "NEW_FT17_Chopper_Pad_1.png", .at = {830, 364}, .z = 14,
                .tick = {830, 366}, .bubble = {831, 366}, .ring = {832, 355}, .stock = {{822, 383}, {870, 351}},
                .opensAt = 3, .rear = true, .turn = 5}},
    .parts = {{"cover", "NEW_FT17_Chopper_Pad_2.png", Middle, 14},
              mixingCloud()},
    .shows = {{0, mix() + ShowSteps{{Do::Vanish, "cover"}}}},
    .burns = false};

// Three of the four dishes hang their pieces on a hidden water picture, so a single appear("eggs")
// brings up the water and its eggs together. The dumplings have no water and are browned piece by
// piece instead. No .count is given for these groups: the list of pivots sets the number, 2
// dumplings, 3 eggs, 11 mussels and 13 clams, so a pivot added there asks for one more numbered
// picture. The two front pictures of the steamer have the same z of 1 as the food and stand last
// in the list; keep them there, or the food may come to lie over them.
const CookerRow steamer{
    .item = 1002, .dishes = {503, 505, 506, 509},
    .places = {{.id = 21, .chef = {536, 129}, .facing = 2, .picture = "NEW_FT17_Steamer_1.png", .at = {469, 293}, .z = 15,
                .anchor = {.5f, 0}, .tick = {465, 356}, .bubble = {469, 346}, .ring = {452, 325}, .stock = {{460, 345}, {520, 348}},
                .rear = true, .finger = {494, 347}},
               {.id = 22, .chef = {651, 162}, .facing = 1, .picture = "NEW_FT17_Steamer_1.png", .at = {595, 320}, .z = 14,
                .anchor = {.5f, 0}, .tick = {590, 385}, .bubble = {596, 374}, .ring = {575, 364}, .stock = {{590, 375}, {650, 375}},
                .opensAt = 3, .rear = true}},
    .parts = {{"",         "NEW_FT17_Steamer_5.png", Middle, -1},
              {.name = "dumpling", .picture = "NEW_FT17_KimchiDumplings_Raw_{piece1}.png", .at = {25, 15}, .z = 1, .look = Look::Hidden,
               .idle = pulses({.95f, 1.05f}, .2f), .corner = true, .pivots = {{.65f, .5f}, {.25f, .6f}}},
              {"steamed",  "NEW_FT17_KimchiDumplings_Fry_{piece1}.png", Middle, 0, "dumpling", Look::Clear},
              {"eggs",     "NEW_FT17_DeviledEggs_Water.png", Middle, 1, "", Look::Hidden},
              {.picture = "NEW_FT17_DeviledEggs_{piece1}.png", .at = {}, .on = "eggs", .idle = jiggles({2, 4}, .2f, 10), .corner = true,
               .pivots = {{.65f, .5f}, {.3f, .6f}, {.45f, .2f}}},
              {"mussels",  "FT17_MusselsSteamedWater.png", Middle, 1, "", Look::Hidden},
              {.picture = "FT17_MusselsSteamed_{piece1}.png", .at = {}, .on = "mussels", .idle = jiggles({0, 2}, .2f, 5), .corner = true,
               .pivots = {{.5f, .5f}, {.5f, .5f}, {.2f, .5f}, {.6f, .2f}, {.5f, .7f}, {.3f, .2f}, {.6f, .5f}, {.8f, .6f}, {.2f, .5f},
                          {.4f, .6f}, {.8f, .3f}}},
              {"clams",    "FT17_SteamedClams_Water.png", Middle, 1, "", Look::Hidden},
              {.picture = "FT17_SteamedClams_{piece1}.png", .at = {}, .on = "clams", .idle = jiggles({2, 3}, .2f, 10), .corner = true,
               .pivots = {{.5f, .5f}, {.5f, .7f}, {.3f, .7f}, {.7f, .6f}, {.4f, .6f}, {.3f, .4f}, {.7f, .5f}, {.2f, .5f}, {.5f, .4f},
                          {.2f, .3f}, {.7f, .3f}, {.4f, .2f}, {.65f, .5f}}},
              {"",         "NEW_FT17_Steamer_2.png", Middle, 1},
              {"",         "NEW_FT17_Steamer_3.png", {72, 65}, 1}},
    .shows = {{0, sound("thick boil_level 2.mp3")},
              {503, brown("dumpling", "steamed")},
              {505, appear("mussels")},
              {506, appear("eggs")},
              {509, appear("clams")}}};

// Two doors in one picture.
const CookerRow oven{
    .item = 1007, .dishes = {510, 512},
    .places = {{.id = 31, .chef = {677, 156}, .facing = 2, .picture = "NEW_FT17_OvenLock_1.png", .at = {589, 222}, .z = 14,
                .tick = {530, 210}, .bubble = {540, 204}, .ring = {535, 198}, .stock = {{541, 234}, {528, 190}}, .rear = true,
                .look = Look::Clear, .taps = {470, 157, 110, 130}, .finger = {534, 203}},
               {.id = 32, .chef = {509, 103}, .facing = 1, .picture = "NEW_FT17_OvenLock_2.png", .at = {589, 222}, .z = 14,
                .tick = {627, 233}, .bubble = {641, 238}, .ring = {695, 238}, .stock = {{653, 264}, {638, 221}}, .opensAt = 3,
                .rear = true, .look = Look::Clear, .taps = {580, 157, 130, 130}}},
    .parts = {{.name = "meatball", .picture = "NEW_PA17R_TteokgalbiMeatball_Raw.png", .at = {498, 186}, .z = 12, .on = "kitchen",
               .look = Look::Hidden, .idle = pulses({.98f, 1.01f}, .1f), .corner = true, .place = 0},
              {.name = "meatball", .picture = "NEW_PA17R_TteokgalbiMeatball_Raw.png", .at = {565, 209}, .z = 12, .on = "kitchen",
               .look = Look::Hidden, .idle = pulses({.98f, 1.01f}, .1f), .corner = true, .place = 1},
              {"baked meatball", "NEW_PA17R_TteokgalbiMeatball_Fry.png", Middle, 11, "meatball", Look::Clear},
              {.name = "shrimp", .picture = "NEW_PA17R_BBQGrilledShrimp_Raw_{piece1}.png", .at = {452, 178}, .z = 12, .on = "kitchen",
               .look = Look::Hidden, .idle = pulses({.98f, 1.01f}, .1f), .corner = true, .count = 2, .place = 0},
              {.name = "shrimp", .picture = "NEW_PA17R_BBQGrilledShrimp_Raw_{piece1}.png", .at = {540, 200}, .z = 12, .on = "kitchen",
               .look = Look::Hidden, .idle = pulses({.98f, 1.01f}, .1f), .corner = true, .count = 2, .place = 1},
              {"baked shrimp", "NEW_PA17R_BBQGrilledShrimp_Fry_{piece1}.png", Middle, 14, "shrimp", Look::Clear},
              {"", "NEW_FT17_OvenLock_{place1}.png", {589, 222}, 11, "", Look::Locked}},
    .shows = {{0, sound("bbq fire_level 3.mp3")},
              {510, cook("meatball", "baked meatball", {.2f}, {.7f})},
              {512, cook("shrimp", "baked shrimp", {.2f}, {.7f})}}};

// Each cup that is taken is filled again by itself.
const PourerRow riceCooker{
    .item = 1003, .dishes = {519},
    .source = {.id = 23, .chef = {333, 71}, .facing = 2, .picture = "NEW_FT17_Cooker_1.png", .at = {200, 80}, .z = 14, .anchor = {.7f, .4f},
               .ring = {227, 267}, .rear = true, .on = "mat"},
    .glasses = {{.id = 24, .chef = {333, 71}, .facing = 2, .picture = "NEW_FT17_RiceCup.png", .at = {82, 105}, .z = 15,
                 .tick = {220, 262}, .rear = true, .look = Look::Ready, .on = "mat", .finger = {229, 248}},
                {.id = 25, .chef = {333, 71}, .facing = 2, .picture = "NEW_FT17_RiceCup.png", .at = {99, 62}, .z = 15,
                 .tick = {240, 215}, .opensAt = 3, .rear = true, .look = Look::Ready, .on = "mat"}},
    .parts = {{"rice", "NEW_FT17_RiceCooker_Frame_1.png", {191, 146}, 10, "", Look::Shown, plays("NEW_FT17_RiceCooker_Frame_%d.png", 1, 17, .05f)},
              {"",     "FT17_CookerSmoke.plist", Middle, 0, "rice"},
              {"",     "NEW_FT17_Cooker_3.png", Middle, 14}},
    .show = sound("soft boil_level 1.mp3"),
    .starts = Starts::ItselfFull, .tappable = false, .noSpace = {333, 282}, .lessonTime = 2};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1004, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 26, .chef = {285, 18}, .facing = 2, .picture = "NEW_FT17_SoupPot_1.png", .at = {85, 72}, .z = 50, .anchor = {.5f, 0},
                .tick = {80, 185}, .bubble = {85, 180}, .ring = {67, 197}, .finger = {89, 124}}},
    .parts = {{"",     "NEW_FT17_SoupPot_4.png", Middle, -1},
              {"soup", "NEW_FT17_Soup_Frame_1.png", Middle, 1, "", Look::Shown, plays("NEW_FT17_Soup_Frame_%d.png", 1, 17, .05f)},
              {"",     "FT17_CookerSmoke.plist", Middle, 0, "soup"},
              {"",     "NEW_FT17_SoupPot_2.png", Middle, 5},
              {"",     "NEW_FT17_SoupPot_3.png", Middle, 5}},
    .shows = {{501, hum("soup boil_level 2.mp3")}},
    .lessonTime = 2};

// What fries comes up through the oil.
ShowSteps fryInOil(std::string_view raw, std::string_view fried) {
    // The times are shares of the frying time. The raw food fades in from .1 to .4 while "afloat"
    // rises by 10, which makes up for the {0, -10} at which that part is declared, so the food
    // ends level with the oil. The extra bubbles also stop at .4, which is when cook() takes over.
    // If frying takes 10 s, the food comes up between second 1 and second 4 and begins to brown
    // after that. The row that plays this needs parts called "oil", "bubbles", "smoke", "cover"
    // and "afloat", and the fried picture must hang on the raw one.
    return sound("pan deep fry_level 1.mp3") + appear("oil") + emit("bubbles", {}, {.4f}) + emit("smoke") + cook(raw, fried, {.4f}, {.5f}) +
           ShowSteps{{Do::Vanish, "cover"}, {Do::FadeIn, raw, {.1f}, {.3f}, {150}}, {Do::Move, "afloat", {.1f}, {.3f}, {0, 10}}};
}

// One pan shows five dishes, so everything that belongs to a dish is declared hidden and its own
// show brings it up. There is no show under 0 here: the dishes differ even in their sound, and
// each show has to be complete. What fries is nested as oil, "middle", "afloat", raw food, fried
// picture, so hiding the oil hides the rest, and moving "afloat" lifts the food without the oil.
// The bubble effect is there twice: one runs as long as the oil is seen, and the one named
// "bubbles" is stopped until fryInOil() lets it out for the start of the frying.
const CookerRow deepPan{
    .item = 1005, .dishes = {517, 513, 504, 507, 508},
    .places = {{.id = 27, .chef = {285, 18}, .facing = 1, .picture = "NEW_FT17_DeepPan_1.png", .at = {276, 14}, .z = 50, .anchor = {.5f, 0},
                .tick = {275, 100}, .bubble = {275, 100}, .ring = {240, 97}, .stock = {{246, 100}, {310, 100}}, .finger = {284, 108}},
               {.id = 28, .chef = {422, 12}, .facing = 1, .picture = "NEW_FT17_DeepPan_1.png", .at = {450, 14}, .z = 50, .anchor = {.5f, 0},
                .tick = {455, 100}, .bubble = {455, 100}, .ring = {420, 97}, .stock = {{417, 100}, {479, 100}}, .opensAt = 3}},
    .parts = {{"",        "NEW_FT17_DeepPan_4.png", Middle, -1},
              {"oil",     "NEW_FT17_DeepPanOil_Frame_1.png", {87, 69}, 1, "", Look::Hidden, plays("NEW_FT17_DeepPanOil_Frame_%d.png", 1, 17, .05f)},
              {.picture = "FT16_OilBubble.plist", .z = 10, .on = "oil", .clipped = true},
              {.name = "bubbles", .picture = "FT16_OilBubble.plist", .z = 10, .on = "oil", .look = Look::Stopped, .clipped = true},
              {.name = "middle", .z = 1, .on = "oil"},
              {.name = "afloat", .at = {0, -10}, .on = "middle"},
              {.name = "karaage", .picture = "NEW_PA17R_Karaage_Raw_{piece1}.png", .on = "afloat", .look = Look::Hidden,
               .idle = jiggles({2, 6}, .2f, 10), .count = 3},
              {"fried karaage", "NEW_PA17R_Karaage_Raw_Fry_{piece1}.png", Middle, 1, "karaage", Look::Clear},
              {"hotteok", "NEW_PA17R_SsiatHotteok_Raw.png", Middle, 1, "afloat", Look::Hidden, jiggles({2, 1}, .3f, 10)},
              {"fried hotteok", "NEW_PA17R_SsiatHotteok_Fry.png", Middle, 1, "hotteok", Look::Clear},
              {"cocktail", "NEW_FT17_ShrimpCocktails_Frame_1.png", {90, 74}, 1, "", Look::Hidden, plays("NEW_FT17_ShrimpCocktails_Frame_%d.png", 1, 17, .05f)},
              {.picture = "FT17_WaterBubble.plist", .z = 10, .on = "cocktail", .clipped = true},
              {.picture = "NEW_ShrimpCocktailsRaw_Raw_{piece1}.png", .at = {}, .z = 1, .on = "cocktail", .idle = jiggles({3, 3}, .2f, 10), .corner = true,
               .pivots = {{.8f, .5f}, {.5f, .7f}, {.2f, .4f}, {.5f, .3f}}},
              {"sauce",   "", Middle, 1, "", Look::Hidden, plays("FT17_GogiWanjaJorimWater_%d.png", 1, 16, .05f)},
              {.picture = "FT16_OilBubble.plist", .z = 10, .on = "sauce", .clipped = true},
              {.name = "meatball", .picture = "GogiWanjaJorim_Raw_{piece1}.png", .at = {}, .z = 1, .on = "sauce",
               .idle = jiggles({2, 3}, .4f, 5), .corner = true, .count = 5},
              {"braised", "GogiWanjaJorim_Fry_{piece1}.png", Middle, 1, "meatball", Look::Clear},
              {"porridge", "", {87, 69}, 1, "", Look::Hidden, plays("NEW_FT17_ChickenAndRicePorridge_Frame_%d.png", 1, 17, .05f)},
              {"rim",     "NEW_FT17_DeepPan_2.png", Middle, 50},
              {"smoke",   "FT17_CookerSmoke.plist", Middle, -1, "rim", Look::Stopped},
              {"cover",   "NEW_FT17_DeepPan_3.png", Middle, 50}},
    .shows = {{504, fryInOil("karaage", "fried karaage")},
              {507, sound("boil_level 17.mp3") + emit("smoke") + appear("cocktail")},
              {508, fryInOil("hotteok", "fried hotteok")},
              {513, sound("boil_level 17.mp3") + cook("sauce", "braised", {.2f}, {.5f})},
              {517, sound("boil_level 17.mp3") + emit("smoke") + appear("porridge") + ShowSteps{{Do::Vanish, "cover"}}}}};

// The egg sets, and is rolled up in four turns.
ShowSteps rollUp() {
    // The time is split in two halves: the flat egg is seen in the first, and the roll takes its
    // place in the second. In a pan that needs 4 s, the change comes at second 2. Both parts are
    // declared hidden and lie at the same point, {81, 66}, so the roll comes up just where the egg
    // was. The handle needs no step to appear, since it hangs on the roll.
    ShowSteps steps{{Do::Appear, "egg", {}, {.5f}}, {Do::Appear, "roll", {.5f}, {.5f}}};
    // One picture for each turn, in the order in which the egg is rolled. The part "roll" is
    // declared with the last of them, so the first turn has to set it back to picture 1. The array
    // ends with this function, but the texts are literals and live as long as the program, so
    // views of them in the finished steps stay good.
    constexpr std::string_view pictures[]{"NEW_PA17R_KoreanEggRoll_1.png", "NEW_PA17R_KoreanEggRoll_2.png",
                                          "NEW_PA17R_KoreanEggRoll_3.png", "NEW_PA17R_KoreanEggRoll_4.png"};
    // Where the handle sits on the roll picture of the same index. It goes down and to the left as
    // the egg gets narrower, from {138, 115} to {79, 70}. A new picture needs its own point here,
    // for the two arrays are read with the same index.
    constexpr Vec2 handle[]{{138, 115}, {116, 99}, {104, 87}, {79, 70}};
    // The 4 is tied to both arrays and to the length of a turn: four turns of .125 fill exactly
    // the half that is left for the roll. With a fifth turn, each would have to last .1, and both
    // arrays would need a fifth entry, or the loop would read past their end.
    for (size_t turn = 0; turn < 4; ++turn) {
        // The turns start at .5, .625, .75 and .875 of the time, and the last one ends at 1. In a
        // pan that needs 8 s, that is at seconds 4, 5, 6 and 7. The .5 must stay equal to the
        // start of "roll" above; an earlier start would spend the first turn on a part that is
        // still hidden.
        const When now{.5f + .125f * float(turn)};
        // Picture and handle change at the same moment. The handle's step has no length, so it
        // jumps to its new point rather than sliding there, and it stays until the next turn moves
        // it. Without that step it would keep to the old point and stand off from the narrower
        // roll.
        steps = steps + picture("roll", pictures[turn], now, {.125f}) + ShowSteps{{Do::Place, "handle", now, {}, handle[turn]}};
    }
    // The steps hold only shares of the time, so a faster pan rolls the egg faster and still shows
    // each of the four turns. They name the parts "egg", "roll" and "handle", which fryingPan
    // declares. Sound and smoke are not in here, because that row plays them from its show under
    // 0.
    return steps;
}

// The anchor {1, 1} makes .at the top right corner of the pan's picture: the first pan is put at
// {755, 155}, while its tick and its finger lie at about {664, 75}, over the pan. The second pan
// is not an exact copy moved aside, so each of its points is set for itself. Raw and fried rice
// both run through 16 frames of .05 s, a loop of .8 s, and the fried picture hangs on the raw one;
// with equal frame counts and speeds the two can keep in step while one turns into the other. The
// handle lies at z -1, behind the roll.
const CookerRow fryingPan{
    .item = 1006, .dishes = {511, 514},
    .places = {{.id = 29, .chef = {668, 16}, .facing = 1, .picture = "NEW_FT17_PanFry_1.png", .at = {755, 155}, .z = 50, .anchor = {1, 1},
                .tick = {664, 75}, .bubble = {665, 70}, .ring = {634, 30}, .stock = {{670, 56}, {673, 102}}, .finger = {664, 70}},
               {.id = 30, .chef = {810, 13}, .facing = 1, .picture = "NEW_FT17_PanFry_1.png", .at = {923, 155}, .z = 50, .anchor = {1, 1},
                .tick = {830, 75}, .bubble = {827, 70}, .ring = {808, 38}, .stock = {{828, 56}, {830, 103}}, .opensAt = 3}},
    .parts = {{"",       "NEW_FT17_PanFry_3.png", Middle, -1},
              {"rice",   "NEW_FT17_KimchiFriedRice_Raw_1.png", {81, 66}, 0, "", Look::Hidden, plays("NEW_FT17_KimchiFriedRice_Raw_%d.png", 1, 16, .05f)},
              {"fried rice", "NEW_FT17_KimchiFriedRice_Fry_1.png", Middle, 0, "rice", Look::Clear, plays("NEW_FT17_KimchiFriedRice_Fry_%d.png", 1, 16, .05f)},
              {"egg",    "NEW_PA17R_KoreanEggRoll_Frame_1.png", {81, 66}, 0, "", Look::Hidden, plays("NEW_PA17R_KoreanEggRoll_Frame_%d.png", 1, 17, .05f)},
              {"roll",   "NEW_PA17R_KoreanEggRoll_4.png", {81, 66}, 0, "", Look::Hidden},
              {"handle", "NEW_PA17R_KoreanEggRoll_Handle.png", {81, 66}, -1, "roll"},
              {"oil",    "NEW_FT17_PanFry_2.png", Middle, 1},
              {"smoke",  "FT17_CookerSmoke.plist", {77, 51}, -1, "oil", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke")},
              {511, rollUp()},
              {514, cook("rice", "fried rice", {.3f}, {.5f})}}};

// Half of the time goes into the juice, and the rest into the glasses. The one under the tap is gone when all
// in front are full.
const PourerRow juicer{
    .item = 1008, .dishes = {502}, .whileBusy = WhileBusy::ToSource,
    .source = {.id = 33, .chef = {959, 42}, .facing = 1, .picture = "NEW_FT17_Juicer_1.png", .at = {1087, 57}, .z = 50, .anchor = {.5f, 0},
               .tick = {1068, 177}, .ring = {1137, 202}, .finger = {1094, 199}},
    .glasses = {{.id = 34, .chef = {959, 42}, .facing = 1, .picture = "NEW_FT17_Juicer_Glass_Full.png", .at = {1001, 144}, .z = 56,
                 .tick = {998, 161}, .look = Look::Ready, .finger = {996, 146}},
                {.id = 35, .chef = {959, 42}, .facing = 1, .picture = "NEW_FT17_Juicer_Glass_Full.png", .at = {963, 107}, .z = 58,
                 .tick = {960, 122}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"",       "NEW_FT17_Juicer_2.png", Middle, 1},
              {"jug",    "NEW_FT17_Juicer_3.png", Middle, 1},
              {.name = "mango", .picture = "NEW_FT17_JuicerFrame_1.png", .at = {19, 89}, .z = -1, .on = "jug", .corner = true, .gauge = true, .full = 100},
              {.name = "fruit", .at = {19, 89}, .z = -1, .on = "jug", .look = Look::Hidden, .idle = plays("FT17_JuicerFrame_%d.png", 1, 3, .1f), .corner = true},
              {"top",    "NEW_FT17_Juicer_4.png", Middle, 1},
              {"glass",  "NEW_FT17_Juicer_Glass_1.png", {1066, 123}, 51, "kitchen", Look::Hidden},
              {"stream", "FT17_JuicerParticle.plist", {24, 67}, 0, "glass", Look::Stopped},
              {"stream", "FT17_JuicerGlass.plist", {25, 18}, 1, "glass", Look::Stopped},
              {.name = "juice", .picture = "NEW_FT17_Juicer_Glass_2.png", .on = "glass", .gauge = true, .full = 15},
              {"",       "NEW_FT17_Juicer_Glass_3.png", Middle, 1, "glass"}},
    .glassParts = {{"empty glass", "NEW_FT17_Juicer_Glass_1.png", {1066, 123}, 51, "kitchen", Look::Vacant},
                   {.picture = "NEW_FT17_Juicer_Glass_2.png", .on = "empty glass", .gauge = true, .full = 15},
                   {"", "NEW_FT17_Juicer_Glass_Base.png", {}, 55, "here"},
                   {"", "FT17_JuicerGlass.plist", {25, 35}}},
    .show = appear("glass") + work("top", pulses({1, .97f}, .2f), {}, {.5f}) + appear("fruit", {}, {.5f}) + emit("stream", {.5f}, {.5f}) +
            ShowSteps{{Do::Hum, "mixer_level 1.mp3", {}, {.5f}}, {Do::Drain, "mango", {.5f}, {.5f}}},
    .pourShow = {{Do::Sound, "tea pour_level 1.mp3", {0, .3f}, {1, -.3f}}, {Do::Fill, "juice"}},
    .before = {.5f},
    .fill = Fill::InTurn, .noSpace = {1090, 155}, .lessonTime = 2};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 36, .chef = {783, 172}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {740, 259}, .z = 11,
                .tick = {735, 258}, .rear = true, .scale = {.8f, .8f}},
               {.id = 37, .chef = {783, 172}, .facing = 1, .picture = "Common_StoragePlate.png", .at = {820, 273}, .z = 11,
                .tick = {817, 273}, .opensAt = 2, .rear = true, .scale = {.8f, .8f}}},
    .parts = {{"", "FT17_StorageLock_{place1}.png", {779, 271}, 13, "", Look::Locked}},
    .fit = 90, .swappedFit = 90};

// Most rows are written by position as number, name, place, place of the chef and facing. Buns and
// meatballs also set a z, so they name their fields, since C++ does not let one row mix both ways.
// The bun gives no facing and takes the default. The chef stands at {979, 201} for 52, 53 and 55,
// at {873, 197} for 54, and at {285, 32} for the four raws on the left. The facing is 2 for those
// four, whose x is smaller than the chef's, so a raw that changes sides needs a new standing place
// and a new facing.
const ShelfRow shelf{.raws = {
    {52, "Fish", {1078, 380}, {979, 201}, 1},
    {53, "Shrimps", {1079, 488}, {979, 201}, 1},
    {54, "White Radish", {949, 383}, {873, 197}, 1},
    {.raw = 55, .name = "Bun", .at = {1030, 281}, .chef = {979, 201}, .z = 10},
    {56, "Eggs", {177, 373}, {285, 32}, 2},
    {.raw = 57, .name = "Meatballs", .at = {48, 461}, .chef = {285, 32}, .facing = 2, .z = 13},
    {60, "Veg Masala", {176, 469}, {285, 32}, 2},
    {61, "Momos", {64, 327}, {285, 32}, 2}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen17{
    .truck = 17, .smallerDishes = true,
    .chefAt = {629, 109}, .chefFacing = 1,
    .scenery = {{"", "RA_NEW_PATruck17_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck17_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck17_DustbeenTop.png", {568, 320}, 12},
                {.name = "mat", .picture = "NEW_FT17_Cooker_Mat.png", .at = {290, 255}, .z = 14, .item = 1003, .fromLevel = 1},
                {"", "RA_NEW_PATruck17_BGFrontTop.png", {568, 320}, 50},
                {.picture = "NEW_FT17_DeepPan_Stove.png", .at = {360, 48}, .z = 50, .item = 1005, .fromLevel = 1},
                {.picture = "NEW_FT17_PanFry_Stove.png", .at = {741, 52}, .z = 50, .item = 1006, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {871, 193}, .facing = 1, .picture = "NEW_PATruck17_Dustbeen.png", .at = {905, 252}, .z = 10,
                .anchor = {.5f, 0}, .tick = {910, 287}, .rear = true},
    .stations = {chopper, steamer, oven, riceCooker, soupPot, deepPan, fryingPan, juicer, storage, shelf},
    .customerTapsAbove = 395, .dustbinTapsBelow = 323,
    .uncountedDishes = {502, 519},
    .wording = Wording::Middle,
    .stepTexts = {{24, "Take The Rice"},
                  {34, "Take The {name}"},
                  {1001, "Tap On The Chopper"}}};

// clang-format on

}  // namespace game
