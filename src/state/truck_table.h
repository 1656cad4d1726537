// All fixed data of the trucks: what each one cooks, on which machines, and how its levels run. One constant
// table a truck: the menu.cpp in its folder.
#pragma once
#include <array>
#include <span>
#include <string_view>
#include <vector>

#include "engine/geometry.h"
#include "state/truck_list.h"

namespace game {

// The truck level at which a dish or machine opens (step 0), and at which each of its three upgrades does.
using Opens = std::array<short, 4>;
constexpr Opens from(short level) { return {level, short(level + 3), short(level + 6), short(level + 9)}; }
constexpr Opens never(short level) { return {level, level, level, level}; }  // above the truck's last level

struct Raw {
    int id;
    std::string_view picture;
    std::string_view shelfPicture = {};  // where the shelf shows it in another form
};

struct Maker {
    int machine;
    float seconds;  // of a dish that needs no machine
    constexpr Maker(int machine, float seconds = 0) : machine(machine), seconds(seconds) {}
};

struct Dish {
    int id;
    std::string_view name, picture, burntPicture;
    std::array<int, 3> recipe;  // raw items and other dishes; 0 ends the list
    Maker maker;
    Opens opens;
    short lastOrdered = 100;  // the last level in which customers ask for it; 0: they never do

    bool isOrdered() const { return lastOrdered > 0; }
    bool orderedAt(int level) const { return opens[0] <= level && level <= lastOrdered; }
};

// What the next upgrade of an item brings.
enum UpgradeBenefit { MoreCoins = 1, ExtraSpace = 2, ShorterCooking = 3 };

// Another picture of a machine on the upgrade screens, for some of its levels.
struct OtherPicture {
    std::string_view name = {};
    short from = 1, to = 2;
    bool owned = false;  // goes by the machine's own level, not by the one on the screen
};

struct MachineItem {
    int id;
    std::string_view name, picture;
    std::string_view gain;  // digits of UpgradeBenefit: what the upgrade from level 2 brings
    Opens opens;
    OtherPicture other = {};
};

// What the upgrade screens and the recipe book show in another way than the kitchen does.
struct ShownApart {
    int id;
    std::string_view picture, name = {};
};

// How a dish is put together, in the recipe book.
struct Drawing {
    int dish;
    std::string_view picture;
};

// One sub-level. What follows the orders is for goal-style trucks, whose levels bring their own goals.
struct LevelRow {
    short coins, seconds;
    std::string_view orders = {};  // "3 1+7 2", from the truck's first dish on; empty: composed by rule
    short coinGoal = 0;
    std::string_view goals = {};  // digits of GoalKind: target, limit, rule
    float patience = 0, interval = 0;
    short pay = 0;
};

// How many customers come and how much they eat: the same for all trucks of a style, sub-level by sub-level.
struct Crowd {
    unsigned char customers, dishes;
    unsigned char goalCustomers = 0, goalDishes = 0, goalPercent = 0;  // goal-style trucks
};

struct UpgradePrices {
    int id;
    std::array<short, 3> coins;  // for levels 2, 3 and 4
};

// A dish that is ordered more often in some levels, and a sub-level that leaves an open dish out.
struct Favourite {
    short fromLevel, toLevel;
    int dish;
    int weight = 2;  // so many times as often as the others, once each dish has been ordered
};
struct LeftOut {
    short level, subLevel;
    int dish;
};

// An item whose picture would be too small in the chef's hand.
struct HeldLarger {
    int item = 0;
    float size = 0;
};

// The files in which its pictures come: sprite sheets, and a zip with all of them.
struct Pack {
    float FileSize = 0;                      // megabytes of the zip; 0: all come with the game
    int FileNumber = 0;                      // sheets
    const char* mark = "";                   // in front of the file names of redrawn trucks
    const char* sheet = "%sTruck%dPack-%d";  // by mark, truck and number
    int alsoUses = 0;                        // some pictures of that truck
    bool isInTheGame = false;                // so surely that nobody looks for them
};

// Where its picture in the hub has room for each sign.
struct SignPlaces {
    eng::Vec2 name, levels, lock, lockText, keysNeeded, download, downloadText;
    float size = .9f;  // of the whole card
};

// How it is introduced to somebody who can't enter it yet.
struct TruckStory {
    const char* name;  // English, like the text
    eng::Vec2 nameAt;  // on the truck's picture
    const char* text;
};

// What the older kitchens do otherwise than the later ones.
struct Customs {
    int lockedBeyond = 3;                        // ids after the last dish that are locked, too
    int storageGrowsTo = 3;                      // the level that the storage place reaches by itself
    std::array<int, 2> given{};                  // open from the first level on, whatever their unlock level
    bool dishReady = true, machineReady = true;  // at once, not only when a level is shown
    int closed = 0;                              // was there once, and stays locked
    struct {
        int part, whole;
    } together{};               // the part has the level of the whole
    bool listsAll = false;      // also what never opens
    bool sellsStorage = false;  // the storage place's first upgrade: hints speak of it
    bool listsStorage = false;  // among the upgrades that are worth a hint
    int unadvertised = 0;       // a machine that no hint speaks of
    int missingOnPage = 0;      // one that the page of machines passes over
    struct {
        int machine;
        Opens opens;
    } opensAnew{};              // so for those who have been on the upgrade screen
    bool promisesLess = false;  // more coins only from dishes that can still be upgraded
};

// Most trucks give a fifth more time than their rows say, and most of those also where there is no row.
enum class Clock { AsListed, FifthMore, FifthMoreAlways };

// One truck with its menu, its machines and its levels. Behind the last dish and the last machine, their
// lists may go on with what is never sold or upgraded: parts of dishes, and the storage place.
struct Truck {
    int number;
    std::string_view name;
    int levels, lastDish, lastMachine, storagePlace;
    int dishBase = 500;                    // the first dish comes after it
    std::string_view unknownPicture = {};  // for ids that it doesn't know
    std::span<const Raw> raws;
    std::span<const Dish> dishes;
    std::span<const MachineItem> machines;
    std::span<const ShownApart> shownApart = {};
    std::span<const LevelRow> rows;  // three a level
    std::span<const Crowd> crowds;
    std::string_view keys;                         // a digit a level: how many stars come before its key
    const char* drawing = "";                      // of most dishes in the recipe book, by their number
    std::span<const Drawing> drawings = {};        // of the others
    std::span<const int> dishCards, machineCards;  // what can be upgraded, in the order of the upgrade screen
    Pack pack;
    SignPlaces signs;
    TruckStory story;
    int edition = 0;  // of its unlock levels; kitchens made under an older one are changed once. 0: the first
    Clock clock = Clock::FifthMoreAlways;
    short coinsBeyond = 1719, rowsBeyond = 11;   // the coin estimate goes on like this after the last row
    std::span<const UpgradePrices> prices = {};  // fixed ones: goal-style trucks only
    bool saysNoRule = false;                     // a goal list without a rule ends with 10
    std::span<const Favourite> favourites = {};
    std::span<const LeftOut> leftOut = {};
    HeldLarger heldLarger = {};
    Customs customs = {};

    bool goalStyle() const { return !prices.empty(); }
    int firstDish() const { return dishBase + 1; }
    int firstMachine() const { return machines.front().id; }
    bool hasDish(int id) const { return id > dishBase && id <= lastDish; }
    const Dish* dish(int id) const;  // null: unknown
    const MachineItem* machine(int id) const;
    int newDish(int level) const;  // the one that customers first ask for there; -1: none
    const LevelRow* row(int level, int subLevel) const;  // null outside the table
    const Crowd& crowd(int level, int subLevel) const;   // of a row that there is
};

// What a menu.cpp holds. The compiler stops at one in which something is forgotten.
struct CompleteTruck : Truck {
    consteval CompleteTruck(const Truck& truck) : Truck(truck) {
        if (!std::ranges::count(TruckSequence, number))
            throw "Its number is missing in the list of all trucks";
        if (name.empty()) throw "Its name is missing";
        if (raws.empty() || dishes.empty() || machines.empty()) throw "Its items are missing";
        if (!lastDish || !lastMachine || !storagePlace) throw "An end of its lists is missing";
        if (!levels || rows.size() != size_t(levels) * 3) throw "A level has three rows";
        if (prices.empty() != rows.front().goals.empty()) throw "Levels with goals need fixed prices";
        if (crowds.size() < rows.size()) throw "Each row needs a crowd";
        if (keys.size() != size_t(levels)) throw "A level has one key";
        if (dishCards.empty() || machineCards.empty()) throw "The order of its upgrades is missing";
        if (!prices.empty())
            for (const auto& cards : {dishCards, machineCards})
                for (int id : cards)
                    if (!std::ranges::count(prices, id, &UpgradePrices::id)) throw "An upgrade has no price";
        if (!pack.FileNumber) throw "The files of its pictures are missing";
        if (!*drawing) throw "The drawings of its recipes are missing";
        if (signs.downloadText == eng::Vec2{}) throw "A place for a sign on its card is missing";
        if (!story.text) throw "Its story is missing";
    }
};
#define TRUCK(number) extern const CompleteTruck truck##number;
ALL_TRUCKS(TRUCK)
#undef TRUCK

const Truck* truck(int number);  // null: there is none

std::vector<int> digits(std::string_view text);  // how the tables write short lists

extern const std::array<Crowd, 180> classicCrowds;  // 60 levels; shorter trucks use its start
extern const std::array<Crowd, 90> goalCrowds, breakfastCrowds;

}  // namespace game
