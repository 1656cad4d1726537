// Truck 41, Eid al-Fitr: sheer khurma and coffee need nothing but a tap, the cake is ready on its stand, and
// six machines cook what the chef brings.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// The lid hops down, and the pot throbs and steams until it is lifted again.
ShowSteps simmerUnderLid(Vec2 away) {
    // Both callers need parts called "lid" and "smoke", since the steps find them by name. The
    // offset passed in has to equal the place where the caller's lid part rests, {80, 100} for the
    // steamer and {90, 60} for the korma pan, and the 90 matches the turn those parts start with.
    // The lid takes .03 to come down; smoke begins at .03, when it is on, and lasts .97, to the
    // very end at 1. Lifting begins at .95 and is over at .98. What cooks inside is not handled
    // here, so each caller adds its own cook step.
    return sound("soft boil_level 1.mp3") + lid("lid", away, 90, {}, {.95f}, {.03f}) +
           ShowSteps{{Do::Jump, "lid", {}, {.03f}, {0, 30}}, {Do::Jump, "lid", {.95f}, {.03f}, {0, 30}}} +
           emit("smoke", {.03f}, {.97f}) + work("", pulses({1.02f, .97f}, .1f));
}

// ---- What a tap starts, at both ends of the front table ----

// It is stirred all day, whether anybody wants some or not.
const CookerRow sheerKhurmaPot{
    .item = 1001, .feed = Feed::Tap, .dishes = {502},
    .places = {{.id = 15, .chef = {250, 49}, .facing = 2, .picture = "FT41ThandaiMatki_0.png", .at = {95, 91}, .z = 55,
                .tick = {94, 157}, .bubble = {87, 162}, .ring = {92, 184}, .finger = {92, 157}}},
    .parts = {{"", "FT41ThandaiMatki_1.png", Middle, 1},
              {"", "", {100, 225}, 1, "", Look::Shown, plays("FT41SheerKhurmaAnim_%d.png", 0, 30, .05f)},
              {.picture = "FT41ThandaiMatki_3.png", .at = {123, 248}, .z = 1, .idle = jiggles({5, 5}, 1, 5), .anchor = {.1f, .1f}},
              {"", "FT41ThandaiMatki_4.png", Middle, 1},
              {"", "FT41ThandaiMatki_5.png", Middle, 1}},
    .shows = {{502, sound("soup boil_level 2.mp3")}},
    .burns = false, .lessonTime = 2};

// The base, the shadow and the cup hang on "kitchen" rather than on the jug, all at {1042, 73}, so
// they stay put while the whole station shakes. Their layer 54 keeps them under the jug at 55. The
// shadow fades out during the first .05 and the shaking starts at .05, so the jug has lost its
// shadow before it moves. The lid rattles on its own on top of that. The anchor {.55f, .83f} puts
// the jug's fixed point high up in its picture, so a change of picture size shifts it against the
// cup. It takes only a tap and cannot burn.
const CookerRow coffeeJug{
    .item = 1008, .feed = Feed::Tap, .dishes = {510},
    .places = {{.id = 24, .chef = {899, 67}, .facing = 1, .picture = "PATruck41_CoffeeJug0.png", .at = {1055, 177}, .z = 55,
                .anchor = {.55f, .83f}, .tick = {1050, 153}, .bubble = {1056, 164}, .ring = {1051, 132}}},
    .parts = {{"",       "PATruck41_CoffeeBase.png", {1042, 73}, 54, "kitchen"},
              {"shadow", "PATruck41_CoffeeShadow.png", {1042, 73}, 54, "kitchen"},
              {"",       "PATruck41_CoffeeCup.png", {1042, 73}, 54, "kitchen"},
              {"lid",    "PATruck41_CoffeeJug1.png", {122, 286}, 1},
              {"",       "PATruck41_CoffeeJug2.png", Middle, 1}},
    .shows = {{510, shake("", {.05f}) + work("lid", jiggles({2, 2}, .15f, 5)) + ShowSteps{{Do::FadeOut, "shadow", {}, {.05f}}}}},
    .burns = false, .lessonTime = 2};

// ---- Between them ----

const CookerRow steamer{
    .item = 1002, .dishes = {506},
    .places = {{.id = 16, .chef = {331, 36}, .facing = 2, .picture = "FT41Steamer_0.png", .at = {304, 5}, .z = 55, .anchor = {.5f, 0},
                .tick = {287, 109}, .bubble = {284, 110}, .ring = {267, 109}, .finger = {297, 102}}},
    .parts = {{"water",  "", {95, 102}, 0, "", Look::Hidden, plays("FT41RiceAnim_%d.png", 0, 15, .1f)},
              {"rice",   "FT41RiceInSteamer0.png", {95, 112}, 0, "", Look::Hidden},
              {"cooked", "FT41RiceInSteamer1.png", Middle, 0, "rice", Look::Clear},
              {"shine",  "FT41RiceInSteamer0_1.png", {95, 112}, 0, "", Look::Clear},
              {"smoke",  "FT38Fryersmoke.plist", {91, 88}, 0, "", Look::Stopped},
              {"",       "FT41Steamer_1.png", Middle, 1},
              {.name = "middle", .z = 1},
              {.name = "lid", .picture = "FT41Steamer_2.png", .at = {80, 100}, .on = "middle", .look = Look::Hidden, .turn = 90}},
    .shows = {{506, simmerUnderLid({80, 100}) + appear("water") + cook("rice", "cooked") + ShowSteps{{Do::FadeIn, "shine", {}, {.95f}}}}}};

// Neither "eggs" nor "curry" has a still picture; each is drawn only by the frames its idle plays,
// so the file patterns must stay right, and these two have no underscore before the number. Both
// run over the same range, 0 to 15, at the same .05 pace, which lets the curry replace the eggs
// without a change in the rhythm of the bubbling. The curry hangs on the eggs and starts clear, so
// it shares their place and comes up with the cook step. The second karahi picture is at layer 1,
// in front of the food. There is no lid, so smoke needs no delay.
const CookerRow karahi{
    .item = 1003, .dishes = {505},
    .places = {{.id = 17, .chef = {433, 32}, .facing = 2, .picture = "FT41Karahi_0.png", .at = {468, 70}, .z = 55,
                .tick = {470, 74}, .bubble = {467, 76}, .ring = {427, 66}, .finger = {471, 61}}},
    .parts = {{"eggs",  "", Middle, 0, "", Look::Hidden, plays("FT41EggRawInKarahi%d.png", 0, 15, .05f)},
              {"curry", "", Middle, 0, "eggs", Look::Clear, plays("FT41EggFryInKarahi%d.png", 0, 15, .05f)},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {85, 48}, .look = Look::Stopped, .scale = {1.3f, 1.3f}},
              {"",      "FT41Karahi_1.png", Middle, 1}},
    .shows = {{505, sound("soft boil_level 1.mp3") + emit("smoke") + cook("eggs", "curry")}}};

// The show is the shared simmer plus one cook step that turns "meat" into "korma". The simmer
// looks for "lid" and "smoke", so those two names must stay. The lid rests at {90, 60} and the
// same pair is handed to the simmer; change one without the other and the lid would no longer
// travel between the pan and its resting place. Food is at layer 0, behind the pan's front at 1,
// the lid hangs on "middle", also at 1, and the smoke at 2 rises over them all. With anchor {.5f,
// 0} the pan stands on its bottom edge, so .at gives its foot.
const CookerRow kormaPan{
    .item = 1005, .dishes = {507},
    .places = {{.id = 20, .chef = {601, 30}, .facing = 1, .picture = "FT41KhormaPan_0.png", .at = {635, 9}, .z = 55, .anchor = {.5f, 0},
                .tick = {636, 83}, .bubble = {632, 82}, .ring = {603, 66}, .finger = {634, 73}}},
    .parts = {{"meat",  "FT41KhormaInPan0.png", Middle, 0, "", Look::Hidden},
              {"korma", "FT41KhormaInPan1.png", Middle, 0, "meat", Look::Clear},
              {"",      "FT41KhormaPan_1.png", Middle, 1},
              {.name = "middle", .z = 1},
              {.name = "lid", .picture = "FT41KhormaPan_2.png", .at = {90, 60}, .on = "middle", .look = Look::Hidden, .turn = 90},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {85, 125}, .z = 2, .look = Look::Stopped, .scale = {.35f, .7f}}},
    .shows = {{507, simmerUnderLid({90, 60}) + cook("meat", "korma")}}};

// A count of 2 makes two skewers from one row, and {piece} in the file name picks the picture of
// each. "grilled" hangs on "seekh" and uses {piece} as well, so each skewer gets its own cooked
// picture, and one cook step turns both. The two fires hang on the coal and are clipped; they have
// no name, so the show neither starts nor stops them, whereas the smoke is stopped until the show
// emits it. The skewers lie at layer 2, above the coal and both grill pictures at 1, and the smoke
// at 25 passes over everything.
const CookerRow griller{
    .item = 1007, .dishes = {508},
    .places = {{.id = 23, .chef = {780, 35}, .facing = 1, .picture = "FT41Griller_0.png", .at = {816, 4}, .z = 55,
                .tick = {819, 76}, .bubble = {822, 78}, .ring = {780, 60}, .finger = {820, 75}}},
    .parts = {{"",      "FT41Griller_1.png", Middle, 1},
              {"coal",  "FT41Griller_2.png", {113, 198}, 1},
              {.picture = "FT24GrillYellow.plist", .on = "coal", .clipped = true},
              {.picture = "FT5GrillRed.plist", .on = "coal", .clipped = true},
              {"",      "FT41Griller_3.png", Middle, 1},
              {.name = "seekh", .picture = "FT41SikhOnGrill{piece}_0.png", .at = {100, 210}, .z = 2, .look = Look::Hidden,
               .idle = pulses({.96f, .96f}, .15f), .count = 2},
              {"grilled", "FT41SikhOnGrill{piece}_1.png", Middle, 0, "seekh", Look::Clear},
              {"smoke", "FT38Fryersmoke.plist", {107, 192}, 25, "", Look::Stopped}},
    .shows = {{508, sound("bbq fire_level 3.mp3") + emit("smoke") + cook("seekh", "grilled")}}};

// ---- At the counter ----

const CookerRow fryer{
    .item = 1004, .dishes = {503, 504},
    .places = {{.id = 18, .chef = {657, 165}, .facing = 2, .picture = "PATruck41_FryerTap.png", .at = {575, 380}, .z = -1,
                .tick = {568, 378}, .bubble = {572, 376}, .ring = {525, 366}, .rear = true, .finger = {572, 372}},
               {.id = 19, .chef = {514, 125}, .facing = 2, .picture = "PATruck41_FryerTap.png", .at = {434, 342}, .z = -1,
                .tick = {423, 342}, .bubble = {424, 342}, .ring = {380, 326}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "oil", .at = {251, 117}, .z = 57, .on = "fryer", .idle = plays("PATruck41_FryOil_0_%d.png", 0, 15, .1f), .place = 0},
              {.name = "oil", .at = {110, 83}, .z = 59, .on = "fryer", .idle = plays("PATruck41_FryOil_1_%d.png", 0, 15, .1f), .place = 1},
              {.name = "ball", .picture = "FT41CheeseBallInFryer{piece}_0.png", .on = "oil", .look = Look::Hidden,
               .idle = rocks(3, .5f), .scale = {.7f, .7f}, .count = 3},
              {"fried ball", "FT41CheeseBallInFryer{piece}_1.png", Middle, 0, "ball", Look::Clear},
              {.name = "cheese", .picture = "FT41CrispyCheeseInFryer{piece}_0.png", .on = "oil", .look = Look::Hidden,
               .idle = rocks(3, .5f), .scale = {.7f, .7f}, .count = 3},
              {"crispy cheese", "FT41CrispyCheeseInFryer{piece}_1.png", Middle, 0, "cheese", Look::Clear},
              {"surface", "PATruck41_FryerUpOil{place}_0.png", Middle, 59, "fryer", Look::Hidden},
              oilBubbles(),
              fryerBubbles(),
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .on = "oil", .look = Look::Stopped, .scale = {1.2f, 1.2f}}},
    .shows = {{0, deepFry()},
              {503, cook("ball", "fried ball") + rise("ball", {0, 5})},
              {504, cook("cheese", "crispy cheese") + rise("cheese", {0, 5})}},
    .stockSize = 3};

// Each place's picture is its door: what bakes lies behind it.
const CookerRow oven{
    .item = 1006, .dishes = {509, 511},
    .places = {{.id = 21, .chef = {685, 137}, .facing = 2, .picture = "FT41Oven_0_0.png", .at = {614, 226}, .z = 10,
                .tick = {617, 230}, .bubble = {617, 224}, .ring = {603, 201}, .rear = true, .finger = {616, 229}},
               {.id = 22, .chef = {531, 102}, .facing = 2, .picture = "FT41Oven_1_0.png", .at = {469, 184}, .z = 10,
                .tick = {472, 192}, .bubble = {470, 189}, .ring = {456, 158}, .opensAt = 3, .rear = true}},
    .parts = {{"plate",   "FT41ChickenInPlate.png", {56, 55}, -2, "", Look::Hidden},
              {"chicken", "FT41ChickenInOven0.png", Middle, 0, "plate", Look::Hidden},
              {"tandoori", "FT41ChickenInOven1.png", Middle, 0, "chicken", Look::Clear},
              {"roll",    "FT41ZataRollInOven0.png", Middle, 0, "plate", Look::Hidden},
              {"baked roll", "FT41ZataRollInOven1.png", Middle, 0, "roll", Look::Clear},
              {"light",   "FT41OvenLight.png", {71, 54}, -1, "", Look::Hidden, glows(75, 252, .35f)},
              {.name = "fire", .picture = "FT8_Oven.plist", .at = {67, 43}, .z = -1, .look = Look::Stopped, .scale = {.7f, .7f}},
              {"heat",    "FT41OvenRedPart_{place}.png", {75, 64}, -1, "", Look::Hidden},
              {"",        "FT41OvenUpPart_{place}.png", {18, 67}, -1},
              {"",        "FT41OvenLock_{place}.png", {}, 11, "here", Look::Locked}},
    .shows = {{0, bakeBehind("", "FT41Oven_{place}_1.png") + appear("plate") + appear("heat")},
              {509, cook("chicken", "tandoori")},
              {511, cook("roll", "baked roll")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 25, .chef = {703, 143}, .facing = 1, .picture = "PATruck41_StoragePlate0.png", .at = {754, 274}, .z = 11,
                .tick = {756, 276}, .rear = true},
               {.id = 26, .chef = {820, 178}, .facing = 1, .picture = "PATruck41_StoragePlate1.png", .at = {884, 284}, .z = 11,
                .tick = {883, 286}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// Eight of the rows only hand over a raw, but 58 also names dish 501: the cake is ready as it
// stands, so no cooker in this kitchen lists that dish. Its row spells out the field names because
// it sets more than the short rows do, and C++ does not allow named and unnamed values to be mixed
// in one list. The count of 4 goes with the {piece1} in the picture name, so adding a cake needs
// another picture. Raws 51 to 54 share the chef's place {238, 72}, and 55 and 59 share {938, 195}.
const ShelfRow shelf{
    .raws = {{51, "Rice", {185, 527}, {238, 72}, 2},
             {52, "Roll", {69, 477}, {238, 72}, 2},
             {53, "Cheese", {183, 388}, {238, 72}, 2},
             {54, "Chicken", {54, 353}, {238, 72}, 2},
             {55, "Raw Cheese Ball", {1074, 518}, {938, 195}, 1},
             {56, "Raw Seek", {736, 388}, {676, 168}, 1},
             {57, "Meat", {898, 406}, {833, 194}, 1},
             {.raw = 58, .name = "Cake", .at = {264, 277}, .chef = {341, 107}, .facing = 2, .dish = 501,
              .parts = hoppingCakes("PATruck41_GreekCake0.png", "PATruck41_GreekCake{piece1}.png", 4), .onTap = cakesHop()},
             {59, "Eggs", {1052, 401}, {938, 195}, 1}},
    .tapTime = .3f};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen41{
    .truck = 41, .forgetsTaps = true,
    .chefAt = {645, 80},
    .scenery = {{"", "RA_PATruck41_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck41_BGFloor.png", {568, 320}, 10},
                {"", "RA_PATruck41_BGBack1.png", {568, 320}, 10},
                {"", "RA_PATruck41_BGBack2.png", {568, 320}, 10},
                {"", "RA_PATruck41_BGFrontTop.png", {568, 320}, 50},
                {.name = "fryer", .picture = "PATruck41_FryerBase.png", .at = {499, 340}, .z = 15, .item = 1004, .fromLevel = 1},
                {"", "PATruck41_Fryer0_1.png", Middle, 58, "fryer"},
                {"", "PATruck41_Fryer1_1.png", Middle, 60, "fryer"},
                {.picture = "FT41FryerLock.png", .at = {428, 345}, .z = 15, .item = 1004, .fromLevel = 1, .toLevel = 2}},
    .dustbin = {.id = 5, .chef = {937, 182}, .facing = 1, .picture = "P41_DustbeenNew.png", .at = {1024, 240}, .z = 10,
                .anchor = {.5f, 0}, .tick = {1011, 277}, .rear = true},
    .stations = {storage, shelf, fryer, oven, sheerKhurmaPot, steamer, karahi, kormaPan, griller, coffeeJug},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .reopensAfterFailedPractice = true,
    .preloads = {"oven door_level 1.mp3", "oven run_level 1.mp3", "deep fry_level 1.mp3", "noodles fry_level 27.mp3",
                 "dustbin_brazil.mp3", "soup boil_level 2.mp3", "soft boil_level 1.mp3", "bbq fire_level 3.mp3"},
    .stepTexts = {{15, "Tap On The Pot."},
                  {52, "Tap On {name}."},
                  {53, "Tap On {name}."},
                  {55, "Tap On {name}."},
                  {56, "Tap On {name}."}}};

// clang-format on

}  // namespace game
