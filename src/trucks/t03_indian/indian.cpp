// Truck 3, Indian: many dishes go through two machines, from the boards to the kadai or the cooker, and from
// there to the places where they are put together. Rice, rajma and roti are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the front table ----

// There is always some, or it is being made.
const CookerRow sambharPot{
    .item = 1001, .feed = Feed::Tap, .dishes = {503},
    .places = {{.id = 14, .chef = {270, 39}, .facing = 1, .picture = "FT3_SambharStove.png", .at = {82, 44}, .z = 55,
                .anchor = {.5f, 0}, .tick = {77, 157}, .bubble = {103, 177}, .ring = {70, 201}, .finger = {82, 164}}},
    .parts = {{"", "FT3_SambharKadaiBack.png", Middle, 1},
              {"", "", {76, 133}, 2, "", Look::Shown, plays("FT3SambharFrame%d.png", 1, 26, .1f)},
              {"", "FT3_SambharKadaiFront.png", Middle, 3},
              flame({79, 72}, 4),
              {.name = "spoon", .picture = "FT3_SambharKadaiSpoon.png", .at = {44, 149}, .z = 5, .anchor = {1, 0}},
              {"", "DhosaPanParticle.plist", {82, 131}, 10}},
    .shows = {{503, sound("soup boil_level 2.mp3") +
                        ShowSteps{{Do::Place, "spoon", {}, {}, {85, 125}}} + work("spoon", jiggles({20, 10}, 1, 5))}},
    .burns = false, .starts = Starts::ItselfFull, .lessonTime = .1f, .busyRefuses = true};

// The second pan opens at level 3 of item 1003, the same level at which the scenery in kitchen3
// changes from FT3PanStove1.png to FT3PanStove2.png. Both stove pictures bear the name "pan stove"
// that the pans stand on, so the levels and the name have to change together. Entry 0 in shows is
// no dish; it holds the sound and steam common to both. The shakes of 517 cancel out: 10 - 20 + 10
// = 0 across, -5 + 0 + 5 = 0 up, and 5 - 10 + 5 = 0 degrees. The roti is thus back in place at .6,
// just when "browned" starts to fade in.
const CookerRow dosaPans{
    .item = 1003, .dishes = {501, 517},
    .places = {{.id = 15, .chef = {321, 29}, .facing = 1, .picture = "FT3Pan.png", .at = {119, 100}, .z = 1,
                .tick = {246, 60}, .bubble = {256, 91}, .ring = {219, 104}, .stock = {{243, 47}}, .on = "pan stove", .finger = {260, 97}},
               {.id = 16, .chef = {418, 22}, .facing = 1, .picture = "FT3Pan.png", .at = {278, 92}, .z = 1,
                .tick = {411, 57}, .bubble = {422, 88}, .ring = {386, 100}, .stock = {{419, 42}}, .opensAt = 3, .on = "pan stove"}},
    .parts = {flame({65, 24}, -1),
              {"dosa",    "FT3DhosaFrame2.png", {65, 60}, 2, "", Look::Hidden},
              {"roti",    "FT3Roti1.png", {69, 53}, 2, "", Look::Hidden},
              {"risen",   "FT3Roti2.png", Middle, 1, "roti", Look::Clear},
              {"browned", "FT3Roti3.png", Middle, 2, "roti", Look::Clear},
              {"steam",   "DhosaPanParticle.plist", {71, 54}, 5, "", Look::Stopped}},
    .shows = {{0, sound("soft fry_level 1.mp3") + emit("steam")},
              {501, appear("dosa") + film("dosa", "FT3DhosaFrame%d.png", 2, 33, {}, {.8f})},
              {517, cook("roti", "risen", {.1f}, {.3f}) +
                        ShowSteps{{Do::FadeIn, "browned", {.6f}, {.4f}},
                                  {Do::Move, "roti", {}, {.2f}, {10, -5}},    {Do::Turn, "roti", {}, {.2f}, {5}},
                                  {Do::Move, "roti", {.2f}, {.2f}, {-20, 0}}, {Do::Turn, "roti", {.2f}, {.2f}, {-10}},
                                  {Do::Move, "roti", {.4f}, {.2f}, {10, 5}},  {Do::Turn, "roti", {.4f}, {.2f}, {5}}}}},
    .stockSize = 1};

// Serves the cooker dishes whose contents move. They all share the one part called "food", so its
// own picture, a rice frame, is just a placeholder until the film sets the right one. 511 does not
// come through here, since its "idli" part is a single still picture.
ShowSteps boil(std::string_view noise, std::string_view pictures) {
    // The part starts hidden, so without appear the film would run unseen. Each set must have
    // pictures numbered 1 to 26; at .1 second each, one round takes 2.6 seconds.
    return sound(noise) + appear("food") + work("food", plays(pictures, 1, 26, .1f));
}

// A When is a share of the cooking time plus a number of seconds, and the seconds may be negative
// to count back from that point. With 10 seconds of cooking, {.5f, -1.45f} starts at 5 - 1.45 =
// 3.55 and {1, -1.8f} at 10 - 1.8 = 8.2. The first start falls at or after zero only if cooking
// takes 2.9 seconds or more, which matters when cooking times are shortened.
ShowSteps letOffSteam(When from) {
    // The puff has no share, just seconds, so it lasts equally long in a slow cooker and a fast
    // one. Pictures 2 to 34 are 33 in number, about .02 second each. The same length goes to
    // appear and to film, so the part is hidden again as its last picture is reached.
    constexpr When puff{0, .68f};
    return rattle("lid", from) + appear("puff", from, puff) + film("puff", "FT3CookerSmoke%d.png", 2, 34, from, puff);
}

// The depths put the food inside the pot: back at 1, food and idli at 8, front at 9, lid at 11. A
// new food part has to lie between back and front. The two puffs of steam in entry 0 are for all
// six dishes, and each dish adds its own noise and contents; 515 and 525 look and sound the same.
// Each place lists three stock points to match stockSize, so raising that number calls for more
// points as well.
const CookerRow pressureCookers{
    .item = 1004, .dishes = {507, 509, 515, 513, 511, 525},
    .places = {{.id = 17, .chef = {572, 22}, .facing = 2, .picture = "FT3CookerStove.png", .at = {608, 77}, .z = 55,
                .tick = {610, 86}, .bubble = {611, 90}, .ring = {570, 97}, .stock = {{543, 88}, {606, 57}, {667, 84}}, .finger = {608, 77}},
               {.id = 18, .chef = {739, 25}, .facing = 2, .picture = "FT3CookerStove.png", .at = {795, 77}, .z = 55,
                .tick = {803, 93}, .bubble = {793, 86}, .ring = {750, 97}, .stock = {{735, 85}, {799, 56}, {859, 88}}, .opensAt = 3}},
    .parts = {{"",      "FT3CookerBack.png", Middle, 1},
              {"food",  "FT3RiceFrame1.png", {86, 103}, 8, "", Look::Hidden},
              {"idli",  "FT3CookerIdli.png", {86, 90}, 8, "", Look::Hidden},
              {"front", "FT3CookerFront.png", Middle, 9},
              flame({89, 56}, 1, "front"),
              {.name = "puff", .picture = "FT3CookerSmoke2.png", .at = {0, 30}, .z = 55, .on = "here", .look = Look::Hidden, .scale = {.4f, .4f}},
              {.name = "lid", .picture = "FT3CookerCap.png", .at = {0, 0}, .z = 11, .corner = true}},
    .shows = {{0, letOffSteam({.5f, -1.45f}) + letOffSteam({1, -1.8f})},
              {507, boil("soft boil_level 1.mp3", "FT3RiceFrame%d.png")},
              {509, boil("thick boil_level 2.mp3", "FT3RajmaFrame%d.png")},
              {511, sound("soft boil_level 1.mp3") + appear("idli")},
              {513, boil("thick boil_level 2.mp3", "FT3GajarHalwaFrame%d.png")},
              {515, boil("thick boil_level 2.mp3", "FT3ChickenChillyFrame%d.png")},
              {525, boil("thick boil_level 2.mp3", "FT3ChickenChillyFrame%d.png")}},
    .stockSize = 3};

// Gathiya and potato share these 15 points, measured within the kadai. The order counts for
// gathiya: its pieces come in .2 second apart, one after another down the list, so the last one
// starts 14 * .2 = 2.8 seconds after the first. As a vector, this is filled at startup in the
// order of definition, so it must stay above kadais, which reads it.
const std::vector<Vec2> inOil{{67, 102}, {68, 102}, {88, 109}, {86, 93}, {114, 96}, {106, 85}, {88, 77}, {109, 78},
                              {118, 86}, {83, 68}, {100, 68}, {67, 67}, {54, 68}, {55, 88}, {47, 84}};
// These points are measured from the skimmer, not the kadai, because the lifted parts hang on it
// and move along when it shakes. There are 15 here as in inOil, so as many pieces come out as were
// frying; change both lists together. They too must be defined before kadais.
const std::vector<Vec2> onSkimmer{{120, 47}, {137, 47}, {136, 35}, {117, 39}, {153, 42}, {111, 28}, {129, 23}, {151, 29},
                                  {138, 25}, {107, 22}, {121, 20}, {111, 36}, {147, 45}, {145, 23}, {132, 39}};

// The food fries until the skimmer has dipped in; then it lies on the skimmer, which shakes the oil off.
ShowSteps skim(std::string_view frying, std::string_view lifted, float dips, float since = 0) {
    // Dipping takes a tenth of the cooking time, and the lift follows at once. dips therefore has
    // to stay below .9, or nothing would be left of the cooking to show the lifted food. The
    // callers use .5 to .7.
    const When lifts{dips + .1f};
    // The second value of appear is a length, not an end, hence the subtraction. For jalebi, with
    // dips .6 and since .5, the food shows from .5 for .2, the skimmer dips from .6 to .7, and the
    // lifted one takes over at .7. Without subtracting since, the jalebi would still lie in the
    // oil after it had been lifted out. The lifted part needs no start of its own: it hangs on the
    // skimmer, which stays hidden until then.
    return appear(frying, {since}, {lifts.share - since}) + appear("dipping", {dips}, {.1f}) + appear("skimmer", lifts) + appear(lifted) +
           work("skimmer", jiggles({5, 5}, .3f, 5), lifts) + ShowSteps{{Do::Turn, "dipping", {dips}, {.1f}, {15}}};
}

// For food that is pressed into the oil as batter, with last as the number of the final picture:
// 44 for gathiya, 59 for jalebi. Potato and fafda go in whole and use skim alone. The batter is a
// separate part at depth 7, above the oil at 5, while the frying food starts below it at 4.
ShowSteps pipe(std::string_view batter, std::string_view pictures, int last) {
    // Piping takes the first half of the cooking, however many pictures there are. Jalebi relies
    // on this: it passes .5 as since to skim, so the frying ring appears just as the batter goes.
    // Changing the half here means changing that value too, or there would be a gap or an overlap.
    // Gathiya leaves since at 0, as its pieces come in while the batter is still flowing.
    return appear(batter, {}, {.5f}) + film(batter, pictures, 1, last, {}, {.5f});
}

// Pieces lie under the oil, and come up as they fry.
const CookerRow kadais{
    .item = 1005, .dishes = {505, 504, 508, 510},
    .places = {{.id = 19, .chef = {891, 40}, .facing = 1, .picture = "FT3KadaiStove.png", .at = {951, 107}, .z = 55,
                .tick = {972, 110}, .bubble = {966, 135}, .ring = {924, 103}, .stock = {{923, 106}}, .scale = {.95f, .95f}, .finger = {951, 107}},
               {.id = 20, .chef = {1005, 82}, .facing = 1, .picture = "FT3KadaiStove.png", .at = {1076, 160}, .z = 55,
                .tick = {1070, 176}, .bubble = {1081, 219}, .ring = {1048, 182}, .stock = {{1108, 177}}, .opensAt = 3, .scale = {.8f, .8f}}},
    .parts = {{"", "FT3KadaiBack.png", Middle, 1},
              {.name = "jalebi", .picture = "FT3JalebiInOil_1.png", .at = {84, 81}, .z = 4, .look = Look::Hidden, .idle = jiggles({2, 2}, .5f), .scale = {.8f, .8f}},
              {"fried jalebi", "FT3JalebiInOil_2.png", Middle, 1, "jalebi", Look::Clear},
              {.name = "gathiya", .picture = "FT3GathiyaInOil1.png", .z = 4, .look = Look::Hidden, .idle = jiggles({2, 2}, .5f, 5), .pieces = inOil},
              {.name = "potato", .picture = "FT3PotatoInOil1.png", .z = 4, .look = Look::Hidden, .idle = jiggles({3, 3}, .5f, 10), .pieces = inOil},
              {.name = "fafda", .picture = "FT3FafdaInOil_1.png", .at = {86, 76}, .z = 4, .look = Look::Hidden, .idle = jiggles({0, 5}, .5f, 5), .scale = {.8f, .8f}},
              {.at = {83, 82}, .z = 5, .idle = plays("FT3KadaiOilFrame%d.png", 1, 26, .1f), .scale = {1.35f, 1.3f}},
              {"jalebi batter",  "FT3JalebiFrame1.png", {74, 120}, 7, "", Look::Hidden},
              {"gathiya batter", "FT3GathiyaFrame1.png", {95, 129}, 7, "", Look::Hidden},
              {.name = "dipping", .picture = "FT3KadaiJhara.png", .at = {-43, 163}, .z = 8, .look = Look::Hidden, .anchor = {0, 1}, .scale = {1, -1}, .turn = 40},
              {.name = "skimmer", .picture = "FT3KadaiJhara.png", .at = {-46, 53}, .z = 8, .look = Look::Hidden, .anchor = {0, 1}, .corner = true},
              {.name = "lifted jalebi", .picture = "FT3JalebiInOil_2.png", .at = {136, 34}, .on = "skimmer", .look = Look::Hidden, .scale = {.7f, .7f}},
              {.name = "lifted gathiya", .picture = "FT3GathiyaInOil1.png", .on = "skimmer", .look = Look::Hidden, .idle = jiggles({1, 1}, .5f), .pieces = onSkimmer},
              {.name = "lifted potato", .picture = "FT3PotatoInOil1_1.png", .on = "skimmer", .look = Look::Hidden, .idle = jiggles({1, 1}, .5f), .pieces = onSkimmer},
              {.name = "lifted fafda", .picture = "FT3FafdaInOil_2.png", .at = {135, 27}, .on = "skimmer", .look = Look::Hidden, .scale = {.6f, .6f}},
              {"front", "FT3KadaiFront.png", Middle, 9},
              flame({90, 49}, 1, "front"),
              {"", "DhosaPanParticle.plist", {85, 72}, 10}},
    .shows = {{0, sound("pan deep fry_level 1.mp3")},
              {504, pipe("gathiya batter", "FT3GathiyaFrame%d.png", 44) + skim("gathiya", "lifted gathiya", .7f) +
                        ShowSteps{{.what = Do::FadeIn, .who = "gathiya", .length = {0, .1f}, .apart = .2f},
                                  {.what = Do::Layer, .who = "gathiya", .from = {.1f, .1f}, .to = {6}, .apart = .2f}}},
              {505, pipe("jalebi batter", "FT3JalebiFrame%d.png", 59) + skim("jalebi", "lifted jalebi", .6f, .5f) +
                        ShowSteps{{Do::FadeIn, "fried jalebi", {.5f}, {.1f}}, {Do::Layer, "jalebi", {.6f}, {}, {6}}}},
              {508, skim("potato", "lifted potato", .5f) + picture("potato", "FT3PotatoInOil1_1.png", {.45f}) +
                        ShowSteps{{Do::Layer, "potato", {.45f}, {}, {6}}}},
              {510, skim("fafda", "lifted fafda", .5f) + picture("fafda", "FT3FafdaInOil_2.png", {.5f}) +
                        ShowSteps{{Do::Layer, "fafda", {.5f}, {}, {6}}}}},
    .stockSize = 1};

// ---- At the back ----

// One tap fills both glasses, one after the other. The pot grows red between two teas.
const PourerRow teaStation{
    .item = 1002, .dishes = {502}, .whileBusy = WhileBusy::ToGlass,
    .source = {.id = 25, .chef = {378, 64}, .facing = 2, .picture = "FT3TeaPot.png", .at = {177, 274}, .z = 15,
               .anchor = {0, .7f}, .rear = true, .finger = {227, 254}},
    .glasses = {{.id = 12, .chef = {378, 64}, .facing = 2, .picture = "FT3TeaCupBack.png", .at = {303, 229}, .z = 14,
                 .tick = {303, 229}, .rear = true, .scale = {.37f, .37f}},
                {.id = 13, .chef = {378, 64}, .facing = 2, .picture = "FT3TeaCupBack.png", .at = {347, 250}, .z = 14,
                 .tick = {347, 250}, .opensAt = 3, .rear = true, .scale = {.37f, .37f}}},
    .parts = {{.name = "gas", .picture = "FT3TeaPotStove.png", .at = {218, 181}, .z = 12, .on = "kitchen", .anchor = {.5f, 0}},
              {"",      "TeaGasFlame.plist", {59, 52}, 2, "gas"},
              {"steam", "TeaKettleSteam.plist", {99, 28}, 1},
              {"red",   "PA1TeakettleRedFire.png", {42, 10}, 2, "", Look::Clear, glows(255, 0, 20)},
              flame({42, 13}, 4, "", .5f),
              {.name = "stream", .picture = "PATeaFrame1.png", .at = {117, 9}, .z = 64, .look = Look::Hidden, .scale = {-1, 1}}},
    .glassParts = {{.name = "tea", .picture = "FT3TeaCupFill.png", .z = 3, .look = Look::Ready, .gauge = true},
                   {.picture = "TeaCupSteam.plist", .at = {53, 103}, .z = 4, .look = Look::Ready, .scale = {1.4f, 1.4f}},
                   {"", "FT3TeaCupTop.png", Middle, 5}},
    .show = {{Do::Vanish, "flame"}, {Do::Vanish, "red"}, {Do::Vanish, "steam"}},
    .pourShow = hum("tea pour_level 1.mp3") + appear("stream") + film("stream", "PATeaFrame%d.png", 1, 82),
    .glassShow = appear("tea") + ShowSteps{{Do::Fill, "tea"}},
    .fill = Fill::OneATime, .noSpace = {310, 321}, .spout = {-76, 131}, .tilt = 30, .travel = .6f, .share = .6f, .rings = false};

// What is rolled or grated here goes on to the kadai, the cooker or the tandoor.
const CookerRow boards{
    .item = 1007, .dishes = {523, 526, 524},
    .places = {{.id = 21, .chef = {500, 104}, .facing = 2, .picture = "FT3Board_1.png", .at = {402, 286}, .z = 13,
                .tick = {425, 275}, .bubble = {412, 288}, .ring = {369, 297}, .stock = {{397, 320}}, .rear = true, .finger = {402, 286}},
               {.id = 22, .chef = {620, 124}, .facing = 2, .picture = "FT3Board_2.png", .at = {515, 311}, .z = 13,
                .tick = {535, 299}, .bubble = {529, 306}, .ring = {499, 323}, .stock = {{522, 348}}, .opensAt = 3, .rear = true}},
    .parts = {{.name = "roti", .picture = "FT3RotiRaw.png", .at = {74, 41}, .z = 1, .look = Look::Hidden, .scale = {.3f, .3f}},
              {"pin",    "FT3_Belan.png", {71, 43}, 1, "", Look::Hidden},
              {"carrot", "FT3GajarCrush1.png", {70, 74}, 1, "", Look::Hidden},
              {.name = "first strip", .picture = "FT3FafdaOnBoard_1.png", .at = {63, 34}, .z = 1, .gauge = true},
              {.name = "second strip", .picture = "FT3FafdaOnBoard_2.png", .at = {83, 48}, .z = 1, .gauge = true}},
    .shows = {{523, hum("rolling pin_level 3.mp3") + rollOut("pin") + appear("roti") + ShowSteps{{Do::Scale, "roti", {}, Whole, {1, 1}}}},
              {524, hum("rolling pin_level 3.mp3") + ShowSteps{{Do::Fill, "first strip", {}, {.5f}}, {Do::Fill, "second strip", {.5f}, {.5f}}}},
              {526, hum("carrot scrap_level 3.mp3") + appear("carrot") + film("carrot", "FT3GajarCrush%d.png", 1, 36)}},
    .burns = false, .stockSize = 1};

// The ovens are part of the room; each place is the glow in an oven's mouth.
const CookerRow tandoors{
    .item = 1006, .dishes = {518, 514},
    .places = {{.id = 23, .chef = {554, 118}, .facing = 2, .picture = "FT3BhattiGlow.png", .at = {476, 179}, .z = 10,
                .tick = {487, 167}, .bubble = {488, 184}, .ring = {448, 178}, .stock = {{445, 179}}, .rear = true,
                .look = Look::Clear, .finger = {476, 179}},
               {.id = 24, .chef = {684, 155}, .facing = 2, .picture = "FT3BhattiGlow.png", .at = {623, 225}, .z = 10,
                .tick = {624, 213}, .bubble = {632, 224}, .ring = {587, 210}, .stock = {{589, 209}}, .opensAt = 3, .rear = true,
                .look = Look::Clear}},
    .parts = {{"sparks", "BBQParticleDot.plist", {38, 60}, 1, "", Look::Stopped},
              {"roti",   "FT3RanduriRoti_1.png", {76, 76}, -1, "", Look::Hidden},
              {"baked",  "FT3RanduriRoti_2.png", Middle, 1, "roti", Look::Clear},
              {.name = "chicken", .picture = "FT3TanduriChicken_1.png", .at = {56, 53}, .z = -1, .look = Look::Hidden, .scale = {.4f, .4f}},
              {"grilled", "FT3TanduriChicken_2.png", Middle, 1, "chicken", Look::Clear},
              {.picture = "FT3CommonLock2_1.png", .at = {484, 175}, .z = 10, .look = Look::Locked, .place = 0},
              {.picture = "FT3CommonLock2_2.png", .at = {624, 220}, .z = 10, .look = Look::Locked, .place = 1}},
    .shows = {{0, sound("bbq fire_level 3.mp3") + emit("sparks") + work("", glows(150, 255, 1))},
              {514, cook("roti", "baked", {}, Whole)},
              {518, cook("chicken", "grilled", {}, Whole)}},
    .stockSize = 1};

// The dishes have no shows of their own: entry 0 gives all five the same mixing cloud. The lessons
// in kitchen3 for 512, 520, 521 and 522 name item 1009 twice in a row before their closing 1, so a
// new item number here has to be carried over there. The depth of 12 keeps these rear places
// behind the front of the room, which is drawn at 50, while the cookers on the front table stand
// at 55.
const CookerRow mixupPlaces{
    .item = 1009, .dishes = {506, 512, 520, 521, 522},
    .places = {{.id = 8, .chef = {720, 168}, .facing = 2, .picture = "FT3MixupPlace1.png", .at = {642, 335}, .z = 12,
                .tick = {652, 331}, .bubble = {648, 346}, .ring = {601, 337}, .stock = {{646, 364}, {586, 356}, {697, 336}},
                .rear = true, .finger = {642, 335}},
               {.id = 9, .chef = {814, 191}, .facing = 2, .picture = "FT3MixupPlace2.png", .at = {756, 353}, .z = 12,
                .tick = {782, 352}, .bubble = {780, 363}, .ring = {742, 354}, .stock = {{781, 380}, {722, 371}, {834, 357}},
                .opensAt = 3, .rear = true}},
    .parts = {mixingCloud()},
    .shows = {{0, mix()}},
    .burns = false, .stockSize = 3, .bareStock = true};

// The second plate opens at level 2, not at 3 like the second places of the cookers. Each lock
// belongs to a plate by its index, 0 or 1, so the plates cannot be reordered without changing
// place in the parts. The first plate has a lock as well, since the storage may not be open yet.
// Locks lie at 13, one above the plates. The picture given for a plate is clear, so an empty plate
// shows no food.
const PlatesRow storage{
    .plates = {{.id = 10, .chef = {863, 195}, .facing = 1, .picture = "FTFinalFood_Bhaji.png", .at = {898, 254}, .z = 12,
                .tick = {898, 254}, .rear = true, .look = Look::Clear},
               {.id = 11, .chef = {964, 177}, .facing = 1, .picture = "FTFinalFood_Bhaji.png", .at = {1027, 231}, .z = 12,
                .tick = {1027, 231}, .opensAt = 2, .rear = true, .look = Look::Clear}},
    .parts = {{.picture = "NEW_FT3CommonLock1_1.png", .at = {887, 285}, .z = 13, .look = Look::Locked, .place = 0},
              {.picture = "NEW_FT3CommonLock1_2.png", .at = {1014, 262}, .z = 13, .look = Look::Locked, .place = 1}},
    .fit = 60, .swappedFit = 60, .dishAt = {0, -30}, .takesParts = true};

// ---- The fridge on the right and the shelf on the left ----

RawRow inFridge(int raw, std::string_view name, Vec2 at, int dish = 0) {
    // All things from the fridge share one id and one spot for the chef, so they differ just in
    // raw, name, position and dish. A dish other than 0 means that the raw is already a finished
    // dish: 53 passes 519 and needs no machine. The others keep 0. The name may be empty, as for
    // 54.
    return {.raw = raw, .name = name, .at = at, .chef = {936, 185}, .facing = 1, .dish = dish, .id = 6, .z = 11};
}
// The shelf's counterpart to inFridge, with its own id, 7, and the chef at the far left, facing
// the other way. It takes no dish, so whatever comes from the shelf has to be prepared or combined
// first.
RawRow onShelf(int raw, std::string_view name, Vec2 at) { return {.raw = raw, .name = name, .at = at, .chef = {300, 43}, .facing = 2, .id = 7, .z = 11}; }

// The raws run from 51 to 64 without a gap, six from the fridge and then eight from the shelf.
// Their order matters: the single part below stands for all of them, and its picture's name is
// filled in from the place, so moving an entry would put another item's picture behind it. New
// raws belong at the end. The lessons in kitchen3 begin with raws from this list, such as 60 for
// dish 512 and 56 for 520, so these numbers have to stay in step.
const ShelfRow ingredients{
    .raws = {inFridge(51, "Dough", {1081, 433}),
             inFridge(52, "Chicken", {1072, 503}),
             inFridge(53, "Potato Ball", {905, 380}, 519),  // ready to be served
             inFridge(54, "", {1062, 420}),
             inFridge(55, "Wheat", {953, 344}),
             inFridge(56, "Rice Coarse Paste", {1062, 332}),
             onShelf(57, "Flour", {39, 445}),
             onShelf(58, "", {123, 467}),
             onShelf(59, "Paav", {191, 475}),
             onShelf(60, "Vegetables", {40, 364}),
             onShelf(61, "Rajma", {118, 382}),
             onShelf(62, "Potato", {195, 400}),
             onShelf(63, "Rice", {36, 273}),
             onShelf(64, "Carrot", {136, 297})},
    .parts = {{"", "P3StorageItem_{place1}_Sh.png", Middle, -1}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen3{
    .truck = 3, .smallerDishes = true, .stockFit = 50,
    .chefAt = {763, 143}, .chefFacing = 1,
    .scenery = {{"", "RA_PATruck1_BGBackNew.png", {468, 475}, 0},
                {"", "RA_PATruck3_BGNew.png", {568, 320}, 10},
                {"", "PATruck3_BGFrontTop.png", {590, 225}, 11},
                {"", "Freezefog.plist", {1018, 474}, 11},
                {"", "PATruck3_StoragePatti.png", {103, 412}, 12},
                {"", "RA_PATruck3_BGFront.png", {568, 320}, 50},
                {.name = "pan stove", .picture = "FT3PanStove1.png", .at = {261, 62}, .z = 55, .item = 1003, .fromLevel = 1, .toLevel = 2},
                {.name = "pan stove", .picture = "FT3PanStove2.png", .at = {321, 60}, .z = 55, .item = 1003, .fromLevel = 3}},
    .dustbin = {.id = 5, .chef = {823, 187}, .facing = 2, .picture = "PATruck3_Dustbeen1.png", .at = {750, 161}, .z = 10,
                .anchor = {.5f, 0}, .tick = {758, 258}, .rear = true},
    .dustbinShow = picture("", "PATruck3_Dustbeen2.png"),
    .dustbinSound = "dustbin throw.mp3",
    .stations = {teaStation, sambharPot, dosaPans, pressureCookers, kadais, boards, tandoors, mixupPlaces, ingredients, storage},
    .counterChef = {{483, 106}, {542, 129}, {695, 172}, {799, 201}},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .lessonTime = 2,
    .uncountedDishes = {523, 524, 525, 526},
    .storageHintSteps = {0},
    .lessons = {{512, {60, 1004, 1004, 1009, 59, 1009, 1009, 1}},
                {520, {56, 1004, 1004, 1009, 1001, 1009, 1009, 1}},
                {521, {56, 1003, 1003, 1001, 1009, 1009, 1}},
                {522, {61, 1004, 1004, 1009, 63, 1004, 1004, 1009, 1009, 1}}},
    .wording = Wording::Early,
    .stepTexts = {{12, "Tap On The Tea Cup"}}};

// clang-format on

}  // namespace game
