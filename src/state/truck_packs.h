// The pictures of most trucks are fetched when the player wants to go there. A truck's pack is one zip with
// its sprite sheets.
#pragma once
#include <array>
#include <string>
#include <vector>

namespace game {

// By truck number. Trucks 1 and 36 come with the game.
inline constexpr std::array<float, 49> FileSize{// megabytes
                                                0,   0,   3.4, 6.0, 3.4, 3.6, 2.6, 2.2, 2.0, 2.3, 1.6,
                                                1.8, 2.1, 2.1, 1.8, 2.3, 4.2, 3.3, 1.9, 2.0, 2.5, 3.0,
                                                2.8, 2.1, 2.7, 2.6, 2.6, 4.1, 2.4, 3.3, 2.6, 3.5, 2.8,
                                                4.1, 5.4, 3.1, 0,   2.8, 2.0, 2.4, 1.9, 3.4, 2.1, 2.3};
inline constexpr std::array<int, 49> FileNumber{// sprite sheets
                                                0, 1, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 1,
                                                1, 1, 2, 1, 1, 2, 2, 2, 2, 2, 2, 1, 1, 2, 2,
                                                2, 2, 1, 1, 3, 2, 2, 2, 2, 2, 2, 2, 2, 2};

std::vector<std::string> packFiles(int truck);
bool isTruckDownloaded(int truck);
std::string getZipFileName(int truck);
float getTruckDownloadSize();  // of all that are missing

void loadSpriteSheet(int truck);  // the pictures of its kitchen, as far as they are here

}  // namespace game
