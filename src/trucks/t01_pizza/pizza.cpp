// Truck 1, Pizza: the oldest kitchen. The chef carries ingredients from the shelf and the fridge, and
// finished dishes to the boards where others are made of them. Tea, coffee and masala need nothing but a tap.
#include "play/kitchen_builders.h"
#include "trucks/storage_sign.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

// The closed press lies over the base, and the open one in its place while nothing is toasted.
const CookerRow sandwichMachine{
    .item = 1011, .dishes = {514},
    .places = {{.id = 20, .chef = {763, 21}, .facing = 1, .picture = "PA1_SandwichMachine_1.png", .at = {825, 99}, .z = 60,
                .tick = {825, 106}, .bubble = {832, 103}, .ring = {936, 78}, .stock = {{833, 72}, {774, 91}, {885, 105}}, .finger = {825, 134}}},
    .parts = {{"closed", "PA1_SandwichMachine_2.png", Middle, 1, "", Look::Hidden, rocks(4, .1f)},
              {"open",   "PA1_SandwichMachine_3.png", Middle, 1},
              {"steam",  "SandwichMachineParticle2.plist", Middle, 1, "", Look::Stopped}},
    .shows = {{514, sound("toaster_level 1.mp3") + emit("steam") + work("", pulses({1.05f, .99f}, .1f)) +
                        ShowSteps{{Do::Vanish, "open"}, {Do::Appear, "closed"}}}},
    .stockSize = 5};

// The omelette shows one side and the other while it is tossed.
ShowSteps turnOver() {
    // Four picture steps run end to end with no gap, because each start plus its length gives the
    // next start. The second begins at {.5, -.75} and lasts {0, .5}, which reaches {.5, -.25},
    // where the third begins; that one ends at {.5, .25}, and the fourth at {.5, .5}. Whoever
    // changes one start or length must move its neighbours too, or two sides overlap or a hole
    // opens. Past {.5, .5} no step names a picture any more; the part's own one is
    // PA1OmletLiquid3.png. The name "omelette" must match a part of the row that uses these steps.
    return picture("omelette", "PA1OmletLiquid1.png", {}, {.5f, -.75f}) +
           picture("omelette", "PA1OmletLiquid2.png", {.5f, -.75f}, {0, .5f}) +
           picture("omelette", "PA1OmletLiquid1.png", {.5f, -.25f}, {0, .5f}) +
           picture("omelette", "PA1OmletLiquid2.png", {.5f, .25f}, {0, .25f});
}

// The pan hangs on "kitchen" and has kitchen coordinates, {919, 150}, while shadow, oil, omelette
// and steam hang on "pan" and count from it, as in {117, 26}. They are thus tied to the pan rather
// than to the stove, which matters because toss works on the pan and the omelette together. Two
// parts share the name "steam", so the one emit step speaks to both; with z 2 and 4 they lie
// behind and before the omelette at 3. The pan's z 56 puts it just above the stove's 55. Renaming
// a part means changing the show as well.
const CookerRow omeletteStove{
    .item = 1001, .dishes = {501},
    .places = {{.id = 21, .chef = {924, 25}, .facing = 1, .picture = "PA1Omletstuve.png", .at = {1021, 92}, .z = 55,
                .tick = {1010, 123}, .bubble = {1023, 126}, .ring = {1108, 107}, .stock = {{1039, 129}}, .finger = {1021, 122}}},
    .parts = {{.name = "pan", .picture = "PA1OmletPen.png", .at = {919, 150}, .z = 56, .on = "kitchen", .anchor = {.1f, .95f}},
              {"",         "PA1OmletPenShadow.png", {109, 7}, -1, "pan"},
              {.picture = "PA1OmletPenOil.png", .at = {118, 40}, .z = 1, .on = "pan", .idle = pulses({.9f, .9f}, .15f), .anchor = {.5f, 1}},
              {"",         "OmletPenOilIdle.plist", {115, 24}, 1, "pan"},
              {"omelette", "PA1OmletLiquid3.png", {117, 26}, 3, "pan", Look::Hidden},
              {"steam",    "OmletPenOilSteam.plist", {118, 28}, 2, "pan", Look::Stopped},
              {"steam",    "OmletPenOilSteam.plist", {118, 17}, 4, "pan", Look::Stopped}},
    .shows = {{501, sound("soft fry_level 1.mp3") + emit("steam") + appear("omelette") + turnOver() + toss("pan", "omelette")}},
    .stockSize = 1};

// One tap fills all glasses that are empty.
const PourerRow coffeeMaker{
    .item = 1008, .dishes = {505}, .whileBusy = WhileBusy::Refuse,
    .source = {.id = 22, .chef = {1002, 119}, .facing = 1, .picture = "PA1coffeeMaker.png", .at = {1100, 183}, .z = 51,
               .anchor = {.5f, 0}, .tick = {1099, 369}, .ring = {1113, 290}, .finger = {1100, 233}},
    .glasses = {{.id = 23, .chef = {991, 92}, .facing = 1, .picture = "CoffeeReadyGlass.png", .at = {1057, 170}, .z = 52,
                 .anchor = {.5f, 0}, .tick = {1053, 195}, .look = Look::Ready, .finger = {1057, 195}},
                {.id = 24, .chef = {991, 92}, .facing = 1, .picture = "CoffeeReadyGlass.png", .at = {1104, 161}, .z = 52,
                 .anchor = {.5f, 0}, .tick = {1106, 184}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{.picture = "PA1coffeeCupShadow.png", .at = {61, 15}, .z = 1, .anchor = {.5f, 0}},
              {.picture = "PA1coffeeCupBack.png", .at = {50, 30}, .z = 2, .anchor = {.5f, 0}},
              {"stream", "CoffeeParticle.plist", {51, 96}, 3, "", Look::Stopped},
              {.name = "coffee", .picture = "PA1coffeeCupFill.png", .at = {50, 30}, .z = 3, .anchor = {.5f, 0}, .gauge = true},
              {.name = "cream", .picture = "PA1coffeeCupFillIceCream.png", .at = {50, 30}, .z = 3, .anchor = {.5f, 0}, .scale = {0, 0}},
              {.picture = "PA1coffeeCupFront.png", .at = {50, 30}, .z = 4, .anchor = {.5f, 0}}},
    .show = sound("milkshake pour_level 1.mp3") + emit("stream", {}, {.9f}) + work("", pulses({1.04f, .98f}, .3f)) +
            ShowSteps{{Do::Fill, "coffee"}, {Do::Scale, "cream", {.9f}, {.1f}, {1, 1}}},
    .refills = false, .noSpace = {1047, 356}};

// Pictures 1 to 4 replace the %d in the pattern, and at .1 for a picture one round takes .4. The
// samosa stove and the cooker both pass this to their flame, so a change of pace or pictures here
// reaches both burners, and they keep burning alike when the two stand side by side. Being
// constexpr, it has its value before any table that is built at run time, so the rows below can
// read it whatever the order in which they are set up.
constexpr Idle stoveFire = plays("PA1SushiCookeFire%d.png", 1, 4, .1f);

// The single stove under the pan depends on another machine: its part names item 1005, the cooker,
// with toLevel 0, so it belongs to the time before the cooker is bought. From then on the cooker's
// row brings the double stove, at the same z 54. Take away either half of this pair and a pan
// loses its stove or two stoves overlap. Within the pan the z values sandwich the food: oil at 2,
// samosas at 3, bubbles and steam at 4, the front of the pan at 5. One "samosa" part stands for
// three pieces, and "fried" hangs on it for the cook step.
const CookerRow samosaStove{
    .item = 1003, .dishes = {503},
    .places = {{.id = 16, .chef = {485, 16}, .facing = 1, .picture = "SamosaPenBack.png", .at = {500, 67}, .z = 58,
                .anchor = {.5f, 0}, .tick = {501, 108}, .bubble = {501, 121}, .ring = {585, 110}, .stock = {{478, 123}}, .finger = {500, 97}}},
    .parts = {{.picture = "SamosaGasStoveSingle.png", .at = {500, 45}, .z = 54, .on = "kitchen", .anchor = {.5f, 0}, .item = 1005, .toLevel = 0},
              {"oil",     "PASamosaOIlFrame2.png", {72, 51}, 2, "", Look::Shown, plays("PASamosaOIlFrame%d.png", 2, 25, .05f)},
              {"",        "SamosaOilBubble.plist", {75, 51}, 2},
              {"bubbles", "SamosaOilBubbleTop.plist", {72, 33}, 4, "", Look::Stopped},
              {"steam",   "SamosaOIlSteamIdle.plist", {75, 51}, 4, "", Look::Stopped},
              {"steam",   "SamosaOIlSteamStart.plist", {75, 51}, 4, "", Look::Stopped},
              {.name = "samosa", .picture = "SamosaItem1.png", .z = 3, .look = Look::Hidden, .idle = jiggles({5, 3}, .9f),
               .pieces = {{73, 62}, {52, 43}, {102, 48}}},
              {"fried",   "SamosaItem2.png", Middle, 1, "samosa", Look::Clear},
              {"",        "SamosaPendfront.png", {72, 30}, 5},
              flame({64, 27}, 4, "", 1, stoveFire)},
    .shows = {{503, sound("pan deep fry_level 1.mp3") + emit("bubbles") + emit("steam") + cook("samosa", "fried", {}, Whole)}},
    .stockSize = 1};

// The lid lifts and rattles twice. With this cooker the stove becomes a double one.
const CookerRow cooker{
    .item = 1005, .dishes = {504},
    .places = {{.id = 17, .chef = {596, 11}, .facing = 1, .picture = "PA1SushiCookerBack.png", .at = {663, 74}, .z = 57,
                .anchor = {.5f, 0}, .tick = {672, 157}, .bubble = {670, 160}, .ring = {756, 118}, .stock = {{651, 163}}, .finger = {663, 144}}},
    .parts = {{.picture = "SamosaGasStove.png", .at = {581, 36}, .z = 54, .on = "kitchen", .anchor = {.5f, 0}},
              {"",      "PA1SushiCookerWater.png", {61, 80}, 1},
              {"",      "SamosaOilBubble.plist", {61, 70}, 1},
              {"rice",  "PA1SushiCookerRice.png", {61, 80}, 2, "", Look::Clear, jiggles({2, 5}, .5f)},
              {"steam", "CookerSteam.plist", {61, 80}, 2},
              {"cloud", "CookerSteamWhenOpen.plist", {61, 100}, 2, "", Look::Stopped},
              {"",      "PA1SushiCookeFront.png", {65, 44}, 3},
              flame({60, 23}, 3, "", 1, stoveFire),
              {.name = "lid", .picture = "PA1SushiCookerCap.png", .at = {10, 62}, .z = 4, .anchor = {0, 0}}},
    .shows = {{504, ShowSteps{{Do::Hum, "soft boil_level 1.mp3"}, {Do::FadeIn, "rice", {}, {.5f}}} + emit("cloud", {.25f}, {.5f}) +
                        rattle("lid", {.5f, -.95f}) + rattle("lid", {1, -.95f})}},
    .stockSize = 1};

// Its masala goes over the rice. There is always some, or it is being made.
const CookerRow masalaPot{
    .item = 1009, .feed = Feed::Tap, .dishes = {520},
    .places = {{.id = 30, .chef = {295, 6}, .facing = 2, .picture = "PA1MasalaRice.png", .at = {112, 103}, .z = 51,
                .tick = {92, 95}, .bubble = {115, 110}, .ring = {154, 95}, .look = Look::Clear, .finger = {112, 113}}},
    .parts = {{"masala", "RiceMasalaFrame1.png", {111, 140}, 51, "kitchen"},
              {"", "PotatoSteamIdle.plist", {67, 32}, 4}},
    .shows = {{520, hum("left corner food_level 1.mp3") + work("masala", plays("RiceMasalaFrame%d.png", 1, 20, .1f))}},
    .burns = false, .starts = Starts::ItselfFull};

// Gives one basket its potatoes as a single part with many pieces, so that picture, size and
// rocking are set once and only the points differ. The basket number counts from 0 and goes into
// .place: 0 is the first entry of the fryer's places, 1 the second. Both baskets use the name
// "potato" on purpose, since "chip" hangs on that name and the cook step asks for it, so one of
// each serves for two baskets. The list of points comes by value and is moved into the row, which
// spares a second copy of it.
SpriteRow potatoes(int basket, std::vector<Vec2> pieces) {
    return {.name = "potato", .picture = "PA1Potato_1.png", .z = 2, .look = Look::Hidden, .idle = rocks(20, .3f),
            .scale = {1.3f, 1.3f}, .pieces = std::move(pieces), .place = basket};
}

// Both baskets hang on "fryer", a part of the scenery in the kitchen table, so .at counts from the
// machine, while tick, bubble, ring and stock are kitchen coordinates. Moving the machine
// therefore means moving those by hand. The scenery has two parts of that name, for levels 1 to 2
// and from 3 on, and the second basket opens at 3 along with the wider one. The baskets' z 4 and 7
// lie on either side of the divider's 6, and both are under the front at 8. In file names {place1}
// counts from 1, but .place counts from 0.
const CookerRow potatoFryer{
    .item = 1010, .dishes = {516},
    .places = {{.id = 28, .chef = {324, 2}, .facing = 2, .picture = "PA1PotatoFryerJarBack1.png", .at = {63, 54}, .z = 4,
                .tick = {253, 73}, .bubble = {251, 82}, .ring = {296, 91}, .stock = {{240, 93}}, .on = "fryer", .finger = {269, 82}},
               {.id = 29, .chef = {324, 2}, .facing = 2, .picture = "PA1PotatoFryerJarBack2.png", .at = {166, 50}, .z = 7,
                .tick = {357, 71}, .bubble = {357, 82}, .ring = {397, 90}, .stock = {{344, 90}}, .opensAt = 3, .on = "fryer"}},
    .parts = {{.picture = "PA1PotatoFryerJarOil1.png", .at = {69, 42}, .z = 1, .place = 0},
              {.picture = "PA1PotatoFryerJarOil2.png", .at = {54, 44}, .z = 1, .place = 1},
              potatoes(0, {{80, 44}, {56, 40}, {48, 58}, {72, 24}, {31, 46}, {25, 24}, {47, 24}, {64, 29}, {79, 34}, {58, 54},
                           {79, 54}, {29, 35}, {61, 46}, {42, 39}, {34, 56}}),
              potatoes(1, {{60, 44}, {46, 40}, {38, 58}, {55, 24}, {21, 46}, {15, 24}, {37, 24}, {54, 29}, {60, 34}, {48, 54},
                           {69, 54}, {19, 35}, {51, 46}, {32, 39}, {24, 56}}),
              {"chip",    "PA1Potato_2.png", Middle, 1, "potato", Look::Clear},
              {"bubbles", "PotatoOilBubble.plist", {58, 46}, 4, "", Look::Stopped},
              {"steam",   "PotatoSteamIdle.plist", {52, 37}, 4, "", Look::Stopped},
              {"",        "PA1PotatoFryerJarFront{place1}.png", Middle, 5}},
    .shows = {{516, sound("deep fry_level 1.mp3") + emit("bubbles") + emit("steam") + work("", hops(4, .7f)) +
                        cook("potato", "chip", {}, Whole)}},
    .stockSize = 1};

// ---- At the back ----

// Two cups, filled one after the other. The kettle grows red between two teas.
const PourerRow teaStation{
    .item = 1002, .dishes = {502},
    .source = {.id = 19, .chef = {398, 60}, .facing = 2, .picture = "PA1TeakettleMove.png", .at = {208, 321}, .z = 15,
               .anchor = {0, .7f}, .rear = true, .scale = {-.9f, .9f}, .finger = {268, 306}},
    .glasses = {{.id = 18, .chef = {398, 60}, .facing = 2, .picture = "TeaCupBack.png", .at = {365, 226}, .z = 14,
                 .anchor = {.5f, 0}, .tick = {374, 266}, .rear = true, .scale = {-.9f, .9f}, .finger = {365, 256}},
                {.id = 15, .chef = {398, 60}, .facing = 2, .picture = "TeaCupBack.png", .at = {293, 200}, .z = 14,
                 .anchor = {.5f, 0}, .tick = {302, 240}, .opensAt = 3, .rear = true, .scale = {-.9f, .9f}}},
    .parts = {{.name = "gas", .picture = "PA1TeaGas.png", .at = {275, 232}, .z = 12, .on = "kitchen", .anchor = {.5f, 0}},
              {.picture = "PA1TeaGasLight.png", .at = {73, 40}, .z = 1, .on = "gas", .anchor = {.5f, 0}},
              {"",       "TeaGasFlame.plist", {73, 43}, 2, "gas"},
              {"",       "TeaKettleSteam.plist", {113, 65}, 1},
              {.name = "red", .picture = "PA1TeakettleRedFire.png", .at = {62, 8}, .z = 2, .look = Look::Clear, .idle = glows(255, 0, 20), .scale = {-1, 1}},
              {.picture = "PA1TeakettleMoveTopPart.png", .at = {111, 45}, .z = 3, .scale = {-1, 1}},
              {.name = "stream", .picture = "PATeaFrame31.png", .at = {136, 47}, .z = 64, .look = Look::Hidden, .anchor = {.5f, .9f}, .turn = -40}},
    .glassParts = {{.name = "tea", .picture = "TeaCupFill.png", .at = {42, 41}, .z = 3, .anchor = {.5f, 0}, .gauge = true},
                   {"", "TeaCupSteam.plist", {43, 41}, 4, "", Look::Ready},
                   {.picture = "TeaCupFront.png", .z = 5, .scale = {-1, 1}}},
    .show = {{Do::Hum, "tea pour_level 1.mp3", {.3f, -.2f}, {.5f}}, {Do::Appear, "stream", {.2f}, {.6f}}},
    .glassShow = {{Do::Fill, "tea"}},
    .fill = Fill::OneATime, .noSpace = {382, 321}, .spout = {-90, 147}, .tilt = 40, .rings = false};

// The show under 0 belongs to no single dish: it holds the sound and smoke that fish and meat have
// in common, and 508 and 515 add their own cook step. Both foods lie hidden at the same point of
// each place, so a dish must bring out its own pair of pictures and leave the other alone. The
// places hang on "meat stove" from the scenery, which changes to the larger stove at level 3, just
// when the second place opens. In the lessons for 510 and 511 the fish (71) and the meat (66) each
// go here first, before the boards, 1013.
const CookerRow meatStove{
    .item = 1004, .dishes = {508, 515},
    .places = {{.id = 10, .chef = {605, 148}, .facing = 2, .picture = "PA1MeatImg1.png", .at = {118, 80}, .z = 3,
                .tick = {442, 290}, .bubble = {433, 310}, .ring = {499, 305}, .stock = {{420, 316}}, .rear = true,
                .look = Look::Clear, .on = "meat stove", .finger = {454, 315}},
               {.id = 11, .chef = {541, 128}, .facing = 2, .picture = "PA1MeatImg1.png", .at = {212, 114}, .z = 3,
                .tick = {537, 313}, .bubble = {530, 331}, .ring = {594, 325}, .stock = {{522, 335}}, .opensAt = 3, .rear = true,
                .look = Look::Clear, .on = "meat stove"}},
    .parts = {{"fish",       "PA1FishImg1.png", Middle, 0, "", Look::Hidden, pulses({1.1f, .9f}, 1)},
              {"fried fish", "PA1FishImg2.png", Middle, 0, "fish", Look::Clear},
              {"meat",       "PA1MeatImg1.png", Middle, 0, "", Look::Hidden, pulses({1.1f, .9f}, 1)},
              {"fried meat", "PA1MeatImg2.png", Middle, 0, "meat", Look::Clear},
              {"smoke",      "MeatPepare.plist", Middle, 3, "", Look::Stopped}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("smoke")},
              {508, cook("fish", "fried fish", {}, Whole)},
              {515, cook("meat", "fried meat", {}, Whole)}},
    .stockSize = 1};

// Two juices share the one show under 0, as nothing in it depends on which is being made. The row
// has no parts, so both work steps fall on the machine's own picture: one runs PA1Juicer1.png to
// PA1Juicer3.png, a round of .3 at .1 each, and the other shakes it a little. The stock of two has
// two points, {36, 261} and {36, 216}, one above the other; a larger stockSize would want more
// points. This is the one cooker of the truck with busyRefuses, and its noSpace point lies beside
// the machine at {106, 229}.
const CookerRow juicer{
    .item = 1006, .dishes = {506, 507},
    .places = {{.id = 12, .chef = {283, 27}, .facing = 2, .picture = "PA1Juicer.png", .at = {42, 131}, .z = 12,
                .anchor = {.5f, 0}, .tick = {40, 223}, .bubble = {50, 224}, .ring = {107, 230}, .stock = {{36, 261}, {36, 216}}, .rear = true, .finger = {42, 201}}},
    .shows = {{0, hum("mixer_level 1.mp3") + work("", plays("PA1Juicer%d.png", 1, 3, .1f)) + work("", rocks(1, .05f))}},
    .burns = false, .stockSize = 2, .noSpace = {106, 229}, .busyRefuses = true};

// The door opens for a moment, and the pizza is in.
const CookerRow oven{
    .item = 1007, .dishes = {512, 513},
    .places = {{.id = 8, .chef = {598, 135}, .facing = 2, .picture = "PA1OvenBG1.png", .at = {538, 200}, .z = 10,
                .tick = {546, 206}, .bubble = {538, 218}, .ring = {541, 189}, .stock = {{489, 177}, {506, 226}, {571, 241}}, .rear = true, .finger = {538, 230}},
               {.id = 9, .chef = {725, 174}, .facing = 2, .picture = "PA1OvenBG2.png", .at = {655, 233}, .z = 10,
                .tick = {660, 232}, .bubble = {662, 244}, .ring = {667, 217}, .stock = {{623, 249}, {679, 272}, {714, 271}},
                .opensAt = 3, .rear = true}},
    .parts = {{"door",        "PA1OvenBG_{place1}_Door1.png", {-2, 1}, 12, "here"},
              {"open door",   "PA1OvenBG_{place1}_Door2.png", {-2, 1}, 12, "here", Look::Hidden},
              {"light",       "PA1OvenBG_{place1}_Light.png", Middle, 2, "", Look::Clear},
              {.name = "olive pizza", .picture = "PA1R_PizzaDoneNew1.png", .at = {48, 54}, .z = 1, .look = Look::Hidden, .scale = {.6f, .6f}},
              {.name = "ham pizza", .picture = "PA1R_HamPizzaDoneNew1.png", .at = {48, 54}, .z = 1, .look = Look::Hidden, .scale = {.6f, .6f}}},
    .shows = {{0, sound("oven run_level 1.mp3") + work("light", glows(100, 255, .5f), {0, .2f}) +
                      ShowSteps{{Do::Effect, "oven door_level 1.mp3"}, {Do::Effect, "oven door_level 1.mp3", {0, .2f}},
                                {Do::Vanish, "door", {}, {0, .2f}}, {Do::Appear, "open door", {}, {0, .2f}}}},
              {512, {{Do::Appear, "olive pizza", {0, .2f}}}},
              {513, {{Do::Appear, "ham pizza", {0, .2f}}}}},
    .stockSize = 3};

// Where finished dishes are put together.
const CookerRow mixupBoards{
    .item = 1013, .dishes = {509, 510, 511},
    .places = {{.id = 31, .chef = {715, 180}, .facing = 2, .picture = "FoodMixupWoodNew1.png", .at = {656, 335}, .z = 12,
                .tick = {670, 326}, .bubble = {653, 345}, .ring = {709, 313}, .stock = {{588, 361}, {654, 370}, {699, 334}}, .rear = true, .finger = {656, 345}},
               {.id = 32, .chef = {815, 201}, .facing = 2, .picture = "FoodMixupWoodNew2.png", .at = {778, 352}, .z = 12,
                .tick = {798, 351}, .bubble = {783, 366}, .ring = {831, 335}, .stock = {{731, 379}, {796, 386}, {838, 349}},
                .opensAt = 3, .rear = true}},
    .parts = {mixingCloud()},
    .shows = {{0, mix()}},
    .burns = false};

// A stand has a place and parts but no item, dishes or show, so no level changes its look and
// nothing is cooked on it. It is still listed among the stations of the kitchen, and so its id,
// 27, has to stay apart from those of the cookers and plates. The three speakers are placed within
// the box, from {50, 52} up to {47, 111}, and follow it when the box's own {409, 158} is changed.
// The chef's point is in kitchen coordinates and does not follow.
const StandRow speakerBox{
    .place = {.id = 27, .chef = {365, 62}, .facing = 2, .picture = "PATruck1_SpeakerBox.png", .at = {409, 158}, .z = 10},
    .parts = {{"", "PATruck1_Speaker1.png", {47, 111}},
              {"", "PATruck1_Speaker1.png", {49, 84}},
              {"", "PATruck1_Speaker2.png", {50, 52}}}};

// Plates open sooner than the second places of the machines: the second one at 2, where those wait
// for 3. Each lock belongs to its plate through .place, 0 for id 34 and 1 for id 35, and has z 13
// so that it covers the plate at 12. The locks have kitchen coordinates of their own, so a plate
// that is moved leaves its lock behind unless both are changed. The plates' own picture is Clear,
// and a dish laid down is set {0, -30} from the plate and fitted to 60, the same when swapped.
// Here takesParts is switched on.
const PlatesRow storage{
    .plates = {{.id = 34, .chef = {886, 191}, .facing = 2, .picture = "PA1FinalItem_13.png", .at = {935, 251}, .z = 12,
                .anchor = {.5f, 0}, .tick = {934, 265}, .rear = true, .look = Look::Clear, .finger = {935, 251}},
               {.id = 35, .chef = {940, 182}, .facing = 2, .picture = "PA1FinalItem_13.png", .at = {1014, 238}, .z = 12,
                .anchor = {.5f, 0}, .tick = {1009, 251}, .opensAt = 2, .rear = true, .look = Look::Clear}},
    .parts = {{.picture = "PATruck1Lock1.png", .at = {918, 269}, .z = 13, .look = Look::Locked, .place = 0},
              {.picture = "PATruck1Lock2.png", .at = {1034, 254}, .z = 13, .look = Look::Locked, .place = 1}},
    .fit = 60, .swappedFit = 60, .dishAt = {0, -30}, .takesParts = true};

// ---- The shelf on the left and the fridge on the right ----

constexpr int shelf = 26, fridge = 25;
// What stands on the shelf differs in number, name and point alone; the rest is fixed here. The
// chef walks to {334, 42} for each of these things, and they share the id of the shelf, 26, so it
// is the raw number that tells them apart, not the id. With z 11 they lie above the background at
// 10 and below the front of the truck at 50. The names come as string_view and own no text, which
// is fine with the literals below, as those last as long as the program.
RawRow onShelf(int raw, std::string_view name, Vec2 at) { return {.raw = raw, .name = name, .at = at, .chef = {334, 42}, .facing = 2, .id = shelf, .z = 11}; }
// The twin of onShelf for the other end of the truck: the chef goes to {915, 190} and the things
// share the id 25. Moving an ingredient from shelf to fridge therefore takes a change of both the
// function and the point, or the chef would fetch it from the wrong end. The z of 11 is the same
// as that of the freezing fog in the scenery, so the two are on one level and neither is set above
// the other by its number.
RawRow inFridge(int raw, std::string_view name, Vec2 at) { return {.raw = raw, .name = name, .at = at, .chef = {915, 190}, .facing = 2, .id = fridge, .z = 11}; }

// Shelf and fridge form one station, and the points show the split: x goes up to 177 on the left
// and begins at 875 on the right. The raw numbers are what the lessons speak of. For dish 512 the
// steps are 56 and 57, pizza and olives, then the oven 1007, then 65, the cheese, and the oven
// again; for 513 the ham, 69, takes the place of the olives. A number changed here must be changed
// there as well. Gaps do no harm: 55, 59, 60 and 67 are not used in this table.
const ShelfRow ingredients{.raws = {
    onShelf(52, "Rice", {173, 508}),
    onShelf(53, "Banana", {53, 397}),  // in the place of the samosas, if there ever were bananas
    onShelf(54, "Bread", {58, 477}),
    onShelf(56, "Pizza", {177, 417}),
    onShelf(57, "Olives", {172, 347}),
    onShelf(58, "Potato", {57, 324}),
    inFridge(61, "Orange", {953, 378}),
    inFridge(62, "Egg", {875, 372}),
    onShelf(63, "Samosa", {53, 397}),
    inFridge(64, "", {991, 470}),
    inFridge(65, "Cheese", {1050, 456}),
    inFridge(66, "Meat", {1028, 331}),
    inFridge(68, "Cabbage", {1070, 387}),
    inFridge(69, "Ham", {1068, 525}),
    inFridge(70, "", {990, 397}),
    onShelf(71, "Fish", {158, 232})}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen1{
    .truck = 1, .stockFit = 50,
    .scene = [](const KitchenTable& table) { return sceneWithStorageSign(table, {118, 23}); },
    .chefAt = {763, 143}, .chefFacing = 1,
    .scenery = {{"", "RA_PATruck1_BGBackNew.png", {478, 475}, 0},
                {"", "RA_PATruck1_BGNew.png", {568, 320}, 10},
                {"", "Freezefog.plist", {966, 496}, 11},
                {"storage", "PATruck1_Storage.png", {977, 255}, 12},
                {"", "RA_PATruck1_BGFront.png", {568, 320}, 50},

                {.name = "meat stove", .picture = "PA1MeatStoveSingle.png", .at = {464, 220}, .z = 12, .anchor = {.5f, 0},
                 .scale = {.9f, 1}, .turn = 9, .item = 1004, .fromLevel = 1, .toLevel = 2},
                {.picture = "PA1MeatStoveTopSingle.png", .z = 1, .on = "meat stove", .idle = glows(50, 255, .5f), .item = 1004, .toLevel = 2},
                {.name = "meat stove", .picture = "PA1MeatStove.png", .at = {464, 220}, .z = 12, .anchor = {.5f, 0},
                 .scale = {.9f, 1}, .turn = 9, .item = 1004, .fromLevel = 3},
                {.picture = "PA1MeatStoveTop.png", .z = 1, .on = "meat stove", .idle = glows(50, 255, .5f), .item = 1004, .fromLevel = 3},
                {"", "MeatStoveIdle.plist", {115, 73}, 2, "meat stove"},
                {.picture = "MeatStoveIdle.plist", .at = {208, 104}, .z = 2, .on = "meat stove", .item = 1004, .fromLevel = 3},

                {.name = "fryer", .picture = "PA1PotatoFryerMachineBackSingle.png", .at = {299, 72}, .z = 51, .item = 1010, .fromLevel = 1, .toLevel = 2},
                {.picture = "PA1PotatoFryerMachineOilSingle.png", .z = 1, .on = "fryer", .item = 1010, .toLevel = 2},
                {.picture = "PA1PotatoFryerMachineDividerSingle.png", .z = 6, .on = "fryer", .item = 1010, .toLevel = 2},
                {.picture = "PA1PotatoFryerMachineFrontSingle.png", .at = {48, -16}, .z = 8, .on = "fryer", .item = 1010, .toLevel = 2},
                {.name = "fryer", .picture = "PA1PotatoFryerMachineBack.png", .at = {299, 72}, .z = 51, .item = 1010, .fromLevel = 3},
                {.picture = "PA1PotatoFryerMachineOil.png", .z = 1, .on = "fryer", .idle = pulses({1.03f, .98f}, 2), .item = 1010, .fromLevel = 3},
                {.picture = "PA1PotatoFryerMachineDivider.png", .z = 6, .on = "fryer", .item = 1010, .fromLevel = 3},
                {.picture = "PA1PotatoFryerMachineFront.png", .at = {104, -14}, .z = 8, .on = "fryer", .item = 1010, .fromLevel = 3}},
    .dustbin = {.id = 5, .chef = {825, 201}, .facing = 2, .picture = "PATruck1_Dustbeen1.png", .at = {770, 198}, .z = 10,
                .anchor = {.5f, 0}, .tick = {779, 268}, .rear = true},
    .dustbinShow = picture("", "PATruck1_Dustbeen2.png"),
    .dustbinSound = "dustbin throw.mp3",
    .stations = {sandwichMachine, omeletteStove, teaStation, coffeeMaker, samosaStove, cooker, masalaPot, meatStove, juicer,
                 potatoFryer, ingredients, oven, speakerBox, mixupBoards, storage},
    .counterChef = {{483, 106}, {542, 129}, {695, 172}, {799, 201}},
    .customerTapsAbove = 260,
    .lessonTime = 2,
    .uncountedDishes = {510, 511, 512, 513, 517, 520},
    .storageHintSteps = {0},
    .lessons = {{510, {71, 1004, 1004, 1013, 58, 1010, 1010, 1013, 1013, 1}},
                {511, {66, 1004, 1004, 1013, 68, 1013, 1013, 1}},
                {512, {56, 57, 1007, 65, 1007, 1007, 1}},
                {513, {56, 69, 1007, 65, 1007, 1007, 1}}},
    .wording = Wording::Early,
    .stepTexts = {{18, "Tap On The Tea Cup"},
                  {23, "Tap On The Coffee Glass"},
                  {1001, "Tap On The Stove"},
                  {1003, "Tap On The Stove"},
                  {1004, "Tap On The Stove"},
                  {1009, "Tap On The Rice Masala"},
                  {1010, "Tap On The Fryer Machine"},
                  {1011, "Tap On The Toster"}}};

// clang-format on

}  // namespace game
