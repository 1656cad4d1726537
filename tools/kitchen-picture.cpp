// Draws a truck's kitchen some seconds after its level began, for those who build it.
#include <algorithm>
#include <cctype>
#include <cstdio>
#include <cstdlib>
#include <string>

#include "engine/sdl/snapshot.h"
#include "play/character.h"
#include "play/food_truck_base.h"
#include "player/player.h"
#include "player/reached_level.h"
#include "player/staging.h"
#include "state/truck_table.h"
#include "trucks/trucks.h"

using namespace game;

static constexpr auto usage = R"(kitchen-picture TRUCK LEVEL FILE.png [SECONDS [STEP[@SECOND] ...]]
LEVEL may be "all": every item at its highest level, also those that no level opens. A STEP is one of
  cook=505   this dish starts on its machine
  work[=N]   every place of every machine starts, going through its dishes from the Nth on
  ready[=N]  the same dishes wait there
  17         a tap on a station, by its identity or its item; 1 is the first customer
)";

// True means only that a tap was made, not that it did anything. Identity 1 goes to the first
// customer; while nobody is there, it is looked up among the spots like any other number. The
// first spot that matches in either way gets the tap.
static bool tap(const FoodTruckBase& kitchen, int identity) {
    const auto guests = kitchen.customers();
    if (identity == 1 && !guests.empty()) return stage().tap(guests.front()->getPopupPosition()), true;
    for (const Spot* spot : kitchen.spots())
        if (spot->identity == identity || spot->lessonStep == identity)
            return stage().tap(middleOf(*spot)), true;
    return false;
}

// atof() stops where the number ends, so a step can carry both signs: "cook=505@3" gives 505 for
// '=' and 3 for '@'.
static double numberAfter(char sign, const std::string& step, double otherwise) {
    const size_t at = step.find(sign);
    return at == step.npos ? otherwise : std::atof(step.c_str() + at + 1);
}

static bool take(FoodTruckBase& kitchen, const std::string& step) {
    // Nothing below 1 gets through, so number - 1 can't wrap round as a size_t. "work=3" passes 2,
    // as the places count dishes from zero, and plain "work" passes 0.
    const int number = std::max(1, int(numberAfter('=', step, 1)));
    if (step.starts_with("cook")) return startCooking(kitchen, number);
    if (step.starts_with("work")) return startEveryMachine(kitchen, size_t(number - 1)), true;
    if (step.starts_with("ready")) return serveEverywhere(kitchen, size_t(number - 1)), true;
    // A word that is none of the above gives 0 here and is refused.
    const int identity = std::atoi(step.c_str());
    return identity > 0 && tap(kitchen, identity);
}

int main(int count, char** arguments) {
    if (count < 4) return std::fputs(usage, stderr), 2;
    Stage theStage({.seed = 7});
    const bool all = std::string_view(arguments[2]) == "all";
    // "all" has no number of its own and passes the check below as level 1.
    const int number = std::atoi(arguments[1]), reached = all ? 1 : std::atoi(arguments[2]);
    if (!truck(number) || reached < 1 || reached > truck(number)->levels)
        return std::fprintf(stderr, "truck %d has no level %d\n", number, reached), 2;
    all ? openEverything(number) : reachLevel(number, reached, 1);
    // Without steps the range is empty: with four arguments both ends are arguments + 4.
    if (std::any_of(arguments + std::min(count, 5), arguments + count,
                    [](auto* step) { return std::isalpha(*step); }))
        skipLessons(number);  // only taps can follow one
    theStage.replace(kitchenScene(number));
    // run() takes a span, not a moment. A moment already past gives a span of 0, so time never
    // goes back.
    const auto runTo = [&](double second) { theStage.run(float(std::max(0., second - theStage.seconds()))); };
    runTo(.2);  // from now on it takes taps
    for (int i = 5; i < count; ++i) {
        // A step without a second follows the one before it at once. After "17@3", a step "18@2"
        // is also taken at 3.
        runTo(numberAfter('@', arguments[i], 0));
        if (!take(*FoodTruckBase::running(), arguments[i]))
            return std::fprintf(stderr, "%s can't be done here\n", arguments[i]), 2;
    }
    // SECONDS counts from the start as well. If the steps took longer, the picture shows the
    // moment of the last one.
    runTo(count > 4 ? std::atof(arguments[4]) : 0);
    return savePicture(arguments[3]) ? 0 : 1;
}
