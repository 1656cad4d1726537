// Fetching every truck pack that is missing, in the background. online.isDownloadStart says that it runs.
#pragma once

namespace game {

// Whether any pack is missing. For all its name, downloadAllTruck(true) only asks, and downloads nothing.
bool downloadAllTruck(bool countOnly);

// The player's wish, in the hub or in the settings. False: offline, and he is told so; or it runs already; or
// there is nothing to fetch.
bool startDownloadOfAll();

}  // namespace game
