// Truck 23, Australia: a barbie, meat pies, and fish in every way. A tap starts the soup and the lemon barley
// water. Sausages, chicken, toast and pavlova are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// What bakes lies behind the door.
const CookerRow oven{
    .item = 1001, .dishes = {501, 502, 516, 517},
    .places = {{.id = 27, .chef = {737, 168}, .facing = 2, .picture = "NEW_FT23_Oven_1_2.png", .at = {618, 225}, .z = 14,
                .tick = {611, 227}, .bubble = {610, 226}, .ring = {600, 212}, .stock = {{615, 246}, {595, 202}}, .rear = true,
                .finger = {615, 225}},
               {.id = 28, .chef = {606, 130}, .facing = 1, .picture = "NEW_FT23_Oven_2_2.png", .at = {719, 251}, .z = 14,
                .tick = {710, 253}, .bubble = {715, 254}, .ring = {723, 250}, .stock = {{731, 274}, {698, 230}}, .opensAt = 3, .rear = true}},
    .parts = {{"embers",  "NEW_FT23_OvenBackLight_{place1}.png", {-6, 2}, 11, "here", Look::Clear},
              {.name = "rack", .at = {-13, -5}, .z = 12, .on = "here", .scale = {.9f, .9f}},
              {"pie",     "NEW_PA23R_AussieMeatPie_Plate.png", {}, 0, "rack", Look::Hidden},
              {"",        "NEW_PA23R_AussieMeatPie_Raw.png", Middle, 12, "pie"},
              {"baked pie", "NEW_PA23R_AussieMeatPie_Fry.png", Middle, 12, "pie", Look::Clear},
              {"bacon",   "NEW_PA23R_Becon_Plate.png", {}, 0, "rack", Look::Hidden},
              {"",        "NEW_PA23R_Becon_Raw.png", Middle, 12, "bacon"},
              {"crisp bacon", "NEW_PA23R_Becon_Fry.png", Middle, 12, "bacon", Look::Clear},
              {"meringue", "PA23R_Pavlova_Plate.png", {}, 0, "rack", Look::Hidden},
              {"",        "PA23R_Pavlova_Raw.png", Middle, 12, "meringue"},
              {"pavlova", "PA23R_Pavlova_Fry.png", Middle, 12, "meringue", Look::Clear},
              {"rolls",   "PA23R_AussieSausageRolls_Raw.png", {}, 0, "rack", Look::Hidden},
              {"baked rolls", "PA23R_AussieSausageRolls_Fry.png", Middle, 12, "rolls", Look::Clear},
              {"light",   "NEW_FT23_OvenLight.png", {-6, 2}, 13, "here", Look::Clear},
              ovenSmoke({62, 59}),
              {"",        "NEW_FT23_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",        "OvenLockCommon.png", {-3, -3}, 14, "here", Look::Locked}},
    .shows = {{0, bake("NEW_FT23_Oven_{place1}_1.png", {.9f}, 100)},
              {501, brown("pie", "baked pie")},
              {502, brown("rolls", "baked rolls")},
              {516, brown("bacon", "crisp bacon")},
              {517, brown("meringue", "pavlova")}}};

// Shows find parts by name, so a name here and in .shows must change together; both flame parts,
// red and yellow, share the name "flames" that the one emit gives. Key 0 is no dish id: it holds
// the sound and fire common to the grill, and the dish entries add only the browning. {place1}
// counts from one: the place pictures are Grill_1_1 and Grill_2_1, so the grate takes Grill_1_2
// and Grill_2_2. The shrimp repeats one picture at two offsets in .pieces, and its fried part
// hangs on it. Each parent stands above its children in the list.
const CookerRow grill{
    .item = 1002, .dishes = {515, 507, 505, 504},
    .places = {{.id = 20, .chef = {502, 107}, .facing = 2, .picture = "NEW_FT23_Grill_1_1.png", .at = {336, 275},
                .tick = {337, 274}, .bubble = {335, 277}, .ring = {313, 264}, .stock = {{302, 293}, {351, 264}}, .rear = true,
                .finger = {340, 275}},
               {.id = 21, .chef = {341, 54}, .facing = 1, .picture = "NEW_FT23_Grill_2_1.png", .at = {440, 300},
                .tick = {438, 311}, .bubble = {440, 307}, .ring = {422, 310}, .stock = {{414, 317}, {471, 296}}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "FT9GrillYellowSmall.plist", .clipped = true},
              {"grate",  "NEW_FT23_Grill_{place1}_2.png", {}, 13, "here"},
              {"chicken", "PA23R_SignatureSteak_Raw.png", {66, 54}, 13, "grate", Look::Hidden, pulses({1.02f, .99f}, .2f)},
              {"grilled chicken", "PA23R_SignatureSteak_Fry.png", Middle, 13, "chicken", Look::Clear},
              {"snags",  "PA23R_BarbequeSnags_Raw.png", {66, 44}, 13, "grate", Look::Hidden, pulses({1.02f, .99f}, .2f)},
              {"grilled snags", "PA23R_BarbequeSnags_Fry.png", Middle, 13, "snags", Look::Clear},
              {"beef",   "NEW_PA23R_BeefSteak_Raw.png", {60, 54}, 13, "grate", Look::Hidden, pulses({1.02f, .99f}, .2f)},
              {"grilled beef", "NEW_PA23R_BeefSteak_Fry.png", Middle, 13, "beef", Look::Clear},
              {.name = "shrimp", .picture = "NEW_PA23R_ShrimpOnTheBarbie_Raw_1.png", .z = 13, .on = "grate", .look = Look::Hidden,
               .idle = pulses({1.02f, .99f}, .2f), .pieces = {{45, 44}, {81, 52}}},
              {"grilled shrimp", "NEW_PA23R_ShrimpOnTheBarbie_Fry_1.png", Middle, 13, "shrimp", Look::Clear},
              {"flames", "FT23GrillRed.plist", Middle, 100, "grate", Look::Stopped},
              {"flames", "FT23GrillYellow.plist", Middle, 100, "grate", Look::Stopped}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("flames")},
              {504, brown("shrimp", "grilled shrimp")},
              {505, brown("snags", "grilled snags")},
              {507, brown("beef", "grilled beef")},
              {515, brown("chicken", "grilled chicken")}},
    .stockSize = 3};

// The frying pan and the karahi share this idle for their "oil" parts, so a change of frames or
// pace shows in both. The %d takes the numbers 1 to 16, and sixteen frames at .1 apiece make a
// round of 1.6. The oil parts name no picture of their own, as the frames supply it; the pan
// shrinks them to .75 while the karahi leaves the scale alone. Both parts start hidden, and a dish
// that needs oil has to call appear("oil"). Being constexpr, it is ready before the tables that
// copy it into their parts are built, and it must stay declared above them.
constexpr Idle PanOil = plays("NEW_FT23_PanOilFrame_%d.png", 1, 16, .1f);

// The first pan's handle lies under the second pan, and takes no taps.
const CookerRow fryingPan{
    .item = 1005, .dishes = {506, 508},
    .places = {{.id = 25, .chef = {700, 151}, .facing = 2, .picture = "NEW_FT23_Pan_1.png", .at = {666, 291}, .z = 15, .anchor = {1, 0},
                .tick = {565, 362}, .bubble = {560, 360}, .ring = {534, 333}, .stock = {{540, 368}, {596, 342}}, .rear = true,
                .taps = {500, 291, 120, 116}, .finger = {558, 354}},
               {.id = 26, .chef = {577, 130}, .facing = 1, .picture = "NEW_FT23_Pan_1.png", .at = {775, 314}, .z = 15, .anchor = {1, 0},
                .tick = {675, 380}, .bubble = {680, 377}, .ring = {664, 373}, .stock = {{656, 385}, {706, 357}}, .opensAt = 3, .rear = true,
                .scale = {.95f, .95f}}},
    .parts = {{"rim",   "NEW_FT23_Pan_2.png", Middle, 10},
              {"smoke", "FT17_CookerSmoke.plist", {75, 63}, -1, "rim", Look::Stopped},
              {.name = "oil", .at = {58, 59}, .z = 9, .look = Look::Hidden, .idle = PanOil, .scale = {.75f, .75f}},
              {"spaghetti", "NEW_CheeseSpaghetiRaw_1.png", {65, 64}, 9, "", Look::Hidden},
              {"cheese", "NEW_CheeseSpaghetiRaw_2.png", Middle, 0, "spaghetti"},
              {"",      "NEW_CheeseSpaghetiRaw_3.png", Middle, 0, "spaghetti"},
              {"",      "NEW_CheeseSpaghetiRaw_4.png", Middle, 0, "spaghetti"},
              {.name = "bolognese", .picture = "NEW_CheeseSpaghetiFry_{piece1}.png", .on = "spaghetti", .look = Look::Clear, .count = 4},
              {"fish",  "NEW_PA23R_BarraMundi_Raw.png", {58, 65}, 9, "", Look::Hidden, jiggles({2, 3}, .5f)},
              {"fried fish", "NEW_PA23R_BarraMundi_Fry.png", Middle, 9, "fish", Look::Clear}},
    .shows = {{0, emit("smoke")},
              {506, sound("soft fry_level 1.mp3") + appear("oil") + brown("fish", "fried fish")},
              {508, sound("impact fry_level 2.mp3") + cook("spaghetti", "bolognese", {.1f}, {.6f}) + ShowSteps{{Do::FadeOut, "cheese", {}, {.4f}}}}}};

// ---- On the front table ----

const CookerRow soupPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {511},
    .places = {{.id = 22, .chef = {290, 14}, .facing = 2, .picture = "NEW_FT23_SoupPot_1.png", .at = {198, -48}, .z = 50, .anchor = {.5f, 0},
                .tick = {198, 55}, .bubble = {196, 95}, .ring = {143, 89}, .finger = {198, 53}}},
    .parts = {{"",    "", {93, 131}, 0, "", Look::Shown, plays("NEW_FT23_SoupFrame_%d.png", 1, 16, .1f)},
              {"rim", "NEW_FT23_SoupPot_2.png", Middle, 5},
              {"",    "FT17_CookerSmoke.plist", {90, 136}, -1, "rim"}},
    .shows = {{511, sound("soup boil_level 2.mp3")}}};

// Most of it lies below the screen's edge.
const CookerRow deepFryer{
    .item = 1007, .dishes = {512},
    .places = {{.id = 29, .chef = {525, 17}, .facing = 1, .picture = "NEW_FT23_DeepFryer_1.png", .at = {366, -11}, .z = 50,
                .tick = {455, 75}, .bubble = {427, 67}, .ring = {363, 77}, .stock = {{391, 65}, {471, 65}},
                .taps = {322, 0, 204, 120}, .finger = {452, 68}}},
    .parts = {{"oil", "", {424, 61}, 50, "kitchen", Look::Shown, plays("NEW_FT23_FryerOil_%d.png", 1, 16, .1f)},
              oilBubbles(),
              fryingBubbles(2),
              {.name = "fish", .picture = "NEW_PA23R_FishAndChips_Raw_{piece1}.png", .at = {50, 10}, .z = 1, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 2}, .2f, 3), .corner = true, .pivots = {{.3f, .3f}, {.5f, .5f}, {.6f, .8f}}},
              {"fried fish", "NEW_PA23R_FishAndChips_Fry_{piece1}.png", Middle, 1, "fish", Look::Clear},
              {"front", "NEW_FT23_DeepFryer_2.png", {}, 51, "here"},
              {"smoke", "FT23_FryerSmoke.plist", {211, 206}, -1, "front", Look::Stopped}},
    .shows = {{512, sizzle() + cook("fish", "fried fish", {.3f}, {.4f}) + comeUp("fish", {.2f}, {.5f}) + clearUp("fish", 100, {.2f}, {.3f})}}};

// Builds the show for a dish that swims in the karahi's oil; the chiko roll (510) and the John
// Dory (513) differ only in the two part names they pass. It also names "oil" and "foam" itself,
// so it suits only a cooker whose parts include both; the frying pan has oil but no foam. It runs
// while the karahi table is being built, not each time something is fried, and must be declared
// before that table. Both callers pass string literals, which live as long as the program, so a
// view kept in the steps stays valid.
ShowSteps fryInOil(std::string_view raw, std::string_view fried) {
    // The oil has to appear because the raw part hangs on it and it starts hidden; the foam hangs
    // there too and starts stopped, so it gets an emit. For the roll the chain ends in
    // cook("roll", "fried roll"), comeUp("roll") and clearUp("roll"): the last two get the raw
    // name alone, since the fried part is attached to the raw one and the two belong together.
    // Smoke is left out, as the karahi's entry for key 0 already emits it. The deep fryer needs no
    // appear step, because its oil is shown from the start.
    return sound("pan deep fry_level 1.mp3") + appear("oil") + emit("foam") + cook(raw, fried, {.2f}, {.6f}) + comeUp(raw, {.2f}, {.4f}) + clearUp(raw, 100, {}, {.3f});
}

// The toast soaks up its oil.
const CookerRow karahi{
    .item = 1004, .dishes = {518, 513, 510, 509},
    .places = {{.id = 23, .chef = {680, 34}, .facing = 1, .picture = "NEW_FT23_DeepPan_1.png", .at = {770, 185}, .z = 52, .anchor = {1, 1},
                .tick = {657, 86}, .bubble = {650, 90}, .ring = {623, 57}, .stock = {{621, 83}, {691, 83}}, .finger = {656, 76}},
               {.id = 24, .chef = {825, 34}, .facing = 1, .picture = "NEW_FT23_DeepPan_1.png", .at = {936, 185}, .z = 52, .anchor = {1, 1},
                .tick = {815, 77}, .bubble = {820, 90}, .ring = {783, 57}, .stock = {{781, 84}, {851, 84}}, .opensAt = 3}},
    .parts = {{"rim",   "NEW_FT23_DeepPan_2.png", Middle, 50},
              {"smoke", "FT17_CookerSmoke.plist", {66, 54}, -1, "rim", Look::Stopped},
              {"oil",   "", {76, 72}, 2, "", Look::Hidden, PanOil},
              oilBubbles(49),
              {.name = "foam", .picture = "FT18_OilBubble.plist", .z = 49, .on = "oil", .look = Look::Stopped, .clipped = true},
              {.name = "fillet", .picture = "NEW_JhonDoryFillets_Raw_{piece1}.png", .at = {10, -5}, .z = 2, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 2}, .2f, 3), .corner = true, .pivots = {{.3f, .5f}, {.6f, .7f}}},
              {"fried fillet", "NEW_JhonDoryFillets_Fry_{piece1}.png", Middle, 2, "fillet", Look::Clear},
              {.name = "roll", .picture = "NEW_PA23R_ChikoRoll_Raw_{piece1}.png", .at = {10, -5}, .z = 2, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({1, 2}, .2f, 3), .corner = true, .pivots = {{.4f, .4f}, {.6f, .7f}}},
              {"fried roll", "NEW_PA23R_ChikoRoll_Fry_{piece1}.png", Middle, 2, "roll", Look::Clear},
              {"butter", "AvocadoToast_Oil.png", {76, 60}, 2, "", Look::Hidden},
              {.name = "bread", .at = {76, 60}, .z = 2, .look = Look::Hidden, .idle = jiggles({3, 3}, .5f)},
              {.name = "layer", .picture = "AvocadoToastRaw_{piece1}.png", .z = 2, .on = "bread", .count = 4},
              {"toast", "AvocadoToastFry_{piece1}.png", Middle, 2, "layer", Look::Clear},
              {"noodles", "", {75, 71}, 2, "", Look::Hidden, plays("FT23_DeepPanNoodles_%d.png", 1, 14, .1f)},
              {.name = "chicken", .picture = "PA23R_ChickenPermigiana_Raw_{piece1}.png", .z = 2, .on = "noodles", .idle = jiggles({2, 2}, .3f), .count = 3},
              {"parmigiana", "PA23R_ChickenPermigiana_Fry_{piece1}.png", Middle, 2, "chicken", Look::Clear}},
    .shows = {{0, emit("smoke")},
              {509, sound("soft boil_level 1.mp3") + brown("noodles", "parmigiana") + ShowSteps{{Do::FadeIn, "noodles", {}, {.3f}, {100}}}},
              {510, fryInOil("roll", "fried roll")},
              {513, fryInOil("fillet", "fried fillet")},
              {518, sound("soft fry_level 1.mp3") + brown("bread", "toast") +
                        ShowSteps{{Do::Appear, "butter"}, {Do::Scale, "butter", {}, {.8f}, {0, 0}}, {Do::FadeOut, "butter", {}, {.8f}}}}}};

// A full glass sparkles and gets its slice of lemon.
const PourerRow bottle{
    .item = 1006, .dishes = {514}, .whileBusy = WhileBusy::ToSource,
    .source = {.id = 30, .chef = {977, 58}, .facing = 1, .picture = "NEW_FT23_Juice_1.png", .at = {1080, 52}, .z = 50, .anchor = {.5f, 0},
               .tick = {1098, 130}, .ring = {1103, 87}, .finger = {1092, 175}},
    .glasses = {{.id = 31, .chef = {977, 58}, .facing = 1, .picture = "NEW_PA23R_LemonBarleyWater_1.png", .at = {988, 113}, .z = 52,
                 .anchor = {.5f, 0}, .tick = {991, 155}, .finger = {988, 163}},
                {.id = 32, .chef = {977, 58}, .facing = 1, .picture = "NEW_PA23R_LemonBarleyWater_1.png", .at = {1043, 142}, .z = 52,
                 .anchor = {.5f, 0}, .tick = {1045, 184}, .opensAt = 3}},
    .parts = {{"",      "NEW_FT23_Juice_2.png", Middle, 1},
              {"water", "NEW_FT23_Juice_3.png", Middle, 1},
              {"",      "FT23_Drink_Bottle.plist", {83, 39}, 0, "water"},
              {"",      "NEW_FT23_Juice_4.png", Middle, 1},
              {"",      "NEW_FT23_Juice_5.png", Middle, -1}},
    .glassParts = {{.name = "drink", .picture = "NEW_PA23R_LemonBarleyWater_2.png", .z = 51, .look = Look::Ready, .gauge = true},
                   {"", "FT23_Drink_Glass.plist", {25, 35}, 51, "", Look::Ready},
                   {"", "NEW_FT23Glass_TopLemon.png", {31, 40}, 51, "", Look::Ready},
                   {"", "NEW_PA23R_LemonBarleyWater_3.png", Middle, 51},
                   {"", "NEW_PA23R_LemonBarleyWater_4.png", Middle, -1}},
    .pourShow = sound("tea pour_level 1.mp3"),
    .glassShow = {{Do::Appear, "drink"}, {Do::Fill, "drink"}},
    .fill = Fill::InTurn, .noSpace = {1000, 162}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 33, .chef = {954, 174}, .facing = 2, .picture = "NEW_FT23_Common_StoragePlate.png", .at = {903, 273}, .z = 11,
                .tick = {903, 273}, .rear = true},
               {.id = 34, .chef = {954, 174}, .facing = 2, .picture = "NEW_FT23_Common_StoragePlate.png", .at = {1010, 266}, .z = 10,
                .tick = {1010, 266}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// The columns are raw id, name, place on the shelf, where the chef stands, the way he faces, and
// an optional dish. Only raw 63 fills the last one: it gives dish 503 directly, which is why no
// cooker lists 503. Ids must match the raws and recipes in menu.cpp. Every dish that opens within
// the truck's levels finds its ingredients here, such as 64 and 58 for dish 508. Raws 52, 55, 57,
// 59, 60 and 62 are absent because only never() dishes use them; bringing back 509, for instance,
// would also need a place for raw 59.
const ShelfRow shelf{.raws = {
    {51, "Fish", {58, 480}, {280, 43}, 2},
    {53, "Meat", {52, 342}, {280, 43}, 2},
    {54, "Dough Flats", {178, 493}, {280, 43}, 2},
    {56, "Vegetables", {186, 369}, {280, 43}, 2},
    {58, "Cheese", {1074, 492}, {968, 183}, 1},
    {61, "Shrimp", {1066, 383}, {968, 183}, 1},
    {63, "Fairy Bread", {188, 222}, {280, 43}, 2, 503},  // ready to be served
    {64, "Noodles", {860, 372}, {919, 197}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen23{
    .truck = 23,
    .chefAt = {710, 98}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck23_BGBack.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck23_BG.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck23_BGFrontTop2.png", {568, 320}, 11},
                {"", "RA_NEW_PATruck23_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {804, 177}, .facing = 1, .picture = "NEW_PATruck23_Dustbeen.png", .at = {806, 233}, .z = 10,
                .anchor = {.5f, 0}, .tick = {813, 272}, .rear = true},
    .stations = {oven, grill, soupPot, bottle, karahi, deepFryer, fryingPan, storage, shelf},
    .customerTapsAbove = 395,
    .uncountedDishes = {514},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
