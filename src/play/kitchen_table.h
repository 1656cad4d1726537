// The words in which a kitchen is described. A truck's folder holds one KitchenTable, and a reader should be
// able to lay it beside a drawing of the kitchen and recognise it.
#pragma once
#include <functional>
#include <string_view>
#include <variant>
#include <vector>

#include "ui/engine.h"

namespace game {

class FoodTruckBase;

constexpr Vec2 Off{100000, 100000};  // parked far away: nobody sees it
constexpr Vec2 Middle{-1e6f, 0};     // in the middle of the thing that it lies on

// ---- What stands in the kitchen ----

// How something looks when the kitchen opens, and again after every dish.
enum class Look : uint8_t {
    Shown,
    Hidden,
    Clear,    // there, but transparent: a cooked look that fades in
    Stopped,  // particles that wait for their turn
};

// What something does all the time while it is there.
struct Idle {
    enum Kind : uint8_t { None, Frames, Jiggle, Rock, Pulse, Glow, Spin, Hop } kind = None;
    float by = 0;                  // points, degrees or scale
    float seconds = 0;             // one move; for frames: one picture
    std::string_view frames = {};  // a picture pattern with %d
    int first = 0, last = 0;
};

// A picture or, when its name ends with .plist, a cloud of particles. In picture names "{slot}" stands for
// the place's number from 0 and "{piece}" for the piece's; "{slot1}" and "{piece1}" count from 1.
struct SpriteRow {
    std::string_view name;  // other rows and the shows call it so; may be empty
    std::string_view picture;
    Vec2 at = Middle;
    int z = 0;
    std::string_view on =
        {};  // what it lies on: another row's name, "kitchen" for the play layer itself,
             // "spot" for the play layer as seen from its place; empty: its place's own picture
    Look look = Look::Shown;
    Idle idle = {};
    Vec2 anchor{.5f, .5f}, scale{1, 1};
    float turn = 0;
    int slot = -1;                    // only at this place of its machine
    int fromLevel = 0, toLevel = 99;  // only while the machine's item level lies in between (0: locked)
    std::vector<Vec2> pieces =
        {};  // several of the same, each at its own point; what lies on it comes as often
};

// ---- What the eye sees while something cooks ----

// A moment or a length: a share of the cooking time and some seconds, never below 0.
struct When {
    float share = 0, seconds = 0;
    float at(float cookingTime) const { return std::max(0.f, share * cookingTime + seconds); }
};
constexpr When Whole{1};

enum class Do : uint8_t {
    Show,     // visible for this long
    Hide,     // away for this long
    FadeIn,   // transparent until the step begins, then appears within this time
    FadeOut,  // disappears within this time
    Picture,  // looks like this for this long
    Frames,   // a picture pattern with %d, from `to.x` to `to.y`, over and over
    Place,    // stands here at once
    Move,     // by so much, within this time
    Scale,
    Turn,
    Jump,    // by so much, once
    Emit,    // particles run for this long
    Sound,   // for this long
    Effect,  // a sound, once
    Pulse,
    Jiggle,
    Rock,
    Flicker,  // for this long; how much in `to.x`
};

struct ShowStep {
    When from;
    Do what;
    std::string_view part;  // a SpriteRow's name; empty: the place's own picture
    When length = Whole;
    Vec2 to = {};
    std::string_view file = {};
};
using ShowSteps = std::vector<ShowStep>;
ShowSteps operator+(ShowSteps, const ShowSteps&);

// The usual shows, to be joined with +.
ShowSteps sound(std::string_view file, When from = {}, When length = Whole);
ShowSteps cook(std::string_view raw, std::string_view cooked);  // the raw look gives way to the cooked one
ShowSteps emit(std::string_view particles, When from = {}, When length = Whole);

// The motion that no list of steps can say. It may use every part of its place by name.
class Props;
using ShowHook = std::function<void(Props&, float cookingTime)>;

// When the cooking time is over, every part that a show has touched returns to its built look by itself.
struct Show {
    int dish;
    ShowSteps steps;
    ShowHook hook = {};
};

// ---- Where the chef works ----

// One spot that can be tapped and that the chef walks to.
struct StationRow {
    int id = 0;  // its StationIdentity, unique in the kitchen
    Vec2 chef = {557, 155};
    int facing = 1;  // 1 to the right, 2 to the left
    std::string_view picture = {};
    Vec2 at = Off;
    int z = 12;
    Vec2 anchor{.5f, .5f};
    Vec2 tick = Off;                // the mark of a queued tap
    Vec2 bubble = Off, ring = Off;  // the finished dish, and the clock
    std::vector<Vec2> stock = {};   // ingredients that wait for the rest of the recipe
    int opensAt = 1;                // item level of its machine
    bool rear = false;              // stands behind the front table, and so do its bubble, clock and tick
    std::string_view lockedPicture = {};  // stands here, closed, while locked; else there is nothing
    Rect taps{-1e5f, -1e5f, 2e5f, 2e5f};  // taps count only in this box of the play layer
    std::string_view tapOn = {};          // the part that takes its taps, if not its own picture
    Vec2 finger = Off;                    // where a lesson points; Off: at the bubble
};

enum class Feed : uint8_t {
    Hand,   // the chef brings the ingredients in his hands
    Shelf,  // a tap on the raw item puts it straight onto the machine
    Tap,    // a tap starts it, without ingredients
};

// A machine on which dishes cook, one at each of its places.
struct CookerRow {
    int item;  // the machine's id in the truck's tables
    Feed feed = Feed::Hand;
    std::vector<int> dishes;  // what it can make; the first one that fits is made
    std::vector<StationRow> places;
    std::vector<SpriteRow> parts = {};  // once for each place
    std::vector<Show> shows = {};
    bool burns = true;
    int stockSize = 4;
    bool startsItself = false;  // when the kitchen opens, and again after each dish that was taken
};

// One source that fills one or two glasses, cups or plates, from which the chef takes the dish. Nothing burns
// here.
struct PourerRow {
    int item;
    std::vector<int> dishes;  // several: the ingredients that the chef brings decide
    StationRow source;
    std::vector<StationRow> glasses;
    std::vector<SpriteRow> parts = {};  // of the source
    std::vector<SpriteRow> glassParts =
        {};  // once for each glass; shown while it is full, unless named in a show
    enum Fill : uint8_t {
        Together,
        InTurn,
        OneATime
    } fill = Together;  // OneATime: the next pass starts by itself
    Feed feed = Feed::Tap;
    bool startsItself = false;  // when the kitchen opens, and again whenever a glass was taken
    bool tappable = true;       // the source; the glasses always are
    Vec2 noSpace = {163, 99};   // the sign when the chef's hands are full
    ShowSteps show = {};        // on the source's parts, for the whole pour
    ShowSteps glassShow = {};   // on each glass's parts, while it is being filled
    Vec2 spout = Off;  // a source that travels: where it stands, as seen from the glass, while it pours
    float tilt = 0;
};

// The shelf of raw items. Their pictures are in the truck's tables, and only those that an open dish needs
// are there.
struct RawRow {
    int raw;
    Vec2 at = Off;
    Vec2 chef = {557, 155};
    int facing = 1;
    int dish = 0;  // it hands out a finished dish
    int id = 0;    // its StationIdentity; 0: the usual one, raw item 51 being 6
    int z = 12;
    std::vector<SpriteRow> parts = {};
    ShowSteps onTap = {};  // in place of the usual squash
};
struct ShelfRow {
    std::vector<RawRow> raws;
};

// Plates on which finished dishes wait.
struct PlatesRow {
    std::string_view picture;
    std::vector<StationRow> plates;
    float fit = 80, swappedFit = 80;  // the size of a dish that was laid down, and of one that was swapped
};

// Something that only answers a tap.
struct ToyRow {
    StationRow place;
    std::vector<SpriteRow> parts = {};
};

using StationsRow = std::variant<CookerRow, PourerRow, ShelfRow, PlatesRow, ToyRow>;

// ---- Lessons ----

// How to make a dish, step by step: raw items, machines, places, and at last 1, the customer. Only where it
// differs from what the kitchen works out by itself.
struct LessonRow {
    int dish;
    std::vector<int> steps;
};
struct StepText {
    int step;
    std::string_view text;
};

// ---- The whole ----

struct KitchenTable {
    int truck;
    Vec2 chefAt = {615, 80};
    int chefFacing = 1;
    std::vector<SpriteRow> scenery;
    StationRow dustbin;
    std::vector<SpriteRow> dustbinParts = {};
    ShowSteps dustbinShow = {};  // within 0.2 s
    std::string_view dustbinSound = "dustbin_brazil.mp3";
    std::vector<StationsRow>
        stations;  // in the order in which a tap tries them; then customers, then the dustbin

    std::vector<Vec2> counterChef = {{403, 66}, {544, 123}, {735, 167}, {873, 199}};
    float customerTapsAbove = 290, dustbinTapsBelow = 1e5f;
    std::string_view bubblePicture = "CommonItemPopup2.png";
    float hintCookTime = 1;  // seconds that everything cooks in a lesson
    float levelCheckInterval = .5f;
    float nextCustomerAfterLesson = 0;
    bool stepsByStation = false;    // lessons call a machine by its station, not by its item id
    bool bubblesTakeTaps = false;   // a finished dish's bubble counts as its machine
    bool healsBurntDishes = false;  // a second chance after a burnt dish makes the others good again
    std::vector<std::string_view> preloads = {};  // sounds
    std::vector<int> uncountedDishes = {};        // taking them doesn't count as cooking
    std::vector<int> storageHintSteps = {0, 1};   // unlock steps of the storage place that are announced
    std::vector<LessonRow> lessons = {};
    std::vector<StepText> stepTexts = {};
    std::string_view otherStepText = "Tap On It.";
};

}  // namespace game
