// The settings that every start of the game begins with, and what a new player gets.
#pragma once

namespace game {

void InitDefaultConfiguration();  // once per process

}  // namespace game
