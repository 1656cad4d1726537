// The pictures of most trucks are fetched when the player wants to go there. A truck's pack is one zip with
// its sprite sheets.
#pragma once
#include <string>
#include <vector>

namespace game {

std::vector<std::string> packFiles(int truck);
bool isTruckDownloaded(int truck);
std::string getZipFileName(int truck);
float getTruckDownloadSize(int truck);  // megabytes
float getTruckDownloadSize();           // of all that are missing

void loadSpriteSheet(int truck);  // the pictures of its kitchen, as far as they are here

}  // namespace game
