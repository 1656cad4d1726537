// A part of the player's progress, as it travels between the game and the cloud.
#pragma once
#include <string>
#include <vector>

namespace game {

// The keys are names of stored settings; the value of each stands at the same place.
struct CloudDocument {
    std::string name;
    std::vector<std::string> keys;
    std::vector<int> values;
};

}  // namespace game
