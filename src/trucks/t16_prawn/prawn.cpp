// Truck 16, Prawn: Thai food at the beach. The shelf feeds the machines; soup and ice cream need only a tap.
// Biscuits and rice cakes are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// The scoop goes through the tub once a second, and its ball grows.
ShowSteps scooping() {
    // The scoop is swapped to its second picture and put at {38, 97}, the point from which the
    // strokes below start. The ball hangs on the scoop, so it needs no moves of its own. It is
    // declared with a scale of {0, 0} and is therefore unseen at first; growing to {1, 1} over the
    // whole time makes it full just as the ice cream is done, however fast the machine is.
    ShowSteps steps = picture("scoop", "NEW2_FT16_Chopper_Icecream_Scoop2.png") +
                      ShowSteps{{Do::Place, "scoop", {}, {}, {38, 97}}, {Do::Scale, "ball", {}, Whole, {1, 1}}};
    // Each stroke lasts one second: .7 s out by {20, -21}, then .3 s back by {-20, 21}. The two
    // moves cancel out, so the scoop is at its starting point again when the next stroke begins.
    // The stroke for second 2 runs out from 2.0 to 2.7 and back until 3.0. The second number of
    // each pair is in seconds, not a share of the cooking time, so strokes keep their pace on a
    // faster machine. If one offset is changed, the other must change with it, or the scoop drifts
    // further with each stroke.
    for (const float second : {0.f, 1.f, 2.f, 3.f, 4.f})  // the slowest machine takes five
        steps = steps + ShowSteps{{Do::Sound, "ice cream scoop_level 16.mp3", {0, second}, {0, .7f}},
                                  {Do::Move, "scoop", {0, second}, {0, .7f}, {20, -21}},
                                  {Do::Move, "scoop", {0, second + .7f}, {0, .3f}, {-20, 21}}};
    // The steps find their parts by name, so "scoop" and "ball" must stay the names used in the
    // parts of iceCreamMaker, which plays this list for dish 517. The list is made once, when that
    // row is initialised, and not anew for each portion.
    return steps;
}

// A tap starts this machine, with nothing brought from the shelf, and .burns = false means that a
// finished portion may wait without spoiling. The pictures without a name stay as they are; the
// scoop and the ball are named because scooping() moves them. The ball stands after the scoop it
// hangs on. The points for the chef, tick, bubble, ring and finger are given in the kitchen's
// coordinates, not relative to .at, so moving the machine means moving each of them by the same
// amount.
const CookerRow iceCreamMaker{
    .item = 1001, .feed = Feed::Tap, .dishes = {517},
    .places = {{.id = 19, .chef = {746, 167}, .facing = 2, .picture = "NEW2_FT16_Chopper_Plate_1.png", .at = {643, 344}, .z = 14,
                .tick = {649, 355}, .bubble = {651, 349}, .ring = {715, 331}, .rear = true, .finger = {645, 356}}},
    .parts = {{"",      "NEW2_FT16_Chopper_Plate_2.png", Middle, -1},
              {"",      "NEW2_FT16_Chopper_Knife.png"},
              {"",      "NEW2_FT16_Chopper_Coconut.png"},
              {"",      "NEW2_FT16_Chopper_Icecream.png"},
              {"",      "NEW2_FT16_ChopperIcecreamTopFrame.png"},
              {"scoop", "NEW2_FT16_Chopper_Icecream_Scoop.png", Middle, 3},
              {.name = "ball", .picture = "NEW2_FT16_Chopper_Icecream_Scoop_Ice.png", .at = {56, -3}, .on = "scoop",
               .anchor = {.5f, 0}, .scale = {0, 0}}},
    .shows = {{517, scooping()}},
    .burns = false, .lessonTime = 2};

// "middle" has no picture and serves as a common holder for the two sausages. "browned" hangs on
// "sausage", so each sausage carries its own browned picture, which starts out clear and shares
// its place and its pulsing; cook() then turns one into the other. {piece1} numbers the pictures
// and must find a raw and a browned file for both pieces. The show under 0 belongs to no single
// dish, while the one under 507 is for the sausages alone. The sound therefore stands under 0, and
// whatever is special to a dish stands under its own number.
const CookerRow grill{
    .item = 1002, .feed = Feed::Shelf, .dishes = {507, 514},
    .places = {{.id = 20, .chef = {447, 112}, .facing = 2, .picture = "NEW2_FT16_Grill_1.png", .at = {389, 292}, .z = 14,
                .tick = {394, 309}, .bubble = {401, 299}, .ring = {345, 261}, .rear = true, .finger = {395, 305}}},
    .parts = {{"",        "NEW2_FT16_GrillBase.png", {}, 13, "here"},
              {.picture = "FT16GrillYellow.plist", .clipped = true},
              {"",        "NEW2_FT16_Grill_2.png"},
              {.name = "middle"},
              {.name = "sausage", .picture = "NEW2_NorthernThaiSausageRaw_{piece1}.png", .at = {10, 10}, .on = "middle",
               .look = Look::Hidden, .idle = pulses({.97f, .97f}, .1f), .count = 2},
              {"browned", "NEW2_NorthernThaiSausageFry_{piece1}.png", Middle, 0, "sausage", Look::Clear}},
    .shows = {{0, sound("bbq_level 1.mp3")},
              {507, cook("sausage", "browned", {.2f}, {.6f})}}};

// The door is open when nothing bakes.
const CookerRow oven{
    .item = 1007, .feed = Feed::Shelf, .dishes = {502, 511},
    .places = {{.id = 30, .chef = {498, 109}, .facing = 2, .picture = "NEW2_FT16_Oven_Door_1_2.png", .at = {567, 216}, .z = 14,
                .tick = {562, 215}, .bubble = {561, 225}, .ring = {505, 180}, .rear = true, .finger = {555, 217}}},
    .parts = {{"plate",   "NEW2_FT16_OvenPlate.png", {543, 215}, 12, "kitchen", Look::Hidden},
              {"banana",  "NEW2_PA16R_Banana_Raw.png", Middle, 0, "plate", Look::Hidden},
              {"biscuit", "NEWPA16R_Biscut_Raw.png", Middle, 0, "plate", Look::Hidden},
              {"baked",   "NEWPA16R_Biscut_Fry.png", Middle, 0, "biscuit", Look::Clear},
              {"light",   "NEW2_FT16_Oven_LightFront.png", {561, 208}, 14, "kitchen", Look::Clear},
              ovenSmoke({46, 54}),
              {"",        "NEW2_FT16_Oven_Door_1_1.png", {567, 216}, 14, "", Look::Locked},
              {"",        "NEW2_FT16_OvenLock_1.png", {559, 209}, 14, "", Look::Locked}},
    .shows = {{0, hum("oven run_level 1.mp3") + ovenDoor("NEW2_FT16_Oven_Door_1_1.png") + appear("plate") + emit("smoke") +
                      work("light", glows(255, 0, .4f))},
              {502, appear("banana")},
              {511, cook("biscuit", "baked", {.2f}, {.6f})}}};

// Seven puffs rise one after the other, and one batch fills both plates.
// It stands half behind the grill, and so is tried before it.
const PourerRow riceCakeMaker{
    .item = 1003, .dishes = {518},
    .source = {.id = 22, .facing = 2, .picture = "NEWFT16_RiceCakeMaker_1.png", .at = {324, 296}, .z = 14,
               .rear = true, .finger = {382, 325}},
    .glasses = {{.id = 23, .facing = 2, .picture = "NEWFT16_RiceCake_Plate.png", .at = {289, 284}, .z = 15,
                 .rear = true, .look = Look::Ready},
                {.id = 24, .facing = 2, .picture = "NEWFT16_RiceCake_Plate.png", .at = {272, 242}, .z = 15,
                 .opensAt = 3, .rear = true, .look = Look::Ready}},
    .parts = {{"",      "NEWFT16_RiceCakeMaker_2.png"},
              {"",      "NEWFT16_RiceCakeMaker_4.png"},
              {"mould", "NEWFT16_RiceCakeMaker_3.png", Middle, 0, "", Look::Clear},
              {.name = "puff", .picture = "NEWFT16_RiceCakeMaker_3_{piece}.png", .at = {159, 129}, .on = "mould", .scale = {1, 0},
               .pivots = {{.4f, 0}, {.3f, .3f}, {.5f, .5f}, {.7f, .4f}, {.7f, .2f}, {.6f, 0}, {.5f, .6f}}}},
    .show = hum("toaster_level 14_general.mp3") +
            ShowSteps{{.what = Do::Scale, .who = "puff", .length = {.23f}, .to = {1, 1}, .apart = .25f}},
    .noSpace = {318, 304}, .lessonTime = 2};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1004, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 25, .chef = {257, 34}, .facing = 2, .picture = "NEW2_FT16_SoupPot_1.png", .at = {94, 64}, .z = 50,
                .anchor = {.5f, 0}, .tick = {95, 180}, .bubble = {97, 172}, .ring = {74, 203}, .finger = {100, 180}}},
    .parts = {{"soup", "", {123, 109}, 2, "", Look::Shown, plays("NEW2_PA16R_TomYumGoong_Frame_%d.png", 1, 22, .05f)},
              {"",     "FT16_SoupSmoke.plist", {83, 69}, 0, "soup"},
              {"",     "NEW2_FT16_SoupPot_2.png", Middle, 5}},
    .shows = {{501, hum("soup boil_level 2.mp3")}},
    .lessonTime = 2};

// The anchor {.1f, 1} is near the top left corner of the pan's picture, which is why .at is {245,
// 205} while the tick and the bubble lie at about {320, 80}, over the pan itself. A picture of
// another size would grow away from that corner and leave those points behind. Nine pieces of tofu
// lie at z 4, under the rim at z 10, so that the edge of the pan covers them. Each piece carries
// its own fried picture. The smoke is declared as stopped and hangs behind the rim; it rises only
// through the emit() in the show.
const CookerRow fryingPan{
    .item = 1006, .feed = Feed::Shelf, .dishes = {506},
    .places = {{.id = 28, .chef = {280, 26}, .facing = 1, .picture = "NEW2_FT16_Pan_1.png", .at = {245, 205}, .z = 50,
                .anchor = {.1f, 1}, .tick = {320, 85}, .bubble = {320, 75}, .ring = {255, 63}, .finger = {318, 80}}},
    .parts = {{.name = "tofu", .picture = "NEW2_PA16R_Tofu_Raw_{piece1}.png", .at = {9, 28}, .z = 4, .look = Look::Hidden,
               .idle = jiggles({2, 3}, .3f, 20), .corner = true, .count = 9},
              {"fried", "NEW2_PA16R_Tofu_Fry{piece1}.png", Middle, 0, "tofu", Look::Clear},
              {"rim",   "NEW2_FT16_Pan_2.png", Middle, 10},
              {"smoke", "FT16_PanSmoke.plist", {75, 59}, -1, "rim", Look::Stopped}},
    .shows = {{506, sound("soft fry_level 1.mp3") + emit("smoke") + cook("tofu", "fried", {.3f}, {.5f})}}};

// A cover lies on each pot while nothing fries in it.
const CookerRow stockPot{
    .item = 1005, .feed = Feed::Shelf, .dishes = {510, 516},
    .places = {{.id = 26, .chef = {634, 33}, .facing = 1, .picture = "NEW2_FT16_Karahi_1.png", .at = {569, 1}, .z = 50,
                .anchor = {.5f, 0}, .tick = {565, 110}, .bubble = {570, 102}, .ring = {504, 83}, .finger = {565, 106}},
               {.id = 27, .chef = {753, 37}, .facing = 1, .picture = "NEW2_FT16_Karahi_1.png", .at = {815, 1}, .z = 50,
                .anchor = {.5f, 0}, .tick = {815, 110}, .bubble = {810, 102}, .ring = {745, 83}, .opensAt = 3}},
    .parts = {{"oil",   "", {102, 99}, 0, "", Look::Hidden, plays("NEW2_FT16_DeepPanOil_%d.png", 1, 17, .05f)},
              {.picture = "FT16_OilBubble.plist", .z = 10, .on = "oil", .clipped = true},
              {.name = "cakes", .on = "oil"},
              {.name = "cake", .picture = "NEW2_PA16R_FishCake_Raw_{piece1}.png", .on = "cakes", .look = Look::Hidden,
               .idle = jiggles({3, 3}, .2f), .count = 2},
              {"fried cake", "NEW2_PA16R_FishCake_Fry_{piece1}.png", Middle, 0, "cake", Look::Clear},
              {.name = "shrimp", .picture = "NEW2_PA16R_shrimpFry_Raw_{piece1}.png", .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 3}, .1f, 10), .count = 12},
              {"fried shrimp", "NEW2_PA16R_shrimpFry_Fry_{piece1}.png", Middle, 0, "shrimp", Look::Clear},
              {"rim",   "NEW2_FT16_Karahi_2.png", Middle, 15},
              {"smoke", "FT16_DeepPanSmoke.plist", {84, 82}, -1, "rim", Look::Stopped},
              {"cover", "NEW2_FT16_Karahi_3.png", Middle, 15}},
    .shows = {{0, sound("pan deep fry_level 1.mp3") + appear("oil") + emit("smoke") + ShowSteps{{Do::Vanish, "cover"}}},
              {510, cook("shrimp", "fried shrimp", {.2f}, {.6f}) + ShowSteps{{Do::FadeIn, "shrimp", {}, {.3f}, {100}}}},
              {516, cook("cake", "fried cake", {.2f}, {.6f}) +
                        ShowSteps{{Do::Move, "cakes", {}, {}, {0, -10}}, {Do::Move, "cakes", {}, {.5f}, {0, 10}},
                                  {Do::FadeIn, "cake", {}, {.4f}, {100}}}}}};

// The juice stays hidden until the show of 503 makes it appear, and it lies at z 2, under the two
// front pictures at z 50, so that it is seen inside the machine. Its three frames of .05 s give a
// loop of .15 s. The pulses of {1.02f, .98f} make the machine a little wider and lower in turn,
// which reads as shaking. The mixer's sound stands under 0 and is not bound to one dish. With
// .burns = false a finished juice can wait for a customer. The places of chef, tick and ring must
// be moved by hand together with .at.
const CookerRow juicer{
    .item = 1008, .feed = Feed::Shelf, .dishes = {503, 504},
    .places = {{.id = 32, .chef = {922, 57}, .facing = 1, .picture = "NEW2_FT16_Juicer_1.png", .at = {1056, 34}, .z = 50,
                .anchor = {.5f, 0}, .tick = {1055, 170}, .bubble = {1043, 175}, .ring = {1018, 120}, .finger = {1032, 173}}},
    .parts = {{"juice", "", Middle, 2, "", Look::Hidden, plays("NEW2_PA16R_ButterflyJuice_Frame_%d.png", 1, 3, .05f)},
              {"",      "NEW2_FT16_Juicer_2.png", Middle, 50},
              {"",      "NEW2_FT16_Juicer_3.png", Middle, 50}},
    .shows = {{0, hum("mixer_level 1.mp3")},
              {503, appear("juice") + work("", pulses({1.02f, .98f}, .06f))}},
    .burns = false};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {904, 191}, .facing = 1, .picture = "NEW2_PATruck16Storage.png", .at = {826, 273}, .z = 12,
                .tick = {826, 273}, .rear = true},
               {.id = 35, .chef = {904, 191}, .facing = 2, .picture = "NEW2_PATruck16Storage.png", .at = {979, 278}, .z = 12,
                .tick = {979, 278}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// The chef has just three places to stand for six raws: {931, 196} for 51 and 55, {757, 178} for
// 54, and {262, 64} for 57, 61 and 62. The facing follows from that: 1 where the raw lies to the
// right of the chef, as 51 at x 1090, and 2 where it lies to the left, as 57 at x 192. A raw moved
// to the other wall needs both a new standing place and the other facing. The raw numbers have
// gaps and are not positions in this list, so a new entry may go anywhere, but its number must be
// the raw's own.
const ShelfRow shelf{.raws = {
    {.raw = 51, .name = "Herbal Flower", .at = {1090, 399}, .chef = {931, 196}, .facing = 1, .z = 13},
    {.raw = 54, .name = "Raw Fish Cake", .at = {846, 370},  .chef = {757, 178}, .facing = 1, .z = 13},
    {.raw = 55, .name = "Prawn",         .at = {1085, 512}, .chef = {931, 196}, .facing = 1, .z = 13},
    {.raw = 57, .name = "Banana",        .at = {192, 400},  .chef = {262, 64},  .facing = 2, .z = 13},
    {.raw = 61, .name = "Paneer",        .at = {123, 500},  .chef = {262, 64},  .facing = 2, .z = 13},
    {.raw = 62, .name = "Sausage",       .at = {66, 360},   .chef = {262, 64},  .facing = 2, .z = 13}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen16{
    .truck = 16, .forgetsTaps = true,
    .chefAt = {758, 154}, .chefFacing = 2,
    .scenery = {{"", "RA_NEWPATruck16_BGBac.png", {568, 320}, 0},
                {"", "RA_NEWPATruck16_BG.png", {568, 320}, 12},
                {"", "RA_NEWPATruck16_BGTop.png", {568, 320}, 13},
                {"", "RA_NEWPATruck16_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {749, 165}, .facing = 1, .picture = "NEW2_PATruck16_Dustbeen.png", .at = {684, 214}, .z = 12,
                .anchor = {.5f, 0}, .tick = {682, 255}, .rear = true},
    .stations = {iceCreamMaker, riceCakeMaker, grill, oven, soupPot, stockPot, fryingPan, juicer, storage, shelf},
    .customerTapsAbove = 395, .dustbinTapsBelow = 323,
    .bubblePicture = "CommonItemPopupBig.png",
    .uncountedDishes = {518},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
