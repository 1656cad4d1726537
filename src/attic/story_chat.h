// Selvie and Dravin talk before a level.
#pragma once
#include <string>
#include <vector>

#include "ui/engine.h"

namespace game {

// Over the street map; the level start popup follows. Each line begins with two digits: who speaks (1: she,
// 2: he), and with which face. "22Hungry?"
void openStoryChat(Node& over, std::vector<std::string> lines = {});

// A step of a sequence that gives the node which runs it another tag.
inline Act TagChangeAction(int tag) {
    return call([tag](Node& node) { node.tag = tag; });
}

}  // namespace game
