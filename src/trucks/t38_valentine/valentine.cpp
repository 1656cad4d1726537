// Truck 38, Valentine: sweets and snacks. The chef carries the ingredients to the machines. A bottle pours
// strawberry shooters by itself, one glass after the other. A tap sets the tea pot rattling, which fills both
// cups.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

const CookerRow fryer{
    .item = 1005, .dishes = {506, 511},
    .places = {{.id = 15, .chef = {360, 6}, .facing = 1, .picture = "FT38Fryer0_0.png", .at = {343, 46}, .z = 56,
                .tick = {348, 61}, .bubble = {350, 60}, .ring = {317, 78}},
               {.id = 16, .chef = {564, 6}, .facing = 1, .picture = "FT38Fryer1_0.png", .at = {570, 46}, .z = 56,
                .tick = {575, 61}, .bubble = {570, 60}, .ring = {540, 78}, .opensAt = 3}},
    .parts = {{.name = "oil", .picture = "FT38FryerOilL0.png", .at = {124, 90}, .idle = plays("FT38FryerOilL%d.png", 0, 15, .1f), .place = 0},
              {.name = "oil", .picture = "FT38FryerOilR0.png", .at = {113, 88}, .idle = plays("FT38FryerOilR%d.png", 0, 15, .1f), .place = 1},
              {.name = "surface", .picture = "FT38Fryer0_2.png", .at = {125, 74}, .z = 9, .place = 0},
              {.name = "surface", .picture = "FT38Fryer1_2.png", .at = {114, 72}, .z = 9, .place = 1},
              {.picture = "FT38FryerIdleBubble.plist", .z = 10, .on = "oil", .clipped = true},
              fryerBubbles(10),
              {.name = "madeleine", .picture = "FT38GhughraInFryer{piece}_0.png", .at = {130, 80}, .look = Look::Hidden,
               .idle = rocks(2, .15f), .count = 7, .place = 0},
              {.name = "madeleine", .picture = "FT38GhughraInFryer{piece}_0.png", .at = {110, 80}, .look = Look::Hidden,
               .idle = rocks(2, .15f), .count = 7, .place = 1},
              {"golden",  "FT38GhughraInFryer{piece}_1.png", Middle, 0, "madeleine", Look::Clear},
              {.name = "shrimp", .picture = "FT38MeatInFryer0.png", .at = {130, 83}, .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f), .scale = {.4f, .4f}, .place = 0},
              {.name = "shrimp", .picture = "FT38MeatInFryer0.png", .at = {115, 83}, .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f), .scale = {.4f, .4f}, .place = 1},
              {"fried",   "FT38MeatInFryer1.png", Middle, 0, "shrimp", Look::Clear},
              {"",        "FT38Fryer{place}_3.png", Middle, 20},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {125, 85}, .z = 25, .look = Look::Stopped, .place = 0},
              {.name = "smoke", .picture = "FT38Fryersmoke.plist", .at = {110, 80}, .z = 25, .look = Look::Stopped, .place = 1}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("bubbles", {}, {.6f}) + emit("smoke", {}, {.6f}) +
                      ShowSteps{{Do::FadeOut, "surface", {}, {.6f}}}},
              {506, cook("madeleine", "golden")},
              {511, cook("shrimp", "fried") + ShowSteps{{Do::Scale, "shrimp", {}, {.5f}, {1, 1}}}}}};

// The pizza has no look of its own. It hangs on the hidden plate, and the baked picture hangs on
// the pizza, so the show hands the plate and not the pizza to cook, and the whole stack comes up
// together. Keep that chain when parts are renamed, as the show finds them by these names. The
// stove hangs on "here" at 55, one below the place's own 56, which puts it behind the pan. The two
// pictures at 20 cover the edge of the food, and the smoke at 10 rises between the food and them.
const CookerRow karahi{
    .item = 1006, .dishes = {510},
    .places = {{.id = 22, .chef = {737, 8}, .facing = 1, .picture = "FT38Karahi0.png", .at = {794, 37}, .z = 56,
                .tick = {810, 95}, .bubble = {815, 95}, .ring = {770, 80}, .finger = {810, 95}}},
    .parts = {{"",      "FT38KarahiStove.png", {}, 55, "here"},
              {"plate", "FT38KarahiPlate.png", Middle, 0, "", Look::Hidden},
              {"pizza", "FT38PizzaInKarahi0.png", {136, 199}, 0, "plate"},
              {"baked", "FT38PizzaInKarahi1.png", Middle, 0, "pizza", Look::Clear},
              {"",      "FT38Karahi1.png", Middle, 20},
              {"",      "FT38Karahi2.png", Middle, 20},
              {"smoke", "FT38KarahiSmoke.plist", {128, 200}, 10, "", Look::Stopped}},
    .shows = {{510, sound("bbq fire_level 3.mp3") + emit("smoke") + cook("plate", "baked")}}};

// It rattles as long as the tea draws. The cups come onto the table when they are full.
const PourerRow teaPot{
    .item = 1007, .dishes = {501}, .whileBusy = WhileBusy::ToGlass, .hesitates = .3f,
    .source = {.id = 26, .chef = {938, 71}, .facing = 1, .picture = "FT38TePot0.png", .at = {0, 0}, .z = 0, .anchor = {0, 0},
               .tick = {1081, 254}, .ring = {1080, 185}, .on = "tea base", .finger = {1085, 240}},
    .glasses = {{.id = 27, .chef = {938, 71}, .facing = 2, .picture = "FTTeaCup0.png", .at = {994, 96}, .z = 56, .anchor = {.5f, 0},
                 .tick = {985, 155}, .look = Look::Ready, .finger = {990, 145}},
                {.id = 28, .chef = {938, 71}, .facing = 2, .picture = "FTTeaCup0.png", .at = {1074, 35}, .z = 56, .anchor = {.5f, 0},
                 .tick = {1065, 95}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"",    "FT38TeaSmoke.plist", {55, 191}, 5},
              {"",    "FT38TePot1.png", Middle, 0},
              {"",    "FT38TePot2.png", Middle, 10},
              {.name = "lid", .picture = "FT38TePot3.png", .at = {}, .z = 10, .anchor = {.85f, .82f}, .corner = true}},
    .glassParts = {{"", "FTTeaCup1.png"},
                   {"", "FTTeaCup2.png"},
                   {"", "FTTeaCup3.png", Middle, 0, "", Look::Shown, jiggles({5, 5}, 1)},
                   {"", "FTTeaCup4.png"}},
    .show = sound("food process_level 8.mp3") + shake("", {0, .2f}) + work("lid", rocks(15, .2f)),
    .glassShow = appear("", {1, -.1f}) + ShowSteps{{Do::Scale, "", {}, {}, {0, 0}}, {Do::Scale, "", {1, -.1f}, {0, .1f}, {1, 1}}},
    .noSpace = Off, .lessonTime = 2};

// Nobody taps this bottle: it starts by itself and fills one glass at a time, the second being
// there only from level 3. The shadow hangs on the kitchen at the bottle's own spot {43, 165}, so
// it does not tilt with the bottle and has to be faded out instead. The wine runs through its film
// for .5, then holds frame 10 from {0, .5f} for {1, -.8f}. Start and length add up to {1, -.3f},
// so the held picture ends .3 before the pouring does. In the glass, Fill works on the shooter,
// the part marked as gauge.
const PourerRow wineBottle{
    .item = 1004, .dishes = {503},
    .source = {.id = 19, .chef = {205, 41}, .facing = 1, .picture = "FT38WineBottle0.png", .at = {43, 165}, .z = 58, .finger = {62, 148}},
    .glasses = {{.id = 20, .chef = {205, 41}, .facing = 1, .picture = "FT38WineGlass0.png", .at = {144, 67}, .z = 57,
                 .tick = {147, 83}, .finger = {155, 80}},
                {.id = 21, .chef = {205, 41}, .facing = 1, .picture = "FT38WineGlass0.png", .at = {172, 128}, .z = 56,
                 .tick = {175, 160}, .opensAt = 3}},
    .parts = {{"shadow", "FT38BottleShadow.png", {43, 165}, 56, "kitchen"},
              {.name = "wine", .picture = "FT38WineBottle1.png", .at = {28, 8}, .corner = true},
              {"cork",   "FT38WineBottle2.png"},
              {"",       "FT38WineBottle3.png"}},
    .glassParts = {{"", "FT38WineGlass1.png"},
                   {.name = "shooter", .picture = "FT38WineINGlass.png", .z = 5, .gauge = true},
                   {"", "FT38WineGlass2.png", Middle, 10},
                   {"stream", "FT38WinePourIMG.png", {30, 100}, 0, "", Look::Hidden}},
    .show = film("wine", "FT38WineFrame%d.png", 0, 10, {}, {0, .5f}) + picture("wine", "FT38WineFrame10.png", {0, .5f}, {1, -.8f}) +
            ShowSteps{{Do::Vanish, "cork"}, {Do::FadeOut, "shadow", {}, {0, .4f}}},
    .glassShow = sound("tea pour_level 1.mp3") + ShowSteps{{Do::Appear, "stream"}, {Do::Fill, "shooter"}},
    .fill = Fill::OneATime, .starts = Starts::Itself, .tappable = false, .noSpace = Off, .spout = {-120, 76}, .tilt = 100, .lessonTime = 2};

// ---- On the middle table ----

// What bakes lies behind the doors.
const CookerRow oven{
    .item = 1002, .dishes = {504, 505},
    .places = {{.id = 17, .chef = {573, 105}, .facing = 2, .picture = "FT38OvenDoor0_0.png", .at = {622, 249}, .z = 11,
                .tick = {615, 245}, .bubble = {615, 245}, .ring = {580, 220}, .rear = true, .look = Look::Clear, .finger = {616, 245}},
               {.id = 18, .chef = {812, 172}, .facing = 2, .picture = "FT38OvenDoor1_0.png", .at = {772, 277}, .z = 11,
                .tick = {765, 273}, .bubble = {766, 275}, .ring = {740, 250}, .opensAt = 3, .rear = true, .look = Look::Clear}},
    .parts = {{"plate",  "FT38OvenPlate.png", {-13, 2}, 10, "here", Look::Hidden},
              {"heart",  "FT38HeartInOven0.png", {47, 34}, 0, "plate", Look::Hidden, pulses({.99f, .99f}, .3f)},
              {"baked heart", "FT38HeartInOven1.png", Middle, 0, "heart", Look::Clear},
              {"toast",  "FT38ToastInOven0.png", {47, 34}, 0, "plate", Look::Hidden, pulses({.99f, .99f}, .3f)},
              {"baked toast", "FT38ToastInOven1.png", Middle, 0, "toast", Look::Clear},
              {"light",  "FT38OvenLight.png", {-5, -5}, 11, "here", Look::Hidden, glows(75, 252, .35f)},
              {.name = "smoke", .picture = "FT12_DeepSmoke.plist", .z = 11, .on = "light", .look = Look::Stopped, .clipped = true},
              {"door",   "FT38OvenDoor{place}_1.png", {}, 11, "here"},
              {"",       "FT38OvenDoor{place}_0.png", {}, 11, "here", Look::Locked},
              {"",       "FT38OvenLock{place}.png", {-8, -6}, 12, "here", Look::Locked}},
    .shows = {{0, sound("oven run_level 1.mp3") + emit("smoke", {}, {.7f}) + picture("door", "FT38OvenDoor{place}_0.png") +
                      ShowSteps{{Do::Effect, "oven door_level 1.mp3"}, {Do::Appear, "light"}, {Do::Appear, "plate"}, {Do::Scale, "plate", {}, {}, {0, 0}},
                                {Do::Scale, "plate", {.01f}, {.2f}, {1, 1}}}},
              {504, cook("toast", "baked toast")},
              {505, cook("heart", "baked heart")}}};

// Entry 0 of the shows holds what both dishes share, here the sound, and the entries for 507 and
// 508 add their own parts to it. Smoke rises for the pancakes alone. They come as three pieces,
// and {piece} picks a picture for each, so the raw and the golden part both need a full set. Each
// golden picture lies on its raw one and therefore pulses along with it. The holder is no food and
// has no done picture, so it merely appears. Place 23 is also a key in the kitchen's stepTexts, so
// a new number must go in there too.
const CookerRow fryPan{
    .item = 1001, .dishes = {507, 508},
    .places = {{.id = 23, .chef = {670, 136}, .facing = 2, .picture = "FT38Frypan0.png", .at = {580, 367}, .z = 15,
                .tick = {565, 383}, .bubble = {565, 370}, .ring = {522, 365}, .rear = true, .finger = {565, 385}},
               {.id = 24, .chef = {822, 177}, .facing = 2, .picture = "FT38Frypan0.png", .at = {740, 394}, .z = 15,
                .tick = {723, 413}, .bubble = {726, 395}, .ring = {692, 395}, .opensAt = 3, .rear = true, .scale = {.94f, .94f}}},
    .parts = {{"holder", "FT38PanCakeHolder.png", Middle, 0, "", Look::Hidden},
              {"taco",   "FT38RotiInFrypan0.png", {77, 83}, 0, "", Look::Hidden, pulses({.99f, .99f}, .3f)},
              {"crisp taco", "FT38RotiInFrypan1.png", Middle, 0, "taco", Look::Clear},
              {.name = "pancake", .picture = "FT38PanCakeInFrypan{piece}_0.png", .look = Look::Hidden, .idle = pulses({.99f, .99f}, .3f), .count = 3},
              {"golden pancake", "FT38PanCakeInFrypan{piece}_1.png", Middle, 0, "pancake", Look::Clear},
              {"",       "FT38Frypan1.png", Middle, 20},
              {"smoke",  "FT38FrypanSmoke.plist", {75, 90}, 25, "", Look::Stopped}},
    .shows = {{0, sound("pan 1 boil_26_Pellowick.mp3")},
              {507, cook("taco", "crisp taco")},
              {508, emit("smoke") + cook("pancake", "golden pancake") + appear("holder")}}};

// The knife comes down once, and then all of it whirls.
const CookerRow chopper{
    .item = 1003, .dishes = {509},
    .places = {{.id = 25, .chef = {449, 115}, .facing = 2, .picture = "FT38ChoperBoard.png", .at = {367, 307}, .z = 12,
                .tick = {364, 315}, .bubble = {365, 310}, .ring = {320, 295}, .rear = true, .finger = {365, 315}}},
    .parts = {{"knife",  "FT38StaticKnife.png", {77, 45}, 5},
              {"cheese", "FT38FullCheese.png", {85, 91}, 0, "", Look::Hidden},
              {"tomato", "FT38FullTomato.png", {121, 75}, 0, "", Look::Hidden},
              {"half cheese", "FT38HalfCheese0.png", {85, 91}, 0, "", Look::Hidden},
              {"half tomato", "FT38HalfTomato0.png", {121, 75}, 0, "", Look::Hidden},
              {.name = "cutting", .picture = "FT38MoveKnife.png", .at = {150, 105}, .look = Look::Hidden, .turn = 15},
              {"half cheese", "FT38HalfCheese1.png", {85, 91}, 0, "", Look::Hidden},
              {"half tomato", "FT38HalfTomato1.png", {121, 75}, 0, "", Look::Hidden},
              mixingCloud({105, 65}, "FT15MixupParticle{piece1}.plist")},
    .shows = {{509, sound("knife cut_level 2.mp3") + emit("mixing", {.2f}, {.8f}) + picture("knife", "FT38MoveKnife.png", {}, {.1f}) +
                        ShowSteps{{Do::Move, "knife", {}, {.1f}, {73, 60}}, {Do::Turn, "knife", {}, {.1f}, {15}}, {Do::Vanish, "knife", {.1f}, {.9f}},
                                  {Do::Appear, "cutting", {.1f}, {.1f}}, {Do::Move, "cutting", {.1f}, {.1f}, {-5, -32}},
                                  {Do::Appear, "tomato", {}, {.12f}}, {Do::Appear, "half tomato", {.12f}, {.08f}},
                                  {Do::Appear, "cheese", {}, {.14f}}, {Do::Appear, "half cheese", {.14f}, {.06f}}}}},
    .burns = false, .lessonTime = 2};

// ---- On the left, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 29, .chef = {453, 73}, .facing = 2, .picture = "PATruck38_StoragePlate.png", .at = {427, 197}, .z = 11,
                .tick = {427, 197}, .rear = true},
               {.id = 30, .chef = {453, 73}, .facing = 2, .picture = "PATruck38_StoragePlate.png", .at = {326, 162}, .z = 11,
                .tick = {326, 162}, .opensAt = 2, .rear = true}},
    .swappedFit = 70};

// The sixth value makes a raw a dish as it stands: 502 is in no machine's dishes, so without the
// cup cakes nothing here would supply it. Nine raws share three stops of the chef: {263, 72} for
// 51 to 54, {294, 72} for 55 and {914, 170} for the rest. The last row spells out its fields
// because it sets z, and C++ does not let named and unnamed fields mix within one pair of braces.
// Its 11 lies over the floor at 10 and under the scenery at 12. The kitchen's stepTexts refer to
// 54, 55 and 56 by number.
const ShelfRow shelf{.raws = {
    {51, "Tacos Raw", {50, 480}, {263, 72}, 1},
    {52, "Madeleines Raw", {185, 515}, {263, 72}, 2},
    {53, "Bread", {56, 359}, {263, 72}, 2},
    {54, "Pretzel Heart Raw", {190, 385}, {263, 72}, 2},
    {55, "Cup Cake", {176, 273}, {294, 72}, 1, 502},  // cup cakes, ready to be served
    {56, "Pan Cake Dough", {889, 413}, {914, 170}, 1},
    {57, "Meat", {1074, 522}, {914, 170}, 1},
    {58, "Pizza Base", {1059, 385}, {914, 170}, 1},
    {.raw = 59, .name = "Cheese And Tomato", .at = {974, 293}, .chef = {914, 170}, .z = 11}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen38{
    .truck = 38, .forgetsTaps = true,
    .chefAt = {645, 80},
    .scenery = {{"", "RA_PATruck38_BGBack.png", {568, 320}, 0},
                {"", "RA_PATruck38_BGFloor.png", {568, 320}, 10},
                {"", "RA_PATruck38_BGBack1.png", {568, 320}, 12},
                {"", "RA_PATruck38_BGFrontTop.png", {568, 320}, 50},
                {.name = "tea base", .picture = "FT38TeaMachineBase.png", .at = {1097, 198}, .z = 56, .item = 1007, .fromLevel = 1},
                {.picture = "PATruck38_WireCut.png", .at = {1216, 75}, .z = 56, .item = 1007, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {835, 171}, .facing = 1, .picture = "P38_DustbeenNew.png", .at = {871, 239}, .z = 11,
                .anchor = {.5f, 0}, .tick = {870, 290}, .rear = true},
    .stations = {storage, shelf, teaPot, wineBottle, fryer, oven, fryPan, chopper, karahi},
    .levelCheckInterval = .1f,
    .nextCustomerAfterLesson = 2,
    .stepsByStation = true,
    .healsBurntDishes = true,
    .drinksNeedRoom = true,
    .preloads = {"soft fry_level 1.mp3", "oven door_level 1.mp3", "oven run_level 1.mp3", "pan 1 boil_26_Pellowick.mp3",
                 "bbq fire_level 3.mp3", "knife cut_level 2.mp3", "food process_level 8.mp3", "tea pour_level 1.mp3",
                 "dustbin_brazil.mp3"},
    .uncountedDishes = {501, 503},
    .stepTexts = {{23, "Tap On The FryPan."},
                  {27, "Tap On The Tea Cup."},
                  {54, "Tap On {name}."},
                  {55, "Tap On {name}."},
                  {56, "Tap On {name}."}}};

// clang-format on

}  // namespace game
