// Truck 20, South Africa: a braai, iron pots and a jug of Dom Pedro. The soup and the jug start with a tap.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// The doors are open when nothing bakes.
const CookerRow oven{
    .item = 1005, .dishes = {503, 504, 508, 512},
    .places = {{.id = 27, .chef = {682, 149}, .facing = 2, .picture = "NEW_FT20_Oven_1_2.png", .at = {552, 207}, .z = 14,
                .tick = {550, 209}, .bubble = {538, 212}, .ring = {537, 190}, .stock = {{550, 229}, {530, 182}}, .rear = true,
                .finger = {543, 201}},
               {.id = 28, .chef = {549, 95}, .facing = 1, .picture = "NEW_FT20_Oven_2_2.png", .at = {657, 236}, .z = 14,
                .tick = {662, 238}, .bubble = {666, 235}, .ring = {663, 221}, .stock = {{660, 260}, {647, 215}}, .opensAt = 3, .rear = true}},
    .parts = {{"embers",    "NEW_FT20_OvenBackLight_{place1}.png", {2, -3}, 11, "here", Look::Clear},
              {"light",     "NEW_FT20_OvenLight.png", {-14, -2}, 14, "here", Look::Clear},
              ovenSmoke({62, 59}),
              {"rack",      "", {-25, 2}, 12, "here"},
              {"lasagna",   "NEW_PA20R_Lasagna_Plate.png", Middle, 0, "rack", Look::Hidden},
              {"raw lasagna", "NEW_PA20R_Lasagna_Raw.png", Middle, 0, "lasagna"},
              {"",          "NEW_PA20R_Lasagna_Shadow.png", Middle, -1, "raw lasagna"},
              {"baked lasagna", "NEW_PA20R_Lasagna_Fry.png", Middle, 0, "raw lasagna", Look::Clear},
              {"camembert", "Camembert_Plate.png", Middle, 0, "rack", Look::Hidden},
              {.picture = "Camembert_Fry_{piece1}.png", .on = "camembert", .count = 3},
              {"vetkoek",   "NEW_FT20_DessertVetkoek_Plate.png", Middle, 0, "rack", Look::Hidden},
              {"",          "NEW_FT20_DessertVetkoek_Raw.png", Middle, 0, "vetkoek"},
              {"baked vetkoek", "NEW_FT20_DessertVetkoek_Fry.png", Middle, 0, "vetkoek", Look::Clear},
              {"bobotie",   "FT20_Bobotie_Plate.png", Middle, 0, "rack", Look::Hidden},
              {"",          "FT20_Bobotie_Raw.png", Middle, 0, "bobotie"},
              {"baked bobotie", "FT20_Bobotie_Fry.png", Middle, 0, "bobotie", Look::Clear},
              {"",          "NEW_FT20_Oven_{place1}_1.png", {}, 14, "here", Look::Locked},
              {"",          "NEW_FT20_OvenLock.png", {-10, 0}, 14, "here", Look::Locked}},
    .shows = {{0, bake("NEW_FT20_Oven_{place1}_1.png", {.9f})},
              {503, brown("lasagna", "baked lasagna")},
              {504, appear("camembert")},
              {508, brown("vetkoek", "baked vetkoek")},
              {512, brown("bobotie", "baked bobotie")}}};

// One pulse serves all the food on this grill: the boerewors, the satay and the chicken name it,
// so a change here moves the three alike. The grilled pictures carry no pulse of their own,
// because each lies on its raw picture and goes along with it. The two factors lean opposite ways,
// 1.01 and .99, one per cent to either side of full size, so the food swells one way while it
// shrinks the other. Being constexpr, the value is fixed before the grill row below is built from
// it.
constexpr Idle Sizzles = pulses({1.01f, .99f}, .2f);

// Parts with .place belong to just one of the two places. "grate" and "middle" are each given
// twice, once per place, so the rows after them can say .on = "middle" and fit both. These anchors
// hang on "kitchen" and so use kitchen positions: {567, 349} for the place at {564, 350}, {672,
// 368} for the one at {673, 367}. Move a place and its anchors, tick, bubble, ring and stock
// points have to move too. The show under 0 belongs to no single dish and holds the sound and
// flames they share. The two .pieces offsets lay one picture down twice.
const CookerRow grill{
    .item = 1001, .dishes = {502, 517, 515},
    .places = {{.id = 20, .chef = {741, 168}, .facing = 2, .picture = "NEW_FT20_Grill_1_1.png", .at = {564, 350},
                .tick = {570, 350}, .bubble = {564, 350}, .ring = {530, 345}, .stock = {{536, 364}, {590, 340}}, .rear = true,
                .finger = {571, 347}},
               {.id = 21, .chef = {557, 133}, .facing = 1, .picture = "NEW_FT20_Grill_1_2.png", .at = {673, 367},
                .tick = {670, 370}, .bubble = {673, 366}, .ring = {650, 380}, .stock = {{640, 380}, {700, 358}}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "NEW_FT20_Grill_1_11.png", .z = 13, .idle = glows(255, 0, 1), .place = 0},
              {.picture = "NEW_FT20_Grill_1_22.png", .z = 13, .idle = glows(255, 0, 1), .place = 1},
              {.name = "grate", .picture = "NEW_FT20_Grill_2_1.png", .at = {569, 344}, .z = 13, .on = "kitchen", .place = 0},
              {.name = "grate", .picture = "NEW_FT20_Grill_2_2.png", .at = {670, 365}, .z = 13, .on = "kitchen", .place = 1},
              {.picture = "FT18GrillWhite.plist", .z = -1, .on = "grate", .clipped = true},
              {.name = "middle", .at = {567, 349}, .z = 14, .on = "kitchen", .place = 0},
              {.name = "middle", .at = {672, 368}, .z = 14, .on = "kitchen", .place = 1},
              {.name = "boerewors", .picture = "NEW_FT20_BBQBoerewors_Raw.png", .on = "middle", .look = Look::Hidden, .idle = Sizzles,
               .pieces = {{20, 4}, {-18, -5}}},
              {"grilled boerewors", "NEW_FT20_BBQBoerewors_Fry.png", Middle, 0, "boerewors", Look::Clear},
              {.name = "satay", .picture = "FT20_Satay_Raw.png", .on = "middle", .look = Look::Hidden, .idle = Sizzles, .pieces = {{20, 4}, {-18, -5}}},
              {"grilled satay", "FT20_Satay_Fry.png", Middle, 0, "satay", Look::Clear},
              {"chicken", "NEW_FT20_FriedChicken_Raw.png", {-3, 1}, 0, "middle", Look::Hidden, Sizzles},
              {"grilled chicken", "NEW_FT20_FriedChicken_Fry.png", Middle, 0, "chicken", Look::Clear},
              {"flames",  "GrillYellowTop.plist", {3, 5}, 1, "middle", Look::Stopped}},
    .shows = {{0, sound("bbq_level 1.mp3") + emit("flames")},
              {502, brown("boerewors", "grilled boerewors")},
              {515, brown("satay", "grilled satay")},
              {517, brown("chicken", "grilled chicken")}}};

// Adds three groups of steps into one show for dishes 506 and 516, which differ just in the parts
// they name. Both names have to match parts of the fryer below: the raw one starts hidden and the
// fried one starts clear on top of it. Each pair of times is a start and a length, so the raw food
// comes up from .2 to .6, while the cooking runs from .2 to .8 and outlasts the rise. The
// arguments are views that own no text, so pass literals, which live as long as the program.
ShowSteps fryInOil(std::string_view raw, std::string_view fried) { return comeUp(raw, {.2f}, {.4f}) + clearUp(raw, 100, {}, {.4f}) + cook(raw, fried, {.2f}, {.6f}); }

// The pictures of its baskets overlap. The oil always simmers, and foams when something is in it.
const CookerRow fryer{
    .item = 1007, .dishes = {506, 516},
    .places = {{.id = 32, .chef = {544, 123}, .facing = 2, .picture = "NEW_F20_Fryer_1.png", .at = {436, 308}, .z = 13,
                .tick = {435, 327}, .bubble = {440, 327}, .ring = {422, 328}, .stock = {{403, 350}, {454, 316}}, .rear = true,
                .taps = {386, 262, 110, 105}, .finger = {433, 327}},
               {.id = 33, .chef = {440, 87}, .facing = 2, .picture = "NEW_F20_Fryer_1.png", .at = {328, 275}, .z = 13,
                .tick = {328, 293}, .bubble = {322, 295}, .ring = {311, 290}, .stock = {{300, 316}, {348, 283}}, .opensAt = 3, .rear = true,
                .taps = {278, 229, 108, 105}}},
    .parts = {{"oil",   "", {105, 85}, 1, "", Look::Shown, plays("NEW_PA20R_FryerOil_%d.png", 1, 16, .1f)},
              oilBubbles(10),
              {.name = "foam", .picture = "FT18_OilBubble.plist", .z = 10, .on = "oil", .look = Look::Stopped, .clipped = true},
              {.name = "koeksister", .picture = "NEW_FT20_Koeksisters_Raw.png", .z = 1, .look = Look::Hidden, .idle = jiggles({1, 2}, .2f),
               .pieces = {{119, 81}, {88, 72}}},
              {"fried koeksister", "NEW_FT20_Koeksisters_Fry.png", Middle, 1, "koeksister", Look::Clear},
              {.name = "corn dog", .picture = "NEW_FT20_CornDogs_Raw.png", .z = 1, .look = Look::Hidden, .idle = jiggles({1, 1}, .2f),
               .pieces = {{119, 81}, {88, 72}}},
              {"fried corn dog", "NEW_FT20_CornDogs_Fry.png", Middle, 1, "corn dog", Look::Clear},
              {"rim",   "NEW_F20_Fryer_2.png", Middle, 13},
              {"smoke", "FT17_CookerSmoke.plist", {96, 80}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("deep fry_level 1.mp3") + emit("smoke") + emit("foam", {}, {.8f})},
              {506, fryInOil("koeksister", "fried koeksister")},
              {516, fryInOil("corn dog", "fried corn dog")}}};

// ---- On the front table ----

// The jug leaves its shadow behind, and pours from behind the glasses.
const PourerRow jug{
    .item = 1006, .dishes = {518},
    .source = {.id = 29, .chef = {241, 1}, .facing = 2, .picture = "NEW_FT20_JuicerPot_1.png", .at = {72, 138}, .z = 50,
               .tick = {76, 153}, .ring = {74, 131}, .finger = {81, 151}},
    .glasses = {{.id = 30, .chef = {293, 45}, .facing = 2, .picture = "NEW_FT20_JuiceGlass_1.png", .at = {178, 209}, .z = 13,
                 .tick = {180, 205}, .rear = true},
                {.id = 31, .chef = {293, 45}, .facing = 2, .picture = "NEW_FT20_JuiceGlass_1.png", .at = {242, 235}, .z = 15,
                 .tick = {247, 230}, .opensAt = 3, .rear = true}},
    .parts = {{"shadow", "NEW_FT20_JuicerPot_4.png", Middle, -1},
              {"drink",  "NEW_FT20_JuicerPot_2.png"},
              {"",       "NEW_FT20_JuicerPot_3.png"}},
    .glassParts = {{"", "NEW_FT20_JuiceGlass_2.png", Middle, 12},
                   {.name = "drink", .picture = "NEW_FT20_JuiceGlass_3.png", .z = 12, .look = Look::Ready, .gauge = true},
                   {"", "NEW_FT20_JuiceGlass_4.png", Middle, 13}},
    .show = {{Do::Vanish, "shadow"}},
    .pourShow = {{Do::Sound, "tea pour_level 1.mp3", {0, .2f}, {1, -.2f}},
                 {Do::Layer, "", {}, {}, {12}},           {Do::Layer, "", Whole, {}, {50}},
                 {Do::Move, "drink", {}, Whole, {5, 5}},  {Do::Move, "drink", Whole, {}, {-5, -5}}},
    .glassShow = appear("drink") + ShowSteps{{Do::Fill, "drink"}},
    .fill = Fill::InTurn, .noSpace = {77, 153}, .spout = {-81, 29}, .tilt = 46, .lessonTime = 2};

// With Feed::Tap nothing is laid in from the shelf, so the place has no .stock points, unlike
// those of the karahi and the pan. The soup frames are Look::Shown and the smoke is not
// Look::Stopped, so both run before any tap and the show for 501 has to add just the hum. That is
// also why the smoke needs no name here: no step calls for it. The anchor {.5f, 0} puts the middle
// of the pot's bottom edge at {1076, 60}, so a taller picture would grow upwards from there, and
// the tick at {1075, 133} would need a new height.
const CookerRow soupPot{
    .item = 1002, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 22, .chef = {941, 33}, .facing = 1, .picture = "NEW_FT20_SoupPot_1.png", .at = {1076, 60}, .z = 50, .anchor = {.5f, 0},
                .tick = {1075, 133}, .bubble = {1077, 177}, .ring = {1038, 107}, .finger = {1075, 175}}},
    .parts = {{"",    "", {77, 108}, 0, "", Look::Shown, plays("NEW_FT20_Soup_Frame_%d.png", 1, 22, .1f)},
              {"rim", "NEW_FT20_SoupPot_2.png", Middle, 5},
              {"",    "FT17_CookerSmoke.plist", {78, 97}, -1, "rim"}},
    .shows = {{501, hum("soup boil_level 2.mp3")}}};

// Each dish has its own hidden base: "curry" for 505, "mince" for 507, "oil" for 511 and "broth"
// for 513. The raw food lies on its base without being hidden itself, so it turns up with it.
// Fried lobster lies on the raw and covers it, but stewed meat lies beside the raw meat on the
// curry with other pivots, so 505 must fade "meat" out, from .3 to .5, or both would stay in view.
// Without .count the pivots give the number of pieces: thirteen for the lobster, five for the
// meat. Sounds differ by dish, so show 0 has just the smoke.
const CookerRow karahi{
    .item = 1003, .dishes = {505, 507, 511, 513},
    .places = {{.id = 23, .chef = {726, 0}, .facing = 1, .picture = "NEW_FT20_DeepPan_1.png", .at = {670, 0}, .z = 50, .anchor = {.5f, 0},
                .tick = {665, 95}, .bubble = {670, 100}, .ring = {625, 70}, .stock = {{670, 78}, {670, 125}}, .finger = {668, 93}},
               {.id = 24, .chef = {726, 0}, .facing = 1, .picture = "NEW_FT20_DeepPan_1.png", .at = {830, 0}, .z = 50, .anchor = {.5f, 0},
                .tick = {825, 95}, .bubble = {830, 100}, .ring = {810, 54}, .stock = {{835, 78}, {835, 125}}, .opensAt = 3}},
    .parts = {{"",      "NEW_FT20_DeepPanStove.png", Middle, -1},
              {"curry", "", {74, 111}, 1, "", Look::Hidden, plays("PA20R_BunnyChow_Frame_%d.png", 1, 16, .1f)},
              {.name = "meat", .picture = "PA20R_BunnyChow_Raw_{piece1}.png", .at = {-8, -20}, .z = 1, .on = "curry", .idle = jiggles({0, 1}, .3f, 10),
               .corner = true, .pivots = {{.5f, .5f}, {.6f, .6f}, {.6f, .5f}, {.2f, .4f}, {.5f, .3f}}},
              {.name = "stewed meat", .picture = "PA20R_BunnyChow_Fry_{piece1}.png", .at = {-8, -20}, .z = 1, .on = "curry", .look = Look::Clear,
               .idle = jiggles({0, 1}, .3f, 10), .corner = true, .pivots = {{.5f, .6f}, {.6f, .5f}, {.2f, .4f}, {.5f, .2f}, {.5f, .5f}}},
              {"mince", "", {74, 108}, 1, "", Look::Hidden, plays("NEW_PA20R_VetkoekNCurryMince_Frame_%d.png", 1, 16, .1f)},
              {"oil",   "", {75, 108}, 1, "", Look::Hidden, plays("PA20R_DeepPanOil_%d.png", 1, 16, .1f)},
              fryingBubbles(10),
              {.name = "lobster", .picture = "FT20_LobsterPoutine_Raw_{piece1}.png", .at = {7, 0}, .z = 1, .on = "oil", .idle = jiggles({1, 1}, .3f, 10),
               .corner = true, .pivots = {{.9f, .6f}, {.6f, .2f}, {.5f, .2f}, {.2f, .2f}, {.3f, .4f}, {.5f, .2f}, {.7f, .5f},
                                          {.7f, .5f}, {.2f, .4f}, {.4f, .4f}, {.4f, .6f}, {.3f, .8f}, {.4f, .7f}}},
              {"fried lobster", "FT20_LobsterPoutine_Fry_{piece1}.png", Middle, 1, "lobster", Look::Clear},
              {"broth", "", {72, 106}, 1, "", Look::Hidden, plays("NEW_PA20R_Fufu_%d.png", 1, 16, .1f)},
              {.picture = "FT18_OilBubble.plist", .z = 10, .on = "broth", .clipped = true},
              {.name = "fufu", .picture = "NEW_PA20R_Fufu_Raw_{piece1}.png", .at = {}, .z = 1, .on = "broth", .idle = jiggles({1, 2}, .2f),
               .corner = true, .count = 3},
              {"boiled fufu", "NEW_PA20R_Fufu_Fry_{piece1}.png", Middle, 1, "fufu", Look::Clear},
              {"rim",   "NEW_FT20_DeepPan_2.png", Middle, 50},
              {"smoke", "FT17_CookerSmoke.plist", {70, 100}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {505, sound("soft boil_level 1.mp3") + cook("curry", "stewed meat", {.3f}, {.2f}) + ShowSteps{{Do::FadeOut, "meat", {.3f}, {.2f}}}},
              {507, sound("soft boil_level 1.mp3") + appear("mince")},
              {511, sound("pan deep fry_level 1.mp3") + emit("bubbles") + comeUp("lobster", {}, {.4f}) + clearUp("lobster", 100, {}, {.2f}) + cook("oil", "fried lobster", {.3f}, {.3f})},
              {513, sound("soft boil_level 1.mp3") + cook("broth", "boiled fufu", {.2f}, {.4f}) + ShowSteps{{Do::FadeIn, "broth", {.1f}, {.2f}, {150, 0}}}}}};

// Dishes 509 and 514 both begin with this, while the rice of 510 leaves it out and so never brings
// up the pan's oil, which starts hidden. The oil appears at once and stays whole until .3. Then it
// shrinks for .4 and fades for .3, so it is gone at .6, before the shrinking would end at .7; a
// fade longer than .4 would leave a small patch of oil standing in the pan. The steps know the oil
// just by its name, so renaming that part in the row below means renaming it in all three steps
// here.
const ShowSteps oilSoaksIn{{Do::Appear, "oil"}, {Do::Scale, "oil", {.3f}, {.4f}, {.5f, .5f}}, {Do::FadeOut, "oil", {.3f}, {.3f}}};

// The anchor {1, 1} pins the top right corner of the picture, so the pan lies to the left of and
// below .at: the first tick, at {280, 75}, is 115 left of and 80 below {395, 155}. The "fried
// pork" row has no .count, yet its picture uses {piece1}, since it lies on each of the two pieces
// of "pork" and takes the number from there. Rows that need .corner or .count name all their
// fields, because C++ allows no mix of named and positional values in one brace list, and the
// names must keep the order of the type's fields.
const CookerRow fryingPan{
    .item = 1004, .dishes = {514, 510, 509},
    .places = {{.id = 25, .chef = {402, 4}, .facing = 1, .picture = "NEW_FT20_FryingPan_1.png", .at = {395, 155}, .z = 50, .anchor = {1, 1},
                .tick = {280, 75}, .bubble = {280, 75}, .ring = {240, 32}, .stock = {{260, 62}, {300, 102}}, .finger = {279, 74}},
               {.id = 26, .chef = {402, 4}, .facing = 1, .picture = "NEW_FT20_FryingPan_1.png", .at = {564, 155}, .z = 50, .anchor = {1, 1},
                .tick = {450, 75}, .bubble = {450, 75}, .ring = {417, 30}, .stock = {{422, 63}, {470, 97}}, .opensAt = 3}},
    .parts = {{"rice",  "PA20R_RiceMeal_Raw.png", {86, 64}, 1, "", Look::Hidden, jiggles({0, 1}, .25f)},
              {"fried rice", "PA20R_RiceMeal_Fry.png", Middle, 1, "rice", Look::Clear},
              {"oil",   "", {86, 66}, 1, "", Look::Hidden, plays("NEW_PA20R_PanOil_%d.png", 1, 16, .1f)},
              {.name = "pork", .picture = "NEW_PA20R_PorkTenderloin_Raw_{piece1}.png", .at = {20, 20}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f), .corner = true, .count = 2},
              {"fried pork", "NEW_PA20R_PorkTenderloin_Fry_{piece1}.png", Middle, 1, "pork", Look::Clear},
              {.name = "chicken", .picture = "NEW_PA20R_TavukPirzolaTarifi_Raw.png", .at = {35, 23}, .z = 1, .look = Look::Hidden,
               .idle = jiggles({1, 1}, .2f), .corner = true},
              {"fried chicken", "NEW_PA20R_TavukPirzolaTarifi_Fry.png", Middle, 1, "chicken", Look::Clear},
              {"rim",   "NEW_FT20_FryingPan_2.png", Middle, 10},
              {"smoke", "FT17_CookerSmoke.plist", {86, 66}, -1, "rim", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("smoke")},
              {509, oilSoaksIn + brown("chicken", "fried chicken")},
              {510, brown("rice", "fried rice")},
              {514, oilSoaksIn + cook("pork", "fried pork", {.2f}, {.4f})}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 34, .chef = {886, 178}, .facing = 2, .picture = "NEW_FT20_Common_StoragePlate.png", .at = {841, 270}, .z = 9,
                .tick = {837, 275}, .rear = true},
               {.id = 35, .chef = {974, 195}, .facing = 1, .picture = "NEW_FT20_Common_StoragePlate.png", .at = {929, 277}, .z = 9,
                .tick = {926, 280}, .opensAt = 2, .rear = true}},
    .fit = 70, .swappedFit = 70};

// Each row gives the raw's number, its label, where it lies, where the chef stands to take it and
// which way he faces. Raws that lie close together share a standing point, such as {312, 62} for
// the four on the left. The numbers are used again in the lesson of the table below: dish 516 is
// taught with 53 and 58 from this shelf and then 1007, the fryer, so dropping or renumbering
// either row breaks that lesson. The table reads this row and the stations above, and constants in
// one file are built from top to bottom, so it has to stay last.
const ShelfRow shelf{.raws = {
    {51, "Chicken", {186, 494}, {312, 62}, 2},
    {53, "Sausage", {60, 473}, {312, 62}, 2},
    {54, "Veg Masala", {176, 367}, {312, 62}, 2},
    {56, "Rice", {45, 356}, {312, 62}, 2},
    {57, "Bread", {799, 392}, {865, 165}, 1},
    {58, "Cheese", {1083, 500}, {978, 191}, 1},
    {59, "Vetkoek", {1033, 269}, {978, 191}, 1},
    {60, "Dough", {917, 405}, {961, 206}, 1},
    {61, "Meat", {1085, 377}, {978, 191}, 1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen20{
    .truck = 20,
    .chefAt = {696, 114}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck20_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck20_BGFloor.png", {568, 320}, 8},
                {"", "RA_NEW_PATruck20_BG.png", {568, 320}, 10},
                {"", "NEW_F20_Oven_Back.png", {589, 215}, 11},
                {.picture = "NEW_FT20_Grill_Base.png", .at = {620, 345}, .z = 12, .item = 1001, .fromLevel = 1},
                {"", "RA_NEW_PATruck20_BGFrontTop.png", {568, 320}, 50}},
    .dustbin = {.id = 5, .chef = {795, 180}, .facing = 2, .picture = "NEW_PATruck20_Dustbeen.png", .at = {735, 221}, .z = 9,
                .anchor = {.5f, 0}, .tick = {744, 256}, .rear = true},
    .stations = {oven, grill, jug, soupPot, karahi, fryer, fryingPan, storage, shelf},
    .customerTapsAbove = 395,
    .lessons = {{516, {53, 58, 1007, 1007, ServeStep}}},
    .wording = Wording::Middle};

// clang-format on

}  // namespace game
