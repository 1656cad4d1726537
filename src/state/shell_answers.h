// The game's side of the app shell: what its answers leave behind for the screens to poll, and the one way to
// ask for a video that pays.
#pragma once
#include <string>

namespace game {

// Joins the shell's answers to the game, as in a new process.
void hearShell();

// Asks for a video. When it has been watched, the stored bool of the placement's name is true: the screen
// that asked polls it, clears it and pays. False: offline, or no video is ready.
[[nodiscard]] bool showVideoAd(const std::string& placement);
void expectReward(const std::string& placement);  // its first half: the next reward is for this placement

// Whether a text from outside can be shown in a label, or become part of a key.
bool isPrintable(const std::string& text, size_t longest);

}  // namespace game
