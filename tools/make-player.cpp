// Writes somebody who has played his way up to a level of a truck into a new folder, to go on from there:
//   make-player 35 11 somebody && ./play --home somebody
#include <cstdio>
#include <cstdlib>
#include <filesystem>

#include "engine/stage.h"
#include "player/reached_level.h"
#include "state/truck_table.h"

int main(int count, char** arguments) {
    if (count != 4) return std::fputs("make-player TRUCK LEVEL FOLDER\n", stderr), 2;
    const int number = std::atoi(arguments[1]), reached = std::atoi(arguments[2]);
    const game::Truck* truck = game::truck(number);
    if (!truck || reached < 1 || reached > truck->levels)
        return std::fprintf(stderr, "there is no level %s in truck %s\n", arguments[2], arguments[1]), 2;

    const std::filesystem::path home = arguments[3];
    std::error_code problem;
    std::filesystem::create_directories(home, problem);
    if (problem || !std::filesystem::is_empty(home, problem))  // it may be somebody's progress
        return std::fprintf(stderr, "%s must be a new or empty folder\n", home.c_str()), 1;

    eng::Stage stage({.home = home});
    game::playUpTo(number, reached);
    stage.settings().commit();
    if (!stage.settings().lasting()) return std::fprintf(stderr, "can't write into %s\n", home.c_str()), 1;
}
