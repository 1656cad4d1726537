// Draws a truck's kitchen some seconds after its level began, for those who build it. Stations are tapped on
// the way by their identity, raw items and machines also by their own number, and the first customer is
// number 1:
//   kitchen-picture 36 30 picture.png 12 8@3 17@9 1@11
#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <string>

#include "engine/sdl/snapshot.h"
#include "play/character.h"
#include "play/food_truck_base.h"
#include "player/player.h"
#include "player/reached_level.h"
#include "state/truck_table.h"
#include "trucks/trucks.h"

using namespace game;

static void tap(const FoodTruckBase& kitchen, int identity) {
    const auto guests = kitchen.customers();
    if (identity == 1 && !guests.empty()) return stage().tap(guests.front()->getPopupPosition());
    for (const Spot* spot : kitchen.spots())
        if (spot->identity == identity || spot->lessonStep == identity) return stage().tap(middleOf(*spot));
}

int main(int count, char** arguments) {
    if (count < 4)
        return std::fprintf(stderr, "kitchen-picture TRUCK LEVEL FILE.png [SECONDS [ID@SECOND ...]]\n"), 2;
    Stage theStage({.seed = 7});
    const int number = std::atoi(arguments[1]), reached = std::atoi(arguments[2]);
    if (!hasKitchen(number) || reached < 1 || reached > truck(number)->levels)
        return std::fprintf(stderr, "truck %d has no kitchen for level %d\n", number, reached), 2;
    reachLevel(number, reached, 1);
    theStage.replace(kitchenScene(number));
    for (int i = 5; i < count; ++i) {
        const std::string step = arguments[i];
        theStage.run(float(std::atof(step.substr(step.find('@') + 1).c_str()) - theStage.seconds()));
        tap(*FoodTruckBase::running(), std::atoi(step.c_str()));
    }
    theStage.run(float((count > 4 ? std::atof(arguments[4]) : 0) - theStage.seconds()));
    return savePicture(arguments[3]) ? 0 : 1;
}
