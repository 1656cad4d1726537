// Truck 10, Dessert: nothing burns here. Ice and juice come from machines that need only a tap, and the ice
// goes on to the mats, where bowls are put together. Blueberry, green mango and the cups are off the menu.
#include "play/kitchen_builders.h"

namespace game {
namespace {
// clang-format off

// ---- On the middle table ----

const CookerRow mats{
    .item = 1002, .dishes = {518, 519, 504, 505},
    .places = {{.id = 20, .chef = {869, 189}, .facing = 1, .picture = "NEW_FT10_Mat_1.png", .at = {810, 373}, .z = 15,
                .tick = {806, 380}, .bubble = {807, 384}, .ring = {806, 366}, .stock = {{779, 397}, {834, 371}}, .rear = true},
               {.id = 21, .chef = {869, 189}, .facing = 1, .picture = "NEW_FT10_Mat_2.png", .at = {933, 381}, .z = 15,
                .tick = {920, 389}, .bubble = {922, 388}, .ring = {921, 378}, .stock = {{900, 402}, {953, 375}},
                .opensAt = 3, .rear = true}},
    .parts = {mixingCloud()},
    .shows = {{0, mix()}},
    .burns = false, .stockSize = 3, .bareStock = true};

// The door closes half a second after the candy went in.
const CookerRow freezer{
    .item = 1008, .dishes = {516, 517},
    .places = {{.id = 27, .chef = {737, 183}, .facing = 2, .picture = "NEW_FT10_Freezer_1_1.png", .at = {632, 290}, .z = 15,
                .anchor = {.5f, 0}, .tick = {653, 364}, .bubble = {658, 360}, .ring = {618, 342},
                .stock = {{560, 360}, {610, 333}}, .rear = true, .finger = {612, 345}}},
    .parts = {{"", "NEW_FT10_Freezer_Base.png", {640, 349}, 13, "kitchen"},
              {.name = "candy", .picture = "NEW_FT10_Freezer_Candy_1_2.png", .z = 15, .scale = {0, 0}},
              {"door", "NEW_FT10_Freezer_1_3.png", Middle, 15},
              {.name = "smoke", .picture = "FT10FreezerSmoke.plist", .at = {76, 53}, .z = 15, .look = Look::Stopped, .turn = -20}},
    .shows = {{0, emit("smoke", {0, .5f}, {1, -.5f}) + picture("door", "NEW_FT10_Freezer_1_2.png", {0, .5f}, {1, -.5f}) +
                      ShowSteps{{Do::Effect, "freezer door_level 10.mp3"}, {Do::Sound, "freezer_level 10.mp3", {0, .5f}, {1, -.5f}},
                                {Do::Scale, "candy", {}, {0, .5f}, {1, 1}}}},
              {517, picture("candy", "NEW_FT10_Freezer_Candy_1_1.png")}},
    .burns = false, .stockSize = 3};

// A full mould sinks into the ice, where the empty one rested.
SpriteRow mould(std::string_view kulfi, std::string_view picture, int z, int place) {
    // The mould starts hidden, 30 above its resting height, and lower() brings it down from y 108
    // to 78. Both places use the same two names, so .place is what tells the moulds apart. The z
    // given by the caller is one more than that of the empty mould in the same place, 8 over 7 and
    // 6 over 5, which keeps all of them between the bucket layers at 4 and 9.
    return {.name = kulfi, .picture = picture, .at = {124, 108}, .z = z, .on = "ice bucket", .look = Look::Hidden, .place = place};
}
// The empty mould goes as the full one appears, so the two are not seen together. The sinking
// takes a tenth of the working time, because the first number of a time pair is a share of the
// work and the second is in seconds. The name passed in must be one that mould() was given,
// "kesar" or "rose".
ShowSteps lower(std::string_view kulfi) { return {{Do::Vanish, "resting"}, {Do::Appear, kulfi}, {Do::Move, kulfi, {}, {.1f}, {0, -30}}}; }

// One bucket for both places: each half takes its own taps.
const CookerRow iceBucket{
    .item = 1003, .dishes = {506, 507},
    .places = {{.id = 22, .chef = {574, 143}, .facing = 2, .tick = {425, 312}, .bubble = {420, 309}, .ring = {385, 285},
                .stock = {{346, 314}, {400, 289}}, .rear = true, .taps = {340, 250, 110, 120}, .finger = {441, 311}},
               {.id = 23, .chef = {574, 143}, .facing = 2, .tick = {505, 332}, .bubble = {510, 335}, .ring = {470, 327},
                .stock = {{438, 335}, {491, 311}}, .opensAt = 3, .rear = true, .taps = {450, 250, 130, 120}}},
    .parts = {{.name = "resting", .picture = "NEW_FT10_IceBucket_7.png", .z = 7, .on = "ice bucket", .place = 0},
              mould("kesar", "NEW_FT10_IceBucket_8.png", 8, 0),
              mould("rose", "NEW_FT10_IceBucket_88.png", 8, 0),
              {.name = "resting", .picture = "NEW_FT10_IceBucket_5.png", .z = 5, .on = "ice bucket", .place = 1},
              mould("kesar", "NEW_FT10_IceBucket_6.png", 6, 1),
              mould("rose", "NEW_FT10_IceBucket_66.png", 6, 1),
              {.picture = "FT10_IceBucketParticle.plist", .at = {95, 51}, .z = 16, .on = "ice bucket", .place = 0},
              {.picture = "FT10_IceBucketParticle.plist", .at = {168, 74}, .z = 16, .on = "ice bucket", .place = 1},
              {.picture = "NEW_FT10_IceBucket_5.png", .z = 5, .on = "ice bucket", .look = Look::Locked, .place = 1, .fromLevel = 1},
              {.picture = "NEW_FT10_Freezer_Lock.png", .at = {124, 78}, .z = 60, .on = "ice bucket", .look = Look::Locked, .place = 1, .fromLevel = 1}},
    .shows = {{506, sound("kulfi_level 10.mp3") + lower("kesar")},
              {507, sound("candy_level 10.mp3") + lower("rose")}},
    .burns = false, .stockSize = 3};

// The threads flicker between two pictures, and the cotton candy goes round the bowl.
ShowSteps spun(std::string_view threads, std::string_view flicker, std::string_view candy) {
    // Pictures are set before anything becomes visible, so the bowl appears in the right colour.
    // "flicker" needs no step of its own to appear, since it sits on "bowl" and shows with it. The
    // candy starts clear and fades in over the first six tenths of the work. Each flavour names
    // all three pictures, even 502, whose pictures are those the parts begin with, so none depends
    // on what was there before.
    return picture("bowl", threads) + picture("flicker", flicker) + picture("candy", candy) +
           ShowSteps{{Do::Appear, "bowl"}, {Do::FadeIn, "candy", {}, {.6f}}};
}

// The show under 0 holds what the three flavours share, the sound and the shaking, and the one
// under the dish id adds the colours through spun(). The z values make the depth: threads at 9, a
// layer of the machine at 10, the candy at 11 and the front at 12, so the candy circles inside the
// machine. A new part has to find its place between these.
const CookerRow candyMaker{
    .item = 1001, .dishes = {501, 502, 503},
    .places = {{.id = 19, .chef = {362, 73}, .facing = 2, .picture = "NEW_FT10_CandyMaker_1.png", .at = {249, 128}, .z = 13,
                .anchor = {.5f, 0}, .tick = {245, 231}, .bubble = {250, 240}, .ring = {209, 211},
                .stock = {{218, 238}, {281, 238}}, .rear = true, .finger = {249, 218}}},
    .parts = {{"bowl",  "NEW_FT10_CandyMaker_Anim_1.png", {83, 90}, 9, "", Look::Hidden},
              {"flicker", "NEW_FT10_CandyMaker_Anim_2.png", Middle, 0, "bowl", Look::Shown, glows(255, 0, .2f)},
              {"",      "NEW_FT10_CandyMaker_2_1.png", Middle, 10},
              {"candy", "NEW_FT10_CandyMaker_Rotate.png", {47, 100}, 11, "", Look::Clear, circles({35, 25}, .6f)},
              {"",      "NEW_FT10_CandyMaker_3.png", Middle, 12}},
    .shows = {{0, sound("cotton candy_level 10.mp3") + work("", jiggles({2, 0}, .1f))},
              {501, spun("NEW_FT10_CandyMaker_Anim_111.png", "NEW_FT10_CandyMaker_Anim_222.png", "NEW_FT10_CandyMaker_Rotate_3.png")},
              {502, spun("NEW_FT10_CandyMaker_Anim_1.png", "NEW_FT10_CandyMaker_Anim_2.png", "NEW_FT10_CandyMaker_Rotate.png")},
              {503, spun("NEW_FT10_CandyMaker_Anim_11.png", "NEW_FT10_CandyMaker_Anim_22.png", "NEW_FT10_CandyMaker_Rotate_2.png")}},
    .burns = false, .stockSize = 3};

// ---- On the front table ----

// The scoop goes through the ice cream once a second, and there is more and more on it.
ShowSteps scoop() {
    // The cream grows over the whole of the work, however long that is, from the zero scale given
    // in iceCream() to .7. It sits on the scoop, so it needs no step to appear and follows all the
    // scoop's moves and turns.
    ShowSteps steps{{Do::Hum, "ice cream scoop_level 16.mp3"}, {Do::Appear, "scoop"}, {Do::Scale, "cream", {}, Whole, {.7f, .7f}}};
    // The cold starts one second in and lasts the whole work less one second, so it stops just as
    // the work does. In a work of 5 seconds it runs from 1 to 5. The two numbers belong together:
    // a later start needs an equally shorter length.
    steps = steps + emit("cold", {0, 1}, {1, -1});
    // A stroke fills exactly one second. With second = 2 the scoop moves and tilts from 2 to 2.5,
    // turns back until 2.7 and returns until 3, where the next stroke begins. Moves and turns are
    // relative, and each pair adds up to nothing, 30 and -30, 10 and -10. Change one without its
    // opposite and the scoop drifts further with each stroke. The five strokes are counted in
    // seconds, not in shares of the work, so they cover the first five seconds whatever the
    // working time.
    for (float second = 0; second < 5; ++second)
        steps = steps + ShowSteps{{Do::Move, "scoop", {0, second}, {0, .5f}, {30, 10}},
                                  {Do::Turn, "scoop", {0, second}, {0, .5f}, {-30, 0}},
                                  {Do::Turn, "scoop", {0, second + .5f}, {0, .2f}, {30, 0}},
                                  {Do::Move, "scoop", {0, second + .7f}, {0, .3f}, {-30, -10}}};
    // The list is not sorted by time. The cream's growth stands near its head and yet runs beside
    // all the strokes, as each step carries its own start and length.
    return steps;
}
// Builds a whole ice cream station from what differs between the two bowls: the item, its two
// dishes, the place and three pictures. Layers, scoop and show are common, so a change here
// reaches both bowls. The show is listed under 0 and not under a dish id, so the cone and the cup
// share it.
CookerRow iceCream(int item, int cone, int cup, SpotRow place, std::string_view bowl, std::string_view front, std::string_view cream) {
    // The place is passed by value, so these lines change a copy and the caller's row stays as it
    // was. Callers leave both fields out, and a picture or z set there would be overwritten. 52 is
    // also the z of the front, the cold and the scoop below.
    place.picture = bowl, place.z = 52;
    // The names "cold", "scoop" and "cream" are what scoop() refers to, so rename them in both
    // places. All parts have z 52, which leaves the order of this list as the only thing here that
    // tells their depth. The scoop is hidden and the cream has no size until the show begins. The
    // scoop's anchor lies near one corner and not at its middle, so changing it would shift the
    // picture and the point it tilts around.
    return {.item = item, .dishes = {cone, cup}, .places = {place},
            .parts = {{"",      front, Middle, 52},
                      {"cold",  "FT10_IcecreamSmoke.plist", {63, 49}, 52, "", Look::Stopped},
                      {.name = "scoop", .picture = "NEW_FT10_Scoop.png", .at = {116, 118}, .z = 52, .look = Look::Hidden, .anchor = {.9f, .8f}},
                      {.name = "cream", .picture = cream, .at = {36, 9}, .z = 52, .on = "scoop", .anchor = {.6f, .1f}, .scale = {0, 0}}},
            .shows = {{0, scoop()}},
            .burns = false, .stockSize = 3};
}
// Item 1005 makes 510 and 513. Objects in one file that are set up at run time are built from top
// to bottom, so both bowls have to stay above kitchen10, which takes them into its stations.
const CookerRow strawberryBowl = iceCream(1005, 510, 513,
    {.id = 24, .chef = {369, 15}, .facing = 1, .at = {214, 63}, .tick = {215, 72}, .bubble = {212, 75}, .ring = {200, 60}, .stock = {{196, 54}, {225, 96}}},
    "NEW_FT10_Icecream_1_1.png", "NEW_FT10_Icecream_2_1.png", "NEW_FT10_Scoop_Cream_1.png");
// Item 1004 makes 511 and 514. The chef stands at {369, 15} for this bowl as for the strawberry
// one, so moving that spot means changing both rows. The bowls are 122 apart, and the tick,
// bubble, ring and stock are given in kitchen positions, not relative to the bowl, so they have to
// be moved along with it.
const CookerRow chocoBowl = iceCream(1004, 511, 514,
    {.id = 25, .chef = {369, 15}, .facing = 1, .at = {336, 64}, .tick = {339, 74}, .bubble = {337, 75}, .ring = {330, 60}, .stock = {{324, 50}, {350, 93}}},
    "NEW_FT10_Icecream_1_2.png", "NEW_FT10_Icecream_2_2.png", "NEW_FT10_Scoop_Cream_2.png");

// The two names are of different kinds. The first is a pattern whose %d takes the frame numbers 1
// and 2, the second is one finished picture. The steps work on "swirl" and "milk" from the mixer's
// parts, and the mixer's show under 0 is what makes the milk appear.
ShowSteps blend(std::string_view swirl, std::string_view smoothie) {
    // All times here are shares of the work. The swirl fades in from .1 to .4, and at .4, when it
    // is fully there, the milk takes the smoothie's picture, so the change happens behind the
    // swirl. From .8 to .9 the swirl fades out and leaves the finished drink for the last tenth.
    // If you move the .4, move the end of the fade with it, or the milk is seen to jump from one
    // picture to the other.
    return work("swirl", plays(swirl, 1, 2, .1f)) + picture("milk", smoothie, {.4f}, {.6f}) +
           ShowSteps{{Do::FadeIn, "swirl", {.1f}, {.3f}}, {Do::FadeOut, "swirl", {.8f}, {.1f}}};
}

// Both places use one list of parts, since no part names a place, and the second place opens at 3.
// The show under 0 starts the noise, milk, splash and shaking for either smoothie, and blend()
// adds the colour. The swirl begins with a chocolate picture even for strawberry, which does not
// show because it is clear until blend() has given it its own frames. Swirl and splash sit on
// "milk", so they stay out of sight as long as it is hidden.
const CookerRow mixer{
    .item = 1009, .dishes = {508, 509},
    .places = {{.id = 29, .chef = {670, 21}, .facing = 1, .picture = "NEW_FT10_Mixture_1.png", .at = {612, -7}, .z = 52,
                .anchor = {.5f, 0}, .tick = {582, 96}, .bubble = {582, 101}, .ring = {585, 140}, .stock = {{580, 73}, {580, 117}}, .finger = {612, 78}},
               {.id = 30, .chef = {783, 15}, .facing = 1, .picture = "NEW_FT10_Mixture_1.png", .at = {782, -7}, .z = 52,
                .anchor = {.5f, 0}, .tick = {781, 96}, .bubble = {783, 101}, .ring = {785, 140}, .stock = {{780, 73}, {780, 117}},
                .opensAt = 3}},
    .parts = {{"",       "NEW_FT10_Mixture_2.png", {58, 25}, 52},
              {"milk",   "NEW_FT10_Mixer_Milk.png", {57, 118}, 52, "", Look::Hidden},
              {"swirl",  "NEW_PA10R_ChocolateSmoothie_Frame_1.png", Middle, 52, "milk", Look::Clear},
              {"splash", "FT10_MixerParticle.plist", {43, 7}, 55, "milk", Look::Stopped},
              {"",       "NEW_FT10_Mixture_3.png", Middle, 52},
              {"",       "NEW_FT10_Mixture_4.png", Middle, 52}},
    .shows = {{0, hum("mixer_level 1.mp3") + appear("milk") + emit("splash") + work("", pulses({.99f, 1.01f}, .05f))},
              {508, blend("NEW_PA10R_StrawberrySmoothie_Frame_%d.png", "NEW_PA10R_StrawberrySmoothie_Frame.png")},
              {509, blend("NEW_PA10R_ChocolateSmoothie_Frame_%d.png", "NEW_PA10R_ChocolateSmoothie_Frame.png")}},
    .burns = false, .stockSize = 3};

// Its ice is an ingredient. One tap fills both bowls.
const PourerRow iceMachine{
    .item = 1007, .dishes = {521}, .whileBusy = WhileBusy::ToGlass,
    .source = {.id = 38, .chef = {985, 40}, .facing = 1, .picture = "NEW_FT10_IceMachine_1.png", .at = {1078, 59}, .z = 52,
               .anchor = {.5f, 0}, .tick = {1082, 175}, .ring = {1080, 176}, .finger = {1078, 119}},
    .glasses = {{.id = 39, .chef = {985, 40}, .facing = 1, .picture = "NEW_FT10_IceBowl.png", .at = {987, 78}, .z = 52,
                 .anchor = {.5f, 0}, .tick = {984, 111}, .look = Look::Ready, .finger = {987, 118}},
                {.id = 40, .chef = {985, 40}, .facing = 1, .picture = "NEW_FT10_IceBowl.png", .at = {1072, 97}, .z = 51,
                 .anchor = {.5f, 0}, .tick = {1072, 130}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"shovel", "NEW_FT10_IceMachine_2.png", Middle, 5},
              {"crush",  "FT10_IceBreak.plist", {57, 90}, 5, "", Look::Stopped},
              {"cold",   "FT10_IceBowlSmoke.plist", {52, 79}, 5, "", Look::Stopped},
              {.name = "heap", .picture = "NEW_FT10_IceMachine_5.png", .at = {56, 39}, .z = 7, .on = "shovel", .anchor = {.5f, 0}, .scale = {0, 0}},
              {"",       "NEW_FT10_IceMachine_3.png", Middle, 52},
              {"panel",  "NEW_FT10_IceMachine_4.png", Middle, 52},
              {.picture = "NEW_FT10_IceMachine_Light_1.png", .z = 7, .on = "panel", .pieces = {{30, 109}, {40, 102}, {52, 99}}}},
    .show = hum("ice cream machine_level 4.mp3") + emit("crush") + work("", pulses({.99f, 1.01f}, .05f)),
    .pourShow = emit("cold", {.1f}, {.8f}) + ShowSteps{{Do::Scale, "heap", {}, {}, {0, 0}}, {Do::Scale, "heap", {}, Whole, {1, 1}}},
    .fill = Fill::InTurn, .movesUp = true, .noSpace = {1050, 150}, .lessonTime = 2};

// The glass under the spout is gone when all in front are full.
const PourerRow juicer{
    .item = 1010, .dishes = {520},
    .source = {.id = 31, .chef = {238, 3}, .facing = 2, .picture = "NEW_F10_Juicer_1.png", .at = {57, 68}, .z = 53,
               .anchor = {.5f, 0}, .tick = {39, 124}, .ring = {72, 97}, .taps = {-3, 68, 140, 150}, .finger = {57, 138}},
    .glasses = {{.id = 36, .chef = {352, 29}, .facing = 2, .picture = "NEW_F10_Juicer_Glass_1.png", .at = {135, 110}, .z = 52,
                 .anchor = {.5f, 0}, .tick = {142, 151}, .look = Look::Ready, .finger = {135, 150}},
                {.id = 37, .chef = {352, 29}, .facing = 2, .picture = "NEW_F10_Juicer_Glass_1.png", .at = {100, 71}, .z = 55,
                 .anchor = {.5f, 0}, .tick = {103, 112}, .opensAt = 3, .look = Look::Ready}},
    .parts = {{"glass",   "NEW_F10_Juicer_Glass_1.png", {113, 117}, 54, "kitchen", Look::Hidden},
              {"stream",  "FT10_JuicerParticle.plist", {29, 85}, 0, "glass", Look::Stopped},
              {.name = "juice", .picture = "NEW_F10_Juicer_Glass_2.png", .on = "glass", .gauge = true},
              {"",        "NEW_F10_Juicer_Glass_3.png", Middle, 0, "glass"},
              {"fruit",   "NEW_F10_Juicer_2_1.png", Middle, 52},
              {"",        "NEW_F10_Juicer_4.png", Middle, 52},
              {"body",    "NEW_F10_Juicer_3.png", Middle, 53},
              {"press",   "NEW_F10_Juicer_7.png", Middle, -1, "body"},
              {"",        "NEW_F10_Juicer_5.png", Middle, 53},
              {"switch",  "NEW_F10_Juicer_6_1.png", Middle, 53}},
    .glassParts = {{"", "NEW_F10_Juicer_Glass_2.png"},
                   {"", "NEW_F10_Juicer_Glass_3.png", Middle, 52},
                   {"empty glass", "NEW_F10_Juicer_Glass_1.png", {113, 117}, 54, "kitchen", Look::Vacant},
                   {"", "NEW_F10_Juicer_Glass_3.png", Middle, 0, "empty glass"}},
    .show = appear("glass") + emit("stream") + picture("switch", "NEW_F10_Juicer_6_2.png") +
            work("fruit", plays("NEW_F10_Juicer_2_%d.png", 1, 2, .2f)) + work("press", hops(7, .3f)) + work("", pulses({.99f, 1.01f}, .2f)),
    .pourShow = sound("tea pour_level 1.mp3") + ShowSteps{{Do::Fill, "juice"}},
    .fill = Fill::InTurn, .movesUp = true, .noSpace = {100, 169}, .lessonTime = 2};

// ---- Behind the counter, and the shelf at the walls ----

const PlatesRow storage{
    .plates = {{.id = 41, .chef = {506, 86}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {437, 172}, .z = 16,
                .tick = {442, 183}, .rear = true},
               {.id = 42, .chef = {609, 124}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {524, 202}, .z = 16,
                .tick = {533, 221}, .opensAt = 2, .rear = true},
               {.id = 43, .chef = {704, 156}, .facing = 2, .picture = "Common_StoragePlate.png", .at = {610, 228}, .z = 16,
                .tick = {619, 245}, .opensAt = 3, .rear = true}},
    .parts = {{.picture = "NEW_FT10_StorageLock_1.png", .at = {444, 186}, .z = 16, .look = Look::Locked, .place = 0},
              {.picture = "NEW_FT10_StorageLock_2.png", .at = {540, 215}, .z = 16, .look = Look::Locked, .place = 1},
              {.picture = "NEW_FT10_StorageLock_3.png", .at = {628, 238}, .z = 16, .look = Look::Locked, .place = 2}},
    .dishAt = {0, -15}};

// The two kulfi creams stand in pots of three layers, the first of which is the raw item's own picture.
std::vector<SpriteRow> pot(std::string_view second, std::string_view third) { return {{"", second, Middle, 1}, {"", third, Middle, 1}}; }

// The raw id tells the rows apart, not the name: "Cream" stands in four rows and "Sugar" in two.
// Crushed ice and juice are not here, because machines pour them as dishes 521 and 520, which
// kitchen10 lists as uncounted. The milk has z 10 while the others have 15, which puts it below
// the truck picture at 12. Rows that share a chef position, such as 51, 52 and 57 at {334, 42},
// are reached from one standing place, so change them together. Only 58 and 59 need extra layers,
// and pot() supplies them.
const ShelfRow shelf{.raws = {
    {.raw = 51, .name = "Sugar", .at = {59, 323}, .chef = {334, 42}, .facing = 2, .z = 15},
    {.raw = 52, .name = "Sugar", .at = {166, 356}, .chef = {334, 42}, .facing = 2, .z = 15},
    {.raw = 56, .name = "Syrup", .at = {38, 462}, .chef = {374, 12}, .facing = 2, .z = 15},
    {.raw = 57, .name = "Cone", .at = {148, 473}, .chef = {334, 42}, .facing = 2, .z = 15},
    {.raw = 58, .name = "Cream", .at = {1083, 428}, .chef = {987, 192}, .facing = 1, .z = 15, .parts = pot("NEW_P10_MangoCream_2.png", "NEW_P10_MangoCream_3.png")},
    {.raw = 59, .name = "Cream", .at = {1079, 350}, .chef = {987, 192}, .facing = 1, .z = 15, .parts = pot("NEW_P10_Strowberry_Cream_2.png", "NEW_P10_Strowberry_Cream_3.png")},
    {.raw = 60, .name = "Milk", .at = {930, 300}, .chef = {987, 192}, .facing = 2, .z = 10},
    {.raw = 61, .name = "Cream", .at = {840, 285}, .chef = {886, 196}, .facing = 1, .z = 15},
    {.raw = 62, .name = "Cream", .at = {1058, 272}, .chef = {987, 192}, .facing = 1, .z = 15},
    {.raw = 63, .name = "Macrons", .at = {1076, 519}, .chef = {987, 192}, .facing = 2, .z = 15}}};

}  // namespace

// ---- The whole ----

extern const KitchenTable kitchen10{
    .truck = 10, .smallerDishes = true,
    .chefAt = {720, 121}, .chefFacing = 2,
    .scenery = {{"", "RA_NEW_PATruck10_BGBac.png", {568, 320}, 0},
                {"", "RA_NEW_PATruck10_BGShadow.png", {568, 320}, 10},
                {"", "RA_NEW_PATruck10_BG.png", {568, 320}, 12},
                {"", "RA_NEW_PATruck10_BGFrontTop.png", {568, 320}, 50},
                {.name = "ice bucket", .picture = "NEW_FT10_IceBucket_1.png", .at = {461, 311}, .z = 15, .item = 1003, .fromLevel = 1},
                {"", "NEW_FT10_IceBucket_2.png", Middle, 2, "ice bucket"},
                {"", "NEW_FT10_IceBucket_3.png", Middle, 3, "ice bucket"},
                {"", "NEW_FT10_IceBucket_4.png", Middle, 4, "ice bucket"},
                {"", "NEW_FT10_IceBucket_9.png", Middle, 9, "ice bucket"},
                {"", "NEW_FT10_IceBucket_10.png", Middle, 10, "ice bucket"},
                {"", "NEW_FT10_IceBucket_11.png", Middle, 11, "ice bucket"}},
    .dustbin = {.id = 5, .chef = {776, 173}, .facing = 1, .picture = "NEW_PATruck10_Dustbeen.png", .at = {721, 220}, .z = 10,
                .anchor = {.5f, 0}, .tick = {730, 255}},
    .stations = {mats, freezer, iceBucket, candyMaker, juicer, strawberryBowl, chocoBowl, mixer, iceMachine, shelf, storage},
    .customerTapsAbove = 287, .dustbinTapsBelow = 290,
    .uncountedDishes = {520, 521},
    .storageHintSteps = {0, 1, 2},
    .wording = Wording::Early,
    .stepTexts = {{36, "Tap On The Juice Glass"},
                  {39, "Tap On The Ice Bowl"},
                  {1001, "Tap On The Candy Machine"},
                  {1004, "Tap On The Bowl"},
                  {1005, "Tap On The Bowl"},
                  {1008, "Tap On The Fridge."}}};

// clang-format on

}  // namespace game
