// Fetching every truck pack that is missing, in the background. online.isDownloadStart says that it runs.
#pragma once

namespace game {

bool downloadAllTruck(bool countOnly);  // false: none is missing

// The player's wish, in the hub or in the settings. False: offline, and he is told so; or it runs already; or
// there is nothing to fetch.
bool startDownloadOfAll();

}  // namespace game
