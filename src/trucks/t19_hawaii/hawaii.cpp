// Truck 19, Hawaii: a beach kitchen between two torches. Oxtail soup and shaved ice start with a tap.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow juicer{
    .item = 1007, .dishes = {503},
    .places = {{.id = 30, .chef = {359, 73}, .facing = 1, .picture = "NEW_FT19_Mixture_1.png", .at = {262, 199}, .anchor = {.5f, .05f},
                .tick = {275, 285}, .bubble = {267, 285}, .ring = {246, 272}, .rear = true, .finger = {270, 278}}},
    .parts = {{"", "NEW_FT19_Mixture_2.png"},
              {"", "NEW_FT19_Mixture_3.png"},
              {.name = "juice", .picture = "NEW_FT19_Mixture_4.png", .at = {71, 102}, .gauge = true},
              {"", "NEW_FT19_Mixture_5.png"},
              {"", "NEW_FT19_Mixture_6.png"},
              {"", "NEW_FT19_Mixture_7.png"}},
    .shows = {{503, hum("mixer_level 1.mp3") + work("", pulses({1, 1.02f}, .1f)) + ShowSteps{{Do::Fill, "juice", {}, {.9f}}}}},
    .burns = false};

// The doors are open when nothing bakes.
const CookerRow oven{
    .item = 1006, .dishes = {512, 516},
    .places = {{.id = 28, .chef = {674, 159}, .facing = 2, .picture = "NEW_FT19_Oven_1_2.png", .at = {542, 213}, .z = 14,
                .tick = {545, 210}, .bubble = {547, 213}, .ring = {530, 186}, .rear = true, .finger = {548, 209}},
               {.id = 29, .chef = {539, 100}, .facing = 1, .picture = "NEW_FT19_Oven_2_2.png", .at = {654, 244}, .z = 14,
                .tick = {655, 240}, .bubble = {656, 240}, .ring = {663, 217}, .opensAt = 3, .rear = true}},
    .parts = {{"embers", "NEW_FT19_OvenBackLight_{place1}.png", {}, 11, "here", Look::Clear},
              {"light",  "NEW_FT19_OvenLight.png", {-1, 2}, 14, "here", Look::Clear},
              ovenSmoke({62, 59}),
              {"plate",  "NEW_FT19_OvenPlate.png", {-4, 1}, 12, "here", Look::Hidden},
              {"pie",    "NEW_PA19R_LilikoiPie_Raw.png", Middle, 12, "plate"},
              {"baked pie", "NEW_PA19R_LilikoiPie_Fry.png", Middle, 12, "pie", Look::Clear},
              {"tray",   "NEW_FT19_OvenPlate_1.png", {-4, 1}, 12, "here", Look::Hidden},
              {"donut",  "NEW_PA19R_MochiDonut_Raw.png", Middle, 4, "tray"},
              {"baked donut", "NEW_PA19R_MochiDonut_Fry.png", Middle, 12, "donut", Look::Clear},
              {"",       "NEW_FT19_OvenPlate_2.png", Middle, 5, "tray"},
              {"",       "NEW_FT19_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",       "NEW_FT19_OvenLock_{place1}.png", {599, 222}, 14, "", Look::Locked}},
    .shows = {{0, bake("NEW_FT19_Oven_{place1}_1.png", {.9f})},
              {512, cook("plate", "baked pie", {.3f}, {.4f})},
              {516, cook("tray", "baked donut", {.3f}, {.4f})}}};

// The grill gives this one idle to all four of its raw foods: the shrimp, the corn, the kabob and
// the fish. It swings the size between .98 and 1.02, so the food seems to tremble on the heat
// without leaving its place. The grilled pictures get no idle of their own; each is placed on its
// raw part instead. A change here therefore alters all four dishes at once, and a dish that should
// move in another way needs its own idle in its part row.
constexpr Idle Sizzles = pulses({.98f, 1.02f}, .15f);

// Every food lies on "middle", a part without a picture that only gives the foods a common place
// and z. They start Hidden and their grilled twins start Clear, so the grill looks empty until the
// show of a dish names its pair. Parts are found by these names, so a renamed part must also
// change in each .on and in .shows. Shrimp and kabob have a numbered picture for each piece, while
// the corn repeats one picture at two offsets. The row with 0 belongs to no dish id and holds just
// the sound.
const CookerRow grill{
    .item = 1002, .dishes = {509, 515, 514, 518},
    .places = {{.id = 21, .chef = {554, 128}, .facing = 2, .picture = "NEW_FT19_Grill_1.png", .at = {476, 326},
                .tick = {472, 332}, .bubble = {473, 332}, .ring = {458, 325}, .rear = true, .finger = {475, 334}},
               {.id = 22, .chef = {677, 161}, .facing = 1, .picture = "NEW_FT19_Grill_1.png", .at = {607, 352},
                .tick = {607, 360}, .bubble = {605, 356}, .ring = {597, 356}, .opensAt = 3, .rear = true}},
    .parts = {{"coals",  "NEW_FT19_Grill_2.png"},
              {.picture = "FT18GrillWhite.plist", .on = "coals", .clipped = true},
              {"",       "NEW_FT19_Grill_3.png", Middle, 1},
              {.name = "middle", .z = 2},
              {.name = "spit", .picture = "PA19R_BBQShrimp_{piece1}_1.png", .at = {-5, 15}, .on = "middle", .look = Look::Hidden, .count = 2},
              {.name = "shrimp", .picture = "PA19R_BBQShrimp_{piece1}_2.png", .at = {}, .on = "spit", .idle = Sizzles, .corner = true,
               .pivots = {{.6f, .5f}, {.4f, .3f}}},
              {"grilled shrimp", "PA19R_BBQShrimp_{piece1}_3.png", Middle, 0, "shrimp", Look::Clear},
              {.name = "corn", .picture = "PA19R_GrilledCorn_Raw.png", .on = "middle", .look = Look::Hidden, .idle = Sizzles, .pieces = {{-5, 15}, {}}},
              {"grilled corn", "PA19R_GrilledCorn_Fry.png", Middle, 0, "corn", Look::Clear},
              {.name = "kabob", .picture = "NEW_PA19R_ChickenKabobs_Raw_{piece1}.png", .at = {-55, -45}, .on = "middle", .look = Look::Hidden,
               .idle = Sizzles, .corner = true, .count = 3},
              {"grilled kabob", "NEW_PA19R_ChickenKabobs_Fry_{piece1}.png", Middle, 0, "kabob", Look::Clear},
              {"fish",   "NEW_PA19R_GrilledMahiMahi_Raw.png", {-3, 8}, 0, "middle", Look::Hidden, Sizzles},
              {"grilled fish", "NEW_PA19R_GrilledMahiMahi_Fry.png", Middle, 0, "fish", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3")},
              {509, brown("spit", "grilled shrimp", {.3f})},
              {514, brown("kabob", "grilled kabob", {.3f})},
              {515, brown("corn", "grilled corn", {.3f})},
              {518, brown("fish", "grilled fish", {.3f})}}};

// It puffs under its lid, which flies open shortly before the end.
const CookerRow steamer{
    .item = 1009, .dishes = {517},
    .places = {{.id = 32, .chef = {714, 174}, .facing = 2, .picture = "NEW_FT19_Steamer_1.png", .at = {754, 316}, .anchor = {.5f, 0},
                .tick = {754, 380}, .bubble = {749, 372}, .ring = {726, 352}, .rear = true, .finger = {755, 375}}},
    .parts = {{"",        "NEW_FT19_Steamer_2.png"},
              {"lau lau", "NEW_PA19R_LauLau_Raw.png", {56, 59}},
              {"steam",   "FT19_SteamerOpen.plist", Middle, 0, "lau lau", Look::Stopped},
              {"",        "NEW_FT19_Steamer_3.png", Middle, 14},
              {"lid",     "NEW_FT19_Steamer_4.png", Middle, 14}},
    .shows = {{517, sound("thick boil_level 2.mp3", {.8f}) + work("", pulses({1, .95f}, .2f), {}, {.8f}) + emit("steam", {.8f}, {.2f}) +
                    ShowSteps{{Do::Effect, "rice boil release_level 1.mp3", {.8f}},
                              {Do::Move, "lid", {.8f}, {.1f}, {-28, 5}}, {Do::Turn, "lid", {.8f}, {.1f}, {-70}}}}}};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 23, .chef = {215, 33}, .facing = 2, .picture = "NEW_FT19_SoupPot_1.png", .at = {66, 82}, .z = 50, .anchor = {.5f, 0},
                .tick = {67, 225}, .bubble = {65, 225}, .ring = {64, 229}, .finger = {65, 205}}},
    .parts = {{"soup", "", {86, 145}, 0, "", Look::Shown, plays("NEW_PA19R_OxtailSoup_Frame_%d.png", 1, 16, .1f)},
              {"",     "FT17_CookerSmoke.plist", {44, 20}, 0, "soup"},
              {"",     "NEW_FT19_SoupPot_2.png", Middle, 5},
              {"",     "NEW_FT19_SoupPot_3.png", Middle, 5}},
    .shows = {{502, hum("soup boil_level 2.mp3")}}};

// Sixteen pictures numbered from 1, with the number put in place of %d, at .1 each, so one run
// takes 1.6. Two cookers share it: the deep pan shows it at full size for its fried dishes, and
// the frying pan shows it at .65. There the shrimp show widens the oil to .75, while the pancake
// show leaves it at .65. New oil pictures must therefore look right at all three sizes, and a
// different number of frames has to be changed here only.
constexpr Idle Oil = plays("NEW_FT19_DeepPanOil_%d.png", 1, 16, .1f);

// Joins the steps that the two fried dishes of the deep pan have in common, so their table rows
// differ only in the part names. The oil has to appear here because it starts Hidden and the raw
// food lies on it. The raw part comes up and clears over the same span, up to .5, while cook
// brings in the fried part with the same .3 and .4 that the oven uses for its pie and donut. Both
// names must match parts of the cooker that plays the steps. The callers pass literals, which live
// as long as the program.
ShowSteps fryInOil(std::string_view raw, std::string_view fried) {
    return sound("pan deep fry_level 1.mp3") + appear("oil") + emit("bubbles") + comeUp(raw, {}, {.5f}) + clearUp(raw, 150, {}, {.5f}) + cook(raw, fried, {.3f}, {.4f});
}

// One pan serves two kinds of dishes. Haupia (501) and saimin (506) are boiled and bring their own
// animated pictures, while malasada (508) and eggs (510) go through fryInOil and lie on the oil.
// Since all of these start Hidden, each show must bring in its own food, or the pan stays empty.
// Haupia has no second picture, so it only appears and never browns. The rim at z 50 stays in
// front of the food at z 10. The malasada has three numbered pictures with a pivot each, and the
// egg is one picture at three places.
const CookerRow deepPan{
    .item = 1004, .dishes = {501, 506, 508, 510},
    .places = {{.id = 24, .chef = {295, 9}, .facing = 1, .picture = "NEW_FT19_DeepPan_1.png", .at = {232, 13}, .z = 50, .anchor = {.5f, 0},
                .tick = {235, 85}, .bubble = {235, 95}, .ring = {236, 112}, .finger = {234, 87}},
               {.id = 25, .chef = {429, 19}, .facing = 1, .picture = "NEW_FT19_DeepPan_1.png", .at = {423, 13}, .z = 50, .anchor = {.5f, 0},
                .tick = {425, 85}, .bubble = {425, 95}, .ring = {426, 112}, .opensAt = 3}},
    .parts = {{"haupia", "", {100, 69}, 10, "", Look::Hidden, plays("NEW_Haupia_Raw_%d.png", 1, 17, .1f)},
              {"saimin", "", Middle, 10, "", Look::Hidden, plays("AnimSaimin_Frame_%d.png", 1, 17, .1f)},
              {"boiled saimin", "", Middle, 10, "saimin", Look::Clear, plays("AnimSaiminFry_Frame_%d.png", 1, 17, .1f)},
              {"oil",    "", {103, 72}, 10, "", Look::Hidden, Oil},
              {.name = "malasada", .picture = "NEW_Malasada_Raw_{piece1}.png", .at = {0, -10}, .z = 10, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({2, 2}, .5f, 2), .corner = true, .pivots = {{.35f, .6f}, {.75f, .55f}, {.45f, .3f}}},
              {"fried malasada", "NEW_Malasada_Fry_{piece1}.png", Middle, 10, "malasada", Look::Clear},
              {.name = "egg", .picture = "NEW_LocoMocoScotchEggs_Raw.png", .z = 10, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({2, 2}, .5f, 2), .pieces = {{93, 54}, {45, 36}, {88, 16}}},
              {"fried egg", "NEW_LocoMocoScotchEggs_Fry.png", Middle, 10, "egg", Look::Clear},
              fryingBubbles(10),
              {"rim",    "NEW_FT19_DeepPan_2.png", Middle, 50},
              {"smoke",  "FT17_CookerSmoke.plist", {92, 56}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {501, sound("soft boil_level 1.mp3") + appear("haupia")},
              {506, sound("soft boil_level 1.mp3") + brown("saimin", "boiled saimin", {.3f})},
              {508, fryInOil("malasada", "fried malasada")},
              {510, fryInOil("egg", "fried egg")}},
    .stockSize = 3};

// At half time the pan jerks, and the pancake comes down with its brown side up.
const ShowSteps flip{{Do::Scale, "", {.5f}, {.02f}, {1, .8f}},       {Do::Scale, "", {.52f}, {.02f}, {1, 1}},
                     {Do::Jump, "flight", {.5f}, {.1f}, {0, 100}},   {Do::FadeIn, "brown side", {.55f}, {}},
                     {Do::Scale, "flight", {.5f}, {.05f}, {1, 0}},   {Do::Scale, "flight", {.55f}, {.05f}, {1, 1}}};

// The pancake lies on "flight", a part without a picture, so that flip can throw and flatten the
// holder while the pancake keeps its own pulse. Times are shares of the cooking time. At .5 the
// holder jumps 100 high for .1 and its height shrinks to 0 by .55. Just then, with nothing to see,
// the brown side fades in at once, and the height is back to 1 at .6, as the jump ends. In a
// cooking time of 10 seconds the change comes at 5.5. Moving one of these times without the others
// would show the swap.
const CookerRow fryingPan{
    .item = 1005, .dishes = {505, 513, 511},
    .places = {{.id = 26, .chef = {619, 17}, .facing = 2, .picture = "NEW_FT19_FryingPan_1.png", .at = {665, 190}, .z = 50, .anchor = {.56f, 1},
                .tick = {660, 85}, .bubble = {660, 75}, .ring = {616, 82}, .finger = {650, 81}},
               {.id = 27, .chef = {806, 20}, .facing = 1, .picture = "NEW_FT19_FryingPan_1.png", .at = {834, 190}, .z = 50, .anchor = {.56f, 1},
                .tick = {820, 85}, .bubble = {827, 75}, .ring = {796, 82}, .opensAt = 3}},
    .parts = {{"rice",    "", {64, 51}, 10, "", Look::Hidden, plays("FriedRice_Raw_%d.png", 1, 17, .1f)},
              {"fried rice", "", Middle, 10, "rice", Look::Clear, plays("FriedRice_Fry_%d.png", 1, 17, .1f)},
              {.name = "oil", .at = {78, 63}, .z = 10, .look = Look::Hidden, .idle = Oil, .scale = {.65f, .65f}},
              {"flight",  "", {82, 57}, 10},
              {"pancake", "NEW_Pancakes_Raw.png", Middle, 0, "flight", Look::Hidden, pulses({.95f, 1.05f}, .3f)},
              {"brown side", "NEW_Pancakes_Fry.png", Middle, 10, "pancake", Look::Clear},
              {.name = "shrimp", .picture = "FriedShrimp_Raw_{piece1}.png", .at = {15, 10}, .z = 10, .look = Look::Hidden, .idle = jiggles({2, 2}, .2f, 5),
               .corner = true, .pivots = {{.6f, .7f}, {.4f, .4f}, {.7f, .5f}, {.5f, .2f}, {.3f, .7f}, {.2f, .5f}, {.3f, .3f}, {.8f, .5f}, {.7f, .4f}, {.5f, .6f}}},
              {"fried shrimp", "FriedShrimp_Fry_{piece1}.png", Middle, 10, "shrimp", Look::Clear},
              {"rim",     "NEW_FT19_FryingPan_2.png", Middle, 10},
              {"smoke",   "FT17_CookerSmoke.plist", {69, 56}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {505, sound("soft fry_level 1.mp3") + appear("oil") + appear("pancake") + flip},
              {511, sound("impact fry_level 2.mp3") + brown("rice", "fried rice", {.3f})},
              {513, sound("soft fry_level 1.mp3") + appear("oil") + brown("shrimp", "fried shrimp") +
                    ShowSteps{{Do::Scale, "oil", {}, {}, {.75f, .75f}}}}}};

// The heap of ice grows in its cup.
const CookerRow iceMachine{
    .item = 1008, .feed = Feed::Tap, .dishes = {504},
    .places = {{.id = 31, .chef = {955, 42}, .facing = 1, .picture = "NEW_FT19_IceMachine_1.png", .at = {1074, 84}, .z = 50, .anchor = {.4f, .1f},
                .tick = {1077, 145}, .bubble = {1083, 145}, .ring = {1070, 165}, .finger = {1074, 148}}},
    .parts = {{"",       "NEW_FT19_IceMachine_2.png"},
              {.name = "ice", .picture = "NEW_FT19_IceMachine_3.png", .at = {}, .anchor = {.4f, .23f}, .scale = {1, 0}, .corner = true},
              {"flakes", "FT10_IceBreak.plist", {50, 83}, 0, "", Look::Stopped},
              {"",       "NEW_FT19_IceMachine_4.png"},
              {"",       "NEW_FT19_IceMachine_5.png"},
              {"crank",  "NEW_FT19_IceMachine_6_1.png"}},
    .shows = {{504, hum("ice cream machine_level 4.mp3") + emit("flakes") + work("crank", plays("NEW_FT19_IceMachine_6_%d.png", 1, 8, .1f)) +
                    ShowSteps{{Do::Scale, "ice", {}, {.8f}, {1, 1}}}}},
    .burns = false};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 33, .chef = {737, 183}, .facing = 2, .picture = "NEW_PATruck19_StoragePlate.png", .at = {766, 265}, .z = 11,
                .tick = {765, 268}, .rear = true},
               {.id = 34, .chef = {846, 198}, .facing = 1, .picture = "NEW_PATruck19_StoragePlate.png", .at = {885, 277}, .z = 11,
                .tick = {885, 280}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// The ids are those of the raws in the menu, and the shelf holds just the seven that the opening
// dishes need. Raws 54, 55, 57, 59 and 61 have no place here, which works because every dish that
// uses one of them is set to never open. Opening such a dish, say the corn (515) with raw 59,
// needs a new row here first. The lesson for dish 510 also names raws 62 and 51, so both must
// stay. Coconut milk names all its fields because C++ does not let named and unnamed ones mix in
// one list.
const ShelfRow shelf{.raws = {
    {51, "Eggs", {172, 494}, {217, 25}, 2},
    {52, "Flour", {55, 476}, {217, 25}, 2},
    {53, "Guava", {62, 351}, {217, 25}, 2},
    {56, "Pie", {892, 385}, {828, 200}, 2},
    {.raw = 58, .name = "Coconut Milk", .at = {162, 385}, .chef = {217, 25}, .z = 13},
    {60, "Fish", {1082, 484}, {955, 209}, 1},
    {62, "Meat", {1080, 384}, {955, 209}, 1}}};

// Eleven pictures at .05 each, so one run takes .55, twice as quick per picture as the other frame
// animations of this kitchen, which all use .1. Both torches take it in the scenery. They are
// placed on "beach" with z 0, so they burn behind the truck picture at z 10 and belong to the
// background. A torch that is moved keeps its fire only if the point in its flame row moves with
// it, since the flames are set apart from the pictures.
constexpr Idle TorchFire = plays("Common_Fire_Flame_%d.png", 1, 11, .05f);

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen19{
    .truck = 19,
    .chefAt = {629, 109}, .chefFacing = 1,
    .scenery = {{"beach", "RA_NEW_PATruck19_BGBac.png", {568, 320}, 0},
                flame({396, 672}, 0, "beach", 1, TorchFire),
                flame({781, 699}, 0, "beach", 1, TorchFire),
                {"", "RA_NEW_PATruck19_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck19_DustbeenTop.png", {568, 320}, 11},
                {"", "RA_NEW_PATruck19_BGFrontTop.png", {568, 320}, 50},
                {.picture = "NEW_FT19_DeepPanStove.png", .at = {332, 43}, .z = 50, .item = 1004, .fromLevel = 1},
                {.picture = "NEW_FT19_FryingPan_Stove.png", .at = {738, 38}, .z = 50, .item = 1005, .fromLevel = 1},
                {.picture = "NEW_FT19_IceMachineBack_1.png", .at = {1051, 148}, .z = 50, .item = 1008, .fromLevel = 1},
                {.picture = "NEW_FT19_IceMachineBack_2.png", .at = {1108, 147}, .z = 50, .anchor = {.8f, .5f}, .item = 1008, .fromLevel = 1},
                {.picture = "NEW_FT19_IceMachineBack_3.png", .at = {1022, 102}, .z = 50, .anchor = {.35f, .3f}, .item = 1008, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {965, 207}, .facing = 1, .picture = "NEW_PATruck19_Dustbeen.png", .at = {989, 245}, .z = 10,
                .anchor = {.5f, 0}, .tick = {990, 285}, .rear = true},
    .stations = {juicer, oven, grill, steamer, soupPot, deepPan, fryingPan, iceMachine, storage, shelf},
    .customerTapsAbove = 395, .dustbinTapsBelow = 323,
    .lessons = {{510, {62, 51, 1004, 1004, ServeStep}}},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
