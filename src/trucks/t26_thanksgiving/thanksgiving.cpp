// Truck 26, Thanksgiving: turkey, ham and oyster stew in the first snow. The shelf feeds the machines, and a
// tap sets a soup pot boiling. The beet soup in the second pot is off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

// The place is an area to tap on the grill's body.
const CookerRow grill{
    .item = 1002, .feed = Feed::Shelf, .dishes = {509},
    .places = {{.id = 22, .chef = {406, 67}, .facing = 2, .picture = "NEW2_FT26_Grill_Tap_0.png", .at = {259, 256}, .z = 15,
                .tick = {265, 265}, .bubble = {260, 260}, .ring = {216, 247}, .rear = true, .look = Look::Clear, .finger = {262, 263}}},
    .parts = {{"",       "NEW2_FT26_Grill_1.png", {261, 223}, 12, "kitchen"},
              {"",       "NEW2_FT26_Grill_2.png", {261, 223}, 12, "kitchen"},
              {"embers", "NEW2_FT26_Grill_3.png", {261, 223}, 12, "kitchen", Look::Shown, glows(255, 0, .75f)},
              {.picture = "FT24GrillYellow.plist", .on = "embers", .clipped = true},
              {.picture = "FT5GrillRed.plist", .on = "embers", .clipped = true},
              {"",       "NEW2_FT26_Grill_4.png", {261, 223}, 15, "kitchen"},
              {"skins",  "NEW2_PA26R_StuffedSweetPotatoSkins_Raw.png", {264, 275}, 15, "kitchen", Look::Hidden, pulses({.99f, 1.01f}, .2f)},
              {"baked",  "NEW2_PA26R_StuffedSweetPotatoSkins_Fry.png", Middle, 0, "skins", Look::Clear},
              {"smoke",  "FT25_GrillAction.plist", {261, 223}, 19, "kitchen", Look::Stopped},
              {"",       "NEW2_FT26_GrillLock.png", {260, 261}, 18, "", Look::Locked}},
    .shows = {{509, sound("bbq_level 1.mp3") + emit("smoke") + cook("skins", "baked", {.1f}, {.6f})}}};

// The show and the parts meet through names: "ham", "glazed" and "smoke" must be spelled alike in
// both lists, so rename them together. One entry makes the four pieces of ham, and {piece1} in its
// picture name gives a piece its own file. The glazed entry hangs on "ham" with the same mark, so
// a raw piece gets its matching finished picture in its middle. The ham starts hidden and the
// glaze clear, ready for cook to bring them in. The rim at z 10 lies over the food at 1, and the
// smoke, at -1 on the rim, behind it.
const CookerRow fryingPan{
    .item = 1006, .feed = Feed::Shelf, .dishes = {505},
    .places = {{.id = 28, .chef = {624, 124}, .facing = 2, .picture = "NEW2_FT26_Pan_1.png", .at = {516, 333}, .z = 15,
                .tick = {500, 350}, .bubble = {505, 340}, .ring = {455, 310}, .rear = true, .finger = {495, 343}}},
    .parts = {{.name = "ham", .picture = "NEW2_PA26R_CranberryGlazedHam_Raw_{piece1}.png", .at = {75, 80}, .z = 1,
               .look = Look::Hidden, .idle = jiggles({2, 2}, .3f), .count = 4},
              {"glazed", "NEW2_PA26R_CranberryGlazedHam_Fry_{piece1}.png", Middle, 1, "ham", Look::Clear},
              {"rim",    "NEW2_FT26_Pan_2.png", Middle, 10},
              {"smoke",  "FT26_PanSmoke.plist", {75, 80}, -1, "rim", Look::Stopped}},
    .shows = {{505, sound("deep fry_level 1.mp3") + emit("smoke") + cook("ham", "glazed", {.1f}, {.6f})}}};

// The door is open when nothing roasts.
const CookerRow oven{
    .item = 1001, .feed = Feed::Shelf, .dishes = {503},
    .places = {{.id = 20, .chef = {624, 124}, .facing = 2, .picture = "NEW2_FT26_Oven_1_2.png", .at = {515, 191}, .z = 14,
                .tick = {535, 195}, .bubble = {529, 198}, .ring = {486, 157}, .rear = true, .finger = {534, 196}}},
    .parts = {{"turkey",  "NEW2_PA26R_ThanksgivingTurkey_Raw.png", {518, 205}, 7, "kitchen", Look::Hidden},
              {"roasted", "NEW2_PA26R_ThanksgivingTurkey_Fry.png", Middle, 0, "turkey", Look::Clear},
              {.name = "light", .picture = "NEW2_FT26_OvenLight.png", .at = {525, 190}, .z = 13, .on = "kitchen", .look = Look::Clear,
               .scale = {1.2f, 1.2f}},
              ovenSmoke({110, 80}),
              {"",        "NEW2_FT26_Oven_1_1.png", {515, 191}, 14, "", Look::Locked},
              {"",        "NEW2_FT26_OvenLock.png", {531, 197}, 14, "", Look::Locked}},
    .shows = {{503, sound("oven run_level 1.mp3", {.9f}) + ovenDoor("NEW2_FT26_Oven_1_1.png") + emit("smoke") +
                        work("light", glows(255, 0, .4f)) + cook("turkey", "roasted", {.1f}, {.6f})}}};

// ---- On the front table ----

// Its spoon stirs all the time.
const CookerRow stewPot{
    .item = 1003, .feed = Feed::Tap, .dishes = {517},
    .places = {{.id = 24, .chef = {406, 67}, .facing = 2, .picture = "NEW2_FT26_SoupPot_1.png", .at = {76, 73}, .z = 50,
                .anchor = {.5f, .3f}, .tick = {65, 185}, .bubble = {71, 160}, .ring = {66, 187}, .finger = {68, 156}}},
    .parts = {{"",      "", {112, 187}, 0, "", Look::Shown, plays("NEW2_FT26WhiteSoup_%d.png", 1, 17, .1f)},
              {"spoon", "NEW2_FT26_SoupPot_Spoon_1.png", {128, 215}, 0, "", Look::Shown, jiggles({20, 12}, .4f)},
              {"",      "NEW2_FT26_SoupPot_Spoon_2.png", Middle, -1, "spoon"},
              {"front", "NEW2_FT26_SoupPot_2.png", Middle, 5},
              {"",      "FT17_CookerSmoke.plist", {116, 173}, -1, "front"}},
    .shows = {{517, sound("soup boil_level 2.mp3")}}};

// The place is a clear area to tap, and what is seen hangs on the kitchen around it. Its picture
// is oil frame 1, while the oil's animation starts from frame 2. The entry "afloat" has no
// picture: it gives three spots for the tikki to hang on, so moving it by {0, 15} lifts them
// together while they jiggle. Lift and fade-in start at once, but the fade takes .4 and the lift
// .5, so the fade is over before the rise stops. Both smokes share one name, so one emit serves
// the second too from level 3.
const CookerRow deepFryer{
    .item = 1007, .feed = Feed::Shelf, .dishes = {516},
    .places = {{.id = 30, .chef = {431, 26}, .facing = 1, .picture = "NEW2_FT26FryerOil_1.png", .at = {346, 62}, .z = 52,
                .tick = {350, 80}, .bubble = {355, 80}, .ring = {275, 70}, .look = Look::Clear, .finger = {348, 67}}},
    .parts = {{"",        "NEW2_FT26_Fryer_1.png", {349, 0}, 52, "kitchen"},
              {"oil",     "", {346, 62}, 52, "kitchen", Look::Shown, plays("NEW2_FT26FryerOil_%d.png", 2, 16, .1f)},
              oilBubbles(),
              {.name = "bubbles", .picture = "FT18_OilBubble.plist", .on = "oil", .look = Look::Stopped, .count = 4, .clipped = true},
              {.name = "afloat", .z = 52, .on = "kitchen", .pieces = {{308, 64}, {397, 68}, {353, 38}}},
              {"tikki",   "NEW2_PA26R_EggTikki_Raw.png", Middle, 0, "afloat", Look::Hidden, jiggles({3, 3}, .4f, 3)},
              {"fried",   "NEW2_PA26R_EggTikki_Fry.png", Middle, 0, "tikki", Look::Clear},
              {"rim",     "NEW2_FT26_Fryer_3.png", {349, 0}, 54, "kitchen"},
              {"",        "NEW2_FT26_Fryer_4.png", {349, 0}, 54, "kitchen"},
              {"smoke",   "FT23_FryerSmoke.plist", {153, 210}, -1, "rim", Look::Stopped},
              {.name = "smoke", .picture = "FT23_FryerSmoke.plist", .at = {290, 210}, .z = -1, .on = "rim", .look = Look::Stopped, .fromLevel = 3}},
    .shows = {{516, sizzle() + brown("tikki", "fried", {.1f}) +
                        ShowSteps{{Do::Move, "afloat", {}, {.5f}, {0, 15}}, {Do::FadeIn, "tikki", {}, {.4f}, {100}}}}}};

// The second place is the first moved 180 to the right, in .at, .tick, .bubble and .ring alike
// (645 to 825, 595 to 775), so move these four together. No part names a place, so both pans get
// the same set. Show 0 is no dish: it holds the smoke that 511 and 512 share. The fish and the
// curry's frames hang on "oil", and the frames lie behind it at -1, so fading the oil out uncovers
// the curry. The quiche hangs on the pan itself and needs no oil. The stove is in the scenery of
// kitchen26, tied to this row by item 1005.
const CookerRow karahi{
    .item = 1005, .feed = Feed::Shelf, .dishes = {511, 512},
    .places = {{.id = 26, .chef = {756, 18}, .facing = 1, .picture = "NEW2_FT26_DeepPan_1.png", .at = {645, 7}, .z = 52,
                .anchor = {.5f, .1f}, .tick = {645, 80}, .bubble = {645, 80}, .ring = {595, 60}, .finger = {644, 77}},
               {.id = 27, .chef = {756, 18}, .facing = 1, .picture = "NEW2_FT26_DeepPan_1.png", .at = {825, 7}, .z = 52,
                .anchor = {.5f, .1f}, .tick = {825, 80}, .bubble = {825, 80}, .ring = {775, 60}, .opensAt = 3}},
    .parts = {{"oil",    "NEW2_FishCurryRaw_Oil.png", {86, 81}, 1, "", Look::Hidden},
              {"",       "", Middle, -1, "oil", Look::Shown, plays("NEW2_PA26R_FishCurry_Frame_%d.png", 1, 17, .1f)},
              {.name = "fish", .picture = "NEW2_PA26R_FishCurry_Raw_{piece1}.png", .z = 1, .on = "oil", .look = Look::Hidden,
               .idle = jiggles({3, 2}, .4f), .count = 2},
              {"cooked", "NEW2_PA26R_FishCurry_Fry_{piece1}.png", Middle, 1, "fish", Look::Clear},
              {"quiche", "NEW2_PA26R_Quiche_Raw.png", {86, 78}, 1, "", Look::Hidden, hops(1, 0)},
              {"baked",  "NEW2_PA26R_Quiche_Fry.png", Middle, 1, "quiche", Look::Clear},
              {"rim",    "NEW2_FT26_DeepPan_2.png", Middle, 50},
              {"smoke",  "FT17_CookerSmoke.plist", {79, 66}, -1, "rim", Look::Stopped}},
    .shows = {{0, emit("smoke")},
              {511, sound("bowl 2 boil_26_Pellowick.mp3") + appear("oil") + brown("fish", "cooked", {.1f}) +
                        ShowSteps{{Do::FadeOut, "oil", {}, {.3f}}}},
              {512, sound("soft boil_level 1.mp3") + brown("quiche", "baked", {.1f})}}};

// Built in the same layers as stewPot, without a spoon: the soup's frames at z 0, the front of the
// pot at 5, and the steam at -1 on "front", so that it rises behind the front edge but over the
// soup. These parts have no Look::Hidden or Look::Stopped, so soup and steam are there before a
// tap, and show 501 adds just the boiling sound. The anchor {.4f, .2f} means that .at is not the
// middle of the picture but a point 40 percent across and 20 percent up, so changing the anchor
// alone would shift the pot.
const CookerRow beetPot{
    .item = 1004, .feed = Feed::Tap, .dishes = {501},
    .places = {{.id = 25, .chef = {949, 52}, .facing = 1, .picture = "NEW_FT26_SoupPot2_1.png", .at = {1045, 95}, .z = 50,
                .anchor = {.4f, .2f}, .finger = {1058, 176}}},
    .parts = {{"",      "", {84, 112}, 0, "", Look::Shown, plays("NEW_FT26RedSoup_%d.png", 1, 17, .1f)},
              {"front", "NEW_FT26_SoupPot2_2.png", Middle, 5},
              {"",      "FT17_CookerSmoke.plist", {90, 100}, -1, "front"}},
    .shows = {{501, sound("soup boil_level 2.mp3")}}};

// ---- On the right, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 32, .chef = {789, 176}, .facing = 1, .picture = "NEW2_FT26_StoragePlate.png", .at = {833, 272}, .z = 6,
                .tick = {830, 273}, .rear = true},
               {.id = 33, .chef = {908, 192}, .facing = 2, .picture = "NEW2_FT26_StoragePlate.png", .at = {976, 277}, .z = 6,
                .tick = {972, 279}, .opensAt = 2, .rear = true}},
    .fit = 100, .swappedFit = 100};

// An entry gives the raw's number, its name, where it lies, where the chef stands to take it, and
// which way he faces. The facing follows from the two places: 1 when the raw is to the right of
// the chef, 2 when it is to the left. The egg at 1093 is taken from 989, so 1; the potato at 106
// is taken from 364, so 2. Moving a raw past its chef means changing this number too. Neighbours
// share a standing place: egg and fish one, potato, flour and meat another. The numbers have gaps,
// so a raw's place in the list is not its number.
const ShelfRow shelf{.raws = {
    {53, "Egg", {1093, 505}, {989, 193}, 1},
    {55, "Potato", {106, 357}, {364, 63}, 2},
    {57, "Turkey", {834, 389}, {766, 176}, 1},
    {58, "Fish", {1111, 364}, {989, 193}, 1},
    {59, "Flour", {42, 467}, {364, 63}, 2},
    {61, "Meat", {185, 499}, {364, 63}, 2}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen26{
    .truck = 26,
    .chefAt = {710, 98}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW2_PATruck26_BGBack.png", {568, 320}, 0},
                {.picture = "FT26SnowParticle.plist", .scale = {1.6f, 3}, .turn = 180,
                 .pieces = {{300, 580}, {430, 500}, {560, 580}, {690, 500}, {820, 580}, {950, 500}}},
                {"", "RA_NEW2_PATruck26_BGBack2.png", {568, 320}, 6},
                {"", "NEW2_FT26_OvenBack.png", {515, 191}, 7},
                {"", "RA_NEW2_PATruck26_BG.png", {568, 320}, 10},
                {"", "RA_NEW2_PATruck26_BGFrontTop.png", {568, 320}, 50},
                {.picture = "NEW2_FT26_DeepPanStove.png", .at = {737, -10}, .z = 52, .item = 1005, .fromLevel = 1}},
    .dustbin = {.id = 5, .chef = {742, 170}, .facing = 2, .picture = "NEW2_PATruck26_Dustbeen.png", .at = {680, 210}, .z = 6,
                .anchor = {.5f, 0}, .tick = {695, 250}, .rear = true},
    .stations = {oven, fryingPan, grill, stewPot, beetPot, karahi, deepFryer, storage, shelf},
    .bubblePicture = "CommonItemPopupBig.png",
    .wording = Wording::Middle,
    .stepTexts = {{DustbinStep, "Tap On Dustbin to Remove Burn Item"}}};

// clang-format on

}  // namespace game
