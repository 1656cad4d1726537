// The words in which a kitchen is described. A truck's folder holds one KitchenTable, and a reader should be
// able to lay it beside a drawing of the kitchen and recognise it.
#pragma once
#include <algorithm>
#include <functional>
#include <string_view>
#include <variant>
#include <vector>

#include "ui/engine.h"

namespace game {

constexpr Vec2 Off{100000, 100000};   // parked far away: nobody sees it
constexpr Vec2 Middle{-1e6f, 0};      // in the middle of the thing that it lies on
constexpr Vec2 ChefsPlace{557, 155};  // where he goes when nothing else is said

// ---- What stands in the kitchen ----

// How something looks when the kitchen opens, and again after every dish.
enum class Look : uint8_t {
    Shown,
    Hidden,   // until a show needs it
    Clear,    // there, but transparent: a cooked look that fades in, or an area to tap
    Stopped,  // particles that wait for their turn
    Ready,    // only while a dish waits here: the juice in a full glass
    Vacant,   // only while none does
    Locked,   // only while its place is locked, in the place's stead
};

// What something does all the time. Made by the functions below: rocks(5, .1f).
struct Idle {
    enum Kind : uint8_t { None, Plays, Jiggles, Rocks, Pulses, Glows, Hops, Circles } kind = None;
    Vec2 by = {};
    float seconds = 0;  // a move, a turn, a picture
    std::string_view pictures = {};
    int first = 0, last = 0;
    float degrees = 0;  // what jiggles may rock as well
};
constexpr Idle plays(std::string_view pictures, int first, int last, float seconds) {  // "Oil%d.png"
    return {Idle::Plays, {}, seconds, pictures, first, last};
}
constexpr Idle jiggles(Vec2 points, float seconds, float degrees = 0) {
    return {.kind = Idle::Jiggles, .by = points, .seconds = seconds, .degrees = degrees};
}
constexpr Idle rocks(float degrees, float seconds) { return {Idle::Rocks, {degrees, 0}, seconds}; }
constexpr Idle pulses(Vec2 scale, float seconds) { return {Idle::Pulses, scale, seconds}; }  // and back to 1
constexpr Idle glows(float low, float high, float seconds) { return {Idle::Glows, {low, high}, seconds}; }
constexpr Idle hops(float height, float pause) { return {Idle::Hops, {0, height}, pause}; }
// Stands at the left end of its way.
constexpr Idle circles(Vec2 radii, float seconds) { return {Idle::Circles, radii, seconds}; }

// A picture or, when its name ends with .plist, a cloud of particles. In picture names "{place}" stands for
// the number of the machine's place from 0 and "{piece}" for the piece's; "{place1}" and "{piece1}" count
// from 1. Something that can't stand here at this item level is simply not built. What `plays` needs no
// picture; anything else without one only holds other parts.
struct SpriteRow {
    std::string_view name = {};  // other rows and the shows call it so; may be empty
    std::string_view picture = {};
    Vec2 at = Middle;
    int z = 0;
    // What it lies on: another row's name, "kitchen" for the play layer, or "here" for the play layer as seen
    // from its place. Empty: its place's own picture; for scenery and locks the play layer.
    std::string_view on = {};
    Look look = Look::Shown;
    Idle idle = {};
    Vec2 anchor{.5f, .5f}, scale{1, 1};  // a negative width mirrors the picture where it stands
    float turn = 0;
    bool corner = false;              // `at` is where its lower left corner lies, whatever it turns about
    int count = 1;                    // so many of them; what lies on them comes as often
    std::vector<Vec2> pieces = {};    // several, each at its own point
    std::vector<Vec2> pivots = {};    // several at the same point, each turning about its own spot (0 to 1)
    bool clipped = false;             // shows only within the picture that it lies on
    bool gauge = false;               // Do::Fill fills it from below, and Do::Drain empties it
    bool sideways = false;            // a gauge that drains to the right
    float full = 0;                   // what a gauge shows at rest, in percent
    Rgb tint = {255, 255, 255};       // of its picture
    int place = -1;                   // only at this place of its machine, counted from 0
    int item = 0;                     // the levels are those of this item; 0: of its own machine
    int fromLevel = 0, toLevel = 99;  // 0: locked
};

// ---- What the eye sees while something cooks ----

// A moment or a length: a share of the cooking time and some seconds, never below 0.
struct When {
    float share = 0, seconds = 0;
    constexpr float at(float cookingTime) const { return std::max(0.f, share * cookingTime + seconds); }
};
constexpr When Whole{1};

enum class Do : uint8_t {
    Appear,   // visible for this long
    Vanish,   // away for this long
    FadeIn,   // transparent (or of the opacity `to.x`) until the step begins, then appears within this time
    FadeOut,  // disappears within this time
    Picture,  // looks like `file` for this long
    Place,    // stands at `to` at once
    Move,     // by `to`, within this time
    Jump,     // once, `to.y` high and `to.x` to the side
    Layer,    // in front of or behind its neighbours: at z `to.x`
    Scale,    // to `to`
    Turn,     // by `to.x` degrees
    Fill,     // a gauge, from what it shows at rest
    Drain,    // the same, to nothing
    Film,     // the pictures of `idle`, once through
    Emit,     // particles fly for this long
    Work,     // does what `idle` says for this long
    Sound,    // `who` is the file: for this long
    Hum,      // the same, over and over
    Effect,   // once, to its end
};

struct ShowStep {
    Do what;
    std::string_view who = {};  // a SpriteRow's name; empty: the place's own picture
    When from = {}, length = Whole;
    Vec2 to = {};
    std::string_view file = {};  // with "{place}" and "{piece}" as in a SpriteRow
    Idle idle = {};
    float apart = 0;  // so many seconds later for each further piece
};
using ShowSteps = std::vector<ShowStep>;  // the usual ones are in kitchen_builders.h

// The motion that no list of steps can say. It may use every part of its place by name.
class Props;
using ShowHook = std::function<void(Props&, float cookingTime)>;

// When the cooking time is over, every part returns to its built look by itself.
struct Show {
    int dish;  // 0: with every dish of the machine
    ShowSteps steps;
    ShowHook hook = {};
};

// ---- Where the chef works ----

// One spot that can be tapped and that the chef walks to. A place that opens or looks different at a higher
// item level has a row for each look, with the same id.
struct SpotRow {
    int id = 0;  // its StationIdentity, unique in the kitchen
    Vec2 chef = ChefsPlace;
    int facing = 1;  // 1 to the right, 2 to the left
    std::string_view picture = {};
    Vec2 at = Off;
    int z = 12;
    Vec2 anchor{.5f, .5f};
    Vec2 tick = Off;                // the mark of a queued tap
    Vec2 bubble = Off, ring = Off;  // the finished dish, and the clock
    std::vector<Vec2> stock = {};   // ingredients that wait for the rest of the recipe; else at the bubble
    int opensAt = 1, toLevel = 99;  // item levels of its machine
    int fromTruckLevel = 0;         // and not before this level of the truck was reached
    bool rear = false;              // stands behind the front table, and so does its stock
    Look look = Look::Shown;  // Clear: an area to tap; Hidden: takes none; Ready: only while a dish waits
    Vec2 scale{1, 1};
    float turn = 0;
    std::string_view on = {};     // the piece of scenery that it lies on
    std::string_view tapOn = {};  // the part that takes its taps, if not its own picture
    Rect taps = {};               // this box of the play layer takes its taps, not its picture
    Vec2 finger = Off;            // where a lesson points; Off: at the bubble, the tick or itself
};

enum class Feed : uint8_t {
    Hand,   // the chef brings the ingredients in his hands
    Shelf,  // a tap on the raw item puts it straight onto the machine
    Tap,    // a tap starts it, without ingredients
    Visit,  // the chef starts it when he comes, without ingredients
};

// Machines that work by themselves begin when the kitchen opens, and again after each dish that was taken.
enum class Starts : uint8_t { Fed, Itself, ItselfFull };  // full: the first dish is there at once

// A machine on which dishes cook, one at each of its places.
struct CookerRow {
    int item;  // the machine's id in the truck's tables
    Feed feed = Feed::Hand;
    std::vector<int> dishes;  // what it can make; the first one that fits is made
    std::vector<SpotRow> places;
    std::vector<SpriteRow> parts = {};  // once for each place
    std::vector<Show> shows = {};
    bool burns = true;
    int stockSize = 4;
    bool bareStock = false;  // what waits for the rest lies there without bubbles
    Starts starts = Starts::Fed;
    float lessonTime = 0;      // seconds of cooking in a lesson; 0: as usual in this kitchen
    Vec2 noSpace = Off;        // the sign when the chef's hands are full
    bool busyRefuses = false;  // a tap while it cooks doesn't send the chef: he shakes his head at once
};

// One source that fills one or two glasses, cups or plates, from which the chef takes the dish. Nothing burns
// here.
enum class Fill : uint8_t {
    Together,
    InTurn,    // each gets its share of the time
    OneATime,  // each takes the whole time; the next pass starts by itself
    OneOnly,   // the next one needs a tap of its own, or new ingredients
};
// What the chef does when a source is tapped while it pours.
enum class WhileBusy : uint8_t {
    Ignore,
    Refuse,    // he shakes his head at once
    ToGlass,   // he goes to a full glass, else to the first one
    ToSource,  // he goes to a full glass, else to the source
};
struct PourerRow {
    int item;
    Feed feed = Feed::Tap;    // by hand: the chef brings the ingredients to the source or to a glass
    std::vector<int> dishes;  // several: the ingredients decide
    WhileBusy whileBusy = WhileBusy::Ignore;
    float hesitates = 0;       // seconds from the tap to the pour
    bool servesAtEnd = false;  // in turn: all glasses are ready after the last one
    SpotRow source;
    std::vector<SpotRow> glasses;
    std::vector<SpriteRow> parts = {};       // of the source
    std::vector<SpriteRow> glassParts = {};  // once for each glass
    ShowSteps show = {};                     // on the source's parts, for the whole pour
    ShowSteps pourShow = {};                 // the same, while each glass is being filled
    When before = {};                        // in turn: what comes before the first glass
    ShowSteps glassShow = {};                // on each glass's parts, while it is being filled
    Fill fill = Fill::Together;
    Starts starts = Starts::Fed;
    bool tappable = true;         // the source
    bool emptyTappable = true;    // a glass that isn't full
    bool movesUp = false;         // a full second glass takes the place of an empty first one
    bool refills = true;          // a tap fills the empty glasses while another one is still full
    bool chefStarts = false;      // when he comes for a glass and finds none, he pours the next
    int stockSize = 0;            // ingredients that wait at the source for the others
    Vec2 noSpace = {163, 99};     // the sign when the chef's hands are full
    std::string_view mover = {};  // the part that travels to the glass to pour; empty: the source itself
    Vec2 spout = Off;  // where it stands while it pours, as seen from the glass; Off: it doesn't travel
    float tilt = 0, travel = .8f;  // degrees; seconds for all its ways
    float lessonTime = 0;
    float share = 1;    // of the machine's time that a pour takes
    bool rings = true;  // the bell, after each pour
};

// The shelf of raw items. Their pictures are in the truck's tables, and only those that an open dish needs
// are there.
struct RawRow {
    int raw;
    std::string_view name = {};  // as lessons call it
    Vec2 at = Off;
    Vec2 chef = ChefsPlace;
    int facing = 1;
    int dish = 0;  // it hands out a finished dish
    int id = 0;    // its StationIdentity; 0: the usual one, raw item 51 being 6
    int z = 12;
    std::vector<SpriteRow> parts = {};
    ShowSteps onTap = {};  // beside the usual squash
};
struct ShelfRow {
    std::vector<RawRow> raws;
    std::vector<SpriteRow> parts = {};  // on each of them; "{picture}" is the raw item's own picture
    float tapTime = .2f;                // seconds of an `onTap`
};

// A plate or bowl from which the chef takes a finished dish whenever he likes. Without a dish it is a toy
// that only answers the tap.
struct StandRow {
    int item = 0;
    int dish = 0;
    SpotRow place;
    std::vector<SpriteRow> parts = {};
    ShowSteps onTap = {};
};

// Plates on which finished dishes wait.
struct PlatesRow {
    std::vector<SpotRow> plates;
    std::vector<SpriteRow> parts = {};  // once for each plate
    float fit = 80, swappedFit = 80;    // the size of a dish that was laid down, and of one that was swapped
    Vec2 dishAt = {0, -20};             // its lower edge, as seen from the plate's middle
    bool takesParts = false;            // also dishes that are only ingredients of others
};

using StationRow = std::variant<CookerRow, PourerRow, ShelfRow, StandRow, PlatesRow>;

// ---- Lessons ----

// What a lesson waits for: a tap on a raw item, a machine or a place, called by its number, or one of these.
enum LessonStep { ServeStep = 1, DustbinStep = 5 };

// How to make a dish, step by step, from the first ingredient to the customer. Only where it differs from
// what the kitchen works out by itself.
struct LessonRow {
    int dish;
    std::vector<int> steps;
};

// A step says "Tap On The {name}.", with the name of its raw item or machine; a pourer's is a "Glass". The
// older kitchens have their own way to say that, and to send the chef to the customer.
enum class Wording : uint8_t {
    Early,   // no full stops; "Tap On The Customer To Serve"
    Middle,  // no full stops; "Serve It To The Customer"
    Late,    // "Serve It To The Customer!"
};
// Only where a step says something else.
struct StepText {
    int step;
    std::string_view text;  // may have "{name}" in it
};

// ---- The whole ----

struct KitchenTable {
    int truck;
    bool forgetsTaps = false;    // a second chance doesn't bring back where the chef was still sent
    bool smallerDishes = false;  // they leave some room in their bubbles
    float stockFit = 60;         // the size of ingredients that wait for the others
    Scene* (*scene)(const KitchenTable&) = nullptr;  // of a kitchen of its own kind
    Vec2 layerAt = {};                               // the play layer, in which all points are
    Vec2 chefAt = {615, 80};
    int chefFacing = 1;
    std::vector<SpriteRow> scenery;
    SpotRow dustbin;
    std::vector<SpriteRow> dustbinParts = {};
    ShowSteps dustbinShow = {};
    float dustbinTime = .2f;  // the length of that show
    std::string_view dustbinSound = "dustbin_brazil.mp3";
    // In the order in which a tap tries their pictures. Bubbles come before, and their other parts after.
    std::vector<StationRow> stations;

    std::vector<Vec2> counterChef = {{403, 66}, {544, 123}, {735, 167}, {873, 199}};
    float customerTapsAbove = 290, dustbinTapsBelow = 1e5f;
    std::string_view bubblePicture = "CommonItemPopup2.png";
    float lessonTime = 1;  // seconds that everything cooks in a lesson
    float levelCheckInterval = .5f;
    float nextCustomerAfterLesson = 0;
    int beginnersLevels = 0;        // in the truck's first levels nothing burns, and the dustbin is free
    int patientLevels = 0;          // in its first levels nobody leaves for lack of patience
    bool stepsByStation = false;    // lessons call a machine by its station, not by its item id
    bool healsBurntDishes = false;  // a second chance after a burnt dish makes the others good again
    bool reopensAfterFailedPractice = false;  // the hub shows the truck's start popup again
    bool drinksNeedRoom = false;  // a glass is taken only with a free hand, and pushes nothing raw out
    bool leaversWalkOn = false;   // behind the result of a lost level, while all else stands still
    std::vector<std::string_view> preloads = {};  // sounds
    std::vector<int> uncountedDishes = {};        // taking them doesn't count as cooking
    std::vector<int> storageHintSteps = {0, 1};   // unlock steps of the storage place that are announced
    std::vector<LessonRow> lessons = {};
    Wording wording = Wording::Late;
    std::vector<StepText> stepTexts = {};
};

}  // namespace game
