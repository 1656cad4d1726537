/*
 * Gathers the zip names of all trucks not yet downloaded and gives them to the shell in one
 * request.
 */
#include "services/all_packs.h"

#include "shell/platform_shell.h"
#include "state/globals.h"
#include "state/truck_list.h"
#include "state/truck_packs.h"

namespace game {

bool downloadAllTruck(bool countOnly) {
    std::vector<std::string> zips;
    for (int truck = 1; truck <= TotalTruckInGame; ++truck)
        if (!isTruckDownloaded(truck)) zips.push_back(getZipFileName(truck));
    if (!zips.empty() && !countOnly) shell().downloadAllTruck(zips);
    return !zips.empty();
}

bool startDownloadOfAll() {
    if (!shell().CheckInternetConnection()) return shell().ShowInternetMsg(), false;
    // The running download is checked first: downloadAllTruck(false) starts fetching as a side
    // effect, so it must not be reached while one runs.
    if (shell().isDownloadRunning() || !downloadAllTruck(false)) return false;
    online.isDownloadStart = true;
    online.DW_Percentage = 0;
    return true;
}

}  // namespace game
