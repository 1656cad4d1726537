// Truck 15, Carnival: fairground food. Ice cream, stew and cake need nothing but a tap.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// One fire for both places: each half takes its own taps, and has its own light.
const CookerRow oven{
    .item = 1007, .dishes = {507, 508},
    .places = {{.id = 29, .chef = {705, 146}, .facing = 2, .at = {551, 212}, .z = 14,
                .tick = {536, 201}, .bubble = {538, 204}, .ring = {540, 172}, .stock = {{521, 184}, {537, 228}}, .rear = true,
                .taps = {490, 160, 110, 125}, .finger = {539, 200}},
               {.id = 30, .chef = {460, 86}, .facing = 1, .at = {622, 234}, .z = 14,
                .tick = {620, 230}, .bubble = {626, 237}, .ring = {690, 245}, .stock = {{653, 262}, {626, 224}}, .opensAt = 3, .rear = true,
                .taps = {600, 160, 90, 135}}},
    .parts = {{"light",   "NEW_FT15_OvenLight.png", {590, 224}, 13, "kitchen", Look::Clear},
              {"light",   "NEW_FT15Oven_Grill.png", {587, 205}, 13, "kitchen", Look::Clear},
              {"trout",   "NEW_PA15R_RoastedRainbowTrout_Raw.png", {}, 14, "here", Look::Hidden, pulses({1.03f, .97f}, .2f)},
              {"roasted trout", "NEW_PA15R_RoastedRainbowTrout_Fry.png", Middle, 0, "trout", Look::Clear},
              {"chicken", "NEW_PA15R_GrilledChickenDrumsticks_Raw.png", {}, 14, "here", Look::Hidden, pulses({1.03f, .97f}, .2f)},
              {"roasted chicken", "NEW_PA15R_GrilledChickenDrumsticks_Fry.png", Middle, 0, "chicken", Look::Clear},
              {"",        "NEW_FT15_OvenLock_{place1}.png", {590, 222}, 14, "", Look::Locked}},
    .shows = {{0, hum("bbq fire_level 3.mp3") + work("light", glows(255, 100, 1))},
              {507, brown("trout", "roasted trout", {.1f})},
              {508, brown("chicken", "roasted chicken", {.1f})}},
    .stockSize = 3};

// No level opens it.
const CookerRow chopper{
    .item = 1001, .dishes = {513, 517},
    .places = {{.id = 19, .chef = {874, 206}, .facing = 2, .picture = "FT15_Chopper_1.png", .at = {764, 357}, .z = 14,
                .tick = {760, 370}, .bubble = {765, 367}, .ring = {740, 360}, .stock = {{726, 374}, {788, 364}}, .rear = true}},
    .parts = {{"resting knife", "FT15_Chopper_2.png", Middle, 14},
              {.name = "knife", .picture = "FT15_Chopper_4.png", .at = {748, 377}, .z = 15, .on = "kitchen", .look = Look::Hidden,
               .idle = jiggles({5, 10}, .1f, 12), .anchor = {0, .8f}},
              mixingCloud(Middle, "FT15MixupParticle{piece1}.plist"),
              {"bits", "FT15_Chopper_1.plist", {758, 361}, 14, "kitchen", Look::Stopped},
              {"bits", "FT15_Chopper_2.plist", {758, 361}, 16, "kitchen", Look::Stopped}},
    .shows = {{0, {{Do::Vanish, "resting knife"}}},
              {513, mix()},
              {517, hum("knife cut_level 2.mp3") + appear("knife") + emit("bits")}},
    .burns = false};

// The lid leans at the side. It jumps onto the steamer, and off again shortly before the dish is done.
ShowSteps cover(std::string_view lid, Vec2 way, float degrees) {
    // The list starts empty and gets three steps in each of two rounds, six in all: a jump for the
    // sideways way, a move for the height and a turn, all three over the same stretch of time. The
    // way and the degrees describe the trip from the resting place onto the steamer; the trip back
    // is worked out from them, so a caller gives them just once. The name must be that of a part
    // in the same row, and both callers pass string literals, which live as long as the program.
    ShowSteps steps;
    // Each pair is a starting time and a direction. The first round starts at 0 with sign 1, the
    // second at .8 with sign -1, and each lasts .1, so the lid lies on the steamer from .1 to .8.
    // For the left lid, with {58, 35} and 54, the first round gives a jump of {58, 50}, a move of
    // {0, 35} and a turn of 54; the second gives {-58, 50}, {0, -35} and -54. The 50 is not
    // multiplied by the sign, so it is the same both ways. Only the first element spells out
    // std::pair; the second takes its type from it.
    for (const auto& [from, sign] : {std::pair{0.f, 1.f}, {.8f, -1.f}})
        steps = steps + ShowSteps{{Do::Jump, lid, {from}, {.1f}, {way.x * sign, 50}}, {Do::Move, lid, {from}, {.1f}, {0, way.y * sign}},
                                  {Do::Turn, lid, {from}, {.1f}, {degrees * sign}}};
    // Over the six steps the sideways ways, the heights and the turns each add up to zero, 58 -
    // 58, 35 - 35 and 54 - 54 for the left lid, so the lid is back in its resting pose at .9 and
    // the next cooking can start from there. A step added to only one direction would leave it a
    // little further off after each dish. The result can be joined with + to other steps, as the
    // steamer does for its two lids.
    return steps;
}

// Both lids must land on the same spot, so their resting poses and the arguments of cover belong
// together. The left one goes from {-8, 28} by {58, 35} to {50, 63} and turns from -54 to 0; the
// right one goes from {100, 28} by {-50, 35} to the same {50, 63} and turns from 66 to 0. Each has
// its own place, 0 or 1. The shared show is timed around them: the body works from .1 to .8 while
// the lid is on, and the steam runs from .8 to 1, starting as the lid comes off. Only the momos
// have a second, steamed picture; cockles and buns just appear.
const CookerRow steamer{
    .item = 1002, .dishes = {509, 512, 516},
    .places = {{.id = 20, .chef = {698, 179}, .facing = 2, .picture = "NEW_FT15_Steamer_1.png", .at = {496, 298}, .z = 14, .anchor = {.5f, 0},
                .tick = {504, 344}, .bubble = {500, 365}, .ring = {480, 330}, .stock = {{500, 378}, {500, 334}}, .rear = true, .finger = {496, 343}},
               {.id = 21, .chef = {432, 97}, .facing = 1, .picture = "NEW_FT15_Steamer_1.png", .at = {603, 321}, .z = 14, .anchor = {.5f, 0},
                .tick = {609, 378}, .bubble = {605, 380}, .ring = {596, 373}, .stock = {{600, 405}, {600, 361}}, .opensAt = 3, .rear = true}},
    .parts = {{"", "NEW_FT15_Steamer_2.png", Middle, 1},
              {.name = "middle", .z = 3},
              {.name = "momos", .picture = "VegMomos_Raw_{piece1}.png", .at = {5, 10}, .on = "middle", .look = Look::Hidden, .count = 4},
              {"steamed momos", "VegMomos_Fry_{piece1}.png", Middle, 3, "momos", Look::Clear},
              {.name = "buns", .picture = "NEW_KaluaPorkBuns_Raw_{piece1}.png", .at = {0, 10}, .on = "middle", .look = Look::Hidden, .count = 3},
              {.name = "cockles", .picture = "NEW_HoyKraeng_Raw_{piece1}.png", .at = {0, 10}, .on = "middle", .look = Look::Hidden, .count = 10},
              {"body",  "NEW_FT15_Steamer_3.png", Middle, 10},
              {"steam", "FT15_SteamerSmoke.plist", {47, 53}, -1, "body", Look::Stopped},
              {.name = "left lid", .picture = "NEW_FT15_Steamer_4.png", .at = {-8, 28}, .z = 10, .turn = -54, .place = 0},
              {.name = "right lid", .picture = "NEW_FT15_Steamer_4.png", .at = {100, 28}, .z = 10, .turn = 66, .place = 1}},
    .shows = {{0, cover("left lid", {58, 35}, 54) + cover("right lid", {-50, 35}, -66) + work("", pulses({1.02f, .98f}, .1f), {.1f}, {.7f}) +
                      emit("steam", {.8f}, {.2f}) +
                      ShowSteps{{Do::Hum, "thick boil_level 2.mp3", {.1f}, {.9f}}, {Do::Effect, "rice boil release_level 1.mp3", {.8f}}}},
              {509, cook("momos", "steamed momos", {.8f}, {})},
              {512, appear("cockles")},
              {516, appear("buns")}},
    .stockSize = 3};

// The cake rises and gets its dots of cream. One baking fills both plates.
const PourerRow cakeMaker{
    .item = 1005, .dishes = {503}, .whileBusy = WhileBusy::ToSource,
    .source = {.id = 24, .chef = {336, 56}, .facing = 2, .picture = "NEW_FT15_CakeBase_1.png", .at = {267, 272}, .z = 14,
               .tick = {320, 300}, .ring = {269, 250}, .rear = true, .taps = {268, 240, 120, 120}, .finger = {317, 292}},
    .glasses = {{.id = 25, .chef = {336, 56}, .facing = 2, .picture = "NEW_FT15_Cake_Plate.png", .at = {264, 238}, .z = 15,
                 .tick = {267, 244}, .rear = true, .look = Look::Ready},
                {.id = 26, .chef = {336, 56}, .facing = 2, .picture = "NEW_FT15_Cake_Plate.png", .at = {180, 253}, .z = 15,
                 .tick = {180, 240}, .opensAt = 3, .rear = true, .look = Look::Ready}},
    .parts = {{"",      "NEW_FT15_CakeBase_2.png", Middle, 14},
              {"",      "NEW_FT15_CakeBase_3.png", Middle, 14},
              {"mould", "NEW_FT15_CakeBase_4.png", {190, 138}, 14},
              {.name = "cake", .picture = "NEW_FT15_CakeBase_44.png", .on = "mould", .gauge = true},
              {.name = "cream", .picture = "NEW_FT15_CakeBase_444.png", .z = 14, .on = "cake", .anchor = {.5f, 0}, .scale = {1, 0},
               .pieces = {{43, 29}, {16, 41}, {70, 41}, {40, 55}}},
              {"",      "NEW_FT15_CakeBase_5.png", Middle, 14}},
    .show = hum("food process_level 8.mp3") +
            ShowSteps{{Do::Fill, "cake", {}, {.7f}}, {.what = Do::Scale, .who = "cream", .from = {.7f}, .length = {0, .2f}, .to = {1, 1}, .apart = .12f}},
    .noSpace = {267, 272}, .lessonTime = 2};

// ---- On the front table ----

SpriteRow simmering(std::string_view picture, Vec2 pivot) {
    // Builds one moving piece of the soup; the pot calls it nine times, for pictures 7 to 15.
    // Depth, jiggle and position are the same for all, and only the picture and the pivot differ.
    // The pivot becomes the anchor, given as a share of the picture, so {.2f, .7f} is a point a
    // fifth of the way across and seven tenths of the way up. No name is set, so no show step can
    // address a piece: its movement comes from idle alone. A change to the jiggle here changes the
    // whole pot.
    return {.picture = picture, .at = {}, .z = 14, .idle = jiggles({1, 2}, .2f, 5), .anchor = pivot, .corner = true};
}

// The pictures are numbered through: 0 is the pot's own, the counted part takes 1 to 6, simmering
// takes 7 to 15, and 17 and 16 are placed one by one. All parts have the same z of 14, so only
// their order in the list sets them apart in depth; keep it when adding one, or a piece may end up
// over the wrong neighbour. The show has nothing but a sound, since the pieces move by their own
// idle. Unlike the ice cream machine, which is also fed by a tap, this row does not switch burning
// off.
const CookerRow soupPot{
    .item = 1004, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 23, .chef = {244, 13}, .facing = 2, .picture = "NEW_FT15_Soup_0.png", .at = {74, 65}, .z = 55, .anchor = {.5f, 0},
                .tick = {66, 184}, .bubble = {67, 191}, .ring = {105, 124}, .finger = {74, 160}}},
    .parts = {{.picture = "NEW_FT15_Soup_{piece1}.png", .z = 14, .count = 6},
              {"", "FT15_SoupPot.plist", {63, 27}, 14},
              {"", "NEW_FT15_Soup_17.png", Middle, 14},
              simmering("NEW_FT15_Soup_7.png", {.2f, .7f}),  simmering("NEW_FT15_Soup_8.png", {.8f, .5f}),
              simmering("NEW_FT15_Soup_9.png", {.8f, .7f}),  simmering("NEW_FT15_Soup_10.png", {.2f, .6f}),
              simmering("NEW_FT15_Soup_11.png", {.9f, .6f}), simmering("NEW_FT15_Soup_12.png", {.4f, .5f}),
              simmering("NEW_FT15_Soup_13.png", {.4f, .5f}), simmering("NEW_FT15_Soup_14.png", {.6f, .5f}),
              simmering("NEW_FT15_Soup_15.png", {.2f, .5f}),
              {"", "FT15_SoupSmoke.plist", {67, 148}, 14},
              {"", "NEW_FT15_Soup_16.png", {155, 46}, 14}},
    .shows = {{502, hum("soup boil_level 2.mp3")}},
    .lessonTime = 2};

// Both dishes with rice lie on the same bed of it.
const CookerRow karahi{
    .item = 1008, .dishes = {510, 514, 515},
    .places = {{.id = 31, .chef = {376, 5}, .facing = 1, .picture = "NEW_PA15M_Karahi_Bowl_1.png", .at = {296, 19}, .z = 55, .anchor = {.5f, 0},
                .tick = {290, 83}, .bubble = {293, 87}, .ring = {270, 70}, .stock = {{258, 86}, {322, 86}}},
               {.id = 32, .chef = {376, 5}, .facing = 1, .picture = "NEW_PA15M_Karahi_Bowl_1.png", .at = {458, 19}, .z = 55, .anchor = {.5f, 0},
                .tick = {455, 83}, .bubble = {460, 90}, .ring = {440, 60}, .stock = {{424, 86}, {488, 86}}, .opensAt = 3}},
    .parts = {{.picture = "NEW_PA15M_Karahi_Stove.png", .at = {371, 59}, .z = 52, .on = "kitchen", .place = 0},
              {.name = "rice", .picture = "NEW_ChickenNRice_Raw_0.png", .at = {9, 16}, .z = 10, .look = Look::Hidden,
               .idle = plays("NEW_ChickenNRice_Raw_Frame_%d.png", 1, 17, .05f), .corner = true},
              {"cooked rice", "NEW_ChickenNRice_Fry_0.png", {68, 45}, 0, "rice", Look::Clear, plays("NEW_ChickenNRice_Fry_Frame_%d.png", 1, 17, .05f)},
              {.picture = "FT15_KarahiWhiteBubble.plist", .z = 54, .on = "rice", .clipped = true},
              {.name = "chicken", .picture = "NEW_ChickenNRice_Raw_{piece1}.png", .at = {9, 16}, .z = 10, .look = Look::Hidden,
               .idle = jiggles({3, 3}, .3f, 5), .corner = true, .pivots = {{.4f, .5f}, {.4f, .3f}, {.7f, .6f}, {.7f, .5f}, {.2f, .4f}}},
              {"cooked chicken", "NEW_ChickenNRice_Fry_{piece1}.png", Middle, 0, "chicken", Look::Clear},
              {.name = "salmon", .picture = "TeriyakiSalmonRice_Raw_{piece1}.png", .at = {9, 16}, .z = 10, .look = Look::Hidden,
               .idle = jiggles({3, 3}, .3f, 5), .corner = true,
               .pivots = {{.5f, .5f}, {.8f, .6f}, {.5f, .2f}, {.8f, .4f}, {.3f, .3f}, {.7f, .8f}, {.2f, .5f}, {.4f, .2f}, {.7f, .2f}, {.4f, .7f}, {.5f, .5f}}},
              {"cooked salmon", "TeriyakiSalmonRice_Fry_{piece1}.png", Middle, 0, "salmon", Look::Clear},
              {"oil",   "", {79, 63}, 10, "", Look::Hidden, plays("NEW_FT15_KarahiOil_%d.png", 1, 16, .05f)},
              {.picture = "FT15_KarahiYellowBubble.plist", .z = 54, .on = "oil", .clipped = true},
              {.name = "ring", .picture = "NEW_OnionRings_Raw.png", .z = 10, .look = Look::Hidden, .idle = jiggles({1, 3}, .2f, 10), .scale = {.8f, .8f},
               .pieces = {{57, 44}, {93, 40}, {111, 62}, {84, 80}, {54, 69}}},
              {"fried ring", "NEW_OnionRings_Fry.png", Middle, 0, "ring", Look::Clear},
              {"front", "NEW_PA15M_Karahi_Bowl_2.png", Middle, 55},
              {"smoke", "FT15_KarahiSmoke.plist", {81, 48}, -1, "front", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {510, sound("deep fry_level 1.mp3") + appear("oil") + brown("ring", "fried ring", {.1f}) + ShowSteps{{Do::Scale, "ring", {.1f}, {.5f}, {1, 1}}}},
              {514, sound("deep fry_level 1.mp3") + brown("rice", "cooked rice", {.1f}) + brown("chicken", "cooked chicken", {.1f})},
              {515, sound("soft boil_level 1.mp3") + brown("rice", "cooked rice", {.1f}) + brown("salmon", "cooked salmon", {.1f})}},
    .stockSize = 3};

// The anchor {.5f, 1} puts the pan's top edge at y 168, whereas the other front cookers stand on
// their bottom edge, so a new picture of another height grows downwards here. The stove hangs on
// the kitchen and uses its coordinates; the food is placed relative to the pan, at z 10, below the
// front at 55. Smoke belongs to the shared show 0, and each dish adds its own parts, which start
// hidden. For 511 the oil appears, carrying its clipped bubbles, and the two chicken pieces brown
// from .1 while moving by {0, 10}, which ends at .6. Chowder and beans have no raw and cooked
// pair, so they only appear.
const CookerRow fryingPan{
    .item = 1009, .dishes = {518, 511, 506},
    .places = {{.id = 33, .chef = {655, 11}, .facing = 1, .picture = "NEW_PA15M_FryingPan_1.png", .at = {667, 168}, .z = 55, .anchor = {.5f, 1},
                .tick = {670, 70}, .bubble = {665, 75}, .ring = {635, 40}, .stock = {{665, 100}, {665, 55}}}},
    .parts = {{"",        "NEW_PA15M_FryingPan_Stove.png", {662, 58}, 52, "kitchen"},
              {"chowder", "", {82, 48}, 10, "", Look::Hidden, plays("NEW_ClamChowder_Frame_%d.png", 1, 16, .05f)},
              {"beans",   "BeanNRiceCups_Frame_1.png", {74, 53}, 10, "", Look::Hidden},
              {.name = "oil", .at = {74, 54}, .z = 10, .look = Look::Hidden, .idle = plays("NEW_FT15_KarahiOil_%d.png", 1, 16, .05f), .scale = {.9f, 1}},
              {.picture = "FT15_KarahiYellowBubble.plist", .z = 54, .on = "oil", .clipped = true},
              {.name = "chicken", .picture = "NEW_ChicknPanRaw.png", .z = 10, .look = Look::Hidden, .idle = jiggles({2, 3}, .3f, 4),
               .pieces = {{81, 67}, {69, 45}}},
              {"fried chicken", "NEW_ChicknPanFry.png", Middle, 0, "chicken", Look::Clear},
              {"front",   "NEW_PA15M_FryingPan_2.png", Middle, 55},
              {"smoke",   "FT15_PanSmoke.plist", {73, 47}, -1, "front", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {506, sound("soft boil_level 1.mp3") + appear("beans")},
              {511, sound("pan deep fry_level 1.mp3") + appear("oil") + brown("chicken", "fried chicken", {.1f}) +
                        ShowSteps{{Do::Move, "chicken", {.1f}, {.5f}, {0, 10}}}},
              {518, sound("soft boil_level 1.mp3") + appear("chowder")}},
    .stockSize = 3};

// Three scoops chase each other round the tub.
const CookerRow iceCreamMachine{
    .item = 1003, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 22, .chef = {778, 9}, .facing = 1, .picture = "NEW_PA15M_IceCreamMachine_1.png", .at = {835, 0}, .z = 55, .anchor = {.5f, 0},
                .tick = {836, 75}, .bubble = {835, 95}, .ring = {822, 89}, .finger = {835, 63}}},
    .parts = {{"",     "NEW_PA15M_IceCreamMachine_2.png", Middle, 10},
              {.name = "scoop", .picture = "NEW_PA15R_IceCream_Raw_{piece1}.png", .at = {42, 80}, .z = 11, .look = Look::Hidden, .count = 3},
              {"",     "NEW_PA15M_IceCreamMachine_3.png", Middle, 15},
              {"",     "NEW_PA15M_IceCreamMachine_4.png", Middle, 15},
              {"lamp", "NEW_PA15M_IceCreamMachine_5.png", Middle, 15}},
    .shows = {{501, hum("ice cream machine_level 4.mp3") + work("", pulses({1.02f, .98f}, .05f)) + appear("scoop") +
                        picture("lamp", "NEW_PA15M_IceCreamMachine_6.png") +
                        ShowSteps{{.what = Do::Work, .who = "scoop", .idle = circles({25, 25}, .5f), .apart = .17f}}}},
    .burns = false, .lessonTime = 2};

// Their pictures overlap, and reach down to the settings button: each has its box.
const CookerRow juicer{
    .item = 1006, .dishes = {504, 505},
    .places = {{.id = 27, .chef = {975, 27}, .facing = 1, .picture = "NEW_PA15M_Juicer_1.png", .at = {1077, 58}, .z = 55, .anchor = {.5f, 0},
                .tick = {1087, 163}, .bubble = {1085, 200}, .ring = {1112, 184}, .stock = {{1090, 166}, {1090, 213}}, .taps = {1032, 62, 104, 170}, .finger = {1077, 158}},
               {.id = 28, .chef = {975, 27}, .facing = 1, .picture = "NEW_PA15M_Juicer_1.png", .at = {986, 7}, .z = 55, .anchor = {.5f, 0},
                .tick = {995, 114}, .bubble = {995, 150}, .ring = {1028, 132}, .stock = {{997, 116}, {997, 162}}, .opensAt = 3,
                .taps = {936, 10, 96, 170}}},
    .parts = {{"motor",  "NEW_PA15M_Juicer_2.png", Middle, 55},
              {"whirl",  "NEW_PA15M_Juicer_2.png", Middle, 0, "motor", Look::Hidden},
              {"jug",    "NEW_PA15M_Juicer_3.png", Middle, 55},
              {"beet",   "", {89, 113}, 55, "jug", Look::Hidden, plays("PA15R_BeetJuice_Raw_%d.png", 1, 3, .1f)},
              {"orange", "", {89, 113}, 55, "jug", Look::Hidden, plays("NEW_PA15R_OrangeJuice_Raw_%d.png", 1, 3, .1f)},
              {"",       "NEW_PA15M_Juicer_4.png", Middle, 55, "jug"},
              {"",       "NEW_PA15M_Juicer_5.png", Middle, 55, "jug"}},
    .shows = {{0, hum("mixer_level 1.mp3") + appear("whirl") + work("jug", pulses({1.02f, .98f}, .06f))},
              {504, appear("orange")},
              {505, appear("beet")}},
    .burns = false, .stockSize = 3};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {668, 141}, .facing = 1, .picture = "Common_StoragePlate.png", .at = {765, 263}, .z = 9,
                .tick = {765, 263}, .rear = true},
               {.id = 35, .chef = {863, 190}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {865, 278}, .z = 9,
                .tick = {865, 278}, .opensAt = 2, .rear = true}},
    .parts = {{"", "FT15_StorageLock_{place1}.png", {775, 272}, 13, "", Look::Locked}},
    .fit = 90, .swappedFit = 90};

// Each entry gives the raw's id, name, position, and where the chef stands and faces to take it.
// The four raws on the left, 54, 58, 61 and 62, share the standing place {268, 12} and facing 2;
// the other four use facing 1, and fish and chicken share {974, 208}. Keep a shared place the same
// in all its entries when moving it. Raw 61 is the only one to set z, and it names all its fields
// because C++ does not allow named and positional initialisers to be mixed within one pair of
// braces.
const ShelfRow shelf{.raws = {
    {51, "Oranges", {919, 383}, {855, 200}, 1},
    {54, "Rice", {52, 344}, {268, 12}, 2},
    {55, "Fish", {1076, 492}, {974, 208}, 1},
    {56, "Chicken", {1081, 373}, {974, 208}, 1},
    {58, "Onions", {174, 396}, {268, 12}, 2},
    {59, "Blood Cockles", {780, 370}, {916, 196}, 1},
    {.raw = 61, .name = "Buns", .at = {47, 449}, .chef = {268, 12}, .facing = 2, .z = 13},
    {62, "Ingredients", {168, 473}, {268, 12}, 2}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen15{
    .truck = 15, .smallerDishes = true,
    .chefAt = {674, 136}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck15_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck15_BGFloor.png", {568, 320}, 8},
                {"", "RA_NEW_PATruck15_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck15_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {863, 178}, .facing = 1, .picture = "NEW_PATruck15_Dustbeen.png", .at = {998, 250}, .z = 9,
                .anchor = {.5f, 0}, .tick = {993, 285}, .rear = true},
    .stations = {shelf, oven, chopper, steamer, cakeMaker, soupPot, karahi, fryingPan, iceCreamMachine, juicer, storage},
    .customerTapsAbove = 370, .dustbinTapsBelow = 323,
    .uncountedDishes = {503},
    .wording = Wording::Middle,
    .stepTexts = {{25, "Tap OnThe Cake Plate"},
                  {1003, "Tap On The Ice Cream Machine"}}};

// clang-format on

}  // namespace game
